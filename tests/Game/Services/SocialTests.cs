using static Kelu.Game.eFB_REQUEST_KIND;
using static Kelu.Game.keluFacebook;
using INVITED = Kelu.Game.qzFBManager.eFB_APP_INVITE_STAT;
using SHARE = Kelu.Game.qzFBManager.eFB_SHARE_LINK_STAT;

namespace Kelu.Tests;

public sealed class SocialTests : SaveTest
{
    public SocialTests() => StartSave();

    [Theory]
    [InlineData("SEND:07", PACK_SEND, 7, "sender")]
    [InlineData("REQUEST_RESPONSE:20", PACK_REQUEST_RESPONSE, 20, "sender")]
    [InlineData("INVITE_RESPONSE:other", INVITE_RESPONSE, 0, "other")]
    [InlineData("SEND_PLAY", PLAY_SEND, 0, "sender")]
    [InlineData(null, INVITE, 0, "sender")]
    [InlineData("send:07", NONE, 0, "sender")]
    [InlineData("SEND:07:1", NONE, 0, "sender")]
    [InlineData("SEND:seven", NONE, 0, "sender")]
    [InlineData("SEND:77", NONE, 0, "sender")]
    public void ARequestIsReadFromItsData(string? data, eFB_REQUEST_KIND kind, int pack, string from)
    {
        var request = new qzFBRequest("1", data, "sender", "Ann");
        Assert.Equal((kind, pack, from), (request.m_eKind, (int)request.m_ePackNo, request.m_FromId));
    }

    [Fact]
    public void AnInvitationLinkIsWorthItsCoinsOnce()
    {
        qzFB.OnUrlRecived("https://example.org/");
        Assert.Equal(0, FBInvite_GetSchemeCoin());
        qzFB.OnUrlRecived("dravenhulst://invite");
        qzFB.OnUrlRecived("dravenhulst://invite");
        Assert.Equal(100, FBInvite_GetSchemeCoin());
        keluSaveData.SET_SAVE_FB_INVITE_PRESENT();
        Assert.Equal(0, FBInvite_GetSchemeCoin());
    }

    [Fact]
    public void WithoutAnAnswerEveryWishEndsWithAnError()
    {
        Action[] wishes =
        [
            FB_Login, FB_GetFriendList_Invite, FB_GetFriendOnApp, FB_RequestScores, Load_GetRequests,
            () => FB_RequestAppToFriends(),
            () => FB_RequestAppToFriendsByID(["ann"]),
            () => GiftPackByID(GameSecret.ePack_ItemIdx.PACK_01, "", "", ["ann"]),
            () => qzFBManager.SendScore(1),
        ];
        foreach (var wish in wishes)
        {
            wish();
            Assert.Equal((false, true, false), (FB_IsFbProcessRun(), FB_IsError(), FB_IsLogin()));
        }

        SampleFriends.Attach().Delay = float.PositiveInfinity;
        foreach (var wish in wishes)
        {
            wish();
            Assert.Equal((true, false), (FB_IsFbProcessRun(), FB_IsError()));
            Hand.WaitUntil(() => !FB_IsFbProcessRun(), 700);
            Assert.True(FB_IsError() && FB_IsFriendListEnd() && !IsAppFriendListProcessRun());
        }
    }

    [Fact]
    public void SharingAndInvitingEndWithTheirOwnState()
    {
        Assert.Equal((SHARE.ERROR, INVITED.ERROR), ShareAndInvite());
        var network = SampleFriends.Attach();
        Assert.Equal((SHARE.SUCCESS, INVITED.SUCCESS), ShareAndInvite());
        network.End = SocialEnd.Cancelled;
        Assert.Equal((SHARE.CANCEL, INVITED.CANCEL), ShareAndInvite());
        network.Delay = float.PositiveInfinity;
        Assert.Equal((SHARE.NONE, INVITED.NONE), ShareAndInvite());
        // Its page is gone without an answer.
        Hand.Strike(Key.Back);
        Hand.Frames(2);
        Assert.Equal((SHARE.CANCEL, INVITED.CANCEL), (GetShareLinkState(), GetAppInviteState()));
        Assert.Throws<UriFormatException>(() => qzFBManager.ShareLink("page", "", "", ""));

        static (SHARE, INVITED) ShareAndInvite()
        {
            qzFBManager.ShareLink("https://example.org/", "", "", "");
            AppInvite();
            return (GetShareLinkState(), GetAppInviteState());
        }
    }

