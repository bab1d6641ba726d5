namespace Kelu.MiniGames.MG033;

/// <summary>A place on the shell, with the piece that is there on the present egg.</summary>
sealed class KARA(SceneObject pos, SceneObject obj)
{
    const float TouchR = qzTouchCheck.KELU_TOUCH_R, END_WAIT_TIME = 1;
    const float Forwards = 7, BitSize = 0.3f, LooseBy = 0.1f, LooseSeconds = 0.12f;

    /// <summary>All eggs stand in the same place.</summary>
    readonly Vector3 _place = pos.Position;

    SceneObject Obj = obj;
    Vector3 _home = obj.LocalPosition;
    State Stat;
    float Cnt;

    enum State { Waiting = 0, Falling = 1, Removed = 99 }

    public bool IsWaiting => Stat == State.Waiting;

    /// <summary>Where it is clicked on the screen.</summary>
    public Vector2 PosTouch => SceneCameras.Main!.WorldToScreen(_place).XY;

    public void Set(SceneObject obj) => (Obj, _home, Stat, Cnt) = (obj, obj.LocalPosition, State.Waiting, 0);

    /// <summary>Whether the piece, still on, has just been touched.</summary>
    public bool IsTouched() => IsWaiting && qzTouchCheck.qzCheckTpPointJust(PosTouch.X, PosTouch.Y, TouchR);

    /// <summary>One frame.</summary>
    public void Run()
    {
        if (Stat == State.Falling && (Cnt += Time.Delta) >= END_WAIT_TIME)
        {
            Obj.Destroy();
            Stat = State.Removed;
        }
    }

    /// <summary>It stands off a little, however often it is loosened: one more click is enough.</summary>
    public void Loosen() => Tween.MoveToLocal(Obj, (1 + LooseBy) * _home, LooseSeconds, Ease.OutBack);

    /// <summary>It breaks up on the way down: by the time that it lands, it is as small as the bit that is left of it.</summary>
    public void fall(Vector3 place, float seconds)
    {
        Obj.SetParent(null, keepWorldPose: true);
        Obj.Position += Forwards * Vector3.UnitZ;
        Tween.MoveTo(Obj, new(X: place.X, Z: place.Z), seconds);
        Tween.MoveTo(Obj, new(Y: place.Y), seconds, Ease.InSine).Then(() => Obj.Active = false);
        Tween.ScaleTo(Obj, BitSize * Obj.LocalScale, seconds, Ease.InSine);
        Tween.TurnBy(Obj, new(200, 60, 90), END_WAIT_TIME);
        Stat = State.Falling;
    }
}
