/*
 * Gives a layer without a described look a kind of drawing, an icon, a label, a state and a size,
 * working from its name, its use and its note. There are two ways in: Picture for pictures that
 * code puts in by name, and Choose for the layers of a screen. Both change the layer they are
 * handed and return nothing. Choose sends buttons to the cascade in Button, and both fall back on
 * the ordered table that ByRule walks. A width of 0 means that no size is set yet, so the first
 * step to give one wins and the later ones leave it alone.
 */
using System.Text.RegularExpressions;
using Content.Style;

namespace Content.Layout;

/// <summary>
/// Chooses a drawing for what nobody described: by the name of a picture or layer, then by what code does with it. Names follow habits
/// (Badge, Star1, HpBarGauge, SortHpAct), so this is right for most; a row's own words always win.
/// </summary>
public static partial class AutoLook
{
    /// <summary>
    /// Names is a regular expression, case-sensitive and free to match anywhere in the name unless
    /// it is anchored. An empty Tone, Icon or Label adds nothing to the look; an empty Kind means
    /// that the name gets no drawing at all.
    /// </summary>
    private sealed record Rule(string Names, string Kind, float W, float H, string Tone = "", string Icon = "", string Label = "");

    /// <summary>
    /// The first match wins, so narrow patterns must stand above wide ones. HpBarBase becomes a
    /// gaugebase only because that rule comes before the green gauge, which would match it too;
    /// ElementNight likewise needs its place above the plain Element rule. Check a new pattern
    /// against those above and below it.
    /// </summary>
    private static readonly Rule[] Rules =
    [
        new("^(UnitElmt?|Element|WaveElement|IconElement).*Night", "mark", 48, 48, "night", "moon"),
        new("^(UnitElmt?|Element|WaveElement|IconElement).*Twilt", "mark", 48, 48, "twilight", "halfsun"),
        new("^(UnitElmt?|Element|WaveElement|IconElement)", "mark", 48, 48, "day", "sun"),
        new("^(UnitPosiForw|PosFront|Position|Charapos)", "mark", 44, 44, "", "front"),
        new("^(UnitPosiMidd|PosMid)", "mark", 44, 44, "", "middle"),
        new("^(UnitPosiBack|PosBack)", "mark", 44, 44, "", "rear"),
        new("^Rank1$", "stars", 200, 40, "1"),
        new("^Rank2$", "stars", 200, 40, "2"),
        new("^Rank3$", "stars", 200, 40, "3"),
        new("^Rank4$", "stars", 200, 40, "4"),
        new("^Rank5$", "stars", 200, 40, "5"),
        new("Frame(_0003|R)$", "frame", 240, 240, "r"),
        new("Frame(_0004|Sr)$", "frame", 240, 240, "sr"),
        new("Frame(_0009|Ssr)$", "frame", 240, 240, "ssr"),
        new("^RarityR$", "rarity", 90, 60, "r"),
        new("^RaritySr$", "rarity", 110, 60, "sr"),
        new("^(RaritySsr|Rarity)$", "rarity", 140, 60, "ssr"),
        new("^(Black|ToneDown|Tonedown|Fade|BlackTotal|BlackItem|LockBlack)", "fill", 1920, 1080, "black"),
        new("^(ObiNaka|TitleBase(N)?$|Obi|SelectObi)", "band", 900, 84),
        new("^(CautionBaseN|Telop)", "plate", 1200, 96),
        new("^(Frm(Yoko|Kado|Tate)|TitleBase|Obi(Kado|Yoko)|CautionBase|Null|Frame(Null)|WinTex|ItemComTex|ChaptList(Clear|Next)[RLGB])", "", 0, 0),
        new("Scrollbar", "scrollbar", 12, 120),
        new("(Check(Mark)?$|LimitCheck[0-9]*$|^MuteCheck)", "tick", 52, 52),
        new("^CheckBox", "checkbox", 56, 56),
        new("(Stamp|Achieved|Got|TagClear|Comp$)", "stamp", 130, 130),
        new("^New|^MarkNew", "label", 110, 36, "red", "", "NEW"),
        new("Badge|StrengthenBadge", "badge", 44, 44),
        new("^(StarBase)", "star", 44, 44, "empty"),
        new("Star[0-9]*$", "star", 44, 44),
        new("(Unselectable|.*Lock$|^Lock(Sub)?[0-9]*$|^LockSub|Lock[0-9]*$)", "mark", 52, 52, "paper", "lock"),
        new("^Cursor", "cursor", 160, 160),
        new("(Gauge|Bar)(Base|Frame)|BarFrame|GaugeBase", "gaugebase", 412, 28),
        new("(Green|Hp).*(Gauge|Bar)|(Gauge|Bar).*(Green|Hp)", "gauge", 400, 20, "green"),
        new("(Blue|Exp|Lv).*(Gauge|Bar)|(Gauge|Bar).*(Blue|Exp)", "gauge", 400, 20, "water"),
        new("(Gauge|Bar)", "gauge", 400, 20, "amber"),
        new("^(IconCoin|IconCash|Coin)", "coin", 48, 48),
        new("^(IconKiseki)", "coin", 48, 48, "gem"),
        new("^IconStamina", "mark", 48, 48, "green", "rice"),
        new("^(IconTicket|BossTicketIcon)", "mark", 48, 48, "gold", "ticket"),
        new("^Arrow.*[UT]$", "arrow", 60, 60, "", "up"),
        new("^Arrow.*[BD]$", "arrow", 60, 60, "", "down"),
        new("^(Banner)?Arrow.*L$", "arrow", 84, 116, "", "left"),
        new("^(Banner)?(Wave)?Arrow", "arrow", 84, 116, "", "right"),
        new("Page.*Off", "dot", 28, 28),
        new("Page", "dot", 28, 28),
        new("(Glow|Aura|Ef[A-Z]|Effect|Shine)", "burst", 420, 420),
        new("^Blood|^Blot", "blot", 400, 400),
        new("Line$", "line", 800, 6),
        new("^(Empty|UnitEmpty|Slot|UnitSlot|EmptySub|EmptyUnit|Question)", "slot", 120, 120, "", "plus"),
        new("^(Iconframe|ItemFrame|Frame|CharaFrame|CardFrame)", "frame", 160, 160, "item"),
        new("^IconBg", "slot", 160, 160),
        new("^(Used|Release|Bonus|Tag|Mark|Plate|Index|Point|SupportPlate|SkillBadge|SkillAS|SkillLS|SkillPS|ItemOwn|ItemNeed|Reward[0-9]Star)", "label", 150, 40),
        new("^(MessageWin|MsgWindow|WinInfo|WinEvent|WinCollect|MainDitail|MockDitail|WinReleaseItem|Win$)", "dark", 1400, 260),
        new("^SliderBar|^Slider|^NumberSlider|^VolumeSlider", "knob", 60, 60),
        new("^(Icon|Picture|Card|Banner|Bannar|Photo|Place|Chara|Item|BufIcon|SkillIcon|Bg[0-9]|EventItem)", "", 0, 0),
    ];

