using static AeId.BattleUICenter;

/// <summary>The allies in a row; while a special move is acted, its name instead.</summary>
public sealed class BattleUIChildCenter : BattleUIChild
{
    private static readonly int[] PLACES = [UnitIcon1, UnitIcon2, UnitIcon3, UnitIcon4, UnitIcon5];

    private readonly BattleUIUnitIcon[] icons_;
    private readonly Qx.AePlayer ae_support_ = Load(Id.Ae.BattleSupportIcon, unscaled: true);
    private readonly Qx.Atlas atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Battle);
    private bool active_sp_ = true;

    public BattleUIChildCenter(Battle battle, BattleEfficacyIcon icons)
        : base(battle)
    {
        Ae = Load(Id.Ae.BattleUICenter);
        icons_ = [.. PLACES.Select(_ => new BattleUIUnitIcon(icons))];
        Rules.Events.SubJoined += OnSubJoin;
    }

    public override void Init()
    {
        PlayTo(Ae);
        var (allies, sub) = (Rules.UnitMgr.Allies, Rules.UnitMgr.Sub);
        for (var i = 0; i < icons_.Length; i++)
        {
            icons_[i].Init(Ae[PLACES[i]], i < allies.Count ? allies[i] : null);
        }
        Ae[SupportIcon].AePlayer = ae_support_;
        ae_support_.Play(AeId.BattleSupportIcon.Loop, -1);
        ae_support_.Visible = sub != null;
        if (sub != null)
        {
            IconUtil.IconTaskSet(ae_support_[AeId.BattleSupportIcon.CharaIcon], Loader.Atlas.LoadAsync(sub.IdIcon), false);
            ae_support_[AeId.BattleSupportIcon.UnitElement].Texture = atlas_[BattleUIUnitIcon.ElementOf(sub)];
        }
        ShowName(false);
    }

    public override void Update()
    {
        foreach (var icon in icons_)
        {
            icon.Update();
            if (Active && !active_sp_ && icon.Unit != null && icon.Tap)
            {
                Rules.TapSpecial(IndexOf(icon.Unit));
            }
        }
        if (active_sp_ != Rules.Special.DirectingAct)
        {
            ShowName(!active_sp_);
        }
    }

    /// <summary>Those whose special move is ready leap.</summary>
    public void Call() => Array.ForEach(icons_, static icon => icon.Call());

    /// <summary>The first ally once more, over a darkened screen.</summary>
    public void Redisp() => icons_[0].ReDisp();

    public override void Delete()
    {
        Rules.Events.SubJoined -= OnSubJoin;
        base.Delete();
        ae_support_.Delete();
        Array.ForEach(icons_, static icon => icon.Delete());
    }

    private void OnSubJoin(int idx) => icons_[idx].Change(Rules.UnitMgr.Sub!, () => PlayTo(ae_support_, AeId.BattleSupportIcon.ChangeOut));

    private void ShowName(bool visible)
    {
        active_sp_ = visible;
        Ae[SpNameFrameL].Visible = Ae[SpNameFrameR].Visible = Ae[TextSpName].Visible = visible;
        Ae[SupportIcon].Visible = !visible;
        foreach (var place in PLACES)
        {
            Ae[place].Visible = !visible;
        }
        Ae[TextSpName].String = Rules.Special.Name;
    }

    private int IndexOf(BattleUnit unit)
    {
        var allies = Rules.UnitMgr.Allies;
        var index = 0;
        while (allies[index] != unit)
        {
            index++;
        }
        return index;
    }
}
