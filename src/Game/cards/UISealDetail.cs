using QxUtil;
using static AtlasId.CardInfo;
using Frame = AeId.SealInfo;
using Values = AeId.DitaliInfoSeal;
using Sheet = AeId.CardlInfoBase;

/// <summary>All about one of the player's seals, beside a strip of icons that leads to the others.</summary>
public sealed class UISealDetail : UITitled
{
    private static readonly int[] STAR = [Sheet.Star1, Sheet.Star2, Sheet.Star3, Sheet.Star4, Sheet.Star5];

    private Qx.AePlayer? ae_info_base_;
    private Qx.AePlayer? ae_param_;
    private SkillPlate? plate_;
    private AeScrollArea? detail_area_;
    private IconStrip? strip_;
    private Id.Atlas last_atlas_id_ = (Id.Atlas)(-1);
    private State state_;

    private enum State
    {
        None,       // another screen comes, a window is open or the server is asked
        Start,      // icons are on their way
        Main,
    }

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

    public override bool Ready => AllReady(ae_info_base_, ae_param_) && plate_ is { Ready: true } && base.Ready;

    public override void Load()
    {
        base.Load();
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.CardInfo);
        ae_ = Part(Id.Ae.SealInfo);
        ae_title_ = Part(Id.Ae.SealInfoTitle);
        ae_info_base_ = Part(Id.Ae.CardlInfoBase);
        ae_param_ = Part(Id.Ae.DitaliInfoSeal);
        plate_ = new SkillPlate();
        detail_area_ = ScrollList.Get<AeScrollArea>("SealDetailArea", "CanvasFit");
        strip_ = new IconStrip("SealDetailIconList");
    }

    public override void Delete()
    {
        base.Delete();
        ForgetPicture();
        ae_info_base_?.Delete();
        ae_param_?.Delete();
        plate_?.Delete();
        (ae_info_base_, ae_param_, plate_, detail_area_, strip_) = (null, null, null, null, null);
    }

    public override void Init()
    {
        IconUtil.Hide(ae_, Frame.InfoButton, Frame.ParaButton);
        strip_!.Init(ae_, Frame.CharaScrollArea, Frame.CharaSize, Frame.ArrowU, Frame.ArrowB);
        var place = ae_[Frame.InfoArea];
        place.AePlayer = ae_info_base_;
        ae_info_base_!.X = place.X + place.W / 2;
        ae_info_base_.Y = place.Y + place.H / 2;
        IconUtil.Hide(ae_info_base_, Sheet.Element, Sheet.Position);
        ae_info_base_[Sheet.Frame].Texture = atlas_[CardFrame_0003];
        ae_info_base_.Play();
        detail_area_!.Init(ae_info_base_, Sheet.InfoArea, Sheet.ScrollBarArea);
        detail_area_.Visible = false;
    }

    public override void DispIn()
    {
        base.DispIn();
        strip_!.Fill(SealList.Select(static seal => new SealIconElement(seal)), Math.Max(0, SealList.IndexOf(SelectSeal!)));
        Setup();
    }

    public override void DispOut()
    {
        base.DispOut();
        strip_!.Hide();
        detail_area_!.Visible = false;
        detail_area_.Node.SetActive(false);
    }

    public override void DispStop()
    {
        base.DispStop();
        IconUtil.IconTaskCancel(ae_info_base_![Sheet.Card]);
        ae_info_base_[Sheet.Card].Texture = null;
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Start when strip_!.Ready:
                strip_.Show();
                detail_area_!.Visible = true;
                state_ = State.Main;
                break;
            case State.Main when ae_title_[AeId.SealInfoTitle.BackButton].Tap:
                state_ = State.None;
                GoBack();
                break;
            case State.Main when ae_[Frame.HelpButton].Tap:
                state_ = State.None;
                OpenHelp(GoOn);
                break;
            case State.Main when ae_info_base_![Sheet.Lock].Tap:
                state_ = State.None;
                ToggleLock(SelectSeal!);
                break;
            case State.Main when ae_info_base_[Sheet.LoupeButton].Tap:
                state_ = State.None;
                _ = new DialogSealViewer(SelectSeal!.SealId, GoOn);
                break;
            case State.Main when ae_[Frame.ReinforceButton].Tap:
                state_ = State.None;
                Go(Home.SubScene.SealStrength);
                break;
            case State.Main when strip_!.Step():
                SelectSeal = SealList[strip_.Selected];
                Setup();
                break;
        }
    }

    private void GoOn() => state_ = State.Main;

    private void ToggleLock(SealData seal)
    {
        seal.Lock = !seal.Lock;
        CallApi.ApiSealFavorite(seal.UID, seal.Lock, End, () =>
        {
            seal.Lock = !seal.Lock;     // the server has not taken it
            End();
        });

        void End()
        {
            ShowLock();
            GoOn();
        }
    }

    private void ShowLock() => ae_info_base_![Sheet.Lock].Texture = atlas_[SelectSeal!.Lock ? LockOn : LockOff];

    private void Setup()
    {
        var seal = SelectSeal!;
        seal.UpdateStrengthBadge();
        ae_[Frame.Badge].Visible = seal.StrengthEnable;
        ShowPicture((Id.Atlas)seal.Md.icon_status);
        ae_info_base_![Sheet.TextName].String = seal.Md.name;
        for (var i = 0; i < STAR.Length; i++)
        {
            ae_info_base_[STAR[i]].Visible = seal.Rank > i;
        }
        ShowLock();

        detail_area_!.Node.SetActive(true);
        detail_area_.Clear();
        ShowValues(seal);
        if (seal.SealSkill is { } skill)
        {
            plate_!.Show(skill.SkillMd, skill.Lv, is_seal: true);
            plate_.Ae[AeId.DialogDitail4.Sheet].Visible = false;        // it lies on the page of the values
            Add(plate_.Ae, ae_info_base_[skill.Md.IsBig(skill.Lv) ? Sheet.Ditail5Size : Sheet.Ditail4Size]);
        }
        detail_area_.ResetScrollPosition();
        state_ = State.Start;
    }

    private void ShowPicture(Id.Atlas picture)
    {
        if (picture != last_atlas_id_)
        {
            ForgetPicture();
            last_atlas_id_ = picture;
        }
        IconUtil.IconTaskSet(ae_info_base_![Sheet.Card], Loader.Atlas.LoadAsync(picture), true);       // no gap between two seals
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
        ae_param_!.Play();
        Add(ae_param_, ae_param_[Values.ListSize]);

        void Write(int text, int value) => ae_param_![text].String = value.ToComma();
    }

    private void Add(Qx.AePlayer ae, Qx.AeLayer size)
    {
        ae.UpdatePos();
        detail_area_!.Add(ae, size.W, size.H);
    }
}
