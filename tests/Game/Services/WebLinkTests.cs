/*
 * Checks which addresses the game hands to a browser and which pages it asks for. The constructor
 * restarts the game with a Browser that only notes each address in _opened, so nothing really
 * opens. xUnit builds a new instance for each case, so the list starts empty.
 */
using static Kelu.Game.WEBDISP_PAGE;

namespace Kelu.Tests;

public sealed class WebLinkTests : GameTest
{
    readonly List<string> _opened = [];

    public WebLinkTests() => Restart(settings => settings with { Browser = page => _opened.Add(page.AbsoluteUri) });

    [Theory]
    [InlineData("https://example.org/a?b=1", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("--help", false)]
    [InlineData(null, false)]
    public void OnlyWebAddressesReachTheBrowser(string? address, bool opens)
    {
        qzWebDisp.windowOpenBrowser(address);
        Assert.Equal(opens ? [address!] : [], _opened);
    }

    [Fact]
    public void WithoutServersNoPageOpens()
    {
        qzWebDisp.OpenWebBrowser(_MANUAL);
        qzWebDisp.OpenWebBrowserSNS(_TWITTER);
        qzWebDisp.OpenAppStore("jx00");
        Assert.Empty(_opened);
    }

    [Fact]
    public void NewsAreOfferedOnlyWhereTheirPageIs()
    {
        Servers.Current.Set("time", "https://example.org");
        Assert.False(qzWebDisp.HasNotices);
        Servers.Current.Set("assets", "https://example.org");
        Assert.True(qzWebDisp.HasNotices);
    }

    /// <summary>
    /// The manual exists in French, but the policy falls back to _us, both in its file name and in
    /// LANG, while COUNTRY stays CH.
    /// </summary>
    [Theory]
    [InlineData(_MANUAL, "_MANUAL/manual_fr.html?PLATFORM=android&COUNTRY=CH&LANG=_fr")]
    [InlineData(_POLICY, "_PB/policy_us.html?PLATFORM=android&COUNTRY=CH&LANG=_us")]
    [InlineData(_INFOMATION, "_INFO/information.html?PLATFORM=android&COUNTRY=CH&LANG=_fr&VER=1.32.1&WIFI=1")]
    public void APageIsAskedForInALanguageThatItHas(WEBDISP_PAGE page, string expected)
    {
        Servers.Current.Set("assets", "https://example.org");
        qzLanguage.SetSysLanguage(LANGUAGE_CODE.FRENCH);
        qzLanguageBinding.SetCurrentCountry("CH");
        qzWebDisp.OpenWebBrowser(page);
        Assert.Equal(["https://example.org/jx00/webSrc/" + expected], _opened);
    }
}
