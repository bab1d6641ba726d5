/*
 * Sculpts hats and hair decorations with their colours painted into the shape, so that one
 * material can draw a whole hat. The origin is the centre of Kelu's head; Headwear moves the
 * shapes to the head and scales them for Brom. Some are built upright around their own base, then
 * tilted and lifted as a whole, in that order. Others are laid on Kelu's skull by Band, Shell or
 * Pinned and so depend on its form.
 */
using static Kelu.Art.Sculpt;
using static Kelu.Art.Trinkets;

namespace Kelu.Art;

/// <summary>Hats in their colours, around the centre of Kelu's head.</summary>
static class Hats
{
    /// <summary>
    /// The brim becomes a saddle: at radius 35 its front and back rise by 1225 / 500 = 2.45 and its
    /// sides sink as much. At the band's height of 3.4 the peak has narrowed from 23 to about 21.6,
    /// which the band's radius follows.
    /// </summary>
    public static Shape Witch() => Shape.Join(
        Shape.Lathe(28, (0, -1), (35, -1.2f, 0.7f), (35, 1.2f, 0.7f), (0, 1))
            .Deform(point => point.WithY(point.Y + (point.Z * point.Z - point.X * point.X) / 500)).Paint(Palette.Witch),
        Peak(radius: 23, height: 33, bend: 14).Paint(Palette.Witch),
        Ring(21.4f, 21.4f, 2, segments: 24).Move(0, 3.4f, 0).Paint(Palette.Pumpkin),
        Star(5.5f).Turn(-18, 0, 0).Move(0, 6, 23).Paint(Palette.Brass)).Turn(-9, 0, 0).Move(0, 15.5f, -1.8f);

    /// <summary>
    /// The peak ends at about (−22, 41.9, −1), inside the bobble; a change of its height, bend or
    /// place must move the bobble too.
    /// </summary>
    public static Shape Santa() => Shape.Join(
        Peak(radius: 21.5f, height: 27, bend: 22).Move(0, 15, -1).Paint(Palette.Scarlet),
        Skull.Kelu.Band(CreamHat.RimAt, 1.15f, 0.16f).Paint(Palette.Linen),
        Ball(5.4f).Move(-23, 41, -1).Paint(Palette.Linen));

    public static Shape Beret() => Shape.Join(
        Ball(26, 9, 23, 2.3f).Paint(Palette.Candy),
        Cone(1.5f, 1.2f, 4).Move(0, 12, 0).Paint(Palette.Candy),
        Heart(5.4f).Move(-10, 0, 22.5f).Paint(Palette.Linen),
        Heart(3.4f).Turn(0, -25, 0).Move(-18, -1, 18.5f).Paint(Palette.Blossom)).Turn(-8, 0, 12).Move(-3, 20, -1);

    public static Shape Boater() => Shape.Join(
        Shape.Lathe(28, (0, 0), (32, 0, 0.7f), (32, 2.2f, 0.7f), (21, 2.4f, 0.3f), (20, 15, 3), (0, 15.6f)).Paint(Palette.Butter),
        Ring(20.4f, 20.4f, 2.2f, segments: 24).Move(0, 4.8f, 0).Paint(Palette.Navy),
        Flower(6, Palette.Sunshine).Turn(0, -35, 0).Move(-13, 7, 19.5f)).Turn(-10, 0, -4).Move(0, 14, -1);

    /// <summary>
    /// Only the ears are mirrored; the flowers are added afterwards and so stay on one side.
    /// </summary>
    public static Shape BunnyEars() => Ball(6.4f, 15, 3.6f).Paint(Palette.Linen)
        .Add(Ball(3.6f, 11, 2).Move(0, 0, 2.2f).Paint(Palette.Rose)).Turn(0, 0, -14).Move(12, 34, 2).AndMirrored()
        .Add(Flower(5.5f, Palette.Blossom).Pinned(0.75f, 0.7f)).Add(Flower(4, Palette.Linen).Pinned(1.05f, 0.95f));

