/*
 * Checks that rays and flat bodies meet colliders where their scaled shapes really are. Most tests
 * drop a ray from high above with Down and look at the hit. The last one moves a body through
 * steps and reads what its Witness heard. Ray queries have to reflect changes to objects at once,
 * without a step in between.
 */
namespace Kelu.Tests;

public class ColliderTests : PhysicsTest
{
    static Ray Down(float x, float z = 0) => new(new(x, 200, z), -Vector3.UnitY);

    /// <summary>
    /// The scale of 2 gives the sphere a radius of 1, so at x 0.6 its surface is at 0.8. The
    /// capsule is 6 tall with its upper cap centred at 2, hence 2.8. The funnel's hull spans its
    /// hollow and is met at 8, its triangles at 2.
    /// </summary>
    [Theory]
    [InlineData("box", 0.9f, 1, 1.1f)]
    [InlineData("sphere", 0.6f, 0.8f, 1.1f)]
    [InlineData("capsule", 0.6f, 2.8f, 1.1f)]
    [InlineData("lying capsule", 2.6f, 0.8f, 3.1f)]
    [InlineData("cylinder", 0.9f, 3, 1.1f)]
    [InlineData("hull", 2, 8, 8.1f)]
    [InlineData("triangles", 2, 2, 8.1f)]
    public void RaysMeetEachShapeAtItsScaledSurface(string shape, float x, float height, float beside)
    {
        var thing = new SceneObject("Thing") { LocalScale = new(2) };
        Collider collider = shape switch
        {
            "box" => thing.Add<BoxCollider>(),
            "sphere" => thing.Add<SphereCollider>(),
            "capsule" => thing.Add(new CapsuleCollider { Height = 3 }),
            "lying capsule" => thing.Add(new CapsuleCollider { Height = 3, Axis = Axis.X }),
            "cylinder" => thing.Add(new CylinderCollider { Height = 3 }),
            _ => thing.Add(new MeshCollider { Mesh = Funnel(), Convex = shape == "hull" }),
        };

        Assert.True(collider.Cast(Down(x), out var hit));
        Near(new(x, height, 0), hit.Point);
        Assert.True(hit.Normal.Y > 0.6f);
        Assert.False(collider.Cast(Down(beside), out _));
        // From a height of 200 this ray ends at 50, far above every shape.
        Assert.False(collider.Cast(Down(x), out _, maxDistance: 150));
    }

    [Fact]
    public void RaysSeeEveryChangeAtOnce()
    {
        Time.Scale = 0;
        var shelf = new SceneObject("Shelf");
        var low = shelf.AddChild("Low").Add<BoxCollider>();
        var high = shelf.AddChild("High", new(0, 5, 0)).Add(new SphereCollider { IsTrigger = true });
        high.Object.Layer = 13;
        // Hits come nearest first, and a trigger counts like a solid.
        Assert.Equal<Collider>([high, low], Physics.CastAll(Down(0)).ToArray().Select(hit => hit.Collider));
        Assert.True(Physics.Cast(Down(0), out var first, layers: ~(1 << 13)) && first.Collider == low);

        shelf.Position = new(10, 0, 0);
        Assert.False(Physics.Cast(Down(0), out _));
        high.Enabled = false;
        low.Size = new(4, 1, 1);
        // The widened box reaches from 8 to 12, so a ray at 11.5 meets it. Its old width would
        // have ended at 10.5.
        Assert.Equal(low, Assert.Single(Physics.CastAll(Down(11.5f)).ToArray()).Collider);
        Assert.False(Physics.Cast(new(new(10, 0, 0), Vector3.UnitX), out _), "A ray leaves a solid without meeting it.");
        shelf.Active = false;
        Assert.False(Physics.Cast(Down(10), out _));
    }

    [Fact]
    public void CollidersFitTheLooksAndMayHaveNoDepth()
    {
        var card = new SceneObject("Card") { Position = new(0, 0, 500), LocalScale = new(2, 2, 0) };
        // The colliders take their size from this sprite, so it is added before them. With its
        // pivot at the left edge and a scale of 2 it covers x from 0 to 200 and y from -40 to 40.
        card.Add(new SpriteRenderer { Sprite = Sprite.White with { Size = new(100, 40), Pivot = new(0, 0.5f) } });
        var box = card.Add<BoxCollider>();
        var flat = card.Add<FlatBoxCollider>();

        Assert.True(box.Cast(new(new(195, 35, -500), Vector3.UnitZ), out _));
        Assert.False(box.Cast(new(new(-5, 0, -500), Vector3.UnitZ), out _));
        Assert.Equal(flat, Assert.Single(Physics.FlatCollidersAt(new(195, 35)).ToArray()));
        Assert.False(flat.Contains(new(195, 45)));
    }

    [Fact]
    public void AFlatBodyHearsOfEnteringTheArmOfAConcaveOutlineButNotItsGap()
    {
        new SceneObject("Cup").Add(new FlatPolygonCollider
        {
            IsTrigger = true,
            Points = [new(-3, 0), new(3, 0), new(3, 6), new(2, 6), new(2, 1), new(-2, 1), new(-2, 6), new(-3, 6)],
        });
        var germ = new SceneObject("Germ") { Position = new(0, 4, 9) };
        germ.Add<FlatBody>();
        germ.AddChild("Skin").Add<FlatCircleCollider>();
        var witness = germ.Add<Witness>();
        // The germ hangs in the gap between the arms, inside the outline's hull but outside its
        // area, and must hear nothing. Its z of 9 plays no part.
        Steps(2);
        Assert.Empty(witness.Heard);

        // The circle now crosses the right arm's inner edge at 2. The collider sits on a child,
        // but the body's object hears of it.
        germ.Position = new(1.6f, 4, 9);
        Steps(3);
        germ.Position = new(4, 4, 9);
        Steps(1);
        Assert.Equal(["enter Cup", "exit Cup"], witness.Heard);
    }
}
