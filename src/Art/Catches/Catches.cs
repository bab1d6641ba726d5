namespace Kelu.Art;

/// <summary>
/// Everything that bites in the four waters, about 16 long and seen from the side, with its nose towards +x, the player's left.
/// Each can be told by its outline alone.
/// </summary>
public static partial class Catches
{
    const float FinThickness = 0.34f;

    /// <summary>A fish that could be any, without its tail.</summary>
    public static Shape Mystery(Color skin)
    {
        var fish = new FishForm
        {
            Length = 12, Thickness = 2, Eye = 0.95f, EyeAt = new(0.18f, 0.22f),
            Back = [1.3f, 2.5f, 3, 2.8f, 2.1f, 1.2f, 0.5f], Belly = [1.3f, 2.3f, 2.7f, 2.5f, 1.9f, 1.1f, 0.5f],
            Skin = (_, height) => Color.Lerp(skin.Lighter(0.6f), skin, Maths.SmoothStep(-0.4f, 0.2f, height)),
        };
        return fish.Build().Add(Sail(fish, skin.Darker(0.1f), 0.32f, 0.7f, 1.5f))
            .Add(fish.Flipper(skin.Darker(0.1f), 0.36f, -0.2f, 2.6f, 1.3f));
    }

    public static Shape MysteryTail(Color skin) => FishForm.Fin(skin, 0.5f,
        (1.2f, 0.5f), (1.2f, -0.5f), (-1.4f, -1.9f, 0.5f), (-2.9f, -3, 0.4f), (-1.7f, 0, 0.6f), (-2.9f, 3, 0.4f),
            (-1.4f, 1.9f, 0.5f));

    // Two lobes; the first corner lies on the tail's root.
    static Shape ForkedTail(FishForm fish, Color color, float span, float reach, float notch = 0.45f)
    {
        float root = -fish.Nose, thin = Math.Max(fish.Back[^1], 0.35f);
        return FishForm.Fin(color, FinThickness,
            (root + 0.7f, thin), (root + 0.7f, -thin), (root - 0.5f * reach, -0.62f * span, 0.5f), (root - reach, -span, 0.3f),
            (root - notch * reach, 0, 0.5f), (root - reach, span, 0.3f), (root - 0.5f * reach, 0.62f * span, 0.5f));
    }

    static Shape FanTail(FishForm fish, Color color, float span, float reach)
    {
        float root = -fish.Nose, thin = Math.Max(fish.Back[^1], 0.35f);
        return FishForm.Fin(color, FinThickness,
            (root + 0.7f, thin), (root + 0.7f, -thin), (root - 0.75f * reach, -span, 0.8f),
                (root - 1.08f * reach, -0.45f * span, 0.8f),
            (root - 1.08f * reach, 0.45f * span, 0.8f), (root - 0.75f * reach, span, 0.8f));
    }

    /// <summary>A fin along the back or, with a negative height, along the belly; each place is a share of the length.</summary>
    static Shape Sail(FishForm fish, Color color, float from, float to, float height, float lean = 1, float end = 0.5f)
    {
        int side = MathF.Sign(height);
        Vector3 start = fish.On(from, 0.86f * side), stop = fish.On(to, 0.86f * side);
        return FishForm.Fin(color, FinThickness,
            (start.X, start.Y), (start.X - 0.35f * lean - 0.2f, start.Y + 0.9f * height, 0.35f),
            (float.Lerp(start.X, stop.X, 0.45f) - 0.5f * lean, float.Lerp(start.Y, stop.Y, 0.45f)
                + float.Lerp(height, end * height, 0.4f), 0.6f),
            (stop.X - 0.8f * lean, stop.Y + end * height, 0.3f), (stop.X, stop.Y),
            (float.Lerp(start.X, stop.X, 0.5f), 0.6f * (start.Y + stop.Y) / 2));
    }

    /// <summary>A row of spines with skin between them.</summary>
    static Shape Comb(FishForm fish, Color color, float from, float to, int spines, float height)
    {
        var fin = new List<Corner>();
        for (int i = 0; i < spines; i++)
        {
            float share = i / (spines - 1f);
            var foot = fish.On(float.Lerp(from, to, share), 0.9f);
            float rise = height * (0.55f + 0.45f * Maths.Sin(180 * MathF.Min(share + 0.25f, 1)));
            fin.Add((foot.X - 0.35f, foot.Y + rise, 0.12f));
            if (i < spines - 1)
            {
                var next = fish.On(float.Lerp(from, to, (i + 0.6f) / (spines - 1f)), 0.9f);
                fin.Add((next.X - 0.2f, next.Y + 0.55f * rise, 0.12f));
            }
        }
        var (back, front) = (fish.On(to, 0.6f), fish.On(from, 0.6f));
        fin.Add((back.X, back.Y));
        fin.Add((front.X, front.Y));
        return FishForm.Fin(color, FinThickness, [.. fin]);
    }

    /// <summary>Dark above, pale below, with a soft border at the given height.</summary>
    static Color Shaded(Color back, Color belly, float height, float border = -0.1f) =>
        Color.Lerp(belly, back, Maths.SmoothStep(border - 0.22f, border + 0.22f, height));

    /// <summary>1 within a band around a place, softly 0 outside.</summary>
    static float Band(float value, float middle, float half) =>
        1 - Maths.SmoothStep(0.75f * half, 1.15f * half, MathF.Abs(value - middle));
}
