namespace Kelu.Engine;

/// <summary>
/// Something about a scene object that clips can set. Make each once and use it in all clips, so that they blend.
/// </summary>
public sealed class Animated<T>(Func<SceneObject, T> read, Action<SceneObject, T> write) : IShared
{
    internal T Read(SceneObject part) => read(part);

    internal void Write(SceneObject part, T value) => write(part, value);
}

/// <summary>The usual things to animate.</summary>
public static class Animated
{
    public static Animated<Vector3> Position { get; } =
        new(part => part.LocalPosition, (part, value) => part.LocalPosition = value);

    public static Animated<Quaternion> Rotation { get; } =
        new(part => part.LocalRotation, (part, value) => part.LocalRotation = value);

    public static Animated<Vector3> Scale { get; } = new(part => part.LocalScale, (part, value) => part.LocalScale = value);

    public static Animated<bool> Active { get; } = new(part => part.Active, (part, value) => part.Active = value);

    public static Animated<Color> Color { get; } =
        Of<Renderer, Color>(renderer => renderer.SharedMaterial.Color, (renderer, value) => renderer.Material.Color = value);

    public static Animated<Sprite?> Sprite { get; } =
        Of<SpriteRenderer, Sprite?>(renderer => renderer.Sprite, (renderer, value) => renderer.Sprite = value);

    public static Animated<Mesh?> Mesh { get; } =
        Of<MeshRenderer, Mesh?>(renderer => renderer.Mesh, (renderer, value) => renderer.Mesh = value);

    /// <summary>A value of the part's component of some class.</summary>
    public static Animated<T> Of<TComponent, T>(Func<TComponent, T> read, Action<TComponent, T> write)
        where TComponent : class => new(
        part => read(part.Get<TComponent>() ?? throw new InvalidOperationException($"{part} has no {typeof(TComponent).Name}.")),
        (part, value) =>
        {
            if (part.Get<TComponent>() is { } component) write(component, value);
        });
}
