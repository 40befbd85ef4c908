/// <summary>Rewards whose content the server draws.</summary>
public sealed class MasterRandomItems : MasterBase<MasterRandomItems.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "", text = "";
        public int icon;    // below 1: the default picture
        public int frame;

        public int MasterId => id;

        public Id.Atlas Icon => icon < 1 ? Id.Atlas.CurrencyIconTex_Itemicon_currency_0002 : Tables.Icon[icon].icon;
    }
}
