/*
 * Reads records from JSON and plays them with a state machine. Update moves the states: loading,
 * the opening, MAIN where records are started, SERIF or WAIT where one is awaited, then OUT and
 * END. Beside it the task step_ advances the managers, whose end callbacks lead to Next, which
 * raises scr_count_ and returns to MAIN. The log and the skip question take over the state for a
 * while and give it back. Over another screen some managers are null, and commands that need them
 * end at once.
 */
using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.Json;
using Engine;
using QxUtil;

/// <summary>
/// Plays a story, record by record, as a scene of its own or <see cref="Simple"/> over another screen. Every command tells its end once, however
/// it ends; a record that makes no sense is passed over, so a story always comes to its end.
/// </summary>
public sealed class NovelScriptManager : CommonBaseWindow
{
    /// <summary>
    /// Scripts count time in these frames: 30 becomes 0.5 seconds in GetFrame.
    /// </summary>
    private const float SECONDS_A_FRAME = 1f / 60;
    private const float FADE_OUT_SECONDS = 0.4f;        // the stage goes dark before it is cleared
    private const string STOP = "停止";

    /// <summary>
    /// Keys that are played as a spoken line even when MasterData.NovelChara doesn't know them.
    /// </summary>
    private static readonly string[] narrators_ = ["：", "？？？？"];

    private readonly Qx.BinaryReader bytes_;
    /// <summary>
    /// Words that GetFloat understands: the places from NamePlaces, then whatever the script stores
    /// with 変数, which may also replace a place.
    /// </summary>
    private readonly Dictionary<string, float> float_dic_ = [];
    private readonly Qx.Task step_;
    private readonly Qx.AePlayer ae_effect_;
    private readonly NovelWait wait_ = new();
    private readonly NovelUI ui_;
    private readonly NovelSerifManager serif_manager_;
    private readonly NovelUILog log_ = new();
    private readonly NovelSpineManager novel_chara_manager_ = new();
    private readonly NovelCameraManager camera_mgr_ = new();
    private readonly NovelShakeManager shake_mgr_ = new();
    private readonly NovelSoundManager sound_mgr_ = new();
    private readonly NovelWipeManager novel_wipe_manager_ = new();
    private readonly NovelFadeManager? novel_fade_manager_;     // these are missing over another screen
    private readonly NovelCaptureCrossFade? novel_capture_crossfade_;
    private readonly NovelBgmManager? bgm_mgr_;
    private readonly NovelBgManager? novel_bg_manager_;
    private readonly NovelPostEffect? novel_post_effect_;
    private readonly ShatteredDisplayEffect? shattered_display_effect_;
    private OriginalData[] script_list_ = [];
    private int scr_count_;
    private Qx.Task? task_effect_;
    /// <summary>
    /// The end of the effect now playing, or null when nobody waits for one.
    /// </summary>
    private Action? effect_end_action_;
    private State state_ = State.LOAD;
    /// <summary>
    /// Where to go when the log closes. Next turns it into MAIN if the awaited command ends while
    /// the log is open.
    /// </summary>
    private State state_after_log_;
    private Popup.OneWindow? skip_window_;

    private enum State
    {
        NONE,       // the question about skipping is open
        LOAD,
        IN,
        MAIN,
        SERIF,
        WAIT,
        LOG,
        OUT,
        END,
    }

    /// <summary>A record of the script: what is missing is null.</summary>
    public sealed class OriginalData
    {
        public string? cmd0;        // the story waits for its end
        public string? cmd1;        // or goes on meanwhile
        public string? arg0;
        public string? arg1;
        public string? arg2;
        public string? arg3;
        public string? arg4;
    }

    public sealed class ScriptList
    {
        /// <summary>
        /// The list and its entries may both be null in the JSON; Parse leaves neither in
        /// script_list_.
        /// </summary>
        public OriginalData?[]? scr;
    }

    public NovelScriptManager(Id.Bytes fid, bool simple, Action? end_action)
        : this(Loader.Bytes.LoadAsync(fid), simple, end_action)
    {
    }

