using static Kelu.Game.LINE_MOVE_FLAG_;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG502.MG502_00;

namespace Kelu.MiniGames.MG502;

// The five stages, one after the other. Times are in seconds, those of the camera in frames.
sealed partial class MG502_Ika
{
    /// <summary>The pull at which the skin comes off by itself.</summary>
    public const float PULL_OFF_FRAME = 0.5f;

    const float CameraFrames = 10, FoodX = -4.6f, AsideFrames = 30, AsideX = 50, AsideTime = 0.5f, Pause = 0.5f, TOOL_TIME = 6;
    const float SlowStroke = 1, RingStroke = 0.3f, RingSpeed = 10, RingSpeedGain = 0.5f, RingSpin = 4, TipAside = 2;
    const float MIMI_CUT_LEN = 7, DOU_CUT_LEN = 6, KawaLength = 760, PULL_MOD = 0.0268f, StuckTime = 2, SlipBackTime = 0.1f;

    const float ToTheRight = 0, Down = 270, FinLean = 26;

    static readonly Vector3 HeartPlace = new(0, -60, 0);

    enum PullResult { Good, TooFast, TooSlow }

    PullResult s_nThrowResult;
    int _stage;

    /// <summary>What the player is to work on, while the game waits for it.</summary>
    public SceneObject? m_Pos { get; private set; }

    Func<IEnumerator<Wait>>[] Stages =>
        [MainFuncDou, MainFuncSumi, MainFuncMimi, MainFuncKawa, s_Model.wagiri.Length > 0 ? MainFuncCut : MainFuncCut2];

    protected override IEnumerator<Wait> Steps()
    {
        s_Model.changeObj();
        foreach (var stage in Stages)
        {
            yield return Wait.For(StartRoutine(stage()));
            _stage++;
        }

        MoveCamera(END_CAMERA, FoodX, AsideFrames);
        eff_PT_CircleKira.Entry(RES_EFF_KIRA, 0, 0, 200, 200, qzSysDef.qzCHG_FPS(15), 15);
        yield return Wait.Seconds(Pause);
    }

    /// <summary>The legs.</summary>
    IEnumerator<Wait> MainFuncDou()
    {
        yield return MoveCamera(NUKI_CAMERA, s_Model.Locator1[0], 0, CameraFrames);
        while (true)
        {
            yield return Wait.For(StartRoutine(Flick(Tip.Legs, s_Model.Locator1[0])));
            s_Result = MINIGAMESCORE.BAD;
            SoundManager.playSE(SE.SE_ONIGIRI_NIGIRU);
            Splash(s_Model.Locator1[0]);
            if (s_nThrowResult != PullResult.TooSlow) break;
            Caption.Say(Tip.LegsSlow);
            SoundManager.playSE(SE.SE_WD1_MG536_BURUBURU, delay: 0.5f);
            yield return Resist(LegsOut, 0.5f, StuckTime / 2);
            SoundManager.stopSE(SE.SE_WD1_MG536_BURUBURU);
        }

        Caption.ReportSuccess();
        SoundManager.playSE(SE.SE_IKA_KIRU_DOU_NUKU, delay: 0.5f);
        After(1, () =>
        {
            ShowHeart();
            Splash(s_Model.Locator1[0]);
        });
        yield return Wind(LegsOut, 0, 1, 2);
        MoveAll(AsideX);
        yield return MoveCamera(NUKI_CAMERA, s_Model.Locator1[1].Position.X - s_Model.legs.Position.X + AsideX, AsideFrames);
        yield return Wait.Seconds(Pause);
        s_Model.body.Active = s_Model.body2.Active = false;
    }

    /// <summary>The ink sac, which bursts when it is torn off.</summary>
    IEnumerator<Wait> MainFuncSumi()
    {
        yield return MoveCamera(SUMI_CAMERA, s_Model.Locator1[1], 0, CameraFrames);
        while (true)
        {
            yield return Wait.For(StartRoutine(Flick(Tip.Sac, s_Model.Locator1[1])));
            if (s_nThrowResult != PullResult.TooSlow) break;
            Caption.Say(Tip.SacSlow);
            SoundManager.playSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
            yield return Resist(SacStuck, 1, StuckTime);
        }

        Caption.ReportSuccess();
        SoundManager.playSE(SE.SE_IKA_KIRU_DOU_NUKU);
        Splash(s_Model.Locator1[1]);
        if (s_nThrowResult == PullResult.TooFast)
        {
            Caption.Say(Tip.Burst);
            yield return Wait.For(StartRoutine(Burst(s_Model.Locator1[1].Position.X)));
        }
        else
        {
            SoundManager.playSE(SE.SE_KYOTSU_OTOSU_BECHA2, delay: 0.5f);
            yield return Wind(SacOut, 0, 1, 1);
            yield return Wait.Seconds(Pause);
            ShowHeart();
        }

        _iced.Lay(IcedParts.Head, s_Model.legs.Descendant(SquidModel.Pulled)!);
        s_Model.legs.Active = false;
        task_CellFade.EntryTask_Kill(s_Model.sumi, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, TOOL_TIME);
        s_Model.body.Active = s_Model.body2.Active = true;
        MoveAll(0);
        yield return MoveCamera(MIMI_CAMERA, s_Model.Locator2[0].Position.X - s_Model.body.Position.X, CameraFrames);
        yield return Wait.Seconds(AsideTime + Pause - CameraFrames / qzSysDef._FPS_UPDATE);
    }

