namespace Kelu.MiniGames.MG014;

/// <summary>The small moves and waits that all the actors of this game share.</summary>
static class Staging
{
    /// <summary>An upward arc to a local position; with a height of 0, a straight move.</summary>
    public static task_ModelCircleJump Jump(
        this SceneObject model, Vector3 place, float frames, float height = 0, bool removesItself = false) =>
        task_ModelCircleJump.Entry(model, place, height, frames, in_bAutoRelease: removesItself);

    /// <summary>Lets the jump turn its model too, about each axis the shorter way round.</summary>
    public static task_ModelCircleJump Turning(this task_ModelCircleJump jump, Vector3 angles)
    {
        jump.SetRotateLoop(angles + qzMoveCamera.Get_RotMin(jump.Object.LocalAngles - angles), angles);
        return jump;
    }

    /// <summary>Releases a jump that has ended, and answers whether it is over.</summary>
    public static bool Lands(ref task_ModelCircleJump? jump)
    {
        if (jump != null && !jump.IsEnd())
        {
            return false;
        }

        Cancel(ref jump);
        return true;
    }

    public static void Cancel(ref task_ModelCircleJump? jump)
    {
        if (jump != null)
        {
            jump.Release();
        }

        jump = null;
    }

    public static MG_IngredMove HopIn(this SceneObject model) => MG_IngredMove.Entry(model, eINGRED_MOVE_MODE.IN)!;

    /// <param name="width">Towards the player's left, or negative towards the right.</param>
    public static MG_IngredMove HopOut(this SceneObject model, float width = MG_IngredMove.MOVE_WIDTH) =>
        MG_IngredMove.Entry(model, eINGRED_MOVE_MODE.OUT, null, width)!;

    public static MG_Line Guide(SceneObject? parent, SceneObject? template) =>
        MG_Line.EntryWithObject(parent, template, eSYS_LAYER_DEF.eL_DEFALUT);

    public static void Dismiss(ref MG_Line? guide)
    {
        if (guide != null)
        {
            guide.Release();
        }

        guide = null;
    }

    /// <summary>Plays a model's numbered animation from its start, and gives the wait for its end.</summary>
    public static Wait PlayThrough(this func_SaveAnimID animations, int number)
    {
        var (animator, state) = (animations.GetModelAnimator(), animations.GetModelAnimID(number));
        qzModelAnim_Mecanim.SetFrame(animator, state, 0, 0, 0);
        qzModelAnim_Mecanim.SetSpeed(animator, 1);
        return Wait.Until(() => qzModelAnim_Mecanim.IsEnd(animator, 0, state));
    }
}
