using System.Text;
using Engine;

/// <summary>
/// Lets a line of the story appear letter by letter. A held finger makes it faster; a tap shows all up to the next wait mark, where the text
/// stands until another one. Marks of colour and small kana take no time.
/// </summary>
public sealed class NovelSerifManager(NovelUI ui)
{
    public const float END_WAIT_TIME = 0.1f;        // a tap just after the last letter was meant for the text

    private const float MSG_SPEED = 0.05f;
    private const float MSG_SPEED_HELD = 0.01f;
    private const char WAIT_MARK = '▼';

    private readonly StringBuilder shown_ = new();
    private readonly Dictionary<string, string> disp_name_ = new() { ["："] = "" };
    private string origin_msg_ = "";
    private int moji_pos_;
    private float time_;        // since the last letter
    private bool touch_pause_;

    /// <summary>The whole line is there.</summary>
    public bool IsEnd { get; private set; } = true;

    public bool IsNext => IsEnd && time_ >= END_WAIT_TIME;

    /// <summary>Words are appearing just now.</summary>
    public bool IsTalking => ui.VisibleSerif && !IsEnd && !touch_pause_;

    /// <summary>Every line so far.</summary>
    public List<NovelLogData> Logs { get; } = [];

    public void Start(string talker, string msg)
    {
        ui.Name = disp_name_.GetValueOrDefault(talker) ?? MasterData.NovelChara.GetItemByKey(talker)?.name ?? talker;
        Logs.Add(new NovelLogData(ui.Name, msg));
        (origin_msg_, moji_pos_, time_, IsEnd, touch_pause_) = (msg, 0, 0, false, false);
        SetText("");
        ui.VisibleSerif = true;
    }

    public void SetDispName(string chara, string disp_name) => disp_name_[chara] = disp_name;

    public void RemoveDispName(string chara) => disp_name_.Remove(chara);

    public void Hide() => ui.VisibleSerif = false;

    public void Update()
    {
        if (!ui.VisibleSerif)
        {
            return;
        }
        if (IsEnd)
        {
            time_ += Clock.UnscaledDeltaTime;
            return;
        }
        var tap = GameUtil.DisplayTap;
        if (touch_pause_)
        {
            if (tap)
            {
                moji_pos_++;
                Show();
            }
            return;
        }
        time_ += Clock.UnscaledDeltaTime;
        if (!tap && time_ < (Qx.Touch.Push(0) ? MSG_SPEED_HELD : MSG_SPEED))
        {
            return;
        }
        do
        {
            moji_pos_++;
            time_ = 0;
            Show();
        }
        while (tap && !IsEnd && !touch_pause_);
    }

    private void Show() => SetText(GetMsg(origin_msg_, moji_pos_));

    /// <summary>The first letters of a line; small kana that are cut are closed.</summary>
    private string GetMsg(string origin, int pos)
    {
        shown_.Clear();
        var mark = GetDispMsg(origin, pos);
        return shown_.Append(mark switch { 'p' => "#s#r", 's' => "#r", _ => "" }).ToString();
    }

    /// <summary>Gives the last mark of small kana.</summary>
    private char GetDispMsg(string origin, int pos)
    {
        var (count, mark) = (0, ' ');
        touch_pause_ = false;
        for (var i = 0; i < origin.Length; i++)
        {
            switch (origin[i])
            {
                case '#':
                    var next = i + 1 < origin.Length ? char.ToLowerInvariant(origin[i + 1]) : ' ';
                    var length = int.Min(char.IsAsciiHexDigit(next) ? 7 : 2, origin.Length - i);
                    mark = next is 'p' or 's' or 'r' ? next : mark;
                    for (var at = i; at < i + length; at++)
                    {
                        shown_.Append(char.ToLowerInvariant(origin[at]));
                    }
                    i += length - 1;
                    break;
                case WAIT_MARK:
                    if (++count >= pos)
                    {
                        touch_pause_ = true;
                        shown_.Append(WAIT_MARK);
                        return mark;
                    }
                    i++;        // what follows the mark is never shown
                    break;
                case '\\':
                    i++;
                    break;
                default:
                    shown_.Append(origin[i]);
                    if (mark != 's' && ++count >= pos)
                    {
                        return mark;
                    }
                    break;
            }
        }
        IsEnd = true;
        return mark;
    }

    private void SetText(string msg)
    {
        var lines = msg.Split('\n');
        for (var line = 1; line <= 3; line++)
        {
            ui.GetTextLayer(line)!.String = line <= lines.Length ? lines[line - 1] : "";
        }
    }
}
