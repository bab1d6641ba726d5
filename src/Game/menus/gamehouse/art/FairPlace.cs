namespace Kelu.Game;

/// <summary>
/// Keeps something at its place in the funfair, which is as wide as the window and has smaller attractions in a narrow one.
/// </summary>
sealed class FairPlace : Component
{
    const float Narrowest = 0.75f, Widest = 1.2f;

    Vector3 _place;
    float _size, _width;
    bool _isGround;

    /// <summary>1 in a window of 16:9.</summary>
    static float Width => Math.Clamp(Screen.Width / qzSysDef.SCREEN_WIDTH_16_9, Narrowest, Widest);

    public static SceneObject At(SceneObject thing, Vector3 place, float size = 1)
    {
        thing.Add(new FairPlace { _place = place, _size = size }).Arrange();
        return thing;
    }

    /// <summary>The ground is stretched, so that what is painted on it stays under the things that stand there.</summary>
    public static void Stretch(SceneObject ground) => ground.Add(new FairPlace { _isGround = true }).Arrange();

    protected override void OnUpdate()
    {
        if (_width != Width) Arrange();
    }

    void Arrange()
    {
        _width = Width;
        if (_isGround) Object.LocalScale = new(_width, 1, 1);
        else Object.At(_place with { X = _width * _place.X }).Scaled(_size * Math.Min(_width, 1));
    }
}
