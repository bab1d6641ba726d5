namespace Kelu.Engine;

/// <summary>The edges of a sprite that keep their thickness when it is stretched, in units.</summary>
public readonly record struct SpriteBorder(float Left, float Bottom, float Right, float Top)
{
    public SpriteBorder(float all) : this(all, all, all, all)
    {
    }
}

/// <summary>A rectangle of a texture with a size in the scene. It reads rightly from −z and shows mirrored from behind.</summary>
public sealed record Sprite : IShared
{
    /// <summary>The whole texture, held by its centre.</summary>
    public Sprite(Texture texture, float pixelsPerUnit = 1)
        : this(texture.Name, texture, new Rect(0, 0, texture.Width, texture.Height), texture.Size / pixelsPerUnit)
    {
    }

    /// <summary>The whole texture, held by its centre.</summary>
    public Sprite(string name, Texture texture, Vector2 size)
        : this(name, texture, new Rect(0, 0, texture.Width, texture.Height), size)
    {
    }

    public Sprite(string name, Texture texture, Rect rect, Vector2 size)
    {
        Name = name;
        Texture = texture;
        Rect = rect;
        Size = size;
    }

    /// <summary>A white square of side 1, to be coloured and scaled.</summary>
    public static Sprite White { get; } = new(Texture.White);

    public string Name { get; init; }

    public Texture Texture { get; init; }

    /// <summary>In pixels from the texture's lower left corner.</summary>
    public Rect Rect { get; init; }

    /// <summary>In units.</summary>
    public Vector2 Size { get; init; }

    /// <summary>The point that lies on the object: (0, 0) is the lower left corner, (1, 1) the upper right.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    public SpriteBorder Border { get; init; }

    /// <summary>
    /// For a picture that is alike all along its middle, most of which was not painted: the shares that each end takes of the
    /// sprite's width and of the painted width.
    /// </summary>
    public (float Shown, float Painted) Ends { get; init; }

    public Bounds Bounds => new(new Vector3((new Vector2(0.5f) - Pivot) * Size, 0), new Vector3(Size, 0));

    /// <summary><see cref="Rect"/> in texture coordinates.</summary>
    public Rect Uv =>
        new(Rect.X / Texture.Width, Rect.Y / Texture.Height, Rect.Width / Texture.Width, Rect.Height / Texture.Height);
}
