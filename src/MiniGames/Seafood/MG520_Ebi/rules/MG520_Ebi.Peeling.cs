using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.LINE_MOVE_FLAG_;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG520.MG520_00;

namespace Kelu.MiniGames.MG520;

// What is done to each shrimp. Times are in seconds, shares of an animation from 0 to 1.
sealed partial class MG520_Ebi
{
    /// <summary>When the head is off, and the pull at which shell and legs come off by themselves.</summary>
    public const float HEAD_OFF_FRAME = 0.3f, PULL_OFF_FRAME = 0.62f;

    const float MG520_SHRIMP_ANIM_UP = 0.25f, MG520_SHRIMP_ANIM_CENTER = 0.5f, EffectFrame = 0.1f;
    const float Pause = 0.5f, LongPause = 1, SinkSpeed = 0.7f, RiseSpeed = 0.5f;
    const float Up = 90, ToTheLeft = 180;

    /// <summary>
    /// The travel that moves the head all the way, and the drags that pull off shell and legs, in design units.
    /// </summary>
    const float m_fDistShake = 45, BackLength = 450, LegLength = 450;

    /// <summary>How far the places go along, for each design unit.</summary>
    const float BACK_PULL_MOD = 0.0286f, LEG_PULL_MOD = 0.0286f;

    /// <summary>The strokes that shake a head loose, and how long each must be, as a share of the travel.</summary>
    const int HEAD_SHAKE_NUM = 3;
    const float HEAD_SHAKE_JUDGE = 0.4f, TouchRadius = 2 * qzTouchCheck.KELU_TOUCH_R;

    static readonly Vector3 HeartPlace = new(0, -60, 0);

    float m_fFrameAnim;

    /// <summary>What comes next is said while the last part still flies off: there is no time left to read it afterwards.</summary>
    public Tip? Advice { get; private set; } = Tip.Shake;

    protected override IEnumerator<Wait> Steps()
    {
        while (true)
        {
            Func<IEnumerator<Wait>>[] steps = [ShakeHead, TearHead, PeelBack, PeelLegs];
            foreach (var step in steps) yield return Wait.For(StartRoutine(step()));
            if (IsOver) yield break;

            yield return Wait.Until(MG_IngredMove.Entry(IngredObj, eINGRED_MOVE_MODE.OUT, p_IngredMove)!
                .EndAt(_others.Peeled(Done), IngredObj.Child(ShrimpModel.Body)!.LocalPosition).Finish);
            IngredObj.Destroy();
            _others.Exchange(Done);
            PutShrimp(RestPlace);
            Advice = Tip.Shake;
            yield return Wait.Until(MG_IngredMove.Entry(IngredObj, eINGRED_MOVE_MODE.IN)!.Finish);
        }
    }

    /// <summary>The head follows the finger up and down. Each stroke counts that goes against the last one.</summary>
    IEnumerator<Wait> ShakeHead()
    {
        int shakes = 0, lastWay = 0;
        m_fFrameAnim = MG520_SHRIMP_ANIM_CENTER;
        while (shakes < HEAD_SHAKE_NUM)
        {
            m_LineMOVE.Line360_MdlPos_3D(s_Model.HeadLocator, MG_LINE_PAT_SLIDE, Vector3.Zero);
            SlippingGrip? grip = null;
            yield return Command(Tip.Shake, () =>
            {
                if (grip == null)
                {
                    var place = OnScreen(s_Model.HeadLocator);
                    if (!qzTouchCheck.qzCheckTpPoint(place.X, place.Y, TouchRadius)) return false;
                    m_LineMOVE.Change(INST_OUT_HALF);
                    grip = new(reach: 1);
                }

                if (!qzInput.IsTpDat()) return true;
                var way = qzInput.GetTpDat().Point - OnScreen(s_Model.HeadLocator);
                float travel = grip.Follow(Vector2.Dot(way, TouchGeometry.Direction(Up)) / m_fDistShake);
                float follows = travel * (MG520_SHRIMP_ANIM_UP - MG520_SHRIMP_ANIM_CENTER);
                s_Model.play(HeadShaken, m_fFrameAnim = MG520_SHRIMP_ANIM_CENTER + follows);
                if (MathF.Abs(travel) > HEAD_SHAKE_JUDGE && MathF.Sign(travel) != lastWay)
                {
                    lastWay = MathF.Sign(travel);
                    shakes++;
                    Tug(s_Model.HeadLocator);
                }

                return shakes == HEAD_SHAKE_NUM;
            });
            m_LineMOVE.Change(INST_OUT);
            yield return Wait.For(StartRoutine(SettleHead()));
        }

        Advice = Tip.Tear;
        m_FaseKira.EntryPTLightEx(IngredObj);
        yield return Wait.Seconds(Pause);
    }

