using System.Runtime.CompilerServices;

namespace Kelu.Game;

/// <summary>
/// Lines of text over the picture, for developers. Whoever wants to be looked into enters its lines in each frame; until a
/// display is up, that does nothing, and doesn't even build the texts.
/// </summary>
public static class qzDebug_Font
{
    const float UsualSize = 18;

    static Display? s_display;

    static bool IsShown => s_display != null;

    /// <summary>Adds a line for this frame.</summary>
    public static void Entry(Line str)
    {
        if (IsShown) s_display!.Lines.Add(str.Text);
    }

    public static void SetFontSize(float fFontSize) => s_display?.Size = fFontSize;

    /// <summary>Puts the display up as a part of an object, for as long as that lives.</summary>
    public static void Show(SceneObject parent) =>
        s_display = DebugLayer.Corner(qzAnchor.Side.TopLeft, parent).Add(new Display());

    /// <summary>A text that is only put together when somebody sees it.</summary>
    [InterpolatedStringHandler]
    public readonly ref struct Line
    {
        readonly System.Text.StringBuilder? _text;

        public Line(int literalLength, int formattedCount, out bool isSeen)
        {
            isSeen = IsShown;
            if (isSeen) _text = new(literalLength + 8 * formattedCount);
        }

        internal string Text => $"{_text}";

        public void AppendLiteral(string text) => _text!.Append(text);

        public void AppendFormatted<T>(T value) => _text!.Append(value);
    }

    sealed class Display : Component
    {
        static readonly TextStyle Style = new(UsualSize, Palette.Text) { Outline = new(Color.White, 0.16f) };

        /// <summary>Below a button in the corner.</summary>
        static readonly Vector2 Place = new(14, -84);

        TextRenderer _text = null!;

        public List<string> Lines { get; } = [];

        public float Size { get; set; } = UsualSize;

        protected override void OnCreated() =>
            _text = Ui.Label(Object, "", Style, Place.X, Place.Y, anchor: TextAnchor.UpperLeft);

        protected override void OnLateUpdate()
        {
            if (_text.Style.Size != Size) _text.Style = _text.Style with { Size = Size };
            _text.Text = string.Join('\n', Lines);
            Lines.Clear();
        }
    }
}
