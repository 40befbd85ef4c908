/// <summary>After a defeat: what may help, who did how much, and the ways back.</summary>
public sealed class ResultLose : Qx.BaseScene
{
    private const float FADE_SECONDS = 0.5f;

    private readonly Qx.Atlas atlas_bg_ = Loader.Atlas.LoadAsync(Id.Atlas.Result_result_failed);
    private readonly Qx.AePlayer ae_bg_ = Load(Id.Ae.ResultFailedBg);
    private readonly Qx.AePlayer ae_ = Load(Id.Ae.ResultFailed);
    private readonly Qx.AePlayer ae_button1_ = Load(Id.Ae.SettingFailedButton1);
    private readonly Qx.AePlayer ae_button2_ = Load(Id.Ae.SettingFailedButton2);
    private State state_;

    private enum State
    {
        LOAD,
        FADE_IN,
        MAIN,
        NONE,       // a dialog is open, or the next scene is on its way
        OUT,
        FADE_OUT,
    }

    public override void UpdateMain()
    {
        switch (state_)
        {
            case State.LOAD when !Loader.System.Loading:
                Show();
                state_ = State.FADE_IN;
                break;
            case State.FADE_IN when !LoaderScreen.IsBusy:
                ae_.Play("In", "Loop");
                state_ = State.MAIN;
                break;
            case State.MAIN when ae_button1_[AeId.SettingFailedButton1.ReportButton].Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                state_ = State.NONE;
                _ = new ResultDamageReport(() => state_ = State.MAIN);
                break;
            case State.MAIN:
                UpdateExits();
                break;
            case State.OUT when ae_.EndFrame:
                LoaderScreen.Out(LoaderScreen.Mode.Screen, FADE_SECONDS);
                state_ = State.FADE_OUT;
                break;
            case State.FADE_OUT when !LoaderScreen.IsBusy:
                Qx.SceneManager.LoadScene("Home");
                state_ = State.NONE;
                break;
        }
        using var layer = Qx.Graphic.On(Qx.Layer.MAIN);
        ae_bg_.Disp();
        ae_.Disp();
        ae_button1_.Disp();
        ae_button2_.Disp();
    }

    protected override void Destroyed() => Array.ForEach([ae_bg_, ae_, ae_button1_, ae_button2_], static ae => ae.Delete());

    private static Qx.AePlayer Load(Id.Ae id) => Loader.AePlayer.LoadAsync(id, [Loader.Atlas.LoadAsync(Id.Atlas.ResultFailed), Loader.Atlas.LoadAsync(Id.Atlas.Com)]);

    private void Show()
    {
        var pvp = Qx.SceneManager.OldSceneName == "BattlePvp";
        ae_button2_[AeId.SettingFailedButton2.QuestButton].Visible = ae_button2_[AeId.SettingFailedButton2.RetryButton].Visible = !pvp;
        ae_button2_[AeId.SettingFailedButton2.PvPButton].Visible = pvp;
        ae_bg_[AeId.ResultFailedBg.Picture].Texture = atlas_bg_ is { Ready: true, Length: > 0 } ? atlas_bg_[0] : null;
        Array.ForEach([ae_bg_, ae_button1_, ae_button2_], static ae =>
        {
            ae.Play();
            ae.Loop = false;
        });
        MasterData.SceneBgm.BgmPlay(Node.Name, "");
        LoaderScreen.In(LoaderScreen.Mode.Screen, FADE_SECONDS);
    }

    private void UpdateExits()
    {
        if (ae_button2_[AeId.SettingFailedButton2.RetryButton].Tap)
        {
            QuestPlace.ReturnToQuest();
        }
        else if (ae_[AeId.ResultFailed.CardButton].Tap)
        {
            Home.StartSubScene = Home.SubScene.Card;
            Home.HistoryClear();
        }
        else if (ae_[AeId.ResultFailed.CollectButton].Tap)
        {
            Home.StartSubScene = Home.SubScene.CollectQuest;
        }
        else if (ae_button2_[AeId.SettingFailedButton2.QuestButton].Tap)
        {
            QuestPlace.ReturnToList();
        }
        else if (ae_button2_[AeId.SettingFailedButton2.PvPButton].Tap)
        {
            Home.StartSubScene = Home.SubScene.PvpTop;
        }
        else
        {
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        ae_.Play("Out", null);
        ae_.Loop = false;
        state_ = State.OUT;
    }
}
