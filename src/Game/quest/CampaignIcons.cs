using Engine;
using QxUtil;

/// <summary>The campaigns that touch what a screen lists: up to three small icons in the screen's own layers, turning the page by themselves.</summary>
public sealed class CampaignIcons : IPart
{
    private const int ICON_MAX = 3;
    private const float CHANGE_TIME = 3;        // seconds a page

    private readonly Qx.Atlas atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
    private Qx.AePlayer? ae_parent_;        // the screen's
    private int[] layers_ = [];
    private MasterCampaign.Items[] campaign_list_ = [];
    private float timer_;
    private int page_;
    private int page_max_;

    /// <summary>Stops the turning.</summary>
    public bool Pause { get; set; }

    /// <summary>What was tapped last...</summary>
    public int CampaignId { get; private set; }

    /// <summary>...and on which icon.</summary>
    public int Index { get; private set; }

    public Qx.AePlayer[] Ae { get; } = [.. Enumerable.Range(0, ICON_MAX).Select(static _ => Loader.AePlayer.LoadAsync(Id.Ae.IconCampaign96, Loader.Atlas.LoadAsync(Id.Atlas.Icon)))];

    public bool Ready => Qx.Loadable.AllReady(atlas_icon_) && Qx.Loadable.AllReady(Ae);

    /// <summary>The row of an icon that was tapped in this frame; empty places don't answer.</summary>
    public bool Tap
    {
        get
        {
            for (var i = 0; i < layers_.Length; i++)
            {
                if (ae_parent_![layers_[i]].Tap)
                {
                    var index = i + ICON_MAX * page_;
                    (Index, CampaignId) = (i, index < campaign_list_.Length ? campaign_list_[index].id : -1);
                    return index < campaign_list_.Length;
                }
            }
            return false;
        }
    }

    public bool Push
    {
        get
        {
            foreach (var layer in layers_)
            {
                if (ae_parent_![layer].Push)
                {
                    return true;
                }
            }
            return false;
        }
    }

    public void Set(Qx.AePlayer parent, int[] layers, MasterCampaign.Items[] list)
    {
        (ae_parent_, layers_, campaign_list_) = (parent, layers[..Math.Min(layers.Length, ICON_MAX)], list);
        (timer_, page_, page_max_) = (0, 0, (list.Length - 1) / ICON_MAX + 1);
        for (var i = 0; i < layers_.Length; i++)
        {
            if (parent[layers_[i]] is not Qx.AeLayerAe)
            {
                parent[layers_[i]] = new Qx.AeLayerAe(null);
            }
            parent[layers_[i]].AePlayer = Ae[i];
        }
        Setup();
    }

    /// <summary>Once a frame.</summary>
    public void UpdateMain()
    {
        if (ae_parent_ == null || Pause || Push)
        {
            return;
        }
        timer_ += Clock.DeltaTime;
        if (timer_ > CHANGE_TIME)
        {
            timer_ = 0;
            page_ = (page_ + 1) % page_max_;
            Setup();        // also with a single page: the remaining time goes down
        }
    }

    public void Delete()
    {
        Ae.SafeDelete();
        (ae_parent_, layers_, campaign_list_) = (null, [], []);
    }

    /// <summary>Opens what the tapped icon is about.</summary>
    /// <param name="is_lit">The icon stays in the light meanwhile, and with it its page: it would turn into another campaign's.</param>
    public void OpenPop(bool is_lit = false)
    {
        Sound.Se.Play(Id.Se.SE_005_WindowPopup);
        Pause = is_lit;
        CampaignPop.Open(CampaignId, () => Pause = false).SelectAe = is_lit ? Ae[Index] : null;
    }

    private void Setup()
    {
        for (var i = 0; i < layers_.Length; i++)
        {
            var index = i + ICON_MAX * page_;
            if (index < campaign_list_.Length)
            {
                IconUtil.SetCampaignIcon(Ae[i], campaign_list_[index]);
                Ae[i].Play();
            }
            else
            {
                Ae[i].Stop();
            }
        }
    }
}
