/*
 * Entry makes a coloured copy of the shared pipe model and keeps hold of its mouth, which Puff
 * then swells for a moment, with a sound.
 */
namespace Kelu.MiniGames.MG631;

/// <summary>A pipe out of which chicks come. Its mouth puffs with each of them.</summary>
sealed class MG631_RoundBirds_Sax : Component
{
    const float PuffSeconds = 0.2f, Size = 0.9f;

    static readonly Vector3 MOUSE_SCALE = new(1, 0.8f, 1), Swollen = new(1.35f);

    SceneObject m_oMouse = null!;
    task_Bofun? m_tkImpact;

    public static MG631_RoundBirds_Sax Entry(SceneObject field, TOOL_PIPE_COLOR color, Vector3 place)
    {
        var pipe = Tool_Common.Load(eRES_TOOL_COMMON.tool_pipe)!.Copy(field).At(place).Scaled(Size);
        var tool = tool_pipe.Entry(pipe)!;
        tool.SetMaterial(color);
        tool.SetScale(2, MOUSE_SCALE);
        return pipe.Add(new MG631_RoundBirds_Sax { m_oMouse = tool.GetMouse() });
    }

    public void Puff()
    {
        // The running puff is released and the mouth goes back to its resting scale first, so that
        // puffs in quick succession don't build on a half-swollen mouth.
        m_tkImpact?.Release();
        m_oMouse.LocalScale = MOUSE_SCALE;
        m_tkImpact = task_Bofun.Entry_Relative(m_oMouse, m_oMouse, Swollen, Vector3.One, PuffSeconds, default, 0, bKill: false);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
    }
}
