using static Kelu.MiniGames.MG230.MG230_Main.Proc;

namespace Kelu.MiniGames.MG230;

// Knocking on the pan whenever the ring has dropped in, until the omelette is a roll.
sealed partial class MG230_Main
{
    const float c_fFrm_TonTonPanMove = 0.1f, c_fRot_TonTonPanMove = 30, c_fHeight_HandTonTon = -6;
    const float c_fFrm_CameraCompMove = 0.5f * qzSysDef._FPS_UPDATE, c_fFrm_CompDirection = 2 * qzSysDef._FPS_UPDATE;
    const SE c_seTonTon = c_seSet, c_seTouch = SE.SE_1ST_FINGER_TEST, c_seMiss = SE.KELU4_MGCOM_FUKU;

    /// <summary>How hard the ring is, by the taps in a row.</summary>
    static readonly int[] c_iDifficulty_TonTonTbl = [0, 0, 1, 1, 1, 2, 2, 2, 2, 2];

    /// <summary>The share of its usual time that a knock takes, by that difficulty.</summary>
    static readonly float[] c_fPara_TonTonTbl = [1, 0.75f, 0.5f];

    static readonly MOVE_CAMERA_PARA FinalView = new(88, new(74.04176f, 4.3f, 0), new(300, 0, 0));
    static readonly Vector3 c_vec3Pos_TimingTouch = new(0, -100, 0);
    static readonly Vector3 c_vec3Pos_HandInit = new(12, 16, 40), c_vec3Pos_HandTonTon = new(7, 17, 21);

    SceneObject m_objHand = null!;
    int m_iTimingClearCnt;
    bool m_bTweenEnd;

    /// <summary>The last tap came before the ring.</summary>
    bool _wasHasty;

    qzTween m_cmpTween = null!;

    public task_TimingTouch m_cmpTimingTouch { get; private set; } = null!;

    int Difficulty => c_iDifficulty_TonTonTbl[m_iTimingClearCnt];

    Proc BringRing()
    {
        m_iClearCnt++;
        var (x, y, z) = (c_vec3Pos_TimingTouch.X, c_vec3Pos_TimingTouch.Y, c_vec3Pos_TimingTouch.Z);
        m_cmpTimingTouch = task_TimingTouch.Entry(m_resTimingTouch, m_objMainParent2D, x, y, z);
        m_objHand = PlayerHand.Left(m_objMainParent, HandPose.Fist).Object.At(c_vec3Pos_HandInit).Turned(10, 40, 0);
        task_ModelCircleJump.Entry(m_objHand, c_vec3Pos_HandTonTon, 0, c_fFrm_HandInto, in_bAutoRelease: true);
        return ShowRing();
    }

    Proc ShowRing()
    {
        m_cmpTimingTouch.SetApp((eTIMING_TOUCH_DIFFICULTY)Difficulty);
        return WaitTonTonInput;
    }

    Proc AwaitKnock()
    {
        if (m_cmpTimingTouch.IsEnd())
        {
            _wasHasty = false;
            FallBack();
            ShowRing();
        }

        if (!qzCommon.chkTPcellJust(m_cmpPan.m_objLinkedColliderAround)) return WaitTonTonInput;
        if (m_cmpTimingTouch.IsWait()) return Knock();

        SoundManager.playSE(c_seMiss);
        _wasHasty = m_cmpTimingTouch.m_eProc != eTIMING_TOUCH_PROC._DIS_APP;
        FallBack();
        m_cmpTimingTouch.SetForceDisApp();
        return WaitTonTonTimingEnd;
    }

    /// <summary>Nothing may ask for a knock that can't come any more.</summary>
    void SendRingAway()
    {
        if (m_cmpTimingTouch != null) m_cmpTimingTouch.SetForceDisApp();
    }

    /// <summary>The ring gets a little easier, and one tap in time makes up for it.</summary>
    void FallBack() => m_iTimingClearCnt = m_iTimingClearCnt switch { < 2 => 0, < 5 => 1, _ => 4 };

    Proc Knock()
    {
        _wasHasty = false;
        m_cmpTimingTouch.SetForceDisApp();
        float para = c_fPara_TonTonTbl[Difficulty], seconds = c_fFrm_TonTonPanMove * para;
        m_bTweenEnd = false;
        m_cmpTween = qzTween.Initialize(m_objPan, bReset: false, bRelease: false)!;
        m_cmpTween.InOutTime(seconds);
        m_cmpTween.RotateRelativeX(c_fRot_TonTonPanMove);
        m_cmpTween.CallBack((_, _) => m_bTweenEnd = true, null);
        m_cmpTween.LoopCount(1);
        m_cmpTween.Execute();

        ResetScorchCounter();
        SoundManager.playSE(c_seTouch);
        SoundManager.playSE(c_seTonTon);
        SoundManager.playSE(c_sePan, PanVolume);
        m_cmpIngred.SetProcPlayTonTon(para);
        m_iTimingClearCnt = Math.Min(m_iTimingClearCnt + 1, c_iDifficulty_TonTonTbl.Length - 1);
        float frames = seconds * qzSysDef._FPS_UPDATE * 2;
        task_ModelCircleJump.Entry(m_objHand, c_vec3Pos_HandTonTon, c_fHeight_HandTonTon, frames, in_bAutoRelease: true);
        return WaitTonTonEnd;
    }

    Proc GoOnAfterKnock()
    {
        if (m_cmpIngred.IsProcWaitTonTon)
        {
            m_cmpTween.Release();
            return ShowRing();
        }

        if (!m_cmpIngred.IsEnd) return WaitTonTonEnd;

        m_cmpTween.Release();
        MoveCamera(FinalView, c_fFrm_CameraCompMove);
        MovePan(c_vec3FoldUpPanPosition, c_fFrm_CameraCompMove, c_vec3FoldUpPanRotation);
        m_cmpIngred.SlideToMiddle(c_fFrm_CameraCompMove);
        task_ModelCircleJump.Entry(m_objHand, c_vec3Pos_HandInit, 0, c_fFrm_HandInto, in_bAutoRelease: true);
        m_iClearCnt++;
        return CompDirectionCameraMove;
    }

    Proc Celebrate()
    {
        m_cmpLinkedAreaKira.SetExecute();
        return CompDirection;
    }
}
