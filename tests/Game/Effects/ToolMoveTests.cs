namespace Kelu.Tests;

/// <summary>The moves of pans, lids, bowls and foods that several games share.</summary>
public class ToolMoveTests : EffectTest
{
    [Fact]
    public void A_weak_shake_slides_the_pan_and_leaves_it_as_it_was()
    {
        var pan = new SceneObject("Pan").At(1, 2, 3).Turned(0, 40, 0);
        var shake = task_PanShake_Weak.Entry(pan);

        Hand.Frames(1 + 8);
        Assert.Equal(5, pan.LocalPosition.Z, 0.1f);
        Assert.Equal(-5, Maths.DeltaAngle(0, pan.LocalAngles.X), 0.1f);
        Assert.InRange(FramesUntil(shake.IsEnd), 21, 24);

        Assert.Equal((new(1, 2, 3), 0f), (pan.LocalPosition, pan.LocalAngles.X));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_toss_waits_for_the_catch_and_ends_level_in_its_place(bool carriesFood)
    {
        var stove = new SceneObject("Stove").At(20, 0, 0);
        var pan = stove.AddChild("Pan", new(0, 4, 0));
        if (carriesFood) pan.Add(new RigidBody { IsKinematic = true });
        var toss = task_PanShake_Strong.Entry(stove, pan, carriesFood);

        Assert.InRange(FramesUntil(toss.IsRetEnd), 46, 66);
        Hand.Wait(1);
        Assert.Equal(0, Vector3.Distance(new(0, 6, 3), pan.LocalPosition), 0.01f);
        Assert.Equal(-5, Maths.DeltaAngle(0, pan.LocalAngles.X), 0.1f);

        toss.SetProcCatch();
        FramesUntil(toss.IsEnd);
        Hand.Frames(3);
        Assert.Equal(0, Vector3.Distance(new(0, 4, 0), pan.LocalPosition), 0.01f);
        Assert.Equal(0, Maths.DeltaAngle(0, pan.LocalAngles.X), 0.1f);
    }

    [Theory]
    [InlineData(4, false, 0.32f, 0)]
    [InlineData(4, false, 0.34f, 1)]
    [InlineData(4, false, 0.99f, 2)]
    [InlineData(4, false, 1, 3)]
    [InlineData(3, true, 1, 3)]
    [InlineData(3, true, 0.2f, 0)]
    public void A_stage_belongs_to_a_share_of_the_progress(int models, bool startsEmpty, float progress, int stage)
    {
        var change = task_ModelDispChange.AddInit(new("Food"), Stages(models), startsEmpty, false);

        Assert.Equal(stage, change.GetRatioModelNo(progress));
        Assert.Equal(startsEmpty && stage == 0, change.GetModelData(progress) == null);
    }

    [Fact]
    public void The_next_stage_appears_before_the_old_one_goes()
    {
        var stages = Stages(2);
        var change = task_ModelDispChange.AddInit(new("Food"), stages, false, true);
        change.SetChangeCnt(20);
        change.SetDispAnimModelNo(1);
        change.SetDispAnimModelNo(5);

        Hand.Frames(8);
        Assert.Equal((1, 0.4f), (Alpha(0), MathF.Round(Alpha(1), 1)));
        Hand.Frames(30);
        Assert.Equal((0, 1), (Alpha(0), Alpha(1)));
        Assert.Equal(Materials.Clay.Shader, qzModel_Material.GetShaderAuto(stages[1]));

        float Alpha(int stage) => qzModel_Material.GetColor(stages[stage]).A;
    }

    [Fact]
    public void A_squash_always_starts_from_the_first_scale()
    {
        var model = Flat().Scaled(2);
        task_ModelScaleEffect.Entry(model);
        Hand.Frames(5);
        Assert.Equal(new(2.6f, 1.6f, 2.6f), model.LocalScale);

        var squash = task_ModelScaleEffect.Entry(model);
        Hand.Frames(5);
        squash.Cancel(10);
        FramesUntil(() => squash == null);
        Assert.Equal(0, Vector3.Distance(new(2), model.LocalScale), 0.001f);

        task_ModelScaleEffect.Entry(model, 20, new(5), eSCALE_EFFECT_MODE.HALF);
        Hand.Frames(30);
        Assert.Equal(0, Vector3.Distance(new(5), model.LocalScale), 0.001f);
    }

    [Fact]
    public void Stirred_food_keeps_its_speed_for_a_while_and_then_comes_to_rest()
    {
        var roll = new SceneObject("Batter").Add<MG005_Roll_Ingred>();
        Hand.Frames();
        roll.SetAddSpd(-2.1f);

        Hand.Frames(30);
        Assert.Equal(-2.1f, roll.GetSpd());
        Assert.Equal(360 - 30 * 4 * 2.1f, roll.Object.LocalAngles.Y, 0.5f);
        Hand.Frames(8);
        Assert.InRange(roll.GetSpd(), -1, -0.5f);
        FramesUntil(() => roll.GetSpd() == 0);
    }

    [Fact]
    public void A_rattling_lid_never_drifts_from_its_pot()
    {
        var lid = new SceneObject("Lid").At(0, 3, 0).Turned(0, 0, 10);
        var rattle = MG027_Steam_FutaAnim.AddComp(lid);
        rattle.SetHopAnim(10, new(0, 2, 0), -1, false);
        rattle.SetRollZMax(5, 20);
        Hand.Frames(5);
        Assert.Equal(5, lid.LocalPosition.Y, 0.1f);

        rattle.SetHopAnim(10, new(0, 2, 0), 2, true);
        Assert.InRange(FramesUntil(() => rattle == null), 19, 22);
        Assert.Equal(new(0, 3, 0), lid.LocalPosition);
        Assert.Equal(10, lid.LocalAngles.Z, 0.01f);
    }

    [Fact]
    public void A_hit_is_remembered_with_its_direction_until_noted()
    {
        var floor = new SceneObject("Floor");
        floor.Add(new BoxCollider { Size = new(10, 1, 10) });
        var food = new SceneObject("Food").At(0, 2, 0);
        food.Add(new BoxCollider { Size = Vector3.One });
        food.Add<RigidBody>();
        var hit = MG_TriggerModelFunc.SetInit(food);

        FramesUntil(hit.CheckHit);
        Assert.Equal(0, Vector3.Distance(Vector3.UnitY, hit.GetNormalVec()), 0.01f);
        hit.ResetHitData();
        Assert.Equal((false, Vector3.Zero), (hit.CheckHit(), hit.GetNormalVec()));
    }

    static SceneObject[] Stages(int count) =>
        [.. Enumerable.Range(0, count).Select(_ => new SceneObject("Stage").Showing(Mesh.Cube, Materials.Clay))];
}
