/*
 * Holds rows of a debug menu as static tables: Start rows pair a label with a name, Page rows a
 * label with a number. Qv00 and Qv01 end in the same もどる row with 3, Top's has 1, so a renumbered
 * page must be changed in each table.
 */
using static Kelu.Game.DEBUG_MENU_TBL;

namespace Kelu.Game;

public static class debugMenuTable_Qv
{
    public static readonly DEBUG_MENU_TBL[] Top = [Page("テスト", 14), Page("000～", 15), Gap, Page("もどる", 1), Gap];

    public static readonly DEBUG_MENU_TBL[] Qv00 =
    [
        Start("ＦＢ", "testFB01"),
        Start("ＡＤＳ", "testADS"),
        Start("ランキング", "testRanking"),
        Gap, Page("もどる", 3), Gap,
    ];

    public static readonly DEBUG_MENU_TBL[] Qv01 =
    [
        Start("ＭＧ０３３タマゴむき", "MG033_Egg"),
        Start("ＭＧ０７８オーブン", "MG078_Oven"),
        Start("ＭＧ０９６あじつけ", "MG096_Ajitsuke"),
        Start("ＭＧ１２０こねる", "MG120_koneru"),
        Start("ＭＧ２６２もりつけ", "MG262_Piece2"),
        Start("ＭＧ５０２イカ", "MG502_Ika"),
        Start("ＭＧ５０４マグロ", "MG504_Maguro"),
        Start("ＭＧ５１０カニ", "MG510_Crab"),
        Start("ＭＧ５１１カニのあし", "MG511_Crab"),
        Start("ＭＧ５２０エビ", "MG520_Ebi"),
        Start("ＭＧ５２１タラ", "MG521_Tara"),
        Gap, Page("もどる", 3), Gap,
    ];
}
