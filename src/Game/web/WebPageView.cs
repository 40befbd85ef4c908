/*
 * Lays out the blocks of a WebPage as lines, draws them in a scrolled window and reports taps on
 * links. The constructor requests the pictures; SetRect must follow, and a new width makes it run
 * Layout, which fills pieces_ and links_ through Flow and Put. Step then moves the page and takes
 * in pictures that have arrived, each with a new layout, and Disp draws the outcome. Stored places
 * count down from the top of the page while the screen counts upwards; Left and Top convert
 * between them, so scrolling needs no layout.
 */
using Engine;
using QxUtil;

/// <summary>A page as paper: broken into lines for a given width, scrolled by finger, wheel or bar, clipped to its place.</summary>
public sealed class WebPageView
{
    /// <summary>
    /// Free on both sides of the column: a view 1000 wide leaves 860 for text.
    /// </summary>
    private const float MARGIN = 70;
    private const float BAR_W = 10;
    private const float HEAD_TOP = 24, HEAD_NAME = 130, HEAD_INDENT = 56;       // of the painting, and of the name on it
    private const float FADE = 30;
    private const int LONGEST_WORD = 10;        // characters that leave a line early together
    private const string READER = "Reader", STROKE = "Stroke";
    /// <summary>
    /// These may not begin a line, so NextCharacter keeps them with what stands before.
    /// </summary>
    private const string CLOSING = "、。，．・」』）】！？：；ー…,.!?:;)]ぁぃぅぇぉっゃゅょァィゥェォッャュョ";
    /// <summary>
    /// These may not end a line, so they go with what follows.
    /// </summary>
    private const string OPENING = "「『（【([";

    private static readonly Qx.ColorEx INK = new(0x2B2C3CFFu);
    private static readonly Qx.ColorEx TITLE = new(0x394372FFu);
    private static readonly Qx.ColorEx LINK = new(0xB03020FFu);
    private static readonly Qx.ColorEx GOLD = new(0xC79A3EFFu);
    private static readonly Qx.ColorEx BAR = new(0x5F5D6B80u);

    private readonly WebPage page_;
    private readonly Qx.Atlas? atlas_;
    private readonly string folder_;
    /// <summary>
    /// An empty Text stands for a golden rule instead of words.
    /// </summary>
    private readonly List<Piece> pieces_ = [];
    /// <summary>
    /// A link broken over two lines has two entries. Y is the upper edge, measured down the page.
    /// </summary>
    private readonly List<(Uri Address, Qx.Rect Place)> links_ = [];
    private readonly List<Picture> pictures_ = [];
    private readonly ScrollBox scroll_ = new();
    private readonly Qx.Mask mask_ = new();
    private readonly Qx.Text.Environment text_ = Letters(30, Font.Book);
    private readonly Qx.Text.Environment strong_ = Letters(30, Font.BuiltIn);
    private readonly Qx.Text.Environment heading_ = Letters(46, Font.BuiltIn);
    private readonly Qx.Text.Environment heading2_ = Letters(36, Font.BuiltIn);
    /// <summary>
    /// After Flow it stands at the end of the last line, from which Layout takes the width of the
    /// name.
    /// </summary>
    private float pen_x_;
    private float pen_y_;       // from the top of the page down
    private float name_w_;      // of the heading on the painting; 0 without one

    /// <summary>Words of one look in one line; x from the left margin, y from the top of the page.</summary>
    private readonly record struct Piece(string Text, float X, float Y, Qx.Text.Environment Environment, Qx.ColorEx Color);

    private sealed class Picture
    {
        public required int Block;
        /// <summary>
        /// Null once the answer has been taken.
        /// </summary>
        public required WebRequest? Request;
        public Engine.Texture? Texture;
        public float Y;
        public float W;
        public float H;
    }

    /// <param name="page">What it says.</param>
    /// <param name="atlas">Holds the paintings over the first heading.</param>
    /// <param name="folder">Where the page lies on its server, which is the painting's name.</param>
    public WebPageView(WebPage page, Qx.Atlas? atlas, string folder)
    {
        (page_, atlas_, folder_) = (page, atlas, folder);
        for (var i = 0; i < page.Blocks.Count; i++)
        {
            if (page.Blocks[i].Picture is { } address)
            {
                pictures_.Add(new Picture { Block = i, Request = WebRequest.Get(address.AbsoluteUri) });
            }
        }
    }

