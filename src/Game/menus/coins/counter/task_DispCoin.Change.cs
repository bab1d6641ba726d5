using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;
using static Kelu.Game.eKELUCOIN;
using static Kelu.Game.keluSaveData;

namespace Kelu.Game;

/// <summary>Coins that the player has got, and how many of them the purse couldn't hold, which became thank-you coins.</summary>
public readonly record struct PaidCoins(int Coins, int Thanks);

// The moment at which the amount reaches the save, and the figures that cheer a gain.
public sealed partial class task_DispCoin
{
    const float F_CHARA2_JUMP_H = 40;

    static readonly float FigureInFrames = CHANGE_ANIM_CNT / 4, FigureOutFrames = CHANGE_ANIM_CNT / 2;
    static readonly Vector3 NumberPlace = new(0, 0, -2);
    static readonly Vector3 VEC3_CHARA2_POS = new(-45, -20, -2), VEC3_CHARA2_JUMP_POS = new(-45, 80, -2);
    static readonly Vector3 VEC3_THANQ_POS = new(-10, 75, -1), VEC3_HAVECOIN_POS = new(-45, 20, -1);

    public SceneObject p_FontData = null!, p_CharaObj = null!;

    /// <summary>The figure that carries off what the purse can't hold, and its word of thanks.</summary>
    public Sprite p_CharaObj2 = null!, p_ThanQ = null!;

    bool m_bSkipCoin, m_bSkipAddSaveOtameshi_ADCOIN;
    int? _thanksPaid;
    SceneObject? m_CharaObj2;

    // Faces the camera of any layer, so that all on it is laid out as the player sees it.
    SceneObject Stage => p_BaseObj.Parent!;

    /// <summary>The change is only shown.</summary>
    public void SetSkipAddCoin() => m_bSkipCoin = true;

    /// <summary>Pays a gain at once. A counter can show it later.</summary>
    public static PaidCoins Pay(eKELUCOIN reason, int coins, bool skipAdvertRecord = false)
    {
        var paid = new PaidCoins(coins, ThanksFor(coins));
        Earn(reason, paid, skipAdvertRecord);
        return paid;
    }

    /// <summary>The change only shows what was paid before.</summary>
    public void SetPaid(PaidCoins paid) => (m_bSkipCoin, _thanksPaid) = (true, paid.Thanks);

    public void SetSkipAddSaveOtameshi_ADCOIN() => m_bSkipAddSaveOtameshi_ADCOIN = true;

    /// <summary>Whether the player can pay. A ticket is paid for with a ticket, however empty the purse.</summary>
    public bool CheckAnimOK_CoinNum()
    {
        int owned = m_eCoin == COIN_SUB_AD_TICKET ? keluGameInfo.GetSave_OtameshiTicketCnt() : GET_SAVE_PLAY_KELUCOIN();
        return m_bSkipCoin || s_ChangeNum >= 0 || owned + s_ChangeNum >= 0;
    }

    /// <summary>The part of a gain that becomes thank-you coins.</summary>
    public int CheckMaxOver_CoinNum(int iGain) => ThanksFor(iGain);

    static int ThanksFor(int iGain) =>
        _MenuSystem.CHK_MM_MODE_THANKS_COIN() ? Math.Max(0, iGain + GET_SAVE_PLAY_KELUCOIN() - GET_COIN_MAX()) : 0;

    /// <summary>Applies the amount, at every call; or shakes if it can't be paid.</summary>
    public void SetChangeAnim(bool bSe = true)
    {
        p_BaseObj.Scaled(s_BaseScale).LocalAngles = Vector3.Zero;
        SetNowScale(SIZE_RATIO_BASE);
        if (!CheckAnimOK_CoinNum())
        {
            if (bSe) SoundManager.playSEone(SE.KELU4_MGCOM_FUKU);
            Begin(MOVE_COIN_DISP.CANT_CHANGE_ANIM);
            return;
        }

        if (!m_bCoinOff) task_DispCoin_NumAnim.SetInit(p_FontData, Stage, NumberPlace, s_ChangeNum, s_BaseScale, s_PausePlusCnt);
        SetCoinNumDispOFF();
        int excess = _thanksPaid ?? (s_ChangeNum > 0 && m_eCoin != COIN_AD_TICKET ? CheckMaxOver_CoinNum(s_ChangeNum) : 0);
        if (s_ChangeNum > 0) ShowCheerer();
        if (excess > 0) ShowThanks();
        Begin(MOVE_COIN_DISP.CHANGE_ANIM);
        if (!m_bSkipCoin) Apply(excess);
        if (bSe && s_ChangeNum != 0) SoundManager.playSEone(s_ChangeNum > 0 ? SE.KELU4_MGCOM_HAKKEN : SE.KELU4_MGCOM_BOYON);
    }

