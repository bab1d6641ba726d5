namespace Kelu.MiniGames.MG102;

/// <summary>
/// Rubs over each area until it is clean, and follows the arrow that turns the fish. For one star it cleans one side.
/// </summary>
sealed class MG102_Player : MiniGamePlayer<MG102_Main>
{
    const float SwingsASecond = 4, Reach = 70;

    public override string Scene => MG102_Scene.Name;

    public override bool CanEarn(int stars, int variant) => stars != 2;

    protected override void Play()
    {
        if (Stars == 0) return;
        CleanSide();
        if (Stars == 1) return;
        Hand.WaitUntil(() => Game.Step == Tip.Turn && Guide != null);
        Think(0.1f);
        Follow(Guide!);
        Hand.WaitUntil(() => Game.Step == Tip.Rub);
        CleanSide();
    }

    void CleanSide()
    {
        Think(0.1f);
        foreach (var area in Game.m_cmpIngred.Areas)
        {
            var middle = Hand.PlaceOf(area.Object.PointToWorld(area.Object.Get<BoxCollider>()!.Center));
            while (!area.IsClean)
                Hand.Trace(share => middle + new Vector2(0, Reach * Maths.Sin(360 * share)), 1 / SwingsASecond);
        }

        Hand.Release();
    }
}
