/*
 * Follows effects that add copies, parts or movement to a model, from their first frames to the
 * state they leave behind. Tests build small templates in code, start the task on them, step an
 * exact number of frames and read positions, colours, names or child counts. The frame counts are
 * part of the expectations, so a change in a task's timing shows up as a wrong position or count.
 * Shown, Circles and Walker are small helpers for counting copies and building figures.
 */
namespace Kelu.Tests;

/// <summary>Bubbles, trails, meteors, thought bubbles and what else changes a model's looks.</summary>
public class SkyAndSeaTests : EffectTest
{
    [Fact]
    public void A_string_of_bubbles_shrinks_from_the_first_and_leaves_nothing()
    {
        var bubbles = eff_EF_bubble_00.SetInit(null, eff_PT_Common.LoadEfSprite(eRES_EFF_EFS.EFS_Bubble_00_00)!);
        var column = bubbles.entryOne(new(5, -200, 0), Vector3.One, 800, 120, 5, 32, 120);

        Hand.Frames(4 * 21 + 2);
        var strings = column.Object.Children.ToArray();
        // After 86 frames the five bubbles hang 30 apart below the column's origin, from 0 to
        // -120.
        Assert.Equal([0, -30, -60, -90, -120], strings.Select(bubble => MathF.Round(bubble.LocalPosition.Y)));
        Assert.InRange(strings[4].LocalScale.X, 0.1f, 0.21f);
        // The column started at -200, so it has risen by 500 to 660 by now.
        Assert.InRange(column.Object.LocalPosition.Y, 300, 460);

        Hand.Frames(60);
        Assert.Equal(0, bubbles.Object.Children.Length);
    }

