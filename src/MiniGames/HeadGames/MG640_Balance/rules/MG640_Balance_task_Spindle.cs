namespace Kelu.MiniGames.MG640;

/// <summary>A weight on the seesaw: an apple on its string. All weigh the same.</summary>
sealed class MG640_Balance_task_Spindle : Component
{
    public const float F_TIME_FADE = 10;

    const float F_POS_MOVING_INIT = 500, F_TIME_FALL = 15;

    Animator _motion = null!;
    Tween? _fall;

    /// <summary>It hangs where it should.</summary>
    public bool IsEndMoveIn => _fall?.IsOver != false;

    /// <summary>It pops up in its place, from the middle of what it hangs on.</summary>
    public static MG640_Balance_task_Spindle Entry(SceneObject parent, AppleKind kind, Vector3 place)
    {
        var spindle = Ui.Group(parent, "Spindle", place.X, place.Y, place.Z);
        return spindle.Add(new MG640_Balance_task_Spindle { _motion = Apples.Build(spindle, kind) });
    }

    /// <summary>It falls into its place from above.</summary>
    public static MG640_Balance_task_Spindle EntryFalling(SceneObject parent, AppleKind kind, Vector3 place)
    {
        var weight = Entry(parent, kind, place.WithY(F_POS_MOVING_INIT));
        weight._fall = Tween.MoveToLocal(weight.Object, place, F_TIME_FALL / qzSysDef._FPS_UPDATE, Ease.InQuad)
            .Then(weight.Swing);
        return weight;
    }

    public void Swing() => _motion.Play(Apples.Swinging);

    public void SetFadeOut() => task_CellFade.EntryTask_Kill(
        Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, F_TIME_FADE, useBase: true, killObject: true);
}
