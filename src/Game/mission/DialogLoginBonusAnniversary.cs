using System.Globalization;
using Engine;
using Network;
using QxUtil;
using Main = AeId.LoginBonusBarthday;

/// <summary>A day of its own: somebody has something to say, and a gift.</summary>
public sealed class DialogLoginBonusAnniversary(ApiLogin.ResultLoginBonusData data, Action on_end) : DialogLoginBonusBase(data, on_end)
{
    private const float FIGURE_X = -400;
    private const float FIGURE_Y = -720;        // the feet are below the screen
    private const float FIGURE_DEPTH = 1;       // between the painting and the letter
    private const float FADE_SECONDS = 0.5f;

    private readonly ReplaceableObject figure_ = new();
    private Qx.AePlayer ae_reward_ = null!;
    private Node? camera_;
    private bool is_standing_;

    protected override Id.Ae AeIdMain => Id.Ae.LoginBonusBarthday;

    protected override Id.Ae AeIdBg => Id.Ae.LoginBonusBarthdayBg;

    protected override Id.Ae AeIdLogo => Id.Ae.LoginBonusBarthdayLogo;

    public override void Load()
    {
        base.Load();
        ae_reward_ = Part(Id.Ae.IconItem192, AtlasIcon);
        BorrowIcon(Today.item1_type_id, Today.item1_id);
    }

    public override void Delete()
    {
        base.Delete();
        figure_.ClearSpine(false);
        camera_?.Destroy();
        camera_ = null;
    }

    public override void DispIn()
    {
        base.DispIn();
        camera_ = SpineCamera.Create(Qx.Layer.MAIN2_SPINE, FIGURE_DEPTH).Node;
        is_standing_ = !figure_.LoadChara<SpineObject>(Today.chara_spine);
        ae_[Main.Reward1].AePlayer = ae_reward_;
        Show(ae_reward_, Today.item1_type_id, Today.item1_id, Today.item1_quantity);
        ae_[Main.TextSpeach].String = Today.chara_text;
        ae_[Main.TextBarthday].String = MasterData.EventSchedule.Find(Md.schedule_id)?.Start.ToString(SaveLoad.IsJapanese ? "MM月dd日" : "d MMMM", CultureInfo.InvariantCulture) ?? "";
    }

    public override void DispOut()
    {
        base.DispOut();
        figure_.FadeOut(FADE_SECONDS);
        Sound.Voice.Stop(FADE_SECONDS);
    }

    public override void UpdateMain()
    {
        base.UpdateMain();
        if (!is_standing_ && figure_.Ready)
        {
            is_standing_ = true;
            figure_.Stand(FIGURE_X, FIGURE_Y, 1, "smile_loop");
            figure_.FadeIn(FADE_SECONDS);
        }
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
