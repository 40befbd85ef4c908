using System.Globalization;
using QxUtil;
using static AtlasId.CardInfo;
using Base = AeId.DitaliInfoBase;
using Preview = AeId.DitailInfoRelease;
using Profile = AeId.DitalInfoProfile;
using Row = AeId.DitaiInfoPara;
using Sheet = AeId.CardlInfoBase;

/// <summary>
/// All about one card: its picture, whose it is at full size, and a page of values, skills or words about the person. Screens and dialogs hold it in their
/// frame, which has three buttons for the pages.
/// </summary>
public sealed class CardInfoPanel : IPart
{
    /// <summary>Over a screen and under the windows.</summary>
    public const float OVER_SCREEN = 50;

    /// <summary>Over a dialog of the layer TOP.</summary>
    public const float OVER_DIALOG = 70;

    public static readonly int[] FRAME = [CardFrame_0003, CardFrame_0004, CardFrame_0009];       // by CardRarity
    public static readonly int[] CARD_ELEMENT = [UnitElmDay, UnitElmTwilt, UnitElmNight];        // by time of day
    public static readonly int[] CARD_POSITION = [UnitPosiForw, UnitPosiMidd, UnitPosiBack];     // by ePosition

    private static readonly int[] STAR = [Sheet.Star1, Sheet.Star2, Sheet.Star3, Sheet.Star4, Sheet.Star5];
    private static readonly (int Plain, int Active)[] TABS = [(BtnBaseInfo, BtnBaseInfoAct), (BtnParameter, BtnParameterAct), (BtnProfile, BtnProfileAct)];     // as their buttons follow each other
    private static readonly Mode[] TAB_MODE = [Mode.Info, Mode.Parameter, Mode.Profile];

    private readonly bool is_preview_;
    private readonly float depth_;
    private readonly Qx.Atlas atlas_;
    private readonly Qx.AePlayer ae_info_base_;
    private readonly Qx.AePlayer ae_base_;
    private readonly Qx.AePlayer ae_profile_;
    private readonly SkillPlate[] plates_ = [new(), new(), new(), new(), new()];        // as many as a card has skills
    private readonly Qx.AePlayer[] ae_param_;
    private readonly AeScrollArea detail_area_;
    private readonly AeLayerKiraCard picture_ = new();
    private readonly ReplaceableObject r_spine_ = new();
    private readonly CardFoil foil_ = new();
    private Qx.AePlayer? frame_;
    private int first_tab_;
    private Engine.Camera? camera_;
    private Id.Atlas last_status_atlas_id_ = (Id.Atlas)(-1);
    private bool is_coming_;
    private CardData card_ = null!;     // Show sets it

