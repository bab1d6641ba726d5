namespace Kelu.Game;

/// <summary>
/// Knows when somebody holds on where a game wants a new press, and must be told to let go. Who lifts the finger soon isn't told.
/// </summary>
public sealed class HeldOn
{
    const float PatienceSeconds = 1;

    float? _since;

    /// <summary>Asked in every frame.</summary>
    public bool IsInVain(bool wantsPress)
    {
        _since = wantsPress && qzInput.IsTouchSelect() && qzInput.IsTpDat() ? _since ?? Time.Now : null;
        return Time.Now > _since + PatienceSeconds;
    }
}
