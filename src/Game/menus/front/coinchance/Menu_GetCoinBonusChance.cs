using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>The weekend's bonus game: after a count-down coins rain, and each one that the player taps is paid out.</summary>
public sealed partial class Menu_GetCoinBonusChance : Component
{
    enum Step
    {
        Begin = 0, ShowBoard = 1, BoardAppears = 2, WaitForStart = 3, CountDown = 4, Rain = 5, ResultAppears = 6,
        WaitForCollect = 10, Paying = 11, CounterLeaves = 12, Dimming = 21, Close = 80, Closing = 81, End = 99,
    }

    public const int MostCoins = 50;

    const int RainWidth = 760;
    const float CoinDepth = -4;
    const float SoundDelay = 0.1f;
    const float PopSpeed = 0.7f;
    const int DaysOfRest = 2;

    static readonly float FRAME_ENT = qzSysDef.qzCHG_FPS60(8), FRAME_OUT = qzSysDef.qzCHG_FPS60(10);
    static readonly Vector3 VEC_POS_BTN = new(0, -160, -1);
    static readonly Vector3 VEC_POS_TITLE = new(0, 0, -2), VEC_SCA_TITLE = new(1.04f, 1.04f, 1);
    static readonly Vector3 CountDownPlace = new(0, -60, -20);

    public SceneObject m_objMain = null!;
    public qzFontText m_compFont_Mess = null!;
    public SceneObject? m_prefabBlackBoard;
    public SceneObject m_prefabCoundDown = null!, m_prefabAreaKiraData = null!, m_prefab_FontText = null!;
    public SceneObject m_prefabButtonStart = null!, m_prefabButtonGet = null!;
    public Sprite m_spriteCoin = null!, m_spriteGet = null!;

    Step m_iProc;
    float m_fFrame;
    int m_MaxCoin = MostCoins;
    int m_EntCoin, m_GetCoin, m_EndCoin;
    task_SpriteButton m_compButtonStart = null!, m_compButtonGet = null!;
    eff_PT_AreaKira m_cmpAreaKira = null!;
    MG_Line m_YajiData = null!;
    SceneObject? m_objBlackBoard;
    task_ModelEffect_In m_compEffectIn = null!;

    public static SceneObject Template => SceneObject.Template(CoinChanceTemplate.Build);

    internal eff_PT_LightEx m_EffectTask { get; private set; } = null!;

    public static Menu_GetCoinBonusChance Entry(SceneObject prefabDat, Vector3 in_centerPos, int in_MaxCoin)
    {
        var game = prefabDat.Copy().At(in_centerPos).Get<Menu_GetCoinBonusChance>()!;
        game.m_MaxCoin = Math.Min(in_MaxCoin, MostCoins);
        return game;
    }

    public static bool CheckWeekend() => qzSystem.GetDateTime_Now_Direct().DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;

    /// <summary>Whether this weekend's chance is still to be had. A yes spends it, once the rain begins.</summary>
    public static bool CheckCanPlay_Weekend()
    {
        var now = qzSystem.GetDateTime_Now_Direct();
        if (!CheckWeekend() || qzSystem.DistanceTo(LastPlayed()) <= TimeSpan.FromDays(DaysOfRest)) return false;
        keluSaveData.GET_COIN_BONUS_CHANCE_TIME(out int year, out byte month, out byte day);
        PlayFee.Hold(() => keluSaveData.SET_COIN_BONUS_CHANCE_TIME(year, month, day));
        keluSaveData.SET_COIN_BONUS_CHANCE_TIME(now.Year, (byte)now.Month, (byte)now.Day);
        _MenuSystem.SET_MM_SAVE_ON();
        return true;
    }

    /// <summary>Pays what has been caught: at the end of the rain, or of the program.</summary>
    internal static PaidCoins PayCatch()
    {
        var run = _MenuSystem.GET_MENU_INFO();
        int coins = run.m_iCoinsCaught;
        run.m_iCoinsCaught = 0;
        return coins > 0 ? task_DispCoin.Pay(eKELUCOIN.NONE, coins) : default;
    }

    public bool IsProcEnd() => m_iProc == Step.End;

    public void Release() => Object.Destroy();

    public void coinGetCountPlus()
    {
        m_GetCoin++;
        _MenuSystem.GET_MENU_INFO().m_iCoinsCaught++;
    }

    public void coinEndCountPlus() => m_EndCoin++;

