/*
 * Checks the pages shown inside the game: packaged ones must open and scroll without a network,
 * their text must follow the language and the services in use, and news that fail to load must be
 * reported yet count as seen. Two tests go through the scene with simulated input, while the
 * policy and language tests read the packaged text directly through PackagedPage. Scrolled takes
 * the local Y of Cards, which is 0 at the top of a page and grows as the reader moves down.
 */
namespace Kelu.Tests;

public sealed class WebPageTests : FrontMenuTest
{
    static float Scrolled => Scenes.Find("Cards")!.LocalPosition.Y;

    [Theory]
    [InlineData("Manual", true)]
    [InlineData("Privacy", false)]
    [InlineData("Terms", true)]
    public void TheOptionsOpenAPageWithoutANetworkAndTheBackKeyReturns(string button, bool isLong)
    {
        Launch.Open("Menu_OptMenu");
        WaitFor("Menu_OptMenu");
        Press(button);
        WaitFor(MENU_WebDisp.SceneName);
        Hand.Wait(0.5f);
        Assert.NotEqual(0, Scenes.Find("Cards")!.Children.Length);
        Assert.Null(Scenes.Find<task_ServerError>());

        Assert.Equal(0, Scrolled);
        if (isLong) ScrollDownAndUp();

        Hand.Strike(Key.Back);
        WaitFor("Menu_OptMenu");
    }

    [Fact]
    public void ThePrivacyPolicySpeaksOfAServiceOnlyWhereItIs()
    {
        qzLanguage.SetSysLanguage(LANGUAGE_CODE.ENGLISH);
        Assert.Equal(["shield", "package"], Cards());
        // Kept from before a social network or ranking server is set: this text must contain the
        // phrase about ads, and the last one must not.
        string alone = Policy();
        SocialNetwork.Current = new SampleFriends();
        Assert.Equal(["shield", "package", "newspaper"], Cards());
        Servers.Current.Set("ranking", "http://localhost/");
        // The order is that of the page, not that in which services were added:
        // globe_with_meridians comes before the newspaper that was there already.
        Assert.Equal(["shield", "package", "globe_with_meridians", "newspaper", "laptop"], Cards());
        Assert.Contains("without ads", alone);
        Assert.DoesNotContain("without ads", Policy());

        // A heading that begins "# shield," yields "shield", the text from index 2 up to the first
        // comma. A heading without a comma would throw, as IndexOf gives -1.
        static string[] Cards() => [.. Policy().Split('\n').Where(static line => line.StartsWith("# ", StringComparison.Ordinal))
            .Select(static line => line[2..line.IndexOf(',')])];

        // The page is read and filtered anew on each call, so a service set between two calls
        // shows in the second.
        static string Policy() => string.Join('\n', PageLines.ThatHold(
            TextFile.ReadList(PackagedPage.Find(qzWebUrlTable.getWebURL(WEBDISP_PAGE._POLICY))!)));
    }

    [Theory]
    [InlineData(WEBDISP_PAGE._MANUAL)]
    [InlineData(WEBDISP_PAGE._POLICY)]
    [InlineData(WEBDISP_PAGE._RIYOU)]
    public void APageSpeaksThePlayersLanguage(WEBDISP_PAGE page)
    {
        Launch.StartServices();
        var pages = new List<string?>();
        foreach (var language in (LANGUAGE_CODE[])[LANGUAGE_CODE.ENGLISH, LANGUAGE_CODE.GERMAN, LANGUAGE_CODE.JAPANESE])
        {
            qzLanguage.SetSysLanguage(language);
            pages.Add(Page());
        }

        // Japanese is still the language set by the loop, so the switch to kanji must yield a
        // fourth page that differs from the other three.
        qzLanguage.SetSysLanguage_Kanji(true);
        pages.Add(Page());
        // Distinct alone would let a single missing page pass as one more value.
        Assert.DoesNotContain(null, pages);
        Assert.Distinct(pages);

        string? Page() => PackagedPage.Find(qzWebUrlTable.getWebURL(page));
    }

    [Fact]
    public void NewsThatCannotBeReachedSaySoAndCountAsSeen()
    {
        Launch.Open(MENU_WebDisp.SceneName);
        // This is the version on offer; after the error is dismissed and the page left, the same 7
        // must stand in the save, so the news are not offered as unseen again.
        _MenuSystem.SET_MM_VERSION_JSON(7);
        _MenuSystem.SetMenuChoiceMode(MENUCHOICE_MODE.MAIN, MENUCHOICE_MODE.INFORMATION);
        Hand.WaitUntil(static () => Scenes.Find<task_ServerError>() != null);
        Hand.TapUntil("Answer0", static () => Scenes.Find<task_ServerError>() == null);
        Press("Return");
        WaitFor("Menu_TopMenu2");
        Assert.Equal(7, keluSaveData.GET_SAVE_VERSION_JSON());
    }

    void ScrollDownAndUp()
    {
        Press("Down");
        Hand.Wait(1);
        float below = Scrolled;
        Assert.True(below > 100);
        // Moving the finger from 0.4 to 0.5 of the height must scroll further than the Down button
        // did.
        Hand.Swipe(Screen.Area.At(new(0.4f, 0.4f)), Screen.Area.At(new(0.4f, 0.5f)), seconds: 0.5f);
        Assert.True(Scrolled > below);
        // The wheel has to end at exactly 0, so the page stops at its top instead of running past
        // it.
        Hand.TurnWheel(100);
        Hand.Wait(1);
        Assert.Equal(0, Scrolled);
    }
}
