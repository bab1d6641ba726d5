using static Kelu.Game.BookPieces;
using static Kelu.Game.eCELLFADE_MODE;

namespace Kelu.Game;

/// <summary>
/// The player's card, with a large star for each present pack and a small one for each event pack. It can pay the coins
/// that the stars earn, be looked at, stand as an icon, or present a new star.
/// </summary>
public sealed partial class Menu_StatusCard : Component
{
    public enum MODE { COIN_GET, CARD_DISP, CARD_ICON, STAR_UP_L, STAR_UP_S, MAX }

    /// <summary>The effects for a new large star.</summary>
    public sealed class LoadObject
    {
        public SceneObject? spreadObj, kiraObj;
    }

    public const int STAR_L_MAX = 5, STAR_S_MAX = 11;

    const float FADE_FRM = 5, CNG_PRE_FRM = 50, COL_CNG_FRM = 30, STOP_FRM = 16, PUSH_FRM = 16, WAIT_FRM = 46;

    /// <summary>Long enough to read what the coins are for.</summary>
    const float ReadingFrames = 180;

    /// <summary>All that pops in, and the card within it.</summary>
    public SceneObject Main = null!, m_objCard = null!;

    /// <summary>Says below the card what it is, where no board does.</summary>
    public SceneObject Title = null!;

    public SceneObject m_ObjBoard = null!, Mark = null!, IconBadge = null!, UpArrow = null!, m_StarCoinBase = null!;

    /// <summary>Beside the card, so that the coins hide none of the stars that earned them.</summary>
    public SceneObject CoinPlace = null!;

    public qzFontText m_txtMul = null!;
    public task_SpriteButton EndButton = null!, m_compButtonInfo = null!;
    public LoadObject? m_LoadObject;

    /// <summary>Set if the coins have been paid already, and are only to be shown.</summary>
    public PaidCoins? Paid;

    /// <summary>How many large and small stars the card has.</summary>
    int Lno, Sno;

    /// <summary>How many of the large ones are new.</summary>
    int LCntNum = 1;

    MODE m_Mode;
    int m_L_CoinNum, m_S_MulNum;
    SceneObject[] m_StarL = [], m_StarS = [];
    Routine? _show;

    public static SceneObject Template => StatusCardTemplate.Card();

