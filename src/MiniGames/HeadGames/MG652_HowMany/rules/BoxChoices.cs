namespace Kelu.MiniGames.MG652;

/// <summary>The numbers that a question offers: the right one, and two that are wrong by as much as the level says.</summary>
static class BoxChoices
{
    const int Count = 3, MostAttempts = 10000;

    /// <summary>On which side of the right number the wrong ones are.</summary>
    enum Way { Above, Below, Both }

    /// <param name="right">The place of the right number among them.</param>
    public static int[] Draw(int boxes, (int Min, int Max) apart, out int right)
    {
        int[] numbers = new int[Count];
        right = qzRand.qzGetRand(Count);
        numbers[right] = boxes;
        var way = DrawWay(boxes);
        int below = way == Way.Both ? boxes - DrawOneBelow(boxes, apart) : 0;
        for (int i = 0; i < Count; i++)
        {
            if (i == right) continue;
            for (int attempt = 0; attempt < MostAttempts; attempt++)
            {
                int number = way switch
                {
                    Way.Above => boxes + Between(apart),
                    Way.Below => boxes - Between(RangeBelow(boxes, apart, spread: 2)),
                    _ => attempt % 2 == 0 ? below : boxes + Between(apart),
                };
                if (numbers.Contains(number)) continue;
                numbers[i] = number;
                break;
            }
        }
        return numbers;
    }

    /// <summary>Below one box there is no number to offer, and below two only one.</summary>
    static Way DrawWay(int boxes)
    {
        var way = (Way)qzRand.qzGetRand(3);
        if (boxes == 1) return Way.Above;
        return boxes == 2 && way == Way.Below ? qzRand.IsGetRandPer(50) ? Way.Both : Way.Above : way;
    }

    static int DrawOneBelow(int boxes, (int Min, int Max) apart)
    {
        int distance = Between(apart);
        return distance >= 1 && distance <= boxes - 2 ? distance : Between(RangeBelow(boxes, apart, spread: 1));
    }

    /// <summary>How far below the right number a wrong one may be, without leaving the numbers from 1 on.</summary>
    static (int Min, int Max) RangeBelow(int boxes, (int Min, int Max) apart, int spread)
    {
        int most = Math.Min(apart.Max, boxes - 1), least = Math.Max(apart.Min, 1);
        return (least < most ? least : most - spread, most);
    }

    static int Between((int Min, int Max) range) => qzRand.qzGetRand(range.Min, range.Max + 1);
}
