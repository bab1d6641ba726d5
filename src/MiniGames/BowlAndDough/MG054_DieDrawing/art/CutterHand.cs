namespace Kelu.MiniGames.MG054;

/// <summary>
/// The hand with the cutter. It waits above a place where there is room, goes along with the cutter that works, and puts it down
/// beside the dough in the end.
/// </summary>
sealed class CutterHand : Component
{
    const float Haste = 45, Calm = 6;

    /// <summary>So near its place it comes to rest, and is no longer drawn anew.</summary>
    const float Near = 0.03f;

    /// <summary>
    /// How far it lifts the cutter, and as a share of the cutter's diameter, how large it is and where it holds.
    /// </summary>
    const float WaitingHeight = 4, Highest = 7, Size = 0.1f, HoldHeight = 0.36f;

    static readonly Vector2 HoldAt = new(-0.62f, 0.5f);

    /// <summary>The cutter while it works.</summary>
    public SceneObject Working = null!;

    SceneObject _spare = null!, _hand = null!;
    Vector3 _rest;

    /// <summary>Above which place it waits, or null where it isn't needed.</summary>
    public Vector3? Next { get; set; }

    public static CutterHand Build(SceneObject parent, SceneObject cutter, float diameter, Vector3 rest)
    {
        var root = parent.AddChild("Cutter in hand", rest).AsMover();
        var hand = PlayerHand.Right(root, HandPose.Cupped).Object;
        hand.At(diameter * new Vector3(HoldAt.X, HoldHeight, HoldAt.Y)).Turned(-12, -42, 0).Scaled(Size * diameter).Hidden()
            .Add<ReachingHand>();
        return root.Add(new CutterHand { _spare = cutter.Copy(root).At(0, 0, 0), _hand = hand, _rest = rest });
    }

    protected override void OnLateUpdate()
    {
        bool works = Working.Active;
        _spare.Active = !works;
        _hand.Active = works || Next != null;
        var goal = works ? Working.LocalPosition : Next ?? _rest;
        if (works) goal = goal.WithY(Math.Min(goal.Y, Highest));
        else if (Next != null) goal.Y = WaitingHeight;
        var place = Vector3.Lerp(goal, Object.LocalPosition, MathF.Exp(-(works ? Haste : Calm) * Time.Delta));
        Object.LocalPosition = Vector3.Distance(place, goal) < Near ? goal : place;
        Object.LocalAngles = works ? Working.LocalAngles : Vector3.Zero;
    }
}
