namespace Kelu.MiniGames.MG389;

/// <summary>Drags the tools along the arrows. For fewer stars it stops early.</summary>
sealed class MG389_Player : MiniGamePlayer<MG389_Main>
{
    /// <summary>By stars, how many strokes it makes.</summary>
    static readonly int[] Goals = [3, 6, 9, MG389_Main.c_iPaintNumMax];

    public override string Scene => MG389_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsAwaitingStroke);
            if (Game.Done >= Goals[Stars]) return;

            Think(0.1f);
            if (Guide is { } arrow) Follow(arrow);
            else Hand.Frames();
        }
    }
}
