using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG014;

/// <summary>
/// Knows no food and no cut: it does what the guide on the screen shows, as a newcomer would. For fewer stars it stops early.
/// </summary>
sealed class MG014_Player : MiniGamePlayer<MG014_DivideCut>
{
    const float Reaction = 0.35f, TapPause = 0.25f;

    public override string Scene => MG014_Scene.Name;

    static int StarsSoFar =>
        Game.m_iModelMax > 1 ? StarsFor(Game.Done, Game.m_iModelMax) : Game.m_scrFood.Get_Score().Stars();

    public override bool CanEarn(int stars, int variant)
    {
        var foods = Variant.All.Single(it => it.Number == variant).Foods;
        var steps = foods.Length > 1 ? foods.Length : foods[0].Preparation.Stages;
        return Enumerable.Range(0, steps + 1).Any(done => StarsFor(done, steps) == stars);
    }

    protected override void Play()
    {
        while (StarsSoFar < Stars)
        {
            if (Game.m_scrFood.IsDirection() || Guide is not { } guide)
            {
                Hand.Frames();
                continue;
            }

            Hand.Wait(Reaction);
            if (guide == null) continue;
            if (guide.pno == MG_LINE_PAT_TOUCH) Chop();
            else Follow(guide);
            Hand.Wait(TapPause);
        }
    }

    static int StarsFor(int done, int all) => _GameMainCommon.GetScore_Ratio(done / (float)all).Stars();

    /// <summary>Mincing shows its guide only for the first tap.</summary>
    void Chop()
    {
        var knife = Game.Object.GetInTree<tool_hotyo_00>()!.Get_Locater(eTOOL_HOTYO_00_LOCATER.TOUCH);
        do
        {
            Hand.Tap(Hand.PlaceOf(knife));
            Hand.Wait(TapPause);
        }
        while (Guide == null && !Game.m_scrFood.IsDirection() && !Game.m_scrFood.IsEnd());
    }
}
