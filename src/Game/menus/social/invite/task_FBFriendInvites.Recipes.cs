/*
 * Hands out the recipes for friends who play, pairing each place in FB_RECIPE_TBL with the friend
 * at the same place in the friend list. GiveRecipes works on the board and repeats present,
 * opening slot and Unlock while a place is due; GiveOneRecipe loads the friends itself and does
 * one round without slots. Both save through Unlock. BuildSlots has to run before the slots are
 * filled or opened.
 */
using static Kelu.Game.GameSecret;

namespace Kelu.Game;

// Each invited friend who plays earns the player one recipe, in a fixed order.
public sealed partial class task_FBFriendInvites
{
    const float SlotX = -262, SlotY = 180, SlotStep = 72, SlotScale = 0.66f;

    static readonly Vector3 VEC_POS_BLACKBOARD = new(0, 0, -29), VEC_POS_STATUS_CARD = new(0, 0, -30);

    RecipeSlot[] _slots = [];

    static Sprite[] RecipeIcons => keluFunc_Menu.ReadKelu_RecipeIconAll();

    /// <summary>
    /// Place 2 is due once three friends play, since 2 &lt; 3; with two friends it has to wait. A
    /// negative place is not due.
    /// </summary>
    static bool Is_FB_RecipeGetTiming() =>
        Get_FB_RecipeTblNo_Open() is >= 0 and var place && place < keluFacebook.FB_GetFriendData().Count;

    void BuildSlots(SceneObject board)
    {
        var row = Ui.Group(board, "Recipes", SlotX, SlotY);
        var icons = RecipeIcons;
        _slots = [.. FB_RECIPE_TBL.Select((recipe, place) => new RecipeSlot(row, icons, recipe, place * SlotStep, SlotScale))];
    }

    void ShowFriendsWhoPlay()
    {
        // Beyond the end of the friend list ElementAtOrDefault gives null, which clears the face:
        // with two friends, slots from place 2 on get none.
        foreach (var (place, slot) in _slots.Index()) slot.Show(keluFacebook.FB_GetFriendData().ElementAtOrDefault(place));
    }

    IEnumerator<Wait> GiveRecipes()
    {
        SetTouchOn(false);
        while (Is_FB_RecipeGetTiming())
        {
            // Both are read before Unlock, which moves the next open place on; the slot to open is
            // the one for the recipe being presented.
            var (place, recipe) = (Get_FB_RecipeTblNo_Open(), Get_FB_RecipeOpen());
            yield return Run(Present(recipe));
            yield return Run(_slots[place].Open(this));
            keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_FB_FRIEND, KELU_GAI_ACTION.eACTION_COMPLETE, KELU_GAI_LABEL.eLABEL_YES);
            yield return Run(ShowLoading(Unlock(recipe)));
        }

        // BeforeChoice starts this routine only when a recipe is due, so NONE here means the last
        // one has just been given, and the star is not shown again on later visits.
        if (Get_FB_RecipeOpen() == RECIPE_NO_DEF.NONE) yield return Run(ShowNewStar());
    }

    /// <summary>Does without the board, and leaves further recipes for another time.</summary>
    IEnumerator<Wait> GiveOneRecipe()
    {
        yield return Run(ShowLoading(LoadFriendsWhoPlay()));
        if (!Is_FB_RecipeGetTiming()) yield break;
        var recipe = Get_FB_RecipeOpen();
        yield return Run(Present(recipe));
        yield return Run(ShowLoading(Unlock(recipe)));

        static IEnumerator<Wait> LoadFriendsWhoPlay()
        {
            keluFacebook.FB_GetFriendListOnApp();
            yield return Wait.Until(static () => !keluFacebook.FB_IsFbProcessRun());
        }
    }

    IEnumerator<Wait> ShowNewStar()
    {
        var dark = keluFunc_Menu.EntryKelu_BlackBoard(
            keluFunc_Menu.ReadKelu_WhiteBoard(), Object, VEC_POS_BLACKBOARD, eSYS_LAYER_DEF.eL_2D_COM);
        yield return Run(Menu_StatusCard.ShowNewSmallStar(Object, VEC_POS_STATUS_CARD));
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
    }

    IEnumerator<Wait> Present(RECIPE_NO_DEF recipe)
    {
        var present = task_GetPresent.EntryRecipe(task_GetPresent.Template, Object.Parent, RecipeIcons, recipe);
        yield return Wait.Until(present.IsEnd);
        present.Release();
    }

    IEnumerator<Wait> Unlock(RECIPE_NO_DEF recipe)
    {
        // This has to come before the NONE check and the save, as both depend on the recipe being
        // counted as open. It is also what lets the loop in GiveRecipes come to an end.
        Set_FB_RecipeOpen(recipe);
        // Without the board the title celebrates the last recipe.
        if (!_onlyGivesRecipe && Get_FB_RecipeOpen() == RECIPE_NO_DEF.NONE) keluSaveData.SET_SAVE_FB_PACK_GET();
        keluSaveData.memCardChkWrite();
        var server = keluSaveServer.Entry(Object);
        server.Run_SendData();
        yield return Wait.Until(server.IsRunEnd);
        server.Release();
    }
}
