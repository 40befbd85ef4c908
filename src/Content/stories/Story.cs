using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Content.Figures;
using Content.Layout;

namespace Content.Stories;

/// <summary>
/// A story as its writer put it down, line by line like a play, turned into the records that the game reads. docs/stories.md explains the words.
/// What is wrong is collected, so that a writer sees all of it at once.
/// </summary>
public sealed partial class Story
{
    public const string NOBODY = "：";          // a narrator's line
    public const string STRANGER = "？？？？";

    private const string TITLE = "# Title:";
    private const float SECONDS_A_LETTER = 0.05f;
    private const int FEET = 660;       // of people, below the middle of the window
    private const string ALOFT = "1260";        // people out of the picture, to their feet
    private const int FOOT = 540;       // of the picture
    private const int EDGE = 100;       // of a thing: if no more is seen of it, it was to be gone
    private const int VIEW = 1384;      // how far the camera could go aside from infinitely near: the picture behind moves less than the people
    private const int WIDE_VIEW = 992;      // the same in a wide window, where it moves almost as much,
    private const int SPARE = 68;       // but is this much wider than the stage
    private const int STAGE = 540;      // on narrow windows whoever stands farther out is cut

    private static readonly Lazy<Story[]> all_ = new(static () =>
        [.. Directory.GetFiles(Repository.Source("stories"), "*.story").Order(StringComparer.Ordinal).Select(static file => new Story(Path.GetFileNameWithoutExtension(file), File.ReadAllLines(file)))]);

    private static readonly Dictionary<string, string> variants_ = new()
    {
        ["closed"] = "_close",
        ["blush"] = "_blush",
    };

    private static readonly Dictionary<string, string> moods_ = new()
    {
        ["calm"] = "normal",
        ["smile"] = "smile",
        ["serious"] = "sinken",
        ["worried"] = "fuan",
        ["surprised"] = "odoroki",
        ["sly"] = "futeki",
        ["joy"] = "l5",
    };

    private static readonly Dictionary<string, string> places_ = new()
    {
        ["centre"] = "中",
        ["left"] = "左",
        ["right"] = "右",
        ["farleft"] = "左端",
        ["farright"] = "右端",
        ["offleft"] = "左外",
        ["offright"] = "右外",
        ["up"] = "上",
        ["down"] = "下",
        ["top"] = "上端",
        ["bottom"] = "下端",
        ["above"] = "上外",
        ["below"] = "下外",
    };

    private static readonly Dictionary<string, string> effects_ = new()
    {
        ["blur"] = "ブラー",
        ["sepia"] = "セピア",
        ["negative"] = "ネガ",
        ["noise"] = "ノイズ",
        ["off"] = "リセット",
    };

    private readonly List<Record> records_ = [];
    private readonly HashSet<string> people_ = [];          // who needs a figure
    private readonly HashSet<string> on_stage_ = [];
    private readonly HashSet<string> numbers_ = [];
    private readonly HashSet<string> shakes_ = [];
    private readonly Dictionary<string, string> looks_ = [];
    private readonly Dictionary<string, float> heights_ = [];       // of things
    private readonly Dictionary<string, (string X, string Y)> spots_ = [];      // where people stand
    private int line_;
    private bool waits_;        // the story stands still until the direction is done
    private int spoken_;
    private int letters_;
    private string weather_ = "";
    private string place_ = "";

    private readonly record struct Text(string Ja, string En)
    {
        public static implicit operator Text(string both) => new(both, both);
    }

    private sealed record Record(string Word, bool Waits, Text[] Arguments);

