/*
 * Keeps a seasoning bottle's particle kind and effect type as plain values for others to read, and
 * changes the look of its model by picking a texture from an array. The model and the textures
 * have to be assigned from outside before SetTexture is called.
 */
namespace Kelu.Game;

public enum etool_bin_PtKind
{
    NONE, POWDER, WATER, WATER_TOMATO, _SIO, _KOSHO, _RED_WINE, _NATSUMEGU, _SHINAMON, SIBUKI, _KURO_KOSHO, _WHITE_WINE,
    _VINEGAR, MAX,
}

/// <summary>Stands in for the seasoning bottle: it remembers what it holds, but neither shakes nor pours.</summary>
public sealed class tool_bin_00 : Component
{
    public enum TOOL_BIN_TEXT_DEF { NONE, _000, _001, _002, _003, _004, _005, _100, _101, _102, _103, _104, _105, MAX }

    public enum TOOL_BIN_EFFECT_DEF { NONE, PT_powder_17_Sio, PT_powder_17_Kosho, PT_powder_17_00, MAX }

    public const string TextureName = "tex_tool_bin_000";

    public SceneObject m_objToolBin = null!;
    public Texture[] m_texBin_Array = [];
    public etool_bin_PtKind ParticleKind = etool_bin_PtKind.POWDER;
    public TOOL_BIN_EFFECT_DEF m_ePrefabEffectType;

    /// <summary>
    /// The enum value is the array index, so _000 picks element 1 and element 0 belongs to NONE. A
    /// value beyond the array's length throws, as any does while the array is empty.
    /// </summary>
    public void SetTexture(TOOL_BIN_TEXT_DEF e) =>
        qzModel_Material.SetTextureAuto(m_objToolBin, m_texBin_Array[(int)e], TextureName, true);

    public void SetParticleKind(etool_bin_PtKind e) => ParticleKind = e;

    public void SetEffectType(TOOL_BIN_EFFECT_DEF e) => m_ePrefabEffectType = e;
}
