namespace Kelu.Game;

/// <summary>
/// What was paid for a play whose scene hasn't opened yet, or for a film or a rain of coins that hasn't begun. Who closes the
/// window before gets it back.
/// </summary>
public static class PlayFee
{
    static MAINMENU_INFO Run => _MenuSystem.GET_MENU_INFO();

    public static void Hold(Action giveBack) => Run.m_funcGivePlayFeeBack = giveBack;

    /// <summary>The play is there, or the fee has been returned already.</summary>
    public static void Settle()
    {
        // Until now the save had it as not paid.
        if (Run.m_funcGivePlayFeeBack != null) _MenuSystem.SET_MM_SAVE_ON();
        Run.m_funcGivePlayFeeBack = null;
    }

    internal static void GiveBack()
    {
        Run.m_funcGivePlayFeeBack?.Invoke();
        Settle();
    }
}
