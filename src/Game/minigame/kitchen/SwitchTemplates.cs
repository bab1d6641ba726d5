/*
 * Builds the stove switch in two forms, one standing on the stove and one for the flat screen.
 * Both come from Build, which makes a meter, a plus and a minus button and the task_KitchenSwitch
 * that holds them. OnStove adds a second meter in a speech bubble for the flat camera. The clips
 * are held at speed 0, so meters and buttons show whatever time their animator is set to.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>
/// The two templates of the stove switch. Their parts lie in the x-y plane and face +z, so −x is the player's right.
/// </summary>
static class SwitchTemplates
{
    /// <summary>
    /// One flame for each heat from _EFF_CONRO_POW_MIN (1) to _EFF_CONRO_POW_MAXIMUM (5).
    /// </summary>
    const int Levels = 5;
    const string LitName = "Lit";
    const float ButtonRadius = 3.4f;

    static readonly string[] FlameNames = [.. Enumerable.Range(1, Levels).Select(level => $"Flame {level}")];

    static readonly Clip MeterFills = Clip.Once("Level").Computed((pose, time) =>
    {
        for (var i = 0; i < Levels; i++)
        {
            // Flame i belongs to heat i + 1. The margin of 0.05 lights a flame when the time
            // stands exactly on its heat: at the time of _EFF_CONRO_POW_LOW, the second flame is
            // lit.
            var litFrom = task_KitchenSwitch.GetAnimFrame((_EFF_CONRO_POW_DEF)(i + 1)) - 0.05f;
            pose.Value(FlameNames[i], Animated.Active) = time > litFrom;
        }
    });

    static readonly Clip ButtonLights = Clip.Once("Light").Show(LitName, false, (0.6f, true));

    public static SceneObject OnStove()
    {
        var control = Build(_eCONRO_SWITCH_MODE_DEF._OBJECT, buttonX: 11,
            () => new BoxCollider { Size = new(9, 10, 3), IsTrigger = true });

        // The board is seen by the flat camera, which looks the other way and counts in design pixels.
        var board = control.Object.AddChild("Target").Scaled(0);
        board.Layer = (int)eSYS_LAYER_DEF.eL_2D_COM;
        // With the half turn, the scale of 7 and this offset, the bubble's tip at (4, -6.8) lands
        // at (4, -35.6) on the board.
        var face = board.AddChild("Face", new(32, 12, 0)).Turned(0, 180, 0).Scaled(7, 7, 1);
        face.Part("Bubble", Materials.Glow, Bubble);
        AddMeter(face);
        board.WithoutShadow().Animate(MeterFills).Speed = 0;
        control.m_objFireMeter_bd = board;
        return control.Object;
    }

    public static SceneObject OnScreen()
    {
        var root = Build(_eCONRO_SWITCH_MODE_DEF._2D, buttonX: 9.5f,
            () => new FlatCircleCollider { Radius = ButtonRadius + 0.8f }).Object;
        // The layer is set after Build, when meter and buttons are already in the tree.
        root.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_COM);
        return root.WithoutShadow();
    }

    static task_KitchenSwitch Build<TCollider>(_eCONRO_SWITCH_MODE_DEF mode, float buttonX, Func<TCollider> newCollider)
        where TCollider : ColliderBase, new()
    {
        var root = new SceneObject("KitchenSwitch");
        SceneObject Button(string name, float x, bool isUp)
        {
            var button = root.AddChild(name, new(x, 0, 0));
            var mesh = Meshes.Of(isUp, ButtonShape);
            button.Part("Dark", Materials.Enamel, mesh);
            // Slightly larger than the dark button and 0.1 in front, so it covers that button when
            // shown.
            button.Part(LitName, Materials.Glow, mesh).At(0, 0, 0.1f).Scaled(1.08f).Hidden();
            // The factory gives each button a collider of its own, disabled at first.
            button.Add(newCollider()).Enabled = false;
            button.Animate(ButtonLights).Speed = 0;
            return button;
        }

        var meter = root.AddChild("Meter");
        AddMeter(meter);
        meter.Animate(MeterFills).Speed = 0;
        return root.Add(new task_KitchenSwitch
        {
            m_eMode = mode,
            m_objFireMeter = meter,
            m_objUpSwitch = Button("Heat up", -buttonX, isUp: true),
            m_objDwSwitch = Button("Heat down", buttonX, isUp: false),
        });
    }

    static void AddMeter(SceneObject parent)
    {
        parent.Part("Panel", Materials.Enamel, () => Facing(Shape.Extrude(Outline.Rectangle(13, 6.4f, 2), 1.2f)).Paint(Iron)
            .Add(Shape.Many(Levels, i => Flame(i).Paint(Burner))));
        for (var i = 0; i < Levels; i++)
        {
            // The index is passed in rather than captured, as the loop's variable is shared by its
            // rounds. Dividing by 4f keeps the fraction, so the colours run 0, 0.25, 0.5, 0.75, 1.
            var mesh = Meshes.Of(i, index => Flame(index).Move(0, 0, 0.12f)
                .Paint(Color.Lerp(Sunshine, Tomato, index / (Levels - 1f))));
            parent.Part(FlameNames[i], Materials.Glow, mesh).Hidden();
        }
    }

    /// <summary>
    /// Flames grow from the player's left to right: index 0 stands at x 4.7 with height scale 0.8,
    /// index 4 at -4.46 with 1.68.
    /// </summary>
    static Shape Flame(int index) =>
        Facing(Shape.Extrude([(0, 2.6f, 0.1f), (-1.25f, 0.2f, 1), (0, -0.4f, 1), (1.25f, 0.2f, 1)], 0.2f, 0.02f))
        .Scale(0.7f + 0.09f * index, 0.8f + 0.22f * index, 1).Move(4.7f - 2.05f * index - 0.06f * index * index, -1.9f, 0.62f);

    static Shape ButtonShape(bool isUp)
    {
        var sign = Shape.Box(3.6f, 1, 0.8f);
        if (isUp)
        {
            // Add changes the shape itself; the upright bar turns the minus into a plus.
            sign.Add(Shape.Box(1, 3.6f, 0.8f));
        }

        return Shape.Cylinder(ButtonRadius, 1.6f, 0.7f, 24).Paint(isUp ? Coral : Sky).Turn(90, 0, 0)
            .Add(sign.Paint(Enamel).Move(0, 0, 1.6f));
    }

    /// <summary>
    /// The bubble is moved back by 0.7 to lie behind the meter on the same face.
    /// </summary>
    static Shape Bubble() => Facing(Shape.Extrude(
            [(-7.6f, 4.3f, 3), (7.6f, 4.3f, 3), (7.6f, -4.3f, 3), (4, -4.3f), (4, -6.8f, 0.2f), (1, -4.3f), (-7.6f, -4.3f, 3)],
                0.2f, 0.02f))
        .Paint(Tangerine).Move(0, 0, -0.7f);

    /// <summary>Stands up an outline drawn as (x, y).</summary>
    static Shape Facing(Shape slab) => slab.Turn(-90, 0, 0);
}
