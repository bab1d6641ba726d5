/*
 * Builds a wall of four interlocking picture pieces on a wooden foot. Build adds the foot, then
 * calls Piece per place in a two by two grid; Piece gets its contour from OutlineOf and maps its
 * share of the one Portrait texture, painted by Paint, onto it. The clip moves Piece3 by name, so
 * names in the clip and in the calls must agree.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The picture puzzles: four giant pieces, the last of which is about to join the others.</summary>
static class Jigsaw
{
    const float Side = 8.2f, Knob = 1.5f, Thickness = 2.6f;

    static readonly Texture Portrait = Painter.Texture("Jigsaw", 128, 128, Paint, mipmaps: true);

    public static void Build(SceneObject place)
    {
        place = place.AddChild("Wall").Scaled(0.94f);
        place.Part("Foot", Materials.Clay, Foot);
        // A knob must meet a hole on the neighbour's facing side. Piece0 has 1 at its top and
        // Piece2 above it −1 at its foot; a changed sign needs its partner changed too.
        Piece(place, "Piece0", 1, 0, new(1, 0, 0, -1));
        Piece(place, "Piece1", 0, 0, new(-1, 1, 0, 0));
        Piece(place, "Piece2", 1, 1, new(0, 0, -1, 1));
        Piece(place, "Piece3", 0, 1, new(0, -1, 1, 0));
        // Offsets count from the piece's own place, so zero is the closed picture. The turn is
        // back to 0 at 3.45, just before the piece lands at 3.5, so it drops in straight.
        place.Animate(Attractions.Rest, Clip.Once(Attractions.Act, 4.6f)
            .Move("Piece3", Vector3.Zero, (1.4f, Vector3.Zero), (1.9f, new(-2.2f, 2.6f, 1.6f)), (3.1f, new(-2.2f, 3.1f, 1.6f)),
                (3.5f, Vector3.Zero, Ease.InQuad), Vector3.Zero)
            .TurnZ("Piece3", 0, (1.4f, 0), (1.9f, -14), (2.5f, -9), (3.1f, -14), (3.45f, 0), 0));
    }

    static Shape Foot() => Shape.Box(21, 1.6f, 8, 0.6f).Paint(Trim).Move(0, 0.8f, 0)
        .Add(Shape.Box(19.6f, 1, 4.6f, 0.4f).Paint(Wood).Move(0, 1.9f, 0));

    /// <param name="column">Counted from the player's right.</param>
    /// <param name="knobs">To the top, to the player's left, to the foot and to the right: 1 out, −1 in.</param>
    static void Piece(SceneObject place, string name, int column, int row, Vector4 knobs)
    {
        var middle = new Vector2((column - 0.5f) * Side, (row - 0.5f) * Side);
        var tint = column == row ? Color.White : Lilac.Lighter(0.55f);
        // Middles stay 8.2 apart while the piece shrinks to 0.94, which leaves a gap of about 0.5
        // between neighbours.
        var holder = place.AddChild(name, new(middle.X, 2.3f + Side + middle.Y, 0)).Scaled(0.94f);
        // The lambda is static, so whatever it needs travels in the tuple. Adding the middle
        // before dividing by the whole width gives a knob the picture of the spot it reaches into;
        // u falls as x grows because +x is the player's left.
        holder.Part("Card", Materials.Enamel.Pictured(Portrait), Meshes.Of((middle, knobs, tint), static piece => Shape
            .Extrude(OutlineOf(piece.knobs), Thickness, 0.35f).Turn(90, 0, 0).Paint(piece.tint)
            .Map(point => new(0.5f - (point.X + piece.middle.X) / (2 * Side), 0.5f + (point.Y + piece.middle.Y) / (2 * Side)))));
    }

    static void Paint(Painter p)
    {
        p.Fill(p.Whole, (Sky, Sky.Lighter(0.4f)));
        for (int ray = 0; ray < 12; ray++) p.Fill(Figure.Pie(200, 30 * ray, 15), Color.White.WithAlpha(0.25f));
        Portraits.PaintKelu(p, 118, EyeLook.Bright, MouthLook.Laugh);
    }

    static Corner[] OutlineOf(Vector4 knobs)
    {
        // In the plane of the outline, up is -y: the slab is then raised about x.
        var corners = new List<Corner>();
        float[] sides = [knobs.X, knobs.Y, knobs.Z, knobs.W];
        for (int side = 0; side < 4; side++)
        {
            var turn = Matrix3x2.CreateRotation(side * MathF.PI / 2);
            Add(new(-Side / 2, -Side / 2));
            if (sides[side] != 0)
            {
                for (int step = 0; step <= 8; step++)
                {
                    float angle = float.DegreesToRadians(-225 + 33.75f * step - 0);
                    var round = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * Knob;
                    // With 1 the tip lies 0.85 · 1.5 + 1.5 = 2.775 beyond the edge, with −1 as far
                    // inside. Only y is flipped, so the points still run along the side in order.
                    Add(new(round.X, -Side / 2 - sides[side] * (0.85f * Knob - round.Y)));
                }
            }

            void Add(Vector2 point)
            {
                var placed = Vector2.Transform(point, turn);
                corners.Add((placed.X, placed.Y));
            }
        }
        return [.. corners];
    }
}
