namespace Kelu.MiniGames.MG010;

/// <summary>The effects that play between the hands.</summary>
static class PattyEffects
{
    /// <summary>From where the rules start the circle, below the hands' middle, to the patty in the left hand.</summary>
    static readonly Vector3 ToPatty = new(6.6f, 7.6f, 5);

    public static SceneObject Spray() => Particles.Effect(
        "Spray", Particles.Splash(Palette.Fat, count: 7, size: 1.3f, speed: 9, angle: 85));

    public static SceneObject Circle()
    {
        var root = new SceneObject("Circle");
        var stars = Particles.Scatter(
            [ParticleSprites.Star(Slabs.Gold), ParticleSprites.Heart(Slabs.Pink)], 12, size: 2.6f, reach: 11);
        Particles.Effect("Burst", Particles.Pop(MarkSprites.Halo(Slabs.Gold), size: 15, seconds: 0.7f), stars)
            .At(ToPatty).SetParent(root);
        return root;
    }

    public static SceneObject SpeedLines()
    {
        var root = new SceneObject("Speed lines").AsMover();
        for (int i = 0; i < eff_EF_Move.s_EffectNum; i++)
        {
            root.Part(eff_EF_Move.ModelName(i), Materials.Glow, Streak)
                .At(0, 0.55f * (i - 0.6f), 0).WithoutShadow()
                .Animate(Clip.Once(eff_EF_Move.AnimName(i), 0.22f + 0.04f * i, Ease.OutQuad)
                    .MoveX("", -2.2f, 1.8f).Scale("", 0.4f, 1, 0));
        }

        return root;
    }

    static Shape Streak() => Shape.Ball(1.5f, 0.06f, 0.08f, segments: 8).Paint(Palette.Enamel);
}
