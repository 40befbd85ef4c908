using System.Globalization;
using Network;
using QxUtil;
using Cell = AeId.TowerClearParty;
using Screen = AeId.TowerClear;

/// <summary>Parties with which others have cleared the chosen floor.</summary>
public sealed class UITowerClearParty : UITitledList
{
    private static readonly int[] ICON = [Cell.Icon1, Cell.Icon2, Cell.Icon3, Cell.Icon4, Cell.Icon5];

    private Qx.Atlas atlas_icon_ = null!;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.TowerEvent);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.TowerClear);
        ae_title_ = TitlePart(Id.Ae.TowerClearPartyTitle, AeId.TowerClearPartyTitle.BackButton);
        scroll_ = List<AeScrollView>("TowerPartyList");
    }

    public override void Init()
    {
        ae_[Screen.TextExplanation].String = MasterData.TextSystem[Id.SYSTEM_TEXT.TOWER_CLEAR_PARTY_NONE];
        var icon = (Id.Ae.IconChara160, atlas_icon_);
        scroll_.Init(ae_, Screen.ScrollArea, Screen.ScrollBarArea, Screen.ClearPartyFrame, Id.Ae.TowerClearParty, [atlas_], icon, icon, icon, icon, icon);
    }

    public override void DispIn()
    {
        base.DispIn();
        QuestPlace.ResumeFloor();
        ae_[Screen.TextTitle].String = MasterData.Quest[UserData.Quest.QuestId].mission_title;
        ae_[Screen.TextExplanation].Visible = false;
        CallApi.ApiTowerClearTeams(UserData.Quest.QuestId, () =>
        {
            var teams = MasterData.Known(UserData.Tower.ClearParty, static team => new PartyElement(team));
            ae_[Screen.TextExplanation].Visible = teams.Count == 0;
            Fill(teams);
        });
    }

    protected override void Leave() => GoBack(Id.Se.SE_002_Decision);

    private sealed class PartyElement : ElementBase
    {
        private readonly ApiTowerClearTeams.TowerClearTeamResultData result_;
        private readonly Dictionary<int, CardData> cards_ = [];
        private readonly int power_;

        public PartyElement(ApiTowerClearTeams.TowerClearTeamResultData result)
        {
            result_ = result;
            foreach (var slot in result.team ?? [])
            {
                if (slot.card != null)
                {
                    cards_[slot.slot] = new CardData(slot.card, CardOwner.OTHERS);
                    power_ += cards_[slot.slot].CombatPower;
                }
                foreach (var sub in slot.subs ?? [])
                {
                    power_ += (sub.card == null ? 0 : new CardData(sub.card, CardOwner.OTHERS).SubCombatPower) + (sub.seal == null ? 0 : new SealData(sub.seal).SubCombatPower);
                }
            }
        }

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            Ae[Cell.TextUserLv].String = result_.level.ToString(CultureInfo.InvariantCulture);
            Ae[Cell.TextUwerName].String = result_.name ?? "";
            Ae[Cell.TextName].String = MasterData.Titles[result_.title_id1, result_.title_id2, result_.title_id3];
            Ae[Cell.TextPower].String = power_.ToComma();
            for (var i = 0; i < ICON.Length; i++)
            {
                var icon = ae_elm.ChildAe![i];
                Ae[ICON[i]].AePlayer = icon;
                icon.Stop();
                if (cards_.TryGetValue(i, out var card))
                {
                    icon.Play();
                    IconUtil.SetCardIcon(icon, ae_elm.ChildAtlas![i], card, false);
                }
            }
        }
    }
}
