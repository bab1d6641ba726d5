using System.Runtime.InteropServices;

namespace Kelu.Window;

/// <summary>
/// Watches one camera's items from frame to frame and parts them into those that the still layer can keep and those that must
/// be drawn anew. It needs no hint from the scene: whatever differs from the frame before has moved.
/// </summary>
internal sealed class Stillness
{
    /// <summary>
    /// Frames for which a thing must rest before it joins the layer: new ones, those declared or seen moving, the most restless.
    /// </summary>
    const int FirstPatience = 2, MoversPatience = 45, MostPatience = 720;

    /// <summary>Things join in batches, since every change of the layer costs.</summary>
    const int FramesBetweenJoins = 8;

    readonly Dictionary<(Renderer, int Slot), History> _histories = [];
    long _frame;
    bool _mayJoin;
    ulong _lastBlended;

    public ItemGroup Still { get; } = new();

    public ItemGroup Moving { get; } = new();

    /// <summary>Where the layer no longer shows what <see cref="Still"/> holds.</summary>
    public BoxSet Outdated { get; } = new();

    public bool StillCastersChanged { get; private set; }

    /// <summary>Whether anything is too new to tell whether it rests.</summary>
    public bool HasNewcomers { get; private set; }

    public void Forget()
    {
        _histories.Clear();
        _frame = 0;
    }

    /// <summary>Whether enough frames were seen to tell what stands still.</summary>
    public bool IsSettled => _frame > FirstPatience;

    /// <param name="atOnce">Whether things may join as soon as they have rested, whatever that costs.</param>
    public void Watch(DrawList list, bool atOnce)
    {
        _mayJoin = _frame++ % FramesBetweenJoins == FirstPatience || (atOnce && IsSettled);
        HasNewcomers = false;
        _lastBlended = 0;
        StillCastersChanged = false;
        Outdated.Clear();
        Still.Clear();
        Moving.Clear();
        // A hole hides what is drawn after it and nothing that is drawn before, so in the layer it would cut into every mover.
        // It is drawn anew each time, and with it all that comes later, for a food's surface and its flesh must stay together.
        bool isCut = false;
        foreach (var item in list.Solid) Sort(item, isCut |= item.IsHole);
        foreach (var item in list.Unseen) Sort(item, disturbed: false);
        foreach (var item in list.Mingled) Sort(item, item.Opacity == Opacity.Fading || CoversAMover(item));
        DropWhatIsGone();
    }

    void Sort(DrawItem item, bool disturbed)
    {
        ref var history = ref CollectionsMarshal.GetValueRefOrAddDefault(_histories, (item.Renderer, item.Slot), out bool known);
        if (!known)
        {
            history = new() { Patience = item.DeclaredMoving ? MoversPatience : FirstPatience, RestingSince = _frame };
            if (item.Opacity == Opacity.Solid && ShowsTwinOf(item.Signature, since: _frame - 1)) TakePlace(ref history, item);
        }
        else if (!disturbed && IsRepainted(history, item)) Repaint(ref history, item);
        else if (item.Signature != history.Signature || history.LastSeen != _frame - 1 || (disturbed && history.InLayer))
            Wake(ref history);
        // Whoever says that it has come to rest is taken at its word.
        if (history.DeclaredMoving && !item.DeclaredMoving) history.Patience = FirstPatience;
        (history.Signature, history.LastSeen, history.DeclaredMoving) = (item.Signature, _frame, item.DeclaredMoving);

        bool hasRested = !disturbed && _frame - history.RestingSince >= history.Patience;
        if (_mayJoin && hasRested && !history.InLayer) Join(ref history, item);
        HasNewcomers |= !history.InLayer && !disturbed && history.Patience == FirstPatience;
        if (history.InLayer && item.Opacity == Opacity.Blended) KeepOrder(ref history);
        (history.InLayer ? Still : Moving).Add(item);
    }

    // What changes in place once in a while, like a wall that gets another colour, stays in the layer. What does so in every
    // frame is a mover.
    bool IsRepainted(in History history, DrawItem item) => history.InLayer && item.Signature != history.Signature
        && history.LastSeen == _frame - 1 && _frame - history.RestingSince > FramesBetweenJoins
        && history.Box == item.Box.Union(item.ShadowBox);

    void Repaint(ref History history, DrawItem item)
    {
        MarkOutdated(history);
        Join(ref history, item);
        history.RestingSince = _frame;
    }

    // Movers are laid over the layer, so a blended thing that belongs over one of them has to be drawn with them.
    bool CoversAMover(DrawItem item)
    {
        foreach (var mover in Moving.Solid)
            if (item.Nearest <= mover.Farthest && item.Box.Overlaps(mover.Box)) return true;
        foreach (var mover in Moving.Blended)
            if (item.Box.Overlaps(mover.Box)) return true;
        return false;
    }

    // Blended things that tie in everything else can change places in the tree, which no signature shows.
    void KeepOrder(ref History history)
    {
        if (history.DrawnAfter != _lastBlended) Outdated.Add(history.Box);
        history.DrawnAfter = _lastBlended;
        _lastBlended = history.Signature;
    }

    void Join(ref History history, DrawItem item)
    {
        TakePlace(ref history, item);
        MarkOutdated(history);
    }

    static void TakePlace(ref History history, DrawItem item) =>
        (history.InLayer, history.Box, history.Casts) = (true, item.Box.Union(item.ShadowBox), !item.ShadowBox.IsEmpty);

    // Where a model takes over from its stand-in, the layer shows just that already.
    bool ShowsTwinOf(ulong signature, long since)
    {
        foreach (var (_, other) in _histories)
            if (other.InLayer && other.Signature == signature && other.LastSeen >= since) return true;
        return false;
    }

    void Wake(ref History history)
    {
        if (history.InLayer) MarkOutdated(history);
        history.Patience = Math.Clamp(history.Patience * (history.InLayer ? 2 : 1), MoversPatience, MostPatience);
        (history.InLayer, history.RestingSince) = (false, _frame);
    }

    void MarkOutdated(in History history)
    {
        Outdated.Add(history.Box);
        StillCastersChanged |= history.Casts;
    }

    // What has vanished is remembered for a while, so that a blinking thing counts as a mover.
    void DropWhatIsGone()
    {
        foreach (var (key, history) in _histories)
        {
            if (history.LastSeen == _frame) continue;
            bool isReplaced = history.InLayer && ShowsTwinOf(history.Signature, since: _frame);
            if (isReplaced || (!history.InLayer && (key.Item1.IsDestroyed || _frame - history.LastSeen > MostPatience)))
                _histories.Remove(key);
            else if (history.InLayer)
                Wake(ref CollectionsMarshal.GetValueRefOrNullRef(_histories, key));
        }
    }

    struct History
    {
        public ulong Signature;
        public ulong DrawnAfter;
        public long LastSeen;
        public long RestingSince;
        public int Patience;
        public bool DeclaredMoving;
        public bool InLayer;
        public bool Casts;

        /// <summary>The pixels of the layer that it and its shadow touch.</summary>
        public PixelBox Box;
    }
}
