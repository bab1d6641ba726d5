using static Kelu.Game.LINE_MOVE_FLAG_;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG142.MG142_MOVE;

namespace Kelu.MiniGames.MG142;

// The four stages, one after the other. Speeds are those of a sixtieth of a second.
sealed partial class MG142_WineOpener
{
    public const int CORK_CLEAR = 20;

    const int OPENER_CLEAR_COUNT = 4, CUTTER_CLEAR_COUNT = 3;
    const int Anywhere = 2000;
    const float s_CameraFrame = 30, s_LastCameraFrame = 5, s_CutterFrame = 30, s_OpenerFrame = 30, MOVE_ANIM_CNT = 15;
    const float CutFrames = 20, CORK_UP_CNT = 66, CORK_SPEED = 3, CorkOut = 25, CorkHighest = 33.4f, ShowFrames = 60;

    static readonly Vector3 WINE_PARTS = new(0, 23.5f, 0), OPENER_GAME_POS = new(0, 26.4f, 0);
    static readonly Vector3 CORK_GAME_CAMERA = new(0, 28, 0), CORK_OUT_CAMERA = new(0, 28.5f, 0), CHARGE_VECTOR = new(7, 25, 0);
    static readonly Vector3 OPENER_START_VEC = new(0, 0.35f, 0), MODEL_WAVE = new(0.5f, 0, 0);

    SceneObject _cork = null!, _opener = null!;
    task_ModelCircleJump? s_MovingTask;

    /// <summary>Gestures done in this stage.</summary>
    public int s_ClearCount { get; private set; }

    public bool IsAwaitingGesture => s_MoveFlag == COMMAND;

    public SceneObject Cutter => _cutter;

    /// <summary>The mouth of the bottle, and the corkscrew's handle.</summary>
    public SceneObject Mouth => _bottle.Get<tool_wine_00_03>()!.GetLocator(1);
    public Vector3 Handle => _opener.PointToWorld(new(0, WineTools.HandleHeight, 0));

    bool IsHopping => p_AllModel.LocalPosition.Y > 0.01f;

    static Wait Frames(float count) => FrameCounter.Frames(count);

    IEnumerator<Wait> OpenBottle()
    {
        Func<IEnumerator<Wait>>[] stages = [CutFoil, PeelFoil, ScrewIn, PullCork];
        foreach (var stage in stages)
        {
            s_ClearCount = 0;
            yield return Wait.For(StartRoutine(stage()));
            s_GameProcess++;
        }
    }

    /// <summary>Waits for the player, in whose hands the clock may run out.</summary>
    Wait Gesture(Func<bool> isMade)
    {
        s_MoveFlag = COMMAND;
        return Wait.Until(() =>
        {
            if (!isMade()) return false;
            s_MoveFlag = ANIM;
            return true;
        });
    }

    void GoOn(Tip? next) => (s_MoveFlag, _tip) = (NEXT, next);

    IEnumerator<Wait> CutFoil()
    {
        var foil = _foil.GetInTree<Foil>()!;
        while (s_ClearCount < CUTTER_CLEAR_COUNT)
        {
            var slide = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(_cutter, 0, false);
            slide.qzSetLineCommandYaji(s_Yaji);
            yield return Gesture(() => slide.qzCheckLineCommand() == LINE_MOVE_FLAG_COMMAND);

            slide.qzReleaseLineCommandTask();
            s_ClearCount++;
            _tip = Tip.CutOn;
            p_EffectTask.EntryPTLightEx(_foil);
            SoundManager.playSE(SE.SE_BUNNKATSU_GIRI_YAWARAKAIMONO);
            for (float frames = 0; frames < CutFrames; frames += qzSysDef.qzCOUNT_UP())
            {
                _bottle.LocalAngles -= new Vector3(0, 6 * qzSysDef.qzCOUNT_UP(), 0);
                float share = frames / CutFrames;
                _cutter.LocalAngles = new(0, -24 * MathF.Sin(MathF.PI * share), 0);
                foil.Cut = (s_ClearCount - 1 + share) / CUTTER_CLEAR_COUNT;
                yield return Wait.Frame;
            }
        }

        foil.Cut = 1;
        GoOn(Tip.Peel);
        MoveCamera(40, WINE_PARTS, 60, s_CameraFrame);
        MG_IngredMove.Entry(_cutter, eINGRED_MOVE_MODE.OUT, null, -MG_IngredMove.MOVE_WIDTH / 2, -MG_IngredMove.MOVE_HEIGHT / 2,
            s_CutterFrame)!.SetAutoKill();
        yield return Frames(s_CutterFrame + 1);
        _cutter.Active = false;
    }

