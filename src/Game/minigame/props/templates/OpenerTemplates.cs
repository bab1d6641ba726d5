using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>What bottles and cans are opened with.</summary>
sealed class OpenerTemplates : IContent
{
    public void Register(Catalogue catalogue) =>
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_toothpick_00, root => root.Part("Pick", Materials.Clay, Toothpick));

    /// <summary>Upright on its tip, 11 long, with the two grooves at its blunt end.</summary>
    static Shape Toothpick() => Shape.Lathe(12,
        (0, 0, 0, Wood.Lighter(0.25f)), (0.42f, 2.6f), (0.46f, 9.2f), (0.34f, 9.4f, 0, Grain), (0.46f, 9.6f, 0, Wood),
        (0.46f, 10, 0, Wood), (0.34f, 10.2f, 0, Grain), (0.46f, 10.4f, 0, Wood), (0.4f, 11, 0.15f), (0, 11));
}
