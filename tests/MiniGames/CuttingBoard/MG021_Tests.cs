/*
 * Launches one variant of MG021_Slide and makes strokes that finish no cut, checking the advice
 * and s_OneSlideCnt after each. All strokes share one launch, so each check builds on the strokes
 * before it.
 */
using Kelu.MiniGames.MG021;

namespace Kelu.Tests;

/// <summary>Strokes that cut nothing.</summary>
public class MG021_Tests : MiniGameTest
{
    [Fact]
    public void WhoSawsSidewaysOrKeepsPushingIsToldWhatToDo()
    {
        Launch.Open("MG021_Slide", new() { Variant = 2 });
        WaitForPlay();
        var game = Scenes.Find<MG021_Slide>()!;

        var knife = Hand.PlaceOf(game.Knife.Position);
        Hand.Swipe(knife, knife + new Vector2(95, 10), 0.25f);
        Assert.Equal(nameof(Tip.Across), $"{game.Advice}");

        Stroke(95);
        Assert.Equal(nameof(Tip.Saw), $"{game.Advice}");
        Hand.Wait(0.5f);
        // A second push in a row adds nothing to the count; only the pull below raises it to 2.
        Stroke(95);
        Assert.Equal(1, game.s_OneSlideCnt);
        Hand.Wait(1);
        Assert.Equal(nameof(Tip.Pull), $"{game.Advice}");

        Stroke(-95);
        Assert.Equal(2, game.s_OneSlideCnt);
        Assert.Equal(nameof(Tip.Saw), $"{game.Advice}");

        // Starts wherever the knife is now, since earlier strokes may have moved it. A positive
        // way pushes, a negative one pulls.
        void Stroke(float way)
        {
            var place = Hand.PlaceOf(game.Knife.Position);
            Hand.Swipe(place, place + new Vector2(0, way), 0.25f);
            Hand.Frames(2);
        }
    }
}
