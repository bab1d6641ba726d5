namespace Kelu.Game;

/// <summary>
/// Three, two, one: sets the mini-game state START, and RUN when it is done. A shop adds its sign; the dojo shows one word
/// instead.
/// </summary>
public sealed class MG_CountDown : Component
{
    enum Step
    {
        NextSprite = 0, Grow = 1, Hold = 2, Shrink = 3,
        WaitForSign = 11, SignIn = 12, SignHold = 13, SignOut = 14,
        DojoWord = 20, DojoWordIn = 21, DojoWordHold = 22,
        Done = 99,
    }

    const float GAME_START_SIZE_MOVE_CNT = 10;
    const float GAME_START_COUNT_CNT_RATIO = 0.6f;
    const float GAME_START_COUNT_CNT = qzSysDef._FPS_UPDATE * GAME_START_COUNT_CNT_RATIO - 2 * GAME_START_SIZE_MOVE_CNT;
    const float GAME_START_MIN_SIZE = 0, GAME_START_DEF_SIZE = 1.25f, GAME_START_BIG_SIZE = 2;
    const float SHOP_OPEN_WAIT = 10, SHOP_OPEN_FADE_IN_FRAME = 6, SHOP_OPEN_ANIM_FRAME = 40, SHOP_OPEN_FADE_OUT_FRAME = 8;
    const float F_TIME_DOUJOU_WAIT = 16, F_TIME_DOUJOU_ALPHA = 8;

    /// <summary>In the order in which they are shown.</summary>
    public SceneObject[] s_clsCountDown_Sprite = [];

    public SceneObject m_sprite_ShopOpen = null!;
    public SceneObject m_spDoujouText_Hajime = null!;
    public bool m_bNotDispShopOpen;

    bool s_StateNotSetFlag, s_NotAutoKillFlag;
    float s_PausePlusCnt;
    Step m_sProc;
    float m_fFrame;
    int m_sCnt_Tex;
    SceneObject _sign = null!;
    task_CellFade _fade = null!;
    task_ModelEffect_In _slam = null!;

    SceneObject Shown => s_clsCountDown_Sprite[m_sCnt_Tex];

    public static void LoadSE()
    {
        SoundManager.loadSE(SE.SE_JYOUCHU_COUNT_START);
        if (_MenuSystem.CHK_CHALLENGE_GAME_NOW_PLAY_SHOP()) SoundManager.loadSE(SE.SE_GOCHISOU_DRUM_CRASH);
    }

    /// <param name="stateNotSet">It leaves the mini-game state alone.</param>
    /// <param name="notAutoKill">It stays until it is released.</param>
    public static MG_CountDown SetInit(SceneObject prefab, bool stateNotSet, bool notAutoKill)
    {
        var countDown = prefab.Copy().Get<MG_CountDown>()!;
        (countDown.s_StateNotSetFlag, countDown.s_NotAutoKillFlag) = (stateNotSet, notAutoKill);
        return countDown;
    }

    /// <summary>Brings a count-down that has not begun in front of the boards.</summary>
    public void SetLayer_2DLast()
    {
        if (m_sProc == Step.NextSprite)
            LastLayer.Place(Object, Object.LocalPosition.WithZ(defineApl.LAST_Z_PAUSE_BOARD)).Turned(0, 180, 0);
    }

    /// <summary>Lets it run while the game is paused, at this count a frame.</summary>
    public void SetPausePlusCnt(float fPausePlusCnt) => s_PausePlusCnt = fPausePlusCnt;

    public void SetNotDispShopOpen(bool bNotDisp) => m_bNotDispShopOpen = bNotDisp;

