/*
 * Builds the template that PopUp_EveryplaySetting copies, and gives its builder to the catalogue
 * through Register. Settings lays out the board, the copied recording icon and slide switch, and
 * the buttons, and links them to the pop-up's fields. For each kind of commentary it makes two
 * cards in the same place, one to press and one that marks the choice, and the pop-up shows one of
 * the two at a time.
 */
using static Kelu.Game.keluText_EnglishTbl;

namespace Kelu.Game;

/// <summary>Builds the settings of the recording.</summary>
sealed class RecordingTemplates : IContent
{
    const float Width = 600, Top = 210, Bottom = -246, WellY = -89, KindY = 9 + WellY, KindWidth = 128, KindHeight = 76;

    static readonly Color Lilac = new Color32(194, 132, 233);

    /// <summary>By the kind of commentary.</summary>
    static readonly (string Name, float X)[] Kinds = [("NoCommentary", -152), ("Voice", 0), ("VoiceAndFace", 152)];

    /// <summary>
    /// The white bar is drawn first and is wider, 12 against 7, so that it rims the cherry one
    /// across the microphone.
    /// </summary>
    static Sprite NoCommentary => Painter.Sprite("NoCommentary", 68, 68, static p => p
        .Picture("studio_microphone", 56)
        .Fill(Figure.Box(70, 12).Turned(-45), Color.White)
        .Fill(Figure.Box(66, 7).Turned(-45), Palette.Cherry));

    public void Register(Catalogue catalogue) => UiTemplates.Register(catalogue, Settings);

    static PopUp_EveryplaySetting Settings(SceneObject root)
    {
        // Centred between Top and Bottom: y is (210 - 246) / 2 = -18, and the height is 456.
        Boards.Tinted(Ui.Group(root, "Face", y: (Top + Bottom) / 2), Width, Top - Bottom,
            Board_Common.BOARD_COL_DEF.PANEL_EVERYPLAY);
        Texts.On(root, eKELU_TEXT.EVE_TITLE, Slabs.Violet, 30, y: Top, width: Width * Boards.BandShare - 40);
        Ui.Image(root, UiSprites.Well(Width - 48, 226, Harmony.Wash(Lilac), 26), y: WellY);
        Texts.Body(root, eKELU_TEXT.EVE_SETTING, 24, y: 74 + WellY + 4, width: Width - 90);
        var icon = task_EveryplayButton.Entry(task_EveryplayButton.Template, root);
        icon.Object.At(-120, 96, -1).Scaled(1.5f, 1.5f, 1);
        icon.m_compSPButton_SignIn.Shown();
        var slide = task_SwitchButton.EntrySwitchButton(task_SwitchButton.Template, root, new(64, 96, -1), Vector3.One);
        slide.setText(task_SwitchButton._TYPE._ON, GetTextName(eTEXT.ON));
        slide.setText(task_SwitchButton._TYPE._OFF, GetTextName(eTEXT.OFF));
        // Both lists follow the order of Kinds, which must be that of EVERY_PLAY_STATUS, since the
        // pop-up uses the index as the status.
        return new()
        {
            Switch = slide,
            s_EveryplayButton = icon,
            s_ExpTitleFont = Texts.Body(root, "", 23, y: -60 + WellY - 14, width: Width - 90, height: 56),
            s_OffButtonList = [.. Kinds.Select(kind => Choice(root, kind.Name, kind.X).Shown())],
            s_OnButtonList = [.. Kinds.Select(kind => Chosen(root, kind.Name, kind.X))],
            OKButton = Buttons.Pill(root, "OK", eKELU_TEXT.BTN_SELECT, y: Bottom, width: 212, height: 60).Shown(),
            CancelButton = Buttons.Close(root, 280, 220, 60).Shown(),
        };
    }

    static task_SpriteButton Choice(SceneObject root, string name, float x)
    {
        var button = Buttons.Tile(root, name, KindWidth, KindHeight, x, KindY);
        Ui.Image(button.Content, PictureOf(name));
        return button;
    }

    static SceneObject Chosen(SceneObject root, string name, float x)
    {
        var card = Ui.Image(root, UiSprites.Button(KindWidth, KindHeight, Slabs.Good, corner: 24), x, KindY, name: name).Object;
        Ui.Image(card, PictureOf(name));
        Ui.Image(card, Symbols.Sticker(Symbol.Check, 34, Slabs.Good), 52, 26);
        return card;
    }

    /// <summary>
    /// A name that isn't matched here gets the crossed-out microphone, so a rename in Kinds has to
    /// be made here too.
    /// </summary>
    static Sprite PictureOf(string name) => name switch
    {
        "Voice" => Pictures.Shadowed("studio_microphone", 56),
        "VoiceAndFace" => Pictures.Shadowed("slightly_smiling_face", 56),
        _ => NoCommentary,
    };
}
