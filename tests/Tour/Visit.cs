using Engine;
using Tests;

namespace Tour;

/// <summary>What a page works with: the freshly started game and the camera.</summary>
internal sealed class Visit(Page page, TestHost host, Album album)
{
    /// <summary>Holds "package" and "server".</summary>
    public string Content => album.Content;

    public bool English => album.English;

    public TestHost Host { get; } = host;

    /// <summary>Until all is loaded and has come in, what came with it too.</summary>
    public void Settle(int frames = 50)
    {
        Host.Step(2);       // what opens now begins to load
        TestHost.Await(static () => !Loader.System.Loading && Job.Running == 0);
        Host.Step(frames);
        TestHost.Await(static () => !Loader.System.Loading && Job.Running == 0);
        Host.Step(2);
    }

    /// <summary>Draws a frame and puts it into the album.</summary>
    public void Shoot(string name) => album.Compare(Take(name));

    /// <summary>The same, once the game has nothing more to wait for.</summary>
    public void Shoot(LiveGame game, string name)
    {
        game.Settle();
        Shoot(name);
    }

    /// <summary>Draws a frame as one of many in a single picture.</summary>
    public void Shoot(ContactSheet sheet, string caption)
    {
        Host.Look();
        sheet.Add(Host.Picture, caption);
    }

    /// <summary>A picture of many small ones; it is in the album once it is disposed of.</summary>
    public ContactSheet Sheet(string name, int columns = 8) => new(album.Add(page, name), columns);

    /// <summary>A movement at a glance: a frame every so often, numbered, in one picture.</summary>
    public void Strip(string name, int frames, int step, int columns = 8)
    {
        using var sheet = Sheet(name, columns);
        for (var frame = 0; frame < frames; frame += step)
        {
            Shoot(sheet, frame.ToString());
            Host.Step(step - 1);
        }
    }

    /// <summary>The same, each frame a picture of its own.</summary>
    public void Series(string name, int count, int frames)
    {
        for (var i = 0; i < count; i++)
        {
            Shoot($"{name}-{i:00}");
            Host.Step(frames - 1);
        }
    }

    /// <summary>Words that belong to a picture.</summary>
    public void Write(string name, IEnumerable<string> lines) => File.WriteAllLines(album.GetPath($"{page.Name}-{name}.txt"), lines);

    /// <summary>One of a series: it may show the same as another.</summary>
    public void Film(string name) => Take(name);

    /// <summary>The frame that was drawn last, in its full size.</summary>
    public void Keep(string name) => Host.Save(album.Add(page, name));

    private string Take(string name)
    {
        Host.Look();
        var path = album.Add(page, name);
        Host.Save(path);
        return path;
    }
}
