namespace Kelu.MiniGames.MG357;

/// <summary>What is chopped in a variant.</summary>
sealed class MG357_Kizamu_Data : Component
{
    const float s_BoxScaleX = 26.33f, LookStep = 0.05f, LastLook = 0.25f;

    public SceneObject p_IngredData = null!;
    public SceneObject p_ClothData = null!;

    /// <summary>How far the finger swings to each side.</summary>
    public const float Range = s_BoxScaleX / 3;

    float testnum;

    public static void PlayFallSound() => SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);

    public static void PlaySound() => SoundManager.playSEone(SE.SE_TAP_GIRI_KATAIMONO);

    public void Load() => p_ClothData = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!;

    /// <summary>The herbs get one step finer.</summary>
    public void ChangeAnim(HerbHeap herbs)
    {
        testnum = Math.Min(testnum + LookStep, LastLook);
        herbs.Fineness = testnum / LastLook;
    }
}
