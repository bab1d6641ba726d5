/*
 * Spawns a stream of liquid and runs its life through a small state machine. Entry copies the
 * particles, attaches the component and lets SetColor apply a row of the liquid table, which also
 * supplies the stop time. OnUpdate then counts up to that time, stops the emitter if the time is
 * above 0, and goes idle. SetStopRelease can be called from any step and leads to the object's
 * destruction once the particles have stopped.
 */
using System.Diagnostics.CodeAnalysis;
using static Kelu.Game.ParticleColors;

namespace Kelu.Game;

/// <summary>
/// The member name completes the resource name in Load: _00_00 gives PT_water_00_00.
/// </summary>
public enum eEFF_WATER_TYPE { _00_00, MAX }

public enum eEFF_WATER_COLOR
{
    DEF, EGG, CURRY, BOIL_WATER, RED_SAUCE, WHITE, SOURCE, PUDDING, CORN, WATER_TIME, GRATAN, OZOUNI, VINEGAR, SYRUP_RED,
    SYRUP_GREEN, SYRUP_ORANGE, MAX,
}

public enum eEFF_WATER_MOVE_PAT { DEF, FALL_CURVE, MAX }

/// <summary>A liquid: its colours, and the frames after which its stream stops by itself, or 0 if it never does.</summary>
public sealed record EFF_WATER_PARA_EX(Color32 m_StartColor, Color32 m_TintColor, float m_StopFrame = 0, float m_StartSize = 1)
    : IShared
{
    public void ApplyTo(SceneObject particles)
    {
        qzParticle.SetEmitterScale(particles, m_StartSize);
        qzParticle.ChangeColor(particles, m_StartColor);
        qzParticle.ChangeTintColor(particles, m_TintColor);
    }
}

/// <summary>A stream of poured liquid.</summary>
public sealed class effPT_Water_EX : Component
{
    public const float WATER_OUT_SPD = 5;

    const float ShortPour = 30;

    /// <summary>
    /// Rows follow the order of eEFF_WATER_COLOR. eff_Water reads the same table through
    /// eEFF_WATER_PARA, whose liquids match the first seven rows, so a row inserted among those
    /// would shift the colours of both.
    /// </summary>
    internal static readonly EFF_WATER_PARA_EX[] Liquids =
    [
        new(White, White),
        new(new(255, 155, 0), new(255, 255, 0), ShortPour),      // egg
        new(new(54, 31, 7), new(100, 50, 0)),                    // curry
        new(new(166, 217, 230), new(242, 255, 255)),             // boiling water
        new(new(220, 60, 0), new(90, 0, 0)),                     // red sauce
        new(White, White, ShortPour),                            // milk
        new(new(112, 44, 13), new(208, 110, 70), ShortPour),     // brown sauce
        new(new(255, 230, 146), new(255, 200, 92), ShortPour),   // pudding
        new(new(250, 225, 130), new(255, 255, 180), ShortPour),  // corn
        new(new(166, 217, 230), new(242, 255, 180), ShortPour),  // water
        new(new(255, 236, 180), White),                          // gratin
        new(new(248, 202, 111), White),                          // soup
        new(new(255, 234, 143), White),                          // vinegar
        new(new(204, 0, 35), new(255, 100, 130)),                // red syrup
        new(new(0, 161, 39), new(60, 255, 105)),                 // green syrup
        new(new(255, 115, 0), new(255, 200, 70)),                // orange syrup
    ];

    public eEFF_WATER_TYPE m_eTypeData;
    public eEFF_WATER_COLOR m_eWaterColor;

    /// <summary>
    /// Starts at Counting, the zero value, so a new stream counts without further set-up.
    /// </summary>
    Step m_iProc;
    float m_fCount;
    float m_StopFrame;

    enum Step { Counting = 0, RunningDry = 20, Idle = 100 }

    public static SceneObject? Load(eEFF_WATER_TYPE type) => ParticleFamily.Load($"PT_water{type}");

    [return: NotNullIfNotNull(nameof(in_resModel))]
    public static SceneObject? Entry(
        SceneObject? in_resModel, SceneObject? in_OyaModel, eEFF_WATER_TYPE in_TypeData, eEFF_WATER_COLOR in_ColorData,
        eEFF_WATER_MOVE_PAT in_MovePat, Vector3 in_vec3Pos, bool in_AutReleaseFlag)
    {
        if (ParticleFamily.Spawn(in_resModel, in_OyaModel, in_vec3Pos, in_AutReleaseFlag) is not { } copy) return in_resModel;
        // The component is added before SetColor runs, because SetColor works on the Object it is
        // attached to.
        copy.Add(new effPT_Water_EX { m_eTypeData = in_TypeData }).SetColor(in_ColorData);
        if (in_MovePat == eEFF_WATER_MOVE_PAT.FALL_CURVE) qzParticle.SetEmitterSpeedDirect(copy, WATER_OUT_SPD);
        return copy;
    }

    public static void Release(SceneObject? in_objModel) => EffectSpawn.Release(in_objModel);

    /// <summary>
    /// Replaces the stop time as well as the colours, so a time given through SetStopFrame must be
    /// set after this call to last.
    /// </summary>
    public void SetColor(eEFF_WATER_COLOR in_ColorData)
    {
        var liquid = Liquids[(int)(m_eWaterColor = in_ColorData)];
        liquid.ApplyTo(Object);
        m_StopFrame = liquid.m_StopFrame;
    }

    /// <summary>
    /// Takes effect only while the stream is still counting. A liquid with stop time 0 goes idle at
    /// its first unpaused update, so a time for it has to be set before then.
    /// </summary>
    public void SetStopFrame(float in_Frame) => m_StopFrame = in_Frame;

    /// <summary>Stops the stream and removes it when the last drop has fallen.</summary>
    public void SetStopRelease()
    {
        qzParticle.Stop(Object);
        m_iProc = Step.RunningDry;
    }

    protected override void OnUpdate()
    {
        // A paused game neither counts frames nor removes a stream that is running dry.
        if (Time.Scale == 0) return;
        // Idle matches neither branch, so the object stays until SetStopRelease or Release is
        // called.
        if (m_iProc == Step.Counting) Count();
        else if (m_iProc == Step.RunningDry && qzParticle.IsStop(Object)) Object.Destroy();
    }

    void Count()
    {
        m_fCount += qzSysDef.qzCOUNT_UP();
        // For egg the limit is 30, so counts below 30 return here and the stream stops at 30. With
        // limit 0 the first count already passes, and the next line skips the stop, which leaves
        // the stream flowing.
        if (m_fCount < m_StopFrame) return;
        if (m_StopFrame > 0) qzParticle.Stop(Object);
        (m_fCount, m_iProc) = (0, Step.Idle);
    }
}