    public static LoadObject? Load(SceneObject? objOya, MODE eMode) => eMode != MODE.STAR_UP_L ? null : new()
    {
        spreadObj = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_Light_02_00),
        kiraObj = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira),
    };

    public static Menu_StatusCard Entry(SceneObject template, SceneObject? objOya, Vector3 vec3Pos, MODE eMode)
    {
        var card = template.Copy(objOya).Get<Menu_StatusCard>()!;
        (card.Object.LocalPosition, card.m_Mode) = (vec3Pos, eMode);
        (card.Lno, card.Sno) = (GameSecret.Get_PackOpenCnt_Present(), GameSecret.Get_PackOpenCnt_Event());
        return card;
    }

    /// <summary>Presents the star of an event pack that has just been completed, and what the stars earn.</summary>
    public static IEnumerator<Wait> ShowNewSmallStar(SceneObject owner, Vector3 place)
    {
        var card = Entry(Template, owner, place, MODE.STAR_UP_S);
        card.SetCoinPara(task_DispCoinTbl.PACK_COIN_DEF, task_DispCoinTbl.PACK_COIN_EVENT);
        yield return Wait.Until(card.IsProcEnd);
        card.Release();
    }

    /// <summary>What the stars of the player's card earn together.</summary>
    public static int CoinsFor(int large, int small) =>
        Math.Clamp(GameSecret.Get_PackOpenCnt_Present(), 0, STAR_L_MAX) * large
        + Math.Clamp(GameSecret.Get_PackOpenCnt_Event(), 0, STAR_S_MAX) * small;

    /// <summary>The coins that a large and a small star earn.</summary>
    public void SetCoinPara(int iLarge, int iSmall) => (m_L_CoinNum, m_S_MulNum) = (iLarge, iSmall);

    public void setLoadObject(LoadObject? clsLoadObject) => m_LoadObject = clsLoadObject;

    public void setStarUpCount(int iCount)
    {
        if (m_Mode == MODE.STAR_UP_L && iCount > 0) LCntNum = iCount;
    }

    /// <summary>The card turns to the layer's camera by itself.</summary>
    public void setLayer(eSYS_LAYER_DEF eLayer) => Object.SetLayerOfTree((int)eLayer);

    public bool IsProcEnd() => _show is { IsDone: true };

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        Lno = Math.Clamp(Lno, m_Mode == MODE.STAR_UP_L ? 1 : 0, STAR_L_MAX);
        Sno = Math.Clamp(Sno, m_Mode == MODE.STAR_UP_S ? 1 : 0, STAR_S_MAX);
        LCntNum = m_Mode == MODE.STAR_UP_L ? Math.Min(LCntNum, Lno) : 0;
        setColor(Lno - LCntNum, 1);
        m_StarL = PlaceStars(m_objCol_starL, Lno, Menu_StatusCard_StarCoin.MODE.L_PUT, m_L_CoinNum);
        m_StarS = PlaceStars(m_objCol_starS, Sno, Menu_StatusCard_StarCoin.MODE.S_PUT, 0);
        foreach (var star in m_Mode == MODE.STAR_UP_S ? m_StarS[^1..] : m_StarL[^LCntNum..]) star.Active = false;
        m_txtMul.SetText(m_S_MulNum != 0 ? $"x{m_S_MulNum}" : "");
        m_ObjBoard.Active = m_Mode == MODE.CARD_DISP;
        task_ModelEffect_Yureru.Change_Yureru(Mark, eMODELEFFECT_MODE_DEF.ROT_Z, 30, 20, 0, true, true);
        if (m_Mode == MODE.CARD_ICON) BecomeIcon();
        else _show = StartRoutine(Show());
    }

    SceneObject[] PlaceStars(SceneObject hollows, int count, Menu_StatusCard_StarCoin.MODE size, int coins) =>
        [.. hollows.Children[..count].ToArray()
            .Select(hollow =>
                Menu_StatusCard_StarCoin.Entry(m_StarCoinBase, m_objCard, hollow.LocalPosition, size, coins).Object)];

    void BecomeIcon()
    {
        m_objCard.LocalScale = new(0.4f, 0.4f, 1);
        Mark.LocalScale = new(1.5f, 1.5f, 1);
        IconBadge.Active = true;
        if (Lno < 1) UpArrow.Dim();
    }

    IEnumerator<Wait> Show()
    {
        SoundManager.playSE(SE.SE_JYOUCHU_HYOUKA_MOJI_HYOUJI);
        var entrance = task_ModelEffect_In.EntrySingle(Main, eME_IN_MODE._003_001, Object);
        entrance.SetSpeedPer(0.7f);
        task_DispCoin? counter = null;
        if (m_Mode == MODE.COIN_GET)
        {
            Title.Active = true;
            yield return FrameCounter.Frames(STOP_FRM);
            counter = ShowCoins();
        }
        yield return Wait.Until(entrance.Finish);
        counter?.SetChangeAnim();
        if (m_Mode == MODE.STAR_UP_S) yield return Play(PresentSmallStar());
        for (int star = Lno - LCntNum; star < Lno; star++) yield return Play(PresentLargeStar(star));
        yield return Play(m_Mode == MODE.CARD_DISP ? WaitForEndButton() : Linger());
        SoundManager.playSE(SE.SE_HOTDOG_TE_UGOKASU);
        yield return Wait.Until(Main.PopWatched(OUT, FADE_FRM)!.Get_End);
    }

    Wait Play(IEnumerator<Wait> sequence) => Wait.For(StartRoutine(sequence));

    task_DispCoin ShowCoins()
    {
        int coins = Paid?.Coins ?? CoinsFor(m_L_CoinNum, m_S_MulNum);
        var counter = task_DispCoin.SetInitDirect(coins, task_DispCoin.Template, CoinPlace, new(0, 0, -20),
            qzModelUtil.GetLayer(Object), true)!;
        if (Paid is { } paid) counter.SetPaid(paid);
        counter.s_BaseScale = 2;
        counter.SetInAnim();
        if (coins == 0) counter.SetZeroDisp();
        return counter;
    }

    IEnumerator<Wait> Linger()
    {
        yield return FrameCounter.Frames(PUSH_FRM);
        float frames = PUSH_FRM, longest = m_Mode == MODE.COIN_GET ? ReadingFrames : WAIT_FRM;
        yield return Wait.Until(() => CountPast(ref frames, longest) || qzInput.IsTpDatJust());
    }

    IEnumerator<Wait> WaitForEndButton()
    {
        while (true)
        {
            SetButtonsTouch(true);
            yield return Wait.Until(() => EndButton.IsButtonTouch() || m_compButtonInfo.IsButtonTouch());
            SetButtonsTouch(false);
            if (EndButton.IsButtonTouch()) yield break;
            var explanation =
                PopUp_StatusCard.Entry(PopUp_StatusCard.Template, Object, new(0, 0, -15), PopUp_StatusCard.POPUPMODE.NORMAL);
            yield return Wait.Until(explanation.isEnd);
            explanation.Release();
        }
    }

    void SetButtonsTouch(bool on)
    {
        EndButton.SetButtonTouchOn(on);
        m_compButtonInfo.SetButtonTouchOn(on);
    }
}
