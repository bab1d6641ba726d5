namespace Kelu.Art;

/// <summary>
/// Lets a tool with its hand come in from the picture's edge, along the arm, whenever its object is switched on, and leave in
/// the same way. Only what is seen takes that tenth of a second: the tool is in its place and works at once, and so it stops.
/// </summary>
public sealed class ReachingHand : Component
{
    const float Seconds = 0.1f;

    /// <summary>It comes over a rim, not through it.</summary>
    const float Lift = 4;

    /// <summary>For an arm that points at the camera, in lengths of a hand.</summary>
    const float LongestWay = 6, HandLength = 8;

    /// <summary>What was seen last, and where.</summary>
    [NotCopied] readonly List<(MeshRenderer Part, Matrix4x4 Pose)> _seen = [];

    [NotCopied] readonly List<MeshRenderer> _parts = [];

    bool _wasThere, _isNew;
    float _ahead;

    /// <summary>Its way from where it comes; where it is, and where it was seen.</summary>
    Vector3 _way, _home, _seenAt;
    Double? _double;

    /// <summary>What now moves it from one place to another at once is seen as a quick way.</summary>
    public void Hurry() => _isNew = true;

    protected override void OnEnabled()
    {
        _isNew = true;
        World.Current.Service<Reaches>().Admit(this);
    }

    void Look()
    {
        bool isThere = Object.ActiveInTree;
        if (isThere && _isNew) Come();
        if (!isThere && _wasThere) Leave();
        (_wasThere, _isNew) = (isThere, false);
        if (!isThere) return;

        _home = Object.LocalPosition;
        _ahead = MathF.Max(_ahead - Time.Delta / Seconds, 0);
        if (_ahead > 0) Object.Position += Aside(_way, _ahead * _ahead);
        _seenAt = Object.Position;
        _seen.Clear();
        foreach (var part in _parts)
            if (part != null && part.Object.ActiveInTree) _seen.Add((part, part.Object.Matrix));
    }

    /// <summary>Before anything of the next frame happens.</summary>
    void TakePlace()
    {
        if (_wasThere && _ahead > 0) Object.LocalPosition = _home;
    }

    void Come()
    {
        _parts.Clear();
        Object.CollectInTree(_parts, includeInactive: true);
        _ahead = 1;

        // Who presses again at once meets the hand on its way, or at its last place.
        _way = _double != null ? _seenAt + _double.Object.Position - Object.Position
            : _wasThere ? _seenAt - Object.Position : WayOut();
        _double?.Object.Destroy();
        _double = null;
    }

    void Leave()
    {
        var leaving = new SceneObject($"{Object.Name} leaves").AsMover();
        foreach (var (part, pose) in _seen)
        {
            if (part == null || !Matrix4x4.Decompose(pose, out var scale, out var rotation, out var place)) continue;
            var copy = new SceneObject(part.Object.Name, leaving)
            {
                Layer = part.Object.Layer, LocalPosition = place, LocalRotation = rotation, LocalScale = scale,
            };
            copy.Add(new MeshRenderer
            {
                Mesh = part.Mesh,
                SharedMaterials = part.SharedMaterials,
                CastsShadow = part.CastsShadow,
                ReceivesShadow = part.ReceivesShadow,
                SortingLayer = part.SortingLayer,
                SortingOrder = part.SortingOrder,
            });
        }
        _double = leaving.Add(new Double { Way = WayOut() });
    }

    static Vector3 Aside(Vector3 way, float share) => way * share + Lift * MathF.Min(4 * share, 1) * Vector3.UnitY;

    /// <summary>As far along the arm as the picture reaches.</summary>
    Vector3 WayOut()
    {
        var hands = Object.GetAllInTree<PlayerHand>(includeInactive: true);
        if (hands.Count == 0 || Camera.Showing(hands[0].Object.Layer) is not { } camera) return Vector3.Zero;

        var arm = Vector3.Zero;
        foreach (var hand in hands) arm += hand.Object.Forward;
        arm = arm.Normalized * HandLength * hands[0].Object.Scale.Y;

        Vector2 least = new(float.MaxValue), most = new(float.MinValue);
        foreach (var part in _parts)
        {
            if (part == null) continue;
            var (min, max) = (part.Bounds.Min, part.Bounds.Max);
            for (int corner = 0; corner < 8; corner++)
            {
                var seen = camera.WorldToViewport(new(
                    (corner & 1) == 0 ? min.X : max.X, (corner & 2) == 0 ? min.Y : max.Y, (corner & 4) == 0 ? min.Z : max.Z)).XY;
                (least, most) = (Vector2.Min(least, seen), Vector2.Max(most, seen));
            }
        }
        var middle = Object.Position;
        var step = (camera.WorldToViewport(middle + arm) - camera.WorldToViewport(middle)).XY;
        return arm * MathF.Min(LongestWay, MathF.Min(Steps(least.X, most.X, step.X), Steps(least.Y, most.Y, step.Y)));

        static float Steps(float least, float most, float step) =>
            MathF.Max(step > 0 ? (1 - least) / step : step < 0 ? most / -step : float.MaxValue, 0);
    }

    /// <summary>What is seen of a tool that has been put away.</summary>
    sealed class Double : Component
    {
        public Vector3 Way;

        float _share;

        protected override void OnUpdate()
        {
            if (_share == 1) Object.Destroy();
            _share = MathF.Min(_share + Time.Delta / Seconds, 1);
            Object.Position = Aside(Way, _share * _share);
        }
    }

    sealed class Reaches : WorldService
    {
        readonly List<ReachingHand> _hands = [];

        public void Admit(ReachingHand hand)
        {
            if (!_hands.Contains(hand)) _hands.Add(hand);
        }

        protected override void AfterLateUpdate()
        {
            _hands.RemoveAll(static hand => hand == null);
            foreach (var hand in _hands) hand.Look();
        }

        protected override void BeginFrame()
        {
            foreach (var hand in _hands)
                if (hand != null) hand.TakePlace();
        }
    }
}
