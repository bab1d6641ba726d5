namespace Kelu.MiniGames.MG666;

/// <summary>Decides which part comes next on the belt. Never do two in a row differ from what is asked for.</summary>
sealed class PartsSupply
{
    const int I_DIFFERENT_MAX = 2;

    int m_iDifferentCnt;

    public CarPart Next(MAKE_PARTS_TYPE others, MG666_MakeCar_task_Question car)
    {
        var wanted = car.Asked.Part;
        var part = others == MAKE_PARTS_TYPE.TYPE_B ? wanted : new(CarPart.DrawSlot(qzRand.IsGetRandPer(50)), 0);
        part = part with
        {
            Type = others == MAKE_PARTS_TYPE.TYPE_A ? car.SlotOf(part.Slot).Part.Type : qzRand.qzGetRand(CarPart.Types),
        };
        bool isDifferent = others == MAKE_PARTS_TYPE.TYPE_B ? part != wanted : part.Slot != wanted.Slot;
        m_iDifferentCnt = isDifferent ? m_iDifferentCnt + 1 : 0;
        if (m_iDifferentCnt < I_DIFFERENT_MAX) return part;
        m_iDifferentCnt = 0;
        return wanted;
    }
}
