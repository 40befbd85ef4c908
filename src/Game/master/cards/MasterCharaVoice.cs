/// <summary>The voice clips of each card; negative is none.</summary>
public sealed class MasterCharaVoice : MasterBase<MasterCharaVoice.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, card;
        public Id.Voice start, esp_cut_end, esp_success, wmove_day, wmove_evening, wmove_night;
        public Id.Voice battle_win, battle_lose, attack1, attack2, attack3, skill1, skill2;
        public Id.Voice sp_cutin, sp_talk, down, damage1, damage2, wait_normal, wait_pinch, recover;
        public Id.Voice gacha, home1, home2, home3, lvup, evolution, battle_start;
        public Id.Voice event_login, event_birthday, hunt_start, hunt_finish, company1, company2, titlecall;

        public int MasterId => card;
    }

    /// <summary>The clips of a card, if it has any.</summary>
    public new Items? this[int card_id] => ContainsKey(card_id) ? base[card_id] : null;
}
