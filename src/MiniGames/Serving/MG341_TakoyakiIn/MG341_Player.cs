namespace Kelu.MiniGames.MG341;

/// <summary>
/// Flicks each ball as its arrow shows, and for points a little faster. For fewer stars it stops after some boats.
/// </summary>
sealed class MG341_Player : MiniGamePlayer<MG341_TakoyakiIn>
{
    const float FlickLength = 450, FlickSeconds = 0.07f, HastySeconds = 0.03f;

    /// <summary>By the stars aimed at, the boats to fill.</summary>
    static readonly int[] Goals = [0, 2, 4, MG341_TakoyakiIn.CLEAR_MAX];

    public override string Scene => MG341_Scene.Name;

    protected override void Play()
    {
        while (IsForPoints || Game.Done < Goals[Stars])
        {
            Hand.Frames();
            if (Game.s_MoveFlag != MOVE_TAKOYAKI_IN.COMMAND || Game.Offered.FirstOrDefault() is not { } ball) continue;
            Think(0.15f);
            if (IsForPoints) Flick(Hand.PlaceOf(ball.Object.Position));
            else Follow(ball.Arrow!);
            Hand.Frames(3);
        }
    }

    void Flick(Vector2 ball) =>
        Hand.Swipe(ball, ball - new Vector2(FlickLength, 0), Slips() ? HastySeconds : FlickSeconds);
}
