namespace Kelu.MiniGames.MG636;

/// <summary>The presents that are delivered, before and after a crash, and the hands that hold them.</summary>
static class PresentArt
{
    const float Size = 1.5f;

    static readonly Color Paper = Palette.Cherry, Ribbon = Palette.Enamel;

    public static SceneObject Build(SceneObject parent) => parent.AddChild("Present").Scaled(Size)
        .Holding(static () => GiftBox.Wrapped(Paper, Ribbon));

    public static SceneObject BuildCrushed(SceneObject parent) => parent.AddChild("Crushed present").Scaled(Size)
        .Holding(static () => GiftBox.Crushed(Paper, Ribbon));

    /// <summary>One hand at the side of a present.</summary>
    public static SceneObject Hand(SceneObject parent, bool isLeft)
    {
        float side = isLeft ? 1 : -1;
        var wrist = parent.AddChild(isLeft ? "Left" : "Right", new(11 * side, -1, 3)).Turned(0, 12 * side, 0);
        var hand = isLeft ? PlayerHand.Left(wrist, HandPose.Cupped) : PlayerHand.Right(wrist, HandPose.Cupped);
        hand.Object.Turned(0, 0, -72 * side).Scaled(2);
        return wrist;
    }

    static SceneObject Holding(this SceneObject present, Func<Shape> shape)
    {
        present.Part("Paper", Materials.Clay, shape);
        return present;
    }
}
