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
            new(AscendingButton, (int)eOrderType.Ascending, nameof(SortAscend)),
            new(DescendingButton, (int)eOrderType.Descending, nameof(SortDescend)),
        ],
        Keys =
        [
            new(SeasonButton, (int)eSortType.Get, nameof(SortGet)),
            new(TypeButton, (int)eSortType.Kind, nameof(SortKind)),
        ],
        Filters =
        [
            new(BillingCurrencyButton, (int)eFilterType.Currency, nameof(SortCurrency)),
            new(GameCurrencyButton, (int)eFilterType.Coin, nameof(SortCoin)),
            new(StaminaButton, (int)eFilterType.Stamina, nameof(SortStamina)),
            new(SkipButton, (int)eFilterType.SkipItem, nameof(SortSkip)),
            new(FragmentButton, (int)eFilterType.Kakera, nameof(SortKakera)),
            new(ReinforcedButton, (int)eFilterType.StrengthItem, nameof(SortGrowth)),
            new(CardButton, (int)eFilterType.Card, nameof(SortCard)),
            new(SealButton, (int)eFilterType.Seal, nameof(SortSeal)),
            new(OtherButton, (int)eFilterType.Other, nameof(SortOther)),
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
