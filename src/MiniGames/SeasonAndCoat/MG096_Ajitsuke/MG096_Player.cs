namespace Kelu.MiniGames.MG096;

/// <summary>Taps the wanted bottle as often as its stars are worth, and then only the other one.</summary>
sealed class MG096_Player : MiniGamePlayer<MG096_Ajitsuke>
{
    /// <summary>By stars, the right answers.</summary>
    static readonly int[] Goals = [0, 2, 4, 5];

    public override string Scene => MG096_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.CanChoose);
            Think(0.35f);
            int wanted = Game.LeftBin == Game.m_iCorrect ? 0 : 1;
            bool isRight = Game.Done < Goals[Stars] && !Slips();
            if (Game.CanChoose) Hand.Tap(Hand.PlaceOf(Game.PlaceOf(isRight ? wanted : 1 - wanted)));
            Hand.Frames(3);
        }
    }
}
