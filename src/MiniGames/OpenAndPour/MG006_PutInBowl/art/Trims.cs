/*
 * Adds a trim mesh to an ingredient's container, its shape chosen by what the container is. Add
 * takes a colour below _MAX as a small bowl, for which Rim picks a shape by colour; _MAX stands
 * for a bottle, for which CapOf picks one by seasoning. Both end in a default shape, so an
 * unlisted value still gets a trim.
 */
using static Kelu.Art.Palette;
using static Kelu.Game.eTOOL_CHG_COLOR_ONE;
using static Kelu.Game.IN_INGRED_TYPE;

namespace Kelu.MiniGames.MG006;

/// <summary>
/// Gives the small bowls different rims and the bottles different caps, so that nobody must tell them apart by colour.
/// </summary>
static class Trims
{
    const float Radius = 4.3f, Height = 3.8f, Cap = 6.2f;

    public static void Add(SceneObject container, MG006_MG_NAME ingredient) => container.Part("Trim", Materials.Enamel,
        Meshes.Of(ingredient, it => Detail.ShownAt(2, () =>
            it.m_iBowlColor < _MAX ? Rim(it.m_iBowlColor).Paint(EggCream) : CapOf(it.m_strInFood))));

    /// <summary>
    /// Of the colours in MG006_IngredTbl, orange takes the last arm.
    /// </summary>
    static Shape Rim(eTOOL_CHG_COLOR_ONE color) => color switch
    {
        _BOWL_02_00_GREEN => Shape.Ball(0.55f, 0.55f, 0.55f, segments: 10).Move(0, Height, Radius).Around(12),
        _BOWL_02_00_BLUE => Shape.Torus(Radius, 0.45f).Move(0, Height, 0),
        _BOWL_02_00_PURPLE => Shape.Ball(1, 0.7f, 1).Move(0, Height - 0.1f, Radius).Around(4).Turn(0, 45, 0),
        _ => Shape.Capsule(new(-1, Height, Radius), new(1, Height, Radius), 0.45f).Around(6),
    };

    /// <summary>
    /// Of the bottles in MG006_IngredTbl, ingred_tool_bin_000_Sio takes the last arm.
    /// </summary>
    static Shape CapOf(IN_INGRED_TYPE seasoning) => seasoning switch
    {
        ingred_tool_bin_001_Kosho => Shape.Ball(0.38f, 0.38f, 0.38f, segments: 8).Move(0, Cap, 1.8f).Around(8).Paint(MeatBurnt),
        ingred_tool_bin_003_Natsumegu => Shape.Torus(1.75f, 0.5f).Move(0, Cap, 0).Paint(Tangerine),
        _ => Shape.Box(1, 1, 1, 0.2f).Move(0, Cap - 0.2f, 1.8f).Around(4).Paint(Sky),
    };
}
