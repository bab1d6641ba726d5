using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Kelu.Game;

/// <summary>
/// Finds, shows, hides, re-parents, layers and places scene objects. A missing object is logged and gives an empty result.
/// </summary>
public static partial class qzModelUtil
{
    public static int GetObjCnt(SceneObject? obj)
    {
        if (obj != null) return obj.Children.Length;
        qzDebug.Error("qzModelUtil.GetObjCnt : the object is missing.");
        return 0;
    }

    /// <summary>The first child with exactly this name; grandchildren don't count.</summary>
    public static SceneObject? GetObjectByName(SceneObject? obj, string strName, bool bWarning = true)
    {
        if (IsMissing(obj)) return null;
        foreach (var child in obj.Children)
            if (child.Name == strName) return child;
        if (bWarning) qzDebug.Warning($"qzModelUtil.GetObjectByName : {obj.Path} has no child {strName}.");
        return null;
    }

    /// <summary>The first descendant with exactly this name, depth first, active or not.</summary>
    public static SceneObject? GetObjectByName_All(SceneObject? obj, string strName) =>
        IsMissing(obj) ? null : obj.Descendant(strName);

    /// <summary>The descendant at a path such as "Pan/Handle".</summary>
    public static SceneObject? Find(SceneObject? obj, string strPath)
    {
        if (obj?.Child(strPath) is { } found) return found;
        qzDebug.Error($"qzModelUtil.Find : {obj} has no {strPath}.");
        return null;
    }

    /// <summary>Every object of the tree, its root included, whose name contains the text.</summary>
    public static List<SceneObject>? GetObjectByName_IndexOf(SceneObject? obj, string strText) =>
        IsMissing(obj) ? null : obj.Tree().FindAll(part => part.Name.Contains(strText));

    /// <summary>The top of the object's tree.</summary>
    public static SceneObject? GetObjectParent(SceneObject? obj) => obj == null ? null : obj.Root;

    public static SceneObject? GetParent(SceneObject obj) => obj.Parent;

    /// <summary>Unless told otherwise the object keeps its local values, and so moves with its new parent.</summary>
    public static void SetParent(SceneObject obj, SceneObject? objParent, bool bKeepWorld = false) =>
        obj.SetParent(objParent, bKeepWorld);

    public static void SetActive(SceneObject? obj, bool bActive)
    {
        if (obj != null) obj.Active = bActive;
    }

    public static void SetActive(SceneObject? obj, string strChild, bool bActive) =>
        SetActive(GetObjectByName(obj, strChild), bActive);

    /// <summary>Switches every object of the tree whose name contains the text.</summary>
    public static void SetActiveAll(SceneObject obj, string strText, bool bActive)
    {
        foreach (var part in GetObjectByName_IndexOf(obj, strText) ?? []) part.Active = bActive;
    }

    public static bool GetActive(SceneObject? obj) => obj != null && obj.ActiveInTree;

    /// <summary>Sets the layer of an object and of its descendants; inactive ones keep theirs unless they are included.</summary>
    public static void SetLayer(SceneObject? obj, eSYS_LAYER_DEF eLayer, bool bIncludeInactive = false)
    {
        if (IsMissing(obj)) return;
        obj.Layer = (int)eLayer;
        foreach (var child in obj.Children)
            if (bIncludeInactive || child.ActiveInTree || (child.Active && child.IsAside))
                SetLayer(child, eLayer, bIncludeInactive);
    }

    public static eSYS_LAYER_DEF GetLayer(SceneObject obj) => (eSYS_LAYER_DEF)obj.Layer;

    /// <summary>Puts the second object where the first is, under the same parent.</summary>
    public static void CopyObj(SceneObject objSrc, SceneObject objDst)
    {
        SetParent(objDst, objSrc.Parent);
        objDst.LocalPosition = objSrc.LocalPosition;
        objDst.LocalRotation = objSrc.LocalRotation;
        objDst.LocalScale = objSrc.LocalScale;
    }

    public static void SetObjectParam(
        SceneObject obj, SceneObject? objParent, eSYS_LAYER_DEF eLayer, Vector3 vec3Pos, Vector3 vec3Rot, Vector3 vec3Sca)
    {
        SetParent(obj, objParent);
        SetLayer(obj, eLayer);
        obj.LocalPosition = vec3Pos;
        obj.LocalAngles = vec3Rot;
        obj.LocalScale = vec3Sca;
    }

    /// <summary>Warns, in the caller's name, of an object or component that is not there.</summary>
    internal static bool IsMissing([NotNullWhen(false)] Entity? entity, [CallerMemberName] string caller = "")
    {
        if (entity != null) return false;
        qzDebug.Warning($"{caller} : the object is missing.");
        return true;
    }
}
