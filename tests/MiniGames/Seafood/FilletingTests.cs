/*
 * Cuts up fish in `FishFilleting` and checks that strokes broken off too early are named by the
 * caption and can be made again. `WaitForGuide` gives the place where the active guide line lies;
 * `Saw`, swipes and circles start from there or from the middle of the screen. The parts must be
 * cut in the game's order, head and tail before the rest.
 */
namespace Kelu.Tests;

public class FilletingTests : MiniGameTest
{
    static FishFilleting Game => (FishFilleting)_GameMainCommon.s_GameMainObj!;

    static MG_Line? Guide => Game.Object.GetAllInTree<MG_Line>().Find(guide => guide.bActive);

    [Theory]
    [InlineData("MG504_Maguro")]
    [InlineData("MG521_Tara")]
    public void ABrokenOffSwipeIsAnsweredAndCanBeRepeated(string scene)
    {
        Launch.Open(scene);
        WaitForPlay();
        Saw(FilletTip.Head);

        // By the handle.
        Saw(FilletTip.Tail, below: 150);

        var start = WaitForGuide();
        // 50 is too short a swipe, while the 150 below are enough, even before the finger is
        // lifted.
        Hand.Swipe(start, start - new Vector2(50, 0));
        Hand.Frames(2);
        Assert.Equal(FilletTip.Short, Caption.Said);

        Hand.Press(start);
        Hand.MoveTo(start - new Vector2(150, 0), 0.2f);
        Hand.WaitUntil(() => Game.Step != FilletTip.Top, 1);
        Assert.Null(Caption.Said);

        // The finger still rests there when the next swipe is asked for.
        WaitForGuide();
        Hand.Frames(5);
        Hand.Release();
        Hand.Frames(2);
        Assert.Null(Caption.Said);
    }

    [Fact]
    public void ABrokenOffCircleIsAnswered()
    {
        Launch.Open("MG521_Tara");
        WaitForPlay();
        Saw(FilletTip.Head);
        Saw(FilletTip.Tail);
        while (Game.Step != FilletTip.Turn)
        {
            var start = WaitForGuide();
            if (Game.Step == FilletTip.Top) Hand.Swipe(start, start - new Vector2(150, 0));
            Hand.Frames(2);
        }

        // Half a turn leaves the step as it is and asks for more. The next circle is complete by
        // itself, with 1.1 turns.
        Circle(0.5f);
        Assert.Equal((FilletTip.Turn, FilletTip.Further), (Game.Step, Caption.Said));
        Circle(1.1f);
        Assert.Null(Caption.Said);
        Assert.NotEqual(FilletTip.Turn, Game.Step);

        void Circle(float turns)
        {
            Hand.Circle(Screen.Middle, 90, turns, 0.6f);
            Hand.Release();
            Hand.Frames(2);
        }
    }

    void Saw(FilletTip part, float below = 0)
    {
        var middle = WaitForGuide() - new Vector2(0, below);
        Assert.Equal(part, Game.Step);
        // Five strokes up and down in two seconds, 60 to either side: at a share of 0.05 the angle
        // is 90 degrees and the finger at the top.
        Hand.Trace(share => middle + new Vector2(0, 60 * Maths.Sin(360 * 5 * share)), 2);
        Hand.Release();
        Hand.WaitUntil(() => Game.Step != part);
    }

    Vector2 WaitForGuide()
    {
        Hand.WaitUntil(() => Guide != null);
        return Hand.PlaceOf(Guide!.Object.Position);
    }
}
