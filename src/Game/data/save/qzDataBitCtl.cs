namespace Kelu.Game;

/// <summary>
/// Packs entries of 1 to 8 bits into a list of bytes, most significant bit first and across byte boundaries, and handles
/// single bits of a flag word, least significant bit first.
/// </summary>
public static class qzDataBitCtl
{
    const int ByteBits = 8;
    const int WordBits = 32;

    public static void SetDataBit(List<byte> pucData_Array, int ucInData, int ucBitNum, int sIndex)
    {
        var value = (byte)ucInData;
        if (value >= 1 << ucBitNum)
        {
            qzDebug.Error($"データがオーバーしています。{value}:{1 << ucBitNum}");
            return;
        }

        var place = new Place(ucBitNum, sIndex);
        var bits = value << place.Shift;
        if (DEBUG_LOG(pucData_Array, place.First))
            return;
        pucData_Array[place.First] = (byte)(pucData_Array[place.First] & ~(place.Mask >> ByteBits) | bits >> ByteBits);
        if (place.SpansTwo && !DEBUG_LOG(pucData_Array, place.First + 1))
            pucData_Array[place.First + 1] = (byte)(pucData_Array[place.First + 1] & ~place.Mask | bits);
    }

    /// <summary>The entry; 0 when any of it lies outside the list.</summary>
    public static byte GetDataBit(List<byte> pucData_Array, int ucBitNum, int sIndex)
    {
        if (!GetDataAddress(pucData_Array, ucBitNum, sIndex, out var first, out var second))
            return 0;
        var place = new Place(ucBitNum, sIndex);
        var pair = pucData_Array[first] << ByteBits | pucData_Array.EntryAt(second);
        return (byte)((pair & place.Mask) >> place.Shift);
    }

    public static void ClearDataBit(List<byte> pucData_Array, int ucBitNum, int sIndex) =>
        SetDataBit(pucData_Array, 0, ucBitNum, sIndex);

    /// <summary>Finds the one or two bytes of an entry (-1 for none); false when one lies outside the list.</summary>
    public static bool GetDataAddress(
        List<byte> pucData_Array, int ucBitNum, int sIndex, out int iRet_Address00, out int iRet_Address01)
    {
        var place = new Place(ucBitNum, sIndex);
        iRet_Address00 = pucData_Array.HasIndex(place.First) ? place.First : -1;
        iRet_Address01 = iRet_Address00 >= 0 && place.SpansTwo && pucData_Array.HasIndex(place.First + 1) ? place.First + 1 : -1;
        return (place.SpansTwo ? iRet_Address01 : iRet_Address00) >= 0;
    }

    public static uint SetDataOneBit(uint uiData, int iIndex) => uiData | 1u << iIndex;
    public static bool IsDataOneBit(uint uiData, int iIndex) => (uiData & 1u << iIndex) != 0;
    public static uint ClearDataOneBit(uint uiData, int iIndex) => uiData & ~(1u << iIndex);

    /// <summary>The word as 32 digits, bit 0 first.</summary>
    public static string GetString_Bit(uint uiPara) =>
        string.Concat(Enumerable.Range(0, WordBits).Select(bit => IsDataOneBit(uiPara, bit) ? '1' : '0'));

    /// <summary>The number of bits that are set.</summary>
    public static int GetBitNo(uint uiPara) => BitOperations.PopCount(uiPara);

    static bool DEBUG_LOG(List<byte> list, int iIndex)
    {
        if (list.HasIndex(iIndex))
            return false;
        qzDebug.Error($"バッファオーバー {iIndex}:{list.Count}");
        return true;
    }

    /// <summary>Where an entry lies in the 16 bits made of its first byte and the next.</summary>
    readonly struct Place(int width, int index)
    {
        public int First { get; } = index is < 0 or > short.MaxValue ? -1 : width * index / ByteBits;
        public int Shift { get; } = 2 * ByteBits - width - width * index % ByteBits;
        public int Mask => (1 << width) - 1 << Shift;
        public bool SpansTwo => Shift < ByteBits;
    }
}
