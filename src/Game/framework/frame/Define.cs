namespace Qx;

/// <summary>The framework's constants, and the few values that start-up sets.</summary>
public static class Define
{
    public const string PROJECT = "tvln";
    public const string PROJECT_JP = "るめなぎ";
    public const string VERSION = "1.1";

    /// <summary>Replaced by the resource version that the server reports.</summary>
    public static string RES_VERSION = "1.0";

    public const int FRAME_RATE = 60;

    public const float DISP_W = 1920;
    public const float DISP_H = 1080;

    /// <summary>The screen was at least 16:9 wide at start-up.</summary>
    public static bool EXTEND_H = true;

    public const bool EXTEND = true;
    public const float EXTEND_ASPECT_MAX = 2;
    public const float EXTEND_ASPECT_MIN = 4f / 3;
    public const uint BACK_COLOR = 0x000000FF;
    public const bool THREE_D_CAMERA = true;
    public const float THREE_D_ANGLE = 39.6f;       // horizontal, degrees

    public const int MAX_TOUCH = 2;
    public const float LONG_TAP_TIME = 0.3f;
    public const float TAP_OVER_LENGTH = 64;

    public const int TEXT_SIZE = 32;
    public const string TEXT_FONT_FILE = "Font/FOT-SkipProN-B";
    public const int TEXT_LINE_MAX = 50;

    public const int AE_SKIP_FRAME = 4;
    public const uint AE_BUTTON_ON = 0xFFFFFFFF;
    public const uint AE_BUTTON_OFF = 0xFFFFFFFF;

    public const int SOUND_BGM_CHANNEL = 2;
    public const int SOUND_SE_MAX = 8;
    public const int MAX_VOICE_CHANNEL = 8;
}
