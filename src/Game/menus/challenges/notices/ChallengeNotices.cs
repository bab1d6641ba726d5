namespace Kelu.Game;

/// <summary>Builds the notices about single games of the game house.</summary>
sealed class ChallengeNotices : IContent
{
    const float Width = 660, Height = 404;

    public void Register(Catalogue catalogue) => UiTemplates.Register(catalogue, _ => new PopUp_EventStartTimeKokuchi
    {
        // Its upper edge is where the title stands.
        p_oBoard = SceneObject.Template(static () =>
        {
            var root = Ui.Group(null, "Board");
            Boards.Tinted(Ui.Group(root, "Face", y: 160 - Height / 2), Width, Height);
            return root;
        }),
        p_oNameBoard = UiTemplates.Picture(UiSprites.Card(480, 56, Slabs.White, corner: 28), new(1, 0.65f, 1)),
        p_oText = FontTextTemplates.Common,
        p_oClose = Buttons.Template(static () =>
            Buttons.Round(null, Symbol.Close, diameter: 42, colors: Slabs.Over, name: "Button_Close")),
        Room = Boards.BandShare * Width - 40,
    });
}
