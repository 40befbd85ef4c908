using static AeId.NarrowDown;
using static AtlasId.Present;
using static SortUtil;

/// <summary>Orders and filters the present box and its history.</summary>
public sealed class DialogPresentSort : DialogSort
{
    private static readonly Panel PANEL = new()
    {
        Orders =
        [
            new(AscendingButton, (int)eOrderType.Ascending, SortAscend) { On = SortAscendAct },
            new(DescendingButton, (int)eOrderType.Descending, SortDescend) { On = SortDescendAct },
        ],
        Keys =
        [
            new(SeasonButton, (int)eSortType.Get, SortGet) { On = SortGetAct },
            new(TypeButton, (int)eSortType.Kind, SortKind) { On = SortKindAct },
        ],
        Filters =
        [
            new(BillingCurrencyButton, (int)eFilterType.Currency, SortCurrency) { On = SortCurrencyAct },
            new(GameCurrencyButton, (int)eFilterType.Coin, SortCoin) { On = SortCoinAct },
            new(StaminaButton, (int)eFilterType.Stamina, SortStamina) { On = SortStaminaAct },
            new(SkipButton, (int)eFilterType.SkipItem, SortSkip) { On = SortSkipAct },
            new(FragmentButton, (int)eFilterType.Kakera, SortKakera) { On = SortKakeraAct },
            new(ReinforcedButton, (int)eFilterType.StrengthItem, SortGrowth) { On = SortGrowthAct },
            new(CardButton, (int)eFilterType.Card, SortCard) { On = SortCardAct },
            new(SealButton, (int)eFilterType.Seal, SortSeal) { On = SortSealAct },
            new(OtherButton, (int)eFilterType.Other, SortOther) { On = SortOtherAct },
        ],
        Ok = DecisionButton,
        Cancel = CancelButton,
        Reset = InitializationButton,
        Frame = FrmNaka,
        Black = AeId.NarrowDown.Black,
    };

    public DialogPresentSort(Action? end_action, Action? no_action)
        : base(eList.PresentList, PANEL, Id.Ae.NarrowDown, Id.Atlas.Present, end_action, no_action)
    {
    }
}
