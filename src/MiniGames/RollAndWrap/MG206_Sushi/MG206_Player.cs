/*
 * Plays the game by itself until it has the number of pieces that Stars calls for: each round
 * waits for a step, answers it with one tap or one swipe, and looks again.
 */
namespace Kelu.MiniGames.MG206;

/// <summary>Makes as many pieces as it is to get stars.</summary>
sealed class MG206_Player : MiniGamePlayer<MG206_Sushi>
{
    /// <summary>By stars, how many pieces it makes.</summary>
    static readonly int[] Goals = [0, 2, 4, MG206_Sushi.CLEAR_MAX];

    public override string Scene => MG206_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.Step != null);
            // Goals[0] is 0, so without stars it returns at the first step, having touched
            // nothing.
            if (Game.Done == Goals[Stars]) return;

            bool squeezes = Game.Step is Tip.Squeeze or Tip.Press;
            Think(squeezes ? 0.1f : 0.25f);
            if (!squeezes) Hand.Tap(Hand.PlaceOf(Game.Wanted));
            else if (Guide is { } arrow) Follow(arrow);
            else Stroke();
            Hand.Frames(2);
        }
    }

    void Stroke()
    {
        var place = Hand.PlaceOf(Game.Wanted);
        Hand.Swipe(place, place - new Vector2(0, 260), 0.3f);
    }
}
