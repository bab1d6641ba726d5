namespace Kelu.Tests;

// A hand of the player comes from somewhere, and goes somewhere.
public partial class EveryGameTests
{
    /// <summary>In shares of the picture: the way of the quickest hand in a frame, and what counts as its edge.</summary>
    const float QuickestWay = 0.35f, NearEdge = 0.03f;

    List<SeenHand> _hands = [];

    void HandsMustNotComeFromNowhere()
    {
        var before = _hands;
        _hands = [.. from hand in Scenes.FindAll<PlayerHand>()
                     let skin = hand.Object.GetInTree<MeshRenderer>()
                     where skin is { Enabled: true } && Camera.Showing(skin.Object.Layer) != null
                     select new SeenHand(
                         Camera.Showing(skin.Object.Layer)!.WorldToViewport(skin.Bounds.Center).XY,
                         hand.Object.GetInParents<ReachingHand>() != null,
                         hand.Object.Path)];
        if (State != MG_STATE_DEF.RUN) return;
        MustBeNearOneOf(before, _hands, "comes from");
        MustBeNearOneOf(_hands, before, "goes");
    }

    static void MustBeNearOneOf(List<SeenHand> others, List<SeenHand> hands, string how)
    {
        foreach (var hand in hands.Where(static hand => !hand.Reaches && hand.IsWithinPicture))
            Assert.True(
                others.Exists(other => Vector2.Distance(other.Place, hand.Place) < QuickestWay),
                $"{hand.Path} {how} nowhere; let it be a {nameof(ReachingHand)}.");
    }

    readonly record struct SeenHand(Vector2 Place, bool Reaches, string Path)
    {
        public bool IsWithinPicture =>
            Vector2.Abs(Place - new Vector2(0.5f)) is var way && Math.Max(way.X, way.Y) < 0.5f - NearEdge;
    }
}
