namespace Kelu.Engine;

/// <summary>How a value travels from its start to its end. <see cref="Easing.At"/> evaluates a curve.</summary>
public enum Ease
{
    Linear,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint,
    InSine, OutSine, InOutSine,
    InExpo, OutExpo, InOutExpo,
    InCirc, OutCirc, InOutCirc,
    InBounce, OutBounce, InOutBounce,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,

    /// <summary>Arrives early and wobbles around the end.</summary>
    Spring,

    /// <summary>Swings towards the end and back, ever less, and comes to rest at the start.</summary>
    Punch,

    /// <summary>Stays at the start and jumps at the last moment.</summary>
    Step,
}
