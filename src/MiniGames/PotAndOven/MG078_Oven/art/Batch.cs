using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG078;

/// <summary>What is baked in one go: one or more kinds of piece, each perhaps in its paper or tin.</summary>
/// <param name="Kinds">Each raw at 0 and baked at 1.</param>
/// <param name="Places">On the tray. The kinds take turns.</param>
sealed record Batch(Func<float, Shape>[] Kinds, Vector3[] Places, float Size) : IShared
{
    /// <summary>Not black, for burnt food earns a star, too: one would still eat it.</summary>
    static readonly Color Crust = new(0.66f, 0.44f, 0.3f);

    /// <summary>One for each kind, if they are baked in something.</summary>
    public Func<SceneObject>[] Wares { get; init; } = [];

    /// <summary>The way each piece is turned, in degrees.</summary>
    public float Turn { get; init; }

    /// <summary>The height in its ware at which the food rests.</summary>
    public float Floor { get; init; }

    public bool IsTall { get; init; }

    /// <summary>For pieces that are modelled in white, by column.</summary>
    public Color[] Colors { get; init; } = [Color.White];

    public Material Material { get; init; } = Materials.Vegetable;

    /// <summary>Foods with an animation of their own are done halfway through it.</summary>
    public Clip? Life { get; init; }

    public float DoneAt => Life == null ? 1 : 0.5f;

    public static Vector3[] Rows(int rows, int columns, float width, float depth) =>
    [
        .. from row in Enumerable.Range(0, rows)
           from column in Enumerable.Range(0, columns)
           select new Vector3(width * ((columns - 1) / 2f - column), 0, depth * (row - (rows - 1) / 2f)),
    ];

    public SceneObject Build(string number)
    {
        var root = new SceneObject($"MG078_{number}_00");
        return root.Add(new MG078_00
        {
            no = number,
            // Under the oven's roof everything would lie in the shadow.
            food = [.. Kinds.Select(kind => SceneObject.Template(() => Piece(kind).NeverShaded()))],
            wear = [.. Wares.Select(ware => SceneObject.Template(() => ware().NeverShaded()))],
            locator = [.. Places.Select(place =>
                SceneObject.Template(() => new SceneObject("Place").At(place).Turned(0, Turn, 0).Scaled(Size)))],
            foodNo = [.. Places.Select((_, i) => i % Kinds.Length)],
            okAnimFrame = DoneAt,
            namaColor = [.. Places.Select((_, i) => Colors[i % Colors.Length])],
            kogeColor = [.. Places.Select(_ => Crust)],
            pos = [new(0, Floor, 0), new(0, Floor, 0)],
        }).Object;
    }

    SceneObject Piece(Func<float, Shape> kind)
    {
        if (Life == null) return Baking.Build(null, "Food", Material, kind).AsMover();
        var piece = new SceneObject("Piece").AsMover();
        Baking.Build(piece, "Food", Material, kind);
        piece.Animate(Life);
        return piece;
    }
}
