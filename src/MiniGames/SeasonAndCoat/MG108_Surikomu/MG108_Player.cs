namespace Kelu.MiniGames.MG108;

/// <summary>
/// Swipes the bowl and rubs to and fro. For fewer stars it stops early, and for one it does what the arrows show.
/// </summary>
sealed class MG108_Player : MiniGamePlayer<MG108_Surikomu>
{
    const float Reach = 140, RubsASecond = 1.7f;

    /// <summary>By stars, how full the gauge must be.</summary>
    static readonly float[] Goals = [0, 33, 66, 100];

    public override string Scene => MG108_Scene.Name;

    protected override void Play()
    {
        while (Game.fGauge < Goals[Stars])
        {
            if (Stars == 1 && Guide is { } guide) Follow(guide);
            else if (Game.CanPour) Pour();
            else if (Game.CanRub) Rub();
            Hand.Frames(2);
        }
    }

    void Pour()
    {
        Think(0.3f);
        var bowl = Hand.PlaceOf(Game.Bowl);
        Hand.Swipe(bowl, bowl - new Vector2(100, 100));
    }

    void Rub()
    {
        Think(0.2f);
        var meat = Hand.PlaceOf(Game.Leg);
        var reach = new Vector2(Reach, 0);
        while (Game.CanRub && Game.fGauge < Goals[Stars])
            Hand.Trace(share => meat + reach * Maths.Sin(360 * share), 1 / RubsASecond);
        Hand.Release();
    }
}
