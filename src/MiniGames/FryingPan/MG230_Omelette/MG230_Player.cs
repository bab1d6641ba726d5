/*
 * Plays by watching the game's Step and acting only once the step it waits for has come. Play goes
 * through pouring, stirring, folding, pushing and knocking in that order, and returns early
 * according to Stars.
 */
using static Kelu.MiniGames.MG230.MG230_Main.Proc;

namespace Kelu.MiniGames.MG230;

/// <summary>Does what each step asks for. For fewer stars it stops after a phase, and lets the omelette burn.</summary>
sealed class MG230_Player : MiniGamePlayer<MG230_Main>
{
    /// <summary>In degrees a second.</summary>
    const float StirringSpeed = 720;

    public override string Scene => MG230_Scene.Name;

    static Vector2 Omelette => Hand.PlaceOf(Game.m_cmpIngred.Object.Position);

    protected override void Play()
    {
        FollowArrow(WaitInIngredInput);
        Hand.WaitUntil(() => Game.Step == WaitStirInput);
        if (Stars == 0) return;

        Think(0.2f);
        Hand.Press(Omelette + new Vector2(90, 0));
        var middle = Omelette;
        // At 60 frames a second this is 12 degrees a frame, a full circle in half a second. The
        // first press repeats the starting point, so the finger doesn't jump.
        for (float turned = 0; Game.Step == WaitStirInput; turned += StirringSpeed * Time.Delta)
            Hand.Press(middle + new Vector2(90, 0).Rotated(-turned));
        Hand.Release();
        if (Stars == 1) return;

        FollowArrow(WaitFoldUpInput);
        FollowArrow(WaitShiftBackInput);
        Hand.WaitUntil(() => Game.Step == WaitTonTonInput);
        if (Stars == 2) return;

        // Has no exit of its own: once the knocking is over, the wait inside just goes on.
        while (true)
        {
            Hand.WaitUntil(() => Game.Step == WaitTonTonInput && Game.m_cmpTimingTouch.IsWait());
            Think(0.1f);
            Hand.Tap(Game.m_cmpTimingTouch.Object);
        }
    }

    void FollowArrow(MG230_Main.Proc step)
    {
        // The arrow is waited for as well as the step, since Follow needs one.
        Hand.WaitUntil(() => Game.Step == step && Guide != null);
        Think(0.2f);
        Follow(Guide!);
    }
}
