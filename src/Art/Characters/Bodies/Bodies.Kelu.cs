/*
 * Builds Kelu's body and, for a tailor's dummy, the clothes alone, both from the same Cut. Kelu
 * hands the meshes to Assemble as a jointed puppet, while Dummy hangs torso, sleeves and legs on
 * plain parts. The shape methods colour by picture area, through Swatch, DressUv and ApronUv, so
 * one fabric serves the whole figure. Arm lengths in the Frame have to match the sleeves: the
 * upper arm is 9.5 long in both.
 */
using static Kelu.Art.Sculpt;

namespace Kelu.Art;

public static partial class Bodies
{
    const float Waist = 9.2f;

    /// <param name="material">The name of the material whose picture is that of an <see cref="Outfit"/>.</param>
    public static SceneObject Kelu(SceneObject? parent, string name, Cut cut, string material)
    {
        var body = new SceneObject(name, parent);
        var frame = new Frame(
            HipHeight: 15, Hip: new(6.2f, -3, 0), Neck: new(0, 23, 0), Shoulder: new(9.6f, 17.2f, 0), ArmLengths: new(9.5f, 9),
            HandSize: 1.12f, Meshes.Of(cut, KeluTorso), Meshes.Of(cut.Sleeves, KeluUpperArm),
            Meshes.Of(cut.Sleeves, KeluLowerArm),
            Meshes.Of(cut.HasTrousers, trousers => Limbs.Leg(trousers ? 5.4f : 4, 7.5f, new(5.6f, 4, 7.2f))));
        var puppet = Assemble(body, frame, Fabric(material, Outfit.Kelu.Picture("Kelu's apron")));
        body.Get<SoftShade>()!
            .Add(puppet.Neck, Heads.KeluCentre, 20)
            .Add(puppet.Spine, new(0, 12, 0), 9)
            .Add(puppet.Spine, Vector3.Zero, 12.5f)
            .Add(puppet.RightArm.Elbow, Vector3.Zero, 3)
            .Add(puppet.LeftArm.Elbow, Vector3.Zero, 3);
        return body.WithoutShadow();
    }

    /// <summary>Just the clothes, as a tailor's dummy would wear them.</summary>
    internal static SceneObject Dummy(SceneObject parent, Cut cut, Outfit outfit)
    {
        // The neck belongs to the torso and uses the skin's area of the picture, so wood in place
        // of skin turns it into part of the dummy.
        var fabric = Fabric("Costume", (outfit with { Skin = Palette.Wood }).Picture("Costume"));
        var dummy = parent.Part("Dummy", fabric, Meshes.Of(cut, KeluTorso));
        foreach (string side in (string[])["R", "L"])
        {
            Side(dummy, side).Part("Sleeve", fabric, Meshes.Of(cut.Sleeves, KeluSleeve)).At(9.6f, 17.2f, 0).Turned(0, 0, 40);
            if (cut.HasTrousers)
                Side(dummy, side).Part("Leg", fabric, Meshes.Of(static () => Limbs.Leg(5.4f, 7.5f, new(5.6f, 4, 7.2f))))
                    .At(6.2f, -5, 0);
        }
        return dummy;
    }

