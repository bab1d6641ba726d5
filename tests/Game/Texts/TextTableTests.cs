/*
 * Checks how text files are read, which text is found for an index or a key, and whether the
 * game's own language files keep their rules. The tests of the first kind use short strings or a
 * catalogue of a few invented files, which LoadFrench puts in place of the real ones. The others
 * go through the real files that Files finds, or load them by language. Their messages tell the
 * writer of a table what to change.
 */
using System.Text.RegularExpressions;

namespace Kelu.Tests;

public class TextTableTests : GameTest
{
    [Fact]
    public void ListsSkipBlankLinesAndCommentsAndKeepAllElse()
    {
        string[] expected = ["/", " a // b ", "one\ntwo", "\\t and \\", "\\\n"];
        // A lone carriage return ends a line too, so "/" and the blank rest are two lines. Only a
        // line that begins with "//" is a comment, and spaces at the ends are kept. A backslash
        // and n become a line break even after another backslash, which then stays; other escapes
        // are left alone.
        Assert.Equal(expected, TextFile.ReadList("// note\r\n/\r \t\n a // b \n\none\\ntwo\n\\t and \\\n\\\\n"));
    }

    [Fact]
    public void KeyedLinesSplitAtTheirFirstComma()
    {
        Assert.Equal([("k", " a,b,\nc"), ("z", "")], TextFile.ReadKeyed("// note\r\n\r\nno comma\n k , a,b,\\nc\n  ,no key\nz,"));
        AssertLogged("Line: 2 is iregal.");
        AssertLogged("Line: 4 is iregal.");
    }

    [Fact]
    public void BeforeTheFirstLoadNothingIsFound()
    {
        Assert.Null(qzTextManager.GetText(0));
        Assert.Null(qzTextManager.GetTextMgName(1, 0));
        // A full key comes back unchanged when it is not found, whereas numbers give null.
        Assert.Equal("_1_0", qzTextManager.GetTextMgName("_1_0"));
    }

    [Fact]
    public void ALanguageReadsItsOwnTablesAndEnglishWhereItHasNone()
    {
        LoadFrench(
            ("_fr/keluTextTable_fr", "Choisir"), ("_us/keluTextTable_us", "Select"), ("_us/MgName_us", "_12_0,Cut\n_12_2,Chop"));
        Assert.Equal("Choisir", keluTextTable.Get(eKELU_TEXT.BTN_SELECT));
        Assert.Equal("Chop", keluMgNameText.GetTextMgName(12, 2));
        // _12_3 stands in no table, so the name of _12_0 is used instead. GetTextMgNameTest does
        // without this fallback and gives null.
        Assert.Equal("Cut", keluMgNameText.GetTextMgName(12, 3));
        Assert.Null(qzTextManager.GetTextMgNameTest(12, 3));
        Assert.Null(qzTextManager.GetText(1));
        Assert.Null(qzTextManager.GetText(-1));
        AssertLogged("GetTextMgName( _12_3 ) not Registerd Text");
        AssertLogged("GetText( 1 ) out of range");
        AssertLogged("GetText( -1 ) out of range");
        AssertLogged("Languages/_fr/IngredName_fr file not found.");
    }

    [Fact]
    public void AMissingFileLeavesTheLaterTablesEmpty()
    {
        LoadFrench(("_fr/keluTextTable_fr", "Choisir"), ("_fr/RecipeName_fr", "Soupe"));
        // MgName is missing in French and in English, and loading ends there. The recipe names
        // come later, so they stay empty although their French file exists.
        Assert.Null(qzTextManager.GetTextRecipeName(0));
        AssertLogged("MgName_fr file not found.");
        AssertLogged("GetTextRecipeName( 0 ) out of range");
    }

    [Fact]
    public void WhatIsDamagedIsReadInEnglish()
    {
        LoadFrench(
            ("_fr/keluTextTable_fr", "Choisir"), ("_us/keluTextTable_us", "Select\nBack"),
            ("_fr/MgName_fr", "_1_0,Couper"), ("_us/MgName_us", "_1_0,Cut\n_2_0,Chop"));
        // A list is found by position, so one with too few lines is replaced as a whole, and even
        // "Choisir" gives way to "Select". In a keyed table only the missing keys are taken from
        // English: "Couper" stays and "Chop" is added.
        Assert.Equal(("Select", "Back"), (qzTextManager.GetText(0), qzTextManager.GetText(1)));
        Assert.Equal(("Couper", "Chop"), (qzTextManager.GetTextMgName(1, 0), qzTextManager.GetTextMgName(2, 0)));
        AssertLogged("keluTextTable_fr has 1 texts instead of 2");
        AssertLogged("IngredName_fr file not found.");
    }

    [Fact]
    public void EveryLanguageLoadsAndCanBeShown()
    {
        foreach (var found in Translation.AllSuffixes.Select(suffix => new Translation(suffix)))
        {
            var language = found.Code;
            qzLanguage.SetSysLanguage(language);
            qzTextManager.Initialize(language);
            // The last identifier is enough, because a list that is too short has no text at that
            // index.
            Assert.NotNull(keluTextTable.Get(eKELU_TEXT.MAX - 1));
            Assert.NotNull(SysText.Get(eKELU_SYS_TEXT.MAX - 1));
            Assert.NotNull(keluTextTable_Harvest.Get(eKELU_TEXT_HARVEST.MAX - 1));
        }
        Assert.All(Files("*").SelectMany(file => TextFile.ReadList(File.ReadAllText(file))), line =>
            Assert.True(Fonts.CanShow(line), line));
    }

