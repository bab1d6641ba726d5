namespace Kelu.MiniGames.MG636;

/// <summary>A present on its way from the hands into a child's hand.</summary>
sealed class ThrownPresent : Component
{
    const float F_THROW_HEIGHT = 10, F_THROW_TIME = 10, Size = 0.7f;

    Vector3 _from;
    float _frames;

    public Child Receiver { get; private init; } = null!;

    public bool IsThere => _frames >= F_THROW_TIME;

    public static ThrownPresent Throw(SceneObject parent, Vector3 from, Child child)
    {
        SoundManager.playSEone(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        child.Expect();
        var thrown = PresentArt.Build(parent).Scaled(Size).Add(new ThrownPresent { _from = from, Receiver = child });
        thrown.Object.Position = from;
        return thrown;
    }

    public void Run()
    {
        _frames += qzSysDef.qzCOUNT_UP();
        float share = MathF.Min(_frames / F_THROW_TIME, 1);
        Object.Position = Vector3.Lerp(_from, Receiver.Catch, share) + new Vector3(0, F_THROW_HEIGHT * Maths.Sin(180 * share), 0);
        if (IsThere) Receiver.Take(Object);
    }
}
