/*
 * Checks that Mipmaps.Halve averages each of a pixel's four bytes by itself, for even sizes and
 * odd ones.
 */
using Kelu.Window;

namespace Kelu.Tests;

public sealed class MipmapsTests
{
    [Fact]
    public void EachNewPixelIsTheMeanOfFour() =>
        Assert.Equal([0x40_80_04_FFu], Mipmaps.Halve([0x00_80_01_FF, 0x00_80_03_FF, 0x80_80_05_FF, 0x80_80_07_FF], 2, 2));

    [Theory]
    [InlineData(5, 3)]
    [InlineData(1, 7)]
    [InlineData(4, 1)]
    public void AnOddPictureKeepsItsColourAndItsBalance(int width, int height)
    {
        uint[] plain = Enumerable.Repeat(0xFF_10_FE_01, width * height).ToArray();
        Assert.All(Mipmaps.Halve(plain, width, height), pixel => Assert.Equal(0xFF_10_FE_01, pixel));

        // Each row climbs by 40: a width of 5 gives 0 to 160 with mean 80, and losing the last
        // column would make it 60.
        uint[] ramp = [.. Enumerable.Range(0, width * height).Select(i => (uint)(i % width * 40))];
        var halved = Mipmaps.Halve(ramp, width, height);
        Assert.Equal(ramp.Average(pixel => pixel), halved.Average(pixel => pixel), tolerance: 1.0);
    }
}
