namespace Kelu.MiniGames.MG328;

// Rubbing: every stroke against the way of the last one pulls the piece a little further out. Where the finger goes on in the
// same way, the next stroke is measured from its far end.
sealed partial class MG328_MochiTearing
{
    const int OK_COMMAND_NUM = 4, NG_COMMAND_NUM = 7;

    /// <summary>In design units.</summary>
    const float COMMAND_CHECK_DIV = 20;

    const float TearDirection = 180, LeastShockAngle = 135, SwayReach = 1.8f, SwayAPixel = 0.02f, BASE_ANIM_SCALE = 0.1f;

    static readonly Vector3 POS_INGRED_LAST_YAJI = new(10.6f, 4, 0);

    bool s_CommandFlag, _isAwaitingPull;
    int s_CommandSign;
    Vector2 s_StartTouch;
    float _grabY;
    qzTouchCheck_Line? s_LineCommand;

    /// <summary>Strokes on this piece.</summary>
    public int s_CommandCnt { get; private set; }

    static Camera p_Camera => qzModel_CameraMain.Get_clsCamera()!;

    /// <summary>Until it is torn off or spoilt.</summary>
    IEnumerator<Wait> PullOut()
    {
        _isAwaitingPull = true;
        while (!s_NgFlag && s_LineCommand?.qzCheckLineCommand() != LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND)
        {
            yield return Wait.Frame;
            if (!Holds() || !HasStroked()) continue;

            Pull();
            if (s_CommandCnt == OK_COMMAND_NUM) AllowTearing();
            else if (s_CommandCnt >= NG_COMMAND_NUM) s_NgFlag = true;
            else if (s_CommandCnt > OK_COMMAND_NUM) yield return Wait.For(StartRoutine(Warn()));
        }

        _isAwaitingPull = false;
        s_LineCommand?.qzReleaseLineCommandTask();
        s_LineCommand = null;
        Piece.Sway = 0;
    }

    bool Holds()
    {
        bool isOn = qzCommon.chkTPcell_Camera(p_CommandPosData, p_Camera);
        if (isOn == s_CommandFlag) return isOn;

        s_CommandFlag = isOn;
        s_CommandSign = 0;
        s_StartTouch = qzInput.GetTpDat().Point;
        _grabY = s_StartTouch.Y;
        Piece.Sway = 0;
        return false;
    }

    bool HasStroked()
    {
        var touch = qzInput.GetTpDat().Point;
        var way = touch - s_StartTouch;
        Piece.Sway = Math.Clamp((_grabY - touch.Y) * SwayAPixel, -SwayReach, SwayReach);
        bool goesOn = Math.Sign(way.Y) == s_CommandSign;
        if (!goesOn && MathF.Abs(way.Y) < COMMAND_CHECK_DIV) return false;

        // Whoever tears the piece off seldom does so quite straight.
        if (s_LineCommand != null && -way.X > MathF.Abs(way.Y)) return false;

        s_StartTouch = touch;
        s_CommandSign = Math.Sign(way.Y);
        return !goesOn;
    }

    void Pull()
    {
        s_CommandCnt++;
        s_HandR.Pull();
        Piece.Stretch = (float)s_CommandCnt / OK_COMMAND_NUM;
        s_Block.GetInTree<Jelly>()!.Slap(BASE_ANIM_SCALE);
        var seen = qzModel_Matrix.Get_ScreenTranse(s_Block).WithZ(defineApl.Z_EFF);
        eff_EF_Shock_04.SetInit(s_ShockEffect, m_objMainParent2D, seen, LeastShockAngle + Chance.Range(0f, 90f));
        if (s_CommandCnt <= OK_COMMAND_NUM) SoundManager.playSEone(SE.SE_GOCHISOU_EAT);
    }

    void AllowTearing()
    {
        ShowSize(Right);
        Advice = Tip.Tear;
        s_LineCommand = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(s_Piece, TearDirection, false);
        s_LineYajiData.Line360_3D(
            Object.PointToWorld(POS_INGRED_LAST_YAJI), MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S, new(0, 270 - TearDirection, 0));
        s_LineCommand.qzPassLineCommandYaji(s_LineYajiData);
    }

    /// <summary>It is about to snap, and can't be torn off for a moment.</summary>
    IEnumerator<Wait> Warn()
    {
        _isAwaitingPull = false;
        Advice = Tip.Careful;
        s_LineCommand!.qzCheckLineStop();
        SoundManager.playSEone(SE.SE_WD1_MG536_BURUBURU);
        float length = Piece.Stretch;
        for (float count = 0; count < PRE_NG_ANIM_CNT; count += qzSysDef.qzCOUNT_UP())
        {
            Piece.Stretch = length + INGRED_NG_ANIM_SCALE * Maths.Sin(720 * count / PRE_NG_ANIM_CNT);
            yield return Wait.Frame;
        }

        Piece.Stretch = length;
        s_LineCommand.qzCheckLineRestart();
        s_LineYajiData.Change(INST_CHANGE_COMMAND.INST_IN);
        s_CommandFlag = false;
        _isAwaitingPull = true;
    }
}
