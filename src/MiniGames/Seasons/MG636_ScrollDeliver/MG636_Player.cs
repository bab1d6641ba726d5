namespace Kelu.MiniGames.MG636;

/// <summary>
/// Slides the hands in front of the next mat early, and waits where nothing is in the way as long as something is. Who slips
/// passes the child on the wrong side.
/// </summary>
sealed class MG636_Player : MiniGamePlayer<MG636_ScrollDeliver>
{
    const float SecondsToLook = 0.12f, SlideSeconds = 0.1f, Margin = 4, LaneWidth = 4, Outermost = 60;

    /// <summary>Beyond a mat the child stands; a little to the other side is safer.</summary>
    const float AwayFromChild = 3;

    /// <summary>
    /// How many frames ahead it looks out, and how far out of the way it would go for each that a crash comes later.
    /// </summary>
    const float Foresight = 40, CostAFrame = 20;

    const float SlideFrames = 9;

    public override string Scene => MG636_Scene.Name;

    /// <summary>Some mats lie where the hands are at the beginning.</summary>
    public override bool EarnsByWatching => true;

    static Vector3 Hands => Game.Hands.Place;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => !Game.Hands.IsFailed);
            if (NextMat() is not { } mat)
            {
                Hand.Frames();
                continue;
            }
            Think(SecondsToLook);
            Hand.Press(Hand.PlaceOf(Hands));
            bool slips = Slips();
            while (!mat.IsClear && !IsPast(mat) && !Game.Hands.IsFailed) SlideTo(Goal(mat, slips));
            Hand.Release();
            Hand.Frames(2);
        }
    }

    static Panel? NextMat() => Game.Panels.Where(static mat => !mat.IsClear && !IsPast(mat))
        .MaxBy(static mat => mat.Object.Position.Z);

    static bool IsPast(Panel mat) => mat == null || mat.Object.Position.Z > Game.Hands.GetJudgePos.Z;

    static float Goal(Panel mat, bool isCareless)
    {
        float x = mat.Object.Position.X, goal = x + AwayFromChild * MathF.Sign(x - mat.Child.Object.Position.X);
        if (isCareless) return 2 * mat.Child.Object.Position.X - x;
        var (best, least) = (goal, float.MaxValue);
        for (float lane = -Outermost; lane <= Outermost; lane += LaneWidth)
        {
            float cost = MathF.Abs(lane - goal) + CostAFrame * (Foresight - FramesUntilHit(lane));
            if (cost < least) (best, least) = (lane, cost);
        }
        return best;
    }

    /// <summary>When the hands would run into something if they slid there now.</summary>
    static float FramesUntilHit(float lane)
    {
        float frames = 0;
        while (frames < Foresight && !IsHitAfter(frames, float.Lerp(Hands.X, lane, MathF.Min(frames / SlideFrames, 1))))
            frames += 2;
        return frames;
    }

    static bool IsHitAfter(float frames, float x)
    {
        var aside = new Vector3(Hands.X - x, 0, 0);
        foreach (var thing in Game.Obstacles)
            if (Touches(thing.Volume!.Value, thing.Object.Position + aside + new Vector3(0, 0, frames * Game.Speed))) return true;
        if (Game.Bullet is not { } bullet) return false;
        var place = bullet.Object.Position + new Vector3(0, 0, frames * bullet.m_fBulletMoveSpd);
        return Touches(bullet.Volume, aside + place with { X = bullet.XAfter(frames) });
    }

    static bool Touches(Bounds volume, Vector3 place) =>
        Game.Hands.Touches(volume with { Size = volume.Size + new Vector3(Margin) }, place);

    void SlideTo(float x) => Hand.MoveTo(Hand.PlaceOf(Hands with { X = x }), SlideSeconds);
}
