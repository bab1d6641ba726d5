namespace Kelu.MiniGames.MG059;

/// <summary>The weight that is asked for, below the button, so that nobody must remember it.</summary>
static class GoalTag
{
    const float Width = 150, Height = 52, Below = 112;

    static readonly TextStyle Digits = TextStyles.On(Slabs.Cream, 28);

    public static SceneObject Build(SceneObject flat, Vector3 button, int grams)
    {
        var tag = Ui.Group(flat, "Goal", button.X, button.Y - Below);
        Ui.Image(tag, UiSprites.Card(Width, Height, Slabs.Cream));
        Ui.Image(tag, Pictures.Sprite("balance_scale", 38), -46);
        Ui.Label(tag, $"{grams} {DisplayTemplates.Gram}", Digits, x: 20, width: 88);
        return tag.Popping();
    }
}
