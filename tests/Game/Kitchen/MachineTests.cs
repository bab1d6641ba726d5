/*
 * Drives single kitchen machines through their public calls and checks where their moving parts
 * end up. Some tests copy the real model through Tool_Common.Load; others assemble a few scene
 * objects with clips of known length, so that a time in a clip can be turned into an expected
 * value. Most calls only start a move, so frames or seconds are let pass before the result is
 * read. The end tests of the machines, such as CheckAnimEnd or IsEnd, are checked on both sides
 * where a move could be reported as over too early.
 */
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Tests;

/// <summary>The machines and tools of single games, with the least of a model.</summary>
public class MachineTests : GameTest
{
    [Fact]
    public void The_mixer_lowers_its_head_and_shows_its_power()
    {
        var mixer = Tool_Common.Load(Kind.tool_blender_00)!.Copy().Get<tool_blender_00>()!;
        Hand.Frames();
        // The head starts tilted by 85 degrees and has to be level within 0.6 seconds. Middle
        // power then lights the first two of three lamps and runs the mixer's animator at 0.6 of
        // its speed.
        Assert.Equal(85, mixer.m_objLinkedJoint.LocalAngles.X, 0.1f);
        mixer.SetJointIn();
        Hand.Wait(0.6f);
        Assert.Equal(0, mixer.m_objLinkedJoint.LocalAngles.X, 0.1f);

        mixer.InitAnimator();
        mixer.SetPowerMode(_TOOL_BLENDER_00_MODE._POWER_MIDDLE);
        Hand.Frames(2);
        var gauge = mixer.m_cmpLinkedGaugeAnimator.Object;
        Assert.Equal([true, true, false], Enumerable.Range(0, 3).Select(i => gauge.Child($"Lamp {i}")!.Active));
        Assert.Equal(0.6f, mixer.m_cmpLinkedMixerAnimator.Speed);
    }

    [Fact]
    public void A_fridge_is_open_once_its_door_has_swung_there()
    {
        var fridge = tool_reizou_00.Entry(Tool_Common.Load(Kind.tool_reizou_00)!, null, default);
        Hand.Frames();
        Assert.True(fridge.IsClose());
        fridge.SetFreezeOpen();
        Hand.Frames(10);
        // While the door is on its way the fridge is neither closed nor open, so a caller cannot
        // take one state as the opposite of the other. Opening the freezer must turn its door
        // alone: 235 degrees against 0 for the main door.
        Assert.False(fridge.IsClose() || fridge.IsFreezeOpen() || fridge.IsOpen());
        Hand.WaitUntil(fridge.IsFreezeOpen);
        Assert.Equal((235, 0), (MathF.Round(Door("Freezer door")), MathF.Round(Door("Door"))));
        fridge.SetFreezeClose();
        Hand.WaitUntil(fridge.IsClose);

        float Door(string name) => fridge.Object.Child(name)!.LocalAngles.Y;
    }

    [Fact]
    public void An_oven_tells_when_its_last_move_is_over()
    {
        var oven = tool_oven_00.GetOvenComponent(Tool_Common.Load(Kind.tool_oven_00)!.Copy())!;
        oven.SetOpenAnim(2);
        Hand.Frames(12);
        Assert.False(oven.CheckAnimEnd());
        Hand.Frames(10);
        Assert.True(oven.CheckAnimEnd());
        Assert.Equal(88, oven.p_MainModel.Child("Door")!.LocalAngles.X, 1);

        oven.SetCloseAnim();
        // No frame has passed since SetCloseAnim, so the call itself must make the earlier end
        // invalid; otherwise a caller that polls at once would read the end of the opening.
        Assert.False(oven.CheckAnimEnd());
        // The closing gets a second to finish, so that the checks below concern the switch alone:
        // still running after 1.5 seconds, over after 2.5.
        Hand.Wait(1);
        oven.SetSwitchON(0.5f);
        Hand.Wait(1.5f);
        Assert.False(oven.CheckAnimEnd());
        Hand.Wait(1);
        Assert.True(oven.CheckAnimEnd());
    }

    [Theory]
    [InlineData(250, "2 5 0")]
    [InlineData(105, "1 0 5")]
    [InlineData(7, "_ _ 7")]
    public void The_scales_stop_exactly_at_the_weight(int weight, string digits)
    {
        // A digit is an animator whose clip lasts 11 seconds: second 0 is blank, and second n + 1
        // shows the digit n. The weight 105 therefore stops at the seconds 2, 1 and 6, and 7
        // leaves the first two at 0, because leading zeros are not shown while the zero inside 105
        // is.
        var scales = new SceneObject("Scales").Add(new tool_hakari_00
        {
            m_cmpLinkedNumbers = [.. Enumerable.Range(0, 3)
                .Select(_ => new SceneObject("Digit").Animate(Clip.Once("digits", 11)))],
            m_objLinkedCover = new SceneObject("Cover"),
        });
        // The weight changes while the digits are still running towards 999, so they must turn
        // round to the new target and stop on it without a remainder.
        scales.SetTarget(999);
        Hand.Frames(5);
        scales.SetTarget(weight);
        Hand.Wait(3);

        Assert.Equal(digits, string.Join(' ', scales.m_cmpLinkedNumbers.Select(digit =>
            MathF.Round(digit.State().NormalizedTime * 11) is var second and > 0 ? $"{second - 1}" : "_")));
    }

