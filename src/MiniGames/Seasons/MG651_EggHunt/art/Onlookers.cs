namespace Kelu.MiniGames.MG651;

/// <summary>A rabbit, whose basket fills with the eggs that are found, and a chick that would like to see one hatch.</summary>
sealed class Onlookers : Component
{
    const float RabbitSize = 0.26f, ChickSize = 0.27f, BasketSize = 0.27f, EggSize = 0.66f;
    const float ReactSeconds = 0.8f, DropSeconds = 0.16f;
    const float Nearness = 0.5f, KnollTop = 49.7f, KnollZ = 53;

    /// <summary>Where eggs lie, measured from the basket: first on its floor, then on each other.</summary>
    static readonly Vector3[] Places =
    [
        new(-0.7f, 0.6f, 0), new(0.1f, 0.6f, 0.6f), new(0.75f, 0.6f, -0.1f), new(0, 0.6f, -0.7f),
        new(-0.7f, 1.3f, 0.4f), new(0.7f, 1.3f, 0.4f), new(0, 1.4f, -0.4f), new(0, 2.1f, 0.2f),
    ];

    readonly SceneObject[] _eggs = new SceneObject[Places.Length];

    LivingModel _rabbit = null!, _chick = null!;
    SceneObject _basket = null!;
    int _received;

    /// <summary>The place in the world where eggs fall into the basket.</summary>
    public Vector3 Basket => _basket.PointToWorld(new(0, 2.5f, 0));

    public static Onlookers Build(SceneObject parent) => Detail.ShownAt(Nearness, () =>
    {
        var place = parent.AddChild("Onlookers");
        float x = float.Lerp(9.2f, 12, MiniGameStage.RoomAtSides);
        place.Part("Knolls", Materials.Clay, Meshes.Of(x, HillArt.Knolls)).At(0, KnollTop, KnollZ).WithoutShadow();
        var rabbit = Customers.Build(place, 0);
        rabbit.Object.At(-x, KnollTop, KnollZ).Scaled(RabbitSize).WithoutShadow();
        var chick = LittleBirds.Build(place, BirdLook.Chick);
        chick.Object.At(x, KnollTop, KnollZ).Scaled(ChickSize).WithoutShadow();
        rabbit.HoldsStill = chick.HoldsStill = true;
        var basket = place.AddChild("Basket", new(-x + 0.2f, KnollTop - 2, KnollZ + 4.3f));
        new WovenBasket { Radius = 7, Height = 6, Rim = Palette.Rose }.Build(basket).Scaled(BasketSize).WithoutShadow();
        return place.Add(new Onlookers { _rabbit = rabbit, _chick = chick, _basket = basket });
    });

    /// <summary>An egg has got to the basket.</summary>
    public void Receive(MG651_EGG_TYPE color)
    {
        int place = _received++ % Places.Length;
        var egg = _eggs[place] ??= _basket.Part("Egg", EggArt.MaterialOf(color), EggArt.Shell).Scaled(EggSize).WithoutShadow();
        egg.Get<MeshRenderer>()!.SharedMaterial = EggArt.MaterialOf(color);
        egg.At(Places[place] + Vector3.UnitY).Turned(12 * Places[place].Z, 0, -14 * Places[place].X);
        Tween.MoveToLocal(egg, Places[place], DropSeconds, Ease.InQuad);
        if (color == MG651_EGG_TYPE.GOLD || _received % 5 == 0) Cheer();
    }

    /// <summary>An egg has been found there.</summary>
    public void Watch(Vector3 place) => _rabbit.LooksAt = _chick.LooksAt = place;

    /// <summary>An egg has rolled away.</summary>
    public void Regret()
    {
        _rabbit.Do(Gesture.Startle, Mood.Surprised, ReactSeconds);
        _chick.Do(Gesture.Startle, Mood.Surprised, ReactSeconds);
    }

    void Cheer()
    {
        _rabbit.Do(Gesture.Cheer, Mood.Laughing, ReactSeconds);
        _chick.Do(Gesture.Cheer, Mood.Laughing, ReactSeconds);
    }
}
