namespace Kelu.Game;

/// <summary>Says whose turn it is when several people play. No mode of the game has one.</summary>
public sealed class _MGMultiSystem : Component
{
    public static _MGMultiSystem? GetComp_MGMultiSystem() => null;

    public MGMULTI_NO_DEF GetMGMultiNo_Select() => MGMULTI_NO_DEF.NONE;
}
