namespace Kelu.MiniGames.MG233;

/// <summary>The plate beside the leaf, on which the rolls gather.</summary>
static class FinishedRolls
{
    const float PlateSize = 0.55f, RollSize = 0.43f, Spacing = 2.5f;

    public static FinishedRow Build(SceneObject parent)
    {
        // The leaf leaves little room in a narrow window.
        var root = parent.AddChild("Finished rolls", new(float.Lerp(12.9f, 13.9f, MiniGameStage.RoomAtSides), 1, -1.6f))
            .Scaled(float.Lerp(0.7f, 1, MiniGameStage.RoomAtSides));
        var plate = Ware.Oblong(Palette.Coral) with { Well = Palette.Coral.Lighter(0.72f) };
        plate.Build(root, "Plate").Turned(0, 90, 0).Scaled(PlateSize);
        return root.Add(new FinishedRow
        {
            Size = RollSize,
            Places = [.. Enumerable.Range(0, MG233_Main.MG_CLEAR_MAX)
                .Select(static i => new Vector3(0, 0.4f, Spacing * (i - 2)))],
        });
    }
}
