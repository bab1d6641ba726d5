namespace Kelu.Game;

/// <summary>What has just gone wrong, for a game's <see cref="Caption{TTip}"/> to say for a while.</summary>
public sealed class PassingTip<TTip>(float frames) where TTip : struct, Enum
{
    TTip? _tip;
    float _end;

    /// <summary>Null once it has been said.</summary>
    public TTip? Now => Time.Now < _end ? _tip : null;

    public void Say(TTip tip) => (_tip, _end) = (tip, Time.Now + frames / qzSysDef._FPS_UPDATE);

    public void Clear() => _tip = null;
}
