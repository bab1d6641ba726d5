/*
 * Follows a save through its life: creation, return after a restart, migration from older
 * versions, a save from a later version, hand-over from elsewhere and giving it up. StartSave
 * loads or creates the parts and brings them up to date, memCardChkWrite stores them, and
 * UseBackup makes Record and the accessors work on the second copy until it is disposed. Several
 * tests look at both copies, because they are created and migrated with different results.
 */
using static Kelu.Game.keluSaveData;
using static Kelu.Game.qzSaveData;

namespace Kelu.Tests;

public sealed class SaveLifeCycleTests : SaveTest
{
    [Fact]
    public void ANewPlayerGetsBothCopiesAndNothingIsWrittenYet()
    {
        StartSave();

        Assert.True(_MenuSystem.CHK_MM_NEWUSER() && _MenuSystem.GET_MM_FIRSTEVENT() && _MenuSystem.CHK_MM_SAVE_ON());
        Assert.False(_MenuSystem.IS_MM_UPDATEUSER() || Preferences.Has(MainKey));
        // 13201 is version 1.32.1 as one number: 1 × 10000 + 32 × 100 + 1.
        Assert.Equal((false, true, 13201), (Record.m_bGoogleLogin, IS_SAVE_WEEKLY_PRESENT(), GET_SERVER_VERSIONUP()));
        Assert.Equal(
            (LANGUAGE_CODE.MAX, MG_RANK_DEF.NORMAL, 191),
            (GET_SAVE_LANGUAGE(), GET_SAVE_MGRANK(), Record.m_strSound.m_ucVol_SE));
        Assert.Equal([0, .. Enumerable.Repeat<byte>(255, 86)], Record.m_strRecipeSecret.m_ucResult_Array);
        // The results take two bits for each of the 87 recipes, 174 bits in 22 bytes. The first
        // recipe is 00, which gives 0x3F, and the last byte holds only three entries, which gives
        // 0xFC.
        Assert.Equal([0x3F, .. Enumerable.Repeat<byte>(255, 20), 0xFC], Record.m_strRecipeSecret.m_ucBromResult_Array);
        // 3784 combinations at two bits fill 946 bytes, and one spare byte stays 0.
        Assert.Equal([.. Enumerable.Repeat<byte>(255, 946), 0], Record.m_strCombiSecret.m_ucBromResult_Array);
        Assert.Equal(Enumerable.Repeat<byte>(255, 3784), Record.m_strCombiSecret.m_ucResult_Array);
        Assert.Equal((1, 0), (GET_SAVE_EAWASE_PIECE_CLEAR(0, 0), GET_SAVE_EAWASE_PIECE_CLEAR(0, 1)));
        Assert.Equal(4, GET_SAVE_RESTAURANT_ITEM(Menu_Restaurant_Parts._CATEGORY.TABLE, 0));
        Assert.Equal(_FISHING.STATE.BUY, GET_SAVE_FISHING_AREA_OPEN(0));

        using var backup = UseBackup();
        Assert.Equal((true, false, 0), (Record.m_bGoogleLogin, IS_SAVE_WEEKLY_PRESENT(), GET_SERVER_VERSIONUP()));
        Assert.Equal(_FISHING.STATE.NONE, GET_SAVE_FISHING_AREA_OPEN(0));
        // The answer is false although the field of this copy is true, so the getter does not
        // simply return that field.
        Assert.False(GET_SAVE_GOOGLE_LOGIN());
    }

    /// <summary>
    /// The pictures are skipped only when the game returns within a minute. A clock that has moved
    /// backwards must not count as a short absence.
    /// </summary>
    [Theory]
    [InlineData(59, true)]
    [InlineData(60, false)]
    [InlineData(-100_000, false)] // the clock was ahead
    public void AReturningPlayerFindsEveryPartAsItWasLeft(int secondsLater, bool picturesSkipped)
    {
        RestartOnDisk();
        StartSave();
        ADD_SAVE_PLAY_KELUCOIN(120);
        ADD_SAVE_RESTAURANT_EXP(700);
        ADD_SAVE_FISHING_EXP(60);
        SET_SAVE_MOVIE_OPEN_FLG(KELU_SAVE_MOVIE._TYPE.KELU, 5, KELU_SAVE_MOVIE._FLG.ON);
        SET_SAVE_TIME_APLSTARTUP();
        qzCard.Save_Age(30);
        _MenuSystem.SET_LAST_SEND_CHALLENGE_RANKING_SCORE(500, false);
        // The score sent with true must not replace the 500, which is what is read back after the
        // restart.
        _MenuSystem.SET_LAST_SEND_CHALLENGE_RANKING_SCORE(600, true);
        // Taken before the write, so the comparison after the restart covers all four parts at
        // once.
        string left = Everything();
        Assert.Equal(0, memCardChkWrite());

        Clock = Clock.AddSeconds(secondsLater);
        Restart();
        StartSave();

        Assert.Equal(left, Everything());
        Assert.Equal((30, 500), (_MenuSystem.GET_MM_AGE(), _MenuSystem.GET_LAST_SEND_CHALLENGE_RANKING_SCORE()));
        Assert.False(_MenuSystem.CHK_MM_NEWUSER() || _MenuSystem.IS_MM_UPDATEUSER());
        Assert.Equal(picturesSkipped, _MenuSystem.CHK_MM_JSON_LOAD_OVER());
        // Nothing has changed since loading, so saving the same record again is skipped.
        Assert.Equal(qzCard.CARD_STATUS.SAVE_SKIP, qzCard.Save(qzCard.CARD_TYPE.DEFAULT, MainKey, Record));
    }

