using Network;
using Prompt = AeId.LoginBonusNext;

/// <summary>One login bonus on its board: a painting, the days, and what is given today. The server has given it already; here the player sees it happen.</summary>
public abstract class DialogLoginBonusBase(ApiLogin.ResultLoginBonusData data, Action on_end) : UIBaseInOut
{
    private const float STAR_SECONDS = 0.5f;        // from the start of the section in which today is pressed

    private readonly List<Qx.AePlayer> back_ = [];
    private Qx.Atlas? atlas_bg_;
    private Qx.Atlas? atlas_logo_;
    private Qx.AePlayer ae_next_ = null!;
    private float star_seconds_;
    private Step step_;

    private enum Step
    {
        Get,        // today's reward arrives
        Wait,       // for the player
        End,
    }

    protected MasterLoginBonus.Items Md { get; } = MasterData.LoginBonus[data.login_bonus_id];

    /// <summary>The rows of the days, the first one first.</summary>
    protected MasterLoginBonusDays.Items[] Items { get; } =
        [.. MasterData.LoginBonusDays.Values.Where(row => row.login_bonus_id == data.login_bonus_id).OrderBy(static row => row.day)];

    protected Qx.Atlas AtlasIcon { get; private set; } = null!;

    protected MasterLoginBonusDays.Items Today => Items[(data.day - 1) % Items.Length];

    /// <summary>What it gives today.</summary>
    private Api.CommonRewardItemResultData[] Rewards =>
    [
        .. new Api.CommonRewardItemResultData[]
        {
            new() { type = Today.item1_type_id, iid = Today.item1_id, qty = Today.item1_quantity },
            new() { type = Today.item2_type_id, iid = Today.item2_id, qty = Today.item2_quantity },
        }.Where(static reward => reward.type >= 0),
    ];

    /// <summary>It is new: otherwise the board shows what was given before.</summary>
    protected static bool IsNew => UserData.LoginBonus.On;

    protected abstract Id.Ae AeIdMain { get; }

    protected abstract Id.Ae AeIdBg { get; }

    protected abstract Id.Ae AeIdLogo { get; }

    /// <summary>When it ends, for those that end.</summary>
    protected virtual string TermText => "";

    protected LoginBonusPage Page(int cells) => new(data.day, Items.Length, cells);

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.LoginBonus);
        AtlasIcon = Borrow(Id.Atlas.Icon);
        ae_ = Part(AeIdMain);
        ae_next_ = Part(Id.Ae.LoginBonusNext);
        back_.Add(Part(AeIdBg));
        back_.Add(Part(AeIdLogo));
        atlas_bg_ = Md.bg_atlas >= 0 ? Borrow(Md.Bg) : null;
        atlas_logo_ = Md.logo_atlas >= 0 ? Borrow(Md.Logo) : null;
    }

    public override void Delete()
    {
        base.Delete();
        back_.Clear();
        if (atlas_bg_ != null)
        {
            Loader.Atlas.Clear(Md.Bg);
        }
        if (atlas_logo_ != null)
        {
            Loader.Atlas.Clear(Md.Logo);
        }
        (atlas_bg_, atlas_logo_) = (null, null);
    }

    public override void DispIn()
    {
        base.DispIn();
        back_[0][0].Texture = atlas_bg_?[0];
        back_[1][0].Texture = atlas_logo_?[0];
        back_[0].Play();
        back_[1].Play("In", "Loop");
        if (back_[1].CheckLayerName("TextLine"))
        {
            back_[1]["TextLine"].String = Today.chara_text;
            back_[1]["TextDay"].String = GameUtil.Text(Id.SYSTEM_TEXT.LOGIN_DAY, data.day);
        }
        ae_next_[Prompt.TextNote].String = MasterData.TextSystem[Id.SYSTEM_TEXT.LOGINBONUS_PRESENT_SEND];
        ae_next_[Prompt.TextTime].String = TermText;
        ae_next_.Play(TermText.Length > 0 ? "InEvent" : "InNormal", TermText.Length > 0 ? "Event" : "Normal");
        PlayCharaVoice();
    }

    public override void DispLoop()
    {
        step_ = IsNew ? Step.Get : Step.Wait;
        if (IsNew)
        {
            BeginGet();
        }
        else
        {
            Rest();
        }
    }

    public override void DispOut()
    {
        base.DispOut();
        PlayOut(back_[1]);
        ae_next_.Play(TermText.Length > 0 ? "OutEvent" : "OutNormal", null);
        ae_next_.LoopCount = 1;
    }

    public override void Disp()
    {
        if (!Ready)
        {
            return;
        }
        using (Qx.Graphic.On(Qx.Layer.BACK))        // figures stand between the painting and the board
        {
            foreach (var ae in back_)
            {
                ae.Disp();
            }
        }
        base.Disp();
        ae_next_.Disp();
    }

    protected override void UpdateUI()
    {
        if (step_ == Step.Get)
        {
            StepGet();
        }
        else if (step_ == Step.Wait && !TapMore() && GameUtil.DisplayTap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            step_ = Step.End;
            Close(on_end);
        }
    }

    /// <summary>Today's reward begins to arrive.</summary>
    protected virtual void BeginGet() => Press();

    /// <summary>One step of it.</summary>
    /// <returns>It has arrived.</returns>
    protected virtual bool HasArrived() => ae_.EndFrame;

    /// <summary>What else the board has to tap.</summary>
    protected abstract bool TapMore();

    /// <summary>Presses today in gold.</summary>
    protected void Press()
    {
        PlayOnce("Get");
        star_seconds_ = STAR_SECONDS;
    }

    protected void PlayOnce(string section)
    {
        ae_.Play(section, null);
        ae_.LoopCount = 1;
    }

    protected void PlayCharaVoice()
    {
        if (Today.chara_voice >= 0)
        {
            Sound.Voice.Play(Today.chara_voice);
        }
    }

    /// <summary>Nested players for rewards, which <see cref="Show"/> fills.</summary>
    protected Qx.AePlayer[] Icons(int count, Id.Ae id)
    {
        var icons = new Qx.AePlayer[count];
        for (var i = 0; i < count; i++)
        {
            icons[i] = Part(id, AtlasIcon);
        }
        return icons;
    }

    /// <summary>Its picture is there when the board opens.</summary>
    protected void BorrowIcon(int type, int id)
    {
        if (type > 0)
        {
            Borrow(IconUtil.GetIconAtlas((Id.ITEM_TYPES)type, id));
        }
    }

    protected void Show(Qx.AePlayer icon, int type, int id, int quantity)
    {
        if (type > 0)
        {
            IconUtil.SetRewardIcon(icon, AtlasIcon, type, id, quantity);
            icon.Play();
        }
        else
        {
            icon.Stop();
        }
    }

    private void StepGet()
    {
        if (star_seconds_ > 0)
        {
            star_seconds_ -= Engine.Clock.DeltaTime;
            if (star_seconds_ <= 0)
            {
                Sound.Se.Play(Id.Se.SE_011_ResultStar);
            }
        }
        if (HasArrived())
        {
            Rest();
            step_ = Step.Wait;
            _ = new DialogPresentSend(Rewards, null);
        }
    }

    private void Rest()
    {
        ae_.LoopCount = 0;      // the section before it was to be played once
        base.DispLoop();
    }
}
