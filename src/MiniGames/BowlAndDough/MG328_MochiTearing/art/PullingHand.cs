namespace Kelu.MiniGames.MG328;

/// <summary>The hand that holds the piece by its end. It comes from the player's left, where nothing else is.</summary>
sealed class PullingHand : Component
{
    const float Size = 0.86f, PullSeconds = 0.16f;

    /// <summary>From the tip of the piece to the middle of the palm.</summary>
    static readonly Vector3 FromTip = new(3.2f, 1.9f, 0.4f);

    static readonly Vector3 Angles = new(-12, 80, 0);

    PlayerHand _hand = null!;
    float _pull;

    /// <summary>What it holds; null while it waits or the piece is gone.</summary>
    public PulledPiece? Piece
    {
        get;
        set
        {
            field = value;
            if (value != null) Object.Get<ReachingHand>()!.Hurry();
        }
    }

    public static PullingHand Build(SceneObject parent, Vector3 place)
    {
        var root = parent.AddChild("Hand", place).AsMover();
        var hand = PlayerHand.Left(root, HandPose.Cupped);
        hand.Object.At(FromTip).Turned(Angles.X, Angles.Y, Angles.Z).Scaled(Size);
        root.Add<ReachingHand>();
        return root.Add(new PullingHand { _hand = hand });
    }

    /// <summary>It closes its fingers for a moment.</summary>
    public void Pull() => _pull = 1;

    protected override void OnLateUpdate()
    {
        if (Piece != null) Object.LocalPosition = Piece.Object.LocalPosition + Piece.Tip;
        _pull = Maths.MoveTowards(_pull, 0, Time.Delta / PullSeconds);
        _hand.Squeeze = 0.35f + 0.5f * _pull;
    }
}
