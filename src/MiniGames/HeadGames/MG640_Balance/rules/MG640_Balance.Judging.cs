using static Kelu.Game._EFF_PT_OX_MODE_DEF;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG640;

// What follows when the player asks for the judgement.
sealed partial class MG640_Balance
{
    const float F_TIME_EFFECT = 10;
    const int BonusPerLevel = 200;

    /// <summary>Before the mark of the fall begins. It stays shorter by as much, since all this costs playing time.</summary>
    const float FramesInTheAir = 24;

    /// <summary>The mark of a right answer must leave the hedgehog's joy to be seen.</summary>
    const float MarkSize = 0.55f;

    static readonly Vector3 VEC_POS_ICON = new(0, 185, 0), VEC_POS_TEXT = new(0, -60, 0), VEC_POS_GUSHA = new(400, -300, 0);

    /// <summary>From the quickest answers on, with the frames in which they must come.</summary>
    static readonly (float Before, GAME_HOUSE_GOOD_DISP_KIND Kind, int Points)[] Ratings =
        [(150, EXCELLENT, 3900), (240, GREAT, 3700), (F_TIME_NICE, NICE, 3500), (float.MaxValue, NONE, 3300)];

    IEnumerator<Wait> Judge()
    {
        IsAsking = false;
        Seesaw.EndGuide();
        Seesaw.SetPlayerSumpleActive(false);
        SoundManager.playSEone(SE.SE_GOCHISOU_DRUM_CRASH);
        m_compChara.StopYureru();
        yield return Wait.For(StartRoutine(TakeButton()));
        var unlocked = StartRoutine(SetMoveStopper(isLocked: false));
        yield return Wait.For(StartRoutine(IsSameWeight ? Succeed(unlocked) : Fail(unlocked)));
        m_compChara.SetYureru();
        if (!HasTimeRunOut) MakeButton();
        Invite();
    }

    IEnumerator<Wait> Succeed(Routine unlocked)
    {
        StartRoutine(m_compChara.Cheer());
        Birds.Cheer();
        Seesaw.SetFirstClear();
        Praise();
        if (!m_bBad) _level.Rise();
        yield return FrameCounter.Frames(F_TIME_EFFECT);
        yield return Wait.For(unlocked);
        yield return Wait.For(StartRoutine(Seesaw.SetFadeSpindle()));
        yield return Wait.For(StartRoutine(SetMoveStopper(isLocked: true)));
        StartRoutine(m_compChara.CalmDown());
        yield return Wait.For(StartRoutine(Ask()));
        (m_fOneGameTime, m_bIsResetCombo, m_bBad) = (0, false, false);
    }

    void Praise()
    {
        var (_, kind, points) = Array.Find(Ratings, rating => m_fOneGameTime < rating.Before * m_fAdTime);
        var mark = eff_PT_ox.EntryEx(m_objGoodEffList, Object, VEC_POS_ICON, _EFF_PT_OX_MODE_O_01);
        mark.Object.LocalScale = new(MarkSize, MarkSize, 1);
        if (kind == EXCELLENT) m_compKira.EntryPTLightEx(Object);
        Reward(points + BonusPerLevel * (Question.Level + 1), kind, VEC_POS_TEXT);
        m_fOneGameTime = 0;
    }

    IEnumerator<Wait> Fail(Routine unlocked)
    {
        int difference = Seesaw.Moment - Question.Moment;
        StartRoutine(m_compChara.Despair());
        Birds.Wince();
        SoundManager.playSEone(SE.KELU4_MGCOM_FUKU);
        _level.DownSuccess();
        task_ChallengeCombo.ResetComboNum();
        m_bBad = true;
        Caption.Say(difference > 0 ? Tip.TooHeavy : Tip.TooLight);
        yield return Wait.For(StartRoutine(Seesaw.RollSeesaw(difference)));
        yield return Wait.For(unlocked);
        yield return Wait.For(StartRoutine(Drop(side: Math.Sign(difference))));
        SoundManager.playSEone(SE.MENU_BEEP);
        var level = StartRoutine(Seesaw.RollBackSeesaw());
        yield return Wait.For(StartRoutine(Seesaw.SetFadeSpindle()));
        yield return Wait.For(level);
        yield return Wait.For(StartRoutine(SetMoveStopper(isLocked: true)));
        var arrival = Arrive();
        yield return Wait.For(StartRoutine(Seesaw.SetQuestion(Question)));
        yield return Wait.For(arrival);
    }

    /// <summary>The hedgehog slides off the lower end, and a mark grows where it lands.</summary>
    IEnumerator<Wait> Drop(int side)
    {
        SoundManager.playSEone(SE.SE_EVENT_CHARA_TOBIDASU);
        var fall = StartRoutine(m_compChara.FallOff(side));
        yield return FrameCounter.Frames(FramesInTheAir);
        var crush = eff_Gusha.Entry(
            _crush, VEC_POS_GUSHA * new Vector3(side, 1, 1), eff_Gusha.EFF_FRAME_DEF - FramesInTheAir, eEF_GUSHA_DIRECT.AUTO);
        crush?.Set_AutoRelease(false);
        yield return Wait.For(fall);
        yield return Wait.Until(() => crush?.IsEnd() != false);
        crush?.Release();
    }
}
