/*
 * Runs the boards that stand between the fanfare and the title's buttons. PlayFanfare starts
 * ShowBoards, which runs each board as a nested routine and waits for its end, so that one follows
 * another. Most of them belong to the first start; the kanji question can also come later.
 * ReadSocialPresents fills the social fields earlier, from OnCreated, and GiveSocialPresents uses
 * them. At its end ShowBoards itself moves the title on, either to the buttons or straight to the
 * services.
 */
using static Kelu.Game._MenuSystem;

namespace Kelu.Game;

// The boards that come before the buttons, one after another.
public partial class Menu_Title
{
    const string FirstVersionWithKanji = "1.28.0";

    static readonly Vector3 VEC_POS_INFOBOARD = new(0, 0, -5);
    static readonly Vector3 VEC_POS_COIN_BONUS_CHANCE = new(0, 0, -10);

    public SceneObject m_prefabDialog = null!, m_prefab_GetCoinBonusChance = null!, m_prefabInfoStickers = null!;
    public SceneObject m_prefabtask_FB_PresentFunc = null!, m_prefabGetPresent_Recipe = null!;

    /// <summary>
    /// The same array goes to LoadReciep when the title is created and to the present's Entry
    /// later, so it must not be replaced in between.
    /// </summary>
    readonly QZ_FILE_SERVER_DATA?[] m_file_FBInviteRecipe = new QZ_FILE_SERVER_DATA?[1];
    RECIPE_NO_DEF m_eFBInvite_RecipeNo;
    int m_iFBInvite_Coin;
    bool m_bFBRecipeComplete;

    /// <summary>Whether the present for opening every recipe of the social pack is due.</summary>
    public static bool LoadFBRecipeComplete() =>
        qzFB.HasNetwork && !keluSaveData.GET_SAVE_FB_PACK_GET() && GameSecret.Get_FB_RecipeTblNo_Open() == -1;

    protected virtual bool ThanksForUpdate => true;

    static bool IsKanjiNoticeDue() =>
        IS_MM_UPDATEUSER() && !IS_POPUP_DISP(MAINMENU_INFO.POPUP_TYPE.FIRST_KANJI)
        && qzLanguage.GetSysLanguage() == LANGUAGE_CODE.JAPANESE
        && qzSystem.GetVersion_Int(GET_MM_PRE_UPDATE_VERSION()) < qzSystem.GetVersion_Int(FirstVersionWithKanji);

    void ReadSocialPresents()
    {
        m_eFBInvite_RecipeNo = keluFacebook.FBInvite_GetSchemeRecipe();
        m_iFBInvite_Coin = keluFacebook.FBInvite_GetSchemeCoin();
        task_GetPresent_Recipe.LoadReciep(m_eFBInvite_RecipeNo, m_file_FBInviteRecipe);
        // The answer is taken once, at creation, so what happens on the log-in board does not
        // change it.
        m_bFBRecipeComplete = LoadFBRecipeComplete();
    }

    /// <summary>
    /// The returned wait ends when the nested routine does, which is what keeps two boards from
    /// overlapping.
    /// </summary>
    protected Wait Run(IEnumerator<Wait> steps) => Wait.For(StartRoutine(steps));

    IEnumerator<Wait> ShowBoards()
    {
        if (m_bFirstStart)
        {
            if (IS_MM_UPDATEUSER() && ThanksForUpdate) yield return Run(ShowUpdateGift());
            if (GET_GET_SEASONBG_NO() != 0) yield return Run(GiveSeasonWall());
            if (GET_T_SHIRT_GET_TIMING_FLAG()) yield return Run(GiveTShirt());
            yield return Run(GiveSocialPresents());
            // A new player, for whom the first event is still set, gets no information board.
            if (!GET_MM_FIRSTEVENT())
            {
                // The information loads alongside the title, so its result can be judged only once
                // the state is no longer LOAD. After an error the board is left out and the
                // sequence goes on.
                yield return Wait.Until(static () => !IsLoadingInformation());
                keluJSON.SetGAI_Load_InfoStat();
                if (keluJSON.IsLoad_InfoStat() != QZ_FILEIO_SERVER_STATE.ERROR) yield return Run(ShowInformation());
            }

            if (CHK_MM_MODE_OTAMESHI() && keluGameInfo.CHK_SAVE_OTAMESHI_COIN_ON()
                && Menu_GetCoinBonusChance.CheckCanPlay_Weekend())
                yield return Run(PlayCoinChance());
        }

        if (IsKanjiNoticeDue()) yield return Run(AskForKanji());
        // Here the flag is set only if the player accepted the kanji question. The buttons are
        // then skipped, and Leave goes to the languages.
        if (m_bLanguageOn) m_iProc = Step.StartServices;
        else ShowButtons();
    }

    IEnumerator<Wait> GiveSocialPresents()
    {
        var logIn = task_FB_PresentFunc.SetInit(m_prefabtask_FB_PresentFunc, Object, false);
        yield return Wait.Until(logIn.CheckEnd);
        logIn.Release();

        var invite = task_GetPresent_Recipe.Entry(
            m_prefabGetPresent_Recipe, Object, m_iFBInvite_Coin, m_eFBInvite_RecipeNo, m_file_FBInviteRecipe);
        yield return Wait.Until(invite.IsEnd);
        invite.Release();

        if (!m_bFBRecipeComplete) yield break;
        // The same template serves a second time; SetMode_FBRecipeComplete is what sets this run
        // apart from the log-in above.
        var pack = task_FB_PresentFunc.SetInit(m_prefabtask_FB_PresentFunc, Object, false);
        pack.SetMode_FBRecipeComplete();
        yield return Wait.Until(pack.CheckEnd);
        pack.Release();
    }

    protected virtual IEnumerator<Wait> ShowInformation()
    {
        var board = task_InfoStickers.EntryInfoBoard(m_prefabInfoStickers, Object, VEC_POS_INFOBOARD);
        board.m_prefab_BlackBoard = _whiteBoardTemplate;
        yield return Wait.Until(board.IsEnd);
        board.Release();
    }

    IEnumerator<Wait> PlayCoinChance()
    {
        var chance = Menu_GetCoinBonusChance.Entry(
            m_prefab_GetCoinBonusChance, VEC_POS_COIN_BONUS_CHANCE, Menu_GetCoinBonusChance.MostCoins);
        yield return Wait.Until(chance.IsProcEnd);
        chance.Release();
        // Written once the game of chance is over and released.
        keluSaveData.memCardChkWrite();
    }

    IEnumerator<Wait> AskForKanji()
    {
        var dialog = keluDialog.EntryKanji_Oshirase(m_prefabDialog, Object);
        // Marked as soon as the dialog is up, so either answer keeps the question from coming
        // back.
        SET_POPUP_DISP(MAINMENU_INFO.POPUP_TYPE.FIRST_KANJI);
        yield return Wait.Until(() => dialog.GetButtonSelect() != task_keluDialog_2DCom.eBUTTON_SELECT.NONE);
        // OK sets both flags: the title leaves for the languages, yet ConnectServices still starts
        // everything. The language button alone leaves m_bStartFBInit false.
        m_bLanguageOn = m_bStartFBInit = dialog.GetButtonSelect() == task_keluDialog_2DCom.eBUTTON_SELECT.OK;
        // After OK the dialog is left standing while the title closes; only a refusal dismisses
        // it.
        if (m_bLanguageOn) yield break;

        yield return dialog.Dismiss();
    }
}