    /// <param name="name">Main00_01 becomes the asset Novel_Main00_01.</param>
    public Story(string name, IReadOnlyList<string> lines)
    {
        Name = name;
        foreach (var line in lines)
        {
            line_++;
            var text = line.Trim();
            if (text.StartsWith(TITLE, StringComparison.Ordinal))
            {
                Title = text[TITLE.Length..].Trim();
            }
            if (text.Length > 0 && text[0] != '#')
            {
                Read(text);
            }
        }
        if (!Title.Contains(" / ", StringComparison.Ordinal))
        {
            Wrong($"the lists need a line \"{TITLE} 日本語 / English\"");
        }
        if (records_.Exists(static record => record.Word is "背景" or "crossfade") && !records_.Exists(static record => record.Word == "fadein"))
        {
            Wrong("the curtain never opens");
        }
        records_.InsertRange(0, people_.Select(static who => new Record("charaload", true, [who])));
    }

    /// <summary>The poses that somebody takes in any story.</summary>
    public static IEnumerable<string> PosesOf(Character who)
    {
        var name = NameOf(who);
        return Speaker.Poses.Where(pose => All.Any(story => story.records_.Exists(record => record.Word is "chara" or "motion" && record.Arguments[0].Ja == name && record.Arguments[1].Ja.EndsWith("_" + pose, StringComparison.Ordinal))));
    }

    /// <summary>Every *.story beside this file.</summary>
    public static IReadOnlyList<Story> All => all_.Value;

    public string Name { get; }

    /// <summary>In both languages, "日本語 / English".</summary>
    public string Title { get; } = "";

    public string Asset => "Novel_" + Name;

    public List<string> Faults { get; } = [];

    /// <summary>What the script calls by name: the asset's group and its name.</summary>
    public HashSet<(string Group, string Name)> Assets { get; } = [];

    /// <summary>The same and all else that the story shows, its window too.</summary>
    public IEnumerable<(string Group, string Name)> Needs =>
    [
        ("Bytes", Asset), ("Atlas", "Adv"), ("Atlas", "AdvEffect"), ("Atlas", "Com"), .. Assets,
        .. Screen.Everything.Keys.Where(static name => name.StartsWith("Adv", StringComparison.Ordinal)).Select(static name => ("Ae", name)),
        .. Cast.Characters.Where(character => people_.Contains(NameOf(character))).Select(static character => ("Prefab", $"Spine_Adv_c{character.id:00}_001")),
        .. people_.Where(static who => Cast.Characters.All(character => NameOf(character) != who)).Select(static thing => ("Prefab", thing)),
    ];

    public int Lines => spoken_;

    /// <summary>For somebody who reads as fast as the text appears, and taps.</summary>
    public float Minutes => (letters_ * SECONDS_A_LETTER + spoken_) / 60;

