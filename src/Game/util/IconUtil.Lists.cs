using System.Globalization;
using QxUtil;
using static AtlasId.Icon;
using Cell = AeId.ListChara;

/// <content>List cells of cards and seals: an icon with the value by which the list is sorted.</content>
public static partial class IconUtil
{
    private const int LIST_ICON_NAME_MAX = 8;
    private const string SEAL_WORD = " Seal";       // ends every seal's English name: among seals it tells nothing

    /// <param name="ae">The cell's player.</param>
    /// <param name="atlas">The icon parts.</param>
    /// <param name="card">An owned card.</param>
    /// <param name="info">The value under the icon.</param>
    /// <param name="is_sp">Mark the cards that the running event favours.</param>
    /// <param name="is_badge">Show whether the card can grow and where it is in use.</param>
    public static void SetCardListIcon(Qx.AePlayer ae, Qx.Atlas atlas, CardData card, IconInfo info, bool is_sp, bool is_badge)
    {
        SetCardCell(ae, atlas, card, card.Rank - 1);
        ae[Cell.TextLv].String = LevelText(card.Lv);
        ae[Cell.TextStatus].String = "";
        ae[Cell.Badge].Visible = is_badge && card.StrengthEnable;
        ae[Cell.Used].Visible = is_badge && card.IsTeam;
        if (info == IconInfo.Gauge)
        {
            SetGauges(ae, card.UID);
        }
        else
        {
            SetValue(ae, GetValueText(card, info));
        }
        if (GetSpecialMark(card, is_sp) is { } rarity)
        {
            SetMark(ae[Cell.BonusArrow], atlas, [BonusArrowSR, BonusArrowSSR], rarity);
        }
    }

    public static void SetCardListIcon(Qx.AePlayer ae, Qx.Atlas atlas, long card_uid, IconInfo info, bool is_sp, bool is_badge)
        => SetCardListIcon(ae, atlas, UserData.Card[card_uid], info, is_sp, is_badge);

    /// <summary>A card that the player does not own yet.</summary>
    public static void SetUnlockCardListIcon(Qx.AePlayer ae, Qx.Atlas atlas, CardData card, IconInfo info)
    {
        SetCardCell(ae, atlas, card, (int)card.Md.Rarity);
        ae[Cell.TextLv].String = "";
        Hide(ae, Cell.Badge, Cell.Used);
        if (info is not (IconInfo.Discipline or IconInfo.Trust))
        {
            SetValue(ae, GetValueText(card, info));
        }
    }

    public static void SetSealListIcon(Qx.AePlayer ae, Qx.Atlas atlas, SealData seal, IconInfo info, bool is_badge)
    {
        SetPicture(ae, Cell.Icon, seal.Md.Icon);
        ae[Cell.Iconframe].Texture = atlas[SEAL_FRAME];
        ae[Cell.TextLv].String = LevelText(seal.Lv);
        ae[Cell.TextStatus].String = "";
        SetMark(ae[Cell.Star], atlas, STAR, seal.Rank - 1);
        Hide(ae, Cell.Element, Cell.Position);
        HideCellStates(ae);
        ae[Cell.Badge].Visible = is_badge && seal.StrengthEnable;
        ae[Cell.Used].Visible = is_badge && seal.IsTeam;
        SetValue(ae, GetValueText(seal, info) ?? "");       // seals don't fight in the tower: no gauges
    }

    public static void SetSealListIcon(Qx.AePlayer ae, Qx.Atlas atlas, long seal_uid, IconInfo info, bool is_badge)
        => SetSealListIcon(ae, atlas, UserData.Seal[seal_uid], info, is_badge);

    private static void SetCardCell(Qx.AePlayer ae, Qx.Atlas atlas, CardData card, int star)
    {
        SetPicture(ae, Cell.Icon, card.Md.Icon);
        ae[Cell.Iconframe].Texture = atlas[CARD_FRAME[(int)card.Md.Rarity]];
        SetMark(ae[Cell.Element], atlas, ELEMENT, (int)card.Md.time - 1);
        SetMark(ae[Cell.Position], atlas, POS, (int)card.Md.Postion);
        SetMark(ae[Cell.Star], atlas, STAR, star);
        HideCellStates(ae);
    }

