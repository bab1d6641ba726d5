using Kelu.MiniGames.MG377;

namespace Kelu.Tests;

public class MG377_Tests : MiniGameTest
{
    static MG377_Flambe Game => Scenes.Find<MG377_Flambe>()!;

    [Fact]
    public void ASwipeWithOpenTongsIsNoMissButKeepsThemFromGripping()
    {
        Launch.Open(MG377_Scene.Name);
        WaitForPlay();
        SwipeWhen(() => Game.Current.CheckNowCommand() && !Game.Current.IsGripped);
        Hand.WaitUntil(() => Game.Advice == Tip.Fumble);
        Assert.False(Game.Current.CheckCommandNG());

        SwipeWhen(() => Game.Current.IsGripped);
        Hand.WaitUntil(() => Game.Done == 1);
    }

    [Fact]
    public void AFingerThatWaitsOnTheTongsMaySwipeOnceTheyClose()
    {
        Launch.Open(MG377_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.Current.CheckNowCommand());
        var place = Hand.PlaceOf(Game.Current.GetCommandLocator());
        Hand.Press(place);
        Hand.WaitUntil(() => Game.Current.IsGripped);
        Hand.Wait(0.5f);
        Hand.MoveTo(place + new Vector2(0, 150), 0.3f);
        Hand.Release();
        Hand.WaitUntil(() => Game.Done == 1);
    }

    [Fact]
    public void WhoReactsToTheGripIsInTime()
    {
        Launch.Open(MG377_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.Current.IsGripped);
        Hand.Wait(0.45f);
        SwipeWhen(() => true);
        Hand.WaitUntil(() => Game.Done == 1);
    }

    [Fact]
    public void ThatTheLastPieceBurntIsNotSaidAboutTheWine()
    {
        Launch.Open(MG377_Scene.Name);
        WaitForPlay();
        for (int turned = 1; turned < 5; turned++)
        {
            SwipeWhen(() => Game.Current is { IsAwaitingSwipe: true, IsGripped: true });
            Hand.WaitUntil(() => Game.Done == turned);
        }
        Hand.WaitUntil(() => Game.Advice == Tip.Burnt, 20);

        Hand.WaitUntil(() => Game.Advice == null, 3);
    }

    void SwipeWhen(Func<bool> isMoment)
    {
        Hand.WaitUntil(isMoment);
        var place = Hand.PlaceOf(Game.Current.GetCommandLocator());
        Hand.Swipe(place, place + new Vector2(0, 150), 0.1f);
    }
}
