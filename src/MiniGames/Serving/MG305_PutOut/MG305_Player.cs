namespace Kelu.MiniGames.MG305;

/// <summary>
/// Shakes each cake until it is told to stop, beside the arrow or at the ring itself. Once it has its stars, it shakes too
/// little; who shall get none begins by shaking too much.
/// </summary>
sealed class MG305_Player : MiniGamePlayer<MG305_PutOut>
{
    const float StrokeLength = 60, StrokeSeconds = 0.22f;
    const int TooFew = 6;

    public override string Scene => MG305_Scene.Name;

    protected override void Play()
    {
        for (int shake = 0; ; shake++)
        {
            Hand.WaitUntil(() => Game.IsCharging);
            Think(0.2f);
            int swipes = Game.Done < Stars ? MG305_PutOut.DRAG_MAX
                : shake == 0 ? MG305_PutOut.DRAG_MAX_OVER : TooFew;
            Shake(Hand.PlaceOf(shake % 2 == 0 ? Game.Arrow : Game.Ring), swipes);
        }
    }

    void Shake(Vector2 top, int swipes)
    {
        while (Game.IsCharging && Game.nDragPast < swipes)
        {
            Hand.Trace(
                share => top - new Vector2(0, StrokeLength * Maths.PingPong(2 * share, 1)), StrokeSeconds);
        }

        Hand.Release();
        Hand.WaitUntil(() => !Game.IsCharging);
    }
}
