/*
 * Puts together the set for the dining scene from computed shapes. Build makes the fixed parts of
 * the room in one shared frame, with the wall at z = -60 and the floor at y = -46, and the private
 * methods supply their shapes and the wallpaper. BuildTable and BuildChair work on their own: a
 * caller gives them a parent and gets the part back, and neither needs Build to have run.
 */
using SkiaSharp;
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// The room in which dishes are tasted: papered walls with windows and plates, and a table laid with a cloth whose top is y = 0.
/// It is seen from +z, like the kitchen.
/// </summary>
public static class DiningRoom
{
    public const float TableDepth = 58;

    const float WallZ = -60, FloorY = -46, CeilingY = 140, RailY = -4, Width = 460;
    const float ClothDrop = 34, Scallop = 6;

    public static SceneObject Build(SceneObject? parent)
    {
        var room = new SceneObject("DiningRoom", parent);
        var paper = Materials.Glow.Patterned(Hearts, Lilac.Lighter(0.62f));
        // The paper begins at the rail, where the panelling ends. Dividing by 22 lets one picture
        // cover 22 units, which makes each stripe of Hearts 11 wide.
        room.Part("Wall", paper, () => Shape.Sheet(Width, CeilingY - RailY).Move(0, (CeilingY + RailY) / 2, WallZ)
            .Map(static point => new Vector2(-point.X, point.Y) / 22));
        room.Part("Panelling", Materials.Clay, Panelling);
        room.Part("Floor", Materials.Glow.Patterned(Patterns.WoodGrain, Wood.Lighter(0.25f)), () =>
            Shape.Ground(Width, 260).Move(0, FloorY, WallZ + 130).MapFromAbove(40, turned: true));
        foreach (int side in (int[])[-1, 1])
        {
            Kitchen.Window(room).At(62 * side, 44, WallZ).Scaled(1.6f);
            room.Part("Plates", Materials.Enamel, WallPlates).At(128 * side, 44, WallZ + 1);
        }
        room.Part("Bunting", Materials.Clay, Flags).At(0, 82, WallZ + 1);
        return room.WithoutShadow();
    }

    /// <summary>The covered table, half as wide as it is to be shown. Its origin is the middle of the edge at the back.</summary>
    public static SceneObject BuildTable(SceneObject parent, string name)
    {
        const float Half = 44;
        return parent.Part(name, Materials.Clay, static () =>
        {
            const int Flaps = 28;
            const float Flap = 2 * Half / Flaps;
            var top = Shape.Box(2 * Half, 2, TableDepth, 1).Paint(Sky.Lighter(0.6f)).Move(0, -1, TableDepth / 2);
            // A flap is 88 / 28 = 3.14 units of the edge, and a disc of radius 3 halved in x is 3
            // wide, so neighbours stay just apart.
            var hem = Shape.Many(Flaps, i => Shape.Cylinder(Scallop / 2, 1, 0.3f, 20).Turn(90, 0, 0).Scale(0.5f, 1, 1)
                .Paint(i % 2 == 0 ? Coral.Lighter(0.1f) : Enamel).Move((i + 0.5f) * Flap - Half, -1.2f, TableDepth - 0.2f));
            // v runs down the cloth and also scales the ripple, from 0 at the table's edge to 1.1
            // at the hem, so the cloth leaves the table straight. x rises while y falls; reversing
            // only one of them would turn the surface's face inwards.
            var cloth = Shape.Surface(96, 4, (u, v) =>
            {
                float x = (u - 0.5f) * 2 * Half;
                return new(x, -1 - v * ClothDrop, TableDepth - 0.6f + v * 1.1f * MathF.Sin(x * 0.8f));
            }).Paint(Sky.Lighter(0.45f));
            return top.Add(hem).Add(cloth);
        });
    }

