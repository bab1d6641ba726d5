/*
 * Rocks once when hit, in two half waves of a sine that Run plays over 130 frames, and stays solid
 * throughout, so IsTouched has to keep a lasting contact from counting again.
 */
namespace Kelu.MiniGames.MG636;

/// <summary>A dustbin that rocks when the hands run into it.</summary>
sealed class Dustbox : MG636_ScrollDeliver_Object
{
    /// <summary>It leans far over, and then a little to the other side.</summary>
    const float F_DUST_SHAKE_TIME = 100, F_ROT_SHAKE_PARA_DUST = -30;

    const float F_DUST_SHAKE_SECOND_TIME = 30, F_ROT_SHAKE_PARA_DUST_SECOND = 10;

    static readonly Bounds Size = new(VEC_SCA_OBJ * new Vector3(0, 13, 0), VEC_SCA_OBJ * new Vector3(19, 26, 17));

    float m_fEffectTime;

    public override Bounds? Volume => Size;

    public override (SE Blow, SE Answer) Sounds => (SE.SE_GOCHISOU_DRUM_CRASH, SE.SE_EVENT_KOROBU_2);

    public static Dustbox Build(SceneObject stretch)
    {
        var root = stretch.AddChild("Dustbox").Scaled(VEC_SCA_OBJ);
        RoadArt.Dustbin(root);
        return root.Add<Dustbox>();
    }

    public override void Run(Vector3 hands)
    {
        if (!IsHit || m_fEffectTime >= F_DUST_SHAKE_TIME + F_DUST_SHAKE_SECOND_TIME) return;
        m_fEffectTime += qzSysDef.qzCOUNT_UP();
        // Stays 0 during the first swing, and is capped at 1 so that a step past 130 frames still
        // ends upright, at the sine of 180 degrees.
        float second = Maths.Clamp01((m_fEffectTime - F_DUST_SHAKE_TIME) / F_DUST_SHAKE_SECOND_TIME);
        // At 50 frames it leans by -30 degrees, at 115 frames by 10.
        Object.LocalAngles = new(0, 0, m_fEffectTime < F_DUST_SHAKE_TIME
            ? F_ROT_SHAKE_PARA_DUST * Maths.Sin(180 * m_fEffectTime / F_DUST_SHAKE_TIME)
            : F_ROT_SHAKE_PARA_DUST_SECOND * Maths.Sin(180 * second));
    }
}
