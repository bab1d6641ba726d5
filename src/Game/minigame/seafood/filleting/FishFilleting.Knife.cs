using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.Game.SIDE_LINE_MOVE_FLAG_;

namespace Kelu.Game;

/// <summary>A cut across the fish.</summary>
/// <param name="Height">Of the knife at first.</param>
/// <param name="Turn">Of the knife, in degrees.</param>
/// <param name="Direction">Of the strokes on the screen.</param>
/// <param name="ArrowTurn">In degrees about y.</param>
public sealed record Sawing(float Height, float Turn = 0, float Direction = 90, float ArrowTurn = 0) : IShared;

/// <summary>A cut along the fish.</summary>
/// <param name="Entry">Where the knife enters, along x from the place that is worked.</param>
/// <param name="Camera">Where the camera begins, along x from the neck.</param>
public sealed record Tracing(float Entry, float Camera) : IShared;

// The knife, and the gestures that lead it.
public abstract partial class FishFilleting
{
    /// <summary>How far the knife goes with the finger, to either side, in design units.</summary>
    const float SawReach = 45;

    const int SLIDE_COMMAND_LEN = 20, SawBand = qzTouchCheck.KELU_TOUCH_R + 8;

    /// <summary>How far around its start a swipe may begin, in design units: anywhere on the fish.</summary>
    const int SwipeStart = 400;

    /// <summary>A circle may go around the whole fish.</summary>
    const int TurnRadius = 250;

    const float KnifeTime = 0.5f, HalfStroke = 3, TraceDepth = 5, Leftwards = 180, BumpTime = 0.05f;

    /// <summary>Well inside the radius, so that whoever draws along the arrow need not be exact.</summary>
    const float TurnArrowSize = 0.6f;

    /// <summary>How far it is drawn back, so that the hand stays off the fish.</summary>
    const float KnifeBack = 3;

    /// <summary>How deep in the lower half the knife goes, so that its blade doesn't break through the meat between the bones.</summary>
    const float UnderBones = 1;

    static readonly Vector3 UprightStart = new(0, 50, 100), Sideways = new(0, -30, 90);

    /// <summary>Carries the knife.</summary>
    protected SceneObject p_Tool { get; private set; } = null!;

    SceneObject _slide = null!, _blade = null!;
    int _stage;

    /// <summary>How high the knife is held when it saws.</summary>
    protected virtual float KnifeLift => 0;

    /// <summary>Its edge is 3 below the origin and its handle points at the player.</summary>
    protected abstract SceneObject BuildKnife(SceneObject parent);

    /// <summary>Lets the knife sink while it saws.</summary>
    /// <param name="travel">How far it has moved to or fro since the last frame.</param>
    /// <param name="strokes">How many have been completed in this frame, as a share of all.</param>
    protected abstract void Sink(Sawing saw, float travel, float strokes);

    Wait entryHoutyouTate(SceneObject place, Sawing saw)
    {
        SoundManager.playSE(SE.SE_SASAGAKI, delay: KnifeTime);
        _blade.At(0, KnifeLift, KnifeBack);
        _slide.At(0, 0, 0);
        p_Tool.At(UprightStart.WithX(PlaceOf(place).X)).Turned(0, saw.Turn, 0).Active = true;
        Tween.MoveToLocal(p_Tool, new(Y: saw.Height, Z: 0), KnifeTime, Ease.InSine);
        return Wait.Seconds(KnifeTime);
    }

    Wait exitHoutyouTate()
    {
        Tween.MoveToLocal(p_Tool, new(Y: 10, Z: 50), KnifeTime, Ease.InSine);
        return Wait.Seconds(KnifeTime);
    }

    Wait entryHoutyouYoko(Vector3 place)
    {
        const float Outside = 50;
        SoundManager.playSE(SE.SE_KYOTSU_KUSHI_SASU, delay: 0.4f);
        _blade.At(0, 0, KnifeBack);
        _slide.At(0, 0, 0);
        Tween.Stop(p_Tool);
        p_Tool.At(place - new Vector3(Outside, 0, 0)).Turned(Sideways.X, Sideways.Y, Sideways.Z).Active = true;
        Tween.MoveToLocal(p_Tool, new(X: place.X), KnifeTime, Ease.InSine).Then(Bump);
        return Wait.Seconds(KnifeTime + 2 * BumpTime);
    }

    void exitHoutyouYoko() => Tween.MoveToLocal(p_Tool, new(X: 50), KnifeTime, Ease.InSine);

