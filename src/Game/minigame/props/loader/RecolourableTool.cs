using static Kelu.Game.eTOOL_CHG_COLOR_DEF;

namespace Kelu.Game;

/// <summary>The names that tie a utensil to its colours.</summary>
/// <param name="ObjectNames">Its template, then the variants that count as the same utensil.</param>
/// <param name="FileStem">Its textures are this and a colour number, in the folder of tool textures.</param>
/// <param name="TextureName">The texture that its templates come with.</param>
public sealed record RecolourableTool(eTOOL_CHG_COLOR_DEF Kind, string[] ObjectNames, string FileStem, string TextureName)
    : IShared
{
    const string CopySuffix = "(Clone)";

    /// <summary>By <see cref="eTOOL_CHG_COLOR_DEF"/>.</summary>
    public static readonly IReadOnlyList<RecolourableTool> All =
    [
        new(_FRYPAN, ["tool_frypan_00_00"], "frypan/_color/Col/tex_tool_frypan_00_", "tex_tool_frypan_00_00"),
        new(_NABE, ["tool_nabe_00_00"], "tool_nabe/tex_tool_nabe_00_", "tex_tool_nabe_00_00"),
        new(_HOUCHOU, ["tool_hotyo_00", "tool_hotyo_01", "tool_hotyo_10"], "tool_hotyo/tex_tool_hotyo_00_", "tex_tool_hotyo_00"),
        new(_MANAITA, ["tool_manaita_00"], "tool_manaita/tex_tool_manaita_00_", "tex_tool_manaita_00_00"),
        new(_BOWL, ["tool_bowl", "tool_bowl_00a", "tool_bowl_03"], "tool_bowl/tex_bowl_00_", "tex_bowl_00_00"),
        new(_MAT, ["tool_cloth_00_00"], "tool_cloth/tex_cloth_tex_00_", "tex_cloth_tex_00"),
        new(_REIZOUKO, ["tool_reizou_00"], "tool_reizou/tex_tool_reizou_00_", "tex_tool_reizou_00"),
        new(_HAND_MIXER, ["tool_handmixer_00"], "tool_handmixer/tex_tool_handmixer_00_00_", "tex_tool_handmixer_00_00"),
        new(_BLENDER, ["tool_blender_00"], "tool_blender/tex_tool_blender_00_00_", "tex_tool_blender_00_00"),
        new(_MEAT_CHOPPER, ["tool_Meet_Chopper"], "tool_Meet_Chopper/tex_tool_Meet_Chopper_00_", "tex_tool_Meet_Chopper"),
        new(_PASTA_MACHINE, ["tool_pastaM_00"], "tool_pastaM/tex_tool_pastaM_00_", "tex_tool_pastaM_00_00"),
        new(_OVEN, ["tool_oven_00"], "tool_oven/tex_tool_oven_00_00_", "tex_tool_oven_00_00"),
    ];

    /// <summary>The utensil that a template or a copy of it is, going by its name; null for any other object.</summary>
    public static RecolourableTool? Named(string objectName) =>
        All.FirstOrDefault(tool => tool.ObjectNames.Any(name => objectName == name || objectName == name + CopySuffix));

    public string TexturePath(int colorNumber) => $"{_Morvane_Folder.COM_TOOL_TEXTURES}{FileStem}{colorNumber:00}";
}
