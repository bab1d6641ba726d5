/*
 * Runs the rounds of a game in which the player must answer the shown hand with the one that loses
 * to it. Introduce and Play advance one Step at a time, after the enemy has moved; its
 * IsEndAdmission, IsEndOut and m_bLimitOver tell them when to go on. A round goes through Leave,
 * Come and Question to Success or Crush, and Dismiss leads back to Leave; a missed limit skips
 * straight there. The count m_iSuccess ties it together: Level is worked out from it, and with
 * that the pace, peeks and bonus of the next round.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG658;

enum Tip { Lose, Won, Draw, TooLate }

/// <summary>
/// Rock, paper, scissors with a little king who wants to win: he shows his hand first, and the player must click the one that
/// loses to it. With each level he gets more hasty, and sly.
/// </summary>
sealed class MG658_AtodashiJanken : ScoreGame
{
    const float F_TIME_SUCCESS_EFF = 40, F_TIME_TUTORIAL = 120;

    /// <summary>Larger puffs would rise as far as the king's next hand.</summary>
    const float F_SCA_BAD_EFF = 12;

    static readonly Vector3 VEC_POS_BUTTON_PARENT = new(0, 0, -1), VEC_POS_BAD_EFF = new(0, -80, 50);
    static readonly Vector3[] VEC_POS_BUTTON_ARRAY = [new(-280, -160, 0), new(0, -160, 0), new(280, -160, 0)];
    static readonly Vector3 GushaOffset = new(0, 50, -20);

    /// <summary>Below the word of praise.</summary>
    static readonly Vector3 HeartOffset = new(0, -84, 0);

    /// <summary>From the quickest answers to the slowest.</summary>
    static readonly (GAME_HOUSE_GOOD_DISP_KIND Kind, int Points)[] Evaluations =
        [(EXCELLENT, 2100), (GREAT, 1900), (NICE, 1700), (NONE, 1500)];

    public Court Court = null!;

    MG658_AtodashiJanken_task_Button[] m_compButtonArray = [];
    MG658_AtodashiJanken_task_Enemy m_compEnemy = null!;
    SceneObject? m_prefabHeart, m_prefabGusha, m_prefabBadEff;
    eff_PT_LightEx m_compKira = null!;
    eff_Gusha? m_compGusha;
    Step m_iProc;
    float m_fTime;

    /// <summary>Right answers; a mistake takes some of them away again.</summary>
    int m_iSuccess;

    /// <summary>
    /// Guides that ask to choose appear with the first question only; Ask sets this once they have
    /// been started.
    /// </summary>
    bool _hasAsked;

    /// <summary>
    /// Introduce goes through the first four, Play through the rest. JustStart links them by way of
    /// Dismiss, which sets Leave.
    /// </summary>
    enum Step { Begin, HandComes, Tutorial, HandGoes, Leave, Come, Question, Success, Crush, End }

    /// <summary>The hand to show; NONE while no question is open.</summary>
    public HAND_TYPE RightHand =>
        m_iProc == Step.Question ? Janken.GetLoseHandType(m_compEnemy.m_eHandType) : HAND_TYPE.NONE;

    public Tip? Advice => m_iSuccess == 0 ? Tip.Lose : null;

    int Level => JankenLevel.Of(m_iSuccess);

    /// <summary>Once the time is up, an open question is dropped, but an answer is brought to its end.</summary>
    protected override bool IsBusy => m_iProc is not (Step.Question or Step.End);

    /// <summary>
    /// The buttons stand in the order of HAND_TYPE, so PAA (3) less GUU (1) gives index 2. NONE
    /// would give -1 and throw, so a caller must rule it out first.
    /// </summary>
    public MG658_AtodashiJanken_task_Button ButtonOf(HAND_TYPE hand) => m_compButtonArray[hand - HAND_TYPE.GUU];

    protected override void Load()
    {
        base.Load();
        m_prefabHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_prefabGusha = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        m_prefabBadEff = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_NG_01_00);
        m_compKira = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_QUESTION);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        SoundManager.loadSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU, SE.SE_WD1_MG088_BALLOON_BOYON, SE.SE_WD1_MG536_BURUBURU,
            SE.SE_KIJI_NOBASU, SE.SE_1ST_FINGER_TEST, SE.KELU4_MGCOM_BOYON, SE.KELU4_MGCOM_FUKU);
    }

    protected override void InitSet()
    {
        var buttons = Ui.Group(Object, "Button").At(VEC_POS_BUTTON_PARENT);
        m_compButtonArray = [.. VEC_POS_BUTTON_ARRAY.Select((place, i) =>
            MG658_AtodashiJanken_task_Button.Entry(buttons, place, HAND_TYPE.GUU + i))];
        // Entry already draws the king's first hand, which the tutorial explains and the first
        // question then repeats.
        m_compEnemy = MG658_AtodashiJanken_task_Enemy.Entry(Object);
        SetButtonColor(null);
    }

    protected override bool Introduce()
    {
        m_compEnemy.Run();
        switch (m_iProc)
        {
            case Step.Begin:
                m_compEnemy.Descend();
                m_iProc = Step.HandComes;
                break;
            case Step.HandComes when m_compEnemy.IsEndAdmission:
                // With GUU shown this is the button of TYOKI, as scissors lose to rock.
                var right = ButtonOf(Janken.GetLoseHandType(m_compEnemy.m_eHandType));
                right.StartYaji(tutorial: true);
                SetButtonColor(right);
                m_iProc = Step.Tutorial;
                break;
            // The same counter later times the pause after a right answer; the two waits never
            // overlap.
            case Step.Tutorial when FrameCounter.Reaches(ref m_fTime, F_TIME_TUTORIAL):
                ReleaseGuides();
                SetButtonColor(null);
                m_compEnemy.SetOut();
                m_iProc = Step.HandGoes;
                break;
            case Step.HandGoes when m_compEnemy.IsEndOut: return true;
        }
        return false;
    }

    protected override void JustStart() => Dismiss();

    protected override void Play()
    {
        // Must come before Run, which reads it while waiting: once set, the answer's clock stands
        // still and the shaking stops, so no limit can run out after the game's own time.
        m_compEnemy.m_bTimeStop = HasTimeRunOut;
        m_compEnemy.Run();
        switch (m_iProc)
        {
            case Step.Leave when m_compEnemy.IsEndOut: ComeAgain(); break;
            case Step.Come when m_compEnemy.IsEndAdmission: Ask(); break;
            case Step.Question: AwaitAnswer(); break;
            case Step.Success when FrameCounter.Reaches(ref m_fTime, F_TIME_SUCCESS_EFF): Dismiss(); break;
            // Without an effect, IsEnd gives null, which is also not false, so the game goes on at
            // once instead of being stuck here.
            case Step.Crush when m_compGusha?.IsEnd() != false:
                m_compGusha?.Release();
                SetDownLevel();
                break;
        }
    }

    void Dismiss()
    {
        SetButtonColor(null);
        m_compEnemy.SetOut();
        m_iProc = Step.Leave;
    }

    void ComeAgain()
    {
        // Checked only while the hand is out of sight, so the game never ends halfway through a
        // move. End has no case in Play, and nothing leads out of it.
        if (HasTimeRunOut)
        {
            m_iProc = Step.End;
            return;
        }
        // Level is read anew here, so a rise or fall from the last answer first shows in this
        // round.
        m_compEnemy.SetAdmission(Level);
        m_iProc = Step.Come;
    }

    void Ask()
    {
        // Sets the clock and the limit flag back; a flag left over from the last round would count
        // as a miss on the next frame.
        m_compEnemy.SetWait();
        foreach (var button in m_compButtonArray)
        {
            button.ChangeColor(isOn: true, bounces: true);
            if (!_hasAsked) button.StartYaji(tutorial: false);
        }
        Court.Watch(m_compEnemy.Object.Position);
        (_hasAsked, m_iProc) = (true, Step.Question);
    }

    void AwaitAnswer()
    {
        // Comes before the buttons, so a click in the very frame in which the limit runs out is
        // too late. The first question never gets here, as the enemy sets no limit for it.
        if (m_compEnemy.m_bLimitOver)
        {
            ReleaseGuides();
            MissTheTime();
        }
        else if (Array.Find(m_compButtonArray, static button => button.IsTouch()) is { } button)
        {
            ReleaseGuides();
            // Stops the clock but keeps its value, which Succeed needs for GetEval.
            m_compEnemy.SetInputWait();
            SetButtonColor(button);
            Court.Watch(button.Object.Position);
            // Seen from the player's side, so LOSE is the right answer.
            var result = Janken.GetResult(button.m_eHandType, m_compEnemy.m_eHandType);
            if (result == RESULT.LOSE) Succeed(button);
            else Refuse(button, result);
        }
    }

    void Succeed(MG658_AtodashiJanken_task_Button button)
    {
        // GetEval gives 0 to 3, one for each row. At level 0 the limit is 180 frames and a quarter
        // 45, so an answer after 50 frames gives 1: GREAT, 1900 points. However long the first
        // question takes, it stays at 3.
        var (kind, points) = Evaluations[m_compEnemy.GetEval()];
        var place = Object.PointFromWorld(button.Object.Position).WithZ(-20);
        Reward(points + JankenLevel.All[Level].Bonus, kind, place);
        eff_PT_ox.SpreadHearts(m_prefabHeart, place + HeartOffset);
        if (kind == EXCELLENT) m_compKira.EntryPTLightEx(button.Object);
        Court.Applaud();
        // Raised after the reward, so the third right answer still gets the bonus of level 0; only
        // the fourth is worth 200 more.
        m_iSuccess++;
        m_iProc = Step.Success;
    }

    void Refuse(MG658_AtodashiJanken_task_Button button, RESULT result)
    {
        task_ChallengeCombo.ResetComboNum();
        // The middle button, at 0, counts as right.
        var outwards = button.Object.Position.X < 0 ? eEF_GUSHA_DIRECT.UL : eEF_GUSHA_DIRECT.UR;
        m_compGusha =
            eff_Gusha.Entry(m_prefabGusha, button.Object.Position + GushaOffset, eff_Gusha.EFF_FRAME_DEF, outwards);
        // Play still asks the effect whether it has ended, and releases it itself.
        m_compGusha?.Set_AutoRelease(false);
        _GameMainCommon.SetBonusMGNo(eMG_BONUS_MODE._MODEL_ANIM_ONLY, GAME_NO_DEF._658, NamePlace(button));
        SoundManager.playSE(SE.KELU4_MGCOM_FUKU);
        Court.Sulk();
        Caption.Say(result == RESULT.EVEN ? Tip.Draw : Tip.Won);
        m_iProc = Step.Crush;
    }

    /// <summary>The game's name covers only hands that weren't clicked, so that the two that met can be compared.</summary>
    static Vector3 NamePlace(MG658_AtodashiJanken_task_Button clicked)
    {
        var place = clicked.Object.LocalPosition;
        // Clicked at -280, the name goes to 140, between the other two; clicked at 280, to -140.
        // The middle has no opposite side, so there it moves to the left hand.
        return place with { X = place.X == 0 ? -235 : -place.X / 2 };
    }

    void MissTheTime()
    {
        task_ChallengeCombo.ResetComboNum();
        // If no effect comes, only the puffs are left out; the miss still counts.
        if (qzParticle.Entry(m_prefabBadEff, VEC_POS_BAD_EFF, true) is { } puffs)
        {
            EffectSpawn.ShowOn(puffs, eSYS_LAYER_DEF.eL_2D_COM, inForeground: true);
            qzParticle.SetScaleAll(puffs, F_SCA_BAD_EFF);
        }
        SoundManager.playSE(SE.KELU4_MGCOM_BOYON);
        Court.Doze();
        Caption.Say(Tip.TooLate);
        SetDownLevel();
        // Comes after SetDownLevel, which has greyed the buttons and sent the hand away without a
        // pause. They stay small until Ask makes them bounce back to full size.
        foreach (var button in m_compButtonArray) button.Shrink();
    }

    /// <summary>Back to the beginning of the level below.</summary>
    void SetDownLevel()
    {
        // With 7 right answers the level is 2, so the count falls to 3, where level 1 begins. At
        // level 0 it falls to 0, which also brings back the advice to lose.
        m_iSuccess = JankenLevel.All[Math.Max(Level - 1, 0)].From;
        Dismiss();
    }

    /// <summary>Greys all buttons but one, or all.</summary>
    void SetButtonColor(MG658_AtodashiJanken_task_Button? only)
    {
        // No button equals null, so null greys them all. Greying also makes a button forget a
        // click that has begun.
        foreach (var button in m_compButtonArray) button.ChangeColor(button == only);
    }

    void ReleaseGuides()
    {
        foreach (var button in m_compButtonArray) button.ReleaseYaji();
    }
}
