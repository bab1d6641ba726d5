/*
 * Drops, pushes, carries and joins rigid bodies, and compares where they end with values worked
 * out by hand. The tests build on the floor, crate and witness of PhysicsTest, and advance by
 * fixed steps of 0.02 seconds, so 50 steps are one second. Most expected heights follow from a
 * crate being one unit high, which puts its centre at 0.5 when it rests on a top at 0. The last
 * two tests look at the whole simulation instead: that it survives random changes, and that it
 * repeats itself exactly.
 */
namespace Kelu.Tests;

public class RigidBodyTests : PhysicsTest
{
    [Fact]
    public void ACrateFallsThroughATriggerLandsAndSleeps()
    {
        var floor = Floor().Object.Add<Witness>();
        var zone =
            new SceneObject("Zone") { Position = new(0, 3, 0) }.Add(new BoxCollider { IsTrigger = true }).Object.Add<Witness>();
        var crate = Crate(new(0, 6, 0));
        var witness = crate.Object.Add<Witness>();
        // The fall of 5.5 units takes about 1.06 seconds, or 53 steps; the rest is time to settle
        // and fall asleep.
        Steps(150);

        Near(new(0, 0.5f, 0), crate.Object.Position);
        Assert.True(crate.IsSleeping);
        Assert.Equal(["enter Zone", "exit Zone", "touch Floor"], witness.Heard);
        Assert.Equal(["enter Crate", "exit Crate"], zone.Heard);
        // Crate and zone overlap while the crate's centre falls from 4 to 2, which lasts about 13
        // steps.
        Assert.True(zone.Stays > 5);
        // Each witness gets the contact from its own side: the normal points towards its own
        // object, and the velocity is that of the other one as seen from it. So the falling crate
        // reads a positive Y, about the square root of 2 * 9.81 * 5.5 = 10.4.
        Near(Vector3.UnitY, witness.First.Normal);
        Near(-Vector3.UnitY, floor.First.Normal);
        Assert.InRange(witness.First.RelativeVelocity.Y, 9, 11);
    }

    [Theory]
    [InlineData("destroyed")]
    [InlineData("inactive")]
    [InlineData("moved")]
    [InlineData("trigger")]
    [InlineData("shrunk")]
    [InlineData("ignored")]
    public void ASleeperFallsWhenItsFloorIs(string change)
    {
        var floor = Floor();
        // At x = 5 the crate loses its support when the floor shrinks to a width of 1, from -0.5
        // to 0.5.
        var crate = Crate(new(5, 0.5f, 0));
        var witness = crate.Object.Add<Witness>();
        Steps(80);
        // Without this check a crate that was still awake would fall too, and the test would prove
        // nothing about waking.
        Assert.True(crate.IsSleeping);

        switch (change)
        {
            case "destroyed": floor.Object.Destroy(); break;
            case "inactive": floor.Object.Active = false; break;
            case "moved": floor.Object.Position = new(500, 0, 0); break;
            case "trigger": floor.IsTrigger = true; break;
            case "shrunk": floor.Object.LocalScale = new(0.01f, 1, 1); break;
            default: Physics.IgnorePair(floor, crate.Object.Get<Collider>()!); break;
        }
        // One second of free fall is about 4.9 units, from 0.5 to around -4.4.
        Steps(50);

        Assert.True(crate.Object.Position.Y < -3);
        Assert.Contains("part Floor", witness.Heard);
    }

    /// <summary>
    /// With a push of 10, mass 4 and a step of 0.02: Force gives 10 / 4 * 0.02 = 0.05, Acceleration
    /// 10 * 0.02 = 0.2, Impulse 10 / 4 = 2.5, and VelocityChange 10 as it is.
    /// </summary>
    [Theory]
    [InlineData(ForceMode.Force, 0.05f)]
    [InlineData(ForceMode.Acceleration, 0.2f)]
    [InlineData(ForceMode.Impulse, 2.5f)]
    [InlineData(ForceMode.VelocityChange, 10)]
    public void PushesActByTheirModeWithinTheFreeAxes(ForceMode mode, float speed)
    {
        var crate = Crate(Vector3.Zero);
        (crate.Mass, crate.UseGravity, crate.Frozen) = (4, false, Freeze.PositionZ | Freeze.RotationX);
        crate.AddForce(new(10, 0, 10), mode);
        crate.AddTorque(new(0.1f, 0.1f, 0), mode);
        Steps(10);

        // The push acts once, so the speed stays the same for the 0.2 seconds; the part along Z is
        // lost to the frozen axis.
        Near(new(speed * 0.2f, 0, 0), crate.Object.Position, 0.001f);
        // A unit cube has an inertia of (1 + 1) / 12 = 1/6 per mass. The torque is a hundredth of
        // the push, so an Impulse gives 2.5 / 100 * 6 = 0.15. The other two modes leave inertia
        // out.
        float inertiaPerMass = mode is ForceMode.Force or ForceMode.Impulse ? 1 / 6f : 1;
        Near(new(0, speed / 100 / inertiaPerMass, 0), crate.AngularVelocity, speed / 500);
    }

