namespace Kelu.MiniGames.MG621;

/// <summary>
/// The scissors: they cut while the player holds them. A bee knocks them out of the hand; then they come back, and blink until
/// they can cut again.
/// </summary>
sealed class HarvestScissors : Component
{
    const float F_WALL_TOP = 40, F_WALL_BOTTOM = -40, F_WALL_LEFT = -50, F_WALL_RIGHT = 75, F_ALPHA_SCISSORS = 0.5f;
    const float F_ANIM_TIME_SCISSORS = 12.5f, F_FLYING_TIME = 50, F_TIME_FREEZE = 70, TurnsAFrame = 20, BlinkFrames = 12;

    /// <summary>How far the blade is from the middle, towards the tips.</summary>
    const float BladePoint = 3;

    const float Size = 1.5f;

    static readonly Vector3 MiddlePoint = new(-9, 0, 0);

    static readonly Vector3 VEC_POS_SCISSORS = new(-50, 0, -10), VEC_POS_FLYING = new(-225, 140, 0);

    tool_scissors_00 m_compScissors = null!;
    HarvestField _field = null!;
    SceneObject _badge = null!;
    Vector3 _flewFrom;
    bool _isStunned;
    float m_fAnimCnt = float.MaxValue, _flown = float.MaxValue, m_fFreezeCnt;

    public bool IsHeld { get; private set; }

    /// <summary>A bee has hit them, and they fly away.</summary>
    public bool IsFlying => _flown < F_FLYING_TIME;

    public bool CanCut => IsHeld && !_isStunned;

    /// <summary>Measured on the field.</summary>
    public Vector3 Blade => Object.LocalPosition + new Vector3(BladePoint, 0, 0);

    /// <summary>Between blades and handles, in the world.</summary>
    public Vector3 Middle => Object.PointToWorld(MiddlePoint);

    /// <summary>How far they have reached out towards what comes.</summary>
    public float Reach => Object.LocalPosition.X;

    /// <summary>At which height the finger holds them.</summary>
    public float HeldAt { get; private set; }

    public static HarvestScissors Build(HarvestField field)
    {
        var root = field.Object.AddChild("Scissors", VEC_POS_SCISSORS);
        var facing = root.AddChild("Facing").Turned(0, 270, 90).Scaled(Size);
        var model = Tool_Common.Load(eRES_TOOL_COMMON.tool_scissors_00)!.Copy(facing);
        var scissors = root.Add(new HarvestScissors
        {
            _field = field, m_compScissors = tool_scissors_00.GetComponentSub(model)!, _badge = field.AddBadge(),
        });
        scissors.ShowBadge();
        return scissors;
    }

    public void Loosen()
    {
        IsHeld = false;
        SetAlpha(F_ALPHA_SCISSORS);
    }

    /// <summary>Shuts and opens them, unless they are doing it.</summary>
    public void Snip()
    {
        if (m_fAnimCnt < 2 * F_ANIM_TIME_SCISSORS) return;
        m_fAnimCnt = 0;
        m_compScissors.SetClose();
        SoundManager.playSEone(SE.SE_WD1_MG030_HASAMI);
    }

    public void KnockAway()
    {
        _flewFrom = Object.LocalPosition;
        (IsHeld, _isStunned, _flown, m_fFreezeCnt) = (false, true, 0, 0);
        SetAlpha(1);
    }

    /// <summary>Lets them follow the finger.</summary>
    public void MovingScissors()
    {
        if (IsFlying) return;
        var touch = qzInput.GetTpDat();
        // Only the finger that has lost them to a bee is still selected, and it needn't let go to have them again.
        if (!IsHeld && touch.m_bTouchOn
            && (qzInput.IsTouchSelect() || qzCommon.chkTPcell_Camera(m_compScissors.Object, SceneCameras.Main!)))
        {
            IsHeld = true;
            SetAlpha(1);
            SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        }
        else if (IsHeld && !touch.m_bTouchOn) Loosen();
        if (IsHeld) Follow(touch.m_vec3Touch);
    }

    /// <summary>What goes on whether they are held or not.</summary>
    public void Run()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        ShowBadge();
        if (m_fAnimCnt < 2 * F_ANIM_TIME_SCISSORS && (m_fAnimCnt += frames) > F_ANIM_TIME_SCISSORS) m_compScissors.SetOpen();
        if (IsFlying) Fly(frames);
        else if (_isStunned) Blink(frames);
    }

    /// <summary>The time is up: whatever was blinking stops, and nothing offers them any more.</summary>
    public void Rest()
    {
        (_isStunned, _badge.Active) = (false, false);
        Loosen();
    }

    void ShowBadge()
    {
        _badge.Active = !IsHeld && !IsFlying;
        _badge.LocalPosition = FieldArt.Scale * (Object.LocalPosition + MiddlePoint).WithZ(-2);
    }

    void Follow(Vector3 touch)
    {
        var finger = _field.PlaceOf(MGMaker.GetTouchWorldPos(MGM_TOUCH_W_WAY.Z, Object.Position.Z, touch));
        HeldAt = finger.Y;
        Object.LocalPosition = new(
            Math.Clamp(finger.X, F_WALL_LEFT, F_WALL_RIGHT), Math.Clamp(finger.Y, F_WALL_BOTTOM, F_WALL_TOP), VEC_POS_SCISSORS.Z);
    }

    void Fly(float frames)
    {
        _flown += frames;
        Object.LocalPosition = Vector3.Lerp(_flewFrom, _flewFrom + VEC_POS_FLYING, MathF.Min(_flown / F_FLYING_TIME, 1));
        Object.LocalAngles += new Vector3(0, 0, TurnsAFrame * frames);
        if (IsFlying) return;
        (Object.LocalPosition, Object.LocalAngles) = (VEC_POS_SCISSORS, Vector3.Zero);
        SetAlpha(F_ALPHA_SCISSORS);
    }

    void Blink(float frames)
    {
        m_fFreezeCnt += frames;
        if (m_fFreezeCnt >= F_TIME_FREEZE) _isStunned = false;
        SetAlpha(_isStunned ? 0.5f + 0.4f * Maths.Sin(360 * m_fFreezeCnt / BlinkFrames) : IsHeld ? 1 : F_ALPHA_SCISSORS);
    }

    void SetAlpha(float alpha) => qzModel_Material.SetAlpha_AllRenders(m_compScissors.Object, alpha);
}
