namespace Kelu.Art;

/// <summary>What pictured places are furnished with.</summary>
public static class PictureProps
{
    /// <summary>A finished dish on its plate, turned by some degrees.</summary>
    public static void Dish(SceneObject place, int number, float x, float y, float z, float size = 1, float turn = 0)
    {
        var dish = Dishes.ByNumber[number];
        var plate = place.AddChild($"Dish {number}", new(x, y, z)).Scaled(size).Turned(0, turn, 0);
        dish.Ware.Build(plate, "Ware");
        dish.BuildFood(plate, "Food").At(0, dish.Ware.Floor, 0);
    }

    /// <summary>A far backdrop that changes its colour from bottom to top.</summary>
    public static void Sky(SceneObject place, float bottom, float top, params Color[] colors) => place.Part("Sky", Materials.Glow,
        Shape.Surface(1, 24, (u, v) => new((0.5f - u) * 700, float.Lerp(bottom, top, v), -240)).PaintAcross(at =>
        {
            float step = Math.Clamp(at.Y, 0, 0.999f) * (colors.Length - 1);
            return Color.Lerp(colors[(int)step], colors[(int)step + 1], step % 1);
        }).ToMesh()).WithoutShadow();

    /// <summary>An animal of the shops, in a gesture's mood.</summary>
    public static LivingModel Visitor(SceneObject place, int kind, float x, float z, float size = 1, float turn = 0, float y = 0)
    {
        var visitor = Customers.Build(place, kind % Customers.Count);
        visitor.Object.At(x, y, z).Scaled(size).Turned(0, turn, 0);
        return visitor;
    }

    /// <summary>A bird far away, with its wings spread.</summary>
    public static Shape Bird(Color color) => Shape
        .Sweep([new(-2.6f, 1, 0), new(-1, 1.5f, 0), new(0, 0, 0), new(1, 1.5f, 0), new(2.6f, 1, 0)], 0.36f)
        .Paint(color);

    /// <summary>A string of coloured lamps or flags between two places.</summary>
    public static Shape Garland(Vector3 from, Vector3 to, float sag, int count, Func<int, Shape> hanging)
    {
        Vector3 At(float share) => Vector3.Lerp(from, to, share) - new Vector3(0, sag * 4 * share * (1 - share), 0);
        return Shape.Sweep([.. Enumerable.Range(0, 13).Select(i => At(i / 12f))], 0.16f).Paint(Palette.Enamel)
            .Add(Shape.Many(count, i => hanging(i).Move(At((i + 0.5f) / count))));
    }
}
