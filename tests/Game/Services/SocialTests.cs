using static Kelu.Game.eFB_REQUEST_KIND;
using static Kelu.Game.keluFacebook;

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
    public void OfflineAnInvitationFailsInsteadOfStayingBusy()
    {
        FB_Login();
        Assert.Equal((true, false), (FB_IsFbProcessRun(), FB_IsLogin()));
        FB_RequestAppToFriendsByID(["ann"]);
        Assert.Equal((false, true), (FB_IsFbProcessRun(), FB_IsError()));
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
