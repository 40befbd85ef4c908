using Network;
using Tests;

namespace Tour.Pages;

/// <summary>Lotteries: every page and window, draws as they move, and what somebody new sees first.</summary>
internal sealed class LotteryPage() : GamePage(debug: true)
{
    private const int NEXT = 9;         // frames from one picture of a film to the next
    private const int NEW = 14002;      // an SSR that a grown account lacks
    private const int TEN_AT_ONCE = 1;  // the button's place

    private static readonly int[] TEN = [1001, 17001, 3001, 1001, 6001, 8001, NEW, 2001, 16001, 11002];

    public override string Name => "lottery";

    public override int Order => 8;

    protected override void Play()
    {
        First();
        game_.Launch("second");
        EnterGrown(guided: true);
        Pages();
        Windows();
        Draws();
        Skips();
        Seasons();
        News();
    }

    /// <summary>Somebody new is led to ten cards.</summary>
    private void First()
    {
        game_.EnterHome(Home.SubScene.Gacha);
        Film("doors", 10);
        Shoot("first-guide");
        game_.CloseAll();
        Shoot("first");
        game_.Tap("GachaTop", "Button1");
        game_.StepUntilScene("Gacha");
        game_.FinishDraw();
        Shoot("first-result");
        game_.StepUntil(static () => Popup.System.Active);
        game_.CloseAll();
        Shoot("first-end");
    }

    private void Pages()
    {
        game_.Open(Home.SubScene.Gacha);
        foreach (var page in Enumerable.Range(1, UserData.Gacha.Values.Count(static gacha => gacha.IsActive)))
        {
            Shoot($"page-{page}");
            game_.Tap("GachaTopArrow", "ArrowR");
        }
        game_.Settle();
        Tap("GachaTopUpper", "GachaListButton", "list");
        game_.Tap("GachaList", "CloseButton");
        game_.Settle();
    }

    private void Windows()
    {
        Open(Id.GACHA_TYPE.PICKUP);
        Tap("GachaTop", "GachaInfoButton", "chances");
        game_.Tap("WebViewTitle", "BackButton");
        game_.Settle();
        Tap("GachaTop", "CardInfoButton", "featured");
        game_.Tap("CardReleaseTitle", "BackButton");
        game_.Settle();
        Tap("GachaTop", "CardExchangeButton", "exchange-short");
        game_.Tap("GachaExchange", "CancelButton");
        game_.Settle();
        Tap("GachaTop", "Button1", "lack");
        game_.Tap("DialogLack2", "Button1");
        game_.Settle();

        UserData.Item.SetData(game_.Ask(new DebugApiAllItemChange(123)).Result.items);
        game_.Open(Home.SubScene.Menu);
        game_.Open(Home.SubScene.Gacha);
        game_.Settle();
        Tap("GachaTop", "CardExchangeButton", "exchange");
        var row = QxUtil.ScrollList.Get<QxUtil.AeScrollView>("GachaExchangeList", "CanvasFit").ElmList[0].AeElement!;
        visit_.Host.Tap(row.X + 360, row.Y);
        Shoot("exchange-question");
        game_.Tap("DialogOutgo2", "Button1");
        game_.Settle();
        game_.Tap("GachaExchange", "CancelButton");
        game_.Settle();
    }

    /// <summary>One card of each rarity, a draw under the seal, and ten.</summary>
    private void Draws()
    {
        foreach (var (name, card, is_sealed) in (ReadOnlySpan<(string, int, bool)>)[("r", 1001, false), ("sr", 3001, false), ("ssr", NEW, false), ("seal", 12002, true)])
        {
            Draw(is_sealed, card);
            Film($"{name}-drop", 15);
            visit_.Host.Tap(0, -200);
            Film($"{name}-play", is_sealed ? 76 : 60);
            game_.FinishDraw();
            Shoot($"{name}-result");
        }
        Draw(false, TEN);
        visit_.Host.Step(120);
        visit_.Host.Tap(0, -200);
        Film("ten", 60);
        game_.FinishDraw();
        Shoot("ten-result");
    }

    /// <summary>At several moments of the same ten: the new SSR always has its entrance.</summary>
    private void Skips()
    {
        foreach (var frames in (ReadOnlySpan<int>)[60, 220, 640])
        {
            Draw(false, TEN);
            visit_.Host.Step(120);
            visit_.Host.Tap(0, -200);
            visit_.Host.Step(frames);
            game_.Tap("GachaSkip", "SkipButton");
            Film($"skip-{frames}", 30);
            game_.StepUntil(static () => Popup.System.Top is DialogCardGet, "for the new card");
            Shoot($"skip-{frames}-card");
            game_.FinishDraw();
        }
    }

    /// <summary>A limited lottery pays in marks and ends; then come one with steps and the one for slips.</summary>
    private void Seasons()
    {
        UserData.Player.SetCurrency(game_.Ask(new DebugApiChangeCurrency(0, 2_000)).Result.currency);
        Open(Id.GACHA_TYPE.PICKUP);
        Bind("Button1", "limited-result");
        game_.Wait(days: 15);
        Open(Id.GACHA_TYPE.STEPUP);
        Shoot("ended");
        game_.CloseAll();
        Shoot("steps");
        Bind("Button3", "step-result");
        game_.Tap("GachaResult", "CenterButton");
        game_.Arrive(Home.SubScene.Gacha);
        Shoot("step-2");
        Open(Id.GACHA_TYPE.TWO_BTN);
        Shoot("slips");

        void Bind(string button, string picture)
        {
            Tap("GachaTop", button, $"{picture}-question");
            game_.Tap("DialogOutgo1", "Button2");
            game_.StepUntilScene("Gacha");
            game_.FinishDraw();
            Shoot(picture);
        }
    }

    /// <summary>Of the pick-ups, the limited one.</summary>
    private void Open(Id.GACHA_TYPE type)
    {
        game_.Open(Home.SubScene.Menu);
        UserData.Gacha.JumpGachaId = UserData.Gacha.Values.Last(gacha => gacha.Md.type == type).GachaId;
        game_.Open(Home.SubScene.Gacha);
        game_.Settle();
    }

    /// <summary>What has begun since the last login.</summary>
    private void News()
    {
        UserData.Notice.GachaIds = [2, 3, 4];
        _ = new DialogGachaIntrodution(static () => LoaderScreen.In(LoaderScreen.Mode.None, 0));
        for (var i = 1; i <= 3; i++)
        {
            Shoot($"news-{i}");
            visit_.Host.Tap(0, -200);
        }
    }

    private void Draw(bool is_sealed, params int[] cards)
    {
        var seed = 1;
        for (; ; seed++)
        {
            Qx.Rand.SetSeed(seed);
            if (Qx.Rand.Get(100) < MasterData.Constants[Id.CONSTANTS.GACHA_SSR_ENSHUTU] && Qx.Rand.Get(2) == 0 == is_sealed)
            {
                break;
            }
        }
        var gacha = UserData.Gacha[1];
        UserData.GachaResult.Clear();
        UserData.GachaResult.SetData(gacha.GachaId, gacha.Btns[TEN_AT_ONCE].BtnId, TEN_AT_ONCE, new ApiGachaLottery.ResultData { card_ids = cards });
        Qx.SceneManager.LoadScene("Gacha");
        Qx.Rand.SetSeed(seed);
        game_.StepUntilScene("Gacha");
        game_.StepUntil(static () => !Loader.System.Loading);
    }

    private void Film(string name, int pictures)
    {
        for (var i = 1; i <= pictures; i++)
        {
            visit_.Host.Step(NEXT);
            visit_.Film($"{name}-{i:00}");
        }
    }
}
