/*
 * Lets a random monkey press its way through the screens of friends and recipe packs, then has a
 * RecipePlayer find the way back to the book. Services start first, then the sample friends are
 * attached, and the scene opens last. Monkey and cook step the same current world, so the cook
 * takes over wherever the monkey stopped. A run in which the monkey quits the game ends there and
 * passes.
 */
namespace Kelu.Tests;

/// <summary>From the top menu to friends and back, with a social network.</summary>
public sealed class FriendsWayTests : GameTest
{
    public static TheoryData<int> FriendSeeds => [.. Monkey.Seeds(usual: [3, 5, 7])];

    public static TheoryData<int> PackSeeds => [.. Monkey.Seeds(usual: [2, 4, 6])];

    /// <summary>Whatever is pressed among friends, the way leads back to the book.</summary>
    [Theory, MemberData(nameof(FriendSeeds)), Trait("Speed", "Slow")]
    public void AMonkeyAmongFriendsFindsBack(int seed)
    {
        Launch.StartServices();
        SampleFriends.Attach().Recruit(2);
        var monkey = new Monkey(new(seed), framesPerSecond: 30);
        var cook = new RecipePlayer(static (input, seconds) => World.Current.Step(input, seconds));
        Launch.Open("Menu_TopMenu2");
        for (int visit = 0; visit < 4; visit++)
        {
            Hand.TapWhenOffered("Invite");
            for (int act = 0; act < 100 && !World.QuitRequested; act++) monkey.Act();
            if (World.QuitRequested) return;
            cook.GoToTheBook();
            // Going back from the book is what puts Invite on offer again for the next visit.
            cook.LeaveTheBookBy("Back");
        }
    }

    /// <summary>The same where packs of recipes go round, while friends write.</summary>
    [Theory, MemberData(nameof(PackSeeds)), Trait("Speed", "Slow")]
    public void AMonkeyAmongPacksFindsBack(int seed)
    {
        Launch.StartServices();
        var friends = SampleFriends.AttachLoggedIn();
        SwapGallery.Configure(FB_RENTAL_LIMIT_MODE.ALL);
        var monkey = new Monkey(new(seed), framesPerSecond: 30);
        Launch.Open(MENU_Rental.SceneName);
        for (int act = 0; act < 250 && !World.QuitRequested; act++)
        {
            // Acts 0, 20, 40 and 60 bring requests from friends 0, 6, 5 and 4, so the senders
            // change through the run.
            if (act % 20 == 0) friends.Ask("REQUEST:05", friend: act % 7);
            monkey.Act();
        }

        if (!World.QuitRequested) new RecipePlayer(static (input, seconds) => World.Current.Step(input, seconds)).GoToTheBook();
    }
}
