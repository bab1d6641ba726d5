using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

// Making more of a dish.
public sealed partial class Menu_RecipeStockBoard
{
    const float Z_MAKE_BLACK = -30;

    IEnumerator<Wait> OfferToMake(RECIPE_NO_DEF recipe)
    {
        var dark = DarkenBoard();
        var maker = DishMaker.Build(Object, keluFunc_Menu.GetKelu_RecipeIcon(m_rcpIcon, recipe), m_Foodon, recipe);
        yield return Wait.For(StartRoutine(Appear(maker.Object)));
        int touched = RESULT_NONE;
        while (true)
        {
            maker.setButtonStockTouchOn(true);
            yield return Wait.Until(() => (touched = maker.isButtonTouchStock()) != RESULT_NONE);
            maker.setButtonStockTouchOn(false);
            if (touched != RESULT_FOOD) break;

            keluFunc_Menu.CloseKelu_BlackBoard(dark);
            Scale(maker.Object, OUT);
            yield return Wait.For(StartRoutine(ListIngredients()));
            keluFunc_Menu.ReleaseKelu_BlackBoard(dark);
            dark = DarkenBoard();
            Scale(maker.Object, IN);
            yield return FrameCounter.Frames(FADE_FRM);
        }
        if (touched == RESULT_MAKE) yield return maker.Celebrate();

        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        Scale(maker.Object, OUT);
        yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        keluFunc_Menu.ReleaseKelu_BlackBoard(dark);
        maker.Object.Destroy();
        if (touched == RESULT_MAKE) yield return Wait.For(StartRoutine(Make(recipe)));
    }

    /// <summary>The ingredients go in the frame in which the dishes come, so that none are lost if the game ends.</summary>
    IEnumerator<Wait> Make(RECIPE_NO_DEF recipe)
    {
        if (m_rest_main == null)
        {
            keluFoodon.SetSave_SubFoodonNo(recipe);
            Menu_Restaurant_Tbl.setStockRecipe(recipe);
            Refresh();
            yield break;
        }
        yield return Wait.For(StartRoutine(Withdraw()));
        keluFoodon.SetSave_SubFoodonNo(recipe);
        m_rest_main.setClocheMake(recipe);
        yield return Wait.Until(m_rest_main.isClocheMake);
        Refresh();
        _dark = Darken();
        Scale(m_main, IN);
        yield return FrameCounter.Frames(FADE_FRM);
    }

    SceneObject DarkenBoard() => keluFunc_Menu.EntryKelu_BlackBoardEx(Object, new(0, 0, Z_MAKE_BLACK), eL_2D_LAST);
}
