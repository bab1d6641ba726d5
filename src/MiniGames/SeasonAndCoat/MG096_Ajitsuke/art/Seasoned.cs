using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG096;

/// <summary>What is seasoned: a raw steak before it is seared, and fries fresh from the fryer.</summary>
static class Seasoned
{
    const int FlakesInPortion = 18;

    public static SceneObject Steak()
    {
        var root = new SceneObject("Steak");
        Tools.Plate.Build(root, Sky);
        var meat = root.AddChild("Meat", new(0, 0.6f, 0)).Turned(0, 180, 0).AsMover();
        Cooking.OfMeat(meat.Part("Steak", Materials.Vegetable, () => Foods.Steak().Scale(1.35f, 1.5f, 1.3f)));
        meat.Part("Fat", Materials.Vegetable, () => Foods.Steak().Scale(1.43f, 1.25f, 1.4f).Paint(Fat));
        meat.Add<Jelly>();
        return WithPortions(root, meat, portion => Flakes(5.6f, portion).Scale(1.15f, 1, 0.72f).Move(0, 2.75f, 0));
    }

    public static SceneObject Fries()
    {
        var root = new SceneObject("Fries");
        Tools.Plate.Build(root, Sunshine);
        var heap = root.AddChild("Heap", new(0, 0.6f, 0)).AsMover();
        Cooking.Of(heap.Part("Fries", Materials.Vegetable, () => Foods.FryHeap(58, 6, 5)), 0.9f, spots: 0);
        heap.Add<Jelly>();
        return WithPortions(root, heap, portion => Flakes(6, portion)
            .Deform(point => point + Vector3.UnitY * (6 - 0.13f * point.WithY(0).LengthSquared())));
    }

    /// <summary>One comes with each right bottle, in the colour of its powder.</summary>
    static SceneObject WithPortions(SceneObject root, SceneObject food, Func<int, Shape> model)
    {
        return root.Add(new MG096_00 { Portions = [.. Enumerable.Range(0, MG096_Ajitsuke.Enough).Select(Portion)] }).Object;

        SceneObject Portion(int number) =>
            food.Part("Portion", Materials.Clay, Meshes.Of((model, number), it => it.model(it.number))).Hidden();
    }

    /// <summary>White, to be dyed.</summary>
    static Shape Flakes(float radius, int portion) => Shape.Many(FlakesInPortion, i =>
        Shape.Ball(0.42f, 0.14f, 0.24f, segments: 6)
            .Turn(30 * Shape.Jitter(i), 360 * Shape.Jitter(i, 1), 0)
            .Move(Shape.Spread(i, FlakesInPortion, radius))).Turn(0, 50 * portion, 0);
}
