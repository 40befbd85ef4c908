namespace Network;

/// <summary>What the server's answer says about a request as a whole.</summary>
public enum ResultCode
{
    NORMAL = 0,
    MAINTENANCE = 1,
    RESOURCE_VER = 2,
    PACKAGE_VER = 3,
    RESTART = 4,
    RETRY_ERROR = 1000,
    USER_ERROR = 1001,
    BAN_USER_ERROR = 1002,
    TRANS_ERROR = 1003,
    ERROR_API = 1004,
    PURCHASE_ERROR = 2000,
    MESSAGE_ERROR = 9000,
    OTHER_DEVICE_ERROR = 9001,
    DATE_CHANGE_ERROR = 9002,
}
