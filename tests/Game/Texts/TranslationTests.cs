using System.Text.RegularExpressions;

namespace Kelu.Tests;

/// <summary>
/// What holds for the texts of every language. <c>tools/check-texts de</c> runs these tests for one of them within seconds.
/// </summary>
public partial class TranslationTests : GameTest
{
    const string ChosenVariable = "KELU_LANGUAGE";

    static readonly Translation s_english = new(Translation.English);

    public static TheoryData<string> Languages =>
        Environment.GetEnvironmentVariable(ChosenVariable) is { } chosen
            ? [chosen]
            : [.. Translation.AllSuffixes];

    [Theory]
    [MemberData(nameof(Languages))]
    public void EveryTextIsTranslated(string suffix)
    {
        if (suffix != Translation.English) Report(suffix, Compare);
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void EveryTextFitsItsPlaces(string suffix) => Report(suffix, Measure);

    /// <summary>Neighbours understand each other, yet each would notice at once that a game was made for the other.</summary>
    [Theory]
    [InlineData("_pt", "_br")]
    [InlineData("_sp", "_mx")]
    [InlineData("_ms", "_id")]
    [InlineData("_ck", "_cn")]
    [InlineData("_jp", "_jpk")]
    public void NoLanguageIsACopyOfItsNeighbour(string one, string other)
    {
        const float MostAlike = 0.9f;
        if (new Translation(one).Read(qzTextManager.MgName) is not { } texts
            || new Translation(other).Read(qzTextManager.MgName) is not { } others) return;
        int same = texts.Count(text => others.GetValueOrDefault(text.Key) == text.Value);
        Assert.True(same < MostAlike * texts.Count, $"{one} and {other} have {same} of {texts.Count} texts of MgName in common.");
    }

    /// <summary>Nobody sees the marks between its words, so a wrong one shows only where a line happens to break.</summary>
    [Fact]
    public void ThaiLinesBreakOnlyBetweenWords()
    {
        const string Mark = "\u200B";
        var thai = new Translation("_th");
        var captions = thai.Read(qzTextManager.MgName)!;
        string[] names = [captions["_0_Kelu"], captions["_0_Brom"]];
        string[] tables = [.. Translation.Lists, .. Translation.KeyedTables, .. Translation.Pages];
        Assert.All(tables.SelectMany(table => thai.Read(table)!.Values), text =>
        {
            Assert.DoesNotMatch(HalfAThaiWord(), text);
            Assert.All(names, name => Assert.Equal(text.Replace(Mark, "").Split(name).Length, text.Split(name).Length));
        });
    }

    /// <summary>
    /// A mark before a sign that needs a letter, behind a vowel that does, beside a lone letter, or before letters that are
    /// silent.
    /// </summary>
    [GeneratedRegex("""
        \u200B[\u0E30-\u0E3A\u0E45\u0E47-\u0E4E] | [\u0E40-\u0E44]\u200B |
        (?<![\u0E00-\u0E7F])[ก-ฮ-[ณ]]\u200B | \u200B[ก-ฮ-[ณ]](?![\u0E00-\u0E7F]) | \u200B[ก-ฮ]{1,2}[\u0E34\u0E38]?\u0E4C
        """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex HalfAThaiWord();

    /// <summary>A plain space looks the same, but where a line is full it leaves the mark alone on the next one.</summary>
    [Fact]
    public void FrenchMarksStayOnTheLineOfTheirWord()
    {
        var french = new Translation("_fr");
        string[] tables = [.. Translation.Lists, .. Translation.KeyedTables, .. Translation.Pages];
        Assert.All(tables.SelectMany(table => french.Read(table)!.Values), text => Assert.DoesNotMatch("« | [!?:;»]", text));
    }

    static void Report(string suffix, Func<Translation, IEnumerable<string>> check)
    {
        var language = new Translation(suffix);
        Assert.True(language.Exists, $"{language.Code} has no texts: assets/Languages/{suffix} is missing.");
        var faults = check(language).ToList();
        Assert.True(faults.Count == 0, $"{language.Code} has {faults.Count} faults:\n{string.Join('\n', faults)}");
    }

    static string Shown(string text) => text.Replace("\n", "\\n");

    static string TagOf(Translation language)
    {
        qzLanguage.SetSysLanguage(language.Code);
        return TextRenderer.DefaultLanguage;
    }
}
