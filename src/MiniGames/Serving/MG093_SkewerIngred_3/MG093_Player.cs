namespace Kelu.MiniGames.MG093;

/// <summary>
/// Holds the skewer where most pieces will be in its way, and lets go in time. For fewer stars it stops after some skewers.
/// </summary>
sealed class MG093_Player : MiniGamePlayer<MG093_Main>
{
    const float DecisionSeconds = 0.1f;

    /// <summary>After so many seconds it does with a piece less in one thrust. For points all must come at once.</summary>
    const float Patience = 0.8f, PatienceForPoints = 3;

    /// <summary>So near to the middle of a piece the tip must be.</summary>
    const float Reach = 2.2f;

    /// <summary>The frames from the decision until the tip is at each lane, from the back one on.</summary>
    static readonly float[] Arrivals = [27, 21, 15, 10];

    /// <summary>By stars, the number of skewers.</summary>
    static readonly int[] Goals = [1, 2, 4, MG093_Main.c_iClearCount];

    public override string Scene => MG093_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "It must be seen when to let go.";

    protected override void Play()
    {
        Hand.WaitUntil(() => Game.CanAim);
        while (IsForPoints || Game.Done < Goals[Stars])
        {
            Thrust();
            Hand.Frames(3);
            Hand.WaitUntil(() => Game.CanAim);
        }
    }

    void Thrust()
    {
        const float Glance = 0.05f;
        int missing = MG093_Tbl.Lanes - Game.Threaded;
        float patience = IsForPoints ? PatienceForPoints : Patience;
        Hand.Press(PlaceAt(0));
        for (float waited = 0; ; waited += Glance)
        {
            var (x, count) = Best();
            Hand.MoveTo(PlaceAt(x), Glance);
            if (count >= Math.Max(missing - (int)(waited / patience), 1)) break;
        }
        Think(Slips() ? 5 * DecisionSeconds : DecisionSeconds);
        Hand.Release();
    }

    static Vector2 PlaceAt(float x) => Hand.PlaceOf(new Vector3(x, MG093_Ingred.c_fPosY_Com, 12));

    /// <summary>Where the most pieces will be when the tip gets to their lanes.</summary>
    static (float X, int Count) Best()
    {
        float[] places =
        [
            .. Game.Rolling.Select((piece, lane) => (piece, lane)).Where(it => it.piece is { IsRolling: true })
                .Select(it => it.piece!.Object.LocalPosition.X + Arrivals[it.lane] * it.piece.Velocity)
                .Where(x => MathF.Abs(x) < MG093_Ingred.c_fLimitX_Move),
        ];
        return places.SelectMany(one => places.Select(other => (one + other) / 2)).Append(0)
            .Select(x => (x, places.Count(place => MathF.Abs(place - x) < Reach))).MaxBy(it => it.Item2);
    }
}