    public bool CheckEnd() => m_sProc == Step.Done;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        if (!s_StateNotSetFlag) keluGameInfo.SET_MG_STATE(MG_STATE_DEF.START);
    }

    protected override void OnUpdate() => m_sProc = m_sProc switch
    {
        Step.NextSprite => keluGameInfo.CHK_MENU_MODE_DOUJYOU() ? Step.DojoWord : ShowSprite(),
        Step.Grow => Grow(),
        Step.Hold when Waited(GAME_START_COUNT_CNT) => Step.Shrink,
        Step.Shrink => Shrink(),
        Step.WaitForSign when Waited(SHOP_OPEN_WAIT) => ShowSign(),
        Step.SignIn when _fade.Get_End() => Step.SignHold,
        Step.SignHold when Waited(SHOP_OPEN_ANIM_FRAME) => HideSign(),
        Step.SignOut when _fade.Get_End() => Step.Done,
        Step.DojoWord => ShowDojoWord(),
        Step.DojoWordIn when _slam.IsAnimEnd() => SettleDojoWord(),
        Step.DojoWordHold when FrameCounter.Reaches(ref m_fFrame, F_TIME_DOUJOU_WAIT) => FadeDojoWord(),
        Step.Done => Finish(),
        _ => m_sProc,
    };

    bool Waited(float frames) => FrameCounter.Reaches(ref m_fFrame, frames, s_PausePlusCnt);

    Step ShowSprite()
    {
        Shown.Scaled(GAME_START_MIN_SIZE).Active = true;
        return Step.Grow;
    }

    Step Grow()
    {
        if (Waited(GAME_START_SIZE_MOVE_CNT))
        {
            Shown.Scaled(GAME_START_DEF_SIZE);
            SoundManager.playSE(SE.SE_JYOUCHU_COUNT_START);
            return Step.Hold;
        }
        float share = m_fFrame / GAME_START_SIZE_MOVE_CNT;
        Shown.Scaled(
            float.Lerp(share < 0.5f ? GAME_START_MIN_SIZE : GAME_START_DEF_SIZE, GAME_START_BIG_SIZE, Maths.Sin(180 * share)));
        return Step.Grow;
    }

    Step Shrink()
    {
        if (!Waited(GAME_START_SIZE_MOVE_CNT))
        {
            Shown.Scaled(float.Lerp(GAME_START_DEF_SIZE, GAME_START_MIN_SIZE, m_fFrame / GAME_START_SIZE_MOVE_CNT));
            return Step.Shrink;
        }
        Shown.Active = false;
        if (++m_sCnt_Tex < s_clsCountDown_Sprite.Length) return Step.NextSprite;
        return _MenuSystem.CHK_CHALLENGE_GAME_NOW_PLAY_SHOP() && !m_bNotDispShopOpen ? Step.WaitForSign : Step.Done;
    }

    Step ShowSign()
    {
        _sign = m_sprite_ShopOpen.Copy(Object);
        _fade = task_CellFade.EntryTask(
            _sign, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, SHOP_OPEN_FADE_IN_FRAME, 1, GAME_START_DEF_SIZE);
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
        return Step.SignIn;
    }

    Step HideSign()
    {
        _fade.ReleaseTask();
        _fade = task_CellFade.EntryTask(_sign, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, SHOP_OPEN_FADE_OUT_FRAME, useBase: true);
        return Step.SignOut;
    }

    Step ShowDojoWord()
    {
        _sign = m_spDoujouText_Hajime.Copy(Object);
        _slam = DojoWord.Slam(_sign);
        return Step.DojoWordIn;
    }

    Step SettleDojoWord()
    {
        _slam.Release();
        return Step.DojoWordHold;
    }

    Step FadeDojoWord()
    {
        // The word outlives the count-down by the length of its fade.
        _sign.SetParent(null);
        task_CellFade.EntryTask_Kill(_sign, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, F_TIME_DOUJOU_ALPHA, killObject: true);
        return Step.Done;
    }

    Step Finish()
    {
        if (!s_StateNotSetFlag) keluGameInfo.SET_MG_STATE(MG_STATE_DEF.RUN);
        if (!s_NotAutoKillFlag) Release();
        return Step.Done;
    }
}
