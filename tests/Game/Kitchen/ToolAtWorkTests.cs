/*
 * Runs props that perform one move on request: a fan, scissors, a pan's lid and a mallet. The
 * model is copied from its template without the setup of Tool_Common.Entry, except for the fan,
 * which has its own Entry. A test starts the move, lets time pass and compares angles or positions
 * with the pose before or after it.
 */
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Tests;

/// <summary>The props that do something when asked.</summary>
public class ToolAtWorkTests : GameTest
{
    [Fact]
    public void A_fan_fans_once()
    {
        var fan = tool_uchiwa_00.Entry(Tool_Common.Load(Kind.tool_uchiwa_00)!, null, new(0, 12, 30));
        var hand = fan.Object.Child(fan.Object.Name)!;
        fan.StartAnimation();

        Hand.Frames(10);
        // The angle may be read as 320 instead of -40, so DeltaAngle brings it into the signed
        // range first.
        Assert.InRange(Maths.DeltaAngle(0, hand.LocalAngles.X), -45, -30);
        Hand.Frames(6);
        Assert.False(fan.IsEnd());
        Hand.Frames(2);
        Assert.True(fan.IsEnd());
        Assert.Equal(0, Maths.DeltaAngle(0, hand.LocalAngles.X), 1);
    }

    [Fact]
    public void Scissors_start_open_and_close_and_open()
    {
        var scissors = Prop(Kind.tool_scissors_00).Get<tool_scissors_00>()!;
        var blade = scissors.Object.Descendant("Right")!;
        // The empty action shows the pose without any call: open at 17 degrees. Opening an open
        // pair leaves it there, and closing leads to 1.
        Assert.Equal([17, 17, 1, 17],
            new Action[] { () => { }, scissors.SetOpen, scissors.SetClose, scissors.SetOpen }.Select(act =>
        {
            act();
            Hand.Wait(0.5f);
            return MathF.Round(blade.LocalAngles.Y);
        }));
    }

    [Fact]
    public void A_lid_rolls_about_its_middle()
    {
        var pan = Prop(Kind.tool_frypan_00_00);
        var lid = Tool_Common.Load(Kind.tool_frypan_00_01)!.Copy(pan,
            copy => copy.LocalPosition = new(0, 2, 0)).Get<tool_frypan_00_01>()!;
        var middle = lid.p_RollCenterPosLocator.Position;

        // The pivot sits at the roll centre, 4.5 above the lid's place at height 2, so at 6.5.
        // Turning it by 90 degrees must leave that centre where it was, and asking again must
        // return the same pivot and not stack another.
        var pivot = lid.SetRollCenterObj();
        pivot.LocalAngles = new(0, 0, 90);

        Assert.Same(pivot, lid.SetRollCenterObj());
        Assert.Equal(0, Vector3.Distance(middle, lid.p_RollCenterPosLocator.Position), 0.001f);
        Assert.Equal(0, Vector3.Distance(new(0, 2 + 4.5f, 0), pivot.LocalPosition), 0.001f);
    }

    [Fact]
    public void A_mallet_strikes_the_spot_on_which_it_was_put()
    {
        var mallet = Prop(Kind.tool_tataki_00).Get<tool_tataki_00>()!;
        mallet.Set_Slap();
        Hand.Wait(0.5f);

        Assert.True(mallet.IsEnd());
        Assert.Equal(0, Vector3.Distance(new(0, 3, 0), mallet.OBJ_TOOL.Position), 0.01f);
    }

    static SceneObject Prop(Kind kind) => Tool_Common.Load(kind)!.Copy();
}
