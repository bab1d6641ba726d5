/*
 * Runs a sign made of a back and a mark on one frame counter, s_Cnt. OnStarted copies the sign,
 * finds its two parts by name and sets their first size; OnUpdate advances the counter, sizes the
 * parts through PopIn, then fades and destroys the object. The pop takes 10 frames, the hold 30
 * and the fade 10, so it is gone at 50.
 */
namespace Kelu.Game;

/// <summary>The exclamation mark that calls the player to a rescue: it pops in, holds and fades.</summary>
public sealed class eff_EF_Recovery : Component
{
    public const string BackName = "recovery_01", MarkName = "recovery_00";

    const float IN_ANIM_CNT = 10, IN_BACK_ANIM_CNT = 5, WAIT_CNT = 30, OUT_ANIM_CNT = 10;
    const float EFFECT_SIZE_BASE = 2.5f, EFFECT_SIZE_MAX = 3.5f, EFFECT_SIZE_Y_MAX = 5;

    public SceneObject p_EffData = null!;

    SceneObject _back = null!;
    SceneObject _mark = null!;
    float s_Cnt;

    public static void SetInit(SceneObject? in_ObjData, SceneObject? in_OyaObj)
    {
        if (Given.Template(in_ObjData)) EffectSpawn.CopyUnder(in_ObjData, in_OyaObj, new(0, 0, defineApl.Z_EFF));
    }

    protected override void OnStarted()
    {
        var sign = EffectSpawn.CopyUnder(p_EffData, Object, Vector3.Zero);
        (_back, _mark) = (sign.Descendant(BackName)!, sign.Descendant(MarkName)!);
        PopIn(0);
        SoundManager.playSEone(SE.SE_KYOTSU_EXCLAMATION);
    }

    protected override void OnUpdate()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        // The cap keeps the parts at their final size of 2.5 during the hold and the fade.
        PopIn(Math.Min(s_Cnt, IN_ANIM_CNT));
        // Negative until the hold is over; at frame 45 it is 0.5, which gives half alpha.
        float faded = (s_Cnt - IN_ANIM_CNT - WAIT_CNT) / OUT_ANIM_CNT;
        if (faded > 0) qzModel_Material.SetAlpha_AllRendersEx(Object, Math.Max(1 - faded, 0));
        if (faded >= 1) Object.Destroy();
    }

    void PopIn(float frame)
    {
        // The sine reaches 1 at frame 5, where the scale is the peak whatever the start, so
        // switching from zero to the base size there causes no jump. At frame 10 the sine is 0 and
        // the mark rests at 2.5.
        var from = frame < IN_ANIM_CNT / 2 ? Vector3.Zero : new Vector3(EFFECT_SIZE_BASE);
        var peak = new Vector3(EFFECT_SIZE_MAX, EFFECT_SIZE_Y_MAX, EFFECT_SIZE_MAX);
        _mark.LocalScale = Vector3.Lerp(from, peak, Maths.Sin(180 * frame / IN_ANIM_CNT));
        _back.LocalScale = new(EFFECT_SIZE_BASE * Math.Min(frame / IN_BACK_ANIM_CNT, 1));
    }
}
