using System.Text.Json;

namespace Content.Figures;

/// <summary>One movement of a figure, written as keys for its joints: time in seconds and value, by turns. Joints that it lacks are left out.</summary>
internal sealed class Motion(string name, float seconds)
{
    private readonly List<(string Joint, int Channel, float[] Keys)> tracks_ = [];
    private readonly List<float> strikes_ = [];

    public string Name => name;

    public float Seconds => seconds;

    /// <summary>The moment that tells most: the blow, the end of a fall, else the middle.</summary>
    public float Peak => strikes_.Count > 0 ? strikes_[0] : name == "down" ? seconds : seconds / 2;

    /// <summary>Degrees, counter-clockwise.</summary>
    public Motion Turn(string joint, params float[] keys) => Add(joint, 0, keys);

    public Motion X(string joint, params float[] keys) => Add(joint, 1, keys);

    public Motion Y(string joint, params float[] keys) => Add(joint, 2, keys);

    public Motion Wide(string joint, params float[] keys) => Add(joint, 3, keys);

    public Motion High(string joint, params float[] keys) => Add(joint, 4, keys);

    public Motion Alpha(string joint, params float[] keys) => Add(joint, 5, keys);

    /// <summary>There and back over the whole length, <paramref name="late"/> (0 to 1) behind the others.</summary>
    public Motion Sway(string joint, float degrees, float late = 0)
    {
        var keys = new List<float>();
        for (var i = 0; i <= 8; i++)
        {
            keys.AddRange([seconds * i / 8, degrees * MathF.Sin((i / 8f - late) * MathF.Tau)]);
        }
        return Add(joint, 0, [.. keys]);
    }

    /// <summary>The blow lands: effects start at the weapon.</summary>
    public Motion Strike(float time)
    {
        strikes_.Add(time);
        return this;
    }

    /// <summary>Where a joint is then: degrees, x, y, width, height, opacity.</summary>
    public float[] At(string joint, float time)
    {
        float[] values = [0, 0, 0, 1, 1, 1];
        foreach (var (_, channel, keys) in tracks_.Where(track => track.Joint == joint))
        {
            var next = 0;
            while (next < keys.Length - 2 && keys[next] < time)
            {
                next += 2;
            }
            var before = Math.Max(0, next - 2);
            var part = next == before ? 0 : Math.Clamp((time - keys[before]) / (keys[next] - keys[before]), 0, 1);
            values[channel] = keys[before + 1] + (keys[next + 1] - keys[before + 1]) * part;
        }
        return values;
    }

    /// <summary>It tells what of a joint is seen.</summary>
    public bool Shows(string joint) => tracks_.Exists(track => track.Joint == joint && track.Channel == 5);

    public void Write(Utf8JsonWriter json, List<Living.Joint> joints)
    {
        json.WriteStartObject();
        json.WriteString("name", name);
        json.WriteNumber("seconds", seconds);
        json.WriteStartArray("tracks");
        foreach (var (joint, channel, keys) in tracks_)
        {
            var bone = joints.FindIndex(other => other.Name == joint);
            if (bone >= 0)
            {
                Living.Row(json, null, bone, [channel, .. keys]);
            }
        }
        json.WriteEndArray();
        json.WriteStartArray("events");
        foreach (var strike in strikes_)
        {
            json.WriteStartArray();
            json.WriteNumberValue(strike);
            json.WriteNumberValue(0);
            json.WriteEndArray();
        }
        json.WriteEndArray();
        json.WriteEndObject();
    }

    private Motion Add(string joint, int channel, float[] keys)
    {
        tracks_.Add((joint, channel, keys));
        return this;
    }
}