    private static void HideCellStates(Qx.AePlayer ae)
        => Hide(ae, Cell.Release, Cell.GaugeBase, Cell.GaugeHp, Cell.GaugeSp, Cell.Cursor, Cell.UsedMain, Cell.UsedSub, Cell.IconBg, Cell.Unselectable, Cell.BonusArrow, Cell.Bonus);

    private static void SetValue(Qx.AePlayer ae, string? text)
    {
        if (text != null)
        {
            ae[Cell.TextName].String = text;
        }
    }

    /// <summary>As much of a name as a cell has room for.</summary>
    private static string ShortName(string name)
        => SaveLoad.IsJapanese ? name.NameOmitted(LIST_ICON_NAME_MAX, "…") : name.Replace(SEAL_WORD, "", StringComparison.Ordinal);

    private static string? GetValueText(CardData card, IconInfo info) => info switch
    {
        IconInfo.Name => ShortName(card.Md.name),
        IconInfo.Power => Labelled(info, card.CombatPower),
        IconInfo.Discipline => Labelled(info, "+" + card.Dicipline.ToString(CultureInfo.InvariantCulture)),
        IconInfo.Trust => Labelled(info, card.TrustLv.ToString(CultureInfo.InvariantCulture)),
        IconInfo.Hp => Labelled(info, card.DispHp),
        IconInfo.Atk => Labelled(info, card.DispAtk),
        IconInfo.Def => Labelled(info, card.DispDef),
        IconInfo.SkillAtk => Labelled(info, card.DispSkillAtk),
        IconInfo.SkillDef => Labelled(info, card.DispSkillDef),
        IconInfo.ResistHit => Labelled(info, card.DispResistHit),
        IconInfo.ResistSlash => Labelled(info, card.DispResistSlash),
        IconInfo.ResistThrust => Labelled(info, card.DispResistThrust),
        IconInfo.ResistSpecial => Labelled(info, card.DispResistSpecial),
        _ => null,
    };

    private static string? GetValueText(SealData seal, IconInfo info) => info switch
    {
        IconInfo.Name => ShortName(seal.Md.name),
        IconInfo.Power => Labelled(info, seal.SubCombatPower),
        IconInfo.Hp => Labelled(info, seal.DispSubHp),
        IconInfo.Atk => Labelled(info, seal.DispSubAtk),
        IconInfo.Def => Labelled(info, seal.DispSubDef),
        IconInfo.SkillAtk => Labelled(info, seal.DispSubSkillAtk),
        IconInfo.SkillDef => Labelled(info, seal.DispSubSkillDef),
        IconInfo.ResistHit => Labelled(info, seal.DispSubResistHit),
        IconInfo.ResistSlash => Labelled(info, seal.DispSubResistSlash),
        IconInfo.ResistThrust => Labelled(info, seal.DispSubResistThrust),
        IconInfo.ResistSpecial => Labelled(info, seal.DispSubResistSpecial),
        _ => null,
    };

    private static string Labelled(IconInfo info, int value) => Labelled(info, value.ToComma());

    private static string Labelled(IconInfo info, string value)
        => GameUtil.Text(Id.SYSTEM_TEXT.COM_ADD_INFO, SortUtil.GetIconInfoText(info, true), value);

    /// <summary>What the tower left of the card: hit points and charge.</summary>
    private static void SetGauges(Qx.AePlayer ae, long uid)
    {
        ae[Cell.TextName].String = "";
        if (UserData.Tower.Cards?[uid] is not { } card)
        {
            return;
        }
        ae[Cell.GaugeBase].Visible = true;
        SetGauge(ae, Cell.GaugeHp, card.IsDead ? 0 : card.HpRate);
        SetGauge(ae, Cell.GaugeSp, card.IsDead ? 0 : card.LsRate);
    }

    private static void SetGauge(Qx.AePlayer ae, int layer, float rate)
    {
        if (ae[layer] is not AeLayerGauge gauge)
        {
            ae[layer] = gauge = new AeLayerGauge(ae[layer]);
        }
        gauge.Visible = true;
        gauge.Rate = rate;
    }
}
