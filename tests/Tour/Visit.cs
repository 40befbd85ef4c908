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

    /// <summary>One of a series: it may show the same as another.</summary>
    public void Film(string name) => Take(name);

    private string Take(string name)
    {
        Host.Look();
        var path = album.Add(page, name);
        Host.Save(path);
        return path;
    }
}
