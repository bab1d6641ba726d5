/*
 * Builds Brom's body: a Frame of joints and meshes goes through Assemble, which gives the puppet
 * whose hands then take the cutlery. The soft shade is fetched after that and must exist by then,
 * or the call on it throws. Joint places and meshes are written apart but have to agree, such as
 * the upper arm's length of 16.
 */
using static Kelu.Art.Sculpt;

namespace Kelu.Art;

public static partial class Bodies
{
    const float BromHandSize = 1.45f;

    /// <summary>Brom's own body, with spoon and fork in his hands.</summary>
    public static SceneObject Brom(SceneObject? parent, string name)
    {
        var body = new SceneObject(name, parent);
        var frame = new Frame(
            HipHeight: 17, Hip: new(13, -4, 0), Neck: new(0, 52.5f, -6), Shoulder: new(21.5f, 41, 0), ArmLengths: new(16, 14.5f),
            BromHandSize, Meshes.Of(BromTorso), Meshes.Of(() => Cone(8.2f, 6.5f, 16).In(Swatch.Sleeve)), Meshes.Of(BromLowerArm),
            Meshes.Of(() => Limbs.Leg(7.5f, 7.5f, new(8.2f, 4.6f, 10))));
        var puppet = Assemble(body, frame, Fabric("M_body_01_00", Outfit.Brom.Picture("Brom's suit")));
        puppet.IsStout = true;
        Spoon(puppet.RightArm.Hand).Scaled(BromHandSize);
        Fork(puppet.LeftArm.Hand).Scaled(BromHandSize);
        body.Get<SoftShade>()!
            .Add(puppet.Neck, Heads.BromCentre, 22)
            .Add(puppet.Neck, Heads.BromCentre + new Vector3(0, -7, 26), 5)
            .Add(puppet.Spine, new(0, 12, 0), 26)
            .Add(puppet.Spine, new(0, 36, 0), 18)
            .Add(puppet.RightArm.Elbow, Vector3.Zero, 6)
            .Add(puppet.LeftArm.Elbow, Vector3.Zero, 6);
        return body.WithoutShadow();
    }

    static Shape BromTorso()
    {
        var torso = new Torso(
            0.88f, (-9, 20), (-6, 26), (0, 30.5f), (10, 33), (22, 31.5f), (34, 26.5f), (44, 20.5f), (50, 14.5f), (53, 9),
            (55, 4));
        // The half angle shrinks from 1.29 at the top to 0.04 at the bottom, so the napkin hangs
        // as a triangle with a narrow tip.
        var napkin = torso.Patch(50, 12, down => 1.25f * (1 - MathF.Pow(down, 1.25f)) + 0.04f, 1.4f, steps: 16);
        // Depth is written at twice its final value, because the later Scale by 0.5 works from the
        // origin and brings z = -24 to -12.
        var knot = Tube(t => new(6 + 18 * t, 50 + 3 * t + 6 * t * t, -24 - 8 * t), t => 2.2f + 4.6f * MathF.Sin(t * 2.8f), 5, 8);
        // The trousers are the same torso lifted by 0.9, so they lie outside the shirt. The napkin
        // is shrunk towards y = 16 to fit the apron's picture: its top at 50 maps to 18.7.
        return Shape.Join(
            torso.Solid(top: 54.5f, segments: 36, rows: 20).In(Swatch.Sleeve),
            torso.Solid(top: 2.5f, lift: 0.9f, segments: 36, rows: 7).Move(0, -0.3f, 0).In(Swatch.Legs),
            napkin.Map(point => Outfit.ApronUv(0.55f * (point - new Vector3(0, 16, 0)))),
            knot.Scale(1, 1, 0.5f).AndMirrored().In(Swatch.Collar),
            Ring(13.5f, 12, 2.6f, dip: 1.5f).Move(0, 51, 0).In(Swatch.Collar),
            Ball(9, 7, 8).Move(0, 53.5f, -1).In(Swatch.Skin));
    }

    static Shape BromLowerArm() =>
        Cone(6.4f, 5.4f, 12).In(Swatch.Sleeve).Add(Ball(7, 4.6f, 7, 2.6f).Move(0, -12.6f, 0).In(Swatch.Trim));
}
