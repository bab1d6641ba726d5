using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG366;

/// <summary>What is cut in a variant, and where.</summary>
sealed class MG366_NoodleCut_Data : Component
{
    /// <summary>The sheet's model; its children are the strips, with this name and a number from 00 on.</summary>
    public string p_MeshBaseName = "";
    public SceneObject p_IngredObj = null!;

    public ITEM_TYPE p_ItemType;

    /// <summary>The sheet's height at its cutting place.</summary>
    public float INGRED_BASE_Y;
    public float GAME_CAMERA_DIS = 85;

    /// <summary>Flies up at a cut.</summary>
    public ParticleEmitter? Dust;

    public SceneObject p_BaseToolObj = null!;
    public SceneObject? p_HouchoToolObj;

    public enum ITEM_TYPE { MACHINE, HOUCHOU }

    public void Load()
    {
        bool isKnife = p_ItemType == ITEM_TYPE.HOUCHOU;
        p_BaseToolObj = Tool_Common.Load(isKnife ? Kind.tool_manaita_00 : Kind.tool_hotyo_03)!;
        p_HouchoToolObj = isKnife ? Tool_Common.Load(Kind.tool_hotyo_11) : null;
    }
}
