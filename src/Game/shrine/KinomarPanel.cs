using System.Globalization;
using QxUtil;
using static AtlasId.MiyoruMission;
using static Id.KINOMARU_RANDOM_TYPE;
using static Id.SYSTEM_TEXT;
using Cell = AeId.MiyoruOderCell;

/// <summary>A request on its plaque. What is painted there is only drawn at first, and coloured as the work goes on.</summary>
public sealed class KinomarPanel : IPart
{
    private static readonly int[] CATEGORY = [TagChara, TagGenus, TagGoods, TagHigh];       // by the kind of request - 1

    private readonly Qx.Atlas atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.MiyoruMission);
    private readonly RewardIcons rewards_ = new(Id.Ae.IconItem128, 2);

    public KinomarPanel() => Ae = Loader.AePlayer.LoadAsync(Id.Ae.MiyoruOderCell, [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)]);

    public Qx.AePlayer Ae { get; }

    public bool Ready => Qx.Loadable.AllReady(Ae, atlas_) && rewards_.Ready;

    /// <summary>How much of the painting is coloured, 0 to 1.</summary>
    public float Colour
    {
        get => ((AeLayerGauge)Ae[Cell.Painting]).Rate;
        set => ((AeLayerGauge)Ae[Cell.Painting]).Rate = value;
    }

    /// <summary>Whom or what a request means, as its texts say it.</summary>
    public static string TargetName(Id.KINOMARU_RANDOM_TYPE rand_type, int target_id)
    {
        var name = MasterData.KinomaruRandom.GetTargetName(rand_type, target_id);
        return rand_type is CHARA or CHARA_TRUST or CHARA_LEVEL or CHARA_SKILL_LEVEL or ATTRIBUTE or ATTRIBUTE_LS ? GameUtil.Text(KINOMARU_NAME_KAKOMI, name) : name;
    }

    /// <summary>All that the server drew for a request. The first one is who grows stronger.</summary>
    public static string[] TargetNames(Network.Api.CommonResultKinomaruMissionData mission)
        => Array.ConvertAll(mission.random ?? [], static target => TargetName(TypeOf(target), target.target_id));

    /// <summary>What a request adds to a statistic, with its sign.</summary>
    public static string GainOf(Network.Api.CommonResultKinomaruMissionData mission)
        => string.Create(CultureInfo.InvariantCulture, $"+{MasterData.KinomaruStatusUp.GetStatus(MasterData.MissionKinomaru[mission.mission_id].status_up, mission.status ?? ""):0.###}");

    /// <summary>Once it is ready.</summary>
    public void Init()
    {
        rewards_.Init(Ae, [Cell.Icon1, Cell.Icon2]);
        Ae[Cell.Painting] = new AeLayerGauge(Ae[Cell.Painting]) { Direction = AeLayerGauge.VERTICAL };
    }

    public void Set(Network.Api.CommonResultKinomaruMissionData mission)
    {
        var (row, names) = (MasterData.MissionKinomaru[mission.mission_id], TargetNames(mission));
        Ae[Cell.TagChara].Texture = atlas_[CATEGORY[(int)row.type - 1]];
        Ae[Cell.TextTitle].String = string.Format(CultureInfo.InvariantCulture, row.title, names);
        Ae[Cell.TextMain].String = string.Format(CultureInfo.InvariantCulture, row.text, names);
        Ae[Cell.TextPoint].String = GameUtil.Text(KINOMARU_MISSION_LV_PT, row.level, row.point);
        rewards_.Show(new[]
        {
            (Id.ITEM_TYPES.ITEM, MasterData.Constants[Id.CONSTANTS.KINOMARU_COIN_ITEM_ID], row.medal),
            ((Id.ITEM_TYPES)row.item_type_id, row.item_id, row.quantity),
        }.Where(static reward => reward is { Item1: > 0, Item3: > 0 }));

        var is_stronger = row.status_up > 0 && names.Length > 0 && !string.IsNullOrEmpty(mission.status);
        Ae[Cell.CharaIndex].Visible = is_stronger;
        Ae[Cell.TextChara].String = is_stronger ? GameUtil.Text(KINOMARU_STATUS_TARGET, names[0]) : "";
        Ae[Cell.TextReward].String = is_stronger ? $"{MasterData.KinomaruStatusUp.GetStatusText(mission.status ?? "")} {GainOf(mission)}" : "";

        var (drawn, painted) = mission.random is [.., var asked] ? PaintingOf(TypeOf(asked)) : (VowTown, VowTownAct);
        (Ae[Cell.Drawing].Texture, Ae[Cell.Painting].Texture, Colour) = (atlas_[drawn], atlas_[painted], 0);
    }

    /// <inheritdoc cref="IconRow{T}.Explain"/>
    public bool Explain()
    {
        var is_held = Ae.Active && rewards_.Explain();
        if (is_held)
        {
            Sound.Se.Play(Id.Se.SE_005_WindowPopup);
        }
        return is_held;
    }

    public void Delete()
    {
        rewards_.Delete();
        Ae.Delete();
    }

    private static Id.KINOMARU_RANDOM_TYPE TypeOf(Network.Api.CommonResultKinomaruMissionRandomData target)
        => MasterData.MissionKinomaruRandomConditions[target.condition_id].conditions;

    private static (int Drawn, int Painted) PaintingOf(Id.KINOMARU_RANDOM_TYPE asked) => asked switch
    {
        CHARA => (VowWalk, VowWalkAct),
        CHARA_LEVEL => (VowGrow, VowGrowAct),
        CHARA_TRUST => (VowTea, VowTeaAct),
        CHARA_SKILL_LEVEL => (VowCraft, VowCraftAct),
        ATTRIBUTE => (VowSky, VowSkyAct),
        ATTRIBUTE_LS => (VowBurst, VowBurstAct),
        ITEM_DELIVERY => (VowParcel, VowParcelAct),
        ENEMY => (VowBlot, VowBlotAct),
        BOSS => (VowMask, VowMaskAct),
        BOSS_QUEST => (VowGate, VowGateAct),
        _ => (VowRoad, VowRoadAct),
    };
}
