/*
 * Plays the fight from the hooked fish to its landing or loss. Fight calls Hook and BeginFight,
 * then repeats Attempt and Score until m_FishDist reaches m_FishDistMax or the clock runs out.
 * Attempt turns holding and letting go of the button into a grade from 0 to 3, and Score turns the
 * grade into line reeled in or time lost. EndFight takes down what BeginFight set up, after which
 * Land or ComeBack follows. The target, the clock and the meters may be used only between
 * BeginFight and EndFight.
 */
using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.Menu_FishingGame_Rod;

namespace Kelu.Game;

// The fight with a hooked fish: stopping the mark near the target's middle reels in line, until the fish is there or the time up.
public sealed partial class Menu_FishingGame
{
    /// <summary>The kinds of hints.</summary>
    public enum TOUCH { CASTING, HIT, TGT, HIT_MESS, MAX }

    /// <summary>
    /// The distance to reel in is 50 plus 100 times m_ukiDst: a cast with m_ukiDst 0.5 makes it
    /// 100, the farthest 150.
    /// </summary>
    const float m_ThrowDistMin = 50, m_ThrowDistMax = 100, DIST_METER_IN_FRM = 10, DistanceScale = 100;
    const int COMBO_PAR_NUM = 10, Grades = 3;

    static readonly float NOT_TOUCH_TIME = qzSysDef.qzCHG_FPS60(300);
    /// <summary>
    /// A miss costs 600 less up to 180 by the hook's level, both converted by qzCHG_FPS60.
    /// </summary>
    static readonly float MISS_MINUS_TIME = qzSysDef.qzCHG_FPS60(600), MISS_MINUS_LV = qzSysDef.qzCHG_FPS60(180);
    static readonly Vector3 DIST_METER_POS = new(0, 246, 0), PraiseScale = new(1.5f, 1.5f, 1);

    /// <summary>The line that the best stop reels in, by the reel's level.</summary>
    static readonly float[] m_ReelStat = [10, 25, 50];

    /// <summary>By <see cref="Menu_Fishing_Tbl.FISH_SIZE"/>: the heavier the fish, the less line it gives.</summary>
    static readonly float[] m_WeightDownStat = [2, 1.5f, 1, 0.5f, 0.3f, 1];

    /// <summary>What each grade is called, and where that pops up.</summary>
    static readonly (GAME_HOUSE_GOOD_DISP_KIND Word, float Y)[] Praises =
    [
        (GAME_HOUSE_GOOD_DISP_KIND.MISS, 170), (GAME_HOUSE_GOOD_DISP_KIND.NICE, 105), (GAME_HOUSE_GOOD_DISP_KIND.GREAT, 55),
        (GAME_HOUSE_GOOD_DISP_KIND.EXCELLENT, 0),
    ];

    /// <summary>
    /// Null outside the fight; Target hands it out only while the casting button waits for a touch.
    /// </summary>
    Menu_FishingGame_TgtGauge? m_compTgtGauge;
    MoveClock m_compClock = null!;
    MG_Meter m_compMeterDist = null!;
    task_ChallengeComboDisp m_compCombo = null!;
    UnderwaterView _underwater = null!;
    /// <summary>
    /// The line reeled in so far, from 0 up to the distance that has to be covered. Score keeps it
    /// from going beyond.
    /// </summary>
    int m_FishDist, m_FishDistMax;

    /// <summary>The target while the player can act on it.</summary>
    public Menu_FishingGame_TgtGauge? Target =>
        m_Mode == MODE.FISHING_SINK && FishingButton.IsButtonWait() ? m_compTgtGauge : null;

