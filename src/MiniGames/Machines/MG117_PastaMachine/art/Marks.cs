using static Kelu.Game.eKELU_GUIDE_FILE_NO;

namespace Kelu.MiniGames.MG117;

/// <summary>
/// The mark on the board: a stripe and two flags. They turn green and get a star while the pasta is right, and lie down when it
/// is too long.
/// </summary>
static class Marks
{
    public static readonly eKELU_GUIDE_FILE_NO[] Kinds = [Guide_03_00, Guide_03_01, Guide_03_02];

    const float Reach = 13.5f;

    /// <summary>So high is the foot of a flag that has fallen over.</summary>
    const float FallenFoot = 2;

    /// <summary>By state: waiting, right, too long.</summary>
    static readonly (Color Color, float Lean)[] States = [(Palette.Tangerine, 0), (Palette.Mint, 0), (Palette.Cherry, 97)];

    public static void Register(Catalogue catalogue)
    {
        catalogue.Template(MG_Guide.Path(Guide_03_00), () => Build(Stripe));
        catalogue.Template(MG_Guide.Path(Guide_03_01), () => Build((parent, state) => Flag(parent, state, -Reach)));
        catalogue.Template(MG_Guide.Path(Guide_03_02), () => Build((parent, state) => Flag(parent, state, Reach)));
    }

    /// <summary>A dark mat, from which pasta of any colour stands out.</summary>
    public static void LayMat(SceneObject board) => board.Part("Mat", Materials.Clay, static () =>
        Shape.Extrude(Outline.Rectangle(35, 18, 2), 0.3f, 0.1f).Paint(Palette.Burner)).At(-0.5f, 0.95f, 0);

    static SceneObject Build(Action<SceneObject, int> show)
    {
        var model = new SceneObject("Mark").AsMover();
        for (int i = 0; i < States.Length; i++) show(model.AddChild($"State {i}"), i);
        model.Animate(Clip.Once("Mark", 10).Show("State 0", true, (0.9f, false))
            .Show("State 1", false, (0.9f, true), (1.9f, false)).Show("State 2", false, (1.9f, true)));
        return MG_Guide.Build(model);
    }

    /// <summary>Chequered like a finishing line: dashes would ask for the cut here.</summary>
    static void Stripe(SceneObject parent, int state) => parent.Part("Stripe", Materials.Glow.Tinted(States[state].Color), () =>
        Shape.Many(14, i => Shape.Box(1.1f, 0.1f, 1.95f, 0.04f).Move(i % 2 - 0.5f, 0.15f, 1.95f * (i - 6.5f)))).WithoutShadow();

    static void Flag(SceneObject parent, int state, float z)
    {
        var (color, lean) = States[state];
        var flag = parent.AddChild("Flag", new(0, 0, z)).Turned(0, 0, lean).Scaled(1.35f, 0.85f, 1.9f);
        flag.Part("Pole", Materials.Enamel, () => Shape.Lathe(14, (0, 0), (1.5f, 0, 0.3f), (1.2f, 0.9f, 0.4f), (0.35f, 1, 0.1f),
            (0.35f, 8.4f, 0.1f), (0.7f, 8.8f, 0.4f), (0.5f, 9.8f, 0.4f), (0, 9.9f)).Paint(Palette.Enamel));
        var cloth = flag.Part("Cloth", Materials.Clay.Tinted(color), () =>
            Shape.Extrude([(0, 0, 0.3f), (-6, 2.2f, 0.6f), (0, 4.6f, 0.3f)], 0.5f)).At(-0.3f, 3.9f, 0);
        if (lean > 0)
        {
            // The cloth lies flat beside the pole, away from the pasta.
            flag.At(0, FallenFoot, z);
            cloth.At(0, 3.9f, 0).Turned(-90, z > 0 ? 180 : 0, -90);
        }

        if (state == 1) flag.Part("Star", Materials.Glow.Tinted(Palette.Sunshine), () =>
            Shape.Extrude(Outline.Star(5, 1.9f, 0.95f, 0.2f), 0.8f)).At(0, 10.8f, 0);
    }
}
