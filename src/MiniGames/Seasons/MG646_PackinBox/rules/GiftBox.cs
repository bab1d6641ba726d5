namespace Kelu.MiniGames.MG646;

/// <summary>The box on the table, which slides in from the right and out to the left.</summary>
sealed class GiftBox
{
    const float BOX_INIT_POS = 980, BOX_FRAME = 10, BOX_POS_Y = -70, BOX_POS_Z = 2, PIECE_POS_Z = -2, SlidingVolume = 0.5f;
    const SE Slides = SE.SE_HOTDOG_TE_UGOKASU;

    readonly SceneObject _ribbon;
    float _frames;

    public GiftBox(SceneObject parent)
    {
        Object = Ui.Group(parent, "Box", BOX_INIT_POS, BOX_POS_Y, BOX_POS_Z);
        Ui.Image(Object, BoxArt.Tray);
        _ribbon = Ui.Image(Ui.Group(Object, "Front", z: -6), BoxArt.Ribbon).Object.Hidden();
    }

    public SceneObject Object { get; }

    /// <summary>The middle of a cell, in the box's space.</summary>
    public static Vector2 PlaceOf(int x, int y) => MG646_PackinBox_Parts.PIECE_DIS
        * new Vector2(x - (PackedBox.Columns - 1) / 2f, (PackedBox.Rows - 1) / 2f - y);

    /// <summary>The cell that holds a place in the box's space, or one outside the box.</summary>
    public static (int X, int Y) CellAt(Vector2 place)
    {
        var cell = (place - PlaceOf(0, 0)) / MG646_PackinBox_Parts.PIECE_DIS;
        return ((int)MathF.Round(cell.X), (int)MathF.Round(-cell.Y));
    }

    /// <summary>Fills the cells that no piece leaves empty.</summary>
    public void Fill(PackedBox content)
    {
        foreach (var (x, y) in PackedBox.Cells)
            if (!content.IsEmpty(x, y)) Ui.Image(Object, PieceArt.Thing(y)).Object.At(PlaceOf(x, y).WithZ(PIECE_POS_Z));
    }

    public void TieUp()
    {
        _ribbon.Active = true;
        task_ModelEffect_In.Entry(_ribbon, eME_IN_MODE._002_001);
    }

    public bool HasCome() => HasSlid(BOX_INIT_POS, 0);

    public bool HasLeft() => HasSlid(0, -BOX_INIT_POS);

    bool HasSlid(float from, float to)
    {
        if (_frames == 0) SoundManager.playSEone(Slides, vol: SlidingVolume);
        _frames += qzSysDef.qzCOUNT_UP();
        Object.LocalPosition = Object.LocalPosition with { X = float.Lerp(from, to, Maths.Clamp01(_frames / BOX_FRAME)) };
        if (_frames < BOX_FRAME) return false;
        _frames = 0;
        return true;
    }
}
