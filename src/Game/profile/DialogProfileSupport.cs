using static Id.SYSTEM_TEXT;
using Panel = AeId.SupportConfirmation;

/// <summary>The three cards that another player lends, one for each time of day.</summary>
public sealed class DialogProfileSupport : DialogBase
{
    private static readonly int[] MAIN = [Panel.MainIcon1, Panel.MainIcon2, Panel.MainIcon3];
    private static readonly int[][] SUB =
    [
        [Panel.SubIcon11, Panel.SubIcon12, Panel.SubIcon13, Panel.SubIcon14],
        [Panel.SubIcon21, Panel.SubIcon22, Panel.SubIcon23, Panel.SubIcon24],
        [Panel.SubIcon31, Panel.SubIcon32, Panel.SubIcon33, Panel.SubIcon34],
    ];

    private readonly SupportData[] sups_;
    private readonly Qx.Atlas atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
    private readonly Qx.AePlayer ae_title_;
    private readonly Qx.AePlayer[] ae_main_;
    private readonly Qx.AePlayer[][] ae_sub_;
    private State state_;

    private enum State
    {
        None,       // a detail is open
        Main,
    }

    public DialogProfileSupport(Network.Api.CommonResultSupportData[]? sups, Action? on_end)
        : base(on_end, on_end)
    {
        sups_ = [.. MAIN.Select((_, slot) => Array.Find(sups ?? [], sup => sup?.slot == slot) is { } sup ? new SupportData(sup, null) : new SupportData())];
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Support);
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.SupportConfirmation, atlas_);
        ae_title_ = Loader.AePlayer.LoadAsync(Id.Ae.SupportSetTitle, atlas_);
        ae_main_ = Array.ConvertAll(MAIN, _ => Loader.AePlayer.LoadAsync(Id.Ae.IconChara240, atlas_icon_));
        ae_sub_ = Array.ConvertAll(SUB, layers => Array.ConvertAll(layers, _ => Loader.AePlayer.LoadAsync(Id.Ae.IconChara128, atlas_icon_)));
    }

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override bool Black => true;

    protected override bool DialogTap => ae_[Panel.FrmGrayNaka].Tap;

    protected override bool BlackTap => state_ == State.Main && GameUtil.DisplayTap;

    public override void Delete()
    {
        base.Delete();
        ae_title_.Delete();
        Array.ForEach(ae_main_, static icon => icon.Delete());
        Array.ForEach(ae_sub_, static icons => Array.ForEach(icons, static icon => icon.Delete()));
    }

    protected override void DispIn()
    {
        base.DispIn();
        ae_title_.Play("In", "Loop");
        ae_[Panel.TextTipe1].String = MasterData.TextSystem[SUPPORT_DAY];
        ae_[Panel.TextTipe2].String = MasterData.TextSystem[SUPPORT_TWILIGHT];
        ae_[Panel.TextTipe3].String = MasterData.TextSystem[SUPPORT_NIGHT];
        for (var i = 0; i < sups_.Length; i++)
        {
            Show(i);
        }
        state_ = State.Main;
    }

    protected override void DispOut()
    {
        base.DispOut();
        ae_title_.Play("Out", null);
        ae_title_.LoopCount = 1;
    }

    protected override void DispStop()
    {
        base.DispStop();
        ae_title_.Stop();
    }

    protected override void Disp()
    {
        base.Disp();
        using var layer = Qx.Graphic.On(DispLayer);
        ae_title_.Disp();
    }

    protected override void UpdateUI()
    {
        if (state_ != State.Main)
        {
            return;
        }
        if (ae_title_[AeId.SupportSetTitle.BackButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(false);
            return;
        }
        for (var i = 0; i < sups_.Length && state_ == State.Main; i++)
        {
            if (ae_[MAIN[i]].LongTap && sups_[i].Main is { } card)
            {
                Wait();
                _ = new DialogCardDetail(card, GoOn, true);
                return;
            }
            for (var j = 0; j < SUB[i].Length; j++)
            {
                if (ae_[SUB[i][j]].LongTap && sups_[i].Sub[j] is { IsEmpty: false } sub)
                {
                    Wait();
                    _ = new DialogSubSlotDetail(sub, GoOn);
                    return;
                }
            }
        }
    }

    private void Wait()
    {
        Sound.Se.Play(Id.Se.SE_005_WindowPopup);
        state_ = State.None;
    }

    private void GoOn() => state_ = State.Main;

    /// <summary>Without a main card a slot lends nothing.</summary>
    private void Show(int slot)
    {
        var sup = sups_[slot];
        ae_[MAIN[slot]] = new Qx.AeLayerAe(ae_main_[slot]);
        if (sup.Main is { } card)
        {
            IconUtil.SetCardIcon(ae_main_[slot], atlas_icon_, card, false);
            ae_main_[slot].Play();
        }
        for (var i = 0; i < SUB[slot].Length; i++)
        {
            var icon = ae_sub_[slot][i];
            ae_[SUB[slot][i]] = new Qx.AeLayerAe(icon);
            if (sup.Main != null && sup.Sub[i]?.Instance is { } item)
            {
                IconUtil.SetSubIcon(icon, item, atlas_icon_);
                icon.Play();
            }
        }
    }
}
