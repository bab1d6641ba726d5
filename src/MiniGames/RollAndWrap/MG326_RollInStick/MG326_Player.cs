namespace Kelu.MiniGames.MG326;

/// <summary>Holds and drags to the left across the mould, over and over. For fewer stars it winds fewer horns.</summary>
sealed class MG326_Player : MiniGamePlayer<MG326_Main>
{
    const float StrokeSeconds = 0.35f;

    static readonly Vector2 Way = new(-170, 0);

    public override string Scene => MG326_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Stars)
        {
            if (Game.Step == null) Hand.Frames();
            else if (Game.Done == 0 && Guide is { } arrow) Follow(arrow);
            else Stroke();
        }
    }

    void Stroke()
    {
        Think(0.05f);
        var middle = Hand.PlaceOf(Game.Object.Position + new Vector3(0, 12, 0));
        Hand.Swipe(middle - Way, middle + Way, StrokeSeconds);
    }
}
