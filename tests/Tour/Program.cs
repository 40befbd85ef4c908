using System.Diagnostics;
using System.Globalization;
using Content;
using Engine;
using Tour;
using Tour.Pages;

// DIR [--lang ja|en] [--size 1920x1080] [--story NAME[,NAME...]] [--film quest=...,from=...,to=...,step=...,level=...,seed=...] [PAGE...]
// --check [--lang ja|en] [PAGE...]
// --readme
string? folder = null;
var language = "ja";
var (width, height) = (1920, 1080);
var checks = false;
List<string> wanted = [];
for (var i = 0; i < args.Length; i++)
{
    switch (args[i])
    {
        case "--lang" when i + 1 < args.Length && args[i + 1] is "ja" or "en":
            language = args[++i];
            break;
        case "--size" when i + 1 < args.Length && args[i + 1].Split('x') is [var w, var h] && int.TryParse(w, out width) && int.TryParse(h, out height):
            i++;
            break;
        case "--story" when i + 1 < args.Length:
            StoriesPage.Only = args[++i];
            wanted.Add("stories");
            break;
        case "--film" when i + 1 < args.Length && FilmPage.Choose(args[i + 1]):
            i++;
            wanted.Add("film");
            break;
        case "--check":
            (checks, folder, width, height) = (true, Tests.Scratch.Folder(), 160, 90);
            break;
        case "--readme":
            (ReadmePage.IsWanted, folder, language) = (true, Tests.Scratch.Folder(), "en");
            wanted.Add("readme");
            break;
        case ['-', ..]:
            return Explain($"Not understood: {args[i]}");
        case var word when folder == null:
            folder = word;
            break;
        case var word:
            wanted.Add(word);
            break;
    }
}
var pages = Page.All.Where(page => wanted.Count == 0 || wanted.Exists(word => IsMeant(page, word))).ToArray();
if (folder == null || !wanted.TrueForAll(word => Array.Exists(pages, page => IsMeant(page, word))))
{
    return Explain(folder == null ? "Where do the pictures go?" : "No such page.");
}
CultureInfo.CurrentUICulture = new CultureInfo(language);
var content = ContentMaker.Make(language == "en", ShowProgress);
Folders.Package = Path.Combine(content, "package");
var album = new Album(folder, width, height) { Content = content, English = language == "en", Checks = checks };
var failures = 0;
foreach (var page in pages)
{
    var watch = Stopwatch.StartNew();
    try
    {
        album.Visit(page);
        if (checks)
        {
            Console.WriteLine($"{page.Name} {watch.Elapsed.TotalSeconds:0} s");
        }
    }
    catch (Exception error)     // the other pages are still worth seeing
    {
        failures++;
        Console.Error.WriteLine($"{page.Name}: {error}");
    }
}
PlayerWorld.TidyUp();
album.WriteIndex();
Console.WriteLine(checks ? $"{pages.Length} pages, {failures} broke off" : $"{album.Count} pictures in {Path.Combine(folder, "index.html")}");
return failures == 0 ? 0 : 1;

// "stories" stands for all that begin so: stories-menu, too
static bool IsMeant(Page page, string word) => page.Name == word || page.Name.StartsWith(word + "-", StringComparison.Ordinal);

static void ShowProgress(Scope scope, float done)
{
    if (!Console.IsErrorRedirected)
    {
        Console.Error.Write((scope, done) != (Scope.ALL, 1) ? $"\rMaking the content: {scope.ToString().ToLowerInvariant()} {done:P0} " : "\r\e[K");
    }
}

static int Explain(string problem)
{
    Console.Error.WriteLine($"""
        {problem}
        ./tour DIR [--lang ja|en] [--size 1920x1080] [--story NAME[,NAME...]] [--film quest=1100105,from=100,to=900,step=12,level=9,seed=7] [PAGE...]
        ./tour --check [--lang ja|en] [PAGE...]
        ./tour --readme
        Pages: {string.Join(' ', Page.All.Select(page => page.Name))}
        """);
    return 2;
}
