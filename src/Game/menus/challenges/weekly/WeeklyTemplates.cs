/*
 * Registers a builder for each pop-up, which sets the prefabs, sprites and positions that the
 * component later reads. Boards and buttons are templates of their own.
 */
namespace Kelu.Game;

/// <summary>Builds the small pop-ups around the weekly contest.</summary>
sealed class WeeklyTemplates : IContent
{
    const float Width = 560, Height = 330;

    /// <summary>
    /// The board is 370 high and centred at -20, so its top stays at 165 and only the bottom moves
    /// down, to -205. The band, from 123 to 187, straddles the top edge.
    /// </summary>
    static SceneObject BonusBoard => SceneObject.Template(static () =>
    {
        var root = Ui.Group(null, "Board");
        Ui.Image(root, UiSprites.Board(Width, Height + 40), y: -20);
        Ui.Image(root, UiSprites.Rays(290));
        Ui.Image(root, UiSprites.Band(430, 64), y: 155);
        return root;
    });

    public void Register(Catalogue catalogue)
    {
        UiTemplates.Register(catalogue, static _ => new task_PopUp_ChallengeBonus
        {
            p_oText = FontTextTemplates.Common,
            p_oCoin = task_DispCoin.Template,
            p_oRibbon = BonusBoard,
            p_sprCoin = Symbols.Coin(60),
            p_sprLose = Portraits.Kelu(110, EyeLook.Downcast, MouthLook.Frown),
            p_sprDeco = Pictures.Shadowed("party_popper", 76),
        });
        // The text is built under the root and only gets its words in OnStarted, which copies the
        // board and buttons. The close button follows the board's size: -280 + 14 and 165 - 14
        // give (-266, 151), just inside the top left corner.
        UiTemplates.Register(catalogue, static root => new PopUp_FBKokuchi_Ranking
        {
            p_prefabFBFriendKokuchi = task_FBFriendKokuchi.Template,
            p_BoardData = SceneObject.Template(static () =>
            {
                var board = Ui.Group(null, "Board");
                Ui.Image(board, UiSprites.Board(Width, Height));
                return board;
            }),
            p_InfoFont_00 = FontTextTemplates.Build(root, "", size: 28, width: Width - 80, height: 120),
            p_OKButtonData = Buttons.Template(static () =>
                Buttons.Pill(null, "OK", "", width: 236, height: 68, colors: Slabs.Low)),
            p_CancelButtonData = Buttons.Template(static () => Buttons.Close(diameter: 62)),
            p_OKButtonPos = new(0, -76, -2),
            p_CancelButtonPos = new(-Width / 2 + 14, Height / 2 - 14, -2),
        });
    }
}
