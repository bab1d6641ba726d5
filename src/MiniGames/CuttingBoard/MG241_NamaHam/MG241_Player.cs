namespace Kelu.MiniGames.MG241;

/// <summary>Leads the knife along the ham, for as many slices as it is to get stars.</summary>
sealed class MG241_Player : MiniGamePlayer<MG241_NamaHam>
{
    const float CutSeconds = 1.1f;

    /// <summary>By stars, the slices.</summary>
    static readonly int[] Goals = [1, 2, 4, MG241_NamaHam.CLEAR_MAX];

    public override string Scene => MG241_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsAwaitingCut);
            if (Game.Done == Goals[Stars]) return;
            Think(0.2f);
            Hand.Press(Hand.PlaceOf(Game.s_ItemObj.Position));
            Hand.MoveTo(Hand.PlaceOf(Game.EndOfCut) + new Vector2(-30, 0), CutSeconds);
            Hand.Wait(0.1f);
            Hand.Release();
        }
    }
}
