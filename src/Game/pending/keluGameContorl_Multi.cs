namespace Kelu.Game;

/// <summary>Says which player an object belongs to when several people play, which no mode of the game lets them.</summary>
public static class keluGameContorl_Multi
{
    public static MGMULTI_NO_DEF GetMGMultiNo(SceneObject obj) => MGMULTI_NO_DEF.NONE;
}
