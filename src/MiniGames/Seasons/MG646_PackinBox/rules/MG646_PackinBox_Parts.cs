namespace Kelu.MiniGames.MG646;

/// <summary>
/// A piece that belongs in the box. It waits beside it, small; in the hand and in the box it is as large as the cells. The one of
/// its cells by which it is held stays below the finger.
/// </summary>
sealed class MG646_PackinBox_Parts : Component
{
    /// <summary>Between the middles of two cells.</summary>
    public const float PIECE_DIS = 100;

    const float PARTS_SCA = 0.4f, PARTS_POS_Z_OFFSET = -4, PARTS_TOUCH_POS_Z_OFFSET = -5, PIECE_COLI_SIZE = 68;
    const float APPEAR_FRAME = 10, ReturnSeconds = 0.12f, FallVolume = 0.6f;
    const SE Falls = SE.SE_KYOTSU_OTOSU_HANNYOU, Lands = SE.SE_WD1_KYOTSU_BOFUN;

    static readonly AnimationController Moves = new(
        Clip.Once("Rest"),
        Clip.Once("Taken", 0.16f).Squash("", 0.9f, 1.06f, 1),
        Clip.Once("Fits", 0.25f).Squash("", 0.85f, 1.05f, 1));

    Vector3 _home;
    SceneObject[] _cells = [], _shadows = [];
    Animator[] _motions = [];
    float m_fWaitAppearFrame, _appeared;

    public BoxPiece Piece { get; private set; } = null!;

    /// <summary>Where in the box its corner is, or will be if it is put where it was cut from.</summary>
    public int m_nBoxX { get; private set; }

    public int m_nBoxY { get; private set; }

    public bool IsInBox { get; private set; }

    /// <summary>The cell by which it is held, from 0 on.</summary>
    public int HeldCell { get; private set; }

    /// <summary>It has already been where it belongs, so that letting it go beside the box is a failure.</summary>
    public bool m_bSucces { get; set; }

    /// <summary>The points for putting it into its rows.</summary>
    public int m_nScore { get; set; }

    public bool IsAppear => _appeared >= APPEAR_FRAME;

    public bool IsInRows => m_nBoxY == Piece.Y;

    /// <param name="home">Where the corner waits.</param>
    /// <param name="fWaitFrame">How long until it appears.</param>
    public static MG646_PackinBox_Parts Entry(SceneObject box, BoxPiece piece, Vector3 home, float fWaitFrame)
    {
        var root = Ui.Group(box, "Parts").At(home);
        var cells = piece.Cells.Select(cell => Ui.Group(root, "Cell", PIECE_DIS * cell.X, -PIECE_DIS * cell.Y)).ToArray();
        for (int i = 0; i < cells.Length; i++) Ui.Image(cells[i], PieceArt.Thing(piece.Y + piece.Cells[i].Y));
        var part = root.Add(new MG646_PackinBox_Parts
        {
            Piece = piece, m_nBoxX = piece.X, m_nBoxY = piece.Y, _home = home, m_fWaitAppearFrame = fWaitFrame, _cells = cells,
            _shadows = Array.ConvertAll(cells, static cell => Ui.Image(Ui.Group(cell, "Behind", z: 2), PieceArt.Shadow).Object),
            _motions = Array.ConvertAll(cells, static cell => cell.Animate(Moves)),
        });
        foreach (var cell in cells) Ui.Image(Ui.Group(cell, "Behind", z: 1), PieceArt.Card);
        part.Object.LocalScale = Vector3.Zero;
        return part;
    }

    /// <summary>The middle of one of its cells.</summary>
    public SceneObject CellAt(int cell) => _cells[cell];

    /// <summary>Answers whether it is there.</summary>
    public bool HasAppeared()
    {
        if (IsAppear) return true;
        m_fWaitAppearFrame -= qzSysDef.qzCOUNT_UP();
        if (m_fWaitAppearFrame > 0) return false;
        if (_appeared == 0) SoundManager.playSEoneShot(Falls, vol: FallVolume);
        _appeared += qzSysDef.qzCOUNT_UP();
        float size = float.Lerp(1, PARTS_SCA, Maths.Clamp01(_appeared / APPEAR_FRAME));
        Object.LocalScale = new(size, size, 1);
        if (IsAppear) SoundManager.playSEone(Lands, vol: FallVolume);
        return IsAppear;
    }

    /// <summary>Whether the finger is on it. If so, it is held by the nearest cell.</summary>
    public bool IsTouch(Vector2 finger)
    {
        HeldCell = Enumerable.Range(0, _cells.Length).MinBy(cell => Vector2.Distance(finger, _cells[cell].Position.XY));
        var way = Vector2.Abs(finger - _cells[HeldCell].Position.XY);
        return MathF.Max(way.X, way.Y) < (IsInBox ? PIECE_DIS : PIECE_COLI_SIZE) / 2;
    }

    public void PickUp()
    {
        Tween.Stop(Object);
        IsInBox = false;
        Object.LocalScale = Vector3.One;
        ShowShadow(true);
        Play("Taken");
    }

    /// <param name="finger">In the box's space.</param>
    public void Follow(Vector2 finger)
    {
        var (x, y) = Piece.Cells[HeldCell];
        Object.LocalPosition = new(finger - PIECE_DIS * new Vector2(x, -y), PARTS_TOUCH_POS_Z_OFFSET);
    }

    /// <summary>Back to its place beside the box.</summary>
    public void SetPosFix()
    {
        IsInBox = false;
        Tween.MoveToLocal(Object, _home, ReturnSeconds, Ease.OutQuad);
        Tween.ScaleTo(Object, new Vector3(PARTS_SCA, PARTS_SCA, 1), ReturnSeconds, Ease.OutQuad);
    }

    /// <summary>Into the box, with its corner in that cell.</summary>
    public void SetPosFix(int nBoxX, int nBoxY)
    {
        (IsInBox, m_nBoxX, m_nBoxY) = (true, nBoxX, nBoxY);
        Object.LocalPosition = GiftBox.PlaceOf(nBoxX, nBoxY).WithZ(PARTS_POS_Z_OFFSET);
        ShowShadow(false);
        if (IsInRows) Play("Fits");
    }

    void Play(string move)
    {
        foreach (var motion in _motions) motion.Play(move);
    }

    void ShowShadow(bool shows)
    {
        foreach (var shadow in _shadows) shadow.Active = shows;
    }
}
