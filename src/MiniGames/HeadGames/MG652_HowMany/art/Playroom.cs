/*
 * Builds the scenery around the boxes from shapes and painted pictures: a floor with a rug, and
 * toys and a drawing beside it. Build is the way in and hangs everything under one object, so that
 * its caller can turn the room as a whole. The Shape methods give the meshes, and the two paint
 * methods fill the static textures for rug and paper. RugRadius ties together the hole in the
 * floor, the rug, its rim and the mapping of its picture.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG652;

/// <summary>The floor of a sunny playroom with a round rug in its middle, seen from +z and above.</summary>
static class Playroom
{
    const float RugRadius = 19;

    static readonly Color Plank = Palette.Rgb(0xCFD3F4);

    /// <summary>
    /// The paint methods measure from the middle, so the rug's picture reaches 160 each way and the
    /// drawing's 60 by 45.
    /// </summary>
    static readonly Texture Weave = Painter.Texture("Rug", 320, 320, PaintRug, pixelsPerUnit: 2.5f, mipmaps: true),
        Drawing = Painter.Texture("Drawing", 120, 90, PaintDrawing, mipmaps: true);

    public static SceneObject Build(SceneObject parent)
    {
        // Blends between a near place at 0 and a far one at 1: the middle of the train goes from x
        // = -22.5 to -31.
        float side = MiniGameStage.RoomAtSides;
        var room = parent.AddChild("Playroom");
        Indoors.Floor(room, Plank, hole: RugRadius);
        Indoors.Ground(room);
        room.Part("Rug", Materials.Clay.Pictured(Weave), Rug).WithoutShadow();
        // The tube runs along the rug's edge and covers the seam between rug and floor.
        room.Part("Rim", Materials.Clay, static () => Shape.Torus(RugRadius, 0.55f, 72).Paint(Palette.Rose.Lighter(0.25f)))
            .WithoutShadow();
        Indoors.Sunlight(room, size: 46).At(4, 0, -15);

        room.Part("Duck", Materials.Enamel, Creatures.RubberDuck).At(-float.Lerp(24.5f, 27, side), 0, -7).Turned(0, 38, 0);
        room.Part("Train", Materials.Enamel, Train).At(-float.Lerp(22.5f, 31, side), 0, float.Lerp(10, 11, side))
            .Turned(0, 62, 0);
        var drawing = new Vector3(float.Lerp(23, 29.5f, side), 0, 13);
        room.Part("Drawing", Materials.Clay.Pictured(Drawing), Paper).At(drawing).Turned(0, -16, 0);
        room.Part("Crayons", Materials.Clay, Crayons).At(drawing);
        return room;
    }

    /// <summary>
    /// Both axes of the picture run against x and z: x = 19 gives 0, the middle 0.5 and x = -19
    /// gives 1.
    /// </summary>
    static Shape Rug() => Shape.Lathe(64, (RugRadius, 0), (RugRadius * 0.66f, 0), (RugRadius * 0.33f, 0), (0, 0))
        .Map(static point => new Vector2(0.5f - point.X / (2 * RugRadius), 0.5f - point.Z / (2 * RugRadius)));

    /// <summary>A wooden engine, 10 long, that drives towards +z.</summary>
    static Shape Train() => Shape.Box(4.4f, 1.2f, 9.6f, 0.5f).Paint(Palette.Sky).Move(0, 1.9f, 0)
        .Add(Shape.Cylinder(1.75f, 5.4f, 0.5f).Turn(90, 0, 0).Paint(Palette.Mint).Move(0, 4, -0.8f))
        .Add(Shape.Box(4.2f, 5, 3.2f, 0.5f).Paint(Palette.Coral).Move(0, 4.8f, -2.8f))
        .Add(Shape.Box(5, 0.9f, 4, 0.4f).Paint(Palette.Sunshine).Move(0, 7.6f, -2.8f))
        .Add(Shape.Lathe((0, 0), (0.6f, 0), (0.6f, 1.6f), (1.1f, 2.3f, 0.2f), (0, 2.3f)).Paint(Palette.Sunshine).Move(0, 5.4f, 3))
        .Add(Shape.Many(4, static i => Shape.Cylinder(1.35f, 0.8f, 0.25f).Turn(0, 0, 90).Paint(Palette.Sunshine)
            .Move(i % 2 == 0 ? 3 : -2.2f, 1.35f, i < 2 ? 2.6f : -2.8f)));

    /// <summary>
    /// 11 by 8.25 has the 4:3 ratio of the 120 by 90 texture, so the drawing is not stretched.
    /// </summary>
    static Shape Paper() => Shape.Ground(11, 8.25f).Move(0, 0.08f, 0);

    static Shape Crayons() => Shape.Join(
        Crayon(Palette.Cherry, -4.5f, 5.6f, 70), Crayon(Palette.Mint, 6.6f, -1.4f, -12),
        Crayon(Palette.Tangerine, 7.6f, 2.6f, 20));

    /// <summary>
    /// The outline stands upright, so it is turned by 90 to lie down, then raised by its radius of
    /// 0.55 to rest on the floor.
    /// </summary>
    static Shape Crayon(Color color, float x, float z, float turn) => Shape.Lathe(
            (0, 0, 0, color), (0.55f, 0, 0.1f), (0.55f, 4.2f, 0.1f), (0.2f, 5.1f, 0.1f), (0, 5.1f))
        .Turn(90, turn, 0).Move(x, 0.55f, z);

    static void PaintRug(Painter p)
    {
        p.Fill(p.Whole, Palette.Rose.Lighter(0.5f))
            .Fill(Circle(146), Palette.Enamel).Fill(Circle(138), Palette.Sunshine.Lighter(0.45f));
        // 24 dots at steps of 15 degrees close the circle; 127 is the middle of the yellow band
        // between 116 and 138.
        for (int i = 0; i < 24; i++)
            p.Fill(Circle(6.5f).At(0, 127).Turned(15 * i), i % 2 == 0 ? Palette.Enamel : Palette.Coral.Lighter(0.3f));
        p.Fill(Circle(116), Palette.Enamel).Fill(Circle(110), (Palette.Mint.Lighter(0.62f), Palette.Mint.Lighter(0.5f)));
    }

    /// <summary>The bear, as a child draws it.</summary>
    static void PaintDrawing(Painter p)
    {
        p.Fill(p.Whole, Palette.Enamel).Fill(Circle(9).At(-42, 28), Palette.Sunshine);
        for (int i = 0; i < 8; i++) p.Pen(Line(1, (0, 12), (0, 17)).Turned(45 * i).At(-42, 28), Palette.Sunshine, 2.5f);
        p.Pen(Curve("M-60 -30 Q-40 -24 -20 -31 T20 -30 T60 -31"), Palette.Leaf, 5);
        // One pass paints an ear and a foot on each side of the bear's axis at x = 8, before body
        // and head, which then overlap them.
        foreach (int side in (int[])[-1, 1])
            p.Fill(Circle(7).At(8 + 14 * side, 20) + Circle(7).At(8 + 10 * side, -30), Palette.Wood);
        p.Fill(Oval(34, 30).At(8, -16), Palette.Wood).Fill(Circle(18).At(8, 6), Palette.Wood.Lighter(0.2f));
        foreach (int eye in (int[])[-1, 1]) p.Fill(Circle(2.2f).At(8 + 7 * eye, 9), Palette.Text);
        p.Pen(Curve("M2 0 Q8 -6 14 0"), Palette.Text, 2)
            .Fill(Box(15, 15, 2).At(43, -20), Palette.Coral).Fill(Box(15, 15, 2).At(43, -4), Palette.Sky);
    }
}