    /// <summary>The program has its own, so that a change in the file alone would never be seen.</summary>
    [Fact]
    public void TheSimplifiedChineseFileHasTheCaptionsOfTheProgram()
    {
        var english = new Translation(Translation.English).Read(qzTextManager.MgName)!;
        qzLanguage.SetSysLanguage(LANGUAGE_CODE.SIMP_CHINESE);
        qzTextManager.Initialize(LANGUAGE_CODE.SIMP_CHINESE);
        // Captions without a "_0_" entry in the English table are skipped. Spaces around the
        // program's own caption do not count.
        Assert.All(Enum.GetValues<keluText_EnglishTbl.eTEXT>().Where(caption => english.ContainsKey($"_0_{caption}")), caption =>
            Assert.Equal(keluText_EnglishTbl.GetTextName(caption).Trim(), keluMgNameText.Shared($"{caption}")));
        qzLanguage.SetSysLanguage(LANGUAGE_CODE.TRAD_CHINESE);
        qzTextManager.Initialize(LANGUAGE_CODE.TRAD_CHINESE);
        Assert.Equal("時間到！", keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.TIMES_UP));
    }

    [Theory]
    [InlineData(qzTextManager.keluTextTable, typeof(eKELU_TEXT))]
    [InlineData(qzTextManager.SnsMessage, typeof(eKELU_SYS_TEXT))]
    [InlineData(qzTextManager.FarmFishingName, typeof(eKELU_TEXT_HARVEST))]
    [InlineData(qzTextManager.RecipeName, null)]
    [InlineData(qzTextManager.KeluMessage, null)]
    public void ExactlyOneLineStandsUnderEachIdentifier(string table, Type? identifiers) =>
        Assert.All(Files($"{table}_*"), file =>
        {
            string name = Path.GetFileName(file);
            // The group in the pattern makes Split return the identifiers as well: first whatever
            // stands above the first one, then identifier and contents by turns, which Chunk(2)
            // pairs.
            string[] pieces = Regex.Split(File.ReadAllText(file), @"^// (\d+ \w+)$", RegexOptions.Multiline);
            Assert.Empty(TextFile.ReadList(pieces[0]));
            foreach (var (index, entry) in pieces[1..].Chunk(2).Index())
            {
                // The numbers must run from 0 without a gap. Where the table has an enum, the name
                // must be that of the member with this value; otherwise only the number is
                // checked.
                Assert.StartsWith($"{index} {(identifiers == null ? "" : Enum.GetName(identifiers, index))}", entry[0]);
                // ReadList leaves out comments and blank lines, so notes may stand beside the one
                // text.
                Assert.True(TextFile.ReadList(entry[1]).Count() == 1, $"{name}: exactly one line must stand under {entry[0]}.");
            }
        });

    /// <summary>Many people write into these tables at once, and a merge may shuffle or double their lines.</summary>
    [Theory]
    [InlineData(qzTextManager.MgName, @"^_(\d+)_")]
    [InlineData(qzTextManager.IngredName, @"^(\d+)$")]
    public void KeysStandOnceAndInTheOrderOfTheirNumbers(string table, string numberOfKey) =>
        Assert.All(Files($"{table}_*"), file =>
        {
            int lastNumber = 0;
            var keys = new HashSet<string>();
            foreach (var (key, _) in TextFile.ReadKeyed(File.ReadAllText(file)))
            {
                var number = Regex.Match(key, numberOfKey);
                Assert.True(number.Success, $"{key} is no key of this table.");
                Assert.True(keys.Add(key), $"{key} stands twice: keep the text that is right.");
                // Equal numbers are allowed, since _12_0 and _12_2 both count as 12; their order
                // among themselves is not checked.
                Assert.True(int.Parse(number.Groups[1].Value) >= lastNumber, $"{key} stands below {lastNumber}: move it up.");
                lastNumber = int.Parse(number.Groups[1].Value);
            }
        });

    static string[] Files(string pattern) =>
        Directory.GetFiles(Path.Combine(AssetFiles.Folder, "Languages"), pattern + ".txt", SearchOption.AllDirectories);

    void LoadFrench(params (string Path, string Contents)[] files)
    {
        var catalogue = new Catalogue();
        foreach (var (path, contents) in files)
            catalogue.Asset("Languages/" + path, () => contents);
        // The catalogue holds nothing but the given files, so any other table counts as missing.
        Restart(settings => settings with { Catalogue = catalogue });
        qzLanguage.SetSysLanguage(LANGUAGE_CODE.FRENCH);
        // The tables come from the language set before, not from the argument: Japanese is passed,
        // yet the French files are read. The result is true even when files are missing.
        Assert.True(qzTextManager.Initialize(LANGUAGE_CODE.JAPANESE));
    }
}
