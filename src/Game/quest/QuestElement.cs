using System.Globalization;
using QxUtil;
using static Id.SYSTEM_TEXT;

/// <summary>
/// A quest as an entry of a list. Lists differ in their cells only: subclasses name the layers. The newest quest is shown by an animation of its
/// own, which lies in the cell.
/// </summary>
public abstract class QuestElement : ElementBase
{
    private const char WIDE_SPACE = '\u3000';

    private readonly Layers layers_;
    private readonly Layers? next_;
    private readonly int[] tap_;
    private readonly MasterDrop.Items? drop_;
    private readonly string info_text_;

    private protected QuestElement(MasterQuest.Items quest, int[] tap, Layers layers, Layers? next = null)
    {
        (Quest, tap_, layers_, next_) = (quest, tap, layers, next);
        drop_ = MasterData.Drop.GetRareDropItem(quest.id);
        info_text_ = GetInfoText(quest);
    }

    public MasterQuest.Items Quest { get; }

    /// <summary>Open and not won yet.</summary>
    public bool Next => State == QuestData.StageState.Enable;

    public bool Lock => State == QuestData.StageState.Disable;

    public override bool Tap
    {
        get
        {
            for (var i = 0; Ready && i < tap_.Length; i++)
            {
                if (Ae[tap_[i]].Tap)
                {
                    return true;
                }
            }
            return false;
        }
    }

    private QuestData.StageState State => UserData.Quest[Quest.id];

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        var icon = ae_elm.ChildAe![0];
        var is_next = next_ != null && Next;
        Fill(Ae, layers_, is_next ? null : icon);
        if (next_ != null)
        {
            var ae = ae_elm.ChildAe[1];
            Fill(ae, next_, is_next ? icon : null);
            Ae[layers_.Position].AePlayer = ae;
            if (is_next)
            {
                ae.Play();
            }
            else
            {
                ae.Stop();
            }
        }
        if (drop_ == null)
        {
            icon.Stop();
            return;
        }
        icon.Play();
        IconUtil.SetRewardIcon(icon, ae_elm.ChildAtlas![0], (int)drop_.item_type_id, drop_.item_id, -1);
    }

    /// <summary>What else the cell or its twin for the newest quest shows.</summary>
    private protected virtual void FillMore(Qx.AePlayer ae, bool is_next) { }

    /// <summary>What a play costs, and how many are left today.</summary>
    private static string GetInfoText(MasterQuest.Items quest)
    {
        var limit = quest.Limit;
        var cost = limit is { IsTicket: true }
            ? GameUtil.Text(EVENT_QUEST_ELM_TICKET, MasterData.Items[limit.key_item].name, limit.count)
            : GameUtil.Text(MAIN_QUEST_ELM_STAMINA, quest.StaminaCost);
        return UserData.Quest.GetPlays(quest) is var (left, _) ? cost + WIDE_SPACE + GameUtil.Text(MAIN_QUEST_ELM_REMAIN, left) : cost;
    }

    private void Fill(Qx.AePlayer ae, Layers layers, Qx.AePlayer? icon)
    {
        var state = State;
        ae[layers.Title].String = Quest.mission_title;
        ae[layers.Info].String = info_text_;
        ae[layers.Power].String = Quest.battle_point.ToString(CultureInfo.InvariantCulture);
        ae[layers.Star1].Visible = state >= QuestData.StageState.Star1;
        ae[layers.Star2].Visible = state >= QuestData.StageState.Star2;
        ae[layers.Star3].Visible = state >= QuestData.StageState.Star3;
        ae[layers.Icon].AePlayer = icon;
        if (layers.Lock >= 0)
        {
            ae[layers.Lock].Visible = state == QuestData.StageState.Disable;
        }
        if (layers.Clear >= 0)
        {
            ae[layers.Clear].Visible = state >= QuestData.StageState.Star1;
        }
        FillMore(ae, layers == next_);
    }

    /// <param name="Icon">Holds what the quest gives most seldom.</param>
    /// <param name="Position">Holds the animation of the newest quest.</param>
    private protected sealed record Layers(
        int Icon, int Title, int Info, int Power, int Star1, int Star2, int Star3, int Lock = -1, int Clear = -1, int Position = -1);
}
