namespace Kelu.MiniGames.MG502;

/// <summary>Does what the arrows show. For fewer stars it stops before the last stages.</summary>
sealed class MG502_Player : MiniGamePlayer<MG502_Ika>
{
    /// <summary>By stars, the stage that is left undone.</summary>
    static readonly Tip[] Undone = [Tip.Legs, Tip.Sac, Tip.Rings];

    public override string Scene => MG502_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.m_Pos != null && Guide != null);
            if (Stars < Undone.Length && Game.Step >= Undone[Stars]) return;
            Think(0.15f);
            Follow(Guide!);
            Hand.Frames(2);
        }
    }
}
