using static Kelu.Art.AnimalSounds;
using static Kelu.Art.DrumSounds;
using static Kelu.Art.Jingles;
using static Kelu.Art.KitchenSounds;
using static Kelu.Art.ToonSounds;

namespace Kelu.Game;

public static partial class SoundEffects
{
    /// <summary>Jingles. All lie in or near C major, and the better the news, the higher and fuller they end.</summary>
    static SoundRecipe? Verdicts(SE se) => se switch
    {
        SE.SE_BOUNAS_SHUTOKU => Bells("g6 e6 g6 c7", 0.06) + Sparkle(0.3).At(0.18) * 0.3,
        SE.SE_JYOUCHU_BOUNAS_SHUTOKU => Bells("e6 g6 e6 g6 c7", 0.06) + Coins(0.3, 20) * 0.3,
        SE.MGCOM_JINGLE_BOUNS => Cheer("c6 d6 e6 g6 e6 g6 c7:3", "c4+g4:3 e4+b4:3 c4+e4+g4:3", 0.075),
        SE.MGCOM_JINGLE_SUCCESS => Fanfare("g4 c5 e5 g5:2 e5 g5:5", ".:3 c4+e4:3 c4+e4+g4:5", 0.1),
        SE.MGCOM_JINGLE_FAIL => Comfort("g5 f#5 f5 e5:3", "c4+e4 b3+d#4 bb3+d4 a3+c#4:3", 0.19),
        SE.MGCOM_JINGLE_MEDAL_BRONZE => Cheer("e5 f5 g5:2 c6:3", "c4+g4:2 b3+g4:2 c4+e4+g4:3"),
        SE.MGCOM_PRIZE_GIVE => Cheer("c6 g5 c6 e6 g6:3", "c4+e4:4 c4+g4+e5:3", 0.08) + Sparkle(0.6).At(0.3) * 0.35,
        SE.MGCOM_TICKET_GIVE => Rip(0.09, 3200) * 0.4 + Bells("a5 c6 f6:2", 0.08).At(0.08),
        SE.KELU4_MGCOM_NEWREC => Fanfare("c5 c5 c5 f5:2 g5:2 a5:5", ".:3 f4+a4:2 e4+c5:2 f4+a4+c5:5", 0.09),
        SE.KELU4_MGCOM_ZANNEN => Comfort("e5 d5 c5 b4:3", "a3+e4:3 g#3+e4:3"),
        SE.SE_JYOUCHU_ALL_CLEAR => Fanfare("c5 e5 g5 c6:2 a5 b5 c6:6", "c4+e4:3 f4+a4:3 g4+d5 c4+e4+g4:6", 0.1),
        SE.SE_JYOUCHU_ALL_RECOPE => Cheer("g5 a5 b5 c6 e6 g6:3", "g3+f4:3 c4+e4+g4:5", 0.075) + Sparkle(0.6).At(0.35) * 0.35,
        SE.SE_JYOUCHU_EVENT_ALBUM_GET => Cheer("f5 a5 c6 e6 d6:3", "f4+a4:4 g4+b4:3"),
        SE.SE_JYOUCHU_KAKUSHI_ITEM_NYUSHU => Bells("c6 d6 e6 f#6 g#6 a#6 c7+e7", 0.08) + Sparkle(0.6).At(0.5) * 0.3,
        SE.SE_JYOUCHU_RECIPE_GET => Fanfare("e5 f5 g5:2 e5 c6:5", "c4+g4:2 b3+g4:3 c4+e4+g4:5", 0.1),
        SE.SE_JYOUCHU_RECIPE_TSUIKA => Cheer("d6 b5 d6 g6:3", "g4+b4:3 g4+b4+d5:3", 0.085),
        SE.SE_JYOUCHU_GAME_END => Cheer("c6 g5 e5 g5 c5:3", "c4+e4:2 g3+f4:2 c4+e4:3", 0.11),
        SE.SE_JYOUCHU_OSHIMAI_HYOUJI => Cheer("g5 e5 d5 c5:3", "c4+e4:2 g3+f4 c4+e4:3", 0.13),
        SE.SE_JYOUCHU_OSHIMAI_HYOUJI_2 => Cheer("e6 d6 b5 c6:3", "c4+g4 g3+f4:2 c4+e4+g4:3", 0.13),
        SE.SE_JYOUCHU_HYOUKA_GANBAROU => Marimba("e5 d5 e5:2", 0.13),
        SE.SE_JYOUCHU_HYOUKA_JYOUZU => Cheer("e5 g5 c6:2", "c4+g4:2 c4+e4:2", 0.085),
        SE.SE_JYOUCHU_HYOUKA_TOTEMOJYOUZU => Cheer("g5 c6 e6 g6:2", "c4+g4:3 e4+c5:2", 0.07),
        SE.SE_HYOUKA_GANBAROU => Comfort("e5 c5 d5 g5:3", "a3+e4:2 g3+d4+b4:4"),
        SE.SE_HYOUKA_JYOUZU => Cheer("c5 e5 g5 a5 g5:3", "c4+e4:3 f4+a4 c4+e4+g4:3"),
        SE.SE_HYOUKA_TOTEMOJYOUZU => Fanfare("e5 g5 a5 b5 c6:5", "c4+g4:2 f4+a4 g4+d5 c4+e4+g4:5", 0.1),
        SE.SE_GOCHISOU_HYOUKA_BAD => Horns("c4+eb4+g4 b3+d4+f4:5", 0.16) + Drum(150).Times(2, 0.16),
        SE.SE_GOCHISOU_HYOUKA_NORMAL => Comfort("c5 d5 e5 d5:3", "c4+g4:3 b3+g4:3", 0.14),
        SE.SE_GOCHISOU_HYOUKA_GOOD => Cheer("g5 e5 g5 a5 b5 c6:4", "c4+e4:3 g3+f4:2 c4+e4+g4:4"),
        SE.SE_GOCHISOU_HYOUKA_PERFECT => Fanfare("g5 g5 g5 a5:2 b5:2 c6:7", "c4+e4:3 f4+c5:2 g4+d5:2 c4+g4+e5:7", 0.1),
        SE.SE_KAKUTOKU_GET => Cheer("a5 b5 c#6 e6:3", "a4+e5:3 a4+c#5:3", 0.075),
        SE.SE_KAKUTOKU_COMPLETE => Bells("c5 e5 g5 c6 e6 g6 c7+e7:4", 0.07) + Sparkle(1).At(0.4) * 0.35,
        SE.SE_GAME_IN_2P_PLAYER_HIGHSCORE => Cheer("c6 e6 g6 d6 f6 a6 e6+c7:3", "c5:3 d5:3 c5+g5:3", 0.06),
        SE.SE_JIN_2P_HYOUKA => Fanfare("c5 g4 c5 e5 d5 g5:5", "c4+e4:4 b3+g4 b3+d4+g4:5"),
        SE.SE_JIN_EVENT_SUCCESS => Fanfare("c5 e5 g5 c6:5", ".:3 c4+e4+g4:5", 0.085),
        SE.SE_JIN_EVENT_FAIL => Comfort("eb5 d5 c5 b4:4", "c4+g4:3 g3+d4:4", 0.17),
        SE.SE_JIN_GOCHI_TOCHU_FAIL => Comfort("f5 e5 eb5:3", "f4+a4 e4+g#4 eb4+g4:3", 0.15),
        SE.SE_JIN_KELU_HYOUKA_NORMAL => Cheer("c5 d5 e5 g5 e5:3", "c4+g4:4 c4+e4:3", 0.12),
        SE.SE_JIN_KELU_HYOUKA_MORE => Cheer("e5 g5 c6 b5 d6 c6:4", "c4+e4:3 g3+f4:2 c4+e4+g4:4", 0.11),
        SE.SE_JIN_KELU_HYOUKA_MOST => Fanfare("g4 c5 e5 g5:2 f5 a5 b5 c6:7", ".:3 c4+e4:2 f4+a4:2 g4+d5 c4+g4+e5:7", 0.1),
        SE.GARDEN_JINGLE_ANIMAL_APPEAR => Flute("g5 e5 g5 c6:2", 0.09) + Chirps().At(0.4) * 0.3,
        SE.GARDEN_JINGLE_IVENT_START => Fanfare("g4 g4 c5 d5 g5:4", ".:2 c4+e4:2 b3+d4+g4:4", 0.09),
        SE.GARDEN_JINGLE_PROMISE_NO => Comfort("a5 f5 d5:3", "d4+f4:2 bb3+f4:3"),
        SE.GARDEN_JINGLLE_PROMISE_OK => Cheer("f5 a5 c6 a5 f6:3", "f4+a4:2 c4+g4:2 f4+a4+c5:3", 0.09),
        SE.GARDEN_JINGLE_SILVER => Cheer("g5 b5 d6 c6 e6:3", "g4+b4:3 c4+g4+c5:4") + Sparkle(0.4).At(0.4) * 0.3,
        SE.SHOP_JINGLE_MANY => Fanfare("e5 g5 e5 g5 a5 c6:5", "c4+g4:4 f4+a4 c4+e4+g4:5", 0.09) + Coins(0.7, 24).At(0.45) * 0.4,
        SE.SHOP_JINGLE_SOSO => Cheer("g5 a5 g5 c6:3", "c4+e4:3 c4+e4+g4:3", 0.095),
        SE.SHOP_JINGLE_NONE => Comfort("g5 e5 db5:3", "c4+e4:2 a3+g4:3", 0.2),
        _ => null,
    };
}
