/*
 * Plays the game by itself with a simulated hand. Play waits until a gesture is awaited, stops if
 * enough stages are done, and otherwise lets MakeGesture choose the movement by the number of
 * stages done.
 */
namespace Kelu.MiniGames.MG142;

/// <summary>Opens the bottle stage by stage. For fewer stars it stops before the last ones.</summary>
sealed class MG142_Player : MiniGamePlayer<MG142_WineOpener>
{
    /// <summary>By stars, the stages.</summary>
    static readonly int[] Goals = [1, 2, 3, MG142_WineOpener.CLEAR_MAX];

    public override string Scene => MG142_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsAwaitingGesture);
            // With 0 stars it stops after one stage, with 3 after all four.
            if (Game.Done >= Goals[Stars]) return;
            Think(0.1f);
            MakeGesture();
            Hand.Wait(0.05f);
        }
    }

    void MakeGesture()
    {
        switch (Game.Done)
        {
            case 0:
                var cutter = Hand.PlaceOf(Game.Cutter);
                Hand.Swipe(cutter, cutter + new Vector2(150, 0), 0.25f);
                break;
            case 1:
                Turn(Game.Mouth.Position, 70, 1.1f, 0, 0.7f);
                break;
            case 2:
                // Each further count starts the stroke 90 degrees further back: a count of 2
                // starts at -180.
                Turn(Game.Handle, 90, -0.2f, -90 * Game.s_ClearCount, 0.2f);
                break;
            default:
                Pull();
                break;
        }
    }

    void Turn(Vector3 middle, float radius, float turns, float start, float seconds)
    {
        Hand.Circle(Hand.PlaceOf(middle), radius, turns, seconds, start);
        Hand.Release();
    }

    void Pull()
    {
        var foot = Hand.PlaceOf(Game.Handle);
        // Each trace goes from 0 to 60 and back to 0, so the next one starts where it ended, until
        // the game awaits no more.
        while (Game.IsAwaitingGesture)
            Hand.Trace(share => foot + new Vector2(0, 60 * Maths.PingPong(2 * share, 1)), 0.2f);
        Hand.Release();
    }
}
