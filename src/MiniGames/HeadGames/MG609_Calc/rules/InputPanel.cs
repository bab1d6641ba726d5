namespace Kelu.MiniGames.MG609;

/// <summary>A place for one digit or sign in the equation: a question mark until it is filled.</summary>
sealed class InputPanel : Component
{
    static readonly Vector3 VEC_SCA_TEXT = new(2, 2, 1), VEC_POS_TEXT = new(0, 0, -3);

    qzFontText _text = null!;

    public SceneObject Question { get; private set; } = null!;

    public static InputPanel Build(SceneObject parent, float x)
    {
        var panel = Ui.Group(parent, "Panel", x);
        Ui.Image(panel, CalculatorArt.Panel);
        var text = _GameMainCommon.EntryFontText(panel);
        text.SetColor(FONTTEXT_COLOR.Y_BROWN);
        text.SetScale(VEC_SCA_TEXT);
        text.SetPosition(VEC_POS_TEXT);
        text.SetText("");
        var question = Ui.Image(Ui.Group(panel, "Front", z: -2), CalculatorArt.Question).Object;
        return panel.Add(new InputPanel { _text = text, Question = question });
    }

    /// <param name="glyph">Null for the question mark.</param>
    public void Show(string? glyph)
    {
        _text.SetText(glyph ?? "");
        Question.Active = glyph == null;
    }
}
