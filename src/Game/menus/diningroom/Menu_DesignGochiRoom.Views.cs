/*
 * Lets the player look around without furnishing: Look moves the camera to a bare view, then
 * repeats LookAround until the player goes back or shares. Sharing returns to the same loop, going
 * back ends it. View buttons set m_vwMode and the camera, and drags turn the camera within the
 * limits of that mode.
 */
using static Kelu.Game.Menu_DesignGochiRoom.BUTTON_RES;

namespace Kelu.Game;

// Looking at the room, its table and the feast. A drag walks around them.
public sealed partial class Menu_DesignGochiRoom
{
    const float DragTurn = 30;

    static readonly Vector3 SharePlace = new(-77, 130, 0);

    /// <summary>How far a drag can tilt and turn each view, in degrees.</summary>
    static readonly (float TiltFrom, float TiltTo, float TurnFrom, float TurnTo)[] clampLim =
        [(325, 355, -30, 30), (310, 340, -30, 30), (300, 330, 150, 210)];

    /// <summary>For the room, the table and the feast.</summary>
    public task_SpriteButton[] Views = [];

    public SceneObject ShareCorner = null!;

    /// <summary>
    /// Index into clampLim and Views: 0 room, 1 table, 2 feast. It is no index into movCamDat,
    /// where the table seen here is at 3.
    /// </summary>
    int m_vwMode;
    /// <summary>
    /// Where the finger was at the last step of a drag, or null while none is going on.
    /// </summary>
    Vector2? _dragged;

    IEnumerator<Wait> Look()
    {
        m_vwMode = _isAtTable ? 1 : 0;
        yield return Play(MoveCamera(_isAtTable ? BareTableView : RoomView));
        var sharing = ShareButtons.Offer(ShareCorner, SharePlace);
        sharing?.EarnsCoins = false;
        do
        {
            ShowViewButtons(true);
            yield return Wait.Until(() => (m_eButton_Result = LookAround(sharing)) != NONE);
            ShowViewButtons(false);
            if (m_eButton_Result != SHARE) continue;
            // Sharing starts only when the buttons have finished leaving.
            yield return Wait.Until(() =>
                m_compMenuRoot.Is_ButtonAnimEnd() && Array.TrueForAll(Views, static view => view.IsButtonAnimEnd()));
            yield return Play(sharing!.Share());
        }
        while (m_eButton_Result == SHARE);
        sharing?.Leave();
        // The feast view may have hidden these things, and furnishing needs them back.
        _room.SetGochiObjectDisp(true);
        m_eButton_Result = NONE;
    }

    void ShowViewButtons(bool shown)
    {
        m_compMenuRoot.SetButtonTouch(shown);
        if (shown) m_compMenuRoot.Set_ButtonAnimIn();
        else m_compMenuRoot.Set_ButtonAnimOut();
        foreach (var view in Views)
        {
            view.SetButtonTouchOn(shown);
            if (shown) view.SetButtonAnimIn();
            else view.SetButtonAnimOut();
        }
    }

    /// <summary>
    /// A finger held on a view button drops the drag, so the camera does not turn under it.
    /// </summary>
    BUTTON_RES LookAround(ShareButtons? sharing)
    {
        if (m_compMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN) return MODORU;
        if (sharing != null && sharing.TakePress()) return SHARE;
        if (Array.FindIndex(Views, static view => view.IsButtonTouch()) is >= 0 and var view) Show(view);
        else if (Array.Exists(Views, static view => view.IsButtonTouch_Select())) _dragged = null;
        else Drag();
        return NONE;
    }

    void Show(int view)
    {
        m_vwMode = view;
        qzMoveCamera.Entry(SceneCameras.Main, movCamDat[view switch { 0 => RoomView, 1 => BareTableView, _ => FeastView }]);
        // The feast is seen from where the wall is.
        _room.SetGochiObjectDisp(view != 2);
    }

    void Drag()
    {
        var touch = qzInput.GetTpDat();
        if (!touch.m_bTouchOn)
        {
            _dragged = null;
            return;
        }
        var point = qzModel_Matrix.Get_ScreenTranse(touch.Point.X, touch.Point.Y).XY;
        if (_dragged is { } before) Turn(point - before);
        // A drag begins only in the frame of the touch itself; a finger that slides off a button
        // starts none.
        if (_dragged != null || qzInput.IsTpDatJust()) _dragged = point;
    }

    void Turn(Vector2 way)
    {
        var view = qzMoveCamera.GetCameraData(SceneCameras.Main!);
        var limits = clampLim[m_vwMode];
        var (tilt, turn) = (view.m_Vec3Rot.X, view.m_Vec3Rot.Y);
        // Brings 350 to -10, to fit limits such as -30 to 30. The feast's 150 to 210 stay as they
        // are.
        if (turn > 270) turn -= 360;
        // A way of a third of the screen's width turns by 30 degrees, against the sign of X; half
        // the height tilts by 30. From a turn of 20, another 30 would give 50 and is held at 30.
        turn = Math.Clamp(turn + way.X * DragTurn / (qzSysDef.SCREEN_WIDTH / -3), limits.TurnFrom, limits.TurnTo);
        tilt = Math.Clamp(tilt + way.Y * DragTurn / (qzSysDef.SCREEN_HEIGHT * 0.5f), limits.TiltFrom, limits.TiltTo);
        view.m_Vec3Rot = new(tilt, turn, 0);
        qzMoveCamera.Entry(SceneCameras.Main, view);
    }
}
