using static Kelu.MiniGames.MG014.MOVE_MG014_RABBIT_CUT;

namespace Kelu.MiniGames.MG014;

public enum MOVE_MG014_RABBIT_CUT { COMMAND, ANIM, CAMERA_MOVE, END }

public enum RABBIT_SE { SE_TAP_GIRI_KATAIMONO, SE_SLIDE_GIRI_SLIDE }

/// <summary>The view that is taken once <paramref name="PlayNo"/> cuts are made.</summary>
public sealed record RABBIT_CUT_CAMERA_TBL(int PlayNo, MOVE_CAMERA_PARA CameraData) : IShared;

/// <summary>Carves a wedge of apple into a rabbit, by strokes along dashed lines.</summary>
public sealed class scr014_RabbitCut : CustomCut
{
    /// <summary>The marks of the cuts lie under the row's model at this path, followed by two digits.</summary>
    public const string CutPointPath = "MG014_42_03/locator/pos_cut_";

    static readonly SE[] SeTbl = [KnockingSound, SlidingSound];

    /// <summary>The direction of each cut on the screen.</summary>
    public float[] p_CommandAngle = [];
    public RABBIT_SE[] p_SE = [];
    public SceneObject? p_YajiData;
    public RABBIT_CUT_CAMERA_TBL[] p_CameraTbl = [];
    public float CAMERA_MOVE_CNT = 20;
    public Vector3 EFF_CUT_SCALE = new(3, 3, 3);
    public Vector3 EFF_CUT_CHILD_ROT = new(90, 90, 0);

    MOVE_MG014_RABBIT_CUT s_MoveFlag;
    SceneObject? s_EffCutData;
    qzTouchCheck_SideLine s_CommandTask = null!;

    /// <summary>The number of cuts made.</summary>
    int s_PlayNum;
    int s_CameraNo;

    SceneObject CutPoint => Object.Child($"{CutPointPath}{s_PlayNum:00}")!;

    public static scr014_RabbitCut? SetInit(SceneObject model, Camera camera, SceneObject? cutEffect, SceneObject? tapGuide) =>
        Bind<scr014_RabbitCut>(model, camera, task => task.s_EffCutData = cutEffect);

    public override bool CheckTimeEndTiming() => s_MoveFlag == COMMAND;

    public override bool CheckEnd() => s_MoveFlag == END;

    public override float GetCommandEndRatio() => s_PlayNum / (float)p_CommandAngle.Length;

    protected override IEnumerator<Wait> Steps()
    {
        // Not before now: the strokes are measured on the screen, and the camera has only just come to rest.
        s_YajiData = Staging.Guide(Object, p_YajiData);
        while (s_PlayNum < p_CommandAngle.Length)
        {
            yield return Play(MoveCameraIfDue());
            AskForCut();
            s_MoveFlag = COMMAND;
            yield return Wait.Until(() => s_CommandTask.qzCheckSideLineCommand() == SIDE_LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND);
            s_CommandTask.qzReleaseSideLineCommandTask();
            ShowCut();
            s_MoveFlag = ANIM;
            yield return Animations.PlayThrough(s_PlayNum);
            s_PlayNum++;
        }

        s_MoveFlag = END;
    }

    IEnumerator<Wait> MoveCameraIfDue()
    {
        if (s_CameraNo < p_CameraTbl.Length && s_PlayNum >= p_CameraTbl[s_CameraNo].PlayNo)
        {
            s_MoveFlag = CAMERA_MOVE;
            qzMoveCamera.Entry_Kill(s_pCamera, p_CameraTbl[s_CameraNo++].CameraData, CAMERA_MOVE_CNT);
            yield return FrameCounter.Frames(CAMERA_MOVE_CNT);
        }
    }

    void AskForCut()
    {
        var centre = qzModel_Matrix.Get_ScreenTranse(CutPoint, bTouch: true);
        s_CommandTask = qzTouchCheck_SideLine.qzSetCheckSideLineCommandTask(Object, centre.X, centre.Y, p_CommandAngle[s_PlayNum],
            qzTouchCheck.KELU_LINE_DIST / 4, qzTouchCheck.CHECK_LINE_COMMAND_WID_DEF * 2, false);
        s_CommandTask.CountsParts = true;
        s_YajiData!.Line360_MdlFollow_3D(CutPoint, MG_LINE_PAT_NO.MG_LINE_PAT_HASEN_01, CutPoint.LocalAngles);
        s_CommandTask.qzPassSideLineCommandYaji(s_YajiData);
    }

    void ShowCut()
    {
        SoundManager.playSEone(SeTbl[(int)p_SE[s_PlayNum]]);
        var effect = func_Effect.Entry_TRS(s_EffCutData!, Vector3.Zero, EFF_CUT_CHILD_ROT, EFF_CUT_SCALE);
        effect.SetParent(CutPoint, keepWorldPose: false);
        effect.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_3D_01);
    }
}
