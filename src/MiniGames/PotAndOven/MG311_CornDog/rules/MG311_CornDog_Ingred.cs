using static Kelu.MiniGames.MG311.MG311_CornDog;

namespace Kelu.MiniGames.MG311;

/// <summary>The food in the basket: it browns by its time in the oil, and some kinds float up when they are done.</summary>
sealed class MG311_CornDog_Ingred : Component
{
    const float FLOAT_START_ANIM_CNT = 120, FLOAT_ANIM_CNT = 120;

    /// <summary>What floats keeps its lower half in the oil.</summary>
    const float P_Y_FLOAT = 1.4f, DIV_Y_FLOAT = 0.3f;

    /// <summary>How done it is at the start of the yellow zone, of the best one, and when the oil begins to smoke.</summary>
    const float Pale = 0.5f, Golden = 0.9f, Deep = 1;

    /// <summary>Hot oil browns evenly.</summary>
    const float Spots = 0;

    public bool p_GoodFloatFlag;

    Cooking _cooking = null!;
    Jelly _jelly = null!;
    Floating s_MoveFlag;
    float s_Cnt;

    enum Floating { Rests, Rises, Bobs }

    public void SetFloatStart()
    {
        if (p_GoodFloatFlag) (s_MoveFlag, s_Cnt) = (Floating.Rises, 0);
    }

    public void SetFloatEnd() => s_MoveFlag = Floating.Rests;

    public void Land() => _jelly.Slap(0.25f);

    public void Brown(int time) => _cooking.Doneness = time switch
    {
        < METER_YELLOW_START_CNT => Pale * time / METER_YELLOW_START_CNT,
        < METER_CLEAR_START_CNT => Maths.Lerp(Pale, Golden,
            (time - METER_YELLOW_START_CNT) / (float)(METER_CLEAR_START_CNT - METER_YELLOW_START_CNT)),
        _ => Maths.Lerp(Golden, Deep, (time - METER_CLEAR_START_CNT) / (float)METER_CLEAR_DIV_CNT),
    };

    public void Char() => _cooking.Doneness = Cooking.Burnt;

    protected override void OnStarted() => (_cooking, _jelly) = (Cooking.Of(Object, spots: Spots), Object.Add<Jelly>());

    protected override void OnUpdate()
    {
        if (s_MoveFlag == Floating.Rests) return;

        s_Cnt += qzSysDef.qzCOUNT_UP();
        if (s_MoveFlag == Floating.Rises && s_Cnt >= FLOAT_START_ANIM_CNT) (s_MoveFlag, s_Cnt) = (Floating.Bobs, 0);
        float height = s_MoveFlag == Floating.Rises
            ? P_Y_FLOAT * s_Cnt / FLOAT_START_ANIM_CNT
            : P_Y_FLOAT + DIV_Y_FLOAT * Maths.Sin(360 * s_Cnt / FLOAT_ANIM_CNT);
        Object.At(0, height, 0);
    }
}
