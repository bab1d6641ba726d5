/*
 * Pins down how a save looks in storage, from the checksum over gzip and hex to the JSON text and
 * the bit lists inside it. The tests compare complete texts or bytes with fixed expectations, so a
 * changed key order, default value or bit position shows up here before it makes existing saves
 * unreadable. Reading is tested separately from writing, since it must accept more than the game
 * itself writes. The last tests cover the packed lists alone, without a save.
 */
using static Kelu.Game.qzSaveData;

namespace Kelu.Tests;

/// <summary>The stored form, against values that were worked out without the game's code.</summary>
public sealed class SaveFormatTests : SaveTest
{
    [Fact]
    public void ChecksumsGiveThePublishedCheckValues()
    {
        // The digits 1 to 9 are the customary input for which check values of CRC variants are
        // listed.
        byte[] digits = "123456789"u8.ToArray();
        Assert.Equal(0xCBF43926, qzCRC.MATH_CalcCRC32(digits, 9));
        Assert.Equal(0xBB3D, qzCRC.MATH_CalcCRC16(digits, 9));
        Assert.Equal("CODE352441C2", qzCard.CardCRC("abc"));
        Assert.Equal("CODE00000000", qzCard.CardCRC(""));

        var (ccitt, posix) = (new qzCRC.MATHCRC16Table(), new qzCRC.MATHCRC32Table());
        qzCRC.MATHi_CRC16InitTable(ccitt, qzCRC.MATH_CRC16_CCITT_POLY);
        qzCRC.MATHi_CRC32InitTable(posix, qzCRC.MATH_CRC32_POSIX_POLY);
        Assert.Equal(0x29B1, qzCRC.MATHi_CRC16Update(ccitt, qzCRC.MATH_CRC16_CCITT_INIT, digits, 9));
        // The update returns the raw register, so the final inversion of this variant is left to
        // the caller.
        Assert.Equal(0x765E7680u, ~qzCRC.MATHi_CRC32Update(posix, qzCRC.MATH_CRC32_POSIX_INIT, digits, 9));
    }

    [Fact]
    public void APartIsItsJsonAndChecksumAsGzipInLowerCaseHex()
    {
        StartSave();
        keluSaveData.SET_SAVE_MOVIE_FST_OPEN(KELU_SAVE_MOVIE._TYPE.KELU);
        keluSaveData.SET_SAVE_MOVIE_OPEN_DATE(KELU_SAVE_MOVIE._TYPE.RECIPE);
        keluSaveData.memCardChkWrite();

        // 1f8b marks gzip and 08 the deflate method.
        Assert.Matches("^1f8b08[0-9a-f]+$", Preferences.GetString("Dravenhulst_Movie"));
        // The line breaks only keep the literal readable and are removed before the comparison.
        // The text ends in CODE and eight hex digits, so any change to the JSON also needs a new
        // checksum here.
        const string expected = """
            {"m_PopFlg":2,"m_WatchDate_Recipe":{"m_iYear":2026,"m_cMonth":9,"m_cDay":9},
            "m_WatchDate_Kelu":{"m_iYear":0,"m_cMonth":0,"m_cDay":0},"m_listOpen_Recipe":[42,160,2,42,160,2,42,0],
            "m_listOpen_Kelu":[10,0,0,0,0,0],"ONE_BIT":2,"ONE_FIL":3,"ONE_NUM":4}CODEF36F92CA
            """;
        Assert.Equal(expected.ReplaceLineEndings(""), TextUnder("Dravenhulst_Movie"));
    }

    /// <summary>
    /// New records are written with their defaults, which fixes names, order and starting values at
    /// once. A test on damaged saves also cuts the JSON between two keys and relies on this order.
    /// </summary>
    [Fact]
    public void TheRecordsHaveTheirKeysInTheirOrder()
    {
        object[] records =
        [
            new KELU_SAVE_DATA(), new KELU_SAVE_RESTAURANT(), new KELU_SAVE_HAPPY_FARM(), new KELU_SAVE_RESTAURANT._PARTS_DATA(),
            new CHALLENGE_SECRET_TBL(), new KELU_SAVE_USEITEM_INFO_KELUISHOU(), new KELU_SAVE_FACEBOOK_RENTAL(),
            new KELU_SAVE_FB_RENTAL_LEND(), new KELU_SAVE_EAWASE_PIECE_DATA(), new KELU_SAVE_EAWASE_TIME_DATA(),
            new KELU_SAVE_ITEM_GIFT._ENTRY_DATA(),
        ];
        Assert.Equal(StoredForms.NewRecords.ReplaceLineEndings(""), qzJSONFx.SerializeEx(records));
    }

    /// <summary>
    /// The second row appends half a byte. An odd last digit must be ignored instead of making the
    /// value unreadable.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("f")]
    public void AValueFromAnotherWriterIsRead(string oddLastDigit)
    {
        const string stored = "1f8b0800000000000203ab56ca74ad2850b2323330d051ca492c492d52b28a36d4a956"
            + "aa50b2ca2bcdc9a98dad75f67771b5707331353333370700245c4cc32f000000";
        Preferences.SetString("Dravenhulst_Restaurant", stored + oddLastDigit);

        Assert.Equal(qzCard.CARDCHK.OK, qzCard.CardLoad_Restaurant());
        Assert.Equal(1, keluSaveData.GET_SAVE_RESTAURANT_LV());
    }

