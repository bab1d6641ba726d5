namespace Kelu.Game;

/// <summary>The small signs of the wardrobe.</summary>
static class WardrobeMarks
{
    static readonly string[] Emblems =
    [
        "jack_o_lantern", "christmas_tree", "pine_decoration", "heart_with_ribbon", "cherry_blossom", "bouquet", "necktie",
        "red_paper_lantern",
    ];

    static readonly SlabColors[] Faces =
        [Slabs.Primary, Slabs.Good, Slabs.Over, Slabs.Pink, Slabs.Violet, Slabs.Fair, Slabs.Low, Slabs.Good];

    public static int Seasons => Emblems.Length;

    /// <summary>By <see cref="MENU_SelectToolColor.EVENT_BUTTON_KIND"/>.</summary>
    public static Sprite Season(int season, float size) => Pictures.Shadowed(Emblems[season], size);

    /// <summary>Pale, so that pictures stand out on it.</summary>
    public static SlabColors SeasonColors(int season)
    {
        var face = Faces[season];
        return new(face.Top.Lighter(0.7f), face.Bottom.Lighter(0.4f), face.Bottom);
    }

    /// <summary>How a colour is obtained.</summary>
    public static Sprite Of(task_ColorChangeOne.OPEN_ICON_KIND kind, int season, float size) => kind switch
    {
        task_ColorChangeOne.OPEN_ICON_KIND.EVENT => Season(season, size),
        task_ColorChangeOne.OPEN_ICON_KIND.QUEST => Portraits.Brom(size),
        task_ColorChangeOne.OPEN_ICON_KIND.ITEM_STORE => Pictures.Shadowed("shopping_bags", size),
        task_ColorChangeOne.OPEN_ICON_KIND.FB_LOGIN => Pictures.Shadowed("love_letter", size),
        _ => Pictures.Shadowed("wrapped_gift", size),
    };
}
