namespace Kelu.Game;

public enum eRES_EFF_PT { PT_Light_00_00 }

/// <summary>Stand-in: there are no shared particle effects yet.</summary>
public static class eff_PT_Common
{
    public static SceneObject? LoadParticle(eRES_EFF_PT eRes) => null;

    public static SceneObject? EntryParticle(SceneObject? objRes, eRES_EFF_PT eRes, SceneObject? objParent, Vector3 vec3Pos) => null;
}
