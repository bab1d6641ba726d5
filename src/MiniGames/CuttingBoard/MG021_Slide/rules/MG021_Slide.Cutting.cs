using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.LINE_MOVE_FLAG_;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG021.MOVE_SLIDE_;

namespace Kelu.MiniGames.MG021;

// The strokes, and the way to the next slice.
sealed partial class MG021_Slide
{
    const float SLIDE_ANIM_CNT = 20, SLIDE_ITEM_UP_MOVE_CNT = 10, SLIDE_HAND_MOVE_CNT = 10, ITEM_FADE_CNT = 10, END_WAIT_CNT = 60;
    const float SLIDE_CUT_ANGLE = 90, SLIDE_ITEM_ANIM_ANGLE = 8, DIV_X_SLIDE_ITEM_ANIM = -0.3f;
    const float DIV_Y_SLIDE_COMMAND = 48, DIV_Z_SLIDE_COMMAND_3D = 3, DIV_SLIDE_COMMAND_CHECK_WID = qzTouchCheck.KELU_TOUCH_R + 8;
    const float DIV_Z_SLIDE_ANIM_MAIN = -0.5f, DIV_Z_SLIDE_ANIM_HAND = -0.25f;

    /// <summary>The knife's height when a slice is through.</summary>
    const float P_Y_CUT_ITEM_END = 3;

    /// <summary>Keeps the guide's hand off the caption.</summary>
    const float GuideSize = 0.75f;

    /// <summary>After so many frames without a stroke the player is told which way it goes.</summary>
    const float StuckFrames = 75;

    qzTouchCheck_Line s_LineCommand = null!;

    /// <summary>Whether the guide has been followed for this stroke.</summary>
    bool s_YajiOutFlag;

    /// <summary>A stroke has gone aside since the last good one.</summary>
    bool _wasAcross;
    float s_z, s_StartX, s_ItemX, s_HandX, _strokeFrames;

    /// <summary>Half-way through a slice, as when every stroke is made the same way.</summary>
    bool IsStuck => s_OneSlideCnt > 0 && _strokeFrames >= StuckFrames;

    MOVE_CAMERA_PARA View
    {
        get
        {
            var view = BASE_CAMERA[SlideTbl.SlideCameraNo];
            return new(view.m_fDistance, view.m_Vec3Pos.WithX(s_NowCameraX), view.m_Vec3Rot);
        }
    }

    float StepX => SlideTbl.MoveX * s_Food.LocalScale.X;

    void SetSlideCommandTask()
    {
        float direction = IsPush ? SLIDE_CUT_ANGLE : SLIDE_CUT_ANGLE + 180;
        s_LineCommand = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(
            s_Knife, direction, DIV_Y_SLIDE_COMMAND, DIV_SLIDE_COMMAND_CHECK_WID, StartJustTouchFlag: false);
        s_LineCommand.qzSetCheckLineCommandStartTouchWid((int)DIV_SLIDE_COMMAND_CHECK_WID + 8);
        if (IsPush)
        {
            s_YajiData.Line360_MdlPos_3D(s_PosDummy, MG_LINE_PAT_SLIDE, new(0, SLIDE_CUT_ANGLE + 90, 0));
            s_YajiData.CellLineScale_Per(GuideSize, GuideSize, GuideSize);
        }

        s_YajiData.Change(s_OneSlideCnt == 0 ? INST_IN : IsPush ? INST_OUT_IN_WAIT : INST_IN_WAIT);
    }

    MOVE_SLIDE_ MainFunc_Pcoc()
    {
        switch (s_MoveFlag)
        {
            case COMMAND:
                return FollowStroke();
            case COMMAND_SET:
                SetSlideCommandTask();
                return COMMAND;
            case ANIM:
                float tilted = SlideTbl.HouchoEndAnimFlag ? Advance(SLIDE_ANIM_CNT) : 1;
                if (SlideTbl.HouchoEndAnimFlag) TiltKnife(tilted);
                if (tilted < 1) return ANIM;
                return s_PlayNum < SlideTbl.PlayNum ? Next(ITEM_UP_MOVE) : Celebrate();
            case ITEM_UP_MOVE:
                float raised = Advance(SLIDE_ITEM_UP_MOVE_CNT);
                RaiseKnife(raised);
                return raised < 1 ? ITEM_UP_MOVE : GoToNextSlice();
            case HAND_MOVE:
                float moved = Advance(SLIDE_HAND_MOVE_CNT);
                s_Knife.LocalPosition = s_Knife.LocalPosition.WithX(s_ItemX + moved * StepX);
                s_HandL.LocalPosition = s_HandL.LocalPosition.WithX(s_HandX + moved * StepX);
                return moved < 1 ? HAND_MOVE : Next(COMMAND_SET);
            case END_ANIM when Advance(END_WAIT_CNT) >= 1:
                return END;
            default:
                return s_MoveFlag;
        }
    }

