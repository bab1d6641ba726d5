/*
 * Lets the player step through the difficulties of a recipe. The choice lives in keluGameInfo's
 * rank: OfferDifficulties limits it when the card is laid out, setDiff moves it on, and entryDiff
 * reads it to draw icon and name. The button's refusal has to be settled before entryDiff, which
 * picks its colours by it.
 */
using static Kelu.Game.MG_RANK_DEF;

namespace Kelu.Game;

// The button that steps through the difficulties which the player has earned.
public sealed partial class task_CombiSubMenu
{
    public task_SpriteButton m_compSpButton_Difficulty = null!;
    public qzFontText m_compText_Difficulty = null!;
    public SceneObject m_obj_DiffIcon_Oya = null!;

    SceneObject? m_objDiffIcon;

    /// <summary>
    /// The comparisons here and the + 1 in setDiff rely on the enum rising from EASY through NORMAL
    /// to HARD.
    /// </summary>
    MG_RANK_DEF getDiffMax() =>
        keluGameInfo.IsSave_DifficultyClear(NORMAL, Main, Side) ? HARD
        : BookPieces.RankOf(Main, Side) == RECIPE_RANK_DEF.PERFECT ? NORMAL
        : EASY;

    /// <summary>A difficulty beyond those earned becomes the highest when the card opens, and later starts over.</summary>
    MG_RANK_DEF chkDiff(MG_RANK_DEF eRank, bool bInit) => eRank <= getDiffMax() ? eRank : bInit ? getDiffMax() : EASY;

    void OfferDifficulties()
    {
        if (getDiffMax() == EASY) m_compSpButton_Difficulty.Disable(keluMgNameText.Shared("GoldFirst"));
        else m_compSpButton_Difficulty.SetButtonSE(BUTTON_SE_DEF.KETTEI, false, SE.SE_NONE, SE.CLOSE_GARDEN_POINT);
        keluGameInfo.SET_MG_RANK(chkDiff(keluGameInfo.GET_MG_RANK(), bInit: true));
        if (keluGameInfo.GET_MG_RANK() < getDiffMax()) m_compSpButton_Difficulty.SetButtonAnimAction();
    }

    void setDiff()
    {
        // With NORMAL as the highest, EASY steps to NORMAL; the next step, HARD, is too high and
        // wraps to EASY.
        var next = chkDiff(keluGameInfo.GET_MG_RANK() + 1, bInit: false);
        keluGameInfo.SET_MG_RANK(next);
        entryDiff();
        if (next < getDiffMax()) m_compSpButton_Difficulty.SetButtonAnimAction_Direct();
        else m_compSpButton_Difficulty.SetButtonAnimActionStop();
    }

    void entryDiff()
    {
        m_compMenuCombi.ReleaseDiff_Local(m_objDiffIcon);
        m_objDiffIcon = m_compMenuCombi.EntryDiff_Local(m_obj_DiffIcon_Oya);
        var (name, color) = keluGameInfo.GET_MG_RANK() switch
        {
            HARD => (eKELU_TEXT.RNK_HARD, 0xEE003Du),
            NORMAL => (eKELU_TEXT.RNK_NORMAL, 0xDD6500u),
            _ => (eKELU_TEXT.RNK_EASY, 0x0061E7u),
        };
        m_compText_Difficulty.SetText(keluTextTable.Get(name));
        // Disable leaves ERROR in this field, so a refused button gets a greyed icon and keeps its
        // disabled text colour.
        if (m_compSpButton_Difficulty.m_eButton_SeNo == BUTTON_SE_DEF.ERROR) m_objDiffIcon.Dim();
        else m_compText_Difficulty.SetColors(Palette.Rgb(color), Color.White);
    }
}