    [Fact]
    public void AKinematicTrayCarriesWhatLiesOnItAndStops()
    {
        var tray = new SceneObject("Tray").Add(new RigidBody { IsKinematic = true });
        // The collider sits on a child with its top at height 0, so the body has to carry the
        // shapes below it too.
        tray.Object.AddChild("Base", new(0, -0.5f, 0)).Add(new BoxCollider { Size = new(6, 1, 6) });
        var crate = Crate(new(0, 0.5f, 0));
        Steps(80);
        for (int step = 1; step <= 100; step++)
        {
            // The easing starts and ends slowly, so friction can hold the crate while the tray
            // moves and turns.
            float share = Ease.InOutSine.At(step / 100f);
            tray.MovePosition(new Vector3(2, 1, 0) * share);
            tray.MoveRotation(Rotations.Euler(0, 30 * share, 0));
            Steps(1);
        }
        Steps(50);

        Near(new(2, 1, 0), tray.Object.Position, 0.001f);
        Near(new(2, 1.5f, 0), crate.Object.Position, 0.1f);
        Assert.InRange(crate.Object.Angles.Y, 27, 33);
    }

    [Fact]
    public void ATrayThatIsToldToStayAsItIsKeepsHoldingAfterEveryTilt()
    {
        var tray = new SceneObject("Tray").Add(new RigidBody { IsKinematic = true });
        tray.Object.Add(new BoxCollider { Center = new(0, -1, 0), Size = new(20, 2, 20) });
        var crate = Crate(new(0, 0.5f, 0));
        for (int step = 0; step < 2000; step++)
        {
            // Each round of 100 steps tilts the tray by at most one degree for 36 steps, then
            // orders the same level pose 64 times. The heading switches between 0 and -25 degrees
            // from round to round.
            tray.MoveRotation(Rotations.Euler(step % 100 < 36 ? Maths.Sin(step % 100 * 10) : 0, step / 100 % 2 * -25, 0));
            Steps(1);
        }
        Assert.Equal(0.5f, crate.Object.Position.Y, 0.03f);
    }

    [Fact]
    public void ACopiedScaledBodyWithAnOffsetChildRestsOnThatChildAndLetsItGo()
    {
        Floor();
        var template = SceneObject.Template(() =>
        {
            var stool = new SceneObject("Stool") { LocalPosition = new(0, 9, 0), LocalScale = new(2) };
            // The scale of 2 puts the foot at (6, -2, 0) from the stool and makes it 2 high. On
            // the floor its centre is at 1, and so the stool is at 3.
            stool.AddChild("Foot", new(3, -1, 0)).Add<BoxCollider>();
            return stool.Add<RigidBody>().Object;
        });
        var stool = template.Copy();
        Steps(150);
        Near(new(0, 3, 0), stool.Position, 0.1f);

        var foot = stool.Child("Foot")!;
        // The foot keeps its place in the world and its collider but has no body, so it stays. The
        // stool keeps the body but no collider, so it must wake and fall through the floor.
        foot.SetParent(null);
        Steps(60);
        Assert.True(stool.Position.Y < -2);
        Near(new(6, 1, 0), foot.Position, 0.1f);
    }

    [Fact]
    public void AHullSlidesToTheBottomOfAConcaveMesh()
    {
        new SceneObject("Funnel").Add(new MeshCollider { Mesh = Funnel(), Material = new(Friction: 0) });
        var die = new SceneObject("Die") { Position = new(2.5f, 5, 0.5f) };
        die.Add(new MeshRenderer { Mesh = Mesh.Cube });
        // This collider is given no mesh; the cube is named on the renderer alone.
        die.Add(new MeshCollider { Convex = true });
        die.Add(new RigidBody { Drag = 1 });
        Steps(300);
        // The walls rise at 45 degrees, so the cube's lower edges, 0.5 from its middle, touch them
        // at height 0.5, and its centre is at 1.
        Near(new(0, 1, 0), die.Position, 0.4f);
    }

    [Fact]
    public void MaterialsBounceAndFastBodiesDontTunnel()
    {
        // The Maximum rule lets the floor's 0.5 win over a less bouncy ball, which turns a speed
        // of 8 into 4.
        Floor().Material = new(Bounciness: 0.5f) { BounceRule = CombineRule.Maximum };
        var ball = new SceneObject("Ball") { Position = new(0, 1.5f, 0) }.Add<SphereCollider>().Object.Add<RigidBody>();
        (ball.UseGravity, ball.Velocity) = (false, new(0, -8, 0));
        var bullet = Crate(new(9, 3, 0));
        (bullet.CollisionDetection, bullet.Velocity) = (CollisionDetection.Continuous, new(0, -400, 0));
        var witness = bullet.Object.Add<Witness>();
        Steps(20);

        Assert.InRange(ball.Velocity.Y, 3.5f, 4.5f);
        Assert.True(bullet.Object.Position.Y > 0);
        Assert.Contains("touch Floor", witness.Heard);
    }

