using QxUtil;

/// <summary>An ally under the victory: what the character has learned, or for a borrowed one the way to its owner.</summary>
public sealed class ResultStatus
{
    private readonly ResultExp exp_ = new(0, 0);
    private readonly bool support_;
    private readonly Qx.AePlayer ae_;
    private readonly Qx.AeLayer follow_layer_;
    private int shown_ = -1;

    /// <param name="unit">The ally.</param>
    /// <param name="charas">What the characters have learned.</param>
    /// <param name="sheet_layer">Holds the sheet.</param>
    /// <param name="follow_layer">The button over it.</param>
    public ResultStatus(BattleUnitCard unit, Network.Api.CommonCharaResultData[]? charas, Qx.AeLayer sheet_layer, Qx.AeLayer follow_layer)
    {
        support_ = !UserData.Card.ContainsKey(unit.CardUID);
        if (!support_)
        {
            var now_exp = UserData.Chara.ContainsKey(unit.CharaId) ? UserData.Chara[unit.CharaId].Exp : 0;
            exp_ = new ResultExp(now_exp, charas?.FirstOrDefault(chara => chara.chara_id == unit.CharaId)?.exp ?? now_exp);
        }
        follow_layer_ = follow_layer;
        ae_ = Loader.AePlayer.LoadAsync(support_ ? Id.Ae.ResultWinCharaSheet2 : Id.Ae.ResultWinCharaSheet1, Loader.Atlas.LoadAsync(Id.Atlas.ResultWin));
        sheet_layer.AePlayer = ae_;
        CheckFollow();
    }

    public bool TapFollow => follow_layer_.Tap;

    private static SupportData? Lender => UserData.Battle.SupportId >= 1 && UserData.Support.ContainsKey(UserData.Battle.SupportId) ? UserData.Support[UserData.Battle.SupportId] : null;

    public void Play()
    {
        ae_.Play();
        ae_.Loop = false;
        if (!support_)
        {
            ae_[AeId.ResultWinCharaSheet1.TextExpCaption].String = MasterData.TextSystem[Id.SYSTEM_TEXT.RESULT_POOL_TITLE];
            ShowExp();
        }
    }

    /// <summary>What the character learned comes in.</summary>
    public void Count()
    {
        exp_.Update();
        ShowExp();
    }

    /// <summary>Asks whether to follow the owner.</summary>
    public void Follow() => _ = new DialogFollow(Lender!.SupportId, CheckFollow);

    public void Delete() => ae_.Delete();

    private void ShowExp()
    {
        if (!support_ && exp_.NowExp != shown_)
        {
            shown_ = exp_.NowExp;
            ae_[AeId.ResultWinCharaSheet1.TextExp].String = StringFormat.Format(MasterData.TextSystem[Id.SYSTEM_TEXT.RESULT_POOL_NUM], shown_.ToComma());
        }
    }

    private void CheckFollow() => follow_layer_.Visible = support_ && Lender?.User is { } user && !UserData.Follow.ContainsKey(user.id);
}
