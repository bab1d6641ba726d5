/*
 * Visits each chosen scene in two passes, prints a row of its frame costs and counts the scenes
 * that miss a goal. Visit gathers the SceneVisits of one pass, each in a world of its own with the
 * fresh start put back. MeetsGoals takes the time to enter from the first pass and judges the
 * slowest frame and the median by the second.
 */
using Kelu.Game;

namespace Kelu.Benchmarks;

/// <summary>
/// A table of what the frames of every game and every menu cost, on a first visit and on a second.
/// </summary>
static class BenchmarkEveryScene
{
    /// <summary>
    /// In milliseconds: the last two are one frame at 60 and at 30 frames a second, about 16.7 and
    /// 33.3.
    /// </summary>
    const double MostToEnter = 1000, MostInSight = 50, MostInMedian = 1000 / 60.0, MostWhereAllMoves = 1000 / 30.0;

    /// <summary>From this share on, the whole picture moves.</summary>
    const double WholePicture = 0.8;

    const float PlayAtFirst = 4, PlayAgain = 12;

    public static void Run(GameWindow window)
    {
        FreshStart freshStart;
        // This world serves only to build the fresh start and is gone before the first visit makes
        // its own.
        using (new World(new() { Catalogue = GameContent.Catalogue })) freshStart = new(GameContent.Rules);
        window.PaintTexturesAhead();
        Console.WriteLine("""
            ms                      to  slowest in sight   median  on all  bytes a  drawn
                                 enter  at first   again            cores    frame   anew  misses
            """);
        // Arguments are evaluated from left to right, so the short first pass is over before the
        // second begins.
        int missing = ChosenScenes.Games.Concat(ChosenScenes.Menus)
            .Count(scene => !MeetsGoals(scene, Visit(scene, PlayAtFirst), Visit(scene, PlayAgain)));
        Measure.Report("Scenes that miss a goal", missing, "", atMost: 0);

        List<SceneVisit> Visit(string scene, float secondsOfPlay)
        {
            var visits = new List<SceneVisit>();
            List<string> buttons = [""];
            // The list grows while the loop runs: if the first visit to a menu is offered three
            // buttons, three more visits follow, one for each. A mini game adds none and is
            // visited once.
            for (int i = 0; i < buttons.Count; i++)
            {
                using var world = new World(new() { Catalogue = GameContent.Catalogue });
                freshStart.PutBack();
                var visit = new SceneVisit(window, scene);
                visits.Add(visit);
                if (Launch.IsMiniGame(scene)) visit.Play(secondsOfPlay);
                else if (visit.Press(buttons[i]) is var offered && i == 0) buttons.AddRange(offered);
            }
            return visits;
        }
    }

    /// <summary>Writes the scene's row.</summary>
    static bool MeetsGoals(string scene, List<SceneVisit> first, List<SceneVisit> second)
    {
        var frames = second.SelectMany(visit => visit.InSight).ToList();
        double toEnter = first[0].ToEnter;
        // Printed but held against no goal. Max throws on an empty sequence, so each pass needs at
        // least one frame in sight.
        double slowestAtFirst = first.SelectMany(visit => visit.InSight).Max(frame => frame.Whole);
        double slowest = frames.Max(frame => frame.Whole);
        double median = MedianOf(frame => frame.Whole);
        double anew = MedianOf(frame => frame.Redrawn);
        List<string> misses = [];
        if (toEnter > MostToEnter) misses.Add("enter");
        if (slowest > MostInSight) misses.Add("slowest");
        // A median of 20 ms passes where 0.85 of the picture is redrawn, for the limit is then
        // 33.3, but misses where it is 0.5.
        if (median > (anew > WholePicture ? MostWhereAllMoves : MostInMedian)) misses.Add("median");
        Console.WriteLine($"{scene,-21}{toEnter,6:0}{slowestAtFirst,10:0}{slowest,8:0}{median,9:0.0}"
            + $"{MedianOf(frame => frame.Processor),8:0}{MedianOf(frame => frame.Allocated),9:0}{anew,7:0%}"
            + $"  {string.Join(' ', misses)}");
        return misses.Count == 0;

        double MedianOf(Func<FrameTimes.Frame, double> figure) => Measure.Median([.. frames.Select(figure)]);
    }
}
