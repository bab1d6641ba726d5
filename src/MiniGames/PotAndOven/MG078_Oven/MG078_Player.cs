/*
 * Plays the game with a simulated hand for a wanted number of stars, waiting for the game's advice
 * before it follows an arrow or starts the needle. With 0 stars it stops after pushing the tray
 * in.
 */
namespace Kelu.MiniGames.MG078;

/// <summary>Puts the food in and stops the needle: in the best zone, beside it, or far too late.</summary>
sealed class MG078_Player : MiniGamePlayer<MG078_Oven>
{
    public override string Scene => MG078_Scene.Name;

    protected override void Play()
    {
        FollowArrow(Tip.Open);
        FollowArrow(Tip.Push);
        if (Stars == 0) return;

        FollowArrow(Tip.Close);
        Hand.WaitUntil(() => Game.Advice == Tip.Start);
        Hand.Wait(0.4f);
        Hand.Tap(Game.Dial.m_StartButton.Object);
        Hand.WaitUntil(IsTimeToStop);
        Hand.Tap(Game.Dial.m_StopButton.Object);
    }

    void FollowArrow(Tip step)
    {
        Hand.WaitUntil(() => Game.Advice == step && Guide != null);
        Hand.Wait(0.4f);
        Follow(Guide!);
    }

    bool IsTimeToStop()
    {
        var dial = Game.Dial;
        // For an m_Target of 25, edge is 22.5: three stars stop within 9 of the middle, two
        // between 38.5 and 22.5 before it, one more than 47.5 past it.
        float edge = 1.8f * dial.m_Target / 2, offset = Maths.DeltaAngle(dial.m_BaseRot, dial.m_MovementRot);
        return Stars switch
        {
            3 => MathF.Abs(offset) < 0.4f * edge,
            2 => offset > -edge - 16 && offset < -edge,
            _ => dial.m_MovementRot > dial.m_BaseRot + edge + 25,
        };
    }
}
