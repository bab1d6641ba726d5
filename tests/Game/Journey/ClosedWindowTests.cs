using static Kelu.Game.eTOOL_CHG_COLOR_DEF;
using static Kelu.Game.keluChallenge_Tbl;
using static Kelu.Game.keluSaveData;

namespace Kelu.Tests;

/// <summary>
/// Whenever the window closes, the player gets all that was due, and gets it once. So does who plays on from the last write after
/// a power cut.
/// </summary>
[Trait("Speed", "Slow")]
public class ClosedWindowTests : JourneyTest
{
    string _folder = "";
    int _copies;
    DateTimeOffset _date;

    /// <summary>What was gained, and the requests that either line has come to.</summary>
    static object Standing =>
        (Belongings.Now.Gains, Quest_PatternTbl.GetSaveNowQuest(), Quest_PatternTbl_Ex.GetSaveNowQuest());

    public static TheoryData<int> Days => [.. Monkey.Seeds(usual: [0, 1, 2, 3])];

    public static TheoryData<int> Dishes => [.. Monkey.Seeds(usual: [3])];

    [Theory, MemberData(nameof(Days))]
    public void ANewDayBringsTheSame(int seed)
    {
        Prepare(seed);
        if (seed % 4 == 0) Quest_PatternTbl.SetSaveNowQuest(-1);
        else Quest_PatternTbl.RewindTo(1);
        if (seed % 4 == 1) SET_SAVE_QUEST_AFTER_PRESENT_TOOL(_HOUCHOU, GameSecret_Item.GetItem_ToolColorMax(_HOUCHOU));
        if (seed % 4 == 2) SET_SAVE_QUEST_AFTER_PRESENT_SEAL(GameSecret_Item.GetSecret_SealAfter());
        if (seed % 4 == 3) SET_SAVE_QUEST_AFTER_PRESENT_RECIPE(GameSecret.Get_Quest_RecipeOpen());
        CloseAgainAndAgain(seed, times: 12, daysLater: 1 + seed % 9, BootScene.Name, cook => cook.GoToTheBook());
    }

    [Theory, MemberData(nameof(Dishes))]
    public void ADishEarnsTheSame(int seed)
    {
        Prepare(seed);
        for (int request = 0; request < seed % 4; request++) Quest_PatternTbl.SetSaveSelectRecipeMain(request, (int)Steak);
        CloseAgainAndAgain(seed, times: 3, daysLater: 0, Menu_RecipeResult.SceneName, cook => cook.Cook(Steak, stars: 3));
    }

    [Fact]
    public void ASkillTestCountsAsSoonAsItIsOver()
    {
        const string Scene = "MG016_EggCrack";
        Launch.StartServices();
        _MenuSystem.CLR_MM_FIRSTEVENT();
        Launch.Open(Scene, new() { Mode = PlayMode.Challenge });
        GameContent.PlayerOf(Scene)!.PlayThrough(stars: 3, RunFrame);
        Hand.WaitUntil(static () => keluGameInfo.GET_MG_STATE() >= MG_STATE_DEF.REP_BEF);
        Assert.Equal(0, GET_SAVE_UDEDAMESHI_REBORN_EXP());
        WriteAtTheEnd();
        Assert.Equal(UDEDAMESHI_EXP_ONE + UDEDAMESHI_EXP_NEW_RECORD, GET_SAVE_UDEDAMESHI_REBORN_EXP());
    }

    /// <summary>Days, coins and stamps of all kinds, since a poor player and a full card get more.</summary>
    void Prepare(int seed)
    {
        var dice = new Random(seed);
        Restart(settings => settings with { Seed = seed, StartDate = settings.StartDate.AddDays(dice.Next(365)) });
        Boot().GoToTheBook();
        if (seed % 2 == 0) Master(OpenRecipes());
        SET_SAVE_PLAY_KELUCOIN(dice.Next(20));
        GET_SAVE_LOGINBONUS()!.m_iStampCnt = dice.Next(LoginBonus_Main.c_iStampMax);
    }

    /// <summary>
    /// Plays from the same save once in peace, and then closes the window, or cuts the power after a write, at any moment after a
    /// scene has opened.
    /// </summary>
    void CloseAgainAndAgain(int seed, int times, int daysLater, string scene, Action<RecipePlayer> play)
    {
        var dice = new Random(seed);
        WriteAtTheEnd();
        _date = Calendar.Moment.AddDays(daysLater);
        int frames = 0, firstFrame = 0;
        BeginWithACopy();
        var writes = new WrittenStates(_folder);
        play(new((input, seconds) =>
        {
            frames++;
            if (firstFrame == 0 && Scenes.Current == scene) firstFrame = frames;
            RunFrame(input, seconds);
            writes.Note();

            // Nobody must notice that the save was written.
            if (frames % 100 == 0) memCardChkWrite();
        }));
        var expected = Standing;

        for (; times > 0; times--)
        {
            int left = dice.Next(firstFrame, frames);
            BeginWithACopy();
            Assert.Throws<OperationCanceledException>(() => play(new((input, seconds) =>
            {
                if (--left < 0) throw new OperationCanceledException();
                RunFrame(input, seconds);
            })));
            string closedIn = Scenes.Current;
            if (times % 2 == 0) WriteAtTheEnd();
            else memCardChkWrite();
            Begin();
            new RecipePlayer(RunFrame).GoToTheBook();
            Assert.Equal((closedIn, expected), (closedIn, Standing));
        }
    }

    void BeginWithACopy()
    {
        _folder = Directory.CreateDirectory(Path.Combine(TemporaryFolder, $"{_copies++}")).FullName;
        foreach (string file in Directory.GetFiles(TemporaryFolder))
            File.Copy(file, Path.Combine(_folder, Path.GetFileName(file)));
        Begin();
    }

    void Begin()
    {
        Restart(settings => settings with { StartDate = _date, DataFolder = _folder });
        Launch.Open();
    }
}
