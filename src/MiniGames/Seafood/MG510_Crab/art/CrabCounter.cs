/*
 * Keeps the display behind the leg being worked. Build creates all pieces at once, with the legs
 * shown and the meat hidden; TakeLeg and AddMeat then only switch or move the next piece, using
 * _taken and _added as positions in the two lists. Both start over when their list is used up, so
 * play can outlast one crab.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG510;

/// <summary>Behind the leg on the board: ice with the legs that wait, and the fried rice onto which their meat goes.</summary>
sealed class CrabCounter : Component
{
    const float PlateSize = 0.48f, LegSize = 0.66f, MeatSize = 0.72f;
    const float RiceRadius = 4.5f, RiceHeight = 2.4f, WaitingSize = 0.88f;

    const int ARow = 5;

    /// <summary>From the middle, in the narrowest window and at 16:9.</summary>
    const float Near = 6.4f, Far = 9.4f;

    readonly List<SceneObject> _legs = [], _meat = [];
    int _taken, _added;

    public SceneObject Rice { get; private set; } = null!;

    /// <summary>
    /// Stays true from the first AddMeat on, since a restart resets the count and raises it again
    /// in the same call.
    /// </summary>
    public bool HasMeat => _added > 0;

    public static CrabCounter Build(SceneObject parent)
    {
        var root = parent.AddChild("Counter");
        var counter = root.Add(new CrabCounter());
        float aside = float.Lerp(Near, Far, MiniGameStage.RoomAtSides);
        // The spokes and meat added below are children of the rice, so they shrink with it too.
        var rice = counter.Rice = FriedRice(root).At(aside, SeafoodBoard.Top, -3.6f).Scaled(WaitingSize);
        var ice = IceTray.Build(root, width: 19, depth: 10).At(-aside - 3.6f, SeafoodBoard.Top, -5);
        // One leg fewer than the goal, as one lies on the board. Counting down puts index 8 first
        // in the list, so TakeLeg clears the upper layer before the lower.
        for (int i = MG510_Crab.GOAL_SCORE_MAX - 2; i >= 0; i--)
        {
            counter._legs.Add(ice.Part("Leg", Materials.Wet, Meshes.Of(i % ARow == ARow - 1, BoiledCrab.LooseLeg)).AsMover()
                .At(Spot(i, 6.4f, IceTray.Top + 0.6f, 0.9f, 1.35f)).Turned(0, 180 + Slant(i), 0).Scaled(LegSize));
        }

        for (int i = 0; i < MG510_Crab.GOAL_SCORE_MAX; i++)
        {
            // Ten spokes stand 36 degrees apart; the meat sits 4.3 out along its spoke, forming a
            // ring.
            var spoke = rice.AddChild("Spoke").Turned(0, 90 + 360f * i / MG510_Crab.GOAL_SCORE_MAX, 0);
            counter._meat.Add(spoke.Part("Meat", Materials.Wet, BoiledCrab.Meat).AsMover()
                .At(4.3f, 1.6f, 0).Turned(0, 0, -24).Scaled(MeatSize).Hidden());
        }

        return counter;
    }

    /// <summary>When none is left, there comes another crab.</summary>
    public void TakeLeg()
    {
        // Must precede the indexing: the tenth call finds nine taken, shows all again and hides
        // the first.
        if (_taken == _legs.Count) SetAll(_legs, true, ref _taken);
        _legs[_taken++].Active = false;
    }

    public void AddMeat(SceneObject from)
    {
        if (_added == _meat.Count) SetAll(_meat, false, ref _added);
        Gathering.Hop(_meat[_added++], from);
    }

    static void SetAll(List<SceneObject> pieces, bool shown, ref int count)
    {
        foreach (var piece in pieces) piece.Active = shown;
        count = 0;
    }

    /// <summary>In rows from back to front, one on the other.</summary>
    static Vector3 Spot(int index, float x, float y, float height, float apart) =>
        new(x, y + height * (index / ARow), apart * (index % ARow - ARow / 2));

    /// <summary>
    /// Cycles through -8, 0 and 8 degrees, so neighbours don't lie parallel.
    /// </summary>
    static float Slant(int index) => 8 * (index % 3 - 1);

    /// <summary>With egg and chives.</summary>
    static SceneObject FriedRice(SceneObject parent)
    {
        var plate = parent.AddChild("Rice");
        Tools.Plate.Build(plate, Coral).Scaled(PlateSize);
        plate.Part("Rice", Materials.Wet, static () => Detail.Coarse(static () =>
            Preparations.Rice(Butter.Lighter(0.25f), RiceRadius, RiceHeight)
                .Add(Blob(Sunshine, 0.7f, 0.3f, 0.6f).Craggy().Strewn(14, 4.1f, 1.7f, 1).Move(0, 0.5f, 0))
                .Add(Shape.Torus(0.36f, 0.15f, 10).Paint(Leaf).Strewn(18, 4.2f, 1.7f, 3).Move(0, 0.7f, 0)))).At(0, 0.4f, 0);
        return plate;
    }
}
