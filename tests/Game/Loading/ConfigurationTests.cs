/*
 * Checks how the static configuration class turns JSON records into answers about versions,
 * adverts, sales and information pages. Many tests pass a few members to Apply, which merges them
 * into the packaged version file and installs the settings and the page list; others hand a whole
 * record from Holding to one setter. The queries then read static state, so the order matters:
 * player defaults, then the record, then the pages, then the questions. Tests that depend on
 * language or country call MoveToJapan before Apply, because it restarts the game and the page
 * list is built from the values in force at that moment.
 */
using System.Text.Json.Nodes;
using static Kelu.Game.keluJSON;

namespace Kelu.Tests;

public sealed class ConfigurationTests : ServerTest
{
    /// <summary>
    /// xUnit creates a new instance for each test case, so the player defaults are set again before
    /// each one and counts saved by one case don't reach the next.
    /// </summary>
    public ConfigurationTests() => NewPlayer();

    static void NewPlayer() => keluGameInfo.setKeluDefData();

    /// <summary>
    /// Builds the record by hand, with the parsed tree in slot 0, so that a setter can be tested
    /// without a load.
    /// </summary>
    static KELU_JSON_DATA Holding(string json)
    {
        var record = new KELU_JSON_DATA();
        record.m_clsFileDataJSON_Array[0] = new() { m_clsJSONObject = JsonTree.Parse(json) };
        return record;
    }

