/*
 * Registers one scene that plays the restaurant's pop-ups in an endless round. When the component
 * starts, it brings up the services, draws a backdrop and starts a routine. The routine creates
 * one board at a time on this component's object, waits until that board reports its end, releases
 * it and only then creates the next. After the last board it starts itself anew, so the scene has
 * no end of its own.
 */
using Change = Kelu.Game.task_PopUp_Restaurant_OpenClose.PP_RST_OC_TYPE;

namespace Kelu.Game;

/// <summary>Shows the restaurant's signs and pop-ups one after the other.</summary>
sealed class RestaurantBoardGallery : Component, IContent
{
    static readonly RECIPE_NO_DEF[] Pair = [RECIPE_NO_DEF._002, RECIPE_NO_DEF._001];

    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_Restaurant_Boards", () => Ui.Group(null, "Page").Add<RestaurantBoardGallery>());

    protected override void OnStarted()
    {
        Launch.StartServices();
        Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Coral);
        StartRoutine(ShowAll());
    }

    IEnumerator<Wait> ShowAll()
    {
        var icons = keluFunc_Menu.ReadKelu_RecipeIconAll();
        var info = task_PopUp_Restaurant_Info.Entry(task_PopUp_Restaurant_Info.Template, Object);
        info.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        yield return Wait.Until(info.IsEnd);
        info.Release();

        var bonus = task_PopUp_Restaurant_DailyBonus.Entry(task_PopUp_Restaurant_DailyBonus.Template, Object);
        bonus.SetLevel(3);
        bonus.SetCoinNum(14);
        bonus.SetScreenStarPrefab(FrontEffects.AreaSparkleTemplate);
        yield return Wait.Until(bonus.IsEnd);
        bonus.Release();

        // MAX itself is left out, so the last sign shown is of the kind just before it.
        for (var kind = Change.CLOSE_TO_OPEN; kind < Change.MAX; kind++)
        {
            var sign = task_PopUp_Restaurant_OpenClose.Entry(task_PopUp_Restaurant_OpenClose.Template, Object, kind);
            yield return Wait.Until(sign.IsEnd);
            sign.Release();
        }
        foreach (var gain in (REST_LVLUP_RECEIVE[])[REST_LVLUP_RECEIVE.RECIPE, REST_LVLUP_RECEIVE.SKIP_RCP_GET])
        {
            var board = Menu_Restaurant_LvUp.Entry(Menu_Restaurant_LvUp.Template, Object, Vector3.Zero, gain);
            board.SetRecipeIcon(icons);
            board.m_bSetBlackBoard = true;
            yield return Wait.Until(board.IsEnd);
            board.Release();
        }
        // Pair[1] is _001, so the board appears first for _002 with no second recipe, then for
        // _002 together with _001.
        foreach (var side in (RECIPE_NO_DEF[])[RECIPE_NO_DEF.NONE, Pair[1]])
        {
            var stock = task_PopUp_RecipeStock.Entry(task_PopUp_RecipeStock.Template, Object, Vector3.Zero, icons,
                Pair[0], side, 20, 0);
            (stock.m_eLayer, stock.m_prefabAreaKira) = (eSYS_LAYER_DEF.eL_2D_LAST, FrontEffects.AreaSparkleTemplate);
            stock.SetBlackBoard();
            yield return Wait.Until(stock.IsEnd);
            stock.Release();
        }
        var explanation = task_PopUp_FoodonExp.SetInit(
            task_PopUp_FoodonExp.Template, Object, Vector3.Zero, keluFunc_Menu.ReadKelu_WhiteBoard());
        yield return Wait.Until(explanation.CheckEnd);
        explanation.Release();
        // A new routine takes the place of a loop. This one has nothing left to do afterwards, so
        // two rounds never show boards side by side.
        StartRoutine(ShowAll());
    }
}
