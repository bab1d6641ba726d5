/*
 * Feeds QualityGovernor with invented frame times in milliseconds and checks the level it ends on,
 * per scene and over long runs.
 */
using Kelu.Window;

namespace Kelu.Tests;

public class QualityGovernorTests
{
    [Fact]
    public void OneBusySceneKeepsItsLowerLevelToItself()
    {
        var governor = new QualityGovernor(Quality.Normal, Quality.Normal);
        Quality[] levels = [Visit("Title", 9), Visit("Book", 9), Visit("Kneading", 20), Visit("Result", 9), Visit("Kneading", 9)];

        Assert.Equal([Quality.Normal, Quality.Normal, Quality.Low, Quality.Normal, Quality.Low], levels);

        Quality Visit(string scene, double milliseconds)
        {
            governor.Follow(scene);
            // Twelve frames of 20 ms are enough to sink by one level, and twelve of 9 ms win
            // nothing back.
            for (int i = 0; i < 12; i++) governor.Judge(milliseconds);
            return governor.Quality;
        }
    }

    [Fact]
    public void ItSinksToTheLevelThatTheMachineHoldsAndNeverRetriesOneThatFailed()
    {
        var governor = new QualityGovernor(Quality.High, best: Quality.High);

        // Each level above Low proves too slow, so even a thousand easy frames must not lead back
        // up.
        for (int i = 0; i < 100; i++) governor.Judge(governor.Quality > Quality.Low ? 22 : 11);
        for (int i = 0; i < 1000; i++) governor.Judge(2);

        Assert.Equal(Quality.Low, governor.Quality);
    }

    [Fact]
    public void HitchesCostNoLevelAndAnEasyStretchWinsBackARememberedLowOne()
    {
        var governor = new QualityGovernor(Quality.Lowest, best: Quality.Normal);

        // Four frames in a hundred take 300 ms, which lifts the plain mean to 14.88 ms.
        for (int i = 0; i < 1000; i++) governor.Judge(i % 100 < 4 ? 300 : 3);

        Assert.Equal(Quality.Normal, governor.Quality);
    }
}
