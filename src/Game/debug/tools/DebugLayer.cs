namespace Kelu.Game;

/// <summary>Puts the developers' tools over all else.</summary>
static class DebugLayer
{
    /// <summary>An empty object that keeps to a side or corner of the screen.</summary>
    public static SceneObject Corner(qzAnchor.Side side, SceneObject parent)
    {
        var corner = Ui.Group(parent, $"{side}");
        corner.Layer = (int)eSYS_LAYER_DEF.eL_2D_DEBUG;
        return corner.Add(new qzAnchor
        {
            side = side, uiCamera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_DEBUG), bPosZ_Zero = true,
        }).Object;
    }
}
