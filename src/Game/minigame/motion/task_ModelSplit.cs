namespace Kelu.Game;

/// <summary>Cuts a picture into columns and rows of parts that can be moved one by one.</summary>
public sealed class task_ModelSplit : Component
{
    SceneObject m_prefab_Data = null!;
    SceneObject m_objPart_Oya = null!;
    Vector3 m_vec3Pos;
    Vector3 m_vec3Sca;
    int m_iSplitX;
    int m_iSplitY;
    float m_fTexSize;
    readonly List<SceneObject> m_listObjPart = [];

    /// <summary>The parts are there from the first frame on.</summary>
    /// <param name="prefab">A quad with the whole picture.</param>
    /// <param name="fTexSize">The side of the whole picture.</param>
    public static task_ModelSplit EntryModelSplit(
        SceneObject prefab, Vector3 vec3Pos, Vector3 vec3Sca, int iSplitX, int iSplitY, float fTexSize, SceneObject objOya)
    {
        var holder = objOya.AddChild("qzMSplit_Oya");
        return holder.Add(new task_ModelSplit
        {
            m_prefab_Data = prefab,
            m_objPart_Oya = holder.AddChild("qzMSplit_PartOya"),
            m_vec3Pos = vec3Pos,
            m_vec3Sca = vec3Sca,
            m_iSplitX = iSplitX,
            m_iSplitY = iSplitY,
            m_fTexSize = fTexSize,
        });
    }

    /// <summary>From the top row down, each from left to right.</summary>
    public SceneObject? Get_ObjOPart(int iIndex)
    {
        if ((uint)iIndex < m_listObjPart.Count) return m_listObjPart[iIndex];
        qzDebug.Warning("task_ModelSplit : GetObj() Indexが大きいです。");
        return null;
    }

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        var cell = new Vector2(m_fTexSize / m_iSplitX, m_fTexSize / m_iSplitY);
        for (int row = m_iSplitY - 1; row >= 0; row--)
            for (int column = 0; column < m_iSplitX; column++)
                m_listObjPart.Add(Cut(column, row, cell));
        m_objPart_Oya.LocalPosition = new((cell - new Vector2(m_fTexSize)) / 2, 0);
        (Object.LocalPosition, Object.LocalScale) = (m_vec3Pos, m_vec3Sca);
    }

    SceneObject Cut(int column, int row, Vector2 cell)
    {
        var part = m_prefab_Data.Copy(m_objPart_Oya);
        part.Name = $"Part_{m_listObjPart.Count + 1}";
        part.At(cell.X * column, cell.Y * row, 1).Scaled(1f / m_iSplitX, 1f / m_iSplitY, 1);
        var quad = part.GetInTree<MeshRenderer>()!;
        var mesh = quad.Mesh!.ToEditable();
        foreach (ref var uv in mesh.Uvs) uv = (uv + new Vector2(column, row)) / new Vector2(m_iSplitX, m_iSplitY);
        mesh.Apply();
        quad.Mesh = mesh;
        return part;
    }
}
