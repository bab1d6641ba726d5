namespace Kelu.Tests;

/// <summary>What a player's hand can do that knows the game's buttons.</summary>
static class HandOnButtons
{
    /// <summary>Taps a button once it is at rest and listens, and lets things settle.</summary>
    public static void TapWhenOffered(this Hand hand, string name)
    {
        task_SpriteButton? Offered() => RecipePlayer.OfferedButtons.FindLast(button => button.Object.Name == name);
        hand.WaitUntil(() => Offered() != null, what: name);
        hand.Frames(12);
        hand.Tap(Offered()!.Object);
        hand.Wait(0.8f);
    }
}
