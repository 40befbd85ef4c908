using System.Globalization;
using System.Xml.Linq;

namespace Server;

/// <summary>What players read about an offer of the gem shop before they pay.</summary>
public static class ProductPage
{
    public static XElement? Of(MasterTables tables, bool english, int id)
    {
        if (tables.PayShop.Find(id) is not { } product)
        {
            return null;
        }
        var words = PageFiles.Of(english, "product").Elements().ToDictionary(static word => (string)word.Attribute("id")!, static word => word.Value);
        var contents = tables.PayShopItem.Values.Where(item => item.pay_shop_id == id).ToList();
        var present = contents.Find(static item => item.is_present > 0);
        return new("main",
            new XElement("h1", product.name), new XElement("p", product.text),
            new XElement("h2", words["contents"]), new XElement("ul", contents.SelectMany(Names).Select(static name => new XElement("li", name))),
            Say("price", product.price),
            product.count_limit > 0 ? Say(product.reset_type > 0 ? "month" : "once", product.count_limit) : null,
            present != null ? Say("present", present.present_limit) : null);

        XElement Say(string word, int value) => new("p", string.Format(CultureInfo.InvariantCulture, words[word], value));

        IEnumerable<string> Names(MasterPayShopItem.Items item) => (Id.ITEM_TYPES)item.item_type_id switch
        {
            Id.ITEM_TYPES.SUBSCRIPTION => tables.Subscription.Values.Where(row => row.group == item.item_id).Select(static row => row.name),
            Id.ITEM_TYPES.ITEM => [$"{tables.Items[item.item_id].name} × {item.quantity}{(item.is_present > 0 ? words["mark"] : "")}"],
            var type => [$"{tables.CurrencyType.Values.First(row => row.item_type_id == type).name} × {item.quantity}"],
        };
    }
}