    static Shape KeluTorso(Cut cut)
    {
        // The hips stay at least 1.5 inside the flare, so a narrow skirt does not bulge above its
        // hem: a flare of 14 gives 12.5, while one of 16 reaches the limit of 13.2.
        float hips = MathF.Min(13.2f, cut.Flare - 1.5f);
        var torso = new Torso(
            0.86f, (cut.Hem, cut.Flare - 2.1f), (cut.Hem + 1.5f, cut.Flare), (cut.Hem + 4.5f, cut.Flare - 0.1f), (4, hips),
            (10, 10.9f), (15, 9.9f), (19, 8.9f), (22.5f, 6.2f), (25, 3.5f));
        // Four segments for each pleat give every fold enough points to show; 12 pleats need 48.
        var shape = Shape.Join(
            Pleated(torso.Solid(top: 25, segments: Math.Max(28, 4 * cut.Pleats)), cut).Map(Outfit.DressUv),
            Cone(4.4f, 4.4f, 3).Move(0, 25, 0).In(Swatch.Skin),
            Ring(6.2f, 5.6f, 1.6f, dip: 0.9f, segments: 14).Move(0, 21.8f, 0).In(Swatch.Collar));
        if (cut.HasApron) shape.Add(torso.Patch(18.5f, cut.Hem + 2.6f, ApronHalfAngle, 0.9f).Map(Outfit.ApronUv));
        if (cut.HasPocket)
            shape.Add(torso.Patch(5.6f, -1.6f, down => 0.34f * MathF.Sqrt(1.06f - MathF.Pow(down, 2.6f)), 0.7f, 0.9f, 8)
                .In(Swatch.Pocket));
        if (cut.Belt > 0) shape.Add(torso.Belt(Waist, cut.Belt).In(Swatch.Trim));
        if (cut.HasBow)
            shape.Add(Ball(5.4f, 3.4f, 2.2f).Turn(0, -15, 22).Move(6.5f, 10.5f, -11.5f).AndMirrored().In(Swatch.Trim));
        return shape;
    }

    /// <summary>
    /// The bib widens slowly to 0.8, then the skirt part spreads to 1.18. Both branches give 0.8 at
    /// 0.34, so the edge has no step there.
    /// </summary>
    static float ApronHalfAngle(float down) =>
        down < 0.34f ? float.Lerp(0.62f, 0.8f, down / 0.34f) : float.Lerp(0.8f, 1.18f, Maths.SmoothStep(0.34f, 0.55f, down));

    static Shape Pleated(Shape dress, Cut cut) => cut.Pleats == 0 ? dress : dress.Deform(point =>
    {
        // Folds grow from nothing at the waist to 7 % at the hem, where a radius of 20 swings
        // between 18.6 and 21.4. Height is left alone.
        float fold =
            1 + 0.07f * MathF.Cos(cut.Pleats * MathF.Atan2(point.X, point.Z)) * Maths.InverseLerp(Waist, cut.Hem, point.Y);
        return point * new Vector3(fold, 1, fold);
    });

    static Shape KeluUpperArm(Sleeves sleeves) => sleeves == Sleeves.Short
        ? Cone(3.7f, 3.4f, 9.5f).In(Swatch.Skin).Add(ShortSleeve())
        : Cone(4.6f, 4.1f, 9.5f).In(Swatch.Sleeve);

    static Shape ShortSleeve() => Cone(4.9f, 4.2f, 3.4f).In(Swatch.Sleeve);

    /// <summary>
    /// A short sleeve is taken without the bare arm that KeluUpperArm would add. A long one joins
    /// both halves, the lower moved down by the upper's length.
    /// </summary>
    static Shape KeluSleeve(Sleeves sleeves) => sleeves == Sleeves.Short
        ? ShortSleeve()
        : KeluUpperArm(sleeves).Add(KeluLowerArm(sleeves).Move(0, -9.5f, 0));

    static Shape KeluLowerArm(Sleeves sleeves)
    {
        if (sleeves == Sleeves.Short) return Cone(3.4f, 3.1f, 9).In(Swatch.Skin);
        var (cuff, trim) = sleeves == Sleeves.Wide ? (5.6f, 1.1f) : (3.4f, 1.8f);
        // The profile reaches 4 above the elbow, into the upper arm, so that bending opens no gap.
        // The ring's radius leaves out the trim's own thickness, so the trim stands 0.6 beyond
        // either cuff.
        return Shape.Lathe(12, (0, -9), (cuff, -8.4f), (4.1f, 0), (3, 2.9f), (0, 4)).In(Swatch.Sleeve)
            .Add(Ring(cuff + 0.6f - trim, cuff + 0.6f - trim, trim, segments: 12).Move(0, -8.2f, 0).In(Swatch.Trim));
    }
}
