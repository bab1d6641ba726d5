/*
 * Fulfils the request that is being asked, an ordinary one before an extra one. AnswerRequests
 * picks the table, Answer goes through the request's parts and repeats each until the game calls
 * it clear, and Fulfil turns a part's category into cooking, combining, decorating or tasting.
 * Those last three first cook any dish that has no medal yet.
 */
using static Kelu.Game.Quest_Main;
using static Kelu.Game.Quest_Main.eQUEST_CATEGORY;
using Recipe = Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Tests;

// What Brom asks for, as his window tells it.
public sealed partial class WholeLife
{
    const int MostTries = 8;

    void AnswerRequests()
    {
        // One call answers one request at most. If neither kind is in play, both must be at their
        // end, so a request that hangs in some other state fails the test.
        if (GetQuestStatus() == eQUEST_STATUS.PLAY) Answer<Quest_PatternTbl>("request");
        else if (GetQuestStatus_Ex() == eQUEST_STATUS.PLAY) Answer<Quest_PatternTbl_Ex>("extra request");
        else Assert.Equal((eQUEST_STATUS.ENDALL, eQUEST_STATUS.ENDALL), (GetQuestStatus(), GetQuestStatus_Ex()));
    }

    void Answer<TLine>(string name)
        where TLine : IQuestLine
    {
        int row = QuestLine<TLine>.GetSaveNowQuest();
        for (int part = 0; part < QuestLine<TLine>.c_iQuestInfoMax; part++)
        {
            var wish = QuestLine<TLine>.DetailOf(row, part);
            // A part may need several dishes, so it is tried until it is clear. After eight vain
            // tries the assertion stops what would otherwise be an endless loop.
            for (int tries = 0; !QuestLine<TLine>.IsClear(part); tries++)
            {
                Assert.True(tries < MostTries, $"{wish.Category} {QuestLine<TLine>.RecipesOf(part)} isn't {name} {row + 1}.");
                Fulfil(wish.Category, QuestLine<TLine>.RecipesOf(part));
            }
        }
        Note("Met", $"{name} {row + 1}");
    }

    void Fulfil(eQUEST_CATEGORY category, (Recipe Main, Recipe Side) asked)
    {
        // NONE as the main dish means that the choice is free.
        var main = asked.Main != Recipe.NONE ? asked.Main : AnyDish(Recipe.NONE);
        switch (category)
        {
            case BROMGOCHI:
                // The guest is set for this one dish and cleared afterwards, or later dishes would
                // be cooked with him too.
                _player.Guest = "Brom tastes";
                Cook(main);
                _player.Guest = null;
                break;
            // A free side dish must differ from the main one, so AnyDish leaves that out.
            case COMBI: CookPair(main, asked.Side != Recipe.NONE ? asked.Side : AnyDish(main)); break;
            case SEAL: Decorate(main); break;
            case GOCHISOU: Taste(main); break;
            default: Cook(main); break;
        }
    }

    /// <summary>One that is new, or else any.</summary>
    Recipe AnyDish(Recipe butNot)
    {
        // At least one owned recipe must remain here, or the random pick below has nothing to
        // take. Find returns the default value when every dish has its medal, and the pattern
        // reads that as NONE.
        var own = OwnRecipes.FindAll(recipe => recipe != butNot);
        return own.Find(static recipe => !BookPieces.HasMedal(recipe)) is not Recipe.NONE and var untried
            ? untried
            : own[_dice.Next(own.Count)];
    }

    /// <summary>Only dishes that were cooked alone can be put together.</summary>
    void CookPair(Recipe main, Recipe side)
    {
        foreach (var recipe in (Recipe[])[main, side])
            if (!BookPieces.HasMedal(recipe)) Cook(recipe);
        // The order matters: combining starts from the main dish's card, and only then is the side
        // dish looked up.
        _player.OpenCard(main);
        Assert.True(_player.TryPressInTheBook("Combine"));
        _player.LeafTo(side);
        _player.LeaveTheBookBy("Make");
        _player.CookToTheEnd(stars: 3);
    }

    void Decorate(Recipe recipe)
    {
        if (!BookPieces.HasMedal(recipe)) Cook(recipe);
        _player.OpenCard(recipe);
        _player.LeaveTheBookBy("Diary");
        Hand.WaitUntil(() => Scenes.Find<task_DiaryCustom>() != null);
        Hand.Wait(1);
        // Drags the first seal from its place to the middle of the screen, which should leave
        // exactly one on the page.
        Hand.Swipe(Hand.PlaceOf(Scenes.Find("Kind0")!), Screen.Middle);
        Hand.Wait(0.5f);
        Assert.Equal(1, Scenes.Find<task_DiaryCustom>()!.GetNowSealNum());
        _player.GoToTheBook();
    }

    /// <summary>Takes some bites, and then clicks the heart as fast as it goes.</summary>
    void Taste(Recipe recipe)
    {
        if (!BookPieces.HasMedal(recipe)) Cook(recipe);
        _player.OpenCard(recipe);
        _player.LeaveTheBookBy("Taste");
        Hand.WaitUntil(static () => _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.OPEN);
        Hand.Wait(2);
        // The five bites lie side by side, at 0, 8, 16, 24 and 32 to the right of the middle.
        for (int bite = 0; bite < 5; bite++) Hand.Tap(Screen.Middle + new Vector2(8 * bite, 0));
        Hand.TapUntil("Enough", () => Scenes.Find("TastingScreen/Heart") is { ActiveInTree: true });
        Hand.Wait(4);
        // The number of clicks isn't fixed: the heart is tapped about ten times a second until the
        // stars of the result appear.
        while (Scenes.Find<task_ResultStar>() == null)
        {
            Hand.Tap("TastingScreen/Heart");
            Hand.Wait(0.1f);
        }
        _player.GoToTheBook();
    }
}
