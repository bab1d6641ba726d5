namespace Kelu.MiniGames.MG001;

/// <summary>Which face of the patty lies on the pan: the surface is its U face, the back its D face.</summary>
enum _eMG001_PAN_HIT_DEF { _NONE, _MEAT_SURFACE, _MEAT_BACK, _MAX }

/// <summary>Feels, through a trigger on the pan's floor, which face of the patty is frying.</summary>
sealed class MG001_PanCollision : Component, ITriggerListener
{
    public const string c_sSurfaceName = "collider_Surface", c_sBackName = "collider_Back";
    public const SE c_seYakuOneShot = SE.SE_KYOTSU_YAKU_ONESHOT_KYOU;

    bool m_bSurface, m_bBack;
    _eMG001_PAN_HIT_DEF m_eNowHit;

    public static MG001_PanCollision? GetComponentSub(SceneObject pan) =>
        pan.GetInTree<MG001_PanCollision>(includeInactive: true);

    public static void LoadSe() => SoundManager.loadSE(c_seYakuOneShot);

    /// <summary>The contact in the physics step before.</summary>
    public _eMG001_PAN_HIT_DEF GetHit() => m_eNowHit;

    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Name is c_sSurfaceName or c_sBackName) SoundManager.playSEone(c_seYakuOneShot);
    }

    public void OnTriggerStay(Collider other)
    {
        m_bSurface |= other.Object.Name == c_sSurfaceName;
        m_bBack |= other.Object.Name == c_sBackName;
    }

    protected override void OnFixedStep()
    {
        m_eNowHit = m_bSurface ? _eMG001_PAN_HIT_DEF._MEAT_SURFACE
            : m_bBack ? _eMG001_PAN_HIT_DEF._MEAT_BACK
            : _eMG001_PAN_HIT_DEF._NONE;
        m_bSurface = m_bBack = false;
    }
}
