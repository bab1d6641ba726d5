/*
 * Steps the tasks that move, scale or shake a model and checks both their timing and the state
 * they leave the model in. A test starts its task through a static Entry method, advances frames,
 * and often lets FramesUntil count how long the end takes. The services and the main camera are
 * already running when a test body begins, because the base constructor sets them up. Frame ranges
 * leave some slack, while resting positions are mostly compared exactly.
 */
namespace Kelu.Tests;

public class ModelTaskTests : EffectTest
{
    [Theory]
    [InlineData(eME_IN_MODE._001_001, 40, 2)]
    [InlineData(eME_IN_MODE._001_002, 40, 2)]
    [InlineData(eME_IN_MODE._002_001, 53, 2)]
    [InlineData(eME_IN_MODE._003_001, 60, 1)]
    [InlineData(eME_IN_MODE._004_001, 56, 2)]
    [InlineData(eME_IN_MODE._OUT_001, 144, 2)]
    public void A_model_appears_and_goes_back_to_its_parent(eME_IN_MODE mode, int frames, float endScale)
    {
        var board = Flat();
        var model = board.AddChild("Model").Scaled(2).Add(new SpriteRenderer { Sprite = Sprite.White }).Object;
        var task = task_ModelEffect_In.Entry(model, mode);
        int calls = 0;
        task.SetCallBack(_ => calls++);

        Assert.InRange(FramesUntil(task.IsAnimEnd), frames, frames + 10);
        task.Release();
        Hand.Frames(2);

        Assert.Equal(endScale, model.LocalScale.X, 0.01f);
        Assert.Equal((1, true), (calls, model.Active));
        // The board must hold the model alone, so a helper object that the task put between them
        // would fail here.
        Assert.Equal([model], board.Children.ToArray());
    }

    [Fact]
    public void A_list_appears_in_turn()
    {
        SceneObject[] models = [Flat(), Flat(), Flat()];
        var task = task_ModelEffect_In.EntryList(models, eME_IN_MODE._001_002, Flat());

        Hand.Frames(48);

        Assert.Equal([true, true, false], models.Select(model => model.Active));
        // These frames count on from the 48 already passed, so the whole list takes 100 to 114.
        Assert.InRange(FramesUntil(task.IsAnimEnd), 52, 66);
    }

    [Fact]
    public void A_pop_runs_its_cycles_and_returns_to_the_own_scale()
    {
        var model = Flat().Scaled(2);
        var pop = task_Bofun.Entry_Relative(model, model, new(1.2f), new(0.9f), 0.2f, SE.SE_NONE, 2, false);
        Hand.Frames(12);
        // The factors are relative to the model's own scale: 2 × 1.2 = 2.4 at the peak.
        Assert.Equal(2.4f, model.LocalScale.X, 0.03f);

        // FramesUntil starts counting at its call, so the 12 frames already passed are added to
        // get the length since entry.
        Assert.InRange(12 + FramesUntil(pop.isEnd), 53, 60);
        Assert.Equal(new(2), model.LocalScale);
    }

    [Fact]
    public void A_counted_sway_reaches_both_ends_and_rests_at_zero()
    {
        var model = Flat();
        var sway = task_ModelEffect_Yureru.Entry(model, eMODELEFFECT_MODE_DEF.ROT_Z);
        sway.Set_YureCntMax(1);

        Hand.Wait(1);
        Assert.Equal(45, model.LocalAngles.Z, 0.5f);
        Hand.Wait(2);
        // 315 is 45 degrees to the other side, since angles are read from 0 to 360. For the same
        // reason the rest position is compared through DeltaAngle, where 359.99 counts as almost
        // zero.
        Assert.Equal(315, model.LocalAngles.Z, 0.5f);
        FramesUntil(sway.Is_YureruEnd);
        Assert.Equal(0, Maths.DeltaAngle(0, model.LocalAngles.Z), 0.01f);
    }

