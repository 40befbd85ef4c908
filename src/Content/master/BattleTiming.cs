using System.Globalization;
using Content.Figures;

namespace Content.Master;

/// <summary>Makes the file from which battles know how long everything takes: the motions as they are drawn, and the blows of battle.rows.</summary>
public static class BattleTiming
{
    public static BattleTimes Make(World world)
    {
        var source = Source.Read(Repository.Source("master/rows"));
        var times = new BattleTimes();
        foreach (var card in world.Rows<MasterCard.Items>())
        {
            var place = card.Postion switch { ePosition.Front => "FRONT", ePosition.Middle => "MIDDLE", _ => "REAR" };
            var skills = world.Rows<MasterCardSkill.Items>().Where(row => row.card_id == card.id && row.skill_type == Id.CARD_SKILL_TYPE.SKILL).OrderBy(static row => row.slot).Select(static row => row.skill_id).ToArray();
            times.Units[(int)card.battle_spine] = Unit(world, source, Motions.OfPeople([]), place, skills.ElementAtOrDefault(0), skills.ElementAtOrDefault(1));
        }
        foreach (var foe in world.Rows<MasterEnemy.Items>())
        {
            times.Units[(int)foe.spine] = Unit(world, source, Motions.OfBlots([]), foe.tragedy > 0 ? "BOSS" : "FOE", foe.action_skill, foe.action_skill2);
        }
        foreach (var line in source["TimeLine"])
        {
            times.TimeLines[(int)world.Asset<Id.Prefab>(line["name"])] = new BattleTimeLineData
            {
                Seconds = Seconds(line["seconds"]),
                Finish = Seconds(line["finish"]),
                Hits = Array.ConvertAll(line.Words("hits"), Seconds),
            };
        }
        foreach (var move in world.Rows<MasterActionSpecial.Items>())
        {
            if (!times.TimeLines.ContainsKey((int)move.tl_act) || !times.TimeLines.ContainsKey((int)move.tl_cutin))
            {
                throw new InvalidDataException($"The special move {move.name} has a scene that [TimeLine] lacks");
            }
        }
        return times;
    }

    private static BattleUnitData Unit(World world, Source source, List<Motion> motions, string who, int skill1, int skill2)
    {
        var blows = Blows(source, who);
        BattleUnitActionData Skill(int id, string motion) => Action(motions, motion, (IsHelp(world, id) ? Blows(source, "HELP") : blows)["skill"]);
        return new BattleUnitData
        {
            Motions = [.. BattleMotionManager.Names.Select(name => motions.Find(motion => motion.Name == name)?.Seconds ?? -1)],
            Attack = Action(motions, "attack", blows["attack"]),
            Skill1 = Skill(skill1, "skill1"),
            Skill2 = Skill(skill2, "skill2"),
        };
    }

    private static Line Blows(Source source, string who) => source["Blow"].First(line => line["who"] == who);

    /// <summary>Whether a skill is meant for one's own side.</summary>
    private static bool IsHelp(World world, int skill)
    {
        if (skill <= 0)
        {
            return false;
        }
        var effect = world.Find<MasterActionEfficacy.Items>(world.Find<MasterActionSkill.Items>(skill).eff1);
        return effect.eff != Id.EFFICACY_TYPE.ATTACK && !BattleBuffManager.IsDebuff(effect.eff);
    }

    private static BattleUnitActionData Action(List<Motion> motions, string name, string blows)
    {
        var effects = blows.Split(',', StringSplitOptions.TrimEntries).Select(static blow => blow.Split(' ')).ToArray();
        var strike = motions.Find(motion => motion.Name == name)!.Peak;
        return new BattleUnitActionData
        {
            Strikes = [.. effects.Select(_ => strike)],
            EffectList = Array.ConvertAll(effects, static words => new BattleEffectsData
            {
                EffectType = Enum.Parse<BattleEffectType>(words[0]),
                AtkEffect = new BattleEffectData { Name = words[1] },
                HitEffect = new BattleEffectData { Name = words[2] },
                HitTime = Seconds(words[3]),
                DelayTime = words.Length > 4 ? Seconds(words[4]) : 0,
            }),
        };
    }

    private static float Seconds(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
