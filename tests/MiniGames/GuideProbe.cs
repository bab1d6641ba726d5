using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.Tests.GuidesInSight;

namespace Kelu.Tests;

/// <summary>
/// Plays a game as somebody who waits to be shown, and holds every hand and arrow to its word: it is seen whole, leaves the
/// caption free, and whoever copies it gets an answer that is no scolding.
/// </summary>
/// <param name="open">Opens the game anew, always the same.</param>
/// <param name="player">Makes somebody who knows how to play it.</param>
sealed class GuideProbe(Action open, Func<MiniGamePlayer> player)
{
    const float FrameSeconds = 1 / 60f;

    /// <summary>Every so often the player rests for longer than the guides wait, from the first touch on.</summary>
    const int FramesOfRest = 150, FramesBetweenRests = 200, LongestPlay = 4000;

    /// <summary>Nobody copies a guide sooner, or gets an answer later.</summary>
    const int FramesToReact = 12, FramesToAnswer = 60, MostFramesOfCopying = 240;

    const float MostSecondsPale = 1;

    const int MostCopies = 8, FramesBetweenLooks = 6;

    readonly Dictionary<string, int> _firstSeen = [];
    readonly HashSet<string> _faults = [];
    bool _isDown;

    static bool IsPlaying => keluGameInfo.GET_MG_STATE() == MG_STATE_DEF.RUN;

    public IReadOnlyCollection<string> FindFaults()
    {
        PlayHesitantly(Watch);
        foreach (var (guide, frame) in _firstSeen.OrderBy(seen => seen.Value).Take(MostCopies)) Copy(guide, frame);
        return _faults;
    }

    static string NameOf(MG_Line guide) => $"{guide.pno} while the caption says {Saying}";

    static Vector2[] PathOf(MG_Line guide) => guide.mdl.Get<StrokeGuide>() is { } stroke
        ? [.. Enumerable.Range(0, 13).Select(i => Hand.PlaceOf(stroke.PlaceOnPath(i / 12f), guide.mdl.Layer))]
        : [Hand.PlaceOf(guide.mdl.Position, guide.mdl.Layer)];

    static Rect AreaOf(SceneObject band)
    {
        var shown = band.GetAllInTree<SpriteRenderer>().Select(part => part.Bounds).Aggregate((all, one) => all.Union(one));
        Vector2 one = Hand.PlaceOf(shown.Min, band.Layer), other = Hand.PlaceOf(shown.Max, band.Layer);
        return Rect.Between(Vector2.Min(one, other), Vector2.Max(one, other));
    }

    /// <summary>All that can be seen of the game but its guides and captions.</summary>
    static int Looks()
    {
        var hash = new HashCode();
        foreach (var renderer in Scenes.Find<keluGameContorl>()!.Object.GetAllInTree<Renderer>())
        {
            if (!renderer.IsRunning || renderer is GuideRenderer) continue;
            hash.Add(renderer.Object.Matrix);
            hash.Add(renderer.Material.Color);
            hash.Add((renderer as MeshRenderer)?.Mesh);
            hash.Add((renderer as SpriteRenderer)?.Sprite);
        }
        return hash.ToHashCode();
    }

    void Watch(int frame)
    {
        if (!IsPlaying) return;
        foreach (var guide in Meant)
        {
            string name = NameOf(guide);
            var path = PathOf(guide);
            if (!Array.TrueForAll(path, Screen.Area.Contains)) _faults.Add($"{name} leads out of the window");
            if (ShownCaption is { } caption && Array.Exists(path, AreaOf(caption.Band!).Contains))
                _faults.Add($"{name} lies on the caption");
            // A finger that is held down and moves shows more than one stroke.
            if (!_isDown && !guide.IsHeld) _firstSeen.TryAdd(name, frame);
        }
    }

    /// <summary>
    /// Plays up to the frame once more, and compares what follows from the copied gesture with what follows from none.
    /// </summary>
    void Copy(string name, int frame)
    {
        var touched = LookOn(copies: true);
        var untouched = LookOn(copies: false);
        if (!touched.IsTold && touched.Looks.SequenceEqual(untouched.Looks.Take(touched.Looks.Count)))
            _faults.Add($"{name} is copied without an answer");
        foreach (string scolding in touched.Scolding.Except(untouched.Scolding))
            _faults.Add($"{name} is copied and answered by {scolding}");

        (List<int> Looks, HashSet<string> Scolding, bool IsTold) LookOn(bool copies)
        {
            bool isTold = false;
            var looks = new List<int>();
            var scolding = new HashSet<string>();
            int frames = 0, framesAfter = 0;
            string? saying = null;
            PlayHesitantly(now =>
            {
                if (now != frame) return;
                var hand = new Hand(RunFrame);
                hand.Frames(FramesToReact);
                // It may blink, and pales while it isn't meant.
                MG_Line? guide = null;
                hand.TryWaitUntil(() => (guide = Meant.FirstOrDefault(guide => NameOf(guide) == name)) != null,
                    MostSecondsPale);
                isTold = guide == null;
                if (guide == null) throw new OperationCanceledException();
                if (copies) new Newcomer(guide).PlayThrough(3, RunFrame);
                else hand.Frames(MostFramesOfCopying);
                throw new OperationCanceledException();
            });
            return (looks, scolding, isTold);

            void RunFrame(FrameInput input, float seconds)
            {
                World.Current.Step(input, seconds);
                if (++frames % FramesBetweenLooks == 0) looks.Add(Looks());
                if (ShownCaption is { IsWarning: true }) scolding.Add(Saying);
                // Who is told something new leaves off.
                if (input.Fingers.Count > 0) saying ??= Saying;
                isTold = saying is not null && Saying != saying;
                framesAfter = saying is not null && input.Fingers.Count == 0 ? framesAfter + 1 : 0;
                if (isTold || framesAfter > FramesToAnswer) throw new OperationCanceledException();
            }
        }
    }

    void PlayHesitantly(Action<int> afterFrame)
    {
        int frame = 0, restAt = 0;
        _isDown = false;
        open();
        try
        {
            player().PlayThrough(3, RunFrame);
        }
        catch (OperationCanceledException)
        {
        }

        void RunFrame(FrameInput input, float seconds)
        {
            bool presses = input.Fingers.Count > 0 && !_isDown;
            for (int left = FramesOfRest; presses && frame >= restAt && left > 0; left--) Step(new());
            if (presses && frame >= restAt) restAt = frame + FramesBetweenRests;
            _isDown = input.Fingers.Count > 0;
            Step(input);
        }

        void Step(FrameInput input)
        {
            if (frame > LongestPlay) throw new OperationCanceledException();
            World.Current.Step(input, FrameSeconds);
            afterFrame(frame++);
        }
    }

    /// <summary>Knows nothing but what the guide shows.</summary>
    sealed class Newcomer(MG_Line guide) : MiniGamePlayer
    {
        public override string Scene => Scenes.Current;

        /// <summary>Two hands that press at the same time are copied with two fingers.</summary>
        protected override void Play()
        {
            var others = Meant
                .Where(other => other != guide && guide.pno == MG_LINE_PAT_PRESS && other.pno == guide.pno).ToArray();
            for (int i = 0; i < others.Length; i++) Hand.Place(PathOf(others[i])[0], finger: i + 1);
            Follow(guide);
            for (int i = 0; i < others.Length; i++) Hand.Release(i + 1);
        }
    }
}
