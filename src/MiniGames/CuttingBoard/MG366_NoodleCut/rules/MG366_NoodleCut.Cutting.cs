using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG366.MG366_MOVE;

namespace Kelu.MiniGames.MG366;

// A swipe, the cut, and the way to the next strip.
sealed partial class MG366_NoodleCut
{
    const float NOODLE_CUT_DOWN_CNT = 4, NOODLE_CUT_UP_CNT = 6, NOODLE_CUT_WAVE_CAMERA_CNT = 4, NOODLE_NEXT_MOVE_ANIM_CNT = 4;
    const float NOODLE_CUT_END_MOVE_UP_ANIM_CNT = 6, NOODLE_CUT_END_CAMERA_MOVE_CNT = 30, NOODLE_CUT_END_EFFECT_WAIT_CNT = 10;
    const float SECOND_SE_WAIT_CNT = 2, SECOND_SE_FAST_WAIT_CNT = 0.5f;
    const float CAMERA_WAVE_RATIO = 0.96f, CAMERA_WAVE_RATIO_HOTYO = 0.99f;
    const float P_X_NOODLE_CUT_HOTYO_END = 20, P_Y_HOTYO_START = 10, P_Y_HOTYO_END = 6;
    const float NOODLE_CUT_ITEM_MOVE_R = qzSysDef.QZ_ROT_ONE * 10 / 360, DIV_Z_CUT_INGRED = 1, DEEPEST_DIP = 0.4f;

    /// <summary>Straight down the screen.</summary>
    const float SwipeDirection = 270;

    const int PuffsPerCut = 3;

    /// <summary>So far the finger must go up again before its next way down counts.</summary>
    const float Rise = 20;

    /// <summary>After so many frames without a cut the player is told what is wrong.</summary>
    const float StuckFrames = 40;

    /// <summary>The blade pushes what it cuts off to the side, where it falls over.</summary>
    static readonly Vector3 Push = new(-5, 0, 0), Topple = new(0, 0, 4);

    /// <summary>From the strip's middle to its near end, which is in sight.</summary>
    static readonly Vector3 DustPlace = new(0, 1, 7);

    qzTouchCheck_Line s_CommandTask = null!;
    qzMoveCamera? s_CameraTask;
    MOVE_CAMERA_PARA _view = null!;

    /// <summary>The lowest place of the finger since the last swipe, while that has not been lifted.</summary>
    float? s_EndY;

    /// <summary>The finger that is down has cut already.</summary>
    bool _hasCut;

    /// <summary>A finger was down without getting hold of the blade, and none has got hold of it since.</summary>
    bool _isBeside;

    float s_Cnt, s_StartX, s_EndX, _idleFrames;

    /// <summary>How far the blade has followed the finger already.</summary>
    float _dip;

    public Tip? Advice => s_MoveFlag switch
    {
        > NEXT_MOVE_ANIM => null,
        DOWN_COMMAND when _idleFrames > StuckFrames && s_EndY is not null => Tip.Again,
        DOWN_COMMAND when _isBeside => Tip.Beside,
        _ => s_PlayCnt < 3 ? Tip.Cut : Tip.GoOn,
    };

