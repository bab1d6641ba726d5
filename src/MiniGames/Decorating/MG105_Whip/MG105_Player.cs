namespace Kelu.MiniGames.MG105;

/// <summary>
/// Holds the tool until there is enough on each pastry. For fewer stars it stops early, and copies the hand of the guide.
/// </summary>
sealed class MG105_Player : MiniGamePlayer<MG105_Whip>
{
    const float Enough = MG105_Whip.OK_COMMAND_CNT + 12;

    /// <summary>By stars, the share of the pastries that it fills.</summary>
    static readonly float[] Goals = [0, 0.34f, 0.67f, 1];

    public override string Scene => MG105_Scene.Name;

    protected override void Play()
    {
        int goal = (int)MathF.Ceiling(Goals[Stars] * Game.CLEAR_MAX);
        while (Game.Done < goal)
        {
            Hand.WaitUntil(() => Game.IsWaitingForTouch);
            Hand.Wait(0.3f);
            if (Stars < 3)
            {
                Follow(Guide!);
                continue;
            }

            Hand.Press(Hand.PlaceOf(Game.TouchPlace));
            Hand.WaitUntil(() => Game.s_CommandCnt >= Enough || Game.IsWaitingForTouch, seconds: 3);
            Hand.Release();
        }
    }
}
