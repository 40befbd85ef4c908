using System.Globalization;
using QxUtil;
using Chara = AeId.IconChara096;
using Form = AeId.QuestUnit;
using Pvp = AeId.PvPUnitSheet;
using Support = AeId.SupportUnit;
using Tower = AeId.TowerPartySheet;

/// <content>Team slots: the main card's icon and four smaller ones for what sits in its sub slots.</content>
public static partial class IconUtil
{
    private static readonly Sheet FORM = new(
        Form.EmptyUnit,
        [Form.EmptySub1, Form.EmptySub2, Form.EmptySub3, Form.EmptySub4],
        [Form.LockSub1, Form.LockSub2, Form.LockSub3, Form.LockSub4],
        [Form.TextLockSub1, Form.TextLockSub2, Form.TextLockSub3, Form.TextLockSub4]);

    private static readonly Sheet SUPPORT = new(
        Support.EmptyUnit,
        [Support.EmptySub1, Support.EmptySub2, Support.EmptySub3, Support.EmptySub4],
        [Support.Lock1, Support.Lock2, Support.Lock3, Support.Lock4],
        [Support.TextTrust1, Support.TextTrust2, Support.TextTrust3, Support.TextTrust4]);

    private static readonly Sheet TOWER = new(
        Tower.UnitEmpty,
        [Tower.UnitEmptySub1, Tower.UnitEmptySub2, Tower.UnitEmptySub3, Tower.UnitEmptySub4],
        [Tower.UnitLock1, Tower.UnitLock2, Tower.UnitLock3, Tower.UnitLock4],
        [Tower.TextNum1, Tower.TextNum2, Tower.TextNum3, Tower.TextNum4]);

    /// <summary>Layers of a sheet that holds a slot; the arrays go by sub slot.</summary>
    private sealed record Sheet(int Empty, int[] SubEmpty, int[] SubLock, int[] SubLockText);

    // the sub slots' layers of two sheets that other screens fill themselves

    public static int[] SUB_EMPTY => FORM.SubEmpty;

    public static int[] SUB_LOCK => FORM.SubLock;

    public static int[] SUB_LOCK_TEXT => FORM.SubLockText;

    public static int[] SUB_EMPTY_SUP => SUPPORT.SubEmpty;

    public static int[] SUB_LOCK_SUP => SUPPORT.SubLock;

    public static int[] SUB_LOCK_TEXT_SUP => SUPPORT.SubLockText;

    public static int[] SUB_EMPTY_TW => TOWER.SubEmpty;

    public static int[] SUB_LOCK_TW => TOWER.SubLock;

    public static int[] SUB_LOCK_TEXT_TW => TOWER.SubLockText;

    /// <summary>On <see cref="AeId.QuestUnit"/> or <see cref="AeId.FormUnit"/>.</summary>
    public static void SetSlotIcon(Qx.AePlayer ae, Qx.AePlayer[] ae_sub, Qx.AePlayer parent_ae, SlotData? slot, Qx.Atlas atlas, bool is_sp)
        => SetSlot(FORM, ae, ae_sub, parent_ae, slot, atlas, is_sp);

    /// <summary>On <see cref="AeId.SupportUnit"/>.</summary>
    public static void SetSupportSlotIcon(Qx.AePlayer ae, Qx.AePlayer[] ae_sub, Qx.AePlayer parent_ae, SlotData? slot, Qx.Atlas atlas, bool is_sp)
        => SetSlot(SUPPORT, ae, ae_sub, parent_ae, slot, atlas, is_sp);

    /// <summary>On <see cref="AeId.TowerPartySheet"/>.</summary>
    public static void SetTowerSlotIcon(Qx.AePlayer ae, Qx.AePlayer[] ae_sub, Qx.AePlayer parent_ae, SlotData? slot, Qx.Atlas atlas, bool is_sp)
        => SetSlot(TOWER, ae, ae_sub, parent_ae, slot, atlas, is_sp);

    /// <summary>An opponent's or NPC's slot, on <see cref="AeId.PvPUnitSheet"/>.</summary>
    public static void SetEnemySlotIcon(Qx.AePlayer ae, Qx.AePlayer[] ae_sub, Qx.AePlayer parent_ae, SupportData? slot, Qx.Atlas atlas, bool is_sp)
    {
        Hide(
            parent_ae, Pvp.UnitEmpty, Pvp.UnitMainSlot, Pvp.Question, Pvp.UnitLock1, Pvp.UnitLock2, Pvp.UnitLock3, Pvp.UnitLock4,
            Pvp.UnitEmptySub1, Pvp.UnitEmptySub2, Pvp.UnitEmptySub3, Pvp.UnitEmptySub4);
        if (slot?.Main == null)
        {
            parent_ae.Stop();
            return;
        }
        parent_ae.Play();
        SetCardIcon(ae, atlas, slot.Main, is_sp);
        ae.Play();
        for (var i = 0; i < slot.Sub.Length; i++)
        {
            ae_sub[i].Stop();
            if (slot.Sub[i] is { } sub)
            {
                ae_sub[i].Play();
                SetSlotSub(ae_sub[i], atlas, sub.Instance);
            }
        }
    }

    private static void SetSlot(Sheet sheet, Qx.AePlayer ae, Qx.AePlayer[] ae_sub, Qx.AePlayer parent_ae, SlotData? slot, Qx.Atlas atlas, bool is_sp)
    {
        var card = slot?.Main;
        parent_ae[sheet.Empty].Visible = card == null;
        if (card == null)
        {
            ae.Stop();
            foreach (var sub in ae_sub)
            {
                sub.Stop();
            }
            Hide(parent_ae, sheet.SubEmpty);
            Hide(parent_ae, sheet.SubLock);
            Hide(parent_ae, sheet.SubLockText);
            return;
        }
        SetCardIcon(ae, atlas, card, is_sp);
        ae.Play();
        for (var i = 0; i < slot!.Sub.Count; i++)
        {
            var (is_open, sub) = (card.IsSubOpen(i), slot.Sub[i].Instance);
            ae_sub[i].Play();
            ae_sub[i].VisibleReset(is_open && sub != null, child: false);
            parent_ae[sheet.SubEmpty[i]].Visible = is_open && sub == null;
            parent_ae[sheet.SubLock[i]].Visible = !is_open;
            parent_ae[sheet.SubLockText[i]].Visible = !is_open;
            if (!is_open)
            {
                parent_ae[sheet.SubLockText[i]].String = card.SubOpenTrust(i).ToString(CultureInfo.InvariantCulture);
            }
            else if (sub != null)
            {
                SetSlotSub(ae_sub[i], atlas, sub);
            }
        }
    }

    /// <summary>Picture and frame alone; level and texts of the small icon stay as they are.</summary>
    private static void SetSlotSub(Qx.AePlayer ae, Qx.Atlas atlas, ISubSlot? sub)
    {
        Hide(ae, Chara.Element, Chara.Position, Chara.Star);
        HideStates(ae);
        if (sub != null)
        {
            var is_card = sub.SubType == Network.Api.TeamSubType.CARD;
            SetPicture(ae, Chara.Icon, is_card ? MasterData.Card[sub.MDID].Icon : MasterData.Seal[sub.MDID].Icon);
            ae[Chara.Iconframe].Texture = atlas[is_card ? CARD_FRAME[sub.Rarity - 1] : SEAL_FRAME];
        }
    }
}
