namespace Kelu.MiniGames.MG097;

/// <summary>
/// Two hands that hold the sieve by its hoop and pat it. When it flies off they stay behind, spread in surprise.
/// </summary>
sealed class SievingHands : Component
{
    const float Size = 0.85f, Height = 1.7f, Depth = 1, Yaw = 28, Far = 34, PatSeconds = 0.14f, PatReach = 3, Quickness = 22;

    const float Reach = Tools.SieveRadius + 0.9f;

    static readonly Vector3 Spread = new(15, 12, 2);

    readonly PlayerHand[] _hands = new PlayerHand[2];
    readonly float[] _patAges = [1, 1];
    MG097_PowderSpirit_Tool _sieve = null!;
    bool _carriesOff;

    public static SievingHands Build(SceneObject parent, MG097_PowderSpirit_Tool sieve)
    {
        var hands = parent.AddChild("Hands").AsMover().Add(new SievingHands { _sieve = sieve });
        hands._hands[0] = PlayerHand.Right(hands.Object, HandPose.Cupped);
        hands._hands[1] = PlayerHand.Left(hands.Object, HandPose.Cupped);
        for (int i = 0; i < 2; i++) hands._hands[i].Object.Scaled(Size).At(Side(i) * Far, Spread.Y, Spread.Z);

        // Theirs would sweep over all of the table, which then had to be drawn anew in every frame.
        hands.Object.WithoutShadow();
        return hands;
    }

    public void Pat(bool onRight) => _patAges[onRight ? 0 : 1] = 0;

    /// <summary>The sieve is done. The left hand takes it away; the right one's arm would sweep over the flour.</summary>
    public void CarryOff() => _carriesOff = true;

    protected override void OnLateUpdate()
    {
        var sieve = _sieve.Object;
        for (int i = 0; i < 2; i++)
        {
            bool isGone = !sieve.ActiveInTree || (_carriesOff && i == 0);
            bool holds = !isGone && (_sieve.IsOverBowl || _carriesOff);
            var place = isGone ? new(Side(i) * Far, Spread.Y, Spread.Z)
                : holds ? Object.PointFromWorld(sieve.PointToWorld(new(Side(i) * Reach, Height, Depth)))
                : Spread * new Vector3(Side(i), 1, 1);
            var hand = _hands[i].Object;
            hand.LocalPosition = Vector3.Lerp(
                hand.LocalPosition, place + PatOffset(i), _carriesOff && holds ? 1 : 1 - MathF.Exp(-Quickness * Time.Delta));
            hand.LocalAngles = new(0, Side(i) * Yaw, -90 * Side(i) + (holds ? sieve.LocalAngles.Z : 0));
            _hands[i].Pose = holds ? HandPose.Cupped : HandPose.Open;
        }
    }

    /// <summary>The player sees +x on the left.</summary>
    static float Side(int hand) => hand == 0 ? -1 : 1;

    Vector3 PatOffset(int hand)
    {
        _patAges[hand] += Time.Delta / PatSeconds;
        return PatReach * MathF.Max(1 - _patAges[hand], 0) * new Vector3(Side(hand), 0.6f, 0);
    }
}
