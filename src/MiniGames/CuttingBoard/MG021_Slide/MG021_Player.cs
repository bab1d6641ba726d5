/*
 * Plays the slicing game by looping until the slices done are worth the wanted stars, making one
 * stroke whenever the game waits for it and letting frames pass otherwise.
 */
namespace Kelu.MiniGames.MG021;

/// <summary>Saws as the guide shows it, and then by itself. For fewer stars it stops early.</summary>
sealed class MG021_Player : MiniGamePlayer<MG021_Slide>
{
    const float StrokeSeconds = 0.25f, Pause = 0.08f;

    static readonly Vector2 Stroke = new(0, 95);

    public override string Scene => MG021_Scene.Name;

    static int StarsSoFar => _GameMainCommon.GetScore_Ratio(Game.Done / (float)Game.SlideTbl.PlayNum).Stars();

    protected override void Play()
    {
        while (StarsSoFar < Stars)
        {
            if (!Game.IsWaitingForStroke) Hand.Frames();
            else if (Guide is { } guide) Follow(guide);
            else Saw();
        }
    }

    void Saw()
    {
        var place = Hand.PlaceOf(Game.Knife.Position);
        // IsPush flips with the count of strokes, so the direction is read anew each time.
        Hand.Swipe(place, place + (Game.IsPush ? Stroke : -Stroke), StrokeSeconds);
        Hand.Wait(Pause);
    }
}
