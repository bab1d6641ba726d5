/*
 * Checks two ways of moving a model frame by frame: the short hops of MG_IngredMove and the arcs
 * of task_ModelCircleJump. A test builds bare scene objects, starts a move with Entry, lets frames
 * pass through Hand and then reads the model's position, angles or scale. Options such as EndAt,
 * SetRotate or Carry are set straight after Entry, before any frame has run.
 */
using static Kelu.Game.eCIRCLE_JUMP_DIR;

namespace Kelu.Tests;

public class HopTests : GameTest
{
    static readonly Vector3 Place = new(1, 2, 3);

    /// <summary>
    /// The offsets are relative to Place: IN starts 60 below it on X and ends on it, while OUT
    /// starts on it and ends 60 beyond. The height is 10 above Place after 13 frames, and the hop
    /// is over after 29. SetAutoKill is what the last assertion relies on, since no component may
    /// be left on the model.
    /// </summary>
    [Theory]
    [InlineData(eINGRED_MOVE_MODE.IN, -60, 0, 0, 0)]
    [InlineData(eINGRED_MOVE_MODE.OUT, 0, 0, 60, 0)]
    [InlineData(eINGRED_MOVE_MODE.IN_Z, 0, -60, 0, 0)]
    [InlineData(eINGRED_MOVE_MODE.OUT_Z, 0, 0, 0, 60)]
    public void An_ingredient_hops_from_or_to_its_place(eINGRED_MOVE_MODE mode, float fromX, float fromZ, float toX, float toZ)
    {
        var model = new SceneObject("Bowl").At(Place);
        var move = MG_IngredMove.Entry(model, mode, MG_IngredMove.Load())!;
        move.SetAutoKill();
        Assert.Equal(Place + new Vector3(fromX, 0, fromZ), model.LocalPosition);

        Hand.Frames(13);
        Assert.Equal(Place.Y + 10, model.LocalPosition.Y, 0.1f);

        Hand.Frames(16);
        Assert.Equal(Place + new Vector3(toX, 0, toZ), model.LocalPosition);
        Assert.Empty(model.GetAll<Component>());
    }

    [Fact]
    public void A_hop_out_can_end_where_a_likeness_waits()
    {
        // The point is in the model's own space, so the likeness has to coincide with (2, 0, 1) of
        // the model and not with its origin. The parents differ in place, turn and scale, so only
        // world values can be compared.
        var middle = new Vector3(2, 0, 1);
        var model = new SceneObject("Roll", new SceneObject("Board").At(Place).Turned(0, 30, 0).Scaled(2));
        var likeness = new SceneObject("Roll", new SceneObject("Plate").At(-Place).Turned(0, 90, 0)).At(1, 1, 0).Scaled(0.5f);

        var move = MG_IngredMove.Entry(model, eINGRED_MOVE_MODE.OUT)!.EndAt(likeness, middle);
        Hand.WaitUntil(move.Finish);
        Hand.Frames(2);

        Assert.True(Vector3.Distance(likeness.Position, model.PointToWorld(middle)) < 0.01f);
        Assert.True(Vector3.Distance(likeness.Scale, model.Scale) < 0.01f);
        Assert.True(Vector3.Distance(likeness.Forward, model.Forward) < 0.01f);
    }

    [Fact]
    public void A_released_hop_leaves_the_model_in_the_air()
    {
        var model = new SceneObject("Bowl");
        var move = MG_IngredMove.Entry(model, eINGRED_MOVE_MODE.OUT, null)!;
        Hand.Frames(5);
        var reached = model.LocalPosition;

        move.Release();
        Hand.Wait(1);

        Assert.Equal(reached, model.LocalPosition);
    }

    [Fact]
    public void A_jump_waits_then_turns_the_long_way_and_scales()
    {
        var model = new SceneObject("Lid").Turned(0, 350, 0);
        var jump = task_ModelCircleJump.Entry(model, Vector3.Zero, 4, 20, eCIRCLE_JUMP_DIR_D_X, false);
        jump.SetRotate(Vector3.Zero);
        jump.SetScale(new Vector3(3));
        jump.SetStartWait(29.5f);

        // With 29.5 frames of waiting, frame 39 is about the middle of a jump of 20. The scale
        // from 1 to 3 is then 2, and the angle from 350 to 0 is 175, where the short way would
        // pass 355.
        Hand.Frames(39);

        Assert.Equal(175, model.LocalAngles.Y, 0.5f);
        Assert.Equal(2, model.LocalScale.X, 0.01f);
        Assert.Equal(-4, model.LocalPosition.X, 0.01f);
    }

    [Theory]
    [InlineData(false, 50, 105)]
    [InlineData(true, 0, 5)]
    public void A_rigid_body_jumps_in_world_space_unless_checked_as_kinematic(bool checkKinematic, int leastFrames, float endX)
    {
        var station = new SceneObject("Station").At(100, 0, 0);
        var pan = new SceneObject("Pan");
        pan.Add(new RigidBody { IsKinematic = true });
        // The end is given relative to the station at X 100. Unchecked, the pan ends at 5 + 100 =
        // 105 and is still moving after 50 frames; checked, it ends at 5.
        var jump = task_ModelCircleJump.Entry(pan, station, new(5, 0, 0), 0, 45, eCIRCLE_JUMP_DIR_U_Y, false, checkKinematic);

        Hand.Frames(leastFrames);
        Assert.False(jump.IsEnd());
        Hand.WaitUntil(jump.IsEnd);

        Assert.Equal(endX, pan.Position.X);
    }

    [Theory]
    [InlineData(false, -0.5f, 0.5f)]
    [InlineData(true, 2, 7)]
    public void A_jump_takes_what_lies_on_a_body_along_only_if_told_to(bool carries, float leastX, float greatestX)
    {
        var tray = new SceneObject("Tray");
        tray.Add(new RigidBody { IsKinematic = true });
        tray.Add(new BoxCollider { Size = new(30, 1, 30) });
        var egg = new SceneObject("Egg").At(0, 1, 0);
        egg.Add(new RigidBody());
        egg.Add(new BoxCollider { Size = Vector3.One });
        // The egg's underside starts level with the top of the tray, and half a second lets it
        // settle before the tray leaves.
        Hand.Wait(0.5f);

        var jump = task_ModelCircleJump.Entry(tray, new(6, 0, 0), 0, 50, eCIRCLE_JUMP_DIR_U_Y, false);
        if (carries) jump.Carry();
        Hand.WaitUntil(jump.IsEnd);

        Assert.InRange(egg.Position.X, leastX, greatestX);
    }
}