    [Fact]
    public void TheBackupCopyHasKeysOfItsOwnAndNoMovies()
    {
        StartSave();
        // Inside the using block the same write goes to the keys with _Bk. StartSave has written
        // nothing itself, so the main key must still be missing afterwards.
        using (UseBackup()) Assert.Equal(0, keluSaveData.memCardChkWrite());

        Assert.All(
            ["Dravenhulst_Bk", "Dravenhulst_Restaurant_Bk", "Dravenhulst_Farm_Bk"],
            key => Assert.True(Preferences.Has(key)));
        Assert.All([MainKey, "Dravenhulst_Movie", "Dravenhulst_Movie_Bk"], key => Assert.False(Preferences.Has(key)));
        Assert.Null(qzCard.getBackUp(qzCard.CARD_TYPE.DEFAULT));
    }

    [Fact]
    public void TextsAreWrittenInAsciiAndComeBackWhole()
    {
        const string odd = "a\"\\/\né\U0001F373\ud800";
        string json = qzJSONFx.SerializeEx(new Dictionary<string, object> { ["m_strFBID"] = odd, ["n"] = ulong.MaxValue });

        Assert.Equal("""{"m_strFBID":"a\"\\/\u000A\u00E9\uD83C\uDF73\uD800","n":18446744073709551615}""", json);
        Assert.Equal(odd, qzJSONFx.DeserializeEx<KELU_SAVE_FB_RENTAL_LEND>(json)!.m_strFBID);
        Assert.All(["", "料理"], text => Assert.Equal(text, qzZlib.UncompressString(qzZlib.CompressString(text))));
    }

    /// <summary>
    /// A key missing from the text keeps its default, and null does not remove an object that the
    /// record needs. 259 is cut to one byte, 259 - 256 = 3. ONE_NUM is still written as 4 although
    /// the text says 0.
    /// </summary>
    [Fact]
    public void ReadingKeepsWhatTheTextLacksOrWouldTakeAway()
    {
        var record = qzJSONFx.Deserialize("""
            { "m_ucMGRank": 259, "m_strSound": null, "m_strChallengeSecret": [null],
              "m_strQuestInfo": { "m_sSelectRecipeSub": [-1] } }
            """)!;

        Assert.True(record.m_bGoogleLogin);
        Assert.Equal(3, record.m_ucMGRank);
        Assert.NotNull(record.m_strSound);
        Assert.NotNull(Assert.Single(record.m_strChallengeSecret));
        Assert.Equal([-1], record.m_strQuestInfo.m_sSelectRecipeSub!);
        Assert.EndsWith("\"ONE_NUM\":4}", qzJSONFx.SerializeEx(qzJSONFx.DeserializeEx<KELU_SAVE_MOVIE>("""{"ONE_NUM":0}""")));
    }

    /// <summary>
    /// An entry begins at bit width × index, counted from the top of the first byte. Width 3 and
    /// index 2 cover bits 6 to 8, so 5, binary 101, puts 10 at the end of the first byte and 1 at
    /// the top of the second: 0x02 and 0x80.
    /// </summary>
    [Theory]
    [InlineData(2, 1, 3, 0x30, 0x00)]
    [InlineData(3, 2, 5, 0x02, 0x80)]
    [InlineData(1, 9, 1, 0x00, 0x40)]
    [InlineData(8, 1, 0xA5, 0x00, 0xA5)]
    public void EntriesArePackedFromTheMostSignificantBit(int width, int index, int value, byte first, byte second)
    {
        List<byte> list = [0, 0];
        qzDataBitCtl.SetDataBit(list, value, width, index);
        Assert.Equal([first, second], list);
        Assert.Equal(value, qzDataBitCtl.GetDataBit(list, width, index));
    }

    [Fact]
    public void PackedEntriesLeaveTheirNeighboursAlone()
    {
        var random = new Random(1);
        for (int width = 1; width <= 8; width++)
        {
            // Sixteen entries of this width fill exactly 2 × width bytes. The plain array mirrors
            // each write, so a spill into a neighbour shows up in the final comparison.
            List<byte> list = [.. new byte[2 * width]];
            var expected = new int[16];
            for (int write = 0; write < 200; write++)
            {
                int index = random.Next(16);
                qzDataBitCtl.SetDataBit(list, expected[index] = random.Next(1 << width), width, index);
            }

            Assert.Equal(expected, Enumerable.Range(0, 16).Select(index => (int)qzDataBitCtl.GetDataBit(list, width, index)));
        }
    }

    [Fact]
    public void AValueTooWideOrAnEntryOutsideTheListIsRefused()
    {
        // All bits are set, so that a wrongly accepted write of 0 would be visible.
        List<byte> list = [0xFF];
        qzDataBitCtl.SetDataBit(list, 8, 3, 0);
        qzDataBitCtl.SetDataBit(list, 0, 3, 3);
        qzDataBitCtl.SetDataBit(list, 0, 3, -1);

        Assert.Equal([0xFF], list);
        // Entry 2 covers bits 6 to 8 and the list ends at bit 7, so the read gives 0 rather than
        // the two bits that exist.
        Assert.Equal(0, qzDataBitCtl.GetDataBit(list, 3, 2));
        AssertLogged("データがオーバー");
        AssertLogged("バッファオーバー");
    }
}
