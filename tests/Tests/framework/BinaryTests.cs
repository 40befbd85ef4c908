using Qx;

namespace Tests.Framework;

public class BinaryTests
{
    private static readonly TimeSpan PATIENCE = TimeSpan.FromMinutes(1);

    [Fact]
    public void What_the_builder_writes_the_reader_reads()
    {
        var builder = new BinaryBuilder();
        builder.Add(true);
        builder.Add((byte)200);
        builder.Add((short)-2);
        builder.Add(ushort.MaxValue);
        builder.Add(int.MinValue);
        builder.Add(long.MinValue + 1);
        builder.Add(-0.5f);
        builder.Add("空AB");
        builder.AddAscii("é!");
        builder.Add("");
        var reader = new Qx.BinaryReader(builder.GetArray());

        Assert.True(reader.GetBool());
        Assert.Equal(200, reader.GetByte());
        Assert.Equal(-2, reader.GetShort());
        Assert.Equal(-1, reader.GetShort());
        Assert.Equal(int.MinValue, reader.GetInt());
        Assert.Equal(long.MinValue + 1, reader.GetLong());
        Assert.Equal(-0.5f, reader.GetFloat());
        Assert.Equal("空AB", reader.GetString());
        Assert.Equal("é!", reader.GetStringAscii());
        Assert.Equal("", reader.GetString());
        Assert.Equal(reader.Size, reader.Pos);
    }

    [Fact]
    public void Reads_past_the_end_throw()
    {
        var reader = new Qx.BinaryReader([65, 0, 66]);
        Assert.Throws<InvalidDataException>(() => reader.GetInt());
        Assert.Throws<InvalidDataException>(() => reader.GetByteArray(int.MaxValue));
        Assert.Throws<InvalidDataException>(() => reader.GetByteArray(-1));
        Assert.Throws<InvalidDataException>(() => reader.GetString());
        Assert.Equal("A", reader.GetStringAscii());
        Assert.Throws<InvalidDataException>(() => reader.GetStringAscii());
    }

    [Fact]
    public void The_random_series_is_the_minimal_standard()
    {
        Rand.SetSeed(1);
        var state = 1L;
        for (var i = 0; i < 1000; i++)
        {
            state = state * 48271 % 2147483647;
            Assert.Equal((ushort)state, Rand.Get());
        }
    }

    [Theory]
    [InlineData("a/b.c/d", new[] { "a", "a/b.c", "a/b.c/d" })]
    [InlineData("a/b/c.txt", new[] { "a", "a/b" })]
    public void Folders_are_made_for_files_and_folders(string path, string[] made)
    {
        var root = Scratch.Folder();
        Qx.File.CreateDirectory($"{root}/{path}");
        var found = Directory.EnumerateFileSystemEntries(root, "*", SearchOption.AllDirectories).Select(entry => entry[(root.Length + 1)..]).Order().ToArray();
        Directory.Delete(root, recursive: true);
        Assert.Equal(made, found);
    }

    [Fact]
    public void Files_are_written_and_read()
    {
        var root = Scratch.Folder();
        var name = $"{root}/new/text.txt";
        Assert.Null(Qx.File.Read(name));
        Qx.File.WriteText(name, "文 text");
        Qx.File.SetTime(name, new DateTime(2001, 1, 1));
        Qx.File.WriteText(name, "文 text");
        Assert.Equal(new DateTime(2001, 1, 1), Qx.File.GetTime(name));      // not written again
        Assert.Equal("文 text", Qx.File.ReadText(name));

        var writer = new Qx.File.Writer(name, newfile: true);
        writer.Write([1, 2, 3]);
        writer.Seek(10);
        writer.WriteAsync([9]);
        Assert.True(SpinWait.SpinUntil(() => !writer.Writing, PATIENCE));
        writer.Close();
        var reader = new Qx.File.Reader(name);
        var data = new byte[12];
        reader.ReadAsync(data, 1, 11);
        Assert.True(SpinWait.SpinUntil(() => !reader.Reading, PATIENCE));
        reader.Close();
        Directory.Delete(root, recursive: true);
        Assert.Equal([0, 1, 2, 3, 0, 0, 0, 0, 0, 0, 0, 9], data);
    }
}
