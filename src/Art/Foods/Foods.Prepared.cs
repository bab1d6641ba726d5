using static Kelu.Art.Palette;

namespace Kelu.Art;

// What is formed, cooked or poured. All of it rests on y = 0. Meat is modelled in white: see Meat.
public static partial class Foods
{
    static readonly Color RipeCherry = Color.Hex(0xE5304F);

    /// <summary>A model of one of the white meat shapes; set its <see cref="Cooking.Doneness"/> at any time.</summary>
    public static Cooking Meat(SceneObject? parent, Func<Shape> shape, float doneness = Cooking.Raw) =>
        Cooking.OfMeat(new SceneObject("meat", parent).Showing(Meshes.Of(shape), Materials.RawMeat), doneness);

    /// <summary>A model of a whole food at rest: long ones lie along x, round ones stand.</summary>
    public static SceneObject Whole(SceneObject? parent, Food food) => new SceneObject(food.Name, parent).Showing(
        Meshes.Of(food, it => it.IsLong
            ? it.Whole().Turn(0, 0, -90).Move(0, it.Radius, 0)
            : it.Whole().Move(0, it.Length / 2, 0)),
        food.Material);

    /// <summary>Around the origin, dimpled where its stalk was; that is upwards unless told otherwise.</summary>
    public static Shape WholeCherry(Vector3? stalk = null)
    {
        return Shape.Ball(1.18f, 1.12f, 1.15f, segments: 24)
            .Paint(point => Color.Lerp(
                Color.Lerp(RipeCherry.Darker(0.35f), RipeCherry, Maths.SmoothStep(-1.1f, 0.3f, point.Y)), RipeCherry.Darker(0.9f),
                Dimple(point, 0.92f)))
            .Deform(point => point * (1 - 0.26f * Dimple(point, 0.82f)));

        float Dimple(Vector3 point, float from) =>
            Maths.SmoothStep(from, 1, Vector3.Dot(point, stalk ?? Vector3.UnitY) / 1.13f);
    }

    /// <summary>With a hole from top to bottom.</summary>
    public static Shape StonedCherry() => Shape.Ball(1.18f, 1.08f, 1.18f, segments: 32)
        .Deform(point => point with { Y = point.Y * (1 - Hole(point)) })
        .Paint(point => Color.Lerp(RipeCherry, RipeCherry.Darker(0.8f), Hole(point)));

    static float Hole(Vector3 point) => 0.75f * Maths.SmoothStep(0.46f, 0.2f, point.WithY(0).Length());

    /// <summary>Radius 4.4, height 2.2.</summary>
    public static Shape Patty() => Shape.Lathe((0, 0), (4.3f, 0, 1), (4.5f, 2.1f, 1.2f), (2, 2.25f), (0, 2.15f)).Wobble(0.03f);

    public static Shape Meatball() => Shape.Ball(1.6f).Wobble(0.05f).Move(0, 1.5f, 0);

    public static Shape Steak() => Shape.Extrude(
            Outline.Polar(44, angle => 4.6f + 1.1f * MathF.Cos(2 * angle) + 0.5f * MathF.Sin(3 * angle)), 1.8f)
        .Move(0, 0.9f, 0);

    public static Shape MeatChunk() => Shape.Ball(1.6f, 1.2f, 1.4f, squareness: 4, segments: 12).Wobble(0.07f).Move(0, 1.2f, 0);

    /// <summary>A mound of curly strands, about 5 in radius and 3 high.</summary>
    public static Shape Mince() => Shape.Ball(4.2f, 2.2f, 4.2f, segments: 12).Paint(Color.White.Darker(0.3f)).Move(0, 0.3f, 0)
        .Deform(point => point.WithY(MathF.Max(point.Y, 0)))
        .Add(MinceStrand().Heap(30, 4.3f, 2.8f, tumble: 20).Move(0, 0.5f, 0));

    public static Shape MinceStrand() =>
        Shape.Sweep([new(-1.3f, -0.2f, 0.4f), new(-0.4f, 0.2f, -0.4f), new(0.5f, 0.2f, 0.4f), new(1.3f, -0.2f, -0.3f)],
            _ => 0.5f, 1, 4, 5);

    /// <summary>With its ribbed skin below, around the origin. Boiling turns its flesh deep orange, and its edges soft.</summary>
    public static Shape PumpkinChunk(bool isBoiled)
    {
        var (skin, rim) = (PumpkinGreen, Color.Hex(0xE9DF7E));
        var (flesh, heart) = isBoiled ? (Color.Hex(0xFFAE3C), Color.Hex(0xFF8E22)) : (Butter, Yolk);
        return Shape.Ball(2.3f, 1.6f, 1.9f, squareness: isBoiled ? 3.2f : 7, segments: 24)
            .Paint(point => point.Y < -1 ? skin.Darker(0.35f * MathF.Abs(Maths.Sin(110 * point.X)))
                : point.Y < -0.72f ? rim
                : Color.Lerp(flesh, heart, Maths.SmoothStep(0.3f, 1.5f, point.Y + 0.25f * MathF.Sin(4 * point.X))))
            .Deform(point => point + 0.06f * point.X * point.X * Vector3.UnitY);
    }

