/*
 * Plays the result of last week's contest as a pop-up, from the opening to the press that closes
 * it. OnCreated sets up the pop-up, OnStarted builds the board and opens it, and OnUpdate starts
 * Present once it is open. Present awaits the score, the ranks, the medal, the coins and the
 * celebration in turn, leaving out medal or coins if there are none. It then sets _hasEnded, which
 * the owner reads through CheckEnd before it calls Release.
 */
using static Kelu.Game.CALLENGE_MEDAL_KIND;
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;

namespace Kelu.Game;

/// <summary>
/// Presents the player's result in last week's contest: score, ranks, medal and coins, with a drum roll before each number.
/// All of it is in the save already. Its owner releases it.
/// </summary>
sealed partial class task_RankingResult : Component
{
    const float IN_WAIT_CNT = 80, PauseFrames = 30, GET_MEDAL_SCALEIN_WAIT_CNT = 30, MedalGrowFrames = 10, MedalJumpFrames = 30;
    const float MedalJumpHeight = 50, COIN_BASE_SIZE = 2;
    const float KELU_WAIT_MAX_CNT = 300;
    /// <summary>
    /// Nine digits are the most that RollDrum can fill safely: 999,999,999 fits into an int, while
    /// ten nines would not.
    /// </summary>
    const int DrumNumbers = 24, ScoreDigits = 9, RankDigits = 5;

    static readonly Vector3 MedalPlace = new(0, 0, -5), MEDAL_SCALE_MAX = new(3, 3, 1), MedalScale = new(1.2f, 1.2f, 1);
    static readonly Vector3 SharePlace = new(362, 110, -3);
    static readonly Vector3 POS_MEDAL_SET = new(250, -64, -5), CoinPlace = new(0, 0, -6);

    LastWeekResult _result = null!;
    ContestKelu _kelu = null!;
    float _framesOpen;
    bool _isRunning, _hasEnded;

    bool HasMedal => _result.Medal != CALLENGE_MEDAL_KIND.NONE;

    /// <summary>
    /// Result and Kelu are set before the component is added, so OnCreated and OnStarted can rely
    /// on them.
    /// </summary>
    public static task_RankingResult Entry(SceneObject parent, Vector3 position, LastWeekResult result, ContestKelu kelu) =>
        Ui.Group(parent, "RankingResult").At(position).Add(new task_RankingResult { _result = result, _kelu = kelu });

    public bool CheckEnd() => _hasEnded;

    public void Release() => task_PopUpCom.Release(Object);

    protected override void OnCreated() => task_PopUpCom.AddInit(Object);

    protected override void OnStarted()
    {
        // The board has to exist before the opening is set, as the pop-up animates the object that
        // holds it.
        Build();
        task_PopUpCom.SetInAnimPattarn(Object, POP_UP_ANIM_PATTARN.SHOP);
        _kelu.Say(VOICE.VOICE_05);
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        SoundManager.playSE(SE.GARDEN_RAINBOW);
    }

    // The effect with which the pop-up opens would stop a routine of its own.
    protected override void OnUpdate()
    {
        _framesOpen += qzSysDef.qzCOUNT_UP();
        // Three conditions: not started yet, the pop-up ready, and at least 80 frames gone.
        // _isRunning is set before the routine starts and never reset, so Present runs once.
        if (_isRunning || !task_PopUpCom.CheckWait(Object) || _framesOpen < IN_WAIT_CNT) return;
        _isRunning = true;
        StartRoutine(Present());
    }

    IEnumerator<Wait> Present()
    {
        yield return Wait.For(StartRoutine(RollDrum(ScoreDigits, _result.Score, ShowScore)));
        yield return FrameCounter.Frames(PauseFrames);
        p_oWeeklyRankingBoard.Active = true;
        yield return Wait.For(StartRoutine(RollDrum(RankDigits, _result.Rank, ShowRanks)));
        yield return FrameCounter.Frames(PauseFrames);
        m_txInclude.Object.Active = true;
        SoundManager.playSE(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        yield return FrameCounter.Frames(PauseFrames);

        if (HasMedal) yield return Wait.For(StartRoutine(AwardMedal()));
        if (_result.Coins != eKELUCOIN.NONE) yield return Wait.For(StartRoutine(ShowCoins()));
        yield return Wait.For(StartRoutine(Celebrate()));
        // Set only after Celebrate has seen the pop-up close, so the owner doesn't release it
        // while it is still leaving.
        _hasEnded = true;
    }

    /// <summary>Shows random numbers without a zero, faster than one can read, and then the real one.</summary>
    static IEnumerator<Wait> RollDrum(int digits, int real, Action<int, bool> show)
    {
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_ROLL);
        for (int i = 0; i < DrumNumbers; i++)
        {
            int number = 0;
            // Appends a digit from 1 to 9. Draws of 3, 0 and 8 give 4, then 41, then 419. Without
            // zeros a number always has its full count of digits. The 24 numbers stay for two
            // frames each, 48 in all.
            for (int digit = 0; digit < digits; digit++) number = 10 * number + 1 + qzRand.qzGetRand(9);
            show(number, false);
            yield return FrameCounter.Frames(2);
        }
        // The flag tells show that the rolling is over, which ShowRanks needs for its second
        // number.
        show(real, true);
        SoundManager.stopSE(SE.SE_GOCHISOU_DRUM_ROLL);
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
    }

    /// <summary>
    /// The flag makes no difference here; it is there because RollDrum calls both displays in the
    /// same way. The format groups the thousands and still shows a 0.
    /// </summary>
    void ShowScore(int number, bool isReal) => m_txWeeklyScore.SetNumber(number, "#,0");

