/*
 * Shows stars, hearts or smoke at the place of an object. Stars come from one instance that
 * LoadStarSpread creates and each play reuses, while hearts and smoke keep a template and spawn
 * from it. For these two PlaceOf finds the spot: a model's position is projected onto the 2D
 * layer, a flat object's is taken as it is, and any other layer gives null, which ends the call
 * silently.
 */
namespace Kelu.Game;

// What answers an action: sparkles, hearts or a gloomy cloud, where the player sees the object. Load each before play.
public sealed partial class MGMaker
{
    const float SmokeScale = 15;

    /// <summary>
    /// Read at each play, so a change affects later clouds only; 0.5 gives a scale of 7.5.
    /// </summary>
    public float m_fBadSmokeSize = 1;

    SceneObject? m_oStarSpread, m_oHeart, m_oBadSmoke;
    eff_PT_LightEx? m_tkStarSpread;

    public SceneObject? LoadStarSpread()
    {
        // Returns the template, while the plays depend on the instance made from it under
        // m_o2DParent.
        m_oStarSpread = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_LightEx);
        m_tkStarSpread = eff_PT_Common.InstantiateCustomEffect<eff_PT_LightEx>(m_oStarSpread, m_o2DParent);
        m_tkStarSpread?.LoadLightType(EFF_PT_LIGHT_EX.SPREAD_00);
        return m_oStarSpread;
    }

    public SceneObject? LoadHeartSpread() =>
        m_oHeart = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00);

    public SceneObject? LoadBadSmoke() => m_oBadSmoke = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_NG_01_00);

    public void PlayStarSpread(SceneObject oPurpose, bool bSE)
    {
        if (IsLoaded(m_tkStarSpread, "star spread"))
            m_tkStarSpread!.EntryPTLightEx_Se(oPurpose, bSE);
    }

    public void PlayStarSpread_2DOffset(SceneObject oPurpose, Vector3 v3Offset)
    {
        if (IsLoaded(m_tkStarSpread, "star spread"))
            m_tkStarSpread!.EntryPTLightEx(oPurpose, v3Offset);
    }

    public void PlayHeartSpread(SceneObject oPurpose, Vector3 v3Offset = default)
    {
        // The offset is added after the projection, so it counts in units of the 2D layer for
        // models too.
        if (IsLoaded(m_oHeart, "heart spread") && PlaceOf(oPurpose) is { } place)
            eff_PT_ox.SpreadHearts(m_oHeart, place + v3Offset, size: 1);
    }

    public void PlayBadSmoke(SceneObject oPurpose, Vector3 v3Offset = default)
    {
        if (!IsLoaded(m_oBadSmoke, "bad smoke") || PlaceOf(oPurpose) is not { } place)
            return;
        var smoke = qzParticle.Entry(m_oBadSmoke!, place + v3Offset, true);
        qzParticle.SetScaleAll(smoke, SmokeScale * m_fBadSmokeSize);
        EffectSpawn.ShowOn(smoke, eSYS_LAYER_DEF.eL_2D_COM, inForeground: true);
    }

    static bool IsLoaded(object? effect, string name)
    {
        // A play without its load is reported and skipped, and the game goes on.
        if (effect is null)
            qzDebug.Report($"//【MGMaker】do not load {name}.//");
        return effect is not null;
    }

    // Models and flat things; objects of other layers get no effect.
    static Vector3? PlaceOf(SceneObject target) => qzModelUtil.GetLayer(target) switch
    {
        eSYS_LAYER_DEF.eL_DEFALUT => GetScreenPos(target).WithZ(defineApl.Z_EFF),
        eSYS_LAYER_DEF.eL_2D_COM => target.Position,
        _ => null,
    };
}
