using Qx;
using SkiaSharp;

namespace Tests.Framework;

[Collection("Host")]
public class AtlasTests
{
    [Theory]
    [InlineData(new byte[] { 3, 0, 7, 8, 9 }, new byte[] { 7, 8, 9 })]
    [InlineData(new byte[] { 1, 0, 5, 0, 0, 0xFF, 0xFF, 0, 0, 0xFF, 0xFF, 4, 0 }, new byte[] { 5, 5, 5, 5, 5 })]       // empty tokens, then an overlap
    [InlineData(new byte[] { 2, 0, 5, 6, 0xFE, 0xFF, 5, 0 }, new byte[] { 5, 6, 5, 6, 5, 6, 5 })]
    public void Packed_data_is_unpacked(byte[] tokens, byte[] data)
        => Assert.Equal(data, PackedStream.Read(new Qx.BinaryReader([(byte)data.Length, 0, 0, 0, .. tokens]), data.Length));

    [Theory]
    [InlineData(new byte[] { 4, 0, 1, 2, 3, 4 })]               // more than announced
    [InlineData(new byte[] { 0xFF, 0xFF, 3, 0 })]               // repeats what is not there
    [InlineData(new byte[] { 1, 0, 1, 0xFF, 0xFF, 3, 0 })]      // repeats too much
    [InlineData(new byte[] { 1, 0, 1 })]                        // cut short
    public void Damaged_data_throws(byte[] tokens)
        => Assert.ThrowsAny<Exception>(() => PackedStream.Read(new Qx.BinaryReader([3, 0, 0, 0, .. tokens]), 3));

    [Fact]
    public void Packing_keeps_the_data_and_saves_space()
    {
        var random = new Random(5);
        var picture = new byte[512 * 512 * 4];
        for (var i = 0; i < picture.Length; i++)
        {
            picture[i] = i % 2048 < 900 ? (byte)(i % 4 * 60) : i > 100_000 && i % 3 != 0 ? picture[i - 2048] : (byte)random.Next(256);
        }
        var builder = new BinaryBuilder();
        PackedStream.Write(builder, picture);
        var packed = builder.GetArray();
        Assert.Equal(picture, PackedStream.Read(new Qx.BinaryReader(packed), picture.Length));
        Assert.InRange(packed.Length, 1, picture.Length * 0.6);
    }

    [Fact]
    public void An_atlas_gives_back_its_pictures()
    {
        using var host = TestHost.Open();
        using var large = Picture(64, 40, new SKRectI(10, 4, 50, 30), SKColors.Red);
        using var small = Picture(8, 8, new SKRectI(0, 0, 8, 8), SKColors.Lime);
        using var empty = Picture(6, 6, default, default);
        var writer = new AtlasWriter();
        writer.Add("large", large);
        writer.Add("small", small, scale: 2);
        writer.Add("empty", empty);
        var file = writer.Write();

        var atlas = Atlas.CreateAsync(file);
        Assert.False(atlas.Ready);
        TestHost.Await(() => atlas.Ready);

        Assert.Equal((3, 1, -1), (atlas.Length, atlas.GetTextureNo("small"), atlas.GetTextureNo("none")));
        Assert.Equal((16, 16), (atlas["small"].W, atlas["small"].H));
        var part = atlas[0];
        Assert.Equal((64, 40, 10 / 64f, 1 - 30 / 40f, 50 / 64f, 1 - 4 / 40f), (part.W, part.H, part.X0, part.Y0, part.X1, part.Y1));
        var pixels = AtlasFile.Read(file);
        var (x, y) = ((int)(part.Uv.X0 * pixels.Width), (int)(part.Uv.Y0 * pixels.Height));
        Assert.Equal([255, 255, 0, 0], pixels.Color.AsSpan((y * pixels.Width + x) * 4, 4).ToArray());
    }

    [Fact]
    public void Only_frames_are_hollow()
    {
        using var frame = Picture(120, 100, new SKRectI(0, 0, 120, 100), SKColors.Red);
        frame.Erase(SKColors.Transparent, new SKRectI(20, 10, 110, 90));
        using var card = Picture(120, 100, new SKRectI(0, 0, 120, 100), SKColors.Red);
        card.Erase(SKColors.Transparent, new SKRectI(20, 10, 40, 30));
        using var target = frame.Copy();
        target.Erase(SKColors.Red, new SKRectI(58, 48, 62, 52));
        var writer = new AtlasWriter();
        writer.Add("card", card);
        writer.Add("target", target);
        writer.Add("frame", frame, scale: 2);
        var parts = AtlasFile.Read(writer.Write()).Entries;
        Assert.Equal([null, null, new AtlasEdges(44, 24, 24, 24, IsHollow: true)], parts.Select(static part => part.Edges));
    }

    [Fact]
    public void A_damaged_file_ends_in_an_error()
    {
        using var host = TestHost.Open();
        using var picture = Picture(30, 30, new SKRectI(0, 0, 30, 30), SKColors.Red);
        var writer = new AtlasWriter();
        writer.Add("a", picture);
        var file = writer.Write();
        for (var length = 0; length < file.Length; length++)
        {
            var atlas = Atlas.Create(file[..length]);
            Assert.False(atlas.Ready);
            Assert.NotNull(atlas.Error);
        }
    }

    private static SKBitmap Picture(int width, int height, SKRectI area, SKColor color)
    {
        var picture = new SKBitmap(width, height);
        picture.Erase(SKColors.Transparent);
        picture.Erase(color, area);
        return picture;
    }
}
