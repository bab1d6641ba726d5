namespace Kelu.MiniGames.MG297;

/// <summary>The piping bag in its hand, and the drop that hangs from it.</summary>
static class Squeezer
{
    /// <summary>The child that circles. Its origin is the tip of the nozzle.</summary>
    public const string Nozzle = "Nozzle";

    public const string DripState = "Drip";
    public const float DripFrames = 50;

    const string Drop = "Drop";

    /// <summary>
    /// The bag lies to the right and the far side, so that the cream can be seen from above, and its hand on top.
    /// </summary>
    public static SceneObject Build()
    {
        var squeezer = new SceneObject("Squeezer").AsMover();
        var bag = Tool_Common.Load(eRES_TOOL_COMMON.tool_sibori_04_00)!
            .Copy(squeezer.AddChild(Nozzle).AsMover()).Turned(-55, 41, 14).Scaled(0.62f);
        PlayerHand.AroundPipingBag(bag).Squeeze = 0.4f;
        return squeezer;
    }

    /// <summary>It falls and splats.</summary>
    public static SceneObject BuildDrip()
    {
        var drip = new SceneObject("Drip").AsMover();
        // Fewer segments would show as corners once it is a wide blot.
        drip.Part(Drop, Materials.Wet, () =>
            Shape.Lathe(48, (0, -1.8f), (1.7f, -1.2f, 1.2f), (1.2f, 0.6f, 1), (0.2f, 2.4f), (0, 2.5f))).AsMover();
        // A wider and flatter one would stick out over a cupcake's edge, and lettuce would show through it.
        drip.Animate(
            Clip.Once("Hang"),
            Clip.Once(DripState, DripFrames / 60).MoveY(Drop, 0, (0.2f, -1.2f, Ease.InQuad), (0.8f, -1.2f))
                .Stretch(Drop, Vector3.One, (0.2f, Vector3.One), (0.3f, new(1.7f, 0.65f, 1.7f), Ease.OutBack),
                    (0.8f, new(1.8f, 0.6f, 1.8f))));
        return drip;
    }
}
