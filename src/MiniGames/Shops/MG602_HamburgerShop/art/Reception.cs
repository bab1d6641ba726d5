namespace Kelu.MiniGames.MG602;

/// <summary>The hungry animals on the other side of the counter, who come one after another.</summary>
sealed class Reception : Component
{
    const float Size = 0.9f, WalkSeconds = 0.55f;

    static readonly Vector3 Place = new(-1.5f, Shop.FloorY + 1.8f, -20.5f);
    static readonly Vector3 Door = new(-56, Shop.FloorY, -30), Exit = new(56, Shop.FloorY, -30);

    static readonly Vector3 Lap = new(0, 11.5f, 8);

    Visitors _visitors = null!;
    LivingModel _customer = null!;

    public static Reception Build(SceneObject shop) => shop.Add(new Reception { _visitors = Visitors.Build(shop, Size) });

    public void Welcome() => _customer = _visitors.Come(Place, Place, seconds: 0);

    /// <summary>Where the customer takes hold of a tray.</summary>
    public Vector3 Paws => _customer.Object.PointToWorld(Lap);

    /// <summary>The customer leaves with what was served.</summary>
    public void CallNext(SceneObject tray)
    {
        tray.SetParent(_customer.Object, keepWorldPose: true);
        After(WalkSeconds, () => tray.Destroy());
        _visitors.Go(_customer, Exit, WalkSeconds);
        _customer = _visitors.Come(Place, Door, WalkSeconds);
    }

    public void Watch(Vector3 place) => _customer.LooksAt = place;

    public void Rejoice() => _customer.Do(Gesture.Cheer, Mood.Laughing, seconds: 1.5f);

    public void Complain() => _customer.Do(Gesture.Refuse, Mood.Grumpy, seconds: 2.5f);

    /// <summary>It takes too long.</summary>
    public void Yawn() => _customer.Do(Gesture.Munch, Mood.Sleepy, seconds: 3);
}
