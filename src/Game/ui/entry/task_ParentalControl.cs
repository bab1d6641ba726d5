/*
 * Shows a keypad and a multiplication, and reports success once the right product was entered.
 * SetInit copies the template; OnStarted draws the factors, makes the keys and texts and starts
 * Run. Run leads the whole course: grow, take keys until OK, judge, show a mark, then ask again or
 * shrink away. s_MoveFlag tells the stage to the two queries, and s_OKFlag is raised together with
 * NONE at the very end. The object stays until the owner calls Release.
 */
using static Kelu.Game.MOVE_PARENTAL_CONTROL;
using static Kelu.Game.PARENTAL_CONTROL_BUTTON_NO;
using static Kelu.Game.PARENTAL_CONTROL_FONT_TYPE;

namespace Kelu.Game;

/// <summary>
/// Index into p_ButtonPosObj and s_ButtonTask. The digits 1 to 9 follow NUM_0 without names of
/// their own: number 5 is the key of digit 3.
/// </summary>
public enum PARENTAL_CONTROL_BUTTON_NO { OK, CLEAR, NUM_0 }

/// <summary>
/// Index into p_FontTask, so the texts there must be in this order.
/// </summary>
public enum PARENTAL_CONTROL_FONT_TYPE { MAIN, EXP, ANS, QUSE, MAX }

/// <summary>
/// IN_ANIM is the default value, so CheckNowAnim answers true from the start, before Run has set
/// any stage.
/// </summary>
public enum MOVE_PARENTAL_CONTROL { IN_ANIM, COMMAND, NG_ANIM, OK_ANIM, OUT_ANIM, NONE }

/// <summary>
/// Keeps something for adults: it asks for the product of two numbers, again and again until the answer is right. Its owner
/// waits for <see cref="CheckOKEnd"/>, releases it and goes on. How to leave without an answer is up to the owner too.
/// </summary>
public sealed class task_ParentalControl : Component
{
    const int QUES_SET_NUM = 2, NUMBER_NUM = 10, ANS_KETA_MAX = 2;
    /// <summary>
    /// Factors of 2 to 8 give products from 4 to 64, which fit the two digits of ANS_KETA_MAX.
    /// Factors that reach 100 or more could not be answered without raising that too.
    /// </summary>
    const int SmallestFactor = 2, LargestFactor = 8;
    const float SIZE_RATIO_BASE = 1, SIZE_RATIO_LARGE = 1.2f;
    const float EXP_FONT_SIZE = 0.7f;
    const float P_Z_EFFECT = -5;

    static readonly float IN_ANIM_CNT = qzSysDef.qzCHG_FPS60(20), OUT_ANIM_CNT = qzSysDef.qzCHG_FPS60(20);
    static readonly float NG_ANIM_CNT = qzSysDef.qzCHG_FPS60(60), OK_ANIM_CNT = qzSysDef.qzCHG_FPS60(60);
    /// <summary>
    /// Ten to the power of two digits is 100; ReadKeys takes the remainder by it to drop the oldest
    /// digit.
    /// </summary>
    static readonly int AnswerLimit = (int)Math.Pow(NUMBER_NUM, ANS_KETA_MAX);

    /// <summary>The buttons of 1 to 9, and the larger one of 0.</summary>
    public SceneObject p_ButtonData_RedS = null!, p_ButtonData_RedL = null!;

    public SceneObject p_ButtonData_Clear = null!, p_ButtonData_OK = null!;
    public SceneObject p_OKEffect = null!, p_NGEffect = null!;

    /// <summary>Where the buttons go, in their order.</summary>
    public SceneObject[] p_ButtonPosObj = [];

    public qzFontText[] p_FontTask = [];

    readonly List<task_SpriteButton> s_ButtonTask = [];
    readonly int[] s_QuesNo = new int[QUES_SET_NUM];
    int _answer;
    MOVE_PARENTAL_CONTROL s_MoveFlag;
    bool s_OKFlag;

