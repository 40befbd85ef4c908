using System.Runtime.InteropServices;

namespace Content.Store;

/// <summary>A second name for a file, so that it lies on the disk only once.</summary>
internal static partial class HardLink
{
    private const string NEW = ".new";

    /// <summary>Copies where the file system knows no links. Whoever reads finds the old file or the new one.</summary>
    public static void Create(string path, string target)
    {
        File.Delete(path + NEW);
        if (!(OperatingSystem.IsWindows() ? CreateHardLink(path + NEW, target, 0) : Link(target, path + NEW) == 0))
        {
            File.Copy(target, path + NEW);
        }
        File.Move(path + NEW, path, overwrite: true);
        File.Delete(path + NEW);        // stays where both names are those of one file already
    }

    [LibraryImport("libc", EntryPoint = "link", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Link(string target, string path);

    [LibraryImport("kernel32", EntryPoint = "CreateHardLinkW", StringMarshalling = StringMarshalling.Utf16)]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool CreateHardLink(string path, string target, nint security);
}
