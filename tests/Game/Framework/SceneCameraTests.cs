/*
 * Covers the cameras: how places in the model world map to the 2D layers and the window, and how
 * the main camera moves, shakes and hands its pose on. The constructor builds the fixed cameras
 * and one main rig, then runs frames so that the tests start from a settled view. Changes of
 * window size or pose are likewise followed by frames before anything is measured. Positions are
 * mostly compared as places on the screen, since the layers use different coordinates.
 */
namespace Kelu.Tests;

public class SceneCameraTests : GameTest
{
    readonly SceneObject _rig;
    readonly Camera _main;

    public SceneCameraTests()
    {
        SceneCameras.BuildFixed();
        _rig = SceneCameras.BuildMain(Vector3.Zero, new(-30, 350, 0), 100);
        _main = qzModel_CameraMain.Get_clsCamera()!;
        Hand.Frames();
    }

    [Theory]
    [InlineData(eSYS_LAYER_DEF.eL_2D_COM, 1136, 640)]
    [InlineData(eSYS_LAYER_DEF.eL_2D_LAST, 1920, 800)]
    [InlineData(eSYS_LAYER_DEF.eL_2D_LAST, 600, 900)]
    public void AMarkOnA2DLayerCoversItsModel(eSYS_LAYER_DEF layer, int width, int height)
    {
        World.WindowSize = (width, height);
        Hand.Frames();
        var model = new Vector3(5, 2, -3);

        var mark = qzModel_Matrix.Get_ScreenTranse(_main, qzModel_Camera.GetCamera(layer), model);

        // Model and mark are seen by different cameras, so only their places on the screen can be
        // compared.
        Assert.Equal(0, Vector2.Distance(Hand.PlaceOf(model), Hand.PlaceOf(mark, (int)layer)), 0.1);
        Assert.True(Hand.PlaceOf(model).X < Screen.Middle.X, "The player sees +x on the left.");
    }

    [Theory]
    [InlineData(1136, 640, 568, 320)]
    [InlineData(1280, 1024, 640, 512)]
    [InlineData(1000, 1000, 500, 500)]
    [InlineData(3840, 2160, 1920, 1080)]
    [InlineData(2520, 1080, 1260, 540)]
    public void EveryWindowShowsTheSameAtTheSamePlace(int width, int height, float x, float y)
    {
        var model = new Vector3(5, 2, -3);
        var place = Hand.PlaceOf(model);
        World.WindowSize = (width, height);
        Hand.Frames();

        Assert.Equal(0, Vector2.Distance(place, Hand.PlaceOf(model)), 0.01);
        // x and y are the window's centre in its own pixels, which must always land on the game's
        // middle.
        Assert.Equal(Screen.Middle, Screen.At(new(x, y)));
        Assert.Equal(Screen.Area.X, Screen.At(Vector2.Zero).X, 0.01);
        Assert.InRange(Screen.Width, 852, 1500);
        var mark = qzModel_Matrix.Get_ScreenTranse(place.X, place.Y);
        Assert.Equal(0, Vector2.Distance(place, Hand.PlaceOf(mark, (int)eSYS_LAYER_DEF.eL_2D_LAST)), 0.01);
    }

    [Fact]
    public void TheSecondaryCameraStaysWithTheMainOneWhileALaterRigsPoseIsHeldBack()
    {
        // With this set, the second rig's pose at x = 44 is not taken over, and the secondary
        // camera must not go there either.
        qzModel_CameraMain.Set_NoneSet(true);
        SceneCameras.BuildMain(new(44, 0, 0), Vector3.Zero, 144);

        Hand.Frames(2);

        var secondary = qzModel_Camera.GetCameraObj(eMODEL_CAMERA_DEF.e3D_01)!;
        Assert.Equal(0, Vector3.Distance(_main.Object.Position, secondary.Position), 0.01);
    }

    [Fact]
    public void ABlackBoardStillCoversAWindowThatGrowsWider()
    {
        var board = keluFunc_Menu.EntryKelu_BlackBoardEx_Direct(null, Vector3.Zero, eSYS_LAYER_DEF.eL_2D_LAST);

        World.WindowSize = (2400, 800);
        Hand.Frames();

        // Scaled to a height of 640, the window of 2400 by 800 is 1920 wide.
        Assert.True(board.LocalScale.X >= 1920 && board.LocalScale.Y >= 640);
    }

    [Fact]
    public void ALaterRigHandsOverItsPoseAndTheCameraGlidesThereTheShortWay()
    {
        qzModel_CameraMain.s_bMoveCamera = true;
        var later = SceneCameras.BuildMain(new(44, 0, 0), new(-30, 10, 0), 144);

        Hand.Frames(23);
        // The later rig gives up its pose and is gone, so the variable compares equal to null.
        Assert.True(later == null && !qzModel_CameraMain.Is_MoveEnd());
        // Halfway from 350 to 10 degrees the short way passes 0; the long way would pass 180.
        // DeltaAngle makes 360 count as 0.
        Assert.Equal(0, Maths.DeltaAngle(0, _rig.LocalAngles.Y), 0.1);
        Hand.Frames(25);

        Assert.True(qzModel_CameraMain.Is_MoveEnd());
        Assert.Equal((44, 144), (_rig.LocalPosition.X, _main.Object.LocalPosition.Z));
        Assert.Equal(_main.Object.Position, qzModel_Camera.GetCameraObj(eMODEL_CAMERA_DEF.e3D_01)!.Position);
        // The moving component takes itself off the camera once the glide is over.
        Assert.Null(_main.Object.Get<qzMoveCamera>());
    }

    [Fact]
    public void ShakesThatInterruptEachOtherEndAtTheRestPose()
    {
        qzMoveCamera.Entry(_main, new(100, new(7, 0, 0), Vector3.Zero), 5);
        Hand.Frames(10);
        // Each shake of 20 frames is cut off after 3 while the rig is displaced. If a new one took
        // that displaced position as its rest, the rig would drift away from (7, 0, 0).
        for (int i = 0; i < 3; i++)
        {
            qzMoveCamera.Entry_Shake(_main, new(0, 2, 0), 20);
            Hand.Frames(3);
            Assert.NotEqual(0, _rig.LocalPosition.Y);
        }
        Hand.Frames(20);

        Assert.Equal(new Vector3(7, 0, 0), _rig.LocalPosition);
    }

    [Fact]
    public void AnAnchorKeepsToItsCornerWhenTheWindowChanges()
    {
        var corner = new SceneObject("Corner").Add(new qzAnchor { side = qzAnchor.Side.TopRight, bPosZ_Zero = true }).Object;
        Hand.Frames();

        World.WindowSize = (1600, 800);
        Hand.Frames();

        // 1600 by 800 becomes 1280 by 640, whose half sizes give the corner.
        Assert.Equal(new Vector3(640, 320, 0), corner.Position);
    }
}
