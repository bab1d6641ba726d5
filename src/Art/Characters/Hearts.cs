/*
 * Builds six hearts as named parts and plays one looped clip on them. Rise computes each heart's
 * place, tilt and size from the clip's time alone, and reaches the parts by the same Names that
 * Build gave them.
 */
namespace Kelu.Art;

/// <summary>The hearts that rise around the head of a character in love with a dish. They hang on the neck.</summary>
public static class Hearts
{
    const float RiseSeconds = 1.8f;

    static readonly string[] Names = ["Heart1", "Heart2", "Heart3", "Heart4", "Heart5", "Heart6"];
    static readonly Clip Rising = Clip.Loop("Rising", RiseSeconds).Computed(Rise);

    public static SceneObject Build()
    {
        var hearts = new SceneObject("Hearts").AsMover();
        for (int i = 0; i < Names.Length; i++)
        {
            var color = i % 3 == 0 ? Palette.Rose : Palette.Candy;
            hearts.Part(Names[i], Materials.Wet.Tinted(color), () => Sculpt.Heart(5));
        }
        hearts.Animate(Rising);
        return hearts.WithoutShadow();
    }

    static void Rise(Posing pose, float seconds)
    {
        for (int i = 0; i < Names.Length; i++)
        {
            // Spreads the hearts evenly over the rise: at 0 s, index 3 is already halfway, at
            // height 33.
            float share = (seconds / RiseSeconds + i / (float)Names.Length) % 1;
            float side = i % 2 * 2 - 1;
            float wiggle = MathF.Sin(share * 8 + i);
            pose.Move(Names[i], new(side * (33 + 8 * share + i % 3 * 3) + 2 * wiggle, 12 + 42 * share, 10));
            pose.Turn(Names[i], 0, 0, 14 * wiggle - 10 * side);
            // The size sinks to 0.01 at both ends, which hides the leap from the top back to the
            // start.
            pose.Scale(Names[i],
                new(MathF.Max(0.01f, MathF.Sqrt(MathF.Abs(MathF.Sin(share * MathF.PI))) * (1 - 0.15f * (i % 3)))));
        }
    }
}
