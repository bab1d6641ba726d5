namespace Kelu.MiniGames.MG666;

/// <summary>What comes along between the parts that fit.</summary>
enum MAKE_PARTS_TYPE
{
    /// <summary>Other parts of this very car.</summary>
    TYPE_A,

    /// <summary>Parts for the right place with another look.</summary>
    TYPE_B,

    /// <summary>Any part with any look.</summary>
    TYPE_C,
}

/// <summary>How much a car lacks, and how hard it is to find.</summary>
sealed record CarLevel(int FrontParts, int SideParts, MAKE_PARTS_TYPE Others, int Bonus)
{
    public static readonly CarLevel[] All =
    [
        new(1, 1, MAKE_PARTS_TYPE.TYPE_A, 0), new(1, 2, MAKE_PARTS_TYPE.TYPE_A, 100), new(2, 2, MAKE_PARTS_TYPE.TYPE_B, 200),
        new(3, 2, MAKE_PARTS_TYPE.TYPE_B, 300), new(3, 3, MAKE_PARTS_TYPE.TYPE_B, 400), new(3, 4, MAKE_PARTS_TYPE.TYPE_C, 500),
    ];
}
