/*
 * Carries the float through one cast, from the throw to the bite. Entry builds a root at the given
 * position with the picture as its child, and OnUpdate then acts on m_iProc: Fly ends in InWater,
 * StartAnim_Hit switches to Dipping, and Dip ends in Missed if no strike came. Bobbing is applied
 * to the root while flight and dips place the picture, so the two motions don't overwrite each
 * other.
 */
namespace Kelu.Game;

/// <summary>The float: it flies out, lands, bobs, and dips while a fish bites.</summary>
public sealed partial class Menu_FishingGame_Uki : Component
{
    enum Step { Flying = 1, InWater = 2, Dipping = 3, Missed = 4 }

    const float UKI_DIST_Y_TOP = 360, UKI_DIST_Y_NEAR = -150, UKI_DIST_Y_FAR = 45, UKI_YURE_Y = 5, UKI_SINK_H = 10;
    const float Wobble = 10, Wobbles = 5, MarkHeight = 60;

    static readonly float UKI_THROW_FRM_DEF = qzSysDef.qzCHG_FPS60(30), UKI_THROW_FRM_PLS = qzSysDef.qzCHG_FPS60(120);
    static readonly float UKI_SINK_FRM = qzSysDef.qzCHG_FPS60(20);

    SpriteRenderer m_objUki = null!;
    SceneObject m_effShibuki = null!;
    Step m_iProc = Step.Flying;
    bool m_Stop;
    float m_fFrame, m_Pow;
    int m_HitNum;
    task_ModelEffect_Yureru? tskYure;

    /// <summary>Where the line is tied.</summary>
    public SceneObject Eye => m_objUki.Object;

    /// <summary>
    /// From -150 at a power of 0 to 45 at a power of 1, so a stronger throw ends higher in the
    /// picture.
    /// </summary>
    float LandingHeight => float.Lerp(UKI_DIST_Y_NEAR, UKI_DIST_Y_FAR, m_Pow);

    public static Menu_FishingGame_Uki Entry(Sprite sprtObj, SceneObject Oya, Vector3 Pos, float pow, SceneObject effShibuki)
    {
        var root = Ui.Group(Oya, "Uki");
        root.Position = Pos;
        var picture = Ui.Image(root, sprtObj, y: UKI_DIST_Y_TOP);
        return root.Add(new Menu_FishingGame_Uki { m_objUki = picture, m_Pow = pow, m_effShibuki = effShibuki });
    }

    /// <summary>The fish bites so many times.</summary>
    public void StartAnim_Hit(int hitNum, Sprite sprt)
    {
        var mark = Ui.Image(Object, sprt, name: "Bite").Object.At(m_objUki.Object.LocalPosition + new Vector3(0, MarkHeight, -1));
        task_ModelEffect_In.EntrySingle(mark, eME_IN_MODE._003_001, Object).SetSpeedPer(0.7f);
        // The bobbing ends before the dips begin; Bob starts a new task after a miss.
        tskYure?.Releas_Yureru();
        tskYure = null;
        (m_HitNum, m_fFrame, m_iProc) = (hitNum, 0, Step.Dipping);
    }

    /// <summary>The player strikes: the float goes on dipping until it is released.</summary>
    public void SetStop() => m_Stop = true;

    public bool IsWaterIn() => m_iProc == Step.InWater;

    public bool IsHitNow() => m_iProc == Step.Dipping;

    /// <summary>Whether the bite is over without a strike.</summary>
    public bool IsHitFaild() => m_iProc == Step.Missed;

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        if (m_iProc == Step.Flying) Fly();
        else if (m_iProc == Step.Dipping) Dip();
    }

    void Fly()
    {
        m_fFrame += qzSysDef.qzCOUNT_UP();
        // A power of 1 takes five times as long as a power of 0. The cap keeps a late frame from
        // carrying the float past its landing height.
        float flown = MathF.Min(m_fFrame / (UKI_THROW_FRM_DEF + UKI_THROW_FRM_PLS * m_Pow), 1);
        var picture = m_objUki.Object;
        picture.LocalPosition = new(0, UKI_DIST_Y_TOP - (UKI_DIST_Y_TOP - LandingHeight) * (1 - Maths.Cos(90 * flown)), 0);
        // Shrinking is over after two thirds of the flight, at 0.4 of the size for a power of 0
        // and 0.2 for 1.
        picture.Scaled(1 - Maths.Sin(90 * MathF.Min(1.5f * flown, 1)) * (0.6f + 0.2f * m_Pow));
        picture.LocalAngles = new(0, 0, Wobble * Maths.Sin(360 * Wobbles * flown));
        if (flown < 1) return;

        var splash = qzParticle.Entry(m_effShibuki, Vector3.Zero, in_bAutoKill: true)!;
        splash.SetParent(Object, keepWorldPose: false);
        splash.LocalPosition = picture.LocalPosition + new Vector3(0, 0, -1);
        splash.LocalScale *= 1 - 0.4f * m_Pow;
        splash.SetLayerOfTree(Object.Layer);
        Bob();
        (m_fFrame, m_iProc) = (0, Step.InWater);
    }

    void Dip()
    {
        m_fFrame += qzSysDef.qzCOUNT_UP();
        // Half a sine wave: depth goes from 0 to 1 and back, so the float is lowest and fully
        // transparent halfway through each dip.
        float share = MathF.Min(m_fFrame / UKI_SINK_FRM, 1), depth = Maths.Sin(180 * share);
        m_objUki.Object.LocalPosition = new(0, LandingHeight - UKI_SINK_H * (1 - 0.5f * m_Pow) * depth, 0);
        m_objUki.Color = Color.White.WithAlpha(1 - depth);
        if (share < 1) return;

        if (!m_Stop) SoundManager.playSE(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        m_fFrame = 0;
        // The count drops first: a hitNum of 3 gives three dips, and 0 still gives one. After a
        // strike the step stays Dipping, so IsHitNow holds until Release.
        if (--m_HitNum > 0 || m_Stop) return;
        m_iProc = Step.Missed;
        Bob();
    }

    void Bob() => tskYure = task_ModelEffect_Yureru.Entry(
        Object, eMODELEFFECT_MODE_DEF.TRANS_Y, UKI_YURE_Y, 0, UKI_YURE_Y * (1 - 0.5f * m_Pow));
}