    [Fact]
    public void TheFirstVersionIsBroughtUpToDateAndTheBackupCopyWithoutTheDeviceSteps()
    {
        keluSaveData.InitKeluSAVEdata();
        var old = new KELU_SAVE_DATA { m_strVersion_Kelu = "1.0.0", m_strRecipeSecret = Record.m_strRecipeSecret };
        // The list belongs to the current record as well, because the old save borrows its recipe
        // part. This does no harm here, as StartSave reads the stored texts afterwards.
        old.m_strRecipeSecret.m_ucPack_LBR_Array.Clear();
        old.m_strSecretItemData.m_ucTool_OpneColorCnt.TopUp(6);
        Store(MainKey, qzJSONFx.Serialize(old));
        Store("Dravenhulst_Bk", qzJSONFx.Serialize(old));
        // One hundred stock entries are more than the 87 recipes, and loading has to shorten the
        // list.
        Store("Dravenhulst_Restaurant", qzJSONFx.SerializeEx(new KELU_SAVE_RESTAURANT { sRStock = [.. new short[100]] }));

        StartSave();

        Assert.Equal(("1.0.0", "1.32.1"), (_MenuSystem.GET_MM_PRE_UPDATE_VERSION(), Record.m_strVersion_Kelu));
        Assert.True(_MenuSystem.IS_MM_UPDATEUSER() && _MenuSystem.CHK_MM_FIRSTAGE() && _MenuSystem.CHK_MM_MODE_FOODON_FIRST());
        Assert.Equal((13201, true), (GET_SERVER_VERSIONUP(), IS_SAVE_PLAY_GET_KELUCOIN_FLG()));
        Assert.Equal((16, 48), (Record.m_strRecipeSecret.m_ucPack_LBR_Array.Count, Record.m_strChallengeSecret02.Count));
        Assert.Equal(6, Record.m_strSecretItemData.m_ucToolKey_OpneColorCnt!.Count);
        Assert.Equal((87, 100), (getKeluSAVEdata_Restaurant()!.sRStock.Count, getKeluSAVEdata_Restaurant()!.clsParts.Count));

        // The backup copy also reaches 1.32.1 and gets its volumes, but the server version and the
        // menu buttons keep 0 there.
        using var backup = UseBackup();
        Assert.Equal(("1.32.1", 191), (Record.m_strVersion_Kelu, Record.m_strSound.m_ucVol_BGM));
        Assert.Equal((0, 0u), (GET_SERVER_VERSIONUP(), GET_TOPMENU_BUTTON_BIT()));
    }

    /// <summary>
    /// The record is taken down to 1.32.1 in memory, and a later write cannot keep a key it does
    /// not know. The whole preferences file must therefore be copied first, byte for byte.
    /// </summary>
    [Fact]
    public void ALaterVersionsSaveIsKeptWholeAndEarnsNoPresent()
    {
        RestartOnDisk();
        Store(MainKey, """{"m_strVersion_Kelu":"1.40.0","m_strPlaySecret":{"m_uiKeluCoin":77},"m_strFromTheFuture":"x"}""");
        Preferences.Save();
        byte[] later = File.ReadAllBytes(Path.Combine(TemporaryFolder, PreferencesFile.Name));

        Restart();
        StartSave();
        Assert.Equal(("1.32.1", 77), (Record.m_strVersion_Kelu, GET_SAVE_PLAY_KELUCOIN()));
        Assert.False(_MenuSystem.IS_MM_UPDATEUSER());
        memCardChkWrite();
        Assert.Equal(later, File.ReadAllBytes(Path.Combine(TemporaryFolder, PreferencesFile.Name + ".before-older-version-1")));
    }

