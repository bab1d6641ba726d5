/*
 * Tests two measures of a drag: its speed, rated by the distance covered in a frame, and its
 * length along a direction as a share of a full length. The speed and remembered-length tests
 * attach a task to Owner and move the finger, while the direction test calls the static
 * calculation directly.
 */
using static Kelu.Game.eDISTANCE_RESULT_TYPE;

namespace Kelu.Tests;

public class DragMeasureTests : TouchTest
{
    [Theory]
    [InlineData(3, eTPSPEED.AVOID)]
    [InlineData(20, eTPSPEED.MIN)]
    [InlineData(50, eTPSPEED.NORMAL)]
    [InlineData(100, eTPSPEED.FAST)]
    [InlineData(150, eTPSPEED.MAX)]
    public void ADragIsRatedByItsLengthInAFrame(float length, eTPSPEED expected)
    {
        var task = taskSlideSpd.SetTask(Owner);
        var start = At(-200, 0);
        Hand.Press(start);
        Hand.Frames();
        // The first frame has no earlier position to compare with, so there is no rating yet.
        Assert.Equal(eTPSPEED.NONE, task.GetNowSpd());
        Hand.Place(start + new Vector2(length, 0));
        Hand.Frames();
        Assert.Equal(expected, task.GetNowSpd());
    }

    [Theory]
    [InlineData(90, 0, 100, 0.5f)]
    [InlineData(90, 100, 0, 0)]
    [InlineData(0, -60, 80, -0.3f)]
    [InlineData(400, -60, 80, 0.5f)]
    public void ADragCountsAlongItsDirection(float direction, float x, float y, float expected) => Assert.Equal(expected,
        task_SlideDistance.GetSlideDistance_Par(eDISTANCE_RESULT_TYPE_UNLIMIT, 10, 20, 10 + x, 20 + y, direction, 200), 0.001f);

    [Fact]
    public void OnlyAFullLengthIsRememberedWhenTheFingerLifts()
    {
        var task = task_SlideDistance.Entry(Owner, 100, Screen.Width, 0, task_SlideDistance.SLIDE_DISTANCE_ROT_RIGHT);
        Hand.Swipe(At(-100, 0), At(-20, 0), 0.3f);
        Hand.Frames();
        // The 80 covered fall short of the 100 needed, so lifting the finger drops them.
        Assert.Equal(0, task.GetSlideDistance_Par());
        Hand.Swipe(At(0, 50), At(130, 50), 0.3f);
        Hand.Frames();
        Assert.True(task.GetSlideDistance_End());
        Assert.Equal(1, task.GetSlideDistance_Par(eDISTANCE_RESULT_TYPE_NORMALIZE));
    }
}
