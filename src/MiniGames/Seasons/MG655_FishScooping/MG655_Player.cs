using Fish = Kelu.MiniGames.MG655.MG655_FishScooping_task_Fish;
using Scoop = Kelu.MiniGames.MG655.MG655_FishScooping_task_Player;

namespace Kelu.MiniGames.MG655;

/// <summary>
/// Dips where no fish is near, slides the scoop below the nearest ones, and lets go once they lie inside. An ordinary player is
/// slower, doesn't wait for a free place, and takes single fish.
/// </summary>
sealed class MG655_Player : MiniGamePlayer<MG655_FishScooping>
{
    const float SecondsToLook = 0.1f, LongestWait = 0.7f, LongestChase = 2.5f, Speed = 1100, OrdinarySpeed = 500, Margin = 10;

    /// <summary>So far a player would go for one more fish.</summary>
    const float WorthOfAFish = 260;

    /// <summary>From the finger to the middle of the paper.</summary>
    static readonly Vector2 Handle = new(0, 110);

    readonly List<Fish> _inReach = [];

    public override string Scene => MG655_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.Scoop.IsTouchOn && SeeFish());
            Think(SecondsToLook);
            Hand.TryWaitUntil(() => SeeFish() && (IsOrdinary || Frightened(FindFreePlace()) == 0), LongestWait);
            var place = FindFreePlace();
            Hand.Press(OnScreen(place));
            Hand.Wait(Scoop.F_TIME_POI_SINK / 60 + 0.03f);
            if (!Slips()) Chase(place);
            Hand.Release();
            Hand.Frames(2);
        }
    }

    static Vector2 OnScreen(Vector2 scoop) => Hand.PlaceOf(new Vector3(scoop - Handle, 0), Ui.Layer);

    bool SeeFish()
    {
        _inReach.Clear();
        _inReach.AddRange(Game.Fish.Where(static fish =>
            fish != null && MathF.Abs(fish.Place.X) < 420 && fish.Place.Y is > -260 and < 240));
        return _inReach.Count > 0;
    }

    void Chase(Vector2 scoop)
    {
        for (float time = 0; time < LongestChase && Game.Scoop.IsInWater && SeeFish(); time += 1f / 60)
        {
            var goal = IsOrdinary ? _inReach.MinBy(fish => Vector2.Distance(fish.Place, scoop))!.Place : FindCatch(scoop);
            if (CountIn(scoop) >= CountIn(goal)) return;
            var way = goal - scoop;
            scoop += way * MathF.Min((IsOrdinary ? OrdinarySpeed : Speed) / 60 / way.Length(), 1);
            Hand.MoveTo(OnScreen(scoop), 1f / 60);
        }
    }

    /// <summary>Below a fish or between two.</summary>
    Vector2 FindCatch(Vector2 scoop) => (
        from one in _inReach from other in _inReach select (one.Place + other.Place) / 2)
        .MaxBy(place => WorthOfAFish * CountIn(place) - Vector2.Distance(place, scoop));

    int CountIn(Vector2 scoop) =>
        _inReach.Count(fish => Vector2.Distance(fish.Place, scoop) < Scoop.F_RAD_POI - fish.Radius - Margin);

    int Frightened(Vector2 scoop) =>
        _inReach.Count(fish => Vector2.Distance(fish.Place, scoop) < Scoop.F_RAD_POI + fish.Radius + 32);

    /// <summary>Where the fewest would flee, and another one isn't far. The pointer keeps off caption and pause button.</summary>
    Vector2 FindFreePlace() => (
        from x in Enumerable.Range(-6, 13) from y in Enumerable.Range(-3, 8) select new Vector2(50 * x, 50 * y))
        .MinBy(place => 500 * Frightened(place) + _inReach.Min(fish => Vector2.Distance(fish.Place, place)));
}
