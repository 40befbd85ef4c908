using Content.Style;
using SkiaSharp;

namespace Content.Battle;

/// <summary>Paints one layer of a place. The origin is the middle of its lower edge, y points up, lengths are the field's.</summary>
internal sealed class Painter(SKCanvas canvas, float width, float height, PlaceColors colors)
{
    private const float VIEW = 7;       // so far from the middle nothing near hides the sky: there both sides meet

    private readonly Random random_ = new((int)(width * 31 + height * 7));
    private readonly float half_ = width / 2;

    // --- sky and distance

    public void Sky()
    {
        // the camera only sees a strip above the horizon: that is where the colours change and the sun stands
        var (low, high) = width < 100 ? (1f, 14f) : (15f, 36f);
        Block(-half_, 0, width, height, high, low, colors.High, colors.Middle, colors.Low);
        var (x, y, r) = width < 100 ? (3.4f, 8.4f, 2.7f) : (4f, 24.5f, 9.5f);
        if (colors.IsNight)
        {
            for (var i = 0; i < 170; i++)
            {
                Dot(Next(-half_, half_), Next(low, high * 1.2f), Next(0.08f, 0.22f), SKColors.White.Fade(Next(0.3f, 1)));
            }
        }
        for (var i = 0; i < 14; i++)
        {
            // rays, as old prints show the sun
            var (a, wide) = (i * 360f / 14, 4.5f);
            using var ray = new SKPath();
            ray.MoveTo(x, y);
            ray.LineTo(x + 190 * Cos(a - wide), y + 190 * Sin(a - wide));
            ray.LineTo(x + 190 * Cos(a + wide), y + 190 * Sin(a + wide));
            ray.Close();
            Fill(ray, colors.Light.Fade(colors.IsNight ? 0.06f : 0.2f));
        }
        Glow(x, y, r * 3.4f, colors.Light.Fade(colors.IsNight ? 0.4f : 0.8f));
        Dot(x, y, r, colors.Sun);
        if (colors.IsNight)
        {
            Dot(x + r * 0.3f, y + r * 0.1f, r * 0.16f, colors.CloudShade.Fade(0.25f));
            Dot(x - r * 0.3f, y - r * 0.35f, r * 0.24f, colors.CloudShade.Fade(0.2f));
        }
    }

    /// <summary>Closes at its sides: it drifts around.</summary>
    public void Clouds()
    {
        for (var i = 0; i < 9; i++)
        {
            var (x, y, size) = (Next(-half_, half_), Next(4, height - 9), Next(2, 4.4f));
            var puffs = random_.Next(4, 7);
            var seed = random_.Next();
            foreach (var shift in new[] { 0, width, -width })
            {
                var puff = new Random(seed);
                using var cloud = new SKPath();
                cloud.AddRoundRect(SKRect.Create(x + shift - size * puffs * 0.6f, y, size * puffs * 1.2f, size * 0.8f), size * 0.4f, size * 0.4f);
                for (var k = 0; k < puffs; k++)
                {
                    cloud.AddCircle(x + shift + (k - (puffs - 1) / 2f) * size * 0.95f, y + size * (0.45f + 0.35f * puff.NextSingle()), size * (0.55f + 0.45f * puff.NextSingle()));
                }
                var body = cloud.Simplify();
                Fill(body, y + size * 1.6f, y, colors.Cloud.Fade(0.95f), colors.Cloud.Fade(0.8f), colors.CloudShade.Fade(0.35f));
                body.Dispose();
            }
        }
    }

    public void Mountains()
    {
        Ridge(8, 2, 15, Mix(colors.Far, colors.Low, 0.2f), Mix(colors.Far, colors.Low, 0.6f), peaks: false);
        Ridge(5.6f, 2, 12, colors.Far, Mix(colors.Far, colors.Low, 0.7f), peaks: false);
    }

    // --- the middle distance

    public void Woods(float rise)
    {
        Ridge(rise + 3, 2.4f, 9, Mix(colors.Half, colors.Far, 0.6f), Mix(colors.Far, colors.Low, 0.5f), peaks: false);
        for (var x = -half_; x < half_; x += Next(1.4f, 2.8f))
        {
            Tree(x, rise * 0.5f + MathF.Sin(x * 0.16f) * 1.4f, Next(1.2f, 2.4f), Mix(colors.Half, colors.Far, Next(0, 0.5f)));
        }
        Mist(1.5f, 4);
    }

