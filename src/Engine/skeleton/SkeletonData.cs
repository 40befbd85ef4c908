using System.Text.Json;
using SkiaSharp;

namespace Engine;

/// <summary>What all instances of one figure share: bones, pictures on them, and motions by name. Made from a template, on a worker.</summary>
/// <remarks>
/// The file is JSON: "rank" says before or behind all others, "picture" is one picture with all parts, as Base64; "bones" come parents first as [name, parent number, x, y, alpha], "parts" in
/// drawing order as [bone, x, y, w, h, left, top, right, bottom] (middle from the bone; where it lies in the picture, 0 to 1), "events" are names.
/// "motions" are {"name", "seconds", "tracks": [[bone, channel, time, value, time, value, ...]], "events": [[time, event]]}.
/// </remarks>
public sealed class SkeletonData
{
    private readonly string[] events_;
    private readonly Motion[] motions_;
    private SKBitmap? bitmap_;
    private Texture? picture_;

    /// <summary>What a track of a motion moves; the values are part of the file format.</summary>
    public enum Channel : byte
    {
        /// <summary>Degrees, counter-clockwise.</summary>
        TURN = 0,
        X = 1,
        Y = 2,
        SCALE_X = 3,
        SCALE_Y = 4,
        ALPHA = 5,
    }

    /// <summary>A joint where the figure stands at rest, seen from its parent.</summary>
    public readonly record struct BoneData(string Name, int Parent, float X, float Y, float Alpha);

    /// <summary>A picture on a bone.</summary>
    internal readonly record struct Part(int Bone, float X, float Y, float W, float H, float Left, float Top, float Right, float Bottom);

    /// <summary>Keys of one value: time, value, time, value...</summary>
    internal readonly record struct Track(int Bone, Channel Channel, float[] Keys);

    private SkeletonData(JsonElement data)
    {
        Rank = data.TryGetProperty("rank", out var rank) ? rank.GetInt32() : 0;
        bitmap_ = SKBitmap.Decode(data.GetProperty("picture").GetBytesFromBase64()) ?? throw new InvalidDataException("The figure's picture cannot be decoded");
        Bones = [.. data.GetProperty("bones").EnumerateArray().Select(static bone => new BoneData(bone[0].GetString()!, bone[1].GetInt32(), bone[2].GetSingle(), bone[3].GetSingle(), bone[4].GetSingle()))];
        for (var i = 0; i < Bones.Length; i++)
        {
            if (Bones[i].Parent >= i)
            {
                throw new InvalidDataException($"The bone {Bones[i].Name} stands before its parent");
            }
        }
        Parts = [.. data.GetProperty("parts").EnumerateArray().Select(ReadPart)];
        events_ = [.. data.GetProperty("events").EnumerateArray().Select(static name => name.GetString()!)];
        motions_ = [.. data.GetProperty("motions").EnumerateArray().Select(ReadMotion)];
    }

    /// <summary>Not 0: a thing, behind (below 0) or before all who have none, and never darkened with them.</summary>
    public int Rank { get; }

    public BoneData[] Bones { get; }

    internal Part[] Parts { get; }

    /// <summary>Main thread only.</summary>
    internal Texture Picture
    {
        get
        {
            if (picture_ == null)
            {
                picture_ = Texture.FromBitmap(bitmap_!);
                bitmap_!.Dispose();
                bitmap_ = null;
            }
            return picture_;
        }
    }

    public static SkeletonData Read(JsonElement data) => new(data);

    /// <summary>A named motion; null when the figure has none of that name.</summary>
    public Motion? FindMotion(string name)
    {
        foreach (var motion in motions_)
        {
            if (motion.Name == name)
            {
                return motion;
            }
        }
        return null;
    }

    public bool HasEvent(string name) => Array.IndexOf(events_, name) >= 0;

    private Part ReadPart(JsonElement row)
    {
        var bone = row[0].GetInt32();
        if ((uint)bone >= Bones.Length)
        {
            throw new InvalidDataException($"A part on the bone {bone} of {Bones.Length}");
        }
        return new Part(bone, row[1].GetSingle(), row[2].GetSingle(), row[3].GetSingle(), row[4].GetSingle(), row[5].GetSingle(), row[6].GetSingle(), row[7].GetSingle(), row[8].GetSingle());
    }

    private Motion ReadMotion(JsonElement data)
    {
        var tracks = data.GetProperty("tracks").EnumerateArray().Select(row => new Track(row[0].GetInt32(), (Channel)row[1].GetByte(), [.. row.EnumerateArray().Skip(2).Select(static value => value.GetSingle())])).ToArray();
        if (Array.Exists(tracks, track => (uint)track.Bone >= Bones.Length || track.Keys.Length is 0 || track.Keys.Length % 2 != 0))
        {
            throw new InvalidDataException($"The motion {data.GetProperty("name")} has a broken track");
        }
        return new Motion(
            data.GetProperty("name").GetString()!, data.GetProperty("seconds").GetSingle(), tracks,
            [.. data.GetProperty("events").EnumerateArray().Select(row => new SkeletonEvent(row[0].GetSingle(), events_[row[1].GetInt32()]))]);
    }

    /// <summary>Curves for the bones over a time, and events on the way.</summary>
    public sealed class Motion
    {
        private readonly Track[] tracks_;

        internal Motion(string name, float seconds, Track[] tracks, SkeletonEvent[] events) => (Name, Duration, tracks_, Events) = (name, seconds, tracks, events);

        public string Name { get; }

        /// <summary>In seconds.</summary>
        public float Duration { get; }

        internal SkeletonEvent[] Events { get; }

        /// <summary>Moves the bones by their place at <paramref name="time"/>; a smaller weight only part of the way.</summary>
        internal void Apply(Bone[] bones, float time, float weight)
        {
            foreach (ref readonly var track in tracks_.AsSpan())
            {
                var bone = bones[track.Bone];
                var value = Sample(track.Keys, time);
                switch (track.Channel)
                {
                    case Channel.TURN:
                        bone.Turn += value * weight;
                        break;
                    case Channel.X:
                        bone.X += value * weight;
                        break;
                    case Channel.Y:
                        bone.Y += value * weight;
                        break;
                    case Channel.SCALE_X:
                        bone.ScaleX *= 1 + (value - 1) * weight;
                        break;
                    case Channel.SCALE_Y:
                        bone.ScaleY *= 1 + (value - 1) * weight;
                        break;
                    case Channel.ALPHA:
                        bone.Alpha += (value - bone.Rest) * weight;
                        break;
                }
            }
        }

        /// <summary>Eased between keys: what moves starts and stops softly.</summary>
        public static float Sample(float[] keys, float time)
        {
            if (time <= keys[0])
            {
                return keys[1];
            }
            for (var i = 2; i < keys.Length; i += 2)
            {
                if (time < keys[i])
                {
                    var part = (time - keys[i - 2]) / (keys[i] - keys[i - 2]);
                    return keys[i - 1] + (keys[i + 1] - keys[i - 1]) * part * part * (3 - 2 * part);
                }
            }
            return keys[^1];
        }
    }
}

/// <summary>Something that a motion tells its listeners at a moment, in seconds from its start.</summary>
public sealed record SkeletonEvent(float Time, string Name);
