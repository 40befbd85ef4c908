/// <summary>The question behind the plus buttons of both status bars: off to the shop for premium currency?</summary>
internal static class CurrencyWindow
{
    public static void Open() => Popup.YesNoWindow.Create(
        GameUtil.Text(Id.SYSTEM_TEXT.COM_BUY_TITLE, GameUtil.GetCurrencyName(Id.CURRENCY_TYPE.CURRENCY)), MasterData.TextSystem[Id.SYSTEM_TEXT.COM_SHOP_MOVE], null,
        UIBaseInOut.GoToGems);
}