    [Fact]
    public void A_topping_takes_the_nearest_free_place()
    {
        var pizza = new SceneObject("Pizza");
        // Seen from the toppings at the origin, A is 3 away and B and C are both 1 away. The tie
        // goes to the earlier entry, so the order is B, C, A. The fourth topping finds no place
        // and is destroyed, which is why it compares equal to null.
        SceneObject[] places = [pizza.AddChild("A", new(3, 0, 0)), pizza.AddChild("B", new(0, 0, 1)),
            pizza.AddChild("C", new(0, 0, -1))];
        var seats = pizza.Add(new tool_pizza_01 { LOCATER_CHEESE = places });
        var toppings = Enumerable.Range(0, 4).Select(_ => new SceneObject("Topping")).ToList();
        toppings.ForEach(seats.Set_Parent);
        Hand.Frames(2);

        Assert.Equal([places[1], places[2], places[0]], toppings.Take(3).Select(topping => topping.Parent));
        Assert.Equal(new(3, 0, 0), toppings[2].Position);
        Assert.True(toppings[3] == null);
    }

    [Fact]
    public void Cloths_are_stacked_and_taken_off_from_the_top()
    {
        var steamer = new SceneObject("Steamer");
        var cloths = Enumerable.Range(0, 3).Select(i => steamer.AddChild($"Cloth {i}").AddChild("Cloth")).ToArray();
        var tasks = cloths.Select(cloth =>
        {
            cloth.Animate(Clip.Once("fold", 0.2f), Clip.Once("unfold", 0.2f));
            return func_SaveAnimID.AddComp(cloth, ["fold", "unfold"]);
        }).ToArray();
        var tool = steamer.Add(new tool_mushiki_00 { p_ClothObjTbl = cloths, p_AnimTaskTbl = tasks });
        // The order of closing sets the height, by 0.1 a cloth: cloth 2 lies at 0, cloth 0 at 0.1
        // and cloth 1 at 0.2. Closing cloth 0 again must not lift it or count twice.
        foreach (int n in new[] { 2, 0, 0, 1 }) tool.SetCloseAnim(n);
        Assert.Equal([0.1f, 0.2f, 0], cloths.Select(cloth => cloth.LocalPosition.Y));
        Assert.True(tool.CheckCloseAll());

        Hand.Wait(0.5f);
        tool.SetOpenAnimAll();
        // Shortly after the call only cloth 1, the top one, plays its second clip, which is
        // "unfold" by the order given to AddComp. The others wait for their turn, and CheckWait is
        // true once the opening is over.
        Hand.Frames(6);
        Assert.Equal([false, true, false], tasks.Select(task => task.GetModelAnimator()!.State().Hash == task.GetModelAnimID(1)));
        Hand.WaitUntil(tool.CheckWait);
        Assert.False(tool.CheckCloseAll());
    }

    [Fact]
    public void A_hand_mixer_goes_back_to_where_it_was_switched_on()
    {
        var root = new SceneObject("Mixer").At(5, 1, 0);
        Animator Part(params string[] states) => root.AddChild("Part").Animate([.. states.Select(state => Clip.Loop(state, 1))]);
        var mixer = root.Add(new tool_handmixer_00
        {
            p_AnimData_Locator = Part(tool_handmixer_00.SlowState, tool_handmixer_00.FastState),
            p_AnimData_SwitchB = Part(tool_handmixer_00.ButtonBState),
            p_AnimData_SwitchR = Part(tool_handmixer_00.ButtonRState),
        });
        mixer.SetSwitchOnB();
        Hand.Frames(2);
        Assert.NotEqual(5, root.LocalPosition.X);
        // The mixer has already moved away from X 5 here. Switching over to the other button must
        // not take the present place as the new centre, or it would drift. A new centre height is
        // only noted while it runs and is applied on switching off, hence Y 1 first and 3 at the
        // end.
        mixer.SetSwitchOnR();
        mixer.SetCenterPosY(3);
        Assert.Equal(1, root.LocalPosition.Y);
        mixer.SetSwitchOFF();
        Assert.Equal(new(5, 3, 0), root.LocalPosition);
    }

