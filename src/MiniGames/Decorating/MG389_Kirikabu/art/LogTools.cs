using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG389;

/// <summary>What the log is decorated with, in a hand.</summary>
static class LogTools
{
    const float Size = 0.8f, HandFromTheRight = -75, FingersInView = -50;

    /// <summary>It casts no shadow, which would divide the smooth, bare cake into two round shapes.</summary>
    public static SceneObject Knife() =>
        Held(Kind.tool_pknife_00, Tools.PaletteKnife, Quaternion.Identity, default).WithoutShadow();

    /// <summary>Its tines stand on the log, and it leans the way that it is pulled.</summary>
    public static SceneObject Fork()
    {
        var fork = Held(Kind.tool_fork_00, Tools.Fork, Rotations.Looking(new(-0.55f, 0.6f, -0.6f), Vector3.UnitY), new(0, 0, 2));
        fork.Add(new ParticleEmitter
        {
            Sprites = [ParticleSprites.Strip], Color = Garnish.Chocolate.Lighter(0.15f), MaxParticles = 60,
            Space = ParticleSpace.World,
            Shape = EmitterShape.Cone(50, radius: 0.8f), Direction = -Vector3.UnitZ,
            Lifetime = (0.35f, 0.6f), Speed = (7, 15), Size = (0.9f, 1.7f), Spin = (-500, 500), Gravity = 45,
        });
        return fork;
    }

    public static SceneObject Strainer()
    {
        var strainer = Tool_Common.Load(Kind.tool_chakoshi_00)!.Copy().AsMover();
        PlayerHand.Gripping(strainer, Tools.TeaStrainer);
        return strainer.Turned(0, HandFromTheRight, 0);
    }

    /// <param name="place">The model's place when it is not turned.</param>
    static SceneObject Held(Kind kind, Tool tool, Quaternion turn, Vector3 place)
    {
        var held = new SceneObject("Held").AsMover();
        var model = Tool_Common.Load(kind)!.Copy(held).At(turn * place).Scaled(Size);
        model.LocalRotation = turn;
        PlayerHand.Gripping(model, tool).Object.Turned(0, 0, FingersInView);

        // From the tip to the end of the handle, and wide enough to be grabbed.
        model.Add(new BoxCollider { Center = new(0, 0.6f, 4), Size = new(7, 5, 28), IsTrigger = true });
        return held;
    }
}
