namespace Kelu.MiniGames.MG306;

/// <summary>
/// Traces the dashed line when it has come down to the scissors. For fewer stars it stops early, and for one it hits a sausage
/// first.
/// </summary>
sealed class MG306_Player : MiniGamePlayer<MG306_Main>
{
    const float HalfWay = 110, BesideScissors = 39;

    /// <summary>By stars, the cuts.</summary>
    static readonly int[] Goals = [2, 5, 8, MG306_Main.c_iClearCntMax];

    public override string Scene => MG306_Scene.Name;

    protected override void Play()
    {
        if (Stars == 1) Miss();
        while (MG_Count.getMgCntNow() < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.CanCut && Game.CutPoint.Position.Y < BesideScissors);
            if (!Game.CanCut) continue;

            var link = Hand.PlaceOf(Game.CutPoint.Position);
            var way = new Vector2(HalfWay, 0);
            Hand.Swipe(link - way, link + way, 0.2f);
        }
    }

    void Miss()
    {
        Hand.WaitUntil(() => Game.CanCut);
        var sausage = Hand.PlaceOf(Game.CutPoint.Position - new Vector3(0, MG306_Ingred.c_fLen_Cut / 2, 0));
        Hand.Swipe(sausage - new Vector2(HalfWay, 0), sausage);
    }
}