    void ShowRanks(int number, bool isReal)
    {
        m_txWeeklyRank.SetNumber(number, "#,0");
        // RollDrum knows only the world rank. While it rolls, both plates show the same random
        // number; at the end this one takes the country's rank from the result. Without a known
        // country there is no text to set.
        m_txNationalRank?.SetNumber(isReal ? _result.CountryRank : number, "#,0");
    }

    IEnumerator<Wait> AwardMedal()
    {
        SoundManager.playSE(_result.Medal == _00 ? SE.MENU_WIPE_IN : SE.SE_WD1_KYOTSU_BOFUN);
        var picture = task_SelectChallenge_RankingDataDisp.MedalOf(_result.Medal, MedalSize);
        var medal = Ui.Image(Object, picture).Object.At(MedalPlace);
        // Grows from nothing to three times its size in the middle of the board, and after a pause
        // jumps to its place by the rank while it changes to 1.2.
        yield return FrameCounter.Over(MedalGrowFrames, share => medal.LocalScale = MEDAL_SCALE_MAX * share);
        yield return FrameCounter.Frames(GET_MEDAL_SCALEIN_WAIT_CNT);
        var jump = task_ModelCircleJump.Entry(medal, POS_MEDAL_SET, MedalJumpHeight, MedalJumpFrames);
        jump.SetScale(MedalScale);
        // The row of medals beside the board pops in only when the jump is over.
        yield return Wait.Until(jump.Finish);
        SoundManager.playSE(SE.MENU_TOUCH);
        task_SelectChallenge_RankingDataDisp.SetInit(Object, MedalsPlace).Object.Popping();
    }

    IEnumerator<Wait> ShowCoins()
    {
        var counter = task_DispCoin.SetInit_DispOff(_result.Coins, task_DispCoin.Template, Object, CoinPlace)!;
        // The coins are in the save already, so the counter is given that payment to show. Present
        // comes here only if the result has coins.
        counter.SetPaid(_result.Paid);
        counter.SetBaseSize(COIN_BASE_SIZE);
        yield return Wait.For(StartRoutine(counter.CountAndGo()));
    }

    IEnumerator<Wait> Celebrate()
    {
        var sparkle = FrontEffects.PopUpSparkle(Object);
        // The sparkle runs only for a medal, but the object is made in any case, so that SetStop
        // below needs no check.
        if (HasMedal)
        {
            sparkle.SetExecute_NoSe();
            sparkle.SetMugen();
        }
        var jingle = React();
        float frames = 0;
        // Kelu may finish speaking, but holds things up for 300 frames at most. The count stands
        // first, so it advances at every check.
        yield return Wait.Until(() => (frames += qzSysDef.qzCOUNT_UP()) >= KELU_WAIT_MAX_CNT
            || (frames >= eff_PT_AreaKira.c_fDefaultAppCountMax && !SoundManager.IsPlayVOICE()));
        SoundManager.playSE(jingle);

        var button = OfferToGoOn();
        var sharing = ShareButtons.Offer(Object, SharePlace);
        yield return Wait.Until(() => task_PopUpCom.CheckPushOK(Object) || (sharing != null && sharing.TakePress()));
        // The body is reached only by a press on sharing, so sharing isn't null there. After each
        // round both buttons are waited for again, and only OK leads out of the loop.
        while (!task_PopUpCom.CheckPushOK(Object))
        {
            // Hidden while the sharing runs, so that the result can't be closed in the middle of
            // it.
            button.Object.Active = false;
            yield return Wait.For(StartRoutine(sharing!.Share()));
            button.Object.Active = true;
            yield return Wait.Until(() => task_PopUpCom.CheckPushOK(Object) || sharing.TakePress());
        }

        sharing?.Leave();
        button.SetButtonTouchOn(false);
        sparkle.SetStop();
        SoundManager.stopSE(jingle);
        SoundManager.playSE(SE.SE_JYOUCHU_ICON_FADE_OUT);
        task_PopUpCom.SetOut(Object);
        // Ends only when the pop-up is gone, since Present reports the end right afterwards.
        yield return Wait.Until(() => task_PopUpCom.CheckEnd(Object));
    }

    /// <summary>Kelu's part in it, and the jingle that follows.</summary>
    SE React()
    {
        // Starts voice and movement at once but only returns the jingle, which Celebrate plays
        // after the voice and stops by the same value on closing. The default also covers a result
        // without a medal.
        switch (_result.Medal)
        {
            case _00:
                SoundManager.playSE(SE.SE_JYOUCHU_ALL_RECOPE);
                _kelu.React(Body.RECOVRY_SUCCESS, Eye.HEART, Mouth.RESULT_VERYGOOD);
                _kelu.Say(VOICE.VOICE_10);
                return SE.SE_JIN_KELU_HYOUKA_MOST;
            case _01 or _02:
                SoundManager.playSE(SE.SE_OKAIMONO_MODE_COUNT);
                _kelu.React(Body.SINGLE_GOOD, Eye.RESULT_GOOD, Mouth.NORMAL);
                _kelu.Say(VOICE.VOICE_11);
                return SE.SE_JIN_KELU_HYOUKA_MORE;
            default:
                _kelu.React(Body.GATTU_SMALL, Eye.RESULT_GOOD, Mouth.RESULT_VERYGOOD);
                _kelu.Say(VOICE.VOICE_03);
                return SE.SHOP_JINGLE_SOSO;
        }
    }
}
