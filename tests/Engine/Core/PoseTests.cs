/*
 * Checks how an object's local position, angles and scale combine with those of its parents, and
 * how they read back. The tests set poses through SceneObject and compare the results by distance
 * in AssertNear, since rotations leave small rounding errors.
 */
namespace Kelu.Tests;

public class PoseTests : GameTest
{
    /// <summary>
    /// Angles come back between 0 and 360, so -20 reads as 340 and 370 as 10. A pitch beyond the
    /// vertical is told another way: 120 about x is the same rotation as 60 with half turns about y
    /// and z.
    /// </summary>
    [Theory]
    [InlineData(0, -90, 0, 0, 270, 0)]
    [InlineData(-20, 180, 370, 340, 180, 10)]
    [InlineData(0, 360, 0, 0, 0, 0)]
    [InlineData(90, 30, 0, 90, 30, 0)]
    [InlineData(270, 30, 0, 270, 30, 0)]
    [InlineData(120, 0, 0, 60, 180, 180)]
    public void AnglesReadBackWithinOneTurn(float x, float y, float z, float readX, float readY, float readZ) =>
        AssertNear(new(readX, readY, readZ), new SceneObject("Thing") { LocalAngles = new(x, y, z) }.LocalAngles);

    /// <summary>
    /// The z turn takes x to y, the x turn takes y to z, and the y turn takes z back to x. Another
    /// order would end elsewhere.
    /// </summary>
    [Fact]
    public void AnglesTurnAboutZThenXThenY() => AssertNear(Vector3.UnitX, Rotations.Euler(90, 90, 90) * Vector3.UnitX);

    [Fact]
    public void ChildrenFollowEveryMoveOfTheirParents()
    {
        var root = new SceneObject("Root");
        var leaf = root.AddChild("Middle").AddChild("Leaf", new(0, 0, 1));
        int stamp = leaf.PoseStamp;

        (root.LocalPosition, root.LocalAngles, root.LocalScale) = (new(0, 3, 0), new(0, 90, 0), new(2));

        // The leaf's offset (0, 0, 1) is doubled, turned to (2, 0, 0) and lifted by 3.
        AssertNear(new(2, 3, 0), leaf.Position);
        Assert.NotEqual(stamp, leaf.PoseStamp);
    }

    [Fact]
    public void AnObjectCanChangeParentWithoutMoving()
    {
        var parent = new SceneObject("Parent")
        {
            LocalPosition = new(4, 5, 6), LocalAngles = new(10, 70, 30), LocalScale = new(3),
        };
        var thing = new SceneObject("Thing") { LocalPosition = new(1, 2, 3), LocalAngles = new(0, 45, 0) };

        thing.SetParent(parent);

        AssertNear(new(1, 2, 3), thing.Position);
        AssertNear(new(0, 45, 0), thing.Angles);
        AssertNear(Vector3.One, thing.Scale);
    }

    [Fact]
    public void AnObjectCannotBecomeItsOwnDescendant()
    {
        var parent = new SceneObject("Parent");

        // The child is made while the argument is evaluated, so it already hangs below the parent
        // when SetParent runs. The move is refused and logged, not thrown.
        parent.SetParent(parent.AddChild("Child"));

        AssertLogged("lies within it");
        Assert.Null(parent.Parent);
    }

    [Fact]
    public void LookingPointsForwardAtTheTarget()
    {
        var thing = new SceneObject("Thing");
        // The targets include straight up, where the upward direction gives no hint for the roll.
        foreach (var target in new Vector3[] { new(3, 1, -2), new(0, 4, 0), new(0, 0, -1) })
        {
            thing.LookAt(target);
            AssertNear(target.Normalized, thing.Forward);
        }
    }

    /// <summary>
    /// A result that is not a number fails too, because its comparison is false.
    /// </summary>
    static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"{expected} ≠ {actual}");
}
