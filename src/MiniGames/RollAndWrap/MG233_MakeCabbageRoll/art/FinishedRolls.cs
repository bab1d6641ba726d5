namespace Kelu.MiniGames.MG233;

/// <summary>The plate beside the leaf, on which the rolls gather.</summary>
static class FinishedRolls
{
    const float PlateSize = 0.55f, RollSize = 0.54f, Spacing = 2.9f;

    public static FinishedRow Build(SceneObject parent)
    {
        // Like the leaves on the other side, it needs a wide window.
        var root = parent.AddChild("Finished rolls", new(13.9f, 1, -1.6f));
        root.Active = MiniGameStage.RoomAtSides > 0.6f;
        var plate = Ware.Oblong(Palette.Coral) with { Well = Palette.Coral.Lighter(0.72f) };
        plate.Build(root, "Plate").Turned(0, 90, 0).Scaled(PlateSize);
        return root.Add(new FinishedRow
        {
            Size = RollSize,
            Places = [.. Enumerable.Range(0, MG233_Main.MG_CLEAR_MAX - 1)
                .Select(static i => new Vector3(0, 0.4f, Spacing * (i - 1.4f)))],
        });
    }
}
