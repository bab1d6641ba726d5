/*
 * Moves one dropped thing through its states in OnUpdate: IN falls, WAIT counts the time, and when
 * that is up it goes OUT by itself. The game reads the flags and calls the setters: SetOKAnim
 * after a cut, SetOutAnim to clear the rings away, SetNGAnim after a hit. Falling, waiting and
 * flying off share s_Cnt, so it is zeroed between them. The object destroys itself at the end of
 * OUT or NG_OUT.
 */
using static Kelu.MiniGames.MG310.MG310_INGRED_MOVE;

namespace Kelu.MiniGames.MG310;

/// <summary>What is to be sliced, and what isn't.</summary>
enum MG310_INGRED_KIND { OK, NG }

enum MG310_INGRED_MOVE { IN, WAIT, NG_OUT, CUT_ANIM, ANIM_END, OUT }

/// <summary>Something that drops into the slicer, waits there for a while, and leaves in one way or another.</summary>
sealed class MG310_Wagiri_Ingred : Component
{
    const float NG_OUT_CNT = 60, NG_FADE_START_CNT = 30, P_Y_FALL_START = 50;
    const int MeterSpeed = 2;

    /// <summary>From the place where it lies down to its top.</summary>
    const float Height = 7.5f, LidLength = 20;

    // Squashed, it hops off the table.
    const float Flatness = 0.4f, Gravity = 190;
    static readonly Vector3 Hop = new(-16, 46, 30), Tumbling = new(260, 90, 140);

    /// <summary>
    /// SetInit doesn't fill this in; the caller has to do so before the first update, since Fall
    /// asks the lid at once.
    /// </summary>
    public tool_wagiri_Base Lid = null!;

    float s_EndY, s_InCntMax, s_WaitCntMax, s_Cnt;
    SceneObject s_MeterData = null!, s_MeterIconData = null!;
    MG310_INGRED_MOVE s_MoveFlag;
    bool s_NotOutFlag, s_TimeEndFlag;
    MG_IngredMove? s_MoveTask;
    MG_Meter? s_MeterTask;
    Vector3 _velocity;

    public MG310_INGRED_KIND s_KindNo { get; private set; }

    /// <summary>The lid has touched it while it fell, or a duck at any time.</summary>
    public bool s_HitFlag { get; private set; }

    /// <summary>A pineapple that nobody cut in time.</summary>
    public bool IsMissed { get; private set; }

    public bool IsWaiting => s_MoveFlag == WAIT;

    public bool IsInPlay => s_MoveFlag is IN or WAIT;

    public bool IsLeaving => s_MoveFlag == OUT;

    public static MG310_Wagiri_Ingred SetInit(SceneObject template, SceneObject parent, MG310_INGRED_KIND kind, float bed,
        float fall, float wait, SceneObject gauge, SceneObject clock)
    {
        var model = template.Copy(parent, copy => copy.LocalPosition = new(0, P_Y_FALL_START, 0));
        // Speed 0 holds the cut still until SetOKAnim lets it run. A model without an Animator is
        // left as it is.
        if (model.GetInTree<Animator>() is { } cut) cut.Speed = 0;
        return model.Add(new MG310_Wagiri_Ingred
        {
            s_KindNo = kind, s_EndY = bed, s_InCntMax = fall, s_WaitCntMax = wait, s_MeterData = gauge, s_MeterIconData = clock,
        });
    }

    public void SetNotOut() => s_NotOutFlag = true;

    public void SetOKAnim()
    {
        CloseGauge();
        Object.GetInTree<Animator>()!.Speed = 1;
        s_MoveFlag = CUT_ANIM;
    }

