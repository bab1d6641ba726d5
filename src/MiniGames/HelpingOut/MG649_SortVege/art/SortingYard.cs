namespace Kelu.MiniGames.MG649;

/// <summary>
/// The belts from the barn to the crates, and the animals that wait there for their vegetables. The rules measure in units of
/// their own, of which five make one of the kit's.
/// </summary>
sealed class SortingYard : Component
{
    public const float Scale = 0.2f, Models = 1 / Scale;

    /// <summary>In the rules' units, below the belts.</summary>
    public const float GroundY = -Height * Models;

    const float Height = 5, BeltStart = -34.5f, BeltEnd = 21.5f, BeltWidth = 9, FrameHeight = 0.4f;
    const float CrateZ = 26.4f, FriendSize = 0.64f, FriendBeside = 10.2f, FriendZ = 28;

    /// <summary>Who likes tomatoes, peppers and potatoes.</summary>
    static readonly int[] Friends = [2, 1, 3];

    static readonly Color[] Paints = [Palette.Coral.Lighter(0.4f), Palette.Mint.Lighter(0.4f), Palette.Sunshine.Lighter(0.4f)];

    readonly ConveyorBelt[] _belts = new ConveyorBelt[MG649_SortVege.MAIN_LANE_NUM];
    readonly LivingModel[] _friends = new LivingModel[MG649_SortVege.MAIN_LANE_NUM];

    public static SortingYard Build(SceneObject parent)
    {
        FarmYard.Build(parent);
        var field = parent.AddChild("Field", new(0, Height, 0)).Scaled(Scale);
        var yard = new SortingYard();
        float outermost = float.Lerp(26.5f, 30.5f, MiniGameStage.RoomAtSides);
        for (int lane = 0; lane < MG649_SortVege.MAIN_LANE_NUM; lane++)
        {
            float x = MG649_SortVege.LaneX(lane) * Scale;
            var belt = ConveyorBelt.Build(parent, BeltWidth, BeltEnd - BeltStart, Paints[lane]);
            belt.Object.At(x, Height, BeltStart).Scaled(1, FrameHeight, 1);
            yard._belts[lane] = belt;
            Crate.Build(parent, (MG649_STUFF_TYPE)lane, Paints[lane]).At(x, 0, CrateZ);
            var friend = Customers.Build(parent, Friends[lane]);
            friend.Object.At(MathF.Min(x + FriendBeside, outermost), 0, FriendZ).Scaled(FriendSize);
            yard._friends[lane] = friend;
        }
        return field.Add(yard);
    }

    /// <param name="travel">How far the belts go in this frame.</param>
    public void Run(float travel)
    {
        foreach (var belt in _belts) belt.Travel += travel * Scale;
    }

    /// <summary>Somebody sees a vegetable coming.</summary>
    /// <param name="place">In the world; null when there is none.</param>
    public void LetWatch(int friend, Vector3? place) => _friends[friend].LooksAt = place;

    /// <summary>Something has come to a crate.</summary>
    /// <param name="owner">The lane in which it belongs.</param>
    public void Answer(int lane, int owner)
    {
        if (lane == owner) _friends[lane].Do(Gesture.Cheer, Mood.Laughing);
        else
        {
            _friends[lane].Do(Gesture.Refuse, Mood.Grumpy);
            _friends[owner].Do(Gesture.Startle, Mood.Surprised);
        }
    }
}
