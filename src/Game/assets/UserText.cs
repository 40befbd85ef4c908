using System.Text;

/// <summary>The texts that ship with the program: all that is shown before the master data is there, and some that could as well stand in texts.tsv, where new ones go.</summary>
public static class UserText
{
    private static string[] text_ = [];

    public static string YES => Get(Id.USER_TEXT.YES);

    public static string NO => Get(Id.USER_TEXT.NO);

    public static string BACK => Get(Id.USER_TEXT.BACK);

    public static string NEXT => Get(Id.USER_TEXT.NEXT);

    public static string OK => Get(Id.USER_TEXT.OK);

    public static string START_SAVEDATA_BROKEN => Get(Id.USER_TEXT.START_SAVEDATA_BROKEN);

    public static string START_UP_PACKAGE => Get(Id.USER_TEXT.START_UP_PACKAGE);

    public static string START_UP_MAINTENANCE => Get(Id.USER_TEXT.START_UP_MAINTENANCE);

    public static string START_UP_BAR => Get(Id.USER_TEXT.START_UP_BAR);

    public static string FULLINSTALL_LOADING => Get(Id.USER_TEXT.FULLINSTALL_LOADING);

    public static string FULLINSTALL_CONFIRM => Get(Id.USER_TEXT.FULLINSTALL_CONFIRM);

    public static string FULLINSTALL_CONFIRM1 => Get(Id.USER_TEXT.FULLINSTALL_CONFIRM1);

    public static string FULLINSTALL_CONFIRM2 => Get(Id.USER_TEXT.FULLINSTALL_CONFIRM2);

    public static string FULLINSTALL_COUNT => Get(Id.USER_TEXT.FULLINSTALL_COUNT);

    public static string FULLINSTALL_SIZE => Get(Id.USER_TEXT.FULLINSTALL_SIZE);

    public static string WEB_NORMAL_ERROR_TEXT => Get(Id.USER_TEXT.WEB_NORMAL_ERROR_TEXT);

    public static string WEB_NORMAL_ERROR_BTN => Get(Id.USER_TEXT.WEB_NORMAL_ERROR_BTN);

    public static string WEB_API_ERROR_TEXT => Get(Id.USER_TEXT.WEB_API_ERROR_TEXT);

    public static string WEB_API_ERROR_BTN1 => Get(Id.USER_TEXT.WEB_API_ERROR_BTN1);

    public static string WEB_API_ERROR_BTN2 => Get(Id.USER_TEXT.WEB_API_ERROR_BTN2);

    public static string WEB_RESTART_TEXT => Get(Id.USER_TEXT.WEB_RESTART_TEXT);

    public static string WEB_USER_ERROR_TEXT => Get(Id.USER_TEXT.WEB_USER_ERROR_TEXT);

    public static string WEB_USER_CREATE_ERROR_TEXT => Get(Id.USER_TEXT.WEB_USER_CREATE_ERROR_TEXT);

    public static string WEB_RETRY_ERROR_TEXT => Get(Id.USER_TEXT.WEB_RETRY_ERROR_TEXT);

    public static string WEB_OTHER_DEVICE_ERROR_TEXT => Get(Id.USER_TEXT.WEB_OTHER_DEVICE_ERROR_TEXT);

    public static string WEB_DATE_CHANGE_ERROR_TEXT => Get(Id.USER_TEXT.WEB_DATE_CHANGE_ERROR_TEXT);

    public static string WEB_PURCHASE_ERROR_TEXT => Get(Id.USER_TEXT.WEB_PURCHASE_ERROR_TEXT);

    public static string WEB_UESR_WARNNING_TEXT => Get(Id.USER_TEXT.WEB_UESR_WARNNING_TEXT);

    public static string WEB_UESR_BAN_TEXT => Get(Id.USER_TEXT.WEB_UESR_BAN_TEXT);

    public static string ERROR_CAPTION => Get(Id.USER_TEXT.ERROR_CAPTION);

    public static string SHARE_URL => Get(Id.USER_TEXT.SHARE_URL);

    public static string QUIT_TEXT => Get(Id.USER_TEXT.QUIT_TEXT);

    public static string QUIT_YES => Get(Id.USER_TEXT.QUIT_YES);

    public static string QUIT_NO => Get(Id.USER_TEXT.QUIT_NO);

    public static string QUIT_CLOSE => Get(Id.USER_TEXT.QUIT_CLOSE);

    public static string MAINTENACE_CAPTION => Get(Id.USER_TEXT.MAINTENANCE_CAPTION);

    public static string PKG_ERROR_CAPTION => Get(Id.USER_TEXT.PKG_VER_ERROR_CAPTION);

    public static void Init()
    {
        var file = Encoding.UTF8.GetString(new Qx.BinaryReader(Qxam.Loader.GetPath(Id.PkgBytes.UserText)).Data);
        text_ = Array.ConvertAll(JsonHelper.FromJsonList<Items>(file), static item => item.ja);
    }

    public static void OnDestroy() => text_ = [];

    public static string Get(Id.USER_TEXT id) => text_[(int)id];

    /// <summary>One text of the file, in the order of their ids. What stands under "ja" is shown.</summary>
    private sealed class Items
    {
        public string ja = "";
    }
}
