/*
 * Feeds the save system damaged, edited, outdated and absurd data and checks that the game still
 * starts and plays. Most tests put a text under a preferences key, call StartSave, and then look
 * at the record, the log and the copy that was set aside. Restart and RestartOnDisk stand between
 * a write and the read that follows it. The slower tests change numbers or characters in a good
 * save and then drive whole screens or call the accessors by reflection.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace Kelu.Tests;

public sealed class SaveDamageTests : SaveTest
{
    /// <summary>
    /// A small main record of the current version, without checksum. Its 77 coins show whether the
    /// text was really read. It has to be a constant because an InlineData row uses it.
    /// </summary>
    const string Json = """{"m_strVersion_Kelu":"1.32.1","m_strPlaySecret":{"m_uiKeluCoin":77}}""";

    /// <summary>
    /// The names select the arms of the switch in the test below. Only "bomb" relies on the default
    /// arm, so a name added here without an arm would run as a second bomb.
    /// </summary>
    public static TheoryData<string> Damages =>
        ["empty", "not hex", "not gzip", "cut trailer", "cut stream", "cut json", "cut checksum", "foreign", "wrong type",
            "deep", "bomb"];

    static readonly string[] Screens =
    [
        "Menu_Title", "Menu_Combi", "Menu_JissekiMenu", "Menu_SelectChallenge", "Menu_SelectToolColor", "Menu_GetPresent",
        "Menu_Diary", "Menu_PicsPuzzle", "Menu_ItemStore", "Menu_HappyFarm", "Menu_Restaurant", "Menu_Area_Fishing",
        "Menu_FishingGame", "Menu_RecipeResult",
    ];

    [Theory, MemberData(nameof(Damages))]
    public void AnUnreadablePartIsKeptAsideAndCostsNoOtherPart(string damage)
    {
        string text = Json + qzCard.CardCRC(Json);
        // The damages follow the layers of reading: hex digits, gzip, JSON, checksum, then the
        // record itself. Cutting two hex digits takes one byte of the gzip trailer. The foreign
        // text is valid JSON without a version, and the deep one nests 100,000 lists. The bomb
        // exceeds MaxTextBytes by the length of Json, although its spaces pack into very little.
        string stored = damage switch
        {
            "empty" => "",
            "not hex" => "zz" + Pack(text),
            "not gzip" => new string('0', 80),
            "cut trailer" => Pack(text)[..^2],
            "cut stream" => Pack(text)[..60],
            "cut json" => Pack(Json[..^5]),
            "cut checksum" => Pack(text[..^3]),
            "foreign" => Pack("""{"high score":12}"""),
            "wrong type" => Pack("""{"m_strVersion_Kelu":"1.32.1","m_strSound":[1]}"""),
            "deep" => Pack("""{"m_strVersion_Kelu":"1.32.1","x":""" + new string('[', 100_000)),
            _ => Pack(Json + new string(' ', qzZlib.MaxTextBytes)),
        };
        Preferences.SetString(MainKey, stored);
        // The farm is intact, and its 150 points at the end show that the damaged main record did
        // not take it along.
        Store("Dravenhulst_Farm", """{"clsFish":{"iExp":150}}""");
        // Which of these messages appears depends on the damage, so they are allowed but not
        // demanded.
        Tolerate("ロードエラー");
        Tolerate("from JSON");

        StartSave();
        // The write replaces the unreadable main value, so the stored text can only be found
        // afterwards under the key for damaged copies.
        keluSaveData.memCardChkWrite();

        AssertLogged("cannot be read");
        Assert.True(_MenuSystem.CHK_MM_NEWUSER());
        Assert.Equal(stored, Preferences.GetString("Dravenhulst_Damaged1"));
        Assert.Equal(150, keluSaveData.GET_SAVE_FISHING_EXP());
    }

    [Fact]
    public void AMainRecordThatCannotBeReadComesFromTheLastGoodCopy()
    {
        RestartOnDisk();
        StartSave();
        keluSaveData.ADD_SAVE_PLAY_KELUCOIN(70);
        // Read back instead of assuming 70, as additions are limited.
        int coins = keluSaveData.GET_SAVE_PLAY_KELUCOIN();
        keluSaveData.memCardChkWrite();
        // Only the main value is broken, and it is saved at once so that the next start meets it
        // on disk.
        Preferences.SetString(MainKey, "broken");
        Preferences.Save();

        Restart();
        StartSave();
        Assert.Equal((coins, false), (keluSaveData.GET_SAVE_PLAY_KELUCOIN(), _MenuSystem.CHK_MM_NEWUSER()));
        AssertLogged("ロードエラー");
        AssertLogged("cannot be read");
        AssertLogged("last good copy");
        keluSaveData.memCardChkWrite();

        // After the recovered record was written, the broken text must still lie aside, while the
        // main key loads normally without needing the recovery again.
        Restart();
        Assert.Equal("broken", Preferences.GetString(MainKey + "_Damaged1"));
        Assert.Equal(qzCard.CARDCHK.OK, qzCard.CardLoad());
        Assert.Equal(coins, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
    }

    [Fact]
    public void TheEndWritesOnlyWhatAPlayerHasBegun()
    {
        RestartOnDisk();
        keluSaveData.InitKeluSAVEdata();
        // Clears the first event before any StartSave, so that the missing start is the only
        // reason left for not writing. After StartSave it is the other way round: the first event
        // is set again and blocks the write until it is cleared.
        _MenuSystem.CLR_MM_FIRSTEVENT();
        keluSaveData.WriteAtTheEnd();
        Assert.False(Preferences.Has(MainKey));

        StartSave();
        keluSaveData.WriteAtTheEnd();
        Assert.False(Preferences.Has(MainKey));

        _MenuSystem.CLR_MM_FIRSTEVENT();
        keluSaveData.WriteAtTheEnd();
        Assert.True(Preferences.Has(MainKey));
    }

    [Fact]
    public void ThePlayerIsToldOnceThatNothingIsSaved()
    {
        RestartOnDisk();
        // A folder with the name of the draft file makes it impossible to create that file, so
        // writes fail from here on.
        Directory.CreateDirectory(Path.Combine(TemporaryFolder, PreferencesFile.DraftName));
        Launch.Open("Menu_OptMenu");
        Hand.Wait(3);
        Assert.Null(Scenes.Find("StorageNotice"));

        // The first failure brings up the notice, which is tapped away. The second must pass
        // without it.
        for (int failures = 0; failures < 2; failures++)
        {
            keluSaveData.memCardChkWrite();
            Hand.Wait(1);
            Assert.Equal(failures == 0, Scenes.Find("StorageNotice") != null);
            if (failures == 0) Hand.Tap("StorageNotice/Shown/Board/Answer0");
            Hand.Wait(1);
        }
        AssertLogged("cannot write");
        AssertLogged("セーブエラー");
    }

    [Fact]
    public void AnEditedSaveIsPlayedUnmigratedAndBlacklisted()
    {
        // The checksum belongs to the unedited Json, so it no longer fits once the version is
        // changed. That the version still reads 1.10.0 afterwards shows that no migration ran.
        Preferences.SetString(MainKey, Pack(Json.Replace("1.32.1", "1.10.0") + qzCard.CardCRC(Json)));

        StartSave();

        AssertLogged("CRCエラー");
        Assert.Equal(("1.10.0", 77), (Record.m_strVersion_Kelu, keluSaveData.GET_SAVE_PLAY_KELUCOIN()));
        Assert.True(keluSaveData.IS_SAVE_BLACKLIST_FLG());
        Assert.False(_MenuSystem.CHK_MM_GAI_SEND_ON());
    }

    /// <summary>
    /// The texts are stored plain, without hex or gzip. One has no checksum and one ends in
    /// CODE00000001. The last merely looks as if it had one: its final twelve characters, the
    /// length of a checksum, begin with CODE but belong to the id.
    /// </summary>
    [Theory]
    [InlineData(Json)]
    [InlineData("""{"m_strVersion_Kelu":"1.1.0","m_strPlaySecret":{"m_uiKeluCoin":77}}CODE00000001""")]
    [InlineData("""{"m_strVersion_Kelu":"1.32.1","m_strPlaySecret":{"m_uiKeluCoin":77},"id":"CODE123456"}""")]
    public void OlderFormsAreReadWhateverTheReadBeforeFound(string plain)
    {
        // A read that fails its checksum comes first, so that a result left over from it would
        // spoil the next one.
        Preferences.SetString("Dravenhulst_Farm", Pack("{}CODE00000001"));
        Assert.Equal(qzCard.CARDCHK.ERROR_CRC, qzCard.CardLoad_HappyFarm());
        AssertLogged("CRCエラー");

        Preferences.SetString(MainKey, plain);

        Assert.Equal(qzCard.CARDCHK.OK, qzCard.CardLoad());
        Assert.Equal(77, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
    }

    [Theory]
    [InlineData("255")]
    [InlineData("-1")]
    [InlineData("2147483647")]
    public void KeluWearsWhatExistsWhateverTheSaveSays(string number)
    {
        StartSave();
        var usual = Appearance.Now;
        keluSaveData.memCardChkWrite();
        // The checksum is cut off because the JSON is edited before it is stored again.
        string json = TextUnder(MainKey)[..^qzCard.QZ_CRC_LEN_ALL];
        // The numbers changed lie between two keys, so this depends on the order in which the
        // record is written. The closing quote in the search keeps m_strUseItemInfo_KeluIshou from
        // matching.
        int start = json.IndexOf("\"m_strUseItemInfo\"", StringComparison.Ordinal);
        int end = json.IndexOf("\"m_strSecretItemData\"", StringComparison.Ordinal);
        Restart();
        Store(MainKey, json[..start] + Regex.Replace(json[start..end], @"(?<=[:\[,])\d+", number) + json[end..]);

        StartSave();
        Assert.Equal(usual, Appearance.Now);
        Assert.Equal((0, 0), (keluUseItem.GetKeluIshouHair_Col(), keluUseItem.GetTool_Col(eTOOL_CHG_COLOR_DEF._OVEN)));
    }

    /// <summary>
    /// The rows pair an existing type with a colour it lacks, or name a type that does not exist.
    /// Either way both type and colour fall back, not just the wrong one.
    /// </summary>
    [Theory]
    [InlineData(0, 6, false)]
    [InlineData(2, 14, true)]
    [InlineData(20, 0, false)]
    [InlineData(20, 0, true)]
    public void ACostumeThatDoesNotExistGivesWayToTheFirst(byte type, byte colour, bool isReceived)
    {
        RestartOnDisk();
        StartSave();
        var costume = Record.m_strUseItemInfo_KeluIshou!;
        (costume.m_ucKeluIshou_HeadType, costume.m_ucKeluIshou_HeadCol) = (type, colour);
        (costume.m_ucKeluIshou_BodyType, costume.m_ucKeluIshou_BodyCol) = (type, colour);
        // A costume can arrive by two ways, a save handed over from elsewhere or the device's own
        // save after a restart, and both have to correct it.
        if (isReceived)
        {
            keluSaveData.SetSaveData_DaraHikitgi(Record, null, null, null, ReceivedSave.NoScore);
        }
        else
        {
            keluSaveData.memCardChkWrite();
            Restart();
            StartSave();
        }

        Assert.Equal((default, 0), (keluUseItem.GetKeluIshouHead_Type(), keluUseItem.GetKeluIshouHead_Col()));
        Assert.Equal((default, 0), (keluUseItem.GetKeluIshouBody_Type(), keluUseItem.GetKeluIshouBody_Col()));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void ADifficultyThatDoesNotExistIsTheUsualOne(byte saved)
    {
        StartSave();
        // Writes the field directly, so that the getter alone has to deal with the value.
        Record.m_ucMGRank = saved;
        Assert.Equal(MG_RANK_DEF.NORMAL, keluSaveData.GET_SAVE_MGRANK());
    }

    [Theory, Trait("Speed", "Slow")]
    [InlineData("-1")]
    [InlineData("2147483647")]
    public void EveryScreenCanBeUsedWhateverNumbersTheSaveHolds(string number)
    {
        string[] warnings = ["サポートしていない言語", "不正データ", "firstCardLoad()", "取得済みレシピ", "get no over!"];
        foreach (string warning in warnings) Tolerate(warning);
        string[] keys = [MainKey, "Dravenhulst_Restaurant", "Dravenhulst_Movie", "Dravenhulst_Farm"];
        StartSave();
        keluSaveData.memCardChkWrite();
        // Replaces whole numbers that follow a colon, bracket or comma and end at a comma or
        // closing bracket, which leaves digits inside names and texts alone.
        string[] odd = [.. keys.Select(key =>
            Regex.Replace(TextUnder(key)[..^qzCard.QZ_CRC_LEN_ALL], @"(?<=[:\[,])-?\d+(?=[,\]}])", number))];

        foreach (string screen in Screens)
        {
            // Playing a screen may change the save, so each one starts again from the same odd
            // texts.
            Restart();
            foreach (var (key, json) in keys.Zip(odd)) Store(key, json);
            Launch.Open(screen);
            var monkey = new Monkey(new(1), framesPerSecond: 60);
            for (int act = 0; act < 40 && !World.QuitRequested; act++) monkey.Act();
        }
    }

    /// <summary>
    /// StartSave is left out on purpose of the case: accessors must cope with the missing record,
    /// and none may create one on the side.
    /// </summary>
    [Fact]
    public void NoAccessorFailsWithoutARecord()
    {
        Tolerate("");
        CallEveryAccessor(new Random(1));
        Assert.Null(keluSaveData.getKeluSAVEdata());
    }

    [Fact, Trait("Speed", "Slow")]
    public void NoMutationOfASaveCrashesStartUpOrAnAccessor()
    {
        StartSave();
        keluSaveData.memCardChkWrite();
        string[] keys = [MainKey, "Dravenhulst_Restaurant", "Dravenhulst_Movie", "Dravenhulst_Farm"];
        string[] parts = [.. keys.Select(key => TextUnder(key)[..^qzCard.QZ_CRC_LEN_ALL])];
        Tolerate("");

        // The fixed seed makes a failing round repeatable, as long as the draws keep their order.
        var random = new Random(1);
        for (int round = 0; round < 400; round++)
        {
            Restart();
            foreach (var (key, json) in keys.Zip(parts))
            {
                Store(key, MutateValues(json, random));
                // One time in eight the JSON itself is damaged, and one time in eight the packed
                // text, so most rounds get past the reading and test odd values.
                if (random.Next(8) == 0) Store(key, MutateCharacter(json, "{}[]\",:\\-e.0n", random));
                if (random.Next(8) == 0)
                    Preferences.SetString(key, MutateCharacter(Preferences.GetString(key)!, "0123abcdefg", random));
            }

            StartSave();
            CallEveryAccessor(random);
            // Even after such a start and such calls the write must succeed, which 0 stands for.
            Assert.Equal(0, keluSaveData.memCardChkWrite());
        }
    }

    /// <summary>
    /// Cuts the text at a random place one time in four and otherwise replaces one character there.
    /// The text must not be empty, or there is no character to replace.
    /// </summary>
    static string MutateCharacter(string text, string alphabet, Random random)
    {
        int at = random.Next(text.Length);
        return random.Next(4) == 0 ? text[..at] : text[..at] + alphabet[random.Next(alphabet.Length)] + text[(at + 1)..];
    }

    static string MutateValues(string json, Random random)
    {
        string[] numbers = ["-1", "2", "13", "31", "255", "9999", "2147483647", "-2147483648", "18446744073709551615", "null"];
        string[] lists = ["[]", "null", "[null]"];
        string[] versions = ["1.32.1", "1.32.1", "1.0.0", "1.3.0", "1.5.0", "1.15.0", "1.28.0", "x"];
        // Matches a number or an innermost list right after a colon, or the version. The version
        // arm stands first, so the version is drawn anew each time and stays current in two of
        // eight draws. Of the other matches, four in five are kept, so that most of the record
        // remains believable.
        return Regex.Replace(json, @"(?<=:)(-?\d+|\[[^\[\]]*\])|1\.32\.1", match => match.Value switch
        {
            "1.32.1" => random.GetItems(versions, 1)[0],
            _ when random.Next(5) > 0 => match.Value,
            ['[', ..] => random.GetItems(lists, 1)[0],
            _ => random.GetItems(numbers, 1)[0],
        });
    }

    static void CallEveryAccessor(Random random)
    {
        // 86 and 87 are the last index and the first one outside for the 87 recipes.
        int[] numbers = [-1, 0, 1, 2, 8, 15, 29, 86, 87, 100, int.MaxValue, int.MinValue];
        var accessors = typeof(keluSaveData).GetMethods(BindingFlags.Public | BindingFlags.Static)
            .Where(method => char.IsUpper(method.Name[1]))
            .Where(method => method.GetParameters()
                .All(parameter => parameter.ParameterType is { IsNested: false } or { IsEnum: true }))
            .OrderBy(method => method.Name[0] is not ('G' or 'I'));
        foreach (var accessor in accessors)
            accessor.Invoke(null, [.. accessor.GetParameters().Select(parameter => Argument(parameter.ParameterType))]);

        object? Argument(Type type)
        {
            int number = numbers[random.Next(numbers.Length)];
            if (type.IsEnum) return Enum.ToObject(type, number);
            if (type.IsByRef) return null;
            // Types other than int and float get the low byte, for example 255 for -1, because
            // Convert.ChangeType throws when a number does not fit.
            return Convert.ChangeType(type == typeof(int) || type == typeof(float) ? number : (byte)number, type);
        }
    }
}