    /// <summary>A script from anywhere, as UTF-8 JSON.</summary>
    public NovelScriptManager(Qx.BinaryReader script, bool simple, Action? end_action)
        : base(end_action, null)
    {
        Simple = simple;
        // Possibly still loading here, so the data is not read before Begin.
        bytes_ = script;
        ui_ = new NovelUI(simple);
        serif_manager_ = new NovelSerifManager(ui_);
        ae_effect_ = Loader.AePlayer.LoadAsync(Id.Ae.AdvEffect, Loader.Atlas.LoadAsync(Id.Atlas.AdvEffect));
        // These are made together or not at all, which is why the crack command may use
        // novel_bg_manager_ once it has found shattered_display_effect_.
        if (!simple)
        {
            novel_fade_manager_ = new NovelFadeManager();
            novel_capture_crossfade_ = new NovelCaptureCrossFade();
            bgm_mgr_ = new NovelBgmManager();
            novel_bg_manager_ = new NovelBgManager(ui_);
            novel_post_effect_ = new NovelPostEffect();
            shattered_display_effect_ = new ShatteredDisplayEffect();
        }
        NamePlaces();
        step_ = Qx.Task.Create(Step, Qx.Priority.QX_SCENE_MAIN);
    }

    public bool Simple { get; }

    /// <summary>The record that is played.</summary>
    public int Position => scr_count_;

    public int Length => script_list_.Length;

    /// <summary>A line stands there whole and waits for a tap.</summary>
    public bool IsWaitingForTap => state_ == State.SERIF && serif_manager_.IsNext;

    /// <summary>The story waits for something on the stage.</summary>
    public bool IsMoving => state_ == State.WAIT;

    public override void Update()
    {
        switch (state_)
        {
            case State.LOAD when !Loader.System.Loading && ui_.Ready && log_.Ready && (Simple || !LoaderScreen.IsDisp):     // it would lie over the fading cover
                Begin();
                break;
            case State.IN when ui_.EndFrameInOut:
                ui_.Loop();
                state_ = State.MAIN;
                break;
            case State.MAIN:
                PlayRecords();
                break;
            case State.SERIF or State.WAIT when ui_.TapSkip:
                AskToSkip(state_);
                break;
            case State.SERIF or State.WAIT when ui_.TapLog:
                OpenLog(state_);
                break;
            // A tap on a button must not turn the line as well, hence the look at TapBtn.
            case State.SERIF when !ui_.TapBtn && serif_manager_.IsNext && GameUtil.DisplayTap:
                Next();
                break;
            // The pattern also holds when there is no fade manager, so over another screen only
            // the frame of the UI is waited for.
            case State.OUT when ui_.EndFrameInOut && novel_fade_manager_ is not { IsFade: true }:
                state_ = State.END;
                Finish();
                break;
        }
        // Looks at the state as the switch left it: after Begin it is IN, so drawing starts in
        // that same frame, and it stops in the frame that reaches END.
        if (state_ is not (State.LOAD or State.END))
        {
            camera_mgr_.Update();
            ui_.TapLock = state_ is not (State.SERIF or State.WAIT);
            log_.Update();
            if (state_ != State.LOG)
            {
                ui_.UpdateMenu();
            }
            Disp();
        }
    }

    /// <summary>Leaves nothing behind: no sound, no figure, no stopped clock. Only the music fades by itself.</summary>
    public override void Delete()
    {
        base.Delete();
        step_.Clear();
        task_effect_?.Clear();
        state_ = State.END;     // late ends of commands are heard by nobody
        // Pause may have set it to 0 if the log was open over a running command.
        Clock.TimeScale = 1;
        camera_mgr_.Delete();
        ui_.Delete();
        ae_effect_.Delete();
        log_.Delete();
        shake_mgr_.Delete();
        novel_post_effect_?.Delete();
        shattered_display_effect_?.Delete();
        novel_bg_manager_?.Delete();
        novel_wipe_manager_.Delete();
        novel_capture_crossfade_?.Delete();
        novel_chara_manager_.Delete();
        sound_mgr_.Delete();
        Qx.Memory.Clear();
    }

    /// <summary>Everything that moves by itself, before the story's own step.</summary>
    private void Step()
    {
        if (state_ == State.LOAD)
        {
            return;
        }
        // Talking counts only in SERIF, so under the log or the skip question no figure is told
        // that it speaks.
        novel_chara_manager_.Update(state_ == State.SERIF && serif_manager_.IsTalking);
        serif_manager_.Update();
        camera_mgr_.Step();
        wait_.Update(Clock.DeltaTime);
        sound_mgr_.Update();
        novel_wipe_manager_.Update();
        novel_fade_manager_?.Update();
        novel_capture_crossfade_?.Update();
        bgm_mgr_?.Update();
        novel_bg_manager_?.Update();
        novel_post_effect_?.Update();
        shattered_display_effect_?.Update();
    }