    void Apply(int excess)
    {
        if (m_eCoin == COIN_SUB_AD_TICKET)
        {
            keluGameInfo.SubSave_OtameshiTicketCnt();
            PlayFee.Hold(static () => keluGameInfo.AddSave_OtameshiTicketCnt());
        }
        else if (m_eCoin == COIN_AD_TICKET) keluGameInfo.AddSave_OtameshiTicketCnt();
        else if (s_ChangeNum < 0) Spend(-s_ChangeNum);
        else Earn(m_eCoin, new(s_ChangeNum, excess), m_bSkipAddSaveOtameshi_ADCOIN);
    }

    void Spend(int coins)
    {
        ADD_SAVE_PLAY_KELUCOIN(-coins);
        if (m_eCoin is COIN_SUB_CHALLENGE or COIN_SUB_OTAMESHI) PlayFee.Hold(() => ADD_SAVE_PLAY_KELUCOIN(coins));
    }

    static void Earn(eKELUCOIN reason, PaidCoins paid, bool skipAdvertRecord)
    {
        int trialsBefore = keluGameInfo.GetOtameshi_RecipePlay();
        ADD_SAVE_PLAY_KELUCOIN(paid.Coins);
        if (paid.Thanks > 0)
        {
            ADD_SAVE_THANQ_COIN_ALL(paid.Thanks);
            ADD_SAVE_THANQ_COIN_NOW(paid.Thanks);
        }
        if (keluGameInfo.GetOtameshi_RecipePlay() > trialsBefore && !GameSecret.Is_PackOpen_Def())
            _MenuSystem.SET_MM_START_OTAMESHI();
        RecordSource(reason, paid.Coins, skipAdvertRecord);
    }

    static void RecordSource(eKELUCOIN reason, int coins, bool skipAdvertRecord)
    {
        switch (reason)
        {
            case COIN_FB_SHARE:
                keluGameInfo.AddSaveOtameshi_FBCOIN(coins);
                break;
            case COIN_AD_MOVIE or COIN_AD_MOVIE_FIRST when !skipAdvertRecord:
                keluGameInfo.AddSaveOtameshi_ADCOIN(coins);
                break;
            case COIN_PLAY_RECIPE or COIN_PLAY_TRAIAL:
                keluGameInfo.SET_SAVE_OTAMESHI_COIN_ON();
                break;
            case COIN_AD_MOVIE_TICKET_COIN or COIN_AD_IMG_TICKET_COIN:
                keluGameInfo.SetSave_OtameshiTicket();
                break;
            case COIN_FB_SHARE_CANVAS:
                _MenuSystem.ADD_MM_FBSHARELINK_CNT();
                break;
        }
    }

    void ShowCheerer()
    {
        p_CharaObj.Active = true;
        task_CellFade.EntryTask_Kill(p_CharaObj, SCALE, IN, FigureInFrames);
    }

    void HideCheerer()
    {
        if (p_CharaObj.Active)
            task_CellFade.EntryTask_Kill(p_CharaObj, SCALE, OUT, FigureOutFrames);
    }

    void ShowThanks()
    {
        var holder = Ui.Group(Stage, "Chara2").Scaled(s_BaseScale, s_BaseScale, 1);
        m_CharaObj2 = Ui.Image(holder, p_CharaObj2).Object.At(VEC3_CHARA2_POS);
        Ui.Image(m_CharaObj2, p_CoinObj.Get<SpriteRenderer>()!.Sprite!).Object.At(VEC3_HAVECOIN_POS).Scaled(0.6f);
        Ui.Image(m_CharaObj2, p_ThanQ).Object.At(VEC3_THANQ_POS);
        task_CellFade.EntryTask_Kill(m_CharaObj2, SCALE, IN, FigureInFrames, useBase: true);
    }

    void SendThanksAway()
    {
        if (m_CharaObj2 == null) return;
        task_ModelCircleJump.Entry(
            m_CharaObj2, VEC3_CHARA2_JUMP_POS, F_CHARA2_JUMP_H, FigureOutFrames, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_Y, true);
        task_CellFade.EntryTask_Kill(m_CharaObj2, ALPHA, OUT, FigureOutFrames, killObject: true);
    }
}
