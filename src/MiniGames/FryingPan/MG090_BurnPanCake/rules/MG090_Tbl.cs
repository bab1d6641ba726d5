namespace Kelu.MiniGames.MG090;

/// <summary>What is fried, by variant.</summary>
static class MG090_Tbl
{
    /// <summary>Batter is poured; an egg is cracked and stays on its one side; a patty drops in.</summary>
    public const int Pancake = 0, Egg = 1, Patty = 2;

    /// <summary>By variant, the time limit in frames.</summary>
    public static readonly int[] c_fTimeTbl = [4260, 2300, 4260];

    static readonly string[] c_sInIngredPathTbl =
    [
        _Morvane_Folder.MG090_PROPS + "MG090_Ingred_00_01", _Morvane_Folder.MG090_PROPS + "MG090_Ingred_01_01",
        _Morvane_Folder.MG090_PROPS + "MG090_Ingred_02_01",
    ];

    /// <summary>What brings the food into the pan.</summary>
    public static string GetInIngredPath(int variant) => c_sInIngredPathTbl[variant];

    public static string GetIngredPath(int variant) => $"{_Morvane_Folder.MG090_PROPS}MG090_Ingred_{variant:00}";
}

/// <summary>How long a side fries until it is done, and until it burns; all in burn counts.</summary>
sealed record BurnBands(float BurnCntMax, float BlueMin, float BlueMax, float YellowMin) : IShared
{
    /// <summary>What a count of the whole gauge stands for.</summary>
    public const int c_fFrm_BurnCntMeterLimit = (int)(22 * qzSysDef._FPS_UPDATE);

    static readonly BurnBands Easy = Seconds(19, 10.5f, 17.5f, 8), Normal = Seconds(19, 12.5f, 17.5f, 10);
    static readonly BurnBands Hard = Seconds(16, 12.5f, 15.5f, 10);

    public static BurnBands OfDifficulty => keluGameInfo.GET_MG_RANK() switch
    {
        MG_RANK_DEF.EASY => Easy,
        MG_RANK_DEF.HARD => Hard,
        _ => Normal,
    };

    public int LevelAt(float count) => count >= BlueMin ? MG090_Ingred.Done : count >= YellowMin ? 1 : 0;

    public void ShowOn(MG_Meter meter)
    {
        const float whole = c_fFrm_BurnCntMeterLimit;
        meter.SetMaxAndBlink(c_fFrm_BurnCntMeterLimit);
        meter.SetYellow(YellowMin / whole, (BurnCntMax - YellowMin) / whole);
        meter.SetBlue(BlueMin / whole, (BlueMax - BlueMin) / whole);
    }

    static BurnBands Seconds(float burns, float blueMin, float blueMax, float yellowMin) =>
        new(burns * qzSysDef._FPS_UPDATE, blueMin * qzSysDef._FPS_UPDATE, blueMax * qzSysDef._FPS_UPDATE,
            yellowMin * qzSysDef._FPS_UPDATE);
}
