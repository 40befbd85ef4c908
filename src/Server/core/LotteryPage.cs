using System.Globalization;
using System.Xml.Linq;

namespace Server;

/// <summary>What players read about a lottery before they draw: how likely each card is.</summary>
public static class LotteryPage
{
    public static XElement? Of(MasterTables tables, bool english, int id)
    {
        if (tables.Gacha.Find(id) is not { } gacha)
        {
            return null;
        }
        var words = PageFiles.Of(english, "lottery").Elements().ToDictionary(static word => (string)word.Attribute("id")!);
        var buttons = gacha.Buttons.Where(static button => button > 0).Select(button => tables.GachaBtn[button]).ToList();
        var page = new XElement("main", new XElement("h1", gacha.name), Say("cards"), Say("copies"), gacha.pt_item > 0 ? Say("marks", tables.Items[gacha.pt_item].name, gacha.pt) : null);
        if (gacha.pt_item > 0 && gacha.pt_item != gacha.pt_item_id)
        {
            page.Add(Say("end", tables.Items[gacha.pt_item].name, tables.Items[gacha.pt_item_id].name));
        }
        foreach (var same in buttons.GroupBy(static button => button.rule))
        {
            Add(string.Join(english ? ", " : "・", same.Select(static button => button.caption)), Lottery.Lots(tables, gacha, same.First(), is_tenth: false));
        }
        foreach (var same in buttons.Where(button => button.count > 1 && gacha.bonus > 1).GroupBy(static button => button.rule))
        {
            Add(Say("tenth", string.Join(english ? ", " : "・", same.Select(static button => button.caption))).Value, Lottery.Lots(tables, gacha, same.First(), is_tenth: true));
        }
        return page;

        XElement Say(string word, params object[] values) => new("p", string.Format(CultureInfo.InvariantCulture, words[word].Value, values));

        void Add(string title, Lottery.Lot[] lots)
        {
            page.Add(new XElement("h2", title));
            foreach (var lot in lots)
            {
                page.Add(
                    new XElement("p", new XElement("strong", $"{lot.Rarity}{(lot.IsFeatured ? Say("featured").Value : "")} {Percent(lot.Weight)}")),
                    new XElement("ul", lot.Cards.Select(card => new XElement("li", $"{NameOf(tables, card)}\u3000{Percent((double)lot.Weight / lot.Cards.Length)}"))));
            }
        }
    }

    /// <summary>With the card's own title, which its special move bears: many people have several cards.</summary>
    public static string NameOf(MasterTables tables, MasterCard.Items card)
        => $"[{tables.ActionSpecial[Array.Find(tables.CardSkill.GetCardSkills(card.id), static row => row.skill_type == Id.CARD_SKILL_TYPE.SPECIAL)!.skill_id].name}] {card.name}";

    private static string Percent(double weight) => string.Create(CultureInfo.InvariantCulture, $"{weight * 100 / Lottery.WHOLE:0.###}%");
}
