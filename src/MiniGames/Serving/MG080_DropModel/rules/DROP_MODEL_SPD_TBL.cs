using static Kelu.MiniGames.MG080.DROP_MODEL_COMMAND_SPD_;

namespace Kelu.MiniGames.MG080;

/// <summary>How a flick turned out. "Buttobi" is what flies off.</summary>
enum DROP_MODEL_COMMAND_SPD_ { SLOW, GOOD, FAST, BUTTOBI_FAST }

/// <summary>What a flick of one kind does.</summary>
/// <param name="SwingAnimCnt">The frames of the mould's swing.</param>
/// <param name="FallAnimCnt">Those of the pudding's fall, and of the moment after it has landed.</param>
readonly record struct DROP_MODEL_SPD_TBL(float SwingAnimCnt, float FallAnimCnt, SE MoveSeNo)
{
    static readonly DROP_MODEL_SPD_TBL[] DropModelSpdTbl =
    [
        new(30, 30, SE.SE_KYOTSU_TOBUOTO_HANYOU),
        new(12, 14, SE.SE_HOTDOG_TE_UGOKASU),
        new(8, 10, SE.SE_HOTDOG_TE_UGOKASU),
        new(4, 6, SE.SE_HOTDOG_TE_UGOKASU),
    ];

    public static DROP_MODEL_SPD_TBL Of(DROP_MODEL_COMMAND_SPD_ speed) => DropModelSpdTbl[(int)speed];

    public static DROP_MODEL_COMMAND_SPD_ GetDropModel_TblNo(eTPSPEED speed) => speed switch
    {
        eTPSPEED.NORMAL => GOOD,
        eTPSPEED.FAST => FAST,
        eTPSPEED.MAX => BUTTOBI_FAST,
        _ => SLOW,
    };
}
