/*
 * Plays the game in an endless loop: wait for a spot in reach, think, perhaps press a thing by
 * mistake, then swing across the spot until it is gone.
 */
namespace Kelu.MiniGames.MG659;

/// <summary>Rubs the spots of the table that would leave first. Who slips rubs what stands on it.</summary>
sealed class MG659_Player : MiniGamePlayer<MG659_Cleaning>
{
    const float SecondsToLook = 0.12f, Reach = 62, SwingSeconds = 0.16f, SlowSwingSeconds = 0.26f, SecondsToNotice = 0.25f;

    public override string Scene => MG659_Scene.Name;

    static Spot? Dirtiest => Game.Tables.SelectMany(table => table.Spots)
        .FirstOrDefault(static spot => !spot.IsGone && spot.Object.Position.X > Reach - MG659_Cleaning_Table.Edge
            && spot.Object.Position.X < MG659_Cleaning_Table.Edge - Reach);

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(static () => Dirtiest != null);
            Think(SecondsToLook);
            // Looked up again, as the spot may have gone or slid out of reach during the thinking.
            if (Dirtiest is not { } spot) continue;
            var table = Game.Tables.Find(table => table.Spots.Contains(spot))!;
            if (Slips() && table.Obstacles.FirstOrDefault() is { } thing) Push(thing);
            Hand.Press(PlaceOn(spot, -1));
            // Ends also when the table has been destroyed under the hand, and after 39 swings at
            // the latest.
            for (int way = 1; !spot.IsGone && spot.Object != null && way < 40; way++)
            {
                float side = way % 2 == 0 ? -1 : 1;
                // The place is worked out anew along the way, so the swing goes with the sliding
                // table. It spans 124 units, more than the 90 of a stroke.
                Hand.Trace(
                    share => PlaceOn(spot, float.Lerp(-side, side, share)), IsOrdinary ? SlowSwingSeconds : SwingSeconds);
            }
            Hand.Release();
        }
    }

    void Push(Obstacle obstacle)
    {
        Hand.Press(Hand.PlaceOf(obstacle.Object));
        Hand.Wait(SecondsToNotice);
        Hand.Release();
    }

    static Vector2 PlaceOn(Spot spot, float side) =>
        Hand.PlaceOf(spot.Object.Position + new Vector3(0, Reach * side, 0), spot.Object.Layer);
}
