namespace Kelu.Game;

public sealed partial class task_SpriteButton
{
    /// <summary>A copy of a button template, perhaps with other sprite objects.</summary>
    public static task_SpriteButton EntrySpriteButton(
        SceneObject template, SceneObject? objOya, Vector3 vecPos, Vector3 vecSca,
        eSYS_LAYER_DEF eLayer = eSYS_LAYER_DEF.eL_2D_LAST, SceneObject? objSprite = null, SceneObject? objSprite_On = null)
    {
        var button = CopyOf(template, objOya, vecPos, template.LocalRotation, vecSca, eLayer);
        button.SetButtonTex(objSprite, objSprite_On);
        return button;
    }

    public static task_SpriteButton EntrySpriteButtonEx(
        SceneObject template, SceneObject? objOya, Vector3 vecPos, Vector3 vecSca, eSYS_LAYER_DEF eLayer) =>
        EntrySpriteButton(template, objOya, vecPos, vecSca, eLayer);

    public static task_SpriteButton EntrySpriteButtonEx(
        SceneObject template, SceneObject? objOya, Vector3 vecPos, Vector3 vecRot, Vector3 vecSca, eSYS_LAYER_DEF eLayer) =>
        CopyOf(template, objOya, vecPos, Rotations.Euler(vecRot), vecSca, eLayer);

    /// <summary>Makes a button of an object that is there already. Its normal sprite stays as visible as it is.</summary>
    public static task_SpriteButton EntrySpriteButton_AddComp(
        SceneObject objOya, SceneObject objSprite, SceneObject? objSprite_On = null)
    {
        qzModelUtil.SetActive(objSprite_On, false);
        return objOya.Add(new task_SpriteButton
        {
            m_objSprite = objSprite,
            m_objSprite_On = objSprite_On,
            _hidesWhenCreated = false,
        });
    }

    /// <summary>A button of bare sprites, without a template.</summary>
    public static task_SpriteButton EntrySpriteButton_MakeObj(
        string objName, SceneObject? objOya, Sprite Sprite_Base, Sprite? Sprite_Icon, Vector3 vecPos, Vector3 vecRot,
        Vector3 vecSca, eSYS_LAYER_DEF eLayer, eCOLIDER_TYPE_DEF eCollider = eCOLIDER_TYPE_DEF.eBOX)
    {
        var root = new SceneObject(objName, objOya) { LocalPosition = vecPos, LocalAngles = vecRot, LocalScale = vecSca };
        var face = qzSprite.EntrySprite(Sprite_Base);
        qzModelUtil.SetParent(face, root);
        qzModel_Colider.SetCollider_Sprite2D(face, eCollider);
        face.Active = false;

        var button = EntrySpriteButton_AddComp(root, face);
        if (Sprite_Icon != null)
        {
            button.m_objIcon = qzSprite.EntrySprite(Sprite_Icon);
            qzModelUtil.SetParent(button.m_objIcon, root);
            button.m_objIcon.LocalPosition = -Vector3.UnitZ;
        }
        qzModelUtil.SetLayer(root, eLayer);
        return button;
    }

    public static task_SpriteButton EntrySpriteButton_MakeObj(
        string objName, SceneObject? objOya, Sprite Sprite, Vector3 vecPos, Vector3 vecRot, Vector3 vecSca,
        eSYS_LAYER_DEF eLayer) =>
        EntrySpriteButton_MakeObj(objName, objOya, Sprite, null, vecPos, vecRot, vecSca, eLayer);

    static task_SpriteButton CopyOf(
        SceneObject template, SceneObject? parent, Vector3 position, Quaternion rotation, Vector3 scale, eSYS_LAYER_DEF layer)
    {
        var copy = template.Copy(parent);
        (copy.LocalPosition, copy.LocalRotation, copy.LocalScale) = (position, rotation, scale);
        copy.SetLayerOfTree((int)layer);
        return copy.GetInTree<task_SpriteButton>(includeInactive: true)
            ?? throw new ArgumentException($"{template} holds no button.");
    }
}
