namespace Kelu.MiniGames.MG655;

/// <summary>
/// How each kind swims. Red fish dart and rest, black and white ones glide from arc to arc, and a golden one crosses the tank
/// once, in waves. Near the edge they mostly turn inwards.
/// </summary>
sealed partial class MG655_FishScooping_task_Fish
{
    const int F_MIN_MOVE_FISH = 70, F_MAX_MOVE_FISH = 200, I_RAND_WARNING_PER = 90, F_ROT_MOVE_FISH_B_W = 30;
    const int I_MIN_RAND_DISTANCE = 100, I_MAX_RAND_DISTANCE = 200;
    const float F_MOVE_CIRCLE_BACK_AREA = 300, F_TIME_BACK_RED = 60, F_TIME_MOVE_WHITE = 10, FlapFrames = 15;
    const float F_POS_OUT = 600, F_MOVE_WAVE_GOLD = 180, F_PER_ELLIPSE = 0.5f, F_TIME_MOVE_GOLD = 40;
    const float F_TIME_KIRA_FALLOW = 9, SparkleFrames = 40;

    /// <summary>The water in which they swim, and the middle of it, from which no way leads out.</summary>
    static readonly (int Left, int Right, int Bottom, int Top) Limit = (-330, 330, -250, 180), Warning = (-180, 180, -100, 30);

    static readonly float[] SwimByLevel = [90, 80, 70];

    Vector2 m_vecPosBaseMoveEnd;
    float _halfCircleFrames, m_fKiraTime;
    bool m_bDirectionRight, m_bGoldFishDirWid;

    bool IsOutside => IsBeyond(Limit, Place);

    float SwimFrames => SwimByLevel[m_eLevel] - (m_eType == FISH_TYPE.WHITE ? F_TIME_MOVE_WHITE : 0);

    /// <summary>A golden fish has got to the other side.</summary>
    bool HasCrossed => Vector2.Dot(Place - m_vecPosBaseMoveEnd, m_bGoldFishDirWid
        ? new(m_vecPosBaseMoveEnd.X, 0) : new(0, m_vecPosBaseMoveEnd.Y)) >= 0;

    static bool IsBeyond((int Left, int Right, int Bottom, int Top) area, Vector2 place) =>
        place.X < area.Left || place.X > area.Right || place.Y < area.Bottom || place.Y > area.Top;

    void StartStroke()
    {
        if (!IsBeyond(Warning, Place)) m_bInAgain = false;
        var (from, to) = Headings(inwards: m_bInAgain || qzRand.IsGetRandPer(I_RAND_WARNING_PER));
        m_fRotZ = qzRand.qzGetRand(from, to);
        int length = qzRand.qzGetRand(F_MIN_MOVE_FISH, F_MAX_MOVE_FISH);
        Swim(Step.Stroke, Place + new Vector2(length, 0).Rotated(m_fRotZ), SwimFrames);
    }

    /// <summary>Between which directions it may turn where it is, by the edges that are near.</summary>
    (int From, int To) Headings(bool inwards)
    {
        int across = Place.X < Warning.Left ? -1 : Place.X > Warning.Right ? 1 : 0;
        int up = Place.Y < Warning.Bottom ? -1 : Place.Y > Warning.Top ? 1 : 0;
        return (across, up) switch
        {
            (0, 1) => inwards ? (180, 360) : (0, 180),
            (1, 1) => inwards ? (180, 270) : (-90, 180),
            (1, 0) => inwards ? (90, 270) : (-90, 90),
            (1, -1) => inwards ? (90, 180) : (-180, 90),
            (0, -1) => inwards ? (0, 180) : (180, 360),
            (-1, -1) => inwards ? (0, 90) : (90, 360),
            (-1, 0) => inwards ? (-90, 90) : (90, 270),
            (-1, 1) => inwards ? (270, 360) : (0, 270),
            _ => (0, 360),
        };
    }

    void StartReturn()
    {
        m_fRotZ = AngleOf(-Place);
        Swim(Step.Return, new Vector2(-F_MOVE_CIRCLE_BACK_AREA, 0).Rotated(m_fRotZ), F_TIME_BACK_RED);
    }

