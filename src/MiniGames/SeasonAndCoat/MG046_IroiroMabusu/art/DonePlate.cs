namespace Kelu.MiniGames.MG046;

/// <summary>The plate beside the last station, which fills up.</summary>
sealed class DonePlate : Component
{
    /// <summary>A narrow window has less room for it.</summary>
    public static float Size => float.Lerp(0.3f, 0.4f, MiniGameStage.RoomAtSides);

    /// <summary>How far it is from the middle of the station.</summary>
    public static float Aside => float.Lerp(14.9f, 15.9f, MiniGameStage.RoomAtSides);

    const float PopSeconds = 0.3f;

    SceneObject[] _pieces = [];

    /// <param name="pieces">Puts the food on the plate.</param>
    public static DonePlate Build(SceneObject root, Vector3 station, Func<SceneObject, IEnumerable<SceneObject>> pieces)
    {
        var plate = root.AddChild("Done", station + new Vector3(-Aside, Worktop.BoardHeight, 0)).Scaled(Size);
        Tools.Plate.Build(plate, Palette.Coral);
        return plate.Add(new DonePlate { _pieces = [.. pieces(plate).Select(piece => piece.Hidden())] });
    }

    public void Fill(int count)
    {
        for (int i = 0; i < count; i++)
        {
            if (_pieces[i].Active) continue;

            _pieces[i].Active = true;
            Tween.ScaleTo(_pieces[i].Scaled(0), Vector3.One, PopSeconds, Ease.OutBack);
        }
    }
}
