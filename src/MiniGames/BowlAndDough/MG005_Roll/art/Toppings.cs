namespace Kelu.MiniGames.MG005;

/// <summary>The models of what lies on a mixture.</summary>
static class Toppings
{
    static readonly Material Shred = Materials.Vegetable;

    /// <summary>The first lies in the middle, the others a little apart, each to be seen.</summary>
    public static Vector3 PlaceOf(int number) =>
        number == 0 ? Vector3.Zero : Rotations.Euler(0, 150 * number + 20, 0) * new Vector3(0, 0, 2);

    public static float DepthOf(Addition kind) => kind.Kind == Topping.Heap ? 0.35f * kind.Size : 0.05f;

    public static SceneObject Build(SceneObject parent, Addition kind) => kind.Kind switch
    {
        Topping.Heap => Heap(parent, kind),
        Topping.Pool => parent.Part("Pool", Materials.Wet, Meshes.Of((kind.Color, kind.Size), Pool)).WithoutShadow(),
        Topping.Shreds => parent.Part("Shreds", Shred, Meshes.Of((kind.Color, kind.Size), Shreds)),
        _ => parent.Part("Specks", Shred, Meshes.Of((kind.Color, kind.Size), Specks)).WithoutShadow(),
    };

    static SceneObject Heap(SceneObject parent, Addition kind)
    {
        var heap = parent.AddChild("Heap");
        PowderHeap.Build(heap, kind.Color, kind.Size);
        return heap;
    }

    static Shape Pool((Color Color, float Size) kind) => Foods.Puddle(kind.Color).Scale(kind.Size, 1, kind.Size);

    static Shape Shreds((Color Color, float Size) kind) => Shape.Many(34, i =>
    {
        float bend = 0.5f * Shape.Jitter(i, 1);
        return Shape.Sweep([new(-1, 0, 0), new(0, 0.1f, bend), new(1, 0, 0)], _ => 0.2f, steps: 4, segments: 5)
            .Paint(kind.Color.Lighter(0.3f * Shape.Jitter(i, 2))).Turn(0, 360 * Shape.Jitter(i, 3), 0)
            .Move(Shape.Spread(i, 34, kind.Size).WithY(0.15f * (i % 3)));
    });

    static Shape Specks((Color Color, float Size) kind) => Shape.Many(40, i =>
        Shape.Ball(0.12f + 0.14f * Shape.Jitter(i), 0.1f, 0.15f, segments: 6).Paint(kind.Color)
            .Move(Shape.Spread(i, 40, kind.Size) + 0.5f * new Vector3(Shape.Jitter(i, 4), 0, Shape.Jitter(i, 5))));
}
