/*
 * Sends one play invitation through keluFacebook and keeps the result. The owner gets the
 * component from SetAddComp, calls SetSend, polls CheckEnd, then asks CheckSuccess and releases
 * it.
 */
namespace Kelu.Game;

/// <summary>Invites one friend to play a challenge, and tells whether that has worked.</summary>
public sealed class task_FBRankingPlayInvite : Component
{
    Routine? _sending;
    bool s_SuccessFlag;

    /// <summary>An object has one at a time.</summary>
    public static task_FBRankingPlayInvite SetAddComp(SceneObject in_Obj)
    {
        // A component that is already there comes back as it is, with any invitation it has sent,
        // so SetSend on it may do nothing.
        if (in_Obj.Get<task_FBRankingPlayInvite>() is not { } present) return in_Obj.Add<task_FBRankingPlayInvite>();
        qzDebug.Report("task_FBRankingPlayInvite.SetAddComp():すでに設定されています。");
        return present;
    }

    /// <summary>Works once.</summary>
    public void SetSend(string id) => _sending ??= StartRoutine(Send(id));

    public bool CheckEnd() => _sending is { IsDone: true };

    /// <summary>
    /// False while sending as well as after a failure, so it tells something only once CheckEnd is
    /// true.
    /// </summary>
    public bool CheckSuccess() => s_SuccessFlag;

    /// <summary>The object stays.</summary>
    public void Release() => Remove();

    IEnumerator<Wait> Send(string id)
    {
        keluFacebook.SendPlayByID(
            keluTextTable.Get(eKELU_TEXT.CHA_TITLE) ?? "", keluTextTable.Get(eKELU_TEXT.CHA_INVITE) ?? "", [id]);
        yield return Wait.Until(static () => !keluFacebook.FB_IsFbProcessRun());
        // Read right after the wait, as the error state is kept by keluFacebook and not by this
        // invitation.
        s_SuccessFlag = !keluFacebook.FB_IsError();
        qzDebug.Report($"task_FBRankingPlayInvite.Update():FBランキングプレイ招待{(s_SuccessFlag ? "成功" : "失敗")}");
        if (!s_SuccessFlag) yield break;
        keluGAI.LogEvent(
            KELU_GAI_CATEGORY.eCATEGORY_FB_INVITE, KELU_GAI_ACTION.eACTION_START, KELU_GAI_LABEL.eLABEL_CHALLENGE);
    }
}