    IEnumerator<Wait> PeelFoil()
    {
        var touched = Object.AddChild("Foil touched", Object.PointFromWorld(Mouth.Position));
        touched.Add(new SphereCollider { Radius = 2.5f, IsTrigger = true });
        var roll = qzTouchCheck_Roll.SetTask_Model(Object, touched, false);
        s_RollYaji.reverseLine();
        roll.qzSetRollCommandYaji(s_RollYaji);
        yield return Gesture(() =>
        {
            if (roll.IsBrokenOff) Caption.Say(Tip.Further);
            return roll.qz_CheckRollCommand();
        });

        Caption.ReportSuccess();
        roll.qzReleaseRollCommandTask();
        touched.Destroy();
        p_EffectTask.EntryPTLightEx(_foil);
        SoundManager.playSE(SE.SE_KIJI_NOBASU);
        _cork = Tool_Common.Load(eRES_TOOL_COMMON.tool_wine_10_00)!.Copy(p_AllModel)
            .At(p_AllModel.PointFromWorld(Mouth.Position)).AsMover();
        var foil = _foil.GetInTree<Foil>()!;
        for (float share = 0; share < 1; share += 0.025f * qzSysDef.qzCOUNT_UP())
        {
            foil.Peel(share);
            yield return Wait.Frame;
        }

        _foil.Active = false;
        GoOn(Tip.Screw);
        MoveCamera(54, OPENER_GAME_POS, 62, s_CameraFrame);
        _opener = Tool_Common.Load(eRES_TOOL_COMMON.tool_Wopener_01_00)!.Copy(_cork).At(OPENER_START_VEC).AsMover();
        var move = MG_IngredMove.Entry(_opener, eINGRED_MOVE_MODE.IN_Z, null, MG_IngredMove.MOVE_WIDTH / 3,
            MG_IngredMove.MOVE_HEIGHT * 5, s_OpenerFrame)!;
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
        yield return Wait.Until(move.Finish);
        SoundManager.playSE(SE.SE_JYOUCHU_SOZAI_MOTU);
        var pop = task_Bofun.Entry(Object, _opener, new(1.5f, 0.5f, 1), Vector3.One, 0.1f, SE.SE_NONE, 1, false)!;
        yield return Wait.Until(pop.isEnd);
    }

    IEnumerator<Wait> ScrewIn()
    {
        var touched = Object.AddChild("Handle touched", Object.PointFromWorld(Handle));
        touched.Add(new SphereCollider { Radius = 5, IsTrigger = true });
        for (; s_ClearCount < OPENER_CLEAR_COUNT; s_ClearCount++)
        {
            // All four ends of the handle look alike, so that each can be held, and the same one again.
            float done = 90 * s_ClearCount;
            var turn = qzTouchCheck_Roll.SetTask_Model(Object, touched, false);
            turn.s_LockAngle = ROLL_CHECK_MUKI_.ROLL_CHECK_MUKI_R;
            turn.qzSetRollCheckMoveAngle(50);
            qzTouchCheck.SetCommandYaji(p_Camera, MG_LINE_PAT_QUARTER, s_QuarterYaji, turn.s_CenterX, turn.s_CenterY, done);
            turn.qzPassLineCommandYaji(s_QuarterYaji);
            yield return Gesture(() => turn.qz_CheckRollCommand());

            turn.qzReleaseRollCommandTask();
            task_ModelWarning.EntryPlay(p_AllModel, MODEL_WAVE, 30)!.Set_SE(SE.SE_MAX);
            p_EffectTask.EntryPTLightEx(_opener);
            SoundManager.playSE(SE.SE_ONIGIRI_NIGIRU);
            for (float turned = 0; turned < 90; turned += 3 * qzSysDef.qzCOUNT_UP())
            {
                _opener.LocalAngles = new(0, done + turned, 0);
                _opener.LocalPosition -= new Vector3(0, qzSysDef.qzCOUNT_UP() / 48, 0);
                yield return Wait.Frame;
            }

            _opener.LocalAngles = new(0, done + 90, 0);
        }

        touched.Destroy();
        GoOn(Tip.Pull);
        MoveCamera(70, CORK_GAME_CAMERA, 27.5f, s_CameraFrame);
        yield return Frames(s_CameraFrame + 1);
    }

