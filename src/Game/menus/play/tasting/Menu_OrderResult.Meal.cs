/*
 * Plays the eater's meal and keeps the food in step with it. Eat runs the first half of the bites,
 * stops them for the chewing and the idea, and then goes through one of three endings chosen by
 * m_eResult. Each ending takes the remaining bites through EatUp at its own pace before it shows
 * its reaction. HasEaten is both the test for the waits and the step that passes progress on to
 * the food, so it has to be called repeatedly while bites are taken.
 */
using static Kelu.Game.eMENU_BROM_STATUS;
using static Kelu.Game.FrameCounter;
using static Kelu.Game.RESULT_BROM;

namespace Kelu.Game;

// The meal: five bites, a pause to chew and think, and five more, in a way that tells the verdict.
public sealed partial class Menu_OrderResult
{
    const float FRAME_EAT_MAX = 30, FRAME_EAT_WAIT = 10;
    const float FRAME_EAT_MAX_GOOD = 20, FRAME_EAT_WAIT_GOOD = 5, FRAME_EAT_MAX_BAD = 40, FRAME_EAT_WAIT_BAD = 20;
    const float FRAME_MOGUMOGU_SE = 30, FRAME_EAT_CAMERACHG = 120, FRAME_MOGUEND_WAIT = 80;
    const float FRAME_CAMERA_MOVE_FAST = 20, FRAME_GOOD_WAIT = 90, FRAME_SE_GOODEND_WAIT = 60, FRAME_GOODEND_WAIT = 210;
    const float FRAME_SPARKLE = 10;
    const float FRAME_NORMAL_WAIT = 60, FRAME_NORMAL_WAIT2 = 50, FRAME_NORMAL_WAIT3 = 30, FRAME_NORMAL_GOKKUN_WAIT = 180;
    const float FRAME_BAD_TOOLDOWN_WAIT = 10, FRAME_BAD_SE_END_WAIT = 60, FRAME_BAD_WAIT = 180;

    static readonly MOVE_CAMERA_PARA m_clsMoveCameraPara_BromUp = new(250, new(0, 0, 0), new(331.4f, 0, 0));

    /// <summary>
    /// Number of the next bite for the food, from 0; it runs on over both halves.
    /// </summary>
    int m_iEatCnt;
    /// <summary>
    /// Set only by EatWithDelight; Judge releases it.
    /// </summary>
    qzMoveCamera? _closeUp;

    IEnumerator<Wait> Eat()
    {
        m_compBrom.SetOkyakuStatus(STAY_KANSEI_EAT);
        // The full number of bites is given, though the wait below ends at half of it; StopEat
        // then breaks off.
        m_compBrom.SetOkyakuEat_FramePara(FRAME_EAT_MAX, FRAME_EAT_WAIT, BROM_MOGUMOGU_CNT, bAdd: false);
        yield return Wait.Until(() =>
        {
            if (m_compBrom.GetEatCnt() >= BROM_MOGUMOGU_CNT_HALF / 2) m_compBrom.SetEatAnimReult(true);
            return HasEaten(BROM_MOGUMOGU_CNT_HALF);
        });

        m_compBrom.StopEat();
        m_compBrom.SetMogumoguAnim();
        // Four sounds, at 0, 30, 60 and 90, fill the 120 frames.
        for (float frames = 0; frames < FRAME_EAT_CAMERACHG; frames += FRAME_MOGUMOGU_SE)
        {
            SoundManager.playSEone(SE.SE_GOCHISOU_EAT);
            yield return Frames(FRAME_MOGUMOGU_SE);
        }
        m_compBrom.SetOkyakuStatus(SHISHOKU_HIRAMEKI);
        SoundManager.playSE(m_eResult switch
        {
            BAD => SE.SE_JYOUCHU_CANCEL,
            NORMAL => SE.MG12_RAINBOW,
            RESULT_BROM.GOOD => SE.MENU_WIPE_IN,
            _ => SE.SE_ONIGIRI_NIGIRU,
        });
        yield return Frames(FRAME_MOGUEND_WAIT);
        // Stepped through here rather than started as a routine of its own, so its waits become
        // Eat's and it stops when Eat does.
        var rest = m_eResult switch { RESULT_BROM.GOOD => EatWithDelight(), NORMAL => EatWithPleasure(), _ => EatWithDismay() };
        while (rest.MoveNext()) yield return rest.Current;
    }

    /// <summary>Follows the eater's bites, until so many are taken.</summary>
    bool HasEaten(int bites)
    {
        // The frame value is taken from its maximum: 12 of 30 is passed on as 18 of 30.
        m_compKansezu.SetRecipeFood_EatPer(
            m_compBrom.GetOkyakuEatFrame_Max() - m_compBrom.GetOkyakuEatFrame(), m_compBrom.GetOkyakuEatFrame_Max());
        if (m_compBrom.IsOkyakuEat()) m_compKansezu.SetRecipeFood_Eat(true, m_iEatCnt++);
        return m_compBrom.GetEatCnt() >= bites;
    }

