using SkiaSharp;
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>
/// The pieces of the interface as sprites. Sizes are those of the face, in design units, and the face's centre is the pivot;
/// the sprite itself is larger by the room for lip and shadow. <see cref="Ui"/> puts them together with their texts.
/// </summary>
public static partial class UiSprites
{
    public const float ButtonLip = 7;

    /// <summary>How much lower the face of a pressed button lies.</summary>
    public const float PressDepth = 5;

    const float Margin = 26;
    const float BoardMargin = 46;
    const float BoardCorner = 34;
    const float BoardRim = 9;

    /// <summary>How far the soft shade of a corner reaches at least.</summary>
    const float BlurReach = 10;

    /// <summary>A board with a white rim; cream unless other colours are given.</summary>
    public static Sprite Board(float width, float height, SlabColors? colors = null) => Long("Board", width, height, (p, width) =>
    {
        var face = colors ?? Slabs.Cream;
        var shape = Box(width, height, BoardCorner);
        p.Shadow(shape, drop: 14, blur: 12, strength: 0.34f).Lip(shape, face.Lip, 8)
            .Fill(shape, (Color.White, colors == null ? Palette.Rgb(0xFFE9CC) : face.Bottom.Lighter(0.7f)))
            .Fill(Box(width - 2 * BoardRim, height - 2 * BoardRim, BoardCorner - BoardRim + 1), face.Face);
    }, BoardCorner, colors, BoardMargin);

    /// <summary>A plain slab: a card, a tile, a tab, a row of a list.</summary>
    public static Sprite Card(float width, float height, SlabColors? colors = null, float corner = 20) =>
        Long("Card", width, height, (p, width) =>
            p.Slab(Box(width, height, corner), colors ?? Slabs.Secondary, lip: 5), corner, (colors, corner));

    public static Color WellColor => Palette.Rgb(0xF9E2C6);

    /// <summary>A hollow in a board: a slot for a picture, a field for a number.</summary>
    public static Sprite Well(float width, float height, Color? color = null, float corner = 18) =>
        Long("Well", width, height, (p, width) =>
        {
            var shape = Box(width, height, corner);
            p.Fill(shape.At(0, -2), Color.White.WithAlpha(0.8f)).Fill(shape, color ?? WellColor).Sunk(shape, strength: 0.2f);
        }, corner, (color, corner), margin: 4);

    /// <summary>A flat white shape without lip or shadow, to be coloured by its renderer.</summary>
    public static Sprite Flat(float width, float height, float corner = float.MaxValue) =>
        Long("Flat", width, height, (p, width) => p.Fill(Box(width, height, corner), Color.White), corner, corner, margin: 1);

    /// <summary>The pill that carries a title.</summary>
    public static Sprite Band(float width, float height = 58, SlabColors? colors = null) =>
        Long("Band", width, height, (p, width) => p.Slab(Pill(width, height), colors ?? Slabs.Title), height, colors);

    /// <summary>A pill, or with a <paramref name="corner"/> a rounded tile. Primary unless other colours are given.</summary>
    public static Sprite Button(
        float width, float height = 54, SlabColors? colors = null, ButtonState state = ButtonState.Normal,
        float corner = float.MaxValue) =>
        Long("Button", width, height, (p, width) =>
            PaintButton(p, Box(width, height, corner), colors ?? Slabs.Primary, state), corner, (colors, state, corner));

    public static Sprite RoundButton(
        Symbol symbol, float diameter = 64, SlabColors? colors = null, ButtonState state = ButtonState.Normal) =>
        Piece($"{symbol}Button", diameter, diameter, p =>
        {
            var face = colors ?? Slabs.Primary;
            var sign = Symbols.Shape(symbol, diameter * 0.52f).At(0, state == ButtonState.Pressed ? -PressDepth : 0);
            PaintButton(p, Circle(diameter / 2), face, state);
            if (state == ButtonState.Disabled || face.IsPale)
                p.Fill(sign, state == ButtonState.Disabled ? Palette.TextDisabled : Palette.TextViolet);
            else
                p.Lip(sign.Grown(diameter / 40), face.Lip.WithAlpha(0.75f), diameter / 50).Fill(sign, Color.White);
        }, (colors, state));