    private void Begin()
    {
        script_list_ = Parse(bytes_);
        ae_effect_.UnscaleTime = true;
        (ae_effect_.Loop, ae_effect_.Reset) = (false, false);       // snow that fell before the weather changed still reaches the ground
        ui_.Init();
        ui_.In();
        log_.Init();
        if (!Simple)
        {
            // Over another screen there is no music manager, and the music already playing is left
            // alone.
            Sound.Bgm.Stop(NovelBgmManager.FADE_SECONDS);
        }
        state_ = State.IN;
    }

    /// <summary>A script that can't be read is one without lines.</summary>
    private static OriginalData[] Parse(Qx.BinaryReader bytes)
    {
        try
        {
            // A missing list counts as empty and OfType drops null entries, so Play never gets a
            // null record.
            return [.. (Json.FromText<ScriptList>(Encoding.UTF8.GetString(bytes.Data)).scr ?? []).OfType<OriginalData>()];
        }
        catch (JsonException wrong)
        {
            // An error of the load is named first, since the JSON error may be only its
            // consequence.
            Console.Error.WriteLine($"Story: {bytes.Error?.Message ?? wrong.Message}");
            return [];
        }
    }

    private void NamePlaces()
    {
        (float x, float y) = (Qx.Graphic.ScreenW, Qx.Graphic.ScreenH);
        // Places are distances from the middle, measured on a stage of 1920 by 1080 and scaled to
        // the screen. At that size 右 is 480, 右端 960 (half the width, so the edge) and 右外 1440;
        // left and down are negative.
        float_dic_["中"] = 0;
        (float_dic_["右外"], float_dic_["右端"], float_dic_["右"]) = (x * 1440 / 1920, x * 960 / 1920, x * 480 / 1920);
        (float_dic_["左外"], float_dic_["左端"], float_dic_["左"]) = (x * -1440 / 1920, x * -960 / 1920, x * -480 / 1920);
        (float_dic_["上外"], float_dic_["上端"], float_dic_["上"]) = (y * 1440 / 1080, y * 960 / 1080, y * 480 / 1080);
        (float_dic_["下外"], float_dic_["下端"], float_dic_["下"]) = (y * -1440 / 1080, y * -960 / 1080, y * -480 / 1080);
    }

    private void Disp()
    {
        using (Qx.Graphic.On(Qx.Layer.BACK))
        {
            if (!Simple)
            {
                ui_.DispBack();
            }
        }
        using (Qx.Graphic.On(Qx.Layer.TOP))
        {
            ui_.DispBlack();
        }
        // In this layer the order of calls decides what covers what: the fade goes before
        // DispFront to stay under the words, the captured picture comes after both, and the log is
        // last.
        using var layer = Qx.Graphic.On(Qx.Layer.FRONT);
        ae_effect_.Disp();
        novel_wipe_manager_.Disp();
        novel_fade_manager_?.Disp();
        ui_.DispFront();
        shattered_display_effect_?.Disp();
        novel_capture_crossfade_?.Disp();
        log_.Disp();
    }

    private void AskToSkip(State state)
    {
        Sound.Se.Play(Id.Se.SE_004_Tap);
        // No case in Update matches NONE, so taps do nothing while the question is open. A command
        // that ends meanwhile still sets MAIN through Next, and the story plays on behind the
        // window; closing it must then keep the newer state instead of putting back the old one.
        state_ = State.NONE;
        skip_window_ = Popup.YesNoWindow.Create(MasterData.TextSystem[Id.SYSTEM_TEXT.COMMON_CONFIRM_CAPTION], MasterData.TextSystem[Id.SYSTEM_TEXT.STORY_SKIP_CONFIRM],
            () => state_ = state_ == State.NONE ? state : state_,       // a command may have ended meanwhile
            Out);
    }

    private void OpenLog(State state)
    {
        Sound.Se.Play(Id.Se.SE_004_Tap);
        state_after_log_ = state;
        state_ = State.LOG;
        // The clock stands still only when a command is running; over a spoken line it goes on.
        Pause(state == State.WAIT);
        log_.Open(serif_manager_.Logs, () =>
        {
            // Takes the field, not the parameter, because Next may have changed it while the log
            // was open.
            state_ = state_after_log_;
            Pause(false);
        });
    }