    public void SetOutAnim()
    {
        s_MoveTask = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT);
        s_MoveFlag = OUT;
    }

    public void SetNGAnim()
    {
        CloseGauge();
        Object.LocalScale = new(1.2f, Flatness, 1.2f);
        (_velocity, s_Cnt, s_MoveFlag) = (Hop, 0, NG_OUT);
    }

    public void SetTimeEndFunc()
    {
        CloseGauge();
        s_TimeEndFlag = true;
    }

    protected override void OnUpdate()
    {
        switch (s_MoveFlag)
        {
            case IN: Fall(); break;
            case WAIT: Wait(); break;
            case NG_OUT: FlyOff(); break;
            case CUT_ANIM when qzModelAnim_Mecanim.IsEnd(Object.GetInTree<Animator>()!, 0): s_MoveFlag = ANIM_END; break;
            case OUT when s_MoveTask!.Get_End():
                s_MoveTask.Release();
                Object.Destroy();
                break;
        }
    }

    void Fall()
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), s_InCntMax);
        Object.LocalPosition = Object.LocalPosition.WithY(float.Lerp(P_Y_FALL_START, s_EndY, s_Cnt / s_InCntMax));
        s_HitFlag |= IsUnderLid();
        // After a hit it doesn't land: the state stays IN until the game sees s_HitFlag and calls
        // SetNGAnim.
        if (s_HitFlag || s_Cnt < s_InCntMax) return;

        (s_Cnt, s_MoveFlag) = (0, WAIT);
        Object.GetInTree<Jelly>()?.Slap(0.25f);
        SoundManager.playSE(s_KindNo == MG310_INGRED_KIND.OK ? SE.SE_WD1_KYOTSU_HALF_CUT : SE.SE_KYOTSU_KOROGASU);
        if (s_KindNo == MG310_INGRED_KIND.OK && !s_TimeEndFlag) ShowGauge();
    }

    /// <summary>The closing lid is level with it.</summary>
    bool IsUnderLid()
    {
        if (Lid.CheckStop()) return false;
        var blades = Lid.GetCutObj();
        var (hinge, way) = (blades.Position, blades.Forward);
        // Follows the line of the blades from the hinge to the depth of this object. With the
        // hinge at Y 5, Z -10, a way of (0, 0.6, 0.8) and the object at Y 8, Z -2, reach is 8 /
        // 0.8 = 10 and height is 5 + 6 - 8 = 3, which is a touch. A way.Z of 0 doesn't throw in
        // float division, and the return rejects it.
        float reach = (Object.Position.Z - hinge.Z) / way.Z;
        float height = hinge.Y + reach * way.Y - Object.Position.Y;
        return way.Z > 0.05f && reach < LidLength && height is > 0 and < Height;
    }

    void ShowGauge()
    {
        s_MeterTask = MG_Meter.Entry(eSYS_LAYER_DEF.eL_2D_COM, s_MeterData, MG_METER_PAT_NO.MG_METER_PAT_10, (int)s_WaitCntMax,
            MeterSpeed, 0, 0, 0, 0, 1, true);
        s_MeterTask.setMeterIcon(s_MeterIconData);
    }

    void CloseGauge()
    {
        if (s_MeterTask != null) s_MeterTask.Close();
        s_MeterTask = null;
    }

    void Wait()
    {
        // A duck can be hit while it waits, too. A pressed pineapple turns into rings as the lid
        // reaches it: a quarter of the 0.4 s cut is 0.1 s, when the rings have replaced the whole
        // one at 0.02 s and don't part before 0.12 s. Speed 0 holds them there until SetOKAnim.
        if (s_KindNo == MG310_INGRED_KIND.NG) s_HitFlag |= IsUnderLid();
        else if (s_NotOutFlag && IsUnderLid()) Object.GetInTree<Animator>()!.Play(Pineapple.Cut, start: Pineapple.StillTogether);
        if (s_NotOutFlag || s_TimeEndFlag || s_HitFlag) return;

        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), s_WaitCntMax);
        if (s_MeterTask != null) s_MeterTask.Set((int)s_Cnt, MeterSpeed);
        // Where there is a gauge, it says when the time is up; without one, as for a duck, the
        // count does.
        if (s_MeterTask != null ? !s_MeterTask.IsMax() : s_Cnt < s_WaitCntMax) return;
        CloseGauge();
        IsMissed = s_KindNo == MG310_INGRED_KIND.OK;
        SetOutAnim();
    }

    void FlyOff()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        _velocity.Y -= Gravity * Time.Delta;
        Object.LocalPosition += _velocity * Time.Delta;
        Object.LocalAngles += Tumbling * Time.Delta;
        // Fades from frame 30 on: 0.5 at 45, and 0 at 60, when the object goes.
        float left = 1 - Maths.InverseLerp(NG_FADE_START_CNT, NG_OUT_CNT, s_Cnt);
        qzModel_Material.SetAlpha_AllRendersEx(Object, left);
        if (s_Cnt >= NG_OUT_CNT) Object.Destroy();
    }
}
