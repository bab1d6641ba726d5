/*
 * Plays the game through the hand, guided by the current step, its advice and the burn level. Play
 * waits for advice, checks whether it should stop for the stars aimed at, and otherwise lets Cook
 * make the gesture that fits the step. Cook returns only when that step is over.
 */
namespace Kelu.MiniGames.MG001;

/// <summary>Does as each step advises. For fewer stars it stops at some point and lets the patty burn.</summary>
sealed class MG001_Player : MiniGamePlayer<MG001_Main>
{
    /// <summary>By the stars aimed at, the burn levels at which it stops. One star also needs a finished flip.</summary>
    static readonly int[] StopsAt = [0, 1, 3, int.MaxValue];

    public override string Scene => MG001_Scene.Name;

    static Tip? Advice => Game.Step?.Advice;

    static Vector2 Handle => Hand.PlaceOf(Game.m_objPan.Position + Vector3.UnitY * 3);

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Advice is not null);
            // With 2 stars it goes on at a sum of 2 and stops at 3. With 3 stars the limit is out
            // of reach, so the loop doesn't end here.
            if (Game.m_cmpHumburg.BurnLevelSum >= StopsAt[Stars] && (Stars != 1 || Game.Step is not MG001_Turn)) return;

            Hand.Wait(0.3f);
            Cook(Game.Step!);
        }
    }

    void Cook(MG001_Step step)
    {
        switch (step)
        {
            case MG001_Shake: Shake(); break;
            case MG001_Push: Press(); break;
            case MG001_Turn: Flip(); break;
            case MG001_Control control: SetHeat(control.m_cmpConroSwitch); break;
            case MG001_SauceIn sauce: Pour(Hand.PlaceOf(sauce.Bottle)); break;
        }
        // Without this wait, Play could make the same gesture again while the step still runs.
        Hand.WaitUntil(() => Game.Step != step);
    }

    void Shake()
    {
        var grip = Handle;
        Hand.Press(grip);
        for (int way = 1; Advice is not null; way = -way) Hand.MoveTo(grip + new Vector2(0, 60 * way), 0.18f);
        Hand.Release();
    }

    void Press()
    {
        Hand.Press(Hand.PlaceOf(Game.m_cmpHumburg.Object.Position));
        Hand.WaitUntil(() => Advice == Tip.LetGo);
        Hand.Wait(0.2f);
        Hand.Release();
    }

    void Flip()
    {
        // Read once, before the pan tilts: Handle follows the pan, and the flick must go back to
        // where the drag began.
        var grip = Handle;
        Hand.Press(grip);
        Hand.MoveTo(grip + new Vector2(0, 180), 0.3f);
        Hand.WaitUntil(() => Advice == Tip.Flick);
        Hand.Wait(0.3f);
        Hand.MoveTo(grip, 0.1f);
        Hand.Release();
    }

    void SetHeat(task_KitchenSwitch stove)
    {
        // Asks for advice again after each tap, so the tapping ends as soon as the step wants
        // nothing more.
        while (Advice is { } tip)
        {
            Hand.Tap(tip == Tip.HeatUp ? stove.m_objUpSwitch : stove.m_objDwSwitch);
            Hand.Wait(0.2f);
        }
    }

    void Pour(Vector2 bottle) => Hand.Swipe(bottle, bottle + new Vector2(140, 0).Rotated(MG001_SauceIn.c_fRot_Input));
}
