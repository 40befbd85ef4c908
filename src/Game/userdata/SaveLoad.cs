/// <summary>The player's settings and a little screen state, kept on this device.</summary>
public static class SaveLoad
{
    public const string SAVE_KEY = "SAVE_KEY";

    /// <summary>Value of <see cref="SaveData.Language"/> for Japanese; every other one is English.</summary>
    public const int JAPANESE = 22;

    private static SaveDataBase? save_data_base_;
    private static bool is_loaded_;

    /// <summary>Screens change the values in place and then call <see cref="Save"/>.</summary>
    public sealed class SaveData
    {
        public string Project = "tvln";
        public string ResVer = "";
        public int Language = JAPANESE;
        public OptionData Option = new();
        public BattleOptionData Battle = new();
        public QuestProgress Quest = new();
        public List<SortUtil.SortData> SortData = [];

        /// <summary>Lotteries whose NEW badge the player has seen.</summary>
        public List<int> GachaNew = [];

        /// <summary>Mission schedules whose NEW badge the player has seen.</summary>
        public List<int> EventMissionNew = [];
        public List<SpecialCountData> OneDayLSCountData = [];
        public RecommendSetting Recommend = new();
        public List<long> TreasureHuntCards = [];

        /// <summary>The card shown as the hunt's leader.</summary>
        public long TreasureHuntSD;

        /// <summary>Server time in ticks, like <see cref="LastLoginTime"/>.</summary>
        public long KinomaruIntroTime;
        public long LastLoginTime;
        public LocalPushManager.SendIds SendIds = new();
    }

    public static SaveData Data { get; set; } = new();

    /// <summary>Otherwise everything is in English.</summary>
    public static bool IsJapanese => Data.Language == JAPANESE;

    public static bool IsBusy => false;

    /// <summary>Something stored could not be read: the start-up tells the player that the settings were reset.</summary>
    public static bool IsBroken => Store.IsBroken;

    private static SaveDataBase Store => save_data_base_ ??= new SaveDataBase();

    public static void Load()
    {
        Store.Load();
        var defaults = new SaveData();
        Data.Project = Store.GetString("ProjectName", defaults.Project);
        Data.ResVer = Store.GetString("ResVer", Qx.Define.RES_VERSION);
        Data.Language = Store.GetInt("Language", defaults.Language);
        Data.Option = Store.GetClass("Option", defaults.Option);
        Data.Battle = Store.GetClass("Battle", defaults.Battle);
        Data.Quest = Store.GetClass("QuestProgress", defaults.Quest);
        Data.SortData = Store.GetList("SortData", defaults.SortData);
        SortUtil.Load(Data.SortData);
        Data.GachaNew = Store.GetList("GachaNew", defaults.GachaNew);
        Data.EventMissionNew = Store.GetList("EventMissionNew", defaults.EventMissionNew);
        Data.OneDayLSCountData = Store.GetList("OneDayLSCountData", defaults.OneDayLSCountData);
        SpecialCountDataList.Load(Data.OneDayLSCountData);
        Data.Recommend = Store.GetClass("RecommendSetting", defaults.Recommend);
        Data.TreasureHuntCards = Store.GetList("TreasureHuntCards", defaults.TreasureHuntCards);
        Data.TreasureHuntSD = Store.GetLong("TreasureHuntSD", 0);
        Data.KinomaruIntroTime = Store.GetLong("KinomaruIntroTime", 0);
        Data.LastLoginTime = Store.GetLong("LastLoginTime", 0);
        Data.SendIds = Store.GetClass("SendIds", defaults.SendIds);
        is_loaded_ = true;
        Engine.Host.Quitting -= Save;
        Engine.Host.Quitting += Save;       // what was set on a screen that is still open

        Sound.System.Volume = Data.Option.Mute ? 0 : 1;
        Sound.Bgm.Volume = Data.Option.BgmVolume;
        Sound.Se.Volume = Data.Option.SeVolume;
        Sound.Voice.Volume = Data.Option.VoiceVolume;
    }

    public static void Save()
    {
        if (!is_loaded_)
        {
            throw new InvalidOperationException("Save before Load would overwrite the player's settings with defaults");
        }
        Data.SortData = SortUtil.Save();
        Data.OneDayLSCountData = SpecialCountDataList.Save();
        Store.SetString("ProjectName", Data.Project);
        Store.SetString("ResVer", Data.ResVer);
        Store.SetInt("Language", Data.Language);
        Store.SetClass("Option", Data.Option);
        Store.SetClass("Battle", Data.Battle);
        Store.SetClass("QuestProgress", Data.Quest);
        Store.SetList("SortData", Data.SortData);
        Store.SetList("GachaNew", Data.GachaNew);
        Store.SetList("EventMissionNew", Data.EventMissionNew);
        Store.SetList("OneDayLSCountData", Data.OneDayLSCountData);
        Store.SetClass("RecommendSetting", Data.Recommend);
        Store.SetList("TreasureHuntCards", Data.TreasureHuntCards);
        Store.SetLong("TreasureHuntSD", Data.TreasureHuntSD);
        Store.SetLong("KinomaruIntroTime", Data.KinomaruIntroTime);
        Store.SetLong("LastLoginTime", Data.LastLoginTime);
        Store.SetClass("SendIds", Data.SendIds);
        Store.Save();
    }

    /// <summary>
    /// Drops the stored values; <see cref="Data"/> stays and is written whole by the next <see cref="Save"/>. The end of the program alone writes
    /// nothing until the next <see cref="Load"/>.
    /// </summary>
    public static void Clear()
    {
        Store.Clear();
        Engine.Host.Quitting -= Save;
    }

    public static void GachaNewFlagDown(int gacha_id) => AddOnce(Data.GachaNew, gacha_id);

    public static void EventMissionNewFlagDown(int event_id) => AddOnce(Data.EventMissionNew, event_id);

    /// <summary>Festivals and lotteries come again under the same ids: then they are new once more.</summary>
    /// <param name="last">When the player was here before.</param>
    public static void ForgetEnded(DateTime last)
    {
        Data.EventMissionNew.RemoveAll(id => HasEnded(MasterData.MissionSchedule.Find(id)?.schedule_id_reward ?? 0));
        Data.GachaNew.RemoveAll(id => HasEnded(MasterData.Gacha.Find(id)?.schedule_id ?? 0));

        bool HasEnded(int schedule_id)
            => MasterData.EventSchedule.Find(schedule_id) is { } round && (last < round.Start || round.Finish < GameUtil.NowTime);
    }

    private static void AddOnce(List<int> ids, int id)
    {
        if (!ids.Contains(id))
        {
            ids.Add(id);
        }
    }
}
