using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG039;

/// <summary>The slicer that lies across a bowl, and what is sliced on it.</summary>
static class SlicerArt
{
    /// <summary>The upper side of the slicer, from where slices fly.</summary>
    const float Top = 7.6f;
    const float Width = 12.6f, Length = 11;

    /// <summary>How far to each side slices slide over the table.</summary>
    const float Edge = 42;

    static readonly Vector3 Place = new(0, 0, 16);

    public static SceneObject Build()
    {
        var root = new SceneObject("MG039_PizzaFloor").At(Place);
        root.Part("Slicer", Materials.Enamel, Plank).At(0, Top, 0);
        var input = root.AddChild("Strokes", new(0, Top, 0.8f));
        input.Add(new BoxCollider { Center = new(0, 0.5f, 0), Size = new(Width + 3, 1, Length + 3), IsTrigger = true });
        var foods = root.AddChild("Foods", new(0, Top, PushedFood.Start)).AsMover();
        foods.Add(new PushedFood { Area = input });
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            root.AddChild(scr039_Food.End, new(side * Edge, 20, -Place.Z)).Add(new BoxCollider { Size = new(2, 60, 80) });
        return root.Add(new scr039_Floor
        {
            LOCATER_INPUT = input,
            LOCATER_BOWL = root.AddChild("Bowl"),
            LOCATER_FOODS = foods,
            RES_FOOD = ByVariant(() => Slice("Cheese", Preparations.CheeseSlice), () => Slice("Lemon", LemonSlice)),
            RES_FOODS = ByVariant(
                () => new SceneObject("Cheese").Showing(Meshes.Of(() => PieceOfCheese()), Materials.Vegetable),
                () => new SceneObject("Lemon").Showing(Meshes.Of(() => HalfLemon()), Materials.Wet)),
        }).Object;
    }

    /// <summary>The challenge is played with the cheese as well.</summary>
    static SceneObject[] ByVariant(Func<SceneObject> cheese, Func<SceneObject> lemon)
    {
        var first = SceneObject.Template(cheese);
        return [first, first, SceneObject.Template(lemon)];
    }

    /// <summary>With a slanting blade, rails on both sides and a handle towards the player.</summary>
    static Shape Plank() => Shape.Extrude(Outline.Rectangle(Width, Length, 1), 0.7f).Paint(Sky).Move(0, -0.7f, 0)
        .Add(Shape.Capsule(new(Width / 2, 0, Length / 2 - 0.6f), new(Width / 2, 0, 0.6f - Length / 2), 0.55f).AndMirrored()
            .Paint(Sky.Darker(0.12f)))
        .Add(Shape.Box(Width - 1.6f, 0.35f, 1.7f, 0.15f).Paint(Steel)
            .Turn(-6, 0, 0).Move(0, 0.05f, 0).Turn(0, 12, 0).Move(0, 0, -0.6f))
        .Add(Shape.Box(Width - 1.8f, 0.1f, 0.7f, 0.04f).Paint(PanInside).Turn(0, 12, 0).Move(0, 0.02f, 0.75f));

    static Shape PieceOfCheese() => Foods.CheeseBlock().Scale(0.9f, 0.75f, 0.62f);

    /// <summary>Its stalk end is up.</summary>
    static Shape HalfLemon() => (Foods.Lemon with { Crown = Stalk }).Piece(0.42f, 1)
        .Move(0, -Foods.Lemon.HeightAt(0.42f), 0).Scale(1.45f, 1.15f, 1.2f);

    static Shape Stalk() => Shape.Ball(0.5f, 0.35f, 0.5f, segments: 12).Paint(DarkLeaf)
        .Add(KitchenHerbs.Leaf(Leaf, 2.4f, 0.85f).Turn(-10, 60, 0));

    static SceneObject Slice(string name, Func<Shape> shape)
    {
        var root = new SceneObject(name).AsMover();
        root.Part("Slice", Materials.Wet, Meshes.Of(name, _ => Detail.Coarse(shape)));
        root.Add(new BoxCollider { Size = new(3, 0.4f, 3) });
        root.Add(new RigidBody { Interpolation = Interpolation.Interpolate });
        return root.Add(new scr039_Food()).Object;
    }

    static Shape LemonSlice() => Foods.Lemon.Slice(0.35f);
}
