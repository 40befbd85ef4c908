using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Content.Figures;
using Content.Layout;
using Content.Master;
using Content.Sound;
using Content.Store;
using Content.Stories;
using Content.Style;
using Engine;
using Qxam;
using SkiaSharp;
using Screen = Content.Layout.Screen;

namespace Content;

/// <summary>
/// Makes everything that the player sees and hears, into .cache/content: "package" is what ships with the program, "server" what the content
/// server hands out, "title" as much of the package as logos and title need. Each file remembers what it was made from; only what changed is made again.
/// </summary>
public sealed class ContentMaker
{
    private const string TITLE = "title";
    private const string PACKAGE = "package";
    private const string SOURCES = "sources";       // these three and both packages are stamped with what they were made from
    private const string DAY = "day";
    private const string CONTENTS = "contents";
    private const string ROOMS = "rooms.tsv";

    /// <summary>New players read it before a server is known.</summary>
    private static readonly Lazy<HashSet<(string Group, string Name)>> prologue_ = new(static () =>
        [.. Story.All.Where(static story => story.Name.StartsWith("main00", StringComparison.Ordinal)).SelectMany(static story => story.Needs)]);

    private readonly MadeFiles made_;
    private HashSet<(string Group, int Number)> first_battle_ = [];
    private MasterData.MasterDatas? datas_;
    private readonly bool english_;
    private readonly List<Piece> pieces_ = [];

    private ContentMaker(bool english)
    {
        english_ = english;
        Folder = FolderOf(english);
        made_ = new MadeFiles(Path.Combine(Repository.Cache, "made"));
    }

    /// <summary>Holds "package" and "server".</summary>
    public string Folder { get; private set; }

    /// <summary>
    /// Returns the folder that holds "package" and "server". Pictures with words follow the language. <paramref name="progress"/> tells how far
    /// each scope is, 0 to 1: with 1 it can be used. <paramref name="check"/> finds damaged files even where no source has changed.
    /// </summary>
    public static string Make(bool english = false, Action<Scope, float>? progress = null, bool check = false)
    {
        var maker = new ContentMaker(english);
        var state = SourceState();
        if (check || !maker.IsStamped(SOURCES, state))
        {
            using var turn = TakeTurn();
            if (check || !maker.IsStamped(SOURCES, state))
            {
                maker.MakeInOrder(state, progress);
            }
        }
        MakeDay(english);
        progress?.Invoke(Scope.ALL, 1);
        return maker.Folder;
    }

    /// <summary>The master data, whose schedules run around today.</summary>
    public static void MakeDay(bool english)
    {
        var maker = new ContentMaker(english);
        var day = DayState(SourceState());
        if (maker.IsStamped(DAY, day) && MasterContent.IsThere(ServerOf(english)))
        {
            return;
        }
        using var turn = TakeTurn();
        MasterContent.Write(english);
        maker.Stamp(DAY, day);
    }

    /// <summary>Something in the folder is missing or damaged: the next start looks through all of it.</summary>
    public static void Doubt(bool english)
    {
        var maker = new ContentMaker(english);
        try
        {
            foreach (var stamp in (string[])[SOURCES, TITLE, PACKAGE, DAY])
            {
                File.Delete(maker.StampFile(stamp));
            }
        }
        catch (Exception error) when (Engine.Trouble.Is(error))
        {
            Console.Error.WriteLine($"The content stays as it is: {error.Message}");      // what stopped the start is told anyway
        }
    }

    /// <summary>Nothing is left to make but what depends on the day.</summary>
    public static bool IsMade(bool english) => new ContentMaker(english).IsStamped(SOURCES, SourceState());

    /// <summary>What ships with the program, as far as a scope goes.</summary>
    public static string PackageOf(Scope scope, bool english) => Path.Combine(FolderOf(english), scope == Scope.TITLE ? TITLE : PACKAGE);

    /// <summary>Where a content server finds what it hands out.</summary>
    public static string ServerOf(bool english) => Path.Combine(FolderOf(english), "server");

    private static string FolderOf(bool english) => english ? Path.Combine(Repository.Cache, "en") : Repository.Cache;

