/*
 * Runs the pouring itself, for a bowl or a bottle. PourBowl and PourBottle look at m_iProcSub and
 * return the step to go on with, without storing it. A bowl tilts, Empty spawns the particles and
 * HasRunOut counts until they are over; a bottle tilts and is shaken, without particles from here.
 * Both set m_bInStart as the pouring begins and m_bWaterIn once enough has gone in, then right the
 * container. The particle settings must be made before Empty, because Spawn reads them just once.
 */
using static Kelu.Game.ParticleColors;

namespace Kelu.Game;

public sealed partial class MG_InIngredAnim
{
    const float WATER_IN_CNT = 26;
    const float INTO_FRAME = 30;
    const float WATER_PART_RY = 90;
    const float CutOffFrames = 60;

    /// <summary>How long it flows, and how long a bottle is shaken before.</summary>
    const float FlowFrames = 26, ShakeFrames = 16;

    /// <summary>
    /// Indexed by IN_INGRED_SE, so both must keep the same order.
    /// </summary>
    static readonly SE[] SeTbl = [SE.SE_KYOTSU_TOBUOTO_HANYOU, SE.SE_KYOTSU_IRERU_MIZU, SE.SE_KYOTSU_IRERU_KONA];
    /// <summary>
    /// Indexed by eEFF_LIFE, in counts; HasRunOut uses only the second entry, after which a stream
    /// is stopped.
    /// </summary>
    static readonly float[] PartLifeCntTbl = [0, 15];

    /// <summary>
    /// Indexed by eEFF_IN_INGRED_COLOR, one entry for each value before MAX: WATER_SOURCE is 3 and
    /// gives the brown sauce.
    /// </summary>
    static readonly ParticleColors[] PartColor =
    [
        Plain,
        new(new(255, 155, 0), new(255, 255, 0)),      // egg
        Plain,                                        // milk
        new(new(112, 44, 13), new(208, 110, 70)),     // brown sauce
        new(new(166, 217, 230), new(242, 255, 255)),  // water
        new(new(230, 235, 96), White),                // olive oil
        new(new(220, 60, 0), new(90, 0, 0)),          // red sauce
        new(White, new(255, 228, 172)),               // cheese
        new(White, new(216, 198, 152)),               // stock powder
        new(White, new(244, 206, 108)),               // cornmeal
        new(White, new(58, 35, 15)),                  // cocoa
        new(new(255, 234, 143), White),               // vinegar
        new(Black, Black),                            // squid ink
    ];

    /// <summary>
    /// Indexed by eEFF_IN_INGRED_PARAMETER. Unlike the colours, the entry for the default is
    /// applied as well.
    /// </summary>
    static readonly EFF_FOOD_PARA_ETC[] PartParameter =
        [new(-1, -1), new(10, 4), new(4, 10), new(3.8f, 15), new(5, 1), new(6, 4), new(5, 5)];

    /// <summary>Whether the particles leave the bowl in an arc.</summary>
    public bool p_bUseDefPartEmitterSpeed;
    /// <summary>
    /// Read only if p_bUseDefPartEmitterSpeed is set.
    /// </summary>
    public float m_fPartEmitterSpeed = 5;

    SceneObject? m_objParticle;
    float m_fCount;
    float m_fWaterCount;
    float _flowFrames;
    bool m_bSetSortingLayer;
    /// <summary>
    /// Null leaves the particles in the space that their template has.
    /// </summary>
    bool? m_bIsSimulationLocal;
    bool m_bFrame_Kill;

    /// <summary>The colour that such particles have.</summary>
    public static Color ColorOf(eEFF_IN_INGRED_COLOR color) =>
        ParticleDye.Mix(PartColor[(int)color].m_StartColor, PartColor[(int)color].m_TintColor);

    /// <summary>
    /// The record is copied with one value changed, so a table entry shared with others stays as it
    /// was.
    /// </summary>
    public void Set_Particle(SceneObject? in_resParticle) => CLS_INGRED = CLS_INGRED with { m_resParticle = in_resParticle };

    public void Set_ParticleSortingLayer() => m_bSetSortingLayer = true;

    public void SetSimulationSpace(bool isLocal) => m_bIsSimulationLocal = isLocal;

