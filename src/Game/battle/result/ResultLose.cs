/// <summary>After a defeat: the party that fought, what may help, who did how much, and the ways back.</summary>
public sealed class ResultLose : Qx.BaseScene
{
    private const int PARTY = 6;        // with a helper
    private const float LEFT = -690, RIGHT = 110, EDGE = 130, SHORE = -225, NEARER = -215, SIZE = 0.61f;     // where the party sits, and how far from the window's edge
    private const float APART = 0.2f;       // between those who look at each other: both hold something

    private readonly Qx.Atlas atlas_bg_ = Loader.Atlas.LoadAsync(Id.Atlas.Result_result_failed);
    private readonly Qx.AePlayer ae_bg_ = Load(Id.Ae.ResultFailedBg);
    private readonly Qx.AePlayer ae_ = Load(Id.Ae.ResultFailed);
    private readonly Qx.AePlayer ae_button1_ = Load(Id.Ae.SettingFailedButton1);
    private readonly Qx.AePlayer ae_button2_ = Load(Id.Ae.SettingFailedButton2);
    private readonly StandingFigures party_ = new(PARTY);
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
                LoaderScreen.Out(LoaderScreen.Mode.Screen);
                state_ = State.FADE_OUT;
                break;
            case State.FADE_OUT when !LoaderScreen.IsBusy:
                Qx.SceneManager.LoadScene("Home");
                state_ = State.NONE;
                break;
        }
        using (Qx.Graphic.On(Qx.Layer.BACK))
        {
            ae_bg_.Disp();
        }
        using var layer = Qx.Graphic.On(Qx.Layer.MAIN);
        ae_.Disp();
        ae_button1_.Disp();
        ae_button2_.Disp();
    }

    protected override void Destroyed()
    {
        Array.ForEach([ae_bg_, ae_, ae_button1_, ae_button2_], static ae => ae.Delete());
        party_.Delete();
    }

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
        ShowParty();
        MasterData.SceneBgm.BgmPlay(Node.Name, "");
        LoaderScreen.In(LoaderScreen.Mode.Screen);
    }

    /// <summary>They sit in two rows and look at their middle, each lost in thoughts of their own. No weapon lies over a face.</summary>
    private void ShowParty()
    {
        var party = UserData.DamageReport.Allies;
        var (count, left) = (Math.Min(party.Count, PARTY), Math.Max(LEFT, EDGE - Qx.Graphic.ScreenW / 2));
        for (var i = 0; i < count; i++)
        {
            var (place, front, moment) = (count == 1 ? 0.5f : i / (count - 1f), i % 2, i * 1.7f);
            var looks_left = place > 0.5f;
            place += APART * ((looks_left ? 1 : 0) - place);
            var order = front * PARTY - Math.Abs(2 * i - (count - 1));      // who is nearer to the middle lies over the weapon behind their back
            party_.Show(i, MasterData.Card[party[i].Id].battle_spine, person =>
            {
                person.Stand(left + (RIGHT - left) * place, SHORE + front * NEARER, SIZE, "beaten");
                person.Spine!.FlipX = looks_left;
                person.Spine.SortingOrder += order;
                person.Spine.TrackTime = moment;
            });
        }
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
            Leave();
            return;
        }
        else
        {
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        Leave();
    }

    private void Leave()
    {
        ae_.Play("Out", null);
        ae_.Loop = false;
        state_ = State.OUT;
    }
}