    /// <summary>The fish gives way to the knife, and comes back.</summary>
    void Bump()
    {
        float x = s_Model.obj.LocalPosition.X;
        Tween.MoveToLocal(s_Model.obj, new(X: x + 1), BumpTime, Ease.InSine)
            .Then(() => Tween.MoveToLocal(s_Model.obj, new(X: x), BumpTime, Ease.InSine));
    }

    IEnumerator<Wait> Saw(FilletTip tip, SceneObject place, Sawing way, int cutNum, FishMotion motion)
    {
        var middle = OnScreen(place.Position);
        var saw = qzTouchCheck_SideLine.qzSetCheckSideLineCommandTask(
            Object, middle.X, middle.Y, way.Direction, SLIDE_COMMAND_LEN, SawBand, false);
        m_LineSLIDE.Line360_3D(place.Position, MG_LINE_PAT_SLIDE, new(0, way.ArrowTurn, 0));
        saw.qzPassSideLineCommandYaji(m_LineSLIDE);
        float offset = 0;
        int strokes = 0;
        var grip = new SlippingGrip(SawReach);
        yield return Command(tip, () =>
        {
            var state = saw.qzCheckSideLineCommand();
            if (state is LINE_MOVE_FLAG_JUST_RELEASE) saw.qzCheckSideLineRestart();
            if (state is LINE_MOVE_FLAG_NO_TOUCH or LINE_MOVE_FLAG_JUST_RELEASE)
            {
                grip = new(SawReach);
                SetMiddle(OnScreen(place.Position));
                return false;
            }

            float last = offset;
            offset = -SLIDE_MOD * FollowFinger();
            _slide.At(0, 0, Math.Clamp(offset, -HalfStroke, HalfStroke));
            bool isStroke = state == LINE_MOVE_FLAG_COMMAND;
            Sink(way, MathF.Abs(offset - last), isStroke ? 1f / cutNum : 0);
            if (!isStroke) return false;

            s_Model.play(motion, ++strokes / (float)cutNum);
            SoundManager.playSE(strokes < cutNum ? SE.SE_SLIDE_GIRI_SLIDE : SE.SE_SLIDE_GIRI_END);
            saw.qzCheckSideLineRestart();
            return strokes == cutNum;
        });
        saw.qzReleaseSideLineCommandTask();

        // The long knife may be held anywhere, by its handle too.
        float FollowFinger()
        {
            var (start, along) = (OnScreen(place.Position), TouchGeometry.Direction(way.Direction));
            float travel = grip.Follow(Vector2.Dot(qzInput.GetTpDat().Point - start, along));
            SetMiddle(start + grip.Middle * along);
            return travel;
        }

        void SetMiddle(Vector2 point) => (saw.s_x, saw.s_y) = ((int)point.X, (int)point.Y);
    }

    /// <summary>A swipe to the player's left.</summary>
    IEnumerator<Wait> Swipe(Vector3 place, FilletTip tip)
    {
        var world = Object.PointToWorld(place);
        var start = OnScreen(world);
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask(Object, start.X, start.Y, Leftwards, StartJustTouchFlag: false);
        swipe.qzSetCheckLineCommandStartTouchWid(SwipeStart);
        m_LinePULL.Line360_3D(world, MG_LINE_PAT_YAJI_S, new(0, 270 - Leftwards, 0));
        swipe.qzPassLineCommandYaji(m_LinePULL);
        // Whose finger still rests there from the cut before has not tried it yet.
        bool hasTried = false;
        yield return Command(tip, () =>
        {
            hasTried |= qzInput.IsTpDatJust();
            if (hasTried && swipe.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_JUST_RELEASE)
                Caption.Say(FilletTip.Short);
            return swipe.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND;
        });
        Caption.ReportSuccess();
        swipe.qzReleaseLineCommandTask();
    }

    /// <summary>A circle on the fish, either way.</summary>
    IEnumerator<Wait> Circle()
    {
        var circle = qzTouchCheck_Roll.SetTask(Object, Screen.Middle.X, Screen.Middle.Y, TurnRadius, false);
        circle.CountsBesideCentre = true;
        circle.qzSetRollCommandYaji(m_LineTURN);
        m_LineTURN.CellLineScale_Per(TurnArrowSize, 1, TurnArrowSize);
        yield return Command(FilletTip.Turn, () =>
        {
            if (circle.IsBrokenOff) Caption.Say(FilletTip.Further);
            return circle.qz_CheckRollCommand();
        });
        Caption.ReportSuccess();
        circle.qzReleaseRollCommandTask();
    }

    static Vector2 OnScreen(Vector3 place) => SceneCameras.Main!.WorldToScreen(place).XY;
}
