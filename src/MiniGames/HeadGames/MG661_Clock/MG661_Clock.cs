/*
 * Runs the guessing rounds as a state machine kept in s_MoveFlag. Introduce builds the clock and
 * the first question and lets the clock fall; once it has landed, the step becomes Ask. Play then
 * goes from Ask to Choice, on a click to Right or Wrong, and through Next back to Ask when the
 * clock's movement has ended. SetAnswer must have drawn Question and Buttons before Ask shows
 * them, and Judge may change Level, from which the next SetAnswer draws. s_Frm times both the
 * answer and the pause after it.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG661;

enum Tip { WhatTime, HourHand, MinuteHand, Turned, Mirrored, TooSlow }

/// <summary>
/// An alarm clock shows a time, and the player clicks it among three. The better that goes, the finer the times are; the dial
/// loses numbers, and is turned and mirrored.
/// </summary>
sealed class MG661_Clock : ScoreGame
{
    const float CONBO_CANCEL_FRM = 300, GUSHA_LOSS_TIME = 120, WAIT_FRM = 60;
    const int DIAL_ROLL_MAX = 5, DIAL_ROLL_ROT = 30;

    static readonly Vector3 GUSHA_POS = new(130, 75, -5), ICON_POS = new(-256, -230, 0), ICON_POS_W = new(256, 0, 0);
    static readonly Vector3 PraiseOffset = new(0, 64, 0);

    /// <summary>A larger heart would hide the word of praise above it.</summary>
    const float HeartSize = 0.4f;

    /// <summary>A guide's hand comes from above, and must leave the time and the clock free.</summary>
    static readonly Vector3 GuideOffset = new(104, -22, 0);

    static readonly Color ICON_COL_OK = Palette.Rgb(0xFF6FD0), ICON_COL_NG = Palette.Rgb(0x8E3550);

    /// <summary>Orange, blue and green.</summary>
    static readonly Color[] ButtonColors =
        Array.ConvertAll<Color32, Color>([new(255, 80, 0, 255), new(3, 117, 255, 255), new(20, 175, 20, 255)],
            c => Harmony.Face(c));

    /// <summary>From the quickest answers to the slowest, with the frames in which they must come.</summary>
    static readonly (float Before, GAME_HOUSE_GOOD_DISP_KIND Kind, int Points)[] Ratings =
        [(120, EXCELLENT, 5000), (210, GREAT, 2000), (300, NICE, 1000), (float.MaxValue, NONE, 500)];

    readonly List<MG_Line> s_YajiData = [];

    public Sleepers Sleepers = null!;

    MG661_Clock_parts s_Clock = null!;
    SceneObject? m_oHeart, m_CircleKiraData, m_GushaData;
    eff_PT_LightEx m_tkSpread = null!;
    Step s_MoveFlag;
    float s_Frm;
    /// <summary>
    /// Right answers since the last change of level. A wrong answer sets it to 0, even at level 0;
    /// at the top level right answers only make it grow.
    /// </summary>
    int s_OkCnt;
    Tip? _lesson = Tip.WhatTime;

    enum Step { Fall, Ask, Choice, ChoiceOver, Right, Wrong, Next }

    /// <summary>From 0 on.</summary>
    public int Level { get; private set; }

    public ClockQuestion Question { get; private set; } = null!;

    public AnswerButton[] Buttons { get; private set; } = [];

    /// <summary>
    /// Stays true in ChoiceOver: when the time is up the buttons can still be clicked, only the
    /// combo is lost.
    /// </summary>
    public bool IsAsking => s_MoveFlag is Step.Choice or Step.ChoiceOver;

    public Tip? Advice => _lesson ?? (s_MoveFlag == Step.ChoiceOver ? Tip.WhatTime : null);

    protected override bool IsBusy => !IsAsking;

    protected override bool HasLongCombos => true;

    protected override void Load()
    {
        base.Load();
        SoundManager.loadSE(SE.SE_KYOTSU_OTOSU_HANNYOU, SE.SE_WD1_KYOTSU_BOFUN);
        task_SpriteButton.LoadSE();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_QUESTION);
        m_oHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_CircleKiraData = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_CircleKira);
        m_GushaData = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        m_tkSpread = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
    }

    protected override bool Introduce()
    {
        if (s_Clock == null)
        {
            s_Clock = MG661_Clock_parts.EntryClock(Object);
            SetAnswer();
            s_Clock.SetFall();
            SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
        }
        else if (s_Clock.IsMoveEnd)
        {
            SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
            Sleepers.WakeUp();
            s_Clock.SetRollingTime(true);
            s_MoveFlag = Step.Ask;
            return true;
        }
        return false;
    }

    protected override void JustStart()
    {
        foreach (var button in Buttons)
        {
            var place = button.Object.Position + GuideOffset;
            s_YajiData.Add(MG_Line.PointAt(Object, place, MG_LINE_PAT_NO.MG_LINE_PAT_QUESTION));
        }
    }

    protected override void Play()
    {
        // A guard runs only when its own step matches, so at most one of the two waits touches
        // s_Frm: 60 frames after a right answer, 120 after a wrong one.
        switch (s_MoveFlag)
        {
            case Step.Ask: Ask(); break;
            case Step.Choice or Step.ChoiceOver: AwaitAnswer(); break;
            case Step.Right when FrameCounter.Reaches(ref s_Frm, WAIT_FRM):
            case Step.Wrong when FrameCounter.Reaches(ref s_Frm, GUSHA_LOSS_TIME):
                s_MoveFlag = Step.Next;
                break;
            case Step.Next when s_Clock.IsMoveEnd:
                SetAnswer();
                s_MoveFlag = Step.Ask;
                break;
        }
    }

    protected override void ResultSet()
    {
        foreach (var button in Buttons) button.Close();
        base.ResultSet();
    }

    void SetAnswer()
    {
        // None on the first call, as Buttons starts empty. The new ones stand at x -256, 0 and
        // 256, and ButtonColors has three colours, so a question with a fourth time would fail on
        // the index.
        foreach (var old in Buttons) old.Object.Destroy();
        Question = ClockQuestion.Draw(Level);
        Buttons = [.. Question.Times.Select((time, i) =>
            AnswerButton.Entry(Object, ICON_POS + i * ICON_POS_W, ButtonColors[i], time))];
    }

    void Ask()
    {
        var kind = Question.Kind;
        s_Clock.SetRollingTime(false);
        s_Clock.SetStart();
        int turn = kind.Turns ? qzRand.qzGetRand(DIAL_ROLL_MAX) * DIAL_ROLL_ROT : 0;
        // A mirrored dial is shown in one of two ways: a draw of 1 sets the upside-down flag, any
        // other draw sets the last flag of SetTime, so exactly one of them is true.
        bool isUpsideDown = kind.Mirrors && qzRand.qzGetRand(2) == 1;
        s_Clock.SetTime(Question.Right, kind.HidesNumbers, turn, isUpsideDown, kind.Mirrors && !isUpsideDown);
        foreach (var button in Buttons) button.Open();
        Sleepers.Watch(s_Clock.Object.Position);
        _lesson = kind.Mirrors ? Tip.Mirrored : turn > 0 ? Tip.Turned : Level == 0 ? Tip.WhatTime : null;
        (s_Frm, s_MoveFlag) = (0, Step.Choice);
    }

    void AwaitAnswer()
    {
        // The click is looked for before time is counted, so a click in the frame that would reach
        // 300 still keeps the combo and gets NICE. Of two buttons touched at once, the one further
        // left is taken.
        int pressed = Array.FindIndex(Buttons, static button => button.IsTouched);
        if (pressed >= 0) Judge(pressed);
        else if (s_MoveFlag == Step.Choice && (s_Frm += qzSysDef.qzCOUNT_UP()) >= CONBO_CANCEL_FRM) LoseCombo();
    }

    void LoseCombo()
    {
        // Set before the early return, so that this runs once per question even without a combo.
        // s_Frm then stands still at 300 or more, which leaves only the last rating.
        s_MoveFlag = Step.ChoiceOver;
        if (task_ChallengeCombo.GetNowCombo() == 0) return;
        s_Clock.SetStop();
        Sleepers.Doze();
        task_ChallengeCombo.ResetComboNum();
        Caption.Say(Tip.TooSlow);
    }

    void Judge(int pressed)
    {
        s_YajiData.ForEach(static guide => guide.Change(INST_CHANGE_COMMAND.INST_OUT));
        s_YajiData.Clear();
        var button = Buttons[pressed];
        Sleepers.Watch(button.Object.Position);
        if (pressed == Question.AnsNo) Succeed(button);
        else Fail(button, Question.Times[pressed]);
        s_Clock.SetRollingTime(true);
        // Only now, since SetScore has read the answer time from it; from here it counts the pause
        // of Right or Wrong.
        s_Frm = 0;
        foreach (var each in Buttons) each.Close();
    }

    void Succeed(AnswerButton button)
    {
        button.Mark(ICON_COL_OK);
        SetScore(button.Object);
        if (++s_OkCnt >= ClockLevel.All[Level].ToRise && Level < ClockLevel.All.Length - 1) (Level, s_OkCnt) = (Level + 1, 0);
        eff_PT_CircleKira.Entry_Z(m_CircleKiraData, 0, 0, -10, 200, 200)?.SetScale(0.5f);
        s_Clock.SetSuccess();
        Sleepers.Cheer();
        (_lesson, s_MoveFlag) = (null, Step.Right);
    }

    void SetScore(SceneObject button)
    {
        // The first limit above s_Frm wins, so Ratings must stay in rising order: 120 frames are
        // no longer under 120 and give GREAT with 2000 points. The MaxValue entry makes sure that
        // a match is found.
        var (_, kind, points) = Array.Find(Ratings, rating => s_Frm < rating.Before);
        var place = button.LocalPosition + PraiseOffset;
        Reward(points, kind, place);
        if (kind is GREAT or NICE) m_tkSpread.EntryPTLightEx(button);
        if (kind == EXCELLENT) eff_PT_ox.SpreadHearts(m_oHeart, button.LocalPosition, HeartSize);
    }

    void Fail(AnswerButton button, TimeSpan chosen)
    {
        button.Mark(ICON_COL_NG);
        (Level, s_OkCnt) = (Math.Max(Level - 1, 0), 0);
        task_ChallengeCombo.ResetComboNum();
        eff_Gusha.Entry(m_GushaData, GUSHA_POS, GUSHA_LOSS_TIME, eEF_GUSHA_DIRECT.UR);
        s_Clock.SetFailed();
        Sleepers.Wince();
        // A wrong hour is reported first: 3:30 chosen for 4:45 gives HourHand, 4:30 for 4:45 gives
        // MinuteHand.
        Caption.Say(chosen.Hours != Question.Right.Hours ? Tip.HourHand : Tip.MinuteHand);
        (_lesson, s_MoveFlag) = (null, Step.Wrong);
    }
}
