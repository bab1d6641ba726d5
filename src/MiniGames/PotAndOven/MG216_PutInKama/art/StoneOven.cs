using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG216;

/// <summary>
/// The inside of the stone oven, cut open from above: a floor of stone, a wall of bricks, and glowing charcoal at both sides.
/// </summary>
static class StoneOven
{
    /// <summary>The floor's height: just below a paddle.</summary>
    public const float Floor = 4.9f;

    const float HalfWidth = 68, Back = -86, Corner = 30, Front = 150, WallHeight = 42, FireX = 30, FireZ = -20;
    const float Middle = (Front + Back) / 2;
    const int Courses = 5;

    // The lengths of the wall's parts.
    const float Side = Front - Back - Corner, Arc = MathF.PI * Corner / 2;
    const float Perimeter = 2 * (Side + Arc + HalfWidth - Corner);

    // It is dark in here, so that the pizza and the fires stand out.
    static readonly Color Stone = Color.Lerp(Chocolate, PanInside, 0.3f), Mortar = Stone.Darker(0.2f);
    static readonly Color Terracotta = Color.Lerp(Brick, Chocolate, 0.55f), Soot = Color.Lerp(Terracotta, Stone, 0.6f);
    static readonly Color Ember = Color.Hex(0xFF7A3C), Firelight = Color.Lerp(Ember, Yolk, 0.5f);

    public static void Build(SceneObject root)
    {
        root.Part("Floor", Materials.Clay, Slabs);
        root.Part("Bricks", Materials.Clay, Bricks);
        root.Part("Masonry", Materials.Clay, Masonry);
    }

    public static void BuildCharcoal(SceneObject root) => root.Part("Charcoal", Materials.Clay, () => Detail.Coarse(() =>
        Shape.Ball(3.4f, 2.6f, 2.8f, squareness: 3, segments: 10).Wobble(0.12f).Heap(26, 11, 5)
            .Paint(point => Color.Lerp(Ember, MeatBurnt,
                Maths.SmoothStep(0, 5, point.Y + 2 * MathF.Sin(1.1f * point.X + point.Z))))
            .Move(FireX + 5, Floor + 1, FireZ).AndMirrored()));

    /// <summary>Sets a fire from beside the charcoal onto it, before all coals, which would cut through its flames.</summary>
    public static void SetOnCharcoal(SceneObject fire) =>
        fire.LocalPosition += new Vector3(5 * MathF.Sign(fire.LocalPosition.X), Floor + 12, 15);

    static Shape Slabs()
    {
        const float Size = 17;
        const int Columns = 8, Rows = 14;
        return Detail.Coarse(() => Shape.Many(Columns * Rows, i =>
            Shape.Box(Size - 0.5f, 2, Size - 0.5f, 0.6f)
                .Move(Size * (i % Columns - 3.5f), Floor - 1, Front - Size * (i / Columns + 0.5f))
                .Paint(point => Lit(Stone.Lighter(0.2f * Shape.Jitter(i)), point.X, point.Z))))
            .Add(Shape.Box(2 * HalfWidth, 1, Front - Back + 8).Paint(Mortar).Move(0, Floor - 1.2f, Middle));
    }

    /// <summary>What lies near a fire is warmer.</summary>
    static Color Lit(Color color, float x, float z)
    {
        float distance = new Vector2(MathF.Abs(x) - FireX - 5, z - FireZ).Length();
        return Color.Lerp(color, Firelight, 0.7f * MathF.Exp(-distance * distance / 1000));
    }

    static Shape Bricks()
    {
        const float Length = 14.5f, Height = WallHeight / Courses;
        return Detail.Coarse(() => Shape.Many(Courses, course =>
        {
            var bricks = new List<Shape>();
            for (float along = course % 2 * Length / 2; along < Perimeter; along += Length)
            {
                var (place, turn) = OnWall(along);
                float shade = Shape.Jitter((int)(7 * along) + course);
                var color = Lit(Color.Lerp(Terracotta, Soot, shade), place.X, place.Z);
                bricks.Add(Shape.Box(Length - 0.7f, Height - 0.7f, 6, 1).Paint(color).Turn(0, turn, 0)
                    .Move(place.WithY(Floor + Height * (course + 0.5f))));
            }

            return Shape.Join(bricks);
        }));
    }

    /// <summary>Along the wall from the left front corner, over the back, to the right one.</summary>
    static (Vector3 Place, float Turn) OnWall(float along)
    {
        if (along > Perimeter / 2)
        {
            var (place, turn) = OnWall(Perimeter - along);
            return (place with { X = -place.X }, -turn);
        }

        if (along < Side) return (new(HalfWidth, 0, Front - along), 90);
        along -= Side;
        if (along >= Arc) return (new(HalfWidth - Corner - (along - Arc), 0, Back), 0);
        float angle = 90 * along / Arc;
        return (new(HalfWidth - Corner + Corner * Maths.Cos(angle), 0, Back + Corner - Corner * Maths.Sin(angle)), angle - 90);
    }

    /// <summary>The cut through the thick wall.</summary>
    static Shape Masonry()
    {
        const float Thickness = 160, Top = Floor + WallHeight;
        return Shape.Box(Thickness, 3, Front - Back + 60, 1).Move(HalfWidth + Thickness / 2 - 1, Top, Middle).AndMirrored()
            .Add(Shape.Box(2 * HalfWidth, WallHeight + 4, 2).Move(0, Floor + WallHeight / 2 - 2, Back - 3))
            .Add(Shape.Box(2 * HalfWidth + 2 * Thickness, 3, 60, 1).Move(0, Top, Back - 28)).Paint(Mortar);
    }
}
