namespace Kelu.MiniGames.MG021;

/// <summary>Something to slice: one piece, or several side by side, lying along x.</summary>
/// <param name="Thickness">That of a slice.</param>
sealed record Joint(Func<Carving[]> Lay, int Slices, float Thickness) : IShared
{
    const float BoardTop = 1, KnifeDepth = 2, KnifeLift = 0.5f;

    readonly record struct Part(Mesh Mesh, Material Material, Vector3 Place);

    /// <summary>Whether the camera comes closer.</summary>
    public bool IsSmall { get; init; }

    /// <summary>Whether the knife tips each slice over.</summary>
    public bool Tips { get; init; } = true;

    public float Push { get; init; } = -14;

    public float Scatter { get; init; }

    /// <summary>The hand's place beside the knife.</summary>
    public Vector3 Hand { get; init; } = new(4.6f, 0.8f, 0);

    Carving[] Whole => field ??= Lay();

    /// <summary>By slice, the last being the end piece.</summary>
    Part[][] Pieces => field ??= Cut();

    float FirstCut => Whole.Min(part => part.Bounds.Min.X) + Thickness;

    float Height => BoardTop + Whole.Max(part => part.Bounds.Max.Y);

    public SceneObject Build()
    {
        // The game goes on by the food's scale along x, which the slices take back.
        var root = new SceneObject("Food").AsMover().Scaled(Thickness, 1, 1);
        var holder = root.AddChild("Slices").Scaled(1 / Thickness, 1, 1);
        SceneObject[] pieces = [.. Pieces.Select((parts, i) => Show(holder.AddChild($"Slice {i}"), parts))];
        return root.Add(new MG021_Slide_IngredData
        {
            p_ModelObj = pieces[..Slices],
            p_EndObj = pieces[Slices],
            HouchoEndAnimFlag = Tips,
            SlideCameraNo = IsSmall ? 1 : 0,
            CUT_MAIN_ADD_FORCE_X = Push,
            MainRandAddForceZ = Scatter,
            p_StartCutPos = new(FirstCut, Height + KnifeDepth + KnifeLift, 2),
            p_StartHandPos = new Vector3(FirstCut, Height, 0) + Hand,
        }).Object;
    }

    static SceneObject Show(SceneObject slice, Part[] parts)
    {
        foreach (var part in parts) slice.Part("Part", part.Material, part.Mesh).At(part.Place).AsMover();
        return slice;
    }

    Part[][] Cut()
    {
        float[] cuts = [.. Enumerable.Range(0, Slices).Select(i => FirstCut + i * Thickness)];
        var strands = Array.ConvertAll(Whole, part => part.Divided(Vector3.UnitX, cuts));
        return [.. Enumerable.Range(0, Slices + 1).Select(i => strands.Select(strand => strand[i]).Where(piece => !piece.IsEmpty)
            .Select(piece => new Part(piece.ToMesh(piece.Bounds.Center), piece.Material, piece.Bounds.Center)).ToArray())];
    }
}
