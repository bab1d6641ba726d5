namespace Kelu.MiniGames.MG136;

/// <summary>Draws the ladle down as far as the arrow goes. For fewer stars it stops early.</summary>
sealed class MG136_Player : MiniGamePlayer<MG136_Serve>
{
    /// <summary>By stars, the number of plates.</summary>
    static readonly int[] Goals = [1, 2, 4, MG136_Serve.CLEAR_MAX];

    public override string Scene => MG136_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Goals[Stars])
        {
            Think(0.4f);
            Hand.WaitUntil(() => Guide is not null);
            Follow(Guide!);
            Hand.Frames(3);
            Hand.WaitUntil(() => Game.CanScoop);
        }
    }
}
