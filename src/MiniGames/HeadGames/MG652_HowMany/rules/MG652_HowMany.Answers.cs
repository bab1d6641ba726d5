/*
 * Runs the three number buttons of a question. OfferAnswers writes freshly drawn numbers on them
 * and sends them in, LetAnswer makes them clickable once they rest, TakeAnswer reads the click,
 * and HideAnswers locks them and sends them out. The buttons are made at the first question and
 * reused, while _numbers and m_nAnswerNo are replaced each time.
 */
namespace Kelu.MiniGames.MG652;

// The three numbers to choose from.
sealed partial class MG652_HowMany
{
    const float BUTTON_POS_Y = -226;

    /// <summary>A guide points beside the number, which must stay free.</summary>
    const float GuideX = 70, GuideY = 6;

    /// <summary>
    /// One button is made for each entry, so there must be as many entries as BoxChoices draws
    /// numbers.
    /// </summary>
    static readonly float[] BUTTON_POS_X = [-210, 0, 210];
    static readonly Vector3 BUTTON_SCA = new(1.5f, 1.5f, 1);

    readonly List<MG_Line> m_tkMark = [];

    public SceneObject p_Button = null!;

    task_SpriteButton[] m_tkButton = [];
    int[] _numbers = [];
    bool _isFirstQuestion = true;

    /// <summary>The button with the right number.</summary>
    public SceneObject RightButton => m_tkButton[m_nAnswerNo].Object;

    /// <summary>One with a wrong number.</summary>
    public SceneObject WrongButton => m_tkButton[(m_nAnswerNo + 1) % m_tkButton.Length].Object;

    /// <summary>
    /// Index of the right number in both _numbers and m_tkButton. With 2, WrongButton wraps round
    /// to button 0.
    /// </summary>
    int m_nAnswerNo;

    /// <summary>
    /// Also true while there are no buttons yet, so leaving early does not wait for them.
    /// </summary>
    bool AreAnswersAtRest => Array.TrueForAll(m_tkButton, static button => button.IsButtonAnimEnd());

    static void LoadAnswers()
    {
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        task_SpriteButton.LoadSE();
        SoundManager.loadSE(SE.SE_GOCHISOU_DRUM_CRASH, SE.SE_1ST_FINGER_TEST);
    }

    void OfferAnswers()
    {
        SoundManager.playSEone(SE.SE_GOCHISOU_DRUM_CRASH);
        if (m_tkButton.Length == 0) m_tkButton = Array.ConvertAll(BUTTON_POS_X, MakeButton);
        // Needs the stack of this question, since BoxNum is read from it.
        _numbers = BoxChoices.Draw(BoxNum, Level.Apart, out m_nAnswerNo);
        for (int i = 0; i < m_tkButton.Length; i++)
        {
            m_tkButton[i].SetText($"{_numbers[i]}");
            m_tkButton[i].SetButtonAnimIn();
        }
    }

    task_SpriteButton MakeButton(float x)
    {
        var button = task_SpriteButton.EntrySpriteButton(
            p_Button, m_objMainParent2D, new(x, BUTTON_POS_Y, 0), BUTTON_SCA, eSYS_LAYER_DEF.eL_2D_COM);
        button.SetTextColor(FONTTEXT_COLOR.W_GREEN);
        button.SetButtonAnimAction(bRand: true);
        button.SetButtonSE(BUTTON_SE_DEF.KETTEI, bCol_ErrorColOff: true, SE.SE_NONE, SE.SE_1ST_FINGER_TEST);
        return button;
    }

    void LetAnswer()
    {
        foreach (var button in m_tkButton) button.SetButtonTouchOn(true);
        if (!_isFirstQuestion) return;
        _isFirstQuestion = false;
        // The guides appear at the first question only, one beside each number, so that they do
        // not give away the right one.
        foreach (float x in BUTTON_POS_X)
        {
            var mark = MG_Line.PointAt(Object, new(x + GuideX, BUTTON_POS_Y + GuideY, 0));
            mark.setIcon_Touch();
            m_tkMark.Add(mark);
        }
    }

    /// <summary>The number that has just been clicked.</summary>
    int? TakeAnswer() =>
        Array.FindIndex(m_tkButton, static button => button.IsButtonTouch()) is >= 0 and var pressed ? _numbers[pressed] : null;

    /// <summary>
    /// Touch goes off before the buttons leave, so that no second click can count for the same
    /// question.
    /// </summary>
    void HideAnswers()
    {
        m_tkMark.ForEach(static mark => mark.Change(INST_CHANGE_COMMAND.INST_OUT));
        foreach (var button in m_tkButton)
        {
            button.SetButtonTouchOn(false);
            button.SetButtonAnimOut();
        }
    }
}
