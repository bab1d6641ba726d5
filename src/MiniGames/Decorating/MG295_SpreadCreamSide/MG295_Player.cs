namespace Kelu.MiniGames.MG295;

/// <summary>Spins the table twice, and holds the knife to the cake until it stops. For fewer stars it leaves off early.</summary>
sealed class MG295_Player : MiniGamePlayer<MG295_Main>
{
    const float Push = 130, PushSeconds = 0.15f;

    /// <summary>By stars, how much of the cream it spreads.</summary>
    static readonly int[] Goals = [0, 20, 38, MG295_Main.c_iIngredMax * MG295_Ingred.c_iPaintLvMax];

    public override string Scene => MG295_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.IsWaitingForTouch);
            for (int i = 0; i < 2; i++)
            {
                var place = Hand.PlaceOf(Game.PlaceToSpin);
                var half = new Vector2(Push / 2, 0);
                Hand.Swipe(place - half, place + half, PushSeconds);
            }

            Hand.TryWaitUntil(() => Game.SpeedShare > 0.85f, seconds: 1.2f);
            Hand.Press(Hand.PlaceOf(Game.PlaceToHold));
            Hand.TryWaitUntil(() => Game.SpeedShare < 0.05f || Game.Done >= Goals[Stars], seconds: 6);
            Hand.Release();
        }
    }
}
