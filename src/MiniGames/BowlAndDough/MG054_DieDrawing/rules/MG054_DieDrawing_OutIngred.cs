/*
 * Carries a cut shape through three steps, one after the other, driven by OnUpdate. It is lifted
 * out of the sheet, then hearts appear and the shape is counted, and after a wait an MG_IngredMove
 * takes it away. Rising and waiting share one counter, so it must be back at zero between them.
 */
using static Kelu.MiniGames.MG054.MG054_DieDrawing;

namespace Kelu.MiniGames.MG054;

/// <summary>A shape that has been cut out: it rises, is counted and admired, and hops away.</summary>
sealed class MG054_DieDrawing_OutIngred : Component
{
    const float P_Y_DIE_MAIN_UP = 5;

    /// <summary>At the shape's corner, where it hides little.</summary>
    static readonly Vector3 PraiseOffset = new(62, 62, 0);

    float s_Cnt;
    Step s_MoveFlag;
    SceneObject _praise = null!;
    MG_IngredMove? s_IngredMove;

    enum Step { Rising, Shown, Leaving }

    public static void SetInit(SceneObject template, SceneObject parent, Vector3 place, SceneObject praise) =>
        template.Copy(parent).At(place.WithY(P_Y_DIE_DRAWING_NUKI)).AsMover()
            .Add(new MG054_DieDrawing_OutIngred { _praise = praise });

    protected override void OnUpdate()
    {
        switch (s_MoveFlag)
        {
            case Step.Rising: Rise(); break;
            case Step.Shown when FrameCounter.Reaches(ref s_Cnt, DIE_DRAWING_END_WAIT_CNT):
                s_IngredMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT);
                s_MoveFlag = Step.Leaving;
                break;
            // The mover is set in the same frame as this step, so it can't be null here.
            case Step.Leaving when s_IngredMove!.Get_End():
                s_IngredMove.Release();
                Object.Destroy();
                break;
        }
    }

    void Rise()
    {
        // The cap makes the last share exactly 1, so the shape stops at its full height however
        // much the last frame adds.
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), DIE_DRAWING_UP_KATA_ANIM_CNT);
        float height = float.Lerp(P_Y_DIE_DRAWING_NUKI, P_Y_DIE_MAIN_UP, s_Cnt / DIE_DRAWING_UP_KATA_ANIM_CNT);
        Object.LocalPosition = Object.LocalPosition.WithY(height);
        if (s_Cnt < DIE_DRAWING_UP_KATA_ANIM_CNT) return;

        // Reached once, since the step changes right after; the shape can't be counted twice.
        eff_PT_ox.SpreadHearts(_praise, qzModel_Matrix.Get_ScreenTranse(Object) + PraiseOffset);
        MG_Count.plusMgCnt();
        (s_Cnt, s_MoveFlag) = (0, Step.Shown);
    }
}
