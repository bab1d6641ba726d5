namespace Kelu.MiniGames.MG602;

/// <summary>The outline of a food's foot, and of the hole that takes it.</summary>
enum MG602_HOLE_TYPE { CIRCLE, BOX, HEXAGON, DELTA, MAX }

/// <summary>Each outline has two foods.</summary>
enum MG602_FOOD_TYPE { TYPE_A, TYPE_B, MAX }

readonly record struct FoodData(MG602_HOLE_TYPE c_eHoleType, MG602_FOOD_TYPE c_eFoodType)
{
    /// <summary>Its place among all foods.</summary>
    public int Number => (int)c_eHoleType * (int)MG602_FOOD_TYPE.MAX + (int)c_eFoodType;
}

/// <summary>What customers order, and what lies on the counter.</summary>
static class BurgerOrders
{
    public const int I_FOOD_MAX = 6;

    /// <summary>At least two of its foods differ, and one lies on the counter already.</summary>
    public static FoodData[] GetQuestion(int items, IReadOnlyList<FoodData> counter)
    {
        var order = new FoodData[items];
        for (int i = 0; i < items; i++)
            order[i] = i == 0 && counter.Count > 0
                ? counter[qzRand.qzGetRand(counter.Count)] : new(DrawShape(), (MG602_FOOD_TYPE)qzRand.qzGetRand(2));
        Shuffle(order);
        if (Array.TrueForAll(order, food => food == order[0]))
        {
            var other = order[0].c_eHoleType == MG602_HOLE_TYPE.CIRCLE ? MG602_HOLE_TYPE.DELTA : order[0].c_eHoleType - 1;
            order[qzRand.qzGetRand(items)] = order[0] with { c_eHoleType = other };
        }
        return order;
    }

    /// <summary>Every food lies on the counter.</summary>
    public static FoodData[] GetQuestionNoRand(int items, IEnumerable<FoodData> counter)
    {
        List<FoodData> left = [.. counter];
        var order = new FoodData[items];
        for (int i = 0; i < items; i++)
        {
            int drawn = qzRand.qzGetRand(left.Count);
            order[i] = left[drawn];
            left.RemoveAt(drawn);
        }
        Shuffle(order);
        return order;
    }

    /// <summary>A full counter, on which the first order of two lies ready.</summary>
    public static FoodData[] FillCounter(FoodData[] order)
    {
        int first = qzRand.qzGetRand(I_FOOD_MAX), second = qzRand.qzGetRand(I_FOOD_MAX);
        if (second == first) second = (second + I_FOOD_MAX - 1) % I_FOOD_MAX;
        return [.. Enumerable.Range(0, I_FOOD_MAX)
            .Select(slot => slot == first ? order[0] : slot == second ? order[1] : DrawFood())];
    }

    /// <summary>The food that takes a free place: one that is needed, unless the counter has such a food.</summary>
    /// <param name="missing">What the tray lacks; all of the order when it lacks nothing.</param>
    public static FoodData SetNewFood(FoodData[] order, FoodData[] missing, IEnumerable<FoodData> counter)
    {
        var wanted = missing.Length > 0 ? missing : order;
        if (counter.Any(wanted.Contains)) return DrawFood();
        return missing.Length > 0 ? missing[0] : order[qzRand.qzGetRand(order.Length)];
    }

    static FoodData DrawFood() =>
        new(DrawShape(), qzRand.IsGetRandPer(50) ? MG602_FOOD_TYPE.TYPE_A : MG602_FOOD_TYPE.TYPE_B);

    static MG602_HOLE_TYPE DrawShape() => (MG602_HOLE_TYPE)qzRand.qzGetRand((int)MG602_HOLE_TYPE.MAX);

    static void Shuffle(FoodData[] order)
    {
        for (int i = 0; i < order.Length - 1; i++)
        {
            int other = i + qzRand.qzGetRand(order.Length - i);
            (order[i], order[other]) = (order[other], order[i]);
        }
    }
}
