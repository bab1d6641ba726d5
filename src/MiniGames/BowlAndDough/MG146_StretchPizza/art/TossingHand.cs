namespace Kelu.MiniGames.MG146;

/// <summary>A fist held up, on whose knuckles the dough turns.</summary>
static class TossingHand
{
    public const string GripName = "left_h02";

    const string State = "Hold";

    static readonly Vector3 Place = new(0, -6.4f, 1), Angles = new(108, 194, 0);

    public static void Register(Catalogue catalogue) => HandTemplates.RegisterAnimations(
        catalogue, eKELU_HAND_ANIM_NO.hand_02_MG146, () => new AnimationController(Clip.Once(State)), State);

    /// <summary>Gives a hand from the common template its pose.</summary>
    public static void Raise(SceneObject hand)
    {
        var fist = hand.GetInTree<PlayerHand>()!;
        fist.Pose = HandPose.Fist;
        fist.Object.At(Place).Turned(Angles.X, Angles.Y, Angles.Z).Scaled(1.25f);
        hand.AddChild(GripName, new(0, -0.8f, 0));
    }
}