    public void Sea()
    {
        var water = Mix(colors.Middle, colors.Half, 0.35f);
        Block(-half_, 0, width, 7.4f, 7.4f, 0, Mix(colors.Low, water, 0.4f), water, Mix(water, colors.Near, 0.5f));
        for (var i = 0; i < 120; i++)
        {
            var depth = random_.NextSingle();
            var (x, y, w) = (Next(-half_, half_), 7.2f * (1 - depth * depth), 0.4f + 2 * depth);
            Block(x, y, w, 0.03f + 0.06f * depth, colors.Light.Fade(Next(0.25f, 0.8f)));
        }
        foreach (var (x, size) in new[] { (-22f, 1f), (-6f, 0.7f), (14f, 1.25f), (27f, 0.8f) })
        {
            Boat(x, 5.6f - size * 2.4f, size * 1.7f);
        }
        using var isle = new SKPath();
        isle.MoveTo(-36, 7.2f);
        isle.CubicTo(-33, 12, -29, 12, -26, 9);
        isle.QuadTo(-23, 10, -20, 7.2f);
        isle.Close();
        Fill(isle, 12, 7, colors.Half, Mix(colors.Half, colors.Low, 0.5f));
    }

    public void Roofs(float y, float size)
    {
        for (var row = 0; row < 2; row++)
        {
            for (var x = -half_; x < half_; x += size * Next(0.8f, 1.15f) * (1 + row * 0.3f))
            {
                House(x, 0, size * Next(0.8f, 1.2f), y - row * 3 + Next(-1, 1), row == 0 ? Mix(colors.Half, colors.Far, 0.6f) : colors.Half, 0);
            }
        }
        Block(-half_, 0, width, 2.2f, 2.2f, 0, Mix(colors.Half, colors.Low, 0.35f), colors.Half);
        Mist(1, 3);
    }

    public void Terraces()
    {
        for (var i = 0; i < 9; i++)
        {
            var y = 7.6f - i * 0.85f;
            var paddy = Mix(colors.Half, i % 2 == 0 ? colors.Low : colors.Light, 0.25f + 0.05f * (i % 3));
            using var field = new SKPath();
            field.MoveTo(-half_, 0);
            field.LineTo(-half_, y - 2 * MathF.Sin(i));
            field.CubicTo(-half_ * 0.4f, y + 1.6f * MathF.Cos(i * 2), half_ * 0.3f, y - 2 + i * 0.1f, half_, y + 1.2f * MathF.Sin(i * 1.7f));
            field.LineTo(half_, 0);
            field.Close();
            Fill(field, y + 1, y - 2.4f, Mix(paddy, SKColors.White, 0.2f), paddy);
            Line(field, Mix(colors.Near, paddy, 0.3f), 0.12f);
        }
        for (var i = 0; i < 26; i++)
        {
            Tree(Next(-half_, half_), Next(0.5f, 5.4f), Next(0.6f, 1.1f), Mix(colors.Near, colors.Half, 0.4f));
        }
    }

    public void Pagoda()
    {
        Woods(2.4f);
        var (x, wood) = (11f, Mix(colors.Near, colors.Dark, 0.4f));
        for (var floor = 0; floor < 5; floor++)
        {
            var (y, w) = (2 + floor * 3.3f, 4.4f - floor * 0.5f);
            Block(x - w * 0.6f, y, w * 1.2f, 2.6f, y + 2.6f, y, Mix(wood, colors.Light, 0.2f), wood);
            for (var i = -1; i <= 1; i++)
            {
                Block(x + i * w * 0.36f - 0.35f, y + 0.5f, 0.7f, 1.1f, colors.IsDay ? Mix(wood, colors.Light, 0.5f) : colors.Light);
            }
            Roof(x, y + 2.4f, w * 1.35f, 1.3f, colors.Dark);
        }
        Block(x - 0.12f, 18, 0.24f, 3.6f, colors.Dark);
    }

    // --- the near distance: what stands behind the fighters

    public void Quay()
    {
        Foot();
        for (var x = -21f; x < 23; x += 4.6f)
        {
            if (MathF.Abs(x) < VIEW)
            {
                continue;
            }
            House(x, 0, 4.6f, 3.2f + Next(-0.4f, 0.8f), Mix(colors.Near, colors.Half, 0.35f), 3);
        }
        foreach (var (x, size) in new[] { (-15f, 2.2f), (16.5f, 2.6f) })
        {
            Boat(x, 0.2f, size);
        }
        Rope(6.4f);
    }

    public void Street()
    {
        Foot();
        foreach (var side in new[] { -1, 1 })
        {
            // from the edges to the open middle, lower and lower
            var x = half_;
            while (x > VIEW + 2)
            {
                var w = Next(5, 6.4f);
                House(side * (x - w / 2), 0, w, 2.6f + 0.13f * x + Next(-0.3f, 0.3f), Mix(colors.Near, colors.Half, Next(0, 0.4f)), 3);
                x -= w * 0.92f;
            }
        }
        Rope(6.9f);
    }

    public void Fence()
    {
        Foot();
        for (var i = 0; i < 13; i++)
        {
            Tree(Aside(), 0.4f, Next(1.2f, 2.6f), Mix(colors.Near, colors.Half, random_.NextSingle()));
        }
        Thatched(-14, 5.6f);
        Thatched(17, 4.6f);
        for (var x = -half_; x < half_; x += 1.5f)
        {
            Block(x, 0, 0.16f, 1.3f + 0.1f * MathF.Sin(x), 1.4f, 0, Mix(colors.Ground, colors.Dark, 0.3f), colors.Dark);
        }
        Block(-half_, 0.85f, width, 0.1f, colors.Dark.Fade(0.8f));
        Grass(0, 0.9f, 260, colors.Near);
    }

