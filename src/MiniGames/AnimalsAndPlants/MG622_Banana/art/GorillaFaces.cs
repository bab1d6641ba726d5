/*
 * Builds one scene object for each face, to lie on the skull in the same unscaled units, with the
 * neck as origin. GorillaFigure builds them all at the start, keeps them in the order of the enum
 * and shows one by its index. Open eyes are a part of their own, which the figure finds by name
 * and squashes to blink; everything else of a face is a single mesh from Features.
 */
namespace Kelu.MiniGames.MG622;

/// <summary>The gorilla's eyes and mouths, which lie on its skull.</summary>
static class GorillaFaces
{
    /// <summary>The part that blinks.</summary>
    public const string OpenEyes = "Open eyes";

    const float EyeX = 1.95f, EyeY = 4.7f, EyeZ = 4.45f, EyeSize = 0.95f;

    static readonly Color Inside = Palette.Cherry.Darker(0.55f), Tongue = Palette.Rose.Darker(0.05f);

    public static SceneObject Build(SceneObject head, GorillaFace face)
    {
        var root = head.AddChild($"{face}");
        // The other faces draw closed eyes in their features. Size goes into the mesh, because
        // blinking overwrites the part's scale, and the height goes into its place, so that the
        // lids close towards the middle of the eyes and not towards the neck.
        if (face is GorillaFace.Open or GorillaFace.Sad)
            root.Part(OpenEyes, Materials.Wet, static () => Creatures.Eyes(EyeX, 0, 0, EyeSize).Scale(GorillaArt.Size))
                .At(GorillaArt.Size * new Vector3(0, EyeY, EyeZ));
        root.Part("Features", Materials.Clay, Meshes.Of(face, static face => Features(face).Scale(GorillaArt.Size)));
        return root;
    }

    /// <summary>
    /// Open has no case of its own: it falls through to the hungry mouth, as would a face added to
    /// the enum.
    /// </summary>
    static Shape Features(GorillaFace face) => face switch
    {
        GorillaFace.ChewLeft => Chewing(),
        GorillaFace.ChewRight => Chewing().Scale(-1, 1, 1),
        GorillaFace.Sad => Sad(),
        GorillaFace.Happy => Happy(),
        _ => Hungry(),
    };

    /// <summary>Wide open, with the tongue out for the next banana.</summary>
    static Shape Hungry() => Shape.Ball(2.3f, 1.5f, 0.7f, squareness: 2.3f).Paint(Inside).Move(0, 1, 5.35f)
        .Add(Shape.Ball(1.5f, 0.8f, 0.6f).Paint(Tongue).Move(0, 0.35f, 5.65f))
        .Add(Teeth(3, 0.58f).Move(0, 1.65f, 5.75f));

    /// <summary>With one cheek full.</summary>
    static Shape Chewing() => ClosedEyes()
        .Add(Shape.Ball(2.1f, 1.9f, 1.7f).Paint(GorillaArt.Skin.Lighter(0.1f)).Move(3.5f, 1.4f, 4))
        .Add(Shape.Ball(1, 0.7f, 0.4f).Turn(0, 30, 0).Paint(Palette.Rose).Move(4.2f, 1.5f, 5.4f))
        .Add(Line(0.26f, new(-2.2f, 1.5f, 5.5f), new(-1.2f, 0.7f, 5.85f), new(0, 1.2f, 5.95f), new(1.3f, 0.7f, 5.85f)));

    /// <summary>
    /// Only the brow is mirrored before the mouth is added, as the mouth already spans both sides.
    /// Its corners at 0.3 lie below the 1.3 beside the middle.
    /// </summary>
    static Shape Sad() => Line(0.42f, new(0.9f, 6.9f, 4.7f), new(2.2f, 6.5f, 4.6f), new(3.5f, 5.7f, 4)).AndMirrored()
        .Add(Line(0.28f, new(-1.8f, 0.3f, 5.5f), new(-0.9f, 1.3f, 5.85f), new(0, 1, 5.95f), new(0.9f, 1.3f, 5.85f),
            new(1.8f, 0.3f, 5.5f)))
        .Add(Tear().Move(3.4f, 2.8f, 5).AndMirrored());

    /// <summary>
    /// The tongue reaches z = 6.2 and the mouth behind it 5.95, so the tongue is not buried.
    /// </summary>
    static Shape Happy() => ClosedEyes()
        .Add(Shape.Ball(3, 1.75f, 0.7f, squareness: 2.2f).Paint(Inside).Move(0, 0.9f, 5.25f))
        .Add(Shape.Ball(1.8f, 0.8f, 0.6f).Paint(Tongue).Move(0, 0.1f, 5.6f))
        .Add(Teeth(5, 0.6f).Move(0, 1.55f, 5.75f))
        .Add(Shape.Ball(1.15f, 0.7f, 0.4f).Turn(0, 36, 0).Paint(Palette.Rose).Move(4, 2.9f, 4.4f).AndMirrored());

    /// <summary>
    /// The row is centred on x = 0 and its outer teeth stand back to follow the muzzle. With 5
    /// teeth, count / 2 is 2 in whole numbers, the middle one, and the outermost move back by 0.24;
    /// this needs an odd count.
    /// </summary>
    static Shape Teeth(int count, float size) => Shape.Many(count, i =>
        Shape.Box(1.8f * size, 1.25f * size, 0.5f, 0.2f)
            .Move(1.85f * size * (i - (count - 1) / 2f), 0, -0.12f * Math.Abs(i - count / 2))).Paint(Palette.Enamel);

    /// <summary>
    /// Arcs around the same EyeX and EyeY as the open eyes, so that the eyes stay in place when the
    /// face changes.
    /// </summary>
    static Shape ClosedEyes() => Line(0.34f, new(EyeX - 1.2f, EyeY - 0.3f, EyeZ), new(EyeX, EyeY + 0.9f, EyeZ + 0.25f),
        new(EyeX + 1.2f, EyeY - 0.3f, EyeZ - 0.15f)).AndMirrored();

    static Shape Tear() => Shape.Lathe(12, (0, -0.7f), (0.6f, -0.3f, 0.3f), (0, 0.9f)).Paint(Palette.Daylight);

    static Shape Line(float thickness, params Vector3[] points) =>
        Detail.Coarse(() => Shape.Sweep(points, thickness)).Paint(Palette.Text);
}
