namespace Kelu.MiniGames.MG018;

/// <summary>The turner on which the butter waits over the pan. It is pulled away when play begins.</summary>
sealed class ButterTurner : Component
{
    /// <summary>The way to the hand, which comes from the right.</summary>
    static readonly Vector3 Away = Rotations.Euler(0, Angle, 0) * Vector3.UnitZ;

    const float Angle = -72;

    public static void Build(SceneObject root, float height)
    {
        var turner = root.AddChild("Turner", new(0, height - 0.3f, 0)).Turned(0, Angle, 0).AsMover();
        PlayerHand.Gripping(Tools.Turner.Build(turner), Tools.Turner);
        turner.Add<ButterTurner>();
    }

    protected override void OnUpdate()
    {
        if (keluGameInfo.GET_MG_STATE() != MG_STATE_DEF.RUN) return;

        Tween.MoveToLocal(Object, Object.LocalPosition + 50 * Away, 0.4f, Ease.InQuad).Then(() => Object.Destroy());
        Remove();
    }
}
