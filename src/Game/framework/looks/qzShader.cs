namespace Kelu.Game;

/// <summary>Looks the game's shaders up once and hands them out by number or kind.</summary>
public static class qzShader
{
    static readonly string[] m_ShaderName = [.. GameShaders.All.Select(shader => shader.Name), ""];
    static Shader?[] m_Shader = [];
    static bool m_Initialized;

    public static void Initialize()
    {
        if (m_Initialized) return;
        m_Initialized = true;
        m_Shader = Array.ConvertAll(m_ShaderName[..^1], LookUp);
    }

    public static Shader? GetShader(int iNo)
    {
        // Scenes that are opened by themselves have no start-up before them.
        Initialize();
        return m_Shader[iNo];
    }

    public static Shader? GetShader(eSHADER_TYPE_DEF eType) => GetShader((int)eType);

    static Shader? LookUp(string name)
    {
        if (Shader.Find(name) is { } shader) return shader;
        qzDebug.Warning($"not shader:{name}");
        SoundManager.playSE(SE.SE_JYOUCHU_ERROR);
        return null;
    }
}
