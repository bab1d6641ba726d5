namespace Kelu.Game;

public enum ePARTICLE_FILE_DEF { EXPLOSION_00_00, HEART_00_00, MAX }

public sealed record PARTICLE_TBL(string m_strName = "") : IShared;

/// <summary>Loads two of the shared particles by a short list of their own.</summary>
public static class qzParticleTable
{
    public const string FOLDER_PATH_PARTICLE = _Morvane_Folder.COM_RES_PT;

    static readonly PARTICLE_TBL[] particleTbl = [new("PT_Explosion_00_00"), new("PT_Heart_00_00"), new()];

    public static SceneObject? ResourcesLoad(ePARTICLE_FILE_DEF in_eParticleFile) =>
        qzFileIO.Load<SceneObject>(FOLDER_PATH_PARTICLE + particleTbl[(int)in_eParticleFile].m_strName);
}
