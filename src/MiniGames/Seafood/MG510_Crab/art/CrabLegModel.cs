using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG510;

/// <summary>A leg of the crab that lies on the board, with its knee in the middle and its tip to the player's right.</summary>
static class CrabLegModel
{
    const float Size = 1.85f, Below = 4, Middle = 1.75f;

    const int Cracks = 4;

    /// <summary>Where the knee is.</summary>
    const float KneeX = 0.4f;

    /// <summary>The legs take turns. The last one is a claw.</summary>
    public static SceneObject[] Templates
    {
        get
        {
            var (leg, claw) = (SceneObject.Template(() => Build(isClaw: false)), SceneObject.Template(() => Build(isClaw: true)));
            return [leg, leg, leg, leg, claw];
        }
    }

    static SceneObject Build(bool isClaw)
    {
        var root = new SceneObject("Leg").AsMover();
        var knee = new Vector3(KneeX, Middle - Below, 0);
        var meat = root.AddChild("Meat").AsMover();
        var flesh = meat.AddChild("Flesh", knee).AsMover();
        meat.Animate(Clip.Once("Out", 0.5f).Stretch(
            "Flesh", Vector3.One, (0.12f, new(1.16f, 0.9f, 0.9f)), (0.24f, new(0.94f, 1.05f, 1.05f)), Vector3.One)).Speed = 0;

        var tip = meat.AddChild("Tip", knee).AsMover();
        tip.Part("Tip shell", Materials.Wet, isClaw ? BoiledCrab.Claw : BoiledCrab.Tip)
            .Turned(0, 180, 0).Scaled(isClaw ? 0.8f * Size : Size);
        tip.Add(new BoxCollider { Center = new(-5, 0, 0), Size = new(11, 4, isClaw ? 7 : 5), IsTrigger = true });

        var shell = root.AddChild("Shell").AsMover();
        shell.Part("Thigh", Materials.Wet, BoiledCrab.ThighShell)
            .At(knee + new Vector3(Size * BoiledCrab.Thigh, 0, 0)).Turned(0, 180, 0).Scaled(Size);

        // The player may also take hold of it over the leg.
        root.Add(new BoxCollider { Center = new(-7.5f, 7, 0), Size = new(12, 6, 5), IsTrigger = true });
        return root.Add(new MG510_00
        {
            head = meat,
            Flesh = flesh.Part("Strands", Materials.Wet, BoiledCrab.Meat).Turned(0, 180, 0).Scaled(Size),
            pos = [tip, shell],
            Locators = [root.AddChild("Grip", knee + new Vector3(-4.4f, 1, 0))],
            Cracks =
            [
                .. from i in Enumerable.Range(0, Cracks)
                   select shell.Part("Crack", Materials.Clay, Meshes.Of(i, Crack)).At(knee).Hidden(),
            ],
        }).Object;
    }

    /// <summary>A jagged line in the shell near the knee.</summary>
    static Shape Crack(int number)
    {
        const int Corners = 5;
        float turn = 37 * ((2 * number + 1) % Cracks) - 52, length = 1.7f + 1.7f * Shape.Jitter(number);
        return Shape.Sweep([.. Enumerable.Range(0, Corners).Select(i =>
        {
            float around = turn + (i % 2 == 0 ? 8 : -8) + 9 * Shape.Jitter(number, i) + 4 * i * Shape.Jitter(number, 9);
            return new Vector3(length * i / (Corners - 1), 1.7f * Maths.Cos(around), 1.7f * Maths.Sin(around));
        })], along => 0.17f - 0.13f * along, steps: Corners - 1, segments: 6).Paint(Fat);
    }
}
