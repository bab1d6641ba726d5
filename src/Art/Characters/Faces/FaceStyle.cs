/*
 * Holds the measurements and colours of the two faces, with the textures drawn from them. The
 * constructor passes painting callbacks for the eyes, mouths and complexions to Painter.Texture,
 * and the object initializers of Kelu and Brom fill in the measurements afterwards. The callbacks
 * read these only when they run. Figurines picks pictures by casting a look to an index.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>What tells the two faces apart, and all their pictures. A picture is only painted when it is first shown.</summary>
public sealed class FaceStyle : IShared
{
    /// <summary>The number of complexions after the clean one, each sootier than the last.</summary>
    public const int SootStages = 4;

    const float PixelsPerUnit = 14;

    /// <summary>
    /// Runs before the object initializer, so the measurements are still zero or null here and may
    /// only be read inside the callbacks.
    /// </summary>
    FaceStyle()
    {
        // The right eye of the character is the one seen on the left, hence -1.
        RightEyes = EyePictures(side: -1);
        LeftEyes = EyePictures(side: 1);
        Mouths = Array.ConvertAll(Enum.GetValues<MouthLook>(), look =>
            Painter.Texture($"Mouth {look}", MouthArt.Width, MouthArt.Height, p => MouthArt.Draw(p, look), PixelsPerUnit,
                mipmaps: true));
        // Stages 0 to 4 give soot of 0, 0.25, 0.5, 0.75 and 1. Without the cast the division would
        // be whole, and all but the last would be clean.
        Complexions = [.. Enumerable.Range(0, SootStages + 1).Select(stage =>
            Painter.Texture($"Complexion {stage}", Skull.FaceSide, Skull.FaceSide,
                p => PaintComplexion(p, stage / (float)SootStages)))];
    }

    public static FaceStyle Kelu { get; } = new()
    {
        Skull = Skull.Kelu,
        Skin = Palette.KeluSkin,
        Brow = Palette.KeluBrow,
        BrowWidth = 1.6f,
        BrowHeight = 6.6f,
        Iris = new(3.1f, 4.3f),
        HasLashes = true,
        EyeCentre = new(9.6f, 0.7f),
        EyeSize = new(17.5f, 19.4f),
        MouthCentre = new(0, -11.2f),
        MouthSize = new(19, 13.8f),
        Cheek = new(15.8f, -8.2f),
    };

    public static FaceStyle Brom { get; } = new()
    {
        Skull = Skull.Brom,
        Skin = Palette.BromSkin,
        Brow = Palette.BromBrow,
        BrowWidth = 2.6f,
        BrowHeight = 5,
        Iris = new(2.3f, 3),
        EyeCentre = new(11.8f, 7.8f),
        EyeSize = new(20, 22.2f),
        MouthCentre = new(0, -15.2f),
        MouthSize = new(25, 17),
        Cheek = new(21, -1.5f),
    };

    /// <summary>In the order of <see cref="EyeLook"/>.</summary>
    public Texture[] RightEyes { get; }

    /// <summary>
    /// A set of its own rather than a flipped RightEyes, because highlights do not mirror and
    /// Twitching differs between the sides.
    /// </summary>
    public Texture[] LeftEyes { get; }

    /// <summary>In the order of <see cref="MouthLook"/>.</summary>
    public Texture[] Mouths { get; }

    /// <summary>What the skin's colour is multiplied by: rosy cheeks, and more and more soot.</summary>
    public Texture[] Complexions { get; }

    internal Skull Skull { get; private init; } = null!;
    internal Color Skin { get; private init; }
    internal Color Brow { get; private init; }
    internal float BrowWidth { get; private init; }
    internal float BrowHeight { get; private init; }
    /// <summary>
    /// Half the width and half the height of the open eye, in the units of EyeArt.
    /// </summary>
    internal Vector2 Iris { get; private init; }
    internal bool HasLashes { get; private init; }

    // On the head, for the right side
    internal Vector2 EyeCentre { get; private init; }
    /// <summary>
    /// Both faces keep close to the 18 by 20 proportion of the picture that EyeArt draws.
    /// </summary>
    internal Vector2 EyeSize { get; private init; }
    internal Vector2 MouthCentre { get; private init; }
    internal Vector2 MouthSize { get; private init; }
    internal Vector2 Cheek { get; private init; }

    /// <summary>
    /// Enum.GetValues sorts by value, which puts each picture at the index of its look. The shift
    /// of 2 downwards makes room for a raised brow.
    /// </summary>
    Texture[] EyePictures(int side) => Array.ConvertAll(Enum.GetValues<EyeLook>(), look => Painter.Texture(
        $"Eye {look}", EyeArt.Width, EyeArt.Height, p => p.At(0, -2, () => new EyeArt(p, this, side).Draw(look)),
        PixelsPerUnit, mipmaps: true));

    void PaintComplexion(Painter p, float soot)
    {
        // White leaves the skin's colour unchanged when multiplied, so only the cheeks and soot
        // tint it.
        p.Fill(p.Whole, Color.White);
        foreach (int side in (int[])[-1, 1])
            p.Soft(Oval(7.4f, 5).At(side * Cheek.X, Cheek.Y), new Color(1, 0.56f, 0.62f, 0.85f), blur: 1.3f);

        (float X, float Y, float Radius)[] smuts =
            [(-14, -7, 6), (-9, -9, 5), (14, -6, 5.6f), (9, -10, 5), (0, -4.5f, 3), (1, -14, 3.5f), (-15, 5, 3.5f),
                (5, 8, 4.2f), (-2, 7, 3.5f)];
        // The same smuts are painted at each stage and only their opacity grows, from 0 when clean
        // through 0.31 at stage 2 to 0.62 at the last. They come after the cheeks and so dull the
        // blush.
        foreach (var (x, y, radius) in smuts)
            p.Soft(Circle(radius).At(x, y), Palette.Rgb(0x4A4060).WithAlpha(0.62f * soot), blur: 1.6f);
    }
}
