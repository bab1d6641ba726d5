namespace Kelu.Game;

/// <summary>What happened to a <see cref="ClickPlace"/> in this frame.</summary>
public enum ClickStep { None, Begun, Lost, Done }

/// <summary>
/// A place to click in a flat game, or on a model that has a collider. A press must both begin and end on it; one that slides off
/// is forgotten. It feels nothing unless it is watched, so it can't be clicked in a pause or when the game doesn't want it.
/// </summary>
public sealed class ClickPlace : Component
{
    public bool IsPressed { get; private set; }

    Camera Camera => qzModelUtil.GetLayer(Object) is var layer && layer == eSYS_LAYER_DEF.eL_DEFALUT
        ? SceneCameras.Main! : qzModel_Camera.GetCamera(layer)!;

    /// <param name="radius">In the object's own units.</param>
    public static ClickPlace BuildDisc(SceneObject obj, float radius)
    {
        obj.Add(new FlatCircleCollider { Radius = radius });
        return obj.Add<ClickPlace>();
    }

    /// <param name="size">In the object's own units, around its middle.</param>
    public static ClickPlace BuildBox(SceneObject obj, Vector2 size)
    {
        obj.Add(new FlatBoxCollider { Size = size });
        return obj.Add<ClickPlace>();
    }

    /// <summary>To be called in every frame in which a click is welcome.</summary>
    public ClickStep Watch()
    {
        if (!IsPressed)
        {
            IsPressed = qzCommon.chkTPcellJust_Camera(Object, Camera);
            return IsPressed ? ClickStep.Begun : ClickStep.None;
        }
        bool isDone = qzCommon.chkTPcellJustEnded_Camera(Object, Camera);
        if (!isDone && qzCommon.chkTPcell_Camera(Object, Camera)) return ClickStep.None;
        IsPressed = false;
        return isDone ? ClickStep.Done : ClickStep.Lost;
    }

    /// <summary>Forgets a press that has not ended.</summary>
    public void Forget() => IsPressed = false;
}
