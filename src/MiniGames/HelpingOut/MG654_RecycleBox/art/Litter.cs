/*
 * Models the three kinds of rubbish in code and tells the colour and touch box of each. Build
 * picks shape and material by type, and both the pieces to be flicked and the signs on the bins'
 * lids come from it. ColorOf also paints the bins, so rubbish and bin keep the same colour when it
 * is changed. The sizes in TouchSizeOf are written apart from the shapes, so a new height has to
 * be entered in both.
 */
using static Kelu.Art.Figure;
using static Kelu.MiniGames.MG654.DUST_TYPE;

namespace Kelu.MiniGames.MG654;

/// <summary>What a picnic leaves behind: cans, bottles and paper, each in its bin's colour and of its own shape.</summary>
static class Litter
{
    /// <summary>Easy to hit, however thin it is.</summary>
    const float LeastWidth = 14;

    static readonly Color Steel = Palette.Steel, Label = Palette.Enamel;

    static readonly Material Newsprint =
        Materials.Clay.Pictured(Painter.Texture("Newspaper", 64, 64, PaintNews, pixelsPerUnit: 4, mipmaps: true));

    public static Color ColorOf(DUST_TYPE type) => type switch
    {
        CAN => Palette.Rgb(0xFF6F61),
        BOTTLE => Palette.Rgb(0x5BB8F5),
        _ => Palette.Rgb(0x7BD389),
    };

    /// <summary>
    /// Half the height up, so that the touch box begins at y = 0: for a can of 15 the middle is at
    /// 7.5.
    /// </summary>
    public static Vector3 MiddleOf(DUST_TYPE type) => new(0, TouchSizeOf(type).Y / 2, 0);

    public static Vector3 TouchSizeOf(DUST_TYPE type) => type switch
    {
        CAN => new(LeastWidth, 15, 12),
        BOTTLE => new(LeastWidth, 19, 12),
        _ => new(20, 21, 20),
    };

    /// <summary>It stands on y = 0.</summary>
    public static SceneObject Build(SceneObject parent, DUST_TYPE type) => parent.Part(
        $"{type}", type == PAPER ? Newsprint : Materials.Wet, Meshes.Of(type, static type => type switch
        {
            CAN => Can(),
            BOTTLE => Bottle(),
            _ => Paper(),
        }));

    /// <summary>Drunk up, with its ring still on.</summary>
    static Shape Can()
    {
        var red = ColorOf(CAN);
        // The body ends at 14.9, just under the 15 of the touch box. The label rings, up to 5.5 in
        // radius, stand out from the wall's 5.4, and the second disc reaches z = 6.1 against 5.7
        // for the first, so each shows in front of what it lies on.
        return Shape.Lathe(32, (0, 0.5f, 0, Steel), (4.1f, 0, 0.5f), (5.4f, 1.7f, 0.6f, red), (5.4f, 12.4f, 0.6f),
                (4.4f, 14.3f, 0.3f, Steel), (4.4f, 14.9f, 0.2f), (3.9f, 14.9f, 0.2f), (3.8f, 14.2f), (0, 14.2f))
            .Add(Shape.Lathe(32, (5.45f, 3), (5.5f, 3.1f), (5.5f, 4), (5.45f, 4.1f)).Paint(Label))
            .Add(Shape.Ball(2.9f, 2.9f, 0.7f).Paint(Label).Move(0, 8, 5))
            .Add(Shape.Ball(1.9f, 1.9f, 0.7f).Paint(Palette.Sunshine).Move(0, 8, 5.4f))
            .Add(Shape.Torus(1.1f, 0.3f).Scale(1, 1, 1.3f).Paint(Steel.Darker(0.25f)).Move(0, 14.6f, 1.1f));
    }

    static Shape Bottle()
    {
        var blue = ColorOf(BOTTLE);
        // The tint is painted before label, cap and disc are added, so they keep their own
        // colours. Maths.Sin takes degrees, so the bands repeat every 9 units of height: full blue
        // at y = 2.25, palest at 6.75.
        return Shape.Lathe(28, (0, 0, 0, blue), (3.7f, 0, 0.8f), (3.9f, 4.4f, 0.8f), (3.6f, 5, 0.3f), (3.9f, 5.6f, 0.3f),
                (3.9f, 11.6f, 1.4f), (1.7f, 15.4f, 1), (1.6f, 17), (0, 17))
            .Paint(point => Color.Lerp(blue.Lighter(0.45f), blue, 0.5f + 0.5f * Maths.Sin(40 * point.Y)))
            .Add(Shape.Lathe(28, (4, 6.2f, 0.2f), (4, 10.6f, 0.2f)).Paint(Label))
            .Add(Shape.Cylinder(1.95f, 2.1f, 0.4f).Paint(Palette.Rgb(0x3E7BD6)).Move(0, 16.8f, 0))
            .Add(Shape.Ball(1.1f, 1.4f, 0.35f).Paint(blue.Darker(0.15f)).Move(0, 8.2f, 3.95f));
    }

    /// <summary>A crumpled newspaper.</summary>
    static Shape Paper() => Shape.Ball(9, 8.6f, 8.8f, segments: 30)
        .Map(static point => new Vector2(0.5f) + new Vector2(-point.X, 0.2f * point.X - point.Y) / 16)
        .Deform(static point =>
        {
            // Three folds of 0 to 1 each add up to 0 to 3, which scales the ball by 0.84 to 1.17.
            // This needs the ball around the origin, so Move comes last.
            var way = Vector3.Normalize(point);
            float crease = MathF.Abs(Maths.Sin(190 * way.X + 120 * way.Y)) + MathF.Abs(Maths.Sin(230 * way.Y - 170 * way.Z + 40))
                + MathF.Abs(Maths.Sin(210 * way.Z + 140 * way.X + 80));
            return point * (0.84f + 0.11f * crease);
        }).Move(0, 8.4f, 0);

    /// <summary>Headlines in green, and much small print.</summary>
    static void PaintNews(Painter p)
    {
        p.Fill(p.Whole, Palette.Enamel);
        for (int column = 0; column < 2; column++)
        {
            // The columns centre on -16 and 16. The first has its picture above lines from -1 down
            // to -23, the second below lines from 15 down to -7.
            float x = 32 * column - 16;
            p.Fill(Box(26, 7, 1).At(x, 25), ColorOf(PAPER).Darker(0.1f))
                .Fill(Box(26, 13, 2).At(x, column == 0 ? 11 : -19), ColorOf(PAPER).Lighter(0.35f));
            for (int line = 0; line < 5; line++)
                p.Fill(Box(line == 4 ? 16 : 26, 2, 1).At(x, (column == 0 ? -1 : 15) - 5.5f * line), Palette.Text.Lighter(0.45f));
        }
    }
}
