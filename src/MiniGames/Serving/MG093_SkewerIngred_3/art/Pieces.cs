namespace Kelu.MiniGames.MG093;

/// <summary>What rolls over the board.</summary>
static class Pieces
{
    /// <summary>The object that is seen.</summary>
    public const string Look = "Look";

    /// <summary>Raw, as they were cut.</summary>
    public static SceneObject[] ForChickenSkewers() =>
        [Piece(SkewerPieces.Chicken), Piece(SkewerPieces.Leek), Piece(SkewerPieces.Pepper)];

    /// <summary>Boiled, so soft and shiny.</summary>
    public static SceneObject[] RiceBalls() => [Piece(SkewerPieces.RiceBall)];

    static SceneObject Piece(Func<SceneObject, SceneObject> model) => SceneObject.Template(() =>
    {
        var root = new SceneObject("Piece").AsMover();
        model(root.AddChild(Look));
        root.Add(new SphereCollider { Radius = 2.4f, IsTrigger = true });
        return root;
    });
}
