/*
 * Runs a task_Number_CountDown over a clock board, next to a frame count of its own. EntryCom sets
 * the times, and OnStarted creates the countdown and the board, so scales and volume must be set
 * before that. OnUpdate takes the board away at the vanishing second, which makes IsEnd true, and
 * runs on until two seconds past zero, when IsAssert becomes true. SetStop ends the run early.
 */
namespace Kelu.Game;

/// <summary>A stop watch that counts seconds down, vanishes at a set second, and tells when zero is two seconds past.</summary>
public sealed class task_TimeWatch : Component
{
    public const float c_fDefaultScale = 2;

    internal const string TemplatePath = _Morvane_Folder.COM_PROP + nameof(task_TimeWatch);

    /// <summary>
    /// One second of frames for each number, the same unit in which m_fCounter is counted.
    /// </summary>
    const float c_fAppTime = qzSysDef._FPS_UPDATE;
    const float c_fAssertTime = -2 * qzSysDef._FPS_UPDATE;
    const float c_fFadeFrame = 0.2f * qzSysDef._FPS_UPDATE;

    static readonly Vector3 c_vec3CntDwnPosition = new(0, 0, -1), c_vec3BoardPosition = Vector3.Zero;

    public SceneObject m_resCountDown = null!;
    public Sprite[] m_resBoards = [];

    Step m_iProc;
    float m_fCounter;
    int m_iStartSecond, m_iVanishSecond;
    SceneObject? m_objBoard;
    task_Number_CountDown? m_cmpCountDown;
    eSYS_LAYER_DEF m_eLayer;
    float m_fDefScale = c_fDefaultScale, m_fDefBoardScale = 1, m_fSEVolume = 1;
    bool m_bEnd;

    enum Step { c_iProcRun, c_iProcStop, c_iProcAssert }

    public static SceneObject Load()
    {
        // The countdown plays this sound at each number, so it is loaded along with the template.
        task_Number_CountDown.LoadSE(task_Number_CountDown.c_seCount);
        return Widget.Load(TemplatePath);
    }

    public static task_TimeWatch EntryCom(
        SceneObject template, SceneObject? parent, Vector3 position, int start, int vanish, eSYS_LAYER_DEF layer)
    {
        var watch = Widget.Put(template, parent, position).Get<task_TimeWatch>()!;
        watch.Object.SetLayerOfTree((int)layer);
        (watch.m_iStartSecond, watch.m_iVanishSecond, watch.m_eLayer, watch.m_fCounter) =
            (start, vanish, layer, start * c_fAppTime);
        return watch;
    }

    public static task_TimeWatch Entry(SceneObject template, SceneObject? parent, Vector3 position, int start, int vanish) =>
        EntryCom(template, parent, position, start, vanish, eSYS_LAYER_DEF.eL_2D_COM);

    public void SetPosition(Vector3 position) => Object.LocalPosition = position;

    public void SetScale(float scale) => m_fDefScale = scale;

    /// <summary>
    /// The board is drawn at 1 when the digits are at their default of 2, so a scale of 3 gives the
    /// board 1.5.
    /// </summary>
    public void SetScaleWithBoard(float s) => (m_fDefScale, m_fDefBoardScale) = (s, s / c_fDefaultScale);

    public void SetSEVolume(float volume) => m_fSEVolume = volume;

    public void SetStop()
    {
        // True just while the board is still there. OnStarted makes the countdown before the
        // board, so the countdown exists here too.
        if (TakeBoardAway())
            Scaling.Once(m_cmpCountDown!.Object, eCELLFADE_MODE.OUT, c_fFadeFrame);
        // Freezes the count, and leaves IsEnd as it was.
        m_iProc = Step.c_iProcStop;
    }

    /// <summary>The frames left; negative after zero.</summary>
    public float GetCount() => m_fCounter;

    public bool IsAssert() => m_iProc == Step.c_iProcAssert;

    public bool IsEnd() => m_bEnd;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        m_cmpCountDown = task_Number_CountDown.EntryCom(
            m_resCountDown, Object, c_vec3CntDwnPosition, m_iStartSecond, m_iVanishSecond, c_fAppTime, m_eLayer);
        m_cmpCountDown.SetScale(m_fDefScale);
        if (m_fSEVolume != 0)
            m_cmpCountDown.SetSEVolume(m_fSEVolume);
        m_objBoard = Widget.Put(m_resBoards[0], Object, c_vec3BoardPosition, Vector3.One, m_eLayer);
        Scaling.Once(m_objBoard, eCELLFADE_MODE.IN, c_fFadeFrame, m_fDefBoardScale);
    }

    protected override void OnUpdate()
    {
        if (m_iProc != Step.c_iProcRun)
            return;
        m_fCounter -= qzSysDef.qzCOUNT_UP();
        // From this second on the call is repeated each update, but it returns true just once; the
        // |= keeps that result.
        if (m_fCounter <= m_iVanishSecond * c_fAppTime)
            m_bEnd |= TakeBoardAway();
        // Leaving the run step also stops the count, a little below minus two seconds.
        if (m_fCounter < c_fAssertTime)
            m_iProc = Step.c_iProcAssert;
    }

    bool TakeBoardAway()
    {
        // Keeps the countdown from bringing another number once the board goes.
        m_cmpCountDown?.SetPauseDisApp(true);
        if (m_objBoard == null)
            return false;
        Scaling.Once(m_objBoard, eCELLFADE_MODE.OUT, c_fFadeFrame, m_fDefBoardScale, destroy: true);
        // Forgetting the board at once prevents a second tween; the first one destroys the object
        // when it is done.
        m_objBoard = null;
        return true;
    }
}
