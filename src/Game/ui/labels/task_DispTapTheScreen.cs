/*
 * Shows a blinking board and text that ask for a tap, once a wait has run out. SetInit only places
 * the component; OnUpdate counts the wait and calls Show, which builds both parts. A touch or the
 * back key ends the prompt in any step, even before it has shown. The owner polls IsEnd and need
 * not destroy anything, since the prompt removes itself in a later update.
 */
namespace Kelu.Game;

/// <summary>
/// The blinking request to tap the screen. It shows after a short wait, and goes by itself at a touch or the back key.
/// </summary>
public sealed class task_DispTapTheScreen : Component
{
    enum Step { Waiting = 0, Shown = 1, Finished = 100, Destroyed = 101 }

    const float ANIM_CNT = 30;
    const float NORMAL_APL_WAIT = qzSysDef._FPS_UPDATE * 2;
    const FONTTEXT_COLOR COLOR_TEXT = FONTTEXT_COLOR.W_BLUE;

    static readonly Vector3 POS_BASE = new(0, 0, defineApl.LAST_Z_TAP_THE_SCREEN);
    static readonly Vector3 ROT_BOARD = new(0, 180, 0);
    static readonly Vector3 VEC_SCA_BOARD = new(1, 1.3f, 1);
    static readonly Vector3 VEC_SCA_TEXT = new(1.2f, 1.2f, 1);
    static readonly Color32 COLOR_BOARD = new(255, 0, 185);

    public SceneObject m_prefabFontText = null!;
    public SceneObject m_prefabBoard = null!;
    public Vector3 POS_BOARD;

    /// <summary>
    /// Compared with the sum of qzCOUNT_UP: at 1 per update the prompt shows on the 45th, and with
    /// a wait of 0 on the first.
    /// </summary>
    float START_WAIT_CNT = 45;
    SceneObject? s_BoardBbj;
    Step s_MoveFlag;
    float s_Cnt;

    public static SceneObject Template => UiTemplates.Of<task_DispTapTheScreen>();

    public static task_DispTapTheScreen SetInit(SceneObject in_PrefabData, SceneObject? in_OyaModel)
    {
        var prompt = Placing.Copy<task_DispTapTheScreen>(in_PrefabData, in_OyaModel, POS_BASE);
        prompt.Object.Rotation = Quaternion.Identity;
        return prompt;
    }

    /// <summary>
    /// Read only when Show builds the parts, so a call after that moves nothing.
    /// </summary>
    public void SetPosition(Vector3 in_Pos) => POS_BOARD = in_Pos;

    /// <summary>The frames before the prompt shows; -1 for the usual long wait.</summary>
    public void SetStartWaitCount(float in_Cnt) => START_WAIT_CNT = in_Cnt == -1 ? NORMAL_APL_WAIT : in_Cnt;

    /// <summary>
    /// Stays true through Destroyed, which also lies above Finished.
    /// </summary>
    public bool IsEnd() => s_MoveFlag >= Step.Finished;

    protected override void OnUpdate()
    {
        // Tested before the steps, so the object is destroyed at the earliest one update after the
        // touch, and IsEnd can be seen in between.
        if (qzInput.IsTpDatJust() || Input.WasReleased(Key.Back)) s_MoveFlag = Step.Finished;
        else if (s_MoveFlag == Step.Finished)
        {
            Object.Destroy();
            s_MoveFlag = Step.Destroyed;
        }
        else if (s_MoveFlag == Step.Waiting && (s_Cnt += qzSysDef.qzCOUNT_UP()) >= START_WAIT_CNT) Show();
    }

    static void Blink(SceneObject part) =>
        task_CellFade.EntryTask(part, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.INOUT, ANIM_CNT, -1);

    void Show()
    {
        s_MoveFlag = Step.Shown;
        s_BoardBbj = m_prefabBoard.Copy();
        qzModelUtil.SetObjectParam(s_BoardBbj, Object, eSYS_LAYER_DEF.eL_2D_LAST, POS_BOARD, Vector3.Zero, VEC_SCA_BOARD);
        qzModel_Material.SetColor_AllRendersEx(s_BoardBbj, Harmony.Face(COLOR_BOARD));
        // Board and text get the same fade within one call, which keeps their blinking in step.
        Blink(s_BoardBbj);

        var text = qzFontText.Entry(m_prefabFontText, Object);
        text.SetText(keluTextTable.Get(eKELU_TEXT.COM_TAP_THE_SCREEN));
        text.SetPosition(POS_BOARD + Vector3.UnitZ);
        text.SetScale(VEC_SCA_TEXT);
        text.SetRotate(ROT_BOARD);
        text.SetLayerEx(eSYS_LAYER_DEF.eL_2D_LAST);
        text.SetColor(COLOR_TEXT);
        Blink(text.Object);
    }
}
