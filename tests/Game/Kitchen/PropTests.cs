/*
 * Checks the props and hands that Tool_Common and Hand_Common load: that they can be seen, take
 * the right paint, hold food and answer their own calls. Entry loads a prop by its kind and sets
 * it up, and the tests then fetch the component they need from the result. A frame or more passes
 * where a component has to start or a move has to run before its result is read. PaintOf reads the
 * picture from the descendant named "Painted", so it serves only props that have one.
 */
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Tests;

public class PropTests : GameTest
{
    [Fact]
    public void Every_prop_and_hand_that_loads_comes_to_life_with_something_to_see()
    {
        // Kinds without a model load as null and are left out, so a prop that stops loading does
        // not fail here. The hands have no such filter.
        var props = Enum.GetValues<Kind>().Where(kind => Tool_Common.Load(kind) != null).Select(Entry).ToList();
        props.AddRange(Enum.GetValues<eKELU_HAND_FILE_NO>()
            .Select(hand => Hand_Common.SetInit(Hand_Common.Load(hand)!, null, null)));
        Hand.Frames(2);

        Assert.All(props, prop => Assert.NotNull(prop.GetInTree<Renderer>()));
        Assert.Null(Tool_Common.Load(Kind._MAX));
    }

    [Theory]
    [InlineData(Kind.tool_frypan_00_00, "tex_tool_frypan_00_01", "tex_tool_frypan_00_09")]
    [InlineData(Kind.tool_hotyo_01, "tex_tool_hotyo_00_00", "tex_tool_hotyo_00_08")]
    [InlineData(Kind.tool_bowl_03, "tex_bowl_00_03", "tex_bowl_00_09")]
    [InlineData(Kind.tool_Meet_Chopper, "tex_tool_Meet_Chopper_00_02", "tex_tool_Meet_Chopper_00_07")]
    public void A_utensil_takes_the_saved_colour_and_any_later_one(Kind kind, string first, string seventh)
    {
        var (changed, other) = (Entry(kind), Entry(kind));
        Hand.Frames();

        Tool_Common.ChangeTexture(changed, 2);
        Tool_Common.ChangeTexture(changed, 6);
        // Index 8 is out of range, so it is logged and the paint of index 6 stays. The number in a
        // picture's name is not the index: index 6 gives 09 for the frying pan and 07 for the
        // chopper. The second copy must keep its paint, which shows that a change does not reach a
        // material shared by both.
        Tool_Common.ChangeTexture(changed, 8);

        AssertLogged("idx is Over!!!");
        Assert.Equal(seventh, PaintOf(changed));
        Assert.Equal(first, PaintOf(other));
    }

    [Fact]
    public void The_shared_bottle_becomes_the_seasoning_asked_for()
    {
        // No frame passes before the checks, so Entry itself must have set the kind and the paint.
        var bottle = Entry(Kind.tool_bin_003);

        Assert.Equal(etool_bin_PtKind._NATSUMEGU, bottle.Get<tool_bin_00>()!.ParticleKind);
        Assert.NotEqual(PaintOf(Entry(Kind.tool_bin_000)), PaintOf(bottle));
    }

    [Theory]
    [InlineData(Kind.tool_bowl, 0)]
    [InlineData(Kind.tool_frypan_00_00, -10)]
    public void Food_dropped_near_the_rim_ends_in_the_vessel(Kind kind, float centreZ)
    {
        var vessel = Entry(kind);
        // The walls have to be switched on or the food would find nothing to land in. Only the
        // call that fits the vessel has an effect, as the other component is null.
        vessel.Get<tool_bowl>()?.SetBowl_ColliderActive(true);
        vessel.Get<tool_frypan_00_00>()?.SetColliderActive(true);
        // The food falls about 7.2 from the middle, the root of 6² + 4². The middle of the frying
        // pan lies at Z -10, hence the offset.
        var food = new SceneObject("Food").At(6, 20, centreZ + 4);
        food.Add(new BoxCollider { Size = Vector3.One });
        food.Add<RigidBody>();

        Hand.Wait(8);

        Assert.InRange(food.Position.Y, 0.8f, 5);
    }