    /// <summary>
    /// The result depends on the old version and on how many buttons were open. From 1.15.0, four
    /// open buttons give three marks and one gives none. The count is then set to 1, except from
    /// 1.26.0, where 9 stays.
    /// </summary>
    [Theory]
    [InlineData("1.12.3", 0, 0b1111u, true, 1)]
    [InlineData("1.15.0", 4, 0b1011u, true, 1)]
    [InlineData("1.15.0", 1, 0u, false, 1)]
    [InlineData("1.20.0", 9, 0b1011u, false, 1)]
    [InlineData("1.20.0", 2, 0b0001u, false, 1)]
    [InlineData("1.26.0", 9, 0u, false, 9)]
    public void AnUpdateMarksTheFeaturesThatThePlayerKnew(string version, byte opened, uint bits, bool gamePark, int openedAfter)
    {
        StartSave();
        Record.m_strVersion_Kelu = version;
        Record.m_strMenuData.m_ucTutorial_TMenu_ButtonOpen = opened;

        checkVersion();

        Assert.Equal(
            (bits, gamePark, openedAfter),
            (GET_TOPMENU_BUTTON_BIT(), CHK_TOPMENU_BUTTON_GAMEPARK(), GET_TOPMENU_BUTTON_OPEN()));
    }

    [Fact]
    public void AReceivedSaveReplacesTheLiveCopyButNotThisDevicesPushId()
    {
        StartSave();
        // The round trip through JSON gives an independent copy, so changing it leaves the live
        // record alone.
        var received = qzJSONFx.Deserialize(qzJSONFx.Serialize(Record))!;
        (received.m_strVersion_Kelu, received.m_strNoti_RegistrationID, received.m_strPlaySecret.m_uiKeluCoin) =
            ("1.29.0", "theirs", 42);
        SET_SAVE_NOTI_REGISTRATIONID("ours");
        SET_SAVE_RESTAURANT_EXP(5);
        SET_SAVE_FISHING_EXP(5);

        // Parts may be missing: the restaurant then keeps its 5 points, while the farm starts anew
        // with area 0 open. The score -1 must not be stored as such and reads 0.
        SetSaveData_DaraHikitgi(received, null, null, null, -1);

        Assert.Equal(
            ("1.32.1", "ours", 42),
            (Record.m_strVersion_Kelu, GET_SAVE_NOTI_REGISTRATIONID(), GET_SAVE_PLAY_KELUCOIN()));
        Assert.Equal(
            (5, 0, _FISHING.STATE.BUY),
            (GET_SAVE_RESTAURANT_EXP(), GET_SAVE_FISHING_EXP(), GET_SAVE_FISHING_AREA_OPEN(0)));
        Assert.Equal(0, Preferences.GetInt("Dravenhulst_CScore"));
        Assert.True(qzCard.IsSaveDataCheck());
    }

    /// <summary>
    /// The coins are lost, while the language and the push id survive. The id is read from the
    /// backup copy to show that both copies were replaced consistently.
    /// </summary>
    [Fact]
    public void GivingUpTheSaveKeepsOnlyThisDevicesSettings()
    {
        StartSave();
        ADD_SAVE_PLAY_KELUCOIN(9);
        SET_SAVE_LANGUAGE(LANGUAGE_CODE.JAPANESE);
        SET_SAVE_NOTI_REGISTRATIONID("ours");

        ClearSaveData_DaraHikitgi();

        Assert.Equal(
            (0, LANGUAGE_CODE.JAPANESE, false),
            (GET_SAVE_PLAY_KELUCOIN(), GET_SAVE_LANGUAGE(), IS_SAVE_WEEKLY_PRESENT()));
        Assert.True(qzCard.IsSaveDataCheck());
        using var backup = UseBackup();
        Assert.Equal(("ours", false), (GET_SAVE_NOTI_REGISTRATIONID(), Record.m_bGoogleLogin));
    }

    [Fact]
    public void WhatOneGameIsOwedIsNotPaidIntoTheNext()
    {
        StartSave();
        // Two debts are open here, coins caught but not yet added and a held payment of 2. Giving
        // up the save must drop both.
        _MenuSystem.GET_MENU_INFO().m_iCoinsCaught = 5;
        PlayFee.Hold(() => ADD_SAVE_PLAY_KELUCOIN(2));

        ClearSaveData_DaraHikitgi();
        // While the first event is set, WriteAtTheEnd writes nothing, so it is cleared to let the
        // last write really take place.
        _MenuSystem.CLR_MM_FIRSTEVENT();
        WriteAtTheEnd();

        Assert.Equal(0, GET_SAVE_PLAY_KELUCOIN());
    }

    /// <summary>
    /// Joins the four live parts into one text, so that a single comparison finds a difference in
    /// any field that is stored.
    /// </summary>
    static string Everything() =>
        qzJSONFx.SerializeEx<object?[]>(
            [Record, getKeluSAVEdata_Restaurant(), getKeluSAVEdata_Movie(), getKeluSAVEdata_HappyFarm()]);
}
