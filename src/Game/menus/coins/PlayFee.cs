namespace Kelu.Game;

/// <summary>What was paid for a play whose scene hasn't opened yet. Who closes the window before gets it back.</summary>
public static class PlayFee
{
    static Action? s_giveBack;

    public static void Hold(Action giveBack) => s_giveBack = giveBack;

    /// <summary>The play is there, or the fee has been returned already.</summary>
    public static void Settle() => s_giveBack = null;

    internal static void SettleAtTheEnd()
    {
        s_giveBack?.Invoke();
        Settle();
    }
}
