/*
 * Spends coins in the store and picks presents for secret points. NextPurchase searches the whole
 * store afresh whenever it is read, keeps 300 coins back, and puts shelves without a sale first
 * and challenges first among equals. SpendCoins buys what it names until it names nothing;
 * ChoosePresents takes the presents whose categories aren't complete.
 */
using static Kelu.Game.MENU_ItemStore_OneKindData;

namespace Kelu.Tests;

// Spending coins, and choosing presents.
public sealed partial class WholeLife
{
    /// <summary>Kept for the games, the waters and the restaurant.</summary>
    const int Savings = 300;

    /// <summary>Something that the player can afford: first from shelves that have sold nothing yet, then a game.</summary>
    static (int Category, int Tab, int Place, int Color)? NextPurchase =>
    (
        from category in Enumerable.Range(0, CategoryCount)
        from tab in Enumerable.Range(0, GetTopTabNum(category))
        let shelf = Enumerable.Range(0, GetTblMaxNum(category, tab)).Select(place => GetStoreKindTblData(category, tab, place))
        from place in Enumerable.Range(0, GetTblMaxNum(category, tab))
        let row = GetStoreKindTblData(category, tab, place)
        where CheckCanBuy(row) && MENU_ItemStore.GetPrice(row) <= Coins - Savings
        from color in Enumerable.Range(0, GetColorNum(row))
        where !CheckItemHave(row, color)
        orderby shelf.Any(static row => GetItemHaveNum(row) > 0), row.CategoryNoTblNo != STORE_TBL_ENUM.CHALLENGE
        select ((int, int, int, int)?)(category, tab, place, color)
    ).FirstOrDefault();

    void SpendCoins()
    {
        // Shopping starts at 600 coins but doesn't stop below that. With 600, a first purchase may
        // cost up to 300; the loop then goes on as long as something is affordable above the
        // savings.
        if (Coins < Wealth || NextPurchase == null) return;
        GoFromTheTopMenu("More", "Store");
        Hand.PassBoards(static () => HandOnButtons.IsOffered("Category0"));
        // A null doesn't match this pattern, so the loop ends when nothing is left to buy. Each
        // purchase changes the coins and the sold shelves, so the next one has to be searched for
        // again.
        while (NextPurchase is var (category, tab, place, color))
        {
            var row = GetStoreKindTblData(category, tab, place);
            Hand.WaitUntil(static () => HandOnButtons.IsOffered("Return"));
            // An open tab can't be pressed.
            foreach (string way in (string[])["Button_Close", $"Category{category}", $"RightTab{category}", $"TopTab{tab}"])
                if (HandOnButtons.IsOffered(way)) Hand.TapWhenOffered(way);
            Hand.TapWhenOffered($"Goods{place}");
            if (row.CheckColorExist()) Hand.TapWhenOffered($"Color{color}");
            // Remembered before the purchase, so that the assertion can check that exactly the
            // price was taken.
            int coins = Coins;
            Hand.TapWhenOffered("OK");
            // This check also keeps the loop finite: an item that wasn't sold would be named again
            // and again.
            Assert.True(CheckItemHave(row, color) && Coins == coins - MENU_ItemStore.GetPrice(row), $"{row} wasn't sold.");
            Hand.TapWhenOffered("Close");
            Note("Bought", GetItemName(category, tab, place));
        }
        _player.GoToTheBook();
    }

    void ChoosePresents()
    {
        // Without points the trip is skipped and nothing is noted for the day.
        if (GameSecret_Item.GetSecret_PresentPoint() == 0) return;
        GoFromTheTopMenu("More", "Design", "Presents");
        Hand.WaitUntil(static () => Scenes.Current == MENU_GetPresent.SceneName);
        for (int present = 0; present < MENU_GetPresent.Presents.Length; present++)
        {
            // Presents that are already complete are passed over, so a later visit goes on where
            // an earlier one ended.
            if (GameSecret_Item.IsSecret_Complete(MENU_GetPresent.Presents[present].Category)) continue;
            Hand.TapWhenOffered($"Present_{present}");
            Hand.TapWhenOffered("Take");
            // Boards may follow the choice; the Return button shows that they are done with, and
            // only then is the result checked.
            Hand.PassBoards(static () => HandOnButtons.IsOffered("Return"));
            Assert.True(GameSecret_Item.IsSecret_Complete(MENU_GetPresent.Presents[present].Category));
            Note("Chosen as presents:", $"{MENU_GetPresent.Presents[present].Category}");
        }
        _player.GoToTheBook();
    }
}
