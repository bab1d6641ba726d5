/*
 * Picks an entry of its lists by number, from 0: SetObject switches that model on and the others
 * off, while SetTexture puts that texture on the object itself, and a number outside the list is
 * only reported.
 */
namespace Kelu.Game;

/// <summary>Switches an object between several models, or between several textures.</summary>
public sealed class task_ChangeObject : Component
{
    public SceneObject[] p_oModel = [];
    public Texture[] p_sprTexture = [];

    public static task_ChangeObject? Entry(SceneObject obj) => obj.Get<task_ChangeObject>();

    public void SetObject(int iNo)
    {
        if (!IsListed(iNo, p_oModel.Length)) return;
        foreach (var model in p_oModel) model.Active = model == p_oModel[iNo];
    }

    public void SetTexture(int iNo)
    {
        if (IsListed(iNo, p_sprTexture.Length)) qzModel_Material.SetTextureAuto(Object, p_sprTexture[iNo]);
    }

    public int GetMaxNum() => p_oModel.Length > 0 ? p_oModel.Length : p_sprTexture.Length;

    bool IsListed(int number, int count)
    {
        // As uint, -1 becomes 4294967295, so one comparison rejects negative numbers too.
        if ((uint)number < count) return true;
        qzDebug.Report($"{Object.Name} has no look {number}.");
        return false;
    }
}
