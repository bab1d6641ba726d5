namespace Kelu.Engine;

/// <summary>
/// What a surface is made of. One material serves many renderers; to change a single renderer take
/// <see cref="Renderer.Material"/>, which is its own copy.
/// </summary>
public sealed partial class Material(string name) : IShared
{
    /// <summary>Ends the name of every copy that a renderer makes for itself.</summary>
    public const string CopyMark = " (Instance)";

    /// <summary>White clay, for meshes that were given no material.</summary>
    public static Material Default { get; } = new("Clay");

    /// <summary>Unlit and blended: what sprites, texts, lines and particles start with.</summary>
    public static Material Flat { get; } = new("Flat") { Shader = Shader.Transparent, Glow = 1, Blended = true, TwoSided = true };

    public string Name { get; set; } = name;

    public Shader Shader { get; set; } = Shader.Clay;

    /// <summary>Multiplies vertex colours and texture. An alpha below 1 fades the surface, whatever the shader.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>A second factor beside <see cref="Color"/>, for effects that are both coloured and faded.</summary>
    public Color Tint { get; set; } = Color.White;

    public Texture? Texture { get; set; }

    public Vector2 TextureOffset { get; set; }

    public Vector2 TextureScale { get; set; } = Vector2.One;

    /// <summary>Strength of the sheen: 0.12 is clay, 0.35 enamel, 0.8 dripping wet.</summary>
    public float Gloss { get; set; } = 0.12f;

    public Color MottleColor { get; set; } = Color.White;

    /// <summary>How much of the surface the spots cover, from 0 to 1.</summary>
    public float MottleShare { get; set; }

    /// <summary>Repeats of the spot pattern in one unit of the mesh.</summary>
    public float MottleFrequency { get; set; } = 0.13f;

    /// <summary>Spots lie by the mesh's texture coordinates, which can flow, instead of by its places.</summary>
    public bool MottleFlows { get; set; }

    /// <summary>0 is lit; 1 shows the plain colours, untouched by light and shadow, and casts no shadow.</summary>
    public float Glow { get; set; }

    /// <summary>
    /// See-through like oil, steam or a card: drawn after the solid things, hiding nothing and casting no shadow.
    /// </summary>
    public bool Blended { get; set; }

    public bool TwoSided { get; set; }

    /// <summary>A light along the silhouette; none while it is black.</summary>
    public Color RimColor { get; set; } = new(0, 0, 0, 0);

    /// <summary>The higher, the thinner the rim light.</summary>
    public float RimPower { get; set; } = 3;

    /// <summary>In units of the mesh; only for shaders of <see cref="ShaderKind.Outline"/>.</summary>
    public float OutlineWidth { get; set; }

    /// <summary>True for the copy that a renderer made for itself.</summary>
    public bool IsCopy { get; private set; }

    /// <summary>The copies that renderers hold at present.</summary>
    public static IReadOnlyCollection<Material> Copies => World.Current.Service<MaterialCopies>().All;

    internal Renderer? Owner { get; private set; }

    /// <summary>A new material with the same properties, to be changed and shared.</summary>
    public Material Clone(string? newName = null)
    {
        var clone = (Material)MemberwiseClone();
        clone.Name = newName ?? Name;
        clone.Owner = null;
        clone.IsCopy = false;
        clone._others = _others is null ? null : new Dictionary<string, object?>(_others);
        return clone;
    }

    /// <summary>
    /// Gives a copy up. A renderer that still shows it keeps its look, and makes a new copy at its next change.
    /// </summary>
    public void Destroy()
    {
        Owner = null;
        World.Current.Service<MaterialCopies>().All.Remove(this);
    }

    internal Material CopyFor(Renderer owner)
    {
        Material copy = Clone(IsCopy ? Name : Name + CopyMark);
        copy.IsCopy = true;
        copy.Owner = owner;
        World.Current.Service<MaterialCopies>().All.Add(copy);
        return copy;
    }

    sealed class MaterialCopies : WorldService
    {
        public HashSet<Material> All { get; } = [];
    }
}
