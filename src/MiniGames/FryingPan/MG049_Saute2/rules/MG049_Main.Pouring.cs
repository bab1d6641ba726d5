using static Kelu.MiniGames.MG049.MG049_Main.Proc;

namespace Kelu.MiniGames.MG049;

// What is poured into the pan: an egg before play begins, and then what the player swipes in.
sealed partial class MG049_Main
{
    const float c_fRot_InIngredInput = 225, InIngredX = 64;
    const float c_fLength_InIngredEscape = -50, c_fFrm_InIngredEscape = 0.5f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_InIngredOut = 0.2f * qzSysDef._FPS_UPDATE, c_fFrm_InIngredAfCallBackIn = 0.5f * qzSysDef._FPS_UPDATE;

    /// <summary>Who traces the arrow a little short has still poured.</summary>
    const float ArrowStretch = 1.15f;

    const SE c_seAppInIngred = SE.SE_MOYACHI_CHIGIRI_UGOKASU, c_seYakuOneShot = SE.SE_KYOTSU_YAKU_ONESHOT_KYOU;

    static readonly Vector3 c_vec3InIngredOutPosition = new(43, 18.5f, 0);

    int m_iInIngredCount;
    qzTouchCheck_Line? m_cmpInput_Line;
    task_ModelCircleJump m_cmpMoveInIngred = null!;

    /// <summary>The container that waits or pours.</summary>
    public MG_InIngredAnim m_cmpInIngred { get; private set; } = null!;

    Vector3 InIngredPlace => new(InIngredX, _dish.InIngredHeight, 0);

    Proc BringEgg()
    {
        m_cmpInIngred = MG_InIngredAnim.Entry(m_resInIngredEx, InIngredPlace)!;
        m_cmpInIngred.Set_OutMove(false);
        MG_IngredName.SetIngredName_RecpeTbl(MG_INGRED_DISP_TBL_NO_._0);
        CoverFoodSoon();
        return PreWaitInIngred;
    }

    Proc TakeEgg()
    {
        m_cmpIngred.Model.Mix();
        m_cmpIngred.SetColor(0);
        SoundManager.playSE(c_seYakuOneShot);
        SendContainerAway(autoRelease: false);
        return PreWaitOutInIngred;
    }

    void SendContainerAway(bool autoRelease) => m_cmpMoveInIngred = task_ModelCircleJump.Entry(m_cmpInIngred.Object,
        m_cmpInIngred.Object.LocalPosition + new Vector3(c_fLength_InIngredEscape, 0, 0), 0, c_fFrm_InIngredEscape,
        in_bAutoRelease: autoRelease);

    Proc PutContainerAway(Proc next)
    {
        m_cmpMoveInIngred.Release();
        return next;
    }

    /// <summary>Brings the next container in place of the last one; after the last of all it is time to shake again.</summary>
    Proc BringNextIngred()
    {
        if (m_cmpInIngred != null) m_cmpInIngred.Release();
        if (m_iInIngredCount == m_resInIngreds.Length)
        {
            m_cmpInIngred = null!;
            m_iContinousCount = 0;
            return Normal_Wait;
        }

        m_cmpInIngred = MG_InIngredAnim.Entry(m_resInIngreds[m_iInIngredCount], InIngredPlace)!;
        m_cmpInIngred.Set_AnimStart(false);
        m_cmpInIngred.Set_OutMove(false);
        m_cmpInIngred.Object.Add(new SphereCollider { Center = new(0, 2, 0), Radius = 6, IsTrigger = true });
        SoundManager.playSE(c_seAppInIngred);
        return InIngred_WaitApp;
    }

    Proc AskForPour()
    {
        m_cmpInput_Line =
            qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, m_cmpInIngred.Object, c_fRot_InIngredInput, false);
        m_cmpInput_Line.AcceptStraight();
        m_cmpInput_Line.qzSetLineCommandYaji(m_cmpLinkedYajiInIngred);
        m_cmpLinkedYajiInIngred.CellLineScale_Per(1, 1, ArrowStretch);
        return InIngred_WaitInput;
    }

    bool IsSwiped() => m_cmpInput_Line?.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND;

    void ReleaseSwipe()
    {
        m_cmpInput_Line?.qzReleaseLineCommandTask();
        m_cmpInput_Line = null;
    }

    Proc Pour()
    {
        MG_IngredName.SetIngredName_RecpeTbl(_dish.InIngredPaths[m_iInIngredCount].Caption);
        ReleaseSwipe();
        m_cmpInIngred.Set_AnimStart(true);
        CoverFoodSoon();
        return InIngred_WaitIn;
    }

    /// <summary>What the first container holds is seen running over the food, once it has had time to fall.</summary>
    void CoverFoodSoon() =>
        task_Func.Entry_Frame(Object, c_fFrm_InIngredAfCallBackIn, _ => m_cmpIngred.Model.Cover(), null);

    Proc TakeIngred()
    {
        m_cmpIngred.SetInIngred(m_iSauteLevel);
        if (++m_iInIngredCount == m_resInIngreds.Length) Praise();
        m_cmpMoveInIngred = task_ModelCircleJump.Entry(m_cmpInIngred.Object, c_vec3InIngredOutPosition, 0, c_fFrm_InIngredOut);
        m_bIntoAf = false;
        return InIngred_WaitOut;
    }
}