    public void Gates()
    {
        Foot();
        for (var i = 0; i < 12; i++)
        {
            Tree(Aside(), 0.6f, Next(1.8f, 3.4f), Mix(colors.Near, colors.Half, random_.NextSingle() * 0.7f));
        }
        foreach (var (x, size) in new[] { (-13.5f, 0.72f), (0.9f, 1.12f), (15f, 0.66f) })
        {
            Torii(x, size);
        }
        foreach (var x in new[] { -8f, -5.4f, 7.6f, 10.2f })
        {
            StoneLamp(x);
        }
        Grass(0, 0.6f, 160, colors.Near);
    }

    public void Wall()
    {
        for (var i = 0; i < 8; i++)
        {
            Pine(Aside(), Next(1, 1.7f));
        }
        Block(-half_, 0, width, 3, 3, 0, Mix(colors.Cloud, colors.Half, 0.35f), Mix(colors.CloudShade, colors.Near, 0.4f));
        for (var i = 0; i < 90; i++)
        {
            using var stone = new SKPath();
            var (x, y) = (Next(-half_, half_), Next(0, 1.2f));
            stone.AddRoundRect(SKRect.Create(x, y, Next(0.7f, 1.5f), Next(0.4f, 0.7f)), 0.16f, 0.16f);
            Fill(stone, Mix(colors.Half, colors.Far, random_.NextSingle()).Fade(0.85f));
            Line(stone, colors.Dark.Fade(0.5f), 0.05f);
        }
        Roof(0, 2.7f, half_ + 2, 0.9f, colors.Dark);
        StoneLamp(-7);
        StoneLamp(8);
    }

    public void Grove()
    {
        Foot();
        foreach (var (x, size) in new[] { (-20f, 1.9f), (-14f, 1.5f), (-9.5f, 1), (10f, 1.1f), (14.5f, 1.6f), (21f, 1.5f) })
        {
            if (colors.IsDay)
            {
                Blossoms(x, size);
            }
            else
            {
                Pine(x, size * 1.1f);
            }
        }
        Grass(0, 0.9f, 260, colors.Near);
    }

