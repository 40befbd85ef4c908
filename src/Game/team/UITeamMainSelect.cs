using QxUtil;
using Bar = AeId.FormMainSlotButton;

/// <summary>Picks the main card of a slot. Every choice goes straight back to the screen that opened it, with the changed team.</summary>
public class UITeamMainSelect : UISlotPicker
{
    private static readonly int[] ICON_POS = [Bar.MainSlot5, Bar.MainSlot4, Bar.MainSlot3, Bar.MainSlot2, Bar.MainSlot1];

    private readonly CardData?[] team_cards_ = new CardData?[TeamData.MAX_SLOT];
    private TeamData temp_team_ = null!;
    private int select_index_;

    protected override Id.Ae TitleAe => Id.Ae.FormMainSlotTitle;

    protected override SortUtil.eList SortKind => UserData.Team.MainSort;

    /// <summary>When two slots change places.</summary>
    protected virtual Id.Se SwapSe => Id.Se.SE_002_Decision;

    public override void Load()
    {
        base.Load();
        LoadBar(Id.Ae.FormMainSlotButton, ICON_POS.Length);
    }

    public override void Init()
    {
        base.Init();
        InitBar(ICON_POS);
    }

    public override void DispIn()
    {
        temp_team_ = (TeamData)UserData.Team.TempTeam!.Clone();
        select_index_ = UserData.Team.SelectIndex;
        for (var i = 0; i < team_cards_.Length; i++)
        {
            team_cards_[i] = UserData.Card.GetAllowNull(temp_team_.Slot[i].MainUID);
        }
        base.DispIn();
        Bottom[Bar.ButtonOk].Visible = false;
        ShowTeam();
    }

    protected sealed override IEnumerable<SlotCandidateElement> GetCandidates(SortUtil.SortData sort)
        => SortUtil.CardSort(sort).Select(card => new MainCardElement(card, true)
        {
            Select = team_cards_.Contains(card),
            IsSub = temp_team_.Slot.Any(slot => slot.CheckSubUID(card.UID, Network.Api.TeamSubType.CARD)),
            Hindrance = FindHindrance(card),
        });

    /// <summary>What keeps a card from going where the team goes.</summary>
    protected virtual Hindrance? FindHindrance(CardData card) => null;

    protected sealed override void UpdateTaps()
    {
        if (scroll_.FindLongTap() is MainCardElement { Card: var card })
        {
            ShowDetail(card);
        }
        else if (scroll_.FindTap() is { } entry)
        {
            Pick(entry);
        }
        else
        {
            TapTeam();
        }
    }

    private void Pick(ElementBase entry)
    {
        switch (entry)
        {
            case MainSlotRemoveElement:
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                team_cards_[select_index_] = null;
                HandBack();
                break;
            case MainCardElement { Hindrance: { } hindrance }:
                CommonErrorMsg.Open(hindrance.Reason);
                break;
            case MainCardElement { IsSub: true, Card: var card }:
                AskFromSub(() =>
                {
                    temp_team_.RemoveSubUID(card.UID, Network.Api.TeamSubType.CARD);
                    Take(card);
                });
                break;
            case MainCardElement { Card: var card }:
                Take(card);
                break;
        }
    }

    /// <summary>A card from another slot changes places with the one that stands here.</summary>
    private void Take(CardData card)
    {
        Sound.Se.Play(Id.Se.SE_015_CardSet);
        if (Array.IndexOf(team_cards_, card) is >= 0 and var from)
        {
            team_cards_[from] = team_cards_[select_index_];
        }
        team_cards_[select_index_] = card;
        HandBack();
    }

    /// <summary>A tap on another slot changes places with it.</summary>
    private void TapTeam()
    {
        for (var i = 0; i < ICON_POS.Length; i++)
        {
            if (Bottom[ICON_POS[i]].LongTap && team_cards_[i] is { } card)
            {
                ShowDetail(card);
                return;
            }
            if (Bottom[ICON_POS[i]].Tap && i != select_index_ && team_cards_[select_index_] != null)
            {
                Sound.Se.Play(SwapSe);
                (team_cards_[i], team_cards_[select_index_]) = (team_cards_[select_index_], team_cards_[i]);
                select_index_ = i;
                HandBack();
                return;
            }
        }
    }

    private void HandBack()
    {
        temp_team_.SetMainChara(team_cards_);
        UserData.Team.TempTeam = temp_team_;
        ShowTeam();
        Qx.SceneManager.BaseScene.Back();
    }

    private void ShowTeam()
    {
        for (var i = 0; i < ae_icon_.Length; i++)
        {
            var (icon, card) = (ae_icon_[i], team_cards_[i]);
            icon.Play();
            icon.VisibleReset(card != null, false);
            if (card != null)
            {
                IconUtil.SetCardIcon(icon, atlas_icon_, card, true);
            }
            icon[AeId.IconChara192.Cursor].Visible = i == select_index_;
        }
    }
}
