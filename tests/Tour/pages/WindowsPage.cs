using Engine;
using Tests;

namespace Tour.Pages;

/// <summary>System windows, a dialog, the caution toast, the inputs and the ripple of a tap.</summary>
internal sealed class WindowsPage : Page
{
    public override string Name => "windows";

    public override int Order => 20;

    public override void Run(Visit visit)
    {
        var host = visit.Host;
        PlayerWorld.Enter();
        UserText.Init();
        Popup.System.Init();
        TouchEffect.Create();
        Backdrop.Load();
        TestHost.Await(static () => !Loader.System.Loading);
        host.OnDraw = Backdrop.Disp;

        var text = UserText.Get(Id.USER_TEXT.WEB_NORMAL_ERROR_TEXT);
        Shoot(visit, "one", () => Popup.OkWindow.Create(UserText.ERROR_CAPTION, text, null));
        Shoot(visit, "caution", static () => Popup.OneWindow.Create(
            Say("アイテムの使用", "Use an Item"), Say("朝凪のかけらを20個使いますか？\n使ったアイテムは戻りません。", "Use 20 Asanagi fragments?\nUsed items do not come back."),
            UserText.OK, null, Say("一度きりの操作です", "This can be done only once")));
        Shoot(visit, "yes-no", static () => Popup.YesNoWindow.Create(Say("確認", "Confirm"), UserText.Get(Id.USER_TEXT.QUIT_TEXT), null, null), pressed: 196);
        Shoot(visit, "three", static () => Popup.ThreeWindow.Create(
            Say("編成の保存", "Save the Party"), Say("編成が変更されています。\n保存しますか？", "The party has changed.\nSave it?"),
            UserText.BACK, Say("保存しない", "Discard"), Say("保存する", "Save"), null, null, null, ""));
        Shoot(visit, "four", static () => Popup.FourWindow.Create(
            Say("並び順", "Order"), Say("どの順に並べますか？", "Sort the cards by?"),
            UserText.BACK, Say("レベル", "Level"), Say("レア度", "Rarity"), Say("総合力", "Power"), null, null, null, null, ""));
        Shoot(visit, "long", static () => Popup.OkWindow.Create("", Say(
            "「朝凪の歌を聞きながら港町をめぐる春の大市」の期間が終わりました。集めたしるしは、次の催しが始まるまでのあいだ、交換所で道具や札と引きかえることができます。\n\n引きかえは7月31日の23時59分までです。\nのこったしるしは、そのあと札に変わります。\nご参加ありがとうございました。",
            "The event 'Spring fair of the harbour town with the songs of the morning calm' is over. You can trade the marks that you collected for tools and cards until the next event begins.\n\nTrading ends on July 31 at 23:59.\nMarks that are left turn into cards after that.\nThank you for taking part."), null));
        Shoot(visit, "dialog", static () => new SpendDialog());
        ShootBirthday(visit);
        ShootText(visit);

        CommonErrorMsg.Open(Say("もうメインで使っています", "Already a main card"));
        TestHost.Await(static () => !Loader.System.Loading);
        host.Step(10);
        visit.Shoot("toast");
        host.Step(100);

        for (var finger = 0; finger < 4; finger++)
        {
            host.Tap(-600 + finger * 400, finger % 2 * 200 - 100);
        }
        visit.Shoot("ripples");
        TouchEffect.OnDestroy();
        Popup.System.OnDestroy();
    }

    private static string Say(string japanese, string english) => PlayerWorld.IsEnglish ? english : japanese;

