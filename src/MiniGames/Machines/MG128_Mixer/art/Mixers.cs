using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG128;

/// <summary>
/// A mixer with a jug, worked by the large button at its foot, and a chopper with a wide bowl, whose lid holds the motor and the
/// button.
/// </summary>
static class Mixers
{
    /// <summary>The room in jug and bowl: the height of the floor, the radius, and how high one fills it.</summary>
    public static readonly (float Floor, float Radius, float Height)[] Rooms = [(8.7f, 6.8f, 11.6f), (4.9f, 8.1f, 11.4f)];

    static readonly float[] Seats = [21.2f, 17.6f];

    const string SwitchState = "switch";

    public static void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_mixer_00, Jug);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_mixer_futa_00, JugLid);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_mixer_01, Chopper);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_mixer_futa_01, ChopperLid);
    }

    static void Jug(SceneObject root)
    {
        root.Part("Foot", Materials.Enamel, () =>
            Shape.Lathe(64, (0, 0), (9.2f, 0, 0.8f), (8.8f, 6, 2.2f), (7.2f, 8.3f, 0.5f), (0, 8.3f)).Paint(Coral)
                .Add(Shape.Torus(7.2f, 0.45f).Paint(Enamel).Move(0, 8.3f, 0))
                .Add(Shape.Torus(3.3f, 0.45f).Turn(90, 0, 0).Turn(-8, 0, 0).Paint(Enamel).Move(0, 5.6f, 8.5f)));
        var button = root.AddChild("Switch", new(0, 5.6f, 8.2f)).Turned(-8, 0, 0).AsMover();
        button.Part("Button", Materials.Enamel, Button).Turned(90, 0, 0);
        button.Add(new BoxCollider { Size = new(7.4f, 7.4f, 3.4f), Enabled = false, IsTrigger = true });
        button.Animate(Clip.Once(SwitchState, 1).MoveZ("Button", 0, (0.9f, 0), (1, -0.9f)));

        Glass(root, 0, 7, 7.4f);
        root.Part("Handle", Materials.Enamel, () => Shape.Sweep(
            [new(7.2f, 19.4f, 0), new(10.8f, 19, 0), new(11.3f, 15.4f, 0), new(10.2f, 12.6f, 0), new(7, 12, 0)],
            _ => 0.85f, steps: 20).Paint(Coral));
        Mixer(root, 0, button, null, new(0, 1.6f, 3.5f), TOOL_MIXER_FUTA_ANIM_KIND.Y_MOVE);
    }

    static void Chopper(SceneObject root)
    {
        root.Part("Foot", Materials.Enamel, () =>
            Shape.Lathe(64, (0, 0), (9.2f, 0, 0.8f), (9.6f, 2.4f, 1.2f), (8.3f, 4.5f, 0.5f), (0, 4.5f)).Paint(Mint)
                .Add(Shape.Torus(8.5f, 0.45f).Paint(Enamel).Move(0, 4.4f, 0)));
        Glass(root, 1, 8.3f, 8.7f);
        var button = root.AddChild("Lid switch", new(0, Seats[1] + 5.6f, 0));

        // No lower than the button is seen: what is below it is the lid, which is clicked, too.
        button.Add(new BoxCollider { Center = new(0, 0.5f, 0), Size = new(7.2f, 2.6f, 7.2f), Enabled = false, IsTrigger = true });
        Mixer(root, 1, root.AddChild("No switch"), button, new(5.4f, 1.6f, 5), TOOL_MIXER_FUTA_ANIM_KIND.LEFT_UP);
    }

    static void JugLid(SceneObject root)
    {
        root.Part("Lid", Materials.Enamel, () =>
            Plug(6.7f).Add(Shape.Lathe(32, (1.5f, 1.8f), (1.3f, 2.6f, 0.3f), (2.3f, 3.3f, 0.5f), (2, 4.2f, 0.5f), (0, 4.3f))
                .Paint(Coral)));
        root.Add(new BoxCollider { Center = new(0, 1.6f, 0), Size = new(15, 5, 15), Enabled = false, IsTrigger = true });
    }

    static void ChopperLid(SceneObject root)
    {
        root.Part("Lid", Materials.Enamel, () =>
            Plug(8).Add(Shape.Lathe(48, (5.6f, 1.5f), (5.2f, 3.4f, 1.4f), (3.9f, 4.6f, 0.4f), (0, 4.6f)).Paint(Mint)));
        root.Part("Button", Materials.Enamel, Button).At(0, 4.2f, 0);
        root.Add(new BoxCollider { Center = new(0, 1.6f, 0), Size = new(17.6f, 5.4f, 17.6f), Enabled = false, IsTrigger = true });
    }

    /// <summary>A lid that reaches a little into the vessel.</summary>
    static Shape Plug(float radius) => Shape.Lathe(56, (0, -0.9f), (radius, -0.9f, 0.2f), (radius, 0, 0.1f),
        (radius + 1.35f, 0, 0.4f), (radius + 1.15f, 1.7f, 0.8f), (0, 2)).Paint(Sunshine);

    static Shape Button() => Shape.Lathe(40, (0, 0), (2.9f, 0), (2.9f, 1.9f, 0.8f), (1.7f, 2.1f, 0.3f), (0, 1.8f)).Paint(Cherry);

    static void Glass(SceneObject root, int mixer, float foot, float rim)
    {
        var (floor, _, _) = Rooms[mixer];
        root.Part("Glass", Materials.Glass.Tinted(Palette.Glass.WithAlpha(0.15f)),
            Shape.Lathe(56, (foot, floor - 0.4f), (rim, Seats[mixer])).ToMesh()).WithoutShadow();
        root.Part("Shine", Materials.Glass.Tinted(Color.White.WithAlpha(0.5f)), Shape.Many(2, i => Shape.Sweep(
            [new(0, floor + 1.5f, foot + 0.1f), new(0, Seats[mixer] - 1.8f - 3 * i, rim)], _ => 0.5f - 0.25f * i, 0.3f, steps: 8)
            .Turn(0, 48 - 12 * i, 0)).ToMesh()).WithoutShadow();
        root.Part("Rim", Materials.Glass, Shape.Torus(rim, 0.3f).Move(0, Seats[mixer] - 0.2f, 0).ToMesh()).WithoutShadow();
    }

    /// <param name="press">Where one presses the lid, seen from its seat.</param>
    static void Mixer(
        SceneObject root, int mixer, SceneObject button, SceneObject? lidSwitch, Vector3 press,
        TOOL_MIXER_FUTA_ANIM_KIND rattling)
    {
        float floor = Rooms[mixer].Floor;
        var cutter = root.Part("Cutter", Materials.Steel, () => Shape.Cylinder(0.8f, 2.2f, 0.3f).Paint(SteelShade)
            .Add(Shape.Box(3.4f, 0.3f, 1.1f, 0.1f).Turn(18, 0, 14).Move(2.1f, 1.2f, 0).Around(3).Paint(Steel)))
            .At(0, floor, 0).AsMover();
        var seat = root.AddChild("Seat", new(0, Seats[mixer], 0));
        root.Add(new tool_mixer_Base
        {
            p_MainModel = root,
            p_SwitchModel = button,
            p_FutaSwitch = lidSwitch,
            p_CutterModel = cutter,
            p_IngredSetPosObj = root.AddChild("Contents", new(0, floor, 0)),
            p_FutaSetPosObj = seat,
            p_FutaYajiPosObj = seat.AddChild("Press", press),
            SWITCH_ANIM_NAME = SwitchState,
            p_BaseFutaAnimKind = rattling,
            DIV_X_FUTA_FUTTOBI = -25,
            P_Y_FUTA_FUTTOBI = 1,
        });
    }
}
