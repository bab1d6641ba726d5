/*
 * Runs the board from its making to its closing. Entry makes a copy and builds it; once started,
 * Run lays the tiles whenever _isLaid is false and then waits for React to name the next routine:
 * Play, Resize or Close. These routines steer Run only through the flags _isLaid, _isStartShown
 * and _isClosing. Meanwhile OnUpdate lets the tiles follow the finger. A caller learns from
 * checkEnd when the board is going or gone, and destroys it with release.
 */
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;

namespace Kelu.Game;

/// <summary>
/// The board of one picture, cut into 3 × 3, 4 × 4 or 5 × 5 tiles of which one is missing. The player slides the others until
/// the picture is whole, against the best time.
/// </summary>
public sealed partial class Menu_PicsPuzzle_Puzzle : Component
{
    /// <summary>
    /// Sizes must match the length of SLT_PAT_W, and m_prefabButtonSlt needs at least as many
    /// entries. UsualSize is an index too: 1 stands for 4 × 4.
    /// </summary>
    const int Sizes = 3, UsualSize = 1;
    const float PICS_Z = -5, F_POS_BTN_SLT_H = 92, F_SCA_BTN_SLT_O = 1.7f, LargeStart = 1.25f;

    static readonly float FRAME_ANIM_INOUT = qzSysDef.qzCHG_FPS60(10);
    static readonly float FRAME_ANIM_W_START = qzSysDef.qzCHG_FPS60(120), FRAME_OUTIN = qzSysDef.qzCHG_FPS60(10);
    static readonly int[] SLT_PAT_W = [3, 4, 5];

    static readonly Vector3 SMPL_POS = new(-351, 192, -5), SMPL_SCL = new(0.25f, 0.25f, 1);
    static readonly Vector3 TIMER_POS = new(182, 270, -10), BST_POS = new(90, -293, -10);
    static readonly Vector3 VEC_POS_BTN_END = new(322, 234, -1), VEC_SCA_BTN_END = new(1.5f, 1.5f, 1);
    /// <summary>
    /// Almost the place of the lowest size button, so Play sends the size buttons away before this
    /// one comes in.
    /// </summary>
    static readonly Vector3 VEC_POS_BTN_RTY = new(322, -234, -1), VEC_SCA_BTN_RTY = new(1.5f, 1.5f, 1);
    static readonly Vector3 VEC_POS_BTN_EXT = new(329, -234, -1), VEC_SCA_BTN_EXT = new(1.25f, 1.25f, 1);

    /// <summary>Before the whole picture, which hides the tiles of one that was put together before.</summary>
    static readonly Vector3 VEC_POS_BTN_STT = new(0, 0, -14);

    public SceneObject m_prefabButtonX = null!, m_prefabButtonStart = null!, m_prefabButtonRetry = null!;
    public SceneObject[] m_prefabButtonSlt = [];
    public SceneObject m_prefabTask_Timer = null!, m_prefabSmplBoard = null!, m_prefabCoundDown = null!;
    public SceneObject m_prefabNewRec = null!, m_prefabAreaKiraData = null!, m_prefabTxt = null!;

    /// <summary>
    /// The number of the picture, which is also its key in the save data and the seed of its first
    /// order, and the index of the size in SLT_PAT_W, not the count of tiles.
    /// </summary>
    int m_select, m_sltTyp = UsualSize;
    SceneObject m_BasePic = null!, m_objPzl = null!, m_objSmpl = null!, _frame = null!;
    task_SpriteButton m_compButtonStt = null!, m_compButtonEnd = null!, m_compButtonRetry = null!;
    readonly task_SpriteButton[] m_compButtonSlt = new task_SpriteButton[Sizes];
    readonly task_CellFade?[] m_celfade = new task_CellFade?[Sizes];
    task_Timmer? m_compTimer, m_compBstTimer;
    bool _isStartShown = true, _isLaid, _isClosing, _isClosed;

    int Side => SLT_PAT_W[m_sltTyp];

    bool WasSolved => keluSaveData.GET_SAVE_EAWASE_COMPLETE(m_select) == keluSaveData.EAWASE_SAVE_ON;

    /// <param name="picture">The model of the whole picture.</param>
    public static Menu_PicsPuzzle_Puzzle Entry(SceneObject template, SceneObject parent, SceneObject picture, int number)
    {
        var board = template.Copy(parent).At(Vector3.Zero).Get<Menu_PicsPuzzle_Puzzle>()!;
        board.Object.Active = true;
        (board.m_BasePic, board.m_select) = (picture, number);
        board.Build();
        return board;
    }

