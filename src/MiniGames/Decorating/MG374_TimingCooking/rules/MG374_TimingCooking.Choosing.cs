namespace Kelu.MiniGames.MG374;

// Food or not: what comes next.
sealed partial class MG374_TimingCooking
{
    const int TIMING_COOKING_ONLY_GOOD_PLAY_MAX = 3, TIMING_COOKING_INGRED_NG_IN_MAX = 2, TIMING_COOKING_INGRED_OK_IN_MAX = 4;

    int s_OkInCnt, s_NgInAllCnt, s_InAllCnt;

    /// <summary>After each round the next one is food.</summary>
    bool _mustBeGood;

    void SetTask()
    {
        bool isGood = ChooseGood();
        if (isGood)
        {
            _mustBeGood = false;
            Supply.Send(needed: TIMING_COOKING_PLAY_MAX - s_PlayCnt);
        }
        else
        {
            s_NgInAllCnt++;
        }
        if (isGood && s_PlayCnt >= TIMING_COOKING_ONLY_GOOD_PLAY_MAX) s_OkInCnt++;
        if (s_PlayCnt > TIMING_COOKING_ONLY_GOOD_PLAY_MAX
            && ++s_InAllCnt >= TIMING_COOKING_INGRED_NG_IN_MAX + TIMING_COOKING_INGRED_OK_IN_MAX)
            (s_InAllCnt, s_NgInAllCnt, s_OkInCnt, _mustBeGood) = (0, 0, 0, true);
        Present = MG374_TimingCooking_Ingred.SetTask(this, isGood ? p_IngredData : p_NG_Model, isGood);
    }

    bool ChooseGood()
    {
        if (s_PlayCnt < TIMING_COOKING_ONLY_GOOD_PLAY_MAX || _mustBeGood || s_NgInAllCnt >= TIMING_COOKING_INGRED_NG_IN_MAX)
            return true;
        return s_OkInCnt < TIMING_COOKING_INGRED_OK_IN_MAX && Chance.Range(0, 3) != 0;
    }
}
