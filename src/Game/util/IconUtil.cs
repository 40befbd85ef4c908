using System.Globalization;
using static AtlasId.Icon;
using Chara = AeId.IconChara096;        // the sizes of a template share their layers
using Item = AeId.IconItem096;
using Skill = AeId.IconSkill096;

/// <summary>
/// Fills the icons of cards, seals, items, rewards and skills: "ae" is the player of the icon's template, "atlas" the shared icon parts.
/// Pictures are atlases of their own and appear when they are loaded.
/// </summary>
public static partial class IconUtil
{
    public static readonly int[] ELEMENT = [UnitElmtDay, UnitElmtTwilt, UnitElmtNight];       // by Id.TIME - 1
    public static readonly int[] POS = [UnitPosiForw, UnitPosiMidd, UnitPosiBack];        // by ePosition
    public static readonly int[] STAR = [Star01, Star02, Star03, Star04, Star05];
    public static readonly int[] CARD_FRAME = [Iconframe_0003, Iconframe_0004, Iconframe_0009, Iconframe_0005];       // by CardRarity
    public static readonly int SEAL_FRAME = Iconframe_0003;
    public static readonly int[] ITEM_FRAME = [Iconframe_0002, Iconframe_0003, Iconframe_0004, Iconframe_0009];       // by the row's frame - 1
    public static readonly int[] SKILL_FRAME = [Iconframe_0006, Iconframe_0007, Iconframe_0008];      // by SkillFrame
    public static readonly int[] ITEM_BG = [Iconbackground_0001, Iconbackground_0002, Iconbackground_0003, Iconbackground_0004];      // by ItemBg
    public static readonly int[] SKILL_BG =
        [Iconbackground_0005, Iconbackground_0006, Iconbackground_0007, Iconbackground_0008, Iconbackground_0009];      // by SkillBg

    // the same marks in the atlas LevelIcon

    public static readonly int[] ELEMENT_ATLAS = [AtlasId.LevelIcon.UnitElmtDay, AtlasId.LevelIcon.UnitElmtTwilt, AtlasId.LevelIcon.UnitElmtNight];
    public static readonly int[] POS_ATLAS = [AtlasId.LevelIcon.PosFront, AtlasId.LevelIcon.PosMid, AtlasId.LevelIcon.PosBack];
    public static readonly int[] STAR_ATLAS =
        [AtlasId.LevelIcon.Rank1, AtlasId.LevelIcon.Rank2, AtlasId.LevelIcon.Rank3, AtlasId.LevelIcon.Rank4, AtlasId.LevelIcon.Rank5];

    public enum SkillFrame
    {
        LS,
        AS,
        PS,
    }

    public enum ItemBg
    {
        NotSell,
        Stamina,
        Strength,
        Piece,
    }

    public enum SkillBg
    {
        Atk,
        StatEff,
        Buff,
        Debuff,
        Recover,
    }

    // --- cards, enemies and seals ---

    /// <param name="ae">The icon's player.</param>
    /// <param name="atlas">The icon parts.</param>
    /// <param name="card">The card, owned or made up.</param>
    /// <param name="is_sp">Mark the cards that the running event favours.</param>
    public static void SetCardIcon(Qx.AePlayer ae, Qx.Atlas atlas, CardData card, bool is_sp)
    {
        SetPicture(ae, Chara.Icon, card.Md.Icon);
        ae[Chara.Iconframe].Texture = atlas[CARD_FRAME[(int)card.Md.Rarity]];
        ae[Chara.TextLv].String = LevelText(card.Lv);
        SetMark(ae[Chara.Element], atlas, ELEMENT, (int)card.Md.time - 1);
        SetMark(ae[Chara.Position], atlas, POS, (int)card.Md.Postion);
        SetMark(ae[Chara.Star], atlas, STAR, card.Rank - 1);
        HideStates(ae);
        if (GetSpecialMark(card, is_sp) is { } rarity)
        {
            SetMark(ae[Chara.BonusArrow], atlas, [BonusArrowSR, BonusArrowSSR], rarity);
            SetMark(ae[Chara.Bonus], atlas, [BonusSR, BonusSSR], rarity);
        }
    }

    public static void SetCardIcon(Qx.AePlayer ae, Qx.Atlas atlas, long card_uid, bool is_sp) => SetCardIcon(ae, atlas, UserData.Card[card_uid], is_sp);

