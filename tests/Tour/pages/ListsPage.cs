using Engine;
using Qx;
using QxUtil;
using Tests;

namespace Tour.Pages;

/// <summary>Two hundred cards under a finger, and pages turned sideways.</summary>
internal sealed class ListsPage : Page
{
    private Atlas icon_ = null!;

    public override string Name => "lists";

    public override int Order => 21;

    public override void Run(Visit visit)
    {
        PlayerWorld.Enter();
        Backdrop.Load();
        icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
        ShootCards(visit);
        ShootPages(visit);
    }

    private void ShootCards(Visit visit)
    {
        var host = visit.Host;
        Atlas[] atlases = [Loader.Atlas.LoadAsync(Id.Atlas.CardInfo), Loader.Atlas.LoadAsync(Id.Atlas.Com)];
        var screen = Loader.AePlayer.LoadAsync(Id.Ae.CardList, atlases);
        var title = Loader.AePlayer.LoadAsync(Id.Ae.CardListTitle, atlases);
        TestHost.Await(static () => !Loader.System.Loading);
        screen.Play("In", "Loop");
        title.Play("In", "Loop");
        host.OnDraw = () =>
        {
            Backdrop.Disp();
            screen.Disp();
            title.Disp();
        };

        screen.UpdatePos();
        var size = screen[AeId.CardList.ListSize];
        var list = AeScrollView.Get<AeScrollView>("CardList", "CanvasFit");
        list.Init(screen, AeId.CardList.MainListArea, Id.Ae.ListChara, icon_, size.W, size.H, 4, 5, AeId.CardList.ScrollBarArea);
        list.Node.SetActive(true);
        var owned = UserData.Card.Values.ToArray();
        for (var i = 0; i < 200; i++)
        {
            list.Add(new Entry(owned[i % owned.Length], icon_));
        }
        TestHost.Await(() => list.Ready);
        list.ResetScrollPosition();
        screen[AeId.CardList.TextOwn].String = "200/200";
        screen[AeId.CardList.TextSort2].String = PlayerWorld.IsEnglish ? "Power" : "総合力";
        visit.Settle();
        visit.Shoot("cards");

        host.Touch(TouchPhase.BEGAN, 300, -200);
        for (var y = -200; y < 300; y += 50)
        {
            host.Touch(TouchPhase.MOVED, 300, y);
            host.Step();
        }
        visit.Settle(0);
        visit.Shoot("cards-dragged");
        host.Touch(TouchPhase.ENDED, 300, 300);
        visit.Settle(60);
        visit.Shoot("cards-coasting");
        list.SetScrollPosition(39, center: false);
        visit.Settle();
        visit.Shoot("cards-last");
        list.Node.Destroy();
    }

    private void ShootPages(Visit visit)
    {
        var host = visit.Host;
        Atlas[] atlases = [Loader.Atlas.LoadAsync(Id.Atlas.TreasureHunt), Loader.Atlas.LoadAsync(Id.Atlas.Com)];
        AePlayer[] players = [.. Enumerable.Range(0, 3).Select(_ => Loader.AePlayer.LoadAsync(Id.Ae.TreasureResult, atlases))];
        AePlayer[] icons = [.. Enumerable.Range(0, 20).Select(_ => Loader.AePlayer.LoadAsync(Id.Ae.IconItem192, icon_))];
        TestHost.Await(static () => !Loader.System.Loading);
        var (frame, now, next) = (players[0], players[1], players[2]);
        for (var i = 0; i < icons.Length; i++)
        {
            IconUtil.SetRewardIcon(icons[i], icon_, (int)Id.ITEM_TYPES.ITEM, MasterData.Items.Keys.ElementAt(i), i * 3 + 1);
            icons[i].Play();
            players[1 + i / 10][AeId.TreasureResult.Icon1 - i % 10].AePlayer = icons[i];
        }
        foreach (var page in players.Skip(1))
        {
            for (var layer = 0; layer < page.Length; layer++)
            {
                page[layer].Visible = layer is >= AeId.TreasureResult.Icon10 and <= AeId.TreasureResult.Icon1;
            }
        }
        frame[AeId.TreasureResult.TextTitle].String = PlayerWorld.IsEnglish ? "What You Found" : "宝探しの成果";
        frame.Play("In", "Loop");
        var swipe = new UISwipePage(now, next, frame[AeId.TreasureResult.FrmNaka], null) { OnPlay = static page => page.Play("Loop", null) };
        host.OnDraw = () =>
        {
            Backdrop.Disp();
            frame.Disp();
            swipe.Main();
            swipe.Disp();
        };
        host.Step(2);
        swipe.Play();
        visit.Settle();
        visit.Shoot("page");
        host.Touch(TouchPhase.BEGAN, 300, 0);
        for (var x = 300; x > -150; x -= 50)
        {
            host.Touch(TouchPhase.MOVED, x, 0);
            host.Step();
        }
        visit.Shoot("page-turning");
        host.Touch(TouchPhase.ENDED, -150, 0);
        host.Step(30);
        host.OnDraw = null;
    }

    private sealed class Entry(CardData card, Atlas icon) : ElementBase
    {
        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            IconUtil.SetCardListIcon(Ae, icon, card, IconInfo.Power, false, true);
        }
    }
}
