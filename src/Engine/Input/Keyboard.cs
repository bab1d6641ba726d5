using System.Globalization;

namespace Kelu.Engine;

/// <summary>
/// Edits one line of text with the keys, in place of a hand-held's on-screen keyboard. Enter, the back key, a touch
/// on the screen or the opening of another keyboard ends it.
/// </summary>
public sealed class Keyboard : IShared
{
    const float SecondsBeforeRepeat = 0.4f;
    const float SecondsBetweenRepeats = 0.05f;

    readonly int _maxLength;
    float _untilRepeat;

    Keyboard(string text, int maxLength) => (_maxLength, Text) = (maxLength, text);

    /// <summary>What does not fit is cut off, but never half of a character.</summary>
    public string Text
    {
        get;
        private set => field = value.Length <= _maxLength ? value
            : value[..(_maxLength > 0 && char.IsLowSurrogate(value[_maxLength]) ? _maxLength - 1 : _maxLength)];
    }

    public bool IsDone { get; private set; }

    /// <summary>Whether the back key that is down, or has just been released, was meant for a keyboard.</summary>
    public static bool HasBackKey => World.Current.Service<Focus>().HasBackKey;

    /// <param name="maxLength">In UTF-16 code units.</param>
    public static Keyboard Open(string text, int maxLength)
    {
        var focus = World.Current.Service<Focus>();
        focus.Keyboard?.Close();
        focus.OpenedInFrame = Time.Frame;
        return focus.Keyboard = new(text, maxLength);
    }

    public void Close() => IsDone = true;

    void ReadKeys()
    {
        if (Input.TypedText.Length > 0) Text += string.Concat(Input.TypedText.Where(typed => !char.IsControl(typed)));

        _untilRepeat -= Time.UnscaledDelta;
        if (Input.WasPressed(Key.Backspace)) Erase(SecondsBeforeRepeat);
        else if (Input.IsHeld(Key.Backspace) && _untilRepeat <= 0) Erase(SecondsBetweenRepeats);

        if (Input.WasPressed(Key.Enter) || Input.WasPressed(Key.Back)) Close();
        foreach (var touch in Input.Touches)
            if (touch.Phase == TouchPhase.Began) Close();
    }

    void Erase(float secondsUntilRepeat)
    {
        _untilRepeat = secondsUntilRepeat;
        if (Text.Length > 0) Text = Text[..StringInfo.ParseCombiningCharacters(Text)[^1]];
    }

    sealed class Focus : WorldService
    {
        public Keyboard? Keyboard { get; set; }

        public long OpenedInFrame { get; set; }

        public bool HasBackKey { get; private set; }

        protected internal override void AfterUpdate()
        {
            HasBackKey = Input.IsHeld(Key.Back) && (HasBackKey || Keyboard is { IsDone: false });
            if (Keyboard is { IsDone: false } && Time.Frame != OpenedInFrame) Keyboard.ReadKeys();
        }
    }
}
