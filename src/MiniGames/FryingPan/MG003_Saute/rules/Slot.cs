namespace Kelu.MiniGames.MG003;

/// <summary>One ingredient of the dish, from the icon that offers it to the food in the pan.</summary>
sealed class Slot(_clsMG003_SAUTE_INFO row, SceneObject model)
{
    public readonly _clsMG003_SAUTE_INFO Row = row;
    public readonly SceneObject m_resIngred = model;
    public MG_Icon m_objIcon = null!;
    public MG_Meter m_cmpIconMeter = null!;

    /// <summary>Its turn comes so many frames after the first ingredient went in.</summary>
    public float m_fFrm_IntoEnable;

    /// <summary>Null until it is in the pan.</summary>
    public MG003_Saute_Ingred? m_objIngred;

    public bool HasHadItsTurn => m_objIcon.GetIconType() == _MG_ICON_TYPE_DEF._MG_ICON_TYPE_PUSH_AND_WAIT;

    /// <summary>The player may put it in now.</summary>
    public bool IsWaiting => HasHadItsTurn && m_objIngred == null;
}
