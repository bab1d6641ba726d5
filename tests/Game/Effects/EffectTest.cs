using Custom = Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.Tests;

/// <summary>A run with the game's cameras and services, for effects and model tasks.</summary>
public abstract class EffectTest : GameTest
{
    protected EffectTest()
    {
        Launch.StartServices();
        SceneCameras.BuildMain(Vector3.Zero, Vector3.Zero, 100);
        Hand.Frames(2);
    }

    protected static SceneObject Load(Custom kind) => eff_PT_Common.LoadCustomEffect_SeLoad(kind)!;

    protected static SceneObject Flat(float x = 0, float y = 0) => new("Flat") { Layer = 13, Position = new(x, y, 0) };

    /// <summary>How many frames pass until the condition holds.</summary>
    protected int FramesUntil(Func<bool> condition)
    {
        int frames = 0;
        for (; !condition(); frames++)
        {
            Assert.True(frames < 600, "It never happened.");
            Hand.Frames(1);
        }
        return frames;
    }
}
