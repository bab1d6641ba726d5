/*
 * Paints the card in the colours of its rank and plays the arrival of new stars. The rank is the
 * number of large stars, from 0 to 5, and indexes the colour tables and the emblems. OnStarted
 * hides the new stars and paints the rank held before them; Show then plays PresentSmallStar, or
 * PresentLargeStar once for each new large star, which drops the star and blends the colours one
 * rank up.
 */
namespace Kelu.Game;

// The colours of the six ranks, and how the card presents a new star.
public sealed partial class Menu_StatusCard
{
    static readonly Color[] col_main = ByRank(0xB8FFBF, 0x973C0A, 0xA6B6C6, 0xD79F07, 0xCAC3B8, 0x000000);
    static readonly Color[] col_insideBD = ByRank(0xDBDBDB, 0x98563F, 0x99A7B6, 0xD28F00, 0xCAC3B8, 0x464646);
    static readonly Color[] col_starBase_00 = ByRank(0x7ED48E, 0x98563F, 0x99A7B6, 0xD28F00, 0xCAC3B8, 0x464646);
    static readonly Color[] col_starBase_01 = ByRank(0xB7B7B7, 0x774331, 0x758393, 0x9C6A00, 0xA6A097, 0x000000);
    static readonly Color[] col_wakuLight = ByRank(0xFFFFFF, 0xFFE3A2, 0xFFFFFF, 0xFFF6E1, 0xFFFFFF, 0x9C9C9C);

    public SceneObject m_objCol_main = null!, m_objCol_insBD = null!, m_objCol_light = null!;

    /// <summary>Their children are the hollows for the stars.</summary>
    public SceneObject m_objCol_starL = null!, m_objCol_starS = null!;

    /// <summary>The twinkles of every rank but the first, and the emblem of each rank.</summary>
    public SceneObject[] m_objLight = [], m_objLnkName = [];

    /// <summary>
    /// Hands out the table itself and not a copy, so a changed entry would also change how cards
    /// are painted.
    /// </summary>
    public static Color[] Get_col_main() => col_main;

    public static Color[] Get_col_insideBD() => col_insideBD;

    public static Color[] Get_col_starBase_00() => col_starBase_00;

    public static Color[] Get_col_starBase_01() => col_starBase_01;

    public static Color[] Get_col_wakuLight() => col_wakuLight;

    static Color[] ByRank(params uint[] colors) => [.. colors.Select(Palette.Rgb)];

    /// <summary>Colours the card for a rank, or part of the way there from the rank before.</summary>
    void setColor(int level, float blend)
    {
        Paint(m_objCol_main, col_main, Harmony.Face);
        Paint(m_objCol_insBD, col_insideBD, static color => Harmony.SlabOf(color).Top);
        Paint(m_objCol_starL, col_starBase_00, static color => Harmony.SlabOf(color).Lip);
        Paint(m_objCol_starS, col_starBase_01, static color => Harmony.SlabOf(color).Lip);
        Paint(m_objCol_light, col_wakuLight, Harmony.Wash);
        // Twinkles and emblem aren't blended: they switch to the new rank at the first call, even
        // at a blend of 0.
        foreach (var light in m_objLight) light.Active = level != 0;
        for (int i = 0; i < m_objLnkName.Length; i++) m_objLnkName[i].Active = i == level;

        // Blends from the rank below: level 2 at 0.5 lies halfway between entries 1 and 2. Level 0
        // has none below, so both ends are entry 0 and the blend changes nothing. Each colour is
        // turned into its shown shade before the blend.
        void Paint(SceneObject part, Color[] colors, Func<Color, Color> shown) => qzModel_Material.SetColor_AllRendersEx(
            part, Color.Lerp(shown(colors[Math.Max(level - 1, 0)]), shown(colors[level]), blend));
    }

    IEnumerator<Wait> PresentSmallStar()
    {
        SoundManager.playSE(SE.KELU4_MGCOM_HAKKEN);
        // There is a last star to show, as OnStarted raises Sno to at least 1 in this mode.
        m_StarS[^1].Active = true;
        var entrance = task_ModelEffect_In.Entry(m_StarS[^1], eME_IN_MODE._001_002);
        entrance.SetSpeedPer(0.7f);
        entrance.SetScalePer(2);
        yield return Wait.Until(entrance.Finish);
        SoundManager.playSE(SE.MGCOM_TICKET_GIVE);
    }

    IEnumerator<Wait> PresentLargeStar(int index)
    {
        // The pause, the sparkle and the closing sound come once, with the last star. With Lno 3
        // and two new stars, index 1 paints rank 2 and index 2 paints rank 3, and only index 2 is
        // the last.
        bool isLast = index + 1 == Lno;
        yield return Play(DropStar(m_StarL[index]));
        if (isLast)
        {
            yield return FrameCounter.Frames(CNG_PRE_FRM);
            eff_PT_CircleKira.Entry_Z(m_LoadObject?.kiraObj, Object.Position.X, Object.Position.Y, -20, 170, 220);
        }
        for (float frames = 0; frames < COL_CNG_FRM; frames += qzSysDef.qzCOUNT_UP())
        {
            setColor(index + 1, frames / COL_CNG_FRM);
            yield return Wait.Frame;
        }
        // The loop ends before a blend of 1, so the full colour is set here.
        setColor(index + 1, 1);
        if (isLast) After(0.5f, static () => SoundManager.playSE(SE.MGCOM_TICKET_GIVE));
    }

    IEnumerator<Wait> DropStar(SceneObject star)
    {
        star.Active = true;
        task_CellFade.EntryTask_Kill(star, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, FADE_FRM, 1, 1.25f, useBase: true);
        // One frame longer than the fade, so that the scaling is over before the swing starts.
        yield return FrameCounter.Frames(FADE_FRM + 1);
        var swing = task_ModelEffect_Yureru.Entry(star, eMODELEFFECT_MODE_DEF.ROT_Z, 960, 45);
        swing.Set_YureCntMax(2);
        SoundManager.playSE(SE.MGCOM_KIRAKIRA);
        yield return Wait.Until(swing.Is_YureruEnd);
        swing.Releas_Yureru();
        task_CellFade.EntryTask_Kill(star, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, FADE_FRM, 1, 1.75f, 1);
        yield return FrameCounter.Frames(FADE_FRM + 1);
        SoundManager.playSE(SE.SE_JYOUCHU_DEKITA_HYOUJI_2, pitch: 1.3f);
        // The star's position is local to m_objCard, so the particle needs the same parent. The
        // card may have been moved to another layer before this, so the new particle is given the
        // card's layer; if no particle is made, that step is skipped.
        eff_PT_Common.EntryParticle(m_LoadObject?.spreadObj, eRES_EFF_PT.PT_Light_02_00, m_objCard,
            star.LocalPosition - Vector3.UnitZ)
            ?.SetLayerOfTree(Object.Layer);
    }
}
