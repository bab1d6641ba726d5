/*
 * Computes checksums one byte at a time from tables of 256 entries. A calculation runs Init, then
 * Update for one or more blocks, each taking the context that the one before returned, then
 * GetHash; the Calc methods do this in one call. Build and Update hold the arithmetic for both
 * widths and both bit orders, and the public methods choose between them. A table must be read in
 * the width and bit order it was built for. qzCard checksums its JSON through CountCrc, and qzZlib
 * checks unpacked bytes against the gzip trailer.
 */
namespace Kelu.Game;

/// <summary>
/// Table-driven checksums: CRC-32 as in gzip, and CRC-16/ARC. "Rev" marks the reflected forms that both use;
/// the others work from the most significant bit. An empty table is filled for the standard polynomial on first use.
/// </summary>
public static class qzCRC
{
    /// <summary>
    /// The two STANDARD polynomials are in reflected form, for the Rev methods; the CCITT and POSIX
    /// ones are for the others. 0x04C11DB7 is 0xEDB88320 with its 32 bits in reverse order, so the
    /// two are not interchangeable within one form.
    /// </summary>
    public const ushort MATH_CRC16_STANDARD_POLY = 0xA001;
    public const ushort MATH_CRC16_STANDARD_INIT = 0;
    public const ushort MATH_CRC16_CCITT_POLY = 0x1021;
    public const ushort MATH_CRC16_CCITT_INIT = 0xFFFF;
    public const uint MATH_CRC32_STANDARD_POLY = 0xEDB88320;
    public const uint MATH_CRC32_STANDARD_INIT = 0xFFFFFFFF;
    public const uint MATH_CRC32_POSIX_POLY = 0x04C11DB7;
    public const uint MATH_CRC32_POSIX_INIT = 0;

    const int TableSize = 256;

    /// <summary>
    /// Serves the overloads that take no table, and stays empty until one of them first fills it.
    /// </summary>
    static readonly MATHCRC16Table m_strTable16 = new();
    static readonly MATHCRC32Table m_strTable32 = new();

    public static void MATH_CRC32InitTable() => MATH_CRC32InitTable(m_strTable32);
    public static void MATH_CRC32InitTable(MATHCRC32Table table) => MATHi_CRC32InitTableRev(table, MATH_CRC32_STANDARD_POLY);
    public static uint MATH_CRC32Init() => MATH_CRC32_STANDARD_INIT;
    /// <summary>
    /// The inversion comes once, after the last block; an inverted context must not go back into
    /// Update. Empty input gives ~0xFFFFFFFF, which is 0.
    /// </summary>
    public static uint MATH_CRC32GetHash(uint context) => ~context;

    public static uint MATH_CRC32Update(uint context, byte[] input, int length) =>
        MATH_CRC32Update(m_strTable32, context, input, length);

    public static uint MATH_CRC32Update(MATHCRC32Table table, uint context, byte[] input, int length)
    {
        // Only an empty table is filled here. One that the caller has built for another polynomial
        // is used as it is.
        if (table.table.Count == 0)
            MATH_CRC32InitTable(table);
        return MATHi_CRC32UpdateRev(table, context, input, length);
    }

    public static uint MATH_CalcCRC32(byte[] data, int dataLength) => MATH_CalcCRC32(m_strTable32, data, dataLength);

    public static uint MATH_CalcCRC32(MATHCRC32Table table, byte[] data, int dataLength) =>
        MATH_CRC32GetHash(MATH_CRC32Update(table, MATH_CRC32Init(), data, dataLength));

    public static uint CountCrc(byte[] pBuf) => MATH_CalcCRC32(pBuf, pBuf.Length);

    public static void MATH_CRC16InitTable() => MATH_CRC16InitTable(m_strTable16);
    public static void MATH_CRC16InitTable(MATHCRC16Table table) => MATHi_CRC16InitTableRev(table, MATH_CRC16_STANDARD_POLY);
    public static ushort MATH_CRC16Init() => MATH_CRC16_STANDARD_INIT;
    /// <summary>
    /// CRC-16/ARC has no final inversion, so the context already is the checksum.
    /// </summary>
    public static ushort MATH_CRC16GetHash(ushort context) => context;

