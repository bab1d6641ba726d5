namespace Kelu.MiniGames.MG321;

/// <summary>Lines of about the size 1, walked from 0 to 1, as the player sees them: x to the right, y up.</summary>
static class Figures
{
    public static readonly Func<float, Vector2> Circle = along => new(Maths.Sin(360 * along), Maths.Cos(360 * along));

    public static readonly Func<float, Vector2> Triangle = Through(new(0, 1), new(1, -0.75f), new(-1, -0.75f));

    public static readonly Func<float, Vector2> Star = Through([.. Enumerable.Range(0, 10)
        .Select(i => (i % 2 == 0 ? 1.1f : 0.55f) * new Vector2(Maths.Sin(36 * i), Maths.Cos(36 * i)))]);

    public static readonly Func<float, Vector2> Heart = along =>
    {
        float angle = 360 * along, side = Maths.Sin(angle);
        return new(side * side * side, (13 * Maths.Cos(angle) - 5 * Maths.Cos(2 * angle) - 2 * Maths.Cos(3 * angle)
            - Maths.Cos(4 * angle)) / 16);
    };

    /// <summary>A laughing mouth: straight above, round below.</summary>
    public static readonly Func<float, Vector2> Laugh = Through(
        [new(-1, 0.5f), .. Enumerable.Range(0, 18).Select(i => new Vector2(Maths.Cos(10 * i), 0.5f - 1.1f * Maths.Sin(10 * i)))]);

    /// <summary>The grin of a pumpkin, with two teeth.</summary>
    public static readonly Func<float, Vector2> Grin = Through(new(-1, 0.55f), new(-0.5f, 0.3f), new(-0.3f, 0.55f),
        new(0.3f, 0.55f), new(0.5f, 0.3f), new(1, 0.55f), new(0.65f, -0.3f), new(0, -0.6f), new(-0.65f, -0.3f));

    // These are not closed.
    public static readonly Func<float, Vector2> Smile =
        along => new(Maths.Cos(180 * (1 - along)), 0.3f - Maths.Sin(180 * along));

    public static readonly Func<float, Vector2> CatMouth =
        along => new(2 * along - 1, 0.3f - 0.8f * MathF.Abs(Maths.Sin(360 * along)));

    public static Corner[] OutlineOf(Func<float, Vector2> figure, Vector2 middle, Vector2 size)
    {
        const int Points = 60;
        return [.. Enumerable.Range(0, Points).Select(i => middle + figure((float)i / Points) * size)
            .Select(place => new Corner(-place.X, -place.Y))];
    }

    /// <summary>Walked evenly, however far the corners are from each other.</summary>
    static Func<float, Vector2> Through(params Vector2[] corners)
    {
        float[] sides = [.. corners.Select((corner, i) => Vector2.Distance(corner, corners[(i + 1) % corners.Length]))];
        float length = sides.Sum();
        return along =>
        {
            float left = Maths.Repeat(along, 1) * length;
            int from = 0;
            while (from < corners.Length - 1 && left > sides[from]) left -= sides[from++];
            return Vector2.Lerp(corners[from], corners[(from + 1) % corners.Length], left / sides[from]);
        };
    }
}
