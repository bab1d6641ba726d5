namespace Kelu.Game;

// The question mark that can go with an arrow: the gesture is known, but its moment or its place is the player's to find.
public sealed partial class MG_Line
{
    static readonly Vector3 AboveTapHint = new(0, 0, -120);

    public SceneObject? ico;

    public void setIcon(float x = 0, float y = 0, float z = 0, float rot = 0) => AddIcon(Object, new Vector3(x, y, z), rot);

    public void setIcon(Vector3 pos, float rot) => AddIcon(Object, pos, rot);

    public void setIcon_Touch() => AddIcon(mdl, AboveTapHint, 0);

    /// <summary>Puts the icon on the last 2D camera's plane, at an offset from where a 3D arrow shows now.</summary>
    public void setIcon_3D(Vector3 pos, float rot) => AddIcon(null, OnPlane(Object) + pos, rot);

    public void setIcon_3D(float x, float y, float z, float rot) => setIcon_3D(new Vector3(x, y, z), rot);

    public void setIcon_Layer(Vector3 v3Pos, Vector3 v3Rot, eSYS_LAYER_DEF eLayer)
    {
        SceneObject icon = ico != null ? ico : AddIcon(Object, v3Pos, v3Rot.Z);
        icon.SetParent(mdl, keepWorldPose: true);
        icon.SetLayerOfTree((int)eLayer);
        icon.LocalPosition = v3Pos;
        icon.LocalAngles = v3Rot;
    }

    public void ReleaseIcon()
    {
        ico?.Destroy();
        ico = null;
    }

    SceneObject AddIcon(SceneObject? parent, Vector3 place, float turn)
    {
        // An icon that the arrow no longer knew of would stay on the screen for good.
        ReleaseIcon();
        Load(pno);
        ico = m_FileIcon!.Copy(parent);
        ico.Active = false;
        ico.Layer = parent?.Layer ?? ico.Layer;
        ico.LocalPosition = place;
        ico.LocalAngles = ico.LocalAngles.WithZ(turn);
        return ico;
    }
}
