/*
 * Finds the items that are not installed yet, then fetches them together. Create fills the orders
 * and Size, Start launches a routine, and that routine refreshes Pos and Done once a frame for
 * callers to poll. With nothing missing, Done is true from the beginning and Start does nothing.
 */
using System.Collections;
using Engine;

namespace Qxam;

public record struct DownloaderOrder(int Group, int Id);

/// <summary>Installs many items at once and counts them. Creating one only selects and sums.</summary>
public sealed class Downloader
{
    private readonly List<DownloaderOrder> orders_ = [];

    private Downloader() { }

    public bool Done { get; private set; }

    public int Count => orders_.Count;

    /// <summary>Items that are in the store by now.</summary>
    public int Pos { get; private set; }

    /// <summary>Bytes of all selected items.</summary>
    public long Size { get; private set; }

    /// <summary>
    /// An empty selection counts as complete, which also avoids dividing zero by zero; 3 of 4 items
    /// give 0.75.
    /// </summary>
    public float Progress => Count == 0 ? 1 : (float)Pos / Count;

    /// <summary>Everything that is missing.</summary>
    public static Downloader Create()
    {
        var downloader = new Downloader();
        for (var grp = 0; grp < Loader.GroupCount; grp++)
        {
            for (var id = 0; id < Loader.GetItems(grp).Length; id++)
            {
                downloader.Add(new DownloaderOrder(grp, id));
            }
        }
        downloader.Done = downloader.Count == 0;
        return downloader;
    }

    /// <summary>What is missing of the given items.</summary>
    public static Downloader Create(DownloaderOrder[] orders)
    {
        var downloader = new Downloader();
        foreach (var order in orders)
        {
            // Negative groups are packaged with the program, so there is nothing to download.
            if (order.Group >= 0)
            {
                downloader.Add(order);
            }
        }
        downloader.Done = downloader.Count == 0;
        return downloader;
    }

    public void Start()
    {
        if (!Done)
        {
            Routines.Start(Download(Loader.Instance!));
        }
    }

    /// <summary>Stops counting; queued downloads go on.</summary>
    public void Abort() => Done = true;

    private void Add(DownloaderOrder order)
    {
        // The id must lie within the group's list, as indexing throws otherwise.
        ref readonly var item = ref Loader.GetItems(order.Group)[order.Id];
        if (item.Active && !Installer.Check(item.index))
        {
            orders_.Add(order);
            Size += item.size;
        }
    }

    private IEnumerator Download(Loader loader)
    {
        var requests = orders_.ConvertAll(static order => Installer.InstallAsync(order.Group, order.Id));
        // Done is tested before each recount, so an Abort between frames is not overwritten below.
        while (!Done && loader.Alive)
        {
            // Counted afresh each frame; there is no yield before the sum is complete, so other
            // routines don't see a partial one.
            Pos = 0;
            foreach (var request in requests)
            {
                // A null request counts as finished, like one that no longer loads.
                Pos += request is { Loading: true } ? 0 : 1;
            }
            Done = Pos == Count;
            yield return null;
        }
    }
}
