namespace Kelu.MiniGames.MG230;

/// <summary>
/// The egg in the pan: a flat cake that sets, then a soft sheet whose far half folds towards the player, and which then rolls up.
/// </summary>
sealed class OmeletteModel : Component
{
    /// <summary>The stage in which it can be folded.</summary>
    public const float Set = 3;

    const float FoldAngle = 180, DistanceBack = 3.6f;

    static readonly Layer Cake = Foods.EggSheet with
    {
        Width = EggPictures.Width, Depth = EggPictures.Width, Top = Color.White, Rim = null, Under = Color.White,
        Fineness = new(1, 1.8f),
    };

    static readonly Bend Fold = new(-Vector3.UnitZ, from: -1.2f, length: 3);
    static readonly Roll RollUp = new(Vector3.UnitZ, from: -2.7f, length: 10.6f, thickness: 2.1f, core: 0.7f);
    static readonly Plump Belly = new(halfLength: 8.6f, z: -2.7f);

    /// <summary>The middle of the far edge, under which the spatula goes.</summary>
    static readonly Vector3 FarEdge = new(0, 0.4f, -6.6f);

    MeshRenderer[] _pictures = [];
    Supple _sheet = null!;
    SceneObject _foldPoint = null!;
    Cooking _cooking = null!;

    /// <summary>From 0, just poured, over film and curds to <see cref="Set"/>.</summary>
    public float Stage
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < _pictures.Length; i++)
            {
                float share = Maths.Clamp01(value - i + 1);
                _pictures[i].Object.Active = value < Set && share > 0 && value < i + 1;
                var material = _pictures[i].Material;
                material.Color = material.Color.WithAlpha(share);
            }

            _sheet.Object.Active = value >= Set;
        }
    }

    /// <summary>From 0 to 1, when the far half lies on the near one.</summary>
    public float Folded { set => _sheet[Fold] = FoldAngle * value; }

    /// <summary>From 0 to 1, when it lies at the far side of the pan.</summary>
    public float PushedBack { set => _sheet.Object.LocalPosition = new(0, 0, -DistanceBack * value); }

    /// <summary>From 0 to 1, when it is a plump roll.</summary>
    public float Rolled { get; set => _sheet[RollUp] = _sheet[Belly] = field = value; }

    /// <summary>From 0 to 1, a crust.</summary>
    public float Burnt { set => _cooking.Doneness = Cooking.Burnt * value; }

    public SceneObject FoldPoint => _foldPoint;

    /// <param name="parent">Burns with all that it holds by then.</param>
    public static OmeletteModel Build(SceneObject parent, Material[] stages)
    {
        var root = parent.AddChild("Egg");
        var pictures = stages.Select(stage => Picture(root, stage)).ToArray();
        var sheet = Cake.Build(root, "Sheet", stages[^1], EggPictures.Skin).AsMover();
        var foldPoint = sheet.AddChild("Fold point", FarEdge);
        foldPoint.Add(new BoxCollider { Center = new(0, 0, 4), Size = new(18, 3, 10), IsTrigger = true });
        root.Add(new BoxCollider { Center = new(0, 1, 0), Size = new(18, 3, 18), IsTrigger = true });
        return root.Add(new OmeletteModel
        {
            _pictures = pictures,
            _sheet = Supple.Make(sheet, Fold, RollUp, Belly),
            _foldPoint = foldPoint,
            _cooking = Cooking.Of(parent),
            Stage = 0,
        });
    }

    protected override void OnLateUpdate() => _foldPoint.LocalPosition = _sheet.PlaceOf(FarEdge);

    static MeshRenderer Picture(SceneObject root, Material stage)
    {
        var fading = stage.Clone();
        fading.Blended = true;
        return Cake.Build(root, stage.Name, fading).WithoutShadow().Get<MeshRenderer>()!;
    }
}
