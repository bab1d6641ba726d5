/*
 * Builds the mincer and the ice shaver, and registers a small bowl along with them. Each machine
 * gets a body with named points, a crank, a second crank with a collider to grab it by, and a
 * point at the knob, which all go to its component. The names are set on the finished parts and
 * must stay exactly as they are for the lookups to succeed.
 */
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

// The machines with a crank. Their game finds the parts by these names.
sealed partial class PropTemplates
{
    /// <summary>
    /// The eyes drift to one side, then to the other, and blink at second 1 by shrinking to 0.3 of
    /// their height. Offsets count from where the part was placed.
    /// </summary>
    static readonly Clip RollingEyes = Clip.Loop("tool_kakigoori_00__a00", 1.2f)
        .MoveX("Eyes", 0, 0.55f, 0, -0.55f, 0)
        .Stretch("Eyes", Vector3.One, (0.9f, Vector3.One), (1, new(1, 0.3f, 1)), (1.1f, Vector3.One), Vector3.One);

    static void RegisterMachines(Catalogue catalogue)
    {
        Add(catalogue, Kind.tool_Meet_Chopper, Mincer);
        Add(catalogue, Kind.tool_kakigooriki, IceShaver);
        Add(catalogue, Kind.tool_dish_06, root => Model(root, Tools.SmallBowl).Scaled(1.3f).NeverShaded());
    }

    static void Mincer(SceneObject root)
    {
        var body = Named(Model(root, Tools.Mincer).NeverShaded(), "tool_Meet_Chopper_00");
        // The quarter turn sits on the parent, so locator_HandleCenter inherits it while its own
        // rotation stays zero.
        body.AddChild("Handle_pos", Tools.MincerHub).Turned(0, 90, 0).AddChild("locator_HandleCenter");
        body.AddChild("pos_food_00", new(0, 26, 0));
        root.Add(new tool_Meet_Chopper
        {
            m_objMeet_Chopper_00 = body,
            m_objMeet_Chopper_01 = Crank(root, "tool_Meet_Chopper_01"),
            m_objMeet_Chopper_Recovery = SpareCrank(root, "tool_Meet_Chopper_01_Recorvey"),
            m_objLocatorHandleTop = root.AddChild("locator_HandleTop", Tools.CrankKnob),
        });
    }

    static void IceShaver(SceneObject root)
    {
        var body = Named(Model(root, Tools.IceShaver).NeverShaded(), "tool_kakigoori_00a");

        // Seen at a slant, the knob circles a point that lies further out than the hub.
        body.AddChild("Handle_pos", Tools.IceShaverHub).AddChild("locator_HandleCenter", new(-2.5f, 0, 0));
        // pos_food_00 is a child of pos_handle_00 with no offset, so moving the handle point moves
        // the food point too.
        body.AddChild("pos_handle_00", new(3, 20, 0)).AddChild("pos_food_00");
        body.Part("Jar", Materials.Glass, () => Shape.Lathe((5.3f, 20.8f), (5.3f, 25.2f))).WithoutShadow();
        body.Part("Eyes", Materials.Wet, PenguinEyes).At(0, 16.2f, 7.35f);
        Tools.IceShaverLid.Build(body.AddChild("rotate00", new(0, 25.2f, -5.5f)));
        // Speed 0 keeps the eyes still at first. func_SaveAnimID below takes the name from the
        // clip itself, so the two cannot differ.
        body.Animate(RollingEyes).Speed = 0;
        root.Add(new func_SaveAnimID { p_Model = body, p_AnimName = [RollingEyes.Name] });
        root.Add(new tool_kakigori
        {
            m_oKakigori_00 = body,
            m_oKakigori_01 = Crank(root, "tool_kakigoori_01"),
            m_oKakigori_Recovery = SpareCrank(root, "tool_kakigoori_01_Recovery"),
            m_oLocatorHandleTop = root.AddChild("locator_HandleTop", Tools.CrankKnob),
        });
    }

    /// <summary>
    /// The eyes stand at x = -2.5 and 2.5, with both highlights moved the same way, so that they
    /// look in one direction.
    /// </summary>
    static Shape PenguinEyes() => Shape.Many(2, i => Shape.Ball(0.8f, 1.1f, 0.5f).Paint(Palette.Text)
        .Add(Shape.Ball(0.28f).Paint(Palette.Enamel).Move(0.2f, 0.4f, 0.35f)).Move(5 * i - 2.5f, 0, 0));

    static SceneObject Crank(SceneObject root, string name) =>
        Named(Tools.Crank.Build(root).AsMover().NeverShaded(), name);

    /// <summary>The one that flies off, with a generous place to grab it by.</summary>
    static SceneObject SpareCrank(SceneObject root, string name) =>
        Crank(root, name).Add(new SphereCollider { Center = new(-1.5f, -3.5f, 0), Radius = 7.5f }).Object;
}