    IEnumerator<Wait> Burst(float x)
    {
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_BECHA2);
        var wipe = MG_RecoveryWipe.SetTask(MAIN_CAMERA, Object, RES_BICHA);
        s_Model.sumi.Position = s_Model.sumi.Position.WithX(x);
        s_Model.sumi.Active = true;
        s_Model.play(InkBurst);
        Wind(SacOut, 0, 1, 1);
        yield return Wait.Until(wipe.CheckEnd);
        wipe.Release();
    }

    /// <summary>The fins.</summary>
    IEnumerator<Wait> MainFuncMimi()
    {
        for (int fin = 0; fin < 2; fin++)
        {
            var place = s_Model.Locator2[fin];
            float yaw = Maths.DeltaAngle(0, place.LocalAngles.Y);
            yield return Wait.For(StartRoutine(Swipe(Tip.Fins, place, ToTheRight - yaw)));
            Wind(FinOff + fin, 0, SquidModel.FinCutOff, SlowStroke);
            yield return Cut(place, 0, MIMI_CUT_LEN, SlowStroke, FinLean);
            s_Model.Fins[fin].Active = false;
            _iced.Lay(IcedParts.Fins + fin, place);
        }
    }

    /// <summary>The skin.</summary>
    IEnumerator<Wait> MainFuncKawa()
    {
        s_Result = MINIGAMESCORE.NORMAL;
        var place = s_Model.Locator2[2];
        yield return MoveCamera(KAWA_CAMERA, place, -10, CameraFrames);
        m_Pos = place;
        var peel = place.Add(new PeelPull
        {
            Arrow = m_LineLINE, Length = KawaLength, Travel = KawaLength * PULL_MOD, OffAt = PULL_OFF_FRAME,
            TugEvery = 0.2f, HandPlace = new(-1, -0.4f, 5.4f),
            Show = pulled => s_Model.play(SkinOff, pulled),
            Tug = () =>
            {
                SoundManager.playSE(SE.SE_IKA_SHITAGOSHIRAE_MUKU);
                Splash(place);
            },
        });
        yield return Command(Tip.Skin, () => peel.IsOff);
        m_Pos = null;
        SoundManager.playSE(SE.SE_KYOTSU_NABE_SHOKUZAI_IRERU, delay: 0.1f);
        yield return Wind(SkinOff, PULL_OFF_FRAME, 1, (1 - PULL_OFF_FRAME) / 2, Ease.Linear);
        s_Model.body.Active = false;
        ShowHeart();
        yield return Wait.Seconds(1);
    }

    /// <summary>Rings, which fly off to the side.</summary>
    IEnumerator<Wait> MainFuncCut()
    {
        for (int ring = 0; ring < s_Model.wagiri.Length; ring++)
        {
            var place = s_Model.Locator3[ring];
            yield return MoveCamera(KAWA_CAMERA, place, 0, CameraFrames);
            yield return Wait.For(StartRoutine(Swipe(Tip.Rings, place, Down)));
            s_Model.Rests[ring].Active = false;
            s_Model.Rests[ring + 1].Active = s_Model.wagiri[ring].Active = true;
            Throw(s_Model.wagiri[ring], RingSpeed + RingSpeedGain * ring);
            yield return Cut(place, 90, DOU_CUT_LEN, RingStroke);
        }

        // The last ring has no room to fly.
        Tween.MoveToLocal(s_Model.Rests[^1], s_Model.Rests[^1].LocalPosition + TipAside * Vector3.UnitX, Pause, Ease.OutSine);
        s_Result = MINIGAMESCORE.GOOD;
    }

    /// <summary>Along the back, so that the body opens, and then across.</summary>
    IEnumerator<Wait> MainFuncCut2()
    {
        var place = s_Model.Locator3[0];
        s_Model.body2.Active = s_Model.sumi.Active = false;
        Show(4);
        s_Model.play(Opened, 0);
        yield return Wait.For(StartRoutine(Swipe(Tip.Open, place, ToTheRight)));
        Wind(Opened, 0, 1, SlowStroke);
        yield return Cut(place, 0, MIMI_CUT_LEN, SlowStroke);

        yield return Wait.For(StartRoutine(Swipe(Tip.Halve, place, Down)));
        s_Model.anm[4].Active = false;
        Show(5);
        Wind(Halved, 0, 1, SlowStroke);
        yield return Cut(place, 90, MIMI_CUT_LEN, SlowStroke);
        s_Result = MINIGAMESCORE.GOOD;

        void Show(int part) => s_Model.anm[part].Active = true;
    }

    static void Throw(SceneObject ring, float speed)
    {
        qzModelUtil.SetColliderAll(ring, eColliderType.BOX, false);
        var body = ring.Add(new RigidBody { Interpolation = Interpolation.Interpolate });
        body.AddForce(new(-speed, 0, 0), ForceMode.VelocityChange);

        // It is to tip over, and not to skate.
        body.AngularVelocity = new(0, 0, RingSpin);
    }

    void ShowHeart() => eff_PT_ox.EntryEff_Heart(p_Part_Maru, HeartPlace);

    void MoveAll(float x)
    {
        foreach (var part in new[] { s_Model.legs, s_Model.body, s_Model.body2 })
            Tween.MoveToLocal(part, new(X: x), AsideTime, Ease.InSine);
    }

    Wait MoveCamera(MOVE_CAMERA_PARA view, SceneObject place, float aside, float frames) =>
        MoveCamera(view, Object.PointFromWorld(place.Position).X + aside, frames);

    Wait MoveCamera(MOVE_CAMERA_PARA view, float x, float frames)
    {
        qzMoveCamera.Entry_Kill(MAIN_CAMERA, view.m_fDistance, view.m_Vec3Pos.WithX(x), view.m_Vec3Rot, frames);
        return FrameCounter.MoreThan(frames);
    }

    /// <summary>Plays a part of an animation.</summary>
    Wait Wind(int animation, float from, float to, float seconds, Ease ease = Ease.InSine)
    {
        Tween.Value(Object, from, to, seconds, ease, share => s_Model.play(animation, share));
        return Wait.Seconds(seconds);
    }

    /// <summary>What was pulled too slowly gives a little and stays. Whoever touches it anew is heard at once.</summary>
    Wait Resist(int animation, float most, float seconds)
    {
        float given = 0, end = Time.Now + StuckTime;
        var giving = Tween.Value(Object, 0, most, seconds, Ease.InSine, share => s_Model.play(animation, given = share))
            .Looping(TweenLoop.PingPong);
        return Wait.Until(() =>
        {
            bool isOver = Time.Now >= end;
            if (!isOver && !qzInput.IsTpDatJust()) return false;
            giving.Stop();
            Wind(animation, isOver ? 0 : given, 0, SlipBackTime);
            return true;
        });
    }

    IEnumerator<Wait> Flick(Tip tip, SceneObject place)
    {
        var flick = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_Model(Object, place, ToTheRight, false);
        m_LineSPEED.Line360_MdlPos_3D(place, MG_LINE_PAT_SPEED, new(0, 270 - ToTheRight, 0));
        flick.qzPassLineCommandYaji(m_LineSPEED);
        flick.SetStartSpdCheck();
        flick.qzCheckLineCommandTaskFirst();
        m_Pos = place;
        yield return Command(tip, () => flick.qzCheckLineCommand() == SPD_LINE_MOVE_FLAG_.SPD_LINE_MOVE_FLAG_COMMAND);
        m_Pos = null;
        s_nThrowResult = flick.GetCommandSpd_Simple() switch
        {
            eTPSPEED_SIMPLE.MAX => PullResult.TooFast,
            eTPSPEED_SIMPLE.NORMAL => PullResult.Good,
            _ => PullResult.TooSlow,
        };
        flick.qzReleaseLineCommandTask();
    }

    IEnumerator<Wait> Swipe(Tip tip, SceneObject place, float way)
    {
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, place, way, false);
        m_LineLINE.Line360_MdlPos_3D(place, MG_LINE_PAT_YAJI_S, new(0, 270 - way, 0));
        swipe.qzPassLineCommandYaji(m_LineLINE);
        m_Pos = place;
        yield return Command(tip, () => swipe.qzCheckLineCommand() == LINE_MOVE_FLAG_COMMAND);
        m_Pos = null;
        swipe.qzReleaseLineCommandTask();
    }

    /// <summary>Draws the knife through a place.</summary>
    /// <param name="turn">From the place's own way.</param>
    /// <param name="lean">Towards the player, so that the blade hides less.</param>
    Wait Cut(SceneObject place, float turn, float length, float seconds, float lean = 0)
    {
        p_Tool.SetParent(place, keepWorldPose: false);
        p_Tool.At(0, 0, 0).Turned(lean, turn, 0).Active = true;
        var way = Vector3.Transform(new(-length, 0, 0), p_Tool.LocalRotation);
        Tween.MoveToLocal(p_Tool, way, seconds, Ease.InSine).Then(() => p_Tool.Active = false);
        SoundManager.playSE(SE.SE_BUNNKATSU_GIRI_YAWARAKAIMONO, delay: 0.1f);
        func_Effect.Entry_TRS(RES_EFF_CUT, place.Position, new(270, place.LocalAngles.Y + turn + 90, 0), new(3));
        return Wait.Seconds(seconds);
    }
}
