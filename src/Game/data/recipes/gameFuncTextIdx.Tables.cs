using static Kelu.Game.GAME_NO_DEF;

namespace Kelu.Game;

public static partial class gameFuncTextIdx
{
    // Game, variant, name number.
    static readonly GAME_FUNC_TEXT_IDX_TBL[] s_clsGmTextIdxTbl =
    [
        new(_004, 3, 1),
        new(_015, 0, 1),
        new(_020, 0, 3), new(_020, 1, 2), new(_020, 2, 1), new(_020, 5, 2), new(_020, 6, 1), new(_020, 7, 2),
        new(_022, 1, 1), new(_022, 3, 1), new(_022, 2, 1),
        new(_027, 1, 1), new(_027, 2, 2), new(_027, 3, 1),
        new(_039, 2, 1),
        new(_043, 2, 1), new(_043, 3, 1),
        new(_045, 1, 1), new(_045, 2, 2),
        new(_046, 1, 1), new(_046, 3, 1), new(_046, 4, 1), new(_046, 5, 1),
        new(_059, 0, 1), new(_059, 2, 1), new(_059, 3, 1),
        new(_061, 0, 1),
        new(_071, 1, 1), new(_071, 3, 3),
        new(_096, 1, 1),
        new(_105, 5, 1),
        new(_109, 1, 1),
        new(_113, 0, 1), new(_113, 1, 5), new(_113, 2, 2), new(_113, 3, 3), new(_113, 4, 1), new(_113, 5, 6),
        new(_113, 6, 7), new(_113, 7, 8),
        new(_114, 0, 2), new(_114, 1, 2), new(_114, 2, 3), new(_114, 3, 2), new(_114, 4, 2),
        new(_115, 1, 1), new(_115, 2, 1), new(_115, 3, 4), new(_115, 4, 3), new(_115, 5, 4), new(_115, 6, 5),
        new(_115, 7, 6),
        new(_121, 1, 1),
        new(_125, 0, 1),
        new(_131, 0, 1),
        new(_139, 1, 1),
        new(_262, 1, 1), new(_262, 4, 1), new(_262, 5, 1), new(_262, 6, 1), new(_262, 8, 1),
        new(_277, 1, 1),
        new(_297, 0, 1), new(_297, 1, 1), new(_297, 2, 2),
        new(_302, 0, 1),
        new(_316, 3, 1),
        new(_317, 0, 1), new(_317, 1, 1),
        new(_321, 1, 1), new(_321, 2, 2), new(_321, 3, 1),
        new(_341, 1, 1),
        new(_366, 1, 1),
        new(_374, 0, 1), new(_374, 1, 1), new(_374, 2, 3), new(_374, 3, 2), new(_374, 4, 4), new(_374, 5, 4),
        new(_374, 6, 5), new(_374, 7, 6), new(_374, 8, 4), new(_374, 9, 7), new(_374, 10, 1),
        new(_384, 1, 1),
    ];

    // Game, message number.
    static readonly GAME_FUNC_TEXT_IDX_KELUMESS_TBL[] s_clsGmTextIdxTbl_KeluMess =
    [
        new(_001, 1), new(_002, 5), new(_003, 11), new(_004, 1), new(_005, 9), new(_006, 2), new(_010, 20), new(_012, 20),
        new(_015, 20), new(_016, 10), new(_017, 20), new(_020, 17), new(_022, 7), new(_024, 8), new(_027, 16),
        new(_030, 11), new(_031, 10), new(_034, 9), new(_037, 20), new(_039, 13), new(_042, 12), new(_044, 13),
        new(_046, 1), new(_048, 1), new(_049, 11), new(_052, 13), new(_054, 13), new(_058, 13), new(_059, 1), new(_060, 8),
        new(_061, 9), new(_065, 1), new(_071, 20), new(_078, 17), new(_080, 10), new(_090, 19), new(_093, 13), new(_096, 2),
        new(_097, 13), new(_105, 13), new(_107, 18), new(_108, 1), new(_109, 1), new(_112, 9), new(_113, 17), new(_114, 20),
        new(_115, 1), new(_117, 12), new(_118, 14), new(_120, 1), new(_121, 13), new(_125, 1), new(_126, 21), new(_128, 13),
        new(_131, 13), new(_136, 12), new(_139, 11), new(_141, 13), new(_142, 1), new(_146, 1), new(_161, 8), new(_171, 13),
        new(_184, 8), new(_202, 4), new(_206, 1), new(_207, 11), new(_216, 11), new(_230, 13), new(_233, 1), new(_246, 20),
        new(_262, 3), new(_267, 22), new(_277, 2), new(_295, 13), new(_297, 13), new(_302, 10), new(_305, 22),
        new(_306, 13), new(_310, 20), new(_311, 11), new(_316, 13), new(_321, 12), new(_326, 1), new(_328, 17),
        new(_334, 8), new(_337, 6), new(_341, 10), new(_353, 13), new(_357, 13), new(_359, 13), new(_368, 1), new(_374, 8),
        new(_384, 20), new(_502, 1),
    ];

    // Game, variant, message number: the variants for which Kelu says something else.
    static readonly GAME_FUNC_TEXT_IDX_TBL[] s_clsGmTextIdxTbl_KeluMess2 =
    [
        new(_022, 1, 5), new(_022, 3, 5), new(_022, 2, 5),
        new(_090, 1, 15),
    ];
}