    /// <param name="fst">Whether it is enough that the board is going.</param>
    public bool checkEnd(bool fst) => _isClosed || (fst && _isClosing);

    public void release() => Object.Destroy();

    protected override void OnStarted() => StartRoutine(Run());

    protected override void OnUpdate() => FollowFinger();

    IEnumerator<Wait> Run()
    {
        // Each pass handles one answer. Celebrate and GiveUp leave touch off, so it is turned on
        // again here.
        while (!_isClosing)
        {
            if (!_isLaid) yield return Wait.For(StartRoutine(Lay()));
            yield return FrameCounter.Frames(FRAME_ANIM_INOUT);
            SetTouch(true);
            yield return this.Answer(React);
        }
    }

    /// <summary>
    /// Null means that nothing has been chosen yet.
    /// </summary>
    IEnumerator<Wait>? React()
    {
        if (m_compButtonEnd.IsButtonTouch()) return Close();
        if (m_compButtonStt.IsButtonTouch()) return Play();
        int size = Array.FindIndex(m_compButtonSlt, static button => button.IsButtonTouch());
        // The size already laid out is ignored while the start button shows. After a solved game
        // that button is gone, and the same size may be chosen again for another round.
        return size < 0 || (size == m_sltTyp && _isStartShown) ? null : Resize(size);
    }

    void Build()
    {
        m_objPzl = Ui.Group(Object, "Obj_Pzl");
        _frame = m_prefabSmplBoard.Copy(m_objPzl).At(0, 0, 5);
        // Must come before the first Lay, which looks at HasCover to keep the tiles hidden and
        // undealt.
        if (WasSolved) ShowCover();
        m_objSmpl = m_BasePic.Copy(Object).At(SMPL_POS);
        m_objSmpl.LocalScale = SMPL_SCL;
        m_prefabSmplBoard.Copy(m_objSmpl).At(0, 0, 5);
        _loupe = Ui.Picture(m_objSmpl, "magnifying_glass_tilted_left", LoupeSize, LoupePlace, -LoupePlace).Object;
        m_objSmpl.Active = false;
        m_objPzl.FadeOnce(SCALE, IN, FRAME_ANIM_INOUT);

        m_compButtonEnd = Add(m_prefabButtonX, Object, VEC_POS_BTN_END, VEC_SCA_BTN_END);
        m_compButtonEnd.SetEscKeyOn(true);
        m_compButtonRetry = Add(m_prefabButtonRetry, Object, VEC_POS_BTN_RTY, VEC_SCA_BTN_RTY);
        // The joint takes the pulse and the button inside keeps its own scale, so the two don't
        // overwrite each other.
        var joint = Ui.Group(Object, "joint").At(VEC_POS_BTN_STT);
        Pulse(joint);
        m_compButtonStt = Add(m_prefabButtonStart, joint, Vector3.Zero, Vector3.One);
        for (int size = 0; size < Sizes; size++)
        {
            // Counted up from the lowest place: sizes 0, 1 and 2 stand at Y −50, −142 and −234.
            joint = Ui.Group(Object, "joint").At(VEC_POS_BTN_EXT + new Vector3(0, F_POS_BTN_SLT_H * (Sizes - 1 - size), 0));
            m_compButtonSlt[size] = Add(m_prefabButtonSlt[size], joint, Vector3.Zero, VEC_SCA_BTN_EXT);
        }
        MarkSize(true);
        ShowSizes(true);
        m_compButtonEnd.SetButtonAnimIn();
        m_compButtonStt.SetButtonAnimIn();
    }

    static task_SpriteButton Add(SceneObject template, SceneObject parent, Vector3 place, Vector3 scale) =>
        task_SpriteButton.EntrySpriteButton(template, parent, place, scale, eSYS_LAYER_DEF.eL_2D_COM);

    static task_CellFade Pulse(SceneObject joint) =>
        task_CellFade.EntryTask(joint, SCALE, OUTIN, FRAME_OUTIN, -1, LargeStart, 1, useBase: true);

    /// <summary>
    /// Call StopPulses first, or the running pulses are overwritten in m_celfade and can't be
    /// stopped.
    /// </summary>
    void PulseSizes()
    {
        for (int size = 0; size < Sizes; size++)
        {
            m_celfade[size] = Pulse(m_compButtonSlt[size].Object.Parent!);
            // Out and in take twice FRAME_OUTIN, and the buttons start a third of that apart. With
            // 10 frames each way, they start at 0, 6 and 13.
            m_celfade[size]!.SetTask_StartFrame((int)(FRAME_OUTIN * 2 * size / Sizes));
        }
    }

