using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG027;

/// <summary>What one variant steams, in what, and from where that is seen.</summary>
sealed class MG027_Steam_Data : Component
{
    /// <summary>The food's pieces, and one of them, whose animation stands still until the food is done.</summary>
    public int p_IngredNum = 1;
    public SceneObject p_IngredData = null!;

    /// <summary>The utensil and its lid; <see cref="load"/> fetches them.</summary>
    public SceneObject p_ToolData = null!, p_FutaData = null!;

    /// <summary>What is poured over the food before the lid comes, and from where.</summary>
    public SceneObject? p_StartInIngredData;
    public Vector3 p_StartInIngredPos = MG_InIngredAnim.BOWL_IN_INGRED_POS;

    /// <summary>The liquid that this leaves in the utensil.</summary>
    public SceneObject? p_InSuimenData;

    /// <summary>Has a child "pos_food_00" for the first piece, and so on. Without it they stand in a ring.</summary>
    public SceneObject? p_LocatorData;
    public bool p_IngredRotateNotRandFlag;

    /// <summary>The utensil's step item.</summary>
    public string p_MenuItemName = "";

    /// <summary>Jets of steam shoot out on both sides at this height when the food is done.</summary>
    public bool p_EXSmokeFlag;
    public float p_EXSmokeY;

    /// <summary>Where the steam comes out, above the utensil's middle.</summary>
    public float SmokeHeight;

    /// <summary>Burnt food shows on the cook's face.</summary>
    public bool p_NGKogeFlag;

    public MOVE_CAMERA_PARA UP_CAMERA_DATA = new(127.958f, new(74.04176f, 21.7f, -4.5f), new(290, 0, 0));
    public MOVE_CAMERA_PARA BASE_CAMERA_DATA = new(204.16f, new(74.04176f, 20, 0), new(0, 0, 0));
    public MOVE_CAMERA_PARA NEAR_CAMERA_DATA = new(180, new(74.04176f, 20, 0), new(0, 0, 0));

    public void load(int variant)
    {
        var (utensil, lid) = variant switch
        {
            1 => (Kind.tool_mushiki_10, Kind.tool_mushiki_Futa_10),
            2 => (Kind.tool_mushiki_00, Kind.tool_mushiki_Futa_00),
            _ => (Kind.tool_frypan_00_00, Kind.tool_frypan_00_01),
        };
        (p_ToolData, p_FutaData) = (Tool_Common.Load(utensil)!, Tool_Common.Load(lid)!);
        p_StartInIngredData = variant == 0 ? MG_InIngredAnim.Load(IN_INGRED_TYPE.ingred_tool_wine_00_02) : null;
    }
}
