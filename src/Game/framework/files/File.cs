using System.Text;
using Engine;

namespace Qx;

/// <summary>Files on the device. Folders end in "/", so that a file name can be appended.</summary>
public static class File
{
    public static string DataPath => Folders.Data;

    public static string StreamAssetPath => Folders.Package;

    public static string TempDataPath => Folders.Cache;

    public static bool Exist(string filename) => System.IO.File.Exists(filename);

    public static bool ExistDirectory(string path) => Directory.Exists(path);

    public static void Delete(string filename)
    {
        if (Exist(filename))
        {
            System.IO.File.Delete(filename);
        }
    }

    public static void DeleteDirectory(string path)
    {
        if (ExistDirectory(path))
        {
            Directory.Delete(path, recursive: true);
        }
    }

    /// <summary>The whole file, or null when it can't be opened.</summary>
    public static byte[]? Read(string filename)
    {
        using var stream = TryOpen(filename, FileMode.Open, FileAccess.Read);
        if (stream == null)
        {
            return null;
        }
        var data = new byte[stream.Length];
        stream.ReadExactly(data);
        return data;
    }

    public static string? ReadText(string filename)
    {
        using var stream = TryOpen(filename, FileMode.Open, FileAccess.Read);
        if (stream == null)
        {
            return null;
        }
        using var reader = new StreamReader(stream, Encoding.UTF8);
        return reader.ReadToEnd();
    }

    /// <summary>Replaces the file; nothing happens when it can't be opened.</summary>
    public static void Write(string filename, byte[] data)
    {
        if (Path.GetDirectoryName(filename) is { Length: > 0 } folder)
        {
            Directory.CreateDirectory(folder);
        }
        using var stream = TryOpen(filename, FileMode.Create, FileAccess.Write);
        stream?.Write(data);
    }

    /// <summary>Replaces the file unless it holds the text already.</summary>
    public static void WriteText(string filename, string text)
    {
        if (ReadText(filename) != text)
        {
            Write(filename, [.. Encoding.UTF8.Preamble, .. Encoding.UTF8.GetBytes(text)]);
        }
    }

    /// <summary>Creates a folder, or the folder of a file: what has a dot in its last part is taken for a file.</summary>
    public static void CreateDirectory(string path)
    {
        var slash = path.LastIndexOf('/');
        if (path.LastIndexOf('.') > slash)
        {
            path = slash < 0 ? "" : path[..slash];
        }
        if (path != "")
        {
            Directory.CreateDirectory(path);
        }
    }

    public static int GetSize(string filename) => (int)new FileInfo(filename).Length;

    public static DateTime GetTime(string filename) => System.IO.File.GetLastWriteTime(filename);

    public static void SetTime(string filename, DateTime time) => System.IO.File.SetLastWriteTime(filename, time);

    private static FileStream? TryOpen(string filename, FileMode mode, FileAccess access)
    {
        try
        {
            return new FileStream(filename, mode, access, FileShare.ReadWrite);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>An open file to read from; <see cref="Reading"/> is polled until an asynchronous read has ended.</summary>
    public sealed class Reader(string filename)
    {
        private FileStream? stm_ = new(filename, FileMode.Open, FileAccess.Read, FileShare.ReadWrite, 0, useAsync: true);
        private volatile bool reading_;

        public bool Reading => reading_;

        public uint Length => (uint)Stream.Length;

        private FileStream Stream => stm_ ?? throw new ObjectDisposedException(filename);

        public void Read(byte[] data, int size) => Read(data, 0, size);

        public void Read(byte[] data, int offset, int size) => Stream.ReadAtLeast(data.AsSpan(offset, size), size, throwOnEndOfStream: false);

        public void ReadAsync(byte[] data, int size) => ReadAsync(data, 0, size);

        public void ReadAsync(byte[] data, int offset, int size)
        {
            reading_ = true;
            Stream.ReadAtLeastAsync(data.AsMemory(offset, size), size, throwOnEndOfStream: false).AsTask().ContinueWith(CallBack, TaskScheduler.Default);
        }

        public void Seek(long offset) => Stream.Seek(offset, SeekOrigin.Begin);

        public void Close()
        {
            stm_?.Dispose();
            stm_ = null;
        }

        private void CallBack(System.Threading.Tasks.Task read)
        {
            _ = read.Exception;     // seen: the caller checks what arrived in its buffer
            reading_ = false;
        }
    }

    /// <summary>An open file to write to; <see cref="Writing"/> is polled until an asynchronous write has ended.</summary>
    public sealed class Writer(string filename, bool newfile)
    {
        private FileStream? stm_ = new(filename, newfile ? FileMode.Create : FileMode.OpenOrCreate, FileAccess.Write, FileShare.ReadWrite, 0, useAsync: true);
        private volatile bool writing_;

        public bool Writing => writing_;

        public uint Length
        {
            get => (uint)Stream.Length;
            set => Stream.SetLength(value);
        }

        private FileStream Stream => stm_ ?? throw new ObjectDisposedException(filename);

        public void Write(byte[] data) => Write(data, 0, data.Length);

        public void Write(byte[] data, int offset, int size) => Stream.Write(data, offset, size);

        public void WriteAsync(byte[] data) => WriteAsync(data, 0, data.Length);

        public void WriteAsync(byte[] data, int offset, int size)
        {
            writing_ = true;
            Stream.WriteAsync(data, offset, size).ContinueWith(CallBack, TaskScheduler.Default);
        }

        /// <summary>Moves to a place in the file, which grows to hold it.</summary>
        public void Seek(long offset)
        {
            if (Stream.Length < offset)
            {
                Stream.SetLength(offset + 1);
            }
            Stream.Seek(offset, SeekOrigin.Begin);
        }

        public void Close()
        {
            stm_?.Dispose();
            stm_ = null;
        }

        private void CallBack(System.Threading.Tasks.Task write)
        {
            _ = write.Exception;    // seen: nothing is reported for writes in the background
            writing_ = false;
        }
    }
}