    /// <summary>A cushioned chair with a round back, whose seat is y = 0.</summary>
    public static SceneObject BuildChair(SceneObject parent, float width, float height, Color velvet) =>
        parent.Part("Chair", Materials.Vegetable, Meshes.Of((width, height, velvet), static chair =>
        {
            // The lambda is static and captures nothing, so any new value that shapes the chair
            // has to join this key.
            var (width, height, velvet) = chair;
            float x = width / 2;
            Vector3[] frame = [new(-x, -30, 0), new(-x, height * 0.5f, 0), new(-x * 0.72f, height * 0.9f, 0), new(0, height, 0),
                new(x * 0.72f, height * 0.9f, 0), new(x, height * 0.5f, 0), new(x, -30, 0)];
            return Shape.Ball(x, height * 0.62f, 2.6f, squareness: 3).Paint(velvet).Move(0, height * 0.36f, 0)
                .Add(Shape.Sweep(frame, 1.7f).Paint(Brass))
                .Add(Shape.Ball(2.6f).Paint(Brass).Move(0, height + 1, 0))
                .Add(Shape.Ball(0.9f).Paint(velvet.Darker(0.2f)).Move(0, height * 0.55f, 2.5f).Around(1));
        }));

    static void Hearts(SKCanvas canvas, Color color)
    {
        Patterns.Plain(canvas, color);
        using var stripe = Patterns.Brush(color.Lighter(0.4f));
        canvas.DrawRect(0, 0, Patterns.Side / 2f, Patterns.Side, stripe);
        using var dot = Patterns.Brush(Rose.Lighter(0.68f));
        foreach (var (x, y) in ((float, float)[])[(64, 64), (192, 192)])
        {
            // Half a square more than two circles make a heart.
            canvas.Save();
            // With the origin at the square's centre, the circles sit on the middles of its top
            // and left edges. The turn lifts them to either side and brings the corner (13, 13)
            // down to (0, 18.4), the heart's tip.
            canvas.Translate(x, y);
            canvas.RotateDegrees(45);
            canvas.DrawRect(-13, -13, 26, 26, dot);
            canvas.DrawCircle(0, -13, 13, dot);
            canvas.DrawCircle(-13, 0, 13, dot);
            canvas.Restore();
        }
    }

    /// <summary>
    /// Fills the 42 units between floor and rail. 460 / 34 is cut to 13 panels, which run from x =
    /// -230 to 212.
    /// </summary>
    static Shape Panelling()
    {
        const float Panel = 34, Height = RailY - FloorY;
        return Shape.Sheet(Width, Height).Paint(Trim).Move(0, FloorY + Height / 2, WallZ)
            .Add(Shape.Box(Width, 3, 3, 1).Paint(Wood.Lighter(0.2f)).Move(0, RailY, WallZ + 1))
            .Add(Shape.Many((int)(Width / Panel), i => Shape.Box(Panel - 7, Height - 14, 1.6f, 0.7f).Paint(Mint.Lighter(0.45f))
                .Move((i + 0.5f) * Panel - Width / 2, FloorY + Height / 2 + 1, WallZ)));
    }

    static Shape WallPlates() => Shape.Join(
        Plate(Coral, 0, 12, 9), Plate(Sky, -15, -8, 7), Plate(Sunshine, 15, -8, 7));

    static Shape Plate(Color color, float x, float y, float radius) =>
        Shape.Lathe((0, 0, 0, color), (radius * 0.9f, 0, 0.5f), (radius, 1, 0.3f), (radius * 0.75f, 0.9f),
            (radius * 0.7f, 0.6f, 0, Enamel), (0, 0.6f)).Turn(90, 0, 0).Move(x, y, 0);

    static Shape Flags()
    {
        Color[] colors = [Coral, Sunshine, Mint, Sky, Rose];
        const int Count = 24;
        // The absolute sine is zero at shares 0, 0.25, 0.5, 0.75 and 1, so the cord hangs in four
        // bows, each 9 deep. Flags and cord both take their places from here, which keeps them
        // together.
        static Vector3 At(float share) => new(Width * (share - 0.5f), -9 * MathF.Abs(MathF.Sin(share * 4 * MathF.PI)), 0);
        return Shape.Many(Count, i => Shape.Extrude([(-5, 0, 0.6f), (5, 0, 0.6f), (0, -9, 0.9f)], 0.5f).Turn(-90, 0, 0)
                .Paint(colors[i % colors.Length]).Move(At((i + 0.5f) / Count)))
            .Add(Shape.Sweep([.. Enumerable.Range(0, 49).Select(i => At(i / 48f))], 0.35f).Paint(Enamel));
    }
}