    /// <summary>In white, for <see cref="Materials.Dough"/>.</summary>
    public static Shape DoughBall() => Shape.Ball(6.4f, 3.8f, 6.4f, squareness: 2.3f).Wobble(0.035f, 2).Move(0, 3.7f, 0);

    /// <summary>In white, for <see cref="Materials.Dough"/>.</summary>
    public static Shape RolledDough() => Shape.Cylinder(8, 0.8f, 0.39f).Wobble(0.025f, 5);

    /// <summary>Upright around the origin.</summary>
    public static Shape Egg(Color shell) =>
        Shape.Ball(2, 2.6f, 2).Deform(point => point * new Vector3(1 - 0.055f * point.Y, 1, 1 - 0.055f * point.Y)).Paint(shell);

    public static Shape FriedEgg() => Shape.Cylinder(4.4f, 0.45f, 0.22f).Wobble(0.08f, 1).Paint(Enamel)
        .Add(Shape.Lathe((1.8f, 0.4f, 0, Yolk), (1.6f, 1.6f, 1.4f), (0, 1.65f)).Move(0.4f, 0, 0.3f));

    public static Shape ButterPat() => Shape.Box(3.2f, 1.6f, 2.4f).Paint(Butter).Move(0, 0.8f, 0);

    public static Shape Rice() => Shape.Lathe((4, 0), (3, 2.8f, 2.4f), (0, 3))
        .Add(Shape.Ball(0.62f, 0.3f, 0.3f, segments: 6).Heap(60, 3.8f, 3.2f).Move(0, 0.4f, 0)).Paint(Enamel);

    public static Shape Fillet() => Shape.Many(6, i => Shape.Box(i % 2 == 0 ? 2.2f : 2.1f, 1.7f, 4.6f - 0.1f * i * i, 0.6f)
        .Paint(point => point.X > 0.9f ? Fat : Salmon).Turn(0, 12, 0).Move(1.6f * i - 4, 0.85f, 0));

    /// <summary>A flat pool of radius 1 with a wavy, paler edge; scale it on x and z.</summary>
    public static Shape Puddle(Color color) =>
        Shape.Lathe(40, (1, 0, 0, color.Lighter(0.6f)), (0.975f, 0.08f), (0.94f, 0.1f, 0, color), (0, 0.1f)).Deform(point =>
        {
            var angle = MathF.Atan2(point.Z, point.X);
            var reach = 0.95f + 0.035f * MathF.Sin(4 * angle) + 0.015f * MathF.Sin(7 * angle);
            return point * new Vector3(reach, 1, reach);
        });

    /// <summary>A golden film of oil with glints and stray drops. Its one child can shrink as it is soaked up.</summary>
    public static SceneObject OilFilm(SceneObject? parent, float radius)
    {
        var film = new SceneObject("oil", parent);
        var pool = film.Part("Pool", Materials.Oil, Meshes.Of(radius, OilPool)).WithoutShadow();

        // It lies below all else that can be seen through.
        pool.Get<MeshRenderer>()!.SortingOrder = -1;
        return film;
    }

    static Shape OilPool(float radius) => Puddle(Color.Lerp(Sunshine, Yolk, 0.35f)).Scale(0.9f * radius, 1, 0.9f * radius)
        .Add(Shape.Many(9, i => Shape.Ball(0.2f + 0.25f * Shape.Jitter(i), 0.1f, 0.3f, segments: 8).Paint(Sunshine)
            .Move(0, 0, 0.96f * radius).Turn(0, 137 * i, 0)))
        .Add(Glint(0.68f * radius, -28, 34).Add(Glint(0.68f * radius, -46, 7)).Add(Glint(0.7f * radius, 150, 22)));

    static Shape Glint(float radius, float fromDegrees, float degrees) => Shape.Sweep(
        [.. Enumerable.Range(0, 3)
            .Select(i => Rotations.Euler(0, fromDegrees + degrees * i / 2, 0) * new Vector3(0, 0.14f, radius))],
        _ => 0.17f, flatness: 0.3f, steps: 4, segments: 4).Paint(Color.White);

    /// <summary>Carrot, peas and potato to float on a <see cref="Liquid"/> of radius 8 or more.</summary>
    public static Shape SoupVegetables() => Shape.Many(13, i => (i % 3) switch
    {
        0 => Shape.Ball(0.75f).Paint(Pea).Move(Shape.Spread(i, 13, 7)),
        1 => Carrot.Slice().Scale(0.75f).Turn(10, i * 50, 0).Move(Shape.Spread(i, 13, 7)),
        _ => PeeledPotato.Dice(2.2f).Turn(12, i * 70, 0).Move(Shape.Spread(i, 13, 7)),
    });
}
