using System.Globalization;
using Network;
using Main = AeId.LoginBonusBarthday;

/// <summary>A day of its own: somebody has something to say, and a gift.</summary>
public sealed class DialogLoginBonusAnniversary(ApiLogin.ResultLoginBonusData data, Action on_end) : DialogLoginBonusBase(data, on_end)
{
    private const float FIGURE_X = -300;        // from the right edge
    private const float FIGURE_Y = -200;        // from the lower edge
    private const float FADE_IN = 1.2f;         // as fades count seconds: one on the clock
    private const float FADE_OUT = 0.6f;
    private const float SILENCE_SECONDS = 0.5f;

    private StandingFigures figure_ = null!;
    private Qx.AePlayer ae_reward_ = null!;

    protected override Id.Ae AeIdMain => Id.Ae.LoginBonusBarthday;

    protected override Id.Ae AeIdBg => Id.Ae.LoginBonusBarthdayBg;

    protected override Id.Ae AeIdLogo => Id.Ae.LoginBonusBarthdayLogo;

    public override void Load()
    {
        base.Load();
        ae_reward_ = Part(Id.Ae.IconItem192, AtlasIcon);
        figure_ = Own(new StandingFigures(1, FADE_IN));
        BorrowIcon(Today.item1_type_id, Today.item1_id);
    }

    public override void DispIn()
    {
        base.DispIn();
        figure_.Show(0, Today.chara_spine, static figure => figure.Stand(
            (Qx.Define.DISP_W - Qx.Graphic.OverW) / 2 + FIGURE_X, (Qx.Graphic.OverH - Qx.Define.DISP_H) / 2 + FIGURE_Y, 1, "smile_loop"));
        ae_[Main.Reward1].AePlayer = ae_reward_;
        Show(ae_reward_, Today.item1_type_id, Today.item1_id, Today.item1_quantity);
        ae_[Main.TextSpeach].String = Today.chara_text;
        ae_[Main.TextBarthday].String = MasterData.EventSchedule.Find(Md.schedule_id)?.Start.ToString(SaveLoad.IsJapanese ? "MM月dd日" : "d MMMM", CultureInfo.InvariantCulture) ?? "";
    }

    public override void DispOut()
    {
        base.DispOut();
        figure_.Leave(FADE_OUT);
        Sound.Voice.Stop(SILENCE_SECONDS);
    }

    protected override void BeginGet() => ae_.Play("Loop", null);

    /// <summary>Once everything is said, or the player has heard enough.</summary>
    protected override bool HasArrived()
    {
        if (!GameUtil.DisplayTap)
        {
            return !Sound.Voice.Playing;
        }
        Sound.Se.Play(Id.Se.SE_004_Tap);
        return true;
    }

    protected override bool TapMore()
    {
        if (ae_[Main.Reward1].LongTap)
        {
            if (Today.item1_type_id > 0)
            {
                RewardPop.Open((Id.ITEM_TYPES)Today.item1_type_id, Today.item1_id, null);
            }
            return true;
        }
        if (!ae_[Main.VoiceButton].Tap)
        {
            return false;
        }
        if (Sound.Voice.Playing)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
        }
        else
        {
            PlayCharaVoice();
        }
        return true;
    }
}
