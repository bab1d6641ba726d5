/*
 * Pins down the conventions of the geometry helpers: angle ranges, the sign of pitch and of
 * turning, and what counts as a hit on a triangle. The tests are pure calculations and share no
 * state.
 */
using static Kelu.Game.qzMath;

namespace Kelu.Tests;

public class GeometryTests
{
    [Theory]
    [InlineData(725, 5, 5)]
    [InlineData(-30, 330, -30)]
    [InlineData(-360, 0, -360)]
    [InlineData(270, 270, -90)]
    [InlineData(540, 180, 180)]
    public void AnglesWrap(float angle, float wholeTurn, float halfTurn) =>
        Assert.Equal((wholeTurn, halfTurn), (qzMath_RoundDeg(angle), qzMath_RoundDeg_180(angle)));

    [Fact]
    public void ALookAtAPointLeadsBackToIt()
    {
        Vector3 from = new(1, 2, 3), to = new(-4, 9, -2), look = qzMath_GetPosToRot(from, to);

        Assert.True(look.X < 0, "Looking up is a negative pitch.");
        // The way back closes only if the result carries the distance, here the root of 99,
        // besides the angles.
        Assert.Equal(0, Vector3.Distance(to, from + qzMath_GetRotToVec(look.X, look.Y, look.Z)), 1e-4);
    }

    [Fact]
    public void AgainstTheClockIsMinus() => Assert.Equal(
        eMATH_VEC_DEF.eMATH_VEC_MINUS,
        qzMath_IsRotateVec(Vector3.Zero, Vector3.UnitX, Vector3.UnitY, eMATH_PLANE_DEF.eMATH_PLANE_XY));

    [Theory]
    [InlineData(1, 1, -1, true)]
    [InlineData(2, 1, -1, true)]
    [InlineData(3, 1, -1, false)]
    [InlineData(1, 2, 1, false)]
    [InlineData(1, 0, 0, true)]
    public void ASegmentMeetsATriangle(float xy, float fromZ, float toZ, bool meets)
    {
        var point = new Vector3[1];
        Assert.Equal(meets, qzMath_GetCrossPos_TrianglePlane(default, new(4, 0, 0), new(0, 4, 0), new(xy, xy, fromZ),
            new(xy, xy, toZ), point, null));
        if (meets) Assert.Equal(new(xy, xy, 0), point[0]);
    }
}
