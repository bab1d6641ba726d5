/*
 * Follows a screen picture from capture through display on a quad to its fading out. The
 * constructor sets the window, builds the cameras and calls ReadScreen; Capture then runs the
 * writing routine, which must finish before RenderScreen shows the picture. The picture's state
 * lives in the static qzScreenShot.
 */
namespace Kelu.Tests;

public class ScreenShotTests : GameTest
{
    readonly SceneObject _cameras;

    public ScreenShotTests()
    {
        World.WindowSize = (1920, 1080);
        _cameras = SceneCameras.BuildFixed();
        qzScreenShot.ReadScreen();
    }

    [Fact]
    public void ThePictureFillsItsCameraUntilItIsFadedAway()
    {
        Capture();
        qzScreenShot.RenderScreen();

        var quad = Scenes.Find(ScreenShotDisplay.QuadName)!;
        Assert.Equal(new(1920, 1080, 1), quad.LocalScale);
        // An orthographic size is half the visible height, so 540 shows all 1080 rows.
        Assert.Equal(540, Camera.Showing(quad.Layer)!.OrthographicSize, tolerance: 0.01f);
        Assert.Same(qzScreenShot.GetScreen(), quad.Get<Renderer>()!.SharedMaterial.Texture);

        qzScreenShot.SetScreenFadeOut_Kill();
        Hand.WaitUntil(qzScreenShot.IsEnd_ScreenOut_Kill, seconds: 0.7f);
        Hand.Frames();
        Assert.True(quad == null && qzScreenShot.IsEnd_ScreenOut());
        Assert.Null(qzScreenShot.GetScreen());
    }

    [Fact]
    public void ThePictureStillFillsAWindowThatBecomesWider()
    {
        Capture();
        qzScreenShot.RenderScreen();

        World.WindowSize = (1920, 960);
        Hand.Frames();

        // The picture still spans the full width of 1920; 960 of its 1080 rows are visible, and 60
        // are cut at the top and bottom.
        Assert.Equal(480, Camera.Showing(Scenes.Find(ScreenShotDisplay.QuadName)!.Layer)!.OrthographicSize, tolerance: 0.01f);
    }

    [Fact]
    public void ASharedPictureCoversTheCommonCameraOnly()
    {
        (int, int, int, int) read = default;
        // Replaces the reading of pixels with a recorder of the requested rectangle.
        World.Service<ScreenCapture>().Source = (x, y, into) => read = (x, y, into.Width, into.Height);
        qzModel_Camera.SetFreeAspect(true, new(1200, 620));
        qzScreenShot.SetScreen_PixelRect(true);

        Capture();

        // At the full width, 1200 by 620 gives a height of 1920 * 620 / 1200 = 992, and (1080 -
        // 992) / 2 = 44 centres it.
        Assert.Equal((0, 44, 1920, 992), read);
    }

    void Capture()
    {
        _cameras.Get<Component>()!.StartRoutine(qzScreenShot.WriteScreen());
        // The routine does not finish within its start; the picture is ready after the next
        // frames.
        Assert.False(qzScreenShot.IsScreenEnd());
        Hand.Frames();
        Assert.True(qzScreenShot.IsScreenEnd());
    }
}
