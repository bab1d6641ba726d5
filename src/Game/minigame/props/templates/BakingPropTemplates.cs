/*
 * Registers three baking moulds as plain models, each kind tied to one entry of Tools; no
 * component, collider or clip is added to them here.
 */
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

/// <summary>Moulds that one step fills and the next one chills.</summary>
sealed class BakingPropTemplates : IContent
{
    public void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, Kind.tool_kata_04_00, root => PropTemplates.Model(root, Tools.SpringformTin));
        PropTemplates.Add(catalogue, Kind.tool_kata_12, root => PropTemplates.Model(root, Tools.Coupe));
        PropTemplates.Add(catalogue, Kind.tool_kata_25, root => PropTemplates.Model(root, Tools.LinedTin));
    }
}
