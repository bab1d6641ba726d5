using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG626;

/// <summary>Characters and what they mean.</summary>
static class KanjiTable
{
    public static readonly (char Kanji, string Meaning)[] All =
    [
        ('母', "Mother"), ('父', "Father"), ('子', "Child"), ('家', "House"), ('米', "Rice"), ('魚', "Fish"), ('肉', "Meat"),
        ('草', "Grass"), ('火', "Fire"), ('炎', "Flame"), ('水', "Water"), ('氷', "Ice"), ('油', "Oil"), ('海', "Ocean"),
        ('空', "Sky"), ('地', "Ground"), ('赤', "Red"), ('青', "Blue"), ('黄', "Yellow"), ('花', "Flower"), ('切', "Cut"),
        ('中', "In"), ('焼', "Baking"), ('揚', "Fried"),
    ];
}

/// <param name="From">The right answers from which it holds.</param>
/// <param name="Slowness">Factor of all times.</param>
/// <param name="Size">Of the tiles; many must be smaller.</param>
sealed record KanjiLevel(int From, int Bonus, float Slowness, float Size, float[] Columns, float[] Rows)
{
    public static readonly KanjiLevel[] All =
    [
        new(0, 400, 1, 2.5f, [-225, 0, 225], [50, -150]), new(5, 800, 1.25f, 1.8f, [-225, -75, 75, 225], [70, -50, -170]),
        new(10, 1200, 1.5f, 1.8f, [-250, -125, 0, 125, 250], [70, -50, -170]),
    ];

    public int Buttons => Columns.Length * Rows.Length;

    public static KanjiLevel Of(int rights) => Array.FindLast(All, level => rights >= level.From)!;

    public Vector3 PlaceOf(int button) => new(Columns[button % Columns.Length], Rows[button / Columns.Length], -3);
}

/// <summary>Asks for one character after another, and judges how fast it is found.</summary>
sealed class KanjiQuestion
{
    /// <summary>A clue comes, and the combo goes, after so many frames.</summary>
    const float F_TIME_NICE = 270;

    static readonly (float Frames, GAME_HOUSE_GOOD_DISP_KIND Kind, int Points)[] Ratings =
        [(90, EXCELLENT, 4000), (180, GREAT, 3800), (F_TIME_NICE, NICE, 3600), (float.MaxValue, NONE, 3400)];

    float _slowness;

    public KanjiLevel Level { get; private set; } = KanjiLevel.All[0];

    /// <summary>The index of the character to find.</summary>
    public int Answer { get; private set; }

    /// <summary>Right answers; a mistake takes some of them away again.</summary>
    public int m_iClearNum { get; private set; }

    public float HintTime => F_TIME_NICE * _slowness;

    /// <summary>
    /// Never the same character twice running. With more tiles the player only gets more time from the second question on.
    /// </summary>
    public void Next()
    {
        _slowness = Level.Slowness;
        Level = KanjiLevel.Of(m_iClearNum);
        Answer = Other(qzRand.qzGetRand(KanjiTable.All.Length), Answer);
    }

    /// <summary>What is on each tile: the answer on any of them, and a different character on each of the others.</summary>
    public int[] DrawTiles()
    {
        int[] tiles = new int[Level.Buttons];
        var others = Enumerable.Range(0, KanjiTable.All.Length).ToList();
        others.Remove(Answer);
        int right = qzRand.qzGetRand(tiles.Length);
        for (int i = 0; i < tiles.Length; i++)
        {
            int drawn = qzRand.qzGetRand(others.Count);
            tiles[i] = i == right ? Answer : others[drawn];
            if (i != right) others.RemoveAt(drawn);
        }
        return tiles;
    }

    public (GAME_HOUSE_GOOD_DISP_KIND Kind, int Points) Rate(float frames)
    {
        var (_, kind, points) = Array.Find(Ratings, rating => frames < rating.Frames * _slowness);
        return (kind, points + KanjiLevel.Of(m_iClearNum).Bonus);
    }

    public void Succeed() => m_iClearNum++;

    /// <summary>Back to the beginning of the level below.</summary>
    public void Fail() => m_iClearNum = m_iClearNum >= KanjiLevel.All[2].From ? KanjiLevel.All[1].From : 0;

    static int Other(int kanji, int avoided) => kanji != avoided ? kanji : (kanji + 1) % KanjiTable.All.Length;
}
