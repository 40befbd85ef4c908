using System.Numerics;
using QxUtil;

/// <summary>The one living figure of a screen that switches between figures: the next one takes the place of the last and fades in.</summary>
public sealed class ReplaceableObject
{
    /// <summary>Seconds of the usual fade.</summary>
    public const float FADE_TIME = 0.1f;

    private const string IDLE = "idle_loop";
    private const string STRIKE = "attack";

    /// <summary>What a fade advances by in a frame, in seconds.</summary>
    private const float STEP = 0.02f;

    private const float REACH = 10;         // of a blow, on the virtual screen
    private const Id.Prefab NONE = (Id.Prefab)(-1);

    /// <summary>Called with each figure that <see cref="ChangeChara{T}(Id.Prefab)"/> brought, once it is ready.</summary>
    public Action<SpineObject>? InitFunc;

    /// <summary>Seconds that a changed figure takes to appear.</summary>
    public float AppearTime = FADE_TIME;

    private Qx.Task? task_;
    private State state_;
    private TransformValue trans_val_ = new(default, Quaternion.Identity, Vector3.One);
    private float fade_time_;
    private float fade_start_;
    private float fade_target_;
    private float timer_;
    private Id.Prefab prefab_id_ = NONE;
    private bool visible_;

    private enum State
    {
        ChangeLoad,     // until the changed figure is there
        FadeIn,         // it appears
        Fade,           // a fade that the screen asked for
        Load,           // until the loaded figure is there
    }

    public SpineObject? Spine { get; private set; }

    public bool Idle => task_ == null;

    public bool Ready => Spine is { Ready: true };

    /// <summary>What the screen wants; a figure that is still loading follows it later.</summary>
    public bool Visible
    {
        get => visible_;
        set
        {
            visible_ = value;
            if (Ready)
            {
                Spine!.Visible = value;
            }
        }
    }

    /// <summary>Brings a figure that the screen places itself.</summary>
    /// <returns>False when the figure is already here, does not exist, or something is still going on.</returns>
    public bool LoadChara<T>(Id.Prefab prefab_id) where T : SpineObject, new() => Replace<T>(prefab_id, State.Load);

    public bool LoadChara<T>(string prefab_name) where T : SpineObject, new() => LoadChara<T>((Id.Prefab)Qxam.Loader.GetPrefabId(prefab_name));

    /// <summary>Like <see cref="LoadChara{T}(Id.Prefab)"/>, but the figure stands where the last one stood, and fades in.</summary>
    public bool ChangeChara<T>(Id.Prefab prefab_id) where T : SpineObject, new() => Replace<T>(prefab_id, State.ChangeLoad);

    public bool ChangeChara<T>(string prefab_name) where T : SpineObject, new() => ChangeChara<T>((Id.Prefab)Qxam.Loader.GetPrefabId(prefab_name));

    /// <summary>The loaded figure appears with its feet there and repeats that motion. Screens need a <see cref="SpineCamera"/> to see it.</summary>
    /// <param name="x">On the virtual screen.</param>
    /// <param name="y">On the virtual screen.</param>
    /// <param name="size">Of the usual size of figures in menus.</param>
    /// <param name="motion">Of the figure's own.</param>
    public void Stand(float x, float y, float size, string motion = IDLE)
    {
        if (!Ready)
        {
            return;
        }
        Spine!.Trans!.Position = new Vector3(x, y, 0);
        Spine.Trans.Scale = new Vector3(MasterData.ConstantsFloat[Id.CONSTANTSFLOAT.SPINE_SCALE] * size);
        if (!Spine.CheckAnimation(motion))
        {
            Spine.SetAnimation(motion, true);
            Spine.SkeletonAnim!.Step(0);
        }
        SpineCamera.Set(Spine.GameObj!);
        Visible = true;
    }

    /// <summary>A card's figure strikes once and stands again.</summary>
    /// <param name="finishes">A blow under way is not begun anew.</param>
    public void Strike(bool finishes = false)
    {
        if (Ready && !(finishes && Spine!.CheckAnimation(STRIKE)))
        {
            Spine!.SetAnimation(STRIKE, false);
            Spine.AddAnimation(IDLE, true, 0);
        }
    }

    /// <summary>Once a frame: a blow hardly carries the figure's middle away from where it stands, so that nothing beside it hides it.</summary>
    /// <param name="x">Where it stands.</param>
    public void KeepNear(float x)
    {
        if (Ready && Spine!.BoneCenter is { } middle)
        {
            var way = middle.Place.X * Spine.Trans!.Scale.X;
            Spine.Trans.Position = Spine.Trans.Position with { X = x - way + Math.Clamp(way, -REACH, REACH) };
        }
    }

    public void FadeIn(float time) => StartFade(time, 0, 1);

    /// <summary>At its end the figure is no longer <see cref="Visible"/>.</summary>
    public void FadeOut(float time) => StartFade(time, 1, 0);

    /// <param name="clear">Destroy the figure and what only it used, instead of keeping it for the next one who needs it.</param>
    public void ClearSpine(bool clear)
    {
        prefab_id_ = NONE;
        if (Spine is { } spine)
        {
            Spine = null;
            if (clear)
            {
                SpinePool.Clear(spine);
                Qx.Graphic.Clear();
                Qx.Memory.Clear();
            }
            else
            {
                SpinePool.Release(spine);
            }
        }
        EndTask();
    }

    public void Delete() => ClearSpine(true);

    private bool Replace<T>(Id.Prefab prefab_id, State state) where T : SpineObject, new()
    {
        if (!Idle || prefab_id < 0 || prefab_id == prefab_id_)
        {
            return false;
        }
        if (Spine?.Trans is { Alive: true } last)
        {
            trans_val_ = last.CopyValue();
        }
        ClearSpine(false);
        prefab_id_ = prefab_id;
        Spine = SpinePool.Get<T>(prefab_id);
        StartTask(state);
        return true;
    }

    private void StartFade(float time, float start, float target)
    {
        if (!Ready)
        {
            return;
        }
        EndTask();
        SetFade(time, start, target);
        Spine!.Visible = visible_;
        StartTask(State.Fade);
    }

    private void SetFade(float time, float start, float target)
    {
        (timer_, fade_time_, fade_start_, fade_target_) = (0, time, start, target);
        Spine!.Alpha = start;
    }

    private void StartTask(State state)
    {
        state_ = state;
        task_ = Qx.Task.Create(Update, Qx.Priority.USER_SCENE_MAIN);
    }

    private void EndTask()
    {
        task_?.Clear();
        task_ = null;
    }

    private void Update()
    {
        switch (state_)
        {
            case State.Load or State.ChangeLoad when Spine!.Error != null:
                ClearSpine(true);       // no figure, but the next one may come
                break;
            case State.Load when Ready:
                Spine!.Visible = visible_;
                EndTask();
                break;
            case State.ChangeLoad when Ready:
                Spine!.Trans!.SetValue(trans_val_);
                InitFunc?.Invoke(Spine);
                SetFade(AppearTime, 0, 1);
                state_ = State.FadeIn;
                break;
            case State.FadeIn when Fade():
                EndTask();
                break;
            case State.Fade when Fade():
                if (fade_target_ == 0)
                {
                    Visible = false;
                }
                EndTask();
                break;
        }
    }

    /// <returns>The fade is over.</returns>
    private bool Fade()
    {
        timer_ += STEP;
        var over = timer_ > fade_time_;
        Spine!.Alpha = over ? fade_target_ : fade_start_ + (fade_target_ - fade_start_) * (timer_ / fade_time_);
        return over;
    }
}
