namespace Kelu.MiniGames.MG071;

/// <summary>
/// Counts along and swipes the basket at zero. For fewer stars it lets the first portions overcook, and traces the arrow.
/// </summary>
sealed class MG071_Player : MiniGamePlayer<MG071_Main>
{
    const float Way = 130;

    public override string Scene => MG071_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "One must count to the right moment.";

    protected override void Play()
    {
        for (int toMiss = 3 - Stars; ; toMiss--)
        {
            Hand.WaitUntil(() => Game.m_iProc == MG071_Main.Proc.WaitInput);
            if (toMiss <= 0)
            {
                Hand.WaitUntil(() => Game.SecondsLeft < 0.15f);
                if (Stars < 3) Follow(Guide!);
                else Swipe(Hand.PlaceOf(Game.BasketModel.PointToWorld(new(0, 5, 0))));
            }
            Hand.WaitUntil(() => Game.m_iProc != MG071_Main.Proc.WaitInput);
        }
    }

    void Swipe(Vector2 basket) => Hand.Swipe(basket, basket - new Vector2(Way, 0), 0.2f);
}
