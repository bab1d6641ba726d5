namespace Kelu.MiniGames.MG510;

/// <summary>Behind the leg on the board: a plate with the legs that wait, and one for their meat.</summary>
sealed class CrabPlates : Component
{
    const float PlateSize = 0.44f, LegSize = 0.66f, MeatSize = 0.72f;

    const int ARow = 5;

    /// <summary>From the middle, in the narrowest window and at 16:9.</summary>
    const float Near = 7, Far = 9.4f;

    readonly List<SceneObject> _legs = [], _meat = [];
    int _taken, _added;

    public static CrabPlates Build(SceneObject parent)
    {
        var root = parent.AddChild("Plates");
        var plates = root.Add(new CrabPlates());
        float aside = float.Lerp(Near, Far, MiniGameStage.RoomAtSides);
        var (meat, legs) = (Plate(root, aside, Palette.Sky), Plate(root, -aside, Palette.Coral));
        for (int i = MG510_Crab.GOAL_SCORE_MAX - 2; i >= 0; i--)
        {
            plates._legs.Add(legs.Part("Leg", Materials.Wet, Meshes.Of(i % ARow == ARow - 1, BoiledCrab.LooseLeg)).AsMover()
                .At(Spot(i, 3.1f, 1.2f, 0.9f, 1.35f)).Turned(0, 180 + Slant(i), 0).Scaled(LegSize));
        }

        for (int i = 0; i < MG510_Crab.GOAL_SCORE_MAX; i++)
        {
            plates._meat.Add(meat.Part("Meat", Materials.Wet, BoiledCrab.Meat).AsMover()
                .At(Spot(i, 1.6f, 0.9f, 0.7f, 1.4f)).Turned(0, Slant(i), 0).Scaled(MeatSize).Hidden());
        }

        return plates;
    }

    /// <summary>When none is left, there comes another crab.</summary>
    public void TakeLeg()
    {
        if (_taken == _legs.Count) SetAll(_legs, true, ref _taken);
        _legs[_taken++].Active = false;
    }

    public void AddMeat()
    {
        if (_added == _meat.Count) SetAll(_meat, false, ref _added);
        _meat[_added++].Active = true;
    }

    static void SetAll(List<SceneObject> pieces, bool shown, ref int count)
    {
        foreach (var piece in pieces) piece.Active = shown;
        count = 0;
    }

    /// <summary>In rows from back to front, one on the other.</summary>
    static Vector3 Spot(int index, float x, float y, float height, float apart) =>
        new(x, y + height * (index / ARow), apart * (index % ARow - ARow / 2));

    static float Slant(int index) => 8 * (index % 3 - 1);

    static SceneObject Plate(SceneObject parent, float x, Color rim)
    {
        var plate = parent.AddChild("Plate", new(x, SeafoodBoard.Top, -4.3f));
        Tools.Plate.Build(plate, rim).Scaled(PlateSize);
        return plate;
    }
}