    /// <summary>The drawing of a picture that code puts in by its name.</summary>
    public static void Picture(Layer layer)
    {
        if (layer.Look.Kind.Length == 0)
        {
            var name = layer.Name;
            var word = Words.Find(name);
            // Prefixes are tried in order, and BtnTab has to come before Btn, which would
            // otherwise take the tabs as well. SortHpAct ends here as a chip of 196 by 68 in state
            // "act".
            if (name.StartsWith("Sort", StringComparison.Ordinal) || name.StartsWith("Swt", StringComparison.Ordinal) || name.StartsWith("NamePlate", StringComparison.Ordinal))
            {
                Use(layer, "chip", 196, 68, word, layer.Name);
            }
            else if (name.StartsWith("BtnTab", StringComparison.Ordinal) || name.StartsWith("Tab", StringComparison.Ordinal))
            {
                Use(layer, "tab", 230, 76, word, layer.Name);
            }
            else if (name.StartsWith("Btn", StringComparison.Ordinal))
            {
                // Without a known word the button is secondary here, whereas Button makes most
                // wordless names primary.
                Use(layer, word?.Icon is "check" or "gift" or "swords" ? "primary" : "secondary", 280, 92, word, layer.Name);
            }
            else
            {
                ByRule(layer);
            }
        }
        // Use has already set a state from the name; this step serves looks that came from ByRule
        // or from the row.
        if (layer.Look.State.Length == 0)
        {
            layer.Look = layer.Look with { State = StateOf(layer.Name) };
        }
        // Rules and prefixes have set their sizes by now, so this fills in for a look whose kind
        // the row gave. A layer still without a kind gets the 280 by 92 that Size falls back on.
        // Only the width is tested: a height given alone is overwritten.
        if (layer.W == 0)
        {
            var (w, h) = Size(layer.Look.Kind);
            (layer.W, layer.H) = (w, h);
        }
    }

