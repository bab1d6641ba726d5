using static Kelu.MiniGames.MG609.MG609_CALCULATOR_TYPE;

namespace Kelu.MiniGames.MG609;

/// <summary>
/// The keys, and above them a board with the equation. What is missing there has a panel for each key that it takes. Between two
/// equations the board's writing shrinks away and grows again.
/// </summary>
sealed class MG609_Calc_Calculator : Component
{
    const FONTTEXT_COLOR WritingColor = FONTTEXT_COLOR.W_BLUEGARY;
    const float F_TIME_FADE = 5, F_SHAKE_SPEED = 20, F_SHAKE_PARA = 6, PanelWidth = 80;

    static readonly Vector3 VEC_SCA_TEXT = new(2, 2, 1), VEC_POS_FORMULA = new(0, 180, -20);

    /// <summary>Of the two numbers, their sign, the equals sign and the result.</summary>
    static readonly float[] Slots = [-270, -140, -5, 100, 250];

    readonly List<InputPanel> _panels = [];
    readonly List<SceneObject> _writing = [];

    MG609_Calc_Calculator_Button[] m_compButtonData = [];
    SceneObject m_objFormulaParent = null!;
    task_CellFade? m_compFadeData;
    task_ModelEffect_Yureru? m_compShakeTask;
    FADE_STATE m_eFadeState;
    Equation _equation;
    Gap _gap;

    /// <summary>How many panels are filled.</summary>
    int m_iPanelNow;

    enum FADE_STATE { NONE, IN, OUT }

    /// <summary>The new equation can be read.</summary>
    public bool IsEndChangeTime => m_eFadeState == FADE_STATE.NONE;

    public IReadOnlyList<MG609_Calc_Calculator_Button> Keys => m_compButtonData;

    /// <summary>The middle of the gap.</summary>
    public Vector3 GapPlace => m_objFormulaParent.PointToWorld(new(SlotOf(_gap), 0, 0));

    /// <summary>The kind of key that fills the gap.</summary>
    MG609_CALCULATOR_TYPE Wanted => _gap == Gap.Symbol ? SYMBOL : FIGURE;

    public static MG609_Calc_Calculator Entry(SceneObject in_Parent, Vector3 in_Pos, Vector3 in_Sca)
    {
        var calculator = Ui.Group(in_Parent, "Calculator").At(in_Pos);
        calculator.LocalScale = in_Sca;
        Ui.Image(calculator, CalculatorArt.Body);
        var board = Ui.Group(calculator, "Board").At(VEC_POS_FORMULA);
        Ui.Image(board, CalculatorArt.Board);
        var made = calculator.Add(new MG609_Calc_Calculator
        {
            m_objFormulaParent = Ui.Group(board, "Formula", z: -3),
            m_compButtonData = [.. Enumerable.Range(0, MG609_Calc_Calculator_Button.MG609_BUTTON_MAX).Select(number =>
                MG609_Calc_Calculator_Button.Entry(calculator, number))],
        });
        made.WriteExample();
        return made;
    }

    /// <summary>Replaces the equation.</summary>
    public void SetFormal(Equation equation, Gap gap)
    {
        (_equation, _gap, m_eFadeState) = (equation, gap, FADE_STATE.OUT);
        Fade(eCELLFADE_MODE.OUT);
    }

    public void Run()
    {
        if (m_eFadeState == FADE_STATE.NONE || m_compFadeData?.Get_End() == false) return;
        if (m_eFadeState == FADE_STATE.IN)
        {
            m_eFadeState = FADE_STATE.NONE;
            Sway();
            return;
        }
        Write(_equation, _gap);
        foreach (var key in m_compButtonData) key.IsWanted = key.getType == BACK || key.getType == Wanted;
        Fade(eCELLFADE_MODE.IN);
        m_eFadeState = FADE_STATE.IN;
    }

    /// <summary>The key that is clicked in this frame and has something to do.</summary>
    public MG609_Calc_Calculator_Button? FindTouched()
    {
        MG609_Calc_Calculator_Button? touched = null;
        foreach (var key in m_compButtonData)
            if (key.isTouch()) touched ??= key;
        bool isOfUse = touched?.getType == BACK ? m_iPanelNow > 0 : m_iPanelNow < _panels.Count;
        return isOfUse ? touched : null;
    }

    /// <summary>Writes what a key stands for into the next panel.</summary>
    public void Type(MG609_Calc_Calculator_Button key)
    {
        StopSway();
        var panel = _panels[m_iPanelNow++];
        if (key.getType == SYMBOL) panel.Show(key.Symbol);
        else panel.Show($"{key.getNum}");
        Sway();
    }

    /// <summary>Empties the panels.</summary>
    public void SetBackSpace()
    {
        StopSway();
        m_iPanelNow = 0;
        _panels.ForEach(static panel => panel.Show(null));
        Sway();
    }

    static float SlotOf(Gap gap) => gap == Gap.Result ? Slots[^1] : Slots[(int)gap];

    /// <summary>A sum whose gap has been filled.</summary>
    void WriteExample()
    {
        Write(new(1, MG609_QUEST_SYMBOL.PLUS, 1, 2), Gap.Result);
        _panels[m_iPanelNow++].Show("2");
    }

    void Write(Equation equation, Gap gap)
    {
        StopSway();
        _writing.ForEach(static piece => piece.Destroy());
        _writing.Clear();
        _panels.Clear();
        m_iPanelNow = 0;
        Put(Slots[3], "=");
        foreach (var place in Enum.GetValues<Gap>())
        {
            float x = SlotOf(place);
            if (place == gap) PutPanels(x, place == Gap.Symbol ? 1 : $"{equation[place]}".Length);
            else if (place != Gap.Symbol) Put(x, $"{equation[place]}");
            else _writing.Add(Ui.Image(m_objFormulaParent, CalculatorArt.Sign(equation.Symbol, WritingColor), x).Object);
        }
    }

    void Put(float x, string shown)
    {
        var text = _GameMainCommon.EntryFontText(m_objFormulaParent);
        text.SetText(shown);
        text.SetColor(WritingColor);
        text.SetScale(VEC_SCA_TEXT);
        text.SetPosition(new(x, 0, 0));
        _writing.Add(text.Object);
    }

    void PutPanels(float x, int count)
    {
        for (int i = 0; i < count; i++)
        {
            var panel = InputPanel.Build(m_objFormulaParent, x + PanelWidth * (i - 0.5f * (count - 1)));
            _panels.Add(panel);
            _writing.Add(panel.Object);
        }
    }

    void Fade(eCELLFADE_MODE mode)
    {
        m_compFadeData?.ReleaseTask(restore: true);
        m_compFadeData = task_CellFade.EntryTask(m_objFormulaParent, eCELLFADE_TYPE.SCALE, mode, F_TIME_FADE);
    }

    /// <summary>The next panel to fill sways.</summary>
    void Sway()
    {
        if (m_iPanelNow < _panels.Count)
            m_compShakeTask = task_ModelEffect_Yureru.Entry(
                _panels[m_iPanelNow].Question, eMODELEFFECT_MODE_DEF.TRANS_Y, F_SHAKE_SPEED, F_SHAKE_PARA);
    }

    void StopSway()
    {
        m_compShakeTask?.Releas_Yureru(true);
        m_compShakeTask = null;
    }
}
