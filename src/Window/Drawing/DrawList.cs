using System.Runtime.InteropServices;

namespace Kelu.Window;

/// <summary>What one camera sees in one frame, in the order of drawing.</summary>
internal sealed partial class DrawList(GpuDevice gpu, GpuCache<GpuMesh> meshes)
{
    readonly List<DrawItem> _pool = [];
    int _used;
    int _firstInLayer;
    int _endInLayer;

    public Camera Camera { get; private set; } = null!;
    public View View { get; private set; }
    public ShadowSpace Shadows { get; private set; }

    public bool Clears => Camera.Clear is ClearMode.Color or ClearMode.Sky;

    /// <summary>Where the depth range starts: as far away as the nearest thing allows, for depth is finest there.</summary>
    public float Near { get; set; }

    public List<DrawItem> Solid { get; } = [];
    public List<DrawItem> Blended { get; } = [];

    /// <summary>Those that are out of sight or hidden but throw a shadow into the picture.</summary>
    public List<DrawItem> Unseen { get; } = [];

    public QuadList Quads { get; } = new();

    /// <summary>The shading balls of all figures, in the camera's space.</summary>
    public List<Vector4> Balls { get; } = [];

    /// <summary>The sum of the models' pixels. Without models a camera draws straight into the window.</summary>
    public int ModelArea { get; private set; }

    /// <summary>The same for the models that might stand still.</summary>
    public int RestingArea { get; private set; }

    /// <summary>The flat things that come first and lie behind every solid one. They need no smoothing and no depth.</summary>
    public ReadOnlySpan<DrawItem> Backdrop => CollectionsMarshal.AsSpan(Blended)[.._firstInLayer];

    /// <summary>The blended things that must be drawn together with the solid ones.</summary>
    public ReadOnlySpan<DrawItem> Mingled => CollectionsMarshal.AsSpan(Blended)[_firstInLayer.._endInLayer];

    /// <summary>The flat things that come last and lie before every solid one.</summary>
    public ReadOnlySpan<DrawItem> Overlay => CollectionsMarshal.AsSpan(Blended)[_endInLayer..];

    public ReadOnlySpan<Vector4> BallsOf(DrawItem item) =>
        CollectionsMarshal.AsSpan(Balls).Slice(item.FirstBall, (int)item.Paint.BallCount);

    public void Collect(Camera camera, SceneSurvey survey, PixelBox canvas)
    {
        Begin(camera, View.Of(camera, canvas, survey.FloorFor(camera)));
        if ((camera.LayerMask & survey.UsedLayers) == 0) return;
        foreach (ref readonly var shown in CollectionsMarshal.AsSpan(survey.Renderers))
        {
            if (!camera.Sees(shown.Layer)) continue;
            if (shown.Renderer is MeshRenderer model) AddMesh(model, shown, ClipOf(shown.Clip, survey));
            else AddQuads((QuadRenderer)shown.Renderer, shown, ClipOf(shown.Clip, survey));
        }
        for (int i = 0; i < _used; i++) _pool[i].Signature = Signature.Of(_pool[i], this);
        Solid.Sort(DrawItem.CompareSolid);
        Blended.Sort(DrawItem.CompareBlended);
        if (ModelArea > 0) FindBackdropAndOverlay();
        Near = Math.Max(View.Near, MathF.ScaleB(1, MathF.ILogB(Math.Max(Near, 1e-3f))));
    }

    void Begin(Camera camera, View view)
    {
        (Camera, View, Shadows, Near) = (camera, view, new(view), view.Far / 2);
        (_used, _firstInLayer, _endInLayer, ModelArea, RestingArea) = (0, 0, 0, 0, 0);
        (Quads.ViewRight, Quads.ViewUp, Quads.ViewForward) = (view.Right, view.Up, view.Forward);
        _light = Lighting.Ambient.ToVector4().AsVector3() / Lighting.NeutralAmbient;
        _lastShade = null;
        Solid.Clear();
        Blended.Clear();
        Unseen.Clear();
        Quads.Clear();
        Balls.Clear();
    }

    Rect ClipOf(int index, SceneSurvey survey)
    {
        if (index < 0) return View.Viewport;
        var (clip, outerIndex) = survey.Clips[index];
        var box = new Bounds(new(clip.Area.Center, 0), new(Vector2.Max(clip.Area.Size, Vector2.Zero), 0));
        var own = View.ShareOf(box.Transformed(clip.Object.Matrix * View.FromWorld));
        var outer = ClipOf(outerIndex, survey);
        var min = Vector2.Max(own.Min, outer.Min);
        return Rect.Between(min, Vector2.Max(min, Vector2.Min(own.Max, outer.Max)));
    }

    void FindBackdropAndOverlay()
    {
        _endInLayer = Blended.Count;
        while (_endInLayer > 0 && StandsClear(Blended[_endInLayer - 1], inFront: true)) _endInLayer--;
        while (_firstInLayer < _endInLayer && StandsClear(Blended[_firstInLayer], inFront: false)) _firstInLayer++;
    }

    bool StandsClear(DrawItem item, bool inFront)
    {
        if (item.IsModel) return false;
        foreach (var solid in CollectionsMarshal.AsSpan(Solid))
            if ((inFront ? item.Farthest > solid.Nearest : item.Nearest <= solid.Farthest) && item.Box.Overlaps(solid.Box))
                return false;
        return true;
    }
}
