using static Kelu.Art.Jingles;
using static Kelu.Art.KitchenSounds;
using static Kelu.Art.Synth;
using static Kelu.Art.ToonSounds;
using static Kelu.Art.WaterSounds;

namespace Kelu.Game;

public static partial class SoundEffects
{
    /// <summary>Dough, powders, lids, machines, and things being picked up, put down or dropped.</summary>
    static SoundRecipe? Handling(SE se) => se switch
    {
        SE.SE_KYOTSU_KONERU => Squish(0.26, 560) + Thud(190) * 0.5,
        SE.SE_KIJI_NOBASU =>
            (Scrape(0.38, (480, 900), 24) + Tone(0.36, (210, 330), Swell.Arched, 0.3) * 0.3).Level(Loudness.Soft),
        SE.SE_ONIGIRI_NIGIRU => Squish(0.16, 900) + Thud(280) * 0.5,
        SE.SE_KATACHIWOTSUKURU => Slap(300) * 0.7 + Squish(0.14, 750),
        SE.SE_KYOTSU_DANGO_MARUKUSURU =>
            Tone(0.26, PitchPath.Wobble((380, 560), 12, 0.12), Swell.Arched) * 0.5 + Squish(0.24, 700),
        SE.SE_MARUKUMAGERU => Creak(0.26, (360, 640)).Level(Loudness.Soft),
        SE.SE_GNOCCHI_TSUKURU_TSUBUSU => Squish(0.2, 680) + Bubble(330).At(0.1) * 0.6,
        SE.SE_TSUBUSU_JYAGAIMO => Thud(200) + Squish(0.2, 520) * 0.8,
        SE.SE_PAN_KIJI_TATAKU => Slap(240),
        SE.SE_PAN_KIJI_TATAKITSUKERU => Slap(180) + Wood(280) * 0.6 + Powder(0.2, 2200) * 0.2,
        SE.SE_SUMESHI_MAZERU => (Scrape(0.24, (1000, 1700), 34) + Squish(0.22, 1200) * 0.7).Level(Loudness.Soft),
        SE.SE_PIZZA_KIJI_NOBASU_MAWASU => Scrape(0.36, (520, 1300, 650), 11),
        SE.SE_PIZZA_KIJI_NOBASU_JUMP => Swish(0.28, (500, 1900)) * 0.7 + Jump(260, 0.28),
        SE.SE_KYOTSU_KOROGASU =>
            (Scatter(0.36, 30, (chance, _) => Wood(360 + 170 * chance)) + Scrape(0.4, 420, 18) * 0.2).Level(Loudness.Soft),
        SE.SE_KONAFURUI => (Shake(4200).Times(2, 0.11) + Powder(0.3, 5200) * 0.4).Level(Loudness.Soft),
        SE.SE_KYOTSU_IRERU_FURIKAKERU => Shake(5000).Times(4, 0.15).Level(Loudness.Soft),
        SE.SE_KYOTSU_IRERU_FURIKAKERU_ONE => Shake(5000).Level(Loudness.Soft),
        SE.SE_KYOTSU_IRERU_KONA => Powder(0.55, 3800),
        SE.SE_KYOTSU_KONA_OCHIRU => Powder(0.25, 2600),
        SE.SE_PASTA_HAKARU_IRERU => Crackle(0.3, 170, 3400).Level(Loudness.Soft),
        SE.SE_KYOTSU_IRERU_KOKEI_IRERU => Scatter(0.3, 20, (chance, _) => Wood(520 + 400 * chance)),
        SE.SE_KYOTSU_ZAIRYOU_AMINIOCHIRU => Thud(300) + Metal(1700, 0.2).Flutter(48) * 0.5,
        SE.SE_KYOTSU_OTOSU_HANNYOU => (Tone(0.13, (760, 380, 300), buzz: 0.15) + Thud(260) * 0.4).Level(Loudness.Soft),
        SE.SE_KYOTSU_OTOSU_BECHA => Splat(620),
        SE.SE_KYOTSU_OTOSU_BECHA2 => Splat(880),
        SE.SE_KYOTSU_CHAKUCHI1 => Thud(280) + Wood(520) * 0.35,
        SE.SE_KATA_OTOSU_OTOSU => Pop(220) * 0.7 + Thud(250).At(0.06),
        SE.SE_KATA_OTOSU_BOUND => Boing(290, 0.2) + Boing(350, 0.16).At(0.17) * 0.5,
        SE.SE_HOTDOG_SAUSAGE_OCHIRU => Tone(0.15, (1050, 480), Swell.Puffed, 0.15) + Thud(330).At(0.07) * 0.5,
        SE.SE_HOTDOG_TE_UGOKASU => Swish(0.14, (700, 1700, 1000)),
        SE.SE_JYOUCHU_SOZAI_MOTU => Pop(430).Level(Loudness.Soft),
        SE.SE_JYOUCHU_SOZAI_OKU => Wood(460) * 0.6 + Thud(330),
        SE.SE_KUMIAWASE_AWASERU => Pop(380) + Marimba("g5 c6", 0.06).At(0.03) * 0.7,
        SE.SE_WD1_MG052_KUTTSUKERU => Slap(380) * 0.6 + Bubble(520),
        SE.SE_WD1_KYOTSU_HAMARU => Click(1500) * 0.7 + Wood(640).At(0.04),
        SE.SE_WD1_MG089_HINERU => Creak(0.22, (620, 1000)).Level(Loudness.Soft),
        SE.SE_KYOTSU_PEN_KOSURU => Scrape(0.18, (2600, 3600, 2800), 28),
        SE.KELU4_MG701_SHOKKI => China(2250) + China(2900).At(0.05) * 0.5,
        SE.SE_KYOTSU_NABE_FUTAWOSURU => Metal(560) + Metal(590, 0.3).At(0.06) * 0.5,
        SE.SE_KYOTSU_NABE_FUTAWOTORU => Metal(880, 0.45) * 0.7 + Swish(0.22, (1800, 3800)) * 0.25,
        SE.SE_TAIYAKI_FUTA_TOJIRU => Metal(380, 0.22) + Thud(230) * 0.7,
        SE.SE_WAFFLE_FUTA_AKERU => Click(1200) + Creak(0.2, (520, 800)).At(0.03) * 0.4 + Metal(690, 0.2).At(0.2) * 0.4,
        SE.SE_MIXER_FUTA_TOJIRU => Wood(420) + Click(1600).At(0.035) * 0.7,
        SE.SE_MIXER_FUTA_GATAGATA => Scatter(0.55, 22, (chance, _) => Wood(520 + 260 * chance) + Click(1700) * 0.4),
        SE.SE_REIZOUKO_CLOSE => Thud(170) + Noise(0.14, 650, Swell.Puffed) * 0.4 + China(1900).At(0.05) * 0.08,
        SE.SE_KYOTSU_HANNYOU_HIRAKU => Click(1400) + Swish(0.2, (700, 1800)).At(0.02) * 0.3,
        SE.SE_KYOTSU_HANNYOU_TOJIRU => Swish(0.13, (1700, 700)) * 0.3 + Wood(400).At(0.11),
        SE.SE_KYOTSU_HANNYOU_TOJIRU2 => Wood(310) + Click(1200).At(0.03) * 0.6,
        SE.SE_TOKOROTEN_LEVER_OSU => Click(900) * 0.6 + Squish(0.24, 1050),
        SE.SE_MIXER_DOUSA => (Motor(2, 190, 6) * 0.5 + Hiss(2, 2100) * 0.25 + Bubbles(2, 50, 700) * 0.3).Loop(2),
        SE.SE_PASTA_MACHINE => (Motor(2, 110, 4) * 0.25 + Click(1150).Times(24, 1 / 12.0) + Hiss(2, 800) * 0.06).Loop(2),
        SE.SE_HIKINIKU_TSKURU_HANDLE_MAWASU =>
            (Click(950).Times(18, 1 / 9.0) + Creak(0.3, (480, 640)).Times(3, 2 / 3.0) * 0.2).Loop(2),
        SE.SE_HIKINIKU_TSKURU_NIKU_DETEKURU => Squish(0.45, 680).Times(7, 2 / 7.0).Loop(2),
        SE.SE_KYOTSU_TAISHOU_KOWARE => Crackle(0.22, 170, 1700) + Wood(330) + Thud(210).At(0.08) * 0.7,
        SE.SE_WD1_MG517_TSUBO_BREAK =>
            Noise(0.12, 2600) + Scatter(0.45, 36, (chance, along) => China(1500 + 2600 * chance) * (1 - along)),
        SE.SE_WD1_MG517_TSUBO_DON => Ring(0.3, 270, 0.55, 1, 2.3, 3.4) + Thud(200) * 0.7,
        _ => null,
    };
}
