/*
 * Hangs colliders on an object and later resizes, switches or removes them, treating the solid and
 * the flat family side by side. Adding touches the object itself, while sizing and switching walk
 * its tree. The switching methods end in Switch, which takes its targets from CollidersOf and
 * narrows them by name or position. CollidersOf fills one list shared through the Scratch service
 * of the current world, so its answer holds only until the next call.
 */
using static Kelu.Game.eCOLIDER_TYPE_DEF;

namespace Kelu.Game;

/// <summary>Adds, sizes and switches the solid and flat colliders of sprites and models.</summary>
public static partial class qzModel_Colider
{
    /// <summary>
    /// No index can have this value, so it can mean "no limit"; SetActiveColiderNo called with -1
    /// therefore switches every match.
    /// </summary>
    const int EveryPosition = -1;

    /// <summary>
    /// The kind is cast by number, so eCOLIDER_TYPE_DEF and eColliderType must keep the same values
    /// from eBOX up to eMAX.
    /// </summary>
    public static void SetCollider_Sprite(SceneObject obj, eCOLIDER_TYPE_DEF eType)
    {
        if (eType is >= eBOX and < eMAX) obj.AddCollider((eColliderType)eType);
        else qzDebug.Error($"SetCollider_Sprite : there is no collider of the kind {eType}.");
    }

    /// <summary>
    /// The flat family has no branch for eCAPSULE, which ends in the error and adds nothing.
    /// </summary>
    public static void SetCollider_Sprite2D(SceneObject obj, eCOLIDER_TYPE_DEF eType)
    {
        if (eType == eBOX) obj.Add<FlatBoxCollider>();
        else if (eType == eSPHERE) obj.Add<FlatCircleCollider>();
        else if (eType == eMESH) obj.Add<FlatPolygonCollider>();
        else qzDebug.Error($"SetCollider_Sprite2D : there is no flat collider of the kind {eType}.");
    }

    public static void SetCollider_Sprite_ParaSphere(SceneObject obj, float fRadius)
    {
        foreach (var sphere in obj.GetAllInTree<SphereCollider>()) sphere.Radius = fRadius;
        foreach (var circle in obj.GetAllInTree<FlatCircleCollider>()) circle.Radius = fRadius;
    }

    /// <summary>
    /// Solid spheres keep their own Z, since the place is given in two dimensions.
    /// </summary>
    public static void SetCollider_Sprite_ParaSphere(SceneObject obj, float fX, float fY, float fRadius)
    {
        SetCollider_Sprite_ParaSphere(obj, fRadius);
        foreach (var sphere in obj.GetAllInTree<SphereCollider>()) sphere.Center = new(fX, fY, sphere.Center.Z);
        foreach (var circle in obj.GetAllInTree<FlatCircleCollider>()) circle.Offset = new(fX, fY);
    }

    public static void SetCollider_Sprite_ParaSphere(SceneObject obj, Vector3 vec3Center, float fRadius) =>
        SetCollider_Sprite_ParaSphere(obj, vec3Center.X, vec3Center.Y, fRadius);

    public static void SetCollider_Sprite_ParaBox(SceneObject obj, Vector3 vec3Center, Vector3 vec3Size)
    {
        foreach (var box in obj.GetAllInTree<BoxCollider>()) (box.Center, box.Size) = (vec3Center, vec3Size);
        foreach (var box in obj.GetAllInTree<FlatBoxCollider>()) (box.Offset, box.Size) = (vec3Center.XY, vec3Size.XY);
    }

    public static void SetBoxColliderScale(BoxCollider compBox, Vector3 vec3Size) => compBox.Size = vec3Size;

    /// <summary>Switches the solid colliders of a kind in the active tree or, if there are none, the flat ones.</summary>
    public static void SetActive(SceneObject? obj, eCOLIDER_TYPE_DEF eType, bool bActive) => Switch(obj, eType, bActive);

    public static void SetActive(SceneObject? obj, string strChild, eCOLIDER_TYPE_DEF eType, bool bActive) =>
        Switch(ChildOf(obj, strChild), eType, bActive);

    public static void SetActiveAll(SceneObject? obj, eCOLIDER_TYPE_DEF eType, bool bActive) => Switch(obj, eType, bActive);

    /// <summary>
    /// Solid ones take precedence within a kind, not over the tree as a whole: with a solid box, a
    /// flat box and a flat circle, the eBOX round switches the solid box alone and the eSPHERE
    /// round the flat circle.
    /// </summary>
    public static void SetActiveAll(SceneObject? obj, bool bActive)
    {
        for (var kind = eBOX; kind < eMAX; kind++) Switch(obj, kind, bActive);
    }

    public static void SetActiveColiderName(SceneObject? obj, eCOLIDER_TYPE_DEF eType, bool bActive, string strColider) =>
        Switch(obj, eType, bActive, strColider);

