/// <summary>Fills an experience gauge point by point and starts it afresh at each level-up.</summary>
public sealed class GaugeAdder(int add, int gauge_now, int gauge_length, int frame)
{
    /// <summary>Called when the gauge becomes full, with how often it did so far. May set <see cref="GaugeLength"/> for the next level.</summary>
    public Action<int>? OnGaugeFull;

    public Action? DispUpdate;

    private int full_cnt_;
    private int now_;
    private int gauge_now_ = gauge_now;

    public bool Done { get; private set; }

    /// <summary>The gauge became full during the last update.</summary>
    public bool IsLvUpTiming { get; private set; }

    public int GaugeLength { get; set; } = gauge_length;

    public float Rate => GaugeLength == 0 ? 0 : (float)gauge_now_ / GaugeLength;

    public int RestNum => Math.Max(0, GaugeLength - gauge_now_);

    /// <summary>Adds the points of one frame.</summary>
    public void UpdateMain()
    {
        if (Done)
        {
            return;
        }
        IsLvUpTiming = false;
        Done = GaugeLength == 0 || now_ >= add;
        for (var i = 0; i < frame && !Done; i++)
        {
            AddPoint();
        }
        DispUpdate?.Invoke();
    }

    public void Skip()
    {
        while (!Done)
        {
            UpdateMain();
        }
    }

    private void AddPoint()
    {
        now_++;
        gauge_now_++;
        if (gauge_now_ >= GaugeLength)
        {
            gauge_now_ = 0;
            IsLvUpTiming = true;
            full_cnt_++;
            OnGaugeFull?.Invoke(full_cnt_);
        }
        Done = now_ >= add;
    }
}