    [Fact]
    public void AChainHangsFromItsKinematicTop()
    {
        var top = Crate(new(0, 10, 0));
        top.IsKinematic = true;
        var link = Crate(new(2, 10, 0));
        link.Drag = 2;
        // The anchor is in the link's own space and falls on the centre of the top, so the link
        // swings on an arm of 2 and comes to hang at 8.
        link.Object.Add(new BallJoint { Holder = top, Anchor = new(-2, 0, 0) });
        Steps(20);
        // The mass changes in mid-swing, and the joint has to survive that.
        link.Mass = 3;
        Steps(400);
        Near(new(0, 8, 0), link.Object.Position, 0.2f);
    }

    [Fact]
    public void AnInterpolatedBodyIsDrawnMovingEvenlyWithoutBeingSlowed()
    {
        var crate = Crate(Vector3.Zero);
        (crate.UseGravity, crate.Interpolation, crate.Velocity) = (false, Interpolation.Interpolate, new(60, 0, 0));
        var drawn = new List<float>();
        // The position read while drawing is the interpolated one; after the frames the same
        // property must give the physical one again.
        World.Drawing += () => drawn.Add(crate.Object.Position.X);
        Frames(60);

        Near(new(60, 0, 0), crate.Object.Position);
        // Steps come 50 times a second and frames 60 times, so without interpolation the crate
        // would jump by 1.2 and stand still in some frames. The first frames are left out.
        for (int frame = 3; frame < drawn.Count; frame++) Assert.Equal(1, drawn[frame] - drawn[frame - 1], 0.01f);
    }

    [Fact]
    [Trait("Speed", "Slow")]
    public void NoOrderOfChangesBreaksTheSimulation()
    {
        Floor();
        var things = Enumerable.Range(0, 12).Select(i => new SceneObject($"Thing {i}")).ToArray();
        // Both things may be the same one. The change of parent therefore rules that out, and
        // takes just a childless thing below a root, so no circle can arise and the tree stays two
        // levels deep.
        Action<SceneObject, SceneObject>[] changes =
        [
            (a, _) => a.GetOrAdd<RigidBody>().IsKinematic = Chance.Value < 0.3f,
            (a, _) => a.Get<RigidBody>()?.RemoveAtOnce(),
            (a, _) => a.Get<RigidBody>()?.MovePosition(new(0, Chance.Range(0f, 3), 0)),
            (a, _) => a.GetOrAdd<CapsuleCollider>().IsTrigger = Chance.Value < 0.3f,
            (a, _) => a.GetOrAdd<MeshCollider>().Mesh = Chance.Value < 0.8f ? Funnel() : new("Empty", [], []),
            (a, _) => a.Get<Collider>()?.Remove(),
            (a, _) => a.Active = Chance.Value < 0.8f,
            (a, _) => a.LocalScale = new(Chance.Range(-1, 3), 1, Chance.Range(0, 3)),
            (a, _) => a.Position = new(Chance.Range(-3f, 3), 2, 0),
            (a, _) => a.Copy().Destroy(0.1f),
            (a, _) => a.Get<BallJoint>()?.Remove(),
            (a, b) => a.SetParent(b.Parent == null && a.Children.IsEmpty && a != b ? b : null, keepWorldPose: false),
            (a, b) => (a.Get<BallJoint>() ?? a.Add(new BallJoint { Holder = a == b ? null : b.Get<RigidBody>() })).Enabled = true,
        ];
        for (int i = 0; i < 3000; i++)
        {
            changes[Chance.Range(0, changes.Length)](things[Chance.Range(0, 12)], things[Chance.Range(0, 12)]);
            if (i % 3 == 0) Steps(1);
        }
        // A thousand steps are 20 seconds, in which a free fall covers about 2,000 units, far
        // below the limit. A position that is not a number fails this comparison as well.
        Assert.All(things, thing => Assert.True(thing.Position.Length() < 1e5f));
    }

    [Fact]
    public void TheSamePileFallsTheSameWayAndSteadyStepsAllocateNextToNothing()
    {
        var first = Pile();
        Restart();
        // The comparison is exact, without tolerance: Restart must also bring back the same
        // sequence of chance.
        Assert.Equal(first, Pile());

        var bodies = World.Service<PhysicsService>().Bodies;
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int step = 0; step < 100; step++)
        {
            // Sleeping bodies would make the steps too cheap to measure, so the whole pile is
            // woken each time.
            foreach (var body in bodies) body.WakeUp();
            Steps(1);
        }
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100 * 32);

        Vector3[] Pile()
        {
            Floor();
            // ToList creates the crates now. Left lazy, they would first appear when the positions
            // are read, after the steps. The spacing of 1.2 keeps them from overlapping at the
            // start.
            var crates =
                Enumerable.Range(0, 20).Select(i => Crate(new(Chance.Range(-1f, 1), 1 + i * 1.2f, Chance.Value))).ToList();
            Steps(400);
            return [.. crates.Select(crate => crate.Object.Position)];
        }
    }
}
