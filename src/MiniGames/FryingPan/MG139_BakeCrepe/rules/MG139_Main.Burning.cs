using static Kelu.MiniGames.MG139.MG139_Main.Proc;

namespace Kelu.MiniGames.MG139;

// A crêpe that waits too long burns, and is thrown away.
sealed partial class MG139_Main
{
    const float c_fFrm_ScorchLimit = 4 * qzSysDef._FPS_UPDATE, c_fFrm_WaitScorchDirection = 2.5f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_CallBackAppEfGusha = 0.5f * qzSysDef._FPS_UPDATE;

    /// <summary>
    /// The share of the limit after which the player is told to hurry: two calm turns of the spreader still fit in. One swipe
    /// takes less time than to read what is asked for.
    /// </summary>
    const float WarningToSpread = 0.4f, WarningToSwipe = 0.65f;

    const float c_fHeight_IngredOut = 5, c_fFrm_IngredOut = 0.25f * qzSysDef._FPS_UPDATE;
    const SE c_seMissOut = SE.SE_WD1_KYOTSU_FADE_OUT;

    static readonly Vector3 c_vec3Pos_IngredOut = new(50, 2.85f, 0), c_vec3Adjust_EfGusha = new(100, 100, 0);

    /// <summary>Frames for which the player has kept it waiting.</summary>
    float m_fScorchTimer;

    float Warning => m_iProc <= RollTonboTouched_After ? WarningToSpread : WarningToSwipe;

    bool IsBurnWatched => m_iProc is (>= RollTonboWaitTouch and <= RollTonboTouched_After)
        or WaitInputTurnOver or WaitInputRemoveIngred or PreFallIngredEx;

    void WatchScorch()
    {
        if (!IsBurnWatched) return;

        m_fScorchTimer += qzSysDef.qzCOUNT_UP();
        if (m_fScorchTimer >= c_fFrm_ScorchLimit) m_iProc = Burn();
        else if (m_fScorchTimer >= c_fFrm_ScorchLimit / 2) m_cmpMGNormalSmoke.SetPreScorch();
        else m_cmpMGNormalSmoke.SetNormal();
    }

    Proc Burn()
    {
        m_cmpMGNormalSmoke.SetScorch();
        ReleaseSwipe();
        if (m_cmpTool_Tonbo != null) SendSpreaderAway();
        if (m_cmpTool_Knife != null) SendKnifeAway();
        task_Func.Entry_Frame(Object, c_fFrm_CallBackAppEfGusha, _ => ShowFailure(), null);
        m_cmpIngred.SetProcScorch();
        m_iClearCount = 0;
        m_fCounter = 0;
        return WaitScorchDirection;
    }

    void ShowFailure()
    {
        var seen = qzModel_Matrix.Get_ScreenTranse(m_cmpIngred.Object) + c_vec3Adjust_EfGusha;
        eff_Gusha.Entry(m_resEfGusha, seen.WithZ(defineApl.Z_EFF));
    }

    Proc FollowBurning()
    {
        if (m_iProc == WaitScorchDirection)
        {
            if (!FrameCounter.Reaches(ref m_fCounter, c_fFrm_WaitScorchDirection)) return WaitScorchDirection;

            PutToolsAway();
            m_cmpMove = Jump(m_cmpIngred, Outside(c_vec3Pos_IngredOut), c_fHeight_IngredOut, c_fFrm_IngredOut);
            SoundManager.playSE(c_seMissOut);
            MoveCamera(InitialView, c_fFrm_MoveCamera);
            m_cmpMGNormalSmoke.SetStop();
            return WaitIngredEscape;
        }

        if (!HasMoved(ref m_cmpMove) || !HasCameraArrived()) return WaitIngredEscape;

        m_cmpIngred.Release();
        m_fScorchTimer = 0;
        return BringNext();
    }
}
