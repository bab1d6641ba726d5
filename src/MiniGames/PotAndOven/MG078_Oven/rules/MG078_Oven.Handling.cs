using static Kelu.Game.LINE_MOVE_FLAG_;

namespace Kelu.MiniGames.MG078;

// The swipes, and what the tray does.
sealed partial class MG078_Oven
{
    /// <summary>How far above the open door's handle the closing swipe begins.</summary>
    const float CLOSE_OFFSET_Y = 5.46f;

    qzTouchCheck_Line s_LineCommand = null!;

    void regInputOpen() => RegisterSwipe(m_DoorArea, m_HandleLocator.Position, new(70, 0, 0), 270);

    void regInputEnter() => RegisterSwipe(m_TrayArea, m_TrayLocator.Position, new(330, 180, 0), 90);

    void regInputClose() => RegisterSwipe(
        m_DoorArea, m_HandleLocator.Position + CLOSE_OFFSET_Y * Vector3.UnitY, new(320, 180, 0), 90);

    /// <summary>Door and tray can be taken anywhere.</summary>
    void RegisterSwipe(SceneObject area, Vector3 place, Vector3 arrowTurn, float direction)
    {
        m_LineARROW.Line360Wait_3D(place.X, place.Y, place.Z, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S, arrowTurn, Wflg: false,
            eMATH_PLANE_DEF.eMATH_PLANE_XY);
        s_LineCommand = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, area, direction, StartJustTouchFlag: false);
        s_LineCommand.qzPassLineCommandYaji(m_LineARROW);
    }

    /// <summary>Whether the swipe has been made. One that was let go too early begins anew.</summary>
    bool IsSwiped()
    {
        var state = s_LineCommand.qzCheckLineCommand();
        if (state == LINE_MOVE_FLAG_JUST_RELEASE) s_LineCommand.qzCheckLineRestart();
        if (state != LINE_MOVE_FLAG_COMMAND) return false;
        s_LineCommand.qzReleaseLineCommandTask();
        return true;
    }

    /// <summary>The tray with its food waits in front of the oven, so that one sees from the start what is to be baked.</summary>
    void PrepareTray()
    {
        m_pTray.SetParent(s_OvenAnim.GetIngredSetPosObj());
        m_pTray.LocalPosition = new(0, WAIT_Y, WAIT_Z);
        IngredObj = p_Obj.Copy(Sheet).At(0, 0, 0);
        s_IngredAnim = IngredObj.Get<MG078_00>()!;
        m_pTray.Active = true;
        m_pMitts.Active = true;
    }

    void entryTray() => Tween.MoveToLocal(m_pTray, new Vector3(0, CARRIED_Y, WAIT_Z), ENTRY_TIME, Ease.OutSine);

    void enterTray()
    {
        Tween.MoveToLocal(m_pTray, new Vector3(0, CARRIED_Y, 0), ENTER_TIME - DOWN_TIME, Ease.OutSine).Then(callBack);
        MoveCamera(EnterCamera, ENTER_CAMERA_FRAMES);
    }

    /// <summary>The tray is in, and settles. The hands let go.</summary>
    void callBack()
    {
        Tween.MoveToLocal(m_pTray, Vector3.Zero, DOWN_TIME, Ease.OutSine);
        Tween.MoveToLocal(m_pMitts, new Vector3(0, -12, WAIT_Z), DOWN_TIME, Ease.InQuad).Then(() => m_pMitts.Active = false);
    }
}