    public static void SetCardMdIcon(Qx.AePlayer ae, Qx.Atlas atlas, int card_id)
    {
        var md = MasterData.Card[card_id];
        SetPicture(ae, Chara.Icon, md.Icon);
        ae[Chara.Iconframe].Texture = atlas[CARD_FRAME[(int)md.Rarity]];
        ae[Chara.TextLv].String = "";
        SetMark(ae[Chara.Element], atlas, ELEMENT, (int)md.time - 1);
        SetMark(ae[Chara.Position], atlas, POS, (int)md.Postion);
        SetMark(ae[Chara.Star], atlas, STAR, (int)md.Rarity);
        HideStates(ae);
    }

    /// <summary>The bare picture and frame, for profiles and lists of players.</summary>
    public static void SetFavoriteCardIcon(Qx.AePlayer ae, Qx.Atlas atlas, int card_id)
    {
        var md = MasterData.Card[card_id];
        SetPicture(ae, Chara.Icon, md.Icon);
        ae[Chara.Iconframe].Texture = atlas[CARD_FRAME[(int)md.Rarity]];
        ae[Chara.TextLv].String = "";
        Hide(ae, Chara.Element, Chara.Position, Chara.Star);
        HideStates(ae);
    }

    public static void SetEnemyIcon(Qx.AePlayer ae, Qx.Atlas atlas, MasterQuestEnemy.Items enemy)
    {
        var md = MasterData.Enemy[enemy.enemy];
        SetPicture(ae, Chara.Icon, (Id.Atlas)md.card_icon);
        ae[Chara.Iconframe].Texture = atlas[enemy.boss == 1 ? Iconframe_0004 : Iconframe_0003];
        ae[Chara.TextLv].String = LevelText(Math.Max(1, (int)MathF.Round(enemy.lv)));
        SetMark(ae[Chara.Element], atlas, ELEMENT, (int)md.time - 1);
        Hide(ae, Chara.Position, Chara.Star);
        HideStates(ae);
    }

    public static void SetSealIcon(Qx.AePlayer ae, Qx.Atlas atlas, SealData seal)
    {
        SetPicture(ae, Chara.Icon, seal.Md.Icon);
        ae[Chara.Iconframe].Texture = atlas[SEAL_FRAME];
        ae[Chara.TextLv].String = LevelText(seal.Lv);
        SetMark(ae[Chara.Star], atlas, STAR, seal.Rank - 1);
        Hide(ae, Chara.Element, Chara.Position);
        HideStates(ae);
    }

    public static void SetSealIcon(Qx.AePlayer ae, Qx.Atlas atlas, long seal_uid) => SetSealIcon(ae, atlas, UserData.Seal[seal_uid]);

    public static void SetSealMdIcon(Qx.AePlayer ae, Qx.Atlas atlas, int seal_id)
    {
        var md = MasterData.Seal[seal_id];
        SetPicture(ae, Chara.Icon, md.Icon);
        ae[Chara.Iconframe].Texture = atlas[CARD_FRAME[1]];
        ae[Chara.TextLv].String = "";
        SetMark(ae[Chara.Star], atlas, STAR, Math.Max(0, md.rank - 1));
        Hide(ae, Chara.Element, Chara.Position);
        HideStates(ae);
    }

    public static void SetSubIcon(Qx.AePlayer ae, ISubSlot sub, Qx.Atlas atlas)
    {
        var is_card = sub.SubType == Network.Api.TeamSubType.CARD;
        SetPicture(ae, Chara.Icon, is_card ? MasterData.Card[sub.MDID].Icon : MasterData.Seal[sub.MDID].Icon);
        ae[Chara.Iconframe].Texture = atlas[is_card ? CARD_FRAME[sub.Rarity - 1] : SEAL_FRAME];
        ae[Chara.TextLv].String = "";
        Hide(ae, Chara.Element, Chara.Position, Chara.Star, Chara.Skill);
        HideStates(ae);
    }

    public static void SetSubIcon(Qx.AePlayer ae, SubSlotData sub, Qx.Atlas atlas)
    {
        if (sub.Instance is { } instance)
        {
            SetSubIcon(ae, instance, atlas);
        }
    }

    // --- items, currencies and rewards ---

    public static void SetItemIcon(Qx.AePlayer ae, Qx.Atlas atlas, int item_id, int qty)
    {
        var md = MasterData.Items[item_id];
        SetItem(ae, atlas, md.Icon, ITEM_FRAME[md.frame - 1], GetItemBg(md), qty);
    }

    public static void SetItemSetIcon(Qx.AePlayer ae, Qx.Atlas atlas, int itemset_id, int qty)
    {
        var md = MasterData.ItemSets[itemset_id];
        SetItem(ae, atlas, md.Icon, ITEM_FRAME[md.frame - 1], ITEM_BG[0], qty);
    }

