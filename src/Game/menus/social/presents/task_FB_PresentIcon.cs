using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;

namespace Kelu.Game;

/// <summary>The mark on buttons that lead to the log-in. It pulses until the present for that has been received.</summary>
public sealed class task_FB_PresentIcon : Component
{
    enum Step { Idle, Begin, Appearing, Shown, Leaving }

    const float m_fInFrame = 15, m_fInSize = 1, m_fInANIMSize = 1.2f;

    public Sprite p_sprIcon = null!;
    public Vector3 VEC_POS_FBPRESENT, VEC_ROT_FBPRESENT;

    Step _step;
    SceneObject _icon = null!;
    task_CellFade _fade = null!;

    /// <summary>Gives a button the mark; it shows itself once it is asked to.</summary>
    public static task_FB_PresentIcon Put(SceneObject button, Vector3 place, float size = 44) => button.AddChild("PresentMark")
        .Add(new task_FB_PresentIcon { p_sprIcon = Pictures.Shadowed("wrapped_gift", size), VEC_POS_FBPRESENT = place });

    public static task_FB_PresentIcon? GetComponent(SceneObject obj)
    {
        var mark = obj.GetInTree<task_FB_PresentIcon>(includeInactive: true);
        if (mark == null) qzDebug.Error("task_FB_PresentIcon : the button has no present mark.");
        return mark;
    }

    /// <summary>Shows the mark, unless the present has been received.</summary>
    public static void SetPresentON(SceneObject obj) => GetComponent(obj)?._step = Step.Begin;

    public void SetPosition(Vector3 vec3Pos) => Object.LocalPosition = vec3Pos;

    public void SetScale(Vector3 vec3Sca) => Object.LocalScale = vec3Sca;

    // A pop-up's entrance would stop a routine.
    protected override void OnUpdate()
    {
        switch (_step)
        {
            case Step.Begin when task_FB_PresentFunc.CheckHavePresent():
                Object.Active = false;
                break;
            case Step.Begin:
                _icon = Ui.Image(Object, p_sprIcon).Object.At(VEC_POS_FBPRESENT);
                _icon.LocalAngles = VEC_ROT_FBPRESENT;
                _icon.SetLayerOfTree(Object.Layer);
                _fade = Scale(_icon, IN, 1, m_fInSize, 0);
                _step = Step.Appearing;
                break;
            case Step.Appearing when _fade.Get_End():
                Scale(_icon, INOUT, -1, m_fInANIMSize, m_fInSize);
                _step = Step.Shown;
                break;
            case Step.Shown when task_FB_PresentFunc.CheckHavePresent():
                _fade = Scale(_icon, OUT, 1, m_fInSize, 0);
                _step = Step.Leaving;
                break;
            case Step.Leaving when _fade.Get_End():
                Object.Active = false;
                break;
        }
    }

    static task_CellFade Scale(SceneObject icon, eCELLFADE_MODE mode, int loops, float large, float small)
    {
        task_CellFade.GetComponent(icon)?.ReleaseTask();
        return task_CellFade.EntryTask(icon, SCALE, mode, m_fInFrame, loops, large, small, useBase: false)!;
    }
}
