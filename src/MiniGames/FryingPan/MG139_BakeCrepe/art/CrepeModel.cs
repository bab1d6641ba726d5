namespace Kelu.MiniGames.MG139;

/// <summary>
/// The batter, which grows after the spreader, and the thin sheet that comes of it: it bakes, is flipped over, and folds.
/// </summary>
sealed class CrepeModel : Component
{
    public static readonly Vector3 PanScale = new(1.5f, 2.2f, 1.5f), DishScale = new(1.5f, 1.2f, 1.5f);

    const float Radius = 13.6f, FlipHeight = 14, FoldAngle = 174, LiftAngle = 26, MeltingFrames = 12, OffMiddle = 1.1f;

    static readonly Layer Sheet =
        new(2 * Radius, 2 * Radius, 0.42f, Color.White) { Roundness = 1, Unevenness = 0.3f, Fineness = new(0.75f) };

    /// <summary>At 0 the sheet would have its own shape.</summary>
    const float JustPoured = 0.0001f;

    static readonly Spreading Spreads = new();
    static readonly Drape Drapes = new(Radius);

    /// <summary>Right, left, far and near, as the player sees them.</summary>
    static readonly Bend[] Edges =
        [Edge(-Vector3.UnitX), Edge(Vector3.UnitX), Edge(-Vector3.UnitZ), Edge(Vector3.UnitZ)];

    Supple _batter = null!, _sheet = null!;
    SceneObject _body = null!;
    MeshRenderer[] _topFaces = [];
    MeshRenderer _underside = null!;
    Material _raw = null!, _set = null!, _baked = null!;

    /// <summary>It forms on the upper face while that sets, and is gone when the crêpe has been turned.</summary>
    MeshRenderer _lace = null!;

    Sizzle _sizzle = null!;
    bool _isLaced;

    /// <summary>What the upper face turns into; the other one is only seen when it is brown.</summary>
    Material _look = null!;

    [NotCopied]
    Material _top = null!, _under = null!;

    bool _isBurnt;
    Jelly _jelly = null!;
    float _turned;

    /// <summary>Where the spreader begins, in degrees about y.</summary>
    public float SpreadFrom { set => _batter.Object.LocalAngles = new(0, value, 0); }

    /// <summary>From 0, as it was poured, to 1, all over the pan.</summary>
    public float Spread { set => _batter[Spreads] = Math.Max(value, JustPoured); }

    /// <param name="color">Of the batter.</param>
    public static CrepeModel Build(SceneObject root, Color color)
    {
        var body = root.AddChild("Body", new(0, -1.68f, 0)).AsMover();
        var raw = CrepePicture.Raw(color.Lighter(0.25f));
        var baked = CrepePicture.Baked(color);
        var batter = Sheet.Build(body, "Batter", raw);
        var sheet = Sheet.Build(body, "Sheet", raw, baked).Hidden();
        var lace = sheet.Part("Lace", CrepePicture.Lace, static () => Shape.Surface(26, 26, static (u, v) =>
            Sheet.MiddleAt(0.99f * (1 - 2 * u), 0.99f * (1 - 2 * v)) + new Vector3(0, 0.27f, 0))
            .Map(static point => CrepePicture.UvAt(point, Radius))).WithoutShadow();
        var model = root.Add(new CrepeModel
        {
            _lace = lace.Get<MeshRenderer>()!, _sizzle = Sizzle.Around(root, Radius),
            _body = body, _jelly = body.Add<Jelly>(),
            _batter = Supple.Make(batter, Spreads), _sheet = Supple.Make(sheet, [.. Edges, Drapes]),
            _topFaces = [batter.Get<MeshRenderer>()!, sheet.Child("Top")!.Get<MeshRenderer>()!],
            _underside = sheet.Child("Underside")!.Get<MeshRenderer>()!,
            _raw = raw, _look = raw, _baked = baked,
            _set = new Material("Set batter") { Gloss = 0.3f, Color = color },
        });
        model.Spread = 0;
        return model;
    }

    /// <summary>The side in the pan browns; while that is the first one, the other sets.</summary>
    public void Bake(bool isFront)
    {
        _batter.Object.Active = false;
        _sheet.Object.Active = true;
        _look = isFront ? _set : _baked;
        _isLaced = isFront;
        _lace.Object.Active = isFront;
        Sizzles(true);

        // By now the upper face lies in the pan, where nobody sees it get its picture.
        if (!isFront) _topFaces[1].SharedMaterial = _top = _baked.Clone();
    }

