using static Kelu.Game.SPD_LINE_MOVE_FLAG_;

namespace Kelu.MiniGames.MG126;

// The swipe: the sheet rolls up as far as the finger takes it, and the rest of the way once that lets go.
sealed partial class MG126_Maku
{
    /// <summary>The edge turns in as soon as the sheet is held.</summary>
    const float RolledWhenHeld = 0.06f;

    /// <summary>How fast the sheet follows the finger, and falls open when the swipe came to nothing.</summary>
    const float RolledPerFrame = 0.09f, OpenedPerFrame = 0.03f;

    /// <summary>Who takes the sheet near its far edge must go so far.</summary>
    const float LeastWay = 10;

    qzTouchCheck_SpdLine? s_LineCommand;

    /// <summary>How much is rolled up, from 0 to 1.</summary>
    public float Rolled { get; private set; }

    /// <summary>Where on the table the finger took the sheet.</summary>
    float? _heldAt;

    void WindAll(float rolled)
    {
        Rolled = rolled;
        float share = SpongeSheet.RollShareOf(rolled);
        Wind(Cake, share);
        Wind(p_HandL, share);
        Wind(p_HandR, share);
    }

    void AwaitSwipe()
    {
        s_LineCommand = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_Model(Object, CommandObj, 90, StartJustTouchFlag: true);
        s_LineCommand.qzSetLineCommandTask_Camera(p_Camera);
        s_LineCommand.SetStartSpdCheck();
        s_LineCommand.qzSetLineCommandYaji(s_YajiData);
    }

    /// <summary>The speed of the swipe, once there is one.</summary>
    eTPSPEED TakeSwipe()
    {
        if (!_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE)) return eTPSPEED.NONE;

        var state = s_LineCommand!.qzCheckLineCommand();
        var speed = state == SPD_LINE_MOVE_FLAG_COMMAND ? s_LineCommand.GetCommandSpd()
            : IsRolledByHand(state) ? eTPSPEED.AVOID : eTPSPEED.NONE;
        if (speed == eTPSPEED.NONE) return speed;

        s_LineCommand.qzReleaseLineCommandTask();
        (s_LineCommand, _heldAt) = (null, null);
        s_NgFlag = speed == eTPSPEED.MAX;
        return speed;
    }

    /// <summary>However slowly that goes. What is let go in the first half falls open again.</summary>
    bool IsRolledByHand(SPD_LINE_MOVE_FLAG_ state)
    {
        bool isTaken = _heldAt != null || state is SPD_LINE_MOVE_FLAG_JUST_TOUCH or SPD_LINE_MOVE_FLAG_TOUCH_MOVE;
        if (isTaken && qzInput.IsTpDat())
        {
            FollowFinger();
            return Rolled == 1;
        }

        if (_heldAt != null && Rolled >= 0.5f) return true;
        _heldAt = null;
        Approach(0, OpenedPerFrame);
        return false;
    }

    void FollowFinger()
    {
        var touch = qzInput.GetTpDat().Point;
        var place = Object.PointFromWorld(
            qzScreenUtil.qzGetPointOfWorld(p_Camera, touch.X, touch.Y, Object.Position).m_vec3HitPosition);
        if (_heldAt == null) SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        float from = _heldAt ??= place.Z;
        float way = (from - place.Z) / Math.Max(from - SpongeSheet.FarEdge, LeastWay);
        if (way > RolledWhenHeld) s_YajiData.Change(INST_CHANGE_COMMAND.INST_OUT);
        Approach(Math.Clamp(way, RolledWhenHeld, 1), RolledPerFrame);
    }

    void Approach(float rolled, float perFrame)
    {
        if (rolled != Rolled) WindAll(Maths.MoveTowards(Rolled, rolled, perFrame * qzSysDef.qzCOUNT_UP()));
    }
}
