using Screen = Content.Layout.Screen;

namespace Content.Master;

/// <summary>What new players see and hear in their first battle, by group and number: they fight it before anything is downloaded.</summary>
public static class FirstBattle
{
    private static readonly string[] SCREENS = ["Battle", "BtnAutoIcon", "BtnSpeedIcon", "Tutorial", "DialogDitailBlack"];       // beginnings of names

    public static HashSet<(string Group, int Number)> Needs(MasterData.MasterDatas datas, World world, BattleTimes times)
    {
        var tables = Practice.Tables(datas);
        var battle = Practice.First(tables, times);
        var needs = new HashSet<(string, int)>
        {
            ("Bytes", (int)Id.Bytes.Battle_Times), ("Atlas", (int)Id.Atlas.Battle), ("Atlas", (int)Id.Atlas.Com), ("Atlas", (int)Id.Atlas.Dialog), ("Atlas", (int)Id.Atlas.Tutorial),
            ("Atlas", (int)Id.Atlas.Wipe_WipeTM_Day), ("Atlas", (int)Id.Atlas.Wipe_WipeTM_Day_Blur),
        };
        needs.UnionWith(Screen.Everything.Values.Where(static screen => Array.Exists(SCREENS, screen.Name.StartsWith)).Select(static screen => ("Ae", screen.Block.Number("download"))));
        needs.UnionWith(BattleStage.EffectsOf(battle).Where(static effect => effect.Length > 0).Select(effect => ("Prefab", (int)world.Asset<Id.Prefab>(BattlePrefabManager.EFFECT_PATH + effect))));
        needs.UnionWith(tables.EfficacyType.Values.Where(row => tables.Icon.ContainsKey(row.icon)).Select(row => ("Atlas", (int)tables.Icon[row.icon].icon)));
        foreach (var unit in battle.UnitMgr.Everybody)
        {
            needs.UnionWith([("Prefab", (int)unit.IdSpine), ("Atlas", (int)unit.IdIcon)]);
            if (unit.ProcMgr.Action.Special.Data is { } move)
            {
                needs.UnionWith([("Texture", (int)move.cutin_image), ("Texture", (int)move.cutin_name_image)]);
            }
            if (unit is BattleUnitCard card)
            {
                var lines = typeof(MasterCharaVoice.Items).GetFields().TakeWhile(static line => line.Name != nameof(MasterCharaVoice.Items.gacha));      // the rest is said elsewhere
                needs.UnionWith(lines.Select(line => line.GetValue(tables.CharaVoice[card.CardId])).OfType<Id.Voice>().Select(static line => ("Voice", (int)line)));
            }
        }
        foreach (var wave in tables.QuestWave.Values.Where(wave => wave.quest_id == battle.HandOver.QuestId))
        {
            needs.UnionWith([("Prefab", (int)wave.bg), ("Bgm", (int)wave.bgm), ("Atlas", (int)wave.wipe_atlas), ("Atlas", (int)wave.wipe_blur_atlas)]);
        }
        for (var lesson = Id.TUTORIAL_ID.TUTORIAL_BATTE_START; lesson <= Id.TUTORIAL_ID.TUTORIAL_SANGEKI_KAIHI; lesson++)
        {
            needs.Add(("Prefab", (int)tables.NovelChara[tables.Tutorial[(int)lesson].chara].spine));
            needs.UnionWith(tables.TutorialPage.GetPages((int)lesson).Select(static page => ("Atlas", (int)page.pic)));
        }
        return needs;
    }
}
