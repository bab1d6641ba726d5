namespace Kelu.MiniGames.MG616;

/// <summary>The animals that buy fruit, one after another, each with its own paw on the counter.</summary>
sealed class Buyer : Component
{
    const float Size = 0.72f, WalkSeconds = 0.4f;

    static readonly Vector3 Place = new(-8.6f, -8.6f, -8), Door = new(-56, -9, -14), Exit = new(56, -9, -14);

    /// <summary>From who comes in to the paw.</summary>
    static readonly Vector3 BeforeIt = new(6, 11, 4);

    Visitors _visitors = null!;
    LivingModel _customer = null!;
    SceneObject _hand = null!;

    public static Buyer Build(SceneObject shop) => shop.Add(new Buyer { _visitors = Visitors.Build(shop, Size) });

    public void Welcome(MG616_PassTheChange_Hand hand) => Greet(hand.Object, Place, seconds: 0);

    /// <summary>The customer leaves with all that is in its paw, and the next one brings another paw.</summary>
    public void CallNext(MG616_PassTheChange_Hand next)
    {
        var (customer, hand) = (_customer, _hand);
        hand.SetParent(customer.Object, keepWorldPose: true);
        _visitors.Go(customer, Exit, WalkSeconds);
        After(WalkSeconds, () =>
        {
            hand.Destroy();
            ShowArm(customer, true);
        });
        Greet(next.Object, Door, WalkSeconds);
        next.Object.Position = _customer.Object.Position + BeforeIt;
    }

    public void Watch(Vector3 place) => _customer.LooksAt = place;

    public void Thank(bool wasQuick) =>
        _customer.Do(wasQuick ? Gesture.Cheer : Gesture.Munch, wasQuick ? Mood.Loving : Mood.Laughing, seconds: 1.2f);

    public void Protest() => _customer.Do(Gesture.Refuse, Mood.Grumpy, seconds: 1.6f);

    /// <summary>It takes long.</summary>
    public void Yawn() => _customer.Do(Gesture.Munch, Mood.Sleepy, seconds: 2.5f);

    void Greet(SceneObject hand, Vector3 from, float seconds)
    {
        _hand = hand;
        _customer = _visitors.Come(Place, from, seconds);
        ShowArm(_customer, false);
        var (fur, jumper) = Customers.ColorsOf(_customer);
        Paw.Dress(hand, fur, jumper);
        Sleeve.Build(hand, _customer.Object, jumper);
    }

    /// <summary>The arm that reaches over the counter takes the place of the usual one.</summary>
    static void ShowArm(LivingModel customer, bool on) => customer.Object.Descendant("LeftArm")!.Active = on;
}
