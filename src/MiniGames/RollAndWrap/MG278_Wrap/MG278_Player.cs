namespace Kelu.MiniGames.MG278;

/// <summary>Circles around the paper, one way and then the other. For fewer stars it wraps fewer bites.</summary>
sealed class MG278_Player : MiniGamePlayer<MG278_Wrap>
{
    const float Radius = 70, SecondsATurn = 0.5f;

    public override string Scene => MG278_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Stars)
        {
            if (Game.Step == null) Hand.Frames();
            else if (Game.Done == 0 && Guide is { } arrow) Follow(arrow);
            else Circle();
        }
    }

    void Circle()
    {
        Think(0.1f);
        var place = Hand.PlaceOf(Game.m_compIngredData.Object.PointToWorld(new(0, 4, 0)));
        float way = Game.Advice == Tip.Right ? -1 : 1;
        Hand.Circle(place, Radius, 2.5f * way, 2.5f * SecondsATurn);
        Hand.Release();
    }
}
