using static Kelu.Game.qzFBManager;

namespace Kelu.Game;

/// <summary>Lets the player invite others to the game, and tells whether that was done.</summary>
public sealed class task_FBInvite : Component
{
    Routine? _run;

    /// <summary>An object has one at a time, which may already have ended.</summary>
    public static task_FBInvite SetAddComp(SceneObject in_Obj) => in_Obj.Get<task_FBInvite>() ?? in_Obj.Add<task_FBInvite>();

    public bool CheckEnd() => _run is { IsDone: true };

    public bool CheckSuccess() => CheckEnd() && keluFacebook.GetAppInviteState() == eFB_APP_INVITE_STAT.SUCCESS;

    /// <summary>The object stays.</summary>
    public void Release() => Remove();

    protected override void OnStarted() => _run = StartRoutine(Run());

    IEnumerator<Wait> Run()
    {
        keluFacebook.AppInvite();
        yield return Wait.Until(static () => keluFacebook.GetAppInviteState() != eFB_APP_INVITE_STAT.NONE);
        if (keluFacebook.GetAppInviteState() == eFB_APP_INVITE_STAT.SUCCESS)
            keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_FB_INVITE, KELU_GAI_ACTION.eACTION_START, KELU_GAI_LABEL.eLABEL_NONE);
    }
}
