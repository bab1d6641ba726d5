/*
 * Places splash particles for one object in one of two ways. Entry picks the way by mode: a single
 * splash at the object's screen position on the 2D layer, or four in a ring on the XZ plane,
 * turned by the Corners table. The ring can also be spawned directly, with colours to apply.
 */
namespace Kelu.Game;

public enum eEFF_PT_SHIBUKI_03_MODE { _00_2D_DEF, _00_RADIAL_XZ, _MAX }

/// <summary>Spawns one flat splash at an object, or four around it.</summary>
public static class eff_PT_Shibuki_03
{
    static readonly (float Bearing, float Turn)[] Corners = [(225, 0), (135, -90), (315, 90), (45, 180)];

    /// <param name="l">The distance of the four from the object.</param>
    /// <param name="r">Their turn about it, in degrees.</param>
    public static void Entry(SceneObject? res, SceneObject obj, eEFF_PT_SHIBUKI_03_MODE mode, float l, float r)
    {
        if (mode == eEFF_PT_SHIBUKI_03_MODE._00_2D_DEF) Entry_00_2Ddef(res, obj);
        else if (mode == eEFF_PT_SHIBUKI_03_MODE._00_RADIAL_XZ) Entry_00_RadialXZ(res, obj, l, r, null);
    }

    internal static void Entry_00_RadialXZ(SceneObject? res, SceneObject obj, float l, float r, ParticleColors? colors)
    {
        foreach (var (bearing, turn) in Corners)
        {
            // With r 0 and l 10, bearing 225 gives an offset of about (7.1, 0, -7.1).
            var outwards = new Vector3(-Maths.Cos(r + bearing), 0, Maths.Sin(r + bearing));
            // A failed spawn ends the ring, so the remaining corners are skipped.
            if (qzParticle.Entry(res, obj.Position + outwards * l, true) is not { } splash) return;
            qzParticle.SetPtSysObjectRotate(splash, new(0, r + bearing, 0));
            qzParticle.SetEmitterRotate(splash, r + turn);
            qzParticle.SetEmitterScale(splash, 2);
            colors?.ApplyTo(splash);
        }
    }

    static void Entry_00_2Ddef(SceneObject? res, SceneObject obj) =>
        qzParticle.SetLayer(qzParticle.Entry(res, qzModel_Matrix.Get_ScreenTranse(obj), true), eSYS_LAYER_DEF.eL_2D_COM, true);
}
