namespace Kelu.MiniGames.MG126;

/// <summary>What stands beside the tray: the rest of the cream, and a board on which a slice of every roll is kept.</summary>
static class PastryTable
{
    static readonly Vector3 BoardPlace = new(19.6f, 0.3f, -0.5f), CreamPlace = new(-20.4f, 0.3f, -6);

    /// <summary>Answers the slices, each of which comes when its roll has been carried away.</summary>
    public static Gathering Build(SceneObject root)
    {
        var cream = root.AddChild("Cream", CreamPlace);
        Tools.Bowl.Build(cream, Palette.Sky).Scaled(0.52f);
        cream.Part("Chocolate", Materials.Wet, static () => Foods.CreamLayer(Garnish.Chocolate, 4.7f)).At(0, 2.6f, 0);

        var board = root.AddChild("Slices", BoardPlace);
        Tools.Board.Build(board).Turned(0, 90, 0).Scaled(0.64f, 0.8f, 0.36f);
        return Gathering.In(board, RollFruit.All[..^1].Select((fruit, i) =>
            fruit.BuildSlice(board, 2.9f).At(0, 1, 5.8f * i - 8.7f).Turned(18, 40 * i, 0)));
    }
}
