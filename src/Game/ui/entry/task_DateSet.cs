/*
 * Puts up a small board on which a date is stepped by year, month and day and then kept or
 * refused. Entry copies the template and stores the type, which OnStarted reads to decide whether
 * there is an opener button and which routine runs. Ask is one whole question: it unfolds the
 * board, polls the steppers and the two answers each frame, and folds the board again;
 * AskAtEachPress repeats it for the opener. The date changes through Show alone, which keeps
 * m_SetTime and the text equal.
 */
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// Lets the player pick a date, beginning with today's. The board opens at once and asks one time, or it opens at its own
/// small button as often as that is pressed.
/// </summary>
public sealed class task_DateSet : Component
{
    public enum DATESET_TYPE { ONCE, ALWAYS }

    /// <summary>
    /// The order matters: an even value steps up and an odd one down, and the value is also the
    /// index into BUTTON_POS and m_tkRepeat.
    /// </summary>
    enum BUTTON_TYPE { YEAR_UP, YEAR_DOWN, MONTH_UP, MONTH_DOWN, DAY_UP, DAY_DOWN }

    static readonly float FRAME_MOVE = qzSysDef.qzCHG_FPS60(10);

    static readonly Vector3 DateButtonPlace = new(250, 0, 0), AnswerScale = new(0.7f, 0.7f, 1);
    static readonly Vector3 SmallScale = new(0.6f, 0.6f, 1);

    static readonly Vector3[] BUTTON_POS =
        [new(-100, 50, -1), new(-100, -40, -1), new(0, 50, -1), new(0, -40, -1), new(100, 50, -1), new(100, -40, -1)];

    public Sprite p_sprMain = null!, p_sprMain_On = null!, p_sprPlus = null!, p_sprMinus = null!;
    public Sprite p_sprPlus_On = null!, p_sprMinus_On = null!;
    public SceneObject p_oOKButton = null!, p_oNGButton = null!, p_oText = null!, p_oBoard = null!;

    readonly List<task_RepeatTouch> m_tkRepeat = [];
    /// <summary>
    /// Must be set before OnStarted, which reads it once; a later change has no effect.
    /// </summary>
    DATESET_TYPE m_eSetType;
    SceneObject m_oBoardOya = null!;
    task_SpriteButton? m_tkButtonMain;
    task_SpriteButton m_tkOK = null!, m_tkNG = null!;
    qzFontText m_txDate = null!;
    /// <summary>
    /// Null until OnStarted has run, so isEnd answers false before that. With ALWAYS the routine
    /// loops without end, and isEnd does not turn true by it.
    /// </summary>
    Routine? _run;

    public static SceneObject Template => UiTemplates.Of<task_DateSet>();

    /// <summary>The date on the board, which stays readable after it has closed.</summary>
    public DateTime m_SetTime { get; private set; }

    /// <summary>
    /// Whether the player changed the date and kept it. A board with a button of its own forgets this as soon as it has closed.
    /// </summary>
    public bool m_bChanged { get; private set; }

    /// <summary>
    /// Where the folded board lies. With an opener it grows out of that button at x 250 and shrinks
    /// back into it; without one it stays in the middle.
    /// </summary>
    Vector3 RestingPlace => m_tkButtonMain == null ? Vector3.Zero : DateButtonPlace;

    public static task_DateSet Entry(SceneObject template, SceneObject? objOya, DATESET_TYPE eType)
    {
        var board = template.Copy(objOya).Get<task_DateSet>()!;
        board.SetEntryType(eType);
        return board;
    }

    /// <summary>To be called in the frame of the entry.</summary>
    public void SetEntryType(DATESET_TYPE eType) => m_eSetType = eType;

    public void SetPosition(Vector3 vec3Pos) => Object.LocalPosition = vec3Pos;

    /// <summary>Whether a board that asks once has its answer.</summary>
    public bool isEnd() => _run is { IsDone: true };

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        // Has to come before the board's parent is made, because RestingPlace depends on whether
        // this button exists.
        if (m_eSetType == DATESET_TYPE.ALWAYS) m_tkButtonMain = BuildDateButton();
        // The zero scale keeps the board out of sight until Move unfolds it.
        m_oBoardOya = new SceneObject("Board Oya", Object) { LocalPosition = RestingPlace, LocalScale = Vector3.Zero };
        p_oBoard.Copy(m_oBoardOya).SetLayerOfTree((int)eL_2D_COM);
        m_tkOK = AddAnswer(p_oOKButton, 105, eKELU_TEXT.DATE_SET, FONTTEXT_COLOR.W_GREEN);
        m_tkNG = AddAnswer(p_oNGButton, -105, eKELU_TEXT.DATE_DONT_SET, FONTTEXT_COLOR.W_RED);
        // GetValues returns the types in ascending order, so an index in m_tkRepeat equals its
        // BUTTON_TYPE; Ask relies on that when it casts.
        foreach (var type in Enum.GetValues<BUTTON_TYPE>()) m_tkRepeat.Add(AddStepper(type));

