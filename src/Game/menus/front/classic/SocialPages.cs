namespace Kelu.Game;

/// <summary>Round buttons for the game's pages on the social networks. One is there only while its page has an address.</summary>
sealed class SocialPages : Component
{
    const float Diameter = 50, Step = 58, Left = 44, Top = -36;

    static readonly (WEBDISP_PAGE Page, string Picture, SlabColors Colors)[] Pages =
    [
        (WEBDISP_PAGE._TWITTER, "bird", Slabs.Low), (WEBDISP_PAGE._FACEBOOK, "thumbs_up", Slabs.Violet),
        (WEBDISP_PAGE._WEIBO, "newspaper", Slabs.Fair), (WEBDISP_PAGE._EVERYPLAY, "video_camera", Slabs.Good),
        (WEBDISP_PAGE._GOOGLE_PLUS, "globe_with_meridians", Slabs.Pink),
    ];

    readonly List<(WEBDISP_PAGE Page, task_SpriteButton Button)> _buttons = [];

    public static SocialPages Entry(SceneObject corner)
    {
        var pages = corner.AddChild(nameof(SocialPages)).Add<SocialPages>();
        foreach (var (page, picture, colors) in Pages)
        {
            if (string.IsNullOrEmpty(qzWebUrlTable.getSNSUrl(page))) continue;
            var look = new ModeLook($"Page{page}", picture, colors);
            var place = new Vector3(Left + pages._buttons.Count * Step, Top, 0);
            pages._buttons.Add((page, task_SpriteButton.EntrySpriteButton(
                look.Round(Diameter), pages.Object, place, Vector3.One, eSYS_LAYER_DEF.eL_2D_COM)));
        }

        return pages;
    }

    public void Appear() => _buttons.ForEach(static one => one.Button.SetButtonAnimIn());

    public void SetTouchOn(bool on) => _buttons.ForEach(one => one.Button.SetButtonTouchOn(on));

    /// <summary>Opens the page whose button was pressed in this frame, if any.</summary>
    public bool OpenPressed()
    {
        int pressed = _buttons.FindIndex(static one => one.Button.IsButtonTouch());
        if (pressed >= 0) qzWebDisp.OpenWebBrowserSNS(_buttons[pressed].Page);
        return pressed >= 0;
    }
}
