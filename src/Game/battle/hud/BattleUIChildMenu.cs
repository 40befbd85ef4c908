using QxUtil;
using static AeId.BattleMenu;

/// <summary>The battle stands still: go on, change the settings or give up.</summary>
public sealed class BattleUIChildMenu : BattleUIChild
{
    private STATE state_;
    private Action? end_act_;

    public BattleUIChildMenu(Battle battle)
        : base(battle) => Ae = Load(Id.Ae.BattleMenu, unscaled: true);

    public enum RESULT
    {
        BACK,
        OPTION,
        RETIRE,
    }

    private enum STATE
    {
        NONE,
        IN,
        MAIN,
        OUT,
    }

    public RESULT Result { get; private set; }

    protected override Qx.Layer TargetLayer => Qx.Layer.FRONT;

    public override void Init()
    {
        var texts = MasterData.TextSystem;
        Ae[TextTitle].String = texts[Id.SYSTEM_TEXT.BATTLE_MENU_TITLE];
        Ae[TextButton1].String = texts[Id.SYSTEM_TEXT.BATTLE_MENU_BACK];
        Ae[TextButton2].String = texts[Id.SYSTEM_TEXT.BATTLE_MENU_CONFIG];
        Ae[TextButton3].String = texts[Id.SYSTEM_TEXT.BATTLE_MENU_RETIRE];
        Ae[TextMain].String = Rules.Config.Kind == BattleConfig.KIND.PVP ? texts[Id.SYSTEM_TEXT.PVP_BATTLE_MENU] : NameQuest(MasterData.Quest[Rules.HandOver.QuestId]);
    }

    public void Open(Action end_act)
    {
        end_act_ = end_act;
        state_ = STATE.IN;
        PlayTo(Ae, In);
    }

    public override void Update()
    {
        switch (state_)
        {
            case STATE.IN when Ae.EndFrame:
                Ae.Play(Loop, -1);
                Ae.Loop = true;
                state_ = STATE.MAIN;
                break;
            case STATE.MAIN when Ae[Button1].Tap:
                Close(RESULT.BACK);
                break;
            case STATE.MAIN when Ae[Button2].Tap:
                Close(RESULT.OPTION);
                break;
            case STATE.MAIN when Ae[Button3].Tap:
                Close(RESULT.RETIRE);
                break;
            case STATE.OUT when Ae.EndFrame:
                Ae.Stop();
                state_ = STATE.NONE;
                end_act_?.Invoke();
                break;
        }
    }

    private static string NameQuest(MasterQuest.Items quest) => StringFormat.Format(
        MasterData.TextSystem[Id.SYSTEM_TEXT.BATTLE_MENU_TEXT], MasterData.QuestArea[quest.area].name, GameUtil.GetDifficulty(quest.difficulty), quest.mission_title);

    private void Close(RESULT result)
    {
        Result = result;
        Sound.Se.Play(result == RESULT.BACK ? Id.Se.SE_003_Cancel : Id.Se.SE_002_Decision);
        PlayTo(Ae, Out);
        state_ = STATE.OUT;
    }
}
