/// <summary>What the leaders of a treasure hunt add to the party: each for their aptitude, and more when three of them have something in common.</summary>
public readonly record struct LeaderBonus(HuntPower Percent, bool IsSameTime, bool IsSameType)
{
    public const int LEADERS = 3;

    public static LeaderBonus Of(MasterCard.Items[] leaders, MasterConstants constants)
    {
        var is_full = leaders.Length == LEADERS;
        var is_same_time = is_full && leaders.All(leader => leader.time == leaders[0].time);
        var is_same_type = is_full && leaders.All(leader => leader.treasure == leaders[0].treasure);
        var more = is_same_time ? constants[Id.CONSTANTS.TREASURE_HUNT_TIME_BONUS] : 0;
        var percent = leaders.Aggregate(default(HuntPower), (sum, leader) => sum + HuntPower.Of(leader.treasure, leader.treasure_bonus + more));
        return new(is_same_type ? percent + HuntPower.Of(leaders[0].treasure, constants[Id.CONSTANTS.TREASURE_HUNT_TYPE_BONUS]) : percent, is_same_time, is_same_type);
    }
}
