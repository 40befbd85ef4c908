using System.Security.Cryptography;
using Engine;
using MessagePack;

namespace Network;

/// <summary>
/// One call to the game server. It queues itself when it is made, is sent when its turn comes, and ends in one of three ways:
/// <see cref="Done"/>, <see cref="Error"/> after the caller's error callback, or the restart of the game.
/// </summary>
public abstract partial class Api
{
    private enum State
    {
        NONE,
        INIT,
        START,
        WAIT,
        RETRY,              // no answer: the window offers to send again
        ERROR_WINDOW,       // refused for good: the window leads to the restart
        ERROR_API,          // refused: send again or give up
        SCENE_CHANGE,
        SCENE_CHANGE_FADE,
    }

    public const int SUCCESS = 0;

    private const int HTTP_OK = 200;
    private const float FADE_SECONDS = 0.5f;
    private const string RESTART_SCENE = "Restart";

    private readonly string url_;       // of its own: the project manager and the game server are asked side by side
    private readonly string method_;
    private readonly byte[] body_;
    private readonly Action default_error_;
    private CommonSendData send_ = null!;
    private WebRequest? uwr_;
    private Popup.OneWindow? win1_;
    private Popup.TwoWindow? win2_;
    private State state_;

    protected Api(string method, byte[] body) : this(ServerSetting.ApiUrl, method, body, AESManager.AESType.NORMAL)
    {
    }

    protected Api(string url, string method, byte[] body, AESManager.AESType aes_type)
    {
        (url_, method_, body_, AesType) = (url, method, body, aes_type);
        OnError = default_error_ = DefaultErrorFunc;
        state_ = State.INIT;
        System.SetApi(this);
    }

    /// <summary>Seconds of silence after which the line counts as broken.</summary>
    public static float TimeOut { get; set; } = 30;

    /// <summary>The answer is there.</summary>
    public bool Done { get; private set; }

    /// <summary>There will be no answer.</summary>
    public bool Error { get; private set; }

    /// <summary>Runs while the player goes on: no busy indicator.</summary>
    public bool IsAsync { get; init; }

    /// <summary>What the player's giving up does; the restart of the game unless the caller has something better.</summary>
    public Action OnError { get; set; }

    /// <summary>Path of the endpoint, such as "user/login".</summary>
    public string Method => method_;

    public byte[] Body => body_;

    public AESManager.AESType AesType { get; }

    /// <summary>Sending again does not count: requests of the start, which change nothing on the server.</summary>
    protected bool InfinityRetry { get; init; }

    /// <summary>Nothing is read from the answer: one that makes no sense is as good as any, since the server has done what was asked.</summary>
    protected bool Tolerant { get; init; }

    /// <summary>One step; the queue calls it each frame for the request whose turn it is.</summary>
    internal void Update()
    {
        switch (state_)
        {
            case State.INIT:
                send_ = new CommonSendData();
                state_ = State.START;
                break;
            case State.START:
                Send();
                state_ = State.WAIT;
                break;
            case State.WAIT when uwr_!.Done:
                var answer = uwr_;
                uwr_ = null;
                Icon.Active = false;
                Receive(answer);
                break;
            case State.RETRY when win1_!.Done:
                Resend();
                break;
            case State.ERROR_WINDOW when win1_!.Done:
                System.Error = false;
                state_ = State.SCENE_CHANGE;
                break;
            case State.ERROR_API when win2_!.Done:
                if (win2_.Result)
                {
                    GiveUp();
                }
                else
                {
                    Resend();
                }
                break;
            case State.SCENE_CHANGE:
                Error = true;
                Sound.Bgm.Stop(FADE_SECONDS);
                Clock.TimeScale = 1;        // a request may fail while a pause has stopped the clock
                Qx.Fade.Out(FADE_SECONDS);
                state_ = State.SCENE_CHANGE_FADE;
                break;
            case State.SCENE_CHANGE_FADE when !Qx.Fade.Check() && !Loader.System.Loading:
                System.Error = false;
                state_ = State.NONE;
                Qx.SceneManager.LoadScene(RESTART_SCENE);
                System.ClearApi();
                WebUtility.ConnectClear();
                break;
        }
    }

    /// <summary>One step when the player has left: a broken line is tried again without a question.</summary>
    /// <returns>An answer may still come.</returns>
    internal bool Insist()
    {
        if (state_ == State.RETRY)
        {
            Resend();
        }
        Update();
        return state_ is State.START or State.WAIT or State.RETRY;
    }

    /// <summary>Takes the deciphered answer; throws <see cref="MessagePackSerializationException"/> for one that makes no sense.</summary>
    protected abstract void Finish(byte[] body);

    protected static byte[] Pack<T>(T send) => Wire.Encode(send);

    private void Send()
    {
        send_.iv = AESManager.CreateIV(AesType);
        send_.body = AESManager.EncryptRJ256(send_.iv, Convert.ToBase64String(body_), AesType);
        Icon.Active |= !IsAsync;
        uwr_ = WebRequest.Post(url_ + method_, send_.Form(), TimeOut);
    }

