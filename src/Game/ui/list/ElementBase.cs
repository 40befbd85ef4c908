namespace QxUtil;

/// <summary>
/// One entry of a list: what it shows and answers, without any picture of its own. While it is in view it is bound to a cell, whose
/// layers it fills in <see cref="Apply(AeScrollElement)"/>.
/// </summary>
public abstract class ElementBase : ISafeDelete
{
    private GameUtil.RemainTime? remain_time_;
    private bool select_;
    private bool disable_;

    public bool IsInit { get; private set; }

    /// <summary>The cell that shows it now; not ours.</summary>
    public AeScrollElement? AeElement { get; internal set; }

    public bool Alert { get; set; }

    public Qx.AePlayer Ae => AeElement!.Ae!;

    public Qx.Atlas? Atlas => Atlases is { Length: > 0 } atlases ? atlases[0] : null;

    public Qx.Atlas[]? Atlases => AeElement?.Atlas;

    public virtual bool Ready => AeElement is { Ready: true };

    public virtual bool Edge => false;

    public virtual bool Tap => false;

    public virtual bool LongTap => false;

    public bool Select
    {
        get => select_;
        set
        {
            select_ = value;
            if (Ready)
            {
                ShowSelect();
            }
        }
    }

    public virtual bool Disable
    {
        get => disable_;
        set => disable_ = value;
    }

    public virtual long UID => -1;

    public virtual int MdId => -1;

    /// <summary>Once, when it is first seen with a loaded cell.</summary>
    public virtual void Init() => IsInit = true;

    public virtual void UpdateMain() { }

    /// <summary>The list's step of this entry.</summary>
    internal void Step()
    {
        if (IsInit)
        {
            if (Ready)
            {
                remain_time_?.Update();
            }
            UpdateMain();
        }
        else if (Ready)
        {
            Init();
        }
    }

    public virtual void Delete() { }

    public virtual void Apply(AeScrollElement ae_elm)
    {
        AeElement = ae_elm;
        ae_elm.ElementBase = this;
        ShowSelect();       // the cell may have shown another one
    }

    /// <summary>Shows in a loaded cell whether it is selected.</summary>
    protected virtual void ShowSelect() { }

    /// <summary>Shows in the cell how long it still is, down to the last second.</summary>
    protected void CountDown(int text_layer, DateTime finish)
    {
        remain_time_ ??= new GameUtil.RemainTime(finish, text => Ae[text_layer].String = text);
        remain_time_.Tell();
    }

    /// <summary>After the list has drawn its cells.</summary>
    public virtual void DispEnd() { }

    public virtual void Reset() { }
}