    /// <summary>Two programs at once would write the same files: the second waits, and finds them.</summary>
    private static FileStream TakeTurn()
    {
        Directory.CreateDirectory(Repository.Cache);
        return FileLock.Take(Path.Combine(Repository.Cache, "lock"));
    }

    private void MakeInOrder(string state, Action<Scope, float>? progress)
    {
        PlanScreens();
        var title = pieces_.FindAll(IsForTitle);
        var world = System.Threading.Tasks.Task.Factory.StartNew(PlanWorld, TaskCreationOptions.LongRunning);      // seconds, of one core
        Studio.Make(title, made_, part => progress?.Invoke(Scope.TITLE, part));
        world.GetAwaiter().GetResult();
        PackPackage(TITLE, title);
        MasterContent.Write(ServerOf(english_), datas_!);
        Stamp(DAY, DayState(state));
        Directory.CreateDirectory(ResourceFolder);      // names the version before anything is in it
        progress?.Invoke(Scope.TITLE, 1);

        var early = pieces_.FindAll(IsEarly);
        Studio.Make(early, made_, part => progress?.Invoke(Scope.PROLOGUE, part));
        PackPackage(PACKAGE, early);
        progress?.Invoke(Scope.PROLOGUE, 1);

        Studio.Make(pieces_, made_, part => progress?.Invoke(Scope.ALL, part));
        StorePacker.WriteServer(ResourceFolder, Items(pieces_), Path.Combine(Repository.Cache, ROOMS));
        Forget();
        Stamp(CONTENTS, string.Join('\n', pieces_.Select(static piece => piece.Made!.Path)));
        Stamp(SOURCES, state);
    }

    /// <summary>The client asks below the version and the name of its platform.</summary>
    private string ResourceFolder => Path.Combine(Folder, "server", "Resource", Qx.Define.RES_VERSION, "Android");

    private string StampFile(string stamp) => Path.Combine(Folder, stamp + ".txt");

    private bool IsStamped(string stamp, string state) => File.Exists(StampFile(stamp)) && File.ReadAllText(StampFile(stamp)) == state;

    private void Stamp(string stamp, string state) => File.WriteAllText(StampFile(stamp), state);