    MOVE_SLIDE_ FollowStroke()
    {
        _strokeFrames += qzSysDef.qzCOUNT_UP();
        if (s_YajiData.getLineStatus() == INST_IN) s_YajiOutFlag = false;
        switch (s_LineCommand.qzCheckLineCommand())
        {
            case LINE_MOVE_FLAG_JUST_TOUCH or LINE_MOVE_FLAG_TOUCH_MOVE:
                MoveKnife(s_LineCommand.qzGetLineCommandMoveRatio());
                if (!s_YajiOutFlag) s_YajiData.Change(INST_OUT_HALF);
                return COMMAND;
            case LINE_MOVE_FLAG_JUST_RELEASE:
                var way = qzInput.GetTpDat().Point - new Vector2(s_LineCommand.s_LineCenterX, s_LineCommand.s_LineCenterY);
                _wasAcross |= qzInput.IsTpDat() && MathF.Abs(way.X) > MathF.Abs(way.Y);
                MoveKnife(0);
                s_YajiData.Change(INST_IN_WAIT);
                return COMMAND;
            case LINE_MOVE_FLAG_COMMAND:
                (_wasAcross, _strokeFrames) = (false, 0);
                MoveKnife(1);
                s_LineCommand.qzReleaseLineCommandTask();
                if (!s_YajiOutFlag) s_YajiData.Change(INST_OUT);
                s_YajiOutFlag = true;
                if (++s_OneSlideCnt >= SlideTbl.OneSlideNum) return CutThrough();
                SoundManager.playSE(SE.SE_SLIDE_GIRI_SLIDE);
                return COMMAND_SET;
            default:
                return COMMAND;
        }
    }

    /// <summary>Shows the present stroke, up to this share: the knife sinks, and drags food and hand along a little.</summary>
    void MoveKnife(float share)
    {
        float top = SlideTbl.p_StartCutPos.Y;
        float pushed = IsPush ? share : 1 - share;
        float y = top + (P_Y_CUT_ITEM_END - top) * (s_OneSlideCnt + share) / SlideTbl.OneSlideNum;
        s_Knife.LocalPosition = new(s_Knife.LocalPosition.X, y, float.Lerp(SlideTbl.NearZ, SlideTbl.FarZ, pushed));
        s_Food.LocalScale = s_Food.LocalScale.WithZ(SlideTbl.s_BaseScaleZ * (1 + SlideTbl.AnimScaleZ * pushed));
        s_Food.LocalPosition = s_Food.LocalPosition.WithZ(pushed * DIV_Z_SLIDE_ANIM_MAIN);
        s_HandL.LocalPosition = s_HandL.LocalPosition.WithZ(pushed * DIV_Z_SLIDE_ANIM_HAND);
    }

    MOVE_SLIDE_ CutThrough()
    {
        SoundManager.playSE(SE.SE_SLIDE_GIRI_END);
        s_OneSlideCnt = 0;
        s_YajiData.Change(INST_OUT);
        SlideTbl.SetCutStartAnim(s_PlayNum++, Object);
        (s_z, s_StartX) = (s_Knife.LocalPosition.Z, s_Knife.LocalPosition.X);
        if (s_PlayNum < SlideTbl.PlayNum) return Next(ANIM);

        qzModel_Material.SetShaderAuto_Alpha(s_Knife, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        task_CellFade.EntryTask_Kill(s_Knife, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, ITEM_FADE_CNT);
        return Next(ANIM);
    }

    void TiltKnife(float share)
    {
        s_Knife.LocalPosition = s_Knife.LocalPosition.WithX(s_StartX + share * DIV_X_SLIDE_ITEM_ANIM);
        s_Knife.LocalAngles = new(0, 0, share * SLIDE_ITEM_ANIM_ANGLE);
    }

    void RaiseKnife(float share)
    {
        if (SlideTbl.HouchoEndAnimFlag) TiltKnife(1 - share);
        s_Knife.LocalPosition = new(
            s_Knife.LocalPosition.X,
            float.Lerp(P_Y_CUT_ITEM_END, SlideTbl.p_StartCutPos.Y, share),
            float.Lerp(s_z, SlideTbl.NearZ, share));
    }

    MOVE_SLIDE_ GoToNextSlice()
    {
        (s_ItemX, s_HandX) = (s_Knife.LocalPosition.X, s_HandL.LocalPosition.X);
        s_NowCameraX += StepX;
        qzMoveCamera.Entry_Kill(p_Camera, View, SLIDE_HAND_MOVE_CNT);
        return Next(HAND_MOVE);
    }

    MOVE_SLIDE_ Celebrate()
    {
        eff_PT_AreaKira.Entry(s_AreaKiraData, m_objMainParent2D, Vector3.Zero).SetExecute();
        return Next(END_ANIM);
    }
}
