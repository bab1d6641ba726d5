namespace Kelu.Window;

/// <summary>A running renderer with what it inherits from the objects above it.</summary>
/// <param name="Clip">An index into <see cref="SceneSurvey.Clips"/>, or −1.</param>
internal readonly record struct Shown(Renderer Renderer, int Layer, int Clip, SoftShade? Shade, bool Moving);

/// <summary>
/// One walk over the active objects finds everything that matters to a frame's picture, in the order of the tree.
/// </summary>
internal sealed class SceneSurvey
{
    readonly List<ShadowFloor> _floors = [];

    /// <summary>In the order in which they draw.</summary>
    public List<Camera> Cameras { get; } = [];

    public List<Shown> Renderers { get; } = [];

    public List<(ClipArea Area, int Outer)> Clips { get; } = [];

    /// <summary>The mask of the layers that hold a renderer.</summary>
    public int UsedLayers { get; private set; }

    public void Take()
    {
        Cameras.Clear();
        Renderers.Clear();
        Clips.Clear();
        _floors.Clear();
        UsedLayers = 0;
        var roots = Scenes.Roots;
        for (int i = 0; i < roots.Count; i++)
            if (roots[i].ActiveInTree) Visit(roots[i], clip: -1, shade: null, moving: false);
    }

    public float FloorFor(Camera camera)
    {
        foreach (var floor in _floors)
            if (camera.Sees(floor.Object.Layer)) return floor.Object.Position.Y;
        return 0;
    }

    void Visit(SceneObject visited, int clip, SoftShade? shade, bool moving)
    {
        moving |= visited.Moving;
        int first = Renderers.Count;
        foreach (var component in visited.Components)
        {
            if (!component.IsRunning) continue;
            switch (component)
            {
                case Renderer renderer: Renderers.Add(new(renderer, visited.Layer, clip, shade, moving)); break;
                case Camera camera: AddInOrder(camera); break;
                case ShadowFloor floor: _floors.Add(floor); break;
                case SoftShade own: shade = own; break;
                case ClipArea area:
                    Clips.Add((area, clip));
                    clip = Clips.Count - 1;
                    break;
            }
        }

        // A clip or shade also holds for the renderers that came before it on the same object.
        for (int i = first; i < Renderers.Count; i++)
        {
            UsedLayers |= 1 << visited.Layer;
            Renderers[i] = Renderers[i] with { Clip = clip, Shade = shade };
        }
        foreach (var child in visited.Children)
            if (child.ActiveInTree) Visit(child, clip, shade, moving);
    }

    void AddInOrder(Camera camera)
    {
        int place = Cameras.Count;
        while (place > 0 && Cameras[place - 1].Depth > camera.Depth) place--;
        Cameras.Insert(place, camera);
    }
}
