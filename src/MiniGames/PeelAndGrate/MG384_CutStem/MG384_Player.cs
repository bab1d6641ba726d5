namespace Kelu.MiniGames.MG384;

/// <summary>
/// Chooses a tomato, waits until its stem comes round, and clicks. For fewer stars it stops after so many.
/// </summary>
sealed class MG384_Player : MiniGamePlayer<MG384_CutStem>
{
    /// <summary>With so many degrees to go, there is still time for a click.</summary>
    const float InTime = 45;

    static readonly int[] Goals = [0, 7, 14, MG384_CutStem.CLEAR_MAX];

    public override string Scene => MG384_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "It must be seen which stems face the player, and only the first one is pointed at.";

    protected override void Play()
    {
        while (IsForPoints || Game.Done < Goals[Stars])
        {
            Think(0.2f);
            if (!Hand.TryWaitUntil(() => Next() is not null, 1) || Next() is not { } tomato) continue;
            Hand.Tap(Hand.PlaceOf(tomato.Object));
        }
    }

    MG384_CutStem_Ingred? Next() =>
        Slips() ? Game.Rolling.FirstOrDefault() : Game.Rolling.FirstOrDefault(tomato => tomato.DegreesLeft > InTime);
}
