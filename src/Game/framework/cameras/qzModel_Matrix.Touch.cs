namespace Kelu.Game;

public static partial class qzModel_Matrix
{
    /// <summary>The point of the world under a touch, at a depth. The distance to it is left in the record's z.</summary>
    public static Vector3 Get_ViewTranse_TPData(TPData tpd, float fZ, Camera camera)
    {
        tpd.m_vec3Touch.Z = Math.Abs(camera.Object.LocalPosition.Z - fZ);
        return camera.ScreenToWorld(tpd.m_vec3Touch);
    }

    public static Vector3 Get_ViewTranse_TPData(TPData tpd, float fZ, eMODEL_CAMERA_DEF eCamera = eMODEL_CAMERA_DEF.e2D_COM) =>
        Get_ViewTranse_TPData(tpd, fZ, qzModel_Camera.GetCamera(eCamera)!);
}
