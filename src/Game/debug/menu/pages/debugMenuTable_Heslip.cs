/*
 * Holds one developer's rows: page 7 opens the pages of tests and games and also starts several
 * menu scenes itself. Pages are reached by their index in debugMenuTable.DebugTbl, and the pages
 * below lead back with the number 7. A scene named "MG" and three digits is started as a game with
 * that number, while "Menu_" and "DebugTest_" scenes give 0 and are prepared as plain scenes.
 */
using static Kelu.Game.DEBUG_MENU_TBL;

namespace Kelu.Game;

public static class debugMenuTable_Heslip
{
    /// <summary>
    /// Rows follow the game numbers and not the page numbers, hence 27 before 25. The fifteen rows
    /// need all three columns: the way back is row 13, at the foot of the second, and the last gap
    /// is row 14, at the head of the third.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] Top =
    [
        Page("テスト", 16), Page("000～", 17), Page("040～", 27), Page("100～", 25), Page("200～", 29), Page("320～", 30),
        Start("オプション", "Menu_OptMenu"),
        Start("チャレンジ", "Menu_SelectChallenge"),
        Start("いろがえ", "Menu_SelectToolColor"),
        Start("さいしょアニメ", "Menu_FirstPlayAnim"),
        Start("プレゼント", "Menu_GetPresent"),
        Start("アイテムストア", "Menu_ItemStore"),
        Gap, Page("もどる", 1), Gap,
    ];

    /// <summary>
    /// Page 16.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] Test =
    [
        Start("タッチテスト", "DebugTest_Heslip_Touch"),
        Start("デバックメニューテスト", "DebugTest_Heslip_DebugFuncMenu"),
        Start("にゅうりょくそくどテスト", "DebugTest_Heslip_Spd"),
        Start("ビチャテスト", "DebugTest_Heslip_Bicha"),
        Gap, Page("もどる", 7), Gap,
    ];

    /// <summary>
    /// Page 17. Just the three characters after "MG" are parsed: "MG010_MakeShape_Fast" gives 10,
    /// and the rest of the name has no say in the number.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MG00 =
    [
        Start("005 かきまぜる", "MG005_Roll"),
        Start("008 すりおろす", "MG008_Suriorosu"),
        Start("010 かたちをつくる", "MG010_MakeShape_Fast"),
        Start("016 たまごをわる", "MG016_EggCrack"),
        Start("017 きりわける", "MG017_DivideCut"),
        Start("018 バターをとかす", "MG018_Butter"),
        Start("021 スライス", "MG021_Slide"),
        Start("022 からっとあげる", "MG022_Ageru3"),
        Start("027 むす", "MG027_Steam"),
        Start("034 ざるにあげる", "MG034_MoveZaru"),
        Start("037 きみをわける", "MG037_DivideKimi"),
        Page("もどる", 7), Gap,
    ];

    public static readonly DEBUG_MENU_TBL[] MGMulti000 = [Gap, Page("もどる", 7), Gap];

    /// <summary>
    /// Page 25. Twelve games, a gap, the way back and a gap make fifteen rows, so this page too
    /// reaches the third column.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MG100 =
    [
        Start("105 しぼりだす", "MG105_Whip"),
        Start("107 ジャムをはさむ", "MG107_JamInsert"),
        Start("109 ぎょうざをつくる", "MG109_MakeGyouza"),
        Start("112 ながしこむ", "MG112_DrainPut"),
        Start("117 パスタマシン", "MG117_PastaMachine"),
        Start("125 すしをまく", "MG125_SushiMaku"),
        Start("128 ジューサー", "MG128_Mixer"),
        Start("126 まく", "MG126_Maku"),
        Start("136 もりつける", "MG136_Serve"),
        Start("141 おろしがね", "MG141_OrosiGane"),
        Start("161 あじをつける", "MG161_Ajituke"),
        Start("177 てでのばす", "MG177_HandNobasu"),
        Gap, Page("もどる", 7), Gap,
    ];

    /// <summary>
    /// Page 27, opened by the row titled "040～": the games start at 45, below the number in the
    /// field's name.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MG050 =
    [
        Start("045 あえる", "MG045_BowlAeru"),
        Start("046 まぶす", "MG046_IroiroMabusu"),
        Start("048 まるめる", "MG048_MakeBall"),
        Start("052 のばす", "MG052_Nobasu"),
        Start("054 かたぬき", "MG054_DieDrawing"),
        Start("060 もちつき", "MG060_Mochituki"),
        Start("061 ハンドミキサー", "MG061_HandMixer"),
        Start("080 かたからだす", "MG080_DropModel"),
        Start("097 こなをふるう", "MG097_PowderSpirit"),
        Page("もどる", 7), Gap,
    ];

    /// <summary>
    /// Page 29. It runs past the two hundreds up to game 317, and page 30 goes on from 321.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MG200 =
    [
        Start("206 すしをにぎる", "MG206_Sushi"),
        Start("207 たこやき", "MG207_MakeTakoyaki"),
        Start("241 なまハム", "MG241_NamaHam"),
        Start("277 バーガー", "MG277_Burger"),
        Start("297 ソフトクリーム", "MG297_Softcream"),
        Start("304 たねをとる", "MG304_CherrySeed"),
        Start("310 わぎり", "MG310_Wagiri"),
        Start("311 アメリカンドッグ", "MG311_CornDog"),
        Start("316 ソースがけ", "MG316_SauceGake"),
        Start("317 キャッチ", "MG317_Catch"),
        Page("もどる", 7), Gap,
    ];

    /// <summary>
    /// Page 30. The numbers stay below 600, so these games can be played in each of the three play
    /// modes, but challenge falls back to normal for a game without one.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MG300 =
    [
        Start("321 かおをかく", "MG321_DrawFace"),
        Start("328 もちをちぎる", "MG328_MochiTearing"),
        Start("334 たれにつける", "MG334_SoakingTare"),
        Start("337 ぎょうざをやく", "MG337_BurnGyouza"),
        Start("341 たこやきをいれる", "MG341_TakoyakiIn"),
        Start("366 めんをきる", "MG366_NoodleCut"),
        Start("368 パンをほる", "MG368_PanHozi"),
        Start("374 タイミング", "MG374_TimingCooking"),
        Start("377 フランベ", "MG377_Flambe"),
        Page("もどる", 7), Gap,
    ];
}
