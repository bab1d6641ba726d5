namespace Kelu.Art;

/// <summary>A piece of kitchenware: the part that takes its paint, and the part that always looks the same.</summary>
/// <param name="Paint">The colour that it has unless told otherwise.</param>
/// <param name="Painted">Modelled in white, or in shades that the paint multiplies.</param>
public sealed record Tool(string Name, Color Paint, Func<Shape> Painted, Func<Shape>? Plain = null) : IShared
{
    /// <summary>What a model's <see cref="Handle"/> is called.</summary>
    public const string HandleName = "Handle";

    /// <summary>A long one, which a picture of the food need not show to its end.</summary>
    public Func<Shape>? Handle { get; init; }

    /// <summary>The middle of the handle, which runs along z; null for what is not held in a fist.</summary>
    public Vector3? Grip { get; init; }

    /// <summary>The inside, for round vessels.</summary>
    public Hollow? Hollow { get; init; }

    /// <summary>The picture that the paint comes in, if it is not plain.</summary>
    public Pattern? Pattern { get; init; }

    /// <summary>The whole tool as one shape in plain paint, to be joined with others.</summary>
    public Shape ToShape(Color? paint = null) => WithoutHandle(paint).Add(Handle?.Invoke() ?? new Shape());

    /// <summary>A new model of the tool.</summary>
    public SceneObject Build(SceneObject? parent = null, Color? paint = null) => Pattern != null
        ? BuildWithSlot(parent, Picture(Name, paint ?? Paint))
        : WithHandle(new SceneObject(Name, parent).Showing(MeshIn(paint), Materials.Enamel));

    /// <summary>Shows a ready model of this tool in another paint; what is plain stays so.</summary>
    public void Repaint(SceneObject model, Color paint) => model.GetInTree<MeshRenderer>()!.Mesh = MeshIn(paint);

    /// <summary>
    /// A new model whose paint is a picture, which can be exchanged for another <see cref="Picture"/> at any time.
    /// </summary>
    public SceneObject BuildWithSlot(SceneObject? parent, Texture picture)
    {
        var model = new SceneObject(Name, parent);
        var material = Pattern == null ? Materials.Enamel : Materials.Clay;
        model.Part("Painted", material.Pictured(picture), Meshes.Of(this, tool => tool.Painted()));
        if (Plain != null)
        {
            model.Part("Plain", Materials.Enamel, Meshes.Of(this, tool => tool.Plain!()));
        }

        return WithHandle(model);
    }

    /// <summary>This tool's paint in a colour, as a named picture.</summary>
    public Texture Picture(string name, Color paint) => Patterns.Picture(Pattern ?? Patterns.Plain, name, paint);

    Mesh MeshIn(Color? paint) => Meshes.Of((Tool: this, paint), static key => key.Tool.WithoutHandle(key.paint));

    Shape WithoutHandle(Color? paint) =>
        Painted().Paint((_, shade) => shade * (paint ?? Paint)).Add(Plain?.Invoke() ?? new Shape());

    SceneObject WithHandle(SceneObject model)
    {
        if (Handle != null) model.Part(HandleName, Materials.Enamel, Meshes.Of(this, static tool => tool.Handle!()));
        return model;
    }
}
