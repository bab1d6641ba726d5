using static Kelu.MiniGames.MG316.MG316_COMMAND_TYPE;

namespace Kelu.MiniGames.MG316;

// The dishes that wait in a row.
sealed partial class MG316_SauceGake
{
    const int INGRED_SET_MAX = 5;

    /// <summary>How many of each kind come in a round.</summary>
    static readonly int[] CommandInTbl = [8, 8, 2, 2];

    readonly MG316_SauceGake_Ingred[] s_IngredData = new MG316_SauceGake_Ingred[INGRED_SET_MAX];
    readonly int[] s_InTypeTbl = new int[CommandInTbl.Length];

    /// <summary>The dish that has just left, unless it was done.</summary>
    MG316_SauceGake_Ingred? _missed;

    public MG316_SauceGake_Ingred Front => s_IngredData[0];

    void SetIngred(int place)
    {
        // Both and none only come once the player has got one right.
        int kinds = s_ClearNum > 0 ? CommandInTbl.Length : (int)BOTH;
        int[] left = Left();
        if (left.Length == 0)
        {
            Array.Clear(s_InTypeTbl);
            left = Left();
        }

        int kind = left[Chance.Range(0, left.Length)];
        s_InTypeTbl[kind]++;
        s_IngredData[place] = MG316_SauceGake_Ingred.SetInit(Object, _kit, (MG316_COMMAND_TYPE)kind, place);

        int[] Left() => [.. Enumerable.Range(0, kinds).Where(kind => s_InTypeTbl[kind] < CommandInTbl[kind])];
    }

    void SetIngredChange()
    {
        foreach (var bottle in s_pModel) bottle.Relax();
        _missed = Front.IsDone ? null : Front;
        Front.SetMoveOut(_served);
        for (int place = 1; place < INGRED_SET_MAX; place++)
        {
            s_IngredData[place - 1] = s_IngredData[place];
            s_IngredData[place - 1].SetMoveNextPos();
        }

        SetIngred(INGRED_SET_MAX - 1);
        SoundManager.playSEone(SE.SE_HOTDOG_TE_UGOKASU);
        s_MoveFlag = MG316_MOVE_.NEXT_IN_INGRED_ANIM;
    }

    void AwaitNext()
    {
        bool isReady = true;
        foreach (var bottle in s_pModel) isReady &= bottle.Return();
        if (!isReady || !Front.CheckNowWait()) return;

        foreach (var bottle in s_pModel) bottle.Free();
        (s_NGFlag, s_BothNGFlag) = (false, false);
        (s_DoubleTouchCnt, s_WaitCnt, s_CommandCnt, s_ScoreCnt, s_Cnt) = (0, 0, 0, 0, 0);
        s_MoveFlag = MG316_MOVE_.START_TOUCH_COMMAND;
    }
}
