using QxUtil;

/// <summary>A window with a list of presents and a button or two below it.</summary>
public abstract class PresentListDialog : DialogBase
{
    private readonly AeScrollView scroll_;
    private bool is_answered_;

    private protected PresentListDialog(Id.Ae ae, Action? end_action, Action? no_action)
        : base(end_action, no_action)
    {
        atlas_ = Borrow(Id.Atlas.Dialog);
        ae_ = Part(ae);
        scroll_ = List<AeScrollView>("PresentDialogList");
    }

    protected override bool Black => true;

    /// <summary>Rows that are text only.</summary>
    private protected void Fill(int area, int bar, int size, IEnumerable<PresentData> presents)
    {
        scroll_.Init(ae_, area, bar, size, Id.Ae.BunchPresentItemShort, [atlas_]);
        scroll_.Fill(presents.Select(static present => new TextElement(present)));
    }

    private protected void Fill(int area, int bar, int size, IEnumerable<Network.Api.CommonRewardItemResultData> rewards, Qx.Atlas atlas_icon)
    {
        scroll_.Init(ae_, area, bar, size, Id.Ae.BunchPresentItem, [atlas_], (Id.Ae.IconItem160, atlas_icon));
        scroll_.Fill(rewards.Select(static reward => new IconElement(reward)));
    }

    /// <summary>Closes the window when one of its buttons is tapped.</summary>
    private protected void Answer(int yes, int no = -1)
    {
        var is_no = no >= 0 && ae_[no].Tap;
        if (!is_answered_ && (is_no || ae_[yes].Tap))
        {
            is_answered_ = true;
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Close(is_no);
        }
    }

    private sealed class TextElement(PresentData present) : ElementBase
    {
        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            Ae[AeId.BunchPresentItemShort.TextItem].String = present.Title;
        }
    }

    private sealed class IconElement(Network.Api.CommonRewardItemResultData reward) : ElementBase
    {
        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            var ae_icon = ae_elm.ChildAe![0];
            Ae[AeId.BunchPresentItem.Icon].AePlayer = ae_icon;
            ae_icon.Play();
            IconUtil.SetRewardIcon(ae_icon, ae_elm.ChildAtlas![0], reward);
            Ae[AeId.BunchPresentItem.TextItem].String = GameUtil.GetRewardItemText(reward);
        }
    }
}
