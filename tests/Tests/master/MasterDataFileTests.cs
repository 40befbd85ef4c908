namespace Tests;

[Collection("Host")]
public sealed class MasterDataFileTests
{
    private static readonly MasterData.MasterDatas datas_ = new()
    {
        Card = [new() { id = 1001, name = "file", disp_name = "Nagi \"朝\"\n", time = Id.TIME.EVENING, kira_card = (Id.Prefab)(-1) }],
        PayShop = [new() { id = 1, is_recommend = true }],
        KinomaruStatusUp = [new() { id = 3, dark = 1.5f }],
    };

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_is_written_is_read_again(bool is_plain)
    {
        var file = is_plain ? MasterDataWriter.WritePlain(datas_) : MasterDataWriter.Write(datas_);

        var read = MasterDataFile.Read(file, is_plain);

        var (card, expected) = (read.Card[0], datas_.Card[0]);
        Assert.Equal((expected.id, expected.disp_name, expected.time, expected.kira_card), (card.id, card.disp_name, card.time, card.kira_card));
        Assert.True(read.PayShop[0].is_recommend);
        Assert.Equal(1.5f, read.KinomaruStatusUp[0].dark);
        Assert.Empty(read.Quest);
    }

    [Theory]
    [InlineData(0, 0xFF)]       // the magic number
    [InlineData(-20, 0x10)]     // the packed data
    [InlineData(-7, 0x01)]      // the checksum
    public void A_damaged_file_is_refused(int place, byte damage)
    {
        var file = MasterDataWriter.Write(datas_);
        file[place < 0 ? file.Length + place : place] ^= damage;

        Assert.ThrowsAny<Exception>(() => MasterDataFile.Read(file, false));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(8)]
    [InlineData(100)]
    public void A_file_cut_short_is_refused(int missing)
    {
        var file = MasterDataWriter.Write(datas_);

        Assert.ThrowsAny<Exception>(() => MasterDataFile.Read(file[..^missing], false));
    }

    [Fact]
    public void The_scrambler_is_undone_in_place_and_elsewhere()
    {
        var plain = new byte[600];
        new Random(1).NextBytes(plain);
        var scrambled = (byte[])plain.Clone();
        var hash = SecretCode.Convert(scrambled);
        var elsewhere = new byte[plain.Length];

        Assert.Equal(plain[0], (byte)(scrambled[0] ^ SecretCode.Seed));
        Assert.Equal(plain[256], (byte)(scrambled[256] ^ scrambled[255]));      // places count modulo 256
        Assert.Equal(hash, SecretCode.Revert(scrambled, elsewhere));
        Assert.Equal(hash, SecretCode.Revert(scrambled, scrambled));
        Assert.Equal(plain, elsewhere);
        Assert.Equal(plain, scrambled);
        Assert.Equal(unchecked((long)0xAF63BD4C8601B7BE), SecretCode.GetHash("a"u8.ToArray()));      // as published
    }
}
