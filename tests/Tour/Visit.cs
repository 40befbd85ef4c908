using Tests;

namespace Tour;

/// <summary>What a page works with: the freshly started game and the camera.</summary>
internal sealed class Visit(Page page, TestHost host, Album album)
{
    /// <summary>Holds "package" and "server".</summary>
    public string Content => album.Content;

    public bool English => album.English;

    public TestHost Host { get; } = host;

    /// <summary>Draws a frame and puts it into the album.</summary>
    public void Shoot(string name)
    {
        Host.Look();
        Host.Save(album.Add(page, name));
    }
}