    /// <summary>Place by centre and size.</summary>
    public void SetRect(float x, float y, float w, float h)
    {
        // True for a narrower view as well. Line breaks depend on the width alone, so a new
        // position or height keeps the layout.
        var wider = scroll_.W != w;
        (scroll_.X, scroll_.Y, scroll_.W, scroll_.H) = (x, y, w, h);
        // Wider than the strip Disp paints: with x 0 and w 1000 this area spans 460 to 500, the
        // strip 480 to 490.
        scroll_.Bar = new Qx.Rect(x + w / 2 - BAR_W * 4, y - h / 2 + 20, BAR_W * 4, h - 40);
        if (wider)
        {
            Layout();
        }
    }

    /// <summary>Scrolls; gives the address of a link that was tapped.</summary>
    public Uri? Step()
    {
        scroll_.Step(Clock.UnscaledDeltaTime);
        // Comes before the loop, since Layout empties links_ and a list must not change while it
        // is walked.
        TakePictures();
        foreach (var (address, place) in links_)
        {
            // With Top at 300, a link at Y 100 that is 42 high reaches from 158 up to 200.
            var on_screen = new Qx.Rect(Left + place.X, Top - place.Y - place.H, place.W, place.H);
            // The second check rules out links that have scrolled out of the window.
            if (Qx.Touch.CheckTap(on_screen, 0) && Qx.Touch.CheckTap(scroll_.X, scroll_.Y, scroll_.W, scroll_.H, 0))
            {
                return address;
            }
        }
        return null;
    }

    public void Disp()
    {
        mask_.Start();
        mask_.Disp(Engine.Texture.White, scroll_.X, scroll_.Y, scroll_.W, scroll_.H, disp: false);
        var (left, top) = (Left, Top);
        // Drawn before the pieces, so that the name lies on the painting.
        if (name_w_ > 0)
        {
            DispHead(left, top - HEAD_TOP);
        }
        foreach (var piece in pieces_)
        {
            var y = top - piece.Y;
            // Here y is the line's upper edge, so a line that begins a little above the window can
            // still reach into it.
            if (y < scroll_.Top + 100 && y > scroll_.Top - scroll_.H - 10)
            {
                if (piece.Text == "")
                {
                    Qx.Fig.Square.Disp(new Qx.Rect(left, y, scroll_.W - MARGIN * 2, 2), GOLD);
                }
                else
                {
                    // With the window's top at 300 and a height of 600, a line is full at y 300,
                    // half at 315 and gone at 330; at the lower edge it is full at -255 and gone
                    // at -285.
                    var inside = MathF.Min(scroll_.Top + FADE - y, y - scroll_.Top + scroll_.H - FADE / 2) / FADE;      // lines fade at the edges, where they would be cut
                    Qx.Text.Disp(piece.Text, left + piece.X, y, piece.Color * Qx.ColorEx.Alpha(Math.Clamp(inside, 0, 1)), piece.Environment);
                }
            }
        }
        foreach (var picture in pictures_)
        {
            if (picture.Texture != null)
            {
                Qx.Sprite.Disp(picture.Texture, scroll_.X, top - picture.Y - picture.H / 2, picture.W, picture.H, Qx.Attribute.NORMAL);
            }
        }
        mask_.End();
        if (scroll_.ContentHeight > scroll_.H)
        {
            var (from, to) = scroll_.Handle;
            var bar = scroll_.Bar;
            // Handle counts from the top but bar.Y is the lower end, hence 1 - to: a handle from 0
            // to 0.5 fills the upper half.
            Qx.Fig.Square.Disp(new Qx.Rect(bar.X + bar.W - BAR_W * 2, bar.Y + bar.H * (1 - to), BAR_W, bar.H * (to - from)), BAR);
        }
    }

    /// <summary>
    /// Ends the requests whose answers have not been taken.
    /// </summary>
    public void Delete()
    {
        foreach (var picture in pictures_)
        {
            picture.Request?.Dispose();
        }
        pictures_.Clear();
    }

