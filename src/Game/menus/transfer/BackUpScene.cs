/*
 * Sets up the scene Menu_BackUp and the template of the transfer dialogue that runs in it.
 * Register only hands over the builders; Build puts up the wallpaper and a root that carries
 * MENU_BackUp, which later copies the registered template. The dialogue's buttons are templates
 * too, most without a caption.
 */
namespace Kelu.Game;

/// <summary>Builds the screen on which a game moves to another device.</summary>
sealed class BackUpScene : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Menu_BackUp", Build);
        UiTemplates.Register(catalogue, static _ => new task_DataTakeOver
        {
            p_pfbKeluDialog = task_keluDialog_2DCom.Template,
            p_pfbLoading = task_Loading.Template,
            p_pfbError = task_ServerError.Template,
            p_pfbBoardEpn = UiTemplates.Picture(UiSprites.Card(660, 84, Slabs.Pink, corner: 30)),
            p_pfbButton = Buttons.Template(static () => Buttons.Pill(null, "Direction", "", width: 460, height: 92)),
            p_pfbBottonNext = Buttons.Template(static () => Buttons.Round(null, Symbol.Next, diameter: 52)),
            p_pfbBottonID = Buttons.Template(ShowId),
        });
    }

    static task_SpriteButton ShowId()
    {
        var button = Buttons.Tile(null, nameof(ShowId), 54, 46, corner: 18);
        Ui.Picture(button.Content, "identification_card", 38);
        return button;
    }

    static void Build()
    {
        FrontStage.WallWithKelu(Backdrops.Wallpaper(Palette.Sky, "mobile_phone", "package", "laptop", "cupcake"));
        var root = Ui.Group(null, "BackUpScreen");
        // The initialiser runs before Add, so the return bar and the transfer template are already
        // in place when the component joins the root.
        root.Add(new MENU_BackUp
        {
            p_pfbDataTakeOver = UiTemplates.Of<task_DataTakeOver>(),
            p_cmpLinkedMenuRoot = FrontStage.ReturnBar(root),
        });
    }
}
