using static Kelu.Game.MG_RANK_DEF;

namespace Kelu.Tests;

/// <summary>
/// What every mini-game must make of touches that are not a good player's. A play is recorded and repeated up to one of its
/// gestures, which is then made differently. <c>./test MG001</c> runs one game's cases.
/// </summary>
public class EveryTouchTests : MiniGameTest
{
    const int FramesPerSecond = 60, LongestRecord = 25 * FramesPerSecond, MostGestures = 8;

    /// <summary>So many things at least have moved, come or gone when the game has answered.</summary>
    const int Answer = 6;

    const float Drag = 30;

    /// <summary>The share of the points that luck may take.</summary>
    const float AsMuch = 0.8f;

    readonly List<Vector2?> _record = [];

    public static TheoryData<string> Games => EveryGameTests.Games;

    /// <summary>Many double-click wherever a click is asked for.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(Games)), Trait("Speed", "Slow")]
    public void ADoubleClickEarnsAsMuchAsAClick(string scene)
    {
        int once = Earn(clicksTwice: false), twice = Earn(clicksTwice: true);
        Assert.True(twice >= AsMuch * once, $"Single clicks earn {once}, double-clicks {twice}.");

        int Earn(bool clicksTwice)
        {
            Open(scene, EASY);
            WaitForPlay();
            var player = GameContent.PlayerOf(scene)!;
            player.IsOrdinary = true;
            var clicks = new DoubleClicks(World.Step, onlyTakesTime: !clicksTwice);
            player.PlayThrough(3, new OrdinaryHand(clicks.RunFrame).RunFrame);
            return Launch.IsScoreGame(scene) ? keluGameInfo.GET_CHALLENGE_SCORE() : keluGameInfo.GET_GAME_SCORE().Stars();
        }
    }

    /// <summary>Touch pads send taps that last a single frame.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(Games)), Trait("Speed", "Slow")]
    public void ATapOfASingleFrameDragsNothing(string scene)
    {
        foreach (var (press, _) in Record(scene).Where(IsDrag).Take(MostGestures))
        {
            int[] moments = [press + 20, press + 60, press + 120];
            var without = Replay(scene, moments, frame => frame < press ? _record[frame] : null);
            int tap = Difference(without, Replay(scene, moments, frame => Until(press + 6, frame)));
            int flash = Difference(without, Replay(scene, moments, frame => Until(press + 1, frame)));
            Assert.True(flash <= 2 * tap + Answer, $"A tap at {_record[press]} in frame {press} does as much as a drag.");

            Vector2? Until(int end, int frame) => frame < press ? _record[frame] : frame < end ? _record[press] : null;
        }

        bool IsDrag((int Press, int Lift) gesture) => _record[gesture.Press..gesture.Lift]
            .Exists(place => Vector2.Distance(place!.Value, _record[gesture.Press]!.Value) >= Drag);
    }

    /// <summary>Who is asked to hold something, and does so already, need not let go first.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(Games)), Trait("Speed", "Slow")]
    public void AHoldMayBeginBeforeItIsAskedFor(string scene)
    {
        const int ShortestHold = 12, FramesEarly = 90, FramesAfterAClick = 20;
        int free = 0, holds = 0;
        foreach (var (press, lift) in Record(scene))
        {
            int early = Math.Max(press - FramesEarly, free);
            free = lift + FramesAfterAClick;
            if (lift - press < ShortestHold || early >= press || holds == MostGestures) continue;

            int[] moments = [lift + 5, lift + 40];
            var without = Replay(scene, moments, frame => frame < press ? _record[frame] : null);
            int usual = Difference(without, Replay(scene, moments, frame => frame < lift ? _record[frame] : null));
            if (usual <= 2 * Answer) continue;
            int held = Difference(without, Replay(scene, moments, frame =>
                frame >= lift ? null : frame >= early && frame < press ? _record[press] : _record[frame]));
            Assert.True(2 * held >= usual, $"Who holds {_record[press]} from frame {early} on instead of {press} is ignored.");
            holds++;
        }
    }

