namespace Kelu.MiniGames.MG207;

/// <summary>
/// Turns each ball that has puffed up, by a circle on it. For fewer stars it waits for the arrow, traces that, and lets the last
/// balls burn.
/// </summary>
sealed class MG207_Player : MiniGamePlayer<MG207_MakeTakoyaki>
{
    const float Radius = 46, CircleSeconds = 0.35f;

    /// <summary>By the stars aimed at, the balls to turn.</summary>
    static readonly int[] Goals = [1, 4, 7, MG207_MakeTakoyaki.CLEAR_MAX];

    public override string Scene => MG207_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Goals[Stars])
        {
            Hand.Frames();
            if (Array.Find(Game.s_IngredTask, ball => Stars == 3 ? ball.IsReady : ball.IsAboutToBurn) is not { } ball) continue;
            Think(0.2f);
            if (Stars < 3)
            {
                Follow(ball.Arrow);
                continue;
            }

            var middle = Hand.PlaceOf(ball.Object.Position);
            Hand.Circle(middle, Radius, turns: -1, CircleSeconds, startAngle: 60);
            Hand.Release();
        }
    }
}
