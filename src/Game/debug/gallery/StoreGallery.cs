/*
 * Walks through the store's pop-ups in an endless round. OnStarted starts the services and the
 * routine ShowAll, which holds a table of functions that each build one pop-up. The loop calls
 * one, gives it the settings common to all, waits for its end and releases it before it calls the
 * next. All of them share one picture, title and place.
 */
namespace Kelu.Game;

/// <summary>Shows the store's pop-ups; answering one brings the next.</summary>
sealed class StoreGallery : Component, IContent
{
    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_StorePopUps", () => Ui.Group(null, "Page").Add<StoreGallery>());

    protected override void OnStarted()
    {
        Launch.StartServices();
        Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Coral);
        StartRoutine(ShowAll());
    }

    IEnumerator<Wait> ShowAll()
    {
        var ware = Pictures.Shadowed("crown", 100);
        string title = keluTextTable.Get(eKELU_TEXT.IST_TITLE_00)!;
        var place = new Vector3(0, 0, -20);
        // Functions rather than finished pop-ups, so that each is built only when its turn comes;
        // built in advance, they would all lie on the page at once.
        Func<SceneObject>[] popUps =
        [
            () => PopUp_ItemStore_Check.SetInit(PopUp_ItemStore_Check.Template, Object, ware, 150, eITEM_STORE_SALE_PER.PER50,
                place, title, 1),
            () =>
            {
                // Unlike the first entry this one has no sale, and its icon and board are
                // recoloured after it is built, which is why the entry needs a body.
                var question = PopUp_ItemStore_Check.SetInit(PopUp_ItemStore_Check.Template, Object, ware, 600,
                    eITEM_STORE_SALE_PER.NONE, place, title, 1);
                PopUp_ItemStore.SetColorIcon(question, Palette.Sky);
                PopUp_ItemStore_Priced.SetBoardColor(question, Board_Common.BOARD_COL_DEF.PANEL_QUEST);
                return question;
            },
            () => PopUp_ItemStore_FewCoin.SetInit(PopUp_ItemStore_FewCoin.Template, Object, ware, 600, eITEM_STORE_SALE_PER.NONE,
                place, title, 1),
            () =>
            {
                // Built as the pop-up for too few coins, at price 0, then turned into a gift: the
                // price tag goes and the gift's text and button caption are put in.
                var consolation = PopUp_ItemStore_FewCoin.SetInit(PopUp_ItemStore_FewCoin.Template, Object, ware, 0,
                    eITEM_STORE_SALE_PER.NONE, place, title, 1);
                PopUp_ItemStore_Priced.SetNoEntryPriceTag(consolation);
                PopUp_ItemStore_FewCoin.SetModeItemGift_Coin(consolation, keluTextTable.Get(eKELU_TEXT.ITEM_GIFT_INFO_01)!,
                    keluTextTable.Get(eKELU_TEXT.BTN_YES)!, true, task_DispCoin.Template, 0);
                return consolation;
            },
            () => PopUp_ItemStore_Buy.SetInit(PopUp_ItemStore_Buy.Template, Object, ware, place, title, 1,
                MENUCHOICE_MODE.TOOL_COLOR_CHANGE),
            () => PopUp_ItemStore_Buy.SetInit(PopUp_ItemStore_Buy.Template, Object, ware, place, title, 1,
                MENUCHOICE_MODE.CHALLENGE),
            () => PopUp_ItemStore_NameDisp.SetInit(PopUp_ItemStore_NameDisp.Template, Object, eKELU_TEXT.IST_TITLE_00, place, 60,
                FONTTEXT_COLOR.W_PURPLE),
        ];
        foreach (var open in popUps)
        {
            var popUp = open();
            // These two settings apply to every pop-up, so they stand here once and the table
            // entries need only build and return.
            task_PopUpCom.SetBlackBoardData(popUp, keluFunc_Menu.ReadKelu_WhiteBoard());
            task_PopUpCom.SetButtonCheck_Auto(popUp, true);
            // The variable is declared inside the loop, so the condition asks about this round's
            // pop-up and no other.
            yield return Wait.Until(() => task_PopUpCom.CheckEnd(popUp));
            task_PopUpCom.Release(popUp);
        }
        // The next round builds the table and the picture anew.
        StartRoutine(ShowAll());
    }
}