    public static void SetActiveColiderName(
        SceneObject? obj, string strChild, string strColider, eCOLIDER_TYPE_DEF eType, bool bActive) =>
        Switch(ChildOf(obj, strChild), eType, bActive, strColider);

    /// <summary>
    /// The number counts from 0 among the colliders that CollidersOf leaves. If the tree yields a
    /// box, a sphere and another box, all solid, eBOX with 1 means the second box; a number past
    /// the end switches nothing.
    /// </summary>
    public static void SetActiveColiderNo(SceneObject? obj, eCOLIDER_TYPE_DEF eType, bool bActive, int iNo) =>
        Switch(obj, eType, bActive, position: iNo);

    public static void SetColliderTrigger(SceneObject? obj, bool bTrigger, bool bAll)
    {
        foreach (var collider in obj?.GetAllInTree<Collider>() ?? [])
        {
            collider.IsTrigger = bTrigger;
            if (!bAll) return;
        }
    }

    /// <summary>Concerns the first collider of each object itself.</summary>
    public static void IgnoreCollision(SceneObject objA, SceneObject objB, bool bIgnore)
    {
        if (objA.Get<Collider>() is { } a && objB.Get<Collider>() is { } b) Physics.IgnorePair(a, b, bIgnore);
        else qzDebug.Warning($"IgnoreCollision : {objA} and {objB} both need a collider.");
    }

    /// <summary>Those of the children stay.</summary>
    public static void RemoveColliderAll(SceneObject obj)
    {
        foreach (var collider in obj.GetAll<Collider>()) collider.Remove();
    }

    /// <summary>
    /// Tries the kinds upwards from eBOX over the whole tree, so a box wins over whatever else is
    /// there. The answer eMAX means that no kind was found.
    /// </summary>
    public static eCOLIDER_TYPE_DEF GetColliderType(SceneObject obj)
    {
        var kind = eBOX;
        while (kind < eMAX && CollidersOf(obj, kind).Count == 0) kind++;
        return kind;
    }

    internal static Collider AddCollider(this SceneObject obj, eColliderType kind) => kind switch
    {
        eColliderType.BOX => obj.Add<BoxCollider>(),
        eColliderType.SPHERE => obj.Add<SphereCollider>(),
        eColliderType.CAPSULE => obj.Add<CapsuleCollider>(),
        _ => obj.Add<MeshCollider>(),
    };

    static SceneObject? ChildOf(SceneObject? obj, string name)
    {
        // The lookup's own warning is off because the next line reports the miss; the null then
        // makes Switch do nothing.
        var child = qzModelUtil.GetObjectByName(obj, name, bWarning: false);
        if (child == null) qzDebug.Report($"{obj} has no child {name}.");
        return child;
    }

    /// <summary>
    /// Name and position both have to match where both are given. The name is that of the object
    /// which carries the collider, not of the tree's root.
    /// </summary>
    static void Switch(SceneObject? obj, eCOLIDER_TYPE_DEF kind, bool enabled, string? name = null, int position = EveryPosition)
    {
        if (obj == null) return;
        var colliders = CollidersOf(obj, kind);
        for (int i = 0; i < colliders.Count; i++)
            if ((position == EveryPosition || position == i) && (name is null || name == colliders[i].Object.Name))
                colliders[i].Enabled = enabled;
    }

    // Some games switch their touch targets in every frame, so the answer is a borrowed list.
    static List<ColliderBase> CollidersOf(SceneObject obj, eCOLIDER_TYPE_DEF kind)
    {
        var found = World.Current.Service<Scratch>().Colliders;
        found.Clear();
        obj.CollectInTree(found);
        // This has to be known before the first removal, because one solid match anywhere in the
        // tree rules out the flat ones.
        bool anySolid = false;
        foreach (var collider in found) anySolid |= collider is Collider && KindOf(collider) == kind;
        // Runs backwards so that a removal shifts only entries already tested, and the rest keep
        // their order. From a solid box, a flat box and a sphere, eBOX leaves the solid box.
        for (int i = found.Count - 1; i >= 0; i--)
            if (KindOf(found[i]) != kind || (anySolid && found[i] is FlatCollider)) found.RemoveAt(i);
        return found;
    }

    // A cylinder is the round rod that our models often have where a capsule would do.
    static eCOLIDER_TYPE_DEF KindOf(ColliderBase collider) => collider switch
    {
        BoxCollider or FlatBoxCollider => eBOX,
        SphereCollider or FlatCircleCollider => eSPHERE,
        RodCollider => eCAPSULE,
        _ => eMESH,
    };

    sealed class Scratch : WorldService
    {
        public List<ColliderBase> Colliders { get; } = [];
    }
}