    [Fact]
    public void A_second_warning_keeps_the_first_one_s_resting_place()
    {
        var model = new SceneObject("Bowl").At(5, 0, 0);
        task_ModelWarning.EntryPlay(model);
        Hand.Frames(3);
        // The bowl is well off its place when the second warning starts. Taking the position at
        // that moment as the place to rest would leave the bowl displaced at the end.
        Assert.True(model.LocalPosition.X > 5.5f);

        var shake = task_ModelWarning.EntryPlay(model);
        // The variable is not assigned again; it compares equal to null once the task has been
        // removed.
        FramesUntil(() => shake == null);

        Assert.Equal(new(5, 0, 0), model.LocalPosition);
    }

    [Fact]
    public void A_scrolling_row_is_centred_and_wraps()
    {
        var scroll = task_ModelScroll.Entry(Flat(), null, default, Vector3.One, new(100, 0, 0), 2, eSYS_LAYER_DEF.eL_2D_COM);
        scroll.SetSpeed(new(10, 0, 0));

        Hand.Frames(2 + 12);

        // Two copies 100 apart are centred at -50 and 50. Twelve steps of 10 add 120, giving 70
        // and 170, and the second wraps back by the row's length of 200 to -30.
        Assert.Equal([70, -30], scroll.GetScrollObj().Select(copy => MathF.Round(copy.LocalPosition.X)));
    }

    [Fact]
    public void Every_ingredient_is_poured_and_its_container_leaves()
    {
        // The last enum value is left out, and so are the kinds with "after" in their name; one of
        // those is entered separately below through Entry_AfterWater.
        var pours = Enum.GetValues<IN_INGRED_TYPE>()[..^1].Where(kind => !$"{kind}".Contains("after"))
            .Select(kind => MG_InIngredAnim.Entry_Kill(MG_InIngredAnim.Load(kind)!, MG_InIngredAnim.BOWL_IN_INGRED_POS)).ToList();
        MG_InIngredAnim.Entry_AfterWater(MG_InIngredAnim.Load(IN_INGRED_TYPE.ingred_in_after_42_00_00), null, default,
            Color.White, 7, 30);
        int idle = qzParticle.GetParticleNumAll();

        Hand.Frames(48);
        Assert.Equal(idle + pours.Count, qzParticle.GetParticleNumAll());
        Hand.Wait(3);

        // A removed pour compares equal to null, yet its managed object still exists, so its flag
        // can be read afterwards.
        Assert.All(pours, pour => Assert.True(pour == null && pour!.m_bWaterIn));
        Assert.Equal(idle, qzParticle.GetParticleNumAll());
    }

    [Fact]
    public void A_lost_tool_must_be_dragged_onto_its_place()
    {
        var tool = new SceneObject("Tool");
        var copy = task_ModelRecovery.MakeModel(tool,
            SceneObject.Template(() => new SceneObject("Copy").Add(new SphereCollider { Radius = 2 }).Object))!;
        var recovery = task_ModelRecovery.Entry(copy, tool);
        FramesUntil(() => !recovery.IsDirection());
        Hand.Frames(2);

        // From 4 units away the copy does not catch and returns to its start at -10; from 2 units
        // away it jumps to the tool. The catching distance therefore lies between the two.
        Assert.NotEqual(tool.Position, DragTo(new(-4, 0, 0)));
        Assert.False(recovery.IsEnd());
        Assert.Equal(new(-10, 0, 0), copy.Position);

        Assert.Equal(tool.Position, DragTo(new(-2, 0, 0)));   // it clicks onto its place before it is let go
        Assert.True(recovery.IsEnd());

        // Drags the copy by screen positions and returns where it was while still held. Reading it
        // before the release is what separates catching during the drag from moving after it.
        Vector3 DragTo(Vector3 place)
        {
            Hand.Press(SceneCameras.Main!.WorldToScreen(copy.Position).XY);
            Hand.Frames(2);
            Hand.MoveTo(SceneCameras.Main.WorldToScreen(place).XY, 0.2f);
            Hand.Frames(2);
            var held = copy.Position;
            Hand.Release();
            Hand.Frames(3);
            return held;
        }
    }
}
