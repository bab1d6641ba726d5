/*
 * Plays whatever step the game is in, over and over, until as many pieces are closed as stars are
 * wanted. For no stars it waits for the first step and leaves it undone.
 */
using static Kelu.MiniGames.MG109.MG109_MOVE;

namespace Kelu.MiniGames.MG109;

/// <summary>Closes as many as it is to get stars.</summary>
sealed class MG109_Player : MiniGamePlayer<MG109_MakeGyouza>
{
    public override string Scene => MG109_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Stars || Stars == 0)
        {
            Hand.WaitUntil(() => Game.Step != null);
            if (Stars == 0) return;
            Think(0.15f);
            Do(Game.Step!.Value);
            Hand.Frames(2);
        }
    }

    void Do(MG109_MOVE step)
    {
        switch (step)
        {
            case WATER_COMMAND or FOLD_COMMAND:
                Hand.WaitUntil(() => Guide != null);
                Follow(Guide!);
                break;
            case EDGE_COMMAND:
                // Held until the game leaves the step, since letting go early changes the game's
                // advice to Hold.
                Hand.Press(Hand.PlaceOf(Game.PushPlace));
                Hand.WaitUntil(() => Game.Step != EDGE_COMMAND);
                Hand.Release();
                break;
            default:
                Hand.Tap(Hand.PlaceOf(Game.Wrapper.Object));
                break;
        }
    }
}