    IEnumerator<Wait> Fight()
    {
        Hook();
        yield return Wait.Until(() => _underwater.HasSettled);
        BeginFight();
        yield return Wait.Until(m_compClock.isOpenMeterHappyFarmGameMode);

        while (m_FishDist < m_FishDistMax)
        {
            _hints.Show(TOUCH.TGT);
            int? grade = null;
            // An iterator can't return a value, so the grade comes back through the callback. It
            // stays null when the time ran out, and that ends the loop.
            yield return Wait.For(StartRoutine(Attempt(stopped => grade = stopped)));
            if (grade is not { } stop) break;
            Score(stop);
            yield return Wait.Until(() => isButtonAnimEnd() && m_compRod.IsAnimWait());
            // Checked again before the fish is set moving, or a fish already beaten would get
            // another round.
            if (m_FishDist >= m_FishDistMax || m_compClock.isEndHappyFarmGameMode()) break;
            m_compTgtGauge!.setStopFishMove(false);
            yield return Wait.Until(m_compTgtGauge.isMoveEndOne);
            setButtonAnimIn();
            setButtonTouchOn(true);
        }

        // Decided by the distance and not by what ended the loop, so a last stop that covers the
        // distance lands the fish even if the time ran out as well.
        bool isLanded = m_FishDist >= m_FishDistMax;
        if (isLanded) PullOut();
        else LoseFish();
        // The fish's last animation plays on the target, which EndFight releases, so it has to be
        // over first.
        yield return Wait.Until(m_compTgtGauge!.isAnimFishEnd);
        yield return Wait.For(StartRoutine(EndFight()));
        yield return Wait.For(StartRoutine(isLanded ? Land() : ComeBack()));
    }

    void Hook()
    {
        // Painted during the fight.
        _ = Menu_Fishing_Prefab_Tbl.PictureOf(m_hitFish.m_eType);
        SoundManager.playSE(SE.MGCOM_SUCCESS);
        SoundManager.playSE(SE.MENU_WIPE_OUT);
        // In this mode setButtonAnimIn brings back only the casting button, so the way out stays
        // off the screen for the fight.
        m_Mode = MODE.FISHING_SINK;
        _hints.Cancel(TOUCH.HIT_MESS, isAnswered: true);
        _hints.Cancel(TOUCH.HIT, isAnswered: true);
        setButtonAnimOut(all: false);
        ShowBoards(false, withCoins: false);
        m_compRod.SetSwing(20, 1, true, SWING_MODE._HIT);
        _underwater = UnderwaterView.Enter(Object, BG_SINK_Z, m_bgNo);
        ShowBonus(eMG_BONUS_PIC_TYPE._HIT, eMG_BONUS_MODE._MODEL_ANIM_ONLY, eMG_BONUS_BOARD._HIT);
        // The bitten fish was drawn before, so ending the chum now affects only later casts.
        EndChum();
        Log(eACTION_OPEN);
    }

    void BeginFight()
    {
        SoundManager.playSE(SE.MENU_WIPE_IN);
        TimeSystem.setLimit((int)Menu_Fishing_Tbl.FISHING_TIME);
        m_compClock = MoveClock.initHappyFarmGameMode(MoveClock.loadHappyFarmGameMode(), Object);
        // Room for the stopwatch's knob.
        m_compClock.Object.At(0, -6, 0);
        m_compClock.p_crFontText = FontTextTemplates.Boxed(90, size: 26);
        m_compClock.openMeterHappyFarmGameMode();
        (m_FishDist, m_FishDistMax) = (0, (int)(m_ThrowDistMin + m_ThrowDistMax * m_ukiDst));
        // The meter counts in hundredths of a unit of distance: a distance of 100 gives it a range
        // of 10000.
        m_compMeterDist = MG_Meter.Entry(eSYS_LAYER_DEF.eL_2D_COM, MG_Meter.Load(eMeterNo.MG_Meter_25_00),
            MG_METER_PAT_NO.MG_METER_PAT_12, (int)(m_FishDistMax * DistanceScale), 2, DIST_METER_POS.X, DIST_METER_POS.Y,
            DIST_METER_POS.Z, DIST_METER_IN_FRM, 1, true);
        m_compMeterDist.Object.SetParent(Object);
        m_compCombo = task_ChallengeComboDisp.SetInit(_combo, Object);
        task_ChallengeCombo.SetInit(m_compCombo.Object);
        m_compTgtGauge = Menu_FishingGame_TgtGauge.Entry(Object, new(0, 0, TGT_GAUGE_Z));
        m_compTgtGauge.SetFishIcon(m_prefFishIcon, m_sprtHook[Menu_Fishing_Tbl.getLv_Hook()], _light, m_hitFish);
        setButtonAnimIn();
        setButtonTouchOn(true);
        m_compRod.SetSwingStop(false, SWING_MODE._NONE);
        // It must not hide the middle of the target.
        m_compRod.Object.LocalPosition = new(0, 0, ROD_FIGHT_Z);
        // The line passes from the float to the hook: LetLineGo unties it and releases the float,
        // and the next line ties it anew. The target must exist by then, since it supplies the
        // eye.
        LetLineGo();
        _line.Tie(m_compTgtGauge.HookEye, slack: 4, Palette.Text);
    }

