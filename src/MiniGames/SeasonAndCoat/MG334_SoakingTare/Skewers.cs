namespace Kelu.MiniGames.MG334;

/// <summary>Chicken and vegetables on bamboo, as they were threaded, and with sauce as the grill gets them.</summary>
static class Skewers
{
    const float Size = 1.08f;

    /// <summary>Half the length of a piece along the stick.</summary>
    public const float HalfLength = 1.65f * Size;

    /// <summary>From the fingers to the first piece, and from one piece to the next.</summary>
    const float FirstPlace = 5.2f, Spacing = 1.96f * HalfLength;

    /// <summary>How long the stick is below the fingers, and above them.</summary>
    const float Length = 15.6f, Above = 1.6f;

    const int Places = 3;

    static readonly Func<SceneObject, SceneObject>[] Kinds =
        [ChickenAndLeek, SkewerPieces.Leek, SkewerPieces.Pepper, ChickenAndLeek];

    /// <summary>By number, the pieces that the rules copy.</summary>
    public static SceneObject[] Pieces => [.. Kinds.Select((_, kind) => SceneObject.Template(() =>
    {
        var root = new SceneObject("Piece").AsMover();
        Piece(root, kind);
        return root;
    }))];

    /// <summary>Upside down: it hangs from a hand.</summary>
    public static void Register(Catalogue catalogue) => PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_kusi_02, root =>
    {
        root.AsMover().Part("Stick", Materials.Clay, Stick);
        root.Add(new BoxCollider { Center = new(0, Length / 2, 0), Size = new(9, Length + 2, 8), IsTrigger = true });
        SceneObject[] places = [.. Enumerable.Range(0, Places).Select(i => root.AddChild("Place", PlaceOf(i)))];
        root.Add(new tool_kusi_02 { m_objLocates = places });
    });

    /// <summary>One that lies on a tray, with its tip at the back.</summary>
    public static SceneObject Lying(int[] pieces, bool isCoated)
    {
        var root = new SceneObject("Skewer");
        var skewer = root.AddChild("Lying", new(0, 2.7f * Size, 0)).Turned(-90, 0, 0);
        skewer.Part("Stick", Materials.Clay, Stick);
        foreach (var (place, kind) in pieces.Index())
        {
            var piece = skewer.AddChild("Piece", PlaceOf(place));
            Piece(piece, kind);
            if (isCoated) Coat(piece, 1);
        }

        return root;
    }

    /// <summary>
    /// Lets sauce stick to a piece. One that isn't wholly coated stays so pale that it can't be taken for done.
    /// </summary>
    /// <param name="share">How much, from 0 to 1.</param>
    public static void Coat(SceneObject piece, float share)
    {
        if (share < 1) share /= 2;
        foreach (var renderer in piece.GetAllInTree<MeshRenderer>())
        {
            renderer.Material.Color = Color.Lerp(Color.White, Crock.Glaze, share);
            renderer.Material.Gloss = float.Lerp(0.5f, 1, share);
        }
    }

    /// <summary>With a thin slice of green leek towards the fingers.</summary>
    static SceneObject ChickenAndLeek(SceneObject parent)
    {
        parent.Part("Slice", Materials.Vegetable, static () =>
            Shape.Cylinder(3.1f, 0.9f, 0.3f, 28).Paint(Palette.Pea).Turn(90, 0, 0)).At(0, 0, 1.2f);
        return SkewerPieces.Chicken(parent);
    }

    static Vector3 PlaceOf(int number) => new(0, FirstPlace + Spacing * number, 0);

    static void Piece(SceneObject root, int kind) => Kinds[kind](root.AddChild("Food").Turned(90, 0, 0).Scaled(Size));

    static Shape Stick() => Shape.Capsule(new(0, -Above, 0), new(0, Length, 0), 0.42f, 0.16f).Paint(Palette.Bamboo);
}
