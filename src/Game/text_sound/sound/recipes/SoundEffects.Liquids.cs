using static Kelu.Art.KitchenSounds;
using static Kelu.Art.Synth;
using static Kelu.Art.WaterSounds;

namespace Kelu.Game;

public static partial class SoundEffects
{
    /// <summary>Pouring, stirring, washing and splashing.</summary>
    static SoundRecipe? Liquids(SE se) => se switch
    {
        SE.SE_KYOTSU_IRERU_MIZU => Pour(0.6, 720),
        SE.SE_KYOTSU_MIZU_SOSOGU => Pour(1.1, 820),
        SE.SE_KYOTSU_WINE_SOSOGU => (Glugs(8, 340) + Pour(1, 1000) * 0.3).Level(Loudness.Soft),
        SE.SE_KYOTSU_MIZU_KOBOSU => Splash(0.6, 620) + Pour(0.45, 900).At(0.1) * 0.5,
        SE.SE_KYOTSU_MIZU_LOOP_ARAU => (Running(3, 1300) + Hiss(3, 4500) * 0.1).Loop(3),
        SE.SE_KYOTSU_MIZU_LOOP_KOBOSU => Running(3, 850).Loop(3),
        SE.SE_KYOTSU_MIZU_NI_HAIRU => Splash(0.4, 780),
        SE.SE_KYOTSU_MIZUKARA_HIKIAGERU => Slosh(0.3, 800) + Bubbles(0.5, 14, 1500).At(0.2) * 0.6,
        SE.SE_KYOTSU_NABE_SHOKUZAI_IRERU => Splash(0.35, 600) + Bubble(420).At(0.09) * 0.6,
        SE.SE_KYOTSU_NABE_KAKIMAZERU => Slosh(0.6, 520),
        SE.SE_KYOTSU_BOUL_MAZERU => (Slosh(0.28, 850) + Metal(1450, 0.09).Times(2, 0.13) * 0.25).Level(Loudness.Soft),
        SE.SE_KYOTSU_KOSURI_ARAI => (Scrape(0.22, (1200, 2300, 1500), 38) + Bubbles(0.2, 35, 1500) * 0.4).Level(Loudness.Soft),
        SE.SE_NAGASHIIRERU_NENDO_SOSOGU => (Glugs(7, 260) * 0.7 + Squish(0.95, 520)).Level(Loudness.Soft),
        SE.SE_NAGASHIIRERU_NENDO_AFURERU => (Squish(0.7, 620) + Bubbles(0.6, 16, 360)).Level(Loudness.Soft),
        SE.SE_CREAM_IRERU => (Hiss(2, 950, 2) * 0.3 + Bubbles(2, 40, 800) * 0.4 + Crackle(2, 50, 2600) * 0.3).Loop(2),
        SE.SE_CREAM_IRERU_ONE => (Squish(0.45, 1000) + Noise(0.4, (1500, 2600), Swell.Arched, 2) * 0.15).Level(Loudness.Soft),
        _ => null,
    };
}
