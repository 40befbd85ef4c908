using QxUtil;

/// <summary>Icons side by side on a screen: as many things as there are places. A finger that stays on one reads what it is.</summary>
/// <param name="icon">The icon's animation.</param>
/// <param name="count">How many places there are.</param>
public abstract class IconRow<T>(Id.Ae icon, int count) : IPart
{
    private readonly Qx.Atlas atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
    private readonly Qx.AePlayer[] icons_ = [.. Enumerable.Range(0, count).Select(_ => Loader.AePlayer.LoadAsync(icon, Loader.Atlas.LoadAsync(Id.Atlas.Icon)))];
    private Qx.AePlayer? parent_;       // the screen's
    private int[] layers_ = [];
    private T[] things_ = [];

    public bool Ready => Qx.Loadable.AllReady(atlas_) && Qx.Loadable.AllReady(icons_);

    public void Init(Qx.AePlayer parent, int[] layers)
    {
        (parent_, layers_) = (parent, layers);
        for (var i = 0; i < layers.Length; i++)
        {
            parent[layers[i]].AePlayer = icons_[i];
        }
    }

    public void Show(IEnumerable<T> things)
    {
        things_ = [.. things.Take(icons_.Length)];
        for (var i = 0; i < icons_.Length; i++)
        {
            icons_[i].Stop();
            if (i < things_.Length)
            {
                icons_[i].Play();
                Fill(icons_[i], atlas_, things_[i]);
            }
        }
    }

    /// <summary>Tells about the one under a finger that stays there. False when there is none.</summary>
    public bool Explain()
    {
        for (var i = 0; i < things_.Length; i++)
        {
            if (parent_![layers_[i]].LongTap)
            {
                Open(things_[i], icons_[i]);
                return true;
            }
        }
        return false;
    }

    public void Delete()
    {
        icons_.SafeDelete();
        (parent_, layers_, things_) = (null, [], []);
    }

    protected abstract void Fill(Qx.AePlayer icon, Qx.Atlas atlas, T thing);

    protected abstract void Open(T thing, Qx.AePlayer icon);
}

/// <summary>Who waits in a quest.</summary>
public sealed class FoeIcons(Id.Ae icon, int count) : IconRow<MasterQuestEnemy.Items>(icon, count)
{
    protected override void Fill(Qx.AePlayer icon, Qx.Atlas atlas, MasterQuestEnemy.Items thing) => IconUtil.SetEnemyIcon(icon, atlas, thing);

    protected override void Open(MasterQuestEnemy.Items thing, Qx.AePlayer icon) => EnemyPop.Open(null, thing).SelectAe = icon;
}

/// <summary>What a quest gives; a quantity below 1 isn't told.</summary>
/// <param name="icon">The icon's animation.</param>
/// <param name="count">How many places there are.</param>
/// <param name="explains_coins">As the item that they are, too.</param>
public sealed class RewardIcons(Id.Ae icon, int count, bool explains_coins = true) : IconRow<(Id.ITEM_TYPES Type, int Id, int Quantity)>(icon, count)
{
    protected override void Fill(Qx.AePlayer icon, Qx.Atlas atlas, (Id.ITEM_TYPES Type, int Id, int Quantity) thing)
        => IconUtil.SetRewardIcon(icon, atlas, (int)thing.Type, thing.Id, thing.Quantity);

    protected override void Open((Id.ITEM_TYPES Type, int Id, int Quantity) thing, Qx.AePlayer icon)
        => RewardPop.OpenFor(explains_coins && thing.Type == Id.ITEM_TYPES.CREDIT ? Id.ITEM_TYPES.ITEM : thing.Type, thing.Id, icon);
}
