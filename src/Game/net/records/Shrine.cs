using MessagePack;

namespace Network;

// Records of the shrine.
public abstract partial class Api
{
    public sealed class CommonResultKinomaruData
    {
        public int level;
        public int point;
        [Key("select")] public int select_count;
        [Key("add")] public int add_count;    // selections bought beyond the daily ones
        [Key("reload")] public int reload_count;
        public string? next_reset;
    }

    /// <summary>One mission that the shrine offers.</summary>
    public sealed class CommonResultKinomaruMissionData
    {
        [Key("mid")] public int mission_id;
        public KinomaruMissionState state;
        public int count;
        public CommonResultKinomaruMissionRandomData[]? random;
        public string? status;    // field name of the bonus that the mission raises
    }

    public enum KinomaruMissionState
    {
        STATE_NOT_DISP = 0,
        STATE_NOT_SELECT = 1,
        STATE_SELECT = 2,       // running
        STATE_CLEAR = 3,        // running and fulfilled
        STATE_RECEIVED = 4,
    }

    public sealed class CommonResultKinomaruMissionRandomData
    {
        [Key("condition")] public int condition_id;
        [Key("target")] public int target_id;
    }

    /// <summary>What the shrine adds to the cards of one character or one attribute.</summary>
    public sealed class CommonResultKinomaruStatusData
    {
        public KinomaruStatusType type;
        [Key("target")] public int target_id;    // a character or a time of day
        public float hp;
        [Key("atk")] public float attack;
        [Key("def")] public float defence;
        [Key("satk")] public float skill_atk;
        [Key("sdef")] public float skill_def;
        public float poison;
        [Key("para")] public float paralysis;
        [Key("conf")] public float confusion;
        public float panic;
        [Key("prov")] public float provocation;
        public float faint;
        [Key("knock")] public float knockback;
        public float dark;
        public float burn;
        [Key("skill")] public float skill_inhibition;

        /// <summary>A bonus by its place among the fifteen; 0 for any other number.</summary>
        public float GetStatus(int stats_num) => stats_num switch
        {
            0 => hp,
            1 => attack,
            2 => defence,
            3 => skill_atk,
            4 => skill_def,
            5 => poison,
            6 => paralysis,
            7 => confusion,
            8 => panic,
            9 => provocation,
            10 => faint,
            11 => knockback,
            12 => dark,
            13 => burn,
            14 => skill_inhibition,
            _ => 0,
        };
    }

    public enum KinomaruStatusType
    {
        CHARA = 1,
        ATTRIBUTE = 2,
    }
}