    /// <summary>
    /// The order decides between endings: PageOn gives "act" although it also ends in On, a name
    /// with Hold in it gives "hold" even if it ends in On, and LockOn gives no state.
    /// </summary>
    public static string StateOf(string name)
        => name.EndsWith("Act", StringComparison.Ordinal) || name.EndsWith("PageOn", StringComparison.Ordinal) ? "act"
            : name.Contains("Hold", StringComparison.Ordinal) ? "hold"
            : name.EndsWith("On", StringComparison.Ordinal) && !name.EndsWith("LockOn", StringComparison.Ordinal) ? "on" : "";

    /// <summary>The drawing of a layer, and its size where the row gives none.</summary>
    public static void Choose(Layer layer, Screen screen, bool captioned)
    {
        // Any picture name ends it here, also the "-" that ByRule and the word "empty" set for a
        // layer without a drawing, so neither look nor size is touched.
        if (layer.Picture.Length > 0)
        {
            return;
        }
        // Area is compared with the whole use, the others with its parts: "area" alone gets no
        // look, but "area+button" is still drawn as a button. The other branch fills in word and
        // icon for a button whose kind the row chose, unless a text or nested layer has its point
        // inside it. For a button 280 wide, a text 139 from the middle counts as inside, one at
        // 140 does not.
        if (layer.Look.Kind.Length == 0 && !layer.Is("text") && !layer.Is("nested") && !layer.Is("number") && !layer.Is("particle") && !(layer.Use == "area"))
        {
            if (layer.Is("button"))
            {
                Button(layer, captioned);
            }
            else if (layer.Is("mask"))
            {
                layer.Look = layer.Look with { Kind = "fill", Tone = "white" };
            }
            else if (layer.Name.Contains("Hold", StringComparison.Ordinal))
            {
                // Not a button by its use, but drawn like one. The state is set afterwards because
                // Button leaves it alone.
                Button(layer, captioned);
                layer.Look = layer.Look with { State = "hold" };
            }
            else
            {
                ByRule(layer);
                // The table goes first, so WinInfo is "dark" by its rule and never gets here,
                // while a name such as WinShop, which no rule knows, becomes a panel or a sheet.
                if (layer.Look.Kind.Length == 0 && Is(BigFrame(), layer.Name))
                {
                    layer.Look = layer.Look with { Kind = screen.Whole ? "panel" : "sheet" };
                }
            }
        }
        else if (layer.Look is { Kind: "primary" or "secondary" or "plain" or "golden" or "chip" or "tab" or "round", Icon: "", Label: "" } && layer.Is("button")
            && !captioned && !screen.Layers.Exists(over => (over.Is("text") || over.Is("nested")) && Math.Abs(over.X - layer.X) < layer.W / 2 && Math.Abs(over.Y - layer.Y) < layer.H / 2)
            && Words.Find(layer.Name) is { } word)
        {
            // a look of one's own costs a button neither its word nor its icon, unless code writes or shows something there
            layer.Look = layer.Look with { Icon = word.Icon, Label = layer.Look.Kind == "round" ? "" : word.Label };
        }
        // Comes last so that sizes from rules and from Button stand. Numbers need no kind to get
        // theirs; texts without a kind stay at width 0.
        if (layer.W == 0 && (layer.Look.Kind.Length > 0 || layer.Is("number")))
        {
            (layer.W, layer.H) = layer.Is("number") ? (44, 57) : Size(layer.Look.Kind);
        }
    }

