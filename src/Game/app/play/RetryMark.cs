namespace Kelu.Game;

/// <summary>The arrow that pops up and spins for a moment when a mini-game is played again.</summary>
sealed class RetryMark : Component
{
    const float FRAME_ROT = 60;
    const float FRAME_ANIM_IN = 10;
    const float FRAME_RETRY_TIME = 60;

    static readonly Vector3 VEC_POS_RETRY = new(0, 0, defineApl.LAST_Z_APP);
    static readonly Vector3 VEC_SCA_RETRY = new(2, 2, 1);

    /// <summary>It spins on until it is told to <see cref="Leave"/>.</summary>
    public bool Stays;

    float _frames;
    float? _leftAt;

    public bool IsEnd { get; private set; }

    public static RetryMark Show(Sprite sprite, SceneObject parent) =>
        LastLayer.Place(Ui.Image(parent, sprite).Object, VEC_POS_RETRY, VEC_SCA_RETRY).Add<RetryMark>();

    public void Leave()
    {
        _leftAt = _frames;
        Object.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, FRAME_ANIM_IN);
    }

    protected override void OnCreated() => Object.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, FRAME_ANIM_IN);

    protected override void OnUpdate()
    {
        _frames += qzSysDef.qzCOUNT_UP();
        Object.LocalAngles = new(0, 0, _frames * qzSysDef.QZ_ROT_ONE / FRAME_ROT);
        if (!Stays && _leftAt is null && _frames > FRAME_ANIM_IN + FRAME_RETRY_TIME) Leave();

        IsEnd = _frames > _leftAt + FRAME_ANIM_IN;
        if (IsEnd) Object.Destroy();
    }
}
