namespace Kelu.Game;

public static partial class qzSysDef
{
    /// <summary>The part of the world that the common 2D camera shows; empty without that camera.</summary>
    public static Rect GetScreenRect_2D()
    {
        if (qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM) is not { } camera) return default;
        return Rect.Between(Corner(camera.PixelRect.Min), Corner(camera.PixelRect.Max));

        Vector2 Corner(Vector2 pixel) => camera.ScreenToWorld((camera.Orthographic ? Vector2.Round(pixel) : pixel).WithZ(0)).XY;
    }
}