    [Fact]
    public void A_slicer_that_is_stopped_halfway_lifts_from_there()
    {
        var slicer = tool_wagiri_Base.GetComponentSub(Tool_Common.Load(Kind.tool_wagiri_00)!.Copy())!;
        Hand.Frames(2);
        float raised = Blades();
        slicer.SetDownAnim();
        Hand.WaitUntil(slicer.CheckDownAnimEnd);
        Assert.True(Blades() < raised - 8);

        slicer.SetUpAnim();
        Hand.WaitUntil(slicer.CheckStop);
        Assert.Equal(raised, Blades(), 0.1f);

        slicer.SetDownAnim();
        Hand.Frames(6);
        slicer.SetUpAnim_PreCancel();
        // One frame after the cancel the animation is already 0.3 to 0.55 of the way through. A
        // lift started from its beginning would be near 0 and make the blades jump down first.
        Hand.Frames(1);
        var animator = slicer.Object.GetInTree<Animator>()!;
        Assert.InRange(animator.State().NormalizedTime, 0.3f, 0.55f);

        float Blades() => slicer.GetYajiPosObj().Position.Y;
    }

    [Fact]
    public void A_can_opener_turns_in_two_swings()
    {
        var template = SceneObject.Template(() =>
        {
            var root = new SceneObject("Opener");
            root.AddChild("Tool").Animate(Clip.Once(tool_kankiri_00.TurnState, 0.5f));
            return root.Add<tool_kankiri_00>().Object;
        });
        var opener = tool_kankiri_00.Entry(null, template)!;
        var animator = opener.Object.GetInTree<Animator>()!;
        opener.Set_PlayAnim(eTOUCH_SHAKE_LOOP_VEC.UP);
        // Twice the length of the clip has passed, so the stop at 0.5 comes from the swing and not
        // from a lack of time. The swing down then plays the second half.
        Hand.Wait(1);
        Assert.Equal((true, 0.5f), (opener.IsEnd(), animator.State().NormalizedTime));
        opener.Set_PlayAnim(eTOUCH_SHAKE_LOOP_VEC.DOWN);
        Hand.Wait(1);
        Assert.Equal((true, 1), (opener.IsEnd(), animator.State().NormalizedTime));

        Assert.Null(tool_kankiri_00.Entry(null, null));
        AssertLogged("No Resources");
    }

    [Fact]
    public void A_lid_rattles_where_it_was_put()
    {
        // The root stands away from the origin, so that switching the shaking off shows whether it
        // goes back to its own place or merely to zero.
        var root = new SceneObject("Mixer").At(2, 0, 0);
        var button = root.AddChild("Switch");
        button.Animate(Clip.Once("switch", 1));
        var mixer = root.Add(new tool_mixer_Base
        {
            p_SwitchModel = button, SWITCH_ANIM_NAME = "switch", p_FutaSetPosObj = root.AddChild("Place", new(0, 9, 0)),
        });
        mixer.InitFutaModel(SceneObject.Template(() => new SceneObject("Lid")));
        mixer.SetWaveAnimON(8, 2, false);
        mixer.SetFutaAnim(TOOL_MIXER_FUTA_ANIM_KIND.LEFT_UP);
        Hand.Frames(5);
        Assert.Equal((1, 5), (MathF.Round(mixer.GetFutaObj()!.LocalPosition.Y, 2),
            MathF.Round(mixer.GetFutaObj()!.LocalAngles.Z, 1)));

        mixer.SetFutaAnim(TOOL_MIXER_FUTA_ANIM_KIND.NONE);
        mixer.SetWaveAnimOFF();
        Assert.Equal((Vector3.Zero, Vector3.Zero, new(2, 0, 0)),
            (mixer.GetFutaObj()!.LocalPosition, mixer.GetFutaObj()!.LocalAngles, root.LocalPosition));
    }

    [Fact]
    public void The_ball_waits_for_the_beam()
    {
        var root = new SceneObject("Wand");
        var (beam, ball) = (root.AddChild("Beam"), root.AddChild("Ball"));
        var wand = root.Add(new tool_2D_stick_00 { m_objBeamLine = beam, m_objBeamBall = ball });
        wand.ResetBeam();
        // The same calls run in two rounds, a frame apart. The ball stays hidden in the first and
        // appears in the second, when the beam has been extended. The second SetPosBall in a round
        // is the one that follows the extension.
        Assert.Equal([false, true], new[] { 1, 2 }.Select(_ =>
        {
            Hand.Frames();
            wand.SetPosBall(new(-165, 0, 0));
            wand.SetRotLine();
            wand.SetScaleLine();
            wand.SetExtendBeamLine();
            wand.SetPosBall(new(-165, 0, 0));
            return wand.m_objBeamBall.Active;
        }));
        // The ball lies straight along negative X, and an upright line has to turn by 90 degrees
        // about Z to point there.
        Assert.Equal((0.2f, 90), (MathF.Round(wand.m_objBeamLine.LocalScale.Y, 3), MathF.Round(wand.m_objBeamLine.Angles.Z)));
    }
}
