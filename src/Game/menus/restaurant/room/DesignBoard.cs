namespace Kelu.Game;

/// <summary>The three buttons over a piece that is being moved: put it away, turn it, leave it there.</summary>
sealed class DesignBoard : Component
{
    const float Width = 268, Height = 92, Above = 170, TopMargin = 12;

    const float HintWidth = 620, HintHeight = 56, HintY = -272;

    /// <summary>Leaves the round buttons at the edges of the screen free.</summary>
    const float SideMargin = 104;

    static readonly float Frames = qzSysDef.qzCHG_FPS60(10);

    public task_SpriteButton CleanButton = null!, RollButton = null!, OkButton = null!;

    /// <summary>At the foot of the screen, where the furniture board has made way.</summary>
    SceneObject _hint = null!;

    bool _fits = true;

    public bool IsTouched => qzCommon.chkTPcell_Camera(Object, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM));

    public static DesignBoard Build(SceneObject parent)
    {
        var root = Ui.Group(parent, "D_Board", z: -20);
        Ui.Image(root, UiSprites.Card(Width, Height, Slabs.Cream, corner: 40));
        root.Add(new FlatBoxCollider { Size = new(Width, Height) });
        var board = root.Add(new DesignBoard
        {
            CleanButton = Button(root, "Clean", -84, Slabs.Low, "wastebasket"),
            RollButton = Buttons.Round(root, Symbol.Retry, 0, 0, 70, Slabs.Violet, "Turn").Ready(),
            OkButton = Buttons.Round(root, Symbol.Check, 84, 0, 70, Slabs.Good, "Place").Ready(),
            _hint = Ui.Group(parent, "D_Hint", y: HintY, z: -20),
        });
        Ui.Image(board._hint, UiSprites.Card(HintWidth, HintHeight, Slabs.Cream, corner: HintHeight / 2));
        Texts.Body(board._hint, keluMgNameText.Shared("DragToPlace"), 26, width: HintWidth - 40, height: HintHeight - 10);
        root.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, Frames);
        board._hint.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, Frames);
        return board;
    }

    public void Follow(SceneObject piece, bool fits)
    {
        var (place, screen) = (qzModel_Matrix.Get_ScreenTranse(piece), qzSysDef.GetScreenRect_2D().Size / 2);
        float x = screen.X - Width / 2 - SideMargin, y = screen.Y - Height / 2 - TopMargin;
        Object.LocalPosition = new(Math.Clamp(place.X, -x, x), Math.Clamp(place.Y + Above, -y, y), Object.LocalPosition.Z);
        if (!fits && OkButton.IsButtonTouch()) task_QuestionTouchAnim.SetInit(_hint);
        if (fits == _fits) return;
        _fits = fits;
        OkButton.SetButtonSE_Ex(fits ? BUTTON_SE_DEF.KETTEI : BUTTON_SE_DEF.ERROR, false, SE.SE_NONE,
            fits ? SE.SE_NONE : SE.KELU4_MGCOM_FUKU);
        OkButton.SetColor(fits ? BUTTON_SE_DEF.KETTEI : BUTTON_SE_DEF.ERROR);
    }

    public void Leave()
    {
        foreach (var button in (task_SpriteButton[])[CleanButton, RollButton, OkButton]) button.SetButtonTouchOn(false);
        foreach (var part in (SceneObject[])[Object, _hint])
            task_CellFade.EntryTask_Kill(part, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, Frames, useBase: true, killObject: true);
    }

    static task_SpriteButton Button(SceneObject parent, string name, float x, SlabColors colors, string picture)
    {
        var button = Buttons.Tile(parent, name, 70, 70, x, 0, colors, corner: 35).Ready();
        Ui.Picture(button.Content, picture, 42);
        return button;
    }
}
