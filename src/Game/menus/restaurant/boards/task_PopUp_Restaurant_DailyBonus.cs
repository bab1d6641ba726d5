using static Kelu.Game.eCELLFADE_MODE;

namespace Kelu.Game;

/// <summary>Hands out the coins that a new day brings.</summary>
public sealed class task_PopUp_Restaurant_DailyBonus : ShownOnce
{
    const int HighestLevel = 10;

    /// <summary>If it were as large as the coin, its hearts would cover the title.</summary>
    const float CounterScale = 1.35f;

    static readonly Vector3 BOARD_SCA = new(0.9f, 0.8f, 1), TITLE_POS = new(0, 127, 0), BUTTON_OK_POS = new(0, -175, 0);
    static readonly Vector3 HEART_POS = new(-74, 46, -2), HEART_SCA = new(1.3f, 1.3f, 1), LEVEL_POS = new(-74, 46, -3);
    static readonly Vector3 COIN_POS = new(0, -30, 0), COIN_SCA = new(2, 2, 1);
    static readonly Vector3 MESS_POS = new(50, -100, 0), MESS_SCA = new(1.2f, 1.2f, 1);
    static readonly Vector3 DECO_POS_00 = new(235, 55, 0), DECO_SCA_00 = new(0.5f, 0.5f, 1), DECO_POS_01 = new(180, 7, 0);
    static readonly float CoinOutFrames = qzSysDef.qzCHG_FPS60(3);

    public SceneObject p_oPopup = null!, p_oCoin = null!;
    public Sprite p_sprHeart = null!, p_sprCoin = null!, p_oDecorate = null!;

    /// <summary>Called in the frame in which the coins are paid, so that both are in the save or neither.</summary>
    public Action? m_funcPaid;

    Vector3 m_v3PopupPos;
    int m_nLv = 1, m_nCoinNum;
    SceneObject? m_pfbScreenStar, m_objCoin_Sprt;

    public static SceneObject Template => SceneObject.Template(static () =>
        Ui.Group(null, "DailyBonus").Add(new task_PopUp_Restaurant_DailyBonus
        {
            p_oPopup = task_keluDialog_2DCom.Template,
            p_oCoin = task_DispCoin.Template,
            p_sprHeart = Symbols.Sticker(Symbol.Heart, 50),
            p_sprCoin = Symbols.Coin(56),
            p_oDecorate = Symbols.Sticker(Symbol.Star, 60),
        }).Object);

    public static task_PopUp_Restaurant_DailyBonus Entry(SceneObject template, SceneObject oParent) =>
        Placing.Copy<task_PopUp_Restaurant_DailyBonus>(template, oParent);

    /// <summary>From 1 to 10.</summary>
    public void SetLevel(int nLv)
    {
        m_nLv = Math.Clamp(nLv, 1, HighestLevel);
        if (m_nLv != nLv) qzDebug.Warning("can't set level becasue out of range.");
    }

    public void SetCoinNum(int nCoin)
    {
        m_nCoinNum = Math.Clamp(nCoin, 0, keluSaveData.GET_COIN_MAX());
        if (m_nCoinNum != nCoin) qzDebug.Warning("can't set coin num becasue out of range.");
    }

    public void SetPos(Vector3 position) => m_v3PopupPos = position;

    public void SetScreenStarPrefab(SceneObject template) => m_pfbScreenStar = template;

    protected override IEnumerator<Wait> Show()
    {
        var board = Build();
        board.SetIn();
        var sparkle = m_pfbScreenStar == null ? null
            : FrontEffects.DialogSparkle(m_pfbScreenStar, Object, eSYS_LAYER_DEF.eL_2D_COM);
        yield return Wait.Until(() => board.GetButtonSelect() == task_keluDialog_2DCom.eBUTTON_SELECT.OK);

        var paid = task_DispCoin.Pay(eKELUCOIN.NONE, m_nCoinNum);
        m_funcPaid?.Invoke();
        task_CellFade.EntryTask_Kill(m_objCoin_Sprt, eCELLFADE_TYPE.SCALE, OUT, CoinOutFrames, useBase: true);
        board.SetMessage("");   // the counter, in its place, tells the number
        var counter = task_DispCoin.SetInitDirect_Auto(
            m_nCoinNum, p_oCoin, Object, m_v3PopupPos + COIN_POS - 5 * Vector3.UnitZ, CounterScale, eSYS_LAYER_DEF.eL_2D_COM)!;
        counter.SetPaid(paid);
        SoundManager.playSE(SE.SE_JYOUCHU_ALL_RECOPE);
        yield return Wait.Until(counter.CheckAnimEnd);
        counter.Release();

        sparkle?.SetStop();
        yield return board.Dismiss();
    }

    task_keluDialog_2DCom Build()
    {
        var board = task_keluDialog_2DCom.EntryDialog(
            p_oPopup, Object, m_v3PopupPos, keluTextTable.Get(eKELU_TEXT.REST_DAILY_BONUS), $"×{m_nCoinNum}");
        board.SetSeIn(SE.MGCOM_JINGLE_SUCCESS);
        board.SetBoardScale(BOARD_SCA);
        board.SetColor(Board_Common.BOARD_COL_DEF.KOKUCHI_SPRING);
        board.SetPos_MessageTitle(TITLE_POS);
        board.SetPos_Message(MESS_POS);
        board.SetScale_Message(MESS_SCA);
        board.SetAnchor_Message(TextAnchor.MiddleLeft);
        board.SetButton_Ok(keluTextTable.Get(eKELU_TEXT.BTN_PRE_GET));
        board.SetPos_ButtonOk(BUTTON_OK_POS);
        board.SetBlackBoard(true);

        Decorate(board, 1);
        Decorate(board, -1);
        m_objCoin_Sprt = Add(board, p_sprCoin, COIN_POS, COIN_SCA);
        Add(board, p_sprHeart, HEART_POS, HEART_SCA);
        board.SetText($"{m_nLv}", LEVEL_POS, Vector3.Zero, Vector3.One, FONTTEXT_COLOR.W_PINK);
        return board;
    }

    void Decorate(task_keluDialog_2DCom board, int side)
    {
        var mirror = new Vector3(side, 1, 1);
        Add(board, p_oDecorate, mirror * DECO_POS_00, mirror * DECO_SCA_00);
        Add(board, p_oDecorate, mirror * DECO_POS_01, mirror);
    }

    static SceneObject Add(task_keluDialog_2DCom board, Sprite sprite, Vector3 position, Vector3 scale)
    {
        var icon = qzSprite.EntrySprite(sprite);
        board.SetIcon(icon, position, Vector3.Zero, scale);
        return icon;
    }
}