    /// <summary>A speech bubble whose tail ends at <paramref name="tip"/>, seen from its centre.</summary>
    public static Sprite Bubble(float width, float height, Vector2 tip)
    {
        var half = new Vector2(width, height) / 2;
        var overhang = Vector2.Abs(tip) - half;
        return Piece("Bubble", width, height, p =>
        {
            var shape = Box(width, height, 28) + Tail(half, tip);
            p.Shadow(shape, drop: 8, blur: 7, strength: 0.32f).Lip(shape, Palette.Rgb(0xDCCDEB), 4)
                .Fill(shape, (Color.White, Palette.Rgb(0xFFF8F0)));
        }, tip, Margin + Math.Max(0, Math.Max(overhang.X, overhang.Y)));
    }

    public static Sprite Star(float size = 90, bool won = true) =>
        won ? Pictures.Shadowed("star", size) : Pictures.Hollow("star", size);

    /// <summary>White rays that fade outwards, to turn slowly behind a prize.</summary>
    public static Sprite Rays(float diameter = 480) => Painter.Sprite("Rays", diameter, diameter, p =>
    {
        const int Count = 12;
        using var fade = SKShader.CreateRadialGradient(
            default, diameter / 2, [Color.White.ToSkia(), Color.White.WithAlpha(0).ToSkia()], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = fade };
        for (int i = 0; i < Count; i++)
            p.Canvas.DrawPath(Pie(diameter / 2, 360f * i / Count, 180f / Count).Path, paint);
        p.Soft(Circle(diameter / 7), Color.White, blur: diameter / 14);
    }, pixelsPerUnit: 1);

    static Sprite Piece(
        string name, float width, float height, Action<Painter> paint, object? variant = null, float margin = Margin) =>
        Painter.Sprite(name, width + 2 * margin, height + 2 * margin, paint, variant);

    /// <summary>A piece that is alike all along between its corners. It is painted narrower than it is shown.</summary>
    static Sprite Long(
        string name, float width, float height, Action<Painter, float> paint, float corner, object? variant = null,
        float margin = Margin)
    {
        float end = margin + Math.Min(corner, height / 2) + Math.Max(margin, BlurReach);
        return Painter.LongSprite(name, width + 2 * margin, height + 2 * margin, end,
            (p, painted) => paint(p, painted - 2 * margin), (paint.Method, variant));
    }

    static void PaintButton(Painter p, Figure shape, SlabColors colors, ButtonState state)
    {
        var pressed = shape.At(0, -PressDepth);
        if (state == ButtonState.Normal)
            p.Slab(shape, colors, ButtonLip);
        else if (state == ButtonState.Disabled)
            p.Lip(shape, Slabs.Disabled.Lip, ButtonLip).Fill(shape, Slabs.Disabled.Face);
        else
            p.Shadow(pressed, drop: 3, blur: 3).Lip(pressed, colors.Lip, ButtonLip - PressDepth)
                .Fill(pressed, colors.Darkened(0.18f).Face).Shine(pressed, 0.3f);
    }

    // The tail grows from the nearest point well inside the bubble and narrows towards the tip.
    static Figure Tail(Vector2 half, Vector2 tip)
    {
        var inner = Vector2.Max(half - new Vector2(44, 26), Vector2.Zero);
        var root = Vector2.Clamp(tip, -inner, inner);
        if (root == tip)
            return Circle(1);
        var along = Vector2.Normalize(tip - root);
        var side = new Vector2(-along.Y, along.X) * Math.Min(22, half.Y - 4);
        return Polygon((root.X + side.X, root.Y + side.Y), (tip.X, tip.Y), (root.X - side.X, root.Y - side.Y)).Grown(3);
    }
}
