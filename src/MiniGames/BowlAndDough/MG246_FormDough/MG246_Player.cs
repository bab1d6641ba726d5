namespace Kelu.MiniGames.MG246;

/// <summary>Clicks when the hand is over the middle. For fewer stars it stops early.</summary>
sealed class MG246_Player : MiniGamePlayer<MG246_Main>
{
    const float CloseEnough = 14;

    /// <summary>By stars, the pieces.</summary>
    static readonly int[] Goals = [1, 4, 7, 9];

    public override string Scene => MG246_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "It must be seen when the fingers are in the middle.";

    protected override void Play()
    {
        while (MG_Count.getMgCntNow() < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.IsAwaitingClick);
            Hand.WaitUntil(() => Game.m_cmpHand is { } hand && MathF.Abs(hand.CheckWidth()) < CloseEnough);
            Hand.Tap(Hand.PlaceOf(Game.Dough));
        }
    }
}