    /// <summary>Sends the same once more: same account, session and date, so that the server can tell it from a new wish.</summary>
    private void Resend()
    {
        if (!InfinityRetry)
        {
            send_.retry++;
        }
        System.Error = false;
        state_ = State.START;
    }

    private void Receive(WebRequest answer)
    {
        if (answer.NetworkError || answer.Status != HTTP_OK || Envelope(answer.Bytes) is not { } envelope)
        {
            win1_ = Popup.OneWindow.Create(UserText.ERROR_CAPTION, UserText.WEB_NORMAL_ERROR_TEXT, UserText.WEB_NORMAL_ERROR_BTN, null, "");
            Await(State.RETRY);
            return;
        }
        var message = envelope.error?.message;
        switch ((ResultCode)envelope.result)
        {
            case ResultCode.NORMAL when TryFinish(envelope.body):
                Done = true;
                state_ = State.NONE;
                System.EndApi();
                break;
            case ResultCode.NORMAL:     // the server has done it, but its answer is no use: the player chooses
            case ResultCode.ERROR_API:
                var text = (string.IsNullOrEmpty(message) ? UserText.WEB_API_ERROR_TEXT : message) + "\n" + envelope.error?.code;
                var way_out = OnError == default_error_ ? UserText.WEB_API_ERROR_BTN2 : UserText.BACK;
                win2_ = Popup.TwoWindow.Create(UserText.ERROR_CAPTION, text, UserText.WEB_API_ERROR_BTN1, way_out, null, null, "");
                Await(State.ERROR_API);
                break;
            case ResultCode.MAINTENANCE:
                Refuse(UserText.MAINTENACE_CAPTION, string.IsNullOrEmpty(message) ? UserText.START_UP_MAINTENANCE : message);
                break;
            case ResultCode.PACKAGE_VER:
                Refuse(UserText.PKG_ERROR_CAPTION, UserText.WEB_RESTART_TEXT);
                break;
            default:
                Refuse(UserText.ERROR_CAPTION, RefusalText((ResultCode)envelope.result, message));
                break;
        }
    }

    private static string RefusalText(ResultCode result, string? message) => result switch
    {
        ResultCode.RESOURCE_VER or ResultCode.RESTART => UserText.WEB_RESTART_TEXT,
        ResultCode.RETRY_ERROR => UserText.WEB_RETRY_ERROR_TEXT,
        ResultCode.USER_ERROR => UserText.WEB_USER_ERROR_TEXT,
        ResultCode.BAN_USER_ERROR => UserText.WEB_UESR_BAN_TEXT,
        ResultCode.PURCHASE_ERROR => UserText.WEB_PURCHASE_ERROR_TEXT,
        ResultCode.OTHER_DEVICE_ERROR => UserText.WEB_OTHER_DEVICE_ERROR_TEXT,
        ResultCode.DATE_CHANGE_ERROR => UserText.WEB_DATE_CHANGE_ERROR_TEXT,
        _ => string.IsNullOrEmpty(message) ? UserText.WEB_API_ERROR_TEXT : message,     // also codes of a later server
    };

    private static CommonResultData? Envelope(byte[] bytes)
    {
        try
        {
            return Wire.Decode<CommonResultData>(bytes);
        }
        catch (MessagePackSerializationException)
        {
            return null;
        }
    }

    private bool TryFinish(string? body)
    {
        try
        {
            Finish(AESManager.DecryptRJ256(send_.iv, body ?? "", AesType));
            return true;
        }
        catch (Exception e) when (e is MessagePackSerializationException or FormatException or CryptographicException)
        {
            return Tolerant;
        }
    }

    private void Refuse(string caption, string text)
    {
        win1_ = Popup.OkWindow.Create(caption, text, null);
        Await(State.ERROR_WINDOW);
    }

    private void Await(State state)
    {
        System.Error = true;
        state_ = state;
    }

    private void GiveUp()
    {
        OnError();
        if (state_ == State.SCENE_CHANGE)
        {
            return;
        }
        Error = true;
        state_ = State.NONE;
        System.Error = false;
        System.EndApi();
    }

    private void DefaultErrorFunc() => state_ = State.SCENE_CHANGE;
}

/// <summary>A call whose answer is one record.</summary>
public abstract class Api<T> : Api where T : Api.ResultBodyBase, new()
{
    protected Api(string method, byte[] body, bool tolerant = false) : base(method, body) => Tolerant = tolerant;

    protected Api(string url, string method, byte[] body, AESManager.AESType aes_type) : base(url, method, body, aes_type)
    {
    }

    /// <summary>An empty record until the answer is there.</summary>
    public T Result { get; private set; } = new();

    protected override void Finish(byte[] body)
        => Result = Wire.Decode<T>(body) ?? throw new MessagePackSerializationException("The answer is nil, expected a record");
}
