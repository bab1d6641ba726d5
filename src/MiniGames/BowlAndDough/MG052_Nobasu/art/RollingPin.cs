namespace Kelu.MiniGames.MG052;

/// <summary>
/// The rolling pin between two hands. It turns as it travels along z, and goes back to the player when it isn't needed.
/// </summary>
sealed class RollingPin : Component
{
    public const float Radius = 2.2f;

    const float GripX = 13.2f, HandSize = 0.95f, WayOut = 22;

    float _z, _leavingFrames, _frames;
    SceneObject _model = null!, _hands = null!;

    public bool HasLeft { get; private set; } = true;

    /// <summary>It presses on what is below it.</summary>
    public bool Presses => Object.ActiveInTree && _leavingFrames == 0;

    public void Leave(float frames) => (_leavingFrames, _frames, HasLeft) = (frames, 0, !Object.Active);

    protected override void OnCreated()
    {
        _model = Object.Children[0];
        _hands = Object.AddChild("Hands");
        PlayerHand.Left(_hands, HandPose.Cupped).Object.At(GripX, 1.5f, 0.8f).Turned(0, 24, 0).Scaled(HandSize);
        PlayerHand.Right(_hands, HandPose.Cupped).Object.At(-GripX, 1.5f, 0.8f).Turned(0, -24, 0).Scaled(HandSize);
    }

    protected override void OnUpdate()
    {
        if (_leavingFrames == 0) return;

        _frames = Math.Min(_frames + qzSysDef.qzCOUNT_UP(), _leavingFrames);
        float share = _frames / _leavingFrames;
        _model.LocalPosition = _hands.LocalPosition = WayOut * share * share * new Vector3(0, 0.3f, 1);
        if (share < 1) return;

        (_leavingFrames, HasLeft) = (0, true);
        _model.LocalPosition = _hands.LocalPosition = Vector3.Zero;
        Object.Active = false;
    }

    protected override void OnLateUpdate()
    {
        float z = Object.LocalPosition.Z;
        _model.Turn(new((z - _z) / Radius * Maths.RadiansToDegrees, 0, 0));
        _z = z;
    }
}