    /// <summary>Where the same is asked for time and again, one may hold on in between.</summary>
    [Theory, Trait("Speed", "Slow")]
    [InlineData("MG031_CutFish"), InlineData("MG048_MakeBall"), InlineData("MG052_Nobasu"), InlineData("MG080_DropModel")]
    [InlineData("MG123_HotDog"), InlineData("MG177_HandNobasu"), InlineData("MG241_NamaHam"), InlineData("MG310_Wagiri")]
    [InlineData("MG321_DrawFace")]
    public void WhoNeverLetsGoWinsAsWell(string scene)
    {
        const int FramesToSlide = 10;
        Vector2? held = null;
        bool hasLifted = false;
        Open(scene);
        GameContent.PlayerOf(scene)!.PlayThrough(3, (input, seconds) =>
        {
            Vector2? finger = input.Fingers is [var first, ..] ? first.Position : null;
            if (hasLifted && finger is { } next && held is { } last)
                for (int i = 1; i < FramesToSlide; i++) Run(Vector2.Lerp(last, next, (float)i / FramesToSlide), seconds);
            hasLifted = finger == null;
            Run(held = finger ?? held, seconds);
        });
        Assert.Equal(3, keluGameInfo.GET_GAME_SCORE().Stars());

        void Run(Vector2? finger, float seconds)
        {
            var input = new FrameInput();
            if (finger is { } place) input.Fingers.Add(new(0, place));
            World.Step(input, seconds);
        }
    }

    static int Difference(List<Dictionary<string, int>> one, List<Dictionary<string, int>> other) =>
        one.Zip(other, static (before, after) =>
            before.Sum(thing => Math.Max(0, thing.Value - after.GetValueOrDefault(thing.Key)))
            + after.Sum(thing => Math.Max(0, thing.Value - before.GetValueOrDefault(thing.Key)))).Sum();

    /// <summary>What there is, and where.</summary>
    static Dictionary<string, int> Look()
    {
        var things = new Dictionary<string, int>();
        foreach (var thing in Scenes.AllObjects())
        {
            if (!thing.Active) continue;
            string key = FormattableString.Invariant(
                $"{thing.Name} {thing.Position.X:0.0} {thing.Position.Y:0.0} {thing.Position.Z:0.0}");
            things[key] = things.GetValueOrDefault(key) + 1;
        }

        return things;
    }

    /// <summary>Lets the game's player play for a while, and answers the frames in which it pressed and lifted.</summary>
    List<(int Press, int Lift)> Record(string scene)
    {
        int start = 0;
        Open(scene);
        try
        {
            Play(scene, stars: 3, beforeFrame: input =>
            {
                if (State != MG_STATE_DEF.RUN) start = _record.Count;
                if (_record.Count > start + LongestRecord) throw new OperationCanceledException();
                _record.Add(input.Fingers is [var finger, ..] ? finger.Position : null);
            });
        }
        catch (OperationCanceledException)
        {
        }

        var gestures = new List<(int, int)>();
        for (int i = 1; i < _record.Count; i++)
        {
            if (_record[i] == null || _record[i - 1] != null) continue;
            int lift = _record.FindIndex(i, static finger => finger == null);
            gestures.Add((i, lift < 0 ? _record.Count : lift));
        }

        return gestures;
    }

    List<Dictionary<string, int>> Replay(string scene, int[] moments, Func<int, Vector2?> finger)
    {
        var seen = new List<Dictionary<string, int>>();
        var input = new FrameInput();
        Open(scene);
        for (int frame = 0; frame <= moments[^1]; frame++)
        {
            input.Fingers.Clear();
            if (finger(frame) is { } place) input.Fingers.Add(new(0, place));
            World.Step(input, 1f / FramesPerSecond);
            if (moments.Contains(frame)) seen.Add(Look());
        }

        return seen;
    }

    void Open(string scene, MG_RANK_DEF difficulty = NORMAL)
    {
        Tolerate("no se source");
        Restart();
        var mode = Launch.IsScoreGame(scene) ? PlayMode.Challenge : PlayMode.Recipe;
        Launch.Open(scene, new() { Mode = mode, Difficulty = difficulty });
    }
}
