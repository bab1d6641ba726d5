using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG510;

enum KnifeTip { Hold, TooShort, LetGo }

// The first half: holding the knife on the joint of each leg.
sealed partial class MG510_Crab
{
    const float CUT_TIME = 0.2f, TOOL_TIME = 6, KnifeY = 10, SinkSpeed = 5, TouchRadius = 3 * qzTouchCheck.KELU_TOUCH_R;
    const float FirstCameraFrames = 10, SideCameraFrames = 30, LastCameraFrames = 30, ClosingTime = 2, Patience = 0.4f;
    const float Rise = 10, SidewaysFirst = 3, Sideways = 6, BoardDepth = 2;

    static readonly float[] moveZ = [-4, -2, 0, 2, 4];

    /// <summary>The camera while the legs are cut. Its x follows the leg.</summary>
    public MOVE_CAMERA_PARA FirstCamera = new();

    /// <summary>How far away the camera goes when all legs are off.</summary>
    public float LastCameraLen;

    SceneObject p_Tool = null!;
    MG_Line m_LinePUSH = null!;

    /// <summary>The seconds for which a finger has been down without a new press.</summary>
    float _heldOn;

    /// <summary>The leg that is cut.</summary>
    public int LegNo { get; private set; }

    /// <summary>Where the player has to press; null while there is nothing to cut.</summary>
    public SceneObject? m_Pos { get; private set; }

    /// <summary>Who still holds on after the last leg is told so.</summary>
    public KnifeTip? KnifeAdvice => Step is null ? null : _heldOn > Patience ? KnifeTip.LetGo : KnifeTip.Hold;

    void LoadKnife()
    {
        m_LinePUSH = MG_Line.EntryWithObject(Object, MG_LINE_PAT_PRESS);
        p_Tool = CrabKnife.Build(Object).Hidden();
    }

    IEnumerator<Wait> CutLegs()
    {
        int legs = s_Model.pos.Length;
        yield return LookAtSide(FirstCameraFrames);
        for (; LegNo < legs; LegNo++)
        {
            if (LegNo == legs / 2) yield return LookAtSide(SideCameraFrames);
            yield return Wait.For(StartRoutine(CutOff()));
        }

        eff_PT_ox.EntryEff_Heart(p_Part_Maru, HeartPlace);
        MoveCamera(LastCameraLen, 0, LastCameraFrames);
        yield return Wait.Seconds(ClosingTime);
    }

    /// <summary>Looks at the side of the leg that is next.</summary>
    Wait LookAtSide(float frames)
    {
        MoveCamera(FirstCamera.m_fDistance, s_Model.Locators[LegNo].Position.X, frames);
        return FrameCounter.MoreThan(frames);
    }

    void MoveCamera(float distance, float x, float frames) =>
        qzMoveCamera.Entry_Kill(MAIN_CAMERA, distance, FirstCamera.m_Vec3Pos.WithX(x), FirstCamera.m_Vec3Rot, frames);

    IEnumerator<Wait> CutOff()
    {
        m_Pos = s_Model.Locators[LegNo];
        if (LegNo > 0) toolIn(m_Pos);
        m_LinePUSH.LineZWait_MdlFollow(m_Pos, defineApl.Z_INST_LINE, MG_LINE_PAT_PRESS, Wflg: LegNo > 0);
        yield return HoldDown();

        var place = m_Pos;
        m_Pos = null;
        MG_Count.plusMgCnt();
        toolOut();
        SoundManager.playSE(SE.SE_BUNNKATSU_GIRI_KANI);
        var shake = qzMoveCamera.Entry_Shake(MAIN_CAMERA, new(0, 3, 1), 3, 3);
        var flight = StartRoutine(cutLeg(place));
        yield return Wait.Frame;
        s_Model.Rest();
        yield return Wait.For(flight);
        shake?.Release();
    }

    /// <summary>Until the knife is through. Who lets go too soon must begin again.</summary>
    Wait HoldDown()
    {
        bool isCutting = false;
        return Command(CrabStep.Cut, () =>
        {
            if (!isCutting)
            {
                isCutting = IsPressed();
                if (isCutting) BeginCut();
                return false;
            }

            if (s_Model.IsHalfWay) return true;
            if (qzInput.IsTpDat())
            {
                p_Tool.Position -= new Vector3(0, SinkSpeed * Time.Delta, 0);
                return false;
            }

            isCutting = false;
            p_Tool.Position = p_Tool.Position.WithY(KnifeY);
            m_LinePUSH.Change(INST_IN_WAIT);
            s_Model.Rest();
            Caption.Say(KnifeTip.TooShort);
            return false;
        });
    }

    /// <summary>Each leg takes a press of its own.</summary>
    bool IsPressed()
    {
        var place = OnScreen(m_Pos!);
        bool isPressed = !qzInput.IsTouchSelect() && qzTouchCheck.qzCheckTpPoint(place.X, place.Y, TouchRadius);
        _heldOn = qzInput.IsTpDat() && !isPressed ? _heldOn + Time.Delta : 0;
        return isPressed;
    }

    void BeginCut()
    {
        SoundManager.playSE(SE.SE_1ST_FINGER_TEST);
        m_LinePUSH.Change(INST_OUT);
        s_Model.playHead();
        s_Model.playLegs(LegNo);
    }

    void toolIn(SceneObject place)
    {
        p_Tool.At(place.Position.WithY(KnifeY)).Turned(0, place.Angles.Y, 0).Scaled(1).Active = true;
        CrabKnife.LeanAway(p_Tool);
        p_Tool.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, TOOL_TIME);
    }

    void toolOut() => p_Tool.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, TOOL_TIME);

    /// <summary>The leg flies up over the crab, and down beside it.</summary>
    IEnumerator<Wait> cutLeg(SceneObject place)
    {
        var leg = s_Model.pos[LegNo];
        int side = LegNo < s_Model.pos.Length / 2 ? 1 : -1, row = LegNo % moveZ.Length;
        float away = (side > 0 ? 180 : 360) - p_Tool.Angles.Y;
        eff_EF_Shock_00.SetInit(PART_SHOCK00, OnPlane(place.Position), EFF_EF_SHOCH_00_TYPE.SHOCK_STAR, away, 0.2f, 5);
        Tween.MoveToLocal(leg, new(side * SidewaysFirst, Rise, moveZ[row]), CUT_TIME, Ease.OutSine);
        yield return Wait.Seconds(CUT_TIME);

        CrabModel.LayDown(leg, LegNo, RestY + row - SeafoodBoard.Top, CUT_TIME);
        Tween.MoveToLocal(leg, new(side * Sideways, row, BoardDepth * moveZ[row]), CUT_TIME, Ease.InSine);
        yield return Wait.Seconds(CUT_TIME);

        task_Bofun.Entry_Relative(
            Object, leg, new(1.2f, 0.8f, 1.2f), new(0.8f, 1.2f, 0.8f), 0.1f, SE.KELU4_MGCOM_BOYON, 1, true);
        SoundManager.playSE(SE.KELU4_MGCOM_BOYON);
    }
}
