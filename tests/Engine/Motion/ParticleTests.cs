/*
 * Checks particle emitters by stepping the world and reading back their particles, bounds and
 * state. Each test hangs its emitters on new scene objects through Place, then lets time pass,
 * where sixty frames make one second. The expected numbers follow from rate, speed and gravity.
 */
namespace Kelu.Tests;

public class ParticleTests : MotionTest
{
    static ParticleEmitter Place(ParticleEmitter emitter, SceneObject? parent = null) =>
        new SceneObject("Emitter", parent).Add(emitter);

    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void RateAndBurstsGiveTheSameCountAtAnyFrameRate(int framesPerSecond)
    {
        // The bursts give 5 + 3 = 8, so the rate gives the other 10: one second at 10.5, rounded
        // down, although 1.5 seconds are stepped.
        var emitter = Place(new() { Rate = 10.5f, Bursts = [new(5), new(3, 0.5f)], Loops = false, Lifetime = 2 });
        for (int i = 0; i < framesPerSecond * 3 / 2; i++) World.Step(seconds: 1f / framesPerSecond);
        Assert.Equal(18, emitter.Particles.Length);
        Frames(95);
        Assert.True(emitter.IsStopped);
    }

    [Fact]
    public void OrdersReachTheChildrenAndAStoppedEmitterLivesOut()
    {
        var parent = Place(new());
        // Ten frames at 600 a second would give 100 particles, so the cap of 20 is what holds.
        var child = Place(new() { Rate = 600, MaxParticles = 20, SizeOverLife = [0, (0.2f, 1), 0] }, parent.Object);
        Frames(10);
        Assert.Equal(20, child.Particles.Length);
        Assert.Equal(0, BytesAllocatedIn(70));

        parent.Pause();
        var held = child.Particles[0];
        Frames(100);
        Assert.True(child.IsPaused && held.Equals(child.Particles[0]));
        parent.Stop();
        Frames(10);
        Assert.True(child.IsAlive);
        Frames(60);
        Assert.False(child.IsAlive);
    }

    [Theory]
    [InlineData(ParticleSpace.Local, 50)]
    [InlineData(ParticleSpace.World, 0)]
    public void ParticlesFlyAlongTheObjectFallInTheWorldAndFollowOnlyInLocalSpace(ParticleSpace space, float z)
    {
        var emitter =
            Place(new() { Shape = EmitterShape.Cone(0), Speed = 4, Gravity = 1, Lifetime = 2, Size = 3, Space = space });
        // This turns up into +X: one second at speed 4 gives x = 4, and world gravity gives y =
        // -9.81 / 2. The scale of 7 must change neither path nor size.
        emitter.Object.Angles = new(0, 0, -90);
        emitter.Object.LocalScale = new(7);
        emitter.Emit(1);
        emitter.Object.Position = new(0, 0, 50);
        Frames(60);
        Near(new(4, -4.905f, z), emitter.Bounds.Center);
        Near(new(3, 3, 0), emitter.Bounds.Size);
    }

    [Fact]
    public void ParticlesFollowTheSeedAndLeaveTheGamesLuckAlone()
    {
        float luck = Chance.Value;
        Restart();
        var first = Spray();
        // Had the spray drawn from Chance, this value would differ from the one taken first.
        Assert.Equal(luck, Chance.Value);
        Restart();
        Assert.Equal(first, Spray());
        Assert.NotEqual(first, Spray());

        Vector3 Spray()
        {
            var emitter = Place(new() { Rate = 30, Speed = (1, 9), Shape = EmitterShape.Circle(2) });
            Frames(20);
            return emitter.Particles[^1].Position;
        }
    }
}
