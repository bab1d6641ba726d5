/*
 * Checks when the recipe menu asks a successful cook for a store review. The shared setup restarts
 * the game with a browser that only records addresses, prepares the version data and save, then
 * opens the menu. The tests answer the question, or show that it stays away when no store link is
 * set.
 */
namespace Kelu.Tests;

public sealed class StoreReviewTests : BookTest
{
    readonly List<string> _opened = [];

    /// <summary>Comes back to the recipe menu from a tenth recipe that was cooked perfectly.</summary>
    void ComeBackProudly(bool hasStore)
    {
        // The restart comes first because the services and the link must belong to the game that
        // has the recording browser.
        Restart(settings => settings with { DataFolder = TemporaryFolder, Browser = page => _opened.Add(page.AbsoluteUri) });
        Launch.StartServices();
        if (hasStore) Servers.Current.Set("links", "https://example.org/");
        var version = new keluJSON.KELU_JSON_DATA();
        // The shipped version data has an empty display list, so the text is patched to name a
        // language before it is parsed.
        version.m_clsFileDataJSON_Array[0] = new()
        {
            m_clsJSONObject = JsonTree.Parse(AssetFiles.ReadText("jx00/keluVersion.json")!
                .Replace("\"StoreReviewDispEx_Google\": []", "\"StoreReviewDispEx_Google\": [\"#LANGUAGE<_us>\"]")),
        };
        keluJSON.SetJSON_Version(version);
        Cook(Steak, 100);
        for (int recipe = 0; recipe < 10; recipe++) keluSaveData.ADD_SAVE_JSON_STOREREVIER();
        _MenuSystem.SET_MM_CLEAR_RECIPEGAME();
        _MenuSystem.SET_NEW_PLAY_RECIPE_RESULT(RECIPE_RANK_DEF.PERFECT);
        Launch.Open(Menu_Combi.SceneName);
    }

    [Theory]
    [InlineData("OK", 1)]
    [InlineData("NG", 0)]
    public void AProudCookIsAskedOnceForAReview(string answer, int pages)
    {
        ComeBackProudly(hasStore: true);
        Hand.WaitUntil(static () => Scenes.Find<PopUp_ItemStore_Review>() != null);
        Hand.Wait(1);
        Assert.True(keluSaveData.IS_SAVE_JSON_STOREREVIER());
        Hand.Tap(answer);
        Hand.WaitUntil(static () => Scenes.Find<task_PopUpMain_StoreReview>() == null, seconds: 2);
        Assert.Equal(pages, _opened.Count(page => page == "https://example.org/store/jx00"));
        PassNotices();

        // Either answer must survive a restart: one more counted recipe leaves the counter at its
        // end value and does not make the question due again.
        Restart();
        Launch.StartServices();
        keluSaveData.ADD_SAVE_JSON_STOREREVIER();
        Assert.False(keluSaveData.IS_SAVE_JSON_STOREREVIER());
        Assert.Equal(keluSaveData.SAVE_JSON_STOREVIEWER_CNT_END, keluSaveData.getKeluSAVEdata()!.m_strJson.m_ucStoreReview);
    }

    [Fact]
    public void WithoutAStoreNobodyIsAsked()
    {
        ComeBackProudly(hasStore: false);
        PassNotices();
        // Nobody was asked, so the request is still due.
        Assert.True(keluSaveData.IS_SAVE_JSON_STOREREVIER());
    }
}