    Wait EatUp(float biteFrames, float pauseFrames, bool delighted)
    {
        m_compBrom.SetOkyakuEat_FramePara(biteFrames, pauseFrames, BROM_MOGUMOGU_CNT, bAdd: true);
        m_compBrom.ResumeEat(delighted);
        HasEaten(BROM_MOGUMOGU_CNT);
        // HasEaten stands first so that it runs on each check; behind the status test it would be
        // skipped, and the food wouldn't follow until the eater is done.
        return Wait.Until(() => HasEaten(BROM_MOGUMOGU_CNT) && m_compBrom.GetOkyakuStatus() == STAY_KANSEI_EAT_WAIT);
    }

    IEnumerator<Wait> EatWithDelight()
    {
        yield return EatUp(FRAME_EAT_MAX_GOOD, FRAME_EAT_WAIT_GOOD, delighted: true);
        m_compBrom.SetOkyakuStatus(SHISHOKU_WAIT);
        yield return Frames(FRAME_GOOD_WAIT);
        m_compKansezu.SetFoodActive(false);
        m_compBrom.SetOkyakuStatus(eMENU_BROM_STATUS.GOOD);
        _closeUp = qzMoveCamera.Entry(m_compCamera3D, m_clsMoveCameraPara_BromUp, FRAME_CAMERA_MOVE_FAST);
        // Times count from the start of the close-up: 20 for the jingle, 60 for the result sound
        // and 210 for the end, so each wait takes off what has passed. The sparkles get 210 - 20 =
        // 190.
        yield return Frames(FRAME_CAMERA_MOVE_FAST);
        SoundManager.playSE(SE.GARDEN_JINGLLE_PROMISE_OK);
        Sparkles.SetExecute_NoSe(FRAME_SPARKLE, FRAME_GOODEND_WAIT - FRAME_CAMERA_MOVE_FAST);
        yield return Frames(FRAME_SE_GOODEND_WAIT - FRAME_CAMERA_MOVE_FAST);
        PlayResult(isFinal: false);
        yield return Frames(FRAME_GOODEND_WAIT - FRAME_SE_GOODEND_WAIT);
    }

    IEnumerator<Wait> EatWithPleasure()
    {
        yield return EatUp(FRAME_EAT_MAX, FRAME_EAT_WAIT, delighted: false);
        m_compBrom.SetOkyakuStatus(GOKKUN);
        m_compKansezu.SetFoodActive(false);
        SoundManager.playSE(SE.SE_GOCHISOU_EAT);
        // Gives the new status a frame to take hold before IsAnimEnd is asked about it.
        yield return Wait.Frame;
        yield return Wait.Until(m_compBrom.IsAnimEnd);
        m_compBrom.SetOkyakuStatus(GOKKUN2);
        SoundManager.playSE(SE.MENU_WIPE_IN);
        yield return Frames(FRAME_NORMAL_WAIT2);
        SoundManager.playSE(SE.MGCOM_KIRAKIRA);
        // The rest of 120 frames, 120 - 50 = 70; the animation may take longer.
        yield return Frames(2 * FRAME_NORMAL_WAIT - FRAME_NORMAL_WAIT2);
        yield return Wait.Until(m_compBrom.IsAnimEnd);
        PlayResult(isFinal: false);
        m_compBrom.SetOkyakuStatus(R_GOOD);
        yield return Frames(FRAME_NORMAL_WAIT3);
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
        yield return Frames(FRAME_NORMAL_GOKKUN_WAIT - FRAME_NORMAL_WAIT3);
    }

    IEnumerator<Wait> EatWithDismay()
    {
        // Of the verdicts that come here only BAD counts as edible; BAD_ZERO and NONE get the
        // other sound and pose.
        bool isEdible = m_eResult == BAD;
        yield return EatUp(FRAME_EAT_MAX_BAD, FRAME_EAT_WAIT_BAD, delighted: false);
        SoundManager.playSE(isEdible ? SE.SE_HYOUKA_JYOUZU : SE.SE_GOCHISOU_HYOUKA_BAD);
        m_compBrom.SetOkyakuStatus(isEdible ? HIKITURI : FURUFURU);
        yield return Frames(FRAME_BAD_TOOLDOWN_WAIT);
        SoundManager.playSE(SE.SE_ONIGIRI_NIGIRU);
        yield return Frames(FRAME_BAD_SE_END_WAIT);
        if (isEdible) SoundManager.playSE(SE.KELU4_MGCOM_FUKU);
        PlayResult(isFinal: false);
        m_compKansezu.SetFoodActive(false);
        yield return Frames(FRAME_BAD_WAIT);
    }
}