    public static bool Is(Regex pattern, string name) => pattern.IsMatch(name);

    /// <summary>
    /// A cascade in which the first fitting branch decides. Large frames are tested first, so a
    /// button called WinInfo becomes a sheet of 900 by 120, not the "dark" that the table has for
    /// that name.
    /// </summary>
    private static void Button(Layer layer, bool captioned)
    {
        var stem = Words.Stem(layer.Name);
        var word = Words.Find(layer.Name);
        if (BigFrame().IsMatch(layer.Name))
        {
            layer.Look = layer.Look with { Kind = "sheet" };
            Sized(layer, 900, 120);
        }
        else if (layer.Name.StartsWith("Arrow", StringComparison.Ordinal) || layer.Name.StartsWith("BannerArrow", StringComparison.Ordinal) || layer.Name is "ButtonL" or "ButtonR")
        {
            ByRule(layer with { });
            layer.Look = layer.Look with { Kind = "arrow", Icon = layer.Name.EndsWith('L') ? "left" : layer.Name.EndsWith('U') ? "up" : layer.Name.EndsWith('D') || layer.Name.EndsWith('B') ? "down" : "right" };
            Sized(layer, 84, 116);
        }
        else if (stem is "back" or "backtop" or "help" or "plus" or "minus" or "max" or "min" or "loupe" or "copy" or "info" or "nameedit" or "commentedit" or "clubnameedit" or "staplus" or "cashplus" or "usernameedit")
        {
            // Words.Find must know a word for names with these stems, since a null throws here.
            // Add a stem only together with its word.
            layer.Look = layer.Look with { Kind = "round", Icon = word!.Icon, Tone = stem is "back" or "backtop" or "help" or "info" or "copy" ? "" : "paper" };
            Sized(layer, stem == "back" ? 104 : 80, stem == "back" ? 104 : 80);
        }
        else if (layer.Name.StartsWith("CheckBox", StringComparison.Ordinal) || layer.Name.EndsWith("CheckArea", StringComparison.Ordinal))
        {
            layer.Look = layer.Look with { Kind = "checkbox" };
            Sized(layer, 60, 60);
        }
        else if (layer.Name.Contains("mput", StringComparison.Ordinal) || layer.Name.StartsWith("Input", StringComparison.Ordinal) || layer.Name.StartsWith("Password", StringComparison.Ordinal))
        {
            layer.Look = layer.Look with { Kind = "field", Icon = "pen" };
            Sized(layer, 720, 76);
        }
        else if (layer.Name.StartsWith("Lock", StringComparison.Ordinal))
        {
            // Only buttons get the open lock; layers that go through the table get the closed one.
            layer.Look = layer.Look with { Kind = "round", Tone = "paper", Icon = "unlock" };
            Sized(layer, 72, 72);
        }
        else
        {
            // The null arm takes names without a word: Button1 and ButtonCancel turn plain, others
            // primary. An icon that is not listed, even an empty one, gives secondary.
            var kind = word?.Icon switch
            {
                "cross" or "left" or "undo" or "skip" => "plain",
                "check" or "gift" or "bag" or "next" or "play" => "primary",
                null => layer.Name is "Button1" or "ButtonCancel" ? "plain" : "primary",
                _ => "secondary",
            };
            // With a caption, code writes on the button itself, so icon and word are dropped and
            // only a label already in the look stays. Otherwise the word's label is taken, and the
            // note's quoted text if there is no word.
            layer.Look = layer.Look with
            {
                Kind = kind,
                Icon = captioned ? "" : word?.Icon ?? "",
                Label = layer.Look.Label.Length > 0 ? layer.Look.Label : captioned ? "" : word?.Label ?? Quoted(layer.Note),
            };
            Sized(layer, 290, 92);
        }
    }