    public static void SetRandomItemIcon(Qx.AePlayer ae, Qx.Atlas atlas, int random_item_id, int qty)
    {
        var md = MasterData.RandomItems[random_item_id];
        SetItem(ae, atlas, md.Icon, ITEM_FRAME[md.frame - 1], ITEM_BG[0], qty);
    }

    public static void SetCurrencyIcon(Qx.AePlayer ae, Qx.Atlas atlas, Id.CURRENCY_TYPE type, int qty)
        => SetItem(ae, atlas, GetCurrencyIcon(type), ITEM_FRAME[3], ITEM_BG[0], qty);

    public static void SetRewardIcon(Qx.AePlayer ae, Qx.Atlas atlas, int type, int iid, int qty)
    {
        var kind = (Id.ITEM_TYPES)type;
        switch (kind)
        {
            case Id.ITEM_TYPES.ITEM:
                SetItemIcon(ae, atlas, iid, qty);
                break;
            case Id.ITEM_TYPES.PAY_CURRENCY or Id.ITEM_TYPES.FREE_CURRENCY:
                SetCurrencyIcon(ae, atlas, Id.CURRENCY_TYPE.CURRENCY, qty);
                break;
            case Id.ITEM_TYPES.ITEM_SET:
                SetItemSetIcon(ae, atlas, iid, qty);
                break;
            case Id.ITEM_TYPES.RANDOM_ITEM:
                SetRandomItemIcon(ae, atlas, iid, qty);
                break;
            default:
                SetItem(ae, atlas, GetIconAtlas(kind, iid), GetRewardFrame(kind, iid), ITEM_BG[0], qty);
                break;
        }
    }

    public static void SetRewardIcon(Qx.AePlayer ae, Qx.Atlas atlas, Network.Api.CommonRewardItemResultData reward)
        => SetRewardIcon(ae, atlas, reward.type, reward.iid, reward.qty);

    public static Id.Atlas GetIconAtlas(Id.ITEM_TYPES type, int iid) => type switch
    {
        Id.ITEM_TYPES.ITEM => MasterData.Items[iid].Icon,
        Id.ITEM_TYPES.PAY_CURRENCY or Id.ITEM_TYPES.FREE_CURRENCY => GetIcon(Id.CONSTANTS.ICON_CURRENCY),
        Id.ITEM_TYPES.ITEM_SET => MasterData.ItemSets[iid].Icon,
        Id.ITEM_TYPES.CARD => GetCardIcon(iid),
        Id.ITEM_TYPES.PLAYER_EXP => GetIcon(Id.CONSTANTS.ICON_EXP),
        Id.ITEM_TYPES.STAMINA => GetIcon(Id.CONSTANTS.ICON_STAMINA),
        Id.ITEM_TYPES.SEAL => MasterData.Seal[iid].Icon,
        Id.ITEM_TYPES.RANDOM_ITEM => MasterData.RandomItems[iid].Icon,
        Id.ITEM_TYPES.TITLE => GetIcon(Id.CONSTANTS.ICON_TITLE),
        Id.ITEM_TYPES.STAMP => MasterData.Stamp[iid].Icon,
        Id.ITEM_TYPES.GIFT => MasterData.Gift[iid].Icon,
        _ => MasterData.Items[MasterData.Constants[Id.CONSTANTS.CREDIT_ITEM_ID]].Icon,
    };

    public static Id.Atlas GetCurrencyIcon(Id.CURRENCY_TYPE type)
    {
        var row = MasterData.CurrencyType[(int)type];
        return GetIconAtlas(row.item_type_id, row.item_id);
    }

    public static Id.Atlas GetCardIcon(int id) => MasterData.Card[id].Icon;

    public static int GetItemBg(MasterItems.Items md) => ITEM_BG[(int)(md switch
    {
        { effect_type: Id.ITEM_EFFECT_TYPE.PIECE } => ItemBg.Piece,
        { effect_type: Id.ITEM_EFFECT_TYPE.STAMINA_RECOVER } => ItemBg.Stamina,
        { item_kind: (int)Id.ITEM_KIND.STRENGTH } => ItemBg.Strength,
        _ => ItemBg.NotSell,
    })];

    // --- skills and campaigns ---