    private static void Shoot(Visit visit, string name, Func<Popup.BaseWindow> open, float? pressed = null)
    {
        var window = open();
        if (pressed != null)
        {
            for (var i = 0; i < 8; i++)
            {
                visit.Host.Step();
                Thread.Sleep(5);
            }
            visit.Shoot(name + "-comes");
        }
        visit.Settle();
        visit.Shoot(name);
        if (pressed is { } button)
        {
            visit.Host.Touch(TouchPhase.BEGAN, button, -204);
            visit.Host.Step(6);
            visit.Shoot(name + "-pressed");
            visit.Host.Touch(TouchPhase.ENDED, 0, 500);
            visit.Host.Step(3);
        }
        Popup.System.Cancel();
        Qx.Touch.Enable = true;
        if (!window.Done)
        {
            throw new InvalidOperationException($"{name} stays");
        }
    }

    private static void ShootBirthday(Visit visit)
    {
        _ = new DialogBirthday(null, null);
        visit.Settle();
        visit.Shoot("birthday");
        visit.Host.Tap(-262, 64);
        visit.Host.Step(4);
        visit.Shoot("birthday-year");
        Popup.System.Cancel();
        Qx.Touch.Enable = true;
    }

    private static void ShootText(Visit visit)
    {
        QxUtil.InputText.Open("", 12, static _ => { }, placeholder: Say("お茶会など", "Such as Tea Party"), asked: Say("クラブ名", "Club name"));
        visit.Settle();
        visit.Shoot("text-empty");
        Input.SendText(Say("ことりのお茶会", "Tea party"));
        visit.Host.Step(3);
        visit.Shoot("text");
        Popup.System.Cancel();
        Qx.Touch.Enable = true;
        QxUtil.InputText.Open(Say("はじめまして。\nお茶が好きです。", "Nice to meet you.\nI love tea."), 45, static _ => { }, multiline: true, asked: Say("コメントの変更", "Change comment"));
        visit.Settle();
        visit.Shoot("text-lines");
        Popup.System.Cancel();
        Qx.Touch.Enable = true;
        var comment = Say("はじめまして。お茶と古い本が好きで、毎日すこしずつ旅の記録をつけています。どうぞよろしく。", "I keep the books of a small archive and drink tea");
        QxUtil.InputText.Open(comment, 45, static _ => { }, multiline: true);
        visit.Settle();
        visit.Shoot("text-full");
        Popup.System.Cancel();
        Qx.Touch.Enable = true;
        QxUtil.InputText.Open(comment, 45, static _ => { });
        visit.Settle();
        visit.Shoot("text-scrolled");
        Popup.System.Cancel();
        Qx.Touch.Enable = true;
    }

    /// <summary>Asks before something is spent, as many screens do.</summary>
    private sealed class SpendDialog : DialogBase
    {
        private readonly Qx.Atlas icons_;
        private readonly Qx.AePlayer icon_;

        public SpendDialog()
            : base(null, null)
        {
            atlas_ = Borrow(Id.Atlas.Dialog);
            icons_ = Borrow(Id.Atlas.Icon);
            ae_ = Part(Id.Ae.DialogOutgo1);
            icon_ = Part(Id.Ae.IconItem128, icons_);
        }

        protected override void DispIn()
        {
            base.DispIn();
            IconUtil.SetRewardIcon(icon_, icons_, (int)Id.ITEM_TYPES.FREE_CURRENCY, 0, 50);
            icon_.Play();
            ae_![AeId.DialogOutgo1.Icon].AePlayer = icon_;
            ae_[AeId.DialogOutgo1.TextTitle].String = Say("スタミナの回復", "Restore Stamina");
            ae_[AeId.DialogOutgo1.TextMain].String = Say("輝石を使って回復しますか？", "Use gems to restore it?");
            ae_[AeId.DialogOutgo1.TextItem].String = Say("輝石", "Gems");
            ae_[AeId.DialogOutgo1.TextNow].String = "1,200";
            ae_[AeId.DialogOutgo1.TextDone].String = "1,150";
            ae_[AeId.DialogOutgo1.TextCaution].String = "";
            ae_[AeId.DialogOutgo1.TextButton1].String = Say("やめる", "Cancel");
            ae_[AeId.DialogOutgo1.TextButton2].String = UserText.OK;
        }
    }
}
