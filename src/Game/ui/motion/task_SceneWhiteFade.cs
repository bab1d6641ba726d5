/*
 * Lays a white board over the scene and drives its alpha with a task_CellFade. Start_FadeIn and
 * Start_FadeOut set the status to MOVE through Begin; OnUpdate then creates the tween, waits for
 * its end and sets the status to END. A call for the opposite direction while a tween exists turns
 * that tween round instead. The board's prefab is static, shared by the instances, and OnStarted
 * loads it if Load_File has not run before.
 */
namespace Kelu.Game;

/// <summary>IN goes from white to the scene, OUT from the scene to white.</summary>
public enum SCENE_WHITE_FADE_MODE { NONE, IN, OUT, MAX }

/// <summary>Whitens the screen and clears it again. It begins white.</summary>
public sealed class task_SceneWhiteFade : Component
{
    const float FADE_PAR_IN = 0;
    const float FADE_PAR_OUT = 1;

    static readonly float FADE_FRAME_IN = qzSysDef.qzCHG_FPS(8);
    static readonly float FADE_FRAME_OUT = qzSysDef.qzCHG_FPS(6);

    static SceneObject? in_preFadeBoad;

    bool m_bStart;
    SCENE_WHITE_FADE_STATUS m_eStatus;
    SCENE_WHITE_FADE_MODE m_eMode;
    float m_fFadeFrame = FADE_FRAME_IN;
    SceneObject m_objFadeBoad = null!;
    task_CellFade? m_taskCellFade;

    eCELLFADE_MODE Course => m_eMode == SCENE_WHITE_FADE_MODE.IN ? eCELLFADE_MODE.IN : eCELLFADE_MODE.OUT;

    public static void Load_File() => in_preFadeBoad = keluFunc_Menu.ReadKelu_WhiteBoard();

    public static void Release_File() => in_preFadeBoad = qzFileIO.Release(in_preFadeBoad);

    public static task_SceneWhiteFade Entry_Task(SceneObject in_objAdd, bool in_bStartFade) =>
        in_objAdd.Add(new task_SceneWhiteFade { m_bStart = in_bStartFade });

    public void Start_FadeIn() => Begin(SCENE_WHITE_FADE_MODE.IN, FADE_FRAME_IN);

    public void Start_FadeOut() => Begin(SCENE_WHITE_FADE_MODE.OUT, FADE_FRAME_OUT);

    public SCENE_WHITE_FADE_STATUS Get_FadeStatus() => m_eStatus;

    public SCENE_WHITE_FADE_MODE Get_FadeMode() => m_eMode;

    protected override void OnStarted()
    {
        if (in_preFadeBoad == null) Load_File();
        m_objFadeBoad = keluFunc_Menu.EntryKelu_WhiteBoard(in_preFadeBoad!, Object);
        m_objFadeBoad.Position = m_objFadeBoad.Position.WithZ(defineApl.Z_WHITE_BOARD);
        if (m_bStart) Start_FadeIn();
    }

    protected override void OnUpdate()
    {
        if (m_eStatus != SCENE_WHITE_FADE_STATUS.MOVE) return;
        if (m_taskCellFade == null)
        {
            if (m_eMode == SCENE_WHITE_FADE_MODE.OUT) m_objFadeBoad.Active = true;
            // A fade-in over a board that is inactive already has nothing to clear, so it ends at
            // once without a tween.
            if (m_objFadeBoad.Active)
                m_taskCellFade = task_CellFade.EntryTask(m_objFadeBoad, eCELLFADE_TYPE.ALPHA, Course, m_fFadeFrame, 0,
                    FADE_PAR_IN, FADE_PAR_OUT);
            else m_eStatus = SCENE_WHITE_FADE_STATUS.END;
        }
        else if (m_taskCellFade.Get_End())
        {
            m_taskCellFade.ReleaseTask();
            m_eStatus = SCENE_WHITE_FADE_STATUS.END;
            if (m_eMode == SCENE_WHITE_FADE_MODE.IN) m_objFadeBoad.Active = false;
            else m_eMode = SCENE_WHITE_FADE_MODE.NONE;
        }
    }

    void Begin(SCENE_WHITE_FADE_MODE mode, float frames)
    {
        bool turnsBack = mode != m_eMode;
        (m_eStatus, m_eMode, m_fFadeFrame) = (SCENE_WHITE_FADE_STATUS.MOVE, mode, frames);
        if (m_taskCellFade == null || !turnsBack) return;
        // Turning round keeps the present alpha: a fade-in at 0.3 stands at alpha 0.7, and a
        // fade-out reaches 0.7 at share 0.7, which is 1 - 0.3. A finished tween has reset its
        // count to 0, which would give 1 and end the new course at once, so it starts from 0.
        float rest = m_taskCellFade.Get_End() ? 0 : 1 - m_taskCellFade.GetTask_Per();
        m_taskCellFade.ChangeTask(Course, frames, 0, init: false);
        m_taskCellFade.SetTask_Per(rest);
    }
}