    /// <summary>
    /// Runs only while name_w_ is above 0, which Layout sets after finding the painting, so atlas_
    /// is not null here. The atlas has to hold READER and STROKE as well.
    /// </summary>
    private void DispHead(float left, float top)
    {
        Qx.Atlas.Texture place = atlas_![folder_], reader = atlas_[READER], stroke = atlas_[STROKE];
        Disp(place, left, top, Width, place.H);
        Disp(reader, left + Width - reader.W - 40, top - place.H + reader.H + 11, reader.W, reader.H);
        Disp(stroke, left + 8, top - HEAD_NAME + 12, name_w_, stroke.H);

        static void Disp(Qx.Atlas.Texture picture, float x, float y, float w, float h)
            => Qx.Sprite.Disp(picture, Qx.Position4.InBox(x, y - h, w, h, picture), Qx.ColorEx.White, Qx.Attribute.NORMAL);
    }

    private float Left => scroll_.X - scroll_.W / 2 + MARGIN;

    /// <summary>
    /// Screen height of the page's upper edge; a growing offset lifts the page.
    /// </summary>
    private float Top => scroll_.Top + scroll_.Offset;

    private float Width => scroll_.W - MARGIN * 2;

    private static Qx.Text.Environment Letters(int size, Font font) => new(size, Qx.Text.Align.LEFT, -1, 1, false) { Font = font };

    /// <summary>One that cannot be read is left out.</summary>
    private void TakePictures()
    {
        foreach (var picture in pictures_)
        {
            if (picture.Request is not { Done: true } answer)
            {
                continue;
            }
            // Cleared before decoding, so that an unreadable picture is not tried again at each
            // step.
            picture.Request = null;
            if (answer.Status == 200)
            {
                try
                {
                    picture.Texture = Engine.Texture.FromImage(answer.Bytes);
                }
                catch (InvalidDataException)
                {
                    continue;
                }
                // What follows the picture has to move down. Layout changes the entries but not
                // the list, so this loop can go on.
                Layout();
            }
        }
    }

    private void Layout()
    {
        pieces_.Clear();
        links_.Clear();
        (pen_y_, name_w_) = (MARGIN * 0.7f, 0);
        for (var i = 0; i < page_.Blocks.Count; i++)
        {
            var block = page_.Blocks[i];
            switch (block.Kind)
            {
                case WebPage.Kind.HEADING when i == 0 && atlas_?.CheckTextureName(folder_) == true:
                    pen_y_ = HEAD_TOP + HEAD_NAME;
                    Flow(block, HEAD_INDENT, heading_, Qx.ColorEx.White);
                    // A name 300 wide ends at 356 with its indent and gives 440, which leaves room
                    // to its right.
                    name_w_ = pen_x_ + HEAD_INDENT * 1.5f;
                    // Goes by the height of the painting, wherever the name ended.
                    pen_y_ = HEAD_TOP + atlas_[folder_].H + 28;
                    break;
                case WebPage.Kind.HEADING:
                    Flow(block, 0, heading_, TITLE);
                    pieces_.Add(new Piece("", 0, pen_y_ + 6, text_, GOLD));
                    pen_y_ += 34;
                    break;
                case WebPage.Kind.HEADING2:
                    pen_y_ += 22;
                    Flow(block, 0, heading2_, TITLE);
                    pen_y_ += 8;
                    break;
                case WebPage.Kind.ENTRY:
                    // Added before Flow, which moves pen_y_ down.
                    pieces_.Add(new Piece("・", 4, pen_y_, strong_, GOLD));
                    Flow(block, 42, text_, INK);
                    pen_y_ += 8;
                    break;
                case WebPage.Kind.LINE:
                    pieces_.Add(new Piece("", 0, pen_y_ + 10, text_, GOLD));
                    pen_y_ += 34;
                    break;
                // Without a texture no case fits, and the block takes no room until the picture is
                // there.
                case WebPage.Kind.PICTURE when pictures_.Find(picture => picture.Block == i) is { Texture: { } texture } picture:
                    // Shrinks but never enlarges: in a column of 860, a picture of 1720 by 1000
                    // becomes 860 by 500, and one 400 wide stays.
                    var scale = MathF.Min(1, Width / texture.Width);
                    (picture.Y, picture.W, picture.H) = (pen_y_, texture.Width * scale, texture.Height * scale);
                    pen_y_ += picture.H + 20;
                    break;
                case WebPage.Kind.TEXT:
                    Flow(block, 0, text_, INK);
                    pen_y_ += 18;
                    break;
            }
        }
        scroll_.ContentHeight = pen_y_ + MARGIN * 0.7f;
    }

