namespace Kelu.MiniGames.MG666;

/// <summary>
/// A place on the car: the part that belongs there, and the dark shape that covers it while it is missing. The shape of the one
/// that is asked for fades in and out, so that the part shines through.
/// </summary>
sealed class CarSlot : Component
{
    const float F_TIME_ALPHA = 20, F_ALPHA_MIN = 0.04f, F_ALPHA_MAX = 0.39f;
    const float EmblemScale = 1.25f;

    /// <summary>Only where something was missing from the start, for they take long to paint.</summary>
    SceneObject _shade = null!, _rim = null!;

    task_CellFade? _pulse;

    /// <summary>What belongs there.</summary>
    public CarPart Part { get; private set; }

    public bool IsMissing { get; private set; }

    /// <summary>What the player has put there.</summary>
    public MG666_MakeCar_task_Parts? Fitted { get; private set; }

    /// <summary>How large a part is on the car.</summary>
    public static float ScaleOf(SLOT slot) => slot == SLOT.EMBLEM ? EmblemScale : 1;

    public static CarSlot Build(SceneObject view, CarPart part, bool isMissing)
    {
        var slot = Ui.Group(view, $"{part.Slot}").Add(new CarSlot { Part = part, IsMissing = isMissing });
        slot.Object.LocalPosition = CarArt.PlaceOf(part.Slot);
        slot.Put(PartArt.Picture(part), -1);
        if (!isMissing) return slot;
        slot._shade = slot.Put(PartArt.Shade(part), -4);
        slot._rim = slot.Put(PartArt.Rim(part), -5).Hidden();
        return slot;
    }

    /// <summary>Shows that this is the part that is needed next.</summary>
    public void Ask()
    {
        if (_pulse != null) return;
        _pulse = task_CellFade.EntryTask(
            _shade, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.INOUT, F_TIME_ALPHA, -1, F_ALPHA_MAX, F_ALPHA_MIN);
        _rim.Active = true;
    }

    public void StopAsking()
    {
        _pulse?.ReleaseTask(restore: true);
        _pulse = null;
        _rim.Active = false;
    }

    public void Take(MG666_MakeCar_task_Parts part)
    {
        if (IsMissing) (IsMissing, Fitted) = (false, part);
    }

    /// <summary>The part that was put there bounces off again.</summary>
    public void Lose()
    {
        Fitted?.BounceOff();
        (IsMissing, Fitted) = (true, null);
    }

    public void HideShade()
    {
        if (_shade != null) _shade.Active = _rim.Active = false;
    }

    SceneObject Put(Sprite sprite, float depth)
    {
        var layer = Ui.Image(Object, sprite).Object;
        float scale = ScaleOf(Part.Slot);
        (layer.LocalPosition, layer.LocalScale) = (new(0, 0, depth), new(scale, scale, 1));
        return layer;
    }
}
