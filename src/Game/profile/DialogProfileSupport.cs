/*
 * Shows up to three support slots, each with a main card and four smaller icons, and opens the
 * details of whichever is held down. The constructor converts the server's data into sups_ and
 * makes an animation for every icon; DispIn then has Show fill slot after slot. One slot number
 * leads through sups_, MAIN, SUB, ae_main_ and ae_sub_ alike, so these must keep the same order.
 */
using static Id.SYSTEM_TEXT;
using Panel = AeId.SupportConfirmation;

/// <summary>The three cards that another player lends, one for each time of day.</summary>
public sealed class DialogProfileSupport : TitledDialog
{
    /// <summary>
    /// The loops run to the length of sups_, so there must be at least as many entries here and in
    /// SUB as slots that can come.
    /// </summary>
    private static readonly int[] MAIN = [Panel.MainIcon1, Panel.MainIcon2, Panel.MainIcon3];
    private static readonly int[][] SUB =
    [
        [Panel.SubIcon11, Panel.SubIcon12, Panel.SubIcon13, Panel.SubIcon14],
        [Panel.SubIcon21, Panel.SubIcon22, Panel.SubIcon23, Panel.SubIcon24],
        [Panel.SubIcon31, Panel.SubIcon32, Panel.SubIcon33, Panel.SubIcon34],
    ];

    private readonly SupportData[] sups_;
    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.AePlayer[] ae_main_;
    private readonly Qx.AePlayer[][] ae_sub_;

    public DialogProfileSupport(Network.Api.CommonResultSupportData[]? sups, Action? on_end)
        : base(on_end)
    {
        sups_ = UIFollowTop.ConvertSupportData(sups);
        atlas_ = Borrow(Id.Atlas.Support);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.SupportConfirmation);
        TitlePart(Id.Ae.SupportSetTitle, AeId.SupportSetTitle.BackButton);
        ae_main_ = Array.ConvertAll(MAIN, _ => Part(Id.Ae.IconChara240, atlas_icon_));
        // Three slots of four make twelve animations. Each icon needs its own, since each can show
        // something else; the atlas is shared.
        ae_sub_ = Array.ConvertAll(SUB, layers => Array.ConvertAll(layers, _ => Part(Id.Ae.IconChara128, atlas_icon_)));
    }

    protected override bool DialogTap => ae_[Panel.FrmGrayNaka].Tap;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[Panel.TextTipe1].String = MasterData.TextSystem[SUPPORT_DAY];
        ae_[Panel.TextTipe2].String = MasterData.TextSystem[SUPPORT_TWILIGHT];
        ae_[Panel.TextTipe3].String = MasterData.TextSystem[SUPPORT_NIGHT];
        // With fewer than three slots the remaining panels keep their captions but get no icons.
        for (var i = 0; i < sups_.Length; i++)
        {
            Show(i);
        }
    }

    protected override void UpdateUI()
    {
        for (var i = 0; i < sups_.Length; i++)
        {
            // A slot without a main card doesn't react here. The return after a hit keeps a second
            // detail window from opening in the same frame.
            if (ae_[MAIN[i]].LongTap && sups_[i].Main is { } card)
            {
                Sound.Se.Play(Id.Se.SE_005_WindowPopup);
                _ = new DialogCardDetail(card, null, true);
                return;
            }
            for (var j = 0; j < SUB[i].Length; j++)
            {
                // The pattern turns away null as well as an empty slot, so the detail window gets
                // a filled one.
                if (ae_[SUB[i][j]].LongTap && sups_[i].Sub[j] is { IsEmpty: false } sub)
                {
                    Sound.Se.Play(Id.Se.SE_005_WindowPopup);
                    _ = new DialogSubSlotDetail(sub, null);
                    return;
                }
            }
        }
    }

    /// <summary>Without a main card a slot lends nothing.</summary>
    private void Show(int slot)
    {
        var sup = sups_[slot];
        // The layer gets its animation even when there is no card; it is filled and started only
        // below.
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
            // Asks for the main card first: a slot with two sub items but no main card starts none
            // of its small icons. A sub slot that is null or has no Instance is left out too.
            if (sup.Main != null && sup.Sub[i]?.Instance is { } item)
            {
                IconUtil.SetSubIcon(icon, item, atlas_icon_);
                icon.Play();
            }
        }
    }
}
