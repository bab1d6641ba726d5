/*
 * Runs the restaurant for as long as it is open and has dishes, and then spends coins on its
 * furniture. ServeGuests loops over small steps: it answers a board if there is one, or else lets
 * ServeSomebody do the single most urgent thing. BuyFurniture works from a list made beforehand
 * and finds each piece on the board through LeafTo.
 */
using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Restaurant_Parts;
using Offer = Kelu.Game.task_CustomBoardTabs.ICON_OPEN_CHECK.RSLT;

namespace Kelu.Tests;

public sealed partial class WholeLife
{
    static Menu_Restaurant Room => Scenes.Find<Menu_Restaurant>()!;

    static task_CustomBoardTabs? FurnitureBoard => Scenes.Find<task_CustomBoardTabs>();

    /// <summary>
    /// A chair counts as free when the room returns something for its number; null rules it out.
    /// </summary>
    static ObjDat? FreeChair => Scenes.FindAll<ObjDat>()
        .Find(static piece => piece.bfDat.Category == _CATEGORY.CHAIR && Room.m_cmpParts.IsGetChair(piece.bno) != null);

    void ServeGuests()
    {
        GoFromTheTopMenu("Village", "Restaurant");
        Hand.PassBoards(static () => Menu_Restaurant.getStatClose() == Menu_Restaurant.STAT.OPEN);
        int guests = 0;
        // Twice the opening time is the limit, after which a restaurant that doesn't close fails
        // the test instead of looping forever.
        var latest = Calendar.Now.AddSeconds(2 * Menu_Restaurant_Tbl.CLOSE_TIME);
        while (GET_SAVE_RESTAURANT_STAT() == Menu_Restaurant.OPEN_STAT._OPEN && Menu_Restaurant_Tbl.IsRecipeStock())
        {
            Assert.True(Calendar.Now < latest, $"The restaurant stays at {Room.m_TimeCount} s.");
            if (!Hand.AnswerBoard()) ServeSomebody();
            Hand.Wait(0.3f);
            // The highest count is kept, so the note stays right even if the saved number is lower
            // by the end.
            guests = Math.Max(guests, GET_SAVE_RESTAURANT_DAY_CUSTOMER());
        }
        Note("Served", $"{guests} guests on level {GET_SAVE_RESTAURANT_LV() + 1}");
        BuyFurniture();
        _player.GoToTheBook();
    }

    /// <summary>
    /// The mode alone isn't enough: a heart that can't be seen can't be tapped either.
    /// </summary>
    static bool IsHeart(task_OkyakuFukidashi balloon) =>
        balloon.m_eMode == eMODE_FUKIDASHI.HEART && Hand.CanSee(balloon.Object.Descendant("Heart"));

    /// <summary>Takes a heart, hands over a dish or offers a seat.</summary>
    void ServeSomebody()
    {
        // The order is a ranking, and only one tap is made per call: hearts come before dishes,
        // and new guests are seated only when neither is waiting.
        if (Scenes.FindAll<task_OkyakuFukidashi>().Find(IsHeart) is { } balloon) Hand.Tap(balloon.Object.Descendant("Heart")!);
        else if (Scenes.FindAll<ServedDish>().Find(static dish => dish.IsReady) is { } dish) Hand.Tap(dish.Object);
        else if (Room.m_chara.IsTableWait() && FreeChair is { } chair) Hand.Tap(chair.Object);
    }

    /// <summary>One piece of each design that the restaurant's level allows.</summary>
    void BuyFurniture()
    {
        var pieces = Goals.Furniture.Where(static piece => GET_SAVE_RESTAURANT_ITEM(piece.Category, piece.Design) == 0
            && Room.Judge(piece.Category, piece.Design, out _) == Offer._NONE).ToList();
        if (pieces.Count == 0) return;
        Press("Furnish");
        int bought = 0;
        foreach (var (tab, category, design) in pieces)
        {
            // Categories count from 1 but the price table from 0. A coin must be left over, so a
            // piece for 50 isn't bought with 50 coins. The first piece that is too dear ends the
            // shopping, even if a cheaper one follows.
            if (Coins <= Menu_Restaurant_Tbl.ITEM_BUY_TBL[(int)category - 1][design].price) break;
            LeafTo(tab, design);
            Hand.TapWhenOffered("OK");
            Hand.WaitUntil(() => GET_SAVE_RESTAURANT_ITEM(category, design) > 0);
            bought++;
        }
        Note("Furnished", $"with {bought} pieces");
    }

    void LeafTo(int tab, int design)
    {
        // While there is no board yet, the comparison with null is false and the wait goes on.
        Hand.WaitUntil(static () => FurnitureBoard?.IsInWait() == true);
        Hand.Wait(1);
        var board = FurnitureBoard!;
        if (board.m_selTab != tab) Hand.Tap(Scenes.FindAll<task_CustomBoardTabOne>()[tab].m_objIcon);
        Hand.Wait(1);
        // The first design beyond a full page is slot 0 of page 1.
        var (page, slot) = Math.DivRem(design, task_CustomBoardTabs.ICON_MAX);
        // The wheel turns by the negative difference: from page 0 to page 2 it is -2.
        if (board.m_selPage != page) Hand.TurnWheel(board.m_selPage - page);
        Hand.WaitUntil(() => board.m_selPage == page);
        Hand.TapFurniture(slot);
    }
}
