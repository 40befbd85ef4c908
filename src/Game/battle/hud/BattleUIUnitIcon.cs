using QxUtil;
using static AeId.BattleUnitIcon;

/// <summary>An ally in the row at the bottom: how it fares, and whether a tap lets its special move loose.</summary>
public sealed class BattleUIUnitIcon
{
    private static readonly Qx.ColorEx HP_COLOR = new(85, 255, 85, 255);
    private static readonly Qx.ColorEx SP_COLOR = new(0, 255, 255, 255);

    private readonly Qx.Atlas atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Battle);
    private readonly Qx.AePlayer ae_ = Loader.AePlayer.LoadAsync(Id.Ae.BattleUnitIcon, Loader.Atlas.LoadAsync(Id.Atlas.Battle));
    private readonly BattleEfficacyIcon icons_;
    private AeLayerGauge hp_gauge_ = null!;
    private AeLayerGauge sp_gauge_ = null!;
    private BattleEfficacyIcon.Pages pages_;
    private ANIM anim_ = ANIM.LOOP;
    private int before_hp_;
    private bool is_ready_;     // its special move, when last seen

    public BattleUIUnitIcon(BattleEfficacyIcon icons)
    {
        icons_ = icons;
        ae_.UnscaleTime = true;
    }

    private enum ANIM
    {
        NONE,
        IN,         // takes a place in the row
        OUT,
        SP,         // its special move is ready
        SP_IN,
        SP_DAMAGE,
        DAMAGE,
        LOOP,
    }

    public BattleUnit? Unit { get; private set; }

    public bool Tap => ae_[CharaIcon].Tap;

    public static int ElementOf(BattleUnit unit) => unit.TimeType switch
    {
        Id.TIME.EVENING => AtlasId.Battle.UnitElmtTwilt,
        Id.TIME.NIGHT => AtlasId.Battle.UnitElmtNight,
        _ => AtlasId.Battle.UnitElmtDay,
    };

    public void Init(Qx.AeLayer place, BattleUnit? unit)
    {
        place.AePlayer = ae_;
        (hp_gauge_, sp_gauge_) = (new AeLayerGauge(ae_[HpBarGauge]) { Color = HP_COLOR }, new AeLayerGauge(ae_[SpBarGauge]) { Color = SP_COLOR });
        (ae_[HpBarGauge], ae_[SpBarGauge]) = (hp_gauge_, sp_gauge_);
        ae_[Icon].Visible = false;
        Play(ANIM.LOOP, Loop);
        InitChara(unit);
    }

    public void Update()
    {
        if (Unit is not { } unit)
        {
            return;
        }
        var is_hit = unit.NowHp < before_hp_ && !unit.IsDead;
        before_hp_ = unit.NowHp;
        hp_gauge_.Rate = (float)unit.NowHp / unit.MaxHp;
        sp_gauge_.Rate = (float)unit.NowSp / BattleUnit.MAX_SP;
        ae_[DownEffect].Visible = unit.IsDead;
        icons_.Show(unit, visible: true, ae_, BufIcon1, ref pages_);
        var is_ready = unit is { IsEnableSpecial: true, IsDead: false };
        ae_[Icon].Visible = is_ready;
        switch (anim_)
        {
            case ANIM.LOOP when is_ready:
                Sound.Se.Play(Id.Se.SE_027_SpecialGo);
                Play(ANIM.SP_IN, AeId.BattleUnitIcon.In);
                break;
            case ANIM.SP or ANIM.SP_IN or ANIM.SP_DAMAGE when unit.IsDead || unit.NowSp < BattleUnit.MAX_SP:
                Play(ANIM.LOOP, Loop);
                break;
            case ANIM.SP or ANIM.SP_IN or ANIM.SP_DAMAGE when is_ready != is_ready_:     // it had to wait, as for the next wave: nothing new
                Play(ANIM.SP, is_ready ? Special : Loop);
                break;
            case ANIM.LOOP when is_hit:
                Play(ANIM.DAMAGE, Damage);
                break;
            case ANIM.SP when is_hit:
                Play(ANIM.SP_DAMAGE, is_ready ? SpDamage : Damage);
                break;
            case ANIM.DAMAGE or ANIM.IN when ae_.EndFrame:
                Play(ANIM.LOOP, Loop);
                break;
            case ANIM.SP_IN or ANIM.SP_DAMAGE when ae_.EndFrame:
                Play(ANIM.SP, is_ready ? Special : Loop);
                break;
        }
        is_ready_ = is_ready;
    }

    /// <summary>The reserve takes this place, once it is free.</summary>
    public void Change(BattleUnit unit, Action on_out)
    {
        Play(ANIM.OUT, ChangeOut);
        ae_.Play(ChangeOut, () =>
        {
            on_out();
            InitChara(unit);
            Play(ANIM.IN, ChangeIn);
        });
    }

    /// <summary>Its special move is wanted now: whoever is ready leaps.</summary>
    public void Call()
    {
        if (is_ready_ && anim_ is ANIM.SP or ANIM.SP_DAMAGE)
        {
            Play(ANIM.SP_IN, AeId.BattleUnitIcon.In);
        }
    }

    /// <summary>Once more over what was drawn since.</summary>
    public void ReDisp() => ae_.Redisp();

    public void Delete() => ae_.Delete();

    private void InitChara(BattleUnit? unit)
    {
        Unit = unit;
        ae_.Visible = unit != null;
        if (unit is not BattleUnitCard card)
        {
            return;
        }
        before_hp_ = unit.NowHp;
        ae_[SpBarFrame].Visible = sp_gauge_.Visible = unit.ProcMgr.Action.Special.Enable;
        ae_[CharaFrame].Texture = atlas_[MasterData.Card[card.CardId].Rarity switch
        {
            CardRarity.SSR => AtlasId.Battle.CharaFrame_0009,
            CardRarity.SR => AtlasId.Battle.CharaFrame_0004,
            _ => AtlasId.Battle.CharaFrame_0003,
        }];
        ae_[UnitElement].Texture = atlas_[ElementOf(unit)];
        IconUtil.IconTaskSet(ae_[CharaIcon], Loader.Atlas.LoadAsync(unit.IdIcon), false);
    }

    private void Play(ANIM anim, int marker)
    {
        anim_ = anim;
        ae_.Play(marker, -1);
        ae_.Loop = anim is ANIM.LOOP or ANIM.SP;
    }
}