    /// <summary>Changes with what stands in any source and with this program.</summary>
    private static string SourceState()
    {
        var files = Directory.EnumerateFiles(Repository.Source(""), "*", SearchOption.AllDirectories)
            .Select(static file => Path.GetRelativePath(Repository.Source(""), file)).Where(static file => !file.StartsWith("obj/") && !file.StartsWith("bin/")).Order(StringComparer.Ordinal).ToArray();
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(
            $"{typeof(ContentMaker).Module.ModuleVersionId} {typeof(MasterDataFile).Module.ModuleVersionId}\n{string.Join('\n', files)}\n{Origin.Files(files)}")));
    }

    private static string DayState(string state) => $"{MasterContent.Today:yyyy-MM-dd} {state}";

    /// <summary>
    /// The same with a few downloads only, for those who test the way to them: <paramref name="offer"/> gets group and name. The folder stands
    /// beside the real one and shares what is made.
    /// </summary>
    public static string MakePart(string name, Func<string, string, bool> offer, bool english = false)
    {
        var maker = new ContentMaker(english);
        maker.Folder = Path.Combine(Repository.Cache, name);
        maker.Plan();
        maker.pieces_.RemoveAll(piece => !piece.Shipped && !offer(piece.Group, piece.Name));
        using var turn = TakeTurn();
        Studio.Make(maker.pieces_, maker.made_);
        maker.PackPackage(PACKAGE, maker.pieces_.FindAll(maker.IsEarly));
        StorePacker.WriteServer(maker.ResourceFolder, Items(maker.pieces_));
        MasterContent.Write(Path.Combine(maker.Folder, "server"), maker.datas_!);
        return maker.Folder;
    }

    /// <summary>Besides files what is heard: effects, the title's music, the calls on the logos.</summary>
    private static bool IsForTitle(Piece piece) => piece.Shipped || piece.Group == "Se" || (piece.Group == "Bgm" && piece.Id == (int)Id.Bgm.BGM_OP_SHORT)
        || (piece.Group == "Voice" && Enum.IsDefined((Id.Voice)piece.Id));

    /// <summary>Needed before the first download: the first stories, too, and the battle between them.</summary>
    private bool IsEarly(Piece piece)
        => IsForTitle(piece) || prologue_.Value.Contains((piece.Group, piece.Name)) || first_battle_.Contains((piece.Group, piece.Id));

    private void Plan()
    {
        PlanScreens();
        PlanWorld();
    }

    /// <summary>All that logos and title need, among others.</summary>
    private void PlanScreens()
    {
        foreach (var screen in Screen.Everything.Values)
        {
            var file = Animation.Make(screen).Write();      // also tells the atlases what they need
            var from = Convert.ToHexString(SHA256.HashData(file));
            int package = screen.Block.Number("package"), download = screen.Block.Number("download");
            if (package >= 0)
            {
                Ship("PkgAe", screen.Name, ".bytes", from, () => file);
            }
            if (download >= 0)
            {
                Offer("Ae", download, screen.Name, AssetKind.BYTES, from, () => file);
            }
        }
        foreach (var atlas in Atlases.All)
        {
            var from = (atlas.Pictures().Exists(picture => Portraits.Shows(picture.Look)) ? Origin.KitWithPeople : Origin.Kit)
                + string.Join('\n', atlas.Pictures().Select(picture => picture.Name + " " + (picture.Look with { English = english_ }).Key));
            if (atlas.Package >= 0)
            {
                Ship("PkgAtlas", atlas.Name, ".bytes", from, () => atlas.Write(english_));
            }
            if (atlas.Download >= 0)
            {
                Offer("Atlas", atlas.Download, atlas.Name, AssetKind.BYTES, from, () => atlas.Write(english_));
            }
        }
        Sounds();
        Texts();
        ParticlePictures();
        foreach (var side in new[] { "left", "right", "top", "down" })
        {
            Ship("Tex", "letterbox_" + side, ".png", Origin.Letterbox, () => Png(Letterbox.Draw(side)));
        }
    }

    private void Sounds()
    {
        foreach (var cells in File.ReadLines(Repository.Source("tables/assets.tsv")).Skip(1).Select(line => line.Split('\t')))
        {
            var (group, number, name) = (cells[0], int.Parse(cells[1]), cells[2]);
            switch (group)
            {
                case "Se" when Effects.SOUNDS.TryGetValue(name, out var effect):
                    Sound(Origin.Effects, () => effect().Level(Effects.LevelOf(name)).ToClip().Pack());     // the start waits for all of them
                    break;
                case "Bgm" when Music.PIECES.TryGetValue(name, out var music):
                    Sound(Origin.Sounds, () => music().Level(Loudness.MUSIC).ToOgg());
                    break;
                case "Voice":
                    Sound(Origin.Sounds, () => Speak(name).Level(Loudness.VOICE).ToOgg());
                    break;
            }

            void Sound(string from, Func<byte[]> make) => Offer(group, number, name, AssetKind.SOUND, from + number, make);
        }
    }

    /// <summary>All that can be heard, as files, or only what begins so.</summary>
    public static IEnumerable<(string Name, byte[] File)> MakeSounds(params string[] beginnings)
    {
        var maker = new ContentMaker(english: false);
        maker.Plan();
        maker.pieces_.RemoveAll(piece => piece.Group is not ("Se" or "Bgm" or "Voice") || (beginnings.Length > 0 && !Array.Exists(beginnings, piece.Name.StartsWith)));
        Studio.Make(maker.pieces_, maker.made_);
        return maker.pieces_.Select(static piece => (piece.Name, piece.Made!.Read()[1..]));
    }

    /// <summary>The gallery, and what the master data name: everybody's lines and the cut-ins of special moves.</summary>
    private void PlanWorld()
    {
        foreach (var art in Gallery.All)
        {
            Offer("Atlas", art.Number, art.Name, AssetKind.BYTES, art.From(english_), () => art.Write(english_));
        }
        (datas_, var world) = MasterContent.MakeWorld(english_, MasterContent.Today);
        var battle_times = BattleTiming.Make(world);        // names the effects that battles need
        var times = Engine.Json.ToText(battle_times);
        first_battle_ = FirstBattle.Needs(datas_, world, battle_times);
        Figures(world);
        Offer("Bytes", (int)Id.Bytes.Battle_Times, nameof(Id.Bytes.Battle_Times), AssetKind.BYTES, times, () => Encoding.UTF8.GetBytes(times));
        foreach (var story in Story.All)
        {
            var script = story.ToJson(english_);
            Offer("Bytes", (int)world.Asset<Id.Bytes>(story.Asset), story.Asset, AssetKind.BYTES, script, () => Encoding.UTF8.GetBytes(script));
        }
        var moves = world.Rows<MasterActionSpecial.Items>().GroupBy(move => (int)move.cutin_name_image).ToDictionary(same => same.Key, same => same.First().name);
        foreach (var (group, number, name) in world.Assets)
        {
            if (group == "Voice")
            {
                Offer(group, number, name, AssetKind.SOUND, Origin.Sounds + name, () => Speak(name).Level(Loudness.VOICE).ToOgg());
            }
            else if (name.StartsWith("Cutin_", StringComparison.Ordinal))
            {
                var card = Cast.Cards.First(card => card.id == int.Parse(name[6..]));
                Offer(group, number, name, AssetKind.PICTURE, Origin.Painting(card) + Origin.CutIns, () => CutIn.Draw(card));
            }
            else if (name.StartsWith("CutinFoe_", StringComparison.Ordinal))
            {
                var foe = name[9..];
                var time = (TimeOfDay)((int)world.Rows<MasterEnemy.Items>().Find(row => row.spine == world.Asset<Id.Prefab>("Spine_Enemy_" + foe))!.time - 1);
                Offer(group, number, name, AssetKind.PICTURE, Origin.Creatures + Origin.CutIns + foe + time, () => CutIn.Draw(Portraits.Creature(foe), time));
            }
            else if (moves.TryGetValue(number, out var move) && name.StartsWith("CutinName_", StringComparison.Ordinal))
            {
                Offer(group, number, name, AssetKind.PICTURE, Origin.CutIns + move, () => CutIn.DrawName(move, english_));
            }
        }
    }

    /// <summary>Figures for battles and menus; the master data name them after their card or kind.</summary>
    private void Figures(World world)
    {
        var named = Enum.GetValues<Id.Prefab>().Select(static prefab => ("Prefab", (int)prefab, prefab.ToString()));
        foreach (var (group, number, name) in world.Assets.Concat(named))
        {
            if (group == "Prefab" && Figure(name, english_) is var (from, make))
            {
                Offer(group, number, name, AssetKind.TEMPLATE, Origin.Templates + from, make);
            }
        }
    }

    /// <summary>What the game's own places ask for: Kotori keeps the shops, Ayame brings gifts to the club.</summary>
    private static string[] KeeperPoses(int person) => person switch
    {
        18 => [POSE.GIVES, POSE.SHOWS, POSE.LEANS],
        9 => [POSE.GIVES],
        _ => [],
    };

    private static (string From, Func<byte[]> Make)? Figure(string name, bool english)
    {
        switch (name.Split('_'))
        {
            case ["Spine", "Battle", var id]:
                var fighter = Cast.Cards.First(card => card.id == int.Parse(id));
                return (Origin.Fighter(fighter), () => Living.Write(name, fighter));
            case ["Spine", "Enemy", var foe]:
                return (Origin.Creatures + foe, () => Living.Write(name, Portraits.Creature(foe)));
            case ["Spine", "Adv", ['c', .. var who], _] when Cast.Everybody.FirstOrDefault(card => card.Character.id == int.Parse(who)) is { } speaker:
                string[] poses = [.. Story.PosesOf(speaker.Character).Union(KeeperPoses(speaker.Character.id))];
                return (Origin.Speaker(speaker) + string.Join(' ', poses), () => Living.WriteStanding(name, speaker, poses));
            case ["Thing", var thing]:
                return (Thing.Named(thing).From(english), () => Thing.Named(thing).Write(english));
            case ["Foil", ..]:      // what makes the picture of a five-star card glitter: how much pearl, light and gold leaf
                var foil = $$"""{"name":"{{name}}","maker":"foil","values":{"pearls":0.2,"sheen":0.6,"flakes":0.9} }""";
                return (foil, () => Encoding.UTF8.GetBytes(foil));
            default:
                return Battle.Place.Find(name) is { } place ? (Origin.Places, place) : Particles.Find(name) is { } effect ? (Origin.Particles, effect) : null;
        }
    }

    /// <summary>Somebody's line, such as "v18_home1" or "v180001_0034": who speaks gives the voice, the rest the manner.</summary>
    private static Track Speak(string name)
    {
        var who = name[0] == 'v' && int.TryParse(name.AsSpan(1, 2), out var id) ? Cast.Characters.FirstOrDefault(character => character.id == id) : null;
        var pitch = who == null ? 215 : (who.sex == Sex.M ? 135 : 225) * who.age switch { Age.CHILD => 1.35, Age.YOUTH => 1.1, Age.ELDER => 0.85, _ => 1 } + who.id * 7 % 23;
        return Voices.Speak(pitch, name[(name.IndexOf('_') + 1)..], name.Sum(letter => letter * 7));
    }

    private void Texts()
    {
        var rows = File.ReadLines(Repository.Source("tables/user-texts.tsv")).Skip(1).Select(line => line.Split('\t')).ToList();
        if (rows.Index().FirstOrDefault(static row => row.Item[0] != $"{row.Index}").Item is { } stray)
        {
            throw new InvalidDataException($"user-texts.tsv: {stray[1]} doesn't have the number after the one before");      // the game finds them by place
        }
        // the game always shows "ja": the language is chosen by what stands there
        var texts = rows.Select(cells => new { ja = Lines(cells[english_ ? 4 : 3]), en = Lines(cells[4]) });
        var json = JsonSerializer.SerializeToUtf8Bytes(texts, new JsonSerializerOptions { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
        Ship("PkgBytes", "UserText", ".json", Encoding.UTF8.GetString(json), () => json);
    }

    private static string Lines(string text) => text.Replace("\\n", "\n");

    private void ParticlePictures()
    {
        foreach (var name in new[] { "Star", "ShadedSpher", "FadedSphere", "ShadedFaded", "Bubble" })
        {
            Ship("Qx", name, ".png", Origin.ParticlePictures, () => Png(ParticlePicture.Draw(name)));
        }
    }

    private void Ship(string group, string name, string ending, string from, Func<byte[]> make)
        => pieces_.Add(new Piece(group, -1, name + ending, from, make));

    private void Offer(string group, int id, string name, AssetKind kind, string from, Func<byte[]> make)
        => pieces_.Add(new Piece(group, id, name, from, () => AssetFile.Pack(kind, make())));

    /// <summary>Not written again when nothing in it has changed: a running game may be reading it.</summary>
    private void PackPackage(string name, List<Piece> pieces)
    {
        var list = string.Join('\n', pieces.Select(static piece => $"{piece.Id} {piece.Made!.Path}").Append(Origin.Files("store/StorePacker.cs")));
        if (IsStamped(name, list))
        {
            return;
        }
        foreach (var piece in pieces.Where(static piece => piece.Shipped))
        {
            var target = Path.Combine(Folder, name, piece.Group, piece.Name);
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.WriteAllBytes(target, piece.Made!.Read());
        }
        StorePacker.WritePackage(Path.Combine(Folder, name, "Qxam"), Items(pieces));
        Stamp(name, list);
    }

    private static List<StoreItem> Items(List<Piece> pieces)
        => [.. pieces.Where(static piece => !piece.Shipped).Select(static piece => new StoreItem((int)Enum.Parse<ServerGroup>(piece.Group), piece.Id, piece.Name, piece.Made!))];

    /// <summary>What neither language needs any more goes.</summary>
    private void Forget()
    {
        var needed = pieces_.Select(static piece => piece.Made!.Path).ToHashSet();
        var other = new ContentMaker(!english_).StampFile(CONTENTS);
        if (File.Exists(other))
        {
            needed.UnionWith(File.ReadLines(other));
        }
        made_.Keep(needed);
    }

    private enum ServerGroup { Ae, Atlas, Bgm, Bytes, Prefab, Se, Texture, Voice }

    private static byte[] Png(SKBitmap picture)
    {
        using (picture)
        {
            return picture.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        }
    }
}
