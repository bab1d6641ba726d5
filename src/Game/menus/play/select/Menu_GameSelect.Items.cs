/*
 * Puts the things a recipe needs into the kitchen, keeps track of them and clears them away.
 * LoadItem requests templates of the board, while ingredients come through GetLoadGameSelect. The
 * EntryItem methods all lead to entryItemCom, which copies a template, lists the copy and takes a
 * spot for it. List and templates are static, so a game can find the items by name after the menu.
 * An item and its spot belong together and should be given up through ReleaseItem, which frees
 * both.
 */
namespace Kelu.Game;

// The items that stand in the kitchen and go along into a game.
public sealed partial class Menu_GameSelect
{
    const float MG_SELECT_COLIDER_LEN = 10;
    const SE SE_ITEM_IN = SE.SE_1ST_FINGER_TEST;

    /// <summary>Seconds between two items.</summary>
    const float F_ITEM_IN = 0.2f;
    const float PopSeconds = 0.2f;

    static readonly List<SceneObject> s_listItem_Entry = [];
    /// <summary>
    /// Null until LoadItem finds a step that needs the board; its last entry belongs to the end
    /// marker and not to a template.
    /// </summary>
    static SceneObject?[]? s_clsFileData_Array;

    /// <summary>
    /// True while entryItem_CoroutinMain is still putting out utensils.
    /// </summary>
    bool m_bEntryItem_ASync;

    static IEnumerable<RECIPE_TBL> StepsWithBoard =>
        Steps.Where(step => step is { m_eItemIn_Tool: RECIPE_IN_DEF.TIM00, m_strItem_Tool: StepItems.Board });

