/*
 * Shows the outcome of one bonus card in a pop-up, either a coin picture with its amount or some
 * words of comfort, and runs the counter that pays the coins. Entry copies the template and notes
 * the kind, from which OnStarted builds the content. OnUpdate waits until the opening effect is
 * over, then starts the routine that counts the coins, waits for a push and plays the closing. The
 * owner polls isEnd and then calls Release.
 */
using static Kelu.Game.PP_CBONUS_TYPE;

namespace Kelu.Game;

/// <summary>What a card of the contest's bonus brings: coins, from much to little, or nothing.</summary>
public enum PP_CBONUS_TYPE
{
    /// <summary>
    /// Starting at -1 puts NEW_RECIPE at 0 and the coin kinds at 1 to 7. GetCoinEnum relies on that
    /// run being unbroken.
    /// </summary>
    NONE = -1,
    NEW_RECIPE,
    COIN_ANIM_A,
    COIN_ANIM_B,
    COIN_ANIM_C,
    COIN_ANIM_D,
    COIN_ANIM_E,
    COIN_ANIM_F,
    COIN_ANIM_G,
    LOSE_ANIM,
}

/// <summary>Shows a bonus and pays its coins, or comforts who got none. A push closes it, and its owner releases it.</summary>
public sealed class task_PopUp_ChallengeBonus : Component
{
    const float COIN_BASE_SIZE = 2.5f, SparkleFrames = 16;

    static readonly Vector3 TEXT_TITLE_POS = new(0, 155, -1), TEXT_INCLUDE_POS = new(0, -115, -1),
        TEXT_INCLUDE_LOSE_POS = new(0, -148, -1);
    static readonly Vector3 RIBBON_POS = new(0, 0, -1), COIN_POS = new(0, 0, -2), COIN_SCA = new(2, 2, 1),
        COUNTER_POS = new(0, 0, -5);
    static readonly Vector3 DECO_POS_00 = new(-190, 0, -1), DECO_POS_01 = new(190, 0, -1), DECO_ROT_01 = new(0, 0, 90);
    static readonly Vector3 LOSE_POS = new(0, 0, -2), LOSE_SCA = new(1.5f, 1.5f, 1);

    public SceneObject p_oText = null!, p_oCoin = null!, p_oRibbon = null!;
    public Sprite p_sprCoin = null!, p_sprLose = null!, p_sprDeco = null!;

    PP_CBONUS_TYPE m_eType = NONE;
    bool _isOpen, _hasEnded;

    public static SceneObject Template => UiTemplates.Of<task_PopUp_ChallengeBonus>();

    /// <summary>
    /// Maps by distance, so the reasons from COIN_CHALLENGE_BONUS_01 on must stand in the same
    /// order as the coin kinds: COIN_ANIM_C lies 2 after COIN_ANIM_A and gives the reason 2 after
    /// the first. NONE, NEW_RECIPE and LOSE_ANIM fall outside the range and bring no coins.
    /// </summary>
    public static eKELUCOIN GetCoinEnum(PP_CBONUS_TYPE type) => type is >= COIN_ANIM_A and <= COIN_ANIM_G
        ? eKELUCOIN.COIN_CHALLENGE_BONUS_01 + (type - COIN_ANIM_A)
        : eKELUCOIN.NONE;

    public static task_PopUp_ChallengeBonus Entry(SceneObject template, SceneObject? parent, PP_CBONUS_TYPE type,
        Vector3 position)
    {
        var popUp = Placing.Copy<task_PopUp_ChallengeBonus>(template, parent, position);
        popUp.m_eType = type;
        task_PopUpCom.SetInAnimPattarn(popUp.Object, POP_UP_ANIM_PATTARN.SHOP);
        return popUp;
    }

    public bool isEnd() => _hasEnded;

    public void Release() => task_PopUpCom.Release(Object);

    protected override void OnCreated() => task_PopUpCom.AddInit(Object);

    protected override void OnStarted()
    {
        task_PopUpCom.SetBlackBoardData(Object, keluFunc_Menu.ReadKelu_WhiteBoard());
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        p_oRibbon.Copy(Object).At(RIBBON_POS);
        // The same mapping decides here what is shown and in OnUpdate what is paid, so the two
        // can't differ.
        if (GetCoinEnum(m_eType) is not eKELUCOIN.NONE and var reason) ShowCoins(reason);
        else ShowComfort();
    }

    // The effect with which the pop-up opens would stop a routine of its own.
    protected override void OnUpdate()
    {
        // Without the flag, a further Run and with it a further payment would start in each frame
        // in which CheckWait still holds.
        if (_isOpen || !task_PopUpCom.CheckWait(Object)) return;
        _isOpen = true;
        StartRoutine(Run(GetCoinEnum(m_eType)));
    }

    void ShowComfort()
    {
        Placing.Sprite(p_sprLose, Object, LOSE_POS, Vector3.Zero, LOSE_SCA);
        AddText(keluTextTable.Get(eKELU_TEXT.CHA_WEEKLY_CONTEST), TEXT_TITLE_POS, 1);
        AddText(keluTextTable.Get(eKELU_TEXT.CHA_ZANNEN), TEXT_INCLUDE_LOSE_POS, 0.9f);
    }

    void ShowCoins(eKELUCOIN reason)
    {
        Placing.Sprite(p_sprCoin, Object, COIN_POS, Vector3.Zero, COIN_SCA);
        Placing.Sprite(p_sprDeco, Object, DECO_POS_00, Vector3.Zero, Vector3.One);
        Placing.Sprite(p_sprDeco, Object, DECO_POS_01, DECO_ROT_01, Vector3.One);
        AddText(keluTextTable.Get(eKELU_TEXT.CHA_GET_GOHOUBI), TEXT_TITLE_POS, 1);
        AddText($"+{task_DispCoinTbl.GetCoin(reason)}", TEXT_INCLUDE_POS, 1.6f);
    }

    IEnumerator<Wait> Run(eKELUCOIN reason)
    {
        var sparkle = FrontEffects.PopUpSparkle(Object);
        if (reason != eKELUCOIN.NONE)
        {
            sparkle.SetExecute_NoSe(SparkleFrames, -1);
            // Pushes are read only after the counter is through, so the pop-up can't be closed in
            // the middle of the payment.
            yield return Wait.For(StartRoutine(Pay(reason)));
        }
        yield return Wait.Until(() => task_PopUpCom.CheckPush(Object));
        sparkle.SetStop();
        task_PopUpCom.SetOut(Object);
        yield return Wait.Until(() => task_PopUpCom.CheckEnd(Object));
        // Set only when the closing has played, since the owner may release the pop-up as soon as
        // it sees this.
        _hasEnded = true;
    }

    IEnumerator<Wait> Pay(eKELUCOIN reason)
    {
        var counter = task_DispCoin.SetInit_DispOff(reason, p_oCoin, Object, COUNTER_POS)!;
        counter.SetBaseSize(COIN_BASE_SIZE);
        yield return Wait.For(StartRoutine(counter.CountAndGo()));
    }

    void AddText(string words, Vector3 place, float scale) =>
        ChallengeNotices.AddText(p_oText, Object, words, FONTTEXT_COLOR.W_ORANGE, place, scale);
}
