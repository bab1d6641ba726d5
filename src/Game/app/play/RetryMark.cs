namespace Kelu.Game;

/// <summary>The arrow that pops up and spins for a moment when a mini-game is played again.</summary>
sealed class RetryMark : Component
{
    const float FRAME_ROT = 60;
    const float FRAME_ANIM_IN = 10;
    const float FRAME_RETRY_TIME = 60;

    float _frames;
    bool _isLeaving;

    public bool IsEnd { get; private set; }

    protected override void OnCreated() => Scale(eCELLFADE_MODE.IN);

    protected override void OnUpdate()
    {
        _frames += qzSysDef.qzCOUNT_UP();
        Object.LocalAngles = new(0, 0, _frames * qzSysDef.QZ_ROT_ONE / FRAME_ROT);
        if (!_isLeaving && _frames > FRAME_ANIM_IN + FRAME_RETRY_TIME)
        {
            _isLeaving = true;
            Scale(eCELLFADE_MODE.OUT);
        }
        IsEnd = _frames > 2 * FRAME_ANIM_IN + FRAME_RETRY_TIME;
        if (IsEnd) Object.Destroy();
    }

    void Scale(eCELLFADE_MODE mode) =>
        task_CellFade.EntryTask_Kill(
            Object, eCELLFADE_TYPE.SCALE, mode, FRAME_ANIM_IN, 1, 1, 0, useBase: true, killObject: false);
}
