/*
 * Turns the speed of clicking into a score from 0 to 100, and that score into the result of the
 * tasting. Rate brings in Kelu, the heart and the timer, holds the timer, and polls setTokuten_Add
 * until the score is full or the time is up. Hit takes each click: the first goes to
 * StartCounting, which lets the timer run, and later ones add points. PointAtHeart runs beside
 * that loop and shows the hand if no click has come. A score of 0 means that counting hasn't
 * begun.
 */
using static Kelu.Game.FrameCounter;

namespace Kelu.Game;

// Rating: the faster the heart is clicked, the more each click counts. The clock waits for the first one.
public sealed partial class Menu_Gochisou
{
    const float FRAME_TOUCH_FIRST = 10, FRAME_TOUCH_MAX = 60, TOUCH_COUNT_UP_MAX = 3, TOUCH_COUNT_DW_MAX = 1;
    const float FRAME_ANIM_IN_HEART = 10, FRAME_ANIM_OUT_HEART = 10, FRAME_ANIM_IN_HEART_SKIP = 10;
    const float FRAME_HEART_CLEAR_WAIT = 120, FRAME_KELU_COMMENT_WAIT = 90, MaxScore = 100, HeartSwell = 1.2f;
    const int SCORE_PERFECT = 100, SCORE_GOOD = 50;

    static readonly Vector3 VEC_POS_HAND_HEART = new(-270, -150, 0), VEC_POS_BLACKBOARD = new(0, 0, 50);
    static readonly Vector3 VEC_POS_STARBIG = new(0, -40, 0), VEC_SCA_STARBIG = new(1.2f, 1.2f, 1);

    public eff_PT_HeartMove m_compHeartMove = null!;
    public keluTimer m_compTimer = null!;
    public SceneObject m_objHeart = null!, m_objTokutenBoard = null!, m_prefab_ResultStar = null!;
    public qzFontText m_compFontText_Tokuten = null!;

    /// <summary>Lifts the stars over Kelu's hat.</summary>
    public SceneObject StarPlace = null!;

    /// <summary>
    /// m_fAdd is what the clicking has built up, from 0 to 3; it grows with a click and falls on
    /// each check without one.
    /// </summary>
    float m_fTokuten, m_fAdd = 0.1f, m_fFrame_SinceHit, m_fFrame_HeartEff;
    MINIGAMESCORE? m_eResult;
    task_CellFade? m_clsCellFade_Heart, m_clsCellFade_Text;

    /// <summary>While the heart is being clicked.</summary>
    MINIGAMESCORE LiveRank => m_fTokuten switch
    {
        >= 66 => MINIGAMESCORE.GOOD,
        >= 33 => MINIGAMESCORE.NORMAL,
        > 0 => MINIGAMESCORE.BAD,
        _ => MINIGAMESCORE.BAD_ZERO,
    };

    /// <summary>
    /// Stricter than LiveRank: 99 points dance as GOOD but end as NORMAL, since only a full score
    /// is GOOD here.
    /// </summary>
    MINIGAMESCORE FinalRank => m_fTokuten switch
    {
        >= SCORE_PERFECT => MINIGAMESCORE.GOOD,
        >= SCORE_GOOD => MINIGAMESCORE.NORMAL,
        _ => MINIGAMESCORE.BAD,
    };

    /// <summary>
    /// The fraction is cut off, so 99.9 shows as 99 and 100 appears only with a full score.
    /// </summary>
    void setTokuten() => m_compFontText_Tokuten.SetNumber((int)m_fTokuten);

    void setTimerOnOff(bool bOnOff) => m_compTimer.Enabled = m_compTimer.m_Pmt.Enabled = bOnOff;

