using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG241;

/// <summary>The stand that holds a ham, and the long, thin knife that carves it.</summary>
static class HamTools
{
    /// <summary>Of the ham's middle line.</summary>
    public const float HamHeight = 9;

    const float PLUS_COLLIDER_SIZE = 3;

    public static void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_hamdai_00, BuildStand);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_hamknife_00, BuildKnife);
    }

    /// <summary>A plate, and the slices that are still to come onto it.</summary>
    public static SceneObject[] Plate(SceneObject place)
    {
        const int count = MG241_NamaHam.CLEAR_MAX;
        Tools.Plate.Build(place, Sky).Scaled(0.65f);
        return
        [
            .. Enumerable.Range(0, count).Select(i => place.Part($"Slices {i}", Materials.Wet, Preparations.RawHamSlices)
                .At(Shape.Spread(i, count, 2.2f).WithY(0.9f + 0.3f * i)).Turned(0, 80 * i, 0).Scaled(0.6f).Hidden()),
        ];
    }

    static void BuildStand(SceneObject root)
    {
        root.Part("Wood", Materials.Vegetable, () => Shape.Box(41, 1.6f, 13, 0.7f).Move(-4, 0.8f, 0).Paint(Wood)
            .Add(Shape.Box(36, 0.3f, 9.6f, 0.15f).Move(-4, 1.6f, 0).Paint(Grain))
            .Add(Shape.Box(3.2f, 8, 4.4f, 0.8f).Move(-19, 5, 0).Paint(Grain)));
        root.Part("Steel", Materials.Steel, () => Shape.Torus(2.3f, 0.45f).Turn(0, 0, 90).Move(-19, HamHeight + 0.1f, 0)
            .Add(Shape.Capsule(new(-19, HamHeight + 2, 0), new(-19, HamHeight + 5, 0), 0.4f)).Paint(SteelShade)
            .Add(Shape.Capsule(new(5, 1.4f, 0), new(5, 4, 0), 0.9f, 0.4f).Paint(SteelShade)));
        root.Part("Screw", Materials.Enamel, () =>
            Shape.Capsule(new(-19, HamHeight + 5.2f, -1.5f), new(-19, HamHeight + 5.2f, 1.5f), 0.75f).Paint(KnifeGrip));
    }

    /// <summary>It lies flat across the ham with its edge ahead, and saws while it cuts.</summary>
    static void BuildKnife(SceneObject root)
    {
        var held = root.AddChild("Held", new(0, -0.6f, -1)).Turned(0, 0, 90);
        PlayerHand.Gripping(Tools.HamKnife.Build(held), Tools.HamKnife);
        root.Add(new BoxCollider { Center = new(0, 0, 1), Size = new(3 + PLUS_COLLIDER_SIZE, 3, 28) });
        root.Animate(Clip.Loop("Saw", 0.5f).MoveZ("Held", 0, 1.1f, 0, -1.1f, 0)).Speed = 0;
    }
}
