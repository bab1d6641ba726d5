namespace Kelu.MiniGames.MG046;

/// <summary>The plate beside the last station, which fills up and is shown at the end.</summary>
sealed class DonePlate : Component
{
    public const float Size = 0.3f;

    const float ShownSize = 0.66f, HopHeight = 8, HopFrames = 26, PopSeconds = 0.3f;

    static readonly Vector3 Place = new(-14.9f, 0, 0), ShownPlace = new(0, 6, 1);

    SceneObject[] _pieces = [];
    Vector3 _station;

    /// <param name="pieces">Puts the food on the plate.</param>
    public static DonePlate Build(SceneObject root, Vector3 station, Func<SceneObject, IEnumerable<SceneObject>> pieces)
    {
        var plate = root.AddChild("Done", station + Place).Scaled(Size);
        Tools.Plate.Build(plate, Palette.Coral);
        return plate.Add(new DonePlate { _pieces = [.. pieces(plate).Select(piece => piece.Hidden())], _station = station });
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

    /// <summary>Brings it to the middle with what has been coated.</summary>
    public void Present(int count)
    {
        if (count == 0) return;

        Fill(count);
        var hop = task_ModelCircleJump.Entry(Object, _station + ShownPlace, HopHeight, HopFrames, in_bAutoRelease: true);
        hop!.SetScale(new(ShownSize));
    }
}
