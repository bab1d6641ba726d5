namespace Kelu.MiniGames.MG052;

/// <summary>
/// The rolling pin between two hands. It turns as it travels along z, and goes back to the player when it isn't needed.
/// </summary>
sealed class RollingPin : Component
{
    public const float Radius = Girth * 2.2f;

    /// <summary>So slim that the dough is seen on both sides of it, and so much lower for that.</summary>
    const float Girth = 0.7f;

    const float GripX = 13, HandSize = 0.85f, WayOut = 22;

    static readonly Vector3 Rest = new(0, -2.2f * (1 - Girth), 0);

    float _z, _leavingFrames, _frames;
    SceneObject _model = null!, _hands = null!;

    /// <summary>The middle of what rolls.</summary>
    public Vector3 Place => Object.PointToWorld(Rest);

    public bool HasLeft { get; private set; } = true;

    /// <summary>It presses on what is below it.</summary>
    public bool Presses => Object.ActiveInTree && _leavingFrames == 0;

    public void Leave(float frames) => (_leavingFrames, _frames, HasLeft) = (frames, 0, !Object.Active);

    protected override void OnCreated()
    {
        _model = Object.Children[0].At(Rest).Scaled(1, Girth, Girth);
        _hands = Object.AddChild("Hands", Rest);
        PlayerHand.Left(_hands, HandPose.Cupped).Object.At(GripX, 1.5f, 0.8f).Turned(0, 24, 0).Scaled(HandSize);
        PlayerHand.Right(_hands, HandPose.Cupped).Object.At(-GripX, 1.5f, 0.8f).Turned(0, -24, 0).Scaled(HandSize);
    }

    protected override void OnUpdate()
    {
        if (_leavingFrames == 0) return;

        _frames = Math.Min(_frames + qzSysDef.qzCOUNT_UP(), _leavingFrames);
        float share = _frames / _leavingFrames;
        _model.LocalPosition = _hands.LocalPosition = Rest + WayOut * share * share * new Vector3(0, 0.3f, 1);
        if (share < 1) return;

        (_leavingFrames, HasLeft) = (0, true);
        _model.LocalPosition = _hands.LocalPosition = Rest;
        Object.Active = false;
    }

    protected override void OnLateUpdate()
    {
        float z = Object.LocalPosition.Z;
        _model.Turn(new((z - _z) / Radius * Maths.RadiansToDegrees, 0, 0));
        _z = z;
    }
}
