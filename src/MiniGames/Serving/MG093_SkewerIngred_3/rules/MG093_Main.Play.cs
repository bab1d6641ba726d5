using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.MiniGames.MG093;

// Play: aiming, thrusting, and showing off a full skewer.
sealed partial class MG093_Main
{
    const int c_iAddScore = 400, c_iAddBonusScore = 4000, c_iAddTimeScore = 100, c_fAddTime = 1800;
    const float c_fFrm_Make = 15, c_fFrm_Effect = 90, c_fFrm_ChellengeScoreTime = 600;
    const float c_fPosX_MoveLimit = 20, c_fEfAdjust = 2, c_fWidth_CircleKira = 150, c_fHeight_CircleKira = 250;

    /// <summary>Whoever takes the skewer again sooner needs no reminder of how to begin.</summary>
    const float RestFrames = 60;

    static readonly Vector3 c_vec3EfScale = new(0.1f), c_vec3EfRotation = new(90, 0, 0), c_vec3AppKiraAdjust = new(0, 100, 0);

    readonly MG093_Ingred?[] m_cmpKasutera = new MG093_Ingred?[MG093_Tbl.Lanes];

    /// <summary>By lane, what lies ready for the next skewer.</summary>
    readonly MG093_Ingred?[] _ready = new MG093_Ingred?[MG093_Tbl.Lanes];

    readonly float[] m_fAppCounter = new float[MG093_Tbl.Lanes];
    Step m_iProc;
    MG093_Spit m_cmpSpit = null!;
    bool m_bMakeStart, m_bPreTouch;
    int m_iLevel, m_iComboCount, m_iAppIngredNum, m_iStartStabNum, _full;
    float m_fCounter, m_fFrm_TimeScore, _rested;

    enum Step { Wait, WaitSpitDirection, WaitEffectDirection, WaitSpitReturn, End }

    /// <summary>The pieces on the board by lane; null for an empty one.</summary>
    public IReadOnlyList<MG093_Ingred?> Rolling => m_cmpKasutera;

    /// <summary>So many pieces are on the skewer.</summary>
    public int Threaded => m_cmpSpit.GetStabNum;

    /// <summary>The skewers on their plate.</summary>
    public override int Done => _full;

    protected override int Goal => c_iClearCount;

    protected override bool IsBusy => m_iProc != Step.End && (m_iProc != Step.Wait || !m_cmpSpit.IsPreReady);

    public bool CanAim => m_iProc == Step.Wait && m_cmpSpit is { m_iProc: SpitStep.Ready };

    public Tip? Advice => m_bPreTouch ? Tip.LetGo : (_rested >= RestFrames ? Tip.Slide : null);

    protected override void Play()
    {
        switch (m_iProc)
        {
            case Step.Wait:
                CheckStabs();
                CheckSides();
                MakeKasutera();
                WatchSpit();
                RemoveEscaped();
                break;
            case Step.WaitSpitDirection when m_cmpSpit.m_iProc == SpitStep.CompDirectionEnd: Celebrate(); break;
            case Step.WaitEffectDirection when FrameCounter.Reaches(ref m_fCounter, c_fFrm_Effect):
                Finished.Take(m_cmpSpit.PutDown()).SetAutoKill();
                (m_iProc, m_fCounter) = (Step.WaitSpitReturn, 0);
                break;
            case Step.WaitSpitReturn when FrameCounter.Reaches(ref m_fCounter, MG093_Spit.c_fFrm_Move):
                _full++;
                m_iProc = IsOver ? Step.End : Step.Wait;
                if (!IsOver) BringSkewer();
                break;
        }

        m_fFrm_TimeScore = Math.Min(m_fFrm_TimeScore + qzSysDef.qzCOUNT_UP(), c_fFrm_ChellengeScoreTime);
    }

    void BringSkewer()
    {
        m_cmpSpit = MG093_Spit.Entry(m_resToolSpit, m_objMainParent, 0);
        m_objLinkedGuideObject.At(0, 0, 0);
        m_fFrm_TimeScore = 0;
        m_bPreTouch = false;
        m_bMakeStart = true;
    }

