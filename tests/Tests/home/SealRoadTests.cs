using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Seals grow under real fingers: what the player sees is what the server keeps.</summary>
[Collection("Host")]
public sealed class SealRoadTests : RoadTest
{
    private const int PASTE = 311;
    private const int LONG = 80;        // frames

    private readonly SealData seal_;

    public SealRoadTests() : base(Home.SubScene.Menu)
    {
        game_.CloseAll();
        game_.GrowUp(guided: true);
        UISealDetail.SealList = [.. UserData.Seal.Values.Where(static seal => seal.SealId == GrownAccount.SEAL).Reverse()];
        UISealDetail.SelectSeal = seal_ = UISealDetail.SealList[2];
        game_.Open(SealStrength);
        game_.Settle();
    }

    private (int Lv, int Exp, int Paste) Shown => (seal_.Lv, seal_.Exp, UserData.Item.GetQuantity(PASTE));

    private (int Lv, int Exp, int Paste) Stored
        => Kept.seals.Find(seal => seal.uid == seal_.UID) is { } seal ? (seal.lv, seal.exp, Kept.items.Find(static item => item.item_id == PASTE)!.quantity) : default;

    [Fact]
    public void Paste_counts_at_once_and_is_sent_when_the_player_goes_on()
    {
        var before = Shown;
        TapPaste("Item2");
        TapPaste("Item2", LONG);
        TapPaste("Item3");      // nothing is held there

        var used = before.Paste - Shown.Paste;
        Assert.InRange(used, 3, 10);
        Assert.Equal(before.Exp + used * 500, Shown.Exp);
        Assert.Equal(before, Stored);

        game_.Tap("ReinforceSeal", "StarButton");
        game_.Settle();
        Assert.Equal(Shown, Stored);
        Assert.Equal(before.Paste - used, Stored.Paste);
    }

    [Fact]
    public void A_chosen_level_is_reached_and_no_higher_one_than_the_stars_allow()
    {
        TapPaste("AutoButton");
        game_.Settle();
        Tap("PlusButton");
        Tap("OkButton");
        game_.Settle();
        Assert.True(seal_.Lv > 1);
        Assert.Equal(Shown, Stored);

        Tap("MaxButton");
        Tap("OkButton");
        game_.Settle();
        Assert.Equal((seal_.LvMax, Shown), (seal_.Lv, Stored));

        void Tap(string layer) => game_.TapPanel("ReinforceSealLv", "InfoArea", "DitailSealLvUpAuto", layer);
    }

    /// <summary>The copies go, and the seal that grew is still the selected one although it moved up in the strip.</summary>
    [Fact]
    public void A_star_uses_up_what_was_chosen_and_nothing_else()
    {
        var seals = UserData.Seal.Count;
        var lent = Lend();
        game_.Tap("ReinforceSeal", "StarButton");
        game_.Settle();
        var list = QxUtil.ScrollList.Get<QxUtil.AeScrollView>("SealStarUpList", "CanvasFit");
        Assert.All(list.ElmList, icon => Assert.True(UserData.Seal[icon.UID] is { Lock: false, IsTeam: false } && icon.UID != seal_.UID));
        Assert.DoesNotContain(list.ElmList, icon => icon.UID == lent);
        var material = list.ElmList[0].UID;
        Assert.Equal(0, UISealDetail.SealList.FindIndex(seal => seal.UID == material));
        game_.TapEntry("SealStarUpList", 0);
        game_.TapEntry("SealStarUpList", 1);        // one too many
        game_.Tap("ReinforceSealStar", "ReinforceButton");
        game_.Answer(1);
        game_.Settle();

        Assert.Equal((seals - 1, false, 2), (UserData.Seal.Count, UserData.Seal.ContainsKey(material), seal_.Rank));
        Assert.Equal(UserData.Seal.Keys.Order(), Kept.seals.Select(static seal => seal.uid).Order());
        var strip = QxUtil.ScrollList.Get<QxUtil.AeScrollView>("SealStrengthIconList", "CanvasFit");
        Assert.Equal([seal_.UID], strip.ElmList.Where(static icon => icon.Select).Select(static icon => icon.UID));
    }

    /// <summary>On another day: the game hasn't asked yet what is lent.</summary>
    private long Lend() => game_.Server.Store.Transact(() =>
    {
        var account = Kept;
        var seal = account.seals.FindAll(static seal => seal.seal_id == GrownAccount.SEAL)[4];
        account.supports[0].subs = [new() { uid = seal.uid, type = Network.Api.TeamSubType.SEAL }];
        game_.Server.Players.Put(account);
        return seal.uid;
    });

    private void TapPaste(string layer, int frames = 3)
    {
        game_.TapPanel("ReinforceSealLv", "InfoArea", "DitailSealLvUp", layer, frames);
        host_.Step(3);
    }
}
