namespace Kelu.MiniGames.MG609;

/// <summary>A place for one digit or sign in the equation: a question mark until it is filled.</summary>
sealed class InputPanel : Component
{
    const FONTTEXT_COLOR EntryColor = FONTTEXT_COLOR.Y_BROWN;

    static readonly Vector3 VEC_SCA_TEXT = new(2, 2, 1), VEC_POS_TEXT = new(0, 0, -3);

    qzFontText _text = null!;
    SpriteRenderer _sign = null!;

    public SceneObject Question { get; private set; } = null!;

    public static InputPanel Build(SceneObject parent, float x)
    {
        var panel = Ui.Group(parent, "Panel", x);
        Ui.Image(panel, CalculatorArt.Panel);
        var text = _GameMainCommon.EntryFontText(panel);
        text.SetColor(EntryColor);
        text.SetScale(VEC_SCA_TEXT);
        text.SetPosition(VEC_POS_TEXT);
        text.SetText("");
        var question = Ui.Image(Ui.Group(panel, "Front", z: -2), CalculatorArt.Question).Object;
        var sign = Ui.Group(panel, "Sign", z: VEC_POS_TEXT.Z).Add<SpriteRenderer>();
        return panel.Add(new InputPanel { _text = text, _sign = sign, Question = question });
    }

    /// <param name="digit">Null for the question mark.</param>
    public void Show(string? digit)
    {
        _sign.Sprite = null;
        _text.SetText(digit ?? "");
        Question.Active = digit == null;
    }

    public void Show(MG609_QUEST_SYMBOL sign)
    {
        Show("");
        _sign.Sprite = CalculatorArt.Sign(sign, EntryColor);
    }
}