    /// <summary>Only what the tip meets from the front slides onto the skewer.</summary>
    void CheckStabs()
    {
        if (m_cmpSpit.m_iProc != SpitStep.Stab) return;
        float tip = m_cmpSpit.GetTipWorldPosition.Z;
        for (int lane = 0; lane < m_cmpKasutera.Length; lane++)
        {
            if (m_cmpKasutera[lane] is not { IsJump: false, m_bHit_Tip: true } piece) continue;
            if (tip <= piece.Object.Position.Z)
            {
                piece.m_bHit_Tip = false;
                continue;
            }

            if (m_cmpSpit.GetAllStab) continue;
            Thread(piece);
            m_cmpKasutera[lane] = null;
            MG_NumberScore.AddScore(c_iAddScore);
            if (m_cmpSpit.GetAllStab)
            {
                Fill();
                return;
            }

            SoundManager.playSEone(SE.SE_JYOUCHU_MARU_HYOUJI);
        }
    }

    void Thread(MG093_Ingred piece)
    {
        // On the board, where it cuts no piece.
        var place = new Vector3(
            m_cmpSpit.Object.LocalPosition.X, MG093_Scene.BoardHeight + 0.2f, piece.Object.LocalPosition.Z + c_fEfAdjust);
        var burst = eff_EF_Shock_02.SetInit(m_resEfShock02, m_objMainParent, place, c_vec3EfScale);
        burst.Object.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_DEFALUT);
        burst.Object.LocalAngles = c_vec3EfRotation;
        m_cmpSpit.SetKasuteraObject(piece);
        Caption.ReportSuccess();
    }

    /// <summary>The skewer has its fourth piece. All in one thrust earn a bonus.</summary>
    void Fill()
    {
        if (m_iStartStabNum < 1)
        {
            MG_NumberScore.AddScore(task_ChallengeCombo.GetNowScore(c_iAddBonusScore, -1));
            task_ChallengeCombo.AddComboNum(false);
            MoveClock.m_AddTime = c_fAddTime;
            m_cmpLightEx.EntryPTLightEx(m_cmpSpit.Object, c_vec3AppKiraAdjust);
            PraiseSound.Play(Praise.Hearts);
        }
        else
        {
            task_ChallengeCombo.ResetComboNum();
            SoundManager.playSEone(SE.SE_JYOUCHU_MARU_HYOUJI);
        }

        MG_NumberScore.AddScore((int)((1 - m_fFrm_TimeScore / c_fFrm_ChellengeScoreTime) * c_iAddTimeScore));
        m_bMakeStart = false;
        for (int lane = 0; lane < m_cmpKasutera.Length; lane++)
        {
            m_cmpKasutera[lane]?.SetFadeRelease();
            m_cmpKasutera[lane] = null;
        }
    }

    void CheckSides()
    {
        foreach (var piece in m_cmpKasutera)
        {
            if (piece is not { m_bHit_Body: true }) continue;
            piece.SetJumpOrAccele(piece.Object.LocalPosition.X >= m_cmpSpit.Object.LocalPosition.X);
            piece.m_bHit_Body = false;
        }
    }

    void MakeKasutera()
    {
        if (!m_bMakeStart) return;
        for (int lane = 0; lane < m_cmpKasutera.Length; lane++)
        {
            if (m_cmpKasutera[lane] != null) m_fAppCounter[lane] = 0;
            else if (FrameCounter.Reaches(ref m_fAppCounter[lane], c_fFrm_Make))
                (m_cmpKasutera[lane], m_fAppCounter[lane]) = (TakeReady(lane) ?? NextPiece(lane), 0);
        }
    }

    /// <summary>Nobody looks at an empty board while a skewer comes or goes.</summary>
    void LayOutNext()
    {
        for (int lane = 0; lane < _ready.Length; lane++) _ready[lane] = NextPiece(lane, waits: true);
    }

    MG093_Ingred? TakeReady(int lane)
    {
        var piece = _ready[lane];
        _ready[lane] = null;
        piece?.SetOff();
        return piece;
    }

    MG093_Ingred NextPiece(int lane, bool waits = false)
    {
        var kind = _kinds[m_iAppIngredTbl[m_iAppIngredNum]];
        if (++m_iAppIngredNum >= _kinds.Length)
        {
            m_iAppIngredNum = 0;
            ShuffleAppTbl();
        }

        return MG093_Ingred.Entry(kind, m_objMainParent, lane, m_iLevel, m_resPtSmokeBohun, m_resEfShockStar, waits);
    }

    void WatchSpit()
    {
        if (m_cmpSpit.IsPreReady && Aim()) return;
        if (m_cmpSpit.m_iProc == SpitStep.End) AwaitNextThrust();
        else if (m_cmpSpit.m_iProc == SpitStep.Wait) EndThrust();
    }

    /// <summary>The skewer follows the touch, and is thrust when that ends.</summary>
    bool Aim()
    {
        if (qzInput.IsTpDat())
        {
            if (!qzCommon.chkTPcell(m_objLinkedMoveColliderObject)) return false;
            var touch = qzInput.GetTpDat().m_vec3Touch;
            var hit = qzScreenUtil.qzGetPointOnSquare(SceneCameras.Main!, touch.X, touch.Y, m_objLinkedMoveColliderObject);
            if (!hit.m_bResult) return false;

            float x = Math.Clamp(hit.m_vec3HitPosition.X, -c_fPosX_MoveLimit, c_fPosX_MoveLimit);
            m_cmpYaji.Change(INST_OUT);
            m_cmpSpit.SetPosXPreApp(x);
            m_objLinkedGuideObject.At(x, 0, 0);
            if (!m_bPreTouch) SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
            m_bPreTouch = true;
            return false;
        }

        _rested = m_bPreTouch ? 0 : _rested + qzSysDef.qzCOUNT_UP();
        if (!m_bPreTouch) return false;
        m_iStartStabNum = m_cmpSpit.GetStabNum;
        m_bPreTouch = false;
        m_cmpSpit.SetProcMove();
        return true;
    }

    void EndThrust()
    {
        if (!m_cmpSpit.GetAllStab)
        {
            if (m_cmpSpit.GetStabNum == m_iStartStabNum) Caption.Say(Tip.Missed);
            m_cmpSpit.SetProcReturn();
            MG_NumberScore.GetComboDispTask()?.SetDispOFF();
            return;
        }

        CountForLevel();
        m_cmpSpit.SetProcCompDirection(isFast: IsChallenge);
        m_iProc = Step.WaitSpitDirection;
    }

    void AwaitNextThrust()
    {
        if (m_cmpSpit.GetStabNum == 0) (m_iComboCount, m_iLevel) = (0, Math.Max(m_iLevel - 1, 0));
        else CountForLevel();
        foreach (var piece in m_cmpKasutera) piece?.ResetHits();
        m_cmpSpit.m_iProc = SpitStep.Ready;
        m_bPreTouch = false;
    }

    /// <summary>The more is threaded, the faster the pieces roll.</summary>
    void CountForLevel()
    {
        if (m_iLevel >= MG093_Tbl.LevelMax) return;
        m_iComboCount += m_cmpSpit.GetStabNum;
        if (m_iComboCount >= MG093_Tbl.sc_iStabedDifficultyTbl[m_iLevel]) (m_iComboCount, m_iLevel) = (0, m_iLevel + 1);
    }

    void RemoveEscaped()
    {
        for (int lane = 0; lane < m_cmpKasutera.Length; lane++)
        {
            if (m_cmpKasutera[lane] is not { IsEndEscape: true } piece) continue;
            piece.Object.Destroy();
            m_cmpKasutera[lane] = null;
        }
    }

    void Celebrate()
    {
        eff_PT_CircleKira.Entry(
            m_resCircleKira, c_fPosX_CircleKira, c_fPosY_CircleKira, c_fHeight_CircleKira, c_fWidth_CircleKira)!.SetDispFace();
        MG_Count.plusMgCnt();
        if (Done + 1 < Goal || IsChallenge) LayOutNext();
        else m_objLinkedGuideObject.Active = false;
        m_fCounter = 0;
        m_iProc = Step.WaitEffectDirection;
    }
}