    protected override void OnCreated()
    {
        var burst = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_LightEx)!;
        m_EffectTask = burst.Copy(Object).Get<eff_PT_LightEx>()!;
        m_EffectTask.LoadLightType(EFF_PT_LIGHT_EX.COLORFUL_00);
    }

    protected override void OnStarted()
    {
        m_YajiData = MG_Line.EntryWithObject(m_objMain, MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH), eL_2D_COM);
        m_YajiData.UseFreePass();
        m_compFont_Mess.SetText(keluTextTable.Get(eKELU_TEXT.AD_COIN_GET_CHANCE_1));
    }

    protected override void OnUpdate()
    {
        m_fFrame += qzSysDef.qzCOUNT_UP();
        switch (m_iProc)
        {
            case Step.Begin: Dim(); break;
            case Step.Dimming when m_fFrame >= keluFunc_Menu.FRAME_BLACK_ANIM: m_iProc = Step.ShowBoard; break;
            case Step.ShowBoard: ShowBoard(); break;
            case Step.BoardAppears when m_compEffectIn.IsAnimEnd(): Offer(m_compButtonStart, Step.WaitForStart); break;
            case Step.WaitForStart when m_compButtonStart.IsButtonTouch(): CountDown(); break;
            case Step.CountDown when keluGameInfo.GET_MG_STATE() == MG_STATE_DEF.RUN: StartRain(); break;
            case Step.Rain: Rain(); break;
            case Step.ResultAppears when m_compEffectIn.IsAnimEnd(): Offer(m_compButtonGet, Step.WaitForCollect); break;
            case Step.WaitForCollect when m_compButtonGet.IsButtonTouch(): Collect(); break;
            case Step.Paying when m_compDispCoin.CheckAnimEnd():
                m_compDispCoin.SetOutAnim();
                m_iProc = Step.CounterLeaves;
                break;
            case Step.CounterLeaves when m_compDispCoin.CheckAnimEnd():
            case Step.Close: Close(); break;
            case Step.Closing when m_fFrame >= MathF.Max(FRAME_OUT, keluFunc_Menu.FRAME_BLACK_ANIM): m_iProc = Step.End; break;
        }
    }

    /// <summary>A date that no calendar has counts as never played.</summary>
    static DateTime LastPlayed()
    {
        keluSaveData.GET_COIN_BONUS_CHANCE_TIME(out int year, out byte month, out byte day);
        (year, month, day) = (year == 0 ? 1 : year, Math.Max(month, (byte)1), Math.Max(day, (byte)1));
        bool exists = year is >= 1 and <= 9999 && month <= 12 && day <= DateTime.DaysInMonth(year, month);
        return exists ? new DateTime(year, month, day) : DateTime.MinValue;
    }

    static void FadeOut(SceneObject target, eCELLFADE_TYPE type) =>
        task_CellFade.EntryTask_Kill(target, type, eCELLFADE_MODE.OUT, FRAME_OUT, useBase: true);

    void Dim()
    {
        if (m_prefabBlackBoard != null)
            m_objBlackBoard = keluFunc_Menu.EntryKelu_BlackBoard(m_prefabBlackBoard, Object, Vector3.Zero, eL_2D_COM);
        (m_iProc, m_fFrame) = (m_objBlackBoard != null ? Step.Dimming : Step.ShowBoard, 0);
    }

    void ShowBoard()
    {
        m_objMain.Active = true;
        m_compButtonStart = AddButton(m_prefabButtonStart);
        m_compButtonStart.SetDef_Open(true);
        // The hand beside it points at a pictured coin.
        m_compButtonStart.SetTouch_FreeArea(true);
        m_compButtonStart.SetButtonAction_Small();
        m_compButtonStart.SetButtonAnimAction();
        m_compButtonStart.SetText(keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.START));
        m_compButtonGet = AddButton(m_prefabButtonGet);

        var heading = qzFontText.Entry(m_prefab_FontText, m_objMain.Child("title"));
        heading.SetPosition(VEC_POS_TITLE);
        heading.SetScale(VEC_SCA_TITLE);
        heading.SetText(keluTextTable.Get(eKELU_TEXT.BNS_SPECIAL_CHANCE));

        m_cmpAreaKira = eff_PT_AreaKira.Entry(m_prefabAreaKiraData, Object, Vector3.Zero);
        m_cmpAreaKira.SetLayer(eL_2D_LAST);
        m_cmpAreaKira.SetExecute();
        PopIn(m_objMain, Step.BoardAppears);
    }

    task_SpriteButton AddButton(SceneObject template)
    {
        var button = task_SpriteButton.EntrySpriteButton(template, m_objMain, VEC_POS_BTN, Vector3.One, eL_2D_COM);
        button.SetEscKeyOn(false);
        return button;
    }

    void PopIn(SceneObject piece, Step next)
    {
        m_compEffectIn = task_ModelEffect_In.EntrySingle(piece, eME_IN_MODE._003_001, piece);
        m_compEffectIn.SetSpeedPer(PopSpeed);
        m_iProc = next;
    }

    void Offer(task_SpriteButton button, Step next)
    {
        m_compEffectIn.Release();
        button.SetButtonAnimIn();
        button.SetButtonTouchOn(true);
        m_iProc = next;
    }

    void CountDown()
    {
        // Free or not, they have to be clicked.
        m_compFont_Mess.Object.Child("Hint")!.Active = false;
        m_compFont_Mess.SetText(keluMgNameText.Shared("ClickCoins"));
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.NONE);
        m_prefabCoundDown.Copy(Object).At(CountDownPlace).Get<MG_CountDown>()!.SetNotDispShopOpen(true);
        m_iProc = Step.CountDown;
    }

    void StartRain()
    {
        PlayFee.Settle();
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.NONE);
        After(SoundDelay, () => SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU));
        (m_iProc, m_fFrame) = (Step.Rain, FRAME_ENT);
    }

    void Rain()
    {
        if (m_EndCoin >= m_MaxCoin) ShowResult();
        if (m_EntCoin >= m_MaxCoin || m_fFrame < FRAME_ENT) return;

        bool isFirst = m_EntCoin++ == 0;
        float x = isFirst ? 0 : RainWidth / 2 - qzRand.qzGetRand(RainWidth);
        Menu_GetCoinBonusChance_coin.Entry(this, new(x, 0, CoinDepth), m_spriteCoin, m_spriteGet, isFirst ? m_YajiData : null);
        m_fFrame = 0;
    }
}
