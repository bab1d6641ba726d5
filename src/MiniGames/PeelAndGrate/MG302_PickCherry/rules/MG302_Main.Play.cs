using static Kelu.MiniGames.MG302.eMG302_INGRED_RESULT;

namespace Kelu.MiniGames.MG302;

// Play: what becomes of each flick.
sealed partial class MG302_Main
{
    enum Step { Wait, Direction }

    const int MeterMode = 2;

    /// <summary>In design units, so that they hide neither what lies in the bowl nor what comes next.</summary>
    static readonly Vector3 HeartsBesideBowl = new(150, 60, 0);

    /// <summary>From the landing of an ingredient until it counts for the end.</summary>
    const float c_fFrm_WaitEffect = 72;
    const int c_iAddScore = 500, c_fAddTime = 60, c_iAddTimeScore = 200;
    const float c_fFrm_ChellengeScoreTime = 600;

    static readonly HastePoints s_points = new(c_iAddScore, c_iAddTimeScore, c_fFrm_ChellengeScoreTime);

    Step m_iProc;
    int m_iClearCount, m_iIntoCount, m_iContCounter, m_iGameLevel;
    int m_iDirectionIngredNo = -1;
    float m_fFrm_TimeScore;

    /// <summary>The good flicks.</summary>
    public override int Done => m_iClearCount;

    protected override int Goal => MG302_Tbl.Goal;

    /// <summary>A flick is still to be judged, or to be seen to its end.</summary>
    protected override bool IsBusy => m_iProc == Step.Direction || m_iIntoCount < m_iClearCount
        || (!IsOver && Array.Exists(m_cmpIngreds, static ingred => ingred?.IsEndInput() == true));

    /// <summary>In play for points, a slow flick can only be made good after its pause.</summary>
    public Tip? Advice => m_iProc == Step.Direction
        ? m_cmpIngreds[m_iDirectionIngredNo]?.GetInputResult() == _FAST ? Tip.Fast : IsChallenge ? null : Tip.Slow
        : IsOver ? null : Kind == 0 ? Tip.Cherry : Tip.Clam;

    protected override void Play()
    {
        if (m_iProc == Step.Direction) ProcDirection();
        else
        {
            if (!IsOver) ProcWait();
            CheckSuccessIngred();
        }

        m_fFrm_TimeScore = Math.Min(m_fFrm_TimeScore + qzSysDef.qzCOUNT_UP(), c_fFrm_ChellengeScoreTime);
        if (IsOver || HasTimeRunOut) EndAll();
    }

    void ProcWait()
    {
        MakeIngred(MG302_Tbl.s_fMG302AppWaitFrmTbl[m_iGameLevel]);
        for (int i = 0; i < m_cmpIngreds.Length; i++) WatchIngred(i);
        if (m_iDirectionIngredNo >= 0)
        {
            for (int i = 0; i < m_cmpIngreds.Length; i++)
                if (i != m_iDirectionIngredNo) m_cmpIngreds[i]?.SetPause();
            m_iProc = Step.Direction;
        }

        UpdateGameLevel();
    }

    /// <summary>Fills the empty places.</summary>
    void MakeIngred(float waitFrames)
    {
        for (int i = 0; i < m_cmpIngreds.Length; i++)
        {
            if (m_cmpIngreds[i] != null) continue;

            int? pose = m_iMgParameter == 0 ? MG302_Tbl.DrawPose() : null;
            var ingred = MG302_Ingred.Entry(
                m_resIngred[Kind], m_objMainParent, c_vec3Pos_IngredBase + MG302_Tbl.Places[i], pose, waitFrames);
            ingred.Initialize(m_objLinkedTpCollider, m_resShibuki, m_resGusha);
            m_cmpIngreds[i] = ingred;
            m_cmpIngredShells[i] = MG302_Shell.Entry(m_resIngredShell[Kind], m_objMainParent, ingred.Object, pose);
        }
    }

