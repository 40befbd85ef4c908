using QxUtil;

/// <summary>After a defeat: the party that fought, what may help, who did how much, and the ways back.</summary>
public sealed class ResultLose : Qx.BaseScene
{
    private const float FADE_SECONDS = 0.5f;
    private const int STEP = 168;       // between two of the party

    private static readonly int[] allies_ = [AeId.ResultFailed.Ally1, AeId.ResultFailed.Ally2, AeId.ResultFailed.Ally3, AeId.ResultFailed.Ally4, AeId.ResultFailed.Ally5, AeId.ResultFailed.Ally6];

    private readonly Qx.Atlas atlas_bg_ = Loader.Atlas.LoadAsync(Id.Atlas.Result_result_failed);
    private readonly Qx.AePlayer ae_bg_ = Load(Id.Ae.ResultFailedBg);
    private readonly Qx.AePlayer ae_ = Load(Id.Ae.ResultFailed);
    private readonly Qx.AePlayer ae_button1_ = Load(Id.Ae.SettingFailedButton1);
    private readonly Qx.AePlayer ae_button2_ = Load(Id.Ae.SettingFailedButton2);
    private readonly Qx.Atlas atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
    private readonly Qx.AePlayer[] ae_icon_ = Array.ConvertAll(allies_, static _ => Loader.AePlayer.LoadAsync(Id.Ae.IconChara128, Loader.Atlas.LoadAsync(Id.Atlas.Icon)));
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

    /// <summary>The word alone, for a field that is being lost.</summary>
    public static void ShowWord(Qx.AePlayer ae)
    {
        for (var layer = 0; layer < ae.Length; layer++)
        {
            ae[layer].Visible = layer == AeId.ResultFailed.Word;
        }
        ae.Play("In", "Loop");
    }

    protected override void Destroyed() => Array.ForEach([ae_bg_, ae_, ae_button1_, ae_button2_, .. ae_icon_], static ae => ae.Delete());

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
        ae_[AeId.ResultFailed.HintGround].Visible = !pvp;
        ae_[AeId.ResultFailed.TextHint].String = pvp ? "" : FindHint();
        MasterData.SceneBgm.BgmPlay(Node.Name, "");
        LoaderScreen.In(LoaderScreen.Mode.None, FADE_SECONDS);
    }

    private void ShowParty()
    {
        var party = UserData.DamageReport.Allies;
        for (var i = 0; i < allies_.Length; i++)
        {
            ae_[allies_[i]].Visible = i < party.Count;
            if (i < party.Count)
            {
                ae_[allies_[i]].StandAt((i - (Math.Min(party.Count, allies_.Length) - 1) / 2f) * STEP);
                ae_[allies_[i]].AePlayer = ae_icon_[i];
                ae_icon_[i].Play();
                party[i].SetIcon(ae_icon_[i], atlas_icon_);
            }
        }
    }

    /// <summary>What the party lacked most.</summary>
    private static string FindHint()
    {
        var quest = MasterData.Quest[UserData.Quest.QuestId];
        var lack = quest.battle_point - UserData.Team[UserData.Battle.SelectTeam].CombatPower;
        if (lack > 0 && Qx.SceneManager.OldSceneName == "Battle")
        {
            return GameUtil.Text(Id.SYSTEM_TEXT.BATTLE_HINT_POWER, lack.ToComma());
        }
        var (party, wave) = (UserData.DamageReport.Allies, MasterData.QuestWave[quest.id, MasterData.QuestWave.GetWaveNum(quest.id)]!);
        return party.Count(one => MasterData.Card[one.Id].time == wave.time) * 2 < party.Count
            ? GameUtil.Text(Id.SYSTEM_TEXT.BATTLE_HINT_TIME, MasterData.TextSystem[Id.SYSTEM_TEXT.COM_DAY - 1 + (int)wave.time])
            : MasterData.TextSystem[Id.SYSTEM_TEXT.BATTLE_HINT_SPECIAL];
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
            (Home.StartSubScene, UICollectQuest.SelectCollect) = (Home.SubScene.CollectQuest, -1);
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
