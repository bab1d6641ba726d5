/*
 * Registers builders for four kitchen appliances. The fridge, oven and hand mixer assemble their
 * parts under a root object and end by adding the component that games use; the pasta machine is a
 * model alone. Clips find their targets by child name, so a name such as "Door" or "Cap" must be
 * the same where the part is made and where a clip moves it. State and trigger names come from the
 * component classes, which keeps both sides in step.
 */
using Kind = Kelu.Game.eRES_TOOL_COMMON;
using Utensil = Kelu.Game.eTOOL_CHG_COLOR_DEF;

namespace Kelu.Game;

/// <summary>Fridge, oven, hand mixer and pasta machine, in the player's colours.</summary>
sealed class ApplianceTemplates : IContent
{
    static readonly Color Heat = Palette.Tangerine;

    public void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, Kind.tool_reizou_00, Fridge);
        PropTemplates.Add(catalogue, Kind.tool_oven_00, Oven);
        PropTemplates.Add(catalogue, Kind.tool_handmixer_00, HandMixer);
        PropTemplates.Add(catalogue, Kind.tool_pastaM_00, root => PropTemplates.Model(root, Tools.PastaMachine));
    }

    /// <summary>The cabinet stands on a drawer, which brings its shelves to the height of the hands.</summary>
    static void Fridge(SceneObject root)
    {
        // The two compartments are 62.5 apart, so the upper floor repeats the lower one plus 62.5:
        // places at 4 and 33 in the fridge become 66.5 and 95.5 in the freezer. Change one figure
        // and the others have to follow.
        const float drawer = 23, end = 22.5f;
        PropTemplates.Model(root, Tools.FridgeCabinet).At(0, drawer, 0);
        // Painted uses the enum value as an index into RecolourableTool.All, so the two must keep
        // the same order.
        Painted(root.AddChild("Drawer"), Tools.FridgeDrawer, Utensil._REIZOUKO);
        foreach (int floor in new[] { 0, 1 })
        {
            // Stands at the side edge, x = -29, because the clips turn this object about its own
            // origin. The doors come out at heights 25 and 87.5, and Doors finds them by these two
            // names.
            var door = root.AddChild(floor == 0 ? "Door" : "Freezer door", new(-29, drawer + 2 + 62.5f * floor, 18.2f));
            Painted(door.AsMover(), Tools.FridgeDoor, Utensil._REIZOUKO);
            root.Part("Shelf", Materials.Glass, Tools.FridgeShelf).At(0, drawer + 32.6f + 62.5f * floor, -2).WithoutShadow();
        }
        SceneObject Place(float x, float y) => root.AddChild("Place", new(x, drawer + y, 0));
        root.Add(new tool_reizou_00
        {
            m_cmpLinkedAnimator = root.Animate(Doors()),
            m_objLinkedLocator_DL = Place(end, 4), m_objLinkedLocator_DR = Place(-end, 4),
            m_objLinkedLocator_UL = Place(end, 33), m_objLinkedLocator_UR = Place(-end, 33),
            m_objLinkedLocatorFreeze_DL = Place(end, 66.5f), m_objLinkedLocatorFreeze_DR = Place(-end, 66.5f),
            m_objLinkedLocatorFreeze_UL = Place(end, 95.5f), m_objLinkedLocatorFreeze_UR = Place(-end, 95.5f),
        });
    }

    /// <summary>A door is open only once it has swung there.</summary>
    static AnimationController Doors()
    {
        const float open = -125;
        static Clip Swing(string name, string door, float from, float to) =>
            Clip.Once(name, 0.5f).TurnY(door, from, (0.5f, to, Ease.InOutSine));
        // Each trigger plays a swing, and Then leads on to a still state. "close" has no tracks
        // and is the resting state of both doors, which is why freezeClosing ends there as well.
        return new AnimationController(
                Clip.Once("close"),
                Clip.Once("open").TurnY("Door", open),
                Clip.Once("freezeOpen").TurnY("Freezer door", open),
                Swing("opening", "Door", 0, open), Swing("closing", "Door", open, 0),
                Swing("freezeOpening", "Freezer door", 0, open), Swing("freezeClosing", "Freezer door", open, 0))
            .OnTrigger(tool_reizou_00.c_strTriggerName_Open, "opening").Then("opening", "open")
            .OnTrigger(tool_reizou_00.c_strTriggerName_Close, "closing").Then("closing", "close")
            .OnTrigger(tool_reizou_00.c_strTriggerName_FreezeOpen, "freezeOpening").Then("freezeOpening", "freezeOpen")
            .OnTrigger(tool_reizou_00.c_strTriggerName_FreezeClose, "freezeClosing").Then("freezeClosing", "close");
    }

    static void Oven(SceneObject root)
    {
        // Door and heater hang under body, whose animator moves them by name, while dial and
        // switch hang under root and stay out of its clips.
        var body = PropTemplates.Model(root, Tools.OvenCabinet);
        var door = body.AddChild("Door", new(0, 2.4f, 14.2f)).AsMover();
        Painted(door, Tools.OvenDoor, Utensil._OVEN);
        door.Part("Window", Materials.Glass.Tinted(Palette.Glass.WithAlpha(0.06f)), Tools.OvenWindow).WithoutShadow();
        body.Part("Heater", Materials.Glow, Tools.OvenHeater).AsMover().WithoutShadow();
        var dial = root.Part("Dial", Materials.Enamel, () => Tools.Dial(Palette.Text)).At(15, 24.6f, 13.8f);
        var knob = root.AddChild("Switch", new(-15, 24.6f, 13.8f)).AsMover();
        knob.Part("Knob", Materials.Enamel, () => Tools.Dial(Palette.Cherry));
        knob.Animate(Clip.Once(tool_oven_00.SwitchState, 0.4f).TurnZ("Knob", 0, -90));
        // Opening and closing also set the heater to the Burner colour, so a glow from baking does
        // not last into them. The fire change reaches Heat at 0.4 and holds it to the end.
        body.Animate(
            Clip.Once(tool_oven_00.OPEN_ANIM_NAME, 0.6f).TurnX("Door", 0, (0.6f, 88, Ease.OutBounce))
                .Color("Heater", Palette.Burner),
            Clip.Once(tool_oven_00.CLOSE_ANIM_NAME, 0.5f).TurnX("Door", 88, (0.5f, 0, Ease.InQuad))
                .Color("Heater", Palette.Burner),
            Clip.Once(tool_oven_00.FIRE_CHANGE_ANIM_NAME, 1).Color("Heater", Palette.Burner, (0.4f, Heat), (1, Heat)),
            Clip.Once(tool_oven_00.FIRE_OFF_ANIM_NAME, 1).Color("Heater", Heat, Palette.Burner));
        root.Add(new tool_oven_00
        {
            p_MainModel = body,
            p_DialModel = dial,
            p_SwitchModel = knob,
            p_IngredSetPosObj = root.AddChild("Food", new(0, 4.6f, 0)),
            p_KogeSmokePosObj = root.AddChild("Smoke", new(0, 18, 16)),
        });
    }

    static void HandMixer(SceneObject root)
    {
        PropTemplates.Model(root, Tools.HandMixer);
        var beaters = root.AddChild("Beaters", new(0, 7, 0)).AsMover();
        beaters.Part("Near", Materials.Steel, Tools.Beater).At(0, 0, 1.7f);
        beaters.Part("Far", Materials.Steel, Tools.Beater).At(0, 0, -1.7f);
        var blue = Button(root, 2.1f, Palette.Sky, tool_handmixer_00.ButtonBState, speed: 1);
        var red = Button(root, -2.1f, Palette.Cherry, tool_handmixer_00.ButtonRState, speed: 2);
        root.Add(new tool_handmixer_00
        {
            p_AnimData_Locator = beaters.Animate(
                Beating(tool_handmixer_00.SlowState, 720), Beating(tool_handmixer_00.FastState, 1800)),
            p_AnimData_SwitchB = blue.Get<Animator>()!,
            p_AnimData_SwitchR = red.Get<Animator>()!,
            p_Obj_SwitchB = blue,
            p_Obj_SwitchR = red,
            p_Obj_RollLocator = beaters,
        });
    }

    /// <summary>
    /// A loop lasts one second, so a speed that is a multiple of 360 lets the end meet the start:
    /// 720 makes two turns, 1800 five. The beaters turn opposite ways, with Far 45 degrees out of
    /// step; at t = 0.25 the slow state gives 180 and -135.
    /// </summary>
    static Clip Beating(string name, float degreesPerSecond) => Clip.Loop(name, 1).Computed((pose, t) =>
    {
        pose.Turn("Near", 0, degreesPerSecond * t, 0);
        pose.Turn("Far", 0, 45 - degreesPerSecond * t, 0);
    });

    /// <summary>Easy to hit, though it is small. It has as many dots as its speed.</summary>
    static SceneObject Button(SceneObject root, float z, Color color, string state, int speed)
    {
        var button = root.AddChild("Button", Tools.HandMixerButtons + new Vector3(0, 0, z)).AsMover();
        // The dots are a child of the cap, so they sink with it. They are centred along x: one dot
        // lies at 0, two at -0.68 and 0.68.
        button.Part("Cap", Materials.Enamel.Tinted(color), () => Shape.Cylinder(1.7f, 1.5f, 0.6f))
            .Part("Dots", Materials.Enamel, Meshes.Of(speed, count =>
                Shape.Many(count, i => Shape.Ball(0.5f, 0.2f, 0.5f).Move(1.36f * i - 0.68f * (count - 1), 1.5f, 0))
                    .Paint(Palette.Text)));
        // The box is 4.3 deep while the buttons stand 4.2 apart, so the two touch areas leave no
        // gap between them.
        button.Add(new BoxCollider { Center = new(0.6f, 0.8f, 0), Size = new(5.4f, 3, 4.3f), IsTrigger = true });
        button.Animate(Clip.Once(state, 0.2f).MoveY("Cap", 0, (0.15f, -0.9f), (0.2f, -0.9f)));
        return button;
    }

    /// <summary>A part that changes colour with the rest of its utensil.</summary>
    static void Painted(SceneObject parent, Tool part, Utensil utensil) =>
        part.BuildWithSlot(parent, part.Picture(RecolourableTool.All[(int)utensil].TextureName, part.Paint));
}
