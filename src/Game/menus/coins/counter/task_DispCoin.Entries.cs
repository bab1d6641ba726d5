/*
 * Builds coin counters by copying a template object and setting the copy up. The entry forms
 * differ in where the amount comes from (looked up by reason, worked out from a recipe's rank and
 * score, or given directly), and they lead to Make, which places the copy and chooses its look.
 * The _Auto forms then pass the counter to RunAll, after which OnUpdate carries it from state to
 * state. The amount stays signed in s_ChangeNum, where a negative number is a price, while the
 * text shows it without its sign.
 */
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

// Making a counter, and its amount. Every form gives null for a template that carries no counter; those that end in _Auto
// pop in, pay and leave by themselves.
public sealed partial class task_DispCoin
{
    public const FONTTEXT_COLOR DISP_COIN_PLUS_FONT_COLOR = FONTTEXT_COLOR.B_BLACK;
    public const FONTTEXT_COLOR DISP_COIN_MINUS_FONT_COLOR = FONTTEXT_COLOR.RED_WHITE2;

    static readonly Color32 NG_COLOR = new(200, 200, 200, 255);
    static readonly Vector3 VEC_POS_TICKET = new(0, 0, -2);

    public qzFontText p_FontObj = null!;
    public Sprite p_TicketSprite = null!;

    eKELUCOIN m_eCoin;
    int s_ChangeNum;
    /// <summary>
    /// Set by BecomeTicket, so that Make writes no amount on a ticket.
    /// </summary>
    bool m_bCoinOff;

    public static task_DispCoin? SetInit(
        eKELUCOIN eCoin, SceneObject template, SceneObject? objOya, Vector3 vec3Pos, eSYS_LAYER_DEF eLayer = eL_2D_COM,
        bool bKeepWorld = true) =>
        Make(eCoin, task_DispCoinTbl.GetCoin(eCoin), template, objOya, vec3Pos, eLayer, bKeepWorld);

    /// <summary>
    /// The reason is NONE, so this form never makes a ticket and shows the given amount as it is.
    /// </summary>
    public static task_DispCoin? SetInitDirect(
        int iCoin, SceneObject template, SceneObject? objOya, Vector3 vec3Pos, eSYS_LAYER_DEF eLayer, bool bKeepWorld = true) =>
        Make(eKELUCOIN.NONE, iCoin, template, objOya, vec3Pos, eLayer);

    public static task_DispCoin? SetInit_Auto(
        eKELUCOIN eCoin, SceneObject template, SceneObject? objOya, Vector3 vec3Pos, float fScale, eSYS_LAYER_DEF eLayer) =>
        SetInit(eCoin, template, objOya, vec3Pos, eLayer)?.RunAll(fScale);

    public static task_DispCoin? SetInitRecipe_Auto(
        eKELUCOIN eCoin, MG_RANK_DEF eRank, int iScore, SceneObject template, SceneObject? objOya, Vector3 vec3Pos, float fScale,
        eSYS_LAYER_DEF eLayer) =>
        Make(eCoin, task_DispCoinTbl.GetCoinRecipe(eCoin, eRank, iScore), template, objOya, vec3Pos, eLayer)?.RunAll(fScale);

    public static task_DispCoin? SetInitDirect_Auto(
        int iCoin, SceneObject template, SceneObject? objOya, Vector3 vec3Pos, float fScale, eSYS_LAYER_DEF eLayer) =>
        SetInitDirect(iCoin, template, objOya, vec3Pos, eLayer)?.RunAll(fScale);

    /// <summary>A counter that stays hidden until <see cref="SetInAnim"/>.</summary>
    public static task_DispCoin? SetInit_DispOff(
        eKELUCOIN eCoin, SceneObject template, SceneObject? objOya, Vector3 vec3Pos, eSYS_LAYER_DEF eLayer = eL_2D_COM)
    {
        var counter = SetInit(eCoin, template, objOya, vec3Pos, eLayer);
        counter?.Object.Active = false;
        return counter;
    }

    public int GetCoinNo() => s_ChangeNum;

    public void SetCoinNo(int iCoin)
    {
        // Only the digits change here: the colour stays as ShowAmount last set it.
        s_ChangeNum = iCoin;
        p_FontObj.SetNumber(Math.Abs(iCoin));
    }

    /// <summary>
    /// Clears the text but keeps s_ChangeNum, from which SetCoinNumDispON can write it again.
    /// </summary>
    public void SetCoinNumDispOFF() => p_FontObj.SetText("");

    public void SetCoinNumDispON() => ShowAmount(p_FontObj, s_ChangeNum);

    /// <summary>Shows an amount of 0, which a new counter leaves blank.</summary>
    public void SetZeroDisp() => SetCoinNumDispON();

    internal static void ShowAmount(qzFontText text, int amount)
    {
        // The colour replaces the sign: -30 reads 30 in the minus colour, and 30 reads 30 in the
        // plus colour with a violet outline.
        text.SetNumber(Math.Abs(amount));
        text.SetColor(amount < 0 ? DISP_COIN_MINUS_FONT_COLOR : DISP_COIN_PLUS_FONT_COLOR);

        // Nothing in the kitchen is black.
        if (amount >= 0) text.SetColor_Outline(Palette.TextViolet.Darker(0.4f));
    }

    static task_DispCoin? Make(
        eKELUCOIN reason, int amount, SceneObject template, SceneObject? parent, Vector3 place, eSYS_LAYER_DEF layer,
        bool keepWorld = true)
    {
        // Tested before copying, so a template without a counter leaves no stray object behind,
        // and the Get on the copy can count on finding one.
        if (template.Get<task_DispCoin>() == null) return null;
        var copy = template.Copy(null, made => made.SetLayerOfTree((int)layer));
        copy.SetParent(parent, keepWorld);
        // Position and scale are set after SetParent, which would otherwise have the last word on
        // them. On layers other than these two X is mirrored: (120, 40, 0) becomes (-120, 40, 0).
        copy.LocalPosition = layer is eL_2D_COM or eL_2D_MGRESULT ? place : place with { X = -place.X };
        copy.LocalScale = Vector3.One;

        var counter = copy.Get<task_DispCoin>()!;
        (counter.m_eCoin, counter.s_ChangeNum) = (reason, amount);
        // Comes before the grey tint and the amount, since it adds a picture to be tinted and sets
        // the flag that keeps the amount off.
        if (reason is eKELUCOIN.COIN_AD_TICKET or eKELUCOIN.COIN_SUB_AD_TICKET) counter.BecomeTicket();
        if (!counter.CheckAnimOK_CoinNum()) qzModel_Material.SetColor_AllRendersEx(copy, NG_COLOR);
        if (amount != 0 && !counter.m_bCoinOff) counter.SetCoinNumDispON();
        return counter;
    }

    void BecomeTicket()
    {
        p_CoinObj.Active = false;
        // The ticket takes over p_CoinObj, so SetNowScale and the animations built on it move the
        // ticket instead of the hidden coin.
        p_CoinObj = Ui.Image(p_BaseObj, p_TicketSprite, name: "Ticket").Object.At(VEC_POS_TICKET);
        m_bCoinOff = true;
    }

    task_DispCoin RunAll(float scale)
    {
        // The size must be set first, because SetInAnim applies s_BaseScale at once. m_bRunAll
        // then makes Rest go on to the change and Pulse or Shake go on to the exit. The counter
        // ends in NONE with its object still there, so the caller releases it.
        SetBaseSize(scale);
        SetInAnim(false);
        m_bRunAll = true;
        return this;
    }
}
