namespace Kelu.MiniGames.MG046;

/// <summary>A piece of food before it is coated, around its middle.</summary>
/// <param name="Body">What the coats cover.</param>
/// <param name="Bare">What stays free of them.</param>
sealed record Ingredient(string Name, Func<Shape> Body, Func<Shape>? Bare = null) : IShared
{
    /// <summary>Fingers needn't be exact.</summary>
    const float TouchMargin = 1.2f;

    public Material Material { get; init; } = Materials.Vegetable;

    /// <summary>How large it is shown while it is coated.</summary>
    public float Size { get; init; } = 1;

    /// <summary>How large it is on a plate among others.</summary>
    public float PlateSize { get; init; } = 1;

    /// <summary>Of its middle above what it lies on.</summary>
    public float Height { get; init; } = 1;

    public float RollHeight { get; init; }

    /// <summary>Where its pieces lie, if they are coated one by one.</summary>
    public Vector3[] Pieces { get; init; } = [];

    public bool GetsSesame { get; init; }

    /// <summary>What the rules copy for each turn.</summary>
    public SceneObject Template(Coat[] coats)
    {
        var root = new SceneObject(Name).AsMover();
        const float wholeSeconds = MG046_IroiroMabusu.ONE_COMMAND_ANIM_FRAME;
        const float pieceSeconds = MG046_IroiroMabusu_Command.PART_FRAME_MAX;
        SceneObject[] parts = [.. Pieces.Select((place, i) => Covered(root, place, coats, pieceSeconds).Turned(0, 140 * i, 0))];
        if (parts.Length == 0) Covered(root, Vector3.Zero, coats, wholeSeconds);
        return root.Add(new MG046_IroiroMabusu_IngredData
        {
            p_OnPartData = parts, p_BaseSize = Size, p_DivY = Size * Height, RollHeight = RollHeight,
        }).Object;
    }

    /// <summary>As it waits for its turn.</summary>
    public SceneObject Raw(SceneObject parent) => Model(parent, _ => { });

    /// <summary>As the next step takes it.</summary>
    public SceneObject Done(SceneObject parent, Coat[] coats) => Model(parent, piece =>
    {
        if (coats.Length > 0) Coating.On(piece.Child("Body")!, coats[^1], amount: 1);
        if (GetsSesame) foreach (var seeds in Ingredients.Seeds(piece)) seeds.Active = true;
    });

    SceneObject Model(SceneObject parent, Action<SceneObject> dress)
    {
        var root = parent.AddChild(Name);
        var group = root.AddChild("Group", new(0, PlateSize * Height, 0)).Scaled(PlateSize);
        foreach (var place in Pieces.DefaultIfEmpty()) dress(Piece(group.AddChild("Piece", place)));
        return root;
    }

    SceneObject Piece(SceneObject root)
    {
        root.Part("Body", Material, Body);
        if (Bare != null) root.Part("Bare", Materials.Vegetable, Bare);
        return root;
    }

    /// <summary>A piece that wobbles, can be touched, and has an animation that covers it.</summary>
    /// <param name="seconds">Of the animation, for each coat.</param>
    SceneObject Covered(SceneObject parent, Vector3 place, Coat[] coats, float seconds)
    {
        var root = parent.AddChild("Piece", place).AsMover();
        var piece = Piece(root.AddChild("Soft").AsMover().Add<Jelly>().Object);
        var body = piece.Child("Body")!;
        var bounds = body.Get<MeshRenderer>()!.Mesh!.Bounds;
        root.Add(new BoxCollider { Center = bounds.Center, Size = bounds.Size + new Vector3(2 * TouchMargin), IsTrigger = true });
        int count = Math.Max(coats.Length, 1);
        root.Add(new CoatStack
        {
            Coats = Array.ConvertAll(coats, coat => Coating.On(body, coat)),
            Seeds = GetsSesame ? Ingredients.Seeds(piece) : [],
        });
        root.Animate(Clip.Once("Cover", count * seconds)
            .Computed((pose, time) => pose.Value("", CoatStack.Covering) = time / seconds));
        return root;
    }
}
