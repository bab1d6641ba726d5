using static Kelu.Game.Menu_Restaurant_Parts;

namespace Kelu.Game;

/// <summary>Floor, walls and surroundings of the restaurant, and the grid that shows while it is furnished.</summary>
sealed class RestaurantRoom : Component
{
    const float GridFrames = 60;

    static readonly Color Dusk = Palette.Rgb(0xA99BD0);

    /// <summary>The parent of the furniture.</summary>
    public SceneObject Parts = null!;

    SceneObject _floorPanel = null!, _leftPanel = null!, _rightPanel = null!, _trim = null!, _grid = null!, _surroundings = null!,
        _door = null!;
    Menu_Restaurant_Parts _furniture = null!;

    /// <summary>Whether guests may come in.</summary>
    public bool IsOpen
    {
        set
        {
            _door.Active = !value;
            qzModel_Material.SetColor_AllRendersEx(_surroundings, value ? Color.White : Dusk);
        }
    }

    public static RestaurantRoom Build(
        Menu_Restaurant_Parts furniture, Menu_RestaurantAsset asset, SceneObject field, SceneObject floor, SceneObject left,
        SceneObject right)
    {
        furniture.setPartsObj(_CATEGORY.ENTRANCE, left, 0, 0, 1, 0);
        furniture.setPartsObj(_CATEGORY.COUNTER, floor, 0, 0, 0, 0);
        return field.Add(new RestaurantRoom
        {
            _furniture = furniture,
            _surroundings = asset.m_BG.Copy(field),
            _door = furniture.setPartsObj(_CATEGORY.ENTDOOR, left, 0, 0, 1, 0)!,
            _floorPanel = floor.AddChild("Panel"),
            _leftPanel = left.AddChild("Panel"),
            _rightPanel = right.AddChild("Panel"),
            _trim = field.AddChild("Trim"),
            _grid = floor.AddChild("Grid", new(0, 0.2f, 0)).Hidden(),
            Parts = floor.AddChild("Parts"),
        });
    }

    /// <summary>Builds the room in a size.</summary>
    public void Show((int X, int Y) size)
    {
        Replace(_floorPanel, Materials.Clay, Meshes.Of(size, static size => RoomShapes.Floor(size.X, size.Y)));
        Replace(_leftPanel, Materials.Clay, Meshes.Of(size.Y, static cells => RoomShapes.Wall(cells, RoomShapes.DoorCell)));
        Replace(_rightPanel, Materials.Clay, Meshes.Of(size.X, static cells => RoomShapes.Wall(cells).Scale(-1, 1, 1)
            .Turn(0, 90, 0)));
        Replace(_trim, Materials.Clay, Meshes.Of(size, static size => RoomShapes.Trim(size.X, size.Y)));
        Replace(_grid, RoomShapes.GridMaterial, Meshes.Of(size, static size => RoomShapes.Grid(size.X, size.Y)));
        Dress();
    }

    /// <summary>Shows the chosen floor and walls.</summary>
    public void Dress()
    {
        _furniture.changePartsTexture(_CATEGORY.FLOOR, _floorPanel, DesignOf(_LOCAL_DATA._FLOOR_ALL_LIST_ID));
        _furniture.changePartsTexture(_CATEGORY.WALL, _leftPanel, DesignOf(_LOCAL_DATA._WALL_L_ALL_LIST_ID));
        _furniture.changePartsTexture(_CATEGORY.WALL, _rightPanel, DesignOf(_LOCAL_DATA._WALL_R_ALL_LIST_ID));
    }

    public void ShowGrid(bool on)
    {
        task_CellFade.GetComponent(_grid)?.ReleaseTask(restore: true);
        _grid.Active = on;
        if (on) task_CellFade.EntryTask(_grid, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.INOUT, GridFrames, -1, 0.9f, 0.2f);
    }

    static int DesignOf(int slot) => keluSaveData.GET_SAVE_RESTAURANT_PARTS(slot)?.indexNo ?? 0;

    static void Replace(SceneObject panel, Material material, Mesh mesh)
    {
        if (panel.Get<MeshRenderer>() is { } shown) shown.Mesh = mesh;
        else panel.Showing(mesh, material).WithoutShadow();
    }
}
