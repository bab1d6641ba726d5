namespace Kelu.MiniGames.MG624;

/// <summary>One of the carts with a basket on it. What is caught rides along until the cart has left.</summary>
sealed class BasketCart : Component
{
    /// <summary>Where pineapples come to rest, measured from the basket. A fourth one takes the first one's place.</summary>
    static readonly Vector3[] Places = [new(-4, 5.6f, 1.5f), new(4, 5.6f, 1.5f), new(0, 6.4f, -2.5f)];

    readonly List<SceneObject> _load = [];

    SceneObject _basket = null!, _wheels = null!;
    task_Bofun? m_tkImpact;

    public Vector3 Place => Object.LocalPosition;

    /// <summary>Where the next one comes to rest.</summary>
    public Vector3 RestPlace => Places[_load.Count % Places.Length];

    public static BasketCart Build(SceneObject parent, Vector3 place, int number)
    {
        // The rules find the baskets by this name.
        var cart = parent.AddChild("Basket", place).AsMover();
        var (basket, wheels) = CartArt.Build(cart, number);
        return cart.Add(new BasketCart { _basket = basket, _wheels = wheels });
    }

    public void Roll(float distance)
    {
        Object.LocalPosition += new Vector3(distance, 0, 0);
        foreach (var wheel in _wheels.Children) wheel.LocalAngles -= new Vector3(0, 0, CartArt.TurnsAUnit * distance);
        if (m_tkImpact?.isEnd() != true) return;
        m_tkImpact.Release();
        m_tkImpact = null;
    }

    /// <summary>Comes back on the other side, empty.</summary>
    public void Return(Vector3 place)
    {
        Object.LocalPosition = place;
        foreach (var pineapple in _load) pineapple.Destroy();
        _load.Clear();
    }

    /// <summary>Gives the basket a springy knock, unless it still has one.</summary>
    public void Knock(Vector3 first, float seconds) => m_tkImpact ??=
        task_Bofun.Entry_Relative(_basket, _basket, first, Vector3.One, seconds, SE.SE_NONE, cnt: 0, bKill: false);

    public void Keep(SceneObject pineapple)
    {
        if (_load.Count >= Places.Length) _load[_load.Count % Places.Length].Active = false;
        pineapple.SetParent(Object, keepWorldPose: true);
        _load.Add(pineapple);
    }
}