    /// <summary>One stop of the mark; reports no grade when the time runs out meanwhile.</summary>
    IEnumerator<Wait> Attempt(Action<int> report)
    {
        // Grows only in frames without a mark, and isn't reset when a mark is given up, so the
        // pauses within one attempt add up.
        float idle = 0;
        bool isMarking = false;
        while (true)
        {
            yield return Wait.Frame;
            // Comes before the buttons, so a stop in the frame in which the time ends gets no
            // grade.
            if (m_compClock.isEndHappyFarmGameMode()) break;
            var control = isButtonTouch();
            if (!isMarking) m_compTgtGauge!.ShowExample(_hints.HoldShown);
            // Letting go counts only once a mark is running; a tap too short to have started one
            // is passed over.
            if (isMarking && control == eFISHING_BUTTON.FISHING_ON)
            {
                int grade = m_compTgtGauge!.stopTgtMark();
                SoundManager.playSE(SE.SE_WD1_KYOTSU_HAMARU);
                m_compRod.SetSwingStop(false, SWING_MODE.MAX);
                report(grade);
                yield break;
            }
            // The finger slid off: the mark is taken back without a grade, the fish swims on, and
            // the player may start again in the same attempt.
            if (isMarking && control == eFISHING_BUTTON.FISHING_OFF)
            {
                m_compRod.SetSwingStop(false, SWING_MODE._NONE);
                m_compTgtGauge!.releaseTgtMark();
                m_compTgtGauge.setStopFishMove(false);
                isMarking = false;
            }
            else if (!isMarking && control == eFISHING_BUTTON.FISHING_SEL)
            {
                StartMark();
                isMarking = true;
            }
            else if (!isMarking && FrameCounter.Reaches(ref idle, NOT_TOUCH_TIME))
            {
                // Waiting too long counts as a miss, grade 0, and costs time like one.
                _hints.Cancel(TOUCH.TGT, isAnswered: false, keepMessage: true);
                m_compTgtGauge!.setTgtBoardError();
                report(0);
                yield break;
            }
        }
        // Reached only through the break above, when the time is up. No grade is reported.
        _hints.Cancel(TOUCH.TGT, isAnswered: false);
        setButtonAnimOut(all: false);
    }

    void StartMark()
    {
        _hints.Cancel(TOUCH.TGT, isAnswered: true, keepMessage: true);
        m_compTgtGauge!.setStopFishMove(true);
        m_compTgtGauge.startTgtMark(m_sprtMark, m_sprtScope);
        SoundManager.playSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        m_compRod.SetSwing(20, 1, !m_compTgtGauge.getFishPosScreenL(), SWING_MODE._SHAKU);
    }

