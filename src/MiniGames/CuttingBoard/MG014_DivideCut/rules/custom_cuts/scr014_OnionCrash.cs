/*
 * Runs one crush as a single coroutine: the knife hops in, waits above the food for a tap, drops
 * and hops out. s_MoveFlag marks the stage, and CheckTimeEndTiming and CheckEnd report from it.
 * The knife is handed in by the caller, so Steps tilts it on entry and takes the tilt back before
 * END.
 */
using static Kelu.MiniGames.MG014.MOVE_ONION;

namespace Kelu.MiniGames.MG014;

public enum MOVE_ONION { HOUCHOU_ON, COMMAND, DOWN_ANIM, OUT_ANIM, END }

/// <summary>Crushes a bulb under the flat of the knife ("houchou") with one tap.</summary>
public sealed class scr014_OnionCrash : CustomCut
{
    public float BEAT_ANIM_CNT = 6;

    /// <summary>The frames of the camera's jolt.</summary>
    public float NOODLE_NEXT_MOVE_ANIM_CNT = 4;
    public float P_Y_BEAT_START = 8;
    public float P_Y_BEAT_END = 3.7f;
    public float CAMERA_WAVE_RATIO = 0.96f;
    public Vector3 HOUCHOU_ANGLE = new(0, 320, 90);

    MOVE_ONION s_MoveFlag;
    SceneObject s_HouchouObj = null!;
    SceneObject? s_TouchYajiData;
    qzMoveCamera? s_CameraTask;

    public static scr014_OnionCrash? SetInit(
        SceneObject model, SceneObject food, SceneObject knife, Camera camera, SceneObject? tapGuide) =>
        Bind<scr014_OnionCrash>(model, camera, task => (task.s_OyaObj, task.s_HouchouObj, task.s_TouchYajiData) =
            (food, knife, tapGuide));

    public override bool CheckTimeEndTiming() => s_MoveFlag == COMMAND;

    public override bool CheckEnd() => s_MoveFlag == END;

    protected override IEnumerator<Wait> Steps()
    {
        var knife = s_HouchouObj.At(0, P_Y_BEAT_START, 0);
        knife.LocalAngles = HOUCHOU_ANGLE;
        yield return Play(Complete(knife.HopIn()));
        ShowTapGuide(s_TouchYajiData, knife);

        s_MoveFlag = COMMAND;
        yield return Wait.Until(() => qzCommon.chkTPcellJust_Camera(knife, s_pCamera));
        s_YajiData!.Change(INST_CHANGE_COMMAND.INST_OUT);

        s_MoveFlag = DOWN_ANIM;
        // Drops the knife from 8 to 3.7 in 6 frames with the default values. The sound, the jolt
        // and the food's animation wait for the end of this glide, so that they fall together on
        // the blow.
        yield return Play(Glide(knife, new(0, P_Y_BEAT_END, 0), BEAT_ANIM_CNT));
        SoundManager.playSEone(KnockingSound);
        // The jolt runs on beside the next steps; its task is released once the knife has left.
        s_CameraTask = qzMoveCamera.Entry_Shake_DivRatio(s_pCamera, CAMERA_WAVE_RATIO, NOODLE_NEXT_MOVE_ANIM_CNT, 1);
        qzModelAnim_Mecanim.SetResume(Animations.GetModelAnimator());

        s_MoveFlag = OUT_ANIM;
        yield return Play(Complete(knife.HopOut(-MG_IngredMove.MOVE_WIDTH)));
        s_CameraTask?.Release();
        // Done before END is reported, so that the caller gets the knife back upright.
        knife.LocalAngles = Vector3.Zero;
        s_MoveFlag = END;
    }
}
