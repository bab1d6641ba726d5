namespace Kelu.MiniGames.MG310;

/// <summary>
/// Looks at what drops, and presses as soon as a pineapple lies still. For fewer stars it stops after some cuts, and for none it
/// presses on whatever still falls.
/// </summary>
sealed class MG310_Player : MiniGamePlayer<MG310_Wagiri>
{
    const float StrokeSeconds = 0.1f, StrokeLength = 130;

    /// <summary>By stars: the cuts after which it stops.</summary>
    static readonly int[] Enough = [0, 4, 6, 8];

    public override string Scene => MG310_Scene.Name;

    protected override void Play()
    {
        while (Stars == 0)
        {
            Hand.WaitUntil(() => Game.CanPress && Game.Dropped is { IsInPlay: true, IsWaiting: false });
            Hand.Wait(0.15f);
            Press();
        }

        while (Game.Done < Enough[Stars])
        {
            Hand.WaitUntil(() => Game.CanPress && Game.Dropped is { IsInPlay: true });
            var seen = Game.Dropped!;
            Think(0.2f);
            Hand.WaitUntil(() => seen == null || seen.IsWaiting || !seen.IsInPlay);
            if (seen != null && seen.IsWaiting && seen.s_KindNo == MG310_INGRED_KIND.OK) Press();
            else Hand.WaitUntil(() => seen == null || !seen.IsInPlay);
        }
    }

    void Press()
    {
        var handle = Hand.PlaceOf(Game.LidHandle.Position);
        Hand.Swipe(handle, handle - new Vector2(0, StrokeLength), StrokeSeconds);
        Hand.Frames();
        Hand.WaitUntil(() => Game.CanPress);
    }
}
