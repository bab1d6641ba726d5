namespace Kelu.Game;

/// <summary>Offers mini-games as tiles. The one that is chosen comes back to its viewer.</summary>
abstract class PlayViewer : DebugViewer
{
    /// <summary>With four rows, enough for the game with the most variants.</summary>
    const int Columns = 5;
    const float TileWidth = 150, TileHeight = 110, PitchX = 162, PitchY = 122, Top = 190, IconScale = 0.72f;

    readonly List<(task_SpriteButton Button, Action Prepare)> _tiles = [];

    protected abstract MENU_MODE_DEF Mode { get; }

    protected override void OnStarted()
    {
        Ui.Backdrop(Object, BackdropPattern.Dots, Palette.TileTop);
        base.OnStarted();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (_tiles.Find(static tile => tile.Button.IsButtonTouch()) is not { Prepare: { } prepare }) return;
        prepare();
        keluGameInfo.SET_MENU_MODE(Mode);
        keluGameInfo.SET_MENU_MODE_SUB(MENU_MODE_SUB_DEF.NONE);
        LeaveFor(MENUCHOICE_MODE.GO_GAME);
    }

    protected override void Hide() => _tiles.Clear();

    /// <param name="prepare">Sets the game to play.</param>
    protected void AddTile(SceneObject content, Sprite? icon, string caption, Action prepare)
    {
        var (row, column) = Math.DivRem(_tiles.Count, Columns);
        var tile = Buttons.Tile(content, $"Tile_{_tiles.Count}", TileWidth, TileHeight,
            PitchX * (column - (Columns - 1) / 2f), Top - PitchY * row);
        if (icon != null) Ui.Image(tile.Content, icon, y: 16).Object.Scaled(IconScale);
        tile.Captioned(caption, y: -36, size: 15, width: TileWidth - 14, height: 34, on: Slabs.Secondary);
        _tiles.Add((tile.Ready(), prepare));
    }
}
