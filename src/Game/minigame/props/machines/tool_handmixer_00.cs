/*
 * Runs a hand mixer from its switch state and shakes it along X while it is on. The switch methods
 * set the speed, the button poses and s_SwitchFlag; OnUpdate reads that flag through Trembles and
 * swings the object about s_WaveCenterPos. The place setters, SetWaveFlag and SwitchOn all write
 * this centre, and stopping puts the object back on it. Once a setter has given a centre, the
 * object is also held there while it is still.
 */
using static Kelu.Game.TOOL_HANDMIXER_SWITCH_;

namespace Kelu.Game;

/// <summary>Off, or on by the blue or the red button.</summary>
public enum TOOL_HANDMIXER_SWITCH_ { OFF, ON_B, ON_R }

/// <summary>A hand mixer with two speeds. While it runs it trembles about its place.</summary>
public sealed class tool_handmixer_00 : Component
{
    public const string SlowState = "LO_tool_handmixer_00_00__a00", FastState = "LO_tool_handmixer_00_00__a01";
    public const string ButtonBState = "tool_handmixer_00_03__a00", ButtonRState = "tool_handmixer_00_02__a00";

    /// <summary>The frames of a tremble.</summary>
    const float WAVE_CNT_MAX = 10;

    /// <summary>Where a button's state shows it pressed.</summary>
    const float SWITCH_ON_FRAME = 0.9f;

    public Animator p_AnimData_Locator = null!, p_AnimData_SwitchB = null!, p_AnimData_SwitchR = null!;
    public SceneObject p_Obj_SwitchB = null!, p_Obj_SwitchR = null!, p_Obj_RollLocator = null!;

    TOOL_HANDMIXER_SWITCH_ s_SwitchFlag;
    bool s_WaveFlag = true;
    Vector3 s_WaveCenterPos;
    float s_WaveCnt;
    bool s_PosInitFlag;

    bool Trembles => s_SwitchFlag != OFF && s_WaveFlag;

    public static tool_handmixer_00? GetComp(SceneObject obj) => obj.Get<tool_handmixer_00>();

    public SceneObject GetObj_SwitchB() => p_Obj_SwitchB;

    public SceneObject GetObj_SwitchR() => p_Obj_SwitchR;

    public SceneObject GetObj_RollLocator() => p_Obj_RollLocator;

    /// <summary>Takes another place; while it trembles, only when it stops.</summary>
    public void SetCenterPos(Vector3 position)
    {
        (s_PosInitFlag, s_WaveCenterPos) = (true, position);
        // While it trembles, a new X still shows on the next frame, as OnUpdate works X out from
        // the centre. Y and Z wait for the stop.
        if (!Trembles) Object.LocalPosition = position;
    }

    public void SetCenterPosY(float y)
    {
        (s_PosInitFlag, s_WaveCenterPos.Y) = (true, y);
        if (!Trembles) Object.LocalPosition = Object.LocalPosition.WithY(y);
    }

    public void SetColliderActive(bool active) => qzModel_Colider.SetActive(Object, eCOLIDER_TYPE_DEF.eBOX, active);

    public void SetSwitchChange(TOOL_HANDMIXER_SWITCH_ n)
    {
        if (n is ON_B or ON_R) SwitchOn(n);
        else SetSwitchOFF();
    }

    public void SetSwitchOnB() => SwitchOn(ON_B);

    public void SetSwitchOnR() => SwitchOn(ON_R);

    public void SetSwitchOFF()
    {
        p_AnimData_Locator.Speed = 0;
        Press(OFF);
        // Tests the old state, so it must come before the flag is cleared. A mixer that is already
        // off is not moved.
        if (s_SwitchFlag != OFF) Object.LocalPosition = s_WaveCenterPos;
        (s_SwitchFlag, s_WaveCnt) = (OFF, 0);
    }

    public void SetWaveFlag(bool on)
    {
        // Without this, a repeated true would take a place in mid-tremble for the centre.
        if (on == s_WaveFlag) return;
        s_WaveFlag = on;
        if (on) s_WaveCenterPos = Object.LocalPosition;
        else Object.LocalPosition = s_WaveCenterPos;
    }

    public bool CheckTouchButtonB(Camera? camera) => qzCommon.chkTPcellJust_Camera(p_Obj_SwitchB, camera);

    public bool CheckTouchButtonR(Camera? camera) => qzCommon.chkTPcellJust_Camera(p_Obj_SwitchR, camera);

    protected override void OnCreated()
    {
        if (!s_PosInitFlag) s_WaveCenterPos = Object.LocalPosition;
        foreach (var animator in new[] { p_AnimData_Locator, p_AnimData_SwitchB, p_AnimData_SwitchR }) animator.Speed = 0;
    }

    protected override void OnUpdate()
    {
        if (!Trembles)
        {
            s_WaveCnt = 0;
            // Overrides other moves of the object on each still frame, but only after a setter has
            // given a centre.
            if (s_PosInitFlag) Object.LocalPosition = s_WaveCenterPos;
            return;
        }
        s_WaveCnt = (s_WaveCnt + qzSysDef.qzCOUNT_UP()) % WAVE_CNT_MAX;
        // One tremble is a full sine turn: at count 2.5 the angle is 90 and X lies 1 above the
        // centre, at 7.5 it lies 1 below.
        Object.LocalPosition = Object.LocalPosition.WithX(s_WaveCenterPos.X + Maths.Sin(360 * s_WaveCnt / WAVE_CNT_MAX));
    }

    void SwitchOn(TOOL_HANDMIXER_SWITCH_ button)
    {
        p_AnimData_Locator.Play(button == ON_B ? SlowState : FastState);
        p_AnimData_Locator.Speed = 1;
        Press(button);
        // Changing from one button to the other keeps the centre, because X may then be off it by
        // up to 1. The test needs the old flag, so the flag is set afterwards.
        if (s_SwitchFlag == OFF && s_WaveFlag) s_WaveCenterPos = Object.LocalPosition;
        s_SwitchFlag = button;
    }

    /// <summary>
    /// Poses both buttons each time, so pressing one releases the other and OFF releases both.
    /// Speed 0 then freezes the pose.
    /// </summary>
    void Press(TOOL_HANDMIXER_SWITCH_ button)
    {
        Show(p_AnimData_SwitchB, ButtonBState, button == ON_B);
        Show(p_AnimData_SwitchR, ButtonRState, button == ON_R);

        static void Show(Animator animator, string state, bool pressed)
        {
            animator.Play(state, start: pressed ? SWITCH_ON_FRAME : 0);
            animator.Speed = 0;
        }
    }
}
