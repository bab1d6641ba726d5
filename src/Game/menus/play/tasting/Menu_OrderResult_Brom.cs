/*
 * Seats an eater and plays a meal as a small state machine that OnUpdate drives. EntryBrom stores
 * place and verdict, OnStarted makes the character from them, and the step goes from Seat to Ready
 * once the character has started. A meal begins with the status STAY_KANSEI_EAT and swings between
 * Bite and Pause until m_iPara_EatCnt bites are done, which leads to Full. StopEat and SkipEat
 * break it off from outside, and ResumeEat takes a further bite.
 */
using static Kelu.Game.eMENU_BROM_STATUS;

namespace Kelu.Game;

/// <summary>
/// Who eats at the table: Brom, or Kelu. This file takes the bites, with a pause after each; how the eater reacts is in the
/// other.
/// </summary>
public sealed partial class Menu_OrderResult_Brom : Component
{
    /// <summary>
    /// Steps without a case in OnUpdate, such as Ready, Stopped and Full, rest until a call from
    /// outside sets another.
    /// </summary>
    enum Step { Seat = 0, StartEating = 40, Bite = 41, Pause = 43, Full = 44, Stopped = 45, Leave = 20, Ready = 80 }

    const float F_BROM_OUT_Y_DOWN = -184, FRAME_BROM_MOVE_OUT = 10;
    const float FRAME_EAT_MAX = 30, FRAME_EAT_WAIT = 10;

    /// <summary>Kelu and Brom.</summary>
    public SceneObject[] m_prefabKeluControl_Array = [];

    Step m_iProc;
    int m_sCnt, m_iPara_EatCnt = 5;
    /// <summary>
    /// m_fFrame belongs to the current step, while m_fFrame_Eat runs over the whole meal, pauses
    /// included. m_fFarma_All stays 0 until SetOkyakuEat_FramePara is called.
    /// </summary>
    float m_fFrame, m_fFrame_Eat, m_fFarma_All;
    float m_fFrame_EatMax = FRAME_EAT_MAX, m_fFrame_EatWaitMax = FRAME_EAT_WAIT;
    bool m_bEatOn, m_bHakken, m_bOrderKeluMode;
    RESULT_BROM m_eResult;
    Vector3 m_vec3Pos_Brom, m_vec3Rot_Brom, m_vec3Sca_Brom;
    keluControl m_compKeluControl = null!;

    public static Menu_OrderResult_Brom EntryBrom(SceneObject objPrefab, Vector3 vec3Pos, Vector3 vec3Rot, Vector3 vec3Sca,
        SceneObject objOya, RESULT_BROM eResult, bool bHakken)
    {
        // The values are only stored here; OnStarted applies them to the character, which doesn't
        // exist yet.
        var eater = Placing.Copy<Menu_OrderResult_Brom>(objPrefab, objOya);
        (eater.m_vec3Pos_Brom, eater.m_vec3Rot_Brom, eater.m_vec3Sca_Brom) = (vec3Pos, vec3Rot, vec3Sca);
        (eater.m_eResult, eater.m_bHakken) = (eResult, bHakken);
        return eater;
    }

    /// <summary>Seats Kelu; only before the start.</summary>
    public void SetKeluMode() => m_bOrderKeluMode = true;

    /// <summary>
    /// Turns false again as soon as the meal begins, so wait for it before that.
    /// </summary>
    public bool IsOkyakuStart() => m_iProc == Step.Ready;

    public bool IsAnimEnd() => m_compKeluControl.IsAnimEnd_KeluControl();

