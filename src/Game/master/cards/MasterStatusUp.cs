/// <summary>Lasting raises that stories grant to a card.</summary>
public sealed class MasterStatusUp : MasterBase<MasterStatusUp.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int card_id, hp, attack, defence, skill_atk, skill_def;

        public int MasterId => id;
    }
}
