using System.Globalization;

namespace Kelu.Engine;

/// <summary>
/// Shows a text in any script. It reads rightly from −z. Measuring paints nothing; colour, alpha and changing numbers cost
/// no new painting; any other change paints the text once, when it is next drawn.
/// </summary>
public sealed class TextRenderer : QuadRenderer
{
    const float Oversampling = 2;
    const int MostDigits = 64;

    static readonly TextStyle Plain = new(32, Color.White);

    char[] _digits = [];
    int _digitCount;

    /// <summary>The language tag of the run, such as "en" or "zh-Hant".</summary>
    public static string DefaultLanguage
    {
        get => Store.Language;
        set => Store.Language = value;
    }

    public string Text
    {
        get => _digitCount == 0 || Shown.SequenceEqual(field) ? field : field = Shown.ToString();
        set => (field, _digitCount) = (value, 0);
    } = "";

    public TextStyle Style { get; set; } = Plain;

    /// <summary>The style's size: the height of an em in the object's units.</summary>
    public float Size
    {
        get => Style.Size;
        set => Style = value == Style.Size ? Style : Style with { Size = value };
    }

    public Font Font { get; set; } = Font.Default;

    /// <summary>Multiplies the style's colours.</summary>
    public Color Color { get; set; } = Color.White;

    public TextAnchor Anchor { get; set; } = TextAnchor.MiddleCenter;

    public TextAlignment Alignment { get; set; } = TextAlignment.Center;

    /// <inheritdoc cref="TextBlock.LineSpacing"/>
    public float LineSpacing { get; set; } = 1;

    /// <inheritdoc cref="TextBlock.Box"/>
    public Vector2 Box { get; set; }

    /// <inheritdoc cref="TextBlock.Wraps"/>
    public bool Wraps { get; set; }

    /// <summary>Moves the letters along the object's z.</summary>
    public float DepthOffset { get; set; }

    /// <summary>The rectangle that the text takes in its object's space, without edges and shadow.</summary>
    public Rect Area
    {
        get
        {
            var size = IsNumber ? Number.Size * new TextBlock("", Size) { Box = Box }.ShrinkFor(Number.Size)
                : Store.Layout(Block).Size;
            var anchor = new Vector2((int)Anchor % 3, 2 - (int)Anchor / 3) / 2;
            return Rect.Between(-anchor * size, size - anchor * size);
        }
    }

    /// <summary>What stands there, without a string for a number that changes each frame.</summary>
    ReadOnlySpan<char> Shown => _digitCount == 0 ? Text : _digits.AsSpan(0, _digitCount);

    static TextStore Store => World.Current.Service<TextStore>();

    bool IsNumber => NumberLine.CanShow(Shown);

    NumberLine Number => new(Store, Shown, Style);

    TextBlock Block => new(Text, Size)
    {
        Language = Font.Language ?? DefaultLanguage,
        Alignment = Alignment,
        LineSpacing = LineSpacing,
        Box = Box,
        Wraps = Wraps,
    };

    /// <summary>Shows a number; may be called each frame, for it makes no string.</summary>
    public void SetNumber(double number, string format = "0")
    {
        if (_digits.Length == 0)
            _digits = new char[MostDigits];
        number.TryFormat(_digits, out _digitCount, format, CultureInfo.InvariantCulture);
    }

    public override void AddQuads(QuadList quads)
    {
        if (Shown.Length == 0 || Size <= 0)
            return;
        if (DepthOffset != 0)
            quads.Transform = Matrix4x4.CreateTranslation(0, 0, DepthOffset) * quads.Transform;
        var area = Area;
        var upperLeft = new Vector2(area.X, area.Max.Y);
        if (IsNumber)
            Number.AddTo(quads, upperLeft, area.Height / Size, PixelsPerUnit(), Color);
        else
            Store.Bake(new(Block, Style, PixelsPerUnit())).AddTo(quads, upperLeft, scale: 1, Color);
    }

    /// <summary>
    /// About twice the pixels that the screen shows, in steps so coarse that a growing text is seldom painted again.
    /// </summary>
    float PixelsPerUnit()
    {
        float usual = MathF.Ceiling(4 * Screen.PixelsPerUnit) / 4;
        float shown = MathF.Abs(Object.Scale.Y) * usual;
        if (Camera.Showing(Object.Layer) is { } camera)
        {
            float distance = MathF.Abs(Vector3.Dot(Object.Position - camera.Object.Position, camera.Object.Forward));
            shown = MathF.Abs(Object.Scale.Y) * camera.Area.Height * Screen.PixelsPerUnit / (2 * camera.HalfSizeAt(distance).Y);
        }
        float step = shown < 0.7f * usual ? 0.5f : shown > 1.6f * usual ? 2 : 1;
        return Oversampling * usual * step;
    }
}
