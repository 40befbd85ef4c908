using System.Text;

namespace Tests.App;

public sealed class WebPageTests
{
    [Theory]
    [InlineData("<h1>Terms</h1><p>One\n  two <b>three</b></p>", "HEADING Terms|TEXT One two *three*")]
    [InlineData("<p>日本の\n 文章</p>", "TEXT 日本の文章")]                                                      // a line feed of the source is no space here
    [InlineData("<ul><li>a</li><li>b</li></ul>after", "ENTRY a|ENTRY b|TEXT after")]
    [InlineData("<div>a<p>b</p>c</div><hr>", "TEXT a|TEXT b|TEXT c|LINE")]
    [InlineData("<p>see <a href='../help'>help</a><br>now</p>", "TEXT see [http://host/help:help]\nnow")]
    [InlineData("<a href='javascript:alert(1)'>a</a><a href='file:///etc/passwd'>b</a>", "TEXT ab")]             // no way out of the web
    [InlineData("<script>x</script><style>y</style><img src='p.png'><p> </p>", "PICTURE http://host/web/p.png")]
    public void A_page_is_reduced_to_what_it_says(string html, string expected)
    {
        var page = WebPage.Parse(Encoding.UTF8.GetBytes(html), new Uri("http://host/web/page"));

        Assert.Equal(expected, string.Join('|', page.Blocks.Select(static block => $"{block.Kind} {block.Picture}{string.Concat(block.Runs.Select(Show))}".TrimEnd())));
    }

    private static string Show(WebPage.Run run) => run.Link != null ? $"[{run.Link}:{run.Text}]" : run.Strong ? $"*{run.Text}*" : run.Text;
}
