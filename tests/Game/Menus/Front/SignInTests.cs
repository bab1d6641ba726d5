/*
 * Signs in to and out of a sample game service from the top menu. The service answers only when a
 * test calls its Answer, so a test decides when a sign-in succeeds or whether it stays open.
 * Arrive puts the service in place on the way to the menu.
 */
namespace Kelu.Tests;

public sealed class SignInTests : FrontMenuTest
{
    readonly SampleGameService _service = new();

    [Fact]
    public void WhoSignsInCanSeeTheirAchievementsUntilTheySignOut()
    {
        Arrive();
        Hand.TapWhenOffered("Achievements");
        Assert.Null(Scenes.Find(SampleGameService.CloseButton));

        Hand.TapWhenOffered("SignIn");
        _service.Answer!(true);
        Hand.Wait(1);
        Assert.Contains("\"m_bGoogleLogin\":true", TextUnder(MainKey));
        Hand.TapWhenOffered("Achievements");
        Hand.TapWhenOffered(SampleGameService.CloseButton);

        // The same button signs out once the player is signed in, and this time no answer is
        // needed.
        Hand.TapWhenOffered("SignIn");
        Hand.Wait(1);
        Hand.TapWhenOffered("Achievements");
        Assert.Null(Scenes.Find(SampleGameService.CloseButton));
        Assert.Contains("\"m_bGoogleLogin\":false", TextUnder(MainKey));
    }

    [Fact]
    public void AServiceThatDoesNotAnswerCanBeAskedAgainAndHoldsUpNothing()
    {
        Arrive();
        Hand.TapWhenOffered("SignIn");
        // Half a minute passes without an answer, and the button must be offered again by then.
        Hand.Wait(30);
        Hand.TapWhenOffered("SignIn");
        Press("GamePark");
        Hand.WaitUntil(static () => Scenes.Current != "Menu_TopMenu2");
    }

    [Fact]
    public void WithoutAServiceThereIsNothingToSignInTo()
    {
        BootToTopMenu();
        Hand.Wait(1);
        Assert.Null(Scenes.Find("SignIn"));
    }

    void Arrive()
    {
        Boot();
        // Set before the top menu is reached, since without a service the menu has no SignIn
        // button.
        DevicePlatform.Current = _service;
        Press("Start");
        Press("Skip");
        WaitFor("Menu_TopMenu2");
    }
}
