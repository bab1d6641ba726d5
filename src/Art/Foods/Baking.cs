namespace Kelu.Art;

/// <summary>
/// Food that turns into something else by degrees: batter rises, cheese melts, dough browns. It is modelled twice with the
/// same corners, at 0 and at 1, and shows every shape between. Colours come later than shapes, as in a real oven.
/// </summary>
public sealed class Baking : Component
{
    MeshRenderer _renderer = null!;
    Mesh _raw = null!, _ready = null!;

    /// <summary>For clips: <c>clip.Set("Pie", Baking.Amount, 0, 1)</c>.</summary>
    public static Animated<float> Amount { get; } =
        Animated.Of<Baking, float>(food => food.Share, (food, share) => food.Share = share);

    /// <summary>How far it has got, from raw to ready.</summary>
    public float Share
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            Show();
        }
    }

    /// <param name="model">
    /// The shape for 0 and for 1. It must not capture anything, and change sizes only after modelling.
    /// </param>
    public static SceneObject Build(SceneObject? parent, string name, Material material, Func<float, Shape> model)
    {
        var (raw, ready) = (MeshOf(model, 0), MeshOf(model, 1));
        if (raw.VertexCount != ready.VertexCount || raw.TriangleCount != ready.TriangleCount)
            throw new ArgumentException($"Raw and ready, '{name}' must have the same corners.", nameof(model));
        var food = new SceneObject(name, parent).Showing(raw, material);
        return food.Add(new Baking { _renderer = food.Get<MeshRenderer>()!, _raw = raw, _ready = ready }).Object;
    }

    static Mesh MeshOf(Func<float, Shape> model, float share) =>
        Meshes.Of((model, share), static key => key.model(key.share));

    void Show()
    {
        var mesh = _renderer.EditMesh();
        var places = mesh.Positions;
        var normals = mesh.Normals;
        var colors = mesh.Colors;
        float browned = Share * Share;
        for (int i = 0; i < places.Length; i++)
        {
            places[i] = Vector3.Lerp(_raw.Positions[i], _ready.Positions[i], Share);
            normals[i] = Vector3.Lerp(_raw.Normals[i], _ready.Normals[i], Share);
            colors[i] = (Color32)Color.Lerp(_raw.Colors[i], _ready.Colors[i], browned);
        }

        mesh.Apply();
    }
}
