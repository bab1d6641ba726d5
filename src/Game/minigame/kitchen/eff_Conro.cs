/*
 * Turns a heat into visible flames. SetPower only stores the heat; OnUpdate compares it with the
 * last one shown and switches the flames when it differs. Show picks one flame of a ring, and the
 * second ring goes through it too, with no heat while it is not wanted.
 */
using static Kelu.Game._EFF_CONRO_POW_DEF;

namespace Kelu.Game;

/// <summary>The heat of the stove (conro).</summary>
public enum _EFF_CONRO_POW_DEF
{
    _EFF_CONRO_POW_NONE,
    _EFF_CONRO_POW_MIN,
    _EFF_CONRO_POW_LOW,
    _EFF_CONRO_POW_MIDDLE,
    _EFF_CONRO_POW_HIGH,
    _EFF_CONRO_POW_MAXIMUM,
    /// <summary>
    /// The number of values, not a heat; OnUpdate leaves the flames alone for it.
    /// </summary>
    _EFF_CONRO_POW_MAX,
}

/// <summary>Shows the stove's heat as a low, a middle or a high flame, and on request a second ring between the first.</summary>
public sealed class eff_Conro : Component
{
    public _EFF_CONRO_POW_DEF m_ePower;
    public SceneObject m_objConroFire_Low = null!;
    public SceneObject m_objConroFire_Middle = null!;
    public SceneObject m_objConroFire_High = null!;
    public SceneObject m_objConroFire_Low_Rev = null!;
    public SceneObject m_objConroFire_Middle_Rev = null!;
    public SceneObject m_objConroFire_High_Rev = null!;

    _EFF_CONRO_POW_DEF m_eSavePower;
    bool m_bUseReverseFire;

    /// <summary>The flames follow in the next frame.</summary>
    public void SetPower(_EFF_CONRO_POW_DEF in_ePower) => m_ePower = in_ePower;

    public _EFF_CONRO_POW_DEF GetPower() => m_ePower;

    public void SetUseReverseFire(bool in_bUse)
    {
        m_bUseReverseFire = in_bUse;
        // Redrawn at once, since OnUpdate would not act while the heat stays the same.
        ShowSecondRing();
    }

    protected override void OnUpdate()
    {
        if (m_ePower != m_eSavePower && m_ePower <= _EFF_CONRO_POW_MAXIMUM)
        {
            m_eSavePower = m_ePower;
            Show(m_ePower, m_objConroFire_Low, m_objConroFire_Middle, m_objConroFire_High);
            ShowSecondRing();
        }
    }

    static void Show(_EFF_CONRO_POW_DEF power, SceneObject low, SceneObject middle, SceneObject high)
    {
        // Five heats share three flames: 1 and 2 are low, 3 and 4 middle, 5 high. None matches no
        // line, so all three go out.
        low.Active = power is _EFF_CONRO_POW_MIN or _EFF_CONRO_POW_LOW;
        middle.Active = power is _EFF_CONRO_POW_MIDDLE or _EFF_CONRO_POW_HIGH;
        high.Active = power is _EFF_CONRO_POW_MAXIMUM;
    }

    void ShowSecondRing() => Show(
        m_bUseReverseFire ? m_ePower : _EFF_CONRO_POW_NONE,
        m_objConroFire_Low_Rev, m_objConroFire_Middle_Rev, m_objConroFire_High_Rev);
}
