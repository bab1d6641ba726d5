using static Kelu.Game.ROLL_CHECK_MUKI_;

namespace Kelu.MiniGames.MG014;

/// <summary>A cut with a little play of its own. It sits on its row's model and waits until the food binds it.</summary>
public abstract class CustomCut : Component
{
    protected const SE SlidingSound = SE.SE_SLIDE_GIRI_SLIDE;
    protected const SE KnockingSound = SE.SE_TAP_GIRI_KATAIMONO;
    const float FullTurn = 360;

    protected bool s_InitFlag;
    protected Camera s_pCamera = null!;

    /// <summary>The food's own object, above the row's model.</summary>
    protected SceneObject s_OyaObj = null!;
    protected SceneObject? s_RollYajiData;
    protected qzTouchCheck_Roll s_RollCommand = null!;
    protected MG_IngredMove? s_MoveTask;
    protected MG_Line? s_YajiData;

    float s_Cnt;

    /// <summary>The furthest that the present turn has got.</summary>
    float s_SaveRatio;

    protected func_SaveAnimID Animations => Object.Get<func_SaveAnimID>()!;

    /// <summary>Whether it waits for the player, so that time may run out.</summary>
    public abstract bool CheckTimeEndTiming();

    public abstract bool CheckEnd();

    /// <summary>The progress from 0 to 1.</summary>
    public virtual float GetCommandEndRatio() => 0;

    protected static T? Bind<T>(SceneObject model, Camera camera, Action<T> give) where T : CustomCut
    {
        if (model.Get<T>() is not { } task)
        {
            return null;
        }

        (task.s_pCamera, task.s_InitFlag) = (camera, true);
        give(task);
        task.StartRoutine(task.Steps());
        return task;
    }

    protected abstract IEnumerator<Wait> Steps();

    protected Wait Play(IEnumerator<Wait> steps) => Wait.For(StartRoutine(steps));

    /// <summary>Moves the knife evenly to a local position and a tilt about z.</summary>
    protected IEnumerator<Wait> Glide(SceneObject knife, Vector3 place, float frames, float? tilt = null)
    {
        var (start, angles) = (knife.LocalPosition, knife.LocalAngles);
        for (s_Cnt = 0; s_Cnt < frames;)
        {
            yield return Wait.Frame;
            s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), frames);
            knife.LocalPosition = Vector3.Lerp(start, place, s_Cnt / frames);
            knife.LocalAngles = angles.WithZ(Maths.LerpAngle(angles.Z, tilt ?? angles.Z, s_Cnt / frames));
        }
    }

    protected IEnumerator<Wait> Complete(MG_IngredMove hop)
    {
        s_MoveTask = hop;
        yield return Wait.Until(hop.Finish);
    }

    protected void ShowTapGuide(SceneObject? template, SceneObject target)
    {
        s_YajiData = Staging.Guide(Object, template);
        s_YajiData.Line_MdlFollow(target, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
    }

    /// <summary>
    /// Asks for one clockwise turn of the finger around a model. The tool stays where a stroke leaves it, and the next one goes on
    /// from there: the arrow is not quite a full circle.
    /// </summary>
    protected void AskForTurn(SceneObject holder, SceneObject centre, float radius)
    {
        s_RollCommand = qzTouchCheck_Roll.SetTask_Model(holder, centre, radius, false);
        s_RollCommand.qzSetRollCommands_LockAngle(ROLL_CHECK_MUKI_R);
        s_RollCommand.qzSetRollCheckMoveAngle(FullTurn);
        s_RollCommand.qzSetRollCommandRecordFlag(true);
        s_RollCommand.qzSetRollCommandYaji_Object(holder, s_RollYajiData!);
        s_SaveRatio = 0;
    }

    /// <param name="onProgress">Hears each new best share of the turn.</param>
    protected IEnumerator<Wait> FollowTurn(Action<float>? onProgress, Action? eachFrame = null)
    {
        while (!s_RollCommand.qz_CheckRollCommand(ROLL_CHECK_MUKI_R))
        {
            eachFrame?.Invoke();
            var ratio = Math.Abs(s_RollCommand.s_CommandAllRot) / FullTurn;
            if (s_RollCommand.qz_CheckRollCommandStatus() == ROLL_MOVE_FLAG_.ROLL_MOVE_FLAG_TOUCH_MOVE && ratio > s_SaveRatio)
            {
                s_SaveRatio = ratio;
                onProgress?.Invoke(ratio);
                SoundManager.playSEoneShot(SlidingSound);
            }

            yield return Wait.Frame;
        }

        s_RollCommand.qzReleaseRollCommandTask();
    }
}
