using static AtlasId.CardInfo;
using Cell = AeId.ReinforceItemCellSkill;
using Icon = AeId.IconSkill096;

/// <summary>One of the skills among which the player chooses on a growth page.</summary>
public sealed class SkillCell : IPart
{
    private static readonly int[] SKILL_PLATE = [SkillAS, SkillLS, SkillPS];        // by Id.CARD_SKILL_TYPE - 1

    private readonly Qx.Atlas atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.CardInfo);
    private readonly Qx.Atlas atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
    private readonly Qx.AePlayer ae_;
    private readonly Qx.AePlayer ae_icon_;

    public SkillCell()
    {
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.ReinforceItemCellSkill, atlas_);
        ae_icon_ = Loader.AePlayer.LoadAsync(Id.Ae.IconSkill096, atlas_icon_);
    }

    public bool Ready => Qx.Loadable.AllReady(atlas_, atlas_icon_, ae_, ae_icon_);

    public bool Tap => ae_[Cell.Item].Tap;

    /// <summary>Once, when everything is loaded.</summary>
    public void Init(Qx.AePlayer ae, int layer)
    {
        ae[layer].AePlayer = ae_;
        ae_[Cell.Item].AePlayer = ae_icon_;
        ae_icon_.Play();
    }

    public void Hide() => ae_.Stop();

    /// <param name="row">One of the card's skills.</param>
    /// <param name="skill">The same as far as the card has learned it.</param>
    /// <param name="is_selected">The page shows it.</param>
    public void Show(MasterCardSkill.Items row, CardSkillData? skill, bool is_selected)
    {
        IconUtil.SetSkillIcon(ae_icon_, atlas_icon_, row.SkillMd, skill?.Lv ?? -1);
        ae_icon_[Icon.Cursor].Visible = is_selected;
        ae_[Cell.Chosen].Visible = is_selected;
        ae_icon_[Icon.Unselectable].Visible = skill is not { IsStrength: true };
        ae_icon_[Icon.Unselectable].Texture = atlas_icon_[skill is { IsLvMax: true } ? AtlasId.Icon.CursorList : AtlasId.Icon.Black];       // what is mastered keeps its colours
        ae_[Cell.Lock].Visible = skill == null;
        ae_[Cell.PlateSub].Visible = row.is_sub == 1;
        ae_[Cell.PlateSkill].Texture = atlas_[SKILL_PLATE[(int)row.skill_type - 1]];
        ae_[Cell.TextMemo].String = skill switch
        {
            null => GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_SKILL_ICON_DISCIPLINE, row.dicipline),
            { IsLvMax: true } => MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_SKILL_ICON_LV_MAX],
            _ => "",
        };
        ae_.Play();
    }

    /// <summary>The one skill of a seal: there is nothing to choose.</summary>
    public void Show(MasterSealSkill.Items row, int lv)
    {
        IconUtil.SetSkillIcon(ae_icon_, atlas_icon_, row.SkillMd, lv);
        IconUtil.Hide(ae_, Cell.Chosen, Cell.Lock, Cell.PlateSub);
        ae_[Cell.PlateSkill].Texture = atlas_[SkillPS];
        ae_[Cell.TextMemo].String = "";
        ae_.Play();
    }

    public void Delete()
    {
        ae_.Delete();
        ae_icon_.Delete();
    }
}
