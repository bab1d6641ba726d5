namespace Kelu.Game;

public static partial class qzSysDef
{
    /// <summary>The part of the world that the common 2D camera shows; empty without that camera.</summary>
    public static Rect GetScreenRect_2D()
    {
        if (qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM) is not { } camera) return default;
        return Rect.Between(camera.ViewportToWorld(Vector3.Zero).XY, camera.ViewportToWorld(new(1, 1, 0)).XY);
    }
}
