using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG015;

/// <summary>The heads, made of leaves that wrap each other.</summary>
static class Heads
{
    /// <summary>The upper side of the board.</summary>
    const float Board = 1;

    static readonly HeadLook Cabbage = new("Cabbage", Leaves: 8, PiecesOfLeaf: 1, Radius: 9.2f, Height: 7.4f)
    {
        Outside = Color.Lerp(Leaf, PaleLeaf, 0.35f), Rim = Color.Lerp(Leaf, PaleLeaf, 0.15f),
        Step = 0.42f, Tip = 108, Frill = 0.018f, Waves = 4,
    };

    static readonly HeadLook Lettuce = new("Lettuce", Leaves: 4, PiecesOfLeaf: 2, Radius: 9.6f, Height: 6.9f)
    {
        Outside = Leaf, Rim = Color.Lerp(Pea, DarkLeaf, 0.4f),
        Step = 0.8f, Tip = 86, Frill = 0.045f, Waves = 9,
    };

    /// <summary>By variant.</summary>
    public static IReadOnlyList<HeadLook> All { get; } = [Cabbage, Lettuce];

    /// <summary>The leaves of a cabbage that have come off, by number.</summary>
    public static Shape TornCabbage(int leaf) => Cabbage.Torn(leaf % Cabbage.Leaves);

    public static SceneObject Build(HeadLook look)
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
            OBJ_FOOD = food,
            OBJ_LEAVES = leaves,
            OBJ_LOCATER = locater,
            OBJ_COLLIDER = [.. leaves.Select((_, leaf) => Body(food, look.RadiusOf(leaf)))],
            E_FOOD_MODE = look.PiecesOfLeaf > 1 ? eMG015_FOOD_MODE.DIVIDE : eMG015_FOOD_MODE.ONE,
        }).Object;
    }

    static SceneObject BuildLeaf(SceneObject food, HeadLook look, int leaf)
    {
        var root = food.AddChild($"Leaf {leaf}", new(0, Board, 0)).AsMover();
        for (int piece = 0; piece < look.PiecesOfLeaf; piece++)
        {
            var middle = look.MiddleOf(leaf, piece);
            var part = root.Part($"Piece {piece}", Materials.Vegetable, Meshes.Of((look, leaf, piece),
                it => it.look.Piece(it.leaf, it.piece).Move(-it.look.MiddleOf(it.leaf, it.piece)))).At(middle);
            if (look.PiecesOfLeaf > 1) part.Add(new SphereCollider { Radius = 7, IsTrigger = true });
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
