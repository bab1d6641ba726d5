namespace Kelu.Game;

/// <summary>What the components of the props have in common, so that each needs a line for it.</summary>
static class Prop
{
    /// <summary>Copies a template under a parent, to a local position.</summary>
    public static T Entry<T>(SceneObject template, SceneObject? parent, Vector3 position) where T : Component =>
        template.Copy(parent, copy => copy.LocalPosition = position).Get<T>()!;

    /// <summary>Copies a template under a parent; warns if there is none.</summary>
    public static T? Entry<T>(SceneObject? parent, SceneObject? template) where T : Component
    {
        if (!Given.Template(template)) return null;
        var copy = template.Copy(parent);
        qzMath.qzMath_LocalIdentity(copy);
        return copy.GetInTree<T>();
    }

    /// <summary>One of a row of locators; a number outside it gives null and the warning, if there is one.</summary>
    public static SceneObject? Locator(SceneObject[] locators, int index, string? warning = null)
    {
        if ((uint)index < locators.Length)
        {
            return locators[index];
        }

        if (warning != null)
        {
            qzDebug.Warning(warning);
        }

        return null;
    }

    /// <summary>Puts a machine's crank on its axle, and the locator of the knob on the crank.</summary>
    public static void HookUpCrank(SceneObject body, SceneObject crank, SceneObject knob)
    {
        crank.SetParent(qzModelUtil.GetObjectByName_All(body, "Handle_pos"), keepWorldPose: false);
        qzMath.qzMath_LocalIdentity(crank);
        knob.SetParent(crank, keepWorldPose: false);
        knob.Turned(0, 0, 0).Scaled(1);
    }

    public static void EnableColliders(SceneObject group, bool enabled)
    {
        foreach (var collider in group.GetAllInTree<Collider>(includeInactive: true))
        {
            collider.Enabled = enabled;
        }
    }
}