    IEnumerator<Wait> SettleHead()
    {
        float side = MathF.Sign(m_fFrameAnim - MG520_SHRIMP_ANIM_CENTER);
        while (side * (m_fFrameAnim - MG520_SHRIMP_ANIM_CENTER) > 0)
        {
            m_fFrameAnim -= Time.Delta * (side > 0 ? SinkSpeed : -RiseSpeed);
            s_Model.play(HeadShaken, m_fFrameAnim);
            yield return Wait.Frame;
        }

        s_Model.play(HeadShaken, MG520_SHRIMP_ANIM_CENTER);
    }

    IEnumerator<Wait> TearHead()
    {
        var head = s_Model.HeadLocator;
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, head, ToTheLeft, false);
        m_LinePULL.Line360_MdlPos_3D(head, MG_LINE_PAT_YAJI_S, new(0, 270 - ToTheLeft, 0));
        swipe.qzPassLineCommandYaji(m_LinePULL);
        yield return Command(Tip.Tear, () => swipe.qzCheckLineCommand() == LINE_MOVE_FLAG_COMMAND);
        swipe.qzReleaseLineCommandTask();
        Advice = Tip.Back;
        Splash(head);
        var neck = Object.PointToWorld(Object.PointFromWorld(head.Position).WithX(0.5f * Object.PointFromWorld(head.Position).X));
        eff_EF_Shock_00.SetInit(RES_SHOCK, OnPlane(neck), EFF_EF_SHOCH_00_TYPE.SHOCK_STAR, ToTheLeft, 0.2f, 5);
        SoundManager.playSE(SE.SE_CHIGIRU_CHIGIRERU);
        yield return Wind(HeadOff, 0, HEAD_OFF_FRAME, 1);
        m_FaseKira.EntryPTLightEx(IngredObj);
        yield return Wait.Seconds(Pause);
    }

    IEnumerator<Wait> PeelBack()
    {
        yield return Wait.For(StartRoutine(Pull(Tip.Back, s_Model.BackLocator, BackOff, BackLength, BACK_PULL_MOD)));
        Advice = Tip.Legs;
        SoundManager.playSE(SE.SE_KARAMUKI_EBI_TORERU);
        yield return Wind(BackOff, PULL_OFF_FRAME, 1, 2);
        m_FaseKira.EntryPTLightEx(IngredObj);
        yield return Wait.Seconds(Pause);
    }

    IEnumerator<Wait> PeelLegs()
    {
        yield return Wait.For(StartRoutine(Pull(Tip.Legs, s_Model.LegsLocator, LegsOff, LegLength, LEG_PULL_MOD)));
        MG_Count.plusMgCnt();
        Advice = null;
        SoundManager.playSE(SE.SE_KARAMUKI_EBI_TORERU);
        eff_PT_ox.EntryEff_Heart(p_Part_Maru, HeartPlace);
        yield return Wind(LegsOff, PULL_OFF_FRAME, 1, 2);
        yield return Wait.Seconds(LongPause);
    }

    IEnumerator<Wait> Pull(Tip tip, SceneObject place, int animation, float length, float mod)
    {
        var peel = place.Add(new PeelPull
        {
            Arrow = m_LinePULL, Length = length, Travel = BackLength * mod, OffAt = PULL_OFF_FRAME,
            TugEvery = EffectFrame,
            Show = pulled => s_Model.play(animation, pulled),
            Tug = () => Tug(place),

            // From below it would hide the back.
            HandPlace = tip == Tip.Legs ? new(-1, -0.6f, 3.2f) : null,
        });
        yield return Command(tip, () => peel.IsOff);
    }

    /// <summary>Plays the rest of an animation, so many times as fast as it is long. What has come off is gone then.</summary>
    Wait Wind(int animation, float from, float to, float speed)
    {
        float seconds = (to - from) / speed;
        Tween.Value(Object, from, to, seconds, Ease.Linear, share => s_Model.play(animation, share))
            .Then(() => s_Model.Waste[animation - HeadOff].Active = false);
        return Wait.Seconds(seconds);
    }

    void Tug(SceneObject place)
    {
        SoundManager.playSE(SE.SE_KARAMUKI_EBI_UGOKASU);
        Splash(place);
    }

    static Vector2 OnScreen(SceneObject place) => SceneCameras.Main!.WorldToScreen(place.Position).XY;

    static Vector3 OnPlane(Vector3 place) =>
        qzModel_Matrix.Get_ScreenTranse(SceneCameras.Main, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM), place);
}
