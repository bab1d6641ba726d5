/*
 * Chooses Kelu's words and poses from what the book shows. CommentOnBook compares the book's mode
 * and page with those it last saw and passes a comment to SetKeluMessage, which has ActOut strike
 * the pose and then puts up the text. MeetKelu fetches the figure first; while there is none, the
 * messages still appear but the poses are skipped.
 */
using static Kelu.Game.eKELUCOMMENT;
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;

namespace Kelu.Game;

// What Kelu says and does while the player leafs through the book.
public sealed partial class Menu_Combi
{
    static readonly Vector3 VEC_POS_KELUMESSAGE = new(258, -232, 10);
    static readonly float WelcomeFrames = qzSysDef.qzCHG_FPS60(240);

    /// <summary>What the book showed in the last frame.</summary>
    eCM_TYPE m_eCombieMode;

    /// <summary>
    /// Spent by WordOnSideRecipes, so that the first-time comment is given once.
    /// </summary>
    bool m_bFirstCombiMess;

    public void SetKeluMessage(eKELUCOMMENT eComment)
    {
        var board = _proc.m_clsKeluMessage;
        // The same comment is not repeated while its board is open, which keeps repeated calls
        // from restarting the pose.
        if (board != null && _proc.m_eComment == eComment && !board.isClosed()) return;
        ActOut(eComment);
        // The former board is passed in and the returned one kept, so later calls must use the
        // stored result.
        board = KeluMessageEx.SetKeluMessageEx(board, Object, eComment, 0, 0, eSYS_LAYER_DEF.eL_2D_COM);
        board.SetPosion(VEC_POS_KELUMESSAGE);
        if (eComment is MESS_KELU_U180 or MESS_KELU_U190 or MESS_KELU_U520 or MESS_KELU_U690 or MESS_KELU_U710)
            board.SetNoClosed();
        board.useMenuBack();
        (_proc.m_clsKeluMessage, _proc.m_eComment) = (board, eComment);
    }

    public void SetDoujyouOepn_KeluAction()
    {
        m_compKeluControl?.SetAnim_KeluControl(Body.GATTU_SMALL, Eye.RECOVRY_SUCCESS, Mouth.NORMAL);
        keluSound.KeluVoicePlay(SoundManagerTable.eKELU_VOICE_YATTANE);
    }

    void MeetKelu()
    {
        m_compKeluControl = keluControl.Get_compKeluControl();
        // The mode is read before the figure's data is loaded again, as this is how the screen
        // learns that the player comes from the dojo.
        m_bRetDoujyouGame = m_compKeluControl?.IsMode_Doujyou() == true;
        if (m_bRetDoujyouGame) m_compKeluControl!.Load_KeluIshouData();
        ActOut(MESS_KELU_U010);
    }

    /// <summary>
    /// A comment without a case, such as MESS_KELU_U510 or MESS_KELU_U520, leaves the current pose
    /// alone.
    /// </summary>
    void ActOut(eKELUCOMMENT comment)
    {
        if (m_compKeluControl is not { } kelu) return;
        switch (comment)
        {
            case MESS_KELU_U010 or MESS_KELU_U640:
                kelu.SetKeluAnim_RetAnim(Body.YAREYARE, Eye.RESULT_GOOD, Mouth.NORMAL, true, WelcomeFrames);
                break;
            case MESS_KELU_U180 or MESS_KELU_U190 or MESS_KELU_U710:
                kelu.SetAnim_KeluControl(Body.RECOVRY_SUCCESS, Eye.RECOVRY_SUCCESS, Mouth.RESULT_VERYGOOD);
                break;
            case MESS_KELU_U420 or MESS_KELU_U720:
                kelu.SetKeluAnim_RetAnim(Body.SMISS1, Eye.SMISS2_FUSHIME, Mouth.NORMAL, true);
                break;
            case MESS_KELU_U680:
                kelu.SetKeluAnim_RetAnim(Body.YAREYARE, Eye.RECOVRY_SUCCESS, Mouth.NONE, false);
                break;
            case MESS_KELU_U690:
                kelu.SetKeluAnim_RetAnim(Body.RESULT_VERYGOOD, Eye.RECOVRY_SUCCESS, Mouth.NONE, false);
                break;
        }
    }

    /// <summary>
    /// Reacts to changes only. Entering PAGE01 from another mode asks WordOnSideRecipes, whereas
    /// turning a page within it gives MESS_KELU_U640; the same mode and page again give nothing.
    /// </summary>
    void CommentOnBook()
    {
        var (before, now) = (m_eCombieMode, Book.m_eCombieMode);
        m_eCombieMode = now;
        if (now == eCM_TYPE.PAGE00 && (before != now || Book.m_iPage != _proc.m_iPage_Kettei00))
        {
            SetKeluMessage(MESS_KELU_U640);
            _proc.m_iPage_Kettei00 = Book.m_iPage;
        }
        else if (now == eCM_TYPE.PAGE01 && (before != now || Book.m_iPage != _proc.m_iPage_Kettei01))
        {
            SetKeluMessage(before == now ? MESS_KELU_U640 : WordOnSideRecipes());
            _proc.m_iPage_Kettei01 = Book.m_iPage;
        }
        else if (before != now)
        {
            bool isOneRecipe = now is eCM_TYPE.SUBMENU00 or eCM_TYPE.SUBMENU_BROM;
            // Forgets the side page, since a single recipe is on show again.
            if (isOneRecipe) _proc.m_iPage_Kettei01 = -1;
            SetKeluMessage(isOneRecipe && before == eCM_TYPE.PAGE01 ? MESS_KELU_U510 : MESS_KELU_U690);
        }
    }

    eKELUCOMMENT WordOnSideRecipes()
    {
        // Checked before the first-time flag, so a page with fewer than two recipes does not use
        // up that comment.
        if (Book.GetPage_RecipeMax() < 2) return MESS_KELU_U420;
        if (!m_bFirstCombiMess) return MESS_KELU_U640;
        m_bFirstCombiMess = false;
        return MESS_KELU_U400;
    }
}
