using Qx;
using Tests;

namespace Tour.Pages;

/// <summary>Every kind of icon, list cell and team slot.</summary>
internal sealed class IconsPage : Page
{
    private readonly List<AePlayer> players_ = [];
    private Atlas icon_ = null!;

    public override string Name => "icons";

    public override void Run(Visit visit)
    {
        PlayerWorld.Enter();
        icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
        var cards = UserData.Card.Values.Take(14).ToArray();
        var seal = UserData.Seal.GetIndex(0);
        var enemies = MasterData.QuestEnemy.Values.Where(static enemy => enemy.boss == 1).Take(1).Concat(MasterData.QuestEnemy.Values.Take(1)).ToArray();

        Show(visit, "cards", Id.Ae.IconChara192, 220, [
            .. cards.Take(10).Select(card => (Action<AePlayer>)(ae => IconUtil.SetCardIcon(ae, icon_, card, true))),
            ae => IconUtil.SetCardMdIcon(ae, icon_, cards[10].CardId),
            ae => IconUtil.SetFavoriteCardIcon(ae, icon_, cards[11].CardId),
            ae => IconUtil.SetSubIcon(ae, cards[12], icon_),
            ae => IconUtil.SetSealIcon(ae, icon_, seal),
            ae => IconUtil.SetSealMdIcon(ae, icon_, seal.SealId),
            ae => IconUtil.SetSubIcon(ae, seal, icon_),
            .. enemies.Select(enemy => (Action<AePlayer>)(ae => IconUtil.SetEnemyIcon(ae, icon_, enemy))),
        ]);
        (Id.ITEM_TYPES Type, int Id)[] rewards =
        [
            .. MasterData.Items.Keys.Take(14).Select(static id => (Id.ITEM_TYPES.ITEM, id)),
            (Id.ITEM_TYPES.PAY_CURRENCY, 0), (Id.ITEM_TYPES.CREDIT, 0), (Id.ITEM_TYPES.ITEM_SET, First(MasterData.ItemSets)), (Id.ITEM_TYPES.CARD, cards[0].CardId),
            (Id.ITEM_TYPES.CHARA_EXP, 0), (Id.ITEM_TYPES.PLAYER_EXP, 0), (Id.ITEM_TYPES.STAMINA, 0), (Id.ITEM_TYPES.SEAL, seal.SealId),
            (Id.ITEM_TYPES.RANDOM_ITEM, First(MasterData.RandomItems)), (Id.ITEM_TYPES.TITLE, First(MasterData.Titles)), (Id.ITEM_TYPES.STAMP, First(MasterData.Stamp)),
            (Id.ITEM_TYPES.GIFT, First(MasterData.Gift)),
        ];
        Show(visit, "rewards", Id.Ae.IconItem160, 190, [.. rewards.Select((reward, i) => (Action<AePlayer>)(ae => IconUtil.SetRewardIcon(ae, icon_, (int)reward.Type, reward.Id, reward.Type is Id.ITEM_TYPES.TITLE or Id.ITEM_TYPES.STAMP ? 1 : i * 7)))]);
        IMasterItem[] skills = [.. MasterData.ActionSpecial.Values.Take(4), .. MasterData.ActionSkill.Values.Take(8), .. MasterData.ActionPassive.Values.Take(8)];
        Show(visit, "skills", Id.Ae.IconSkill160, 190, [.. skills.Select((skill, i) => (Action<AePlayer>)(ae => IconUtil.SetSkillIcon(ae, icon_, skill, i)))]);
        Show(visit, "campaigns", Id.Ae.IconCampaign180, 210, [.. MasterData.Campaign.Values.Take(8).Select(static campaign => (Action<AePlayer>)(ae => IconUtil.SetCampaignIcon(ae, campaign)))]);
        Show(visit, "cells", Id.Ae.ListChara, 230, [
            .. cards.Take(13).Select((card, i) => (Action<AePlayer>)(ae => IconUtil.SetCardListIcon(ae, icon_, card, (IconInfo)i, false, true))),
            ae => IconUtil.SetUnlockCardListIcon(ae, icon_, cards[13], IconInfo.Name),
            ae => IconUtil.SetSealListIcon(ae, icon_, seal, IconInfo.Power, true),
            ae => IconUtil.SetSealListIcon(ae, icon_, seal, IconInfo.Name, true),
        ]);
        ShowSlots(visit, cards, seal);
    }

