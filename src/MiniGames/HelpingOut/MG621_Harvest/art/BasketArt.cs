namespace Kelu.MiniGames.MG621;

/// <summary>The basket, and what can be seen of the harvest in it.</summary>
static class BasketArt
{
    const int AtFirst = 2;

    static readonly WovenBasket Basket = new() { Radius = 10.8f, Height = 10, HasHandles = true };

    static readonly Vector3[] Places =
    [
        new(-4.5f, 10, 0), new(4, 10.2f, 1), new(0, 11, -3), new(-7.5f, 9.5f, -3), new(7.5f, 9.8f, -3),
        new(-3.5f, 14, -1), new(3.6f, 14.2f, -1.5f), new(0, 16.5f, -1),
    ];

    /// <summary>Around the place that strawberries jump to. Answers the strawberries that can still be shown.</summary>
    public static SceneObject[] Build(SceneObject parent)
    {
        var basket = parent.AddChild("Tilted").At(0, -3, 0).Turned(24, 180, 0);
        var later = Fill(basket)[AtFirst..];
        foreach (var berry in later) berry.Active = false;
        return later;
    }

    /// <summary>Who watches over the basket, from where hardly anything is left to be cut.</summary>
    public static LivingModel Gardener(SceneObject field)
    {
        var rabbit = LivingModel.Build(field, "Gardener", Animals.Rabbit(Palette.Sunshine));
        rabbit.Object.At(-float.Lerp(69, 95, MiniGameStage.RoomAtSides), -77, -24).Turned(0, 180 - 20, 0).Scaled(2)
            .WithoutShadow();
        rabbit.HoldsStill = true;
        return rabbit;
    }

    /// <summary>For the game's icon.</summary>
    public static void Full(SceneObject parent) => Fill(parent);

    static SceneObject[] Fill(SceneObject parent)
    {
        Basket.Build(parent);
        return [.. Places.Select((place, i) => Berries.Lying(parent, i % 2 == 0 ? MG621_CROPS_TYPE.NORMAL : MG621_CROPS_TYPE.GOOD)
            .At(place).Turned(-20, 0, 50 * (i % 3 - 1)).Scaled(1.5f))];
    }
}