    /// <summary>Light that falls between the trees and the houses, and the haze at their feet.</summary>
    public void Shafts()
    {
        var light = colors.Light.Fade(colors.IsNight ? 0.07f : 0.12f);
        for (var i = 0; i < 7; i++)
        {
            var (x, w) = (-half_ + i * 6.4f + Next(0, 3), Next(1, 3.4f));
            using var shaft = new SKPath();
            shaft.AddPoly([new(x + 9, height), new(x + 9 + w, height), new(x + w * 1.8f, 0), new(x, 0)]);
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 0.7f);
            using var shader = SKShader.CreateLinearGradient(new(0, height), new(0, 0), [light, light.WithAlpha(0)], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader, MaskFilter = blur };
            canvas.DrawPath(shaft, paint);
        }
        Block(-half_, 0, width, 5, 5, 0, colors.Low.Fade(0), colors.Low.Fade(colors.IsNight ? 0.2f : 0.24f));
    }

    // --- indoors

    public void Lattice()
    {
        var paper = colors.IsNight ? new SKColor(0xFF6A78B0) : colors.IsDay ? new SKColor(0xFFFFF6DC) : new SKColor(0xFFFFD9A0);
        for (var x = -half_; x < half_; x += 8)
        {
            if (MathF.Abs(x + 3.7f) < 9)
            {
                continue;       // open to the sky
            }
            Block(x, 0, 7.4f, height, height, 0, paper, Mix(paper, colors.Half, 0.35f));
            for (var i = 0; i <= 5; i++)
            {
                Block(x + i * 1.48f - 0.08f, 0, 0.16f, height, colors.Dark.Fade(0.8f));
            }
            for (var y = 0f; y < height; y += 2.1f)
            {
                Block(x, y, 7.4f, 0.14f, colors.Dark.Fade(0.8f));
            }
        }
    }

    public void Shelves()
    {
        SKColor[] books = [new(0xFFB8503C), new(0xFF3C6E8C), new(0xFFD8A24A), new(0xFF6A4A86), new(0xFFE8D8B4), new(0xFF4E8A6A)];
        foreach (var (left, right) in new[] { (-21f, -5.6f), (7.6f, 21f) })
        {
            var wood = Mix(colors.Dark, new SKColor(0xFF7A4A34), 0.5f);
            Block(left, 0, right - left, 14, 14, 0, wood, Mix(wood, SKColors.Black, 0.35f));
            for (var y = 0.5f; y < 13; y += 2.5f)
            {
                Block(left + 0.3f, y, right - left - 0.6f, 2.1f, Mix(wood, SKColors.Black, 0.55f));
                for (var x = left + 0.4f; x < right - 0.6f;)
                {
                    var (w, h) = (Next(0.22f, 0.5f), Next(1.2f, 1.9f));
                    if (random_.Next(9) > 0)
                    {
                        var book = Mix(books[random_.Next(books.Length)], colors.Half, colors.IsDay ? 0.15f : 0.45f);
                        Block(x, y, w, h, y + h, y, Mix(book, SKColors.White, 0.15f), Mix(book, SKColors.Black, 0.3f));
                        Block(x, y + h * 0.7f, w, 0.1f, colors.Light.Fade(0.7f));
                    }
                    x += w + 0.03f;
                }
            }
        }
        // between them a round window, through which the sky looks in
        var (plaster, frame) = (Mix(colors.Cloud, colors.Half, colors.IsNight ? 0.7f : 0.25f), Mix(colors.Dark, new SKColor(0xFF7A4A34), 0.4f));
        using var wall = new SKPath { FillType = SKPathFillType.EvenOdd };
        wall.AddRect(new SKRect(-5.6f, 0, 7.6f, height));
        wall.AddCircle(1, 4.9f, 3.3f);
        Fill(wall, 9, 0, Mix(plaster, colors.Light, 0.3f), Mix(plaster, colors.Dark, 0.25f));
        using var ring = new SKPath();
        ring.AddCircle(1, 4.9f, 3.3f);
        Line(ring, frame, 0.34f);
        Line(ring, Mix(frame, colors.Light, 0.4f), 0.08f);
        Block(-5.6f, 0, 13.2f, 0.7f, frame);
    }

    public void Beams()
    {
        var wood = Mix(colors.Dark, new SKColor(0xFF6A3E30), 0.45f);
        foreach (var x in new[] { -13f, 13f })
        {
            Block(x - 0.5f, 0, 1, height, height, 0, Mix(wood, colors.Light, 0.15f), wood);
        }
        Block(-half_, 11.2f, width, 0.9f, wood);
        foreach (var x in new[] { -8.5f, 9.5f })
        {
            Block(x - 0.03f, 9.5f, 0.06f, 2, colors.Dark);
            Lantern(x, 8.8f, 0.8f);
        }
    }

    // --- the ground: x along the field, y into its depth

    public void Planks()
    {
        Block(-half_, 0, width, height, 0, height, colors.Ground, colors.Ground, Mix(colors.Ground, colors.Far, 0.3f));
        for (var y = 0f; y < height; y += 1.1f)
        {
            for (var x = -half_ - Next(0, 4); x < half_; x += 7)
            {
                Block(x, y, 6.9f, 1.05f, Mix(colors.Ground, random_.Next(2) == 0 ? colors.GroundShade : SKColors.White, Next(0.02f, 0.2f)));
                for (var i = 0; i < 3; i++)
                {
                    Block(x + Next(0, 3), y + Next(0.1f, 0.9f), Next(1, 4), 0.04f, colors.GroundShade.Fade(0.35f));
                }
            }
            Block(-half_, y + 1.03f, width, 0.08f, Mix(colors.GroundShade, colors.Dark, 0.35f));
        }
        Pools();
    }

    public void Flags()
    {
        var joint = Mix(colors.Ground, colors.GroundShade, 0.75f);
        Block(-half_, 0, width, height, 0, height, joint, joint);
        for (var y = 0f; y < height; y += 1.5f)
        {
            for (var x = -half_ - Next(0, 2); x < half_;)
            {
                var w = Next(1.6f, 3.4f);
                using var flag = new SKPath();
                flag.AddRoundRect(SKRect.Create(x + 0.05f, y + 0.05f, w - 0.1f, 1.4f), 0.16f, 0.16f);
                var stone = Mix(colors.Ground, random_.Next(2) == 0 ? colors.GroundShade : colors.Cloud, Next(0, 0.2f));
                Fill(flag, y, y + 1.4f, stone, Mix(stone, SKColors.White, 0.12f));
                x += w;
            }
        }
        Pools();
    }

    public void Meadow()
    {
        Block(-half_, 0, width, height, 0, height, colors.Ground, colors.Ground, Mix(colors.GroundShade, colors.Far, 0.3f));
        // a trodden way in the middle, on which everybody fights
        using (var way = new SKPath())
        {
            way.MoveTo(-half_, 7);
            way.CubicTo(-12, 8.4f, 8, 6, half_, 7.6f);
            way.LineTo(half_, 14.5f);
            way.CubicTo(9, 13.6f, -10, 15.4f, -half_, 14);
            way.Close();
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 0.4f);
            using var paint = new SKPaint { Color = Mix(colors.Ground, colors.Low, 0.5f), MaskFilter = blur, IsAntialias = true };
            canvas.DrawPath(way, paint);
        }
        for (var i = 0; i < 900; i++)
        {
            var (x, y) = (Next(-half_, half_), Next(0, height));
            using var tuft = new SKPath();
            tuft.AddOval(SKRect.Create(x, y, Next(0.2f, 0.9f), Next(0.08f, 0.24f)));
            Fill(tuft, (random_.Next(3) == 0 ? colors.Light : colors.GroundShade).Fade(y is > 7.5f and < 14 ? 0.18f : 0.42f));
        }
        Pools();
    }

    // --- before everybody, out of focus

    public void NearGrass()
    {
        const float OPEN = 7.5f;        // from here on it stands high
        for (var i = 0; i < 230; i++)
        {
            var x = Next(-half_, half_);
            var side = MathF.Pow(MathF.Min(1, MathF.Abs(x) / OPEN), 2);
            Blade(x, 0, 0.75f + side * Next(0.1f, 0.85f), Next(-0.25f, 0.25f), 0.05f, Mix(colors.Dark, colors.Near, random_.NextSingle() * 0.5f));
        }
    }

    public void NearBranches()
    {
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 46; i++)
            {
                var along = random_.NextSingle();
                var (x, y) = (side * (half_ - 0.2f - along * 3), height - 0.1f - along * 0.35f - Next(0, 0.7f) * (1 - along * 0.6f));
                if (colors.IsDay)
                {
                    Dot(x, y, Next(0.06f, 0.17f), Mix(new SKColor(0xFFF6A8BC), SKColors.White, random_.NextSingle() * 0.6f));
                }
                else
                {
                    Blade(x, y, -Next(0.2f, 0.45f), Next(-0.16f, 0.16f), 0.05f, Mix(colors.Dark, colors.Near, random_.NextSingle() * 0.6f));
                }
            }
        }
    }

    public void NearLanterns()
    {
        foreach (var (x, size) in new[] { (-6.7f, 0.42f), (-5.7f, 0.3f), (6.3f, 0.44f) })
        {
            Block(x - 0.015f, height - 0.6f, 0.03f, 0.7f, colors.Dark);
            Lantern(x, height - 0.75f, size);
        }
    }

    // --- things

    /// <summary>Closes the ground against the distance.</summary>
    private void Foot()
    {
        var far = Mix(colors.Half, colors.Low, 0.2f);
        Block(-half_, 0, width, 2.6f, 2.6f, 1.6f, far.Fade(0), far);
        using var bank = new SKPath();
        bank.AddRect(SKRect.Create(-half_, 0, width, 0.7f));
        for (var x = -half_; x <= half_; x += Next(0.5f, 1.1f))
        {
            bank.AddCircle(x, 0.55f, Next(0.4f, 0.8f));
        }
        Fill(bank, 1.6f, 0, Mix(colors.Near, colors.Half, 0.3f), Mix(colors.Near, colors.Dark, 0.5f));
    }

    private void Ridge(float y, float rise, float wide, SKColor top, SKColor bottom, bool peaks)
    {
        using var ridge = new SKPath();
        ridge.MoveTo(-half_ - 1, 0);
        var (x, last) = (-half_ - 1, y);
        ridge.LineTo(x, y);
        while (x < half_)
        {
            var (w, next) = (wide * Next(0.6f, 1.3f), y + rise * Next(-1, 1));
            if (peaks)
            {
                ridge.LineTo(x + w * 0.5f, MathF.Max(last, next) + rise * 0.4f);
                ridge.LineTo(x + w, next);
            }
            else
            {
                ridge.CubicTo(x + w * 0.4f, last, x + w * 0.6f, next, x + w, next);
            }
            (x, last) = (x + w, next);
        }
        ridge.LineTo(x, 0);
        ridge.Close();
        Fill(ridge, y + rise, y - rise * 1.4f, top, bottom);
    }

    private void Mist(float y, float thick)
    {
        for (var i = 0; i < 12; i++)
        {
            using var band = new SKPath();
            band.AddRoundRect(SKRect.Create(Next(-half_, half_) - 8, y + Next(0, thick), Next(9, 20), Next(0.5f, 1.1f)), 0.5f, 0.5f);
            Fill(band, Mix(colors.Low, colors.Cloud, 0.5f).Fade(0.34f));
        }
    }

    private void Tree(float x, float y, float size, SKColor color)
    {
        Block(x - size * 0.07f, y - 0.5f, size * 0.14f, size, colors.Dark.Fade(0.7f));
        using var crown = new SKPath();
        for (var i = 0; i < 6; i++)
        {
            crown.AddCircle(x + Next(-0.5f, 0.5f) * size, y + size * Next(0.7f, 1.5f), size * Next(0.34f, 0.58f));
        }
        using var all = crown.Simplify();
        Fill(all, y + size * 2, y + size * 0.3f, Mix(color, colors.Light, 0.28f), color, Mix(color, colors.Dark, 0.3f));
    }

    private void Blossoms(float x, float size)
    {
        using (var trunk = new SKPath())
        {
            trunk.MoveTo(x - 0.4f * size, 0);
            trunk.CubicTo(x - 0.1f * size, 2 * size, x - 0.6f * size, 3 * size, x + 0.3f * size, 4.4f * size);
            trunk.LineTo(x + 0.55f * size, 4.4f * size);
            trunk.CubicTo(x, 3 * size, x + 0.4f * size, 2 * size, x + 0.45f * size, 0);
            trunk.Close();
            Fill(trunk, new SKColor(0xFF6A4448));
        }
        for (var i = 0; i < 44; i++)
        {
            var (a, far) = (Next(0, 360), MathF.Sqrt(random_.NextSingle()));
            var (px, py) = (x + 2.9f * size * far * Cos(a), 4.6f * size + 1.7f * size * far * Sin(a));
            Dot(px, py, size * Next(0.34f, 0.72f), Mix(new SKColor(0xFFE88CA6), new SKColor(0xFFFFF2F4), Math.Clamp((py / size - 3.2f) / 3, 0, 1) * 0.85f + 0.1f * random_.NextSingle()));
        }
    }

    private void Pine(float x, float size)
    {
        Block(x - 0.2f * size, 0, 0.4f * size, 5 * size, Mix(colors.Dark, new SKColor(0xFF5A3430), 0.3f));
        for (var i = 0; i < 6; i++)
        {
            var (y, w) = ((1.6f + i * 0.95f) * size, (2.5f - i * 0.33f) * size);
            var dx = (i % 2 == 0 ? 0.4f : -0.4f) * size;
            using var crown = new SKPath();
            crown.MoveTo(x + dx - w, y);
            crown.CubicTo(x + dx - w * 0.9f, y + 0.9f * size, x + dx - w * 0.3f, y + 1.1f * size, x + dx, y + 1.2f * size);
            crown.CubicTo(x + dx + w * 0.4f, y + 1.1f * size, x + dx + w * 0.9f, y + 0.8f * size, x + dx + w, y);
            crown.QuadTo(x + dx, y + 0.35f * size, x + dx - w, y);
            Fill(crown, y + 1.2f * size, y, Mix(colors.Near, colors.Light, 0.18f), Mix(colors.Near, colors.Dark, 0.55f));
        }
    }

    private void House(float x, float y, float w, float h, SKColor color, int windows)
    {
        SKColor[] plasters = [new(0xFFFFF0D4), new(0xFFF2D2A8), new(0xFFD8C4B0), new(0xFFEFE4E0)];
        var wall = windows > 0 ? Mix(plasters[random_.Next(plasters.Length)], colors.Half, colors.IsDay ? 0.14f : colors.IsNight ? 0.72f : 0.42f) : color;
        Block(x - w * 0.42f, y, w * 0.84f, h, y + h, y, wall, Mix(wall, colors.Dark, 0.3f));
        if (windows > 0)
        {
            Block(x - w * 0.42f, y, w * 0.84f, h * 0.1f, colors.Dark.Fade(0.6f));
            for (var i = 0; i < windows; i++)
            {
                var (px, pw) = (x + w * (-0.34f + 0.24f * i), w * 0.19f);
                var lit = !colors.IsDay || random_.Next(3) == 0;
                Block(px, y + h * 0.16f, pw, h * 0.44f, y + h * 0.6f, y, lit ? colors.Light : Mix(wall, colors.Dark, 0.45f), lit ? Mix(colors.Light, new SKColor(0xFFF08A4A), 0.5f) : Mix(wall, colors.Dark, 0.6f));
                Block(px + pw * 0.47f, y + h * 0.16f, pw * 0.06f, h * 0.44f, colors.Dark);
                Block(px, y + h * 0.37f, pw, h * 0.02f, colors.Dark);
            }
            // a curtain over the door
            var cloth = random_.Next(2) == 0 ? Palette.Red : Palette.Indigo;
            for (var i = 0; i < 4; i++)
            {
                Block(x - w * 0.4f + i * w * 0.2f, y + h * 0.62f, w * 0.19f, h * 0.14f, Mix(cloth, colors.Half, colors.IsNight ? 0.4f : 0.1f));
            }
        }
        SKColor[] tiles = [new(0xFF4A5C86), new(0xFF5A4A72), new(0xFF3E6A78), new(0xFF7A4A50)];
        Roof(x, y + h * 0.92f, w * 0.56f, w * 0.32f, windows > 0 ? Mix(tiles[random_.Next(tiles.Length)], colors.Dark, colors.IsDay ? 0.2f : 0.6f) : Mix(colors.Dark, color, 0.25f));
    }

    private void Thatched(float x, float w)
    {
        Block(x - w * 0.36f, 0, w * 0.72f, w * 0.5f, Mix(colors.Cloud, colors.Ground, 0.5f));
        Block(x - w * 0.12f, 0, w * 0.24f, w * 0.36f, colors.IsDay ? colors.Dark : colors.Light);
        using var roof = new SKPath();
        roof.MoveTo(x - w * 0.56f, w * 0.42f);
        roof.QuadTo(x - w * 0.3f, w * 0.95f, x - w * 0.18f, w);
        roof.LineTo(x + w * 0.18f, w);
        roof.QuadTo(x + w * 0.3f, w * 0.95f, x + w * 0.56f, w * 0.42f);
        roof.Close();
        Fill(roof, w, w * 0.4f, Mix(colors.Ground, SKColors.White, 0.15f), Mix(colors.GroundShade, colors.Dark, 0.35f));
    }

    private void Roof(float x, float y, float half, float high, SKColor color)
    {
        using var roof = new SKPath();
        roof.MoveTo(x - half, y + high * 0.12f);
        roof.QuadTo(x - half * 0.7f, y + high * 0.2f, x - half * 0.55f, y + high);
        roof.LineTo(x + half * 0.55f, y + high);
        roof.QuadTo(x + half * 0.7f, y + high * 0.2f, x + half, y + high * 0.12f);
        roof.LineTo(x + half, y - high * 0.04f);
        roof.LineTo(x - half, y - high * 0.04f);
        roof.Close();
        Fill(roof, y + high, y, Mix(color, colors.Light, 0.3f), color);
        for (var i = -4; i <= 4; i++)
        {
            using var tile = new SKPath();
            tile.MoveTo(x + i * half * 0.12f, y + high * 0.97f);
            tile.QuadTo(x + i * half * 0.15f, y + high * 0.3f, x + i * half * 0.22f, y);
            Line(tile, Mix(color, SKColors.Black, 0.3f).Fade(0.6f), high * 0.05f);
        }
    }

    private void Boat(float x, float y, float size)
    {
        using var sail = new SKPath();
        sail.MoveTo(x - size * 0.5f, y + size * 0.5f);
        sail.QuadTo(x - size * 0.1f, y + size * 1.4f, x - size * 0.42f, y + size * 2.3f);
        sail.LineTo(x + size * 0.5f, y + size * 2.2f);
        sail.QuadTo(x + size * 0.8f, y + size * 1.3f, x + size * 0.56f, y + size * 0.5f);
        sail.Close();
        Fill(sail, y + size * 2.3f, y, colors.Cloud, Mix(colors.Cloud, colors.CloudShade, 0.7f));
        Block(x - size * 0.44f, y + size * 1.4f, size * 1.08f, size * 0.2f, Palette.Red.Fade(0.85f));
        using var hull = new SKPath();
        hull.MoveTo(x - size * 1.1f, y + size * 0.55f);
        hull.QuadTo(x, y + size * 0.25f, x + size * 1.3f, y + size * 0.75f);
        hull.QuadTo(x + size * 0.7f, y - size * 0.12f, x - size * 0.6f, y - size * 0.05f);
        hull.Close();
        Fill(hull, y + size * 0.7f, y, Mix(colors.Dark, new SKColor(0xFFA0583C), 0.5f), colors.Dark);
    }

    private void Torii(float x, float size)
    {
        var (red, deep) = (Mix(new SKColor(0xFFF0583C), colors.Half, colors.IsNight ? 0.5f : 0), Mix(Palette.RedDeep, colors.Dark, 0.35f));
        foreach (var side in new[] { -1, 1 })
        {
            using var post = new SKPath();
            post.AddPoly([new(x + side * 2.5f * size - 0.3f * size, 0), new(x + side * 2.3f * size - 0.22f * size, 6.4f * size), new(x + side * 2.3f * size + 0.22f * size, 6.4f * size), new(x + side * 2.5f * size + 0.3f * size, 0)]);
            Fill(post, 6.4f * size, 0, red, deep);
            Block(x + side * 2.5f * size - 0.36f * size, 0, 0.72f * size, 0.6f * size, colors.Dark);
        }
        Block(x - 3 * size, 4.9f * size, 6 * size, 0.42f * size, red);
        using var beam = new SKPath();
        beam.MoveTo(x - 3.9f * size, 7.2f * size);
        beam.QuadTo(x, 6.5f * size, x + 3.9f * size, 7.2f * size);
        beam.LineTo(x + 3.6f * size, 6.5f * size);
        beam.QuadTo(x, 5.9f * size, x - 3.6f * size, 6.5f * size);
        beam.Close();
        Fill(beam, 7 * size, 6 * size, colors.Dark, red);
        using var rope = new SKPath();
        rope.MoveTo(x - 2.2f * size, 4.8f * size);
        rope.QuadTo(x, 3.9f * size, x + 2.2f * size, 4.8f * size);
        Line(rope, new SKColor(0xFFF0E0B4), 0.22f * size);
        for (var i = -1; i <= 1; i++)
        {
            Block(x + i * 1.1f * size - 0.12f * size, 3.5f * size, 0.24f * size, 0.8f * size, SKColors.White);
        }
    }

    private void StoneLamp(float x)
    {
        var stone = Mix(colors.Cloud, colors.Near, 0.55f);
        Block(x - 0.5f, 0, 1, 0.3f, Mix(stone, colors.Dark, 0.4f));
        Block(x - 0.18f, 0.3f, 0.36f, 1.2f, 1.5f, 0, stone, Mix(stone, colors.Dark, 0.4f));
        if (!colors.IsDay)
        {
            Glow(x, 1.95f, 2, colors.Light.Fade(0.6f));
        }
        Block(x - 0.38f, 1.5f, 0.76f, 0.8f, stone);
        Block(x - 0.2f, 1.62f, 0.4f, 0.5f, colors.IsDay ? colors.Dark : colors.Light);
        Roof(x, 2.28f, 0.8f, 0.5f, Mix(stone, colors.Dark, 0.5f));
    }

    /// <summary>Lanterns on a line over the street.</summary>
    private void Rope(float y)
    {
        for (var x = -half_; x < half_; x += 9)
        {
            using var rope = new SKPath();
            rope.MoveTo(x, y);
            rope.QuadTo(x + 4.5f, y - 1.8f, x + 9, y);
            Line(rope, colors.Dark, 0.06f);
            for (var i = 1; i < 6; i++)
            {
                var part = i / 6f;
                Lantern(x + 9 * part, y - 3.6f * part * (1 - part) - 0.5f, 0.38f);
            }
        }
    }

    private void Lantern(float x, float y, float size)
    {
        Glow(x, y, size * 3.4f, colors.Light.Fade(colors.IsDay ? 0.15f : 0.55f));
        using var body = new SKPath();
        body.AddOval(SKRect.Create(x - size * 0.72f, y - size, size * 1.44f, size * 2));
        Fill(body, y + size, y - size, new SKColor(0xFFFF9A5A), new SKColor(0xFFFFE7B0), new SKColor(0xFFE0503A));
        for (var i = -2; i <= 2; i++)
        {
            Block(x - size * 0.66f, y + i * size * 0.36f, size * 1.32f, size * 0.05f, Palette.RedDeep.Fade(0.5f));
        }
        Block(x - size * 0.34f, y + size * 0.88f, size * 0.68f, size * 0.2f, colors.Dark);
        Block(x - size * 0.34f, y - size * 1.08f, size * 0.68f, size * 0.2f, colors.Dark);
    }

    private void Grass(float y, float high, int count, SKColor color)
    {
        for (var i = 0; i < count; i++)
        {
            Blade(Next(-half_, half_), y, high * Next(0.4f, 1), Next(-0.3f, 0.3f), 0.09f, Mix(color, random_.Next(3) == 0 ? colors.Light : colors.Dark, Next(0, 0.35f)));
        }
    }

    private void Blade(float x, float y, float high, float lean, float wide, SKColor color)
    {
        using var blade = new SKPath();
        blade.MoveTo(x - wide, y);
        blade.QuadTo(x - wide * 0.4f, y + high * 0.6f, x + lean, y + high);
        blade.QuadTo(x + wide, y + high * 0.5f, x + wide, y);
        blade.Close();
        Fill(blade, color);
    }

    /// <summary>Light that lies on the ground, and shade at its edges.</summary>
    private void Pools()
    {
        canvas.Save();
        canvas.Scale(1, 0.35f);
        Glow(0, 31, 15, colors.Light.Fade(colors.IsNight ? 0.3f : 0.38f));
        canvas.Restore();
        Block(-half_, 0, width, 9, 9, 0, colors.Shade.Fade(0), colors.Shade.Fade(0.62f));
        foreach (var side in new[] { -1, 1 })
        {
            // houses and trees keep the sun from the sides
            using var shader = SKShader.CreateLinearGradient(new(side * 7, 0), new(side * 20, 0), [colors.Shade.Fade(0), colors.Shade.Fade(0.5f)], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            canvas.DrawRect(side > 0 ? 7 : -half_, 0, half_ - 7, height, paint);
        }
    }

    // --- strokes

    private float Next(float from, float to) => from + (to - from) * random_.NextSingle();

    /// <summary>Not in the open middle.</summary>
    private float Aside() => Next(VIEW, half_) * (random_.Next(2) * 2 - 1);

    private static float Sin(float degrees) => MathF.Sin(degrees * MathF.PI / 180);

    private static float Cos(float degrees) => MathF.Cos(degrees * MathF.PI / 180);

    private static SKColor Mix(SKColor from, SKColor to, float part) => Palette.Mix(from, to, part);

    private void Block(float x, float y, float w, float h, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawRect(x, y, w, h, paint);
    }

    private void Block(float x, float y, float w, float h, float top, float bottom, params SKColor[] down)
    {
        using var shape = new SKPath();
        shape.AddRect(SKRect.Create(x, y, w, h));
        Fill(shape, top, bottom, down);
    }

    private void Fill(SKPath shape, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawPath(shape, paint);
    }

    private void Fill(SKPath shape, float top, float bottom, params SKColor[] down)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), down, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawPath(shape, paint);
    }

    private void Line(SKPath shape, SKColor color, float wide)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = wide, StrokeCap = SKStrokeCap.Round };
        canvas.DrawPath(shape, paint);
    }

    private void Dot(float x, float y, float r, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawCircle(x, y, r, paint);
    }

    private void Glow(float x, float y, float r, SKColor color)
    {
        using var shader = SKShader.CreateRadialGradient(new(x, y), r, [color, color.Fade(0.35f), color.WithAlpha(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawCircle(x, y, r, paint);
    }
}