        m_txDate = qzFontText.Entry(p_oText, m_oBoardOya);
        m_txDate.SetColor(FONTTEXT_COLOR.B_BLUE2);
        m_txDate.SetPosition(new(0, 0, -1));
        Show(qzSystem.GetDateTime_Now());
        _run = StartRoutine(m_tkButtonMain == null ? Ask() : AskAtEachPress(m_tkButtonMain));
    }

    /// <summary>
    /// Steps the date by one unit. The limit looks at the year for months and days too, so anywhere
    /// in 9999 a step up returns the date unchanged, and in year 1 a step down does.
    /// </summary>
    static DateTime Moved(DateTime date, BUTTON_TYPE type)
    {
        int step = (int)type % 2 == 0 ? 1 : -1;
        // The calendar ends in the year 9999.
        if (date.Year + step is < 1 or > 9999) return date;
        // AddYears and AddMonths shorten a day that the target month lacks: a month up from 31
        // January 2024 gives 29 February, and a month down from there gives 29 January, not the
        // 31st.
        return type switch
        {
            BUTTON_TYPE.YEAR_UP or BUTTON_TYPE.YEAR_DOWN => date.AddYears(step),
            BUTTON_TYPE.MONTH_UP or BUTTON_TYPE.MONTH_DOWN => date.AddMonths(step),
            _ => date.AddDays(step),
        };
    }

    /// <summary>
    /// Both faces, plain and pressed, hang under one root and get a box collider each, so the
    /// root's place and scale apply to the two alike.
    /// </summary>
    task_SpriteButton BuildDateButton()
    {
        var root = new SceneObject("Set Date Button", Object) { LocalPosition = DateButtonPlace, LocalScale = SmallScale };
        var button = task_SpriteButton.EntrySpriteButton_AddComp(root, Face(p_sprMain), Face(p_sprMain_On)).Staying();
        button.m_bOpne_Start = true;
        return button;

        SceneObject Face(Sprite sprite)
        {
            var face = Placing.Sprite(sprite, root, Vector3.Zero, Vector3.Zero, Vector3.One);
            qzModel_Colider.SetCollider_Sprite(face, eCOLIDER_TYPE_DEF.eBOX);
            return face;
        }
    }

    /// <summary>
    /// Hangs an answer under the board's parent, so it folds and slides with the board; m_oBoardOya
    /// must exist by then.
    /// </summary>
    task_SpriteButton AddAnswer(SceneObject template, float x, eKELU_TEXT caption, FONTTEXT_COLOR color)
    {
        var button = task_SpriteButton.EntrySpriteButton(template, m_oBoardOya, new(x, -100, -1), AnswerScale, eL_2D_COM).Shown();
        button.SetText(keluTextTable.Get(caption));
        button.SetTextColor(color);
        return button;
    }

    task_RepeatTouch AddStepper(BUTTON_TYPE type)
    {
        bool isUp = (int)type % 2 == 0;
        var button = task_RepeatTouch.Entry(isUp ? p_sprPlus : p_sprMinus, m_oBoardOya, $"{type}");
        button.SetOnObject(isUp ? p_sprPlus_On : p_sprMinus_On);
        button.Object.At(BUTTON_POS[(int)type]).LocalScale = SmallScale;
        return button;
    }

    /// <summary>
    /// Needs m_txDate, so OnStarted calls it after the text is made. 5 March 2024 reads "2024 /  03
    /// /  05  ".
    /// </summary>
    void Show(DateTime date)
    {
        m_SetTime = date;
        m_txDate.SetText($"{date.Year} /  {date.Month:00}   /  {date.Day:00}  ");
    }

    IEnumerator<Wait> AskAtEachPress(task_SpriteButton opener)
    {
        while (true)
        {
            yield return Wait.Until(opener.IsButtonTouch);
            // Each opening starts from the present date again, so a date kept earlier is gone from
            // m_SetTime once the opener is pressed.
            Show(qzSystem.GetDateTime_Now());
            // The opener rests while the board is up, and is switched on again after the board has
            // folded.
            opener.SetButtonTouchOn(false);
            yield return Wait.For(StartRoutine(Ask()));
            opener.SetButtonTouchOn(true);
            m_bChanged = false;
        }
    }

    IEnumerator<Wait> Ask()
    {
        // The answers are switched on after the board has fully unfolded, and off again before it
        // folds.
        yield return Wait.For(StartRoutine(Move(eCELLFADE_MODE.IN, Vector3.Zero)));
        SwitchAnswers(true);
        while (!m_tkOK.IsButtonTouch() && !m_tkNG.IsButtonTouch())
        {
            // Steppers touched in the same frame all count, one after the other, each from the
            // date the last one left.
            foreach (var (type, button) in m_tkRepeat.Index())
            {
                if (!button.isTouch()) continue;
                Show(Moved(m_SetTime, (BUTTON_TYPE)type));
                // Set while the question is still open, so true does not yet mean that the date
                // was kept. One step up and one down again also count as a change.
                m_bChanged = true;
                SoundManager.playSEone(defineApl.SE_TOUCH);
            }
            yield return Wait.Frame;
        }
        // Refusing takes back the flag but not the date: m_SetTime stays where the player stepped
        // it, so an owner has to look at m_bChanged first.
        if (m_tkNG.IsButtonTouch()) m_bChanged = false;
        SwitchAnswers(false);
        yield return Wait.For(StartRoutine(Move(eCELLFADE_MODE.OUT, RestingPlace)));
    }

    /// <summary>
    /// Scales and slides the board at once over the same number of frames, waits until both have
    /// ended, and releases both, so the next Move starts without leftovers.
    /// </summary>
    IEnumerator<Wait> Move(eCELLFADE_MODE mode, Vector3 target)
    {
        var scaling = task_CellFade.EntryTask(m_oBoardOya, eCELLFADE_TYPE.SCALE, mode, FRAME_MOVE);
        var slide = task_ModelCircleJump.Entry(m_oBoardOya, target, 0, FRAME_MOVE);
        yield return Wait.Until(() => scaling.Get_End() && slide.IsEnd());
        scaling.ReleaseTask();
        slide.Release();
    }

    void SwitchAnswers(bool on)
    {
        m_tkOK.SetButtonTouchOn(on);
        m_tkNG.SetButtonTouchOn(on);
    }
}
