using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG656;

/// <summary>The holes of a tree from bottom to top. The red one is a little house, whose squirrels are impatient.</summary>
enum HOLE_TYPE { NONE, BLUE, GREEN, RED, MAX }

/// <summary>How long the squirrel of a hole waits, and what quick service is worth there.</summary>
/// <param name="Patience">Frames until it gets cross.</param>
/// <param name="CrossFrames">How long it is cross before it leaves. It still takes an acorn then.</param>
/// <param name="Ratings">Each holds for less than so many frames.</param>
sealed record SquirrelHole(
    float Patience, float CrossFrames, params (GAME_HOUSE_GOOD_DISP_KIND Kind, float Frames, int Points)[] Ratings)
{
    public const int I_MAX_HOLE = 3;

    static readonly Vector2[] VEC_POS_TREE_ARRAY = [new(-260, 0), new(0, 0), new(260, 0)];
    static readonly Vector2[] VEC_POS_HOLE_ARRAY = [new(0, -214), new(0, -44), new(0, 126)];

    static readonly SquirrelHole
        Usual = new(120, 40, (EXCELLENT, 32, 800), (GREAT, 76, 700), (NICE, 120, 600), (NONE, float.MaxValue, 500)),
        House = new(60, 20, (EXCELLENT, 12, 1600), (GREAT, 36, 1400), (NICE, 60, 1200), (NONE, float.MaxValue, 1000));

    public static int Trees => VEC_POS_TREE_ARRAY.Length;

    public static int Count => Trees * I_MAX_HOLE;

    /// <summary>From here on the service isn't rated any more.</summary>
    public float TooSlow => Ratings[^2].Frames;

    public static SquirrelHole Of(HOLE_TYPE type) => type == HOLE_TYPE.RED ? House : Usual;

    public static HOLE_TYPE TypeOf(int hole) => HOLE_TYPE.BLUE + hole;

    public static Vector2 PlaceOf(int tree, int hole) => VEC_POS_TREE_ARRAY[tree] + VEC_POS_HOLE_ARRAY[hole];

    public (GAME_HOUSE_GOOD_DISP_KIND Kind, int Points) Rate(float frames)
    {
        var (kind, _, points) = Array.Find(Ratings, rating => frames < rating.Frames);
        return (kind, points);
    }
}
