/*
 * Plays the fridge game by itself: it drags groceries until the game lets the dish be put in, and
 * for three stars then follows the guide with the dish. Each drag comes from BestMove, which tries
 * the groceries at places along both shelves, drops those that IsFree refuses and ranks the rest
 * by WidestGap.
 */
namespace Kelu.MiniGames.MG118;

/// <summary>Moves the one grocery that makes the widest gap, and drags the dish in. For no star it does nothing.</summary>
sealed class MG118_Player : MiniGamePlayer<MG118_Main>
{
    const float Step = 0.5f;

    public override string Scene => MG118_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "It must be seen which food stands in the way.";

    static Shelves Shelves => Game.Shelves;

    /// <summary>An unfinished play earns a star if there is a gap, and the freezer always has one.</summary>
    public override bool CanEarn(int stars, int variant) => stars is 1 or 3 || (stars == 0 && variant != 1);

    protected override void Play()
    {
        if (Stars == 0) return;

        Hand.WaitUntil(() => Game.IsWaitingForTouch);
        Think(0.3f);
        while (!Game.m_cmpIngred.IsPutEnable())
        {
            var (grocery, place) = BestMove();
            Drag(Middle(grocery, grocery.Object.LocalPosition), Middle(grocery, place));
            // The game searches for a gap only after the release, so it needs some frames before
            // the loop asks again.
            Hand.Wait(0.4f);
        }
        // For one star the gap is enough: the dish stays outside, and Grade gives BAD instead of
        // BAD_ZERO when time runs out.
        if (Stars < 3) return;

        Think(0.2f);
        Follow(Guide!);
        Hand.Wait(0.2f);
    }

    static Vector2 Middle(MG118_Tools grocery, Vector3 place) =>
        Hand.PlaceOf(Game.Object.PointToWorld(place + grocery.m_fSelfBoundY * Vector3.UnitY));

    /// <summary>
    /// Gaps count only up to the width of the dish plus 2; among those the shortest way wins. With
    /// a half width of 5 the limit is 12, so gaps of 14 and 20 are equal. First throws if no move
    /// is left.
    /// </summary>
    static (MG118_Tools Grocery, Vector3 Place) BestMove() => (
        from grocery in Game.m_cmpListTools
        from up in (bool[])[true, false]
        from i in Enumerable.Range(0, (int)((Shelves.Left - Shelves.Right) / Step) + 1)
        let place = new Vector3(Shelves.Right + Step * i, Shelves.HeightOf(up), 0)
        where IsFree(grocery, place, up)
        let gap = WidestGap(grocery, place, up)
        let way = Vector3.Distance(place, grocery.Object.LocalPosition)
        where way > 3
        orderby Math.Min(gap, 2 * Game.m_cmpIngred.m_fSelfBoundX + 2) descending, way
        select (grocery, place)).First();

    /// <summary>
    /// The extra 0.3 keeps it clear of its neighbours, so that AdjustTools doesn't push it aside or
    /// send it back.
    /// </summary>
    static bool IsFree(MG118_Tools grocery, Vector3 place, bool up) =>
        place.X + grocery.m_fSelfBoundX <= Shelves.Left && place.X - grocery.m_fSelfBoundX >= Shelves.Right
        && Game.m_cmpListTools.TrueForAll(other => other == grocery || other.m_bIsUp != up
            || MathF.Abs(other.Object.LocalPosition.X - place.X) > other.m_fSelfBoundX + grocery.m_fSelfBoundX + 0.3f);

    /// <summary>
    /// Measures as CheckNeighbor does, but with the grocery already at its new place, and must be
    /// changed together with it.
    /// </summary>
    static float WidestGap(MG118_Tools moved, Vector3 place, bool up)
    {
        float widest = 0;
        foreach (bool shelf in (bool[])[true, false])
        {
            var row = Game.m_cmpListTools.Where(grocery => grocery != moved && grocery.m_bIsUp == shelf)
                .Select(grocery => (grocery.Object.LocalPosition.X, grocery.m_fSelfBoundX)).ToList();
            if (shelf == up) row.Add((place.X, moved.m_fSelfBoundX));
            if (row.Count == 0) continue;

            float from = Shelves.Left + Shelves.Overhang;
            foreach (var (x, half) in row.OrderByDescending(item => item.X))
            {
                widest = Math.Max(widest, from - x - half);
                from = x - half;
            }
            widest = Math.Max(widest, from - Shelves.Right + Shelves.Overhang);
        }
        return widest;
    }

    void Drag(Vector2 from, Vector2 to)
    {
        Hand.Press(from);
        Hand.MoveTo(to, 0.5f);
        Hand.Frames(2);
        Hand.Release();
    }
}
