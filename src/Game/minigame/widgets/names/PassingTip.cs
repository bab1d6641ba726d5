namespace Kelu.Game;

/// <summary>What has just gone wrong, for a game's <see cref="Caption{TTip}"/> to say for a while.</summary>
public sealed class PassingTip<TTip>(float frames) where TTip : struct, Enum
{
    TTip? _tip;
    float _saidAt;

    /// <summary>Null once it has been said, or as soon as the player gets something right.</summary>
    public TTip? Now =>
        Time.Now < _saidAt + frames / qzSysDef._FPS_UPDATE && !Caption.IsForgiven(_saidAt) ? _tip : null;

    public void Say(TTip tip) => (_tip, _saidAt) = (tip, Time.Now);

    public void Clear() => _tip = null;
}
