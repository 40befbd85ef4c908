using static AeId.BattleMenu;

/// <summary>The battle stands still: go on, change the settings or give up.</summary>
public sealed class BattleUIChildMenu : BattleUIPanel
{
    public BattleUIChildMenu(Battle battle)
        : base(battle) => Ae = Load(Id.Ae.BattleMenu, unscaled: true);

    public enum RESULT
    {
        BACK,
        OPTION,
        RETIRE,
    }

    public RESULT Result { get; private set; }

    protected override (int In, int Loop, int Out) Sections => (In, Loop, Out);

    public override void Init()
    {
        var texts = MasterData.TextSystem;
        Ae[TextTitle].String = texts[Id.SYSTEM_TEXT.BATTLE_MENU_TITLE];
        Ae[TextButton1].String = texts[Id.SYSTEM_TEXT.BATTLE_MENU_BACK];
        Ae[TextButton2].String = texts[Id.SYSTEM_TEXT.BATTLE_MENU_CONFIG];
        Ae[TextButton3].String = texts[Id.SYSTEM_TEXT.BATTLE_MENU_RETIRE];
        Ae[TextMain].String = Rules.Config.Kind == BattleConfig.KIND.PVP ? texts[Id.SYSTEM_TEXT.PVP_BATTLE_MENU] : NameQuest(MasterData.Quest[Rules.HandOver.QuestId]);
    }

    protected override void UpdateMain()
    {
        if (Ae[Button1].Tap)
        {
            Close(RESULT.BACK);
        }
        else if (Ae[Button2].Tap)
        {
            Close(RESULT.OPTION);
        }
        else if (Ae[Button3].Tap)
        {
            Close(RESULT.RETIRE);
        }
    }

    private static string NameQuest(MasterQuest.Items quest) => StringFormat.Format(
        MasterData.TextSystem[Id.SYSTEM_TEXT.BATTLE_MENU_TEXT], MasterData.QuestArea[quest.area].name, GameUtil.GetDifficulty(quest.difficulty), quest.mission_title);

    private void Close(RESULT result)
    {
        Result = result;
        Close();
    }
}
