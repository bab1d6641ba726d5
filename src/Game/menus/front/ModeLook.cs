namespace Kelu.Game;

/// <summary>How a mode of the game looks on every button that leads to it.</summary>
sealed record ModeLook(string Name, string Picture, SlabColors Colors) : IShared
{
    public static readonly ModeLook
        Cook = new("Cook", "cooking", Slabs.Primary),
        Village = new("Village", "house_with_garden", Slabs.Good),
        GamePark = new("GamePark", "circus_tent", Slabs.Low),
        Restaurant = new("Restaurant", "fork_and_knife_with_plate", Slabs.Good),
        Store = new("Store", "shopping_bags", Slabs.Pink),
        Design = new("Design", "artist_palette", Slabs.Good),
        Options = new("Options", "gear", Slabs.Low),
        RecipeMovies = new("RecipeMovies", "television", Slabs.Primary),
        KeluMovies = new("KeluMovies", "clapper_board", Slabs.Pink),
        Rental = new("Rental", "open_book", Slabs.Fair),
        Notices = new("Notices", "bell", Slabs.Secondary),
        Invite = new("Invite", "love_letter", Slabs.Low),
        Sibling = new("Sibling", "puzzle_piece", Slabs.Secondary);

    /// <summary>
    /// A wide button with room for a caption beside its picture, which sways. It looks faded while it leads nowhere.
    /// </summary>
    public task_SpriteButton Wide(bool isAvailable, float width, float height, float pictureX, float pictureSize)
    {
        const float HaloScale = 1.1f;
        var button = Buttons.Tile(null, Name, width, height, colors: MenuTiles.ColorsOf(Colors, isAvailable), corner: height / 3);
        var halo = UiSprites.Flat(pictureSize * HaloScale, pictureSize * HaloScale);
        Ui.Image(button.Content, halo, pictureX).Color = Color.White.WithAlpha(0.75f);
        Ui.Picture(button.Content, Picture, pictureSize, pictureX).Object.Name = task_TabletMenu.IconName;
        return button;
    }

    /// <summary>A template of a round button that shows nothing but the picture.</summary>
    public SceneObject Round(float diameter = 56) => Buttons.Template(() =>
    {
        const float PictureShare = 5 / 7f;
        var button = Buttons.Tile(null, Name, diameter, diameter, colors: Colors, corner: diameter / 2).Staying();
        Ui.Picture(button.Content, Picture, diameter * PictureShare);
        return button;
    });
}
