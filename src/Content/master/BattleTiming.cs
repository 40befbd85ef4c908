using System.Globalization;
using Content.Figures;
using Content.Style;
using SkiaSharp;

namespace Content.Master;

/// <summary>Makes the file from which battles know how long everything takes: the motions as they are drawn, and the blows of battle.rows.</summary>
public static class BattleTiming
{
    /// <summary>Weapons that leave a trail in the air.</summary>
    private static readonly string[] BLADES = ["sword", "katana", "twin blades", "drumsticks", "naginata", "spear", "hammer", "giant lantern", "umbrella", "brush", "bell staff", "lantern staff", "great shield"];

    /// <summary>Seconds by which the air is heard before the blow.</summary>
    private const float SWINGS = 0.1f;

    public static BattleTimes Make(World world)
    {
        var source = Source.Read(Repository.Source("master/rows"));
        var times = new BattleTimes();
        foreach (var card in world.Rows<MasterCard.Items>())
        {
            var look = Cast.Cards.First(one => one.id == card.id).Character.look;
            var skills = world.Rows<MasterCardSkill.Items>().Where(row => row.card_id == card.id && row.skill_type == Id.CARD_SKILL_TYPE.SKILL).OrderBy(static row => row.slot).Select(static row => row.skill_id).ToArray();
            var unit = Unit(world, source, Motions.OfPeople([]), look.weapon, skills.ElementAtOrDefault(0), skills.ElementAtOrDefault(1));
            (unit.Color, unit.Accent, unit.Armed) = (Light(look.accent_color), Value(SKColor.Parse(look.accent_color)), BLADES.Contains(look.weapon));
            times.Units[(int)card.battle_spine] = unit;
        }
        foreach (var foe in world.Rows<MasterEnemy.Items>())
        {
            var unit = Unit(world, source, Motions.OfBlots([]), foe.tragedy > 0 ? "BOSS" : "FOE", foe.action_skill, foe.action_skill2);
            var tint = Portraits.Creature(world.Assets.First(asset => asset.Group == "Prefab" && asset.Number == (int)foe.spine).Name["Spine_Enemy_".Length..]).tint;
            (unit.Color, unit.Accent) = (Light(tint), Value(SKColor.Parse(tint)));
            times.Units[(int)foe.spine] = unit;
        }
        foreach (var line in source["TimeLine"])
        {
            times.TimeLines[(int)world.Asset<Id.Prefab>(line["name"])] = new BattleTimeLineData
            {
                Seconds = Seconds(line["seconds"]),
                Finish = Seconds(line["finish"]),
                Hits = Array.ConvertAll(line.Words("hits"), Seconds),
                Cues = [.. source["Cue"].Where(cue => cue["scene"] == line["name"]).Select(cue => new BattleCueData
                {
                    Time = Seconds(cue["at"]),
                    Do = cue.Enum<BattleCue>("do"),
                    What = cue["do"] == nameof(BattleCue.PLAY) && cue["what"] != "MOTIF" ? Effect(world, cue["what"]) : cue["what"],
                    Values = Array.ConvertAll(cue.Words("values"), Seconds),
                })],
            };
        }
        _ = Effect(world, "Tragedy");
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
        BattleUnitActionData Skill(int id, string motion) => First(world, id) switch
        {
            Id.EFFICACY_TYPE.ATTACK or Id.EFFICACY_TYPE.UNDEFINE => Action(world, motions, motion, blows["skill"], blows["swing"]),
            var ailment when BattleBuffManager.IsDebuff(ailment) => Action(world, motions, motion, blows["skill"].Split(',')[0], blows["swing"]),       // a second blow would be a second chance
            _ => Action(world, motions, motion, Blows(source, "HELP")["skill"], Blows(source, "HELP")["swing"]),
        };
        BattleVisualEffectData[] Beside(string on) => [.. source["Beside"].Where(line => line["who"] == who && line["on"] == on).Select(line =>
        {
            var values = Array.ConvertAll(line.Words("values"), Seconds);
            return new BattleVisualEffectData { Time = Seconds(line["at"]), EffectData = new BattleEffectData { Name = Effect(world, line["effect"]), Y = values[0], Scale = values[1] } };
        })];
        BattleUnitActionData WithBeside(BattleUnitActionData skill)
        {
            (skill.VisualEffectList, skill.HitVisualEffectList) = (Beside("ACTOR"), Beside("TARGET"));
            return skill;
        }
        return new BattleUnitData
        {
            Motif = Effect(world, blows["motif"]),
            Motions = [.. BattleMotionManager.Names.Select(name => motions.Find(motion => motion.Name == name)?.Seconds ?? -1)],
            Attack = Action(world, motions, "attack", blows["attack"], blows["swing"]),
            Skill1 = WithBeside(Skill(skill1, "skill1")),
            Skill2 = WithBeside(Skill(skill2, "skill2")),
        };
    }

    private static Line Blows(Source source, string who) => source["Blow"].First(line => line["who"] == who);

    /// <summary>What a skill does first of all.</summary>
    private static Id.EFFICACY_TYPE First(World world, int skill)
        => skill > 0 ? world.Find<MasterActionEfficacy.Items>(world.Find<MasterActionSkill.Items>(skill).eff1).eff : Id.EFFICACY_TYPE.UNDEFINE;

    private static BattleUnitActionData Action(World world, List<Motion> motions, string name, string blows, string swing)
    {
        var effects = blows.Split(',', StringSplitOptions.TrimEntries).Select(static blow => blow.Split(' ')).ToArray();
        var strike = motions.Find(motion => motion.Name == name)!.Peak;
        return new BattleUnitActionData
        {
            Strikes = [.. effects.Select(_ => strike)],
            SeList = swing.Length == 0 ? [] : Array.ConvertAll(effects, words => new BattleSeData { Name = swing, Time = strike + Delay(words) - SWINGS }),
            EffectList = Array.ConvertAll(effects, words => new BattleEffectsData
            {
                EffectType = Enum.Parse<BattleEffectType>(words[0]),
                AtkEffect = new BattleEffectData { Name = Effect(world, words[1]) },
                HitEffect = new BattleEffectData { Name = Effect(world, words[2]) },
                HitTime = Seconds(words[3]),
                DelayTime = Delay(words),
            }),
        };

        static float Delay(string[] words) => words.Length > 4 ? Seconds(words[4]) : 0;
    }

    /// <summary>Tells the content that an effect is needed.</summary>
    private static string Effect(World world, string name)
    {
        if (Particles.Find("Effect_" + name) == null)
        {
            throw new InvalidDataException($"Nobody has drawn the effect {name}");
        }
        world.Asset<Id.Prefab>("Effect_" + name);
        return name;
    }

    /// <summary>A colour as light has it: bright, whatever the cloth is like.</summary>
    private static uint Light(string color)
    {
        SKColor.Parse(color).ToHsl(out var hue, out var saturation, out var lightness);
        return Value(SKColor.FromHsl(hue, Math.Min(100, saturation * 1.2f + 10), Math.Max(66, lightness)));
    }

    private static uint Value(SKColor color) => (uint)color << 8 | color.Alpha;

    private static float Seconds(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
