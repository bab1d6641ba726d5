/*
 * Checks a single spring bone of length 1 that points left from a head: its tip trails when the
 * head moves, comes back to rest, and is kept out of a sphere collider.
 */
namespace Kelu.Tests;

public class SpringBoneTests : MotionTest
{
    readonly qzModelAnim_SpringManager _manager;
    readonly qzModelAnim_SpringBone _bone;

    public SpringBoneTests()
    {
        _manager = new SceneObject("Head").Add<qzModelAnim_SpringManager>();
        var curl = _manager.Object.AddChild("Lock");
        _bone = curl.Add(new qzModelAnim_SpringBone { child = curl.AddChild("Tip", new(-1, 0, 0)), springForce = default,
            stiffnessForce = 0.1f });
        _manager.springBones = [_bone];
        Frames(1);
    }

    /// <summary>
    /// At ratio 1 the tip stays behind by 0.55 while the stiffness of 0.1 pulls it left; (-1.1,
    /// -0.55) brought to length 1 has X = -0.894. At 0.005 no lag shows within the tolerance.
    /// </summary>
    [Theory]
    [InlineData(1, -0.894f)]
    [InlineData(0.005f, -1)]
    public void TheTipLagsBehindAndSwingsBack(float ratio, float tipX)
    {
        _manager.dynamicRatio = ratio;
        _manager.Object.Position = new(0, 0.55f, 0);
        Frames(1);
        Assert.Equal(tipX, _bone.child.Position.X, 0.001f);
        Frames(200);
        Near(new(-1, 0.55f, 0), _bone.child.Position);
    }

    [Fact]
    public void TheTipIsPushedOutOfASphereAtTheBonesLength()
    {
        var sphere = new SceneObject("Shoulder") { Position = new(-1, -0.3f, 0) };
        _bone.colliders = [sphere.Add<qzModelAnim_SpringCollider>()];
        Frames(30);
        Assert.Equal(0.55f, Vector3.Distance(_bone.child.Position, sphere.Position), 0.02f);
        // Pushing the tip out must turn the bone, not stretch it.
        Assert.Equal(1, _bone.child.Position.Length(), 0.001f);
    }
}
