/*
 * Lays out a page by the settings stored under its number, and offers its buttons to whoever shows
 * it. The constructor chooses between two answers, a lone close button and no way out. The owner
 * turns touch on with SetTouch, polls Pressed and compares the result with Yes, No and Picture,
 * which are null where the page lacks them.
 */
using static Kelu.Game.keluJSON;
using Answers = Kelu.Game.keluJSON.BUTTON_TYPE_DEF;

namespace Kelu.Game;

/// <summary>One page of the information board: a picture on a board, with the buttons that the page asks for.</summary>
sealed class InformationPage
{
    const float Width = 500, Height = 500, BoardY = 26, PictureSize = 462;

    /// <summary>
    /// This is y -266, so the 64 high buttons reach from -298 to -234 and straddle the board's
    /// lower edge at -250.
    /// </summary>
    static readonly Vector3 YesPlace = new(120, -Height / 2 - 16, -3), NoPlace = new(-120, -Height / 2 - 16, -3);

    readonly task_SpriteButton?[] _buttons;

    public InformationPage(SceneObject parent, int number, Texture picture)
    {
        Board = Ui.Group(parent, "Page", y: BoardY, z: -1);
        Boards.Tinted(Board, Width, Height, Board_Common.BOARD_COL_DEF.PANEL_JSON, band: false);
        var type = GetInfo_BtnSelect(number);
        bool asks = type is Answers.TYPE01 or Answers.TYPE02;
        // The picture is a button where there are no answers to press, and on a store page even
        // beside them.
        Picture = AddPicture(picture, isButton: !asks || GetInfo_Mode(number) == KELU_JSON_INFO_MODE.STORE);
        if (asks)
        {
            bool isUpdate = type == Answers.TYPE01;
            Yes = Answer("OK", isUpdate ? eKELU_TEXT.BTN_UPDATE : eKELU_TEXT.BTN_YES, YesPlace, Slabs.Good);
            No = Answer("NG", isUpdate ? eKELU_TEXT.REQ_TEXT_ATODE : eKELU_TEXT.BTN_NO, NoPlace, Slabs.Secondary);
            No.SetEscKeyOn();
        }
        else if (type == Answers.NONE && IsInfo_CloseButton(number))
        {
            // Stored as No, so that closing and declining are the same to the owner.
            No = Buttons.Close(Board, Width / 2 - 8, Height / 2 - 8).Shown();
            No.SetTouch_FreeArea(Board);
        }

        // Filled last, once the three are settled. The order decides which one Pressed gives if
        // two are touched at once.
        _buttons = [Yes, No, Picture];
    }

    public SceneObject Board { get; }

    /// <summary>Null if the picture can't be pressed.</summary>
    public task_SpriteButton? Picture { get; }

    public task_SpriteButton? Yes { get; }

    /// <summary>Leads to the next page. Null on a page that can't be left.</summary>
    public task_SpriteButton? No { get; }

    public task_SpriteButton? Pressed => Array.Find(_buttons, static button => button != null && button.IsButtonTouch());

    public void SetTouch(bool on)
    {
        foreach (var button in _buttons) button?.SetButtonTouchOn(on);
    }

    task_SpriteButton Answer(string name, Words caption, Vector3 place, SlabColors colors)
    {
        var button = Buttons.Pill(Board, name, caption, width: 210, height: 64, colors: colors).Shown();
        button.Object.At(place);
        return button;
    }

    task_SpriteButton? AddPicture(Texture picture, bool isButton)
    {
        // The longer side becomes 462 and the shape is kept: 924 by 616 is halved to 462 by 308.
        var sprite = new Sprite(picture.Name, picture, picture.Size * (PictureSize / Math.Max(picture.Size.X, picture.Size.Y)));
        if (isButton) return Buttons.Of(Board, "Picture", sprite).Shown();
        Ui.Image(Board, sprite);
        return null;
    }
}