    /// <summary>Whether camera, kitchen and items are ready for the game, which is then noted in the game's state.</summary>
    public static bool Is_End()
    {
        // Only the private is_End is a mere question. A successful call here also puts unused
        // items away and sets the game's state, so use is_End for plain polling.
        if (!is_End()) return false;

        foreach (var item in s_listItem_Entry) ItemOf(item)?.PutAwayIfUnused();
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.MG_SELECT_END);
        return true;
    }

    public static bool IsGameSelectEx(SceneObject? obj) => false;

    /// <summary>
    /// A copy may bear its template's name with or without the suffix, so both forms match: "Pan"
    /// also finds "Pan(Clone)".
    /// </summary>
    public static SceneObject? GetList_Entry(string strName) =>
        s_listItem_Entry.Find(item => item != null && (item.Name == strName || item.Name == strName + "(Clone)"));

    /// <summary>
    /// Utensils are sought only among the loaded files; ingredients first among the fetched
    /// bundles, then among those files.
    /// </summary>
    public static SceneObject? GetResItem(string strName, bool bTypeTool) =>
        bTypeTool ? s_clsFileData_Array?.FirstOrDefault(template => template?.Name == strName) : GetLoadGameSelect(strName);

    /// <summary>Puts out a step's ingredient, anywhere.</summary>
    public static SceneObject? EntryItem(RECIPE_TBL clsRecipeTbl, Vector3 vec3Pos, Vector3 vec3Rot, Vector3 vec3Sca) =>
        WithSound(entryItemCom(
            clsRecipeTbl, bTypeTool: false, new() { m_vec3Pos = vec3Pos, m_vec3Rot = vec3Rot, m_vec3Sca = vec3Sca }));

    public static SceneObject? EntryItem(RECIPE_TBL clsRecipeTbl) => WithSound(entryItemCom(clsRecipeTbl, bTypeTool: false));

    public static SceneObject? EntryItem_Tool(RECIPE_TBL clsRecipeTbl) => WithSound(entryItemCom(clsRecipeTbl, bTypeTool: true));

    /// <summary>Whether the ingredient has appeared on the screen; only then is it heard.</summary>
    public static bool EntryItem_SeChk(RECIPE_TBL clsRecipeTbl) => SoundIfSeen(entryItemCom(clsRecipeTbl, bTypeTool: false));

    /// <summary>Whether the utensil has appeared on the screen; only then is it heard.</summary>
    public static bool EntryItem_Tool_SeChk(RECIPE_TBL clsRecipeTbl) => SoundIfSeen(entryItemCom(clsRecipeTbl, bTypeTool: true));

    public static void SetItemLocator_MG(SceneObject? objItem, RECIPE_LC_MG_DEF eLocatorNo_Base)
    {
        if (ItemOf(objItem) is not { } item) return;

        // The old spot is only reported here, not freed. Call DeleteItemLocator first, as
        // entryItemCom does.
        if (item.GetLocator_MG() != RECIPE_LC_MG_DEF.NONE) qzDebug.Warning($"over enrty locator : {item.GetLocator_MG()}");
        item.SetLocator_MG(eLocatorNo_Base);
    }

    public static void DeleteItemLocator(SceneObject? objItem)
    {
        if (ItemOf(objItem) is not { } item) return;

        // The spot is freed before the item forgets it; the other way round, NONE would be
        // released and the spot would stay taken.
        Menu_GameSelect_Locator.ReleaseLocatorObj(item.GetLocator_MG());
        item.SetLocator_MG(RECIPE_LC_MG_DEF.NONE);
    }

    /// <summary>
    /// Takes the last entry until the list is empty. This ends only because the other overload
    /// removes its argument from the list every time.
    /// </summary>
    public static void ReleaseItem()
    {
        while (s_listItem_Entry is [.., var item]) ReleaseItem(item);
        Menu_GameSelect_Item.Release();
    }

    public static void ReleaseItem(SceneObject objItem)
    {
        if (objItem != null) DeleteItemLocator(objItem);
        // Comparing by reference removes even a null entry, which the loop above relies on.
        s_listItem_Entry.RemoveAll(item => ReferenceEquals(item, objItem));
        objItem?.Destroy();
    }

    /// <summary>Releases the first item on a spot.</summary>
    public static void ReleaseItem_MG(RECIPE_LC_MG_DEF eLocatorNo)
    {
        if (s_listItem_Entry.Find(item => ItemOf(item)?.GetLocator_MG() == eLocatorNo) is { } found) ReleaseItem(found);
    }

    /// <param name="bFullDestroy">Whether the kitchen and Kelu go too.</param>
    /// <param name="bFile_GameSelect">Whether the fetched bundles go too.</param>
    public static void ReleaseAll(bool bFullDestroy = true, bool bFile_GameSelect = false)
    {
        // With the defaults, kitchen and Kelu go but the bundles stay, so GetLoadGameSelect can
        // still serve them. Board templates are dropped in every case and need LoadItem again.
        ReleaseItem();
        s_clsFileData_Array = null;
        if (bFile_GameSelect) ReleaseBundles();
        if (!bFullDestroy) return;

        keluKitchen.Destroy_Kitchen();
        keluControl.Destroy_KeluControl();
    }

    static bool is_End()
    {
        foreach (var item in s_listItem_Entry)
        {
            if (!Menu_GameSelect_Item.IsObjItem_End(item)) return false;
        }
        return qzModel_CameraMain.Is_MoveEnd() && keluKitchen.Is_MoveEnd();
    }

    /// <summary>
    /// Tells that files were requested, not that they have arrived: the array gets its length
    /// before loading starts.
    /// </summary>
    static bool isLoad_Item() => s_clsFileData_Array is { Length: > 0 };

    static void LoadItem()
    {
        // The empty request marks the end. Two steps with a board give three entries; a length of
        // 1 means there is nothing to load.
        QZ_FILE_PARA[] requests =
            [.. StepsWithBoard.Select(step => new QZ_FILE_PARA(_Fenk_Folder.MGSELECT_ITEM + step.m_strItem_Tool)), new()];
        if (requests.Length == 1) return;

        s_clsFileData_Array = new SceneObject?[requests.Length];
        qzFileIO_ASync.LoadObject(requests, s_clsFileData_Array);
    }

    /// <param name="pose">Where it stands, if not on its spot.</param>
    static SceneObject? entryItemCom(RECIPE_TBL step, bool bTypeTool, MENU_GAMESELECT_LOCATOR? pose = null)
    {
        string name = (bTypeTool ? step.m_strItem_Tool : step.m_strItem_MG) ?? "";
        // Both dishes of a combination may ask for the same utensil.
        if (GetList_Entry(name) != null || GetResItem(name, bTypeTool) is not { } template) return null;

        var item = template.Copy();
        // Inactive children are searched too, so a template that brings a switched-off collider
        // does not get a second one.
        if (item.GetInTree<Collider>(includeInactive: true) == null)
            item.Add(new SphereCollider { Radius = MG_SELECT_COLIDER_LEN });
        s_listItem_Entry.Add(item);
        ItemOf(item)?.Init(step.m_eGameNo, step.m_sGameParaNo, bTypeTool);

        var spot = bTypeTool ? step.m_eItemLc_Tool : step.m_eItemLc_MG;
        // For an ingredient, IN_LCNN asks for any free spot. It is resolved before placing, so
        // that the spot registered below is the one really used.
        if (!bTypeTool && spot == RECIPE_LC_MG_DEF.IN_LCNN) spot = Menu_GameSelect_Locator.GetLocator_Free();
        (pose ?? Menu_GameSelect_Locator.GetLocatorObj(spot))?.Place(item);
        // Any spot the copy already holds is given up first, or SetItemLocator_MG would warn. The
        // new spot is taken even if a pose put the item elsewhere.
        DeleteItemLocator(item);
        Menu_GameSelect_Locator.EntryLocatorObj(spot);
        SetItemLocator_MG(item, spot);

        // Items pop up only before the recipe's first game (number 0); later they simply stand
        // there.
        if (keluGameInfo.GET_MGCURNO() < 1)
            task_Bofun.Entry_Relative(
                item, item, new(1.2f, 0.8f, 1.2f), new(0.8f, 1.2f, 0.8f), PopSeconds, SE.KELU4_MGCOM_BOYON, 1, bKill: true);
        return item;
    }

    /// <summary>
    /// Plays whether or not there is an item; SoundIfSeen makes its own tests before it calls this.
    /// </summary>
    static SceneObject? WithSound(SceneObject? item)
    {
        SoundManager.playSE(SE_ITEM_IN);
        return item;
    }

    /// <summary>
    /// An item outside the screen stays put out, but silently and with false as the answer.
    /// WithSound is called for its sound; its result cannot be null here.
    /// </summary>
    static bool SoundIfSeen(SceneObject? item) =>
        item != null && !qzMath.qzMath_IsScreenOut(item, SceneCameras.Main) && WithSound(item) != null;

    /// <summary>
    /// Warns on a missing object or component and returns null, so callers need to handle that.
    /// </summary>
    static Menu_GameSelect_Item? ItemOf(SceneObject? objItem)
    {
        var item = objItem == null ? null : objItem.Get<Menu_GameSelect_Item>();
        if (item == null) qzDebug.Warning(objItem == null ? "objItem is null" : "compGameSelect_Item is null");
        return item;
    }

    IEnumerator<Wait> entryItem_CoroutinMain()
    {
        m_bEntryItem_ASync = true;
        foreach (var step in StepsWithBoard)
        {
            // The pause follows only an item that was seen to appear. If two steps share one
            // board, the second finds it already out and costs no wait, so the total is 0.2
            // seconds and not 0.4.
            if (EntryItem_Tool_SeChk(step)) yield return Wait.Seconds(F_ITEM_IN);
        }
        m_bEntryItem_ASync = false;
    }
}
