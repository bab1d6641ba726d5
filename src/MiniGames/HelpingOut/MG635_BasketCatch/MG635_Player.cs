namespace Kelu.MiniGames.MG635;

/// <summary>
/// Holds the basket under the next apple, and lets burrs meet its rim. Who slips goes for the middle of a burr.
/// </summary>
sealed class MG635_Player : MiniGamePlayer<MG635_BasketCatch>
{
    const float SecondsToLook = 0.08f, SlideSeconds = 0.08f, Aside = 3;

    public override string Scene => MG635_Scene.Name;

    /// <summary>Some apples fall where the basket is.</summary>
    public override bool EarnsByWatching => true;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Next() != null);
            var item = Next()!;
            Think(SecondsToLook);
            Hand.Press(Hand.PlaceOf(Game.Basket.Object));
            bool slips = Slips();
            while (item != null && item.IsComing) SlideTo(Goal(item, slips));
            Hand.Release();
        }
    }

    static MG635_BasketCatch_Fall? Next() => Game.Items.Where(static item => item.IsComing).MinBy(static item => item.Place.Y);

    static float Goal(MG635_BasketCatch_Fall item, bool isCareless)
    {
        float x = item.Place.X;
        if (item.isEnemy != isCareless) return x > 0 ? x - Aside : x + Aside;
        return x;
    }

    void SlideTo(float x) => Hand.MoveTo(Hand.PlaceOf(new Vector3(x, Basket.Y, 0)), SlideSeconds);
}
