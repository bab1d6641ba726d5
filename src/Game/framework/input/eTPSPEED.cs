namespace Kelu.Game;

/// <summary>How fast a swipe or swing was. AVOID is too slow to count.</summary>
public enum eTPSPEED
{
    NONE,
    AVOID,
    MIN,
    NORMAL,
    FAST,
    MAX,
    NUM,
}

/// <summary>The speed classes that most games tell apart: too slow, right and too fast.</summary>
public enum eTPSPEED_SIMPLE
{
    NONE,
    AVOID,
    NORMAL,
    MAX,
    NUM,
}

/// <summary>Rating speeds by class.</summary>
public static class TouchSpeeds
{
    /// <summary>Each bound is the least speed of the next faster class.</summary>
    public static eTPSPEED Rate(float speed, float avoid, float min, float normal, float fast) =>
        speed <= 0 ? eTPSPEED.NONE
        : speed < avoid ? eTPSPEED.AVOID
        : speed < min ? eTPSPEED.MIN
        : speed < normal ? eTPSPEED.NORMAL
        : speed < fast ? eTPSPEED.FAST
        : eTPSPEED.MAX;

    public static eTPSPEED_SIMPLE Simplified(this eTPSPEED speed) => speed switch
    {
        eTPSPEED.AVOID => eTPSPEED_SIMPLE.AVOID,
        eTPSPEED.MIN or eTPSPEED.NORMAL or eTPSPEED.FAST => eTPSPEED_SIMPLE.NORMAL,
        eTPSPEED.MAX => eTPSPEED_SIMPLE.MAX,
        _ => eTPSPEED_SIMPLE.NONE,
    };
}
