namespace Kelu.Game;

/// <summary>
/// The looks of a <see cref="KeluMessage"/>: a large bubble whose tail points to Kelu on the right, and for menus a small one.
/// That carries her face where she may not be seen, and has its tail on top where she stands above it.
/// </summary>
sealed class MessageBoardTemplate : IContent
{
    /// <summary>The bubble of <see cref="KeluMessage.useBackBelowKelu"/>.</summary>
    public static Sprite BubbleBelowKelu => UiSprites.Bubble(326, 132, tip: new(0, 84));

    public void Register(Catalogue catalogue) => catalogue.Template(KeluMessage.TemplatePath, Build);

    static SceneObject Build()
    {
        var board = Ui.Group(null, nameof(KeluMessage));
        var background = Ui.Group(board, KeluMessage.BackgroundName);
        var small = Ui.Image(background, UiSprites.Bubble(326, 132, tip: new(-172, 44)), name: "Menu").Object;
        KeluFace.Place(small, 92, -186, 66, turn: 8);
        var large = Ui.Image(background, UiSprites.Bubble(400, 176, tip: new(244, 12)), name: "MiniGame").Object;
        var below = Ui.Image(background, BubbleBelowKelu, name: "BelowKelu").Object;
        board.Add(new KeluMessage { m_objText = FontTextTemplates.Boxed(356, 140, size: 30), backObjs = [small, large, below] });
        return board;
    }
}
