namespace Kelu.MiniGames.MG161;

/// <summary>
/// Clicks each bottle that is down, until there is seasoning enough for its stars. For one it copies the guide.
/// </summary>
sealed class MG161_Player : MiniGamePlayer<MG161_Ajituke>
{
    /// <summary>By stars, the good clicks.</summary>
    static readonly int[] Goals = [0, 18, 32, MG161_Ajituke.CLEAR_MAX];

    public override string Scene => MG161_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "The bottles land here and there, and only the first one is pointed at.";

    protected override void Play()
    {
        while (Game.s_CommandEndNum < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.TakesClicks && Game.ReadyPlace >= 0);
            int place = Game.ReadyPlace;
            Think(0.1f);
            if (Stars == 1 && Guide is { } guide) Follow(guide);
            else Hand.Tap(Hand.PlaceOf(Game.MiddleOf(place)));
        }
    }
}
