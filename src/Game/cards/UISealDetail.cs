using QxUtil;
using static AtlasId.CardInfo;
using Frame = AeId.SealInfo;
using Values = AeId.DitaliInfoSeal;
using Sheet = AeId.CardlInfoBase;

/// <summary>All about one of the player's seals, beside a strip of icons that leads to the others.</summary>
public sealed class UISealDetail : UITitled
{
    private static readonly int[] STAR = [Sheet.Star1, Sheet.Star2, Sheet.Star3, Sheet.Star4, Sheet.Star5];

    private Qx.AePlayer ae_info_base_ = null!;
    private Qx.AePlayer ae_param_ = null!;
    private SkillPlate plate_ = null!;
    private AeScrollArea detail_area_ = null!;
    private IconStrip strip_ = null!;
    private Id.Atlas last_atlas_id_ = (Id.Atlas)(-1);

    /// <summary>The seals through which the seal screens page.</summary>
    public static List<SealData> SealList
    {
        get => UserData.Seal.SealDetailList;
        set => UserData.Seal.SealDetailList = value;
    }

    /// <summary>The one that they show.</summary>
    public static SealData? SelectSeal
    {
        get => UserData.Seal.SelectSeal;
        set => UserData.Seal.SelectSeal = value;
    }

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.CardInfo);
        ae_ = Part(Id.Ae.SealInfo);
        ae_title_ = TitlePart(Id.Ae.SealInfoTitle, AeId.SealInfoTitle.BackButton);
        ae_info_base_ = Part(Id.Ae.CardlInfoBase);
        ae_param_ = Part(Id.Ae.DitaliInfoSeal);
        plate_ = Own(new SkillPlate());
        detail_area_ = List<AeScrollArea>("SealDetailArea");
        strip_ = new IconStrip(List<AeScrollView>("SealDetailIconList"), begins_anew: true);
    }

    public override void Delete()
    {
        base.Delete();
        ForgetPicture();
    }

    public override void Init()
    {
        IconUtil.Hide(ae_, Frame.InfoButton, Frame.ParaButton);
        strip_.Init(ae_, Frame.CharaScrollArea, Frame.CharaSize, Frame.ArrowU, Frame.ArrowB);
        var place = ae_[Frame.InfoArea];
        place.AePlayer = ae_info_base_;
        ae_info_base_.X = place.X + place.W / 2;
        ae_info_base_.Y = place.Y + place.H / 2;
        IconUtil.Hide(ae_info_base_, Sheet.Element, Sheet.Position);
        ae_info_base_[Sheet.Frame].Texture = atlas_[CardFrame_0003];
        ae_info_base_.Play("Seal", null);
        detail_area_.Init(ae_info_base_, Sheet.InfoArea, Sheet.ScrollBarArea);
    }

    public override void DispIn()
    {
        base.DispIn();
        strip_.Fill(SealList.Select(static seal => new SealIconElement(seal)), Math.Max(0, SealList.IndexOf(SelectSeal!)));
        Setup();
    }

    public override void DispStop()
    {
        base.DispStop();
        IconUtil.IconTaskCancel(ae_info_base_[Sheet.Card]);
    }

    protected override void UpdateUI()
    {
        if (ae_[Frame.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (ae_info_base_[Sheet.Lock].Tap)
        {
            ToggleLock(SelectSeal!);
        }
        else if (ae_info_base_[Sheet.LoupeButton].Tap)
        {
            _ = new DialogSealViewer(SelectSeal!.SealId, null);
        }
        else if (ae_[Frame.ReinforceButton].Tap)
        {
            Go(Home.SubScene.SealStrength);
        }
        else if (strip_.Step())
        {
            SelectSeal = SealList[strip_.Selected];
            Setup();
        }
    }

    private void ToggleLock(SealData seal)
    {
        seal.Lock = !seal.Lock;
        CallApi.ApiSealFavorite(seal.UID, seal.Lock, ShowLock, () =>
        {
            seal.Lock = !seal.Lock;     // the server has not taken it
            ShowLock();
        });
    }

    private void ShowLock() => ae_info_base_[Sheet.Lock].Texture = atlas_[SelectSeal!.Lock ? LockOn : LockOff];

    private void Setup()
    {
        var seal = SelectSeal!;
        seal.UpdateStrengthBadge();
        ae_[Frame.Badge].Visible = seal.StrengthEnable;
        ShowPicture((Id.Atlas)seal.Md.icon_status);
        ae_info_base_[Sheet.TextName].String = seal.Md.name;
        IconUtil.ShowStars(ae_info_base_, STAR, seal.Rank);
        ShowLock();

        detail_area_.Clear();
        ShowValues(seal);
        if (seal.SealSkill is { } skill)
        {
            plate_.Show(skill.SkillMd, skill.Lv, is_seal: true);
            plate_.Ae[AeId.DialogDitail4.Sheet].Visible = false;        // it lies on the page of the values
            Add(plate_.Ae, ae_info_base_[skill.Md.IsBig(skill.Lv) ? Sheet.Ditail5Size : Sheet.Ditail4Size]);
        }
        detail_area_.ResetScrollPosition();
    }

    private void ShowPicture(Id.Atlas picture)
    {
        if (picture != last_atlas_id_)
        {
            ForgetPicture();
            last_atlas_id_ = picture;
        }
        IconUtil.IconTaskSet(ae_info_base_[Sheet.Card], Loader.Atlas.LoadAsync(picture), false);
    }

    private void ForgetPicture()
    {
        if (last_atlas_id_ >= 0)
        {
            Loader.Atlas.Clear(last_atlas_id_);
        }
        last_atlas_id_ = (Id.Atlas)(-1);
    }

    private void ShowValues(SealData seal)
    {
        Write(Values.TextLv, seal.Lv);
        Write(Values.TextHp, seal.DispSubHp);
        Write(Values.TextPowerNormal, seal.DispSubAtk);
        Write(Values.TextPowerSkill, seal.DispSubSkillAtk);
        Write(Values.TextGuardNormal, seal.DispSubDef);
        Write(Values.TextGuardSkill, seal.DispSubSkillDef);
        Write(Values.TextResistBlow, seal.DispSubResistHit);
        Write(Values.TextResistSlash, seal.DispSubResistSlash);
        Write(Values.TextResistPoke, seal.DispSubResistThrust);
        Write(Values.TextResistSpecial, seal.DispSubResistSpecial);
        ae_param_.Play();
        Add(ae_param_, ae_param_[Values.ListSize]);

        void Write(int text, int value) => ae_param_[text].String = value.ToComma();
    }

    private void Add(Qx.AePlayer ae, Qx.AeLayer size)
    {
        ae.UpdatePos();
        detail_area_.Add(ae, size.W, size.H);
    }
}