    private void Pause(bool pause)
    {
        Clock.TimeScale = pause ? 0 : 1;
        ui_.Active = !pause;
    }

    private void Out()
    {
        // The skip question and the end of the script both lead here; only the first call starts
        // the closing.
        if (state_ is State.OUT or State.END)
        {
            return;
        }
        state_ = State.OUT;
        if (skip_window_ is { Done: false })
        {
            skip_window_.Close = true;      // the story ended by itself: there is nothing left to ask
        }
        ui_.Out();
        // UnitW is black with an alpha of 1. The fade starts from whatever colour the curtain has
        // now.
        novel_fade_manager_?.Fade(Vector4.UnitW, FADE_OUT_SECONDS, null);
        if (!Simple)
        {
            Sound.Bgm.Stop(NovelBgmManager.FADE_SECONDS);
        }
    }

    /// <summary>The record is done. Under the log the next one waits until it is closed.</summary>
    private void Next()
    {
        // A command may end after the closing has begun; without this check it would set MAIN and
        // start records again.
        if (state_ is State.OUT or State.END)
        {
            return;
        }
        scr_count_++;
        if (state_ == State.LOG)
        {
            state_after_log_ = State.MAIN;
        }
        else
        {
            state_ = State.MAIN;
        }
    }

    private void PlayRecords()
    {
        var same_frame = true;
        // Records that take no frame are run through in one go: three 変数 and a wait all start in
        // the same frame, and the wait ends the loop.
        while (same_frame && scr_count_ < script_list_.Length)
        {
            same_frame = Play(script_list_[scr_count_]);
        }
        // An empty script gets here in its first MAIN frame and closes at once. So does a script
        // whose last record isn't waited for, in the frame that starts it.
        if (state_ == State.MAIN && scr_count_ >= script_list_.Length)
        {
            Out();
        }
    }

    /// <summary>Returns whether the next record may follow in this frame.</summary>
    private bool Play(OriginalData data)
    {
        // With both given, cmd0 names the command, and its presence alone makes the story wait.
        var key = data.cmd0 ?? data.cmd1;
        // A spoken line waits for a tap whichever of the two fields names the speaker.
        if (key != null && (Array.IndexOf(narrators_, key) >= 0 || MasterData.NovelChara.IsChara(key)))
        {
            novel_chara_manager_.SetTalker(key);
            serif_manager_.Start(key, data.arg1 ?? "");
            state_ = State.SERIF;
            return false;
        }
        // Remembers which record the callback belongs to. Once Next has raised scr_count_, a
        // second call no longer matches and does nothing.
        var count = scr_count_;
        // Set before Start, because a command may tell its end at once. Next then sets MAIN, and a
        // WAIT written after that would hold the story for good.
        state_ = State.WAIT;
        // an end that comes twice, or too late, is none
        Action? end = data.cmd0 == null ? null : () =>
        {
            if (scr_count_ == count)
            {
                Next();
            }
        };
        // Nothing was started and the end was not told, so the record is stepped over here and the
        // loop goes on.
        if (!Start(key, data, end))
        {
            scr_count_++;
            state_ = State.MAIN;
            return true;
        }
        // Nobody waits for this command: it runs on by itself while the next record is played in
        // the next frame.
        if (end == null)
        {
            Next();
        }
        return false;
    }

