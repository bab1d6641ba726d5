namespace Kelu.MiniGames.MG018;

/// <summary>The life of the pat: it flops into the pan, leans into its way, and spits the more the faster it slides.</summary>
sealed class ButterPat : Component
{
    const float Width = 5.4f, Height = 2.5f, Depth = 4, PatRadius = 3.1f, PuddleRadius = 3.9f;
    const float MostLean = 16, LeanAtSpeed = 0.45f, Softness = 9;

    MG018_Butter _game = null!;
    SceneObject _pat = null!, _puddle = null!;
    Jelly _jelly = null!;
    Sizzle _sizzle = null!;
    Vector3 _place, _speed;
    bool _hasLanded;

    public static SceneObject Build(MG018_Butter game)
    {
        var root = new SceneObject("Butter").AsMover();

        // As large as the whole pat for as long as there is some, so that the last of it can still be caught.
        root.Add(new BoxCollider { Center = new(0, 1.2f, 0), Size = new(6.4f, 3, 5.6f), IsTrigger = true });
        var model = root.AddChild(MG018_Butter.ModelName);
        var puddle = model
            .Part("Puddle", Materials.Wet, () => Foods.Puddle(MeltedButter.Color).Scale(PuddleRadius, 2.2f, 3.3f))
            .WithoutShadow().Scaled(0);
        var pat = model.AddChild("Pat").Turned(0, 20, 0);
        pat.Part("Butter", Materials.Wet, Pat);
        return root.Add(new ButterPat
        {
            _game = game, _pat = pat, _puddle = puddle, _jelly = pat.Add<Jelly>(), _sizzle = Sizzle.Around(root, radius: 2.4f),
        }).Object;
    }

    protected override void OnLateUpdate()
    {
        if (!_game.IsInPan || Time.Delta == 0) return;

        var place = Object.LocalPosition;
        if (!_hasLanded) Land(place);
        _speed = Vector3.Lerp(_speed, (place - _place) / Time.Delta, Math.Min(Softness * Time.Delta, 1));
        _place = place;
        var lean = Vector3.Clamp(LeanAtSpeed * _speed, new(-MostLean), new(MostLean));
        _pat.LocalAngles = new(-lean.Z, 20, lean.X);

        float size = _pat.Parent!.LocalScale.X;
        (_pat.LocalPosition, _puddle.LocalPosition) = (Inwards(PatRadius), Inwards(PuddleRadius));
        _sizzle.Object.LocalPosition = size * _puddle.LocalPosition;

        float liveliness = size * (1 + 0.05f * _speed.Length());
        _sizzle.Spatter = 7 * liveliness;
        _sizzle.Steam = 0.8f * liveliness;

        // What would go through the wall of the pan stays before it.
        Vector3 Inwards(float radius)
        {
            float beyond = place.Length() + radius * size - MeltedButter.Radius;
            return beyond > 0 ? -beyond / size * place.Normalized : Vector3.Zero;
        }
    }

    static Shape Pat() => Shape.Box(Width, Height, Depth, 0.75f).Move(0, Height / 2, 0)
        .Deform(point =>
        {
            float slump = 1 + 0.14f * MathF.Pow(1 - point.Y / Height, 2);
            return new(point.X * slump, point.Y, point.Z * slump);
        })
        .Paint(point => Color.Lerp(MeltedButter.Color, Palette.Butter, Maths.SmoothStep(-0.2f, 0.7f, point.Y)));

    void Land(Vector3 place)
    {
        (_hasLanded, _place) = (true, place);
        _jelly.Slap(0.5f);
        Tween.ScaleTo(_puddle, Vector3.One, 0.5f, Ease.OutQuad);
        _sizzle.Splash();
    }
}
