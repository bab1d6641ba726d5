/*
 * Runs the fishing experience meter against the save data, once through two new levels and once at
 * the top level. Experience is saved first, then the meter is created and frames are run while it
 * moves. The X scale of one bar object gives its length, and 10 is full.
 */
namespace Kelu.Tests;

public class LevelMeterTests : UiTest
{
    public LevelMeterTests() => keluGameInfo.Init();

    [Fact]
    public void ItFollowsTheSaveAndStopsAtEachNewLevel()
    {
        keluSaveData.SET_SAVE_FISHING_EXP(40);
        var meter = task_Restaurant_Exp.Entry(
            task_Restaurant_Exp.Template, new SceneObject("Screen"), default, Vector3.One, task_Restaurant_Exp.EXP_MODE.FISHING);
        float Width() => meter.Object.Descendant("meter_coin_01_02")!.LocalScale.X;
        // 40 points fill 8 of 10, so the first level takes 50.
        Assert.Equal(8, Width(), 0.01);

        keluSaveData.ADD_SAVE_FISHING_EXP(120);
        meter.SetExpBar();
        Hand.Frames(20);
        // At a new level the meter halts, emptied, until SetRestart sends it on.
        Assert.Equal((true, true, 0f), (meter.IsMeterStop(), meter.IsLvUp(), Width()));
        meter.SetRestart();
        Hand.Frames(20);
        Assert.Equal((true, true, 0f), (meter.IsMeterStop(), meter.IsLvUp(), Width()));
        meter.SetRestart();
        Hand.Frames(20);
        Assert.Equal((true, false), (meter.IsMeterStop(), meter.IsLvUp()));
        // The two levels passed used up 150 of the 160 points, which leaves 10 towards the 150 of
        // the next.
        Assert.Equal(10 * 10 / 150f, Width(), 0.01);
    }

    [Fact]
    public void AtTheHighestLevelItStaysFull()
    {
        keluSaveData.SET_SAVE_FISHING_EXP(9800);
        var meter = task_Restaurant_Exp.Entry(
            task_Restaurant_Exp.Template, new SceneObject("Screen"), default, Vector3.One, task_Restaurant_Exp.EXP_MODE.FISHING);
        meter.SetExpBar();
        Hand.Frames(20);
        Assert.True(meter.IsMeterStop());
        Assert.Equal(10, meter.Object.Descendant("meter_coin_01_02")!.LocalScale.X, 0.01);
    }
}