    /// <summary>Returns false for what takes no frame: a name or number for later records, and words that mean nothing.</summary>
    private bool Start(string? key, OriginalData data, Action? end)
    {
        var name = data.arg0 ?? "";
        // The cases are tried from the top, so the order matters. A known command whose manager or
        // name is missing fails its guard and falls to the long list near the bottom, which tells
        // the end at once; an unknown word reaches the default and takes no frame.
        switch (key)
        {
            case "変数":
                // Each part may be a name or a number: with 右 at 480, adding 20 stores 500. A
                // missing part is 0, so one argument simply sets the value, and a name used before
                // gets the new one.
                float_dic_[name] = GetFloat(data.arg1) + GetFloat(data.arg2);
                return false;
            case "setdispname":
                serif_manager_.SetDispName(name, data.arg1 ?? "");
                return false;
            case "背景" when novel_bg_manager_ != null && Find(name) is { } bg:
                ae_effect_.ResetLayers();       // the snow of the old place does not fall here
                novel_bg_manager_.BgLoad((Id.Atlas)bg, end);
                break;
            case "crossfade" when novel_bg_manager_ != null && Find(name) is { } bg:
                novel_bg_manager_.CrossFade((Id.Atlas)bg, end);
                break;
            case "crack" when shattered_display_effect_ is { } glass && Find(name) is { } bg:
                // A chain of three steps: the new background is loaded only after the capture is
                // done, and the effect starts only when that background is there. The end goes to
                // the last step alone.
                glass.StartCapture(() => novel_bg_manager_!.BgLoad((Id.Atlas)bg, () => glass.StartEffect(end)));
                break;
            case "bgm" or "bgm2" when bgm_mgr_ != null && Find(name) is { } bgm:
                bgm_mgr_.Play((Id.Bgm)bgm);
                // Play offers no callback, so the story doesn't wait for music even when cmd0 asks
                // for it.
                end?.Invoke();
                break;
            case "bgmstop" when bgm_mgr_ != null:
                // Without a number this is 0, and NovelBgmManager.Stop then tells the end at once
                // while the music fades.
                bgm_mgr_.Stop(GetFrame(data.arg0), end);
                break;
            case "se" or "se2" when Find(name) is { } se:
                sound_mgr_.Play((Id.Se)se, GetFrame(data.arg1), end);
                break;
            case "voice" when Find(name) is { } voice:
                sound_mgr_.Play((Id.Voice)voice, end);
                break;
            case "capturedisp" when novel_capture_crossfade_ != null:
                novel_capture_crossfade_.CaptureDisp(end);
                break;
            case "capturecrossfade" when novel_capture_crossfade_ != null:
                novel_capture_crossfade_.CrossFade(GetFrame(data.arg0), end);
                break;
            case "charaload":
                novel_chara_manager_.CharaLoad(name, end);
                break;
            case "chara":
                // A missing time means 20 frames, a third of a second; a word that is no number
                // means one frame. The other commands follow the same rule with their own
                // defaults.
                novel_chara_manager_.Chara(name, data.arg1 ?? "", GetFloat(data.arg2), GetFloat(data.arg3), GetFrame(data.arg4, 20), end);
                break;
            case "charadelete":
                novel_chara_manager_.CharaDelete(name);
                end?.Invoke();
                break;
            case "hide":
                novel_chara_manager_.Hide(name, GetFrame(data.arg1, 20), end);
                break;
            case "motion":
                novel_chara_manager_.SetMotion(name, data.arg1 ?? "");
                end?.Invoke();
                break;
            case "move" or "move2":
                novel_chara_manager_.Move(name, GetFloat(data.arg1), GetFloat(data.arg2), GetFrame(data.arg3, 60), key == "move2", end);
                break;
            // Stands before the general case, which would take 停止 for the name of a shake. The two
            // shakedisp cases are ordered for the same reason.
            case "shakechara" when data.arg1 == STOP:
                novel_chara_manager_.ShakeStop(name, GetFrame(data.arg2, 60), end);
                break;
            case "shakechara":
                novel_chara_manager_.Shake(name, data.arg1 ?? "", end);
                break;
            case "shakedisp" when name == STOP:
                camera_mgr_.ShakeStop(GetFrame(data.arg1), end);
                break;
            case "shakedisp":
                camera_mgr_.ShakePlay(name, end);
                break;
            case "shakeset":
                shake_mgr_.Add(name, GetFrame(data.arg1), data.arg2 ?? "", GetFloat(data.arg3), GetFrame(data.arg4));
                end?.Invoke();
                break;
            case "effect" when ae_effect_.Ready && ae_effect_.CheckMarkerName(name):
                PlayEffect(name, end);
                break;
            case "fadein" when novel_fade_manager_ != null:
                // Zero has no alpha, so when the fade is over NovelFadeManager draws no curtain.
                novel_fade_manager_.Fade(Vector4.Zero, GetFrame(data.arg0), end);
                break;
            case "fadeout" when novel_fade_manager_ != null:
                novel_fade_manager_.Fade(GetFadeColor(name), GetFrame(data.arg1), end);
                break;
            case "removedispname":
                serif_manager_.RemoveDispName(name);
                end?.Invoke();
                break;
            // An unknown word is passed over without taking a frame, and it must be caught here:
            // the next case relies on the effect not being null.
            case "shader" when GetEffect(name) is not { } effect:
                return false;
            case "shader" when novel_post_effect_ != null && GetEffect(name) is var effect:
                // NONE comes from the word リセット and takes the present effect away.
                if (effect == NovelPostEffect.TYPE.NONE)
                {
                    novel_post_effect_.SetReset(GetFrame(data.arg1), end);
                }
                else
                {
                    novel_post_effect_.Set(effect!.Value, GetFrame(data.arg1), end);
                }
                break;
            case "serifclose":
                serif_manager_.Hide();
                end?.Invoke();
                break;
            case "wait":
                wait_.Start(GetFrame(data.arg0), end);
                break;
            case "wipeout":
                novel_wipe_manager_.WipeOut(end);
                break;
            case "wipein":
                novel_wipe_manager_.WipeIn(end);
                break;
            case "zoom":
                camera_mgr_.Zoom(GetFloat(data.arg0), GetFloat(data.arg1), GetFloat(data.arg2), GetFrame(data.arg3), end);
                break;
            case "背景" or "crossfade" or "crack" or "bgm" or "bgm2" or "bgmstop" or "se" or "se2" or "voice" or "capturedisp" or "capturecrossfade" or "effect" or "fadein" or "fadeout" or "shader":
                end?.Invoke();      // the overlay lacks it, or nothing has that name
                break;
            default:
                return false;
        }
        return true;
    }

