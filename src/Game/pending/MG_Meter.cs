/*
 * Keeps gauge calls working without a gauge: Load gives no template, and Entry ignores its
 * arguments and puts a bare meter on a new group. The bar's two numbers are static, so they
 * outlast a meter until NormaBar_Clear zeroes them.
 */
namespace Kelu.Game;

public enum eMeterNo { MG_ChallengeMeter = 28 }

public enum MG_METER_PAT_NO { MG_METER_PAT_10 = 11 }

public enum MG_METER_STAT { FADE_IN_WAIT = 1 }

/// <summary>Stand-in for the gauges.</summary>
public sealed class MG_Meter : Component
{
    public static int NormaBarMax, NormaBarTarget;
    public static void NormaBar_Clear() => NormaBarMax = NormaBarTarget = 0;
    public static void FinalizeMeter() { }
    public static SceneObject? Load(eMeterNo eNo) => null;
    public static MG_Meter Entry(
        eSYS_LAYER_DEF eLayer, SceneObject? tg, MG_METER_PAT_NO pno, int max, int mode, float x, float y, float z, float fade, float scaleY,
        bool blinkF) => Ui.Group(null, "Meter").Add<MG_Meter>();
    public void SetTarget(int target, int mode) { }
    public bool IsStat(MG_METER_STAT chk) => false;
    /// <summary>
    /// Goes straight to Release, with no closing phase to wait for.
    /// </summary>
    public void Close() => Release();
    public void Release() => Object.Destroy();
}
