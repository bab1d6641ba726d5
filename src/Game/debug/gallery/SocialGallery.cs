/*
 * Puts the social network's boards on show, with sample friends in place of a real network. Boards
 * pairs a scene name with a routine, and Register hands that table to BoardPage along with a setup
 * that attaches the sample network and saves the player's coins. A routine first puts the save and
 * the network into the state its board needs, then builds the board, waits until it reports its
 * end and releases it. State lives in the static save, game info and current network, so whatever
 * a routine changes must be set before its board is built. ShowRanking alone loops without an end.
 */
namespace Kelu.Game;

/// <summary>
/// What a social network brings, with <see cref="SampleFriends"/> for one: each board in a scene of its own, again and again.
/// </summary>
sealed class SocialGallery : IContent
{
    const int Coins = 60;

    /// <summary>
    /// Several rows share one routine and differ only in an argument: Present and FirstPresent in
    /// the flag, Friends and Recipes in the number of players, 0 or 2. Invite takes the overload
    /// with the page alone, which does not log the player in beforehand.
    /// </summary>
    static readonly (string Name, Func<SceneObject, IEnumerator<Wait>> Show)[] Boards =
    [
        ("LogIn", LogIn), ("Present", static page => GivePresent(page, isFirstLogIn: false)),
        ("FirstPresent", static page => GivePresent(page, isFirstLogIn: true)), ("AllRecipes", CelebrateRecipes),
        ("Invited", Welcome), ("Share", Share), ("Notice", ShowNotice), ("Invite", InviteFriends),
        ("Friends", static page => InviteFriends(page, players: 0)), ("Recipes", static page => InviteFriends(page, players: 2)),
        ("Lend", static page => SwapPack(page, GameSecret.PACK_EVENT_HALLOWEEN)), ("Borrow", BorrowPack),
        ("Ranking", ShowRanking),
    ];

    /// <summary>
    /// The setup recruits nobody, so a row that needs players who came through the player, such as
    /// Recipes with 2, recruits them in its own routine.
    /// </summary>
    public void Register(Catalogue catalogue) => BoardPage.Register(catalogue, "Gallery_Social_", Boards, static () =>
    {
        var network = SampleFriends.Attach();
        network.Delay = 0.5f;
        network.Recruit(0);
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(Coins);
    });

    /// <summary>
    /// The cast relies on the setup in Register having attached SampleFriends; with no network, or
    /// another kind, this routine throws at its first step.
    /// </summary>
    static IEnumerator<Wait> LogIn(SceneObject page)
    {
        ((SampleFriends)SocialNetwork.Current!).AsksPlayer = true;
        var task = task_FBLogin.EntryFBLogin(task_FBLogin.Template, page);
        yield return Wait.Until(task.IsFBLoginEnd);
        task.ReleaseFBLogin();
    }

    static IEnumerator<Wait> GivePresent(SceneObject page, bool isFirstLogIn)
    {
        keluSaveData.SET_SAVE_FB_USERID(SampleFriends.Me);
        var board = task_FB_PresentFunc.SetInit(task_FB_PresentFunc.Template, page, isFirstLogIn);
        yield return Wait.Until(board.CheckEnd);
        board.Release();
    }

    /// <summary>
    /// Builds the same board as GivePresent and switches its mode before the first wait, so no
    /// frame passes between the two calls.
    /// </summary>
    static IEnumerator<Wait> CelebrateRecipes(SceneObject page)
    {
        var board = task_FB_PresentFunc.SetInit(task_FB_PresentFunc.Template, page, false);
        board.SetMode_FBRecipeComplete();
        yield return Wait.Until(board.CheckEnd);
        board.Release();
    }

    static IEnumerator<Wait> Welcome(SceneObject page)
    {
        const RECIPE_NO_DEF Recipe = RECIPE_NO_DEF._063;
        var dish = task_GetPresent.Load(Recipe);
        // The dish was loaded for the same Recipe that is passed here; keep both on the one
        // constant, or the picture and the recipe given would differ.
        var present = task_GetPresent_Recipe.Entry(
            task_GetPresent_Recipe.Template, page, keluFacebook.FB_INVITE_COIN, Recipe, dish);
        yield return Wait.Until(present.IsEnd);
        present.Release();
    }

    /// <summary>The button for friends needs servers for "pictures" and "links" too.</summary>
    static IEnumerator<Wait> Share(SceneObject page)
    {
        // Must come before Offer, whose result is taken as present by the "!".
        DevicePlatform.Current = new SampleGameService();
        var dish = Ui.Picture(page, "shortcake", 320).Object.Popping();
        var buttons = ShareButtons.Offer(page, new(362, 110, -3))!;
        yield return Wait.Until(buttons.TakePress);
        // Waits for the whole sharing routine, not just for the press, so the buttons and the dish
        // stay until sharing is over.
        yield return Wait.For(buttons.StartRoutine(buttons.Share()));
        buttons.Leave();
        dish.Destroy();
    }