    public string ToJson(bool english)
    {
        var records = new JsonArray();
        foreach (var record in records_)
        {
            var json = new JsonObject { [record.Waits ? "cmd0" : "cmd1"] = record.Word };
            for (var i = 0; i < record.Arguments.Length; i++)
            {
                var value = english ? record.Arguments[i].En : record.Arguments[i].Ja;
                if (value.Length > 0)
                {
                    json["arg" + i] = value;
                }
            }
            records.Add(json);
        }
        return new JsonObject { ["scr"] = records }.ToJsonString(new JsonSerializerOptions { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
    }

    private void Read(string text)
    {
        waits_ = text[0] != '&';
        var colon = text.IndexOf(':');
        if (colon >= 0 && text[..colon].Split(' ', StringSplitOptions.RemoveEmptyEntries) is var before && (before.Length == 0 || before[0] == "stranger" || PersonOf(before[0]) != null))
        {
            Speak(before, text[(colon + 1)..].Trim());
            return;
        }
        var words = text.TrimStart('&').Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length > 0 && PersonOf(words[0]) is { } who)
        {
            Direct(who, words[1..], text);
        }
        else if (words.Length > 0 && Thing.Find(words[0]) is { } thing)
        {
            Direct(thing, words[1..], text);
        }
        else
        {
            Direct(words, text);
        }
    }

    /// <summary>What happens on the stage.</summary>
    private void Direct(string[] words, string text)
    {
        switch (words)
        {
            case ["place", var place]:
                Add("背景", Constant("Atlas", place_ = place, "Scene_"));
                CheckRoof();
                break;
            case ["place", var place, "fades"]:
                Add("crossfade", Constant("Atlas", place_ = place, "Scene_"));
                CheckRoof();
                break;
            case ["place", var place, "shatters"]:
                Add("crack", Constant("Atlas", place, "Scene_"));
                break;
            case ["music", "off", .. var time]:
                Add("bgmstop", Frames(time, "60"));
                break;
            case ["music", var music]:
                Add("bgm", Constant("Bgm", music, "BGM_"));
                break;
            case ["sound", var sound, .. var time]:
                Add("se", Constant("Se", sound, "SE_"), Frames(time, ""));
                break;
            case ["curtain", "opens", .. var time]:
                Add("fadein", Frames(time, "60"));
                break;
            case ["curtain", var cover, .. var time] when Cover(cover) is { } word:
                Add("fadeout", word, Frames(time, "60"));
                break;
            case ["wipe", "out"]:
                Add("wipeout");
                break;
            case ["wipe", "in"]:
                Add("wipein");
                break;
            case ["picture", "stays"]:
                Add("capturedisp");
                break;
            case ["picture", "fades", .. var time]:
                Add("capturecrossfade", Frames(time, "60"));
                break;
            case ["effect", var effect, .. var time] when effects_.TryGetValue(effect, out var word):
                Add("shader", word, Frames(time, "30"));
                break;
            case ["voice", var voice]:
                Add("voice", Constant("Voice", voice, ""));
                break;
            case ["flash"]:
                Add("effect", "flash");
                if (weather_.Length > 0)
                {
                    records_.Add(new Record("effect", false, [weather_]));       // one section plays at a time
                }
                break;
            case ["weather", var weather]:
                Add("effect", weather_ = Section(weather));
                CheckRoof();
                break;
            case ["lights", "up", .. var time]:
                LightUp(Frames(time, "12"));
                break;
            case ["camera", var zoom, var across, var up, .. var time]:
                Add("zoom", Number(zoom), Number(across), Number(up), Frames(time, "60"));
                CheckView(zoom, across, up);
                break;
            case ["shake", var name, "random" or "left" or "right" or "up" or "down", var range, var period, .. var length]:
                shakes_.Add(name);
                Add("shakeset", name, Frames(length, ""), words[2].ToUpperInvariant(), Number(range), Frames([period], ""));
                break;
            case ["screen", "shakes", var name]:
                Add("shakedisp", Shake(name));
                break;
            case ["screen", "calms", .. var time]:
                Add("shakedisp", "停止", Frames(time, "30"));
                break;
            case ["wait", var time]:
                Add("wait", Frames([time], ""));
                break;
            case ["quiet"]:
                Add("serifclose");
                break;
            case ["number", var name, "=", .. var sum] when sum is [_] or [_, "+", _]:
                Add("変数", name, Number(sum[0]), sum.Length > 1 ? Number(sum[2]) : "");
                numbers_.Add(name);
                break;
            default:
                Wrong($"\"{text}\" means nothing here");
                break;
        }
    }

    /// <summary>Whoever comes is in full light. So all go and come back behind the picture of how they stood, and that fades.</summary>
    private void LightUp(string time)
    {
        records_.Add(new Record("capturedisp", true, []));
        foreach (var (who, (x, y)) in spots_.Where(spot => on_stage_.Contains(spot.Key)))
        {
            records_.Add(new Record("hide", true, [who, "0"]));
            records_.Add(new Record("chara", true, [who, looks_[who], x, y, "0"]));
        }
        Add("capturecrossfade", time);
    }

    /// <summary>What a thing does: it also says how high.</summary>
    private void Direct(Thing thing, string[] words, string text)
    {
        var who = thing.Asset;
        switch (words)
        {
            case ["enters", var place, var up, .. var time]:
                people_.Add(who);
                on_stage_.Add(who);
                looks_.TryAdd(who, "normal");
                Add("chara", who, looks_[who], Place(place), Rise(thing, up), Frames(time, "20"));
                break;
            case ["moves", var place, var up, .. var time] when on_stage_.Contains(who):
                Add("move", who, Place(place), Rise(thing, up), Frames(time, "60"));
                break;
            case ["walks", var place, .. var time] when on_stage_.Contains(who):
                Add("move", who, Place(place), Height(who), Frames(time, "60"));
                break;
            case ["turns"] when on_stage_.Contains(who):
                Add("motion", who, looks_[who] = looks_.GetValueOrDefault(who) == "normal" ? "normal_" + Thing.TURNED : "normal");
                break;
            case ["steps", _, var up, ..] when on_stage_.Contains(who):
                Rise(thing, up, heights_[who]);
                Direct(who, words, text);
                break;
            case ["leaves" or "shakes" or "calms" or "dismissed", ..]:
                Direct(who, words, text);
                break;
            default:
                Wrong($"\"{text}\": no thing does that, or it isn't there");
                break;
        }
    }

    /// <summary>Figures stand with their feet below the window, things where their middle is; "below" is out of the picture.</summary>
    private string Rise(Thing thing, string up, float from = 0)
    {
        if (up == "below")
        {
            heights_[thing.Asset] = -FOOT - thing.Top - 1;
            return Height(thing.Asset);
        }
        if (!float.TryParse(up, NumberStyles.Float, CultureInfo.InvariantCulture, out var height))
        {
            Wrong($"\"{up}\" is no height");
        }
        heights_[thing.Asset] = from + height;
        if (from + height + thing.Top is > -FOOT and < -FOOT + EDGE)
        {
            Wrong($"the upper edge of {thing.Name} stays in the picture: \"below\" is out of it");
        }
        return Height(thing.Asset);
    }

    private string Height(string who) => (heights_[who] + FEET).ToString(CultureInfo.InvariantCulture);

    /// <summary>What somebody does.</summary>
    private void Direct(string who, string[] words, string text)
    {
        if (words is not ["enters" or "called" or "dismissed", ..] && !on_stage_.Contains(who))
        {
            Wrong($"\"{text}\": {who} is not on the stage");
            return;
        }
        switch (words)
        {
            case ["enters", var place, .. var rest]:
                people_.Add(who);
                on_stage_.Add(who);
                var height = rest is ["above", ..] ? ALOFT : HeightOf(who);
                rest = rest is ["above", ..] ? rest[1..] : rest;
                var look = looks_[who] = rest is [var mood, ..] && !char.IsDigit(mood[0]) ? Look(mood) : "normal";
                spots_[who] = (Place(place), height);
                Add("chara", who, look, spots_[who].X, height, Frames([.. rest.Where(static word => char.IsDigit(word[0]))], "20"));
                break;
            case ["leaves", .. var time]:
                on_stage_.Remove(who);
                Add("hide", who, Frames(time, "20"));
                break;
            case ["walks", var place, .. var time]:
                spots_[who] = (Place(place), HeightOf(who));
                Add("move", who, spots_[who].X, spots_[who].Y, Frames(time, "60"));
                break;
            case ["steps", var right, var up, .. var time]:
                var (across, upward) = (Number(right), Number(up));
                Add("move2", who, across, upward, Frames(time, "20"));
                if (spots_.TryGetValue(who, out var spot))
                {
                    Add("変数", who + "x", spot.X, across);
                    Add("変数", who + "y", spot.Y, upward);
                    spots_[who] = (who + "x", who + "y");
                }
                break;
            case ["shakes", var name]:
                Add("shakechara", who, Shake(name));
                break;
            case ["calms", .. var time]:
                Add("shakechara", who, "停止", Frames(time, "30"));
                break;
            case ["dismissed"]:
                on_stage_.Remove(who);
                Add("charadelete", who);
                break;
            case ["called"]:
                Add("removedispname", who);
                break;
            case ["called", ..]:
                Add("setdispname", who, Words(text[(text.IndexOf("called", StringComparison.Ordinal) + 6)..].Trim()));
                break;
            case [var expression]:
                Add("motion", who, looks_[who] = Look(expression));
                break;
            default:
                Wrong($"\"{text}\": nobody does that");
                break;
        }
    }

    private void Speak(string[] before, string text)
    {
        var who = before.Length == 0 ? NOBODY : before[0] == "stranger" ? STRANGER : PersonOf(before[0])!;
        if (before.Length > 1)
        {
            var look = Look(before[1]);
            if (looks_.GetValueOrDefault(who) != look && on_stage_.Contains(who))
            {
                records_.Add(new Record("motion", true, [who, looks_[who] = look]));
            }
        }
        var words = Words(text);
        if (text.Contains('*'))
        {
            Wrong("there is no such mark as *: {word} is stressed");
        }
        CheckSelf(before, words.Ja);
        if (Voice(before, words.Ja) is { } voice)
        {
            records_.Add(new Record("voice", false, [Constant("Voice", voice, "")]));
        }
        records_.Add(new Record(who, true, ["", new Text(LineBreaks.Fit(words.Ja, "Japanese", Wrong), LineBreaks.Fit(words.En, "English", Wrong))]));
        spoken_++;
        letters_ += words.Ja.Length;
    }

    /// <summary>Everybody has a word of their own for "I"; what they quote is somebody else's.</summary>
    private void CheckSelf(string[] before, string text)
    {
        if (before.Length == 0 || Cast.Characters.FirstOrDefault(character => KeyOf(character) == before[0]) is not { self: var self })
        {
            return;
        }
        foreach (var word in SelfWords().Matches(Quotes().Replace(text, "")).Select(static match => match.Value))
        {
            if (word != self)
            {
                Wrong($"{before[0]} says {self}, not {word}");
            }
        }
    }

    [GeneratedRegex("『[^』]*』")]
    private static partial Regex Quotes();

    [GeneratedRegex("(?<!し)(わたくし|わたし|あたし|私|俺|おれ|僕|ぼく)(?=[はがもをにのとで、。…！？　]|$)")]
    private static partial Regex SelfWords();

    private void CheckRoof()
    {
        if ((place_.StartsWith("room_", StringComparison.Ordinal) || place_.StartsWith("inn_", StringComparison.Ordinal)) && weather_ is "snow" or "petals")
        {
            Wrong($"{weather_} falls in {place_}");
        }
    }

    /// <summary>The sound of a line: its length, and one of three melodies.</summary>
    private static string? Voice(string[] before, string text)
    {
        var letters = text.Count(char.IsLetter);
        return before.Length == 0 || letters == 0 || Cast.Characters.FirstOrDefault(character => KeyOf(character) == before[0]) is not { } speaker
            ? null
            : $"v{speaker.id:00}_say{Math.Clamp(letters / 12 * 4 + 3, 3, 11)}{"abc"[letters % 3]}";
    }

    private Text Words(string text)
    {
        var parts = text.Split(" / ", 2, StringSplitOptions.TrimEntries);
        if (parts.Length == 1 && text.Any(char.IsLetter))
        {
            Wrong($"\"{text}\" is in one language only: 日本語 / English");
        }
        return new Text(parts[0], parts[^1]);
    }

    private void Add(string word, params Text[] arguments) => records_.Add(new Record(word, waits_, arguments));

    private void Wrong(string what) => Faults.Add($"{Name}.story({line_}): {what}");

    private string Shake(string name)
    {
        if (!shakes_.Contains(name))
        {
            Wrong($"nobody said how \"{name}\" shakes");
        }
        return name;
    }

    private string Look(string mood)
    {
        var words = mood.Split('-');
        var pose = Array.Find(words[1..], Speaker.Poses.Contains);
        if (!moods_.TryGetValue(words[0], out var look) || !Array.TrueForAll(words[1..], word => word == pose || variants_.ContainsKey(word)))
        {
            Wrong($"\"{mood}\" is no expression: {string.Join(' ', moods_.Keys)}, perhaps with -{string.Join(" -", variants_.Keys)} and one of -{string.Join(" -", Speaker.Poses)}");
            return "normal";
        }
        return look + string.Concat(words[1..].Select(variants_.GetValueOrDefault)) + (pose == null ? "" : "_" + pose);
    }

    /// <summary>"red50%" covers half; without a number all.</summary>
    private static string? Cover(string cover)
    {
        var color = cover.TrimEnd('%').TrimEnd("0123456789".ToCharArray());
        return color switch { "black" => "黒", "white" => "白", "red" => "赤", _ => null } is { } word ? word + cover[color.Length..].TrimEnd('%') : null;
    }

    private string Place(string place)
    {
        if (float.TryParse(place, NumberStyles.Float, CultureInfo.InvariantCulture, out var x) && Math.Abs(x) > STAGE)
        {
            Wrong($"{place} is outside of narrow windows: numbers go to {STAGE}, names like right follow the window");
        }
        return places_.GetValueOrDefault(place) ?? Number(place);
    }

    /// <summary>The picture behind has an end, and black lies beyond it.</summary>
    private void CheckView(params string[] words)
    {
        var view = Array.ConvertAll(words, static word => float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : 0);
        var nearer = 1 - 1 / MathF.Max(1, view[0]);
        var across = MathF.Min(VIEW * nearer, WIDE_VIEW * nearer + SPARE);
        if (MathF.Abs(view[1]) > across || MathF.Abs(view[2]) > VIEW * nearer * 9 / 16)
        {
            Wrong($"the picture ends before {view[1]} {view[2]}: at {words[0]} the camera goes {across:0} across and {VIEW * nearer * 9 / 16:0} up");
        }
    }

    private string Number(string text)
    {
        if (places_.TryGetValue(text, out var place))
        {
            return place;
        }
        if (!numbers_.Contains(text) && !float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out _))
        {
            Wrong($"\"{text}\" is neither a number nor a place on the stage: {string.Join(' ', places_.Keys)}");
        }
        return text;
    }

