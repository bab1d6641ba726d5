/*
 * Reports a count of zero out of zero, and an initialisation that never ends.
 */
namespace Kelu.Game;

/// <summary>Stand-in for the success counter.</summary>
public static class MG_Count
{
    public static bool CheckInitEnd() => false;
    public static int getMgCntMaru() => 0;
    public static int getMgCntMax() => 0;
    public static void Release() { }
}
