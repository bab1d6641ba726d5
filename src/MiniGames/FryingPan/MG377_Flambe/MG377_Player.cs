namespace Kelu.MiniGames.MG377;

/// <summary>Turns each piece as soon as the tongs grip it. For fewer stars it lets the last ones burn.</summary>
sealed class MG377_Player : MiniGamePlayer<MG377_Flambe>
{
    /// <summary>By the stars aimed at, the pieces to turn.</summary>
    static readonly int[] Pieces = [0, 3, 4, 5];

    public override string Scene => MG377_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Pieces[Stars])
        {
            if (Game.Step == Tip.Turn && Game.Current.IsGripped && Guide is { } arrow) Follow(arrow);
            Hand.Frames();
        }
    }
}
