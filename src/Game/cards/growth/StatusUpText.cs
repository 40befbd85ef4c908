using System.Globalization;
using System.Numerics;
using Engine;

/// <summary>
/// What a step of growth has gained, as short texts that pop up, rise and fade: one for the combat power, which the next one replaces, and up to
/// ten others that follow each other.
/// </summary>
public sealed class StatusUpText : IPart
{
    private const int DISP_MAX = 10;

    private const float SECONDS = 1;
    private const float APPEAR = 0.2f;
    private const float GROW = 0.5f;
    private const float FADE_FROM = 0.6f;
    private const float FADE = 0.2f;
    private const float SMALL = 0.5f;
    private const float RISE = 100;
    private const float RISE_ONE = 30;

    private readonly Text[] texts_;     // the last is the one for the combat power
    private int cnt_;

    public StatusUpText()
    {
        var atlas = Loader.Atlas.LoadAsync(Id.Atlas.CardInfo);
        texts_ = new Text[DISP_MAX + 1];
        for (var i = 0; i < texts_.Length; i++)
        {
            texts_[i] = new Text(Loader.AePlayer.LoadAsync(Id.Ae.ReinforceText, atlas), i == DISP_MAX ? RISE_ONE : RISE);
        }
    }

    public bool Ready => Array.TrueForAll(texts_, static text => Qx.Loadable.AllReady(text.Ae));

    /// <summary>Some text is to come or not gone yet.</summary>
    public bool IsActive => Array.Exists(texts_, static text => text.IsRunning);

    /// <param name="text">What it says.</param>
    /// <param name="x">Its middle.</param>
    /// <param name="y">Where it begins to rise.</param>
    /// <param name="delay">Seconds until then.</param>
    /// <param name="one">It takes the place of the last one that was alone, at once.</param>
    public void Start(string text, float x, float y, float delay, bool one)
    {
        if (one)
        {
            texts_[DISP_MAX].Start(text, x, y, 0);
            return;
        }
        texts_[cnt_].Start(text, x, y, delay);
        cnt_ = (cnt_ + 1) % DISP_MAX;
    }

    public void Start(CardStatus stats, int add, float x, float y, float delay, bool one)
        => Start(string.Create(CultureInfo.InvariantCulture, $"{GameUtil.GetStatusName(stats)} +{add}"), x, y, delay, one);

    public void Start(CardStatus stats, float percent, float x, float y, float delay, bool one)
        => Start(GameUtil.Text(Id.SYSTEM_TEXT.COM_STATUS_UP_PER, GameUtil.GetStatusName(stats), percent), x, y, delay, one);

    public void Reset() => Array.ForEach(texts_, static text => text.Stop());

    /// <summary>Once a frame, over everything else of the screen.</summary>
    public void Disp()
    {
        using var layer = Qx.Graphic.On(Qx.Layer.TOP);
        foreach (var text in texts_)
        {
            text.Step();
        }
    }

    public void Delete() => Array.ForEach(texts_, static text => text.Ae.Delete());

    private sealed class Text(Qx.AePlayer ae, float rise)
    {
        private float x_;
        private float y_;
        private float time_;        // below zero it is still to come

        public Qx.AePlayer Ae => ae;

        public bool IsRunning { get; private set; }

        public void Start(string text, float x, float y, float delay)
        {
            (x_, y_, time_, IsRunning) = (x, y, -delay, true);
            ae[AeId.ReinforceText.TextReinforce].String = text;
            ae.Stop();
        }

        public void Stop()
        {
            IsRunning = false;
            ae.Stop();
        }

        public void Step()
        {
            if (!IsRunning)
            {
                return;
            }
            if (time_ >= 0)
            {
                if (!ae.Active)
                {
                    ae.Play();
                }
                ae.X = x_;
                ae.Y = y_ + rise * (1 - MathF.Cos(time_ / SECONDS * MathF.PI / 2));
                ae.Scale = new Vector2(SMALL + (1 - SMALL) * Tween.OutBack(Part(GROW)));
                ae.Alpha = Tween.OutQuad(Part(APPEAR)) - Tween.OutQuad(Math.Clamp((time_ - FADE_FROM) / FADE, 0, 1));
                ae.Disp();
            }
            time_ += Clock.DeltaTime;
            if (time_ > SECONDS)
            {
                Stop();
            }
        }

        private float Part(float seconds) => Math.Min(time_ / seconds, 1);
    }
}
