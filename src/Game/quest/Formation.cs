/// <summary>Who stands where in a battle: five places on the field, then the reserve, who steps in for the first to fall.</summary>
public sealed class Formation
{
    public const int RESERVE = TeamData.MAX_SLOT;
    public const int SUPPORT = TeamData.MAX_SLOT;
    public const int NOBODY = -1;

    private readonly int[] order_ = new int[TeamData.MAX_SLOT + 1];

    /// <summary>By place: a slot of the team, <see cref="SUPPORT"/> or <see cref="NOBODY"/>.</summary>
    public IReadOnlyList<int> Order => order_;

    /// <summary>Everybody in the place of their slot, without a support.</summary>
    public void Reset(TeamData team)
    {
        for (var i = 0; i < order_.Length; i++)
        {
            order_[i] = i < TeamData.MAX_SLOT && !team.Slot[i].IsEmpty ? i : NOBODY;
        }
    }

    /// <summary>The support takes the first free place; another one may have stood elsewhere.</summary>
    public void TakeSupport()
    {
        if (Array.IndexOf(order_, SUPPORT) is >= 0 and var before)
        {
            order_[before] = NOBODY;
        }
        order_[Array.IndexOf(order_, NOBODY)] = SUPPORT;
    }

    /// <summary>Nobody is sent to the reserve while a place is free.</summary>
    public void Swap(int src, int dist)
    {
        if (dist != RESERVE || !order_.Contains(NOBODY))
        {
            (order_[src], order_[dist]) = (order_[dist], order_[src]);
        }
    }
}
