/// <summary>What a card is before anybody owns it. "min" is level 1, "max" the level cap.</summary>
public sealed class MasterCard : MasterBase<MasterCard.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "";    // takes disp_name when the table is built
        public string disp_name = "";
        public string hira = "";    // reading, sorts by name
        public int card_icon;    // MasterIcon
        public Id.Atlas card, card_big, card_home, gacha;
        public Id.Prefab kira_card, kira_card_big;    // animated pictures of star rank 5, negative is none
        public Id.Prefab battle_spine;
        public Id.TIME time;
        public Id.TREASURE_HUNT_TYPE treasure;
        public int treasure_bonus, chara;
        public int rank, rank_max, trust_max, dicipline_max;
        public int pos;    // battle placement
        public int max_lv;
        public int hp_min, hp_max, attack_min, attack_max, defence_min, defence_max;
        public int skill_atk_min, skill_atk_max, skill_def_min, skill_def_max;
        public int resist_hit, resist_slash, resist_thrust, resist_special;
        public int action_attack, duplicate_item_type, duplicate_item_id, duplicate_quantity, dicipline_type;
        public int piece, piece_count;    // item and quantity that unlock the card
        public int rank_up_type, schedule_id;

        public int MasterId => id;

        public MasterChara.Items CharaMst => Tables.Chara[chara];

        public ePosition Postion => pos switch { < 200 => ePosition.Front, < 400 => ePosition.Middle, _ => ePosition.Rear };

        public Id.Atlas Icon => Tables.Icon[card_icon].icon;

        public CardRarity Rarity => (CardRarity)(rank - 1);

        public Id.TREASURE_HUNT_TYPE Tresure => treasure;

        /// <summary>Whether the card has been released; it stays so after the schedule's end.</summary>
        public bool IsActive =>
            schedule_id == 0 || (Tables.EventSchedule.ContainsKey(schedule_id) && Tables.EventSchedule[schedule_id].IsStart);

        internal bool HasPieces => UserData.Item.GetQuantity(piece) >= piece_count;
    }

    protected override void Create(Items[] rows)
    {
        base.Create(rows);
        foreach (var row in Values)
        {
            row.name = row.disp_name;
        }
    }

    /// <summary>Whether the player can unlock the card with pieces now.</summary>
    public bool CheckUnlock(int card_id) => !UserData.Card.CheckHave(card_id) && ContainsKey(card_id) && this[card_id].HasPieces;

    /// <summary>Whether any released card can be unlocked now.</summary>
    public bool CheckUnlockExist() =>
        First(0, static (row, _) => !UserData.Card.CheckHave(row.id) && row.IsActive && row.HasPieces) != null;
}

/// <summary>Where in the battle's rows a card stands.</summary>
public enum ePosition
{
    Front,
    Middle,
    Rear,
}

public enum CardRarity
{
    R,
    SR,
    SSR,
}
