using System.Runtime.InteropServices;
using SkiaSharp;

namespace Kelu.Window;

/// <summary>Draws the current world into the open window: every camera in turn, each over those before it.</summary>
public sealed unsafe class SceneRenderer
{
    readonly GpuDevice _gpu = new();
    readonly SceneSurvey _survey = new();
    readonly List<DrawList> _lists = [];
    readonly ItemGroup _everything = new();
    readonly Damage _damage = new();
    readonly ItemPainter _painter;
    readonly ShadowMapper _mapper;
    readonly RenderTarget _shadows;
    readonly FineColors _fineColors;
    readonly StillLayer _still;
    readonly MoverLayer _movers;
    readonly PhotoStudio _studio;
    KeptFrame _frame;
    PixelBox _canvas;
    string? _scene;

    internal SceneRenderer()
    {
        _painter = new(_gpu);
        _mapper = new(_gpu);
        _shadows = _mapper.NewMap();
        _fineColors = new(_gpu);
        _still = new(_gpu, _painter, _mapper, _damage, _fineColors);
        _movers = new(_gpu, _painter, _damage, _fineColors);
        _studio = new(_gpu, _painter, _mapper, _shadows, _movers);
        _frame = new(_gpu, new(1, 1));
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

    /// <summary>The share of the window that the last frame drew anew.</summary>
    public float RedrawnShare => (float)_damage.Area / _canvas.Area;

    static int Bar => (World.Current.WindowSize.Height - World.Current.PictureSize.Height) / 2;

    public void Draw()
    {
        DrawFrame();
        _frame.CopyToWindow(Bar);
        _gpu.EndFrame();
    }

    /// <summary>
    /// Draws a picture that the window doesn't show, and copies it, from a given lower left pixel on, into a texture.
    /// </summary>
    public void Capture(int left, int bottom, Texture into)
    {
        DrawFrame();
        _frame.Bind();
        var rows = MemoryMarshal.Cast<byte, Color32>(into.EditPixels());
        var upsideDown = new Color32[rows.Length];
        fixed (Color32* first = upsideDown) Gl.ReadPixels(left, bottom, into.Width, into.Height, Gl.Rgba, Gl.UnsignedByte, first);
        for (int y = 0; y < into.Height; y++)
            for (int x = 0; x < into.Width; x++)
                rows[y * into.Width + x] = upsideDown[(into.Height - 1 - y) * into.Width + x] with { A = 255 };
        _gpu.EndFrame();
    }

    void DrawFrame()
    {
        Movers = default;
        bool isNewScene = Scenes.Current != _scene;
        if (isNewScene) GiveBackMemory();
        _scene = Scenes.Current;
        _gpu.State.Reset();
        var (width, height) = World.Current.PictureSize;
        FitTo(new(width, height));
        _survey.Take();
        var lists = CollectLists();
        // A menu that opens a page full of photos doesn't stumble over them: they appear within the next frames.
        _studio.TakeOrdered(atOnce: isNewScene || !KeepsStillLayer);
        _gpu.DeliverOrders();

        // Work on other targets comes first where it can: without a graphics card each change of target makes the cores wait.
        _damage.Begin(_canvas, _frame.Box);
        if (!KeepsStillLayer) _damage.Add(_canvas);
        var resting = KeepsStillLayer ? ChooseForStillLayer(lists) : null;
        int framesBetweenShadows = Quality switch { Quality.Lowest => 4, Quality.Low => 2, _ => 1 };
        bool stillShows = resting is not null
            && _still.Follow(resting, framesBetweenShadows, atOnce: isNewScene || Screen.IsCovered);
        foreach (var list in lists) _damage.Compare(list, (int)MannerOf(list));
        _damage.End();

        _frame.Bind();
        if (lists.IsEmpty || !CoversScreen(lists[0].Camera)) Clear(_frame.Box, Color.Black);
        foreach (var list in lists) DrawCamera(list, MannerOf(list));

        Manner MannerOf(DrawList list)
        {
            if (list.ModelArea == 0) return Manner.None;
            bool roomInMotion = list == resting && !stillShows && list.ModelArea > _canvas.Area;
            var manner = Quality >= (roomInMotion ? Quality.High : Quality.Normal) ? Manner.Smooth : Manner.None;
            return list == resting && stillShows ? manner | Manner.OverStill : manner;
        }
    }

    /// <summary>Draws a texture's <see cref="Photo"/> before anything shows it.</summary>
    public void TakePhoto(Texture texture)
    {
        _gpu.State.Reset();
        _studio.Take(texture);
        _gpu.State.Release();
    }

    /// <summary>Brings a picture to the graphics card before anything shows it.</summary>
    internal void Bring(Texture texture, SKBitmap pixels)
    {
        _gpu.State.Reset();
        using (pixels) _gpu.Take(texture, pixels);
        _gpu.State.Release();
    }

    /// <summary>Waits until the graphics card has done all that it was told.</summary>
    public void Finish() => Gl.Finish();

    // A new scene is still behind the curtain, where nobody notices the pause.
    void GiveBackMemory()
    {
        _gpu.MakeRoom();
        _still.Forget();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        NativeHeap.GiveBackFreedMemory();
    }

    static bool Clears(Camera camera) => camera.Clear is ClearMode.Color or ClearMode.Sky;

    static bool CoversScreen(Camera camera) => Clears(camera) && camera.Viewport == new Rect(0, 0, 1, 1);

    void FitTo(PixelBox picture)
    {
        // Models of a large window are drawn smaller and enlarged; sprites and texts always get every pixel.
        int mostRows = Quality == Quality.High ? 1440 : IsSoftware ? 640 : 1080;
        int rows = Math.Min(picture.Width, picture.Height);
        // Enlarging by a hair would cost the smooth edges and save nothing.
        _canvas = rows <= mostRows * 9 / 8 ? picture
            : new(picture.Width * mostRows / rows, picture.Height * mostRows / rows);
        if (picture == _frame.Box) return;
        _frame.Dispose();
        _frame = new(_gpu, picture);
    }

    ReadOnlySpan<DrawList> CollectLists()
    {
        int count = 0;
        for (int i = Math.Max(_survey.Cameras.FindLastIndex(CoversScreen), 0); i < _survey.Cameras.Count; i++)
        {
            var camera = _survey.Cameras[i];
            if ((!Clears(camera) && (camera.LayerMask & _survey.UsedLayers) == 0) || _frame.Box.Part(camera.Viewport).IsEmpty)
                continue;
            if (count == _lists.Count) _lists.Add(new(_gpu, _gpu.Meshes));
            _lists[count++].Collect(camera, _survey, _canvas);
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

    void DrawCamera(DrawList list, Manner manner)
    {
        if (list.Clears) Clear(_frame.Box.Part(list.View.Viewport), list.Camera.Background.WithAlpha(1));
        if (list.ModelArea == 0)
        {
            DrawWithoutModels(list);
            return;
        }

        bool smooth = manner.HasFlag(Manner.Smooth);
        DrawFlat(list, list.Backdrop);
        if (manner.HasFlag(Manner.OverStill))
        {
            _still.Show(list, _frame);
            if (_still.IsNew) _movers.WarmUp(list, _still.Still, smooth, _frame);
            DrawMovers(list, _still.Movers, PassKind.OverStill, smooth);
        }
        else if (_damage.Boxes.Count > 0)
        {
            _everything.TakeAll(list);
            if (list.Shadows.Exists) _mapper.Draw(_shadows, list.Shadows, _everything.Casters);
            _gpu.State.Bind(Unit.Shadows, _shadows.Color);
            DrawMovers(list, _everything, PassKind.Plain, smooth);
        }
        DrawFlat(list, list.Overlay);
    }

    void Clear(PixelBox area, Color color)
    {
        _frame.Bind();
        foreach (var box in _damage.Boxes) _gpu.State.Clear(_damage.InWindow(box).Within(area), color, depth: false);
    }

    void DrawWithoutModels(DrawList list)
    {
        if (list.Solid.Count == 0)
        {
            DrawFlat(list, CollectionsMarshal.AsSpan(list.Blended));
            return;
        }
        _frame.Bind(depth: true);
        _gpu.State.Clear(_frame.Box, null, depth: true);
        foreach (var box in _damage.Boxes)
        {
            _painter.Begin(list, PassKind.Plain, _frame.Box, _damage.InWindow(box));
            _painter.Draw(list.Solid);
            _painter.Draw(list.Blended);
        }
    }

    void DrawFlat(DrawList list, ReadOnlySpan<DrawItem> items)
    {
        if (items.IsEmpty) return;
        _frame.Bind();
        foreach (var box in _damage.Boxes)
        {
            _painter.Begin(list, PassKind.Flat, _frame.Box, _damage.InWindow(box));
            _painter.Draw(items);
        }
    }

    void DrawMovers(DrawList list, ItemGroup movers, PassKind kind, bool smooth)
    {
        _movers.Draw(list, movers, kind, smooth, _frame);
        int triangles = 0;
        foreach (var item in movers.Solid) triangles += item.Mesh!.Part(item.Slot).Count / 3;
        Movers = (Movers.Draws + movers.Solid.Count + movers.Blended.Count, Movers.Triangles + triangles);
    }

    /// <summary>How the models of a camera are drawn.</summary>
    [Flags]
    enum Manner { None = 0, Smooth = 1, OverStill = 2 }
}
