namespace Kelu.MiniGames.MG030;

/// <summary>What is grilled, as it was threaded: chicken and greens.</summary>
static class GrillFood
{
    const float PieceSize = 0.82f, Spacing = 2.68f;

    /// <summary>It comes out of a dark sauce.</summary>
    static readonly Color Glaze = Color.Hex(0xEABD8A);

    /// <summary>It browns in spots from the start: bare pale chicken looks like skin.</summary>
    static readonly Material[] Meat = Glazed([
        Browning.Poultry[0], Spotted(Browning.Poultry[0]), Spotted(Browning.Golden[2]), .. Browning.Poultry[3..],
    ]);

    static readonly Material[] Greens = Glazed(Browning.Seared);

    /// <summary>The four kinds of which each skewer has one.</summary>
    public static SceneObject[] Pieces() =>
    [
        Piece(SkewerPieces.PlainChicken, Meat), Piece(SkewerPieces.Leek, Greens),
        Piece(SkewerPieces.PlainChicken, Meat), Piece(SkewerPieces.Pepper, Greens),
    ];

    /// <summary>Its places lie around the origin, along the bars.</summary>
    public static void Skewer(SceneObject root)
    {
        var stick = root.AsMover().Part("Stick", Materials.Clay, () => SkewerPieces.Stick(end: 4).Scale(0.82f)).At(0, 0, 6.6f);
        root.Add(new BoxCollider { Center = new(0, 0, 0.5f), Size = new(6, 5, 15), IsTrigger = true });
        root.Add(new tool_kusi_03
        {
            m_objLocates = [.. Enumerable.Range(0, 4).Select(i => root.AddChild("Place", new(0, 0, Spacing * (1.5f - i))))],
        });
    }

    static Material Spotted(Material look)
    {
        var spotted = look.Clone();
        (spotted.MottleColor, spotted.MottleShare) = (Palette.MeatDone, 0.4f);
        return spotted;
    }

    /// <summary>All but the burnt look.</summary>
    static Material[] Glazed(Material[] looks) => [.. looks[..^1].Select(look =>
    {
        var glazed = look.Clone();
        (glazed.Color, glazed.Gloss) = (look.Color * Glaze, 0.8f);
        return glazed;
    }), looks[^1]];

    static SceneObject Piece(Func<SceneObject, SceneObject> model, Material[] looks) => SceneObject.Template(() =>
    {
        var root = new SceneObject("Piece").AsMover().Scaled(PieceSize);
        model(root);
        return root.Add(new MG030_IngredChild { Looks = looks }).Object;
    });
}
