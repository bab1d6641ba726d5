/*
 * Checks the helpers for colliders, rigid bodies and screen rays on a small salad: a hidden child
 * without a mesh, a leaf at the origin and an olive at x = 3. The helpers are given the salad as
 * the root and must find the right parts below it. Each test adds the colliders or bodies it
 * needs, and reads the result from the objects or from the helpers' return values.
 */
using static Kelu.Game.eCOLIDER_TYPE_DEF;

namespace Kelu.Tests;

public class PhysicsServicesTests : MotionTest
{
    readonly SceneObject _salad, _leaf, _olive;

    public PhysicsServicesTests()
    {
        _salad = new("Salad");
        _salad.AddChild("Hidden").Add<MeshRenderer>().Object.Active = false;
        _leaf = _salad.AddChild("Leaf").Add(new MeshRenderer { Mesh = Mesh.Cube }).Object;
        _olive = _salad.AddChild("Olive", new(3, 0, 0)).Add(new MeshRenderer { Mesh = Mesh.Cube }).Object;
    }

    [Fact]
    public void CollidersGoToActiveMeshPartsAndSolidOnesAreSwitchedBeforeFlatOnes()
    {
        qzModel_Colider.SetCollider_Sprite2D(_salad, eBOX);
        qzModel_Colider.SetCollider_Sprite2D(_salad, eSPHERE);
        Assert.Equal(_leaf, qzModelUtil.SetColliderOne(_salad, eColliderType.BOX, bTrigger: true)!.Object);
        qzModelUtil.SetColliderAll(_salad, "Olive", eColliderType.BOX, bTrigger: false);

        // Number 1 among the boxes is the olive's: the leaf's solid box is number 0, and the flat
        // box does not count before them.
        qzModel_Colider.SetActiveColiderNo(_salad, eBOX, false, 1);
        Assert.Equal([true, true, true, false], Switches());
        qzModel_Colider.SetActiveAll(_salad, false);
        Assert.Equal([true, false, false, false], Switches());
        qzModel_Colider.SetActiveColiderName(_salad, eBOX, true, "Olive");
        Assert.Equal([true, false, false, true], Switches());

        bool[] Switches() => [.. _salad.GetAllInTree<ColliderBase>(includeInactive: true).Select(collider => collider.Enabled)];
    }

    [Fact]
    public void SizingReachesAnInactiveObjectAndCornersComeInOrder()
    {
        var sphere = _olive.Add(new SphereCollider { Center = new(0, 0, 5) });
        _olive.Active = false;
        // X and Y of the centre come from the vector, but its Z of 9 is not used: the sphere keeps
        // its own 5. With radius 1 the box spans 1 to 3, 2 to 4 and 4 to 6.
        qzModel_Colider.SetCollider_Sprite_ParaSphere(_olive, new Vector3(2, 3, 9), 1);
        var corners = new Vector3[8];
        qzModel_Colider.GetBoundBox(sphere, corners, bLocal: true);
        Assert.Equal([new(1, 4, 6), new(3, 4, 6), new(3, 2, 6), new(1, 2, 6), new(1, 4, 4), new(3, 4, 4), new(3, 2, 4),
            new(1, 2, 4)], corners);
        // eMAX is the answer for an object without a collider of its own.
        Assert.Equal((eSPHERE, eMAX), (qzModel_Colider.GetColliderType(_olive), qzModel_Colider.GetColliderType(_salad)));
    }

    [Fact]
    public void BodiesAreAddedBySampleAndSetOneOrAll()
    {
        // Without a sample body nothing is added and null comes back.
        Assert.Null(qzModelUtil.SetRigidbody(_salad, null, bAll: false));
        Assert.Null(qzModel_Rigidbody.SetRigidbodyOne(_salad, "Leaf", null));
        qzModelUtil.SetRigidbodyAll(_salad, new RigidBody { Mass = 4, UseGravity = false });
        // Only the first body, the leaf's, gets mass 2; the olive keeps the sample's 4.
        qzModel_Rigidbody.SetMass(_salad, 2, bAll: false);
        qzModel_Rigidbody.SetConstraints(_salad, (qzModel_Rigidbody._DEF_FREEZE)(64 + 2), bAll: true);
        // The constraints hold Y, so only the push of 2 along Z counts. It gives the leaf a speed
        // of 2 / 2 = 1 and the olive 2 / 4 = 0.5, which is also how far they go in 60 frames.
        qzModel_Rigidbody.SetAddForce(_salad, new(0, 9, 2), ForceMode.Impulse, bAll: true);
        Frames(60);

        Near(new(0, 0, 1), _leaf.Position);
        Near(new(3, 0, 0.5f), _olive.Position);
        Assert.Equal((false, true),
            (qzModel_Rigidbody.IsBothVelocityUnder(_leaf), qzModel_Rigidbody.IsBothVelocityUnder(_olive)));
    }

    [Fact]
    public void ScreenRaysMeetPlanesAheadAndCollidersWithinReach()
    {
        // The camera hangs over the olive and looks straight down, so the ray through the middle
        // of the screen meets the olive's top at 0.5 and misses the leaf.
        var camera = new SceneObject("Eye") { Position = new(3, 100, 0), Angles = new(90, 0, 0) }.Add<Camera>();
        var (x, y) = (Screen.Middle.X, Screen.Middle.Y);
        qzModelUtil.SetColliderAll(_salad, eColliderType.BOX, bTrigger: false);

        Near(new(3, 0.5f, 0), qzScreenUtil.qzGetPointOnSquares(camera, x, y, [_leaf, _salad]).m_vec3HitPosition);
        Near(new(3, 7, 0), qzScreenUtil.GetTouchWorldPos(qzScreenUtil.eSCREEN_UTIL_BOUND._Y, 7, new(x, y, 0), camera));
        // A plane at height 200 lies behind the camera, and three equal corners span no square;
        // both give the default result.
        Assert.Equal(default, qzScreenUtil.qzGetPointOfWorld(camera, x, y, new(0, 200, 0)));
        Assert.Equal(default, qzScreenUtil.qzGetPointOnSquare(camera, x, y, Vector3.One, Vector3.One, Vector3.One));
        // The olive's top is now 1049.5 below the camera, which is beyond the ray's reach.
        _salad.Position = new(0, -950, 0);
        Assert.False(qzScreenUtil.qzGetPointOnSquares(camera, x, y, _salad).m_bResult);
    }
}
