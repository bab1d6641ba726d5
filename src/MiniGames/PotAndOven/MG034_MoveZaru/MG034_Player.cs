namespace Kelu.MiniGames.MG034;

/// <summary>
/// Tilts the pot so far that the water lands in the colander, and a little further as it gets less. For fewer stars it puts the
/// pot back at some point; for none it pours so gently that all the food stays behind.
/// </summary>
sealed class MG034_Player : MiniGamePlayer<MG034_MoveZaru>
{
    /// <summary>By stars, the pieces in the colander.</summary>
    static readonly int[] Goals = [int.MaxValue, 5, 10, int.MaxValue];

    /// <summary>How strongly the water should run, and the turn at which it begins to, and at which it runs in full.</summary>
    const float GoodPower = 0.34f, TooGentle = 0.2f, FirstTurn = 20, LastTurn = 90;

    public override string Scene => MG034_Scene.Name;

    protected override void Play()
    {
        float power = Stars == 0 ? TooGentle : GoodPower;
        var pivot = Hand.PlaceOf(Game.Pivot.Position);
        var way = Hand.PlaceOf(Game.Pot.PointToWorld(new(0, 5, 0))) - pivot;
        Hand.Press(pivot + way);
        Hand.Frames(2);
        float turn = 0;
        while (Game.s_ClearNum < Goals[Stars] && Game.s_MoveFlag == MG034_MOVE_FLAG.MAIN_FUNC)
        {
            float wanted = float.Lerp(FirstTurn, LastTurn, Maths.Clamp01(power / MathF.Max(Game.MostPower, 0.01f)));
            turn = Maths.MoveTowards(turn, wanted, 4);
            Hand.MoveTo(pivot + way.Rotated(turn), 0.05f);
        }

        Hand.Release();
        if (Stars == 0) return;

        while (Game.s_ClearNum < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.Advice == Tip.Knock);
            Hand.Tap(Hand.PlaceOf(Game.Pot.PointToWorld(new(0, 5, 0))));
            Hand.Wait(0.15f);
        }
    }
}
