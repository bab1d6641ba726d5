namespace Kelu.Engine;

/// <summary>A box along the object's axes. It may have no depth, as for a sprite.</summary>
public sealed class BoxCollider : Collider
{
    Vector3? _size;

    public Vector3 Size
    {
        get => _size ?? Looks.Size;
        set => Change(ref _size, value);
    }

    private protected override Solid Measure() => new(SolidKind.Box, Frame(Size / 2 * Object.Scale));
}
