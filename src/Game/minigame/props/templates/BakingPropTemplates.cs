using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

/// <summary>Moulds that one step fills and the next one chills, and the plate for octopus balls.</summary>
sealed class BakingPropTemplates : IContent
{
    public void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, Kind.tool_kata_04_00, root => PropTemplates.Model(root, Tools.SpringformTin));
        PropTemplates.Add(catalogue, Kind.tool_kata_12, root => PropTemplates.Model(root, Tools.Coupe));
        PropTemplates.Add(catalogue, Kind.tool_kata_25, root => PropTemplates.Model(root, Tools.LinedTin));
        PropTemplates.Add(catalogue, Kind.tool_takoyaki_00, TakoyakiPlate);
    }

    /// <summary>The hollows count from the line at the greatest x, which is served first.</summary>
    static void TakoyakiPlate(SceneObject root)
    {
        var plate = PropTemplates.Model(root, Tools.TakoyakiPlate);
        plate.Name = root.Name;
        for (int i = 0; i < 9; i++) plate.AddChild($"pos_food_{i:00}", new(10 - i / 3 * 10, 4, 10 - i % 3 * 10));
    }
}
