namespace Kelu.Tests;

public class OrdinaryHandTests : GameTest
{
    readonly List<(float Time, Vector2 Place)> _presses = [];
    readonly List<Vector2> _lifts = [];
    float _now;
    Vector2? _down;

    public OrdinaryHandTests() => Hand = new(new OrdinaryHand(See).RunFrame);

    new Hand Hand { get; }

    [Fact]
    public void ItClicksBesideThePlaceAndNoFasterThanAPersonCan()
    {
        var place = new Vector2(300, 200);

        for (int i = 0; i < 30; i++) Hand.Tap(place);

        Assert.Equal(30, _presses.Count);
        Assert.All(_presses, press => Assert.InRange(Vector2.Distance(place, press.Place), 0.01f, 12));
        Assert.True(_presses.Max(press => Vector2.Distance(place, press.Place)) > 8);
        Assert.All(_presses.Zip(_presses.Skip(1)), pair => Assert.InRange(pair.Second.Time - pair.First.Time, 0.16f, 0.3f));
    }

    [Fact]
    public void ItTakesTimeToTravelUnlessItHadTheTimeBefore()
    {
        Hand.Tap(new Vector2(100, 100));
        Hand.Tap(new Vector2(900, 500));
        Hand.Wait(1);
        float before = _now;
        Hand.Tap(new Vector2(100, 100));

        Assert.InRange(_presses[1].Time - _presses[0].Time, 0.5f, 0.9f);
        Assert.InRange(_presses[2].Time - before, 0, 0.1f);
    }

    [Fact]
    public void ItEndsADragNearItsEnd()
    {
        Hand.Swipe(new(100, 100), new(700, 100));

        Assert.InRange(Vector2.Distance(new(700, 100), _lifts.Single()), 0.01f, 12);
    }

    void See(FrameInput input, float seconds)
    {
        Vector2? down = input.Fingers is [var finger, ..] ? finger.Position : null;
        if (_down is null && down is { } place) _presses.Add((_now, place));
        if (_down is { } last && down is null) _lifts.Add(last);
        (_down, _now) = (down, _now + seconds);
    }
}
