namespace Kelu.MiniGames.MG520;

/// <summary>Does what the arrows show, until so many shrimps are peeled.</summary>
sealed class MG520_Player : MiniGamePlayer<MG520_Ebi>
{
    public override string Scene => MG520_Scene.Name;

    protected override void Play()
    {
        while (MG_Count.getMgCntNow() < Stars)
        {
            Hand.WaitUntil(() => Game.Step != null && Guide != null);
            Think(0.1f);
            Follow(Guide!);
            Hand.Frames(2);
        }
    }
}