    private void PlayEffect(string section, Action? end)
    {
        task_effect_?.Clear();
        // One effect plays at a time. The end of the one cut off is taken out before the new end
        // is stored, then told here, so a record waiting for it isn't left hanging.
        var before = effect_end_action_;
        effect_end_action_ = end;
        before?.Invoke();
        task_effect_ = ae_effect_.Play(section, () =>
        {
            // Taken out and cleared before the call, so it is told once, even if the call starts
            // another effect and stores a new end.
            var end_action = effect_end_action_;
            effect_end_action_ = null;
            end_action?.Invoke();
        });
    }

    /// <summary>
    /// The table gives plain numbers for ids of several kinds; the command decides whether one is
    /// cast to an atlas, a sound or a voice. Null makes the guard of the command fail.
    /// </summary>
    private static int? Find(string name) => MasterData.NovelConstants.ContainsKey(name) ? MasterData.NovelConstants[name] : null;

    private static NovelPostEffect.TYPE? GetEffect(string word) => word switch
    {
        "ブラー" => NovelPostEffect.TYPE.BLUR,
        "セピア" => NovelPostEffect.TYPE.SEPIA,
        "ネガ" => NovelPostEffect.TYPE.NEGAPOSI,
        "ノイズ" => NovelPostEffect.TYPE.NOISE,
        "リセット" => NovelPostEffect.TYPE.NONE,
        _ => null,
    };

    /// <summary>A named place or number, or digits; anything else is 0.</summary>
    private float GetFloat(string? word) => string.IsNullOrEmpty(word) ? 0 : float_dic_.TryGetValue(word, out var value) ? value : Parse(word) ?? 0;

    /// <summary>Frames as seconds; what is no number lasts one.</summary>
    private static float GetFrame(string? word, float missing = 0)
        => SECONDS_A_FRAME * (word == null ? missing : Parse(word) ?? 1);

    /// <summary>A wait for "NaN" would never end.</summary>
    private static float? Parse(string word)
        => float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value) ? value : null;

    /// <summary>白, 赤 or any other word for black, with digits in it for the part that it covers: 白50.</summary>
    private static Vector4 GetFadeColor(string word)
    {
        // 白50 gives the digits 50, so an alpha of 0.5, and leaves 白 as the colour.
        var digits = string.Concat(word.Where(char.IsAsciiDigit));
        // No digits mean full cover, and anything above 100 is held at 1: 白150 covers as much as
        // 白.
        var alpha = digits.Length == 0 ? 1 : Math.Clamp(float.Parse(digits, CultureInfo.InvariantCulture) / 100, 0, 1);
        // Replace throws when asked to look for an empty string, so a word without digits is used
        // as it is.
        return (digits.Length == 0 ? word : word.Replace(digits, "")) switch
        {
            "白" => new Vector4(1, 1, 1, alpha),
            "赤" => new Vector4(1, 0, 0, alpha),
            _ => new Vector4(0, 0, 0, alpha),
        };
    }
}
