using static Kelu.Art.Jingles;
using static Kelu.Art.KitchenSounds;
using static Kelu.Art.Synth;
using static Kelu.Art.ToonSounds;
using static Kelu.Art.WaterSounds;

namespace Kelu.Game;

public static partial class SoundEffects
{
    /// <summary>The stove: pans, pots, oil, steam and fire.</summary>
    static SoundRecipe? Heat(SE se) => se switch
    {
        SE.SE_KYOTSU_YAKU_LOOP_JYAKU => Frying(4, 0.1).Loop(4, Loudness.Faint),
        SE.SE_KYOTSU_YAKU_LOOP_CHU => Frying(4, 0.5).Loop(4),
        SE.SE_KYOTSU_YAKU_LOOP_KYOU => Frying(4, 1).Loop(4, Loudness.Soft),
        SE.SE_KYOTSU_YAKU_ONESHOT_CHU => Sizzle(1, 4400).Level(Loudness.Soft),
        SE.SE_KYOTSU_YAKU_ONESHOT_KYOU =>
            (Sizzle(1.4, 3700) + Noise(0.25, 1500, Swell.Puffed) * 0.3).Level(Loudness.Soft),
        SE.SE_KYOTSU_LOOP_NIRU_JYAKU => Boiling(4, 0).Loop(4, Loudness.Faint),
        SE.SE_KYOTSU_LOOP_NIRU_CHU => Boiling(4, 0.45).Loop(4),
        SE.SE_KYOTSU_LOOP_NIRU_KYOU => Boiling(4, 1).Loop(4, Loudness.Soft),
        SE.SE_AGERU_LOOP_ABURA => (Frying(4, 0) + Bubbles(4, 14, 1200) * 0.15).Loop(4, Loudness.Faint),
        SE.SE_AGERU_LOOP_AGERU => (Frying(4, 0.8) + Bubbles(4, 110, 1100) * 0.3).Loop(4),
        SE.SE_SUMIYAKI_LOOP_HONOO_CHU => (Hiss(4, 330) * 0.2 + Hiss(4, 1400) * 0.03 + Crackle(4, 16, 2200) * 1.4).Loop(4),
        SE.SE_KYOTSU_FUKIKOBORERU => Bubbles(0.6, 90, 650) + Sizzle(1.1, 3600).At(0.15),
        SE.SE_WINE_MUSHI_KAI_NIEKIRU => Sizzle(0.8, 5000) + Bubbles(0.4, 40, 1300) * 0.3,
        SE.SE_WINE_MUSHI_KAI_HIRAKU => Click(1400) + Pop(520).At(0.02) * 0.8,
        SE.SE_WD1_MG004_STEAM => Steam(1.1, 4300),
        SE.SE_KYOTSU_KEMURI => Steam(0.7, 900),
        SE.KELU4_MG308_BUSYU => Steam(0.45, 3000) + Splat(800) * 0.6,
        SE.SE_POPCORN_BAKUHATSU => Boom(0.35) * 0.6 + Scatter(0.5, 26, (chance, _) => Pop(350 + 500 * chance)),
        SE.SE_KYOTSU_UCHIWA_AOGU => Swish(0.22, (450, 1100, 520)),
        SE.SE_KYOTSU_FRYING_PAN_KAESU =>
            Scrape(0.14, (1500, 3000), 110) * 0.6 + Metal(520, 0.22) * 0.6 + Sizzle(0.35, 4400).At(0.12) * 0.5,
        SE.SE_ITAMERU_HERA => Scrape(0.17, (2100, 3100), 120) * 0.7 + Metal(760, 0.14) * 0.6,
        SE.SE_KYOTSU_RANGE_SWITCH => Click(1300) + Click(2100).At(0.055) + Wood(380).At(0.055) * 0.5,
        SE.SE_JIKAN_SET => Beeps("a6", 0.07).Level(Loudness.Soft),
        _ => null,
    };
}
