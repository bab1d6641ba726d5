using static Kelu.MiniGames.MG184.MG184_MOVE;

namespace Kelu.MiniGames.MG184;

// Play: the icons, and what a click does.
sealed partial class MG184_shifter
{
    const float MISS_WAIT_FRM = 120, END_WAIT_FRM = 60, HAND_SWING_FRM = 5, SwingHeight = 0.5f;
    const int NORMAL_SCORE = 17, HEAL_TIME = 18, FullBowlOfChallenge = 100;
    const float MissWobble = 8, MissWaves = 5, LaughSeconds = 0.45f, SecondsToFall = 0.2f;

    static readonly Vector3 CrushMarkOffset = new(-32, 16, -2);

    float s_Cnt, s_EntCnt = TAP_ENT_FRM, s_Frame;
    int _sifted, s_ClearNum;
    MG184_MOVE s_MoveFlag;
    Tip? _mistake;

    /// <summary>Good clicks, which a challenge doesn't count.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => s_MoveFlag == END_WAIT;

    public Tip? Advice => s_MoveFlag switch
    {
        MISS => _mistake,
        END_WAIT or END => Tip.Done,
        _ => _sifted > 0 ? Tip.GoOn : Tip.Wait,
    };

    protected override void Play() => s_MoveFlag = s_MoveFlag switch
    {
        COMMAND => Command(),
        MISS => AwaitBar(),
        END_WAIT => AwaitEnd(),
        _ => END,
    };

    MG184_MOVE Command()
    {
        if (FrameCounter.Reaches(ref s_Cnt, s_EntCnt))
        {
            s_TapBar!.EntryIcon(TAP_IN_POS, TAP_MOVE_FRM * Haste, TAP_STOP_FRM * Haste);
            (s_Cnt, s_EntCnt) = (0, TAP_ENT_FRM * Haste * Chance.Range(1, 3));
        }

        return s_TapBar!.GetJudge() switch
        {
            MG_TAPBAR_JUDGE.OK => Sift(),
            MG_TAPBAR_JUDGE.NG => Miss(),
            _ => COMMAND,
        };
    }

    MG184_MOVE Sift()
    {
        SoundManager.playSE(SE.SE_KYOTSU_RANGE_SWITCH);
        Play(_hand.Get<Animator>());
        Play(_sifter.GetInTree<Animator>());
        effPT_Powder_EX.Entry(
            _powder, Object, eEFF_POWDER_TYPE._01_00, eEFF_POWDER_COLOR.HAKURIKIKO, eEFF_POWDER_MOVE_PAT.DEF,
            Object.PointFromWorld(_mesh.Position), in_AutReleaseFlag: true);
        task_ModelCircleJump.Entry(
            _hand, _hand.LocalPosition, SwingHeight, HAND_SWING_FRM, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_Y, true);
        Laugh();
        _sifted++;
        float full = IsChallenge ? FullBowlOfChallenge : CLEAR_MAX;
        float sifted = _sifted / full;
        After(SecondsToFall, () => Tween.Value(Object, _heap.Amount, sifted, 0.5f, Ease.OutQuad, amount =>
            (_heap.Amount, _unsifted.Amount) = (amount, 1 - amount)));
        if (IsChallenge)
        {
            Score();
            return COMMAND;
        }

        s_MeterTask!.Set(++s_ClearNum, 2);
        if (!IsOver) return COMMAND;
        eff_PT_AreaKira.Entry(_sparkles, m_objMainParent2D, Vector3.Zero)!.SetExecute();
        s_TapBar!.SetEnd();
        return END_WAIT;
    }

    void Laugh()
    {
        _face.Mood = Mood.Laughing;
        After(LaughSeconds, () =>
        {
            if (s_MoveFlag == COMMAND) _face.Mood = Mood.Happy;
        });
    }

    void Score()
    {
        if (!s_TapBar!.GetWaitJust())
        {
            MG_NumberScore.AddScore(NORMAL_SCORE);
            task_ChallengeCombo.ResetComboNum();
            return;
        }

        MG_NumberScore.AddScore(task_ChallengeCombo.GetNowScore(NORMAL_SCORE, -1));
        MoveClock.m_AddTime = HEAL_TIME;
        task_ChallengeCombo.AddComboNum(false);
        SpreadTask!.EntryPTLightEx(s_TapBar.Object);
    }

    MG184_MOVE Miss()
    {
        _face.Mood = Mood.Surprised;
        eff_Gusha.Entry(_crushMark, TAP_POS + CrushMarkOffset, MISS_WAIT_FRM, eEF_GUSHA_DIRECT.UL);
        task_ModelWarning.EntryPlay(_hand, new(MissWobble, 0, 0), MISS_WAIT_FRM)!.Set_Frame(MISS_WAIT_FRM, MissWaves);
        effPT_Smoke_EX.Entry(
            FlourCloud, Object, eEFF_SMOKE_TYPE._16_00, eEFF_SMOKE_APP_COLOR._DEF, eEFF_SMOKE_APP_PAT._NORMAL,
            Object.PointFromWorld(_mesh.Position) + new Vector3(0, Tools.FlourSifter.Hollow!.Rim, 0));
        if (IsChallenge) task_ChallengeCombo.ResetComboNum();
        _mistake = s_TapBar!.HasJustMissedOne ? Tip.Late : s_TapBar.MayBeLate ? null : Tip.Missed;
        s_TapBar.SetStop(true);
        return MISS;
    }

    MG184_MOVE AwaitBar()
    {
        if (!FrameCounter.Reaches(ref s_Frame, MISS_WAIT_FRM)) return MISS;
        s_Frame = 0;
        _face.Mood = Mood.Happy;
        s_TapBar!.SetStop(false);
        return COMMAND;
    }

    MG184_MOVE AwaitEnd()
    {
        if (s_TapBar != null)
        {
            if (!s_TapBar.IsEnd()) return END_WAIT;
            s_TapBar = null;
        }

        return FrameCounter.Reaches(ref s_Frame, END_WAIT_FRM) ? END : END_WAIT;
    }

    static void Play(Animator? animator)
    {
        qzModelAnim_Mecanim.SetReset(animator, 0);
        qzModelAnim_Mecanim.SetResume(animator);
    }
}
