/*
 * Shows each catch by uncovering one more hidden strawberry, cheering the gardener and starting a
 * bounce, which Run then carries on by the frames that have passed. A shock silences the cheers
 * for a while, but not the rest.
 */
namespace Kelu.MiniGames.MG621;

/// <summary>The basket, which fills up and bounces when a strawberry lands in it.</summary>
sealed class HarvestBasket : Component
{
    const float F_KAGO_EFF_TIME = 20, Squash = 0.3f, Dip = 4.4f, ShockSeconds = 1.4f;

    static readonly Vector3 VEC_SCA_KAGO = new(1.35f, 1.35f, 1);

    SceneObject[] _berries = [];
    LivingModel _gardener = null!;
    /// <summary>
    /// Starts at its end, so that the basket is at rest until the first catch.
    /// </summary>
    float m_fKagoEffectcnt = F_KAGO_EFF_TIME;
    float _shockedUntil;
    int _caught;

    public static readonly Vector3 VEC_POS_KAGO = new(72, -56.7f, -14);

    public bool IsMoving => m_fKagoEffectcnt < F_KAGO_EFF_TIME;

    public bool HasCaught => _caught > 0;

    public static HarvestBasket Build(SceneObject parent)
    {
        var root = parent.AddChild("Basket", VEC_POS_KAGO);
        root.LocalScale = VEC_SCA_KAGO;
        return root.Add(new HarvestBasket { _berries = BasketArt.Build(root), _gardener = BasketArt.Gardener(parent) });
    }

    public void Catch()
    {
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        if (Time.Now > _shockedUntil) _gardener.Do(Gesture.Cheer, Mood.Laughing, seconds: 0.9f);
        // Stops counting once all berries are shown, so this is no total of the harvest.
        if (_caught < _berries.Length) _berries[_caught++].Active = true;
        // A catch during a bounce doesn't restart it, which would make the basket jump.
        if (!IsMoving) m_fKagoEffectcnt = 0;
    }

    /// <summary>The gardener has seen a mishap. What lands in the basket just then is no reason to laugh.</summary>
    public void Shock()
    {
        _gardener.Do(Gesture.Startle, Mood.Surprised, ShockSeconds);
        _shockedUntil = Time.Now + ShockSeconds;
    }

    public void Run()
    {
        if (!IsMoving) return;
        m_fKagoEffectcnt = MathF.Min(m_fKagoEffectcnt + qzSysDef.qzCOUNT_UP(), F_KAGO_EFF_TIME);
        // Half a wave: 0 at the start, 1 after 10 frames (scale 1.65 by 1.05, 4.4 lower), and back
        // to rest at 20.
        float swing = Maths.Sin(180 * m_fKagoEffectcnt / F_KAGO_EFF_TIME);
        Object.LocalScale = VEC_SCA_KAGO + new Vector3(Squash, -Squash, 0) * swing;
        Object.LocalPosition = VEC_POS_KAGO - new Vector3(0, Dip * swing, 0);
    }
}
