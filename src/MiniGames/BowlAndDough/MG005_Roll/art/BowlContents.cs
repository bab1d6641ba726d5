namespace Kelu.MiniGames.MG005;

/// <summary>What is in the bowl: a liquid with yolks in it and the ingredients on it, which stirring makes into one.</summary>
sealed class BowlContents : Component
{
    /// <summary>The yolks burst first.</summary>
    const float YolksGoneAt = 0.22f;
    const float SecondsToMix = 0.5f, SecondsToAppear = 0.6f;

    readonly List<(Addition Kind, Afloat Model)> _additions = [];
    readonly List<SceneObject> _yolks = [];
    Mixture _mixture = null!;
    Liquid _liquid = null!;
    Floating _floating = null!;
    float _fill, _mixed = -1;

    /// <summary>How far it is stirred, from 0 to 1. It shows a little later.</summary>
    public float Mixed { get; set; }

    /// <summary>Turns with the liquid.</summary>
    public SceneObject Turning => _liquid.Object;

    public Color Color => _liquid.Color;

    /// <param name="spoon">Pushes aside what floats.</param>
    public static BowlContents Build(SceneObject bowl, Mixture mixture, SceneObject spoon)
    {
        var root = bowl.AddChild("Contents");
        var contents = root.Add(new BowlContents
        {
            _mixture = mixture,
            _fill = mixture.Fill,
            _liquid = Liquid.In(root, Tools.Bowl, mixture.Fill, mixture.Looks),
            _floating = Floating.In(root, Tools.Bowl.Hollow!),
        });
        (contents._floating.Liquid, contents._floating.Spoon) = (contents._liquid, spoon);
        for (int i = 0; i < mixture.Yolks; i++) contents.AddYolk(i);
        foreach (var addition in mixture.AtFirst) contents.Add(addition, seconds: 0);
        return contents;
    }

    /// <summary>An ingredient has been poured in; one that was there already appears at once.</summary>
    public void Pour(int number, bool atOnce = false)
    {
        var pour = _mixture.Pours[number];
        _fill += pour.Volume;
        if (atOnce) _liquid.Fill = _fill;
        else Tween.Value(Object, _liquid.Fill, _fill, SecondsToAppear, Ease.InOutQuad, fill => _liquid.Fill = fill);
        if (pour.Volume > 0) _liquid.Plop(0, 0, 0.7f);
        if (pour.Addition is { } addition) Add(addition, atOnce ? 0 : SecondsToAppear);
    }

    protected override void OnUpdate()
    {
        // In a dry bowl all lies on the floor.
        float deepest = _liquid.HeightAt(0, 0) - Tools.Bowl.Hollow!.Floor;
        foreach (var (kind, model) in _additions)
            model.Depth = Math.Clamp(deepest, 0, Toppings.DepthOf(kind)) - RiseOf(kind, model.Object);
        if (_mixed == Mixed) return;

        _mixed = _mixed < 0 ? Mixed : Maths.MoveTowards(_mixed, Mixed, Time.Delta / SecondsToMix);
        _liquid.Stage = _mixed * (_mixture.Looks.Length - 1);
        foreach (var yolk in _yolks) Shrink(yolk, 1 - _mixed / YolksGoneAt);
        foreach (var (kind, model) in _additions) Shrink(model.Object, Math.Max(1 - _mixed / kind.GoneAt, kind.Left));
    }

    /// <summary>What lies spread out rests on the slopes of the whirl all around, which would cut off a part of it.</summary>
    float RiseOf(Addition kind, SceneObject model)
    {
        if (kind.Kind == Topping.Heap) return 0;
        float distance = model.LocalPosition.WithY(0).Length();
        return Math.Max(_liquid.HeightAt(distance + kind.Size * model.LocalScale.X, 0) - _liquid.HeightAt(distance, 0), 0);
    }

    static void Shrink(SceneObject model, float size)
    {
        model.Active = size > 0.02f;
        model.Scaled(Math.Max(size, 0.02f));
    }

    void AddYolk(int number)
    {
        var yolk = new SceneObject("Yolk").At(Shape.Spread(number, Math.Max(_mixture.Yolks, 2), 3.4f));
        Eggs.Yolk(yolk);
        _yolks.Add(yolk);
        _floating.Add(yolk, radius: 1.9f, rise: -0.5f);
    }

    void Add(Addition kind, float seconds)
    {
        // The outer model is shrunk by stirring, the inner one grows as it is poured.
        var model = new SceneObject($"{kind.Kind}");
        var inner = Toppings.Build(model, kind);
        Afloat.On(_liquid, model.At(Toppings.PlaceOf(_additions.Count)));
        var afloat = model.Get<Afloat>()!;
        afloat.IsLevel = true;
        _additions.Add((kind, afloat));
        if (seconds > 0) Tween.ScaleTo(inner.Scaled(0), Vector3.One, seconds, Ease.OutBack);
    }
}