    void StopPulses()
    {
        foreach (var pulse in m_celfade)
        {
            // Without restoring, a pulse stopped halfway would leave its joint enlarged.
            if (pulse != null) pulse.ReleaseTask(restore: true);
        }
        Array.Clear(m_celfade);
    }

    /// <summary>
    /// Works on the current m_sltTyp, so Resize has to unmark the old size before it changes the
    /// index.
    /// </summary>
    void MarkSize(bool isChosen) => m_compButtonSlt[m_sltTyp].Object.LocalScale =
        isChosen ? new(F_SCA_BTN_SLT_O, F_SCA_BTN_SLT_O, 1) : VEC_SCA_BTN_EXT;

    void ShowSizes(bool on)
    {
        StopPulses();
        if (on) PulseSizes();
        foreach (var button in m_compButtonSlt)
        {
            if (on) button.SetButtonAnimIn();
            else button.SetButtonAnimOut();
        }
    }

    /// <summary>
    /// Covers the buttons only; whether tiles can be moved is up to LetMove.
    /// </summary>
    void SetTouch(bool on)
    {
        m_compButtonEnd.SetButtonTouchOn(on);
        m_compButtonStt.SetButtonTouchOn(on);
        m_compButtonRetry.SetButtonTouchOn(on);
        foreach (var button in m_compButtonSlt) button.SetButtonTouchOn(on);
    }

    /// <summary>Cuts the picture anew.</summary>
    IEnumerator<Wait> Resize(int size)
    {
        MarkSize(false);
        m_sltTyp = size;
        MarkSize(true);
        StopPulses();
        PulseSizes();
        ReleaseTimer(ref m_compTimer);
        // If the cover stayed, the next Lay would hide the new tiles under it.
        HideCover();
        if (!_isStartShown) m_compButtonStt.SetButtonAnimIn();
        (_isStartShown, _isLaid) = (true, false);
        // Nothing to wait for: Run goes on at once and, finding _isLaid false, calls Lay.
        yield break;
    }

    IEnumerator<Wait> Close()
    {
        // Set first, as it ends the loops in Run and Play, and checkEnd(true) already reports it
        // while the board fades.
        _isClosing = true;
        SetTouch(false);
        m_objPzl.FadeOnce(SCALE, OUT, FRAME_ANIM_INOUT);
        // The small picture is inactive until a game starts.
        if (m_objSmpl.Active) m_objSmpl.FadeOnce(SCALE, OUT, FRAME_ANIM_INOUT);
        ShowSizes(false);
        m_compButtonEnd.SetButtonAnimOut();
        m_compButtonStt.SetButtonAnimOut();
        m_compButtonRetry.SetButtonAnimOut();
        ReleaseTimer(ref m_compTimer);
        ShowBest(false);
        yield return FrameCounter.Frames(FRAME_ANIM_INOUT);
        _MenuSystem.SET_MM_SAVE_ON();
        // Comes last, since a caller may release the board as soon as checkEnd is true.
        _isClosed = true;
    }

    /// <summary>
    /// Without a parent, the timer hangs on the board itself. Play starts its timer with a command;
    /// the others are only given a time to show.
    /// </summary>
    task_Timmer AddTimer(Vector3 place, SceneObject? parent = null) => task_Timmer.Entry(
        m_prefabTask_Timer, parent ?? Object, place,
        task_Timmer.COUNT_MODE.UP, task_Timmer.CNTDRAW_MODE.MS, hours: 1, minutes: 0, seconds: 0);

    /// <summary>
    /// Takes the field by reference to clear it, so that Resize and Close can both call this for
    /// the same timer.
    /// </summary>
    static void ReleaseTimer(ref task_Timmer? timer)
    {
        if (timer != null) timer.Release();
        timer = null;
    }

    /// <summary>Shows the best time of this picture and size, if there is one.</summary>
    void ShowBest(bool on)
    {
        // Lay calls this for each new cut, so the timer of the size before goes first.
        ReleaseTimer(ref m_compBstTimer);
        // As in KeepTime, a time of zero counts as none.
        bool hasTime = keluSaveData.GET_SAVE_EAWASE_TIME(m_select, m_sltTyp, out int hours, out int minutes, out int seconds)
            && hours + minutes + seconds > 0;
        m_prefabTxt.Active = on && hasTime;
        if (!m_prefabTxt.Active) return;
        m_compBstTimer = AddTimer(BST_POS);
        m_compBstTimer.SetStartTime(hours, minutes, seconds);
        m_compBstTimer.SetTextColor(FONTTEXT_COLOR.BASE);
    }
}
