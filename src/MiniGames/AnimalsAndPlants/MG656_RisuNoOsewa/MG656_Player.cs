namespace Kelu.MiniGames.MG656;

/// <summary>Feeds the squirrel that would leave first. Who slips drops an acorn between the trees.</summary>
sealed class MG656_Player : MiniGamePlayer<MG656_RisuNoOsewa>
{
    const float SecondsToLook = 0.17f;

    static readonly Vector3 BetweenTrees = new(130, 0, 0);

    public override string Scene => MG656_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.Hungry.Any());
            Think(SecondsToLook);
            if (Game.Hungry.MinBy(static squirrel => squirrel.FramesLeft) is not { } squirrel) continue;
            var place = Slips() ? BetweenTrees : squirrel.Place;
            Hand.Tap(Hand.PlaceOf(place, squirrel.Object.Layer));
        }
    }
}
