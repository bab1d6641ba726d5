/*
 * Registers the templates of two notices, the one that announces a game's week and
 * task_PopUp_ChallengeTarget, and places text on them. Both draw on the same board, name plate and
 * close button, so a change to one of those parts shows in both.
 */
namespace Kelu.Game;

/// <summary>Builds the notices about single games of the game house.</summary>
sealed class ChallengeNotices : IContent
{
    const float Width = 660, Height = 404, TitleY = 160;

    static SceneObject Close => Buttons.Template(static () => Buttons.Close(diameter: 42));

    static SceneObject NamePlate => UiTemplates.Picture(UiSprites.Card(480, 56, Slabs.White, corner: 28), new(1, 0.65f, 1));

    static SceneObject Board => SceneObject.Template(static () =>
    {
        var root = Ui.Group(null, "Board");
        // Lowers the face by half its height, to 160 - 404 / 2 = -42, so that a face drawn around
        // its centre has its top edge on the title line.
        Boards.Tinted(Ui.Group(root, "Face", y: TitleY - Height / 2), Width, Height);
        return root;
    });

    public void Register(Catalogue catalogue)
    {
        // The notice's template fields start as null and are copied without a check when it
        // starts, so each has to be set here.
        UiTemplates.Register(catalogue, static _ => new PopUp_EventStartTimeKokuchi
        {
            p_oBoard = Board,
            p_oNameBoard = NamePlate,
            p_oText = FontTextTemplates.Common,
            p_oClose = Close,
        });
        // Uses root, unlike the registration above, because its Main group has to hang below the
        // template itself.
        UiTemplates.Register(catalogue, static root => new task_PopUp_ChallengeTarget
        {
            p_Main = Ui.Group(root, "Main"),
            p_oBoard = Board,
            p_oNameBoard = NamePlate,
            p_oInclude = UiTemplates.Picture(UiSprites.Card(470, 66, Slabs.White, corner: 33)),
            p_oText = FontTextTemplates.Common,
            p_oOKButton = Close,
            p_oButtonData_Store = Buttons.Template(static () =>
            {
                var button = Buttons.Tile(null, "Store", 78, 76, colors: Slabs.Secondary, corner: 26);
                Ui.Picture(button.Content, "shopping_bags", 56);
                return button;
            }),
            p_RankingBaseData = Painter.Sprite("Contest", 150, 150, static p => p
                .Sticker(Figure.Star(62, points: 16, waist: 0.84f), Slabs.Gold, border: 5)),
            p_oUnlockIcon = Symbols.Sticker(Symbol.Lock, 40),
            p_SaleSprite = Pictures.Shadowed("label", 84),
            p_prefabMessageBoard = task_keluDialog_2DCom.Template,
        });
    }

    /// <summary>A text on a notice, which shrinks to stay on it.</summary>
    internal static qzFontText AddText(
        SceneObject template, SceneObject parent, string? words, FONTTEXT_COLOR color, Vector3 place, float scale,
            float? room = null)
    {
        var text = qzFontText.Entry(template, parent);
        text.SetText(words);
        text.SetColor(color);
        text.SetPosition(place);
        text.SetScale(new(scale, scale, 1));
        // The box is measured before scaling, hence the division: a room of 300 at scale 0.5 needs
        // a box of 600. Without a given room, the text gets the band's share of the board's width
        // less 40.
        text.SetBox((room ?? Boards.BandShare * Width - 40) / scale);
        return text;
    }
}
