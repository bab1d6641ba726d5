/*
 * Builds the templates of the review pop-up and of the task that runs it. The task's template
 * holds the pop-up's, so both are registered together.
 */
namespace Kelu.Game;

/// <summary>Builds the request for a review.</summary>
sealed class ReviewTemplates : IContent
{
    const float Width = 620, Height = 350, Top = 155, ButtonsY = -128;

    public void Register(Catalogue catalogue)
    {
        UiTemplates.Register(catalogue, PopUp);
        UiTemplates.Register(catalogue,
            _ => new task_PopUpMain_StoreReview { p_PopUp_ItemStore_Review = PopUp_ItemStore_Review.Template });
    }

    static PopUp_ItemStore_Review PopUp(SceneObject root)
    {
        // The centre lies at 155 - 175 = -20, which puts the upper edge at Top.
        var board = Ui.Group(root, "Face", y: Top - Height / 2, z: 1);
        Boards.Tinted(board, Width, Height);
        // Five stars form an arch: the middle one stands at y 78, its neighbours at 75 and the
        // outer ones at 66, turned by up to 12 degrees.
        for (int star = -2; star <= 2; star++)
            Ui.Image(root, UiSprites.Star(46), 54 * star, 78 - 3 * star * star).Object.Turned(0, 0, -6 * star);
        return new()
        {
            p_KeluIconData = KeluFace.Now(124),
            p_oOKButton = Button("OK", Slabs.Good),
            p_oNGButton = Button("NG", Slabs.Over),
            p_oOKButtonPos = Ui.Group(root, "OKPlace", 132, ButtonsY, -1),
            p_oNGButtonPos = Ui.Group(root, "NGPlace", -132, ButtonsY, -1),
            p_Text = FontTextTemplates.Boxed(640, 110),
        };
    }

    static SceneObject Button(string name, SlabColors colors) =>
        Buttons.Template(() => Buttons.Pill(null, name, "", width: 236, height: 64, colors: colors));
}
