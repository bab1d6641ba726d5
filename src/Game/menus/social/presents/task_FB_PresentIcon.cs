using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;

namespace Kelu.Game;

/// <summary>The mark on buttons that lead to the log-in. It pulses until the present for that has been received.</summary>
public sealed class task_FB_PresentIcon : Component
{
    const float m_fInFrame = 15, m_fInSize = 1, m_fInANIMSize = 1.2f;

    public Sprite p_sprIcon = null!;
    public Vector3 VEC_POS_FBPRESENT, VEC_ROT_FBPRESENT;

    /// <summary>Gives a button the mark; it shows itself once it is asked to.</summary>
    public static task_FB_PresentIcon Put(SceneObject button, Vector3 place, float size = 44) => button.AddChild("PresentMark")
        .Add(new task_FB_PresentIcon { p_sprIcon = Pictures.Shadowed("wrapped_gift", size), VEC_POS_FBPRESENT = place });

    public static task_FB_PresentIcon? GetComponent(SceneObject obj)
    {
        var mark = obj.GetInTree<task_FB_PresentIcon>();
        if (mark == null) qzDebug.Error("task_FB_PresentIcon : the button has no present mark.");
        return mark;
    }

    /// <summary>Shows the mark, unless the present has been received.</summary>
    public static void SetPresentON(SceneObject obj) => GetComponent(obj)?.Begin();

    public void SetPosition(Vector3 vec3Pos) => Object.LocalPosition = vec3Pos;

    public void SetScale(Vector3 vec3Sca) => Object.LocalScale = vec3Sca;

    void Begin()
    {
        if (task_FB_PresentFunc.CheckStatusPresentIconIn()) StartRoutine(Show());
        else Object.Active = false;
    }

    IEnumerator<Wait> Show()
    {
        var icon = Ui.Image(Object, p_sprIcon).Object.At(VEC_POS_FBPRESENT);
        icon.LocalAngles = VEC_ROT_FBPRESENT;
        yield return Wait.Until(Scale(icon, IN, 1, m_fInSize, 0).Get_End);
        Scale(icon, INOUT, -1, m_fInANIMSize, m_fInSize);
        yield return Wait.Until(task_FB_PresentFunc.CheckHavePresent);
        yield return Wait.Until(Scale(icon, OUT, 1, m_fInSize, 0).Get_End);
        Object.Active = false;
    }

    static task_CellFade Scale(SceneObject icon, eCELLFADE_MODE mode, int loops, float large, float small)
    {
        task_CellFade.GetComponent(icon)?.ReleaseTask();
        return task_CellFade.EntryTask(icon, SCALE, mode, m_fInFrame, loops, large, small, useBase: false)!;
    }
}
