namespace Kelu.Game;

/// <summary>Tells which way the player turns the pages of a board: by dragging the board, or by the mouse wheel.</summary>
sealed class PageSwipe
{
    const float TOUCH_MOVE_LEN = 20;

    Vector2? _start;

    /// <summary>1 asks for the next page and -1 for the previous one. A drag goes on asking until <see cref="Stop"/>.</summary>
    public int Read(SceneObject board)
    {
        if (qzInput.GetWheel() is not 0 and var wheel) return -Math.Sign(wheel);
        var camera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);
        if (_start is not { } start)
        {
            if (qzCommon.chkTPcellJust_Camera(board, camera)) _start = qzInput.GetTpDat().Point;
            return 0;
        }
        if (!qzCommon.chkTPcell_Camera(board, camera))
        {
            Stop();
            return 0;
        }
        var drag = qzInput.GetTpDat().Point - start;
        return drag.Length() < TOUCH_MOVE_LEN ? 0 : -Math.Sign(drag.X);
    }

    /// <summary>The next drag must begin anew.</summary>
    public void Stop() => _start = null;
}
