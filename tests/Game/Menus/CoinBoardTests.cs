/*
 * Plays through the windows that offer something for an advert, from opening to the end of their
 * procedure. GoOnline comes first: it attaches the sample network, without which there is no
 * advert, and fills the purse. A board is then opened for a place, its buttons are tapped, and
 * purse, ingredients and the board's own answers are compared. Purse and ingredient counts live in
 * the save data, so the checks read them from there and not from the board.
 */
using static Kelu.Game.eOTAMESHI_KOUKOKU;
using static Kelu.Game.keluCoinGetBoard;
using static Kelu.Game.keluSaveData;
using PROC_MODE = Kelu.Game.keluCoinGetBoard.PROC_MODE;

namespace Kelu.Tests;

/// <summary>The offers of coins, ingredients and chum for an advert, with a network that has some.</summary>
public sealed class CoinBoardTests : UiTest
{
    /// <summary>
    /// CardOfAllPacks comes on top of an advert's own coins, whole for a video and half for a
    /// picture: 8 + 10 against 2 + 5.
    /// </summary>
    const int Purse = 60, CardOfAllPacks = 10;

    SampleAdverts _network = null!;

    /// <summary>
    /// The range leaves out the first and the last value of the enum and sums the saved counts of
    /// those between.
    /// </summary>
    static int Ingredients =>
        Enum.GetValues<keluFoodon.eFOODON_TYPE>()[1..^1].Sum(static kind => GET_SAVE_FOODON_COUNT(kind));

    /// <summary>By the place of the offer: what a video, or else a picture, earns in coins and in ingredients.</summary>
    public static TheoryData<string, bool, int, int> Offers => new()
    {
        { "recipes", true, 8 + CardOfAllPacks, 1 }, { "recipes", false, 2 + CardOfAllPacks / 2, 1 },
        { "store", true, 8 + CardOfAllPacks, 1 }, { "restaurant", true, 0, 2 }, { "restaurant", false, 0, 1 },
        { "theater", true, 2, 0 }, { "theater with food", true, 2, 1 },
    };

    [Theory]
    [MemberData(nameof(Offers))]
    public void AnAdvertWatchedToItsEndEarnsItsRewardOnce(string place, bool hasFilms, int coins, int ingredients)
    {
        GoOnline(hasFilms);
        var board = Open(place, hasFilms);
        int before = Ingredients;
        Hand.TapWhenOffered("Watch");
        // A picture stays until it is closed, while a video must be left to run out, since closing
        // it early forfeits the reward.
        if (!hasFilms) Hand.TapWhenOffered(SampleAdverts.CloseButton);
        // Either kind of reward raises this sum, so one condition serves places that pay coins,
        // ingredients or both. Both must be booked together, because the exact amounts are
        // compared right after it.
        Hand.WaitUntil(() => GET_SAVE_PLAY_KELUCOIN() + Ingredients > Purse + before);
        Assert.Equal((Purse + coins, before + ingredients), (GET_SAVE_PLAY_KELUCOIN(), Ingredients));

        Hand.WaitUntil(board.IsProcEnd, 60);

        // Compared again once the board has finished, because its closing must not pay a second
        // time.
        Assert.Equal((Purse + coins, before + ingredients), (GET_SAVE_PLAY_KELUCOIN(), Ingredients));
        Assert.Equal((true, NONE), (board.IsAdKoukou(), board.GetKokuchiBtn()));
    }

    [Fact]
    public void AVideoClosedBeforeItsEndUsesTheOfferAndEarnsNothing()
    {
        GoOnline();
        var board = Open("recipes", hasFilms: true);
        Hand.TapWhenOffered("Watch");
        Hand.TapWhenOffered(SampleAdverts.CloseButton);
        Hand.WaitUntil(board.IsProcEnd);
        // The purse stays at 60, yet the offer counts as used; declining it, in contrast, leaves
        // it standing.
        Assert.Equal((Purse, true), (GET_SAVE_PLAY_KELUCOIN(), board.IsAdKoukou()));
    }

