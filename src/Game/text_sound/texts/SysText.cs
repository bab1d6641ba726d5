namespace Kelu.Game;

/// <summary>System notices in the display language.</summary>
public static class SysText
{
    public static string? Get(eKELU_SYS_TEXT eText) => qzTextManager.GetTextSysMessage((int)eText);
}
