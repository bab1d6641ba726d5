namespace Kelu.MiniGames.MG012;

/// <summary>Follows the arrows, and for fewer stars stops before the dough is done.</summary>
sealed class MG012_Player : MiniGamePlayer<MG012_Knead>
{
    /// <summary>By stars, how full it makes the meter.</summary>
    static readonly int[] Goals = [10, 45, 80, int.MaxValue];

    public override string Scene => MG012_Scene.Name;

    protected override void Play()
    {
        while (Game.m_iMeterCount < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.IsAwaitingGesture);
            Think(0.15f);
            if (Slips()) Hand.Tap(Hand.PlaceOf(Game.LOCATER_LINE));
            else Follow(Guide!);
        }
    }
}
