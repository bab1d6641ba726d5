namespace Kelu.MiniGames.MG510;

/// <summary>Holds the knife on one joint after the other, until so many legs are off.</summary>
sealed class MG510_Player : MiniGamePlayer<MG510_Crab>
{
    /// <summary>By stars.</summary>
    static readonly int[] Legs = [3, 6, 9, MG510_Crab.GOAL_SCORE_MAX];

    public override string Scene => MG510_Scene.Name;

    protected override void Play()
    {
        while (MG_Count.getMgCntNow() < Legs[Stars])
        {
            Hand.WaitUntil(() => Game.m_Pos != null);
            Think(0.1f);
            Hand.Press(Hand.PlaceOf(Game.m_Pos!));
            Hand.WaitUntil(() => Game.m_Pos == null);
            Hand.Release();
        }
    }
}
