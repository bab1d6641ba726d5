namespace Kelu.Game;

/// <summary>
/// Turns its object to the camera of whatever layer it is put on, so that all within it is laid out as on the common
/// 2D layer: +x is right and −z is in front. The object's own place stays in its parent's terms.
/// </summary>
public sealed class FacingCamera : Component
{
    const int NoLayer = -1;

    [NotCopied] int _facedLayer = NoLayer;

    /// <summary>An empty group of this kind, on its parent's layer unless another is given.</summary>
    public static SceneObject Group(SceneObject? parent, string name, eSYS_LAYER_DEF? layer = null, float z = 0)
    {
        var group = Ui.Group(parent, name, z: z);
        if (layer is { } given) group.Layer = (int)given;
        group.Add(new FacingCamera()).Face();
        return group;
    }

    /// <summary>Whether an object lies within such a group and looks backwards.</summary>
    internal static bool HasTurned(SceneObject? member)
    {
        if (member?.GetInParents<FacingCamera>() is not { } group) return false;
        group.Face();
        return member.Forward.Z < 0;
    }

    protected override void OnEnabled() => _facedLayer = NoLayer;

    // Late, because owners set layer and angles after they have made the object.
    protected override void OnLateUpdate()
    {
        if (_facedLayer == Object.Layer) return;
        _facedLayer = Object.Layer;
        Face();
    }

    void Face()
    {
        Object.Parent?.GetInParents<FacingCamera>()?.Face();
        bool cameraLooksForward = qzModel_Camera.IsCameraEngixType(qzModelUtil.GetLayer(Object));
        if (Object.Forward.Z > 0 != cameraLooksForward) Object.Turn(new(0, 180, 0));
    }
}