    IEnumerator<Wait> PullCork()
    {
        PlayerHand.Right(_opener, HandPose.Grip).Object
            .At(0, WineTools.HandleHeight, 0).Turned(0, -90, 0).Scaled(0.9f).Add<ReachingHand>();
        var holder = Object.AddChild("Pull", CHARGE_VECTOR);
        var command = Charge(holder);
        s_MoveFlag = COMMAND;
        bool hasPulled = false;
        while (!command.CheckCheckEnd())
        {
            s_ClearCount = command.GetCommandNum();
            if (command.CheckJustPlay())
            {
                hasPulled = true;
                Hop(s_ClearCount / (float)CORK_CLEAR);
            }
            else if (hasPulled && command.CheckAnimEnd() && !IsHopping)
            {
                // Who rests begins anew.
                hasPulled = false;
                command.ReleaseTask(false);
                command = Charge(holder);
            }

            yield return Wait.Frame;
        }

        s_MoveFlag = ANIM;
        Hop(0);
        float rest = _cork.LocalPosition.Y;
        for (float frames = 0; frames < CORK_UP_CNT; frames += qzSysDef.qzCOUNT_UP())
        {
            _cork.LocalPosition = new(0, CorkOut - (CorkOut - rest) * MathF.Cos(MathF.PI / 2 * frames / CORK_UP_CNT), 0);
            yield return Wait.Frame;
        }

        GoOn(null);
        MoveCamera(108, CORK_OUT_CAMERA, 27.5f, s_LastCameraFrame);
        SoundManager.playSE(SE.SE_WD1_MG052_KUTTSUKERU);
        s_AreaKira.SetExecute();
        for (float frames = 0; frames < ShowFrames; frames += qzSysDef.qzCOUNT_UP())
        {
            float height = MathF.Min(_cork.LocalPosition.Y + CORK_SPEED * qzSysDef.qzCOUNT_UP(), CorkHighest);
            _cork.LocalPosition = new(0, height, 0);
            yield return Wait.Frame;
        }

        command.ReleaseTask(false);
    }

    task_ChargeCommand Charge(SceneObject holder)
    {
        var command = task_ChargeCommand.EntryTask_XRoll(
            p_Camera, holder, 90, 90, CORK_CLEAR, s_ChargeYaji, s_SlideChargeYaji, task_ChargeCommand.LoadCommandEffect());
        command.SetYubi(s_YubiYaji);
        command.GetCheckTask()!.qzSetCheckLineCommandStartTouchWid(Anywhere);
        return command;
    }

    /// <summary>The whole bottle hops, ever higher.</summary>
    void Hop(float height)
    {
        s_MovingTask?.Release();
        s_MovingTask = null;
        p_AllModel.LocalPosition = Vector3.Zero;
        if (height > 0)
        {
            s_MovingTask = task_ModelCircleJump.Entry(p_AllModel, Vector3.Zero, height, MOVE_ANIM_CNT);
        }
    }

    void MoveCamera(float distance, Vector3 place, float pitch, float frames) =>
        qzMoveCamera.Entry_Kill(p_Camera, distance, place, new(360 - pitch, 0, 0), frames);
}
