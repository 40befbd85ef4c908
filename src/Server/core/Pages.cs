using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace Server;

/// <summary>Web pages that the game shows in a window. Notices are personal: they know what the player has read.</summary>
public sealed class Pages(GameServer server)
{
    public const string FOLDER = "web/";

    private const string STYLE = """
        body { font-family: "M PLUS 2", sans-serif; color: #2b2a4c; background: #fff8ec; margin: 0 auto; max-width: 46em; padding: 1em; line-height: 1.7; }
        h1 { color: #c8552d; font-size: 1.5em; border-bottom: 3px solid #e0764c; }
        h2 { color: #c8552d; font-size: 1.2em; margin-top: 1.4em; }
        article, section { border-bottom: 1px solid #e6d8c2; padding-bottom: 0.6em; }
        """;

    public async Task Answer(HttpContext context, string path)
    {
        path = path.EndsWith(".html", StringComparison.Ordinal) ? path[..^5] : path;
        var words = path.Split('/');
        var page = words switch
        {
            ["info", "index"] => Notice(context.Request.Query, null),
            ["info", "page", var id] when int.TryParse(id, CultureInfo.InvariantCulture, out var number) => Notice(context.Request.Query, number),
            ["help", "index"] => PageFiles.Of(server.English, "help"),
            ["help", "update" or "review"] => PageFiles.Of(server.English, words[1]),
            ["help", "contact"] => Contact(context.Request.Query),
            ["help", "page", var number] => Help(number),
            ["gacha", "detail", var id] when int.TryParse(id, CultureInfo.InvariantCulture, out var lottery) => LotteryPage.Of(server.Rules.Tables, server.English, lottery),
            ["shop", "detail", var id] when int.TryParse(id, CultureInfo.InvariantCulture, out var product) => ProductPage.Of(server.Rules.Tables, server.English, product),
            ["legal", "terms" or "privacy" or "copyright" or "commerce" or "funds"] => PageFiles.Of(server.English, words[1]),
            _ => null,
        };
        if (page == null)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        context.Response.ContentType = "text/html; charset=utf-8";
        await context.Response.WriteAsync(Document(page));
    }

    private static XElement One(XElement page, XElement part) => new("main", page.Attributes(), page.Element("h1"), part);

    private string Document(XElement main) => "<!DOCTYPE html>\n" + new XElement("html", new XAttribute("lang", server.English ? "en" : "ja"),
        new XElement("head", new XElement("meta", new XAttribute("charset", "utf-8")), new XElement("title", main.Element("h1")?.Value ?? ""), new XElement("style", STYLE)),
        new XElement("body", main));

    // A number without a page of its own leads to the whole book.
    private XElement Help(string number)
    {
        var book = PageFiles.Of(server.English, "help");
        return book.Elements("section").FirstOrDefault(part => part.Attribute("data-pages")?.Value.Split(' ').Contains(number) == true) is { } section ? One(book, section) : book;
    }

    /// <summary>With what the game says about itself and the player; an address may hold letters that no page can.</summary>
    private XElement Contact(IQueryCollection query) => new("main", PageFiles.Of(server.English, "contact").Elements(),
        new XElement("ul", query.Select(static word => new XElement("li", string.Concat($"{word.Key}: {word.Value}".Where(XmlConvert.IsXmlChar))))));

    /// <summary>All notices or one; null for anybody but a player who is logged in. What is shown counts as read.</summary>
    private XElement? Notice(IQueryCollection query, int? id) => server.Store.Transact(() =>
    {
        var account = server.Players.FindByKey(query["user"].ToString());
        var session = Encoding.UTF8.GetBytes(query["session"].ToString());
        if (account == null || session.Length == 0 || !CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(account.session_id), session))
        {
            return null;
        }
        var all = PageFiles.Of(server.English, "notices");
        var shown = all.Elements("article").Where(notice => id == null || (int)notice.Attribute("id")! == id).ToList();
        account.notices_read.UnionWith(shown.Select(static notice => (int)notice.Attribute("id")!));
        return shown.Count == 0 ? null : id == null ? new("main", all.Element("h1"), Today(), shown) : One(all, shown[0]);
    });

    /// <summary>What is on, the first to end first: the page opens by itself once a day.</summary>
    private XElement Today()
    {
        var (rules, tables) = (server.Rules, server.Rules.Tables);
        var on = tables.Event.Values.Select(static row => (row.name, row.schedule_id)).Concat(tables.Gacha.Values.Where(static row => row.type == Id.GACHA_TYPE.PICKUP).Select(static row => (row.name, row.schedule_id)))
            .Where(row => tables.EventSchedule.IsRunning(row.schedule_id)).Select(row => (row.name, Last: rules.Day(tables.EventSchedule[row.schedule_id].Finish))).OrderBy(static row => row.Last);
        return new("article", new XElement("h2", rules.Say(Id.SYSTEM_TEXT.SERVER_TODAY, rules.Day(server.Now))),
            new XElement("ul", on.Select(row => new XElement("li", rules.Say(Id.SYSTEM_TEXT.SERVER_UNTIL, row.name, row.Last)))));
    }
}
