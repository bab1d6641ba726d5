using static Kelu.Game.eCELLFADE_MODE;

namespace Kelu.Game;

/// <summary>The mark on buttons that lead to the log-in. It pulses until the present for that has been received.</summary>
public sealed class task_FB_PresentIcon : Component
{
    enum Step { Begin, Appearing, Shown, Leaving }

    const float Size = 44, m_fInFrame = 15, m_fInSize = 1, m_fInANIMSize = 1.2f;

    Step _step;
    SceneObject _icon = null!;
    task_CellFade _fade = null!;

    /// <summary>Marks a button, unless the present has been received.</summary>
    /// <param name="place">On the button's face.</param>
    public static task_FB_PresentIcon SetPresentON(task_SpriteButton button, Vector3 place) =>
        button.Content.AddChild("PresentMark", place).Add<task_FB_PresentIcon>();

    // A pop-up's entrance would stop a routine.
    protected override void OnUpdate()
    {
        switch (_step)
        {
            case Step.Begin when task_FB_PresentFunc.CheckHavePresent():
            case Step.Leaving when _fade.Get_End():
                Object.Active = false;
                break;
            case Step.Begin:
                _icon = Ui.Image(Object, Pictures.Shadowed("wrapped_gift", Size)).Object;
                _fade = Scale(IN, 1, m_fInSize, 0);
                _step = Step.Appearing;
                break;
            case Step.Appearing when _fade.Get_End():
                Scale(INOUT, -1, m_fInANIMSize, m_fInSize);
                _step = Step.Shown;
                break;
            case Step.Shown when task_FB_PresentFunc.CheckHavePresent():
                _fade = Scale(OUT, 1, m_fInSize, 0);
                _step = Step.Leaving;
                break;
        }
    }

    task_CellFade Scale(eCELLFADE_MODE mode, int loops, float large, float small)
    {
        task_CellFade.GetComponent(_icon)?.ReleaseTask();
        return task_CellFade.EntryTask(_icon, eCELLFADE_TYPE.SCALE, mode, m_fInFrame, loops, large, small);
    }
}
