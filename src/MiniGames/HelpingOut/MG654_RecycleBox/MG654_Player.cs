/*
 * Plays the game on its own: it waits for a piece, picks a bin and swipes towards it, over and
 * over.
 */
namespace Kelu.MiniGames.MG654;

/// <summary>Flicks each piece towards its bin. Who slips takes the bin beside it.</summary>
sealed class MG654_Player : MiniGamePlayer<MG654_RecycleBox>
{
    const float SecondsToLook = 0.12f, FlickSeconds = 0.08f, FlickLength = 130;

    public override string Scene => MG654_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            MG654_RecycleBox_task_Dust? piece = null;
            Hand.WaitUntil(() => (piece = Game.Waiting) != null);
            Think(SecondsToLook);
            // The piece may have stopped waiting during the pause for thought.
            if (!piece!.IsWaiting) continue;
            bool slips = Slips();
            // Reads as (same type) != slips: the matching bins normally, the others on a slip, and
            // of these the nearest in x.
            var bin = Game.Bins.Where(bin => bin.Type == piece.Type != slips)
                .MinBy(bin => MathF.Abs(bin.Object.Position.X - piece.Middle.X))!;
            Vector2 from = Hand.PlaceOf(piece.Middle), to = Hand.PlaceOf(bin.Object.Position);
            Hand.Swipe(from, from + FlickLength * Vector2.Normalize(to - from), FlickSeconds);
            Hand.Frames(2);
        }
    }
}
