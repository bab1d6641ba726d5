namespace Kelu.MiniGames.MG177;

// The dough follows the finger that holds it, towards the player and away. Every bit of that way counts, and a rest or a new
// grip loses nothing.
sealed partial class MG177_HandNobasu
{
    /// <summary>How often the hands part and meet on the way to a whole rope.</summary>
    const int HAND_X_LOOP_NUM = 2;

    const float DIV_X_HAND_SET_MIN = 6, DIV_X_HAND_SET_MAX = 8;
    const float DIV_X_HAND_SET_MID = (DIV_X_HAND_SET_MIN + DIV_X_HAND_SET_MAX) / 2;
    const float DIV_Z_COMMAND_MOVE = 7, SOUND_IN_DIV = 1, INGRED_ROLL_SPD = 32;

    /// <summary>The way that a finger may go in vain before it is told why.</summary>
    const float Patience = 9;

    bool s_TouchFlag;
    float s_CommandStartZ, s_SoundCommandCnt, _wasted;
    Vector3 _finger;

    /// <summary>How far the finger has taken this lump, of the way that it needs.</summary>
    public float s_CommandCnt { get; private set; }
    public float s_CommandMaxLen { get; private set; } = 1;

    public Tip? Advice =>
        !IsRolling ? null
        : !s_TouchFlag || _wasted < Patience ? Tip.Hold
        : MathF.Abs(s_CommandStartZ) < DIV_Z_COMMAND_MOVE ? Tip.Sideways : Tip.Back;

    void Roll()
    {
        var touch = qzInput.GetTpDat();
        if (!s_TouchFlag) TryGrab(touch);
        else if (touch.m_bTouchOn) Follow(PlaceOf(touch));
        else Hold(false);

        if (s_CommandCnt < s_CommandMaxLen) return;

        Hold(false);
        s_ClearCnt++;
        Enter(MG177_MOVE.END_ANIM_WAIT);
    }

    void TryGrab(TPData touch)
    {
        if (!touch.m_bTouchOn || !qzCommon.chkTPcell_Camera(s_IngredObj, p_Camera)) return;

        Hold(true);
        (s_SoundCommandCnt, _wasted, _finger) = (s_CommandCnt, 0, PlaceOf(touch));
        SoundManager.playSE(SE.SE_1ST_FINGER_TEST);
        MoveTo(DepthOf(_finger));
    }

    void Hold(bool holds)
    {
        s_TouchFlag = holds;
        foreach (var hand in _hands) hand.Get<RollingHand>()!.Presses = holds;
    }

    void Follow(Vector3 finger)
    {
        float way = DepthOf(finger) - s_CommandStartZ, length = MathF.Abs(way);
        // On the way back from beyond the dough's reach nothing is wasted.
        bool isAtEnd = MathF.Abs(s_CommandStartZ) == DIV_Z_COMMAND_MOVE;
        float back = isAtEnd ? Math.Max(MathF.Abs(_finger.Z) - MathF.Abs(finger.Z), 0) : 0;
        float wasted = _wasted + Vector3.Distance(finger, _finger) - back - 3 * length;
        // However long it went wrong, a stroke puts it right.
        _wasted = isAtEnd && length > 0 ? 0 : Math.Clamp(wasted, 0, 2 * Patience);
        _finger = finger;
        MoveTo(DepthOf(finger));

        s_CommandCnt += length;
        s_IngredTask.SetPlusRotate(-way * INGRED_ROLL_SPD);
        s_IngredTask.SetScaleRatio(Math.Min(s_CommandCnt / s_CommandMaxLen, 1));
        float loop = s_CommandMaxLen / HAND_X_LOOP_NUM;
        float reach = (DIV_X_HAND_SET_MAX - DIV_X_HAND_SET_MIN) / 2;
        PlaceHands(DIV_X_HAND_SET_MID + reach * Maths.Sin(360 * (s_CommandCnt % loop) / loop), P_Z_HAND_END);
        if (s_CommandCnt - s_SoundCommandCnt < SOUND_IN_DIV) return;

        s_SoundCommandCnt = s_CommandCnt;
        SoundManager.playSEoneShot(SE.SE_KIJI_NOBASU);
    }

    void MoveTo(float depth)
    {
        s_CommandStartZ = depth;
        s_IngredObj.LocalPosition = s_IngredObj.LocalPosition.WithZ(depth);
    }

    static float DepthOf(Vector3 finger) => Math.Clamp(finger.Z, -DIV_Z_COMMAND_MOVE, DIV_Z_COMMAND_MOVE);

    /// <summary>Where a touch meets the table, from the game's origin.</summary>
    Vector3 PlaceOf(TPData touch) => Object.PointFromWorld(
        qzScreenUtil.qzGetPointOfWorld(p_Camera, touch.Point.X, touch.Point.Y, Object.Position).m_vec3HitPosition);
}
