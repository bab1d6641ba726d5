using static Kelu.Art.DrumSounds;
using static Kelu.Art.Jingles;
using static Kelu.Art.KitchenSounds;
using static Kelu.Art.Synth;
using static Kelu.Art.ToonSounds;

namespace Kelu.Game;

public static partial class SoundEffects
{
    /// <summary>
    /// Buttons, boards, marks, counters and clocks. What is heard all through a game keeps to the notes c, d, f, g and a, which
    /// go with every chord of the tune under it.
    /// </summary>
    static SoundRecipe? Interface(SE se) => se switch
    {
        SE.MENU_TOUCH => (Tone(0.07, (980, 700), buzz: 0.15) + Click(2300) * 0.2).Level(Loudness.Soft),
        SE.SE_1ST_FINGER_TEST => (Pop(520) + Marimba("g5") * 0.4).Level(Loudness.Soft),
        SE.MGCOM_SUCCESS => Marimba("g5 c6", 0.07) + Bells("g6 c7", 0.07) * 0.3,
        SE.MENU_BEEP => Beeps("e6 .:0.4 e6", 0.06).Level(Loudness.Soft),
        SE.MENU_PAGE_SCROLL => (Swish(0.2, (1500, 3800)) + Crackle(0.06, 90, 3000).At(0.13) * 0.5).Level(Loudness.Soft),
        SE.MENU_WIPE_IN => (Swish(0.26, (700, 2800)) * 0.5 + Marimba("c5 g5 c6", 0.05)).Level(Loudness.Soft),
        SE.MENU_WIPE_OUT => (Swish(0.26, (2800, 700)) * 0.5 + Marimba("c6 g5 c5", 0.05)).Level(Loudness.Soft),
        SE.MENU_WIPE_AIRPLANE => Tone(1.2, (170, 200, 135), Swell.Arched, 0.8).Flutter(31) + Swish(1.2, (900, 1700, 600)) * 0.4,
        SE.SE_JYOUCHU_SELECT => Marimba("e6").Level(Loudness.Soft),
        SE.SE_JYOUCHU_SELECT_HANNYOU => Marimba("c6").Level(Loudness.Soft),
        SE.SE_JYOUCHU_MENU_SELECT_OK => Marimba("c6 e6 g6", 0.05),
        SE.SE_JYOUCHU_OK => Bells("c6 g6", 0.07),
        SE.SE_JYOUCHU_CANCEL => Marimba("g5 d5", 0.07),
        SE.SE_JYOUCHU_ERROR => Plucks("d4+eb4 d4+eb4", 0.13),
        SE.SE_PAUSE_ON => Marimba("c6 g5 e5", 0.07),
        SE.SE_PAUSE_OFF => Marimba("e5 g5 c6", 0.07),
        SE.SE_JYOUCHU_POP_UP => Pop(360) + Pop(540).At(0.06),
        SE.SE_JYOUCHU_PANEL_HYOUJI => Swish(0.13, (900, 2400)) * 0.4 + Marimba("a5 d6", 0.05).At(0.06),
        SE.SE_JYOUCHU_ICON_FADE_IN => Jump(560, 0.14).Level(Loudness.Soft),
        SE.SE_JYOUCHU_ICON_FADE_OUT => Tone(0.15, (1500, 520), Swell.Puffed, 0.2).Level(Loudness.Soft),
        SE.SE_JYOUCHU_FADE => Swish(0.7, (600, 1900, 700)),
        SE.SE_WD1_KYOTSU_FADE_IN => (Swish(0.35, (600, 2600)) + Whistle(0.35, (420, 900)) * 0.4).Level(Loudness.Soft),
        SE.SE_WD1_KYOTSU_FADE_OUT => (Swish(0.35, (2600, 600)) + Whistle(0.35, (900, 420)) * 0.4).Level(Loudness.Soft),
        SE.SE_WD1_KYOTSU_SCROLL_IDO => Swish(0.22, (1100, 2700, 1600)),
        SE.SE_WD1_KYOTSU_HIKIDASHI_MENU_OPEN => Scrape(0.24, (550, 1100), 44) * 0.5 + Wood(620).At(0.22),
        SE.SE_WD1_KYOTSU_HIKIDASHI_MENU_CLOSE => Scrape(0.2, (1100, 550), 44) * 0.5 + Wood(380).At(0.18),
        SE.SE_JYOUCHU_CURTAIN_OPEN => (Swish(0.55, (700, 2200)) + Crackle(0.45, 40, 3400) * 0.5).Level(Loudness.Soft),
        SE.SE_JYOUCHU_CURTAIN_CLOSE => (Swish(0.55, (2200, 700)) + Crackle(0.45, 40, 3000) * 0.5).Level(Loudness.Soft),
        SE.SE_JYOUCHU_CAMERA => Click(2600) + Noise(0.05, 3800, Swell.Puffed) * 0.4 + Click(1800).At(0.085),
        SE.SE_JYOUCHU_MARU_HYOUJI => Bells("e6 c6", 0.11),
        SE.SE_JYOUCHU_NIJYU_MARU_HYOUJI => Bells("e6 c6 e6 g6", 0.075),
        SE.SE_JYOUCHU_BATSU_HYOUJI => Horns("eb4+a3 .:0.4 d4+ab3:2.2", 0.11),
        SE.SE_JYOUCHU_DEKITA_HYOUJI => Bells("g5 c6 e6 g6", 0.045) + Sparkle(0.3).At(0.12) * 0.3,
        SE.SE_JYOUCHU_DEKITA_HYOUJI_2 => Bells("e6 g6 c7 e7", 0.045, speed: 1.3) + Sparkle(0.35).At(0.12) * 0.3,
        SE.SE_JYOUCHU_HYOUKA_MOJI_HYOUJI => Pop(400) * 0.7 + Marimba("c6+g6").At(0.02),
        SE.SE_JYOUCHU_COUNT_START => Flute("g5 c6:3", 0.09) + Bells("g5 c6+e6+g6", 0.09) * 0.4,
        SE.SE_JYOUCHU_COUNT_END => Metal(1560, 0.2).Times(7, 0.055) * 0.5 + Ring(0.8, 1560, 0.4, 1, 2.14, 2.92).At(0.38),
        SE.SE_JYOUCHU_LOOP_COUNT => Clock(1, 1500).Loop(1, Loudness.Hushed),
        SE.SE_JYOUCHU_LOOP_COUNT_BEFORE_END1 => Clock(2, 1700).Loop(1, Loudness.Faint),
        SE.SE_JYOUCHU_LOOP_COUNT_BEFORE_END2 => (Clock(3, 2000) + Beeps("a5", 0.06).Times(3, 1 / 3.0) * 0.25).Loop(1),
        SE.SE_OKAIMONO_MODE_COUNT => Ring(0.18, 2093, 0.3, 1, 2, 3).Level(Loudness.Soft),
        SE.CLOSE_GARDEN_POINT => Bells("d6 g6", 0.065).Level(Loudness.Soft),
        SE.CLOSE_GARDEN_SPREAD => Plucks("c5 d5 e5 g5 a5 c6 d6 e6", 0.04),
        SE.CLOSE_MONEY_MOVE => Coins(0.4, 32).Level(Loudness.Soft),
        SE.KELU4_MGCOM_GETTIME => Bells("a5 d6 a6", 0.06) + Click(1900) * 0.4,
        SE.KELU4_MGCOM_HAKKEN => Jump(600, 0.1) * 0.6 + Bells("d6 a6+d7", 0.08),
        SE.MGCOM_KIRAKIRA => Sparkle(0.7, 26).Level(Loudness.Soft),
        SE.MG02_BLOOM => Pop(420) * 0.6 + Bells("e6 a6 c7", 0.05).At(0.03),
        SE.MG12_RAINBOW => Bells("c6 d6 e6 g6 a6 c7 d7 e7", 0.055),
        SE.GARDEN_RAINBOW => Plucks("c5 e5 g5 b5 d6 e6 g6 b6", 0.06) + Sparkle(0.8).At(0.3) * 0.4,
        SE.SE_GOCHISOU_DRUM_ROLL => Roll(2).Loop(2, Loudness.Soft),
        SE.SE_GOCHISOU_DRUM_CRASH => Cymbal(1.3) * 0.8 + Drum(170) + Snare() * 0.5,
        _ => null,
    };
}