    /// <summary>Applies the packaged version file with some members replaced.</summary>
    static KELU_JSON_DATA Apply(string members)
    {
        var file = JsonNode.Parse(AssetFiles.ReadText("jx00/keluVersion.json")!)!;
        // Single quotes become double ones and braces go round the whole, so 'a': [1] is read as
        // {"a": [1]}; a value therefore can't contain an apostrophe. A member is replaced whole,
        // not merged with the packaged one. The clone is needed because a JsonNode that already
        // has a parent can't be assigned to another.
        foreach (var (key, value) in JsonNode.Parse($"{{{members.Replace('\'', '"')}}}")!.AsObject())
            file[key] = value?.DeepClone();
        var record = Holding(file.ToJsonString());
        SetJSON_Version(record);
        // The page list is a second step after the settings. Without it the page queries, which
        // take an index and no record, would not see the new entries.
        _MenuSystem.SET_MM_INFO_JSON(GetInfoAll(record));
        return record;
    }

    static string[] Pictures() => [.. Enumerable.Range(0, GetInfo_PageMax()).Select(GetInfo_Texture)];

    [Fact]
    public void ThePackagedFilesApplyWithoutAWarning()
    {
        var (version, store) = (LoadJSON_Version(), LoadJSON());
        // Both loads were started before this wait, so it covers the store file as well as the
        // version file.
        Hand.WaitUntil(qzFileIO_Server.IsFileIOServer_End);
        Assert.Equal(QZ_FILEIO_SERVER_STATE.SUCCESS, IsLoadEnd(version));

        SetJSON_Version(version);
        Assert.Equal(KELU_JSON_STATE.SUCCESS, SetJSON_ADSInfo(version));
        Assert.Equal(KELU_JSON_STATE.SUCCESS, SetJSON_Store(store));
        Assert.True(IsLatestVersion());
        // Adverts are on when no file is applied, so an answer of off shows that the packaged
        // value was read.
        Assert.False(GetADS_Disp() || IsItemStoreSale());
    }

    /// <summary>
    /// The cases are no record at all, empty text, JSON that breaks off, and known members holding
    /// the wrong types.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("[1, 2")]
    [InlineData("""{ "ADS_Disp": ["OFF", "OFF"], "LatestVersion": 7, "Info_Android": [3, "\ud800"], "FBRental": [] }""")]
    public void WithoutUsableEntriesEveryQueryHasItsDefault(string? file)
    {
        Tolerate("JSONError");
        if (file is not null) SetJSON_Version(Holding(file));

        // Applying a record counts as initialised even if its text could not be parsed.
        Assert.Equal(file is not null, IsJSON_Init());
        Assert.True(GetADS_Disp() && IsFBShareOnegaiNoDisp());
        Assert.False(IsADS_Disp_Ticket() || IsSkipJson_Store()
            || IsLatestVersion() || IsStoreReviewDisp() || IsDispShareButton());
        // The one default that differs: OFF before a record is applied, NONE once one without a
        // usable entry has been.
        Assert.Equal(file is null ? FB_RENTAL_LIMIT_MODE.OFF : FB_RENTAL_LIMIT_MODE.NONE, GetFBRental_LimitMode());
    }

    [Fact]
    public void ALoadThatCannotStartIsAnError()
    {
        // Without a prefab no loader can be created, and the error shows at once, with no frame
        // run.
        qzFileIO_Server.SetFileIOServer_Prefab(null);
        Assert.Equal(QZ_FILEIO_SERVER_STATE.ERROR, IsLoadEnd(LoadJSON_Version()));
    }

    [Fact]
    public void ReadsThisPlatformsValues()
    {
        // 12.9 is cut to 12, the store address and the skip switch come from the third entry, and
        // the limit 3 is taken from the Google branch, not the 9 under iOS. The empty LimitMaxNo
        // gives 0.
        var record = Apply("""
            'version_Android': [12.9], 'Store_JX10': ['a', 'b', 'c'], 'SkipJson_Store': ['', '', 'ON'], 'GAIPar_Google': [40],
            'FBRental': { 'iOS': { 'LimitNo': [9] }, 'Google': { 'LimitMode': ['ONLY'], 'LimitNo': [3], 'LimitMaxNo': [] } },
            'MOVIE_INFO': { 'Google': { 'ZorvelliIcon': ['ON'] } }
            """);
        Assert.Equal((12, "c", 40), (GetVersion(record), GetStore_JX10(record), GetGaiParNum()));
        Assert.Equal((FB_RENTAL_LIMIT_MODE.ONLY, 3, 0),
            (GetFBRental_LimitMode(), GetFBRental_LimitNo(), GetFBRental_LimitMaxNo()));
        Assert.True(IsSkipJson_Store() && IsMovie_ZorvelliBtn_DispON());
    }

    [Fact]
    public void AdvertSettingsFillTheirGapsWithDefaults()
    {
        SetJSON_ADSInfo(Holding("""
            { "ADS_Info": { "Google": { "Frequency": [0.5, 2], "OneDayItemStore": [4],
              "Priority": { "Adult": [7, 8] }, "Priority_Chirashi": { "Child011202": [5] } } } }
            """));
        // The coin count is missing from the JSON and falls back to 5, while the item store count
        // of 4 is read.
        Assert.Equal((false, true, 5, 4),
            (GetADS_Frequency(0), GetADS_Frequency(1), GetADS_OneDayCoin(), GetADS_OneDayItemStore()));

        // The age picks the priority list. At 12 the general list has no child entry, so the
        // default 1 applies, while the other list finds its 5. At 13 the adult list [7, 8] is
        // used: AD_COLONY gets 8, and ENGIX_ADS, which would need a third entry, gets -1 and a log
        // line.
        _MenuSystem.SET_MM_AGE(12);
        Assert.Equal((1, 5), (GetADS_Priority(eAdNet.AD_COLONY), GetADS_Priority_Chirashi(eAdNetPIC.AMAZON)));
        _MenuSystem.SET_MM_AGE(13);
        Assert.Equal((8, -1), (GetADS_Priority(eAdNet.AD_COLONY), GetADS_Priority(eAdNet.ENGIX_ADS)));
        AssertLogged("no entry 2");
    }

    /// <summary>
    /// A language and a country in one entry must both match, so &lt;_jp&gt; together with
    /// &lt;US&gt; is refused. A code without its closing bracket counts as no match.
    /// </summary>
    [Theory]
    [InlineData("#COUNTRY<ALL>", true)]
    [InlineData("#COUNTRY<JP>", true)]
    [InlineData("#COUNTRY<US>", false)]
    [InlineData("#LANGUAGE<_jp>", true)]
    [InlineData("#LANGUAGE<_jp> #COUNTRY<US>", false)]
    [InlineData("#LANGUAGE<_jp", false)]
    [InlineData("no codes", false)]
    public void TheShareRequestIsLeftOutByLanguageAndCountry(string entry, bool leftOut)
    {
        MoveToJapan();
        Apply($"'FBShareOnegai_NoDisp_Google': ['{entry}']");
        Assert.Equal(leftOut, IsFBShareOnegaiNoDisp());
    }

    /// <summary>
    /// Later numbers are ignored, so [0, 30] is no sale, and neither is an empty list.
    /// </summary>
    [Theory]
    [InlineData("[20]", true)]
    [InlineData("[0, 30]", false)]
    [InlineData("[]", false)]
    public void TheFirstNumberDecidesTheSale(string numbers, bool sale)
    {
        SetJSON_Store(Holding($$"""{ "ItemStoreSale_Google": {{numbers}} }"""));
        Assert.Equal(sale, IsItemStoreSale());
    }

    [Fact]
    public void PagesAreReadInsertedAndAdaptedToTheDevice()
    {
        MoveToJapan();
        // The stars and QZ_Country are filled in for Japan, giving a_jp.png and to/jp. The
        // numbered URL2 and the NOTOUCH without a picture give no page, Stickers_img gives just
        // the sticker link, and the empty string ends the list before 'unread'. Of the additions,
        // STORE1 goes to first place and URL99, beyond the end, to last; URL0 is refused with a
        // log line and ends the reading, so URL1 is not added.
        Apply("""
            'Info_Android': ['URL', 'a*.png*x', 'to/QZ_Country', '_END', 'URL2', 'numbered', '_END', 'NOTOUCH', '_END',
                'URL', 'Stickers_img', 'stickers', '#Ver1.0.0', '_END', 'NOTOUCH', 'b', '#BTN_SELECT TYPE_3', '',
                    'URL', 'unread'],
            'InfoAdd_Android': ['STORE1', 'Update_img', 'id', '_END', 'URL99', 'last', '_END', 'URL0', 'refused',
                '_END', 'URL1', 'unread']
            """);

        Assert.Equal(["Update_img", "a_jp.png", "b", "last"], Pictures());
        Assert.Equal(("to/jp", "stickers", keluJSON.BUTTON_TYPE_DEF.TYPE03),
            (GetInfo_Url(1), GetInfo_StickerURL(), GetInfo_BtnSelect(2)));
        Assert.Equal((KELU_JSON_INFO_MODE.STORE, false, true),
            (GetInfo_Mode(0), IsInfo_UpdateVersion(), IsInfo_UpdateVersion(1)));
        AssertLogged("ページ番号");
    }

    /// <summary>
    /// Version conditions must hold together, whereas one matching country among several is enough.
    /// DISP_OFF hides the page while its condition holds: a start in the past with -1 has no end,
    /// with 100 it has run out by the time set below. A malformed date or a SAVE_PER_VIEW with too
    /// few numbers hides the page, but an unknown recipe name leaves it showing.
    /// </summary>
    [Theory]
    [InlineData("'#Ver1.32.1'", true)]
    [InlineData("'#Ver1.32.0'", false)]
    [InlineData("'#SKIP_1_25_0'", false)]
    [InlineData("'#@Ver >= 1.30.0', '#@Ver < 2.0.0'", true)]
    [InlineData("'#@Ver >= 1.30.0', '#@Ver != 1.32.1'", false)]
    [InlineData("'#COUNTRY JP', '#COUNTRY US'", true)]
    [InlineData("'#COUNTRY ALL', '#COUNTRY US'", false)]
    [InlineData("'#DISP_PER 99'", true)]
    [InlineData("'#DISP_PER -1'", false)]
    [InlineData("'#DISP_OFF DATETIME 2040/1/1 0:00:00 -1'", true)]
    [InlineData("'#DISP_OFF DATETIME 2001/1/1 0:00:00 -1'", false)]
    [InlineData("'#DISP_OFF DATETIME 2001/1/1 0:00:00 100'", true)]
    [InlineData("'#DISP_OFF DATETIME 2040/13/45'", false)]
    [InlineData("'#DISP_OFF GET_RECIPE 1'", false)]
    [InlineData("'#DISP_OFF GET_RECIPE soup'", true)]
    [InlineData("'#DISP_OFF ALL_GET_RECIPE 1'", false)]
    [InlineData("'#DISP_OFF ALL_GET_RECIPE 1', '#DISP_OFF ALL_GET_CHALLENGE_MG none'", true)]
    [InlineData("'#SAVE_PER_VIEW 3 1 -1'", true)]
    [InlineData("'#SAVE_PER_TOUCH 3 0 -1'", false)]
    [InlineData("'#SAVE_PER_VIEW 3'", false)]
    [InlineData("'#SAVE_PER_VIEW 300 1 100'", false)]
    public void ConditionsDecideWhetherAPageShows(string conditions, bool shows)
    {
        MoveToJapan();
        // Fixes the time that the DATETIME cases are judged against. It has to follow the restart
        // and precede Apply, which evaluates the conditions.
        _MenuSystem.SET_SERVER_DATETIME_ADJUST(new DateTime(2026, 9, 9));
        Apply($"'Info_Android': ['URL', 'picture', 'link', {conditions}]");
        Assert.Equal(shows ? 1 : 0, GetInfo_PageMax());
    }

    [Fact]
    public void OnlyOnePageShowsByChanceAndASlowStartKeepsOnlyUpdates()
    {
        // Pages a and b both depend on chance and the first one wins. Of the two emergency pages,
        // the one naming an older version is dropped.
        const string pages = """
            'Info_Android': ['URL', 'a', '#DISP_PER 100', '_END', 'URL', 'b', '#SAVE_PER_VIEW 3 1 0', '_END',
                'EMERGENCY', 'Update_img', 'id', '1.32.1', '_END', 'EMERGENCY', 'outdated', 'id', '1.31.9']
            """;
        Apply(pages);
        Assert.Equal(["a", "Update_img"], Pictures());
        Assert.False(IsInfo_CloseButton(1));

        // The flag takes effect when the list is built, so the same pages must be applied again
        // after setting it.
        _MenuSystem.SET_MM_JSON_LOAD_OVER();
        Apply(pages);
        Assert.Equal(["Update_img"], Pictures());
    }

    [Fact]
    public void ACountedPageRetiresAtItsMaximum()
    {
        var shown = new List<int>();
        for (int run = 0; run < 3; run++)
        {
            // Applying again rebuilds the list from the saved count. Runs one and two show the
            // page and raise the count to 2; run three finds the maximum reached and lists
            // nothing, so its AddInfo_SaveData(0) has no page to count.
            Apply("'Info_Android': ['URL', 'a', 'link', '#INFO_SAVE_CNT PUZZLE 2']");
            shown.Add(GetInfo_PageMax());
            AddInfo_SaveData(0);
        }

        Assert.Equal([1, 1, 0], shown);
        Assert.Equal(2, keluSaveData.GET_SAVE_JSON_INFO_CNT(1));
    }

    [Fact]
    public void PicturesArriveOrTimeOutAfterTenSeconds()
    {
        string picture = Server.Serve("a", Texture.White.Encode(PictureFormat.Png));
        Apply($"'Info_Android': ['URL', '{picture}', '_END', 'URL', '{Server.Stall("b")}']");
        Assert.True(LoadInfo());
        LoopbackServer.StepUntil(() => GetLoad_InfoData()![0]!.m_eLoadState == QZ_FILEIO_SERVER_STATE.SUCCESS);
        // One picture is there, but the set as a whole keeps loading until the stalled one has
        // ended too.
        Assert.Equal(QZ_FILEIO_SERVER_STATE.LOAD, IsLoad_InfoStat());

        Hand.Wait(10.2f);
        Assert.Equal(QZ_FILEIO_SERVER_STATE.ERROR, IsLoad_InfoStat());
        // Times are rounded up to a band: 2.4 falls under "03", while exactly 3 already belongs to
        // "10".
        Assert.Equal(["01", "03", "10", "30OVER"],
            new[] { 0.5f, 2.4f, 3, 30 }.Select(time => GetLoadTime_String(time, false, false)));
    }

    /// <summary>
    /// The restart comes first because the language is a start setting; the player defaults, the
    /// language and the country are then set up anew in the restarted game.
    /// </summary>
    void MoveToJapan()
    {
        Restart(settings => settings with { Language = "ja-JP" });
        NewPlayer();
        qzLanguage.InitSysLanguage();
        qzLanguageBinding.SetCurrentCountry("JP");
    }
}
