namespace Kelu.Game;

/// <summary>What a row of the debug menu does: nothing, open a page, or start a scene.</summary>
public enum eDEBUG_MENU_CHANGE { NONE, MENU, SCENE }

/// <summary>A row of the debug menu.</summary>
/// <param name="m_iTblNo">The page that the row opens.</param>
public sealed record DEBUG_MENU_TBL(eDEBUG_MENU_CHANGE m_eMenu, string m_strTitle, string m_strScene, int m_iTblNo) : IShared
{
    /// <summary>Keeps a place free.</summary>
    public static DEBUG_MENU_TBL Gap { get; } = new(eDEBUG_MENU_CHANGE.NONE, "", "", 0);

    public static DEBUG_MENU_TBL Page(string title, int page) => new(eDEBUG_MENU_CHANGE.MENU, title, "", page);

    public static DEBUG_MENU_TBL Start(string title, string scene) => new(eDEBUG_MENU_CHANGE.SCENE, title, scene, 0);
}
