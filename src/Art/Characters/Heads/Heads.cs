/*
 * Puts each head together below the neck: hair first, then a skin mesh made from a Skull, and last
 * AddFace, which lays eyes and mouth over the skin as thin patches and returns the FaceSurface
 * that holds their renderers. The hair shells follow the Skull's radii, but buns, ears and bread
 * rolls sit at fixed places, so a change of the radii has to be matched there by hand.
 */
using static Kelu.Art.Sculpt;

namespace Kelu.Art;

/// <summary>Builds the two heads. They hang on a body's neck joint, and either fits on any body.</summary>
public static class Heads
{
    internal static readonly Vector3 KeluCentre = new(0, 18.5f, 0.8f);
    internal static readonly Vector3 BromCentre = new(0, 21.5f, 11.8f);

    /// <summary>The two names are those of the materials whose pictures give hair and hat their colours.</summary>
    public static FaceSurface Kelu(SceneObject? neck, string name, string hairMaterial, string hoodMaterial)
    {
        var head = new SceneObject(name, neck).At(KeluCentre);
        var hair = HairMaterial(hairMaterial);
        head.Part(HeadParts.Fringe, hair, Hair.Fringe);
        head.Part(HeadParts.BackHair, hair, Hair.Back);
        // Both buns are one part and swing together about the head's centre. Dangle overwrites the
        // part's local angles, so any lasting turn belongs in the Shape.
        head.Part(HeadParts.Buns, hair, Hair.Buns).Add(new Dangle { Swing = 0.22f });
        CreamHat.Build(head, hoodMaterial);
        // The nose is added before Map, so that FaceUv gives it too a place in the face's picture.
        var skin =
            Meshes.Of(() => Skull.Kelu.Solid().Add(Nose(Skull.Kelu, -4.6f, new(1.9f, 1.45f, 1.5f), 0.9f)).Map(Skull.FaceUv));
        return AddFace(head, FaceStyle.Kelu, skin, Meshes.Of(Hair.KeluEars));
    }

    public static FaceSurface Brom(SceneObject? neck, string name)
    {
        var head = new SceneObject(name, neck).At(BromCentre);
        head.Part(HeadParts.BromHair, Materials.Vegetable, BreadRolls)
            .Part("Curl", Materials.Vegetable, Curl).At(0, 29, 4).Add(new Dangle { Swing = 0.8f });
        head.Part("Moustache", Materials.Vegetable, Moustache).At(0, -5.6f, 0).Add(new Dangle { Swing = 0.18f });
        head.AddChild(Joints.Effect, new(0, -14, 0)).Scaled(1.2f);
        var skin =
            Meshes.Of(() => Skull.Brom.Solid().Add(Nose(Skull.Brom, -1.5f, new(5.6f, 4.7f, 4.8f), 0.78f)).Map(Skull.FaceUv));
        return AddFace(head, FaceStyle.Brom, skin, Meshes.Of(Hair.BromEars));
    }

    internal static Material HairMaterial(string name) =>
        new(name) { Gloss = 0.26f, Texture = Cloth.Dye("Hair", Palette.KeluHair) };

    static FaceSurface AddFace(SceneObject head, FaceStyle style, Mesh skin, Mesh ears)
    {
        var skinMaterial = new Material("Skin") { Gloss = 0.16f, Color = style.Skin };
        var drawing = new Material("Drawing") { Blended = true, Gloss = 0, Glow = 0.55f };

        // Each patch clones the material because With writes the picture into the material itself;
        // with a shared one, both eyes and the mouth would show whichever was set last. The face
        // clones its skin material likewise, which keeps the complexion off the ears.
        MeshRenderer Patch(string name, Vector2 centre, Vector2 size, Texture picture) =>
            head.Part(name, drawing.Clone(),
                Meshes.Of((style.Skull, centre, size), static key => key.Skull.Patch(key.centre, key.size)))
                .Get<MeshRenderer>()!.With(picture);

        var surface = head.Add(new FaceSurface
        {
            Style = style,
            Skin = head.Part("face", skinMaterial.Clone(), skin).Get<MeshRenderer>()!.With(style.Complexions[0]),
            Ears = head.Part(HeadParts.Ears, skinMaterial, ears).Get<MeshRenderer>()!,
            RightEye = Patch("RightEye", style.EyeCentre, style.EyeSize, style.RightEyes[0]),
            LeftEye = Patch("LeftEye", style.EyeCentre * new Vector2(-1, 1), style.EyeSize, style.LeftEyes[0]),
            Mouth = Patch("Mouth", style.MouthCentre, style.MouthSize, style.Mouths[0]),
        });
        head.WithoutShadow();
        return surface;
    }

    static MeshRenderer With(this MeshRenderer part, Texture picture)
    {
        part.SharedMaterial.Texture = picture;
        return part;
    }

    // The skin's colour comes from its material, so that it can turn pale; the nose only reddens it.
    static Shape Nose(Skull skull, float height, Vector3 radii, float redness) => Ball(radii.X, radii.Y, radii.Z, 2.1f)
        .Move(skull.Front(0, height) + new Vector3(0, 0, 0.45f * radii.Z)).Paint(new Color(1, redness, redness - 0.03f));

    static Shape BreadRolls() => Hair.BromShort()
        .Add(Ball(13.2f, 9.8f, 16, 2.15f).Turn(0, 0, -20).Move(18.5f, 17.2f, 4).AndMirrored())
        .Add(Ball(13.8f, 10.6f, 17, 2.15f).Move(0, 21.5f, 4.5f))
        .Paint(Palette.BromHair);

    static Shape Curl() => Tube(t =>
    {
        var (sin, cos) = MathF.SinCos(t * 4.4f - 1.2f);
        // The curl narrows from 4.6 to 2.3. It starts at about (−0.7, −1.3, 0), close to the pivot
        // that Dangle turns it about.
        float radius = 4.6f * (1 - t / 2);
        return new(1 - radius * cos, 3 + radius * sin + 1.5f * t, 1.5f * t);
    }, t => 2.5f - 1.1f * t, segments: 8).Paint(Palette.BromHair);

    static Shape Moustache() => Tube(t =>
    {
        float side = MathF.Abs(2 * t - 1);
        float x = 34.5f * (2 * t - 1);
        float height = 13.5f * MathF.Pow(side, 2.6f) - 2 * MathF.Sin(side * MathF.PI) - 1;
        // 38 has to stay above the half width of 34.5, or the root would be NaN at the tips. The
        // depth falls from 25.5 in the middle to about 12.6 at the tips, which bends the moustache
        // round the face.
        return new(x, height, 1.5f + 24 * MathF.Sqrt(1 - MathF.Pow(MathF.Abs(x) / 38, 2.5f)));
    }, t =>
    {
        float side = MathF.Abs(2 * t - 1);
        float croissant = 1 + 4.6f * MathF.Pow(1 - side, 0.75f) + 0.9f * MathF.Sin(side * MathF.PI);
        float ridge = 0.16f * MathF.Pow(MathF.Abs(MathF.Cos(side * 4 * MathF.PI)), 7) * (1 - 0.6f * side);
        // The exponential pinches the middle by 36%: 5.6 × 0.64 × 0.84 gives about 3.0 there,
        // against about 0.94 at the tips.
        return croissant * (1 - 0.36f * MathF.Exp(-80 * side * side)) * (1 - ridge);
    }, steps: 48).Paint(Palette.BromMoustache);
}
