namespace Kelu.MiniGames.MG112;

/// <summary>What is in a mould: perhaps a first layer, and the liquid that rises above it.</summary>
sealed class Filling : Component
{
    const float Brim = 0.96f, OverflowSeconds = 1.1f;

    Liquid _liquid = null!;
    SceneObject? _base;
    Animator? _crumbs;
    float _bottom, _overflow = -1;

    /// <summary>The height of the mould's floor.</summary>
    public float Floor { get; private init; }

    /// <summary>What has landed. There is enough at <see cref="MG112_DrainPut.INGRED_OK_ANIM_FRAME"/>.</summary>
    public float Amount
    {
        set
        {
            if (field == 0 && value > 0) StirUp();
            field = value;
            const float Enough = MG112_DrainPut.INGRED_OK_ANIM_FRAME, TooMuch = MG112_DrainPut.INGRED_NG_ANIM_FRAME;
            _liquid.Fill = value <= Enough ? float.Lerp(_bottom, FillLine.Height, value / Enough)
                : float.Lerp(FillLine.Height, Brim, Maths.InverseLerp(Enough, TooMuch, value));
        }
        get;
    }

    public bool HasOverflown => _overflow >= 1;

    /// <summary>The middle of the surface, in the world.</summary>
    public Vector3 Surface => _liquid.Object.PointToWorld(new(0, _liquid.HeightAt(0, 0), 0));

    /// <param name="size">How much larger the mould is than the tool.</param>
    /// <param name="bottom">The share of the mould that its first layer takes.</param>
    public static Filling Build(Tool vessel, float size, LiquidLook look, float bottom = 0, Func<Shape>? layer = null)
    {
        var root = new SceneObject("Filling").AsMover();
        var inside = root.AddChild("Inside").Scaled(size);
        var liquid = Liquid.In(inside, vessel, 0, look);
        var first = layer == null ? null
            : inside.Part("First layer", Materials.Wet, layer).At(0, vessel.Hollow!.Floor, 0).AsMover();
        return root.Add(new Filling { _liquid = liquid, _bottom = bottom, _base = first, Floor = size * vessel.Hollow!.Floor });
    }

    /// <summary>With loose crumbs, which hop when the first of the liquid lands on them.</summary>
    public Filling WithCrumbs(Func<Shape> crumbs, float height)
    {
        var holder = Object.AddChild("MG112_23_20", new(0, height, 0)).AsMover();
        holder.Part("Crumbs", Materials.Clay, crumbs).AsMover();
        holder.Animate(Clip.Once("Hop", 0.45f).MoveY("Crumbs", 0, (0.2f, 3.4f, Ease.OutQuad), (0.45f, -0.8f)));
        _crumbs = holder.Get<Animator>();
        _crumbs!.Enabled = false;
        return this;
    }

    /// <summary>Its first layer comes later.</summary>
    public Filling WithoutBase()
    {
        _base!.Active = false;
        return this;
    }

    /// <summary>It rises from the floor.</summary>
    public void ShowBase()
    {
        _base!.Active = true;
        Tween.ScaleTo(_base.Scaled(1, 0.6f, 1), Vector3.One, 0.25f);
    }

    /// <summary>Waves run from where the stream lands.</summary>
    public void Splash(Vector3 place)
    {
        var landing = _liquid.Object.PointFromWorld(place);
        _liquid.Plop(landing.X, landing.Z);
    }

    public void Settle() => _liquid.Plop(0, 0, 2);

    /// <summary>It no longer sways, however fast its mould is carried away.</summary>
    public void Set() => _liquid.Enabled = false;

    /// <summary>It runs over the rim and down the outside.</summary>
    public void Overflow() => _overflow = MathF.Max(_overflow, 0);

    protected override void OnUpdate()
    {
        if (_overflow < 0) return;
        _overflow = MathF.Min(_overflow + Time.Delta / OverflowSeconds, 1);
        _liquid.Fill = 1;
        _liquid.Overflow = _overflow;
    }

    void StirUp() => _crumbs?.Enabled = true;
}
