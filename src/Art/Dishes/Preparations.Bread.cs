using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

// Burgers, bagels and what goes between their halves, and dumplings.
public static partial class Preparations
{
    /// <summary>The lower half, with its cut face at y = 1.8.</summary>
    public static Shape BagelHalf() =>
        Shape.Lathe(40, (1.3f, 1, 0, Crust), (1.9f, 0, 0.8f), (4, 0, 1), (4.7f, 1.3f, 0.6f, Golden),
        (4.5f, 1.8f, 0.15f), (4.3f, 1.8f, 0, SpongeDough), (1.6f, 1.8f), (1.4f, 1.8f, 0.1f, Golden), (1.3f, 1));

    public static Shape BagelTop() => BagelHalf().Scale(1, -1, 1).Move(0, 1.8f, 0)
        .Add(Bit(Cream, 0.3f, 0.12f, 0.18f).Ring(13, 2.5f, 1.78f)).Add(Bit(Cream, 0.3f, 0.12f, 0.18f).Ring(17, 3.5f, 1.75f));

    public static Shape ChickenBurger() => Stacked((BunFoot(), 1.6f), (Lettuce(5.8f), 0.6f), (HamSlices(), 0.6f),
        (ChickenSteak(), 1.9f), (BunTop(), 0));

    public static Shape BeefBurger() => Stacked((BunFoot(), 1.6f), (Lettuce(5.8f), 0.4f), (CheesyPatty(), 2.2f),
        (TomatoSlices(), 0.7f), (BunTop(), 0));

    /// <summary>Layers on one another, each with the height at which the next one begins.</summary>
    static Shape Stacked(params (Shape Layer, float Height)[] layers)
    {
        var (stack, y) = (new Shape(), 0f);
        foreach (var (layer, height) in layers)
        {
            stack.Add(layer.Move(0, y, 0));
            y += height;
        }
        return stack;
    }

    public static Shape BunFoot() => Disc(Golden.Lighter(0.25f), 5, 1.6f).Add(Disc(EggCream, 4.6f, 1.65f));

    public static Shape BunTop() => Shape.Lathe((0, 0), (5.3f, 0, 0.6f), (4.6f, 3.4f, 3), (0, 3.6f)).Baked(Dough, Crust, 2.6f)
        .Add(Bit(Cream, 0.28f, 0.1f, 0.16f).Strewn(18, 3.3f, 0.4f).Move(0, 3.25f, 0));

    public static Shape CheesyPatty() => Blob(MeatDoneSpots, 5.3f, 1, 5.3f, 3).Craggy(0.1f)
        .Add(Shape.Ball(4.5f, 0.18f, 4.5f, squareness: 9, segments: 32).Paint(Yolk)
            .Deform(point =>
                point.WithY(point.Y + 2.25f - 0.0016f * point.WithY(0).LengthSquared() * point.WithY(0).LengthSquared() / 3))
            .Turn(0, 35, 0));

    public static Shape TomatoSlices() => Foods.Tomato.Slice(0.7f).Scale(0.78f, 1, 0.78f).Turn(4, 0, 0).Ring(3, 2.5f, 0.45f);

    /// <summary>Pink, with a pale rim of fat.</summary>
    public static Shape HamSlices() =>
        Disc(Fat, 3.6f, 0.3f).Add(Disc(Rose.Darker(0.06f), 3.3f, 0.36f)).Turn(4, 0, 0).Ring(3, 2, 0.25f);

    public static Shape RawHamSlices() => RawHamSlice().Turn(5, 0, 0).Ring(3, 1.9f, 0.2f);

    /// <summary>Cut as thin as paper, so that it lies in waves.</summary>
    public static Shape RawHamSlice() =>
        new Layer(7.4f, 6, 0.3f, RawHam) { Roundness = 1, Rim = Fat, Fineness = new(1.1f) }.ToShape()
            .Deform(point => point + new Vector3(0, 0.25f + 0.2f * MathF.Sin(1.6f * point.X + 0.6f * point.Z), 0));

    /// <summary>A fried dumpling, 9 long, pleated along the near side, and served with the crisp side up.</summary>
    public static Shape Gyoza() => Shape.Sweep([new(-4.4f, 0, 0.9f), new(0, 0, -0.9f), new(4.4f, 0, 0.9f)],
            along => 0.5f + 1.35f * MathF.Sin(MathF.PI * along), 1, 20, 12).Move(0, 1.6f, 0)
        .Add(Shape.Many(9, i => Blob(Flour, 0.5f, 0.5f, 0.9f).At(i - 4, 1.1f + 0.05f * (i - 4) * (i - 4), 0.4f)))
        .Paint(point => Color.Lerp(Flour, Crust, Maths.Clamp01((point.Y - 2.3f) * 1.6f)));
}
