namespace Kelu.Game;

/// <summary>
/// Where a label and its value stand in a row whose middle is 0, given for a language that is read from the left. In Arabic and
/// Persian the row begins on the right.
/// </summary>
static class ReadingOrder
{
    public static bool IsFromRight => TextBlock.IsFromRight(TextRenderer.DefaultLanguage);

    public static float Along(float x) => IsFromRight ? -x : x;

    public static Vector3 Along(Vector3 place) => place.WithX(Along(place.X));

    public static TextAnchor Along(TextAnchor anchor) => IsFromRight ? anchor + 2 - 2 * ((int)anchor % 3) : anchor;
}
