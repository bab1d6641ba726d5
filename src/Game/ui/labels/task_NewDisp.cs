/*
 * Builds the mark in a single call to Entry and leaves its movement to task_CellFade, so there is
 * nothing to update here. The caller gets the scene object and decides how long it lives.
 */
namespace Kelu.Game;

/// <summary>The mark on what the player has not seen yet: it grows in, and a light on it pulses for ever.</summary>
public sealed class task_NewDisp : Component
{
    const float FRAME_FADE_NEW = 15;
    const float FRAME_ANIM_NEW = 15;

    static readonly Vector3 VEC_OFF_NEW_LIGHT = new(0, 0, -1);

    public Sprite p_NewData = null!;
    public Sprite p_NewOnData = null!;

    public static SceneObject Template => UiTemplates.Of<task_NewDisp>();

    public static SceneObject Entry(SceneObject template, SceneObject? parent, Vector3 vec3Pos, Vector3 vec3Rot, Vector3 vec3Sca)
    {
        var task = Placing.Copy<task_NewDisp>(template, parent, vec3Pos);
        (task.Object.LocalAngles, task.Object.LocalScale) = (vec3Rot, vec3Sca);
        var mark = Placing.Sprite(task.p_NewData, task.Object, Vector3.Zero, Vector3.Zero, Vector3.One);
        // A child of the mark, so the light grows in with it.
        var light = Placing.Sprite(task.p_NewOnData, mark, VEC_OFF_NEW_LIGHT, Vector3.Zero, Vector3.One);
        task_CellFade.EntryTask(light, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.INOUT, FRAME_FADE_NEW, -1,
            useBase: true).SetTask_FrameRand();
        // Runs on the mark and not on the task's object, which keeps the scale given by the
        // caller.
        task_CellFade.EntryTask_Kill(mark, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, FRAME_ANIM_NEW, useBase: true);
        return task.Object;
    }
}
