using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG060;

/// <summary>
/// Steamed rice that becomes rice cake: with every blow its grains melt a little more into one smooth, sticky lump. A hand folds
/// and turns it between the blows.
/// </summary>
sealed class PoundedRice : Component
{
    const int GrainCount = 230;

    /// <summary>How long the pestle sinks in, and how far the lump leaps back up from its bottom.</summary>
    const float BlowSeconds = 0.12f, Springiness = 0.24f, Bottom = 7;

    /// <summary>How far it turns each time, in degrees, and how far from its middle the hand folds it.</summary>
    const float TurnAngle = 75, FoldDepth = 4.2f;

    static readonly DoughMix Mix = new(Flour.Lighter(0.4f), RiceCake, [],
        [new(Foods.RiceGrain().Scale(0.74f, 0.34f, 0.36f).Paint(RiceCake), GrainCount, Vector2.Zero, 0.86f, SizeWhenDone: -0.7f)])
    {
        Surface = DoughSurfaces.Silky,
        Shade = DoughMix.Plum,
    };

    static readonly DoughForm InMortar = new(Middle: 10.6f, RawRadius: 8.8f, RawRise: 2.9f, Radius: 7.9f, Rise: 4.2f)
    {
        Vessel = Tools.Mortar.Hollow,
        Swell = 0.7f,
    };

    DoughBody _body = null!;
    Jelly _jelly = null!;
    float _sinksFor, _angle;

    public static SceneObject Build()
    {
        var root = new SceneObject("Rice").AsMover();

        // One may click beside it, on the mortar's rim.
        root.Add(new CylinderCollider { Center = new(0, 12, 0), Radius = 11, Height = 5, IsTrigger = true });
        var jelly = root.AddChild("Lump", new(0, Bottom, 0)).Add<Jelly>();
        var body = DoughBody.Build(jelly.Object.AddChild("Origin", new(0, -Bottom, 0)), Mix, InMortar);
        body.Object.Get<MeshRenderer>()!.SharedMaterial = Materials.Wet;
        return root.Add(new PoundedRice { _body = body, _jelly = jelly }).Object;
    }

    /// <param name="share">How much closer this brings it to rice cake.</param>
    public void Pound(float share)
    {
        _body.Mix(share);
        _body.Press = new(Vector2.Zero, 1, Vector2.Zero);
        _sinksFor = BlowSeconds;
    }

    /// <summary>The hand folds its far edge over and turns it.</summary>
    /// <param name="share">How much of that is done.</param>
    public void Fold(float share)
    {
        if (_sinksFor > 0) return;
        float pressure = 0.85f * Maths.SmoothStep(0.15f, 0.35f, share) * (1 - Maths.SmoothStep(0.7f, 0.9f, share));
        float pulled = Maths.SmoothStep(0.25f, 0.7f, share);
        var place = new Vector2(0, float.Lerp(-FoldDepth, 0.3f * FoldDepth, pulled)).Rotated(Object.LocalAngles.Y);
        _body.Press = new(place, pressure, new Vector2(0, 0.8f * pressure).Rotated(Object.LocalAngles.Y));
        Object.LocalAngles = new(0, _angle + TurnAngle * Maths.SmoothStep(0.4f, 0.8f, share), 0);
        if (share >= 1) _angle = Object.LocalAngles.Y;
    }

    public void Rest() => (_body.Press, _angle) = (default, Object.LocalAngles.Y);

    protected override void OnUpdate()
    {
        if (_sinksFor <= 0) return;
        _sinksFor -= Time.Delta;
        if (_sinksFor > 0) return;

        _body.Press = default;
        _jelly.Slap(-Springiness);
    }
}
