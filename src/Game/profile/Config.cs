/// <summary>Keys of the preferences under which the player's account lies, and the lengths of what takes it to another device.</summary>
public static class Config
{
    public const string USER_ID_KEY = "UserId";
    public const string INQUIRY_ID_KEY = "InquiryId";
    public const string INHERIT_ID_KEY = "InheritId";
    public const string USER_NAME_KEY = "UserName";

    public static int INHERIT_ID_LENGTH => MasterData.Constants[Id.CONSTANTS.INHERIT_ID_LENGTH];

    public static int INHERIT_PASS_LENGTH => INHERIT_ID_LENGTH;
}
