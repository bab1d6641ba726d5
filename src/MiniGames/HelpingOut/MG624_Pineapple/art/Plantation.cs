/*
 * Builds the fixed scenery from shapes and two painted pictures, one for the ground and one for
 * the view behind it. Build puts the parts in place: Railway, Rosette and Sheds are shaped around
 * the origin and moved there, while Rows and Palms already contain their places. The constants for
 * rails, beds and edges serve both the shapes and PaintEarth, so that the painted strips lie under
 * what stands on them.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG624;

/// <summary>
/// What stands still: red earth with rows of pineapple plants, a narrow railway, and behind it palms and the sea. The ground lies
/// at y = 0, and the player stands at +z.
/// </summary>
static class Plantation
{
    /// <summary>
    /// The sheds reach from 66 to 92 on either side, so the carts, which jump from x = 75 to -75,
    /// do so inside them.
    /// </summary>
    const float RailsZ = -20, PlantZ = 100, FarEdge = -90, ShedX = 79;

    const float GroundWidth = 280, GroundDepth = 250;

    static readonly Color Soil = Palette.Rgb(0xF2BE94), Grass = Palette.Rgb(0xA9DC85);

    /// <summary>
    /// Picture and ground have the same measures, so one unit in PaintEarth is one unit on the
    /// ground.
    /// </summary>
    static readonly Texture Earth = Painter.Texture("Plantation", GroundWidth, GroundDepth, PaintEarth, mipmaps: true);

    const int Columns = 8;

    /// <summary>Where the rows of plants are.</summary>
    static readonly float[] BedZ = [66, 40, 12, -50, -74];

    static readonly Outdoors Day = Outdoors.Day with { Grass = Palette.Rgb(0x8FD68A) };

    public static void Build(SceneObject parent)
    {
        Ui.Backdrop(FacingCamera.Group(null, "View", eSYS_LAYER_DEF.eL_2D_BEFORE), FlatStage.Ground("Pineapple bay", PaintView));
        var ground = parent.AddChild("Plantation");
        // The middle lies at z = 35, so the ground reaches from -90 to 160, beyond the player's
        // own plant at 100.
        ground.Part("Ground", Materials.Clay.Pictured(Earth), Ground).At(0, 0, FarEdge + GroundDepth / 2).WithoutShadow();
        ground.Part("Railway", Materials.Clay, Railway).At(0, 0, RailsZ);
        ground.Part("Plants", Materials.Clay, Rows);
        ground.Part("Own plant", Materials.Clay, static () => Rosette(15, 12, spread: 62)).At(0, 0, PlantZ);
        ground.Part("Sheds", Materials.Clay, Sheds).At(0, 0, RailsZ);
        ground.Part("Palms", Materials.Clay, Palms);
    }

    static Shape Ground() => Shape.Ground(GroundWidth, GroundDepth, 12);

    /// <summary>
    /// The sleepers' middles run from -123 to 123 in steps of 6, and the rails reach 126 to each
    /// side, a little past the last ones.
    /// </summary>
    static Shape Railway() => Shape.Many(42, static i => Shape.Box(3, 0.8f, 17, 0.3f).Move(6 * (i - 20.5f), 0.3f, 0))
        .Paint(Palette.Wood)
        .Add(Shape.Many(2, static i => Shape.Box(252, 0.9f, 1, 0.3f).Paint(Palette.SteelShade).Move(0, 1, 12.8f * i - 6.4f)));

    /// <summary>They leave the way from the plant to the baskets free.</summary>
    static Shape Rows() => Shape.Many(BedZ.Length * Columns, static i =>
    {
        int column = i % Columns;
        // Even columns go to the right and odd ones to the left, 14 apart, starting at 21 to keep
        // the middle free. For i = 13, column 5 of the second bed, this gives x = -49 and z = 40
        // before the jitter.
        float x = (column % 2 == 0 ? 1 : -1) * (21 + 14 * (column / 2) + 3 * Shape.Jitter(i, 1));
        // With eight columns, every third plant falls on different columns from one bed to the
        // next, so the fruits do not line up.
        return Detail.Coarse(() => Rosette(8, 7.5f)).Add(i % 3 == 0 ? Unripe() : new())
            .Turn(0, 50 * i, 0).Move(x, 0, BedZ[i / Columns] + 2 * Shape.Jitter(i, 2));
    });

    static Shape Unripe() => Detail.Coarse(static () => Shape.Ball(1.7f, 2.2f, 1.7f).Paint(Palette.Rgb(0xB9C95A)).Move(0, 3.8f, 0)
        .Add(WholePineapple.Blade(2.4f, 0.4f).Paint(Palette.DarkLeaf).Turn(24, 0, 0).Move(0, 5.6f, 0).Around(5)));

    /// <param name="spread">How far the leaves lean, in degrees.</param>
    static Shape Rosette(int leaves, float length, float spread = 34) => Shape.Many(leaves, i =>
        WholePineapple.Blade(length * (0.8f + 0.3f * Shape.Jitter(i)), 0.11f * length)
            .Paint(point => Color.Lerp(Palette.DarkLeaf, Palette.Rgb(0x9AD7A0), Maths.Clamp01(point.Y / length)))
            .Turn(spread + 20 * (i % 2), 0, 0).Turn(0, 360f * i / leaves, 0));

    /// <summary>Open towards each other: the carts come out of one and vanish in the other.</summary>
    static Shape Sheds()
    {
        // Measures of the right shed around its own middle. Its side towards -x gets no wall, and
        // mirroring it after the move to ShedX makes the left shed open towards it.
        const float Wide = 26, High = 25, Deep = 26;
        Color wall = Palette.Rgb(0xFF9C86), thatch = Palette.Rgb(0xFFD978);
        return Shape.Many(5, static i => Shape.Box(Wide / 5 - 0.3f, High, 2, 0.6f).Move(Wide / 5 * (i - 2), High / 2, Deep / 2))
            .Paint(wall)
            .Add(Shape.Box(Wide, High, 2).Move(0, High / 2, -Deep / 2).Add(Shape.Box(2, High, Deep).Move(Wide / 2, High / 2, 0))
                .Paint(wall.Darker(0.55f)))
            .Add(Shape.Box(2.4f, High + 0.4f, 2.8f, 0.6f).Paint(Palette.Linen).Move(1 - Wide / 2, High / 2, Deep / 2))
            .Add(Shape.Many(3, i => Shape.Box(Wide + 9 - 5 * i, 4.6f, 34 - 6 * i, 2).Paint(thatch.Darker(0.08f * (2 - i)))
                .Move(0, High + 1 + 3.8f * i, 0)))
            .Move(ShedX, 0, 0).AndMirrored();
    }

    /// <summary>
    /// Three pairs at x = 18, 42 and 66 on both sides, close to the far edge of the ground.
    /// </summary>
    static Shape Palms() => Shape.Many(6, static i => Scenery.Palm().Scale(1.5f + 0.5f * Shape.Jitter(i, 4)).Turn(0, 70 * i, 0)
        .Move((i % 2 == 0 ? 1 : -1) * (18 + 24 * (i / 2)), 0, FarEdge + 4 + 6 * Shape.Jitter(i, 5)));

    /// <summary>Seen from above; far away is up.</summary>
    static void PaintEarth(Painter p)
    {
        // Turns a z on the ground into a height in the picture, whose middle is zero: far - z
        // gives 125 at the far edge, 55 at the rails and -31 for the bed at 66.
        float far = FarEdge + GroundDepth / 2;
        p.Fill(p.Whole, Soil);
        // Each bed gets a dark strip, and a light one 8 units nearer to the player.
        foreach (float z in BedZ)
            p.Soft(Box(p.Width, 11).At(0, far - z), Soil.Darker(0.3f).WithAlpha(0.6f), blur: 2)
                .Soft(Box(p.Width, 3).At(0, far - z - 8), Color.White.WithAlpha(0.35f), blur: 1.5f);
        // The earth is painted over the middle of the grass, which leaves 4 units of green along
        // each side of the railway.
        p.Fill(Box(p.Width, 27).At(0, far - RailsZ), Grass).Fill(Box(p.Width, 19).At(0, far - RailsZ), Soil.Lighter(0.45f));
        for (int i = 0; i < 120; i++)
        {
            float x = p.Width * (Shape.Jitter(i, 1) - 0.5f), y = p.Height * (Shape.Jitter(i, 2) - 0.5f);
            p.Fill(Oval(1.8f, 1.1f).At(x, y), i % 2 == 0 ? Soil.Darker(0.2f) : Soil.Lighter(0.5f));
        }
    }

    static void PaintView(Painter p)
    {
        Color sea = Palette.Rgb(0x58C6E8);
        Day.Sky(p).Cloud(p, -380, 226, 0.9f).Cloud(p, 160, 250, 0.7f).Cloud(p, 440, 214, 0.8f);
        // Painted from far to near: the sea comes after the mountains and hides their feet, and
        // the hill comes last, in front of the water.
        p.Clay(Polygon((-470, 60), (-330, 178), (-285, 178), (-130, 60)).Grown(14), Palette.Rgb(0xA9C9E8))
            .Fill(Box(p.Width, 130).At(0, 60), (sea.Lighter(0.45f), sea));
        for (int i = 0; i < 26; i++)
        {
            var wave = Pill(40 + 20 * Shape.Jitter(i), 4).At(-560 + 44 * i, 70 + 40 * Shape.Jitter(i, 1));
            p.Fill(wave, Color.White.WithAlpha(0.6f));
        }
        Day.Hill(p, Oval(1500, 150).At(0, 0), far: 0.2f);
    }
}
