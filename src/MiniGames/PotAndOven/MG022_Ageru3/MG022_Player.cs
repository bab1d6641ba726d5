namespace Kelu.MiniGames.MG022;

/// <summary>Clicks each piece while it is up. For fewer stars it leaves the last ones to burn.</summary>
sealed class MG022_Player : MiniGamePlayer<MG022_Ageru3>
{
    /// <summary>By the stars aimed at, the share of the pieces that it takes.</summary>
    static readonly float[] Takes = [0, 0.5f, 0.8f, 1];

    public override string Scene => MG022_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "The pieces come up here and there, and only the first one is pointed at.";

    protected override void Play()
    {
        while (Game.Done < (int)(Takes[Stars] * Game.s_GameData.Norma))
        {
            Hand.WaitUntil(() => Ripe != null);
            Think(0.1f);
            if (Ripe is { } piece) Hand.Tap(piece.Object);
        }
    }

    static MG022_Ageru3_Ingred? Ripe => Game.Pieces.FirstOrDefault(piece => piece.CheckGoodTiming());
}