    [Fact]
    public void AnOfferThatIsDeclinedStays()
    {
        GoOnline();
        var board = Open("recipes", hasFilms: true);
        Hand.TapWhenOffered("No");
        Hand.WaitUntil(board.IsProcEnd);
        Assert.Equal((Purse, false, MOVIE), (GET_SAVE_PLAY_KELUCOIN(), board.IsAdKoukou(), board.GetKokuchiBtn()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoeverWaitsForANetworkThatHangsGetsAway(bool byThePlayer)
    {
        GoOnline();
        _network.Hangs = true;
        var board = Open("recipes", hasFilms: true);
        Hand.TapWhenOffered("Watch");
        Hand.Wait(5);
        Assert.False(board.IsProcEnd());
        // Either the player gives up with a tap, or 120 more seconds pass, within which the board
        // must end by itself.
        if (byThePlayer) Hand.TapWhenOffered("No");
        else Hand.Wait(120);
        Hand.Wait(1);
        Assert.True(board.IsProcEnd());

        // An answer that comes after the board has ended must neither pay nor leave a reward
        // behind for a later offer to collect.
        _network.AnswerLate();
        Hand.Wait(1);

        Assert.Equal((Purse, false), (GET_SAVE_PLAY_KELUCOIN(), qzAdManager.GetReward(eAdType.MOVIE)));
    }

    [Theory]
    [InlineData("store")]
    [InlineData("restaurant")]
    [InlineData("theater")]
    [InlineData("fishing")]
    public void WithoutAnAdvertNothingIsOffered(string place)
    {
        GoOnline(hasFilms: false, hasPictures: false);
        // GoOnline has just put 60 coins into the purse, and with those the chum would still be
        // offered for coins. The purse is therefore emptied afterwards, not before.
        SET_SAVE_PLAY_KELUCOIN(0);
        var board = Open(place, hasFilms: true);
        Hand.Frames(3);
        Assert.Equal((true, NONE, null), (board.IsProcEnd(), board.GetKokuchiBtn(), board.Object.Descendant("Board")));
    }

    [Theory]
    [InlineData("Watch", true, 0)]
    [InlineData("Coins", true, 10)]
    [InlineData("Coins", false, 10)]
    [InlineData("Button_Close", true, 0)]
    public void ChumIsHadForAPictureOrForCoins(string button, bool hasPictures, int price)
    {
        GoOnline(hasPictures: hasPictures);
        var board = Open("fishing", hasFilms: false);
        Hand.TapWhenOffered(button);
        // Only "Watch" brings up a picture that has to be closed; "Coins" takes 10 from the purse
        // at once, leaving 50.
        if (button == "Watch") Hand.TapWhenOffered(SampleAdverts.CloseButton);
        Hand.WaitUntil(board.IsProcEnd);
        Assert.Equal((Purse - price, button != "Button_Close"), (GET_SAVE_PLAY_KELUCOIN(), board.IsSucces()));
    }

    [Fact]
    public void TheStoreOffersByItselfOnceADayAndWheneverItIsAsked()
    {
        GoOnline();
        var first = Open("store", hasFilms: true);
        Hand.TapWhenOffered("No");
        Hand.WaitUntil(first.IsProcEnd);
        // The first offer was declined, but it still used up the store's own offer, so a second
        // board finishes without showing anything.
        Assert.True(EndsAtOnce(EntryItemStore(Template, Page)));

        var asked = EntryItemStore(Template, Page);
        // Has to be set before any frame passes, as the board would otherwise end at once like the
        // one before.
        asked.SetItemStoreDispCheckSkip();
        Assert.False(EndsAtOnce(asked));
    }

    [Fact]
    public void ALinkThatIsNotSharedAfterAllCanBeSharedAgain()
    {
        GoOnline();
        Servers.Current.Set("links", "http://localhost/");
        var network = SampleFriends.Attach();
        // A cancelled share must keep the board open and unpaid, so that the same button can be
        // tapped again below.
        network.End = SocialEnd.Cancelled;
        var board = Entry(Template, Page, FBSHARELINK);
        board.m_ePrcoMode = PROC_MODE._DEFAULT;
        Hand.TapWhenOffered("Watch");
        Hand.Wait(2);
        Assert.Equal((false, Purse), (board.IsProcEnd(), GET_SAVE_PLAY_KELUCOIN()));

        network.End = SocialEnd.Done;
        Hand.TapWhenOffered("Watch");
        Hand.WaitUntil(board.IsProcEnd, 60);
        // One share counted and 60 + 8 + 10 = 78 coins: the cancelled attempt leaves no trace in
        // either number.
        Assert.Equal((1, Purse + 8 + CardOfAllPacks), (network.Shared.Count, GET_SAVE_PLAY_KELUCOIN()));
    }

    [Fact]
    public void ADoubledOfferMeltsAwayAndIsNotUsed()
    {
        GoOnline();
        var board = Open("recipes", hasFilms: true, PROC_MODE._TYPE02);
        // The looping sound marks the start of the countdown. The board must still be there 14
        // seconds later and gone after 18, with the offer unused and the sound stopped.
        Hand.WaitUntil(() => SoundManager.IsPlay(SE.SE_JYOUCHU_LOOP_COUNT_BEFORE_END2));
        Hand.Wait(14);
        Assert.False(board.IsProcEnd());
        Hand.Wait(4);
        Assert.Equal((true, false, Purse), (board.IsProcEnd(), board.IsAdKoukou(), GET_SAVE_PLAY_KELUCOIN()));
        Assert.False(SoundManager.IsPlay(SE.SE_JYOUCHU_LOOP_COUNT_BEFORE_END2));
    }

    [Fact]
    public void TheRouletteMultipliesWhatItShowsWhenItIsStopped()
    {
        GoOnline();
        var board = Open("recipes", hasFilms: true, PROC_MODE._TYPE03);
        Hand.TapWhenOffered("Watch");
        // Read right after the tap that stops the roulette, so it is the factor on show at that
        // moment.
        float factor = board.Object.GetAllInTree<qzTextMagnification>().Single().getVar();
        Hand.WaitUntil(board.IsProcEnd, 60);
        // Only the 8 coins are multiplied, and rounded up; the 10 for the packs are added as they
        // are. A factor of 1.2 gives 9.6, so 10 coins, and a purse of 80.
        Assert.Equal(Purse + CardOfAllPacks + (int)MathF.Ceiling(8 * factor), GET_SAVE_PLAY_KELUCOIN());
    }

    [Fact]
    public void WhatAnAdvertEarnedOutlivesTheWindow()
    {
        Restart(settings => settings with { DataFolder = TemporaryFolder });
        Launch.StartServices();
        GoOnline();
        var board = Open("recipes", hasFilms: true, PROC_MODE._TYPE04, new("Page"));
        board.m_eTicketItem = keluGameInfo.KELU_TICKET_ITEM.TICKET;
        Hand.TapWhenOffered("Watch");
        // The program is restarted as soon as the ticket is recorded, without waiting for the
        // board to end, so the reward has to come back from the save data.
        Hand.WaitUntil(static () => keluGameInfo.GetOtameshiTicket() != keluGameInfo.KELU_TICKET_ITEM.NONE);

        Restart();
        Launch.StartServices();

        Assert.Equal((keluGameInfo.KELU_TICKET_ITEM.TICKET, 1u, Purse),
            (keluGameInfo.GetOtameshiTicket(), keluGameInfo.GetSaveOtameshi_AdLookCnt(), GET_SAVE_PLAY_KELUCOIN()));
    }

    [Fact]
    public void ABonusIsFollowedByAPlainOffer()
    {
        GoOnline();
        keluGameInfo.SET_SAVE_OTAMESHI_COIN_ON();
        SET_SAVE_PLAY_KELUCOIN(200);
        // Entered without a set variant, a board picks one itself within two frames. It is
        // released before the next is entered, so the 40 picks follow one another.
        var drawn = Enumerable.Range(0, 40).Select(_ =>
        {
            var board = Entry(Template, Page, MOVIE);
            Hand.Frames(2);
            board.Release();
            return board.m_ePrcoMode;
        }).ToList();
        Assert.Equal([PROC_MODE._DEFAULT, PROC_MODE._TYPE01, PROC_MODE._TYPE02, PROC_MODE._TYPE03], drawn.Distinct().Order());
        // Pairs each pick with its successor: at least one of the two must be the plain offer.
        Assert.DoesNotContain(drawn.Zip(drawn.Skip(1)),
            static pair => pair.First != PROC_MODE._DEFAULT && pair.Second != PROC_MODE._DEFAULT);
    }

    /// <summary>
    /// Resets the purse to 60 as well, so a test that needs another amount has to set it after this
    /// call.
    /// </summary>
    void GoOnline(bool hasFilms = true, bool hasPictures = true)
    {
        _network = SampleAdverts.Attach(hasFilms, hasPictures);
        SET_SAVE_PLAY_KELUCOIN(Purse);
        Hand.Frames(4);
    }

    /// <summary>
    /// Three frames are enough for a board without an offer to finish; one that has an offer is
    /// still waiting for the player.
    /// </summary>
    bool EndsAtOnce(keluCoinGetBoard board)
    {
        Hand.Frames(3);
        return board.IsProcEnd();
    }

    /// <summary>
    /// The film flag matters only to the default case, which picks a video or a picture by it, and
    /// the variant only to "recipes". A misspelt place also lands in the default case, but keeps
    /// the variant that the board picks.
    /// </summary>
    keluCoinGetBoard Open(string place, bool hasFilms, PROC_MODE variant = PROC_MODE._DEFAULT, SceneObject? page = null)
    {
        page ??= Page;
        var board = place switch
        {
            "store" => EntryItemStore(Template, page),
            "restaurant" => EntryRestaurant(Template, page, eAdType.MOVIE),
            "theater" => EntryMovieTheater(Template, page, eAdType.MOVIE, THEATER_TYPE.KELU),
            "theater with food" => EntryMovieTheater_ZORVELLI(Template, page, eAdType.MOVIE, bFood: true),
            "fishing" => EntryFishing(Template, page),
            _ => Entry(Template, page, hasFilms ? MOVIE : CHIRASHI),
        };
        // Set before the first frame, to replace the variant that the board would pick itself.
        if (place == "recipes") board.m_ePrcoMode = variant;
        return board;
    }
}
