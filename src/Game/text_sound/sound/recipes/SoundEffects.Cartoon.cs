using static Kelu.Art.AnimalSounds;
using static Kelu.Art.Jingles;
using static Kelu.Art.KitchenSounds;
using static Kelu.Art.Synth;
using static Kelu.Art.ToonSounds;

namespace Kelu.Game;

public static partial class SoundEffects
{
    /// <summary>Slapstick, animals and mouths.</summary>
    static SoundRecipe? Cartoon(SE se) => se switch
    {
        SE.KELU4_MGCOM_BOYON => Boing(250),
        SE.KELU4_MGCOM_FUKU => Tone(0.16, (430, 640, 350), Swell.Arched, 0.35) + Swish(0.16, (1100, 1900)) * 0.25,
        SE.KELU4_MGCOM_TOBU => Whistle(0.45, (520, 1300, 1750)),
        SE.KELU4_MG340_KURUN => Whistle(0.28, PitchPath.Wobble((650, 1300), 11, 0.2)),
        SE.SE_WD1_KYOTSU_BOFUN => Poof(),
        SE.SE_WD1_MG038_GOMI_TOBU => Swish(0.3, (900, 3200)) + Whistle(0.3, (900, 1900)) * 0.3,
        SE.SE_WD1_MG088_BALLOON_BOYON => Boing(370, 0.35),
        SE.SE_WD1_MG088_BALLOON_TOBU => Whistle(0.42, PitchPath.Wobble((480, 1400), 19, 0.06)),
        SE.SE_WD1_MG514_TAORE => Whistle(0.35, (950, 380)) * 0.6 + Bonk(230).At(0.33),
        SE.SE_WD1_MG536_BURUBURU => Shiver(0.55, 310, 19),
        SE.SE_GNOCCHI_TSUKURU_SHIBIRERU => Shiver(0.45, 640, 29),
        SE.SE_CHANTOKIROU_FAIL => Tone(0.5, PitchPath.Wobble((520, 250), 13, 0.08), Swell.Puffed, 0.5),
        SE.SE_EVENT_CHARA_TOBIDASU => Pop(330) + Jump(420, 0.22).At(0.02) * 0.8,
        SE.SE_EVENT_HSJ_JUMP => Jump(300, 0.3),
        SE.SE_EVENT_IKI_FUKU => Swish(0.55, (1500, 1150, 750)),
        SE.SE_EVENT_KOROBU => Whistle(0.14, (700, 1500)) * 0.6 + Bonk(260).At(0.15),
        SE.SE_EVENT_KOROBU_2 => Bonk(330) + Bonk(270).At(0.13) * 0.6,
        SE.SE_EVENT_KOROBU_3 => Bonk(360) + Bonk(300).At(0.12) * 0.8 + Bonk(230).At(0.26) + Metal(820).At(0.26) * 0.3,
        SE.SE_KYOTSU_DOWN => Whistle(0.6, (1200, 640, 330)),
        SE.SE_KYOTSU_TOBUOTO_HANYOU => (Swish(0.26, (700, 2400, 1700)) + Whistle(0.26, (600, 1250)) * 0.45).Level(Loudness.Soft),
        SE.SE_KYOTSU_EXCLAMATION => Plucks("e6+bb6") + Jump(700, 0.09) * 0.7,
        SE.SE_JYOUCHU_MABATAKI => Pop(900).Times(2, 0.09).Level(Loudness.Soft),
        SE.SE_JYOUCHU_KELU_ARAWARERU => Jump(380, 0.18) + Bells("g6 c7", 0.06).At(0.1) * 0.5,
        SE.SE_HANABI_UCHIAGE => (Thud(180) + Whistle(0.9, PitchPath.Wobble((1100, 2300), 22, 0.015)) * 0.3).Level(Loudness.Soft),
        SE.SE_HANABI_BAKUHATSU => Boom(0.9) + Crackle(0.8, 55, 3200).At(0.22) * 0.4,
        SE.GARDEN_MUSHROOM_PULL => Creak(0.07, (300, 450)) * 0.3 + Pop(310).At(0.05),
        SE.SE_GOCHISOU_EAT => Munch().Times(2, 0.17).Level(Loudness.Soft),
        SE.SE_KYOTSU_AJIMI_EAT => Munch() + Pop(480) * 0.6,
        SE.SE_WD1_MG517_TSUBO_DOG => Bark().Times(2, 0.24),
        SE.SE_WD1_MG524_SUBAKO_BIRD => Chirps().Level(Loudness.Soft),
        SE.SE_WD1_MG519_HACHI => Bee(),
        SE.SE_IKA_MAMORU_CAT => Meow(),
        SE.SE_KELU_VOICE_77_RS => Babble.Say("o o", KeluLines.Hertz, 5, 5, 0, -1),
        SE.VOICE_TITLE => Babble.Say("ke-lu", KeluLines.Hertz, 2, 4, 9, 7),
        _ => null,
    };
}
