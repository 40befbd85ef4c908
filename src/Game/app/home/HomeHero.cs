using System.Numerics;
using Engine;

/// <summary>
/// How the person on the home card's painting lives: breathes, blinks, and answers a touch with a face and a movement. The painting is one picture;
/// it gives way around the head, the less the farther from it.
/// </summary>
public sealed class HomeHero
{
    private const float BLINK = 0.14f, PATIENCE = 5;        // seconds, and the longest between two blinks
    private const float BREATH = 4;     // seconds
    private const float BREADTH = 0.012f;       // of a breath, in widths of the face
    private const float SYLLABLE = 0.11f;
    private const float HEAD = 1, AIR = 2.5f;       // how far from the face all moves, and where nothing does any more; in widths of the face
    private const float NECK = -0.95f;

    /// <summary>The faces as they lie behind the painting in its atlas.</summary>
    public enum FACE
    {
        OWN,
        BLINK,
        LAUGH,
        START,
        TALK,
    }

    private static readonly Answer[] ANSWERS =
    [
        // hops for joy, laughing
        new(FACE.LAUGH, 1.9f, [0, 0, 0.1f, -0.07f, 0.28f, 0.15f, 0.46f, -0.05f, 0.62f, 0.07f, 0.8f, -0.02f, 0.95f, 0], [0, 0, 0.28f, 5, 0.62f, -4, 0.95f, 2, 1.9f, 0]),
        // starts back, and looks again
        new(FACE.START, 1.1f, [0, 0, 0.09f, 0.17f, 0.3f, 0.13f, 0.6f, -0.04f, 0.85f, 0], [0, 0, 0.09f, -5, 0.4f, -4, 0.75f, 3, 1.1f, 0]),
        // nods, with closed eyes
        new(FACE.BLINK, 1, [0, 0, 0.24f, -0.2f, 0.42f, -0.04f, 0.6f, -0.17f, 0.95f, 0], [0, 0, 0.3f, -4, 0.42f, -2, 0.6f, -4, 1, 0]),
    ];

    private Answer? answer_;
    private Sound.Player? voice_;
    private float time_;        // since the answer began
    private float breath_;
    private float blink_ = PATIENCE;        // until the eyes are open again
    private float up_;
    private float tilt_;        // radians

    public FACE Face
        => answer_ is { } answer && time_ < answer.Seconds ? answer.Face
        : blink_ < BLINK ? FACE.BLINK
        : voice_ is { Playing: true } && (int)(time_ / SYLLABLE) % 7 is 0 or 2 or 3 or 5 ? FACE.TALK
        : FACE.OWN;

    /// <summary>Breathes at most.</summary>
    public bool Calm => tilt_ == 0 && MathF.Abs(up_) <= BREADTH;

    /// <summary>Never twice the same way.</summary>
    /// <param name="voice">What is said meanwhile.</param>
    public void Reply(Sound.Player? voice)
    {
        voice_ = voice;
        if (answer_ is { } last && time_ < last.Seconds)
        {
            return;
        }
        var next = Qx.Rand.Get() % (answer_ == null ? ANSWERS.Length : ANSWERS.Length - 1);
        answer_ = ANSWERS[(Array.IndexOf(ANSWERS, answer_) + 1 + next) % ANSWERS.Length];
        time_ = 0;
    }

    /// <summary>Somebody else stands there.</summary>
    public void Rest() => (answer_, voice_, up_, tilt_) = (null, null, 0, 0);

    public void Update(float seconds)
    {
        time_ += seconds;
        breath_ = (breath_ + seconds) % BREATH;
        blink_ = blink_ < 0 ? BLINK + 1 + Qx.Rand.Get() % ((int)PATIENCE * 10) / 10f : blink_ - seconds;
        up_ = BREADTH * MathF.Sin(breath_ * MathF.Tau / BREATH);
        tilt_ = 0;
        if (answer_ is { } answer)
        {
            up_ += SkeletonData.Motion.Sample(answer.Up, time_);
            tilt_ = SkeletonData.Motion.Sample(answer.Tilt, time_) * MathF.PI / 180;
        }
    }

    /// <summary>How far a place of the painting moves; all in widths of the face, seen from its middle.</summary>
    public Vector2 Pull(Vector2 place)
    {
        // shoulders are broader than the head, and follow it half
        var below = Math.Clamp(NECK - place.Y + 0.5f, 0, 1);
        var far = new Vector2(place.X, MathF.Max(place.Y, 0)).Length() / (1 + 0.7f * below);
        var hold = Soft((AIR - far) / (AIR - HEAD));
        if (hold == 0)
        {
            return default;
        }
        var turn = tilt_ * Soft((place.Y - NECK) / 0.7f);
        var arm = Vector2.Clamp(place, new Vector2(-HEAD), new Vector2(HEAD));      // the air around goes no further than the head, or straight lines in it would bend
        return hold * new Vector2(-(arm.Y - NECK) * turn, up_ * (1 - 0.5f * below) + arm.X * turn);
    }

    private static float Soft(float part)
    {
        part = Math.Clamp(part, 0, 1);
        return part * part * (3 - 2 * part);
    }

    /// <param name="Face">What the face shows for so many seconds.</param>
    /// <param name="Seconds">The whole answer.</param>
    /// <param name="Up">Seconds and widths of the face, by turns.</param>
    /// <param name="Tilt">Seconds and degrees to the left.</param>
    private sealed record Answer(FACE Face, float Seconds, float[] Up, float[] Tilt);
}
