using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG161;

/// <summary>What is seasoned before it is fried: a fillet of fish, and a chicken breast that has been pricked.</summary>
static class RawFoods
{
    const int FlakesInAPortion = 7;
    const float TrayFloor = 0.5f, Reach = 3.6f;

    /// <summary>The middle of what each bottle can reach, and the colours of its spice.</summary>
    static readonly (float X, Color Light, Color Dark)[] Spices =
    [
        (-9.5f, Tomato, Cherry), (-6, Lemon, Sunshine), (-1.5f, Enamel, Rose), (4.6f, Pea, DarkLeaf), (9.8f, Tangerine, Carrot),
    ];

    public static SceneObject Fish()
    {
        var fish = RawFish.Cod with { IsBedded = true };
        var fillet = Meshes.Of(fish, it => it.LowerFillet());
        return Build(fillet, FishPicture.Material, 1.66f, height: 0.9f);
    }

    public static SceneObject Chicken() => Build(Meats.Chicken.ToMesh(), Meats.Chicken.Material, 2.15f, height: 1.8f);

    static SceneObject Build(Mesh skin, Material material, float size, float height)
    {
        var root = new SceneObject("Food");
        root.Part("Leaves", Materials.Vegetable, () => Garnish.Lettuce(5.6f).Scale(1.9f, 1.3f, 1.25f)).At(0, TrayFloor, 0);
        var soft = root.AddChild("Soft", new(0, TrayFloor, 0)).AsMover().Add<Jelly>().Object;
        var food = soft.AddChild("Food", new(0, -height * skin.Bounds.Min.Y, 0)).Scaled(size, height, size);
        food.Part("Flesh", material, skin);
        return root.Add(new SeasonedFood
        {
            Portions = [.. Enumerable.Range(0, Spices.Length * SeasonedFood.PortionsOfABottle)
                .Select(i => food.Part($"Portion {i}", Materials.Clay,
                    Meshes.Of((skin, size, i), it => Portion(it.skin, it.size, it.i)))
                    .Hidden())],
            Spices = [.. Spices.Select(spice =>
                (spice.Light, new Vector3(0.7f * spice.X, height * (skin.Bounds.Max.Y - skin.Bounds.Min.Y), 0)))],
        }).Object;
    }

    static Shape Portion(Mesh skin, float size, int number)
    {
        var (x, light, dark) = Spices[number / SeasonedFood.PortionsOfABottle];
        return Shape.StrewnOver(skin, FlakesInAPortion, i => Flake(i).Paint(i % 3 == 0 ? dark : light).Scale(1.15f / size),
            (place, normal) => normal.Y > 0.5f && MathF.Abs(size * place.X - x) < Reach, first: FlakesInAPortion * number);
    }

    static Shape Flake(int i) => i % 4 == 0
        ? Shape.Box(0.3f, 0.24f, 0.3f, 0.06f)
        : Shape.Ball(0.42f, 0.12f, 0.22f, segments: 6);
}
