namespace Kelu.Tests;

/// <summary>The base of tests that use the recipe menu as a player does.</summary>
public abstract class BookTest : SaveTest
{
    protected const RECIPE_NO_DEF Steak = RECIPE_NO_DEF._001;

    protected static Menu_Combi Menu => Scenes.Find<Menu_Combi>()!;

    protected static task_CombiMenu Book => Scenes.Find<task_CombiMenu>()!;

    /// <summary>Starts a run in which the scenes behind these choices exist, be it as empty ones.</summary>
    protected void StartGame(params MENUCHOICE_MODE[] destinations)
    {
        RestartWith(catalogue =>
        {
            foreach (string scene in destinations.Select(_MenuSystem.SceneOf).Where(scene => !catalogue.HasScene(scene)))
                catalogue.Scene(scene, () => { });
        });
        Launch.StartServices();
    }

    /// <summary>Opens the menu and taps its notices away.</summary>
    protected void OpenBook()
    {
        Launch.Open(Menu_Combi.SceneName);
        PassNotices();
    }

    protected void PassNotices()
    {
        for (int tries = 0; tries < 30 && !Hand.TryWaitUntil(() => Scenes.Find<Menu_Combi>() is { IsIdle: true }, 2); tries++)
        {
            var close = Scenes.FindAll<task_SpriteButton>()
                .Where(button =>
                    button.GetButtonTouchOn() && button.IsButtonWait() && button.Object.GetInParents<task_CombiMenu>() == null)
                .OrderBy(button => button.Object.Name.Contains("Close")).LastOrDefault();
            Hand.Tap(close != null ? Hand.PlaceOf(close.Object) : Screen.Area.At(new(0.98f, 0.03f)));
        }
        Settle();
    }

    protected void Press(string button)
    {
        Hand.Tap(button);
        Settle();
    }

    protected void Settle()
    {
        Hand.Frames(3);
        Hand.WaitUntil(() => Menu.IsIdle);
        Hand.Frames(12);
    }

    /// <summary>Waits until a dish has been judged, and stays when the restaurant invites the player.</summary>
    protected void AwaitResult()
    {
        Hand.Frames(2);
        for (int tries = 0; tries < 60 && !Hand.TryWaitUntil(static () => Scenes.Find<Menu_RecipeResult>()!.IsIdle, 1); tries++)
        {
            foreach (string answer in (string[])["Next", "NG"])
            {
                if (RecipePlayer.OfferedButtons.Find(button => button.Object.Name == answer) is { } button)
                    Hand.Tap(button.Object);
            }
        }
        Hand.WaitUntil(static () => Scenes.Find<Menu_RecipeResult>()!.IsIdle, 1);
        Hand.Frames(3);
    }

    /// <summary>Presses a button and waits until the menu has asked for the next scene.</summary>
    protected void LeaveBy(string button, MENUCHOICE_MODE destination)
    {
        Hand.Tap(button);
        Hand.WaitUntil(() => Scenes.Current == _MenuSystem.SceneOf(destination));
    }

    /// <summary>Locks the recipes of the second page, and gives the player the ingredients for one of them.</summary>
    protected static RECIPE_NO_DEF OfferForItems(out IReadOnlyList<keluFoodon.eFOODON_TYPE> items)
    {
        for (int entry = 0; GameSecret.Get_SecretTbl_Entry(GAME_SECRET_PACK._001, entry) is { } row; entry++)
            keluGameInfo.DelSave_RecipeOpen(row.m_eRecipeNo);
        var recipe = GameSecret.Get_SecretTbl_Entry(GAME_SECRET_PACK._001, 1)!.m_eRecipeNo;
        items = keluFoodon.GetFoodonTbl(recipe)!.m_eFoodonNo_list;
        foreach (var item in items) keluSaveData.SET_SAVE_FOODON_COUNT_ADD(item, 1);
        return recipe;
    }

    /// <summary>Gives the player a result, and spares them the notice about the dojo that follows a first one.</summary>
    protected static void Cook(RECIPE_NO_DEF recipe, int score)
    {
        keluGameInfo.SetSave_RecipeResult(recipe, score);
        keluSaveData.SET_SAVE_DOUJYOU_POPUP_OPEN();
    }
}