    [Fact]
    public void AfterAFailureOrACancelThePlayerCanStillLogIn()
    {
        var network = SampleFriends.Attach();
        network.End = SocialEnd.Failed;
        FB_Login();
        Assert.Equal((true, false, false), (FB_IsError(), FB_IsLoginCancel(), FB_IsLogin()));
        network.End = SocialEnd.Cancelled;
        FB_Login();
        Assert.Equal((false, true, false), (FB_IsError(), FB_IsLoginCancel(), FB_IsLogin()));
        network.End = SocialEnd.Done;
        FB_Login();
        Assert.Equal((false, false, true), (FB_IsError(), FB_IsLoginCancel(), FB_IsLogin()));
        Assert.Equal(("GB", true), (qzLanguage.GetSysCountry_Name(), keluSaveData.GET_SAVE_FB_LOGIN_EXPRESS()));
        FB_Logout();
        Assert.Equal((false, false), (FB_IsLogin(), keluSaveData.GET_SAVE_FB_LOGIN_EXPRESS()));
    }

    [Fact]
    public void AnAnswerFromBeforeTheLogOutCountsForNothing()
    {
        var network = SampleFriends.Attach();
        network.Delay = 1;
        FB_Login();
        Hand.Wait(0.5f);
        FB_Logout();
        Hand.Wait(3);
        Assert.False(FB_IsLogin() || FB_IsFbProcessRun());
    }

    [Fact]
    public void AllFriendsComePageByPageWhileTheFirstCanBeSeen()
    {
        var network = SampleFriends.AttachLoggedIn();
        network.Delay = 0.5f;
        FB_GetFriendList_Invite();
        Hand.WaitUntil(() => !FB_IsFbProcessRun());
        Assert.Equal((25, false), (FB_GetInvitableFriend().Count, FB_IsFriendListEnd()));
        Hand.WaitUntil(FB_IsFriendListEnd);
        Assert.Equal(29, FB_GetInvitableFriend().Count);
        Assert.Equal(29, FB_GetInvitableFriend().DistinctBy(friend => friend.m_Id).Count());
    }

    /// <summary>As when a board is closed while it loads, and opened again.</summary>
    [Fact]
    public void FriendsWhoAreAskedForTwiceComeOnce()
    {
        SampleFriends.AttachLoggedIn().Delay = 0.5f;
        FB_GetFriendOnApp();
        Hand.Wait(0.2f);
        FB_GetFriendOnApp();
        Hand.Wait(2);
        Assert.Equal(3, GetListOfFriendsOnApp().Count);
    }

    [Fact]
    public void InvitedFriendsWhoPlayComeWithNameAndPicture()
    {
        SampleFriends.AttachLoggedIn();
        FB_RequestAppToFriendsByID([SampleFriends.IdOf(1), SampleFriends.IdOf(9)]);
        FB_GetFriendOnApp();
        FB_GetFriendOnApp();
        var friend = Assert.Single(FB_GetFriendData());
        Assert.Equal("Ben", friend.m_Name);
        Assert.NotNull(WebRequest.Get(friend.m_PictureUrl!).Texture);
    }

    [Fact]
    public void RequestsAreToldOnceAndAnsweredWithoutChangingTheAddress()
    {
        var network = SampleFriends.AttachLoggedIn();
        network.Ask("SEND:07", friend: 1);
        Load_GetRequests();
        Load_GetRequests();
        var request = Assert.Single(GetRequestLists());
        // Until the game has dealt with it, the network keeps it.
        ClrRequestList();
        Load_GetRequests();
        Assert.Empty(GetRequestLists());
        qzFBManager.GiftPackResponse(request, "", "Thanks & bye?data=SEND:01");
        Assert.Equal(
            "friend-1/apprequests?message=Thanks%20%26%20bye%3Fdata%3DSEND%3A01&data=SEND_RESPONSE%3A07&access_token=token",
            Assert.Single(network.Posts));
    }

    [Fact]
    public void TheSaveKeepsTenInvitedFriendsAndFourWhoPlay()
    {
        string[] friends = [.. Enumerable.Range(0, 12).Select(number => $"friend{number}")];
        qzFB.Instance.friendIdsInvited.AddRange([friends[0], .. friends]);
        qzFB.Instance.friendIdsOnApp.AddRange(friends.Reverse());
        qzFBManager.SaveRequestedFriends();
        qzFBManager.SaveRequestAndInstallFriends();
        Assert.Equal(friends[..10], Record.m_strFacebook.m_strInviteFriendsID_Array);
        Assert.Equal(friends[6..10].Reverse(), Record.m_strFacebook.m_strInviteAndInstallFriendsID_Array);
    }

    [Theory]
    [InlineData("ja_KN", "JP")]
    [InlineData("es_LA", "US")]
    [InlineData("de", "DE")]
    public void TheLocaleNamesTheCountry(string locale, string country)
    {
        qzFBManager.SetUserLocale(locale);
        Assert.Equal(country, qzLanguage.GetSysCountry_Name());
    }
}
