using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;

namespace Kelu.Game;

/// <summary>Kelu beside the boards of a new week: she jumps in from below and shares what the player wins or loses.</summary>
sealed class ContestKelu : Component
{
    const float KELU_MOVE_CNT = 20, JumpHeight = 60, Size = 2;

    static readonly Vector3 POS_KELU_START = new(346, -560, 0), POS_KELU_WAIT = new(346, -296, 0);

    // Models face +z, and the stand shows its −z side.
    static readonly Vector3 ROT_KELU_WAIT = new(0, 190, 0);

    keluControl _kelu = null!;

    public static ContestKelu JumpIn(SceneObject owner)
    {
        var kelu = Characters.SceneKelu(eSYS_LAYER_DEF.eL_3D_01);
        kelu.Object.SetParent(ModelStand.BeforeCamera(owner), keepWorldPose: false);
        (kelu.Object.LocalPosition, kelu.Object.LocalAngles, kelu.Object.LocalScale) = (POS_KELU_START, ROT_KELU_WAIT, new(Size));
        task_ModelCircleJump.Entry(kelu.Object, POS_KELU_WAIT, JumpHeight, KELU_MOVE_CNT, in_bAutoRelease: true);
        return kelu.Object.Add(new ContestKelu { _kelu = kelu });
    }

    public void React(Body body, Eye eye = Eye.NONE, Mouth mouth = Mouth.NONE) => _kelu.SetAnim_KeluControl(body, eye, mouth);

    public void React(eCHARA_POSE_CATEGORY_DEF kind, eCHARA_POSE_TYPE_DEF variant) => _kelu.SetAnim_KeluControl(kind, variant);

    public void Say(VOICE line)
    {
        SoundManager.playVOICE(line);
        _kelu.SetTask_KeluControl_Mouth(keluControl.KELU_MOUTH_FRAME_VOICE);
    }

    /// <summary>Starts her jump out of the picture, and gives the wait for its end.</summary>
    public Wait Leave()
    {
        var jump = task_ModelCircleJump.Entry(Object, POS_KELU_START, JumpHeight, KELU_MOVE_CNT);
        return Wait.Until(jump.IsEnd);
    }

    public void Release() => Object.Parent!.Destroy();
}
