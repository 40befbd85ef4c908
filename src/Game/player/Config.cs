/// <summary>Keys of the preferences under which the player's account lies.</summary>
public static class Config
{
    public const string USER_ID_KEY = "UserId";
    public const string INQUIRY_ID_KEY = "InquiryId";
    public const string INHERIT_ID_KEY = "InheritId";
    public const string USER_NAME_KEY = "UserName";
}