    void StartArc()
    {
        if (!IsOutside) m_bInAgain = false;
        float heading = ChooseArc();
        int chord = qzRand.qzGetRand(I_MIN_RAND_DISTANCE, I_MAX_RAND_DISTANCE);
        Swim(Step.Arc, Place + new Vector2(chord, 0).Rotated(heading), SwimFrames);
        _halfCircleFrames = m_fMoveLimit;
        // Unless it is coming in, it ends somewhere in the second half.
        if (!m_bInAgain) m_fMoveLimit = qzRand.qzGetRand((int)m_fMoveLimit / 2, (int)m_fMoveLimit);
    }

    /// <summary>Chooses the side to which it bends, and answers where the half-circle leads.</summary>
    float ChooseArc()
    {
        if (m_bInAgain)
        {
            m_bDirectionRight = !m_bDirectionRight;
            return AngleOf(-Place);
        }
        float side = m_fRotZ + 90;
        bool endsLeft = LeadsToEdge(side + F_ROT_MOVE_FISH_B_W), endsRight = LeadsToEdge(side + 180 - F_ROT_MOVE_FISH_B_W);
        m_bDirectionRight = endsLeft == endsRight
            ? !qzRand.IsGetRandPer(50) : endsLeft == qzRand.IsGetRandPer(I_RAND_WARNING_PER);
        int turn = qzRand.qzGetRand(0, F_ROT_MOVE_FISH_B_W);
        return side + (m_bDirectionRight ? 180 - turn : turn);

        bool LeadsToEdge(float way) => IsBeyond(Warning, Place + new Vector2(I_MAX_RAND_DISTANCE, 0).Rotated(way));
    }

    void FollowArc()
    {
        var (middle, radius) = ((m_vecBasePos + m_vecPosMoveEnd) / 2, (m_vecPosMoveEnd - m_vecBasePos) / 2);
        float turn = (m_bDirectionRight ? -180 : 180) * m_fMoveTime / _halfCircleFrames;
        Place = middle - radius.Rotated(turn);
        m_fRotZ = AngleOf(radius) + turn + (m_bDirectionRight ? 90 : -90);
    }

    void StartCrossing()
    {
        m_bGoldFishDirWid = !qzRand.IsGetRandPer(50);
        float end = qzRand.IsGetRandPer(50) ? F_POS_OUT : -F_POS_OUT;
        m_vecPosBaseMoveEnd = m_bGoldFishDirWid
            ? new(end, qzRand.qzGetRand(Warning.Bottom, Warning.Top)) : new(qzRand.qzGetRand(Warning.Left, Warning.Right), end);
        Place = m_bGoldFishDirWid ? m_vecPosBaseMoveEnd with { X = -end } : m_vecPosBaseMoveEnd with { Y = -end };
        StartWave();
    }

    void StartWave()
    {
        m_bDirectionRight = !m_bDirectionRight;
        var way = Vector2.Normalize(m_vecPosBaseMoveEnd - Place);
        Swim(Step.Cross, Place + F_MOVE_WAVE_GOLD * way, F_TIME_MOVE_GOLD);
    }

    /// <summary>Half a wave, which is as flat as the side to which the fish crosses.</summary>
    void FollowWave(float share)
    {
        float heading = AngleOf(m_vecPosMoveEnd - m_vecBasePos), side = m_bDirectionRight ? -1 : 1;
        float angle = heading - 180 + 180 * side * share, reach = F_PER_ELLIPSE * F_MOVE_WAVE_GOLD / 2;
        var (straight, middle) =
            (Vector2.Lerp(m_vecBasePos, m_vecPosMoveEnd, share), (m_vecBasePos + m_vecPosMoveEnd) / 2);
        Place = m_bGoldFishDirWid
            ? straight with { Y = middle.Y + reach * Maths.Sin(angle) }
            : straight with { X = middle.X + reach * Maths.Cos(angle) };
        m_fRotZ = heading + side * (90 * share - 45);
    }

    void LeaveSparkles(float frames)
    {
        if (frames == 0) return;
        if (m_fKiraTime == 0) m_compKira.EntryPTLightEx_SeFrame(Object, bSe: false, SparkleFrames);
        m_fKiraTime += frames;
        if (m_fKiraTime > F_TIME_KIRA_FALLOW) m_fKiraTime = 0;
    }
}