    /// <summary>Plans all bites anew or, with <paramref name="bAdd"/>, only those that are still to come.</summary>
    public void SetOkyakuEat_FramePara(float fFrame_EatMax, float fFrame_EatWaitMax, int iPara_EatCnt, bool bAdd)
    {
        // Taken before the fields change, as the bites already eaten lasted the old length. With
        // bAdd, 2 bites done at 30 + 10 frames and a new plan of 5 bites at 20 + 10 give 40 × 2 +
        // 30 × 3 = 170.
        float before = GetOkyakuEatFrameOne_Max();
        m_fFarma_All = bAdd
            ? before * m_sCnt + (fFrame_EatMax + fFrame_EatWaitMax) * (iPara_EatCnt - m_sCnt)
            : before * iPara_EatCnt;
        (m_fFrame_EatMax, m_fFrame_EatWaitMax, m_iPara_EatCnt) = (fFrame_EatMax, fFrame_EatWaitMax, iPara_EatCnt);
    }

    public float GetOkyakuEatFrame() => m_fFrame_Eat;

    public float GetOkyakuEatFrame_Max() => m_fFarma_All;

    public float GetOkyakuEatFrameOne_Max() => m_fFrame_EatMax + m_fFrame_EatWaitMax;

    /// <summary>Whether a bite begins in this frame.</summary>
    public bool IsOkyakuEat() => m_bEatOn;

    /// <summary>
    /// A bite counts once its frames are over, so this is still 0 during the first one.
    /// </summary>
    public int GetEatCnt() => m_sCnt;

    public void StopEat() => m_iProc = Step.Stopped;

    public void SkipEat() => m_iProc = Step.Full;

    public void ResumeEat(bool bGoodOn)
    {
        (m_bGoodOn, m_bResumeOn) = (bGoodOn, true);
        // Keeps the count and the meal's running frames. A bite that was broken off starts over,
        // and after a full meal of 5 this adds a sixth, which leads to Full again after its pause.
        BeginBite();
    }

    protected override void OnStarted()
    {
        // Index 0 is Kelu and 1 is Brom, the order in which OrderResultScene fills the array.
        var character = m_prefabKeluControl_Array[m_bOrderKeluMode ? 0 : 1].Copy(Object);
        character.At(m_vec3Pos_Brom).LocalAngles = m_vec3Rot_Brom;
        character.LocalScale = m_vec3Sca_Brom;
        m_compKeluControl = character.GetInTree<keluControl>()!;
        m_compKeluControl.SetUseTool(true);
    }

    protected override void OnUpdate()
    {
        // Cleared before the steps run, so the mark lasts from the start of a bite to the next
        // OnUpdate.
        m_bEatOn = false;
        switch (m_iProc)
        {
            case Step.Seat when m_compKeluControl.IsStartFunc():
                SetOkyakuStatus(SHISHOKU_WAIT_DIRECT);
                m_iProc = Step.Ready;
                break;
            case Step.StartEating:
                (m_sCnt, m_fFrame_Eat) = (0, 0);
                BeginBite();
                break;
            case Step.Bite when Count(m_fFrame_EatMax):
                SoundManager.playSEoneShot(SE.SE_KYOTSU_AJIMI_EAT);
                m_sCnt++;
                m_iProc = Step.Pause;
                break;
            case Step.Pause when Count(m_fFrame_EatWaitMax):
                if (m_sCnt < m_iPara_EatCnt) BeginBite();
                else SetOkyakuStatus(STAY_KANSEI_EAT_WAIT);
                break;
        }
    }

    bool Count(float frames)
    {
        m_fFrame_Eat += qzSysDef.qzCOUNT_UP();
        return FrameCounter.Reaches(ref m_fFrame, frames);
    }

    void BeginBite()
    {
        (m_iProc, m_fFrame, m_bEatOn) = (Step.Bite, 0, true);
        PlayBite();
    }

    void Leave()
    {
        // Only x and z are kept: -184 is the height to reach, not a distance to fall. The step
        // stays as it is.
        var eater = m_compKeluControl.Object;
        task_ModelCircleJump.Entry(eater, eater.LocalPosition.WithY(F_BROM_OUT_Y_DOWN), 0, FRAME_BROM_MOVE_OUT,
            in_bAutoRelease: true);
    }
}
