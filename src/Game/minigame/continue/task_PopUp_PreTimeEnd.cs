/*
 * Runs the offer as a state machine: it shows the time-up display, swaps it for the pop-up, waits
 * for a button, shows an advert or a video if asked, plays the closing animation and ends.
 * OnUpdate stores the state that Proceed returns, then passes the pause-time frame count on to the
 * animations. The video's callback writes the state directly, outside that path. The answer is
 * settled in Close, so the owner should wait for CheckEnd before it reads CheckRetry and calls
 * Release.
 */
using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.KELU_GAI_CATEGORY;
using static Kelu.Game.KELU_GAI_LABEL;

namespace Kelu.Game;

/// <summary>Pauses a challenge whose time is up and offers more for watching an advert. The runner acts on the answer.</summary>
public sealed class task_PopUp_PreTimeEnd : Component
{
    enum MOVE_ { INIT_WAIT, BUTTOM_CHECK, AD_DISP, COIN_ANIM, OUT_ANIM, END }

    /// <summary>
    /// The values are places in the pop-up's list of extra buttons, so they must match the order in
    /// which PopUp_PreTimeEnd adds them. It adds the advert button even when it then hides it,
    /// which keeps the video at 1.
    /// </summary>
    enum BUTTOM_TYPE { AD, COIN }

    const float INIT_WAIT = 60;
    const float BlackBoardGap = 5;
    const string NativeAdvert = "load_msg";

    /// <summary>Where the publisher's native advert goes.</summary>
    public SceneObject? rect;

    public SceneObject p_PopUp_PreTimeEnd = null!;
    public SceneObject p_task_DispTimeUp = null!;

    /// <summary>The answer: more time is granted.</summary>
    public bool s_RetryFlag;

    MOVE_ s_MoveFlag;
    Vector3 s_PopUpPos;
    float s_Cnt;
    SceneObject? s_PopUpObj, m_oBBoard;
    task_DispTimeUp m_task_DispTimeUp = null!;
    bool isOnce = true;

    public static void LoadSE() => SoundManager.loadSE(SE.MG02_BLOOM, SE.SE_JYOUCHU_ALL_CLEAR, SE.KELU4_MGCOM_BOYON);

    public static task_PopUp_PreTimeEnd SetInit(SceneObject prefab, SceneObject? objOya, Vector3 vec3PopUpPos)
    {
        var offer = prefab.Copy(objOya).At(Vector3.Zero).Get<task_PopUp_PreTimeEnd>()!;
        // OnStarted reads this position, so it must be set before the object starts.
        offer.s_PopUpPos = vec3PopUpPos;
        return offer;
    }

    public bool CheckEnd() => s_MoveFlag == MOVE_.END;

    public bool CheckRetry() => s_RetryFlag;

    public void Release()
    {
        task_PopUpCom.Release(s_PopUpObj);
        Object.Destroy();
        SDKManager.OnHideMSG(rect, NativeAdvert);
    }

    protected override void OnCreated() => MG_keluPause.StopPause_MG();

    protected override void OnStarted()
    {
        SDKManager.OnShowMSG(rect, NativeAdvert);
        m_oBBoard = keluFunc_Menu.EntryKelu_BlackBoard_PausePlusCnt(
            keluFunc_Menu.ReadKelu_WhiteBoard(), Object, s_PopUpPos.WithZ(s_PopUpPos.Z - BlackBoardGap),
            eSYS_LAYER_DEF.eL_2D_LAST, MG_keluPause.GetPausePlusCnt());
        SoundManager.playSEone(SE.MG02_BLOOM);
        m_task_DispTimeUp = task_DispTimeUp.SetInit(p_task_DispTimeUp, Object);
    }

    protected override void OnUpdate()
    {
        // Frames differ in length, so each one counts anew.
        float frames = MG_keluPause.GetPausePlusCnt();
        // Comes first, so that a pop-up made in this update already gets its frame count below.
        s_MoveFlag = Proceed(frames);
        m_task_DispTimeUp.SetPouseFixedPlusCnt(frames);
        task_PopUpCom.SetPauseCnt(s_PopUpObj, frames);
        task_CellFade.GetComponent(m_oBBoard!)?.SetPouseFixedPlusCnt(frames);
    }

    static void Report(KELU_GAI_LABEL answer) => keluGAI.LogEvent(eCATEGORY_CON10, eACTION_CHECK, answer);

