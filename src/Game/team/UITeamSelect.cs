using QxUtil;
using static AeId.FormDialogSelect;

/// <summary>The ten teams by name, to go to one of them.</summary>
public sealed class UITeamSelect : DialogBase
{
    private static readonly int[] PARTY_NAME_LAYER = [TextNameL1, TextNameR1, TextNameL2, TextNameR2, TextNameL3, TextNameR3, TextNameL4, TextNameR4, TextNameL5, TextNameR5];
    private static readonly int[] PARTY_BTN_LAYER = [ButtonL1, ButtonR1, ButtonL2, ButtonR2, ButtonL3, ButtonR3, ButtonL4, ButtonR4, ButtonL5, ButtonR5];

    private readonly Action<int> on_end_;

    /// <param name="on_end">Gets the number of the team.</param>
    /// <param name="no_action">Nothing was chosen.</param>
    public UITeamSelect(Action<int> on_end, Action? no_action)
        : base(null, no_action)
    {
        on_end_ = on_end;
        atlas_ = Borrow(Id.Atlas.Formation);
        ae_ = Part(Id.Ae.FormDialogSelect);
    }

    protected override bool Black => true;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.TEAM_PARTY_SELECT_TITLE];
        for (var i = 0; i < PARTY_NAME_LAYER.Length; i++)
        {
            ae_[PARTY_NAME_LAYER[i]].String = UserData.Team[i].Name;
        }
    }

    protected override void UpdateUI()
    {
        if (ae_[CancelButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
        else if (ae_.FindTap(PARTY_BTN_LAYER) is >= 0 and var team)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            on_end_(team);
            Close(false);
        }
    }
}
