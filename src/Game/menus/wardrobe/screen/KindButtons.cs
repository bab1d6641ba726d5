using Level = Kelu.Game.MENU_SelectToolColor_OneKindData;
using OpenKind = Kelu.Game.task_ColorChangeOne.OPEN_ICON_KIND;

namespace Kelu.Game;

/// <summary>Builds the buttons of one level of the wardrobe on its board.</summary>
static class KindButtons
{
    /// <summary>Where the rows start, above the board's middle.</summary>
    const float Top = 128;

    const float ColumnStep = 190, SmallColumnStep = 125;

    static readonly SlabColors[] Pastels =
    [
        Pastel(0xFFA6A6), Pastel(0xAAB4FF), Pastel(0xAFFFAF), Pastel(0xFFFF9B), Pastel(0xFFC3E6), Pastel(0xA5FFFF),
    ];

    /// <summary>The place and size of a button among so many.</summary>
    public static (Vector2 Place, Vector2 Size) Layout(int icon, int count)
    {
        float side = ColumnStep * (icon % 2 - 0.5f);
        return count switch
        {
            <= 3 => (new(0, Top - 150 * icon), new(372, 126)),
            4 => (new(side, Top - 30 - 230 * (icon / 2)), new(180, 190)),
            <= 6 => (new(side, Top - 150 * (icon / 2)), new(180, 126)),
            <= 11 => (new(side, Top + 20 - 112 * (icon / 2)), new(180, 96)),
            _ => (new(SmallColumnStep * (icon % 3 - 1), Top + 15.5f - 110 * (icon / 3)), new(116, 98)),
        };
    }

    public static task_SpriteButton Build(SceneObject board, Level level, int icon, bool isTop)
    {
        var (place, size) = Layout(icon, level.GetButtonNum());
        var colors = Pastels[icon % Pastels.Length];
        var button = Buttons.Tile(board, $"Kind_{icon:00}", size.X, size.Y, place.X, place.Y, colors, corner: 26).Shown();
        var picture = Ui.Image(button.Content, level.PictureOf(icon, 0.86f * Math.Min(size.X, size.Y)), name: "Picture").Object;
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(picture);
        if (!isTop && WayToGet(level, icon) is { } way)
            Ui.Image(button.Content, WardrobeMarks.Of(way, -1, 38), 26 - size.X / 2, size.Y / 2 - 24, name: "HowToGet");
        return button;
    }

    /// <summary>Marks a button whose item, or one below it, has just got a colour.</summary>
    public static void MarkNew(task_SpriteButton button, Vector2 size) =>
        Ui.Image(button.Content, keluFunc_Menu.NewMark(44), 22 - size.X / 2, size.Y / 2 - 18, name: "New");

    static OpenKind? WayToGet(Level level, int icon) => level.CheckDispItemStoreIcon(icon)
        ? OpenKind.ITEM_STORE
        : level.CheckDispFBIcon(icon, true) ? OpenKind.FB_LOGIN : null;

    static SlabColors Pastel(uint color) => Harmony.SlabOf(Palette.Rgb(color)) is var slab
        ? new(slab.Top.Lighter(0.72f), slab.Top.Lighter(0.38f), slab.Bottom.Lighter(0.15f))
        : default;
}
