namespace Kelu.Tests;

public class NumberTests : WidgetTest
{
    [Theory]
    [InlineData(1004, 0, "1004")]
    [InlineData(9999999, 0, "9999999")]
    [InlineData(-5, 0, "0")]
    [InlineData(5, -2, "_5")]
    [InlineData(5, 2, "5_")]
    [InlineData(0, 2, "00")]
    public void DigitsTakeTheirSlots(int value, int places, string expected) =>
        Assert.Equal(expected, Read(Enter(value, places)!));

    [Fact]
    public void EightDigitsAreRefused()
    {
        Assert.Null(Enter(10_000_000));
        AssertLogged("iNumber is Over Keta!!!");
    }

    [Fact]
    public void MinutesKeepTheirLeadingZero()
    {
        var time =
            task_Number_Time.Entry(new(9, 5, 0), task_Number_Time.DISP_TYPE._HH_MM, task_Number_Time.Load(), Page, default);
        Assert.Equal(["_9", "05"], time.m_numTsk.Select(Read));
    }

    [Fact]
    public void ASkippedEvaluationShowsAllDigitsAtRest()
    {
        var number = Enter(123)!;
        var evaluation = task_NumberHyouka.EntryNumerHyouka(number);
        Hand.Frames(70);
        evaluation.SetSkip_Effect();
        Hand.Frames(2);
        Assert.True(evaluation.IsNumerHyouka_AnimEnd());
        Assert.All(number.m_objNumbers, digit => Assert.True(digit!.Active && Math.Abs(digit.LocalScale.X - 1) < 0.01f));
    }

    [Fact]
    public void AWatchVanishesAtItsSecondAndRunsOutTwoAfterZero()
    {
        var watch = task_TimeWatch.Entry(task_TimeWatch.Load(), Page, default, 3, 1);
        Hand.Frames(115);
        Assert.False(watch.IsEnd());
        Hand.Frames(180);
        Assert.Equal((true, false), (watch.IsEnd(), watch.IsAssert()));
        Hand.Frames(10);
        Assert.True(watch.IsAssert());
    }

    static string Read(task_Number number) => string.Concat(number.m_objNumbers.Select(digit => digit?.Name ?? "_"));

    task_Number? Enter(int value, int places = 0) =>
        task_Number.EntryAuto(value, NumberTemplates.Gold, Page, default, eNUMBER_LAYOUT_DEF._CENTER, places);
}
