using static Kelu.Game.Menu_Restaurant;
using Button = Kelu.Game.task_keluDialog_2DCom.eBUTTON_SELECT;

namespace Kelu.Game;

// Every dish stocks the restaurant, and now and then the player is invited there.
public sealed partial class Menu_RecipeResult_Hyouka2
{
    static readonly Vector3 VEC_POS_RECIPE_STOCK = Vector3.Zero;

    public SceneObject m_prefab_PopUp_RecipeStock = null!, m_prefab_keluDialog_2DCom = null!;
    public Sprite m_spriteRestaurantButton = null!, m_spriteLetsGo = null!;

    bool m_bGoRestaurant;
    task_PopUp_RecipeStock? m_compPopUp_RecipeStock;
    task_keluDialog_2DCom? m_compDialog2DCom_Restaurant;

    /// <summary>A failed dish isn't served, and nobody is invited to an empty restaurant.</summary>
    static bool HasDishes => Menu_Restaurant_Tbl.IsRecipeStock();

    bool IsFirstNoticeDue =>
        HasDishes && !_MenuSystem.CHK_MM_RESTAURANT_RESULT_FIRSTSKIP() && CheckRestaurant_OpenStatus(false) == OPEN_STAT._NONE
            && Rewards!.HadNeverStocked;

    public bool IsGoRestaurant() => m_bGoRestaurant;

    IEnumerator<Wait> ShowStock()
    {
        if (!GivesRewards) yield break;
        var (main, sub) = CookedRecipes;
        var popUp = m_compPopUp_RecipeStock = task_PopUp_RecipeStock.Entry(
            m_prefab_PopUp_RecipeStock, Object, VEC_POS_RECIPE_STOCK, m_spriteRecipeIcon_Array, main, sub, Rewards!.StockMain,
                Rewards.StockSub);
        (popUp.m_eLayer, popUp.m_prefabAreaKira) = (Layer, _sparkleTemplate);
        popUp.SetBlackBoard();
        yield return Wait.Until(() => popUp.m_bIsEnd);
        m_compPopUp_RecipeStock.Release();
    }

    IEnumerator<Wait> OfferRestaurant()
    {
        if (!GivesRewards) yield break;
        // Midnight may have passed since the dish was counted.
        ReckonDayAway();
        if (IsFirstNoticeDue)
        {
            var tutorial = keluDialog.EntryHappyRestaurant_Kokucih_Tutorial(m_prefab_keluDialog_2DCom, Object, Vector3.Zero);
            yield return Wait.Until(() => tutorial.GetButtonSelect() == Button.NEXT);
            yield return tutorial.Dismiss();
        }
        m_compDialog2DCom_Restaurant = MakeOffer();
        if (m_compDialog2DCom_Restaurant is not { } offer) yield break;
        offer.SetLayer(Layer);
        yield return Wait.Until(() => offer.GetButtonSelect() != Button.NONE);
        m_bGoRestaurant = offer.GetButtonSelect() == Button.OK;
        if (!m_bGoRestaurant) offer.SetOut();
    }

    task_keluDialog_2DCom? MakeOffer()
    {
        if (IsFirstNoticeDue)
        {
            _MenuSystem.SET_MM_RESTAURANT_RESULT_CLOSE();
            return keluDialog.EntryHappyRestaurant_Kokucih_First(m_prefab_keluDialog_2DCom, Object, m_spriteRestaurantButton,
                m_spriteLetsGo);
        }
        return CheckRestaurant_OpenStatus(false) switch
        {
            OPEN_STAT._NONE when !Rewards!.HadNeverStocked => RemindEverySecondTime(),
            OPEN_STAT._CL_OP => RemindEverySecondTime(),
            OPEN_STAT._STOP when keluSaveData.IS_SAVE_RESTAURANT_OPEN_TIME() && isNextDate(false) => RemindEverySecondTime(),
            OPEN_STAT._OPEN when HasDishes && !Rewards!.HadStock && !_MenuSystem.CHK_MM_RESTAURANT_RESULT_OPEN() => InviteOnce(),
            _ => null,
        };
    }

    task_keluDialog_2DCom? RemindEverySecondTime()
    {
        bool isDue = HasDishes && _MenuSystem.CHK_MM_RESTAURANT_RESULT_CLOSE();
        _MenuSystem.SET_MM_RESTAURANT_RESULT_CLOSE();
        return !isDue ? null : keluDialog.EntryHappyRestaurant_Kokucih(
            m_prefab_keluDialog_2DCom, Object, m_spriteRestaurantButton, m_spriteLetsGo, eKELU_TEXT.REST_MESS_OPEN);
    }

    task_keluDialog_2DCom InviteOnce()
    {
        _MenuSystem.SET_MM_RESTAURANT_RESULT_OPEN();
        return keluDialog.EntryHappyRestaurant_Kokucih_Go(m_prefab_keluDialog_2DCom, Object, m_spriteRestaurantButton,
            m_spriteLetsGo);
    }
}
