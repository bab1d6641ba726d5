using static Kelu.Art.Palette;

namespace Kelu.Art;

// What flour falls through. Each has its wire mesh at y = 0.
public static partial class Tools
{
    public const float SieveRadius = 8.2f, SieveHeight = 3.6f;

    /// <summary>A drum sieve: a wooden hoop over fine wire.</summary>
    public static readonly Tool Sieve = new("sieve", Wood,
        () => Shape.Lathe(64, (SieveRadius - 0.5f, -0.3f, 0.1f), (SieveRadius, -0.3f, 0.2f), (SieveRadius, SieveHeight, 0.25f),
            (SieveRadius - 0.5f, SieveHeight, 0.25f), (SieveRadius - 0.5f, -0.3f)),
        () => Shape.Lathe(64, (SieveRadius - 0.1f, 0.3f, 0, Coral), (SieveRadius + 0.35f, 0.4f, 0.2f),
                (SieveRadius + 0.35f, 1.5f, 0.2f), (SieveRadius - 0.1f, 1.6f))
            .Add(Woven(SieveRadius - 0.4f)))
    { Hollow = new(0.1f, SieveRadius - 0.5f, SieveHeight, SieveRadius - 0.5f) { Wall = 0.5f } };

    /// <summary>
    /// A cup with wire for a floor. Its handle, at x = <see cref="SifterReach"/>, is squeezed together with its
    /// <see cref="SifterTrigger"/>.
    /// </summary>
    public static readonly Tool FlourSifter = new("flour sifter", Sky,
        () => Shape.Lathe((5.9f, -0.2f, 0.1f), (6.3f, -0.2f, 0.2f), (6.6f, 5.4f), (6.9f, 5.6f, 0.2f), (6.6f, 6, 0.2f),
                (6.2f, 5.6f), (5.9f, -0.2f))
            .Add(Shape.Sweep([new(-6.4f, 5, 0), new(-9.5f, 5.8f, 0), new(SifterReach, 4.6f, 0), new(SifterReach, 1.2f, 0),
                new(-9.5f, -0.3f, 0), new(-6.2f, 0.8f, 0)], 0.62f)),
        () => Shape.Torus(6.35f, 0.35f).Paint(Steel).Move(0, 0.5f, 0).Add(Woven(6)))
    { Hollow = new(0.1f, 5.9f, 5.6f, 6.2f) { Wall = 0.5f } };

    public const float SifterReach = -11.2f;

    /// <summary>A small bowl of wire, with its rim at y = 0 and a short handle.</summary>
    public static readonly Tool TeaStrainer = new("tea strainer", Coral,
        () => Shape.Capsule(new(0, 0.3f, 6.2f), new(0, 0.7f, 10), 0.7f, 0.85f),
        () => Shape.Lathe(36, (0, -2.5f, 0, SteelShade), (3.4f, -2, 2.4f), (4, 0), (3.9f, 0), (3.3f, -1.9f, 2.3f), (0, -2.4f))
            .Add(Shape.Torus(4, 0.34f).Paint(Steel))
            .Add(Shape.Sweep([new(0, 0, 3.9f), new(0, 0.3f, 6.4f)], 0.4f).Paint(Steel)))
    { Grip = new(0, 0.6f, 8.6f), Hollow = new(-2.3f, 2, -0.2f, 3.8f) };

    /// <summary>The bar inside the handle of a <see cref="FlourSifter"/>, to be pulled towards −x.</summary>
    public static Shape SifterTrigger() =>
        Shape.Sweep([new(-6.4f, 4.2f, 0), new(-8.6f, 4, 0), new(-8.8f, 1.8f, 0), new(-6.4f, 1.6f, 0)], 0.42f).Paint(Coral);

    /// <summary>Flat wires that cross in a disc at y = 0.</summary>
    static Shape Woven(float radius)
    {
        const float gap = 0.8f, thickness = 0.15f;
        int wires = (int)(radius / gap);
        return Grid().Add(Grid().InsideOut()).Paint(SteelShade);

        Shape Grid() => Wires().Add(Wires().Turn(0, 90, 0));

        Shape Wires() => Shape.Many(2 * wires + 1, i =>
        {
            float place = gap * (i - wires), half = MathF.Sqrt(radius * radius - place * place);
            return Shape.Surface(1, 1, (u, v) => new((2 * u - 1) * half, 0, place + thickness * (0.5f - v)));
        });
    }
}
