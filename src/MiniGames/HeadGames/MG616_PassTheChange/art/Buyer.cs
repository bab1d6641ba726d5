namespace Kelu.MiniGames.MG616;

/// <summary>The animals that buy fruit, one after another. A long arm leads from each to the paw on the counter.</summary>
sealed class Buyer : Component
{
    const float Size = 0.72f, WalkSeconds = 0.4f, SleeveRadius = 2.1f;

    static readonly Vector3 Place = new(-8.6f, -8.6f, -8), Door = new(-56, -9, -14), Exit = new(56, -9, -14);
    static readonly Vector3 Shoulder = new(2.6f, 7, 1);

    Visitors _visitors = null!;
    LivingModel _customer = null!;
    SceneObject _sleeve = null!, _hand = null!, _wrist = null!;

    public static Buyer Build(SceneObject shop) => shop.Add(new Buyer
    {
        _visitors = Visitors.Build(shop, Size),
        _sleeve = shop.Part("Sleeve", Materials.Clay, static () =>
            Shape.Cylinder(SleeveRadius, 1, 0.02f).Turn(90, 0, 0)).WithoutShadow().AsMover(),
    });

    public void Welcome(MG616_PassTheChange_Hand hand)
    {
        _hand = hand.Object;
        _wrist = _hand.Descendant(Paw.Wrist)!;
        Greet(Place, seconds: 0);
    }

    public void CallNext()
    {
        ShowArm(true);
        _visitors.Go(_customer, Exit, WalkSeconds);
        Greet(Door, WalkSeconds);
    }

    public void Watch(Vector3 place) => _customer.LooksAt = place;

    public void Thank(bool wasQuick) =>
        _customer.Do(wasQuick ? Gesture.Cheer : Gesture.Munch, wasQuick ? Mood.Loving : Mood.Laughing, seconds: 1.2f);

    public void Protest() => _customer.Do(Gesture.Refuse, Mood.Grumpy, seconds: 1.6f);

    /// <summary>It takes long.</summary>
    public void Yawn() => _customer.Do(Gesture.Munch, Mood.Sleepy, seconds: 2.5f);

    protected override void OnLateUpdate()
    {
        if (_customer == null) return;
        Vector3 from = _customer.Object.PointToWorld(Shoulder), way = _wrist.Position - from;
        _sleeve.Position = from;
        _sleeve.Rotation = Rotations.Looking(way);
        _sleeve.LocalScale = new(1, 1, MathF.Max(way.Length(), 0.1f));
    }

    void Greet(Vector3 from, float seconds)
    {
        _customer = _visitors.Come(Place, from, seconds);
        ShowArm(false);
        var (fur, jumper) = Customers.ColorsOf(_customer);
        Paw.Dress(_hand, fur, jumper);
        _sleeve.Get<MeshRenderer>()!.SharedMaterial = Materials.Clay.Tinted(jumper);
    }

    /// <summary>The arm that reaches over the counter takes the place of the usual one.</summary>
    void ShowArm(bool on) => _customer.Object.Descendant("LeftArm")!.Active = on;
}
