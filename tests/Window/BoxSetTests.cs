/*
 * Checks that a BoxSet covers the added boxes without overlaps and without growing needlessly. The
 * first test samples random pixels, each as a box of one by one, and the second measures the area.
 */
using Kelu.Window;

namespace Kelu.Tests;

public class BoxSetTests
{
    [Fact]
    public void BoxesCoverAllThatWasAddedAndNeverOverlap()
    {
        // The fixed seed gives the same boxes in each run, so a failure can be repeated.
        var random = new Random(5);
        for (int round = 0; round < 300; round++)
        {
            var added = Enumerable.Range(0, random.Next(1, 9)).Select(_ => RandomBox()).ToList();
            var set = new BoxSet();
            added.ForEach(set.Add);

            for (int i = 0; i < 200; i++)
            {
                var pixel = PixelAt(random.Next(1136), random.Next(640));
                int covering = set.Boxes.Count(box => box.Overlaps(pixel));
                // A pixel within an added box must be covered exactly once. Elsewhere one covering
                // box is allowed, because the set may take in more than was added.
                Assert.InRange(covering, added.Exists(box => box.Overlaps(pixel)) ? 1 : 0, 1);
            }
        }

        PixelBox RandomBox()
        {
            var (left, bottom) = (random.Next(1100), random.Next(600));
            // Right and top may equal left and bottom, so empty boxes are tried as well.
            return new(left, bottom, random.Next(left, 1137), random.Next(bottom, 641));
        }
    }

    [Fact]
    public void AStripAcrossALargeBoxDoesNotMakeItWhole()
    {
        var set = new BoxSet();
        set.Add(new(0, 206, 1115, 640));
        set.Add(new(1099, 0, 1136, 640));

        // The boxes measure 483,910 and 23,680 and share 6,944, so together they cover 500,646.
        // One box around both would have 727,040.
        Assert.InRange(set.Area, 500_000, 510_000);
    }

    static PixelBox PixelAt(int x, int y) => new(x, y, x + 1, y + 1);
}
