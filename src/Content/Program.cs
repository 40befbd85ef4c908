using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;
using Content;
using Content.Layout;
using Content.Master;
using Content.Sound;
using Content.Stories;
using Content.Style;
using Trouble = Engine.Trouble;

switch (args)
{
    case ["make", .. var words]:
        var watch = Stopwatch.StartNew();
        var for_game = words.Contains("progress") || words.Contains("urgent");
        if (for_game)
        {
            new Thread(EndWithGame) { IsBackground = true }.Start();
        }
        try
        {
            var folder = ContentMaker.Make(words.Contains("en"), for_game ? Tell : null, check: true);
            Console.WriteLine($"{folder} in {watch.Elapsed.TotalSeconds:0.0} s");
            return 0;
        }
        catch (Exception error) when (IsFault(error) || Trouble.Is(error) || error is InvalidOperationException or AggregateException)
        {
            CultureInfo.CurrentUICulture = new CultureInfo(words.Contains("en") ? "en" : "ja");       // the start program shows it to the player
            Console.Error.WriteLine(Trouble.Is(error) ? new Trouble(error, Repository.Cache).Message : error.Message);
            return 1;
        }

        void Tell(Scope scope, float part)
        {
            if ((scope, part) == (Scope.TITLE, 1) && !words.Contains("urgent"))
            {
                Process.GetCurrentProcess().PriorityClass = ProcessPriorityClass.BelowNormal;      // the game runs; whoever is hired from now on works like this
            }
            Console.WriteLine(FormattableString.Invariant($"{scope} {part:0.000}"));
        }
    case ["master", "assets"]:      // what the rows name and nobody makes yet
        foreach (var (group, number, name) in MasterContent.MakeWorld(false, MasterContent.Today).World.Assets)
        {
            Console.WriteLine($"{group}\t{number}\t{name}");
        }
        return 0;
    case ["names"]:         // of the tables, which layers have no room for them
        string[] homeless = [.. NameCheck.Faults(MasterContent.Make(false, MasterContent.Today), false), .. NameCheck.Faults(MasterContent.Make(true, MasterContent.Today), true)];
        Array.ForEach(homeless, Console.WriteLine);
        return homeless.Length > 0 ? 1 : 0;
    case ["master", .. var languages]:
        try
        {
            Console.WriteLine(MasterContent.Write(languages.Contains("en")));
            return 0;
        }
        catch (Exception error) when (IsFault(error))
        {
            Console.Error.WriteLine(error.Message);
            return 1;
        }
    case ["stories"]:       // reads all scripts and tells what is wrong with them
        foreach (var story in Story.All)
        {
            Console.WriteLine(FormattableString.Invariant($"{story.Name,-20} {story.Lines,3} lines {story.Minutes,4:0.0} min"));
            story.Faults.ForEach(Console.WriteLine);
        }
        return Story.All.Any(static story => story.Faults.Count > 0) ? 1 : 0;
    case ["battles", .. var count]:     // how parties fare and who carries them, for docs/battle.md
        BattleReport.Write(Console.Out, count.Length > 0 ? int.Parse(count[0], CultureInfo.InvariantCulture) : 100, [.. count.Skip(1)]);
        return 0;
    case ["gallery", var beginning, var path]:
        Kitsheet.WriteGallery(beginning, path);
        return 0;
    case ["sounds", .. var beginnings]:
        SoundTable.Write(ContentMaker.MakeSounds(beginnings));
        return 0;
    case ["kit", var path]:
        Kitsheet.Write(path);
        return 0;
    case ["pictures", var path, .. var language]:
        Kitsheet.WritePictures(path, language.Contains("en"), language.Select(word => int.TryParse(word, out var skip) ? skip : 0).DefaultIfEmpty().Max());
        return 0;
    case ["atlas", var name]:       // what fills it
        foreach (var screen in Screen.Everything.Values)
        {
            Animation.Make(screen);
        }
        foreach (var (picture, look) in Atlases.Find(name)!.Pictures().OrderByDescending(picture => picture.Look.W * picture.Look.H))
        {
            Console.WriteLine($"{look.W * look.H / 1e6:0.00} {picture} {look.Key}");
        }
        return 0;
    case ["figures", var sheet]:
        return Content.Figures.Sheet.Write(sheet);
    case ["speakers", var sheet, var moods, .. var people]:
        return Content.Figures.Sheet.WriteSpeakers(sheet, moods.Split(','), [.. people.Select(int.Parse)]);
    case ["cards", var sheet, "wide", .. var beginnings]:
        return Content.Figures.Sheet.WriteCards(sheet, true, beginnings);
    case ["cards", var sheet, .. var beginnings]:
        return Content.Figures.Sheet.WriteCards(sheet, false, beginnings);
    case ["preview", var names, .. var more]:
        var english = more.Contains("en");
        var output = more.FirstOrDefault(word => word.EndsWith(".png", StringComparison.Ordinal)) ?? $"{names.Split(',')[0]}.png";
        var chosen = names.Contains('*')
            ? Screen.Everything.Values.Where(screen => screen.File == names.TrimEnd('*')).Select(screen => screen.Name).ToArray()
            : names.Split(',');
        if (more.Contains("film"))
        {
            Preview.WriteFilm(names, output, english);
        }
        else
        {
            var seen = more.Contains("4:3") ? new SkiaSharp.SKSizeI(1440, 1080) : more.Contains("21:9") ? new SkiaSharp.SKSizeI(1920, 960) : new SkiaSharp.SKSizeI(1920, 1080);
            Preview.Write(chosen, output, english, chosen.Length > 1 ? 0.33f : 0.5f, seen);
        }
        Console.WriteLine(output);
        return 0;
    default:
        Console.WriteLine("Content make [en] | master [en | assets] | names | battles [NUMBER [QUEST...]] | stories | sounds [BEGINNING...] | kit FILE.png | gallery BEGINNING FILE.png | pictures FILE.png [en] [PIXELS TO SKIP] | atlas NAME | figures FILE.png | speakers FILE.png MOOD[,MOOD...] [PERSON...] | cards FILE.png [wide] [ID...] | preview NAME[,NAME...], NAME+NAME or FILE* [en] [4:3 | 21:9] [FILE.png] | preview NAME[.SECTION] film [en] [FILE.png]");
        return 1;
}

// Of the tables and rows, which say where it is.
static bool IsFault(Exception error) => error is InvalidDataException or FormatException or ArgumentException;

// The game holds our input open. When it is killed, its next start makes the rest: two at once would write the same files.
static void EndWithGame()
{
    // Ctrl+C and the terminal's end reach both: the game decides when this one ends
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, static signal => signal.Cancel = true);
    using var hang_up = PosixSignalRegistration.Create(PosixSignal.SIGHUP, static signal => signal.Cancel = true);
    while (Console.In.Read() >= 0)
    {
    }
    Environment.Exit(1);
}
