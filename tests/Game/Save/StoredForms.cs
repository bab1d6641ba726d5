namespace Kelu.Tests;

/// <summary>JSON that players' saves hold. If a change needs an edit here other than a new key, it breaks those saves.</summary>
static class StoredForms
{
    /// <summary>Every kind of record as its constructor makes it; the line breaks are not part of it.</summary>
    public const string NewRecords = """
        GOLD
        """;
}
