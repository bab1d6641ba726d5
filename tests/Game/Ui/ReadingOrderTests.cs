/*
 * Checks that ReadingOrder mirrors positions and text anchors left to right for Arabic and Persian
 * and leaves them as they are for English, once qzLanguage has set the system language.
 */
namespace Kelu.Tests;

public sealed class ReadingOrderTests : UiTest
{
    [Theory]
    [InlineData(LANGUAGE_CODE.ENGLISH, -30, TextAnchor.MiddleLeft, TextAnchor.UpperRight)]
    [InlineData(LANGUAGE_CODE.ARABIC, 30, TextAnchor.MiddleRight, TextAnchor.UpperLeft)]
    [InlineData(LANGUAGE_CODE.PERSIAN, 30, TextAnchor.MiddleRight, TextAnchor.UpperLeft)]
    public void ARowBeginsWhereItsLanguageDoes(LANGUAGE_CODE language, float start, TextAnchor label, TextAnchor value)
    {
        qzLanguage.SetSysLanguage(language);
        // Just X changes sign; Y and Z come back unchanged.
        Assert.Equal(new Vector3(start, 5, 1), ReadingOrder.Along(new Vector3(-30, 5, 1)));
        Assert.Equal(label, ReadingOrder.Along(TextAnchor.MiddleLeft));
        Assert.Equal(value, ReadingOrder.Along(TextAnchor.UpperRight));
        Assert.Equal(TextAnchor.MiddleCenter, ReadingOrder.Along(TextAnchor.MiddleCenter));
    }
}
