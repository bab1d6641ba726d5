using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;
using Ornament = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_ACCE_KAMIKAZARI;

namespace Kelu.Game;

/// <summary>The hair ornaments (nekomimi: cat ears; hanakanmuri: a wreath of flowers).</summary>
public enum eKELU_SAVE_USE_ITEM_KELUISHOU_ACCE_KAMIKAZARI
{
    NONE, _HEADBAND, _NEKOMIMI, _MAIDHEADBAND, _HANAKANMURI, _RIBBON, _SUNGLASS, MAX,
}

/// <summary>Which body model each costume uses, and where the hair ornament sits on each head.</summary>
public static class keluControlTbl
{
    const float PositionScale = 5.5f;

    static readonly int[] SixColors = [0, 1, 2, 3, 4, 5];

    public static readonly KELU_TBL[] s_clsKeluTbl_Array =
    [
        new(),
        .. Rows(BodyKind._APRON01, 0, SixColors),
        .. Rows(BodyKind._APRON02, 0, SixColors),
        .. Rows(BodyKind._APRON03, 0, SixColors),
        new(BodyKind._HALLOWEEN),
        new(BodyKind._CHRISTMAS),
        new(BodyKind._NEWYEAR),
        new(BodyKind._VALENTINE),
        new(BodyKind._SPRING),
        new(BodyKind._MOTHERS_DAY),
        .. Rows(BodyKind._MINZOKU, 1, SixColors),
        .. Rows(BodyKind._KIMONO, 2, SixColors),
        .. Rows(BodyKind._PATISSIERE, 3, SixColors),
        .. Rows(BodyKind._CHINA, 4, SixColors),
        .. Rows(BodyKind._CHEERLEADER, 5, SixColors),
        new(BodyKind._FATHERS_DAY),
        .. Rows(BodyKind._ALOHA, 6, [0, 1, 2, 3, 5, 4]),
        new(BodyKind._SUMMER_FESTIVAL),
        new(BodyKind._AMAZON_T, m_iTypeNo: 7),
        new(BodyKind._DOJYO, m_iTypeNo: 8),
        new(BodyKind._BROM, m_iCharaNo: 1),
        new(),
    ];

    /// <summary>The first and the last row have no size: they hide the ornament.</summary>
    public static readonly KELU_ACCE_POS_TBL[] s_clsKeluAccePosTbl_Array =
    [
        new(),
        new(new(0, -0.2f, 0), new(3, 0, 0), new(1.05f, 1.05f, 1)),
        new(new(0, 0, -0.5f), new(10, 0, 0), new(1.075f, 1.075f, 1)),
        new(new(0, 0.3f, 0.2f), new(5, 0, 0), Vector3.One),
        new(new(0, 0.2f, 0), new(5, 0, 0), Vector3.One),
        new(new(0, 0.3f, -1), new(10, 0, 0), Vector3.One),
        new(Vector3.Zero, Vector3.Zero, Vector3.One),
        new(),
    ];

    public static readonly KELU_ACCE_TBL[] s_clsKeluAcceTbl_Array =
    [
        new(HeadKind._ZUKIN01, Ornament._SUNGLASS, 6),
        new(HeadKind._ZUKIN02, Ornament._SUNGLASS, 6),
        new(HeadKind._ZUKIN03, Ornament._SUNGLASS, 6),
        new(HeadKind._MINZOKU, Ornament._SUNGLASS, 1),
        new(HeadKind._KIMONO, Ornament._SUNGLASS, 1),
        new(HeadKind._PATISSIERE, Ornament._SUNGLASS, 6),
        new(HeadKind._CHINA, Ornament._SUNGLASS, 6),
        new(HeadKind._CHEERLEADER, Ornament._SUNGLASS, 6),
        new(HeadKind._ZUKIN01, Ornament.MAX, 5),
        new(HeadKind._ZUKIN02, Ornament.MAX, 5),
        new(HeadKind._ZUKIN03, Ornament.MAX, 5),
        new(HeadKind._MINZOKU, Ornament.MAX, 1),
        new(HeadKind._KIMONO, Ornament.MAX, 2),
        new(HeadKind._PATISSIERE, Ornament.MAX, 3),
        new(HeadKind._CHINA, Ornament.MAX, 4),
        new(HeadKind._CHEERLEADER, Ornament.MAX, 4),
        new(),
    ];

    public static KELU_TBL? GetKeluTbl(BodyKind eType_body, int iCol_body) =>
        Array.Find(s_clsKeluTbl_Array, row => row.m_eBodyType == eType_body && row.m_iColNo == iCol_body);

    public static KELU_ACCE_POS_TBL? GetKeluAccePosTbl(HeadKind eHeadType, Ornament eAccekamikazari)
    {
        var found = Array.Find(s_clsKeluAcceTbl_Array, row =>
            (row.m_eKamikazari == Ornament.MAX || row.m_eKamikazari == eAccekamikazari)
            && (row.m_eHeadType == HeadKind.MAX || row.m_eHeadType == eHeadType));
        if (found is not null) return s_clsKeluAccePosTbl_Array[found.m_iPosTblIndex];
        qzDebug.Report("keluControlTbl : GetKeluAccePosTbl() データがありません。");
        return null;
    }

    static IEnumerable<KELU_TBL> Rows(BodyKind kind, int model, int[] colors) =>
        colors.Select(color => new KELU_TBL(kind, color, 0, model));

    /// <param name="m_iCharaNo">Whose body it is: 0 Kelu's, 1 Brom's.</param>
    /// <param name="m_iTypeNo">The number of the model.</param>
    public sealed record KELU_TBL(BodyKind m_eBodyType = default, int m_iColNo = 0, int m_iCharaNo = 0, int m_iTypeNo = 0)
        : IShared;

    public sealed record KELU_ACCE_POS_TBL(Vector3 m_vec3Pos = default, Vector3 m_vec3Rot = default, Vector3 m_vec3Sca = default)
        : IShared
    {
        public Vector3 m_vec3Pos { get; } = m_vec3Pos * PositionScale;
    }

    /// <summary>MAX stands for any head, and for any ornament.</summary>
    public sealed record KELU_ACCE_TBL(
        HeadKind m_eHeadType = HeadKind.MAX, Ornament m_eKamikazari = Ornament.MAX, int m_iPosTblIndex = 0) : IShared;
}
