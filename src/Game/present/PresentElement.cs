using System.Globalization;
using QxUtil;

/// <summary>A present as a row: the thing, its name, where it came from and when.</summary>
public abstract class PresentElement(PresentData present) : ElementBase
{
    public PresentData Present => present;

    private protected void Fill(int icon, int name, int route, int date)
    {
        var ae_icon = AeElement!.ChildAe![0];
        Ae[icon].AePlayer = ae_icon;
        ae_icon.Play();
        IconUtil.SetRewardIcon(ae_icon, AeElement.ChildAtlas![0], present.Items!);
        Ae[name].String = present.Title;
        Ae[route].String = present.Text;
        Ae[date].String = DateText(Id.SYSTEM_TEXT.PRESENT_GET, present.GetDate);
    }

    private protected static string DateText(Id.SYSTEM_TEXT text, DateTime date) => GameUtil.Text(text, date.ToString("yyyy/MM/dd", CultureInfo.InvariantCulture));
}
