namespace Kelu.MiniGames.MG622;

/// <summary>Keeps the pointer on the hand and clicks when a banana is in it. Who slips clicks too early.</summary>
sealed class MG622_Player : MiniGamePlayer<MG622_Banana>
{
    /// <summary>Half of what a banana falls in a frame or two.</summary>
    const float Sharp = 0.25f, Hasty = 3;

    public override string Scene => MG622_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            float height = Slips() ? Hasty : Sharp;
            Hand.WaitUntil(() => Game.Height <= height);
            Hand.Tap(Hand.PlaceOf(Game.Hand.Position));
            Hand.WaitUntil(() => Game.Height is null or > Hasty);
        }
    }
}
