using QxUtil;
using static Id.SYSTEM_TEXT;

/// <summary>The way from a draw button to the scene that plays the draw.</summary>
public static class GachaDraw
{
    /// <summary>Asks before it pays; who can't pay is shown the way to the shop.</summary>
    /// <param name="gacha">The lottery.</param>
    /// <param name="index">The button's place in it.</param>
    public static void Ask(GachaData gacha, int index)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        var button = gacha.Btns[index];
        var (type, price, name) = (button.CurType, button.Num, GameUtil.GetCurrencyName(button.CurType));
        if (button.CurrencyEnough(-1))
        {
            _ = new DialogConsume(
                MasterData.TextSystem[GACHA_CONFIRM_CAPTION], GameUtil.Text(GACHA_CONFIRM_MSG, name, button.Md.count), "", type, price, () => Send(gacha, index), null);
        }
        else
        {
            _ = new DialogLack(GameUtil.Text(GACHA_ERROR_CAPTION, name), GameUtil.Text(GACHA_ERROR_MSG, name), "", type, price, UIBaseInOut.GoToGems, null);
        }
    }

    public static void Send(GachaData gacha, int index)
    {
        var button = gacha.Btns[index];
        UserData.GachaResult.Clear();
        WebUtility.Connect(new Network.ApiGachaLottery(gacha.GachaId, button.BtnId, button.CurIndex + 1), result =>
        {
            AdjustUtil.CheckGacha(gacha.GachaId, button.Md.count);
            UserData.GachaResult.SetData(gacha.GachaId, button.BtnId, index, result);
            if (UserData.Gacha.IsTutotial)      // the first ten are there: nobody has to be led to them again
            {
                UserData.Flags.Complete((int)Id.FLAGS.TUTORIAL_GACHA, null);
                AdjustUtil.CheckOnce(Id.FLAGS.TUTORIAL_END);
                CallApi.ApiUserTeamList();      // the best have joined the party
            }
            Qx.SceneManager.BaseScene.ChangeScene("Gacha");
        });
    }
}
