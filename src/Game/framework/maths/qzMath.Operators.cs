namespace Kelu.Game;

public static partial class qzMath
{
    /// <summary>The comparisons that the configuration may spell as text.</summary>
    public enum eCOMP_OPERATOR { NONE, EQ, NE, GT, LT, GE, LE, MAX }

    sealed record COMP_OPERATOR_TBL(eCOMP_OPERATOR m_eCompOperator, string m_strCompOperator) : IShared;

    static readonly COMP_OPERATOR_TBL[] s_clsCompOperator_Array =
    [
        new(eCOMP_OPERATOR.NONE, ""),
        new(eCOMP_OPERATOR.EQ, "=="),
        new(eCOMP_OPERATOR.NE, "!="),
        new(eCOMP_OPERATOR.GT, ">"),
        new(eCOMP_OPERATOR.LT, "<"),
        new(eCOMP_OPERATOR.GE, ">="),
        new(eCOMP_OPERATOR.LE, "<="),
        new(eCOMP_OPERATOR.MAX, ""),
    ];

    public static bool Is_CompOperator(eCOMP_OPERATOR eCompOperator, int iSrc, int iDst) => eCompOperator switch
    {
        eCOMP_OPERATOR.EQ => iSrc == iDst,
        eCOMP_OPERATOR.NE => iSrc != iDst,
        eCOMP_OPERATOR.GT => iSrc > iDst,
        eCOMP_OPERATOR.LT => iSrc < iDst,
        eCOMP_OPERATOR.GE => iSrc >= iDst,
        eCOMP_OPERATOR.LE => iSrc <= iDst,
        _ => false,
    };

    public static eCOMP_OPERATOR GetCompOperator_Enum(string strCompOperator) =>
        FindOperator(row => row.m_strCompOperator == strCompOperator).m_eCompOperator;

    public static string GetCompOperator_Str(eCOMP_OPERATOR eCompOperator) =>
        FindOperator(row => row.m_eCompOperator == eCompOperator).m_strCompOperator;

    static COMP_OPERATOR_TBL FindOperator(Predicate<COMP_OPERATOR_TBL> fits)
    {
        if (Array.Find(s_clsCompOperator_Array, fits) is { } row) return row;
        qzDebug.Warning("GetCompOperator : no such operator.");
        return s_clsCompOperator_Array[0];
    }
}
