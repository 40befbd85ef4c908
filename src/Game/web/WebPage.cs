/*
 * Turns the HTML of a page into a flat list of blocks that can be laid out without knowing HTML.
 * Parse has AngleSharp build the tree and walks it once: ReadInline gathers text in runs_, and an
 * element that forms a block first closes the open one through EndBlock and is then read by
 * ReadBlock. Nesting leaves no trace in the result, only the order of the source. Once Parse has
 * returned, nothing changes the page any more.
 */
using System.Text;
using AngleSharp.Dom;
using AngleSharp.Html.Parser;

/// <summary>What a web page says, without its looks: headings, paragraphs, list entries, lines and pictures, with their links.</summary>
public sealed class WebPage
{
    private readonly List<Block> blocks_ = [];
    private readonly Uri address_;
    private readonly StringBuilder text_ = new();
    /// <summary>
    /// Text of the block being read. Each run holds at least one character; Add relies on that when
    /// it looks at the last one.
    /// </summary>
    private List<Run> runs_ = [];

    public enum Kind
    {
        TEXT,
        HEADING,        // of the page
        HEADING2,       // of a part
        ENTRY,
        LINE,
        PICTURE,
    }

    /// <summary>Text of one kind; "\n" breaks the line.</summary>
    public readonly record struct Run(string Text, bool Strong, Uri? Link);

    /// <summary>
    /// Runs is empty for LINE and PICTURE, and Picture is set for PICTURE alone.
    /// </summary>
    public sealed record Block(Kind Kind, IReadOnlyList<Run> Runs, Uri? Picture = null);

    private WebPage(Uri address) => address_ = address;

    public IReadOnlyList<Block> Blocks => blocks_;

    /// <summary>Any thread.</summary>
    public static WebPage Parse(byte[] html, Uri address)
    {
        using var stream = new MemoryStream(html);
        var page = new WebPage(address);
        if (new HtmlParser().ParseDocument(stream).Body is { } body)
        {
            page.ReadBlock(body, Kind.TEXT);
        }
        return page;
    }

    private void ReadBlock(IElement element, Kind kind)
    {
        ReadInline(element, kind, false, null);
        EndBlock(kind);
    }

    /// <summary>
    /// The kind is what gathered text becomes when an inner element cuts it off, and what text
    /// after that element becomes again.
    /// </summary>
    private void ReadInline(INode parent, Kind kind, bool strong, Uri? link)
    {
        foreach (var node in parent.ChildNodes)
        {
            if (node is IText text)
            {
                Add(text.Data, strong, link);
                continue;
            }
            if (node is not IElement element)
            {
                continue;
            }
            switch (element.LocalName)
            {
                case "script" or "style" or "template":
                    break;
                case "br":
                    // Goes past Add, which would take the line feed for a space.
                    runs_.Add(new Run("\n", strong, null));
                    break;
                case "b" or "strong" or "em" or "th":
                    ReadInline(element, kind, true, link);
                    break;
                case "a":
                    // If Resolve refuses the address, a link around this one stays in force.
                    ReadInline(element, kind, strong, Resolve(element.GetAttribute("href")) ?? link);
                    break;
                case "hr":
                    EndBlock(kind);
                    blocks_.Add(new Block(Kind.LINE, []));
                    break;
                case "img":
                    EndBlock(kind);
                    if (Resolve(element.GetAttribute("src")) is { } picture)
                    {
                        blocks_.Add(new Block(Kind.PICTURE, [], picture));
                    }
                    break;
                case "td":
                    ReadInline(element, kind, strong, link);
                    // The wide space parts the cells of a row. Add does not drop it, and EndBlock
                    // counts it as white space, so a row of empty cells makes no block.
                    Add("　", strong, null);
                    break;
                case "h1":
                    StartBlock(element, kind, Kind.HEADING);
                    break;
                case "h2" or "h3" or "h4":
                    StartBlock(element, kind, Kind.HEADING2);
                    break;
                case "li":
                    StartBlock(element, kind, Kind.ENTRY);
                    break;
                case "p" or "div" or "section" or "article" or "ul" or "ol" or "dl" or "dt" or "dd" or "table" or "tr" or "main" or "header" or "footer":
                    StartBlock(element, kind, Kind.TEXT);
                    break;
                default:
                    ReadInline(element, kind, strong, link);
                    break;
            }
        }
    }

    /// <summary>
    /// An entry with the text a, a paragraph b and then c gives three blocks: ENTRY a, TEXT b,
    /// ENTRY c.
    /// </summary>
    private void StartBlock(IElement element, Kind before, Kind kind)
    {
        EndBlock(before);
        ReadBlock(element, kind);
    }

    private void EndBlock(Kind kind)
    {
        if (runs_.Exists(static run => !string.IsNullOrWhiteSpace(run.Text)))
        {
            blocks_.Add(new Block(kind, runs_));
        }
        // A new list instead of Clear, because the block just added holds the old one.
        runs_ = [];
    }

    /// <summary>Spaces and line feeds of the source are one space, or none at the start of a line and between Japanese characters.</summary>
    private void Add(string source, bool strong, Uri? link)
    {
        text_.Clear();
        // Looks back into the run before, so that two runs do not put two spaces next to each
        // other. An empty block counts as the start of a line.
        var last = runs_.Count > 0 ? runs_[^1].Text[^1] : '\n';
        foreach (var character in source)
        {
            // Only the character before decides: two spaces between a and b become one, while a
            // space after a character from U+2E80 up is dropped.
            var space = character is ' ' or '\t' or '\r' or '\n';
            if (!space)
            {
                text_.Append(character);
            }
            else if (last is not (' ' or '\n') && last < '\u2E80')
            {
                text_.Append(' ');
            }
            last = text_.Length > 0 ? text_[^1] : last;
        }
        if (text_.Length > 0)
        {
            runs_.Add(new Run(text_.ToString(), strong, link));
        }
    }

    /// <summary>
    /// Completes relative addresses from that of the page. A missing address or another scheme,
    /// such as mailto or data, gives null.
    /// </summary>
    private Uri? Resolve(string? address) => Uri.TryCreate(address_, address, out var uri) && uri.Scheme is "http" or "https" ? uri : null;
}