    /// <summary>
    /// Breaks a block into lines and leaves pen_y_ below the last one. Text is put down in
    /// stretches: from is the first character not yet put, start is its x, and a stretch ends at a
    /// line break or with its run.
    /// </summary>
    private void Flow(WebPage.Block block, float indent, Qx.Text.Environment normal, Qx.ColorEx color)
    {
        pen_x_ = indent;
        var height = normal.FontSize * 1.55f;
        foreach (var run in block.Runs)
        {
            // Bold runs change the font in body text only; headings keep theirs.
            var environment = run.Strong && normal == text_ ? strong_ : normal;
            var (from, start) = (0, pen_x_);
            for (var i = 0; i < run.Text.Length;)
            {
                var end = NextBreak(run.Text, i);
                // Trailing spaces do not count here, so a space alone cannot push a word to the
                // next line.
                var width = Measure(run.Text.AsSpan(i, end - i).TrimEnd(), environment);
                // A word at the start of a line is placed even if it is too wide. Without the
                // check against indent it would be moved to a new line again and again, and the
                // loop would not end.
                if (run.Text[i] == '\n' || (pen_x_ > indent && pen_x_ + width > Width))
                {
                    Put(run, from, i, start, environment, color);
                    // A line feed is stepped over, while a word that did not fit stays and is
                    // measured again on the new line.
                    i += run.Text[i] == '\n' ? 1 : 0;
                    (from, start, pen_x_) = (i, indent, indent);
                    pen_y_ += height;
                    continue;
                }
                pen_x_ += Measure(run.Text.AsSpan(i, end - i), environment);
                i = end;
            }
            // The next run goes on in the same line at pen_x_.
            Put(run, from, run.Text.Length, start, environment, color);
        }
        pen_y_ += height;
    }

    private void Put(in WebPage.Run run, int from, int to, float x, Qx.Text.Environment environment, Qx.ColorEx color)
    {
        // Nothing is left to put when a break falls at the start of a run. An empty piece would be
        // drawn as a rule.
        if (to <= from)
        {
            return;
        }
        var text = run.Text[from..to];
        pieces_.Add(new Piece(text, x, pen_y_, environment, run.Link == null ? color : LINK));
        if (run.Link != null)
        {
            links_.Add((run.Link, new Qx.Rect(x, pen_y_ - 6, Measure(text, environment), environment.FontSize + 12)));
        }
    }

    /// <summary>The end of what must stay in one line: a word, of Japanese as much as is short.</summary>
    private static int NextBreak(string text, int i)
    {
        var end = NextCharacter(text, i);
        // The length is checked before a part is added, so the last part may go beyond the limit.
        // A line feed ends the stretch, since Flow looks for it only at the first character.
        while (end < text.Length && end - i < LONGEST_WORD && text[end] != '\n' && text[i] != '\n' && !Qx.Text.BeginsWord(text[end - 1], text[end]))
        {
            end = NextCharacter(text, end);
        }
        return end;
    }

    /// <summary>The end of a word, or of a Japanese character with its punctuation.</summary>
    private static int NextCharacter(string text, int i)
    {
        if (text[i] == '\n')
        {
            return i + 1;
        }
        // Stops at the last character, so that the test below has one to read even if the text
        // ends with an opening mark.
        while (i < text.Length - 1 && OPENING.Contains(text[i]))
        {
            i++;
        }
        if (!Qx.Text.IsWide(text[i++]))
        {
            while (i < text.Length && !Qx.Text.IsWide(text[i]) && text[i] is not (' ' or '\n'))
            {
                i++;
            }
        }
        while (i < text.Length && CLOSING.Contains(text[i]))
        {
            i++;
        }
        // Spaces go with the word before them: in "abc, def" the first word ends at 5, where the d
        // stands.
        while (i < text.Length && text[i] == ' ')
        {
            i++;
        }
        return i;
    }

    private static float Measure(ReadOnlySpan<char> text, Qx.Text.Environment environment)
    {
        var width = 0f;
        // Asks for the characters at this size before their widths are read. Letters sets the
        // font, so it is not null.
        environment.Font!.Request(text, environment.FontSize);
        foreach (var character in text)
        {
            width += environment.Font.Get(character, environment.FontSize).Advance;
        }
        return width;
    }
}
