using static Kelu.Game._eMG_PROGRESS_ICON_ORDER_DEF;

namespace Kelu.Tests;

public class StepRowTests : WidgetTest
{
    [Theory]
    [InlineData(0, "Start 0, Flip 55, Press 105, Sauce 155, End 205")]
    [InlineData(1, "Flip 0, Press 55, Sauce 105, End 155")]
    [InlineData(4, "End 0")]
    [InlineData(20, "")]
    public void EachStepComesIntoTheFrameAndTheQueueClosesUp(int moves, string expected)
    {
        var row = MG_ProgressIcon.Entry(ProgressIconTemplates.Row, [_CHANGE, _PUSH, _SAUCE_IN], 0, 0)!;
        for (int i = 0; i < moves; i++)
        {
            MG_ProgressIcon.GetComponentSub(row)!.SetNextIcon();
            Hand.Frames(5);
        }
        Hand.Frames(40);
        var shown = row.Children[1..].ToArray().Where(holder => holder.LocalScale.X > 0.01f);
        Assert.Equal(
            expected, string.Join(", ", shown.Select(holder => $"{holder.Children[0].Name} {holder.LocalPosition.X:0}")));
    }
}
