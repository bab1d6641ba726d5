/*
 * Init copies a template that holds the sender ID and icon names, then asks qzGCMProxy for a
 * token; OnUpdate polls qzNoticeResult until a token or an error is there. Send posts the token,
 * and OnUpdate waits for that post to end before it calls Stop. The run and commit flags are
 * static, so they outlast the component that set them.
 */
using static System.FormattableString;

namespace Kelu.Game;

/// <summary>Waits for the platform to deliver a push token, and registers it with the push server once a day.</summary>
public sealed class qzNotification : Component
{
    internal const string TemplatePath = _Qv_Folder.NATIVE + "PushNotification";

    static bool m_bRun, m_bComit;

    /// <summary>The day of the month on which the token was last sent.</summary>
    static int lastSend;

    public string SenderID = "", iconName = "", bigIconName = "";

    CommitDeviceToken? m_pComit;

    public static SceneObject? LoadPrefab() => qzFileIO.Load<SceneObject>(TemplatePath);

    public static bool isRun() => m_bRun;

    public static void Init(SceneObject? at_Obj, SceneObject? in_Obj = null) => Init(at_Obj, false, in_Obj);

    public static void Init(SceneObject? at_Obj, bool bForce, SceneObject? in_Obj)
    {
        m_bRun = false;
        // True means there is nothing to send: not Android, or sent today and not forced. After a
        // post on the 5th, another call on the 5th returns below; on the 6th it registers again.
        m_bComit = !DevicePlatform.Current.IsAndroid || (m_bComit && !bForce && lastSend == Calendar.Now.Day);
        if (m_bComit) return;

        var registration = (in_Obj ?? LoadPrefab())?.Copy(at_Obj).Get<qzNotification>();
        if (registration == null || !qzSnsIF.isNetOn()) return;

        m_bRun = true;
        qzGCMProxy.Init(registration.iconName, registration.bigIconName, null, false, false);
        qzGCMProxy.GetRegisterID(registration.SenderID);
    }

    protected override void OnUpdate()
    {
        if (!m_bRun) return;
        if (qzNoticeResult.getNotifyError()) Stop();
        else if (qzNoticeResult.isHaveDeviceToken() && !m_bComit) Send(qzNoticeResult.getDeviceToken());
        else if (m_pComit != null && m_pComit.GetResult() != DeviceTokenSendResult.SENDING) Stop();
    }

    void Send(string token)
    {
        // Set before the post ends, so that the next OnUpdate waits for the result instead of
        // posting again.
        m_bComit = true;
        lastSend = Calendar.Now.Day;
        m_pComit = CommitDeviceToken.Commit(
            Object, qzServerPath_Def.GetGMCPath(), token, qzLanguage.GetSysLanguage_FileName_RDBLANG(),
            qzLanguageBinding.CurrentLanguage_base() ?? "", Invariant($"{qzTimeUtility.GetTimeZone():00}"));

        // The earlier token must be read before the new one is saved; afterwards the two would be
        // equal and the old one never withdrawn.
        if (keluSaveData.GET_SAVE_NOTI_REGISTRATIONID() is { } earlier && earlier != token)
            DeleteDeviceToken.Delete(Object, qzServerPath_Def.GetDeleteGMCPath(), earlier);
        keluSaveData.SET_SAVE_NOTI_REGISTRATIONID(token);
        _MenuSystem.SET_MM_SAVE_ON();
    }

    void Stop()
    {
        m_pComit?.Release();
        m_pComit = null;
        m_bRun = false;
    }
}