    static IEnumerator<Wait> ShowNotice(SceneObject page)
    {
        var notice = PopUp_FBKokuchi_Ranking.SetInit(
            PopUp_FBKokuchi_Ranking.Template, page, new(0, 0, -8), task_Loading.Template);
        yield return Wait.Until(() => task_PopUpCom.CheckEnd(notice));
        task_PopUpCom.Release(notice);
    }

    /// <param name="players">The friends who play because of the player, and earn the recipes.</param>
    static IEnumerator<Wait> InviteFriends(SceneObject page, int players)
    {
        // With no yield in it, this overload is an ordinary method: the log-in and the recruiting
        // happen at the call, and only the returned routine runs step by step. The friends are
        // therefore in place before the board is built.
        SampleFriends.AttachLoggedIn().Recruit(players);
        return InviteFriends(page);
    }

    /// <summary>Begins with the log-in.</summary>
    static IEnumerator<Wait> InviteFriends(SceneObject page)
    {
        var board = task_FBFriendInvites.EntryFBFriendInvites(task_FBFriendInvites.Template!, page, new(0, -15, -6));
        yield return Wait.Until(board.IsEnd);
        board.Release();
    }

    static IEnumerator<Wait> BorrowPack(SceneObject page)
    {
        const GAME_SECRET_PACK Missing = GAME_SECRET_PACK._002;
        // Rows are read from 0 until the table returns null, so the pack needs no known length.
        // Closing each of its recipes makes it a pack the player lacks, which is what sets Borrow
        // apart from Lend.
        for (int row = 0; GameSecret.Get_SecretTbl(Missing, row) is { } recipe; row++)
            keluGameInfo.DelSave_RecipeOpen(recipe.m_eRecipeNo);
        // The recipe table is asked with the pack's own number, the board with an item index, so
        // the number is converted here.
        return SwapPack(page, GameSecret.Chg_SecretNo(Missing));
    }

    /// <summary>One of seven friends has been lent the pack before.</summary>
    static IEnumerator<Wait> SwapPack(SceneObject page, GameSecret.ePack_ItemIdx pack)
    {
        SampleFriends.AttachLoggedIn().Players = 7;
        SwapGallery.Configure(FB_RENTAL_LIMIT_MODE.ALL);
        // Written only if no loan of this pack is saved yet, so a repeat of the scene keeps the
        // loan already there.
        if (!keluSaveData.IS_SAVE_FB_RENTAL_LEND(pack)) keluSaveData.SET_SAVE_FB_RENTAL_LEND(pack, SampleFriends.IdOf(1));
        var board = task_FBFriendRental.EntryFBFriendRental(task_FBFriendRental.Template!, page, new(0, 0, -2), pack);
        yield return Wait.Until(board.IsEnd);
        board.Release();
    }

    /// <summary>Two friends have played this week, and the others can be invited to.</summary>
    static IEnumerator<Wait> ShowRanking(SceneObject page)
    {
        const int Challenge = 3;
        SampleFriends.AttachLoggedIn().Players = 5;
        // The player's 12450 stands in the save here, in the player's row of the week and in the
        // record for the server data; change all three together.
        keluGameInfo.SetChallengWeeklyScore(Challenge, 12450);
        // Highest score first: friend 3 with 48200, then the player with 12450.
        qzFBRanking[] week = [new(SampleFriends.IdOf(3), 48200), new(SampleFriends.Me, 12450)];
        _MenuSystem.SET_RANKING_SERVER_MG_DATA(new(new(), new(0, 2, 0, 12450, [], week)), Challenge);

        // The friends are loaded and the loading display is released before the ranking is built
        // on the same page.
        var friends = task_FBFrendLoad.SetInit(task_Loading.Template, page, Vector3.Zero);
        yield return Wait.Until(friends.CheckEnd);
        friends.Release();
        var board = Ui.Group(page, "Friends");
        Ui.Image(board, UiSprites.Board(580, 320), y: 8);
        var ranking = task_FBRanking.Entry(task_FBRanking.Template, page, board, Challenge);
        yield return Wait.Frame;
        ranking.SetDrawFBInfo();
        // Closing an invitation leads back to the ranking, so this routine does not finish by
        // itself and the ranking stays up.
        while (true)
        {
            yield return Wait.Until(ranking.isTouch);
            // The buttons are off while an invitation is open, so a second touch cannot open
            // another over it; they come back only after its release.
            ranking.SetButtonOn(false);
            var invitation = task_FBRankingPlayInvite.SetAddComp(page);
            invitation.SetSend(ranking.GetPushID());
            yield return Wait.Until(invitation.CheckEnd);
            invitation.Release();
            ranking.SetButtonOn(true);
        }
    }
}
