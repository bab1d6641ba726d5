using static Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

/// <summary>
/// The picture of a dialog board. Builders size a board by scaling it; this one is then painted at that size instead of
/// being stretched, with its band behind the title wherever that was put.
/// </summary>
public sealed class DialogBody : Component
{
    /// <summary>The size at scale 1.</summary>
    public static readonly Vector2 FullSize = new(680, 400);

    const float SideMargin = 34;
    const float EdgeMargin = 18;
    const float AnswerMargin = 38;
    const float LeastTextHeight = 44;

    public eBOARD_TYPE Kind;

    /// <summary>How wide a text may be on a board of this scale, in the text's own units.</summary>
    internal static float RoomAcross(qzFontText text, float boardScale)
    {
        float half = FullSize.X * boardScale / 2 - SideMargin;
        float x = text.Object.LocalPosition.X;
        float room = ((int)text.m_eTextAnchor % 3) switch { 0 => half - x, 1 => 2 * (half - Math.Abs(x)), _ => half + x };
        return InUnitsOf(text, room);
    }

    internal void Fit(qzFontText title, qzFontText message, bool hasAnswers, bool isFramed)
    {
        var size = Vector2.Round(FullSize * Object.LocalScale.XY);
        var picture = Object.AddChild("Picture");
        picture.LocalScale = (Vector2.One / Object.LocalScale.XY).WithZ(1);
        float bandWidth = size.X * Boards.BandShare;
        float titleY = title.Object.LocalPosition.Y;
        // A band near the top is to hang over the edge, so the edge comes down to meet it.
        float headroom = size.Y / 2 - titleY;
        float cut = Kind == eBOARD_TYPE.TITLE && !isFramed && headroom is > 0 and < Boards.BandHeight
            ? MathF.Round(0.7f * headroom)
            : 0;
        picture.LocalPosition = new(0, -cut / 2 / Object.LocalScale.Y, 0);
        Paint(picture, size with { Y = size.Y - cut }, bandWidth, titleY + cut / 2);

        title.SetBox(InUnitsOf(title, Kind == eBOARD_TYPE.TITLE ? bandWidth - 40 : size.X - 2 * SideMargin));
        float top = title.GetText() == "" ? size.Y / 2 - EdgeMargin : titleY - Boards.BandHeight / 2 - 8;
        float bottom = (hasAnswers ? AnswerMargin : EdgeMargin) - size.Y / 2;
        float y = message.Object.LocalPosition.Y;
        float height =
            ((int)message.m_eTextAnchor / 3) switch { 0 => y - bottom, 1 => 2 * Math.Min(top - y, y - bottom), _ => top - y };
        message.SetBox(RoomAcross(message, Object.LocalScale.X), InUnitsOf(message, Math.Max(height, LeastTextHeight)));
    }

    // A text that lies beside the board has no limit.
    static float InUnitsOf(qzFontText text, float length) =>
        length > 0 && text.Object.LocalScale.X > 0 ? length / text.Object.LocalScale.X : 0;

    void Paint(SceneObject picture, Vector2 size, float bandWidth, float titleY)
    {
        if (Kind == eBOARD_TYPE.SMALL)
        {
            Ui.Image(picture, UiSprites.Card(size.X + 16, size.Y + 16, Slabs.White, corner: 42), name: BOARD_NAME_SMALL_BACK);
            Boards.Body(picture, size.X, size.Y).Name = BOARD_NAME_SMALL_MAIN;
            return;
        }

        Boards.Body(picture, size.X, size.Y).Name = BOARD_NAME_BODY;
        if (Kind != eBOARD_TYPE.TITLE) return;
        var rim = Painter.Sprite("Rim", size.X, size.Y, p => p.Outline(Figure.Box(size.X - 9, size.Y - 9, 30), Color.White, 8),
            pixelsPerUnit: 1);
        Ui.Image(picture, rim, name: BOARD_NAME_FRAME);
        Boards.Band(picture, bandWidth, titleY).Name = BOARD_NAME_HEAD;
    }
}
