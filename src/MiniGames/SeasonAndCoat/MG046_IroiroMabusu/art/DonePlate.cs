namespace Kelu.MiniGames.MG046;

/// <summary>The plate beside the last station, which fills up.</summary>
static class DonePlate
{
    /// <summary>A narrow window has less room for it.</summary>
    public static float Size => float.Lerp(0.3f, 0.4f, MiniGameStage.RoomAtSides);

    /// <summary>How far it is from the middle of the station.</summary>
    public static float Aside => float.Lerp(14.9f, 15.9f, MiniGameStage.RoomAtSides);

    /// <param name="pieces">Puts the food on the plate.</param>
    public static Gathering Build(SceneObject root, Vector3 station, Func<SceneObject, IEnumerable<SceneObject>> pieces)
    {
        var plate = root.AddChild("Done", station + new Vector3(-Aside, Worktop.BoardHeight, 0)).Scaled(Size);
        Tools.Plate.Build(plate, Palette.Coral);
        return Gathering.In(plate, pieces(plate));
    }
}
