namespace Kelu.Game;

/// <summary>
/// A tile in the player's hand: it rises under the finger, follows it towards the gap, leans to the side at which it is held, and
/// snaps into place.
/// </summary>
sealed class PuzzleTile : Component
{
    const float Rise = 0.08f, Lean = 5, FramesToRise = 4, ReturnPerFrame = 0.7f;
    const float SnapFrames = 14, SnapDepth = 0.07f, DealFrames = 9, Front = -2, NudgeFrames = 16, NudgeWay = 18, ShakeWay = 5;

    /// <summary>The size at which it fits its place.</summary>
    public float Size;

    /// <summary>Seen while the tile is lifted.</summary>
    public SceneObject Shadow = null!;

    Vector3 _home, _from;
    Vector2 _pull, _nudge;
    float _nudged, _slideFrames, _slid, _lift, _lean, _snap, _wait, _dealt = DealFrames;
    int _swings;
    bool _isHeld, _isMoving;

    public bool IsSliding => _slid < _slideFrames;

    /// <summary>Puts the tile down at once.</summary>
    public void PutAt(Vector3 home)
    {
        (_home, _pull, _slideFrames) = (home, Vector2.Zero, 0);
        Object.LocalPosition = home;
    }

    /// <summary>Has it spring up after so many frames.</summary>
    public void Deal(float afterFrames)
    {
        (_wait, _dealt, _isMoving) = (afterFrames, 0, true);
        Object.LocalScale = new(0, 0, 1);
    }

    /// <param name="pull">How far the finger has taken it from its place.</param>
    /// <param name="lean">From −1 to 1, to which side it turns.</param>
    public void Hold(Vector2 pull, float lean)
    {
        (_pull, _lean, _isHeld, _isMoving) = (pull, lean, true, true);
        Shadow.Active = true;
    }

    public void LetGo() => _isHeld = false;

    /// <summary>Shows whoever has pulled it another way where it wants to go.</summary>
    public void Nudge(Vector2 forward) => Swing(NudgeWay * forward, times: 1);

    /// <summary>Shows that it has no room to move.</summary>
    public void Shake() => Swing(new(ShakeWay, 0), times: 4);

    /// <summary>Takes it from where it is to another place, in a straight line.</summary>
    public void SlideTo(Vector3 home, float frames)
    {
        _from = Object.LocalPosition.WithZ(home.Z);
        (_home, _pull, _slid, _slideFrames, _isHeld, _isMoving) = (home, Vector2.Zero, 0, frames, false, true);
    }

    protected override void OnUpdate()
    {
        if (!_isMoving) return;
        float frames = qzSysDef.qzCOUNT_UP();
        var place = _home;
        if (IsSliding)
        {
            _slid += frames;
            place = Vector3.Lerp(_from, _home, MathF.Min(_slid / _slideFrames, 1));
            if (!IsSliding) _snap = SnapFrames;
        }
        else if (!_isHeld) _pull *= MathF.Pow(ReturnPerFrame, frames);

        _lift = Maths.MoveTowards(_lift, _isHeld || IsSliding ? 1 : 0, frames / FramesToRise);
        _snap = MathF.Max(_snap - frames, 0);
        _nudged = MathF.Max(_nudged - frames, 0);
        if (_wait > 0) _wait -= frames;
        else _dealt = MathF.Min(_dealt + frames, DealFrames);
        Show(place);
        _isMoving = _isHeld || IsSliding || _lift > 0 || _snap > 0 || _nudged > 0 || _dealt < DealFrames
            || _pull.LengthSquared() > 0.01f;
    }

    void Swing(Vector2 way, int times) =>
        (_nudge, _swings, _nudged, _isHeld, _isMoving) = (way, times, NudgeFrames, false, true);

    void Show(Vector3 place)
    {
        float snap = _snap / SnapFrames, dealt = _dealt / DealFrames;
        // It lands flat, and shakes itself into place.
        float size = 1 + Rise * _lift - SnapDepth * snap * Maths.Sin(540 * snap);
        size *= dealt + 0.35f * Maths.Sin(180 * dealt) * dealt;
        var aside = _pull + _nudge * Maths.Sin(180 * _swings * _nudged / NudgeFrames);
        Object.LocalPosition = place + aside.WithZ(Front * _lift);
        Object.LocalAngles = new(0, 0, Lean * _lean * _lift);
        Object.LocalScale = new(Size * size, Size * size, 1);
        Shadow.Active = _lift > 0;
    }
}
