/*
 * Checks how the language is read from the environment variables, which Set fills in the order of
 * s_variables. They belong to the whole process, so their values are kept before each case and put
 * back by Dispose.
 */
namespace Kelu.Tests;

public sealed class SystemLanguageTests : IDisposable
{
    static readonly string[] s_variables = ["LC_ALL", "LC_MESSAGES", "LANG"];

    readonly string?[] _before = Array.ConvertAll(s_variables, Environment.GetEnvironmentVariable);

    /// <summary>
    /// An earlier variable wins even if it names no language, as C.UTF-8 does over de_DE.UTF-8.
    /// Encoding and modifier are dropped and the underscore becomes a hyphen: sr_RS@latin gives
    /// sr-RS.
    /// </summary>
    [Theory]
    [InlineData(null, null, "pt_BR.UTF-8", "pt-BR")]
    [InlineData("", "es_MX.UTF-8", "en_GB.UTF-8", "es-MX")]
    [InlineData("zh_TW", "de_DE", "de_DE", "zh-TW")]
    [InlineData(null, null, "sr_RS@latin", "sr-RS")]
    [InlineData("C.UTF-8", null, "de_DE.UTF-8", "en")]
    [InlineData(null, null, "POSIX", "en")]
    [InlineData(null, null, null, "en")]
    public void TheFirstVariableThatIsSetNamesTheLanguage(string? all, string? messages, string? lang, string tag)
    {
        Set([all, messages, lang]);
        // OfEnvironment answers null where no language is named, as for C and POSIX.
        Assert.Equal(tag, SystemLanguage.OfEnvironment() ?? "en");
    }

    public void Dispose() => Set(_before);

    static void Set(string?[] values)
    {
        // A null value removes the variable, so one that was missing before is missing again
        // afterwards.
        foreach (var (variable, value) in s_variables.Zip(values)) Environment.SetEnvironmentVariable(variable, value);
    }
}