    protected override void JustStart()
    {
        if (IsMachine) p_ToolObj.Get<tool_hotyo_03>()!.SetColliderON();
        else Blade.Get<tool_hotyo_11>()!.SetColliderON();
        s_CommandTask = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Blade, SwipeDirection, StartJustTouchFlag: false);
        s_YajiData.Line360_MdlFollow_3D(Edge, MG_LINE_PAT_YAJI_S, new(90, 0, 0));
        s_CommandTask.qzPassLineCommandYaji(s_YajiData);
    }

    protected override void Play()
    {
        RunStep();
        if (s_MoveFlag <= NEXT_MOVE_ANIM) AwaitRise();
    }

    void RunStep()
    {
        switch (s_MoveFlag)
        {
            case DOWN_COMMAND: AwaitSwipe(); break;
            case DOWN_ANIM: if (Lower(NOODLE_CUT_DOWN_CNT)) Cut(); break;
            case UP_ANIM: if (Raise(NOODLE_CUT_UP_CNT)) GoToNextStrip(); break;
            case NEXT_MOVE_ANIM: if (Slide(s_EndX, NOODLE_NEXT_MOVE_ANIM_CNT)) Enter(DOWN_COMMAND); break;
            case END_MOVE_UP_ANIM: if (Raise(NOODLE_CUT_END_MOVE_UP_ANIM_CNT)) Finish(); break;
            case END_CAMERA_ANIM:
                if (Slide(P_X_NOODLE_CUT_HOTYO_END, NOODLE_CUT_END_CAMERA_MOVE_CNT)) Enter(END_EFFECT_WAIT);
                break;
            case END_EFFECT_WAIT when Advance(NOODLE_CUT_END_EFFECT_WAIT_CNT) == 1:
                p_AreaKiraData.SetExecute();
                Enter(END_WAIT);
                break;
            case END_WAIT when Advance(eff_PT_AreaKira.c_fDefaultAppCountMax) == 1:
                Enter(END);
                break;
        }
    }

    void AwaitSwipe()
    {
        _hasCut &= qzInput.GetTpDat().m_bTouchOn;
        _idleFrames = qzInput.GetTpDat().m_bTouchOn ? _idleFrames + qzSysDef.qzCOUNT_UP() : 0;
        if (s_EndY is not null) return;

        SetLowered(_dip = DEEPEST_DIP * s_CommandTask.qzGetLineCommandMoveRatio());
        var swipe = s_CommandTask.qzCheckLineCommand();
        _isBeside = swipe == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_NO_TOUCH && (_isBeside || (_idleFrames > StuckFrames && !_hasCut));
        if (swipe != LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND) return;

        s_EndY = qzInput.GetTpDat().Point.Y;
        _hasCut = true;
        Enter(DOWN_ANIM);
    }

    /// <summary>One can saw without lifting the finger: up a little, and down again.</summary>
    void AwaitRise()
    {
        if (s_EndY is not { } lowest) return;

        var touch = qzInput.GetTpDat();
        if (touch.m_bTouchOn && touch.Point.Y <= lowest + Rise)
        {
            s_EndY = Math.Min(lowest, touch.Point.Y);
            return;
        }

        s_EndY = null;
        s_CommandTask.qzCheckLineRestart();
    }

    void Cut()
    {
        PlayCut();
        s_CameraTask = qzMoveCamera.Entry_Shake_DivRatio(
            p_Camera, IsMachine ? CAMERA_WAVE_RATIO : CAMERA_WAVE_RATIO_HOTYO, NOODLE_CUT_WAVE_CAMERA_CNT, iSwings: 1);
        DropStrip(GetIngredPart(s_PlayCnt++));
        p_MeterTask.Set(s_PlayCnt, 2);
        if (s_PlayCnt < NOODLE_CUT_PLAY_MAX)
        {
            Enter(UP_ANIM);
            return;
        }

        s_CommandTask.qzReleaseLineCommandTask();
        Enter(END_MOVE_UP_ANIM);
    }

    void PlayCut()
    {
        var (first, second, wait) = IsMachine
            ? (SE.SE_PAN_KIJI_TATAKU, SE.SE_SLIDE_GIRI_SLIDE, SECOND_SE_WAIT_CNT)
            : (SE.SE_SLIDE_GIRI_END, SE.SE_BUNNKATSU_GIRI_YAWARAKAIMONO, SECOND_SE_FAST_WAIT_CNT);
        SoundManager.playSEone(first);
        SoundManager.stopSE(second);
        SoundManager.playSE(second, delay: wait / qzSysDef._FPS_UPDATE);
    }

    void DropStrip(SceneObject strip)
    {
        if (s_GameData.Dust is { } dust)
        {
            dust.Object.Position = strip.Position + DustPlace;
            dust.Emit(PuffsPerCut);
        }

        strip.LocalPosition += new Vector3(0, 0, Chance.Range(-DIV_Z_CUT_INGRED, DIV_Z_CUT_INGRED));
        strip.Get<Strip>()!.Loosen();
        strip.Add(new RigidBody { Velocity = Push, AngularVelocity = Topple, Interpolation = Interpolation.Interpolate });
    }

    void GoToNextStrip()
    {
        ReleaseCamera();
        float width = WidthOf(s_PlayCnt);
        (s_StartX, s_EndX) = (Blade.LocalPosition.X, Blade.LocalPosition.X + width);
        _view.m_Vec3Pos += new Vector3(width, 0, 0);
        qzMoveCamera.Entry_Kill(p_Camera, _view, NOODLE_NEXT_MOVE_ANIM_CNT);
        Enter(NEXT_MOVE_ANIM);
    }

    void Finish()
    {
        ReleaseCamera();
        s_StartX = Blade.LocalPosition.X;
        qzMoveCamera.Entry_Kill(p_Camera, END_CAMERA_DATA[s_Variant], NOODLE_CUT_END_CAMERA_MOVE_CNT);
        Enter(END_CAMERA_ANIM);
    }

    void ReleaseCamera()
    {
        s_CameraTask?.Release();
        s_CameraTask = null;
    }

    SceneObject GetIngredPart(int in_IngredNo) => s_Ingred.Child($"{s_GameData.p_MeshBaseName}{in_IngredNo:00}")!;

    float WidthOf(int strip) => GetIngredPart(strip).Get<BoxCollider>()!.Size.X;

    bool Lower(float frames)
    {
        float share = Advance(frames);
        SetLowered(Math.Max(share, _dip));
        return share == 1;
    }

    bool Raise(float frames)
    {
        float share = Advance(frames);
        SetLowered(1 - share);
        return share == 1;
    }

    /// <summary>The cutter's blade tilts, the knife goes straight down.</summary>
    void SetLowered(float share)
    {
        if (IsMachine) Blade.LocalAngles = Blade.LocalAngles.WithX(-NOODLE_CUT_ITEM_MOVE_R * (1 - share));
        else Blade.LocalPosition = Blade.LocalPosition.WithY(float.Lerp(P_Y_HOTYO_START, P_Y_HOTYO_END, share));
    }

    bool Slide(float to, float frames)
    {
        float share = Advance(frames);
        Blade.LocalPosition = Blade.LocalPosition.WithX(float.Lerp(s_StartX, to, share));
        return share == 1;
    }

    /// <summary>Counts the frame, and answers the share of the step that has passed.</summary>
    float Advance(float frames)
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), frames);
        return s_Cnt / frames;
    }

    void Enter(MG366_MOVE step) => (s_MoveFlag, s_Cnt, _idleFrames) = (step, 0, 0);
}
