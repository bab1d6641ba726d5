using System.Runtime.InteropServices;

namespace Kelu.Window;

/// <summary>Draws the current world into the open window: every camera in turn, each over those before it.</summary>
public sealed unsafe class SceneRenderer
{
    readonly GpuDevice _gpu = new();
    readonly SceneSurvey _survey = new();
    readonly List<DrawList> _lists = [];
    readonly ItemGroup _everything = new();
    readonly ItemPainter _painter;
    readonly ShadowMapper _mapper;
    readonly RenderTarget _shadows;
    readonly StillLayer _still;
    readonly MoverLayer _movers;
    PixelBox _window;

    internal SceneRenderer()
    {
        _painter = new(_gpu);
        _mapper = new(_gpu);
        _shadows = _mapper.NewMap();
        _still = new(_gpu, _painter, _mapper);
        _movers = new(_gpu, _painter);
        Quality = IsSoftware ? Quality.Normal : Quality.High;
        _gpu.State.Release();
    }

    public Quality Quality { get; set; }

    /// <summary>Switched off, every frame is drawn whole and owes nothing to those before it.</summary>
    public bool KeepsStillLayer { get; set; } = true;

    /// <summary>Whether the processor stands in for a graphics card.</summary>
    public bool IsSoftware => _gpu.IsSoftware;

    public string DeviceName => _gpu.Name;

    /// <summary>About how much the meshes and textures on the graphics card weigh.</summary>
    public long BytesOnDevice => _gpu.Bytes;

    /// <summary>The models drawn in the last frame, without those that the still layer kept.</summary>
    public (int Draws, int Triangles) Movers { get; private set; }

    public void Draw()
    {
        _window = new(Screen.Width, Screen.Height);
        Movers = default;
        _gpu.State.Reset();
        _survey.Take();
        var lists = CollectLists();
        var resting = KeepsStillLayer ? ChooseForStillLayer(lists) : null;

        RenderTarget.BindWindow(_window);
        if (lists.IsEmpty || !CoversScreen(lists[0].Camera)) _gpu.State.Clear(_window, Color.Black, depth: false);
        foreach (var list in lists) DrawCamera(list, list == resting);
        RenderTarget.BindWindow(_window);
        _gpu.EndFrame();
    }

    /// <summary>Waits until the graphics card has done all that it was told.</summary>
    public void Finish() => Gl.Finish();

    /// <summary>Copies what was drawn last, from a given lower left pixel on, into a texture.</summary>
    public void Read(int left, int bottom, Texture into)
    {
        var rows = MemoryMarshal.Cast<byte, Color32>(into.EditPixels());
        var upsideDown = new Color32[rows.Length];
        fixed (Color32* first = upsideDown) Gl.ReadPixels(left, bottom, into.Width, into.Height, Gl.Rgba, Gl.UnsignedByte, first);
        for (int y = 0; y < into.Height; y++)
            for (int x = 0; x < into.Width; x++)
                rows[y * into.Width + x] = upsideDown[(into.Height - 1 - y) * into.Width + x] with { A = 255 };
    }

    static bool Clears(Camera camera) => camera.Clear is ClearMode.Color or ClearMode.Sky;

    static bool CoversScreen(Camera camera) => Clears(camera) && camera.Viewport == new Rect(0, 0, 1, 1);

    ReadOnlySpan<DrawList> CollectLists()
    {
        // Models of a large window are drawn smaller and enlarged; sprites and texts always get every pixel.
        int mostRows = Quality == Quality.High ? 1440 : IsSoftware ? 640 : 1080;
        int rows = Math.Min(_window.Width, _window.Height);
        var canvas = rows <= mostRows ? _window : new(_window.Width * mostRows / rows, _window.Height * mostRows / rows);

        int count = 0;
        for (int i = Math.Max(_survey.Cameras.FindLastIndex(CoversScreen), 0); i < _survey.Cameras.Count; i++)
        {
            var camera = _survey.Cameras[i];
            if ((!Clears(camera) && (camera.LayerMask & _survey.UsedLayers) == 0) || _window.Part(camera.Viewport).IsEmpty)
                continue;
            if (count == _lists.Count) _lists.Add(new(_gpu));
            _lists[count++].Collect(camera, _survey, canvas);
        }
        return CollectionsMarshal.AsSpan(_lists)[..count];
    }

    // There is one still layer, for it is large. It goes to the camera that gains most, and doesn't change hands lightly.
    DrawList? ChooseForStillLayer(ReadOnlySpan<DrawList> lists)
    {
        (DrawList? List, long Gain) best = (null, 0);
        foreach (var list in lists)
        {
            long gain = list.RestingArea * (ReferenceEquals(list.Camera, _still.Camera) ? 2L : 1L);
            if (gain > best.Gain) best = (list, gain);
        }
        return best.List;
    }

    void DrawCamera(DrawList list, bool hasStillLayer)
    {
        if (Clears(list.Camera))
            _gpu.State.Clear(_window.Part(list.View.Viewport), list.Camera.Background.WithAlpha(1), depth: false);
        if (list.ModelArea == 0)
        {
            DrawWithoutModels(list);
            return;
        }

        // Work on other targets comes first where it can: without a graphics card each change of target makes the cores wait.
        int framesBetweenShadows = Quality switch { Quality.Lowest => 4, Quality.Low => 2, _ => 1 };
        bool stillShows = hasStillLayer && _still.Follow(list, framesBetweenShadows);
        DrawFlat(list, list.Backdrop);
        if (stillShows)
        {
            _still.Show(list, _window);
            if (_still.IsNew) _movers.WarmUp(list, _still.Still, Quality >= Quality.Normal, _window);
            DrawMovers(list, _still.Movers, PassKind.OverStill, smooth: Quality >= Quality.Normal);
        }
        else
        {
            _everything.TakeAll(list);
            if (list.Shadows.Exists) _mapper.Draw(_shadows, list.Shadows, _everything.Casters);
            _gpu.State.Bind(Unit.Shadows, _shadows.Color);
            bool roomInMotion = hasStillLayer && list.ModelArea > list.View.Canvas.Area;
            DrawMovers(list, _everything, PassKind.Plain, smooth: Quality >= (roomInMotion ? Quality.High : Quality.Normal));
        }
        DrawFlat(list, list.Overlay);
    }

    void DrawWithoutModels(DrawList list)
    {
        bool needsDepth = list.Solid.Count > 0;
        if (needsDepth) _gpu.State.Clear(_window, null, depth: true);
        _painter.Begin(list, needsDepth ? PassKind.Plain : PassKind.Flat, _window, _window);
        _painter.Draw(list.Solid);
        _painter.Draw(list.Blended);
    }

    void DrawFlat(DrawList list, ReadOnlySpan<DrawItem> items)
    {
        RenderTarget.BindWindow(_window);
        _painter.Begin(list, PassKind.Flat, _window, _window);
        _painter.Draw(items);
    }

    void DrawMovers(DrawList list, ItemGroup movers, PassKind kind, bool smooth)
    {
        _movers.Draw(list, movers, kind, smooth, _window);
        int triangles = 0;
        foreach (var item in movers.Solid) triangles += item.Mesh!.Part(item.Slot).Count / 3;
        Movers = (Movers.Draws + movers.Solid.Count + movers.Blended.Count, Movers.Triangles + triangles);
    }
}
