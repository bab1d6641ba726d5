namespace Kelu.Tests;

public class ExitTests : GameTest
{
    public ExitTests()
    {
        Launch.StartServices();
        Hand.Frames();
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
    public void NobodyIsAskedOnTheWayToTheNextScreen()
    {
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
        Hand.Frames(3);
        Hand.Strike(Key.Back);
        Assert.Null(Scenes.Find("ExitPanel"));
    }

    [Fact]
    public void AScreenThatListensToTheBackKeyAsksAloneAndGetsNoTouchMeanwhile()
    {
        var screen = new SceneObject("Screen").Add<AskingScreen>();
        Hand.Frames(2);

        Hand.Strike(Key.Back);
        Hand.Wait(0.5f);
        Assert.Single(Scenes.FindAll<SystemBoard>());
        Hand.Tap("Answer0");
        Hand.Frames(2);

        Assert.True(qzEndDialog.isClose() && qzEndDialog.isQuit());
        Assert.Empty(Scenes.FindAll<qzEndDialog>());
        Assert.False(screen.WasTouched);
    }

    [Fact]
    public void APressWhileABoardSpringsInIsHeardOnceItIsReady()
    {
        var screen = new SceneObject("Screen").Add<ListeningScreen>();
        Hand.Frames(2);
        screen.IsBusy = true;
        Hand.Frames(3);
        Hand.Strike(Key.Back);
        Hand.Wait(0.5f);
        Assert.Equal(0, screen.Answers);

        screen.IsBusy = false;
        Hand.Wait(2);
        Assert.Equal(1, screen.Answers);
        Assert.Null(Scenes.Find("ExitPanel"));
    }

    [Fact]
    public void TheBackKeyDoesNotAskToQuitWhileAWindowIsBusy()
    {
        new SceneObject("Window").Add<Menu_Window>();
        Hand.Wait(4);

        Hand.Strike(Key.Back);
        Hand.Wait(0.5f);

        Assert.Null(Scenes.Find("ExitPanel"));
    }

    sealed class ListeningScreen : Component
    {
        public bool IsBusy;
        public int Answers;

        protected override void OnUpdate()
        {
            if (!IsBusy && qzInput.IsTpData_ESCKey()) Answers++;
        }
    }

    sealed class AskingScreen : Component
    {
        public bool WasTouched;

        protected override void OnUpdate()
        {
            WasTouched |= !Input.Touches.IsEmpty;
            if (qzInput.IsTpData_ESCKey()) qzEndDialog.Init(Object, qzEndDialog.Load());
        }
    }
}
