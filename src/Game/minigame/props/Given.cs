using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>
/// Whether a caller has handed over what an effect, a prop or a game needs. What is missing only gets a warning.
/// </summary>
public static class Given
{
    public static bool Template([NotNullWhen(true)] SceneObject? template) => Is(template, "WARNING!! No Resources!!");

    public static bool Model([NotNullWhen(true)] SceneObject? model) => Is(model, "WARNING!! No Model!!");

    public static bool Is([NotNullWhen(true)] SceneObject? thing, string warning)
    {
        if (thing == null) qzDebug.Warning(warning);
        return thing != null;
    }
}