    private static int First<T>(MasterBase<T> table) where T : class, IMasterItem => table.Keys.First();

    private void Show(Visit visit, string name, Id.Ae template, int size, Action<AePlayer>[] fills)
    {
        players_.ForEach(static ae => ae.Delete());
        players_.Clear();
        var columns = 1800 / size;
        for (var i = 0; i < fills.Length; i++)
        {
            var ae = Loader.AePlayer.LoadAsync(template, icon_);
            ae.X = (i % columns - (columns - 1) * 0.5f) * size;
            ae.Y = (1.2f - i / columns) * size * (template == Id.Ae.ListChara ? 1.15f : 1);
            players_.Add(ae);
        }
        Finish(visit, name, fills.Select((fill, i) => (Action)(() =>
        {
            fill(players_[i]);
            players_[i].Play();
        })));
    }

    private void Finish(Visit visit, string name, IEnumerable<Action> fills)
    {
        TestHost.Await(static () => !Loader.System.Loading);
        foreach (var fill in fills)
        {
            fill();
        }
        TestHost.Await(static () => !Loader.System.Loading);
        visit.Host.Step(2);
        visit.Host.OnDraw = () =>
        {
            Fig.Square.Disp(0, 0, 1920, 1080, 0xE9E2D0FF);
            players_.ForEach(static ae => ae.Disp());
        };
        visit.Shoot(name);
        visit.Host.OnDraw = null;
    }

    /// <summary>A filled slot and an empty one on each of the sheets.</summary>
    private void ShowSlots(Visit visit, CardData[] cards, SealData seal)
    {
        var full = new SlotData(cards[3].UID);
        full.Sub[0].Set(cards[4].UID, Network.Api.TeamSubType.CARD);
        full.Sub[1].Set(seal.UID, Network.Api.TeamSubType.SEAL);
        players_.ForEach(static ae => ae.Delete());
        players_.Clear();
        (Id.Ae Sheet, Id.Ae Main, Id.Ae Sub, int MainSlot, int[] SubSlots, Action<AePlayer, AePlayer[], AePlayer, SlotData?, Atlas, bool> Fill)[] sheets =
        [
            (Id.Ae.QuestUnit, Id.Ae.IconChara192, Id.Ae.IconChara096, AeId.QuestUnit.MainSlot,
                [AeId.QuestUnit.SubSlot1, AeId.QuestUnit.SubSlot2, AeId.QuestUnit.SubSlot3, AeId.QuestUnit.SubSlot4], IconUtil.SetSlotIcon),
            (Id.Ae.SupportUnit, Id.Ae.IconChara240, Id.Ae.IconChara128, AeId.SupportUnit.MainSlot,
                [AeId.SupportUnit.SubSlot1, AeId.SupportUnit.SubSlot2, AeId.SupportUnit.SubSlot3, AeId.SupportUnit.SubSlot4], IconUtil.SetSupportSlotIcon),
        ];
        Atlas[] atlases = [Loader.Atlas.LoadAsync(Id.Atlas.Formation), Loader.Atlas.LoadAsync(Id.Atlas.Quest), Loader.Atlas.LoadAsync(Id.Atlas.Com)];
        var fills = new List<Action>();
        foreach (var sheet in sheets)
        {
            foreach (var slot in (SlotData?[])[full, null])
            {
                var parent = Loader.AePlayer.LoadAsync(sheet.Sheet, atlases);
                parent.X = -600 + players_.Count * 400;
                var main = Loader.AePlayer.LoadAsync(sheet.Main, icon_);
                AePlayer[] subs = [.. sheet.SubSlots.Select(_ => Loader.AePlayer.LoadAsync(sheet.Sub, icon_))];
                players_.Add(parent);
                fills.Add(() =>
                {
                    parent[sheet.MainSlot].AePlayer = main;
                    for (var i = 0; i < subs.Length; i++)
                    {
                        parent[sheet.SubSlots[i]].AePlayer = subs[i];
                    }
                    parent.Play();
                    sheet.Fill(main, subs, parent, slot, icon_, true);
                });
            }
        }
        Finish(visit, "slots", fills);
    }
}
