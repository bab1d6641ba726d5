using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG305;

/// <summary>The lemon mousse cake: in its ring, on the dish with what goes on top, and as a mess.</summary>
static class Cakes
{
    public const string Rest = "Rest", Sag = "Sag", Land = "Land";

    /// <summary>How long it takes to hang out as far as it does.</summary>
    public const float SagSeconds = 0.16f;

    /// <summary>Where the cake is within the ring.</summary>
    public const string FoodPlace = "pos_food_00";

    const string Cake = "Cake", Soft = "Soft", Topping = "Topping";

    /// <summary>The cake fills the ring.</summary>
    const float Radius = 7.6f, Width = 8.8f / Radius, Height = 1.5f;

    const float Top = 3.7f * Height, Cream = 0.9f;
    const int Slices = 6;
    const float AbovePicture = 12;

    /// <summary>The foot of the cake, seen from the point that comes to lie above the dish.</summary>
    const float Foot = -1.05f;

    /// <summary>The hand comes from the right and holds the ring by its side.</summary>
    public static void HoldRing(SceneObject hand) =>
        hand.GetInTree<PlayerHand>()!.Object.At(-10.4f, -1.4f, 1).Turned(0, -90, 20).Scaled(1.2f);

    public static SceneObject Whole()
    {
        var root = new SceneObject("Lemon mousse cake").AsMover();
        var soft = root.AddChild(Cake, new(0, Foot, 0)).AsMover().AddChild(Soft).AsMover();
        soft.Add<Jelly>();
        soft.Part("Layers", Materials.Wet, () => Layers(Round(Radius), LemonMousse)).Scaled(Width, Height, Width);
        BuildTopping(soft.AddChild(Topping, new(0, Top, 0)).Scaled(Width).AsMover());
        root.Animate(
            Clip.Once(Rest),
            Clip.Once(Sag, 1)
                .MoveY(Cake, 0, (SagSeconds, -4, Ease.OutQuad), (0.5f, -3), (0.62f, -3.5f), (0.82f, 0, Ease.InQuad), (1, 0))
                .TurnZ(Cake, 0, (0.2f, 5), (0.35f, -5), (0.5f, 4), (0.65f, -3), (0.82f, 0))
                .Squash(Cake, 1, (SagSeconds, 1.06f), (0.3f, 0.96f), (0.5f, 1.05f), (0.82f, 0.9f), (0.92f, 1.04f), (1, 1)),
            Clip.Once(Land, 65 / 60f)
                .Squash(Cake, (0, 1.12f), (0.08f, 0.7f, Ease.OutQuad), (0.22f, 1.17f), (0.36f, 0.88f), (0.5f, 1.07f),
                    (0.64f, 0.96f), (0.8f, 1.02f), (1, 1)));
        return root;
    }

    public static void Decorate(SceneObject cake) => ToppingOf(cake).Active = true;

    public static void Undecorate(SceneObject cake) => ToppingOf(cake).Active = false;

    /// <summary>Falls onto the dish whenever it is shown.</summary>
    public static SceneObject Mess()
    {
        var root = new SceneObject("Mess").AsMover();
        root.Part("Splat", Materials.Wet, () => Pool(Lemon.Lighter(0.5f), 8.2f).Scale(1, 2, 1)
            .Add(Blob(Lemon.Lighter(0.5f), 3.6f, 2.4f, 3).Wobble(0.12f).At(1.2f, 0.4f))
            .Add(Blob(Lemon.Lighter(0.55f), 2.2f, 1.5f, 2).Wobble(0.12f).At(-3.4f, 2)))
            .At(0, Foot, 0).AsMover();
        root.Part("Crumbs", Materials.Clay, () => Shape.Many(7, i => Block(Crust, 2.2f, 0.9f, 1.6f).Turn(20 * i, 70 * i, 25)
            .Move(0, 1.2f + 0.5f * (i % 3), 2 + 0.8f * i).Turn(0, 137 * i, 0)))
            .At(0, Foot, 0).AsMover();
        root.Animate(Clip.Once("Fall", 0.9f)
            .MoveY("Splat", 30, (0.25f, 0, Ease.InQuad), (0.9f, 0))
            .Squash("Splat", 1.6f, (0.25f, 1.5f), (0.33f, 0.5f), (0.46f, 1.2f), (0.6f, 0.9f), (0.75f, 1))
            .MoveY("Crumbs", 42, (0.42f, 0, Ease.InQuad), (0.52f, 1.6f, Ease.OutQuad), (0.62f, 0, Ease.InQuad), (0.9f, 0)));
        return root;
    }

    static SceneObject ToppingOf(SceneObject cake) => cake.Child($"{Cake}/{Soft}/{Topping}")!;

    /// <summary>Cream spreads, slices of lemon drop onto it, and a swirl comes last.</summary>
    static void BuildTopping(SceneObject topping)
    {
        topping.Part("Cream", Materials.Wet, CreamWithDrips).AsMover();
        topping.Part("Swirl", Materials.Wet, () => Swirl(Garnish.Cream).Scale(1.5f).Add(Sprig().Move(0, 2.6f, 0)))
            .At(0, Cream, 0).AsMover();
        var drop = Clip.Once("Drop", 1)
            .Stretch("Cream", new Vector3(0.1f, 1, 0.1f), (0.22f, Vector3.One, Ease.OutBack))
            .Show("Swirl", false, (0.62f, true))
            .MoveY("Swirl", AbovePicture, (0.62f, AbovePicture), (0.8f, 0, Ease.InQuad))
            .Squash("Swirl", 1, (0.8f, 1), (0.86f, 0.6f), (0.94f, 1.1f), (1, 1));
        for (int i = 0; i < Slices; i++)
        {
            string name = $"Slice {i}";
            float start = 0.15f + 0.07f * i;
            var place = topping.AddChild($"Place {i}", new(0, Cream, 0)).Turned(0, 360f / Slices * i, 0);
            place.Part(name, Materials.Wet, LeaningLemon).At(0, 0.2f, 5.6f).AsMover();
            drop.Show(name, false, (start, true))
                .MoveY(name, AbovePicture, (start, AbovePicture), (start + 0.2f, 0, Ease.InQuad));
        }

        topping.Animate(drop);
        topping.Active = false;
    }

    /// <summary>It runs over the edge here and there.</summary>
    static Shape CreamWithDrips() => Disc(Garnish.Cream, Radius + 0.1f, Cream).Add(Shape.Many(13, static i =>
        Shape.Capsule(new(0, 0.3f, 0), new(0, 0.1f - 2.1f * Shape.Jitter(i, 3), 0), 0.62f, 0.75f).Scale(1, 1, 0.5f)
            .Move(0, 0, Radius + 0.08f).Turn(0, 27.7f * i + 9 * Shape.Jitter(i), 0)).Paint(Garnish.Cream));
}