    /// <param name="ae">The icon's player.</param>
    /// <param name="atlas">The icon parts.</param>
    /// <param name="md">A special, skill or passive action; nothing else shows a picture.</param>
    /// <param name="lv">0 or below is not written.</param>
    public static void SetSkillIcon(Qx.AePlayer ae, Qx.Atlas atlas, IMasterItem? md, int lv)
    {
        ae[Skill.TextLv].String = "";
        Hide(ae, Skill.Unselectable, Skill.Cursor);
        (Id.Atlas Icon, SkillFrame Frame)? look = md switch
        {
            MasterActionSpecial.Items special => (special.Icon, SkillFrame.LS),
            MasterActionSkill.Items skill => (skill.Icon, SkillFrame.AS),
            MasterActionPassive.Items passive => (passive.Icon, SkillFrame.PS),
            _ => null,
        };
        if (look is { } found)
        {
            SetPicture(ae, Skill.Icon, found.Icon);
            ae[Skill.Iconframe].Texture = atlas[SKILL_FRAME[(int)found.Frame]];
            ae[Skill.TextLv].String = lv > 0 ? LevelText(lv) : "";
        }
    }

    public static void SetCampaignIcon(Qx.AePlayer ae, MasterCampaign.Items md)
    {
        SetPicture(ae, AeId.IconCampaign96.Icon, (Id.Atlas)md.icon);
        if (MasterData.EventSchedule.ContainsKey(md.schedule_id))
        {
            ae[AeId.IconCampaign96.TextLimit].String = GameUtil.GetRemainTime(MasterData.EventSchedule[md.schedule_id].RestTime);
        }
    }

    // --- parts ---

    internal static void Hide(Qx.AePlayer ae, params ReadOnlySpan<int> layers)
    {
        foreach (var layer in layers)
        {
            ae[layer].Visible = false;
        }
    }

    /// <summary>As many stars as the rank has.</summary>
    internal static void ShowStars(Qx.AePlayer ae, int[] layers, int rank)
    {
        for (var i = 0; i < layers.Length; i++)
        {
            ae[layers[i]].Visible = rank > i;
        }
    }

    /// <summary>A mark by its number; outside the table there is none to show.</summary>
    private static void SetMark(Qx.AeLayer layer, Qx.Atlas atlas, int[] table, int index)
    {
        layer.Visible = index >= 0 && index < table.Length;
        if (layer.Visible)
        {
            layer.Texture = atlas[table[index]];
        }
    }

    private static void SetPicture(Qx.AePlayer ae, int layer, Id.Atlas id) => IconTaskSet(ae[layer], Loader.Atlas.LoadAsync(id), false);

    private static string LevelText(int lv) => GameUtil.Text(Id.SYSTEM_TEXT.COMMON_LV, lv);

    private static Id.Atlas GetIcon(Id.CONSTANTS id) => MasterData.Icon[MasterData.Constants[id]].icon;

    /// <summary>Everything that tells a state of the entry, on the character template.</summary>
    private static void HideStates(Qx.AePlayer ae)
        => Hide(ae, Chara.Release, Chara.Cursor, Chara.Unselectable, Chara.UsedMain, Chara.UsedSub, Chara.IconBg, Chara.BonusArrow, Chara.Bonus, Chara.Badge, Chara.Used);

    /// <summary>0 for an SR and 1 for an SSR card that the running event favours.</summary>
    private static int? GetSpecialMark(CardData card, bool is_sp)
    {
        if (!is_sp || card.Md.Rarity is not (CardRarity.SR or CardRarity.SSR)
            || MasterData.EventSpecialCard.GetSpecialId(UserData.Quest.QuestEventId, card.CardId) < 1)
        {
            return null;
        }
        return card.Md.Rarity - CardRarity.SR;
    }

    private static void SetItem(Qx.AePlayer ae, Qx.Atlas atlas, Id.Atlas icon, int frame, int bg, int qty)
    {
        SetPicture(ae, Item.Icon, icon);
        ae[Item.Iconframe].Texture = atlas[frame];
        ae[Item.IconBg].Texture = atlas[bg];
        ae[Item.TextNum].String = qty < 0 ? "" : qty.ToString(CultureInfo.InvariantCulture);
        Hide(ae, Item.Cursor, Item.Unselectable, Item.Bonus, Item.Star);
    }

    private static int GetRewardFrame(Id.ITEM_TYPES type, int iid) => type switch
    {
        Id.ITEM_TYPES.CARD => CARD_FRAME[(int)MasterData.Card[iid].Rarity],
        Id.ITEM_TYPES.SEAL => SEAL_FRAME,
        Id.ITEM_TYPES.CHARA_EXP or Id.ITEM_TYPES.PLAYER_EXP or Id.ITEM_TYPES.STAMINA
            or Id.ITEM_TYPES.TITLE or Id.ITEM_TYPES.STAMP or Id.ITEM_TYPES.GIFT => ITEM_FRAME[1],
        _ => ITEM_FRAME[0],
    };
}