    void Score(int grade)
    {
        // It stays, for who only clicks has to be able to read it.
        setButtonAnimOut(all: false, keepMessage: true);
        // Only the best grade carries the combo on; the others break it, a miss included.
        if (grade == Grades) task_ChallengeCombo.AddComboNum(false);
        else task_ChallengeCombo.ResetComboNum();
        var (word, y) = Praises[grade];
        task_GameHouseGoodDisp.SetInit(_praise, Object, word, new(0, y, TGT_RESULT_Z)).Set_Scale(PraiseScale);
        if (grade == 0)
        {
            // The lost time shrinks with the hook's level: 600 at level 0, 510 at half the highest
            // level, 420 at the highest, before conversion. The factors are floats, so the
            // division loses no fraction.
            MoveClock.m_AddTimeEx =
                -(int)(MISS_MINUS_TIME - MISS_MINUS_LV * Menu_Fishing_Tbl.getLv_Hook() / Menu_Fishing_Tbl.getLvMax_Hook());
            return;
        }

        SoundManager.playSE(SE.CLOSE_GARDEN_POINT);
        // Read after the count was changed above, so the present stop is already in it. Each step
        // of the combo adds a tenth.
        float combo = 1 + task_ChallengeCombo.GetNowCombo() / (float)COMBO_PAR_NUM;
        float reel = m_ReelStat[Math.Min(Menu_Fishing_Tbl.getLv_Reel(), m_ReelStat.Length - 1)];
        // With the reel's 25, grade 2, a weight factor of 0.5 and no combo this is 25 * 2 / 3 *
        // 0.5 = 8.33, cut to 8. The cap lets the loop in Fight end exactly at the full distance.
        m_FishDist = Math.Min(m_FishDist + (int)(reel * grade / Grades * m_WeightDownStat[(int)m_hitFish.m_eSizeType] * combo),
            m_FishDistMax);
        m_compMeterDist.SetTarget((int)(m_FishDist * DistanceScale), 2);
    }

    /// <summary>
    /// Leaves the buttons alone, because Score, the only way to the full distance, has already sent
    /// them off.
    /// </summary>
    void PullOut()
    {
        _hints.Hush();
        m_compTgtGauge!.startAnimFish_Get();
        m_compRod.SetReelAnim(true);
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
        ShowBonus(eMG_BONUS_PIC_TYPE._GET, eMG_BONUS_MODE._NORMAL, eMG_BONUS_BOARD._GET);
    }

    void LoseFish()
    {
        setButtonAnimOut(all: false);
        SoundManager.playSE(SE.SE_GOCHISOU_HYOUKA_BAD);
        SoundManager.playSE(SE.SE_CHANTOKIROU_FAIL);
        ShowBonus(eMG_BONUS_PIC_TYPE._LOST, eMG_BONUS_MODE._MODEL_ANIM_ONLY, eMG_BONUS_BOARD._LOST);
        m_compTgtGauge!.startAnimFish_Lost();
        _hints.Say(task_DispTips.TIPS_TYPE.MESS_FISHING_FISH_LOST);
    }

    IEnumerator<Wait> EndFight()
    {
        m_compClock.closeMeterHappyFarmGameMode();
        m_compMeterDist.Close();
        // Untied before the target goes, since the line hangs on the target's hook.
        _line.Untie();
        m_compTgtGauge!.Release();
        m_compTgtGauge = null;
        task_ChallengeCombo.Release();
        m_compCombo.Object.Destroy();
        _hints.Hush();
        m_compRod.Object.LocalPosition = new(0, 0, OBJ_ROD_Z);
        _underwater.Leave();
        // Nothing here clears the field; the wait ends when the view is destroyed and so compares
        // equal to null.
        yield return Wait.Until(() => _underwater == null);
    }

    /// <summary>Back to the shore without the fish.</summary>
    IEnumerator<Wait> ComeBack()
    {
        SoundManager.playSE(SE.SE_JYOUCHU_CANCEL);
        _company.Do(Gesture.Refuse, Mood.Grumpy, 2);
        // Brings back the boards that Hook took away, now together with the coins that Throw had
        // hidden.
        ShowBoards(true, withCoins: true);
        m_compRod.SetSwingStop(false, SWING_MODE._NONE);
        yield return Wait.Until(m_compRod.IsAnimWait);
    }
}
