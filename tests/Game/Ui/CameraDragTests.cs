/*
 * Pulls the main camera rig about with simulated swipes and checks where it comes to rest, first
 * under task_CameraMove, then under task_TouchScroll. The test class builds its rig in the
 * constructor, and xunit makes a new instance for each test, so no position carries over. The
 * tests read the rig's LocalPosition after the Hand has let frames pass.
 */
namespace Kelu.Tests;

public sealed class CameraDragTests : UiTest
{
    static Vector2 Middle => Screen.Middle;

    readonly SceneObject _rig;

    public CameraDragTests() => _rig = SceneCameras.BuildMain(Vector3.Zero, Vector3.Zero, 500);

    [Fact]
    public void DraggingPansOnlyFromTheMiddleAndStopsAtTheLimits()
    {
        var mover = task_CameraMove.Entry(Page, _rig, 10, 60, 30, 20, 30, 30, 40, 40);
        Hand.Frames(2);
        // This swipe begins near the corner, so the rig must ignore it although it is longer than
        // the next ones.
        Hand.Swipe(new(20, 20), new(320, 20));
        Assert.Equal(Vector3.Zero, _rig.LocalPosition);
        Hand.Swipe(Middle, Middle + new Vector2(200, 0));
        Hand.Swipe(Middle, Middle + new Vector2(200, 0));
        // Two equal swipes end at 30, which is the limit and not the sum of both ways.
        Assert.Equal(new(30, 0, 0), _rig.LocalPosition);
        Hand.Swipe(Middle, Middle - new Vector2(300, 0));
        Assert.Equal(-20, _rig.LocalPosition.X);

        var eye = _rig.GetInTree<Camera>()!.Object;
        for (int i = 0; i < 30; i++, Hand.Frames()) mover.Zoom();
        // The rig was built with 500, so zooming stops 30 nearer at 470 and widening 40 farther at
        // 540.
        Assert.Equal(470, eye.LocalPosition.Z, 0.1f);
        for (int i = 0; i < 120; i++, Hand.Frames()) mover.Wide();
        Assert.Equal(540, eye.LocalPosition.Z);

        // As long as a mover lives, a second Entry logs a complaint and hands back the first. Only
        // after Release and one more frame does Entry make a new one.
        Assert.Same(mover, task_CameraMove.Entry(Page, _rig, 1, 1, 1, 1, 1, 1, 1, 1));
        AssertLogged("task_CameraMove");
        mover.Release();
        Hand.Frames();
        Assert.NotSame(mover, task_CameraMove.Entry(Page, _rig, 1, 1, 1, 1, 1, 1, 1, 1));
    }

    [Fact]
    public void TheWorldStaysUnderTheFingerThatScrollsIt()
    {
        var scroll = task_TouchScroll.Template.Copy(Page).Get<task_TouchScroll>()!;
        var thing = new SceneObject("Thing");
        Hand.Frames(2);
        Hand.Swipe(Middle, Middle + new Vector2(100, 0));
        Assert.Equal(0, _rig.LocalPosition.X);

        scroll.Start_Touch();
        Hand.Swipe(Middle, Middle + new Vector2(100, 0));
        // A swipe of 100 pixels must carry the thing 100 pixels across the screen, give or take 6.
        Assert.Equal(Middle.X + 100, Hand.PlaceOf(thing).X, 6f);
        scroll.Set_Limit(true, -5, 5);
        Hand.Swipe(Middle, Middle + new Vector2(300, 0));
        // The limits are symmetric, so the check leaves open which way the rig went.
        Assert.Equal(5, Math.Abs(_rig.LocalPosition.X));
        scroll.Stop_Touch();
    }
}