    public static SceneObject Template => UiTemplates.Of<task_ParentalControl>();

    public static task_ParentalControl SetInit(SceneObject in_Data, SceneObject? in_OyaObj, Vector3 in_Pos)
    {
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        return Placing.Copy<task_ParentalControl>(in_Data, in_OyaObj, in_Pos);
    }

    /// <summary>Whether the right answer was given and the gate has gone.</summary>
    public bool CheckOKEnd() => s_OKFlag && s_MoveFlag == NONE;

    public bool CheckNowAnim() => s_MoveFlag is not (COMMAND or NONE);

    public void SetStop() => SwitchButtons(false);

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        // The ref writes each number into the array itself. The same factor may be drawn twice.
        foreach (ref int factor in s_QuesNo.AsSpan()) factor = qzRand.qzGetRand(SmallestFactor, LargestFactor + 1);
        // The index of a place decides which key is made there, so the places must come as OK, C,
        // 0, 1 and so on.
        foreach (var (number, place) in p_ButtonPosObj.Index())
            s_ButtonTask.Add(AddButton((PARENTAL_CONTROL_BUTTON_NO)number, place));

        Write(MAIN, keluTextTable.Get(eKELU_TEXT.GATE_TITLE), FONTTEXT_COLOR.W_BLUE);
        Write(EXP, keluTextTable.Get(eKELU_TEXT.GATE_EXPLANATION), FONTTEXT_COLOR.BROWN);
        p_FontTask[(int)EXP].SetScale(new(EXP_FONT_SIZE, EXP_FONT_SIZE, 1));
        Write(ANS, "0", FONTTEXT_COLOR.BROWN);
        Write(QUSE, $"{string.Join("   ×   ", s_QuesNo)}    =", FONTTEXT_COLOR.BROWN);
        Object.LocalScale = Vector3.Zero;
        StartRoutine(Run());
    }

    void Write(PARENTAL_CONTROL_FONT_TYPE which, string? words, FONTTEXT_COLOR color)
    {
        p_FontTask[(int)which].SetText(words);
        p_FontTask[(int)which].SetColor(color);
    }

    task_SpriteButton AddButton(PARENTAL_CONTROL_BUTTON_NO number, SceneObject place)
    {
        // The place is just a marker for the position, and is hidden because the key takes its
        // spot.
        place.Active = false;
        // Negative for OK (-2) and CLEAR (-1); the name given below depends on that sign.
        int digit = number - NUM_0;
        var (template, caption, color) = number switch
        {
            OK => (p_ButtonData_OK, keluTextTable.Get(eKELU_TEXT.BTN_SELECT), FONTTEXT_COLOR.W_GREEN),
            CLEAR => (p_ButtonData_Clear, "C", FONTTEXT_COLOR.RED_WHITE),
            _ => (digit == 0 ? p_ButtonData_RedL : p_ButtonData_RedS, $"{digit}", FONTTEXT_COLOR.W_RED),
        };
        var button = task_SpriteButton.EntrySpriteButton(
            template, Object, place.LocalPosition, Vector3.One, eSYS_LAYER_DEF.eL_2D_COM).Shown();
        button.Object.Name = digit < 0 ? $"{number}" : $"Key{digit}";
        button.SetText(caption);
        button.SetTextColor(color);
        // One answer is judged at a time.
        if (number == OK) button.m_bFreeTouch = false;
        else button.SetButtonSE(BUTTON_SE_DEF.KETTEI, false, defineApl.SE_TOUCH,
            number == CLEAR ? SE.MG02_BLOOM : SE.CLOSE_GARDEN_POINT);
        return button;
    }

    void SwitchButtons(bool on) => s_ButtonTask.ForEach(button => button.SetButtonTouchOn(on));

    IEnumerator<Wait> Run()
    {
        // Swells past full size and settles. Up to half time the size is 1.2 times the sine, 0.85
        // at a quarter and 1.2 at half; then it is 1 plus 0.2 times the sine, which joins at 1.2
        // and ends at 1.
        yield return Scale(IN_ANIM_CNT, static share => share <= 0.5f
            ? SIZE_RATIO_LARGE * Maths.Sin(180 * share)
            : SIZE_RATIO_BASE + (SIZE_RATIO_LARGE - SIZE_RATIO_BASE) * Maths.Sin(180 * share));
        var ok = s_ButtonTask[(int)OK];
        while (true)
        {
            SwitchButtons(true);
            s_MoveFlag = COMMAND;
            // OK is looked at before the keys, so a digit pressed in the same frame as OK is not
            // taken into the answer.
            while (!ok.IsButtonTouch())
            {
                ReadKeys();
                yield return Wait.Frame;
            }
            SwitchButtons(false);
            // Compares numbers, not typed digits: for 3 × 7 the answer must be 21, and for 2 × 3
            // both "6" and "06" are right.
            bool isRight = _answer == s_QuesNo.Aggregate(static (product, factor) => product * factor);
            s_MoveFlag = isRight ? OK_ANIM : NG_ANIM;
            Judge(isRight ? p_OKEffect : p_NGEffect, ok.Object);
            yield return FrameCounter.Frames(isRight ? OK_ANIM_CNT : NG_ANIM_CNT);
            if (isRight) break;
            // Reached after a wrong answer. The factors stay, the answer goes back to 0, and OK,
            // the one key with m_bFreeTouch off, is restarted before the next round waits for it.
            SetAnswer(0);
            ok.RestartButton();
        }
        s_MoveFlag = OUT_ANIM;
        // The sine from 90 to 180 degrees falls from 1 to 0, slowly at first: at half time the
        // size is still 0.71.
        yield return Scale(OUT_ANIM_CNT, static share => SIZE_RATIO_BASE * Maths.Sin(90 + 90 * share));
        (s_OKFlag, s_MoveFlag) = (true, NONE);
    }

    /// <summary>Takes one key a frame. The answer keeps the last digits that were typed.</summary>
    void ReadKeys()
    {
        // The search starts at NUM_0 but returns an index in the whole list, hence the
        // subtraction. With no digit pressed it gives -1 - 2 = -3. The lowest of several pressed
        // digits wins, and a digit goes before C.
        int digit = s_ButtonTask.FindIndex((int)NUM_0, static button => button.IsButtonTouch()) - (int)NUM_0;
        // With 12 shown, typing 5 gives 120, the remainder 20, and then 25.
        if (digit >= 0) SetAnswer(_answer * NUMBER_NUM % AnswerLimit + digit);
        else if (s_ButtonTask[(int)CLEAR].IsButtonTouch()) SetAnswer(0);
    }

    /// <summary>
    /// Sets the number and its text together, so the player sees what will be judged.
    /// </summary>
    void SetAnswer(int answer)
    {
        _answer = answer;
        p_FontTask[(int)ANS].SetNumber(answer);
    }

    /// <summary>
    /// Hangs the mark on the OK key, so it shrinks with the gate; its local place is set after the
    /// change of parent.
    /// </summary>
    static void Judge(SceneObject template, SceneObject button)
    {
        var mark = eff_PT_ox.EntryEff_Heart(template, button.Position);
        qzModelUtil.SetParent(mark.Object, button);
        mark.Object.LocalPosition = new(0, 0, P_Z_EFFECT);
    }

    /// <summary>
    /// Calls sizeAt with the share of the time that has passed and writes the result as width and
    /// height. The caller has to yield the returned wait.
    /// </summary>
    Wait Scale(float frames, Func<float, float> sizeAt) => FrameCounter.Over(frames, share =>
    {
        float size = sizeAt(share);
        Object.LocalScale = new(size, size, 1);
    });
}
