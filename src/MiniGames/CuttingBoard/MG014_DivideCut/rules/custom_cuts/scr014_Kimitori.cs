/*
 * Scoops with the moves inherited from ScoopingCut and adds the order of the stages: bring the
 * spoon, follow the turn, pop the yolk out. s_MoveFlag is set around these moves, and the three
 * query methods answer from it alone.
 */
using static Kelu.MiniGames.MG014.CUT_KIMITORI_MOVE;

namespace Kelu.MiniGames.MG014;

public enum CUT_KIMITORI_MOVE { SKIN_ITEM_SET, SKIN_ITEM_IN, SKIN_COMMAND, SKIN_ANIM, END }

/// <summary>Scoops the yolk out of half a boiled egg.</summary>
public sealed class scr014_Kimitori : ScoopingCut
{
    const int SmallCircle = 1;

    CUT_KIMITORI_MOVE s_MoveFlag;

    public static scr014_Kimitori? SetInit(SceneObject model, SceneObject food, Camera camera, SceneObject? turnGuide) =>
        Bind<scr014_Kimitori>(model, camera, task => (task.s_OyaObj, task.s_RollYajiData) = (food, turnGuide));

    public override bool CheckTimeEndTiming() => s_MoveFlag == SKIN_COMMAND;

    public override bool CheckEnd() => s_MoveFlag == END;

    /// <summary>
    /// With a single command there is no value between 0 and 1.
    /// </summary>
    public override float GetCommandEndRatio() => s_MoveFlag < SKIN_ANIM ? 0 : 1;

    protected override IEnumerator<Wait> Steps()
    {
        s_MoveFlag = SKIN_ITEM_IN;
        yield return Play(BringSpoon(SmallCircle));
        // BringSpoon asks for the turn as its last act, so the guide can be laid over the scooped
        // part only after it.
        s_RollCommand.GetYajiTask()!.Object.Position = p_UnderObj.Position;
        s_MoveFlag = SKIN_COMMAND;
        yield return Scoop();
        s_MoveFlag = SKIN_ANIM;
        yield return PopOut();
        s_MoveFlag = END;
    }
}
