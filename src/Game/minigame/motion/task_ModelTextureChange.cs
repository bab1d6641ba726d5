/*
 * Puts a model under its own object and shows one texture of m_texData_Array on it. After Entry
 * the model is made in OnStarted; after EntryInit m_bInit is set, OnStarted makes none and the
 * caller has to call EntryModel. SetTextureNo only stores the number that EntryModel reads later,
 * while SetTexture changes the model that is already there and leaves the stored number alone.
 */
namespace Kelu.Game;

/// <summary>Makes a model and shows one texture of a list on it.</summary>
public sealed class task_ModelTextureChange : Component
{
    public SceneObject m_prefabObj = null!;
    public Texture[] m_texData_Array = [];
    public int m_iTexNo;

    /// <summary>The model waits for <see cref="EntryModel"/>.</summary>
    bool m_bInit;

    SceneObject? m_objModel;

    /// <summary>A template whose model is a flat picture, one of those named.</summary>
    public static SceneObject Pictures(float size, params string[] names) => SceneObject.Template(() => Ui.Group(null, "Pictures")
        .Add(new task_ModelTextureChange
        {
            m_prefabObj = SceneObject.Template(() => Ui.Image(null, Art.Pictures.Sprite(names[0], size)).Object),
            m_texData_Array = [.. names.Select(Art.Pictures.Texture)],
        }).Object);

    public static task_ModelTextureChange Entry(SceneObject template, SceneObject? objOya) => Entry(template.Copy(objOya))!;

    public static task_ModelTextureChange EntryInit(SceneObject template, SceneObject? objOya)
    {
        var task = Entry(template, objOya);
        task.m_bInit = true;
        return task;
    }

    public static task_ModelTextureChange? Entry(SceneObject obj) => obj.Get<task_ModelTextureChange>();

    public void SetTextureNo(int iTexNo) => m_iTexNo = iTexNo;

    public void SetTexture(int iTexNo)
    {
        // A number below zero or past the end gives null here, so the call only warns and the old
        // texture stays. A sprite is replaced by a new one with the size of the one shown, so
        // textures of other dimensions do not change how large the picture is.
        if (m_texData_Array.ElementAtOrDefault(iTexNo) is not { } texture)
            qzDebug.Warning($"task_ModelTextureChange : setTexture() テクスチャー番号がおかしいです。{iTexNo}[{m_texData_Array.Length}]");
        else if (m_objModel?.Get<SpriteRenderer>() is { Sprite: { } shown } picture)
            picture.Sprite = new Sprite(texture.Name, texture, shown.Size);
        else
            qzModel_Material.SetTextureAuto(m_objModel, texture, bIncludeInactive: true);
    }

    public SceneObject EntryModel()
    {
        m_objModel = m_prefabObj.Copy(Object);
        (m_objModel.LocalPosition, m_objModel.LocalScale) = (Vector3.Zero, Vector3.One);
        SetTexture(m_iTexNo);
        return m_objModel;
    }

    protected override void OnStarted()
    {
        if (!m_bInit) EntryModel();
    }
}
