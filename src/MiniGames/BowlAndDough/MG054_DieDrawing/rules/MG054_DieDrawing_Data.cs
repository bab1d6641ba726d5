using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG054;

/// <summary>The models of a variant.</summary>
sealed class MG054_DieDrawing_Data : Component
{
    /// <summary>The cutter of each variant.</summary>
    public static readonly eRES_TOOL_COMMON[] Moulds = [tool_kata_20, tool_kata_22, tool_kata_02, tool_kata_23];

    public int Variant;

    /// <summary>A cut shape, the sheet, a hole and its trigger collider.</summary>
    public SceneObject p_IngredData = null!, p_BaseData = null!, p_HoleData = null!, p_ColliderData = null!;

    /// <summary>The diameter of the cutter.</summary>
    public float p_ItemDiv;

    /// <summary>The sheet's width and depth.</summary>
    public Vector2 SheetSize;

    /// <summary>Where the cutter lies while it isn't used.</summary>
    public Vector3 MouldRest => new(SheetSize.X / 2 + 0.75f * p_ItemDiv, 0, 0.25f * SheetSize.Y);

    public SceneObject Mould => Tool_Common.Load(Moulds[Variant])!;

    public SceneObject Cloth => Tool_Common.Load(tool_cloth_01)!;
}
