/*
 * Registers a shader for each effect and owns a camera that draws one quad over the screen. Set
 * picks the material and moves the strength from its present value to 1; SetReset moves it to 0
 * and then switches the camera off. Update hands strength and time to the material, and after the
 * camera's render Draw copies the screen and lays it down again through that material.
 */
using Engine;

/// <summary>
/// Changes the whole picture of the story: blurred, faded like an old print, turned into its negative, or noisy. The first three lie under the
/// words, noise over them.
/// </summary>
public sealed class NovelPostEffect
{
    private const string RATE = "_Rate";
    private const float UNDER_WORDS = 85;
    private const float OVER_WORDS = 95;
    private const float SECONDS_A_ROUND = 10;       // the noise never shows a pattern twice in that time

    private readonly NovelWait fade_ = new();
    private readonly Node node_ = new("NovelCamera");
    private readonly Camera camera_;
    private Material? material_;
    private Texture? picture_;
    private TYPE type_;
    private float start_value_;
    private float end_value_;

    public enum TYPE
    {
        NONE,
        BLUR,
        SEPIA,
        NEGAPOSI,
        NOISE,
    }

    public NovelPostEffect()
    {
        // Has to run before the first Set, which looks the shaders up by the names given here.
        Register();
        camera_ = node_.Add<Camera>();
        (camera_.Orthographic, camera_.OrthographicSize, camera_.LayerMask, camera_.Near, camera_.Far) = (true, 0.5f, 0, -1, 1);
        camera_.AfterRender += Draw;
        Reset();
    }

    /// <summary>
    /// Fading from 0.8 to 0, a Rate of 0.25 gives 0.6.
    /// </summary>
    private float Value => start_value_ + (end_value_ - start_value_) * fade_.Rate;

    /// <summary>Another effect takes the place of the one that is seen, at its strength.</summary>
    public void Set(TYPE type, float time, Action? end_action)
    {
        // Comes before the new type and material are stored: the callback of a running SetReset
        // calls Reset, which would clear them.
        fade_.Finish();
        type_ = type;
        material_ = new Material(Shader.Find("Novel/" + type));
        (camera_.Enabled, camera_.Depth) = (true, type == TYPE.NOISE ? OVER_WORDS : UNDER_WORDS);
        Fade(1, time, end_action);
    }

    /// <summary>Nobody waits for the noise to go.</summary>
    public void SetReset(float time, Action? end_action)
    {
        fade_.Finish();
        // The end is told at once and then set to null, so the callback below can't tell it again.
        if (type_ is TYPE.NONE or TYPE.NOISE)
        {
            end_action?.Invoke();
            end_action = null;
        }
        if (type_ != TYPE.NONE)
        {
            Fade(0, time, () =>
            {
                Reset();
                end_action?.Invoke();
            });
        }
    }

    public void Update()
    {
        fade_.Update(Clock.DeltaTime);
        if (material_ != null)
        {
            material_.SetFloat(RATE, Value);
            material_.SetFloat("time", (float)(Clock.RealTime % SECONDS_A_ROUND));
        }
    }

    public void Delete()
    {
        Reset();
        node_.Destroy();
    }

    private static void Register()
    {
        // Averages the texel with 23 samples on a spiral. The square root spreads them evenly over
        // the disc, the last at its full radius, and 0.5625 is 9/16, which keeps the disc round on
        // a 16:9 screen.
        Add(TYPE.BLUR, """
            vec2 size = _Rate * 0.008 * vec2(0.5625, 1.0);
            vec3 sum = texel.rgb;
            for (int i = 1; i < 24; i++)
            {
                float turn = float(i) * 2.4;
                sum += texture(texture0, uv + size * sqrt(float(i) / 23.0) * vec2(cos(turn), sin(turn))).rgb;
            }
            return vec4(sum / 24.0, 1.0);
            """);
        Add(TYPE.SEPIA, "return vec4(mix(texel.rgb, dot(texel.rgb, vec3(0.299, 0.587, 0.114)) * vec3(1.07, 0.92, 0.70), _Rate), 1.0);");
        Add(TYPE.NEGAPOSI, "return vec4(mix(texel.rgb, 1.0 - texel.rgb, _Rate), 1.0);");
        // The picture isn't read here: the result is grey grain with an alpha of 0.34 to 0.46 at
        // full _Rate, and the grain changes 24 times a second.
        Add(TYPE.NOISE, """
            vec2 grain = floor(uv * vec2(640.0, 360.0));
            float noise = fract(sin(dot(grain, vec2(12.9898, 78.233)) + floor(time * 24.0) * 3.7) * 43758.5453);
            float stripe = 0.5 + 0.5 * sin(uv.y * 700.0 + time * 40.0);
            return vec4(vec3(noise), _Rate * (0.34 + 0.12 * stripe));
            """);

        static void Add(TYPE type, string fragment) => _ = new Shader("Novel/" + type, new ShaderPass { Fragment = fragment, Uniforms = "uniform float _Rate; uniform float time;" });
    }

    private void Fade(float value, float time, Action? end_action)
    {
        // Read before the wait starts anew, since Value depends on its Rate; an effect turned back
        // at 0.4 fades from 0.4.
        var now = Value;
        fade_.Start(time, end_action);
        (start_value_, end_value_) = (now, value);
    }

    private void Reset()
    {
        (material_, picture_, type_, camera_.Enabled) = (null, null, TYPE.NONE, false);
        (start_value_, end_value_) = (0, 0);
    }

    /// <summary>Draws what the cameras before this one have made over itself.</summary>
    private void Draw()
    {
        if (material_ == null)
        {
            return;
        }
        // True for a missing picture too, as null equals no width, so the texture is made on the
        // first draw and again when the window changes size.
        if (picture_?.Width != Screen.Width || picture_.Height != Screen.Height)
        {
            picture_ = new Texture(Screen.Width, Screen.Height, TextureFormat.RGBA32);
        }
        Screen.CopyTo(picture_);
        Graphics.Use(material_, 0, picture_);
        // The camera sees a height of 1, so this is half the width: about 0.889 at 1920 by 1080.
        // The float factor stands first to avoid an integer division.
        var side = 0.5f * Screen.Width / Screen.Height;
        var quad = Graphics.Quads(1);
        quad[0] = new Vertex(-side, -0.5f, 0, uint.MaxValue, 0, 0);
        quad[1] = new Vertex(side, -0.5f, 0, uint.MaxValue, 1, 0);
        quad[2] = new Vertex(side, 0.5f, 0, uint.MaxValue, 1, 1);
        quad[3] = new Vertex(-side, 0.5f, 0, uint.MaxValue, 0, 1);
    }
}
