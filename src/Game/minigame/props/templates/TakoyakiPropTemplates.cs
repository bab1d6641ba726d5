using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

/// <summary>The plate in which octopus balls are baked, the pick that turns them and flicks them out, and their dish.</summary>
sealed class TakoyakiPropTemplates : IContent
{
    const string Pick = "Pick", Flicking = "Flick";

    public void Register(Catalogue catalogue)
    {
        // Hollows and places count from the line at the greatest x, and there from the front.
        PropTemplates.Add(catalogue, tool_takoyaki_00, root => PutPlaces(PropTemplates.Model(root, Tools.TakoyakiPlate), lines: 3,
            (line, row) => new(10 - 10 * line, 4, 10 - 10 * row)));
        PropTemplates.Add(catalogue, tool_hune_00, root => PutPlaces(PropTemplates.Model(root, Tools.BoatDish), lines: 2,
            (line, row) => new(4.1f - 8.2f * line, 0.5f + OctopusBall.Crown, 8.2f - 8.2f * row)));
        PropTemplates.Add(catalogue, tool_pick_00, FlickingPick);
    }

    static void PutPlaces(SceneObject model, int lines, Func<int, int, Vector3> placeAt)
    {
        const int Rows = 3;
        model.Name = model.Parent!.Name;
        for (int i = 0; i < lines * Rows; i++) model.AddChild($"pos_food_{i:00}", placeAt(i / Rows, i % Rows));
    }

    /// <summary>It digs in beside a ball at the origin and flicks it towards +x.</summary>
    static void FlickingPick(SceneObject root)
    {
        Tools.TakoyakiPick.Build(root.AddChild(Pick, new(-3.6f, 0.4f, 0))).AsMover().Turned(-62, -90, 0);
        root.Animate(Clip.Once(Flicking, 0.42f)
            .Move(Pick, new Vector3(-6, 7, 0), (0.1f, new Vector3(0, -0.5f, 0), Ease.OutQuad),
                (0.24f, new Vector3(4, 5, 0), Ease.InQuad), (0.42f, new Vector3(5, 9, 0), Ease.OutQuad))
            .TurnZ(Pick, 12, (0.1f, 20), (0.24f, -48, Ease.InQuad), (0.42f, -56)));
        root.Add(new func_SaveAnimID { p_Model = root, p_AnimName = [Flicking] });
    }
}
