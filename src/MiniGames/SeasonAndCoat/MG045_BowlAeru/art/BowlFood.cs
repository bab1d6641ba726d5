namespace Kelu.MiniGames.MG045;

/// <summary>What is in the bowl. Each toss makes it more of one kind.</summary>
sealed class BowlFood : Component
{
    public const float TossSeconds = 0.5f;

    const float PowderSeconds = 20 / 60f, TurnOfAToss = 75, HeapRadius = 5, DressingFill = 0.3f;

    Mixture _mixture = null!;
    TossedPieces _pieces = null!;
    Liquid? _mass, _dressing;
    FoldedDollop? _dollop;
    PowderHeap? _powder;
    SceneObject? _drops;
    int _number;

    public bool IsAtRest { get; private set; } = true;

    public static BowlFood Build(SceneObject bowl, Mixture mixture, int number)
    {
        var root = bowl.AddChild("Contents").AsMover();
        var food = root.Add(new BowlFood { _mixture = mixture, _number = number, _pieces = TossedPieces.Build(root, mixture) });
        if (mixture.Looks != null)
        {
            food._mass = Liquid.In(root, Tools.Bowl, mixture.Fill, mixture.Looks(number));
            food._dollop = FoldedDollop.Build(root);
            food._pieces.Rise(food.Surface);
        }

        if (mixture.Dressing is { } dressing) food._dressing = Liquid.In(root, Tools.Bowl, DressingFill, dressing);
        return food;
    }

    float Surface => _mass!.HeightAt(0, 0);

    /// <summary>What has been poured in lies on top until the first toss.</summary>
    public void Pour(int number)
    {
        _mass?.Plop(0, 0);
        _pieces.Pour();
        if (_mixture.Powder is not { } color) return;

        if (number == 0)
        {
            _powder = PowderHeap.Build(Object.AddChild("Heap", new(0, Surface + 0.45f, 0)), color, HeapRadius, amount: 0.01f,
                specks: Palette.Grain);
            Tween.Value(Object, 0.05f, 0.7f, PowderSeconds, Ease.OutQuad, amount => _powder.Amount = amount);
        }
        else
        {
            _drops = Object.AddChild("Drops", new(0, Surface + 0.62f * HeapRadius, 0)).AsMover();
            _drops.Part("Color", Materials.Wet, Meshes.Of(_number, bowl => Shape.Many(5, i =>
                Shape.Ball(1.15f - 0.1f * i, 0.34f, 1.05f, segments: 14)
                    .Move(Shape.Spread(i, 5, 2.2f) - 0.24f * i * Vector3.UnitY))
                .Paint(Mixture.BatterColor(bowl).Darker(0.15f))));
            Tween.ScaleTo(_drops.Scaled(0.1f), Vector3.One, PowderSeconds, Ease.OutBack);
        }
    }

    /// <param name="mixed">How far this toss mixes it, from 0 to 1.</param>
    public void Toss(float mixed)
    {
        IsAtRest = false;
        StartRoutine(Fly(mixed));
    }

    IEnumerator<Wait> Fly(float mixed)
    {
        float stage = _mass?.Stage ?? 0, fill = _mass?.Fill ?? 0, heading = _mass?.Object.LocalAngles.Y ?? 0;
        float powder = _powder?.Amount ?? 0;
        _pieces.Begin(mixed);
        _dressing?.Fill = DressingFill * (1 - 0.6f * mixed);
        if (_mass != null) _dollop!.Begin(Surface, _mass.Color);
        for (float age = 0; age < TossSeconds; age += Time.Delta)
        {
            float share = age / TossSeconds, gone = Math.Min(age / PowderSeconds, 1);
            _pieces.Fly(share);
            if (_mass != null)
            {
                _mass.Stage = float.Lerp(stage, mixed, share);
                _mass.Fill = float.Lerp(fill, float.Lerp(_mixture.Fill, _mixture.LastFill, mixed), share);
                _mass.Object.LocalAngles = new(0, heading + TurnOfAToss * Maths.SmoothStep(0, 1, share), 0);
                _dollop!.Fly(share);
                _pieces.Rise(Surface);
            }

            _powder?.Amount = powder * (1 - gone);
            _drops?.Scaled(1 - gone);
            yield return Wait.Frame;
        }

        _pieces.Fly(1);
        _dollop?.Land();
        _mass?.Plop(0, -3);
        _drops?.Active = false;
        IsAtRest = true;
    }
}
