using Content.Master;

namespace Tests;

/// <summary>The sample data as a player meets them: every table holds rows, every id leads somewhere.</summary>
[Collection("Host")]
public sealed class MasterContentTests : IDisposable
{
    private readonly TestHost host_ = TestHost.Open();

    public void Dispose()
    {
        MasterData.OnDestroy();
        host_.Dispose();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void All_rows_answer_in_both_languages(bool english)
    {
        GameUtil.UpdateNowTime(PlayDay.Noon);
        var file = MasterDataWriter.Write(MasterContent.Make(english, GameUtil.NowTime));
        MasterData.Build(MasterDataFile.Read(file, false));

        // every computed value of every row, as the screens read them
        var broken = new List<string>();
        foreach (var table in typeof(MasterData).GetProperties().Where(table => table.PropertyType.IsAssignableTo(typeof(IMasterBase)) && table.Name != "TextSystem"))
        {
            foreach (var row in (System.Collections.IEnumerable)table.PropertyType.GetProperty("Values")!.GetValue(table.GetValue(null))!)
            {
                foreach (var value in row.GetType().GetProperties())
                {
                    try
                    {
                        value.GetValue(row);
                    }
                    catch (System.Reflection.TargetInvocationException error)
                    {
                        broken.Add($"{table.Name} {((IMasterItem)row).MasterId}.{value.Name}: {error.InnerException!.Message}");
                    }
                }
            }
        }
        Assert.Empty(broken);
        Assert.Equal(["611", "701"], MasterData.Event.GetEventList().Select(row => row.id.ToString()));
        Assert.Contains(MasterData.Pvp.Values, season => season.IsActive);
        Assert.NotEmpty(MasterData.Campaign.GetEnableCampaignList());
        foreach (var skill in MasterData.CardSkill.Values)
        {
            var text = skill.SkillMd switch
            {
                MasterActionSkill.Items action => action.GetParamText(10),
                MasterActionSpecial.Items action => action.GetParamText(10),
                MasterActionPassive.Items action => action.GetParamText(10),
                _ => "{none}",
            };
            Assert.DoesNotContain("{", text);
        }
    }

    /// <summary>Each blow rolls anew: a second one would make the chance that a skill tells a better one.</summary>
    [Fact]
    public void Skills_that_only_cause_ailments_strike_once()
    {
        var (datas, world) = MasterContent.MakeWorld(false, PlayDay.Date);
        var (tables, times) = (Practice.Tables(datas), BattleTiming.Make(world));
        var (ailments, twice) = (0, 0);
        foreach (var card in tables.Card.Values)
        {
            var skills = tables.CardSkill.GetCardSkills(card.id).Where(static row => row.skill_type == Id.CARD_SKILL_TYPE.SKILL).OrderBy(static row => row.slot).ToArray();
            var unit = times.Unit(card.battle_spine);
            foreach (var (row, blows) in skills.Zip([unit.Skill1.EffectList.Length, unit.Skill2.EffectList.Length]))
            {
                var is_ailment = BattleBuffManager.IsDebuff(tables.ActionEfficacy[tables.ActionSkill[row.skill_id].eff1].eff);
                Assert.True(!is_ailment || blows == 1, $"Card {card.id}: {row.id} strikes {blows} times");
                (ailments, twice) = (ailments + (is_ailment ? 1 : 0), twice + (blows > 1 ? 1 : 0));
            }
        }
        Assert.True(ailments > 10 && twice > 10);
    }
}
