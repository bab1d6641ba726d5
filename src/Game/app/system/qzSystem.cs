namespace Kelu.Game;

/// <summary>The game's view of its platform, of the pause, of dates and of small text formats.</summary>
public static partial class qzSystem
{
    /// <summary>Editions of the game; settings and branches follow the one that <see cref="GetPlatform"/> names.</summary>
    public enum SYS_PLATFORM { NONE, iOS, GOOGLE, AMAZON, CANVAS, WSA, XIAOMI, PC, AU, MAX }

    const float OverWideAspect = 1.78f;
    const float AplTimeWrap = 100000;

    static readonly string[] s_strPlatformName_Array = ["", "iOS", "Google", "Amazon", "Canvas", "WSA", "Xiaomi", "PC", "AU", ""];

    public static bool s_bStopGame;
    public static bool s_bAspect_Over;

    public static SYS_PLATFORM GetPlatform() => SYS_PLATFORM.GOOGLE;

    public static string GetSysPlatfromName(SYS_PLATFORM ePlatform) => s_strPlatformName_Array[(int)ePlatform];

    public static string GetSysPlatfromName() => GetSysPlatfromName(GetPlatform());

    public static void Init() => InitAspect_Over();

    public static void InitAspect_Over() => s_bAspect_Over = qzMath.GetAspect_Per(Screen.Height, Screen.Width) >= OverWideAspect;

    /// <summary>Whether the screen was wider than 16:9 at the start.</summary>
    public static bool IsAspect_Over() => s_bAspect_Over;

    public static bool GetPause() => s_bStopGame;

    public static void StopTimeScale() => Time.Scale = 0;

    public static void ResumeTimeScale() => Time.Scale = 1;

    public static void SetTimeScale_Def() => Time.Scale = 1;

    public static void SetTimeScale(float fTimeSacale) => Time.Scale = fTimeSacale;

    /// <summary>Seconds of game time since the start.</summary>
    public static float GetAplTime() => Time.Now;

    public static string GetAplTime_String()
    {
        double seconds = GetAplTime() > AplTimeWrap ? GetAplTime() % AplTimeWrap : GetAplTime();
        return $"{(float)Math.Round(seconds, 7, MidpointRounding.ToZero)}";
    }

    /// <summary>The digits of the running time as one number: a stamp that differs from call to call.</summary>
    public static long GetTimeApl_Long()
    {
        if (long.TryParse(string.Concat($"{GetAplTime()}".Where(char.IsAsciiDigit)), out long stamp)) return stamp;
        qzDebug.Warning("GetTimeApl_Long : the running time has no digits.");
        return Calendar.UtcNow.ToBinary();
    }
}
