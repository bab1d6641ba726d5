namespace Kelu.MiniGames.MG004;

/// <summary>
/// What one command asks of the player. The game adds it when the command arrives, tells it when the time has run out, and
/// releases it when it has ended.
/// </summary>
abstract class MG004_Action : Component
{
    protected const float c_fAppEfPtFrame = qzSysDef._FPS_UPDATE * 0.5f;
    protected const eCIRCLE_JUMP_DIR Upwards = eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y;

    static readonly Vector3 c_vec3EfPtPosition = new(0, 0, defineApl.Z_EFF);

    public MG004_Main Game = null!;

    /// <summary>The time for the command has run out.</summary>
    public bool m_bFailure;

    protected float m_fCounter;

    /// <summary>What the player should do now; null while no touch counts.</summary>
    public abstract Tip? Advice { get; }

    protected static Camera m_cmpCamera => qzModel_CameraMain.Get_clsCamera()!;

    public abstract bool IsEnd();

    public virtual void Release() => Remove();

    protected void Praise() => eff_PT_ox.SpreadHearts(Game.m_resEfPtGood, c_vec3EfPtPosition, size: 1);

    protected bool HasWaited(float frames) => FrameCounter.Reaches(ref m_fCounter, frames);
}
