namespace Kelu.Tests;

// However a step ends, its result shows what was made, clear of stars, Kelu and "Retry".
public partial class EveryGameTests
{
    /// <summary>In design units, what the result puts at the top, at the right and into the lower left corner.</summary>
    const float Stars = 140, Kelu = 240, RetryWidth = 216, RetryHeight = 88;

    const int FramesToTheNextLook = 15;

    const float MostOfIt = 0.6f;

    const string TheClosedFridge = "MG118_PutFridge";

    /// <summary>Where the time can run out, also with the button held, the dish must be there.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(Steps))]
    public void ItsDishIsSeenWheneverTheTimeRunsOut(string scene)
    {
        int frames = 0;
        Launch.Open(scene);
        WaitForPlay();
        Play(scene, stars: 3, beforeFrame: _ =>
        {
            if (State == MG_STATE_DEF.RUN && _GameMainCommon.CheckTimeEndTiming() && ++frames % FramesToTheNextLook == 0)
                MustPictureDish();
        });
        MustPictureDishAtEnd();
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Steps))]
    public void ItsDishIsSeenWhenNothingIsDone(string scene)
    {
        Launch.Open(scene);
        WaitForPlay();
        Hand.Frames(2);
        MoveClock.EndClock();
        MustPictureDishAtEnd();
    }

    /// <summary>With the button held until then.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(Steps))]
    public void ItsDishIsSeenWhenHalfIsDone(string scene)
    {
        int heldFrames = 0;
        Launch.Open(scene);
        WaitForPlay();
        Play(scene, stars: 3, beforeFrame: input =>
        {
            if (MG_Count.getMgCntMaru() > 0 && input.Fingers.Count > 0 && ++heldFrames > 3) MoveClock.EndClock();
        });
        MustPictureDishAtEnd();
    }

    /// <summary>Where nothing is asked for, much is made all the same.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(SkillTests)), Trait("Speed", "Slow")]
    public void AChallengeShowsTheSameDishAsARecipe(string scene)
    {
        string ofRecipe = DishOf(PlayMode.Recipe);
        Assert.Equal(ofRecipe, DishOf(PlayMode.Challenge));

        string DishOf(PlayMode mode)
        {
            Restart();
            Launch.Open(scene, new() { Mode = mode });
            WaitForPlay();
            var player = GameContent.PlayerOf(scene)!;
            player.LongestChallenge = 20;
            player.PlayThrough(3, World.Step);
            MoveClock.EndClock();
            MustPictureDishAtEnd();
            return string.Join(", ", ((MiniGame)_GameMainCommon.s_GameMainObj!).Pictured.Select(static it => it.Name));
        }
    }

    /// <summary>
    /// After the last piece no star announces another, and "Well done!" is said over what was made, not over an empty place.
    /// Where that still waits hidden, the last piece is there.
    /// </summary>
    void MustEndBeforeDish(string scene)
    {
        Assert.Empty(Scenes.FindAll<eff_foodChange>());
        if (scene == TheClosedFridge) return;

        Hand.Wait(1);
        var camera = qzModel_CameraMain.Get_clsCamera()!;
        var dish = ((MiniGame)_GameMainCommon.s_GameMainObj!).Pictured;
        var places = (from model in Scenes.FindAll<MeshRenderer>()
                      where model.Enabled && model.Mesh != null && DishPhoto.Shows(dish, model.Object)
                      from position in model.Mesh!.Positions.ToArray()
                      select camera.WorldToViewport(Vector3.Transform(position, model.Object.Matrix))).ToList();
        int seen = places.Count(static place => place is { X: > 0 and < 1, Y: > 0 and < 1 });
        Assert.True(seen >= MostOfIt * places.Count, $"Only {seen} of {places.Count} points of the dish are in the picture.");
    }

    /// <summary>All that lies in a burnt liquid; what has run over doesn't burn.</summary>
    static void MustLookBurntWhereItBurnt()
    {
        var fresh = from liquid in Scenes.FindAll<Liquid>()
                    where liquid.Scorch >= 1
                    from thing in liquid.Object.Parent!.Children.ToArray()
                    where !thing.Name.StartsWith("tool_")
                    from part in thing.GetAllInTree<MeshRenderer>()
                    where part.Object.Name != "Spill" && part.SharedMaterial.Color.R > 0.5f
                    select part.Object.Path;
        Assert.Empty(fresh);
    }

    void MustPictureDishAtEnd()
    {
        Hand.WaitUntil(static () => State == MG_STATE_DEF.REP_BEF, LongestPlay);
        MustPictureDish();
    }

    static void MustPictureDish()
    {
        var dish = ((MiniGame)_GameMainCommon.s_GameMainObj!).Pictured;
        Assert.True(dish.Length > 0, "The game names no dish.");
        DishPhoto.Of(dish, () =>
        {
            var camera = qzModel_CameraMain.Get_clsCamera()!;
            Assert.DoesNotContain(Scenes.FindAll<QuadRenderer>(), it => it.Enabled && camera.Sees(it.Object.Layer));
            var models = Scenes.FindAll<MeshRenderer>().Where(it => it.Enabled && !it.ShadowOnly && it.Mesh != null
                && DishPhoto.Shows(dish, it.Object) && it.Object.Name != Tool.HandleName)
                .ToList();
            Assert.True(models.Count > 0, $"Nothing is to be seen of {string.Join(", ", dish.Select(static it => it.Path))}.");
            foreach (var model in models)
            {
                foreach (var position in model.Mesh!.Positions)
                {
                    var place = camera.WorldToScreen(Vector3.Transform(position, model.Object.Matrix));
                    var (x, y) = (place.X - Screen.Area.X, place.Y);
                    bool isFree = place.Z > camera.Near && x > 0 && y > 0 && y < qzSysDef.SCREEN_HEIGHT - Stars
                        && x < Screen.Width - Kelu && (x > RetryWidth || y > RetryHeight);
                    if (!isFree) Assert.Fail($"{model.Object.Path} is at {x:0}, {y:0}, {place.Z:0}.");
                }
            }
            return null!;
        });
    }
}