    MOVE_ Proceed(float frames) => s_MoveFlag switch
    {
        MOVE_.INIT_WAIT when FrameCounter.Reaches(ref s_Cnt, INIT_WAIT, frames) => ShowPopUp(),
        MOVE_.BUTTOM_CHECK when IsPushed(BUTTOM_TYPE.AD) => ShowAdvert(),
        MOVE_.BUTTOM_CHECK when isOnce && IsPushed(BUTTOM_TYPE.COIN) => ShowVideo(),
        MOVE_.BUTTOM_CHECK when task_PopUpCom.CheckPushCancel(s_PopUpObj) => Refuse(),
        MOVE_.AD_DISP => WaitForAdvert(),
        MOVE_.COIN_ANIM when HasCoinAnimationEnded() => GrantForVideo(),
        MOVE_.OUT_ANIM when task_PopUpCom.CheckEnd(s_PopUpObj) => MOVE_.END,
        _ => s_MoveFlag,
    };

    /// <summary>
    /// The video button joins the list only when a video is ready; the count guards against asking
    /// for place 1 in a list of one.
    /// </summary>
    bool IsPushed(BUTTOM_TYPE button) =>
        (int)button < task_PopUpCom.GetExNum(s_PopUpObj) && task_PopUpCom.CheckPushEx(s_PopUpObj, (int)button);

    /// <summary>
    /// No coin task, or one that isn't running, counts as ended, so the state doesn't wait for an
    /// animation that will not come.
    /// </summary>
    bool HasCoinAnimationEnded() =>
        PopUp_PreTimeEnd.GetCoinTask(s_PopUpObj) is not { IsRunning: true } coins || coins.CheckAnimEnd();

    MOVE_ ShowPopUp()
    {
        m_task_DispTimeUp.Release();
        MG_NumberScore.SetVisible(false);
        s_PopUpObj = p_PopUp_PreTimeEnd.Copy().At(s_PopUpPos);
        SoundManager.playSEone(SE.SE_JYOUCHU_ALL_CLEAR);
        return MOVE_.BUTTOM_CHECK;
    }

    MOVE_ ShowAdvert()
    {
        keluGAI.LogEvent(eCATEGORY_KOUKOKU2D, eACTION_CHECK, eLABEL_CHALLENGE);
        task_PopUpCom.SetButtonOFF(s_PopUpObj);
        qzAdManager.Show(eAdType.PICTURE);
        Report(eLABEL_YES);
        return MOVE_.AD_DISP;
    }

    MOVE_ WaitForAdvert()
    {
        var state = qzAdManager.GetAdState(eAdType.PICTURE);
        if (state == eAdState.RUNNING) return MOVE_.AD_DISP;
        if (state == eAdState.DONE)
        {
            if (PopUp_PreTimeEnd.IsMode_Udedameshi(s_PopUpObj)) _MenuSystem.SET_UDEDAMESHI_AD_CNT();
            return Close(granted: true);
        }
        // Neither running nor done: the player gets the buttons back, and the old push is cleared
        // so that it isn't read as a new one.
        task_PopUpCom.SetButtonON(s_PopUpObj);
        task_PopUpCom.ResetPush(s_PopUpObj);
        return MOVE_.BUTTOM_CHECK;
    }

    MOVE_ ShowVideo()
    {
        // Allows one video for each offer; the state stays BUTTOM_CHECK while it runs, so the push
        // could otherwise start another.
        isOnce = false;
        SDKManager.ShowVideo("buff_mfzs", OnVideoEnded);

        // The answer may have come at once.
        return s_MoveFlag;
    }

    void OnVideoEnded(bool watched)
    {
        // The offer can still be cancelled or answered by the advert button while the video runs;
        // a result that comes after that is dropped.
        if (s_MoveFlag != MOVE_.BUTTOM_CHECK) return;
        if (watched) task_PopUpCom.SetButtonOFF(s_PopUpObj);
        // If this runs inside ShowVideo, OnUpdate stores ShowVideo's return value afterwards.
        // ShowVideo therefore returns the field, since a plain BUTTOM_CHECK would undo the change
        // made here.
        s_MoveFlag = watched ? MOVE_.COIN_ANIM : Refuse();
    }

    MOVE_ GrantForVideo()
    {
        Report(eLABEL_COIN);
        return Close(granted: true);
    }

    MOVE_ Refuse()
    {
        Report(eLABEL_NO);
        return Close(granted: false);
    }

    MOVE_ Close(bool granted)
    {
        s_RetryFlag = granted;
        MG_NumberScore.SetVisible(true);
        task_PopUpCom.SetOut(s_PopUpObj);
        keluFunc_Menu.CloseKelu_BlackBoard(m_oBBoard, MG_keluPause.GetPausePlusCnt());
        return MOVE_.OUT_ANIM;
    }
}