    /// <summary>
    /// Changes nothing when no rule matches; callers see that by the kind staying empty.
    /// </summary>
    private static void ByRule(Layer layer)
    {
        foreach (var rule in Rules)
        {
            if (!Regex.IsMatch(layer.Name, rule.Names))
            {
                continue;
            }
            if (rule.Kind.Length == 0)
            {
                // Marks the layer as having no drawing. The kind stays empty, and a later Choose
                // returns at once.
                layer.Picture = "-";
                return;
            }
            var word = rule.Kind is "label" ? Words.Find(layer.Name) : null;
            // What the look already has goes before the rule, and the rule before the word:
            // MarkNew says "NEW" whatever Words knows. Only the kind is always the rule's.
            layer.Look = layer.Look with
            {
                Kind = rule.Kind,
                Tone = layer.Look.Tone.Length > 0 ? layer.Look.Tone : rule.Tone,
                Icon = layer.Look.Icon.Length > 0 ? layer.Look.Icon : rule.Icon,
                Label = layer.Look.Label.Length > 0 ? layer.Look.Label : rule.Label.Length > 0 ? rule.Label : rule.Kind == "label" ? word?.Label ?? Quoted(layer.Note) : "",
            };
            Sized(layer, rule.W, rule.H);
            return;
        }
    }

    /// <summary>
    /// The state is read from the name passed in; icon and label already in the look are kept.
    /// </summary>
    private static void Use(Layer layer, string kind, float w, float h, Words.Word? word, string name)
    {
        layer.Look = layer.Look with
        {
            Kind = kind,
            Icon = layer.Look.Icon.Length > 0 ? layer.Look.Icon : word?.Icon ?? "",
            Label = layer.Look.Label.Length > 0 ? layer.Look.Label : word?.Label ?? Quoted(layer.Note),
            State = StateOf(name),
        };
        Sized(layer, w, h);
    }

    private static void Sized(Layer layer, float w, float h)
    {
        if (layer.W == 0)
        {
            (layer.W, layer.H) = (w, h);
        }
    }

    /// <summary>
    /// Takes the first quoted piece: a note such as opens "Shop" or "Bag" gives Shop. Without
    /// quotes the label stays empty.
    /// </summary>
    private static string Quoted(string note)
    {
        var match = Quotes().Match(note);
        return match.Success ? match.Groups[1].Value : "";
    }

    /// <summary>
    /// Sizes for kinds that no rule has sized. They may differ from the table's: a mark named by
    /// the row gets 80 by 80, while one found by the rule for Element gets 48 by 48.
    /// </summary>
    private static (float W, float H) Size(string kind) => kind switch
    {
        "round" or "mark" => (80, 80),
        "badge" or "star" => (44, 44),
        "chip" => (196, 68),
        "tab" => (230, 76),
        "label" => (150, 40),
        "arrow" => (84, 116),
        "window" => (1080, 700),
        "panel" => (900, 600),
        "scene" or "fill" => (1920, 1080),
        "icon" => (64, 64),
        "plate" or "band" => (800, 80),
        "line" => (800, 6),
        "field" => (720, 76),
        "checkbox" or "tick" => (56, 56),
        "frame" or "slot" or "cursor" => (160, 160),
        "digit" => (56, 72),
        "gauge" => (400, 20),
        "gaugebase" => (412, 28),
        _ => (280, 92),
    };

    [GeneratedRegex("\"([^\"]+)\"")]
    private static partial Regex Quotes();

    /// <summary>
    /// Each choice is tied to the start of the name, but ".*Sheet$" lets in any name that ends in
    /// Sheet. Choose and Button both ask this, so a new prefix changes buttons as well as plain
    /// layers.
    /// </summary>
    [GeneratedRegex("^(FrmNaka|Frm|FrameList|Win|Base|Sheet|List(Sheet|Title|Base|Clear|Next|Shop|Collect)|.*Sheet$|SortFrame|SortBase|NarrowDownFrame|BoxRed|StageSheet)")]
    public static partial Regex BigFrame();
}
