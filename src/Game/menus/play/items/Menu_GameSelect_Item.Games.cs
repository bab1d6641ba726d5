using static Kelu.Game.RECIPE_LC_MG_DEF;

namespace Kelu.Game;

// What a game calls, in this order. In a challenge there are no items, and none of it has an effect.
public sealed partial class Menu_GameSelect_Item
{
    const float FRAME_ANIM_ITEM_IN = 3;

    /// <summary>Outside a recipe, an item from step select starts this far behind its target.</summary>
    const float RunUp = 30;

    /// <summary>The items that games have made themselves.</summary>
    static readonly List<SceneObject> m_objGameSelect_Debug_List = [];

    static bool IsChallenge => keluGameInfo.CHK_MENU_MODE_CHALLENGE();

    /// <summary>The item's template, or else the blank one; null if step select has brought the item along.</summary>
    /// <param name="strFileName">The item's name, with or without its folder.</param>
    public static SceneObject? LoadObjItem(string strFileName)
    {
        string name = Path.GetFileName(strFileName);
        if (IsChallenge || (keluGameInfo.CHK_MENU_MODE_RECIPE() && Menu_GameSelect.GetList_Entry(name) != null)) return null;

        return Menu_GameSelect.GetLoadGameSelect(name)
            ?? qzFileIO.LoadObjectOne(new(_Fenk_Folder.MGSELECT_ITEM + name))
            ?? qzFileIO.LoadObjectOne(new(_Fenk_Folder.MGSELECT_ITEM + StepItems.Blank));
    }

    /// <summary>Takes the item that came along, or makes it, with room for so many of the game's models.</summary>
    public static SceneObject? EntryObjItem(string strName, int iItemMax, SceneObject? objTemplate)
    {
        if (IsChallenge) return null;

        var preview = Menu_GameSelect.GetList_Entry(strName) ?? Make(strName, objTemplate);
        if (iItemMax > 0) ItemOf(preview)?.m_objItem_MG_Array = new SceneObject?[iItemMax];
        return preview;
    }

    public static void SetObjItem_Start(SceneObject? objItem, int iNo, SceneObject? objItem_MG)
    {
        if (ItemOf(objItem) is not { } item) return;

        if ((uint)iNo < item.m_objItem_MG_Array.Length) item.m_objItem_MG_Array[iNo] = objItem_MG;
        else qzDebug.Error($"SetObjItem_Start : {item.Object.Name} has no slot {iNo}; ask EntryObjItem for more.");
    }

    /// <summary>Hides the game's models and moves the item to their place in the world, where they then take over.</summary>
    public static void RunObjItem(SceneObject? objItem, Vector3 vec3Pos, Vector3 vec3Rot = default, Vector3? vec3Sca = null)
    {
        if (ItemOf(objItem) is not { } item) return;

        var scale = vec3Sca ?? Vector3.One;
        if (item.m_bMakeOn) item.Appear(scale);
        else if (!keluGameInfo.CHK_MENU_MODE_RECIPE()) item.Object.LocalPosition = vec3Pos - RunUp * Vector3.UnitZ;
        item.BeginHandOver(vec3Pos, vec3Rot, scale);
    }

    public static bool IsObjItem_End(SceneObject? objItem) => ItemOf(objItem)?.Is_End() ?? true;

    /// <summary>Destroys the items that games have made themselves.</summary>
    public static void Release()
    {
        foreach (var preview in m_objGameSelect_Debug_List) preview.Destroy();
        m_objGameSelect_Debug_List.Clear();
    }

    static Menu_GameSelect_Item? ItemOf(SceneObject? preview)
    {
        if (IsChallenge || preview == null) return null;

        var item = preview.Get<Menu_GameSelect_Item>();
        if (item == null) qzDebug.Error($"{preview.Name} has no Menu_GameSelect_Item.");
        return item;
    }

    static SceneObject? Make(string name, SceneObject? template)
    {
        if (template == null)
        {
            if (!keluGameInfo.CHK_MENU_MODE_RECIPE()) qzDebug.Error($"EntryObjItem : {name} has no template.");
            return null;
        }

        var preview = template.Copy(setUp: copy => copy.Name = name);
        m_objGameSelect_Debug_List.Add(preview);
        ItemOf(preview)?.m_bMakeOn = true;
        return preview;
    }

    static RECIPE_LC_MG_DEF SpotInRecipe(string name)
    {
        var recipe = keluGameInfo.MG_GET_RECIPENO();
        if (recipe != RECIPE_NO_DEF.COMBI) return keluRecipeTbl.Get_LocatorNo(recipe, name);

        var spot = keluRecipeTbl.Get_LocatorNo(keluGameInfo.MG_GET_RECIPENO_MAIN(), name);
        return spot != NONE ? spot : keluRecipeTbl.Get_LocatorNo(keluGameInfo.MG_GET_RECIPENO_SUB(), name);
    }

    void Appear(Vector3 scale)
    {
        var spot = SpotInRecipe(Object.Name);
        Object.LocalPosition = Vector3.Zero;
        if (spot != NONE) Menu_GameSelect_Locator.GetLocatorObj(spot)?.Place(Object);
        if (spot is not (NONE or IN_LC00 or IN_LC09 or IN_LC10 or IN_LCNN)) return;

        Object.LocalScale = scale;
        Object.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, IsBlank ? 0 : FRAME_ANIM_ITEM_IN);
        m_bStartItemSkip = true;
    }
}