    private string Frames(string[] words, string usual)
    {
        if (words.Length > 1 || (words.Length == 1 && !int.TryParse(words[0], out _)))
        {
            Wrong($"\"{string.Join(' ', words)}\" is no number of frames");
        }
        return words.Length == 0 ? usual : words[0];
    }

    /// <summary>An asset, perhaps without the beginning that all of its kind share.</summary>
    private string Constant(string group, string name, string beginning)
    {
        var full = Exists(name) ? name : beginning + name;
        if (!Exists(full))
        {
            Wrong($"there is no {group} {full}");
        }
        Assets.Add((group, full));
        return full;

        bool Exists(string asset) => group == "Voice" || (group == "Atlas" ? Gallery.Find(asset) != null : Enum.GetNames(typeof(Id).GetNestedType(group)!).Contains(asset));
    }

    private string Section(string weather)
    {
        var names = Animation.Make(Screen.Find("AdvEffect")).Markers.ConvertAll(static marker => marker.Name);
        if (!names.Contains(weather))
        {
            Wrong($"there is no weather \"{weather}\": {string.Join(' ', names)}");
        }
        return weather;
    }

    /// <summary>Writers call people by their English first name, the game by the Japanese one.</summary>
    private static string? PersonOf(string word)
        => Cast.Characters.FirstOrDefault(character => KeyOf(character) == word) is { } found ? NameOf(found) : null;

    private static string NameOf(Character character) => character.name.ja.Split(' ')[^1];

    /// <summary>Children stand nearer to the window, or it would hide them.</summary>
    private static string HeightOf(string who) => Cast.Characters.First(character => character.name.ja.EndsWith(" " + who, StringComparison.Ordinal)).age == Age.CHILD ? "120" : "";

    private static string KeyOf(Character character) => character.name.en.Split(' ')[0].ToLowerInvariant();
}
