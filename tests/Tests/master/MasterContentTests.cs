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
}
