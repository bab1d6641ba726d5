/*
 * Builds two props whose clips are laid out as gauges, where the time in the clip stands for the
 * value shown. The scales have one such animator for each of three digits, and the charcoal has
 * one that colours its embers.
 */
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

/// <summary>Scales with a lit display, and charcoal that glows.</summary>
sealed class GaugeTemplates : IContent
{
    /// <summary>The embers, level by level.</summary>
    static readonly Color[] Glows =
        [Palette.Iron, Palette.Brick.Darker(0.35f), Palette.Cherry, Palette.Tangerine, Palette.Sunshine];

    public void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, Kind.tool_hakari_00, Scales);
        PropTemplates.Add(catalogue, Kind.tool_grill_01, Charcoal);
    }

    static void Scales(SceneObject root)
    {
        PropTemplates.Model(root, Tools.Scales);
        var display = root.AddChild("Display", Tools.ScalesDisplay);
        root.Add(new tool_hakari_00
        {
            m_cmpLinkedNumbers = [Digit(display, 4), Digit(display, 0), Digit(display, -4)],
            m_objLinkedCover = display.Part("Cover", Materials.Glow.Tinted(Palette.Mint), () => Shape.Many(3, i =>
                Shape.Capsule(new(4 * i - 5, 0, 0), new(4 * i - 3, 0, 0), 0.3f)).Paint(Color.White)),
        });
    }

    /// <summary>Blank at first; at each following second another digit.</summary>
    static Animator Digit(SceneObject display, float x)
    {
        var place = display.AddChild("Digit", new(x, 0, 0)).AsMover();
        // Digit d shows from d + 0.9 to d + 1.9, so time 0 is blank, time 1 shows 0 and time 8
        // shows 7. The 0.9 leaves room for a time just short of the whole second.
        var clip = Clip.Once("digits", 11);
        for (int digit = 0; digit < 10; digit++)
        {
            // The for loop has one digit variable for all its lambdas, so the shape reads
            // key.digit; a lambda on digit that ran late could see 10.
            place.Part($"{digit}", Materials.Glow.Tinted(Palette.Mint),
                Meshes.Of(("scales", digit), key => Tools.Digit(key.digit).Paint(Color.White)))
                .WithoutShadow();
            clip.Show($"{digit}", false, (digit + 0.9f, true), (digit + 1.9f, false));
        }
        return place.Animate(clip);
    }

    static void Charcoal(SceneObject root)
    {
        root.Part("Lumps", Materials.Clay, Tools.Charcoal);
        root.Part("Embers", Materials.Glow, Tools.Embers).WithoutShadow().AsMover();
        var clip = Clip.Once("burn", tool_grill_01.c_iBurnLevelMax + 1);
        // The time is cut to a whole level, so colours jump and do not blend: 2.7 gives Glows[2].
        // Min keeps times from 5 upwards on the last colour.
        root.Add(new tool_grill_01
        {
            m_cmpLinkedAnimator = root.Animate(clip.Computed((pose, t) =>
                pose.Value("Embers", Animated.Color) = Glows[Math.Min((int)t, Glows.Length - 1)])),
        });
    }
}
