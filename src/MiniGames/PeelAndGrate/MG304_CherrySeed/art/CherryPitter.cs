using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG304;

/// <summary>
/// A pitter that stands at the edge of the counter: a cup for one cherry, whose middle is the origin, and over it a plunger with
/// a knob.
/// </summary>
static class CherryPitter
{
    const string Pressing = "press";

    /// <summary>How far the counter's top is below the cup.</summary>
    const float Height = 6, Depth = -5.4f;

    public static void Build(SceneObject root)
    {
        var model = root.AddChild("Model");
        model.Part("Frame", Materials.Enamel, Frame);
        model.Part("Cup", Materials.Steel, Cup);
        model.Part("Plunger", Materials.Enamel, Plunger).AsMover();
        model.Animate(Clip.Once("wait"), Clip.Once(Pressing, 0.27f)
            .MoveY("Plunger", 0, (0.05f, -4.4f, Ease.OutQuad), (0.13f, -4.4f), (0.27f, 0, Ease.InOutSine)));
        root.Add(new func_SaveAnimID { p_Model = model, p_AnimName = [Pressing] });
        root.Add(new tool_tanenuki_00
        {
            m_cmpLinkedCollider = root.Add(new BoxCollider { Center = new(0, 3.2f, -1), Size = new(9, 19, 8), Enabled = false }),
            m_objYaji = root.AddChild("Arrow", new(0, 5, 0)),
        });
    }

    public static void Press(SceneObject pitter) => pitter.GetInTree<Animator>()!.Play(Pressing);

    public static bool HasRisen(SceneObject pitter) => qzModelAnim_Mecanim.IsEnd(pitter.GetInTree<Animator>(), 0);

    static Shape Frame() => Shape.Box(6, 1.1f, 6, 0.5f).Move(0, -Height + 0.55f, Depth)
        .Add(Shape.Sweep(
            [
                new(0, -Height + 0.8f, Depth), new(0, 2, Depth - 0.2f), new(0, 5.6f, Depth + 0.8f), new(0, 6.5f, -2.4f),
                new(0, 6.5f, 0),
            ],
            along => 1.25f - 0.3f * along))
        .Add(Shape.Cylinder(1.4f, 2.2f, 0.5f).Move(0, 5.4f, 0))
        .Paint(Sky);

    /// <summary>Open below, so that stones fall out.</summary>
    static Shape Cup() => Shape.Lathe(40, (0.8f, -2.3f), (1.8f, -2, 0.5f), (2.6f, -0.7f, 0.15f), (2.3f, -0.65f, 0.15f),
            (1.5f, -1.7f, 0.5f), (0.8f, -1.9f), (0.8f, -2.3f)).Scale(1.14f).Paint(Steel)
        .Add(Shape.Sweep([new(0, -3, Depth), new(0, -2.3f, -3.6f), new(0, -1.5f, -2.1f)], _ => 0.55f).Paint(SteelShade));

    static Shape Plunger() => Shape.Cylinder(0.4f, 6.6f, 0.15f).Move(0, 3.6f, 0).Paint(SteelShade)
        .Add(Shape.Ball(2.5f, 1.5f, 2.5f, segments: 40).Paint(Coral).Move(0, 10.8f, 0));
}
