namespace Kelu.MiniGames.MG233;

/// <summary>The leaves that are still to be used, in a corner of the board.</summary>
sealed class LeafStack : Component
{
    const float Size = 0.36f, LeafHeight = 0.4f;

    static readonly Vector3 Corner = new(-12.7f, 1.05f, -7.6f);

    SceneObject[] _leaves = [];
    int _left;

    public static LeafStack Build(SceneObject parent, int count)
    {
        // Narrow windows have no room for it once the camera is near.
        var stack = parent.AddChild("Leaves", Corner).Scaled(Size);
        stack.Active = MiniGameStage.RoomAtSides > 0.6f;
        return stack.Add(new LeafStack
        {
            _left = count,
            _leaves = [.. Enumerable.Range(0, count).Select(i => stack.Part($"Leaf {i}", LeafPicture.Material, CabbageWrap.FlatLeaf)
                .At(0, LeafHeight * i / Size, 0).Turned(0, 74 * i, 0))],
        });
    }

    public void Take() => _leaves[--_left].Active = false;
}
