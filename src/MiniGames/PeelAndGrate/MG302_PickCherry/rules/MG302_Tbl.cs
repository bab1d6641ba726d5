namespace Kelu.MiniGames.MG302;

/// <summary>How a flick went.</summary>
enum eMG302_INGRED_RESULT { _NONE, _SLOW, _GOOD, _GREAT, _FAST }

/// <summary>How a fruit of a pair lies, and how its stalk is turned to meet it.</summary>
sealed record MG302_CHERRY_DATA(Vector3 m_vec3Pos_Cherry, Vector3 m_vec3Rot_Cherry, Vector3 m_vec3Rot_CherryHeta) : IShared;

static class MG302_Tbl
{
    /// <summary>So many must go into the bowl.</summary>
    public const int Goal = 30;

    /// <summary>From the middle of the row.</summary>
    public static readonly Vector3[] Places = [new(-7.5f, 0, 0), Vector3.Zero, new(7.5f, 0, 0)];

    /// <summary>By game level, the frames after which an empty place is filled.</summary>
    public static readonly float[] s_fMG302AppWaitFrmTbl = [60, 30, 0];

    /// <summary>The run of good flicks that leads to the next game level.</summary>
    public static readonly int[] m_iMG302GameLevelTbl = [3, 6];

    /// <summary>By pose, the right and the left fruit.</summary>
    public static readonly MG302_CHERRY_DATA[][] Cherries =
    [
        [
            new(new(0.7f, 0, 0.16f), Vector3.Zero, new(0, 350, 0)),
            new(new(-0.71f, 1.58f, 0), new(339.06f, 0, 0), new(0.6f, 11.8f, 318.399f)),
        ],
        [
            new(new(0.52f, 1.3f, 0), new(347.57f, 5.08f, 5.4641f), new(342.81f, 347.04f, 0)),
            new(new(-0.9f, 0, 0), new(0, 333.14f, 0), new(0, 19, 0)),
        ],
        [
            new(new(1, 0, 0), Vector3.Zero, new(0, 354.79f, 0)),
            new(new(-1, 0, 0), new(0, 339.91f, 0), new(0, 15.14f, 0)),
        ],
    ];

    /// <summary>One of three alike, nearly.</summary>
    public static int DrawPose() => qzRand.qzGetRand(100) switch { < 33 => 0, < 66 => 1, _ => 2 };
}
