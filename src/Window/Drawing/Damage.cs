using System.Runtime.InteropServices;

namespace Kelu.Window;

/// <summary>
/// Finds the boxes of the canvas in which this frame differs from the one before, by comparing the lists of what both show.
/// </summary>
internal sealed class Damage
{
    /// <summary>Beyond this many boxes, drawing things again for each box that they touch costs more than it saves.</summary>
    const int MostBoxes = 12;

    readonly BoxSet _boxes = new();
    readonly Dictionary<ulong, int> _unmatched = [];
    List<(ulong Key, PixelBox Box)> _shown = [];
    List<(ulong Key, PixelBox Box)> _shownBefore = [];
    PixelBox _canvas;
    PixelBox _window;
    int _latestMatch;

    /// <summary>They don't overlap.</summary>
    public List<PixelBox> Boxes => _boxes.Boxes;

    public int Area => _boxes.Area;

    /// <summary>Whether the window is larger than the canvas.</summary>
    public bool IsEnlarged => _window != _canvas;

    public PixelBox InWindow(PixelBox box) => _window.Part(box.ShareOf(_canvas));

    /// <summary>A box of the canvas as a share of the window, in whole pixels of that.</summary>
    public Rect ShareOf(PixelBox box) => InWindow(box).ShareOf(_window);

    public void Begin(PixelBox canvas, PixelBox window)
    {
        _boxes.Clear();
        if (canvas != _canvas || window != _window) _boxes.Add(canvas);
        (_canvas, _window, _latestMatch) = (canvas, window, -1);
        (_shown, _shownBefore) = (_shownBefore, _shown);
        _shown.Clear();
        _unmatched.Clear();
        for (int i = _shownBefore.Count - 1; i >= 0; i--) _unmatched[FreeKey(_shownBefore[i].Key)] = i;
    }

    public void Add(PixelBox box) => _boxes.Add(box.Within(_canvas));

    public void Add(BoxSet boxes)
    {
        foreach (var box in boxes.Boxes) Add(box);
    }

    /// <summary>Takes the cameras in the order of drawing.</summary>
    /// <param name="manner">Stands for how the camera's models are drawn.</param>
    public void Compare(DrawList list, int manner)
    {
        ulong view = Signature.Of(list, manner);
        if (list.Clears) Compare(view, _canvas.Part(list.View.Viewport).Grown(1));
        Compare(view, list.Unseen);
        Compare(view, list.Solid);
        Compare(view, list.Blended);
    }

    public void End()
    {
        foreach (var (_, gone) in _unmatched) Add(_shownBefore[gone].Box);
        if (Boxes.Count <= MostBoxes) return;
        PixelBox all = default;
        foreach (var box in Boxes) all = all.Union(box);
        Add(all);
    }

    void Compare(ulong view, List<DrawItem> items)
    {
        foreach (var item in CollectionsMarshal.AsSpan(items)) Compare(view ^ item.Signature, item.Box.Union(item.ShadowBox));
    }

    // A thing that is drawn after one which it used to come before has changed the picture too.
    void Compare(ulong key, PixelBox box)
    {
        _shown.Add((key, box));
        if (_unmatched.Remove(FreeKey(key) - 1, out int before) && before > _latestMatch) _latestMatch = before;
        else Add(box);
    }

    // Twins are stacked on the keys that follow their own, the first to be drawn on top.
    ulong FreeKey(ulong key)
    {
        while (_unmatched.ContainsKey(key)) key++;
        return key;
    }
}
