using static Kelu.Game.eCELLFADE_MODE;

namespace Kelu.Game;

/// <summary>What is below the surface, which rises into the picture for a fight and sinks away after it.</summary>
sealed class UnderwaterView : Component
{
    const float WATER_SINK_BG_IN_FRM = 60, WATER_SINK_BG_OUT_FRM = 45, Surge = 100, SurgeLength = 1.25f;

    static readonly Vector3 Below = new(0, -710, 0);

    task_ModelWarning? m_cmpWng;

    /// <summary>Whether it has come to rest.</summary>
    public bool HasSettled => m_cmpWng == null || m_cmpWng.IsEnd();

    /// <param name="water">0 to 3: each is its own world under water too.</param>
    public static UnderwaterView Enter(SceneObject parent, float depth, int water)
    {
        var place = Ui.Group(parent, "WATER", z: depth);
        var view = place.Add(new UnderwaterView());
        UnderwaterArt.Build(Ui.Group(place, "View"), water);
        place.LocalPosition += Below;
        view.Move(place.LocalPosition - Below, WATER_SINK_BG_IN_FRM, IN);
        return view;
    }

    /// <summary>Sinks away and then destroys itself.</summary>
    public void Leave()
    {
        Move(Object.LocalPosition + Below, WATER_SINK_BG_OUT_FRM, OUT);
        StartRoutine(DestroyInTheEnd());
    }

    void Move(Vector3 target, float frames, eCELLFADE_MODE fade)
    {
        task_ModelCircleJump.Entry(Object, target, 0, frames, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_X, in_bAutoRelease: true);
        task_CellFade.EntryTask_Kill(Object, eCELLFADE_TYPE.ALPHA, fade, frames);
        m_cmpWng = task_ModelWarning.Entry(Object.Children[0]);
        m_cmpWng.Set_MoveLen(0, Surge, 0);
        m_cmpWng.Set_Frame(SurgeLength * frames, 5);
        m_cmpWng.Set_SE(SE.SE_NONE);
        m_cmpWng.Set_Mode(eMODELWARNING_MODE.START);
    }

    IEnumerator<Wait> DestroyInTheEnd()
    {
        yield return Wait.Until(() => HasSettled);
        Object.Destroy();
    }
}
