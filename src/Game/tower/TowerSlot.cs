using Qx;
using QxUtil;
using Sheet = AeId.TowerPartySheet;

/// <summary>One slot of the tower's party, with the strength that its card has left: a candle, which doesn't grow again.</summary>
public sealed class TowerSlot() : SlotFrame(Id.Ae.TowerPartySheet, Id.Atlas.TowerEvent, Id.Ae.IconChara192, Id.Ae.IconChara096, Sheet.MainIcon, SUB_TAP)
{
    private static readonly int[] SUB_TAP = [Sheet.StatusIcon1, Sheet.StatusIcon2, Sheet.StatusIcon3, Sheet.StatusIcon4];

    /// <param name="slot">What the slot holds.</param>
    /// <param name="quest_id">The floor where it goes.</param>
    /// <param name="atlas">The icon parts.</param>
    /// <param name="tower">The tower's pictures.</param>
    public void Show(SlotData slot, int quest_id, Atlas atlas, Atlas tower)
    {
        SlotAe.Play();
        IconUtil.SetTowerSlotIcon(MainAe, SubAe, SlotAe, slot, atlas, true);
        var card = slot.Main;
        foreach (var layer in (ReadOnlySpan<int>)[Sheet.HpBarGauge1, Sheet.HpBar1, Sheet.SpBarGauge1, Sheet.SpBar1])
        {
            SlotAe[layer].Visible = card != null;
        }
        if (card == null)
        {
            return;
        }
        if (SlotAe[Sheet.HpBar1] is not Candle)
        {
            SlotAe[Sheet.HpBar1] = new Candle(SlotAe[Sheet.HpBar1], tower[AtlasId.TowerEvent.Flame]);
            SlotAe[Sheet.SpBar1] = new AeLayerGauge(SlotAe[Sheet.SpBar1]);
        }
        var state = UserData.Tower.Cards![card.UID];
        ((AeLayerGauge)SlotAe[Sheet.HpBar1]).Rate = state.IsDead ? 0 : state.HpRate;
        ((AeLayerGauge)SlotAe[Sheet.SpBar1]).Rate = state.IsDead ? 0 : state.LsRate;

        var is_admitted = MasterData.TowerRules.Admits(quest_id, card.Md.time);
        MainAe[AeId.IconChara192.Unselectable].Visible = !is_admitted;
        MainAe[AeId.IconChara192.TextStatus].String = is_admitted ? "" : MasterData.TextSystem[Id.SYSTEM_TEXT.TOWER_DETAIL_TEAM_CONDITION_ERROR_ICON];
    }

    /// <summary>Burns down from the top, where its flame sits.</summary>
    private sealed class Candle : AeLayerGauge
    {
        private const float WIDE = 2.1f, HIGH = 2.9f;       // the flame's light, in widths of the candle

        private readonly Atlas.Texture flame_;

        public Candle(AeLayer layer, Atlas.Texture flame) : base(layer) => (Direction, flame_) = (VERTICAL, flame);

        public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
        {
            base.Disp(ae, ref dat);
            if (Rate <= 0)
            {
                return;
            }
            var width = MathF.Abs(pos_.X1 - pos_.X0);
            var flicker = 1 + 0.05f * MathF.Sin(Engine.Clock.FrameCount * 0.21f + pos_.X0) + 0.03f * MathF.Sin(Engine.Clock.FrameCount * 0.47f);
            var up = pos_.Y3 > pos_.Y0 ? 1 : -1;
            float x = (pos_.X2 + pos_.X3) / 2, half = width * WIDE / 2, foot = pos_.Y3 - up * width * 0.9f, top = foot + up * width * HIGH * flicker;
            var light = pos_;
            (light.X0, light.X1, light.X2, light.X3) = (x - half, x + half, x + half, x - half);
            (light.Y0, light.Y1, light.Y2, light.Y3) = (foot, foot, top, top);
            Sprite.Disp(flame_, light, DrawColor(ae, ref dat), dat.Attr);
        }
    }
}
