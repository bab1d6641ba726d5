/*
 * Scales a copied effect through timed steps and then destroys it. SetInit makes the copy, adds
 * this component if needed and stores the size and both durations. OnUpdate turns the counter into
 * a share of the current step, from 0 to 1, sizes the object by it and calls NextStep when the
 * share is full.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>A springy pop: it swells, wobbles once, and fades while it grows. It removes itself.</summary>
public sealed class eff_EF_Shock_02 : Component
{
    public const float SIZE_MOVE_CNT_DEF = 20;
    public const float OUT_CNT_DEF = 20;

    const float SIN_MAX_SIZE = 1.5f;
    const float OUT_SIZE = 1.5f;

    float s_Cnt;
    Step s_MoveFlag;
    float s_SizeMoveCntMax = SIZE_MOVE_CNT_DEF;
    float s_OutCntMax = OUT_CNT_DEF;
    Vector3 s_EffectSize = Vector3.One;

    enum Step { Swell, Settle, Fade, Gone = 99 }

    [return: NotNullIfNotNull(nameof(in_EffectData))]
    public static eff_EF_Shock_02? SetInit(
        SceneObject? in_EffectData, SceneObject? in_ParentObj, Vector3 in_EffectPos, Vector3 in_EffectSize,
        float in_SizeMoveCntMax = SIZE_MOVE_CNT_DEF, float in_OutCntMax = OUT_CNT_DEF)
    {
        if (!Given.Template(in_EffectData)) return null;
        var pop = EffectSpawn.CopyUnder(in_EffectData, in_ParentObj, in_EffectPos).GetOrAdd<eff_EF_Shock_02>();
        // Hides the copy until the first update gives it a size.
        pop.Object.LocalScale = Vector3.Zero;
        (pop.s_EffectSize, pop.s_SizeMoveCntMax, pop.s_OutCntMax) = (in_EffectSize, in_SizeMoveCntMax, in_OutCntMax);
        return pop;
    }

    protected override void OnUpdate()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        // Swell and Settle split the size time: with the defaults they take 10 frames each and
        // Fade 20, so the pop lasts 40.
        float length = s_MoveFlag == Step.Fade ? s_OutCntMax : s_SizeMoveCntMax / 2;
        // A length of 0 gives a share of 1 without dividing, so such a step ends in the update it
        // begins.
        float share = s_Cnt < length ? s_Cnt / length : 1;
        // Settle ends at factor 1, where Fade begins, so the size runs on smoothly between them.
        Object.LocalScale = s_EffectSize * s_MoveFlag switch
        {
            Step.Swell => SIN_MAX_SIZE * Maths.Sin(90 * share),
            Step.Settle => float.Lerp(1, SIN_MAX_SIZE, Maths.Sin(180 * share)),
            _ => float.Lerp(1, OUT_SIZE, share),
        };
        if (share >= 1) NextStep();
    }

    void NextStep()
    {
        s_Cnt = 0;
        s_MoveFlag = s_MoveFlag < Step.Fade ? s_MoveFlag + 1 : Step.Gone;
        // The alpha fade lasts as long as the Fade step, so it runs alongside the last growth.
        if (s_MoveFlag == Step.Gone) Object.Destroy();
        else if (s_MoveFlag == Step.Fade)
            task_CellFade.EntryTask_Kill(Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, s_OutCntMax);
    }
}
