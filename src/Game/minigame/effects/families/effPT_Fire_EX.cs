/*
 * Spawns flames and can put them out after a set time. Entry copies the template, applies the
 * shape pattern and attaches this component, which SetStopCnt later looks up to set the limit.
 * OnUpdate then counts up to that limit and stops the particles once.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

public enum eEFF_FIRE_TYPE { _01_00, _07_00, _MAX }

public enum eEFF_FIRE_COLOR { _DEF, _MAX }

public enum eEFF_FIRE_APP_PAT { _DEF, _WIDE_X, _MAX }

/// <summary>Flames that burn until their time is up.</summary>
public sealed class effPT_Fire_EX : Component
{
    float s_Cnt;
    /// <summary>
    /// Zero or less means no limit, so flames burn on until SetStopCnt gives a positive number.
    /// </summary>
    float s_StopCnt = -1;
    int s_MoveFlag;

    public static SceneObject? Load(eEFF_FIRE_TYPE type) => ParticleFamily.Load($"PT_Fire{type}");

    [return: NotNullIfNotNull(nameof(res))]
    public static SceneObject? Entry(
        SceneObject? res, SceneObject? parent, eEFF_FIRE_TYPE type, eEFF_FIRE_COLOR color, eEFF_FIRE_APP_PAT pat, Vector3 pos,
        bool kill)
    {
        if (ParticleFamily.Spawn(res, parent, pos, kill) is not { } copy) return res;
        SetPattern(copy, pat);
        copy.Add<effPT_Fire_EX>();
        return copy;
    }

    public static void SetPattern(SceneObject? obj, eEFF_FIRE_APP_PAT pat)
    {
        if (pat == eEFF_FIRE_APP_PAT._WIDE_X) qzParticle.SetScale(obj, new(3, 1, 1));
    }

    /// <summary>Fire has only the colour of its template.</summary>
    public static void SetColor(SceneObject? obj, eEFF_FIRE_COLOR color) { }

    /// <param name="in_StopCnt">The frames until the flames go out.</param>
    public static void SetStopCnt(SceneObject? in_Obj, float in_StopCnt) => in_Obj?.Get<effPT_Fire_EX>()?.s_StopCnt = in_StopCnt;

    protected override void OnUpdate()
    {
        // Counting starts only once there is a limit. If qzCOUNT_UP gives 1 each time, a limit of
        // 30 stops the flames on the 30th update; s_MoveFlag then becomes 1 and ends the counting
        // for good.
        if (s_StopCnt <= 0 || s_MoveFlag != 0) return;
        s_Cnt += qzSysDef.qzCOUNT_UP();
        if (s_Cnt < s_StopCnt) return;
        qzParticle.Stop(Object);
        s_MoveFlag = 1;
    }
}
