/// <summary>Benefits of subscriptions.</summary>
public sealed class MasterSubscription : MasterBase<MasterSubscription.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id, group, type;
        public string name = "", present_text = "";
        public int present_limit, param_1, param_2, quantity;

        public int MasterId => id;

        /// <summary>It adds to the daily plays for coins or for experience.</summary>
        public bool AddsPlays => type == (int)Id.SUBSCRIPTION_TYPE.ADD_LIMIT
            && (param_1 == Tables.Constants[Id.CONSTANTS.COLLECT_COIN_LIMIT_ID] || param_1 == Tables.Constants[Id.CONSTANTS.COLLECT_EXP_LIMIT_ID]);
    }

    /// <summary>Plays a day that subscriptions add to a limit. Of several for the same one, the first counts.</summary>
    public static int PlaysFor(int limit, IEnumerable<Items> running) => running.FirstOrDefault(row => row.AddsPlays && row.param_1 == limit)?.quantity ?? 0;
}
