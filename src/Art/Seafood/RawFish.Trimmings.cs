using static Kelu.Art.Palette;

namespace Kelu.Art;

// Faces and fins.
public sealed partial record RawFish
{
    const float FinThickness = 0.42f;

    /// <summary>The same on both sides, however it lies. It is food, so it neither looks at anybody nor smiles.</summary>
    Shape Face()
    {
        float eye = 0.13f * Breadth;
        var side = Disc(1.28f, 0.5f, Enamel).Add(Disc(1, 0.75f, Text)).Move(PointAt(Nose + 0.4f * HeadLength, 97, -0.1f * eye))
            .Add(Line([(0.01f, 65), (0.12f, 63), (0.24f, 62)], 0.11f).Paint(Back.Darker(0.35f)))
            .Add(Line([(0.74f, 40), (0.84f, 75), (0.8f, 115), (0.66f, 142)], 0.16f).Paint(Back.Darker(0.35f)))
            .Add(Flipper());
        return side.Add(side.Copy().Scale(1, -1, 1));

        Shape Disc(float size, float height, Color color) =>
            Shape.Ball(size * eye, height * eye, size * eye, segments: 32).Paint(color);

        // Through places on the head: shares of its length from the nose, and angles.
        Shape Line((float Along, float Angle)[] places, float thickness) => Shape.Sweep(
            [.. places.Select(at => PointAt(Nose + at.Along * HeadLength, at.Angle))], _ => thickness, steps: 12, segments: 7);
    }

    /// <summary>It hangs from the cheek towards the belly.</summary>
    Shape Flipper() => Shape.Ball(0.85f, 0.2f, 0.36f * Breadth, segments: 18)
        .Paint(point => Color.Lerp(Fins, Fins.Lighter(0.4f), Maths.SmoothStep(-0.5f, 1.6f, point.Z)))
        .Move(0, 0, 0.3f * Breadth).Turn(34, -14, 0).Move(PointAt(Nose + 0.86f * HeadLength, 60, 0.1f));

    Shape TailFin()
    {
        float size = 0.98f * Breadth, thin = Slimmest * Breadth;
        Corner[] outline = HasMoonTail
            ? [(-0.8f, -thin), (1.6f, -0.75f * size, 1), (4.6f, -1.25f * size, 0.35f), (2.5f, -0.2f * size, 2.4f),
                (2.5f, 0.2f * size, 2.4f), (4.6f, 1.25f * size, 0.35f), (1.6f, 0.75f * size, 1), (-0.8f, thin)]
            : [(-0.8f, -thin), (1.4f, -0.6f * size, 1.2f), (4.1f, -0.85f * size, 0.8f), (3.5f, 0, 1.5f),
                (4.1f, 0.85f * size, 0.8f), (1.4f, 0.6f * size, 1.2f), (-0.8f, thin)];
        var colour = HasMoonTail ? Back : Fins;
        return Fin(outline, colour).Add(Shape.Ball(1, Slimmest * Thickness, thin, segments: 14).Paint(colour)).Move(Root, 0, 0);
    }

    /// <summary>On the back of the trunk.</summary>
    /// <param name="lowestSide">-1 for both sides, 1 for the upper one.</param>
    Shape Freckles(int lowestSide)
    {
        const int Count = 26;
        const float Margin = 0.5f;
        if (HasMoonTail) return new();
        var freckles = Shape.Many(Count, i =>
        {
            float x = float.Lerp(Neck + Margin, TailCut - Margin, i / (Count - 1f)), size = 0.2f + 0.22f * Shape.Jitter(i);
            float angle = 168 - 74 * Shape.Jitter(i, 1);
            float degrees = Maths.RadiansToDegrees / (Breadth * FullnessAt(x));

            // They follow the skin, from the middle outwards.
            return Shape.Surface(12, 2, (turn, reach) =>
            {
                var aside = new Vector2(size * reach, 0).Rotated(360 * turn);
                return PointAt(x + aside.X, angle + degrees * aside.Y, 0.05f);
            }).Paint(DarkLeaf);
        });
        return lowestSide > 0 ? freckles : freckles.Add(freckles.Copy().Scale(1, -1, 1));
    }

    /// <summary>Those on the edges of the trunk.</summary>
    Shape BackFins()
    {
        var fins = new Shape();
        if (HasMoonTail)
        {
            fins.Add(Sail(-0.42f, 3.8f, 4.2f, -1, Back)).Add(Sail(0.08f, 1.9f, 3.6f, -1, Fins))
                .Add(Sail(0.1f, 1.9f, 2.1f, 1, Fins));
            for (int i = 0; i < 3; i++)
                foreach (int side in new[] { -1, 1 }) fins.Add(Sail(0.25f + 0.08f * i, 0.8f, 0.75f, side, Fins));
            return fins;
        }

        for (int i = 0; i < 3; i++) fins.Add(Sail(-0.44f + 0.31f * i, 3.5f, 3.3f - 0.4f * i, -1, Fins));
        return fins.Add(Sail(-0.02f, 3.2f, 1.5f, 1, Fins)).Add(Sail(0.27f, 2.6f, 1.2f, 1, Fins));

        // A fin that leans towards the tail. It begins at a share of the trunk, counted from its middle.
        Shape Sail(float at, float length, float height, int side, Color color)
        {
            float x = at * Trunk;
            float EdgeAt(float along) => Breadth * FullnessAt(x + along) - 0.35f;
            var fin = Fin([(0, EdgeAt(0)), (0.45f * length, EdgeAt(0) + height, 0.35f * height),
                (1.1f * length, EdgeAt(length) + 0.75f * height, 0.3f * height), (length, EdgeAt(length))], color);
            return fin.Move(x, 0, 0).Scale(1, 1, side);
        }
    }

    static Shape Fin(ReadOnlySpan<Corner> outline, Color color) =>
        Shape.Extrude(outline, FinThickness, 0.18f).Paint(color);
}
