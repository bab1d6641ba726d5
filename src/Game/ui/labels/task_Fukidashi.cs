/*
 * Pops up a speech balloon, holds it and shrinks it away again, driven by a small step machine.
 * Entry stores the line, OnStarted builds the balloon and its text under m_objOya, and OnUpdate
 * goes through the steps by counting frames. At the end the object still exists: the owner waits
 * for IsProcEnd and then calls Release.
 */
namespace Kelu.Game;

/// <summary>A speech balloon ("fukidashi") with one line, which pops up, stays for three seconds and shrinks away.</summary>
public sealed class task_Fukidashi : Component
{
    enum Step { Open = 0, Opening = 1, Shown = 10, Close = 80, Closing = 81, Finished = 99 }

    const float F_FRAME_FADE = 60;
    const float F_FRAME_WAIT = 120;

    static readonly Vector3 VEC_POS_FONTTEXT = new(0, 0, -1);

    public SceneObject m_prefabFukidashi = null!;
    public SceneObject m_prefabFontText = null!;
    public SceneObject m_objOya = null!;

    Step m_iProc;
    float m_fFrame;
    string? m_strMess;
    qzFontText? m_compFontText;
    Vector3 m_vec3Sca_Font = new(1.3f, 1.3f, 1);

    public static SceneObject Template => UiTemplates.Of<task_Fukidashi>();

    public static task_Fukidashi Entry(SceneObject prefab, SceneObject? objOya, string? strMess)
    {
        var balloon = Placing.Copy<task_Fukidashi>(prefab, null);
        balloon.m_strMess = strMess;
        balloon.Object.SetParent(objOya);
        return balloon;
    }

    public void SetPositon(Vector3 vec3Pos) => Object.LocalPosition = vec3Pos;

    public void SetScale(Vector3 vec3Sca) => Object.LocalScale = vec3Sca;

    /// <summary>Counts only before the first frame.</summary>
    public void SetScale_FontText(Vector3 vec3Sca) => m_vec3Sca_Font = vec3Sca;

    public bool IsProcEnd() => m_iProc == Step.Finished;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        m_prefabFukidashi.Copy(m_objOya);
        m_compFontText = qzFontText.Entry(m_prefabFontText, m_objOya);
        m_compFontText.SetText(m_strMess);
        m_compFontText.SetColor(FONTTEXT_COLOR.RED_WHITE);
        m_compFontText.SetPosition(VEC_POS_FONTTEXT);
        m_compFontText.SetScale(m_vec3Sca_Font);
    }

    protected override void OnUpdate()
    {
        // Counts the frames of the current step. At 1 per update, Opening begins on update 1,
        // Shown on 61, Closing on 182 and Finished on 242.
        m_fFrame += qzSysDef.qzCOUNT_UP();
        var next = m_iProc switch
        {
            Step.Open => Scale(eCELLFADE_MODE.IN, Step.Opening),
            Step.Opening when m_fFrame >= F_FRAME_FADE => Step.Shown,
            Step.Shown when m_fFrame >= F_FRAME_WAIT => Step.Close,
            Step.Close => Scale(eCELLFADE_MODE.OUT, Step.Closing),
            Step.Closing when m_fFrame >= F_FRAME_FADE => Step.Finished,
            _ => m_iProc,
        };
        // The count restarts only on a change of step, so each wait is measured from its own
        // beginning.
        if (next != m_iProc) (m_iProc, m_fFrame) = (next, 0);
    }

    Step Scale(eCELLFADE_MODE mode, Step next)
    {
        // Picture and text both hang on m_objOya, so one fade scales them together. It lasts
        // defineApl.FRAME_FADE, while the step waits F_FRAME_FADE; a change to one does not change
        // the other.
        m_objOya.Active = true;
        task_CellFade.EntryTask_Kill(m_objOya, eCELLFADE_TYPE.SCALE, mode, defineApl.FRAME_FADE, useBase: true);
        return next;
    }
}