    [Fact]
    public void The_oil_spreads_and_then_slides_with_the_tilt_of_the_pan()
    {
        var pan = Entry(Kind.tool_frypan_00_00).Get<tool_frypan_00_00>()!;
        pan.SetObjLinkedMakuActive(true);
        pan.SetMakuDispAnim();
        pan.Object.LocalAngles = new Vector3(-7.5f, 0, 30);

        Hand.Wait(1);

        // The turn about Z moves the oil along X, and the turn about X moves it along Z with the
        // same sign. The two do not share one rate: 30 degrees give 1.5, and 7.5 degrees give
        // 0.75.
        Assert.Equal(1.5f, pan.m_objLinkedMaku.LocalPosition.X, 0.01f);
        Assert.Equal(-0.75f, pan.m_objLinkedMaku.LocalPosition.Z, 0.01f);
    }

    [Fact]
    public void The_measuring_bowl_rests_until_tipped_and_again_afterwards()
    {
        var bowl = Entry(Kind.tool_bowl_00a).Get<tool_bowl_00a>()!;
        Hand.Wait(1);
        // IsEnd means that a tipping has finished, not that the bowl is at rest, so it is false
        // before the first play.
        Assert.False(bowl.IsEnd());

        bowl.SetProcPlay_a00();
        Hand.Frames(6);
        Assert.NotEqual(Quaternion.Identity, bowl.m_objLinkedAnim.LocalRotation);

        Hand.WaitUntil(bowl.IsEnd);
        Hand.Frames(6);
        Assert.Equal(Quaternion.Identity, bowl.m_objLinkedAnim.LocalRotation);
    }

    [Fact]
    public void The_reach_of_the_knife_always_starts_from_the_template()
    {
        var knife = tool_hotyo_00.Get_Component(Entry(Kind.tool_hotyo_00))!;
        var blade = knife.COLLIDER.Get<BoxCollider>()!;
        var (size, centre) = (blade.Size, blade.Center);
        knife.Set_Hand(false);
        knife.Set_ColliderScale(new Vector3(0, 2, 0));
        Hand.Frames();
        // The same reach is set twice and must count once, as it is added to the template's box
        // and not to the present one. Size Y grows by 2 and the centre drops by 1, so the upper
        // face stays and the lower one moves by 2.
        knife.Set_ColliderScale(new Vector3(0, 2, 0));

        Assert.Equal((size + new Vector3(0, 2, 0), centre - Vector3.UnitY), (blade.Size, blade.Center));
        Assert.Null(knife.Object.GetInTree<PlayerHand>());
    }

    [Fact]
    public void A_hand_takes_only_the_animations_made_for_it()
    {
        // The animations are made for Hand_02. Hand_01 is still set up with them, but gets no
        // controller and logs its name.
        var holder = Hand_Common.LoadAnim(eKELU_HAND_ANIM_NO.hand_02_MG304);
        var left = Hand_Common.SetInit(Hand_Common.Load(eKELU_HAND_FILE_NO.Hand_02)!, holder, null);
        var right = Hand_Common.SetInit(Hand_Common.Load(eKELU_HAND_FILE_NO.Hand_01)!, holder, null);

        Hand.Frames();
        float rest = left.Child("Model")!.LocalPosition.Y;
        func_SaveAnimID.GetObj(left)!.Play(0);
        Hand.Wait(0.1f);

        Assert.True(left.Child("Model")!.LocalPosition.Y > rest + 1);
        Assert.Null(right.Get<Animator>()!.Controller);
        AssertLogged("Not Anim Hand_01");
    }

    static SceneObject Entry(Kind kind) => Tool_Common.Entry(Tool_Common.Load(kind)!, kind);

    static string PaintOf(SceneObject prop) => prop.Descendant("Painted")!.Get<MeshRenderer>()!.SharedMaterial.Texture!.Name;
}