    public void Burn()
    {
        _isBurnt = true;
        _look = Browning.Golden[^1];
        // Smaller spots would repeat on so wide a sheet.
        foreach (var side in (Material[])[_top, _under]) (side.MottleColor, side.MottleFrequency) = (_look.MottleColor, 0.035f);
    }

    /// <summary>Off the knife and over, from 0 to 1.</summary>
    public void Flip(float share)
    {
        Sizzles(false);
        float air = Maths.Clamp01((share - 0.36f) / 0.5f), height = Maths.Sin(180 * air);
        float angle = _turned + 180 * Maths.SmoothStep(0.1f, 0.9f, air);
        _body.LocalAngles = new(angle, 0, 0);
        _body.LocalPosition = _body.LocalPosition.WithY(-1.68f + FlipHeight * height + HalfTurnLift(angle));
        _sheet[Drapes] = -4.5f * height * Maths.Cos(angle);
        float lifted = Maths.SmoothStep(0, 0.1f, share) - Maths.SmoothStep(0.36f, 0.5f, share);
        _sheet[Edges[0]] = LiftAngle * lifted * Maths.Cos(_turned);     // for the knife
        if (share < 1) return;

        _turned += 180;
        _jelly.Slap(0.3f);
    }

    /// <summary>It comes to lie a little off its middle, so that a stack of them shows its edges.</summary>
    public void FlipAside(float share)
    {
        Flip(share);
        _body.LocalPosition = _body.LocalPosition.WithX(OffMiddle * share);
    }

    public void Fold(int edge, float share) => _sheet[Edges[edge]] = FoldAngle * Maths.SmoothStep(0.15f, 0.95f, share);

    /// <summary>Each crêpe bakes by itself, so it needs its own materials.</summary>
    protected override void OnCreated()
    {
        _top = _raw.Clone();
        foreach (var face in _topFaces) face.SharedMaterial = _top;
        _underside.SharedMaterial = _under = _baked.Clone();
        _lace.Material.Color = Color.White.WithAlpha(0);
    }

    protected override void OnUpdate()
    {
        float share = 1 - MathF.Exp(-qzSysDef.qzCOUNT_UP() / MeltingFrames);
        _top.Approach(_look, share);
        if (_isBurnt) _under.Approach(_look, share);
        if (_isLaced) _lace.Material.Color = Color.Lerp(_lace.Material.Color, _isBurnt ? _look.Color : Color.White, share);
    }

    /// <summary>The butter bubbles around it.</summary>
    void Sizzles(bool isHot) => (_sizzle.Bubbles, _sizzle.Spatter) = isHot ? (22, 5) : (0, 0);

    /// <summary>The sheet rests on its own lower side, so upside down it would lie in the pan's floor.</summary>
    static float HalfTurnLift(float angle) => Sheet.Thickness * (0.5f - 0.5f * Maths.Cos(angle));

    static Bend Edge(Vector3 outwards) => new(outwards, from: 8.6f, length: 2.4f);

    /// <summary>Pushes the batter outwards behind the spreader, in two rounds that begin towards +z and go clockwise.</summary>
    sealed class Spreading : Flexure
    {
        const float Poured = 0.42f, AfterOneRound = 0.76f, Rounds = 2.15f, Ridge = 0.16f;

        public override Vector3 Moved(Vector3 point, float amount)
        {
            float round = Maths.Repeat(Maths.Atan2(point.X, point.Z), 360) / 360, spread = Rounds * amount;
            // Where a round begins, the rim swings out from where the last one ends.
            float reach = float.Lerp(Reach(spread - 1), Reach(spread - round), Maths.SmoothStep(0, Ridge, round));
            return new(point.X * reach, point.Y * (1 + 2.4f * (1 - reach)), point.Z * reach);
        }

        static float Reach(float behind)
        {
            float first = Maths.SmoothStep(0, Ridge, behind), second = Maths.SmoothStep(0, Ridge, behind - 1);
            return float.Lerp(float.Lerp(Poured, AfterOneRound, first), 1, second);
        }
    }

    /// <summary>Hangs down on both sides of the x axis, by so much at the rim.</summary>
    sealed class Drape(float radius) : Flexure
    {
        public override Vector3 Moved(Vector3 point, float amount) =>
            point.WithY(point.Y + amount * point.Z * point.Z / (radius * radius));
    }
}
