/// <summary>Areas that hold quests.</summary>
public sealed class MasterQuestArea : MasterBase<MasterQuestArea.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "", title = "", outline = "";
        public Id.QUEST_TYPE type;
        public string disp_name = "";

        public int MasterId => id;

        /// <summary>It belonged to an event that isn't open now.</summary>
        public bool IsOver => Tables.Event.Find(EventId) is { IsActive: false };

        private int ev_id = -1;

        /// <summary>The event that the area belongs to, -1 if to none.</summary>
        public int EventId
        {
            get
            {
                if (ev_id <= 0)
                {
                    var found = type switch
                    {
                        Id.QUEST_TYPE.EVENT => Tables.EventEarly.GetEventId(id) ?? Tables.EventMid.GetEventId(id),
                        Id.QUEST_TYPE.TOWER => Tables.Tower.GetEventId(id),
                        _ => null,
                    };
                    ev_id = found ?? ev_id;
                }
                return ev_id;
            }
        }
    }
}
