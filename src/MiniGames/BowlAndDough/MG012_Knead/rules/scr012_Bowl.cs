namespace Kelu.MiniGames.MG012;

/// <summary>The bowl, which gives a little at every stroke.</summary>
sealed class scr012_Bowl : Component
{
    static readonly Vector3 SHAKE_LEN = new(0.2f, 0, 0.2f);
    static readonly float SHAKE_FRAME = qzSysDef.qzCHG_FPS(3);

    public static scr012_Bowl? Entry(SceneObject parent, SceneObject? template) =>
        Given.Template(template) ? Entry(template.Copy(parent)) : null;

    /// <summary>For a bowl that is in the scene already.</summary>
    public static scr012_Bowl? Entry(SceneObject? bowl) => Given.Model(bowl) ? bowl.Add<scr012_Bowl>() : null;

    public SceneObject Get_Model() => Object;

    public void Set_Shake() => task_ModelWarning.EntryPlay(Object, SHAKE_LEN, SHAKE_FRAME)!.Set_SE(SE.SE_MAX);
}
