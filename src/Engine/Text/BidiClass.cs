using System.Globalization;
using System.Text;

namespace Kelu.Engine;

/// <summary>How a character takes part in the ordering of mixed directions (Unicode annex 9).</summary>
internal enum BidiClass : byte
{
    Left,
    Right,
    ArabicLetter,
    Number,
    ArabicNumber,
    Sign,
    Unit,
    Separator,
    Mark,
    Space,
    Neutral,
}

internal static class BidiClasses
{
    public static BidiClass Of(Rune character) => character.Value switch
    {
        >= '0' and <= '9' or >= 0x6F0 and <= 0x6F9 => BidiClass.Number,
        >= 0x660 and <= 0x669 or 0x66B or 0x66C or >= 0x600 and <= 0x605 or 0x6DD => BidiClass.ArabicNumber,
        '+' or '-' or 0x2212 => BidiClass.Sign,
        ',' or '.' or ':' or '/' or 0xA0 or 0x60C or 0x202F => BidiClass.Separator,
        '#' or '$' or '%' or 0x66A or 0xB0 or 0xB1 or >= 0xA2 and <= 0xA5 or >= 0x20A0 and <= 0x20CF => BidiClass.Unit,
        0x200E => BidiClass.Left,
        0x200F => BidiClass.Right,
        0x200C or 0x200D => BidiClass.Mark,
        _ when Rune.GetUnicodeCategory(character) is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark
            => BidiClass.Mark,
        >= 0x600 and <= 0x7BF or >= 0x860 and <= 0x8FF or >= 0xFB50 and <= 0xFDFF or >= 0xFE70 and <= 0xFEFE
            => BidiClass.ArabicLetter,
        >= 0x590 and <= 0x5FF => BidiClass.Right,
        _ => Rune.GetUnicodeCategory(character) switch
        {
            <= UnicodeCategory.OtherLetter or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.LetterNumber
                => BidiClass.Left,
            UnicodeCategory.SpaceSeparator or UnicodeCategory.Control => BidiClass.Space,
            _ => BidiClass.Neutral,
        },
    };
}
