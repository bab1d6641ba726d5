/*
 * Has the player press the places of the wrapper's edge in order, with fingers or a fork.
 * PressEdge sets up a place and waits until Press, called again and again, reports that it was
 * held long enough. Press counts up while the place is held and down after it is let go, and
 * ShowPress turns that count into camera, edge and fork. The fields hold the state of the current
 * place, so PressEdge resets them for each one.
 */
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG109.MG109_MOVE;

namespace Kelu.MiniGames.MG109;

// The edge is pressed place by place, each for a while. Whoever lets go too soon loses what was done there.
sealed partial class MG109_MakeGyouza
{
    const float GYOUZA_EDGE_PUSH_CNT = 30, DIV_GYOUZA_TOUCH_CHECK = 64, DIV_PUSH_ITEM_MOVE = 1;

    /// <summary>Who slides on to the next place without letting go must come closer, or one press would do for both.</summary>
    const float SlidingReach = 40;

    const float GYOUZA_EDGE_CAMERA_NEAR_RATIO = 0.2f, GYOUZA_EDGE_CAMERA_RETURN_CNT = 10, GYOUZA_PUSH_ITEM_FADE_CNT = 10;

    /// <summary>
    /// Index of the current place. It equals the number of places once the loop is over, so
    /// PushPlace may only be read while the loop runs.
    /// </summary>
    int s_TouchCnt;
    float _heldCnt;
    bool _isHeld, _hasLetGo;
    qzMoveCamera? _cameraReturn;

    /// <summary>Where to press now.</summary>
    public SceneObject PushPlace => Wrapper.p_PushPosObj[s_TouchCnt];

    IEnumerator<Wait> PressEdge()
    {
        for (s_TouchCnt = 0; s_TouchCnt < Wrapper.p_PushPosObj.Length; s_TouchCnt++)
        {
            (_heldCnt, _isHeld, _hasLetGo) = (0, false, false);
            if (_fork != null) BringFork(_fork);
            _pressYaji.Line_MdlFollow(PushPlace, MG_LINE_PAT_PRESS);
            yield return Command(EDGE_COMMAND, Press);

            SoundManager.playSEone(SE.SE_GOCHISOU_EAT);
            SpreadTask.EntryPTLightEx(PushPlace);
            if (_fork != null) TakeForkAway(_fork);
            // Kept so that the next press can release it; otherwise two moves would pull at the
            // camera.
            _cameraReturn = qzMoveCamera.Entry(p_Camera, s_GameData.Camera, GYOUZA_EDGE_CAMERA_RETURN_CNT);
            yield return Wait.Frame;
        }

        // Lets the last camera move run to its end.
        yield return Frames(GYOUZA_EDGE_CAMERA_RETURN_CNT);
    }

    bool Press()
    {
        var place = qzModel_Matrix.Get_ScreenTranse(PushPlace, bTouch: true);
        if (!_isHeld)
        {
            // What was pressed gives way as fast as it was made, and a new touch goes on from what
            // is left. At 0 ShowPress isn't called, which leaves the camera's return undisturbed.
            if (_heldCnt > 0) ShowPress(MathF.Max(_heldCnt - qzSysDef.qzCOUNT_UP(), 0));
            float reach = qzInput.IsTouchSelect() ? SlidingReach : DIV_GYOUZA_TOUCH_CHECK;
            if (!qzTouchCheck.qzCheckTpPoint(place.X, place.Y, reach)) return false;
            _isHeld = true;
            SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
            _pressYaji.AnimFrame_Pat_Press();
            return false;
        }

        // Holding on allows the full 64, even if a sliding finger had to come within 40 to begin.
        if (!qzTouchCheck.qzCheckTpPoint(place.X, place.Y, DIV_GYOUZA_TOUCH_CHECK))
        {
            (_isHeld, _hasLetGo) = (false, true);
            _pressYaji.AnimFrame_Pat_Press_OFF();
            return false;
        }

        ShowPress(_heldCnt + qzSysDef.qzCOUNT_UP());
        return _heldCnt >= GYOUZA_EDGE_PUSH_CNT;
    }

    /// <summary>The camera comes nearer while the edge gives way.</summary>
    void ShowPress(float count)
    {
        _heldCnt = count;
        // At count 15 the share is 0.5 and the nearness 0.1; a full press brings the camera a
        // fifth nearer. The cap matters because the last step can go beyond 30.
        float share = MathF.Min(count / GYOUZA_EDGE_PUSH_CNT, 1), nearness = GYOUZA_EDGE_CAMERA_NEAR_RATIO * share;
        var view = s_GameData.Camera;
        if (_cameraReturn != null) _cameraReturn.Release();
        _cameraReturn = null;
        qzMoveCamera.Entry(p_Camera, view.m_fDistance * (1 - nearness),
            Vector3.Lerp(view.m_Vec3Pos, PushPlace.Position, nearness), view.m_Vec3Rot);
        // Places done plus the share of this one: half of the third place out of five is 2.5 / 5 =
        // 0.5, which is second 2.5 of the dumpling's Push clip.
        Wrapper.SetPushSkin_AnimRatio((s_TouchCnt + share) / Wrapper.p_PushPosObj.Length);
        if (_fork != null) _fork.LocalPosition = PushPlace.LocalPosition + new Vector3(0, DIV_PUSH_ITEM_MOVE * (1 - share), 0);
    }

    void BringFork(SceneObject fork)
    {
        fork.Active = true;
        // The parent comes first, since the place's position and rotation are local to the
        // wrapper.
        fork.SetParent(Wrapper.Object, keepWorldPose: false);
        fork.At(PushPlace.LocalPosition + new Vector3(0, DIV_PUSH_ITEM_MOVE, 0)).LocalRotation = PushPlace.LocalRotation;
        Fade(fork, eCELLFADE_MODE.IN, killObject: false);
    }

    void TakeForkAway(SceneObject fork)
    {
        // A copy fades out where the fork stood, because the fork itself is needed at the next
        // place before the fade is over. It goes back to Object and so doesn't stay with the
        // wrapper.
        Fade(fork.Copy(Wrapper.Object), eCELLFADE_MODE.OUT, killObject: true);
        fork.SetParent(Object, keepWorldPose: false);
        fork.Active = false;
    }

    static void Fade(SceneObject fork, eCELLFADE_MODE mode, bool killObject) => task_CellFade.EntryTask_Kill(
        fork, eCELLFADE_TYPE.ALPHA, mode, GYOUZA_PUSH_ITEM_FADE_CNT, killObject: killObject);
}