    [Fact]
    public void Screen_bubbles_come_from_below_after_two_seconds()
    {
        var bubbles = eff_EF_bubble_00.SetInit(null, eff_PT_Common.LoadEfSprite(eRES_EFF_EFS.EFS_Bubble_00_00)!);
        bubbles.entryScreen(0, 3);

        Hand.Frames(115);
        // Nothing may exist after 115 frames and exactly one bubble after 125, which brackets the
        // start at about frame 120.
        Assert.Equal(0, bubbles.Object.Children.Length);
        Hand.Frames(10);
        Assert.InRange(Assert.Single(bubbles.Object.Children.ToArray()).LocalPosition.Y, -320, -280);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void A_trail_grows_only_while_its_star_moves(int buffer)
    {
        var star = Flat();
        var picture = SceneObject.Template(() => new SceneObject("Copy")
            .Add(new SpriteRenderer { Sprite = Sprite.White }).Object);
        var trail = task_ModelAfterImage.Entry(Flat(), star, 0, picture);
        // With a buffer the copies are made in advance and reused, which also limits the length of
        // the trail: six moves show six copies without one, but four with a buffer of 4.
        if (buffer > 0) trail.MakeBuffer(buffer);
        Hand.Frames(5);
        Assert.Equal(0, Shown());

        for (int i = 0; i < 6; i++)
        {
            star.LocalPosition += new Vector3(10, 0, 0);
            Hand.Frames(1);
        }
        Assert.Equal(buffer > 0 ? buffer : 6, Shown());

        Hand.Frames(30);
        // Buffered copies stay as inactive children for reuse, while unbuffered ones are removed.
        // This is why Shown counts active children and not all of them.
        Assert.Equal((0, buffer), (Shown(), trail.Object.Children.Length));

        int Shown() => trail.Object.Children.ToArray().Count(copy => copy.Active);
    }

    [Fact]
    public void A_trail_ends_at_the_limits()
    {
        var star = Flat();
        var trail = task_ModelAfterImage.Entry(Flat(), star, 0, Sprite.White);
        trail.SetDisp_LimitMinMax(new(-100, -100, -1), new(25, 100, 1));
        Hand.Frames(2);
        for (int i = 0; i < 6; i++)
        {
            star.LocalPosition += new Vector3(10, 0, 0);
            Hand.Frames(1);
        }
        // The star passes x = 10 to 60 in steps of 10, but the limit is 25, so copies remain at 10
        // and 20 alone.
        Assert.Equal([10, 20], trail.Object.Children.ToArray().Select(copy => copy.Position.X));
    }

    [Fact]
    public void A_thought_bubble_opens_in_its_colours_and_closes()
    {
        var template = SceneObject.Template(() => new SceneObject("Bubble")
            .Add(new task_MG_Fukidashi { m_objPrefab = [SceneObject.Template(Circles)] }).Object);
        var bubble = task_MG_Fukidashi.Entry(template, Flat(), new(1, 2, 3), task_MG_Fukidashi.FUKIDASHI_TYPE.THINK);
        var star = new SceneObject("Star");
        bubble.SetScale(new(2));
        bubble.SetThinkColorType(task_MG_Fukidashi.THINK_COLOR_TYPE.BLUE);
        bubble.SetIncludeObj(star);
        bubble.SetAppear();

        Assert.InRange(FramesUntil(bubble.IsAppear), 10, 14);
        // No frame has passed since the wait saw true, so reading the flag also clears it: the
        // appearance is reported once.
        Assert.False(bubble.IsAppear());
        var large = star.Parent!;
        Assert.Equal(new Color32(10, 20, 128), (Color32)large.Get<SpriteRenderer>()!.Color);
        // The scale of 2 sits on the circle's parent, not on the circle or the star, so the star's
        // local position is unaffected by it.
        Assert.Equal((new(50, 90, -1), 2f), (star.LocalPosition, large.Parent!.LocalScale.X));

        bubble.SetExit();
        Assert.InRange(FramesUntil(bubble.IsEnd), 10, 14);
        // Closing shrinks the object one level further up, separate from the one that carries the
        // chosen scale.
        Assert.Equal(0, large.Parent!.Parent!.LocalScale.X, 0.001f);

        static SceneObject Circles()
        {
            var root = new SceneObject("Circles");
            for (int i = 0; i < 3; i++)
                root.AddChild($"tex_EFS_hukidasi_00_01_{i:00}").Add(new SpriteRenderer { Sprite = Sprite.White });
            return root;
        }
    }

    [Fact]
    public void A_picture_is_cut_into_parts_that_make_it_up()
    {
        var quad = SceneObject.Template(() => new SceneObject("Quad").Showing(Mesh.Quad, Materials.Clay));
        var split = task_ModelSplit.EntryModelSplit(quad, new(7, 0, 0), Vector3.One, 3, 2, 300, Flat());
        Hand.Frames();

        var (first, last) = (split.Get_ObjOPart(0)!, split.Get_ObjOPart(5)!);
        // Three columns and two rows over 300 units make parts 100 wide and 150 high. Numbering
        // starts at the top left, (0, 150), and ends at the bottom right, (200, 0).
        Assert.Equal(("Part_1", new Vector3(0, 150, 1), "Part_6", new Vector3(200, 0, 1)),
            (first.Name, first.LocalPosition, last.Name, last.LocalPosition));
        // The parent is shifted by half that span, (-100, -75), which centres the parts on the
        // object's own position.
        Assert.Equal((new(-100, -75, 0), new(7, 0, 0)), (first.Parent!.LocalPosition, split.Object.LocalPosition));
        var uvs = first.Get<MeshRenderer>()!.Mesh!.Uvs.ToArray();
        // The first part shows its own piece of the picture: the left third and the upper half.
        Assert.Equal((0, 1f / 3, 0.5f, 1), (uvs.Min(uv => uv.X), uvs.Max(uv => uv.X), uvs.Min(uv => uv.Y), uvs.Max(uv => uv.Y)));
        Assert.Null(split.Get_ObjOPart(6));
        AssertLogged("Indexが大きいです");
    }

    [Theory]
    [InlineData("chara_02_00", "0121")]
    [InlineData("chara_10_00", "0120")]
    public void A_walker_turns_its_poses_in_its_own_way(string name, string order)
    {
        var template = SceneObject.Template(() => Walker(name));
        var walker = keluCharacter.Entry(template, null);
        walker.SetAnimBody(keluCharacter.ANIM_NO_BODY.RUN);
        walker.SetAnimHead(keluCharacter.ANIM_NO_HEAD.JOY);
        // Two frames let the walker start and seven more move the sample away from a pose change;
        // after that a pose is read every 15 frames.
        Hand.Frames(2 + 7);

        // The query advances the game while it is read, so it must be enumerated just once. The
        // figures differ in name alone: one swings back through pose 1, the other starts again at
        // 0.
        Assert.Equal(order, string.Concat(Enumerable.Range(0, 4).Select(_ =>
        {
            var shown = Assert.Single(walker.GetObj().Children.ToArray(),
                child => child.Active && child.Name.StartsWith("body", StringComparison.Ordinal));
            // The chosen head has to hang on whichever body is showing, so it must move along at
            // each change of pose.
            Assert.Equal("head_01_00", Assert.Single(shown.Child("pos_head_00")!.Children.ToArray()).Name);
            Hand.Frames(15);
            return shown.Name[^1];
        })));
    }

    [Theory]
    [InlineData(-6)]
    [InlineData(6)]
    public void A_bumped_head_comes_back_exactly(float distance)
    {
        var board = new SceneObject("Board").At(3, 0, 0);
        var lettuce = board.AddChild("Lettuce", new(0, 5, 0)).Turned(0, 30, 0);
        lettuce.Showing(Mesh.Cube, Materials.Clay);
        var bump = keluBumpMoveMdl.Entry(lettuce, distance)!;
        bump.Set_Resources(Load(eRES_EFF_CUSTOM_EFFECT.pPT_Shock_00), Load(eRES_EFF_CUSTOM_EFFECT.pPT_EF_shock_07_01));

        Hand.Frames(8);
        // The product is positive when the model moves to the side given by the sign of the
        // distance, so one check serves both directions.
        Assert.True(lettuce.LocalPosition.X * distance > 0);
        Assert.InRange(FramesUntil(bump.IsEnd), 50, 150);

        // The position must match exactly and no RigidBody may remain on the model, whereas angle
        // and scale are allowed a small rounding error.
        Assert.Equal((new(0, 5, 0), null), (lettuce.LocalPosition, lettuce.Get<RigidBody>()));
        Assert.Equal(30, lettuce.LocalAngles.Y, 0.01f);
        Assert.Equal(0, Vector3.Distance(Vector3.One, lettuce.LocalScale), 0.01f);
    }

    /// <summary>
    /// Builds the least a walker needs: bodies with a head mount, loose heads beside them, and the
    /// component added last, when its parts are in place. The root's name matters because the order
    /// of poses depends on it.
    /// </summary>
    static SceneObject Walker(string name)
    {
        var root = new SceneObject(name);
        foreach (var pose in new[] { "00_00", "00_01", "00_02", "01_00", "02_00" })
            root.AddChild($"body_{pose}").AddChild("pos_head_00");
        foreach (var pose in new[] { "00_00", "01_00", "02_00" }) root.AddChild($"head_{pose}");
        return root.Add<keluCharacter>().Object;
    }
}
