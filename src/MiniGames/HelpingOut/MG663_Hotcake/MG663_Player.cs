/*
 * Plays in an endless loop: waits until a cake can be dropped, watches it come to the middle, and
 * taps the button, later if it slips.
 */
namespace Kelu.MiniGames.MG663;

/// <summary>Drops each hot cake when it swings across the middle. Who slips drops it too late.</summary>
sealed class MG663_Player : MiniGamePlayer<MG663_Hotcake>
{
    const float SecondsToLook = 0.15f, TooLate = 0.3f;

    public override string Scene => MG663_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.Aim != null);
            Think(SecondsToLook);
            bool slips = Slips();
            float before = Game.Aim ?? 0;
            Hand.WaitUntil(() =>
            {
                float now = Game.Aim ?? before, step = now - before;
                before = now;
                // After a step of 0.8 it stops within 0.45 of the middle; the 0.05 lets a target
                // pass that stands still there.
                return MathF.Abs(now) <= MathF.Abs(step) / 2 + 0.05f;
            });
            if (slips) Hand.Wait(TooLate);
            Hand.Tap(Hand.PlaceOf(Game.Button.Position, Game.Button.Layer));
            Hand.Frames(2);
        }
    }
}
