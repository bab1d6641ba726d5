using static System.FormattableString;
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>The moods of little faces.</summary>
public enum Mood { Happy, Laughing, Winking, Dreamy, Surprised, Shy, Cheeky, Loving, Sleepy, Proud, Grumpy, Singing, Crying }

/// <summary>Gives anything a little face.</summary>
public static class TinyFace
{
    internal const float EyeApart = 12, MouthHeight = -6.5f;

    /// <summary>Draws a face around a point; at size 1 it is some 40 units wide.</summary>
    public static Painter Face(this Painter p, Mood mood, float x = 0, float y = 0, float size = 1, float turn = 0) =>
        p.At(x, y, () =>
    {
        p.Cheeks(19, -6, width: 9);
        foreach (int side in (int[])[-1, 1]) p.At(side * EyeApart, 0, () => Eye(p, mood, side));
        p.At(0, MouthHeight, () => Mouth(p, mood));
    }, turn, size);

    /// <summary>A blush at both sides, for a head whose eyes and mouth are a <see cref="LivingFace"/>.</summary>
    /// <param name="x">How far each lies from the middle.</param>
    public static Painter Cheeks(this Painter p, float x, float y, float width = 17)
    {
        var cheek = Oval(width, 0.65f * width);
        return p.Soft(cheek.At(-x, y) + cheek.At(x, y), Palette.Blush.WithAlpha(0.6f), blur: 0.14f * width);
    }

    internal static void Mouth(Painter p, Mood mood) => p.At(0, 0, () => MouthArt.Draw(p, MouthOf(mood)), scale: 1.35f);

    /// <param name="side">−1 for the eye that is seen on the left, 1 for the other.</param>
    internal static void Eye(Painter p, Mood mood, int side)
    {
        switch (mood)
        {
            case Mood.Laughing or Mood.Proud or Mood.Singing: Lid(p, "M-5 -1.5 Q0 5.5 5 -1.5"); break;
            case Mood.Sleepy or Mood.Dreamy: Lid(p, "M-5 1 Q0 -4.5 5 1"); break;
            case Mood.Winking when side > 0: Lid(p, "M-5 -1.5 Q0 5.5 5 -1.5"); break;
            case Mood.Cheeky when side < 0: Lid(p, "M-4 3.5 L3.5 0 L-4 -3.5"); break;
            case Mood.Loving: p.Fill(Heart(13), Palette.Cherry); break;
            case Mood.Crying:
                p.Pen(Curve("M-4.5 4 L3.5 0 L-4.5 -4").Scaled(-side, 1), Palette.Lash, 2.4f)
                    .Fill(Drop(9).At(7 * side, -6.5f), Palette.Sky.Lighter(0.3f));
                break;
            case Mood.Surprised: Ball(p, 4.8f); break;
            default: Ball(p, 4); break;
        }
        if (mood == Mood.Grumpy) p.Pen(Curve(Invariant($"M{-5 * side} 5.5 L{5 * side} 9")), Palette.Lash, 2.4f);
    }

    static void Ball(Painter p, float radius) =>
        p.Fill(Oval(2 * radius, 2.5f * radius), Palette.Lash)
            .Fill(Circle(0.4f * radius).At(-0.3f * radius, 0.5f * radius), Color.White);

    static void Lid(Painter p, string path) => p.Pen(Curve(path), Palette.Lash, 2.4f);

    static MouthLook MouthOf(Mood mood) => mood switch
    {
        Mood.Laughing => MouthLook.Laugh,
        Mood.Winking or Mood.Loving => MouthLook.Happy,
        Mood.Dreamy or Mood.Shy or Mood.Happy => MouthLook.Smile,
        Mood.Surprised or Mood.Singing => MouthLook.Oh,
        Mood.Cheeky => MouthLook.Grin,
        Mood.Sleepy => MouthLook.Whistle,
        Mood.Proud => MouthLook.Delighted,
        Mood.Crying => MouthLook.Wobbly,
        _ => MouthLook.Frown,
    };
}
