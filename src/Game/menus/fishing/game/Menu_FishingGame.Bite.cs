/*
 * Runs the time between the float's landing and the strike. AwaitBite takes over the float that
 * the cast left in m_compUki, has DrawFish settle the fish, the delay and the number of bites, and
 * then looks at clock, float and buttons once a frame. It ends in EndDay when the day is over, in
 * Leave when the player goes back, in Fight when the strike meets a bite, and otherwise in Escape.
 * m_compUki must be set when AwaitBite starts, and LetLineGo clears it; m_hitFish stays, because
 * the fight needs it.
 */
using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.Menu_FishingGame_Rod;

namespace Kelu.Game;

// The wait for a bite, and what comes of it.
public sealed partial class Menu_FishingGame
{
    const float SecondsToRead = 2.5f;

    /// <summary>
    /// Without and with chum: the frames until a fish bites, and how often it does (the upper bound is left out).
    /// </summary>
    static readonly (float Min, float Max)[] m_WaitHitTime = [(180, 420), (0, 120)];
    /// <summary>
    /// Without chum this gives 6 to 8 bites, with chum 9 to 11.
    /// </summary>
    static readonly (int Min, int Max)[] m_WaitHitNum = [(6, 9), (9, 12)];

    Menu_Fishing_Tbl.FishData m_hitFish = null!;
    int m_hitWeight, m_hitNum;
    float m_hitTime;

    /// <summary>Whether a strike would hook a fish now.</summary>
    public bool IsBiting => m_compUki != null && m_compUki.IsHitNow();

    IEnumerator<Wait> AwaitBite()
    {
        SoundManager.playSE(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        m_compRod.SetReelAnim(false);
        // Has to come before the shadow is started, which is given the m_hitTime drawn here.
        DrawFish();
        m_compUki!.SetAnim_FishShadow(m_prefFishIcon, m_hitTime);
        _hints.Show(TOUCH.HIT_MESS);
        // Set before setButtonAnimIn, which goes by the mode: in this one it brings in only the
        // way out and the casting button.
        m_Mode = MODE.FISHING_WAIT;
        setButtonAnimIn();
        setButtonTouchOn(true);
        Log(eACTION_START);

        float waited = 0;
        while (true)
        {
            yield return Wait.Frame;
            // Asked before the buttons, so a strike in the frame in which the day ends no longer
            // counts.
            if (m_ViewTime.m_bEnd)
            {
                LetLineGo();
                yield return Wait.For(StartRoutine(EndDay()));
                yield break;
            }
            // The delay is counted only while the float is in the water, since the second half is
            // not evaluated otherwise.
            if (m_compUki.IsWaterIn() && FrameCounter.Reaches(ref waited, m_hitTime)) StartBite();

            var control = isButtonTouch();
            if (control == eFISHING_BUTTON.MODORU)
            {
                yield return Wait.For(StartRoutine(Leave()));
                yield break;
            }
            if (control != eFISHING_BUTTON.FISHING_ON && !m_compUki.IsHitFaild()) continue;

            m_compUki.SetStop();
            // A strike during a bite leads to the fight, one before it to an escape that was too
            // early, and a bite that ran out to an escape that was not. Both questions are put
            // after SetStop, which therefore must not change their answers.
            yield return Wait.For(StartRoutine(m_compUki.IsHitNow() ? Fight() : Escape(isTooEarly: !m_compUki.IsHitFaild())));
            yield break;
        }
    }

    /// <summary>Decides what will bite, and when. Whoever has never caught anything gets an easy one.</summary>
    void DrawFish()
    {
        m_hitFish = keluSaveData.GET_SAVE_FISHING_EXP() == 0
            ? Menu_Fishing_Tbl.getFishData(Menu_Fishing_Tbl.FISH_TYPE.BURI_BROWN)
            : Menu_Fishing_Tbl.getFishDataByFishing(m_bgNo, m_ukiDstNo, m_AdOnFlg);
        m_hitWeight = Menu_Fishing_Tbl.getFishSize(m_hitFish.m_eType);
        int chum = m_AdOnFlg ? 1 : 0;
        m_hitTime = qzRand.qzGetRandF(m_WaitHitTime[chum].Min, m_WaitHitTime[chum].Max);
        m_hitNum = qzRand.qzGetRand(m_WaitHitNum[chum].Min, m_WaitHitNum[chum].Max);
    }

    void StartBite()
    {
        _hints.Show(TOUCH.HIT);
        m_compUki!.StartAnim_Hit(m_hitNum, m_sprtExc);
        SoundManager.playSE(SE.SE_KYOTSU_EXCLAMATION);
        SoundManager.playSE(SE.SE_KYOTSU_AJIMI_EAT);
        _company.Do(Gesture.Startle, Mood.Surprised, 2);
        Log(eACTION_CHECK);
    }

    /// <summary>The fish gets away: the player struck before it bit, or not at all.</summary>
    IEnumerator<Wait> Escape(bool isTooEarly)
    {
        SoundManager.playSE(SE.SE_KYOTSU_IRERU_MIZU);
        m_compRod.SetSwing(20, 0.75f, false, SWING_MODE._SWING);
        LetLineGo();
        _hints.Cancel(TOUCH.HIT_MESS, isAnswered: false, keepMessage: isTooEarly);
        _hints.Cancel(TOUCH.HIT, isAnswered: false, keepMessage: isTooEarly);
        setButtonAnimOut(all: false, keepMessage: isTooEarly);
        if (isTooEarly)
        {
            Log(eACTION_QUIT);
            // A beginner who goes on clicking has hardly seen when to click.
            if (FishingHints.IsBeginner) yield return Wait.Seconds(SecondsToRead);
        }
        else
        {
            _company.Do(Gesture.Refuse, Mood.Grumpy, 2);
            SoundManager.playSE(SE.KELU4_MGCOM_BOYON);
            var lost = ShowBonus(eMG_BONUS_PIC_TYPE._LOST, eMG_BONUS_MODE._MODEL_ANIM_ONLY, eMG_BONUS_BOARD._LOST)
                .Scaled(0.5f, 0.5f, 1);
            _hints.Say(task_DispTips.TIPS_TYPE.MESS_FISHING_FISH_LOST);
            // The local is never set again, so this wait relies on a destroyed scene object
            // comparing equal to null.
            yield return Wait.Until(() => lost == null);
        }
        yield return Wait.Until(m_compRod.IsAnimWait);
        SoundManager.playSE(SE.SE_JYOUCHU_CANCEL);
        _hints.Hush();
        m_compRod.SetInit();
        m_CoinBoardTask.SetDispInOut(true);
    }

    void LetLineGo()
    {
        // The line is tied to the float's eye, so it is untied before the float is released.
        // Without a float the call does no harm.
        _line.Untie();
        m_compUki?.Release();
        m_compUki = null;
        _company.LooksAt = null;
    }

    SceneObject ShowBonus(eMG_BONUS_PIC_TYPE word, eMG_BONUS_MODE mode, eMG_BONUS_BOARD board)
    {
        var bonus = MG_Bonus.Entry(_bonus, word, mode, board);
        bonus.SetParent(Object);
        return bonus;
    }
}