    /// <summary>
    /// A step whose condition does not hold yet falls to the default branch, which returns it
    /// unchanged, so the bowl waits there.
    /// </summary>
    Step PourBowl(tool_bowl_02_00 bowl)
    {
        switch (m_iProcSub)
        {
            case Step.Begin:
                bowl.Set_Tilt();
                return Step.Tilting;
            case Step.Tilting when bowl.IsEnd():
                Empty();
                return Step.Pouring;
            // This condition also advances the counters, so it must be evaluated just once per
            // update.
            case Step.Pouring when HasRunOut():
                // Needed for particles that are over before WATER_IN_CNT is reached; otherwise
                // CountWater has set it already.
                m_bWaterIn = true;
                m_objParticle?.Destroy();
                bowl.Set_Remove();
                return Step.Righting;
            default:
                return m_iProcSub == Step.Righting && bowl.IsEnd() ? Step.Done : m_iProcSub;
        }
    }

    Step PourBottle(tool_bin_00 bottle)
    {
        // The bottle's own end decides when pouring stops, so the water is counted apart from the
        // switch.
        if (m_iProcSub == Step.Pouring) CountWater();
        switch (m_iProcSub)
        {
            case Step.Begin:
                bottle.Set_Tilt();
                return Step.Tilting;
            case Step.Tilting when bottle.Get_End():
                // The flow count set next starts below zero by the time of shaking: at a speed of
                // 2 it is -16 / 2 = -8, whereas a bowl starts at 0.
                bottle.Set_Shake();
                (m_bInStart, _flowFrames) = (true, -ShakeFrames / bottle.m_fSpeed);
                return Step.Pouring;
            case Step.Pouring when bottle.Get_End():
                m_bWaterIn = true;
                bottle.Set_Remove();
                return Step.Righting;
            default:
                return m_iProcSub == Step.Righting && bottle.Get_End() ? Step.Done : m_iProcSub;
        }
    }

    void CountWater()
    {
        m_fWaterCount += qzSysDef.qzCOUNT_UP();
        // Once true it stays true, whatever the count.
        m_bWaterIn |= m_fWaterCount >= WATER_IN_CNT;
    }

    void Empty()
    {
        (m_bInStart, m_fCount, _flowFrames) = (true, 0, 0);
        m_objFood?.Destroy();
        m_objParticle = CLS_INGRED.m_resParticle is { } template ? Spawn(template) : null;
        // These two are cut off after CutOffFrames, even if their particles are still alive.
        m_bFrame_Kill = Object.Name.Contains("ingred_in_20_01_Curry") || Object.Name.Contains("ingred_in_84_00_Oregano");
        SoundManager.playSEone(SeTbl[(int)CLS_INGRED.m_eInSENo]);
    }

    SceneObject Spawn(SceneObject template)
    {
        var particles = qzParticle.Entry(template, Get_Locater(eIN_INGRED_ANIM_LOCATER.PARTICLE)!.Position, false);
        particles.SetParent(Object);
        if (p_bUseDefPartEmitterSpeed)
        {
            qzParticle.SetRotate(particles, new(0, WATER_PART_RY, 0));
            qzParticle.SetEmitterSpeedDirect(particles, m_fPartEmitterSpeed);
        }
        // DEF keeps the template's own colours.
        if (CLS_INGRED.m_ePartColor != eEFF_IN_INGRED_COLOR.DEF) PartColor[(int)CLS_INGRED.m_ePartColor].ApplyTo(particles);
        PartParameter[(int)CLS_INGRED.m_ePartParameter].ApplyTo(particles);
        if (CLS_INGRED.m_resPartTex is { } texture) qzParticle.SetTexture(particles, texture);
        if (m_bSetSortingLayer) qzParticle.SetSortingLayer(particles, eSYS_SORTING_LAYER_DEF.eSL_FOREGROUND);

        // These two templates are simulated locally, whatever SetSimulationSpace was given.
        bool? local = template.Name is "PT_water_00_00" or "PT_powder_14_00" ? true : m_bIsSimulationLocal;
        if (local is not null)
            qzParticle.SetSimulationSpace(particles, local.Value ? _ePT_SIMULATE_SPACE._LOCAL : _ePT_SIMULATE_SPACE._WORLD);
        return particles;
    }

    bool HasRunOut()
    {
        CountWater();
        m_fCount += qzSysDef.qzCOUNT_UP();
        // Without particles only time counts: at one count per update the bowl is done at the
        // 31st.
        if (m_objParticle == null) return m_fCount > INTO_FRAME;
        var life = CLS_INGRED.m_ePartLife;
        // Stopping at 15 counts is not yet the end: the pouring goes on until IsAlive is false.
        if (life == eEFF_LIFE.WATER_DEF && m_fCount >= PartLifeCntTbl[(int)life]) qzParticle.Stop(m_objParticle);
        return !qzParticle.IsAlive(m_objParticle) || (m_bFrame_Kill && m_fCount >= CutOffFrames);
    }
}
