namespace Kelu.MiniGames.MG107;

/// <summary>Looks at each macaron and clicks its jam. For fewer stars it stops early.</summary>
sealed class MG107_Player : MiniGamePlayer<MG107_JamInsert>
{
    /// <summary>By stars, how many macarons it fills.</summary>
    static readonly int[] Goals = [1, 3, 4, MG107_JamInsert.CLEAR_MAX];

    public override string Scene => MG107_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsAwaitingTouch);
            if (!IsForPoints && Game.Done >= Goals[Stars]) return;

            Think(0.25f);
            int color = Game.GetNowAnsNo;
            Hand.Tap(Game.JarOf(Slips() ? (color + 1) % MG107_JamInsert.KIND_NUM : color));
        }
    }
}
