namespace Kelu.Art;

/// <summary>The hands, rings and marks that guides are made of, in design units.</summary>
public static class GuideSprites
{
    /// <summary>The length of a piece of the finger's trail at scale 1.</summary>
    const float TrailPieceLength = 30;

    const float TrailWidth = 13;
    const float HandSize = 78;

    static readonly Figure ChargeShape =
        Figure.Polygon((-26, 62), (26, 62), (26, -18), (58, -18), (0, -86), (-58, -18), (-26, -18)).Grown(8);

    /// <summary>Reaches in from below; its pivot is the fingertip.</summary>
    public static readonly Sprite HandFromBelow = Hand("backhand_index_pointing_up", new(-0.11f, 0.41f), turn: 14);

    /// <summary>Reaches in from above; its pivot is the fingertip.</summary>
    public static readonly Sprite HandFromAbove = Hand("backhand_index_pointing_down", new(0.14f, -0.42f), turn: -24);

    /// <summary>The place to touch.</summary>
    public static readonly Sprite Spot =
        Painter.Sprite(nameof(Spot), 76, 76, p => Bordered(p, Figure.Ring(21, 8), Slabs.Primary, 4));

    /// <summary>White, to be coloured: spreads from a touch, or closes in on a place.</summary>
    public static readonly Sprite Ripple = Painter.Sprite(nameof(Ripple), 124, 124, p => p
        .Soft(Figure.Ring(52, 10), Palette.Shadow.WithAlpha(0.3f), 3).Fill(Figure.Ring(50, 6), Color.White));

    /// <summary>The place to bring something to.</summary>
    public static readonly Sprite Target = Painter.Sprite(nameof(Target), 160, 160, p => Bordered(
        p.Fill(Figure.Circle(52), Color.White.WithAlpha(0.35f)),
        Enumerable.Range(0, 4).Select(i => Figure.Arc(54, 90 * i + 18, 54, 12)).Aggregate((a, b) => a + b), Slabs.Primary, 4));

    /// <summary>Points down at its pivot.</summary>
    public static readonly Sprite Pointer =
        Painter.Sprite(nameof(Pointer), 100, 110, p => Bordered(p, ChargeShape.Scaled(0.42f), Slabs.Primary, 5)) with
        {
            Pivot = new(0.5f, 0.1f),
        };

    public static readonly Sprite Question = Painter.Sprite(nameof(Question), 84, 84, p => p
        .Sticker(Figure.Circle(23), Slabs.Violet).Text("?", TextStyles.On(Slabs.Violet, 36)));

    /// <summary>An empty arrow that <see cref="ChargeFill"/> fills.</summary>
    public static readonly Sprite ChargeFrame = Painter.Sprite(nameof(ChargeFrame), 190, 240, p =>
        Bordered(p, ChargeShape, Slabs.Disabled with { Lip = Slabs.Primary.Lip }, 6));

    public static readonly Sprite ChargeFill = Charge(Slabs.Primary with { Top = Slabs.Fair.Top });

    public static readonly Sprite ChargeOver = Charge(Slabs.Over with { Top = Slabs.Over.Bottom, Bottom = Slabs.Over.Lip });

    /// <summary>White and a little clear, to be coloured by how well the finger keeps up.</summary>
    public static readonly Sprite TraceLight = Painter.Sprite(nameof(TraceLight), 52, 52, p => p
        .Soft(Figure.Circle(21), (Color.White.WithAlpha(0.55f), Color.White.WithAlpha(0.8f)), 1));

    public static readonly Sprite TraceRim =
        Painter.Sprite(nameof(TraceRim), 96, 96, p => Bordered(p, Figure.Circle(26), Slabs.White, 4));

    public static readonly Sprite TraceArea = Painter.Sprite(nameof(TraceArea), 148, 148, p =>
        p.Fill(Figure.Ring(70, 6), Color.White.WithAlpha(0.7f)));

    /// <summary>The ring of a tap that must come in time.</summary>
    public static readonly Sprite TimingRing = Painter.Sprite(nameof(TimingRing), 150, 150, p =>
        Bordered(p.Fill(Figure.Circle(44), Color.White.WithAlpha(0.4f)), Figure.Ring(50, 12), Slabs.Primary, 5)
            .Picture("backhand_index_pointing_up", 58, x: 3, turn: 14, shadow: true), pixelsPerUnit: 3);

    /// <summary>The button that swaps its two neighbours.</summary>
    public static Sprite Exchange(bool pressed) => Painter.Sprite(nameof(Exchange), 170, 110, p =>
    {
        var half = Figure.Line(9, (0, 0), (24, 0)) + Figure.Polygon((22, 12), (38, 0), (22, -12)).Grown(2.5f);
        p.At(0, pressed ? -UiSprites.PressDepth : 0, () => p
            .Slab(Figure.Pill(112, 50), pressed ? Slabs.Title : Slabs.Primary, lip: pressed ? 2 : UiSprites.ButtonLip)
            .Fill(half + half.Turned(180), Color.White));
    }, variant: pressed);

    public static Sprite TrailDot(Color color) =>
        Painter.Sprite(
            nameof(TrailDot), TrailWidth + 2, TrailWidth + 2, p => p.Fill(Figure.Circle(TrailWidth / 2), color), color, 8);

    public static Sprite TrailPiece(Color color) => Painter.Sprite(nameof(TrailPiece), TrailPieceLength, TrailWidth + 2, p => p
        .Fill(Figure.Box(TrailPieceLength + 2, TrailWidth), color), color);

    static Sprite Charge(SlabColors colors) =>
        Painter.Sprite(nameof(Charge), 136, 164, p => p.Fill(ChargeShape.At(0, 12), (colors.Top, colors.Bottom)), colors) with
        {
            Pivot = new(0.5f, 0.5f + 12f / 164),
        };

    static Sprite Hand(string picture, Vector2 tip, float turn)
    {
        const float Side = HandSize * 1.4f;
        var sprite = Painter.Sprite(picture, Side, Side, p => p.Picture(picture, HandSize, turn: turn, shadow: true));
        return sprite with { Pivot = new Vector2(0.5f) + (tip * HandSize).Rotated(turn) / Side };
    }

    static Painter Bordered(Painter painter, Figure figure, SlabColors colors, float border) => painter
        .Soft(figure.Grown(border + 1), Palette.Shadow.WithAlpha(0.35f), 4)
        .Fill(figure.Grown(border + 1.5f), colors.Lip)
        .Fill(figure.Grown(border), Color.White)
        .Fill(figure, (colors.Top, colors.Bottom));
}
