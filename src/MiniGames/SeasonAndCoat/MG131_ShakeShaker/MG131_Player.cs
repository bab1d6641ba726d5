namespace Kelu.MiniGames.MG131;

/// <summary>Shakes the bag briskly until it has what it wants, and for no star so wildly that it flies off.</summary>
sealed class MG131_Player : MiniGamePlayer<MG131_Main>
{
    const float StrokeSeconds = 0.15f, StrokeLength = 100, WildLength = 230;

    /// <summary>By stars, the strokes after which it stops.</summary>
    static readonly int[] Goals = [15, 35, 60, 80];

    public override string Scene => MG131_Scene.Name;

    protected override void Play()
    {
        Think(0.2f);
        var place = Hand.PlaceOf(Game.m_cmpIngred.Object);
        var way = new Vector2(Stars == 0 ? WildLength : StrokeLength, 0);
        while (Game.m_cmpIngred.m_iShakeCounter < Goals[Stars])
            Hand.Trace(share => place + way * (Maths.PingPong(2 * share, 1) - 0.5f), 2 * StrokeSeconds);
        Hand.Release();
    }
}
