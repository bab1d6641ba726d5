/*
 * Keeps state names, their layers and the ids looked up from them in arrays with a common index,
 * so a number stands for one animation. The lookup runs in OnCreated against the first animator in
 * the model's tree, inactive ones included. Without a model the ids stay empty.
 */
namespace Kelu.Game;

/// <summary>A model's animations in a numbered list, so that games play them by number.</summary>
public sealed class func_SaveAnimID : Component
{
    public SceneObject? p_Model;
    public string[] p_AnimName = [];

    /// <summary>The layer of each name; empty if all are on layer 0.</summary>
    public int[] p_AnimLayerNo = [];

    Animator? s_AnimData;
    int[] s_AnimID = [];

    public static func_SaveAnimID AddComp(SceneObject model, string[] names, int[]? layers = null)
    {
        var table = model.Add(new func_SaveAnimID { p_Model = model, p_AnimName = names, p_AnimLayerNo = layers ?? [] });
        // Fills the ids before the table is returned, so a caller can play at once; running it
        // again only repeats the lookup.
        table.OnCreated();
        return table;
    }

    /// <summary>
    /// Shares the other table's arrays but looks the ids up in this model's own animator.
    /// </summary>
    public static func_SaveAnimID AddComp(SceneObject model, func_SaveAnimID other) =>
        AddComp(model, other.p_AnimName, other.p_AnimLayerNo);

    public static func_SaveAnimID? GetObj(SceneObject obj) => obj.Get<func_SaveAnimID>();

    public int GetModelAnimMax() => p_AnimName.Length;

    public SceneObject? GetModelObj() => p_Model;

    public Animator? GetModelAnimator() => s_AnimData;

    /// <summary>
    /// The cast turns -1 into 4294967295, so one comparison rejects numbers below 0 as well as
    /// those past the end.
    /// </summary>
    public int GetModelAnimID(int n) => (uint)n < s_AnimID.Length ? s_AnimID[n] : -1;

    public string GetModelAnimName(int n) => (uint)n < p_AnimName.Length ? p_AnimName[n] : "";

    /// <summary>
    /// A layer list that is not empty needs an entry for each name.
    /// </summary>
    public int GetModelAnimLayerID(int n) => (uint)n >= p_AnimName.Length ? -1 : p_AnimLayerNo.Length == 0 ? 0 : p_AnimLayerNo[n];

    public void Play(int n) => qzModelAnim_Mecanim.SetTime(s_AnimData, GetModelAnimID(n), 0, 0, 0);

    /// <summary>Destroys the object that carries the table.</summary>
    public void Release() => Object.Destroy();

    protected override void OnCreated()
    {
        if (p_Model != null)
        {
            s_AnimData = p_Model.GetInTree<Animator>(includeInactive: true);
            s_AnimID = [.. p_AnimName.Select((name, n) =>
                qzModelAnim_Mecanim.GetStateHashID(s_AnimData, GetModelAnimLayerID(n), name))];
        }
    }
}
