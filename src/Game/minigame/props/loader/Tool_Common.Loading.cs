/*
 * Loads the templates of kitchen props and makes copies of them ready for use. Load turns an enum
 * value into a file path through FileName, and Entry copies the template that the caller passes
 * back with the same value. Several seasonings share one bottle file, so Entry has to dress each
 * copy from the SharedBottles table. Apart from that, LoadTextureOne and SetTextureOne fetch and
 * apply the fixed colours of a bowl, also as a pair that needs the same enum value.
 */
using static Kelu.Game.eRES_TOOL_COMMON;
using static Kelu.Game.tool_bin_00;

namespace Kelu.Game;

/// <summary>The fixed colours of the small ingredient bowl.</summary>
public enum eTOOL_CHG_COLOR_ONE
{
    _BOWL_02_00_GREEN, _BOWL_02_00_BLUE, _BOWL_02_00_PURPLE, _BOWL_02_00_ORANGE, _BOWL_02_00_PINK, _MAX,
}

public sealed partial class Tool_Common
{
    public const string SharedBottleFile = "tool_bin_Com";

    const string sc_strChgColorOneTexName = "tex_bowl_00_00";

    /// <summary>
    /// Indexed by eTOOL_CHG_COLOR_ONE, so a new colour needs its file at the same position. The
    /// number in the file name is not the enum value: green is 0 but uses 03.
    /// </summary>
    static readonly string[] sc_strChgColorOneFileName =
    [
        "tool_bowl/tex_bowl_00_03", "tool_bowl/tex_bowl_00_01", "tool_bowl/tex_bowl_00_05", "tool_bowl/tex_bowl_00_06",
        "tool_bowl/tex_bowl_00_04",
    ];

    /// <summary>The seasonings that share one bottle template (sio: salt; kosho: pepper).</summary>
    static readonly Dictionary<eRES_TOOL_COMMON, (TOOL_BIN_TEXT_DEF, etool_bin_PtKind, TOOL_BIN_EFFECT_DEF)> SharedBottles = new()
    {
        [tool_bin_000] = (TOOL_BIN_TEXT_DEF._000, etool_bin_PtKind.POWDER, TOOL_BIN_EFFECT_DEF.PT_powder_17_Sio),
        [tool_bin_001] = (TOOL_BIN_TEXT_DEF._001, etool_bin_PtKind.POWDER, TOOL_BIN_EFFECT_DEF.PT_powder_17_Kosho),
        [tool_bin_002] = (TOOL_BIN_TEXT_DEF._002, etool_bin_PtKind._KURO_KOSHO, TOOL_BIN_EFFECT_DEF.PT_powder_17_00),
        [tool_bin_003] = (TOOL_BIN_TEXT_DEF._003, etool_bin_PtKind._NATSUMEGU, TOOL_BIN_EFFECT_DEF.PT_powder_17_00),
        [tool_bin_005] = (TOOL_BIN_TEXT_DEF._005, etool_bin_PtKind._SHINAMON, TOOL_BIN_EFFECT_DEF.PT_powder_17_00),
        [tool_bin_100] = (TOOL_BIN_TEXT_DEF._100, etool_bin_PtKind.POWDER, TOOL_BIN_EFFECT_DEF.PT_powder_17_Kosho),
        [tool_bin_101] = (TOOL_BIN_TEXT_DEF._101, etool_bin_PtKind.POWDER, TOOL_BIN_EFFECT_DEF.PT_powder_17_Sio),
        [tool_bin_102] = (TOOL_BIN_TEXT_DEF._102, etool_bin_PtKind.POWDER, TOOL_BIN_EFFECT_DEF.PT_powder_17_Sio),
        [tool_bin_103] = (TOOL_BIN_TEXT_DEF._103, etool_bin_PtKind.POWDER, TOOL_BIN_EFFECT_DEF.PT_powder_17_Kosho),
        [tool_bin_104] = (TOOL_BIN_TEXT_DEF._104, etool_bin_PtKind.POWDER, TOOL_BIN_EFFECT_DEF.PT_powder_17_Sio),
        [tool_bin_105] = (TOOL_BIN_TEXT_DEF._105, etool_bin_PtKind.POWDER, TOOL_BIN_EFFECT_DEF.PT_powder_17_Sio),
    };

    /// <summary>The template of a prop, for the caller to copy; null when there is none.</summary>
    public static SceneObject? Load(eRES_TOOL_COMMON e) =>
        qzFileIO.LoadObjectOne(new QZ_FILE_PARA(_Morvane_Folder.COM_TOOL_PROP + FileName(e)));

    /// <summary>
    /// A copy at the origin. A copy of the shared bottle is made into the seasoning that <paramref name="e"/> names.
    /// </summary>
    public static SceneObject Entry(SceneObject template, eRES_TOOL_COMMON e)
    {
        var prop = template.Copy();
        qzMath.qzMath_LocalIdentity(prop);
        // Both tests must hold: a prop without the bottle component, or a value outside the table,
        // is returned as a plain copy.
        if (prop.GetInTree<tool_bin_00>() is { } bottle && SharedBottles.TryGetValue(e, out var seasoning))
        {
            var (texture, particles, effect) = seasoning;
            bottle.SetTexture(texture);
            bottle.SetParticleKind(particles);
            bottle.SetEffectType(effect);
            SpiceLabel.AddTo(bottle.Object, e);
        }

        return prop;
    }

    public static Texture? LoadTextureOne(eTOOL_CHG_COLOR_ONE e) => e < eTOOL_CHG_COLOR_ONE._MAX
        ? qzFileIO.Load<Texture>(_Morvane_Folder.COM_TOOL_TEXTURES + sc_strChgColorOneFileName[(int)e])
        : null;

    public static void SetTextureOne(SceneObject obj, eTOOL_CHG_COLOR_ONE e, Texture texture)
    {
        // The range test comes first because _MAX would index past the end of the names. Only the
        // last part of the path is compared, so for green the texture must be called
        // tex_bowl_00_03.
        if (e < eTOOL_CHG_COLOR_ONE._MAX && texture.Name == Path.GetFileName(sc_strChgColorOneFileName[(int)e]))
        {
            qzModel_Material.SetTextureAuto(obj, texture, sc_strChgColorOneTexName, bIncludeInactive: true);
        }
        else
        {
            qzDebug.Warning("texture name is not equal enum name!!");
        }
    }

    /// <summary>
    /// A seasoning in the table, such as tool_bin_000, gives tool_bin_Com. Any other value but _MAX
    /// gives its own name, so renaming an enum member also changes the file that is loaded.
    /// </summary>
    static string FileName(eRES_TOOL_COMMON e) =>
        e == _MAX ? "MAX" : SharedBottles.ContainsKey(e) ? SharedBottleFile : e.ToString();
}