    public static ushort MATH_CRC16Update(ushort context, byte[] input, int length) =>
        MATH_CRC16Update(m_strTable16, context, input, length);

    public static ushort MATH_CRC16Update(MATHCRC16Table table, ushort context, byte[] input, int length)
    {
        if (table.table.Count == 0)
            MATH_CRC16InitTable(table);
        return MATHi_CRC16UpdateRev(table, context, input, length);
    }

    public static ushort MATH_CalcCRC16(byte[] data, int dataLength) => MATH_CalcCRC16(m_strTable16, data, dataLength);

    public static ushort MATH_CalcCRC16(MATHCRC16Table table, byte[] data, int dataLength) =>
        MATH_CRC16GetHash(MATH_CRC16Update(table, MATH_CRC16Init(), data, dataLength));

    public static void MATHi_CRC32InitTableRev(MATHCRC32Table table, uint poly) => Build(table.table, poly, reflected: true);
    public static void MATHi_CRC16InitTableRev(MATHCRC16Table table, ushort poly) => Build(table.table, poly, reflected: true);
    public static void MATHi_CRC32InitTable(MATHCRC32Table table, uint poly) => Build(table.table, poly, reflected: false);
    public static void MATHi_CRC16InitTable(MATHCRC16Table table, ushort poly) => Build(table.table, poly, reflected: false);

    /// <summary>
    /// Expects a filled table, since looking up a byte in an empty one throws. Only the first
    /// length bytes count, and a length beyond the array throws; qzZlib relies on this, as its
    /// buffer is one byte longer than the text.
    /// </summary>
    public static uint MATHi_CRC32UpdateRev(MATHCRC32Table table, uint context, byte[] input, int length) =>
        Update(table.table, context, input.AsSpan(0, length), reflected: true);

    public static ushort MATHi_CRC16UpdateRev(MATHCRC16Table table, ushort context, byte[] input, int length) =>
        Update(table.table, context, input.AsSpan(0, length), reflected: true);

    public static uint MATHi_CRC32Update(MATHCRC32Table table, uint context, byte[] input, int length) =>
        Update(table.table, context, input.AsSpan(0, length), reflected: false);

    public static ushort MATHi_CRC16Update(MATHCRC16Table table, ushort context, byte[] input, int length) =>
        Update(table.table, context, input.AsSpan(0, length), reflected: false);

    /// <summary>
    /// Appends its entries, so the table must be empty on entry for entry n to belong to byte n.
    /// </summary>
    static void Build<T>(List<T> table, T poly, bool reflected) where T : IBinaryInteger<T>
    {
        var width = 8 * poly.GetByteCount();
        var leavingBit = reflected ? T.One : T.One << width - 1;
        for (var i = 0; i < TableSize; i++)
        {
            // The byte starts at the end where bits leave: the low end when reflected, otherwise
            // the top. For 32 bits, i << 24 turns negative from 128 on, but truncating keeps the
            // bits, so 128 gives 0x80000000.
            var value = T.CreateTruncating(reflected ? i : i << width - 8);
            // Each step shifts one bit out and applies the polynomial if that bit was set. With
            // 0xA001 reflected, 128 moves down to 1 in seven steps, and the eighth leaves 0xA001
            // as entry 128.
            for (var bit = 0; bit < 8; bit++)
                value = (reflected ? value >>> 1 : value << 1) ^ (T.IsZero(value & leavingBit) ? T.Zero : poly);
            table.Add(value);
        }
    }

    static T Update<T>(List<T> table, T context, ReadOnlySpan<byte> input, bool reflected) where T : IBinaryInteger<T>
    {
        var leavingByteShift = reflected ? 0 : 8 * context.GetByteCount() - 8;
        foreach (var next in input)
        {
            // The byte about to leave, combined with the next input byte, selects the entry that
            // stands for eight single-bit steps. From context 0, a reflected CRC-16 of the byte
            // 0x80 takes entry 128 and gives 0xA001.
            var leaving = byte.CreateTruncating(context >>> leavingByteShift);
            context = table[leaving ^ next] ^ (reflected ? context >>> 8 : context << 8);
        }

        return context;
    }

    public sealed class MATHCRC16Table
    {
        public readonly List<ushort> table = [];
    }

    public sealed class MATHCRC32Table
    {
        public readonly List<uint> table = [];
    }
}