    void WatchIngred(int i)
    {
        if (m_cmpIngreds[i] is not { } ingred) return;

        if (ingred.IsAppEnd() || ingred.IsSlowEnd()) ingred.SetProcWaitInput();
        else if (ingred.IsFastEnd()) Remove(i);
        else if (ingred.IsEndInput()) Judge(i, ingred);
    }

    void Judge(int i, MG302_Ingred ingred)
    {
        switch (ingred.GetInputResult())
        {
            case _GOOD or _GREAT:
                bool isGreat = ingred.GetInputResult() == _GREAT;
                ingred.SetProcGood(c_vec3Pos_IngredMass, isGreat);
                m_cmpIngredShells[i]!.SetProcEscape(c_vec3Pos_ToolBatInit + MG302_Tbl.Places[i]);
                m_iClearCount++;
                m_iContCounter++;
                ChallengeScoreAdd(isGreat);
                break;
            case _NONE:
                ingred.SetProcSlow();
                break;
            case var result:
                if (result == _SLOW) ingred.SetProcSlow();
                else ingred.SetProcFast();
                m_iDirectionIngredNo = i;
                m_iContCounter = 0;
                task_ChallengeCombo.ResetComboNum();
                break;
        }
    }

    /// <summary>All others wait while a bad flick shows what comes of it.</summary>
    void ProcDirection()
    {
        var ingred = m_cmpIngreds[m_iDirectionIngredNo]!;
        if (ingred.IsFastEnd()) Remove(m_iDirectionIngredNo);
        else if (ingred.IsSlowEnd()) ingred.SetProcWaitInput();
        else if (!IsChallenge && ingred.GetInputResult() == _SLOW && qzInput.IsTpDatJust()) ingred.CutSlowShort();
        else return;

        if (ingred.GetInputResult() == _SLOW && !HasTimeRunOut) Caption.Say(Tip.Slow);
        for (int i = 0; i < m_cmpIngreds.Length; i++)
            if (i != m_iDirectionIngredNo) m_cmpIngreds[i]?.SetReStart();
        m_iDirectionIngredNo = -1;
        m_iProc = Step.Wait;
    }

    /// <summary>Takes what has landed in the bowl.</summary>
    void CheckSuccessIngred()
    {
        for (int i = 0; i < m_cmpIngreds.Length; i++)
        {
            if (m_cmpIngreds[i] is not { } ingred || !ingred.IsGoodEnd()) continue;

            eff_PT_ox.SpreadHearts(m_resEfGood, ingred.Object, HeartsBesideBowl, size: 0.45f);
            ingred.Release();
            m_cmpIngreds[i] = null;
            m_cmpIngredMass.Add();
            task_Func.Entry_Frame(Object, c_fFrm_WaitEffect, CallBack_AddIntoCount, this);
            m_cmpLinkedMeter?.Set(m_iClearCount, MeterMode);
        }
    }

    static void CallBack_AddIntoCount(object? game) => ((MG302_Main)game!).m_iIntoCount++;

    /// <summary>A mistake at the highest level leads back to the lowest.</summary>
    void UpdateGameLevel()
    {
        var runs = MG302_Tbl.m_iMG302GameLevelTbl;
        if (m_iGameLevel == runs.Length)
        {
            if (m_iContCounter < runs[^1]) m_iGameLevel = 0;
        }
        else if (m_iContCounter >= runs[m_iGameLevel])
        {
            m_iGameLevel++;
        }
    }

    void ChallengeScoreAdd(bool isGreat)
    {
        s_points.Add(isGreat, m_fFrm_TimeScore, c_fAddTime);
        m_fFrm_TimeScore = 0;
    }

    void EndAll()
    {
        foreach (var ingred in m_cmpIngreds) ingred?.SetEnd();
    }

    void Remove(int i)
    {
        m_cmpIngreds[i]!.Release();
        m_cmpIngredShells[i]!.Release();
        (m_cmpIngreds[i], m_cmpIngredShells[i]) = (null, null);
    }
}
