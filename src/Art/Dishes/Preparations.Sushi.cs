using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

// Rice with something on it or in it.
public static partial class Preparations
{
    public static Color TunaRed => Cherry.Darker(0.12f);

    /// <summary>Tuna, squid in a band of seaweed, or sweet shrimp on a lump of rice.</summary>
    public static Shape Nigiri(int kind) => NigiriRice().Add(NigiriTopping(kind, isShaped: true));

    /// <summary>At which the topping lies.</summary>
    public const float NigiriHeight = 1.95f;

    public static Shape NigiriRice() => Blob(Cream, 1.6f, 1.05f, 2.5f, 2.8f).Craggy(0.06f)
        .Add(Bit(Cream.Darker(0.14f), 0.36f, 0.15f, 0.17f).OverBall(56, new(1.56f, 1, 2.45f), -0.5f).Move(0, 1.05f, 0));

    /// <summary>It lies on the rice: flat at first, and then pressed around it.</summary>
    public static Shape NigiriTopping(int kind, bool isShaped)
    {
        var color = kind switch { 0 => TunaRed, 1 => Cream.Darker(0.06f), _ => Coral.Lighter(0.25f) };
        var slice = Blob(color, 1.38f, 0.42f, 3, 3.5f).Add(kind switch
        {
            0 => Stripes(4, 1.1f, 20, color.Lighter(0.6f)),
            1 => Stripes(5, 0.9f, 0, Color.Lerp(Cream, Lilac, 0.3f)),
            _ => Stripes(5, 0.95f, 0, Fat).Add(ShrimpTail().Scale(1.15f, 1, 1).Move(0, 0.4f, -2.6f)),
        });
        slice.Deform(point => point + Vector3.UnitY * (NigiriHeight - (isShaped ? 0.09f * point.Z * point.Z : 0)));
        if (kind != 1) return slice;
        // The band goes round the slice, and then round the rice, too.
        return slice.Add(isShaped ? Block(Seaweed, 3.5f, NigiriHeight + 1.05f, 0.9f)
            : Block(Seaweed, 2.9f, 0.96f, 0.9f).Move(0, NigiriHeight, 0));

        static Shape Stripes(int count, float spacing, float turn, Color color) => Shape.Many(count, i =>
            Shape.Box(2.2f, 0.12f, 0.14f).Paint(color).At(0, spacing * (i - (count - 1) / 2f), 0.8f, turn));
    }

    public static Shape Maki(Color filling) => Disc(Seaweed, 1.7f, 2.2f).Add(Disc(Cream, 1.4f, 2.4f))
        .Add(Disc(filling, 0.65f, 2.55f));
}
