namespace Kelu.MiniGames.MG357;

/// <summary>A handful of the heap. Its children are its looks, and the seasoning on it.</summary>
sealed class Tuft : Component
{
    /// <summary>Whole, salted, and ever finer.</summary>
    public const int Looks = 6;

    const float HopSeconds = 0.26f, HopHeight = 2.4f, HopTurn = 50;

    public Vector3 Place;

    /// <summary>The second look differs from the first only by the seasoning.</summary>
    public SceneObject[] Cuts = [];
    public SceneObject Seasoning = null!;

    float _spread = 1, _strength, _age = HopSeconds, _turn;

    /// <param name="spread">How far the heap has spread.</param>
    public void Show(int look, float spread)
    {
        for (int i = 0; i < Cuts.Length; i++) Cuts[i].Active = i == Math.Max(look - 1, 0);
        Seasoning.Active = look > 0;
        _spread = spread;
        Stand(0);
    }

    public void Hop(float strength)
    {
        if (_age < HopSeconds) return;
        (_age, _strength, _turn) = (0, strength, Object.LocalAngles.Y);
    }

    protected override void OnUpdate()
    {
        if (_age >= HopSeconds) return;

        _age = Math.Min(_age + Time.Delta, HopSeconds);
        float share = _age / HopSeconds;
        Object.LocalAngles = new(0, _turn + HopTurn * _strength * share, 0);
        Stand(4 * share * (1 - share) * HopHeight * _strength);
    }

    void Stand(float height) => Object.LocalPosition = new(Place.X * _spread, Place.Y / _spread + height, Place.Z * _spread);
}
