namespace Kelu.MiniGames.MG207;

// The stroke that turns a ball: across its middle and back, without leaving its width.
sealed partial class MG207_MakeTakoyaki_Ingred
{
    /// <summary>After a turn too early, the next one needs a fresh touch.</summary>
    bool _mustLift;

    bool _wasAbove, _wasBelow, _beganAbove;

    /// <summary>The finger came down on this ball, and didn't just pass over it.</summary>
    bool _isMeant;

    static Vector2 Finger => qzInput.GetTpDat().m_vec3Touch.XY;

    bool IsTouched => s_TaskData.Touched == this;

    /// <summary>Whether a stroke ends in this frame.</summary>
    bool RollCommandFunc()
    {
        if (_mustLift)
        {
            _mustLift = qzInput.IsTpDat();
            return false;
        }

        if (s_TaskData.Touched == null && qzCommon.chkTPcell(Object)) TakeHold();
        return IsTouched && FollowFinger();
    }

    void TakeHold()
    {
        s_TaskData.Touched = this;
        _wasAbove = _wasBelow = false;
        _isMeant = qzInput.IsTpDatJust();
        _beganAbove = IsAbove(Finger);
    }

    bool FollowFinger()
    {
        if (!qzInput.IsTpDat() || !IsWithinWidth(Finger))
        {
            if (IsReady && _isMeant && qzInput.IsTpDat()) Caption.Say(Tip.TooWide);
            LetGo();
            return false;
        }

        bool isAbove = IsAbove(Finger);
        _wasAbove |= isAbove;
        _wasBelow |= !isAbove;
        _look.Lean(isAbove);
        if (!_wasAbove || !_wasBelow || isAbove != _beganAbove) return false;

        LetGo();
        return true;
    }

    void LetGo()
    {
        if (!IsTouched) return;
        s_TaskData.Touched = null;
        _look.Lean(null);
    }

    bool IsAbove(Vector2 finger) => finger.Y > qzModel_Matrix.Get_ScreenTranse(Object, bTouch: true).Y;

    /// <summary>Where the finger points beside the ball, on the upright plane through its middle.</summary>
    bool IsWithinWidth(Vector2 finger)
    {
        var middle = Object.Position;
        var hit = qzScreenUtil.qzGetPointOnSquare(
            SceneCameras.Main!, finger.X, finger.Y, middle, middle + Vector3.UnitX, middle + Vector3.UnitY);
        return hit.m_bResult && MathF.Abs(hit.m_vec3HitPosition.X - middle.X) <= Object.Get<SphereCollider>()!.Radius;
    }
}
