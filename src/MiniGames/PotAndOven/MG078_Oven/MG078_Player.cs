namespace Kelu.MiniGames.MG078;

/// <summary>Puts the food in and stops the needle: in the best zone, beside it, or far too late.</summary>
sealed class MG078_Player : MiniGamePlayer<MG078_Oven>
{
    public override string Scene => MG078_Scene.Name;

    protected override void Play()
    {
        Drag(Tip.Open, Game.m_HandleLocator, -1);
        Drag(Tip.Push, Game.m_TrayLocator, 1);
        if (Stars == 0) return;

        Drag(Tip.Close, Game.m_HandleLocator, 1);
        Hand.WaitUntil(() => Game.Advice == Tip.Start);
        Hand.Wait(0.4f);
        Hand.Tap(Game.Dial.m_StartButton.Object);
        Hand.WaitUntil(IsTimeToStop);
        Hand.Tap(Game.Dial.m_StopButton.Object);
    }

    void Drag(Tip step, SceneObject from, int way)
    {
        Hand.WaitUntil(() => Game.Advice == step);
        Hand.Wait(0.4f);
        var place = Hand.PlaceOf(from);
        Hand.Swipe(place, place + new Vector2(0, way * qzInputLength.ConvF(130)));
    }

    bool IsTimeToStop()
    {
        var dial = Game.Dial;
        float edge = 1.8f * dial.m_Target / 2, offset = Maths.DeltaAngle(dial.m_BaseRot, dial.m_MovementRot);
        return Stars switch
        {
            3 => MathF.Abs(offset) < 0.4f * edge,
            2 => offset > -edge - 16 && offset < -edge,
            _ => dial.m_MovementRot > dial.m_BaseRot + edge + 25,
        };
    }
}
