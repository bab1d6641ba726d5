using static Kelu.Game.MGM_CHALLANGE_COUNT;

namespace Kelu.Tests;

public class GameMakerTests : WidgetTest
{
    [Theory]
    [InlineData(MGM_E_EFFECT.NONE, 2)]
    [InlineData(MGM_E_EFFECT.CIRCLE_STAR, 30)]
    public void AGameEndsAfterItsCelebration(MGM_E_EFFECT effect, int leastFrames)
    {
        var maker = MGMaker.Entry_Add(Page, Page);
        maker.SetStart();
        maker.CounterCount();
        Assert.Equal((MGM_PROC_CMD.SET_WAIT, 0), (maker.m_eProcCmd, maker.m_nCountNum));

        maker.SetCountMode(2);
        maker.SetEndEffect(effect);
        maker.SetStart();
        maker.CounterCount();
        Assert.False(maker.isCountMax());
        maker.CounterCount();
        Assert.True(maker.isCountMax());
        maker.SetEnd();
        Hand.Frames(leastFrames - 1);
        Assert.False(maker.isEnd());
        Hand.WaitUntil(maker.isEnd, seconds: 10);
    }

    [Theory]
    [InlineData(NORMAL, 1050, 0, 3)]
    [InlineData(GOOD, 1050, 60, 4)]
    [InlineData(BAD, 0, 0, 0)]
    [InlineData(BAD_MINUS_SCORE, -1050, 0, 0)]
    public void AnActionChangesPointsTimeAndCombo(MGM_CHALLANGE_COUNT type, int points, int time, int combo)
    {
        var maker = Challenge(MGM_CHALLENGE_MODE.NORMAL);
        MG_NumberScore.AddScore(5000);
        for (int i = 0; i < 3; i++)
            task_ChallengeCombo.AddComboNum(false);
        int expected = points > 0 ? task_ChallengeCombo.GetNowScore(points, 0) : points;
        maker.SetCallengeCountFunc_Ex(type, 1, 0.5f, 1);
        Assert.Equal((5000 + expected, time, combo),
            (keluGameInfo.GET_CHALLENGE_SCORE(), MoveClock.m_AddTime, task_ChallengeCombo.GetNowCombo()));
    }

    [Fact]
    public void AShareOfTheRewardTimeIsGivenAndShown()
    {
        var maker = Challenge(MGM_CHALLENGE_MODE.NORMAL, Widget.Load(task_PushAddTime.TemplatePath));
        maker.SetCallengeCountFunc_Ex3(1, 0, 1, 0.5f, nAddScore: -1, nCombo: 0, nHeal: 1);
        Assert.Equal((30, -1000), (MoveClock.m_AddTime, maker.LastScore));
        Assert.Equal("0.3", Page.GetInTree<task_PushAddTime>()!.Object.GetInTree<qzFontText>()!.GetText());
    }

    [Fact]
    public void RatingsAreForTheGameHouse()
    {
        var maker = Challenge(MGM_CHALLENGE_MODE.HOUSE);
        maker.SetCallengeCountFunc_House(GAME_HOUSE_GOOD_DISP_KIND.EXCELLENT, new(Screen.Width / 2, 0, 0), 1.5f);
        maker.SetCallengeCountFunc_House(GAME_HOUSE_GOOD_DISP_KIND.NONE, default);
        Hand.Frames(2);
        var rating = Assert.Single(maker.Object.GetAllInTree<task_GameHouseGoodDisp>());
        var word = rating.Object.GetInTree<TextRenderer>()!;
        Assert.Equal("Excellent!", word.Text);
        Assert.Equal(Screen.Width / 2, word.Bounds.Max.X, 1f);
        Assert.NotNull(rating.Object.GetInTree<task_ModelEffect_Yureru>());
        Hand.WaitUntil(() => rating == null, seconds: 1);
    }

    [Theory]
    [InlineData(3, 0, 10)]
    [InlineData(3, 2, -10)]
    [InlineData(2, 0, 5)]
    [InlineData(2, 3, -5)]
    [InlineData(1, 4, 0)]
    public void AGridIsCentred(int count, int index, float x) =>
        Assert.Equal(new Vector3(x, 0, 7), MGMaker.GetPositionArray(new(0, 0, 7), count, 0, 1, new(10), index));

    [Fact]
    public void ATouchFindsItsPointOnAPlaneAndBack()
    {
        SceneCameras.BuildMain(Vector3.Zero, new Vector3(-50, 30, 0), 100);
        var point = new Vector3(3, 8, -5);
        var pixel = SceneCameras.Main!.WorldToScreen(point);
        for (var way = MGM_TOUCH_W_WAY.X; way <= MGM_TOUCH_W_WAY.Z; way++)
            Assert.Equal(0, Vector3.Distance(point, MGMaker.GetTouchWorldPos(way, point[(int)way], pixel)), 0.05f);
        Assert.Equal(Vector3.Zero, MGMaker.GetTouchWorldPos(MGM_TOUCH_W_WAY.Y, 8));

        var flat = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM)!.WorldToScreen(MGMaker.GetScreenPos(point));
        Assert.Equal(0, Vector2.Distance(pixel.XY, flat.XY), 1f);
    }

    MGMaker Challenge(MGM_CHALLENGE_MODE mode, SceneObject? addedTime = null)
    {
        keluGameInfo.SET_MENU_MODE(MENU_MODE_DEF.CHALLENGE);
        keluGameInfo.setGameInfo(GAME_NO_DEF._012, 0);
        task_ChallengeCombo.SetInit(Page);
        var maker = MGMaker.Entry_Add(Page, Page, addedTime);
        maker.SetChallengeMode(mode, 3600);
        maker.SetCllInit(1000, 100, 60);
        maker.Load();
        return maker;
    }
}
