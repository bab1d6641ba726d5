namespace Kelu.MiniGames.MG014;

/// <summary>The ways to cut a food.</summary>
public enum eMG014_CUT_TYPE
{
    /// <summary>Slicing off: each stroke takes off an end, which is thrown away.</summary>
    KIRIOTOSI,

    /// <summary>Peeling by rubbing.</summary>
    KAWAMUKI,

    /// <summary>Strokes that leave the pieces standing in a row.</summary>
    TATEGIRI,

    /// <summary>Mincing, by taps or by strokes.</summary>
    MIJINGIRI,

    /// <summary>Has no routine; no cut table may use it.</summary>
    YOSERU,

    /// <summary>Wedges.</summary>
    KUSHIGIRI,

    /// <summary>One tap a slice.</summary>
    TAP,

    /// <summary>Strokes whose result the food's own animation shows.</summary>
    ANIM,

    /// <summary>One swipe without the knife, which fans out an aubergine.</summary>
    NASU_OPEN,
    AVOCADO,

    /// <summary>Crushing under the flat of the knife.</summary>
    ONION_CRASH,

    /// <summary>Strokes after which only the last piece stays.</summary>
    TATEGIRI_LAST_ANIM,

    /// <summary>Carving an apple wedge into a rabbit.</summary>
    RABBIT,

    /// <summary>Scooping out a yolk.</summary>
    KIMITORI,
    MAX,
}

/// <summary>One row of a food's cut table: the food's model at that stage, and what is done to it.</summary>
public sealed class MG014_CUT_DATA
{
    /// <summary>The template of the row's model, which carries a <see cref="scr014_FoodSub"/>.</summary>
    public SceneObject m_resFood = null!;
    public eMG014_CUT_TYPE m_eCutType;

    /// <summary>Slicing off: the last two pieces stay where they fall.</summary>
    public bool m_bLastAnimNone;

    /// <summary>Lengthwise and tap cuts: loose pieces collide as their hulls, not as boxes.</summary>
    public bool m_bRigidUseMesh;
}
