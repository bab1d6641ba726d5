using static Kelu.Game.RECIPE_LC_MG_DEF;

namespace Kelu.Game;

/// <summary>A spot of the kitchen on which a step item can stand.</summary>
public sealed class MENU_GAMESELECT_LOCATOR
{
    public bool m_bUseFlg;
    public string m_strName = "";
    public Vector3 m_vec3Pos;
    public Vector3 m_vec3Rot;
    public Vector3 m_vec3Sca = Vector3.One;

    public void Place(SceneObject item) =>
        (item.LocalPosition, item.LocalAngles, item.LocalScale) = (m_vec3Pos, m_vec3Rot, m_vec3Sca);
}

/// <summary>
/// The table of the kitchen's spots. Step select fills it when a recipe begins, and it lasts until the next one.
/// </summary>
public sealed class Menu_GameSelect_Locator : Component
{
    static readonly MENU_GAMESELECT_LOCATOR?[] s_clsItem_Locator_Array = new MENU_GAMESELECT_LOCATOR?[(int)IN_MAX];

    /// <summary>The scene's objects that mark the spots, by their numbers.</summary>
    public SceneObject?[] m_objItem_Locator_Array = [];

    /// <summary>The first spot that is empty and that no ingredient of the recipe asks for.</summary>
    public static RECIPE_LC_MG_DEF GetLocator_Free()
    {
        for (var spot = IN_LC00; spot < IN_MAX; spot++)
        {
            if (!IsLocator_Use(spot) && Menu_GameSelect.Steps.All(step => step.m_eItemLc_MG != spot)) return spot;
        }
        return NONE;
    }

    public static MENU_GAMESELECT_LOCATOR? GetLocatorObj(RECIPE_LC_MG_DEF eLocatorNo)
    {
        if (eLocatorNo != IN_LCNN) return RecordOf(eLocatorNo);

        var station = keluGameInfo.GET_MGCAMERA_CENTER();
        if (station is not (GAMECTRL_CENTER_DEF._TABLE or GAMECTRL_CENTER_DEF._CONRO or GAMECTRL_CENTER_DEF._SINK))
            qzDebug.Report($"not Center : {station}");
        return RecordOf(IN_LC00);
    }

    public static void EntryLocatorObj(RECIPE_LC_MG_DEF eLocatorNo) => RecordOf(eLocatorNo)?.m_bUseFlg = true;

    public static void ReleaseLocatorObj(RECIPE_LC_MG_DEF eLocatorNo)
    {
        if (eLocatorNo == NONE) return;

        if (!IsLocator_Use(eLocatorNo)) qzDebug.Warning($"not Use :{eLocatorNo}");
        RecordOf(eLocatorNo)?.m_bUseFlg = false;
    }

    public static bool IsLocator_Use(RECIPE_LC_MG_DEF eLocatorNo) => RecordOf(eLocatorNo) is { m_bUseFlg: true };

    public static RECIPE_LC_MG_DEF GetLocatorNo(string strName)
    {
        int index = Array.FindIndex(s_clsItem_Locator_Array, spot => spot?.m_strName == strName);
        if (index >= 0) return (RECIPE_LC_MG_DEF)index;

        qzDebug.Warning($"not name :{strName} {s_clsItem_Locator_Array.Length}[{s_clsItem_Locator_Array.Length}]");
        return NONE;
    }

    protected override void OnStarted()
    {
        // A game that was opened by itself comes here before any recipe has begun.
        bool isFilled = Array.Exists(s_clsItem_Locator_Array, static spot => spot != null);
        if (isFilled && !Menu_GameSelect.IsRecipeModel()) return;

        foreach (var (index, mark) in m_objItem_Locator_Array.Index())
        {
            if (mark == null) continue;
            s_clsItem_Locator_Array[index] = new()
            {
                m_strName = mark.Name,
                m_vec3Pos = mark.LocalPosition,
                m_vec3Rot = mark.LocalAngles,
                m_vec3Sca = mark.LocalScale,
            };
        }
    }

    static MENU_GAMESELECT_LOCATOR? RecordOf(RECIPE_LC_MG_DEF spot)
    {
        if (spot is >= NONE and < IN_MAX) return s_clsItem_Locator_Array[(int)spot];

        qzDebug.Warning($"overNo :{spot}");
        return null;
    }
}