    IEnumerator<Wait> Rate()
    {
        keluFunc_Menu.EntryKelu_BlackBoard(
            keluFunc_Menu.ReadKelu_WhiteBoard(), Object, VEC_POS_BLACKBOARD, eSYS_LAYER_DEF.eL_2D_COM);
        yield return Wait.For(StartRoutine(BringKelu()));
        m_objHeart.Active = true;
        m_objHeart.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, FRAME_ANIM_IN);
        m_compTimer.fadeIn();
        yield return Wait.Until(() => m_compTimer.m_Pmt.IsStat(MG_METER_STAT.EXECUTTING));
        // Held as soon as it runs, so no time is lost before the first click.
        setTimerOnOff(false);
        m_objTokutenBoard.Active = true;
        m_objTokutenBoard.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, FRAME_ANIM_IN);
        yield return MoreThan(FRAME_ANIM_IN);
        setKeluMessage(eKELUCOMMENT.MESS_KELU_U700);
        StartRoutine(PointAtHeart());
        yield return Wait.Until(() =>
        {
            // Counted before it's shown, so the last click is on the board when the loop ends.
            bool isFull = setTokuten_Add();
            setTokuten();
            setKelu_FreeDance(LiveRank);
            return isFull || m_compTimer.endCheck();
        });
        // Until then she cheers on, for many click the heart before they can have read that it's to be fast.
        m_compKeluMessage!.Close();
        // Set before the closing show, so that Leave can store it even if the player goes during
        // the stars.
        m_eResult = FinalRank;
        SoundManager.playSE(SE.SE_JYOUCHU_COUNT_END);
        m_compTimer.stop();
        AwaitVerdict();
        yield return Frames(FRAME_HEART_CLEAR_WAIT);

        setTimerOnOff(true);
        m_compTimer.fadeOut();
        // The swell has to go first, for it and the fade-out both scale the heart.
        releaseEffect_HeartHit();
        m_objHeart.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, FRAME_ANIM_OUT_HEART);
        m_objTokutenBoard.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, FRAME_ANIM_IN);
        var stars = task_ResultStar.Entry(
            m_prefab_ResultStar, StarPlace, VEC_POS_STARBIG, VEC_SCA_STARBIG, m_eResult.Value, bMGResultMode: false);
        yield return MoreThan(FRAME_ANIM_IN);
        yield return Wait.Until(() => stars.IsEnd() && m_compTimer.fadeEndCheck());
    }

    /// <summary>Once there was time to read what Kelu says, unless the heart has been clicked by then.</summary>
    IEnumerator<Wait> PointAtHeart()
    {
        yield return Wait.Until(() => !m_compKeluMessage!.getStatus());
        yield return Frames(FRAME_KELU_COMMENT_WAIT);
        // StartCounting has sent the hand away by then, so it must not come back.
        if (m_fTokuten > 0) yield break;
        m_compMG_Line_Hand.Line(VEC_POS_HAND_HEART.X, VEC_POS_HAND_HEART.Y, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
    }

    /// <summary>Counts this frame's click, if there is one; true when the score is full.</summary>
    bool setTokuten_Add()
    {
        // From 90 for clicks up to 10 frames apart down to about 6.7 at 60 frames. After 40 frames
        // it's 100 - (10 + 30 * 100 / 60) = 40.
        float speed = 100 - (FRAME_TOUCH_FIRST + Math.Max(0, m_fFrame_SinceHit - FRAME_TOUCH_FIRST) * 100 / FRAME_TOUCH_MAX);
        var flat = qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM);
        if (qzCommon.chkTPcellJust_Camera_Multi(m_objHeart, flat, MGMULTI_NO_DEF.MAX)) Hit(speed);
        else
        {
            m_fAdd = Math.Max(0, m_fAdd - speed * TOUCH_COUNT_DW_MAX / 100);
            if (m_clsCellFade_Heart?.Get_End() == true) releaseEffect_HeartHit();
        }
        m_fFrame_HeartEff = Math.Max(m_fFrame_HeartEff - qzSysDef.qzCOUNT_UP(), 0);
        // The cap keeps the speed above 0; past 64 frames it would turn negative, and a pause
        // would then raise m_fAdd.
        m_fFrame_SinceHit = Math.Min(m_fFrame_SinceHit + qzSysDef.qzCOUNT_UP(), FRAME_TOUCH_MAX);
        return m_fTokuten >= MaxScore;
    }

    void Hit(float speed)
    {
        m_fAdd = Math.Min(TOUCH_COUNT_UP_MAX, m_fAdd + speed * TOUCH_COUNT_UP_MAX / 100);
        // After the first, a click adds 1 to 3 points. With m_fAdd down to 0 and a speed of 40 it
        // brings 40 * 3 / 100 = 1.2.
        if (m_fTokuten > 0) m_fTokuten = Math.Min(m_fTokuten + Math.Max(1, m_fAdd), MaxScore);
        else StartCounting();
        m_fFrame_SinceHit = 0;
        // Limits only the flying hearts, to one in 10 frames; the points above count for each
        // click.
        if (m_fFrame_HeartEff <= 0)
        {
            m_compHeartMove.EntryHeartMove_Se(qzInput.GetTpDatJust(), Object, true);
            m_fFrame_HeartEff = FRAME_ANIM_IN_HEART_SKIP;
        }
        releaseEffect_HeartHit();
        m_clsCellFade_Heart = Pulse(m_objHeart);
        m_clsCellFade_Text = Pulse(m_compFontText_Tokuten.Object);

        static task_CellFade Pulse(SceneObject swelling) => task_CellFade.EntryTask(
            swelling, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, FRAME_ANIM_IN_HEART, 1, HeartSwell, 1, useBase: true);
    }

    void StartCounting()
    {
        m_fTokuten = 1;
        m_compMG_Line_Hand.Change(INST_CHANGE_COMMAND.INST_OUT);
        setTimerOnOff(true);
    }

    void releaseEffect_HeartHit()
    {
        m_clsCellFade_Heart?.ReleaseTask(true);
        m_clsCellFade_Text?.ReleaseTask(true);
        (m_clsCellFade_Heart, m_clsCellFade_Text) = (null, null);
    }
}
