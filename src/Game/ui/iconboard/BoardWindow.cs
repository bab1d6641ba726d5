namespace Kelu.Game;

/// <summary>
/// Keeps its camera to a part of the common 2D picture, so that what it shows is cut off at the edges of that part. The
/// part lies around the object, and grows with it.
/// </summary>
sealed class BoardWindow : Component
{
    public Vector2 Size;
    public Camera Camera = null!;

    protected override void OnStarted() => Fit();

    protected override void OnLateUpdate() => Fit();

    void Fit()
    {
        if (qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM) is not { } common) return;
        var size = Size * Object.Scale.XY;
        Camera.Enabled = size.Y > 1;
        if (!Camera.Enabled) return;
        var half = size.WithZ(0) / 2;
        Camera.Viewport = Rect.Between(
            common.Viewport.At(common.WorldToViewport(Object.Position - half).XY),
            common.Viewport.At(common.WorldToViewport(Object.Position + half).XY));
        Camera.OrthographicSize = size.Y / 2;
        Camera.Object.Position = Object.Position - new Vector3(0, 0, qzModel_Camera.Distance2D);
    }
}
