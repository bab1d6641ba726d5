namespace Kelu.MiniGames.MG024;

/// <summary>
/// The model of a mixture: a liquid, which thickens and changes colour from look to look, and with enough flour turns into
/// dough. What lies in the bowl at the beginning goes under as soon as it is mixed.
/// </summary>
sealed class MixtureModel : Component
{
    /// <summary>What is poured in is gone after so long.</summary>
    const float MixingSeconds = 1.3f, FallSeconds = 0.34f;

    const float PouredAt = -4.2f, PouredSize = 0.85f, FoodDepth = 2.6f;

    public Liquid Liquid = null!;
    public SceneObject? Raw;
    public DoughBody? Dough;

    /// <summary>The look with which the liquid has become dough.</summary>
    public int DoughFrom;

    public float FirstFill, LastFill;
    public ParticleEmitter Drops = null!;

    SceneObject? _poured;
    float _pouredAge, _kneaded;

    /// <summary>How much of all has been poured in. Dough becomes smooth by that.</summary>
    public float Poured { get; set; }

    /// <summary>From 0, what is in the bowl at the beginning, to the last look.</summary>
    public float Look
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Show();
        }
    }

    public void Turn(float degrees) => Liquid.Object.LocalAngles += new Vector3(0, degrees, 0);

    public void Receive(SceneObject? food)
    {
        _pouredAge = -FallSeconds;
        Liquid.Plop(PouredAt, 0);
        if (food is null) return;

        _poured?.Destroy();
        _poured = food.Copy(Liquid.Object);
        _poured.LocalPosition = Liquid.Object.PointFromWorld(Object.PointToWorld(new(PouredAt, 0, 0)));
        ShowPoured();
    }

    public void Spatter()
    {
        Drops.Color = Liquid.Color;
        Drops.Play();
        Liquid.Plop(PouredAt, 0, 2);
    }

    protected override void OnStarted() => Show();

    protected override void OnUpdate()
    {
        Knead();
        if (_poured == null) return;
        _pouredAge += Time.Delta;
        if (_pouredAge >= MixingSeconds) _poured.Destroy();
        else ShowPoured();
    }

    /// <summary>It spreads, and sinks in.</summary>
    void ShowPoured()
    {
        float share = Maths.InverseLerp(0.35f, 1, _pouredAge / MixingSeconds), arriving = Maths.SmoothStep(0, 0.25f, _pouredAge);
        float width = PouredSize * arriving * (1 + 0.5f * share), height = PouredSize * arriving * (1 - share);
        float level = Dough is { } dough && dough.Object.Active ? dough.PointAt(new(0.5f, 0)).Y : Liquid.HeightAt(PouredAt, 0);
        _poured!.LocalPosition = _poured.LocalPosition.WithY(level - FoodDepth * height - 0.5f * share);
        _poured.LocalScale = new(width, height, width);
    }

    void Knead()
    {
        if (Dough == null || _kneaded == Poured) return;
        _kneaded = Maths.MoveTowards(_kneaded, Poured, 0.3f * Time.Delta);
        Show();
    }

    void Show()
    {
        int last = Liquid.Looks.Count - 1;
        Liquid.Stage = Look;
        float dough = Dough == null ? 0 : Maths.Clamp01(Look - DoughFrom + 1);
        Liquid.Fill = dough >= 1 ? 0 : float.Lerp(FirstFill, LastFill, Look / last);
        if (Raw != null)
        {
            float left = 1 - Maths.Clamp01(Look);
            Raw.Active = left > 0;
            Raw.LocalScale = new(left);
        }

        if (Dough == null) return;
        Dough.Object.Active = dough > 0;
        Dough.Object.LocalScale = new(float.Lerp(0.7f, 1, Ease.OutBack.At(dough)));
        Dough.Mixed = DoughFrom > 0 ? Math.Max(Look - DoughFrom, 0) / Math.Max(last - DoughFrom, 1) : _kneaded;
    }
}
