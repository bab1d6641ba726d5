using static Kelu.Art.KitchenSounds;
using static Kelu.Art.Synth;
using static Kelu.Art.ToonSounds;

namespace Kelu.Game;

public static partial class SoundEffects
{
    /// <summary>Knives, scissors, graters, and whatever is torn, peeled or cracked.</summary>
    static SoundRecipe? Cutting(SE se) => se switch
    {
        SE.SE_TAP_GIRI_KATAIMONO => Chop(0.015, 3000, 520),
        SE.SE_TAP_GIRI_TAMANEGI => Chop(0.035, 4000, 560),
        SE.SE_BUNNKATSU_GIRI_KATAIMONO => Chop(0.07, 2400, 420),
        SE.SE_BUNNKATSU_GIRI_TAMANEGI => Chop(0.11, 3600, 470),
        SE.SE_BUNNKATSU_GIRI_YAWARAKAIMONO => Squish(0.13, 1100) * 0.7 + Wood(400).At(0.09),
        SE.SE_BUNNKATSU_GIRI_KANI => Chop(0.06, 2000, 380) + Click(2300) + Click(1700).At(0.04),
        SE.SE_SLIDE_GIRI_SLIDE => Scrape(0.2, (1900, 3300), 90),
        SE.SE_SLIDE_GIRI_END => Scrape(0.1, (2800, 1800), 90) * 0.5 + Wood(480).At(0.08),
        SE.SE_WD1_KYOTSU_HALF_CUT =>
            Swish(0.09, (5200, 2200)) * 0.6 + Wood(700).At(0.06) + Ring(0.2, 3100, 0.4, 1, 1.5).At(0.05) * 0.2,
        SE.SE_SASAGAKI => Noise(0.14, (2400, 5200), Swell.Puffed, 1.8) + Crackle(0.06, 150, 3500) * 0.5,
        SE.SE_WD1_KYOTSU_HASAMI => Snip(2800),
        SE.SE_WD1_MG030_HASAMI => Snip(2200) + Crackle(0.07, 160, 2400) * 0.4,
        SE.SE_KAWAMUKI_JYAGAIMO => Scrape(0.28, (1700, 4300), 55),
        SE.SE_SURIOROSU1 => Scrape(0.24, (1500, 2400), 62),
        SE.SE_SURIOROSU2 => Scrape(0.24, (2200, 1300), 52),
        SE.SE_UROKO_TORU => Scrape(0.18, (2600, 3800), 45) * 0.5 + Crackle(0.18, 130, 4000),
        SE.SE_KYOTSU_KUSHI_SASU => Noise(0.09, (3000, 900), Swell.Puffed, 2) * 0.6 + Thud(330).At(0.05),
        SE.KELU4_MG300_BIRI => Rip(0.22, 2400),
        SE.KELU4_MG387_BIRI => Rip(0.32, 1800),
        SE.SE_WD1_MG530_BIRI => Rip(0.4, 3000),
        SE.SE_KYOTSU_CHIGIRU => Rip(0.11, 2200) + Pop(420).At(0.09) * 0.5,
        SE.SE_CHIGIRU_CHIGIRERU => Rip(0.16, 2900) + Click(1500).At(0.15),
        SE.SE_MOYACHI_CHIGIRI_UGOKASU => Swish(0.16, (900, 2300, 1900)),
        SE.SE_TAMAGOWARI_BUTSUKERU => Click(1750) + China(1250) * 0.25,
        SE.SE_TAMAGOWARI_HIBI => Click(1900) + Crackle(0.1, 140, 3200).At(0.02),
        SE.SE_TAMAGOWARI_TSUBURERU => Crackle(0.14, 240, 2700) + Splat(650).At(0.06) * 0.7,
        SE.SE_TAMAGO_KAWAMUKI_HIBI => Crackle(0.07, 130, 3600).Level(Loudness.Soft),
        SE.SE_TAMAGO_KAWAMUKI_MUKERU => Crackle(0.12, 150, 3000) + Pop(650).At(0.09) * 0.35,
        SE.SE_KARAMUKI_EBI_UGOKASU => Crackle(0.13, 110, 2200) + Squish(0.14, 1300) * 0.6,
        SE.SE_KARAMUKI_EBI_TORERU => Crackle(0.08, 200, 2400) + Pop(380).At(0.06),
        SE.SE_IKA_KIRU_DOU_NUKU => Squish(0.3, 800) * 0.8 + Pop(260).At(0.24),
        SE.SE_IKA_SHITAGOSHIRAE_MUKU => Rip(0.24, 1500) * 0.6 + Squish(0.24, 1200),
        _ => null,
    };
}
