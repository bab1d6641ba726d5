using static Kelu.Game.eKELU_TEXT;

namespace Kelu.Game;

/// <summary>Explains the restaurant at the first visit.</summary>
public sealed class task_PopUp_Restaurant_Info : ShownOnce
{
    static readonly Vector3 BOARD_SCA = new(1.25f, 1.2f, 1), BUTTON_OK_POS = new(0, -265, 0);
    static readonly Vector3 TITLE_POS = new(0, 200, 0), TITLE_SCA = new(0.9f, 0.9f, 1), MESS_SCA = new(0.8f, 0.8f, 1);
    static readonly Vector3 MESS_00_POS = new(0, 95, 0), MESS_01_POS = new(0, -45, 0), MESS_02_POS = new(0, -165, 0);
    static readonly Vector3 SHOP_POS = new(-340, 180, -1);

    const float RowWidth = 806, RowHeight = 108, MeadowHeight = 200, MeadowY = 118;

    public SceneObject p_oPopup = null!;
    public Sprite p_sprShop = null!;

    /// <summary>Behind the title and the shop, before which Kelu says the first words.</summary>
    public Sprite Meadow = null!, Band = null!, Bubble = null!, Kelu = null!;

    /// <summary>The ground of a text, and what stands to its left and right.</summary>
    public Sprite Row = null!, Dish = null!, CoveredDish = null!, Seat = null!, Heart = null!;

    Vector3 m_v3PopupPos;
    SceneObject? m_pfbBBoard;

    public static SceneObject Template => SceneObject.Template(static () =>
        Ui.Group(null, "RestaurantInfo").Add(new task_PopUp_Restaurant_Info
        {
            p_oPopup = task_keluDialog_2DCom.Template,
            p_sprShop = WelcomePictures.Restaurant,
            Meadow = WelcomePictures.Meadow(RowWidth, MeadowHeight),
            Band = UiSprites.Band(400, colors: Slabs.Low),
            Bubble = WelcomePictures.Bubble,
            Kelu = WelcomePictures.Kelu,
            Row = UiSprites.Well(RowWidth, RowHeight, Color.White, corner: 30),
            Dish = Photos.Of("served dish", 128, RowHeight - 6, Dishes.ByNumber[1].Picture, pitch: 40),
            CoveredDish = CoveredDishes.Picture(RowHeight - 6),
            Seat = FurniturePictures.TableAndChair(0, RowHeight),
            Heart = Symbols.Sticker(Symbol.Heart, 84),
        }).Object);

    public static task_PopUp_Restaurant_Info Entry(SceneObject template, SceneObject oParent) =>
        Placing.Copy<task_PopUp_Restaurant_Info>(template, oParent);

    public void SetPos(Vector3 position) => m_v3PopupPos = position;

    public void SetBlackBoard(SceneObject template) => m_pfbBBoard = template;

    protected override IEnumerator<Wait> Show()
    {
        var board = Build();
        board.SetIn();
        yield return Wait.Until(() => board.GetButtonSelect() == task_keluDialog_2DCom.eBUTTON_SELECT.OK);
        yield return board.Dismiss();
    }

    task_keluDialog_2DCom Build()
    {
        var board = task_keluDialog_2DCom.EntryDialog(
            p_oPopup, Object, m_v3PopupPos, keluTextTable.Get(REST_TIT_RESTAURANT), keluTextTable.Get(REST_TUTO_01));
        board.SetBoardType(task_keluDialog_2DCom.eBOARD_TYPE.NO_TITLE);
        board.SetStartAnim(eME_IN_MODE._003_001);
        board.SetBoardScale(BOARD_SCA);
        board.SetColor(Board_Common.BOARD_COL_DEF.PANEL_RESTAURANT_LVLUP);
        board.SetPos_MessageTitle(TITLE_POS);
        board.SetScale_MessageTitle(TITLE_SCA);
        board.SetPos_Message(MESS_00_POS);
        board.SetScale_Message(MESS_SCA);
        board.SetButton_Ok(keluTextTable.Get(STO_TOJIRU));
        board.SetPos_ButtonOk(BUTTON_OK_POS);
        if (m_pfbBBoard == null) qzDebug.Warning("task_PopUp_Restaurant_Info : there is no black board.");
        board.SetBlackBoard(m_pfbBBoard != null);
        Add(board, Meadow, 0, MeadowY, z: 0.5f);
        Add(board, Bubble, MESS_00_POS.X, MESS_00_POS.Y, z: 0.4f);
        Add(board, Band, TITLE_POS.X, TITLE_POS.Y, z: 0.4f);
        board.SetIcon(qzSprite.EntrySprite(p_sprShop), SHOP_POS);
        Add(board, Kelu, 324, MeadowY - 4);
        AddRow(board, MESS_01_POS, REST_TUTO_02, Dish, CoveredDish);
        AddRow(board, MESS_02_POS, REST_TUTO_03, Seat, Heart);
        return board;
    }

    void AddRow(task_keluDialog_2DCom board, Vector3 place, eKELU_TEXT text, Sprite left, Sprite right)
    {
        Add(board, Row, place.X, place.Y, z: 0.5f);
        Add(board, left, -310, place.Y);
        Add(board, right, 310, place.Y);
        board.SetText(keluTextTable.Get(text), place, Vector3.Zero, MESS_SCA, FONTTEXT_COLOR.BLUE_WHITE);
    }

    static void Add(task_keluDialog_2DCom board, Sprite picture, float x, float y, float z = -1) =>
        board.SetIcon(qzSprite.EntrySprite(picture), new Vector3(x, y, z));
}
