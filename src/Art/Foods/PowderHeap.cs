namespace Kelu.Art;

/// <summary>A heap of flour, sugar or the like, which grows as more of it falls on it.</summary>
public sealed class PowderHeap : Component
{
    public static readonly Animated<float> Growing =
        Animated.Of<PowderHeap, float>(it => it.Amount, (it, value) => it.Amount = value);

    /// <summary>Glows a little, or the shady side of white powder would be lilac.</summary>
    public static readonly Material Powder = new("Powder") { Gloss = 0, Glow = 0.3f };

    /// <summary>Flour strewn so thinly that the ground shows through, for a surface close above that.</summary>
    public static readonly Material Dusting = new("Dusting")
        { Blended = true, Gloss = 0, Glow = 0.2f, Texture = Patterns.Picture(Patterns.Powder, "Dusting", Coat.Flour.Color) };

    /// <summary>Warm, as grey powder looks like dust.</summary>
    static readonly Color Shade = Color.Hex(0xF7E0CC);

    const float Peak = 0.72f;

    /// <summary>How high up a vessel's wall a full heap begins, as a share.</summary>
    const float Filled = 0.16f;

    /// <summary>Its foot may sink into the thick wall of a bowl, but not into a straight one.</summary>
    const float WidthInBowl = 1.1f, WidthInTin = 0.92f;

    float _radius, _floor, _rise;

    /// <summary>From nothing to the full heap at 1.</summary>
    public float Amount
    {
        get;
        set
        {
            field = Maths.Clamp01(value);
            Object.Active = field > 0;

            // A little spreads thinly, and only then it grows in height. On the floor of a bowl it would look like an egg.
            float width = _radius * MathF.Pow(field, _rise > 0 ? 0.2f : 0.35f);
            Object.Scaled(width, _radius * MathF.Pow(field, 0.75f), width);
            if (_rise > 0) Object.At(0, _floor + _rise * MathF.Pow(field, 0.35f), 0);
        }
    }

    /// <summary>A heap that rests on y = 0, three quarters as high as its radius.</summary>
    /// <param name="specks">The colour of coarse grains in it, if there are any.</param>
    /// <param name="isStrewn">With grains around it, which would stick out of a narrow vessel.</param>
    public static PowderHeap Build(
        SceneObject? parent, Color color, float radius, float amount = 1, Color? specks = null, bool isStrewn = true)
    {
        var material = specks is { } grains ? Powder.Patterned(Patterns.Grains, grains) : Powder;
        var heap = new SceneObject("Powder", parent)
            .Showing(isStrewn ? Meshes.Of(StrewnMound) : Meshes.Of(Mound), material.Tinted(color));
        var powder = heap.Add(new PowderHeap { _radius = radius });
        powder.Amount = amount;
        return powder;
    }

    /// <summary>A heap that fills the model of a vessel from wall to wall and rises in it.</summary>
    public static PowderHeap In(SceneObject vessel, Tool tool, Color color, float amount = 0, Color? specks = null)
    {
        var hollow = tool.Hollow ?? throw new ArgumentException($"The {tool.Name} holds no powder.", nameof(tool));
        float radius = hollow.RadiusAt(Filled) * (hollow.IsRounded ? WidthInBowl : WidthInTin);
        var powder = Build(vessel, color, radius, amount, specks, isStrewn: false);
        (powder._floor, powder._rise) = (hollow.Floor, hollow.HeightAt(Filled) - hollow.Floor);
        powder.Amount = amount;
        return powder;
    }

    static Shape StrewnMound() => Mound()
        .Add(Shape.Many(34, i => Shape.Ball(0.02f + 0.025f * Shape.Jitter(i), 0.02f, 0.03f, segments: 6)
            .Move(0, 0.01f, 1.02f + 0.25f * Shape.Jitter(i, 3)).Turn(0, 137.5f * i, 0)));

    /// <summary>A cone with a peak, on whose slopes powder has run down and left lumps.</summary>
    static Shape Mound() => Shape.Lathe(44, [.. Enumerable.Range(0, 10).Select(i => i / 9f).Select(Slope)])
        .Deform(point =>
        {
            float angle = MathF.Atan2(point.Z, point.X);
            float lobe = 1 + 0.05f * MathF.Sin(3 * angle + 3 * point.Y) + 0.01f * Run(point);
            return new(point.X * lobe, point.Y, point.Z * lobe);
        })
        .Add(Shape.Many(44, Lump))
        .Paint(point => Color.Lerp(Color.White, Shade,
            Maths.Clamp01(0.75f * MathF.Pow(1 - Maths.Clamp01(point.Y / Peak), 1.2f) - 0.12f * Run(point))))
        .Map(point => new(0.6f * point.X, 0.6f * point.Z));

    /// <summary>The furrows down the slopes, from −1 to 1; there are none at the peak.</summary>
    static float Run(Vector3 point) =>
        MathF.Sin(9 * MathF.Atan2(point.Z, point.X) + 2 * MathF.Sin(4 * point.X) + 5 * point.Y)
        * Maths.SmoothStep(0.15f, 0.6f, point.WithY(0).Length());

    static Corner Slope(float share) =>
        (1 - share, Peak * float.Lerp((1 - MathF.Cos(share * MathF.PI)) / 2, MathF.Pow(share, 1.3f), 0.65f));

    static Shape Lump(int number)
    {
        float share = 0.08f + 0.8f * Shape.Jitter(number, 6), size = 0.03f + 0.035f * Shape.Jitter(number);
        var place = Slope(share);
        return Shape.Ball(size, 0.7f * size, size, segments: 6).Move(place.X, place.Y, 0).Turn(0, 137.5f * number, 0);
    }
}
