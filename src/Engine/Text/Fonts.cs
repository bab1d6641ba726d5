using System.Globalization;
using System.Text;

namespace Kelu.Engine;

/// <summary>Chooses a font for each character, so that any text can be shown whatever the language is.</summary>
public static class Fonts
{
    /// <summary>Fonts and their shapers serve one thread at a time.</summary>
    internal static readonly Lock Gate = new();

    static readonly FontFace Rounded = new("MPlusRounded");
    static readonly FontFace Baloo = new("Baloo", scale: 1.1f, extraSpace: 0.12f);
    static readonly FontFace Arabic = new("BalooBhaijaan", scale: 1.1f, extraSpace: 0.12f);
    static readonly FontFace Thai = new("Mali");
    static readonly FontFace Korean = new("Jua", scale: 1.08f, extraSpace: 0.06f);
    static readonly FontFace Simplified = new("NotoSansSC", softening: 0.045f);
    static readonly FontFace Traditional = new("ChironGoRoundTC");
    static readonly FontFace[] Fallbacks = [Rounded, Baloo, Arabic, Thai, Korean, Simplified, Traditional];

    /// <summary>Whether the fonts hold every character of a text.</summary>
    public static bool CanShow(string text)
    {
        lock (Gate)
        {
            return text.EnumerateRunes()
                .All(character => IsInvisible(character) || Fallbacks.Any(face => face.Has(character.Value)));
        }
    }

    internal static FontFace For(Rune character, string language, FontFace? before)
    {
        if (before != null && (IsInvisible(character) || StaysWithLetterBefore(character) && before.Has(character.Value)))
            return before;
        var preferred = Preferred(character, language);
        return preferred.Has(character.Value) ? preferred : Array.Find(Fallbacks, face => face.Has(character.Value)) ?? Rounded;
    }

    // Digits and plain Latin look the same everywhere, except among Vietnamese letters, which they must match.
    // The rounded font is Japanese: its ellipsis floats at half height.
    static FontFace Preferred(Rune character, string language) => language switch
    {
        "vi" when !Rune.IsDigit(character) => Baloo,
        _ when character.IsAscii => Rounded,
        not ("ja" or "ko" or "zh-Hans" or "zh-Hant") when character.Value == '…' => Baloo,
        "zh-Hans" => Simplified,
        "zh-Hant" => Traditional,
        _ => Rounded,
    };

    static bool IsInvisible(Rune character) =>
        Rune.GetUnicodeCategory(character) is UnicodeCategory.Format or UnicodeCategory.Control;

    static bool StaysWithLetterBefore(Rune character) => Rune.GetUnicodeCategory(character)
        is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.EnclosingMark
        or UnicodeCategory.SpaceSeparator;
}
