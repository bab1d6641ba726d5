/*
 * Moves a chick through its states. SetTouch calls HopOn or HopHigher, and Run calls Bounce,
 * FlyIntoSack or Fail as the state demands. A bounce that runs out ends in Land and then fails,
 * while a click in time starts another bounce or the flight into the sack; both ways lead to END,
 * at which the game removes the chick. _leap holds the path under way and m_fMoveCnt the time
 * spent on it, so the two must be set together.
 */
namespace Kelu.MiniGames.MG631;

// How a chick gets on, or doesn't.
sealed partial class MG631_RoundBirds_Birds
{
    const float GushaFrames = 45, FailHopWay = 10, FailHopHeight = 10, FailHopFrames = 30, SquashSeconds = 0.05f;
    const float CrushSize = 0.9f;

    static readonly Vector3 Squashed = new(1.35f, 0.8f, 1.35f);

    eff_Gusha? m_tkFailed;
    task_ModelCircleJump? m_tkMove;
    float m_fStarLineCnt, _failFrames, _vanished;
    bool _hasChimed;

    void StartBounce(bool isHigh)
    {
        var place = m_oGift.LocalPosition;
        // A high hop comes down where it began. m_nJumpCnt stays a valid index, as HopOn turns to
        // the sack before it reaches JUMP_NUM.
        var landing = isHigh ? place with { Y = GIFT_FIX_CENTER[(int)Type] } : m_v3PurposePos[m_nJumpCnt];
        _leap = Leap.Bounce(place, landing, isHigh, m_fMoveFlameOri);
        (_isHigh, m_bTop, m_fMoveCnt, m_fTopPassCnt) = (isHigh, false, 0, 0);
    }

    void Bounce(float frames, bool isOver)
    {
        float before = m_oGift.LocalPosition.Y;
        m_fMoveCnt = MathF.Min(m_fMoveCnt + frames, _leap.Frames);
        m_oGift.LocalPosition = _leap.PlaceAt(m_fMoveCnt);
        // Set by the first frame that ends lower than it began, and kept until the next bounce;
        // from then on the time until IsReady is counted.
        m_bTop |= m_oGift.LocalPosition.Y < before;
        if (m_bTop)
        {
            bool wasReady = IsReady;
            m_fTopPassCnt = MathF.Min(m_fTopPassCnt + frames, TOPPASS_TOUCH_OK_FLAME);
            if (IsReady && !wasReady) _chick.Do(Gesture.Startle, Mood.Surprised, 1.5f);
        }
        if (m_fMoveCnt >= _leap.Frames) Land(isOver);
    }

    ClickResult HopOn(bool aimsAtSack)
    {
        IsExcellent = aimsAtSack;
        // The first ordinary click makes it 1 and leads to the second landing place, the next
        // makes it 2 and leads to the sack. A click at the last moment skips the count.
        if (aimsAtSack || ++m_nJumpCnt >= JUMP_NUM)
        {
            IsClear = true;
            SoundManager.playSEone(SE.SE_WD1_MG088_BALLOON_TOBU);
            _leap = Leap.IntoSack(m_oGift.LocalPosition, IsExcellent ? EXCELLENT_GOAL_POS : NORMAL_GOAL_POS, _isHigh);
            (m_eProcCmd, m_fMoveCnt) = (MG631_BIRDS_CMD.GOAL, 0);
            _chick.Do(Gesture.Cheer, Mood.Laughing, 2);
            return ClickResult.HopsIntoSack;
        }
        SoundManager.playSEone(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        StartBounce(isHigh: false);
        _chick.Do(Gesture.Cheer, Mood.Laughing);
        return ClickResult.HopsOn;
    }

    /// <summary>It was clicked too early, and hops on the spot.</summary>
    ClickResult HopHigher()
    {
        // A high hop ignores clicks for its first half, or quick clicking would restart it again
        // and again.
        if (_isHigh && m_fMoveCnt < _leap.Frames / 2) return ClickResult.None;
        SoundManager.playSEone(SE.KELU4_MGCOM_BOYON);
        StartBounce(isHigh: true);
        _chick.Do(Gesture.Refuse, Mood.Cheeky);
        return ClickResult.TooEarly;
    }

    void FlyIntoSack(float frames)
    {
        m_fMoveCnt += frames;
        m_oGift.LocalPosition = _leap.PlaceAt(m_fMoveCnt);
        if (IsExcellent) LeaveStars(frames);
        if (_leap.HasEnded(m_fMoveCnt)) m_eProcCmd = MG631_BIRDS_CMD.END;
    }

    void LeaveStars(float frames)
    {
        // With no time passed the counter would stay at 0 and the same star would be left twice.
        if (frames == 0) return;
        if (m_fStarLineCnt == 0)
        {
            _effects.Trail.EntryPTLightEx_Se(m_oGift, bSe: !_hasChimed);
            _hasChimed = true;
        }
        m_fStarLineCnt += frames;
        // At one frame a step the count goes 1, 2, 3, 4 and back to 0, so a star comes with every
        // fourth.
        if (m_fStarLineCnt > STARLINE_INTARVAL) m_fStarLineCnt = 0;
    }

    void Land(bool isOver)
    {
        SetMarkActive(false);
        (HasLanded, m_eProcCmd) = (true, MG631_BIRDS_CMD.FAILED);
        if (!isOver)
        {
            m_tkFailed = eff_Gusha.Entry(_effects.Crush, MGMaker.GetScreenPos(m_oGift), GushaFrames, eEF_GUSHA_DIRECT.UL);
            // Fail asks it whether it has ended and releases it itself.
            m_tkFailed?.Set_AutoRelease(false);
            m_tkFailed?.Set_Scale(CrushSize);
        }
        // The inner model is squashed, as ShowPose sets the scale of m_oGift anew in each frame.
        var looks = _chick.Object;
        task_Bofun.Entry_Relative(looks, looks, Squashed, Vector3.One, SquashSeconds, default, 0, bKill: false);
        m_tkMove = task_ModelCircleJump.Entry(m_oGift, m_oGift.LocalPosition + new Vector3(FailHopWay, 0, 0), FailHopHeight,
            FailHopFrames);
        _chick.Do(Gesture.Startle, Mood.Grumpy, 2);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        effPT_Smoke_EX.Entry(_effects.Smoke, _shadow.Object, eEFF_SMOKE_TYPE._13_00, eEFF_SMOKE_APP_COLOR._DEF,
            eEFF_SMOKE_APP_PAT._SPREAD_BIG_2, Vector3.Zero);
    }

    void Fail()
    {
        _failFrames += qzSysDef.qzCOUNT_UP();
        // 0 at 15 frames, a half at 22.5 and 1 at 30; ShowPose shrinks the chick by it.
        _vanished = Maths.InverseLerp(GIFT_ALPHA_FLAME, 2 * GIFT_ALPHA_FLAME, _failFrames);
        // A missing task gives null, which isn't false, and so counts as ended. That is the case
        // for m_tkFailed when time was up.
        if (m_tkMove?.IsEnd() == false || m_tkFailed?.IsEnd() == false) return;
        m_tkFailed?.Release();
        m_eProcCmd = MG631_BIRDS_CMD.END;
    }

    /// <summary>What the chicks of a game leave in the air.</summary>
    public sealed record Effects(eff_PT_LightEx Trail, SceneObject? Crush, SceneObject? Smoke);
}
