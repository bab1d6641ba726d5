using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Game;

/// <summary>
/// Every change of scene goes through here, and so does what scenes hand to one another. A scene that leaves closes the
/// curtain, waits for it and names itself and the next choice; the next scene opens the curtain.
/// </summary>
public static partial class _MenuSystem
{
    /// <summary>Whether the scene was opened by a developer, so that there is nothing to glide or fade from.</summary>
    public static bool WasOpenedDirectly => History is [] or [.., NONE or DEBUGMENU];

    /// <summary>Each visited base choice once, after a leading NONE; the last one made the latest request.</summary>
    static List<MENUCHOICE_MODE> History => Info.m_eMenuChoiceList;

    public static void Init() => InitFlagSlots();

    /// <summary>Requests a full change of scene.</summary>
    public static void SetMenuChoiceMode(MENUCHOICE_MODE eMenuMe, MENUCHOICE_MODE eMenuChoiceMode)
    {
        Info.m_bMenuSelectFlg = true;
        SET_MENU_MODE_CALLME(eMenuMe);
        SET_MENU_CHOICE_MODE(eMenuChoiceMode);
    }

    /// <summary>
    /// Requests a full change back to the scene that first called this one; the choice given serves where there is none.
    /// </summary>
    public static void SetMenuChoiceMode_Return(MENUCHOICE_MODE eMenuMe, MENUCHOICE_MODE eMenuChoiceMode) =>
        SetMenuChoiceMode(eMenuMe, History.Count >= 2 && CallerOf(eMenuMe) is not NONE and var caller ? caller : eMenuChoiceMode);

    /// <summary>
    /// Loads a scene in advance. This path keeps the kitchen, the character and the camera, and writes no save.
    /// </summary>
    public static void LoadMenuChoiceMode(MENUCHOICE_MODE eMenuMe, MENUCHOICE_MODE eMenuChoiceMode)
    {
        SET_MENU_MODE_CALLME(eMenuMe);
        SET_MENU_CHOICE_MODE(eMenuChoiceMode);
        (Info.m_bLoadASyncOn, Info.m_bRunLoadASyncOn) = (true, false);
        Info.m_clsAsync = LoadScene();
    }

    /// <summary>Lets the scene that was loaded in advance take over.</summary>
    public static void RunMenuChoiceMode(MENUCHOICE_MODE eMenuMe, MENUCHOICE_MODE eMenuChoiceMode) =>
        Info.m_bRunLoadASyncOn = true;

    public static void SET_MENU_CHOICE_MODE(MENUCHOICE_MODE choice) =>
        (Info.m_eMenuChoiceMode, Info.m_eMenuChoiceMode_Base) = (choice, BaseOf(choice));

    /// <summary>The target of the change, and afterwards the current scene's choice.</summary>
    public static MENUCHOICE_MODE GET_MENU_CHOICE_MODE() => Info.m_eMenuChoiceMode;

    public static bool CHK_MENU_CHOICE_MG() => Info.m_eMenuChoiceMode is GO_GAME or GO_GAME_SCENE;

    /// <summary>Whether a full change was requested and has not finished.</summary>
    public static bool IS_MENU_SELECT_FLG() => Info.m_bMenuSelectFlg;

    public static bool IS_MENU_SCENECHANGE() => RowOf(Info.m_eMenuChoiceMode).m_eAttr == MENUCHOICE_ATTR_DEF.SCENECHANG;

    /// <summary>Appends a choice to the history, forgetting the way that has been gone since its last visit.</summary>
    public static void SET_MENU_MODE_CALLME(MENUCHOICE_MODE choice)
    {
        choice = BaseOf(choice);
        if (History.Count == 0) History.Add(NONE);
        else if (History.IndexOf(choice) is >= 0 and var visited) History.RemoveRange(visited, History.Count - visited);
        History.Add(choice);
    }

    /// <summary>The scene that requested the current one; NONE for the first scene of a run.</summary>
    public static MENUCHOICE_MODE GET_MENU_MODE_CALLME()
    {
        if (History is [.., var last]) return last;
        qzDebug.Report("GET_MENU_MODE_CALLME : 呼び元がありません。");
        return NONE;
    }

    public static MENUCHOICE_MODE GET_MENU_MODE_CALLME(int index) => (uint)index < History.Count ? History[index] : MAX;

    /// <summary>The scene that first called the current one.</summary>
    public static MENUCHOICE_MODE GET_MENU_MODE_CALLME_ORIGIN() => CallerOf(Info.m_eMenuChoiceMode);

    /// <summary>Sets the choice and the modes of a scene that is opened without a request.</summary>
    internal static void ArriveDirectlyAt(string scene)
    {
        if (Array.Find(MenuInfoTbl, row => row.m_strFunc == scene) is not { } row) return;
        SET_MENU_CHOICE_MODE(row.m_eMenuChoiceMode);
        setMenuChoice();
    }

    static MENUCHOICE_MODE CallerOf(MENUCHOICE_MODE choice) =>
        History.Count > 1 && History.IndexOf(choice, 1) is > 0 and var visited ? History[visited - 1] : GET_MENU_MODE_CALLME();
}
