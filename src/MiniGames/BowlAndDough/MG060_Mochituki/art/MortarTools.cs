/*
 * Supplies the animated pestle and the clip that moves the helper's hand. Register hands both to
 * the catalogue, and the rules then start the clips by name, set their speed and read how far they
 * are. Blows and hits are judged by shares of these clips, so key times changed here must be
 * matched there.
 */
namespace Kelu.MiniGames.MG060;

/// <summary>The pestle with its swing, and the helper's hand with its turn.</summary>
static class MortarTools
{
    /// <summary>
    /// Swing names both the clip and the child that it turns.
    /// </summary>
    public const string Swing = "Swing", Turn = "Turn";

    /// <summary>At a speed of 1. The pestle strikes halfway.</summary>
    const float SwingSeconds = 0.46f, TurnSeconds = 1.6f;

    const float Raised = 75, Drawn = 86;

    /// <summary>The hand that holds the pestle is at the player's right.</summary>
    const float PestleAngle = -60;

    /// <summary>The helper stands across the table.</summary>
    static readonly Vector3 HandAway = new(4, 9, -24), HandOver = new(0.6f, 3.4f, -7.5f), HandPulling = new(-1.4f, 2.6f, -2.8f);

    public static void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_kine_00, Pestle);
        HandTemplates.RegisterAnimations(catalogue, eKELU_HAND_ANIM_NO.hand_01_MG060, HandClips, Turn);
    }

    /// <summary>
    /// The pestle is drawn back from 75 to 86 degrees, strikes at 0 halfway, which is after 0.23
    /// seconds at a speed of 1, and rebounds. It ends at 75 again, so the next swing starts without
    /// a jump.
    /// </summary>
    static void Pestle(SceneObject root)
    {
        var grip = Tools.Pestle.Grip!.Value;
        var way = Rotations.Euler(0, PestleAngle, 0);
        var joint = root.AddChild("Joint", way * grip).Turned(0, PestleAngle, 0);
        var swinging = joint.AddChild(Swing).AsMover();
        // Shifting the pestle back by its grip makes it turn about the hand, and brings its origin
        // back to the root's when the angle is 0.
        PlayerHand.Gripping(Tools.Pestle.Build(swinging).At(-grip), Tools.Pestle).WithArmTurned(-30, 0).Object.NeverShaded();
        root.Animate(Clip.Once(Swing, SwingSeconds).TurnX(Swing, Raised, (0.17f * SwingSeconds, Drawn, Ease.OutQuad),
            (0.5f * SwingSeconds, 0, Ease.InQuad), (0.55f * SwingSeconds, 2),
            (0.85f * SwingSeconds, Raised, Ease.OutQuad), Raised));
    }

    static AnimationController HandClips() => new(Clip.Once(Turn, TurnSeconds).Computed((pose, time) =>
    {
        float share = time / TurnSeconds;
        // 1 while the hand is over the rice; at a share of 0.1 or 0.9 it is 0.5, halfway there.
        float near = Maths.SmoothStep(0, 0.2f, share) * (1 - Maths.SmoothStep(0.8f, 1, share));
        // PoundedRice.Fold pulls the dough between the same shares, which keeps hand and dough
        // together.
        float pulls = Maths.SmoothStep(0.25f, 0.7f, share);
        pose.Move(HandTemplates.ModelName, Vector3.Lerp(HandAway, Vector3.Lerp(HandOver, HandPulling, pulls), near));
        pose.Turn(HandTemplates.ModelName, new Vector3(-14, 180 + 22 * pulls, 0));
        // The grip is tightest, at 0.7, in the middle of the pull and back at 0.2 when it ends.
        pose.Value(HandTemplates.ModelName, PlayerHand.Squeezing) = 0.2f + 0.5f * Maths.Sin(180 * pulls);
    }));
}
