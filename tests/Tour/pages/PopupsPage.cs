using Engine;
using Tests;

namespace Tour.Pages;

/// <summary>What opens while the finger rests on an icon.</summary>
internal sealed class PopupsPage : Page
{
    public override string Name => "popups";

    public override void Run(Visit visit)
    {
        PlayerWorld.Enter();
        Backdrop.Load();
        var title = MasterData.Mission.Values.FirstOrDefault(static mission => (int)mission.item_type_id == (int)Id.ITEM_TYPES.TITLE)?.item_id ?? MasterData.Titles.Keys.First();
        var long_skill = MasterData.ActionSkill.Values.Cast<IMasterItem>().Concat(MasterData.ActionPassive.Values).FirstOrDefault(static skill => skill is MasterActionSkill.Items { } row && row.IsBig(1));
        Shoot(visit, "special", true, static () => SkillPop.Open(null, MasterData.ActionSpecial.Values.First(), 10));
        Shoot(visit, "passive", false, static () => SkillPop.Open(null, MasterData.ActionPassive.Values.First(), 3));
        Shoot(visit, "long-skill", false, () => SkillPop.Open(null, long_skill ?? MasterData.ActionSkill.Values.First(), 3));
        Shoot(visit, "enemy", true, static () => EnemyPop.Open(null, MasterData.QuestEnemy.Values.First(static enemy => enemy.boss == 1)));
        Shoot(visit, "experience", true, static () => RewardPop.Open(Id.ITEM_TYPES.PLAYER_EXP, 0, null));
        Shoot(visit, "stamina", false, static () => RewardPop.Open(Id.ITEM_TYPES.STAMINA, 0, null));
        Shoot(visit, "title", true, () => RewardPop.Open(Id.ITEM_TYPES.TITLE, title, null));
        Shoot(visit, "item", true, static () => RewardPop.Open(Id.ITEM_TYPES.ITEM, MasterData.Items.Keys.ElementAt(6), null));
        Shoot(visit, "currency", false, static () => RewardPop.Open(Id.ITEM_TYPES.FREE_CURRENCY, 0, null));
    }

    private static void Shoot(Visit visit, string name, bool left, Func<LongTapPop?> open)
    {
        visit.Host.Touch(TouchPhase.BEGAN, left ? -300 : 300, 0);
        visit.Host.Step(2);
        var icon_atlas = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
        var icon = Loader.AePlayer.LoadAsync(Id.Ae.IconItem160, icon_atlas);
        TestHost.Await(static () => !Loader.System.Loading);
        IconUtil.SetRewardIcon(icon, icon_atlas, (int)Id.ITEM_TYPES.STAMINA, 0, 5);
        icon.X = left ? -300 : 300;
        icon.Play();
        visit.Host.OnDraw = () =>
        {
            Backdrop.Disp();
            icon.Disp();
        };
        var pop = open()!;
        pop.SelectAe = icon;
        visit.Settle();
        visit.Shoot(name);
        visit.Host.Touch(TouchPhase.ENDED, left ? -300 : 300, 0);
        visit.Host.Step(2);
        if (!pop.Done)
        {
            throw new InvalidOperationException($"{name} stays open without a finger");
        }
        visit.Host.OnDraw = null;
    }
}
