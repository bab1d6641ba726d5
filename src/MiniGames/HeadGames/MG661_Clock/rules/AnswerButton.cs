namespace Kelu.MiniGames.MG661;

/// <summary>A digital clock with a time to choose.</summary>
sealed class AnswerButton : Component
{
    const float DigitSize = 1.45f;

    /// <summary>Hours of one digit leave room on their left.</summary>
    const float ShiftWithoutTens = -15 * DigitSize;

    static readonly Color Unlit = Palette.Text, Lit = Color.White;

    task_SpriteButton _button = null!;
    task_Number_Time _time = null!;

    public bool IsTouched => _button.IsButtonTouch();

    public static AnswerButton Entry(SceneObject parent, Vector3 place, Color color, TimeSpan time)
    {
        var button = AnswerArt.Build(parent, place, color);
        var display = task_Number_Time.Entry(
            time, task_Number_Time.DISP_TYPE._HH_MM, AnswerArt.Digits, button.Content,
            new(time.Hours < 10 ? ShiftWithoutTens : 0, 0, -1));
        display.Object.LocalScale = new(DigitSize, DigitSize, 1);
        var answer = button.Object.Add(new AnswerButton { _button = button, _time = display });
        answer.TintDigits(Unlit);
        return answer;
    }

    /// <summary>It appears, and can be clicked.</summary>
    public void Open()
    {
        _button.SetButtonAnimIn();
        _button.SetButtonTouchOn(true);
    }

    public void Close()
    {
        _button.SetButtonTouchOn(false);
        _button.SetButtonAnimOut();
    }

    /// <summary>It was chosen, and lights up in the colour of the verdict.</summary>
    public void Mark(Color color)
    {
        AnswerArt.Light(_button, color);
        TintDigits(Lit);
    }

    void TintDigits(Color color)
    {
        foreach (var digit in _time.Object.GetAllInTree<SpriteRenderer>(true)) digit.Color = color;
    }
}
