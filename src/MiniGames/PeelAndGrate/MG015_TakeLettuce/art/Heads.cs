namespace Kelu.MiniGames.MG015;

/// <summary>The heads, made of leaves that wrap each other.</summary>
static class Heads
{
    /// <summary>The upper side of the board.</summary>
    const float Board = 1;

    /// <summary>By variant.</summary>
    public static IReadOnlyList<LeafyHead> All { get; } = [LeafyHead.Cabbage, LeafyHead.Lettuce];

    /// <summary>What has come off a head, by number.</summary>
    public static Shape Torn(LeafyHead look, int number) => look.Torn(number / look.PiecesOfLeaf, number % look.PiecesOfLeaf);

    public static SceneObject Build(LeafyHead look)
    {
        var root = new SceneObject(look.Name).AsMover();
        var food = root.AddChild("Food").AsMover();
        food.AddChild("Core", new(0, Board, 0)).Part("Heart", Materials.Vegetable, Meshes.Of(look, it => it.Heart()));
        SceneObject[] leaves = [.. Enumerable.Range(0, look.Leaves).Select(leaf => BuildLeaf(food, look, leaf))];

        // A flick may begin anywhere on that side of the head.
        var locater = food.AddChild("Locater");
        locater.Add(new SphereCollider { Radius = 8.5f, IsTrigger = true });
        return root.Add(new scr015_Food
        {
            Look = look,
            OBJ_FOOD = food,
            OBJ_LEAVES = leaves,
            OBJ_LOCATER = locater,
            OBJ_COLLIDER = [.. leaves.Select((_, leaf) => Body(food, look.RadiusOf(leaf)))],
            E_FOOD_MODE = look.PiecesOfLeaf > 1 ? eMG015_FOOD_MODE.DIVIDE : eMG015_FOOD_MODE.ONE,
        }).Object;
    }

    static SceneObject BuildLeaf(SceneObject food, LeafyHead look, int leaf)
    {
        var root = food.AddChild($"Leaf {leaf}", new(0, Board, 0)).AsMover();
        for (int piece = 0; piece < look.PiecesOfLeaf; piece++)
        {
            var middle = look.MiddleOf(leaf, piece);
            var part = root.Part($"Piece {piece}", Materials.Vegetable, Meshes.Of((look, leaf, piece),
                it => it.look.Piece(it.leaf, it.piece).Move(-it.look.MiddleOf(it.leaf, it.piece)))).At(middle);
            // A flick may begin on the whole leaf, whichever piece comes off.
            if (look.PiecesOfLeaf > 1) part.Add(new SphereCollider { Radius = 12, IsTrigger = true });
        }

        return root;
    }

    /// <summary>What rolls over the board when the head tumbles.</summary>
    static SceneObject Body(SceneObject food, float radius)
    {
        var body = food.AddChild("Body").Hidden();
        body.Add(new SphereCollider { Center = new(0, Board + radius, 0), Radius = radius });
        return body;
    }
}
