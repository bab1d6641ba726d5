/*
 * Marks pictures as completed and pieces as uncovered, and stores times for each picture.
 * PuzzleWith checks the picture number, Picture builds on it to find a picture's record, and
 * PiecesWith adds the check of the piece number. A number at or above its limit is logged as an
 * error and gives null, so nothing is looked up in the puzzle's lists.
 */
using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// The picture puzzle (eawase): pictures completed, pieces uncovered, and a best time for each type of puzzle.
public static partial class keluSaveData
{
    static KELU_SAVE_EAWASE? Puzzle => Record?.m_strEawase;

    public static void SET_SAVE_EAWASE_POPUP_OK(byte flg) => Puzzle?.m_PopFlg = flg;
    public static int GET_SAVE_EAWASE_POPUP_OK() => Puzzle?.m_PopFlg ?? 0;

    /// <summary>
    /// Independent of the pieces: completing a picture doesn't mark them, and uncovering the last
    /// piece doesn't complete the picture.
    /// </summary>
    public static void SET_SAVE_EAWASE_COMPLETE(int iPicNo) =>
        PuzzleWith(iPicNo)?.m_listClearData_Pic.SetEntry(iPicNo, EAWASE_SAVE_ON);
    public static byte GET_SAVE_EAWASE_COMPLETE(int iPicNo) => PuzzleWith(iPicNo)?.m_listClearData_Pic.EntryAt(iPicNo) ?? 0;

    public static void SET_SAVE_EAWASE_PIECE_CLEAR(int iPicNo, int iPiece) =>
        PiecesWith(iPicNo, iPiece).SetEntry(iPiece, EAWASE_SAVE_ON);
    public static byte GET_SAVE_EAWASE_PIECE_CLEAR(int iPicNo, int iPiece) => PiecesWith(iPicNo, iPiece).EntryAt(iPiece);

    /// <summary>
    /// The overloads without a rank work on time entry 0.
    /// </summary>
    public static void SET_SAVE_EAWASE_TIME(int iPicNo, int iHour, int iMinute, int iSecond) =>
        SET_SAVE_EAWASE_TIME(iPicNo, 0, iHour, iMinute, iSecond);

    /// <summary>
    /// Replaces the stored time without comparing, so the caller has to check that the new one is
    /// better: 0:02:00 would overwrite 0:01:30.
    /// </summary>
    public static void SET_SAVE_EAWASE_TIME(int iPicNo, int iRank, int iHour, int iMinute, int iSecond)
    {
        if (Picture(iPicNo)?.m_listTimeData.EntryAt(iRank) is { } time)
            (time.m_ucHour, time.m_ucMinute, time.m_ucSecond) = ((byte)iHour, (byte)iMinute, (byte)iSecond);
    }

    public static bool GET_SAVE_EAWASE_TIME(int iPicNo, out int iHour, out int iMinute, out int iSecond) =>
        GET_SAVE_EAWASE_TIME(iPicNo, 0, out iHour, out iMinute, out iSecond);

    /// <summary>
    /// True says that the entry exists, not that a time was ever recorded in it. Without an entry
    /// all three values are 0.
    /// </summary>
    public static bool GET_SAVE_EAWASE_TIME(int iPicNo, int iRank, out int iHour, out int iMinute, out int iSecond)
    {
        var time = Picture(iPicNo)?.m_listTimeData.EntryAt(iRank);
        (iHour, iMinute, iSecond) = time == null ? default : (time.m_ucHour, time.m_ucMinute, time.m_ucSecond);
        return time != null;
    }

    static KELU_SAVE_EAWASE? PuzzleWith(int picture)
    {
        if (picture < SAVE_EAWASE_PIC_MAX)
            return Puzzle;
        qzDebug.Error($"PIC番号がオーバーしています。{picture}");
        return null;
    }

    static KELU_SAVE_EAWASE_PIECE_DATA? Picture(int picture) => PuzzleWith(picture)?.m_listPieceData.EntryAt(picture);

    /// <summary>
    /// The piece is checked first, so when both numbers are too high just the piece is reported.
    /// </summary>
    static List<byte>? PiecesWith(int picture, int piece)
    {
        if (piece < SAVE_EAWASE_PIECE_MAX)
            return Picture(picture)?.m_listPieceClear;
        qzDebug.Error($"Piece番号がオーバーしています。{piece}");
        return null;
    }
}
