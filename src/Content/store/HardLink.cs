using System.Runtime.InteropServices;

namespace Content.Store;

/// <summary>A second name for a file, so that it lies on the disk only once.</summary>
internal static partial class HardLink
{
    /// <summary>Copies where the file system knows no links.</summary>
    public static void Create(string path, string target)
    {
        File.Delete(path);
        if (!(OperatingSystem.IsWindows() ? CreateHardLink(path, target, 0) : Link(target, path) == 0))
        {
            File.Copy(target, path);
        }
    }

    [LibraryImport("libc", EntryPoint = "link", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Link(string target, string path);

    [LibraryImport("kernel32", EntryPoint = "CreateHardLinkW", StringMarshalling = StringMarshalling.Utf16)]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool CreateHardLink(string path, string target, nint security);
}