    /// <summary>Two rice cakes and a tangerine.</summary>
    public static Shape RiceCakes() => Shape.Join(
        Ball(15, 5.6f, 14, 2.4f).Move(0, 25, 0).Paint(Palette.Linen),
        Ball(11, 4.8f, 10.5f, 2.4f).Move(0, 32.5f, 0).Paint(Palette.Linen),
        Ball(5.6f, 4.8f, 5.6f).Move(0, 40.5f, 0).Paint(Palette.Carrot),
        Ball(3.2f, 0.9f, 1.8f).Turn(0, 0, -25).Move(-2.6f, 46, 1).Paint(Palette.DarkLeaf),
        Bow(17).Move(0, 23, 14.5f).Paint(Palette.Scarlet));

    /// <summary>
    /// The jewel joins after the brass is painted, or it would turn to brass as well.
    /// </summary>
    public static Shape Crown() => Shape.Lathe(20, (0, 0), (14, 0, 0.7f), (17, 12, 0.7f), (14.5f, 12, 0.7f), (0, 8))
        .Add(Cone(1, 4, 5).Move(0, 17, 14).Add(Ball(2.2f).Move(0, 19, 14)).Around(5)).Paint(Palette.Brass)
        .Add(Ball(2.8f, 3.2f, 1.6f).Move(0, 6, 15.6f).Paint(Palette.Cherry)).Turn(0, 0, 8).Move(-1, 20, 1);

    public static Shape Toque() => Shape.Join(
        Shape.Lathe(24, (0, 0), (20.5f, 0, 0.7f), (18.5f, 16), (0, 16)).Paint(Palette.Linen),
        Ball(11, 10, 11).Move(0, 22, 13).Around(6).Add(Ball(14, 10, 14).Move(0, 26, 0)).Paint(Palette.Linen),
        Ring(20.4f, 20.4f, 1.7f, segments: 24).Move(0, 4, 0).Paint(Palette.Rose)).Turn(-8, 0, 0).Move(0, 14, -1);

    /// <summary>A twisted towel, knotted at one side.</summary>
    public static Shape Towel() => Skull.Kelu.Band(_ => 0.92f, 1.11f, 0.09f)
        .Paint(point => MathF.Sin(8 * MathF.Atan2(point.X, point.Z) + point.Y) > 0 ? Palette.Linen : Palette.Sky)
        .Add(Bow(18).Turn(0, 0, 35).Paint(Palette.Linen).Pinned(-0.8f, 0.86f, 1.24f));

    /// <summary>
    /// The edge runs from 0.62 at the front to 1.62 at the back. The flowers keep within it, with
    /// 0.5 against 0.62 in the middle and 0.66 against 0.89 at the ends, and their 1.19 lifts them
    /// just over the cloth's 1.17.
    /// </summary>
    public static Shape Kerchief() =>
        Skull.Kelu.Shell(around => 0.62f + 0.5f * (1 - MathF.Cos(around)), 1.17f).Paint(Palette.Scarlet)
            .Add(Shape.Many(5, i => Flower(3.2f, Palette.Linen)
                .Pinned(0.55f * (i - 2), 0.5f + 0.04f * (i - 2) * (i - 2), 1.19f)));

    public static Shape Carnations() =>
        Shape.Many(7, i => Flower(i % 2 == 0 ? 6 : 4.6f, i % 2 == 0 ? Palette.Cherry : Palette.Blossom)
            .Pinned(0.46f * (i - 3), 0.68f + 0.025f * (i - 3) * (i - 3)));

    static Shape Peak(float radius, float height, float bend) => Round(20, 10, (around, up) =>
    {
        // Rings lean more the higher they lie, to follow the axis as it bends towards −x. At the
        // base both lean and shift are 0, so the rim stays a level circle; at the top the radius
        // is 0, which closes the peak.
        var tip = Rotations.Around(Vector3.UnitZ, 2.6f * bend * up * up);
        return tip * Way(around) * radius * MathF.Pow(1 - up, 0.85f)
            + new Vector3(-bend * up * up * up, height * MathF.Sin(1.5f * up), 0);
    });
}