    /// <param name="list">Shows the pages; of the screen or dialog.</param>
    /// <param name="depth">Where the figure stands: over a screen or over a dialog.</param>
    /// <param name="is_preview">The card is not the player's: it is shown as it would be fully grown, and a note says so.</param>
    public CardInfoPanel(AeScrollArea list, float depth, bool is_preview = false)
    {
        (detail_area_, depth_, is_preview_) = (list, depth, is_preview);
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.CardInfo);
        Qx.Atlas[] atlases = [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)];
        ae_info_base_ = Loader.AePlayer.LoadAsync(Id.Ae.CardlInfoBase, atlases);
        ae_base_ = Loader.AePlayer.LoadAsync(is_preview ? Id.Ae.DitailInfoRelease : Id.Ae.DitaliInfoBase, atlases);
        ae_profile_ = Loader.AePlayer.LoadAsync(Id.Ae.DitalInfoProfile, atlases);
        ae_param_ = Load((int)CardStatus.Max - 1, Id.Ae.DitaiInfoPara, atlases);
    }

    public enum Mode
    {
        Info,
        Profile,
        Parameter,
    }

    /// <summary>The page that is shown; the next card opens with it too.</summary>
    public Mode Page { get; set; }

    public bool Ready
        => Qx.Loadable.AllReady(atlas_, ae_info_base_, ae_base_, ae_profile_)
            && Array.TrueForAll(plates_, static plate => plate.Ready) && Qx.Loadable.AllReady(ae_param_);

    /// <summary>The way to the person's stories is offered.</summary>
    public bool HasStories { get; init; } = true;

    /// <summary>The combat power is written with commas.</summary>
    public bool HasCommas { get; init; } = true;

    /// <summary>The page that is shown begins again from its top when its button is tapped.</summary>
    public bool BeginsAnew { get; init; }

    public bool LoupeTap => ae_info_base_[Sheet.LoupeButton].Tap;

    public bool StoryTap => IsOnProfile(Profile.StoryButton);

    /// <summary>Once, when all is loaded.</summary>
    /// <param name="frame">The animation that holds the panel.</param>
    /// <param name="place">Where it holds it.</param>
    /// <param name="first_tab">The button of the values; those of the parameters and of the profile follow it.</param>
    public void Init(Qx.AePlayer frame, int place, int first_tab)
    {
        (frame_, first_tab_) = (frame, first_tab);
        frame.UpdatePos();
        frame[place].AePlayer = ae_info_base_;
        ae_info_base_.X = frame[place].X + frame[place].W / 2;
        ae_info_base_.Y = frame[place].Y + frame[place].H / 2;
        ae_info_base_[Sheet.Card] = picture_;
        ae_info_base_[Sheet.Lock].Visible = false;
        ae_profile_[Profile.StoryButton].Visible = HasStories && !is_preview_;
        detail_area_.Init(ae_info_base_, Sheet.InfoArea, Sheet.ScrollBarArea);
    }

    /// <summary>Fills everything. The figure and the page appear with <see cref="Appear"/>.</summary>
    public void Show(CardData card)
    {
        card_ = card;
        camera_ ??= SpineCamera.Create(Qx.Layer.MAIN2_SPINE, depth_);
        if (!ae_info_base_.Active)
        {
            ae_info_base_.Play("Person", null);
        }
        ShowPicture();
        ShowValues();
        r_spine_.ClearSpine(true);
        r_spine_.LoadChara<SpineObject>(card.Md.battle_spine);
        is_coming_ = true;
        ShowPage();
    }

    /// <summary>Once a frame before the panel is asked for taps.</summary>
    /// <returns>The figure has come.</returns>
    public bool Appear()
    {
        var place = ae_info_base_[Sheet.Spine];
        if (is_coming_ && r_spine_.Idle)
        {
            StandBehind();
            r_spine_.Stand(place.X, place.Y, ae_info_base_.Scale.X);
            r_spine_.FadeIn(ReplaceableObject.FADE_TIME);
            is_coming_ = false;
            ShowPage();
        }
        r_spine_.KeepNear(place.X);
        return !is_coming_;
    }

    /// <summary>Taps that the panel answers itself: another page, the voice, the figure.</summary>
    public bool Step()
    {
        for (var i = 0; i < TABS.Length; i++)
        {
            if (frame_![first_tab_ + i].Tap)
            {
                Sound.Se.Play(Id.Se.SE_004_Tap);
                Turn(TAB_MODE[i]);
                return true;
            }
        }
        if (IsOnProfile(Profile.VoiceButton))
        {
            SoundUtil.VoicePlay(card_.CardId, OutGameVoice.Home);
            return true;
        }
        if (ae_info_base_[Sheet.SpineSize].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            r_spine_.Strike();
            return true;
        }
        return false;
    }

    /// <summary>The picture alone, as large as the screen.</summary>
    public void OpenViewer()
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        _ = new DialogCardViewer(card_.CardId, is_preview_ ? 1 : card_.Rank, null, Qx.Layer.CARD);
    }

    public void OpenStories()
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        UserData.Novel.ChapterId = MasterData.NovelChapters.GetCardChapter(card_.CardId);
        Qx.SceneManager.BaseScene.ChangeSubScene((int)Home.SubScene.StoryChara, -1);
    }

    /// <summary>The figure goes: the frame begins to leave, or a window comes before it.</summary>
    public void Hide() => r_spine_.FadeOut(ReplaceableObject.FADE_TIME);

    /// <summary>The figure that was hidden is there again.</summary>
    public void ComeBack()
    {
        r_spine_.Visible = true;
        r_spine_.FadeIn(ReplaceableObject.FADE_TIME);
    }

    /// <summary>The frame has left.</summary>
    public void Stop()
    {
        ae_info_base_.Stop();
        IconUtil.IconTaskCancel(picture_);
        r_spine_.ClearSpine(false);
        camera_?.Node.Destroy();
        camera_ = null;
    }

    public void Delete()
    {
        Stop();
        foil_.Delete();
        picture_.Delete();
        ForgetPicture();
        if (detail_area_.Node.Alive)
        {
            detail_area_.Clear();
        }
        ae_info_base_.Delete();
        ae_base_.Delete();
        ae_profile_.Delete();
        plates_.SafeDelete();
        ae_param_.SafeDelete();
    }

    private static Qx.AePlayer[] Load(int count, Id.Ae id, params Qx.Atlas[] atlases)
    {
        var players = new Qx.AePlayer[count];
        for (var i = 0; i < count; i++)
        {
            players[i] = Loader.AePlayer.LoadAsync(id, atlases);
        }
        return players;
    }

    /// <summary>The figure is drawn last and yet stands behind the picture, the plate and the paper.</summary>
    private void StandBehind()
    {
        var (view, picture) = (ae_info_base_[Sheet.SpineSize], ae_info_base_[Sheet.Frame]);
        float edge = picture.X + picture.W, top = picture.Y + picture.H, wall = view.X + view.W;
        camera_!.Openings = [new(Bottom: top, Right: wall), new(edge, view.Y, wall, top)];
    }

    private bool IsOnProfile(int button) => Page == Mode.Profile && detail_area_.FindTap(button) != null;

    private void ForgetPicture()
    {
        if (last_status_atlas_id_ >= 0)
        {
            Loader.Atlas.Clear(last_status_atlas_id_);
        }
    }

    private void ShowPicture()
    {
        if (last_status_atlas_id_ != card_.Md.card)
        {
            ForgetPicture();
        }
        last_status_atlas_id_ = card_.Md.card;
        IconUtil.IconTaskSet(picture_, Loader.Atlas.LoadAsync(last_status_atlas_id_), false);
        foil_.Set(picture_, is_preview_ ? 1 : card_.Rank, card_.Md.kira_card);
        ae_info_base_[Sheet.Element].Texture = atlas_[CARD_ELEMENT[(int)card_.Md.time - 1]];
        ae_info_base_[Sheet.Position].Texture = atlas_[CARD_POSITION[(int)card_.Postion]];
        ae_info_base_[Sheet.Frame].Texture = atlas_[FRAME[(int)card_.Md.Rarity]];
        ae_info_base_[Sheet.TextName].String = card_.Md.name;
        IconUtil.ShowStars(ae_info_base_, STAR, card_.Rank);
    }

    private void ShowValues()
    {
        var treasure = MasterData.TreasureHuntType[(int)card_.Md.treasure].name;
        var power = HasCommas ? card_.CombatPower.ToComma() : card_.CombatPower.ToString(CultureInfo.InvariantCulture);
        if (is_preview_)
        {
            ae_base_[Preview.TextNote].String = MasterData.TextSystem[Id.SYSTEM_TEXT.CARD_UNLOCK_MAX_NOTICE];
            Write(Preview.TextTreasure, Preview.TextTrust, Preview.TextTrain, Preview.TextLv, Preview.TextPower);
        }
        else
        {
            Write(Base.TextTreasure, Base.TextTrust, Base.TextTrain, Base.TextLv, Base.TextPower);
        }
        ae_profile_[Profile.CdIndexProfile].Texture = atlas_[card_.CharaMd.birth_type == Id.BIRTH_TYPE.NORMAL ? CdIndexProfile : CdIndexProfile2];
        ae_profile_[Profile.TextBarthday].String = card_.CharaMd.birth;
        ae_profile_[Profile.TextCv].String = card_.CharaMd.cv;

        void Write(int treasure_text, int trust, int train, int lv, int power_text)
        {
            ae_base_[treasure_text].String = treasure;
            ae_base_[trust].Number = card_.TrustLv;
            ae_base_[train].String = card_.DispDicipline;
            ae_base_[lv].Number = card_.Lv;
            ae_base_[power_text].String = power;
        }
    }

    private void Turn(Mode page)
    {
        if (page != Page || BeginsAnew)
        {
            Page = page;
            ShowPage();
        }
    }

    private void ShowPage()
    {
        for (var i = 0; i < TABS.Length; i++)
        {
            frame_![first_tab_ + i].Texture = atlas_[TAB_MODE[i] == Page ? TABS[i].Active : TABS[i].Plain];
        }
        detail_area_.Clear();
        if (is_coming_)
        {
            return;     // the page appears with the figure
        }
        switch (Page)
        {
            case Mode.Info:
                Add(ae_base_, ae_base_[Base.ListSize]);
                AddSkills();
                break;
            case Mode.Profile:
                Add(ae_profile_, ae_profile_[Profile.ListSize]);
                break;
            case Mode.Parameter:
                AddParameters();
                break;
        }
        detail_area_.ResetScrollPosition();
    }

    private void AddSkills()
    {
        var next = 0;
        for (var slot = 1; slot <= CardData.SKILL_MAX; slot++)
        {
            if (card_.GetSkill(slot) is { } skill)
            {
                var plate = plates_[next];
                plate.Show(skill.SkillMd, skill.Lv);
                plate.Ae[AeId.DialogDitail4.Sheet].Visible = false;     // all pages share one paper
                Add(plate.Ae, ae_info_base_[skill.Md.IsBig(skill.Lv) ? Sheet.Ditail5Size : Sheet.Ditail4Size]);
                next++;
            }
        }
    }

    /// <summary>Those that the card has.</summary>
    private void AddParameters()
    {
        var next = 0;
        for (var status = CardStatus.Hp; status < CardStatus.Max; status++)
        {
            if (card_.GetStatusText(status) is { Length: > 0 } text)
            {
                var row = ae_param_[next++];
                row[Row.TextIndex].String = GameUtil.GetStatusName(status);
                row[Row.TextNum].String = text;
                Add(row, ae_info_base_[Sheet.ParameterSize]);
            }
        }
    }

    private void Add(Qx.AePlayer ae, Qx.AeLayer size)
    {
        if (!ae.Active)
        {
            ae.Play();
        }
        ae.UpdatePos();
        detail_area_.Add(ae, size.W, size.H);
    }
}
