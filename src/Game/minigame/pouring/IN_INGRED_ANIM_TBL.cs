namespace Kelu.Game;

/// <summary>The container: a bowl, a bottle, or none at all.</summary>
public enum eIN_INGRED_ANIM_TYPE { BOWL, BIN, WATER, MAX }

/// <summary>The sound of pieces, of a liquid and of a powder.</summary>
public enum IN_INGRED_SE { SE_KYOTSU_TOBUOTO_HANYOU, SE_KYOTSU_IRERU_MIZU, SE_KYOTSU_IRERU_KONA }

/// <summary>Whether the particles end by themselves, or are a stream that must be stopped.</summary>
public enum eEFF_LIFE { AUTO, WATER_DEF }

public enum eIN_INGRED_ANIM_LOCATER { LINE, PARTICLE, MAX }

public enum eEFF_IN_INGRED_COLOR
{
    DEF, WATER_EGG, WATER_WHITE, WATER_SOURCE, WATER_WATER, WATER_OLIVE, WATER_RED, POWDER_CHEESE, POWDER_BUIYON, POWDER_CORNMEAL,
    POWDER_COCOA, WATER_VINEGAR, WATER_BLACK, MAX,
}

public enum eEFF_IN_INGRED_PARAMETER { _DEF, _LEAF, _TSUBU, _BENI_SHOUGA, _OREGANO, _MELENGE, _INGEN, _MAX }

/// <summary>What one ingredient is poured from, and how that looks and sounds.</summary>
public sealed record IN_INGRED_ANIM_TBL : IShared
{
    public SceneObject? m_resFood { get; init; }

    public SceneObject? m_resTool { get; init; }

    public eIN_INGRED_ANIM_TYPE m_eType { get; init; }

    public IN_INGRED_SE m_eInSENo { get; init; }

    public SceneObject? m_resParticle { get; init; }

    public eEFF_IN_INGRED_COLOR m_ePartColor { get; init; }

    public eEFF_LIFE m_ePartLife { get; init; }

    public Texture? m_resPartTex { get; init; }

    public eEFF_IN_INGRED_PARAMETER m_ePartParameter { get; init; }
}
