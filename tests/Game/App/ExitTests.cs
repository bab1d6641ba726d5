/*
 * Strikes the back key on the title screen and follows the question whether to quit: its answers,
 * its advert, its withdrawal and what it keeps from the screen behind. The constructor runs before
 * each test, opens the title and waits until it can be used. Answer0 quits and Answer1 stays.
 */
namespace Kelu.Tests;

public class ExitTests : GameTest
{
    public ExitTests()
    {
        Launch.Open("Menu_Title");
        Hand.WaitToSee("Start");
        Hand.Wait(1);
    }

    [Theory]
    [InlineData("Answer0", true)]
    [InlineData("Answer1", false)]
    public void TheBackKeyAsksWhetherToQuit(string answer, bool quits)
    {
        Hand.Strike(Key.Back);
        Hand.Wait(0.5f);
        Hand.Tap(answer);

        Assert.Equal(quits, World.QuitRequested);
    }

    [Fact]
    public void TheQuestionLeavesRoomForAnAdvertOfThePublisher()
    {
        var platform = new SamplePublisher();
        PublisherPlatform.Current = platform;
        Hand.Strike(Key.Back);
        Hand.Wait(0.5f);
        Assert.Equal([VideoData.Native], platform.Shown.Keys);
        Hand.Tap("Answer1");
        // Closing the question must take the advert away with it.
        Assert.Empty(platform.Shown);
    }

    [Fact]
    public void ASecondPressTakesTheQuestionBack()
    {
        Hand.Strike(Key.Back);
        Assert.NotNull(Scenes.Find("ExitPanel"));
        Hand.Strike(Key.Back);

        Assert.Null(Scenes.Find("ExitPanel"));
        Assert.False(World.QuitRequested);
    }

    [Fact]
    public void AButtonThatIsHeldWhenTheQuestionAppearsIsNotPressedBehindIt()
    {
        // The finger goes down on Start before the question appears and is lifted while it is
        // open.
        Hand.Press(Hand.PlaceOf(Scenes.Find("Start")!));
        Hand.Strike(Key.Back);
        Hand.Wait(0.5f);
        Hand.Release();
        Hand.Tap("Answer1");
        // Three seconds give a wrongly pressed Start the time to change the scene.
        Hand.Wait(3);
        Assert.Equal("Menu_Title", Scenes.Current);
    }

    [Fact]
    public void AScreenThatListensToTheBackKeyAsksAloneAndGetsNoTouchMeanwhile()
    {
        var screen = new SceneObject("Screen").Add<AskingScreen>();
        Hand.Frames(2);

        Hand.Strike(Key.Back);
        Hand.Wait(0.5f);
        // The title has its own answer to the back key, so a second board would appear if both
        // reacted.
        Assert.Single(Scenes.FindAll<SystemBoard>());
        Hand.Tap("Answer0");
        Hand.Frames(2);

        // The static answers must still be readable once the dialog itself is gone.
        Assert.True(qzEndDialog.isClose() && qzEndDialog.isQuit());
        Assert.Empty(Scenes.FindAll<qzEndDialog>());
        Assert.False(screen.WasTouched);
    }

    sealed class AskingScreen : Component
    {
        public bool WasTouched;

        protected override void OnUpdate()
        {
            // The touch is remembered, so even a single frame that leaks through the question is
            // noticed.
            WasTouched |= !Input.Touches.IsEmpty;
            if (BackKey.IsFor(this)) qzEndDialog.Init(Object, qzEndDialog.Load());
        }
    }
}
