namespace Kelu.Game;

/// <summary>
/// The digits of <see cref="task_Number"/>, made for its usual width of 30, and the templates that count with them.
/// </summary>
public sealed class NumberTemplates : IContent
{
    const string Glyphs = "0123456789:";
    const string GoldPath = _Morvane_Folder.COM_PROP + "task_Number";
    const string GreenPath = _Morvane_Folder.COM_PROP + "task_Number_bonus";
    const string CountDownPath = _Morvane_Folder.COM_PROP + nameof(task_Number_CountDown);

    /// <summary>For scores.</summary>
    public static SceneObject Gold => Widget.Load(GoldPath);

    /// <summary>For points just won.</summary>
    public static SceneObject Green => Widget.Load(GreenPath);

    public static SceneObject CountDown => Widget.Load(CountDownPath);

    public void Register(Catalogue catalogue)
    {
        catalogue.Template(GoldPath, () => Digits(TextStyles.Score with { Size = 40 }));
        catalogue.Template(GreenPath, () => Digits(TextStyles.Bonus with { Size = 40 }));
        catalogue.Template(task_Number_Time.TemplatePath, TimeDigits);
        catalogue.Template(CountDownPath, () =>
            Ui.Group(null, "CountDown").Add(new task_Number_CountDown { m_resNumber = Gold }).Object);
        catalogue.Template(task_TimeWatch.TemplatePath, () => Ui.Group(null, "TimeWatch")
            .Add(new task_TimeWatch { m_resCountDown = CountDown, m_resBoards = [UiSprites.ClockBody(88)] }).Object);
    }

    // The groups of a time touch one another: shrinking each leaves room for the colon.
    static SceneObject TimeDigits()
    {
        var digits = Digits(TextStyles.Heading with { Size = 46 });
        digits.LocalScale = new Vector3(0.76f, 0.76f, 1);
        return digits;
    }

    // Digits are often enlarged, so they are painted finely.
    static SceneObject Digits(TextStyle style) => Ui.Group(null, "Number").Add(new task_Number
    {
        m_resNumbers = [.. Glyphs.Select(glyph =>
            Painter.Sprite($"{glyph}", 56, 68, p => p.Text($"{glyph}", style), style, pixelsPerUnit: 4))],
    }).Object;
}
