namespace QxUtil;

/// <summary>A grid list that selects what is tapped.</summary>
public class AeScrollViewSelect : AeScrollView
{
    private readonly List<ElementBase> select_list_ = [];

    public enum Mode
    {
        /// <summary>One at most; a tap on it takes it back.</summary>
        Simple,

        /// <summary>One, once there is one.</summary>
        Toggle,

        /// <summary>Up to <see cref="SelectMax"/>.</summary>
        Multi,
    }

    public Mode SelectMode { get; set; }

    public int SelectMax { get; set; } = 10;

    /// <summary>A long press does not select.</summary>
    public bool LongTapEnable { get; set; } = true;

    /// <summary>In the order of selection.</summary>
    public IReadOnlyList<ElementBase> SelectList => select_list_;

    public ElementBase? Select => select_list_.Count > 0 ? select_list_[0] : null;

    public void SelectReset()
    {
        foreach (var elm in ElmList)
        {
            elm.Select = false;
        }
        select_list_.Clear();
    }

    public override void UpdateMain()
    {
        base.UpdateMain();
        if (!Ready || FindTap() is not { Disable: false } elm || (LongTapEnable && elm.LongTap))
        {
            return;
        }
        Sound.Se.Play(Id.Se.SE_004_Tap);
        if (SelectMode == Mode.Multi)
        {
            SelectOneMore(elm);
        }
        else
        {
            SelectOnly(elm);
        }
    }

    private void SelectOnly(ElementBase elm)
    {
        var again = Select == elm;
        if (again && SelectMode == Mode.Toggle)
        {
            return;
        }
        SelectReset();
        if (!again)
        {
            select_list_.Add(elm);
            elm.Select = true;
        }
    }

    private void SelectOneMore(ElementBase elm)
    {
        elm.Select = !select_list_.Remove(elm);
        if (elm.Select)
        {
            select_list_.Add(elm);
        }
        var full = select_list_.Count >= SelectMax;
        foreach (var other in ElmList)
        {
            other.Disable = full && !select_list_.Contains(other);
        }
    }
}
