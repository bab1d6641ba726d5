namespace Kelu.MiniGames.MG377;

/// <summary>The chunks of beef that will be stewed in the wine, and their places in the pan.</summary>
static class BeefArt
{
    const int Count = 5;
    const float Reach = 5.4f;
    const string Turning = "Turn";

    public static SceneObject Build()
    {
        var root = new SceneObject("Beef").AsMover();
        var hop = root.AddChild("Hop");
        var held = hop.AddChild("Held");
        var chunk = held.AddChild("Chunk", new(0, BeefChunk.Height / 2, 0));
        hop.Animate(Clip.Once("Wait"), Clip.Once(Turning, 0.6f)
            .MoveY("Held", 0, (0.25f, 7, Ease.OutQuad), (0.48f, 0, Ease.InQuad), 0)
            .TurnX("Chunk", 0, (0.48f, -180), -180)
            .Squash("", 1, (0.48f, 1), (0.54f, 0.78f), 1));
        root.Add(new func_SaveAnimID { p_Model = hop, p_AnimName = [Turning] });
        return root.Add(new MG377_Flambe_Ingred
        {
            p_CommandLocator = held.AddChild("Grip", new(0, BeefChunk.Height, 0)),
            Colour = BeefChunk.Build(chunk),
        }).Object;
    }

    /// <summary>A ring that begins at the far left.</summary>
    public static SceneObject Places()
    {
        var places = new SceneObject("Places");
        for (int i = 0; i < Count; i++)
        {
            float angle = 360f * i / Count - 54;
            places.AddChild($"Place {i + 1}", new(Reach * Maths.Cos(angle), 0, Reach * Maths.Sin(angle))).Turned(0, 40 * i, 0);
        }

        return places;
    }
}
