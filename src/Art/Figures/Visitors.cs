namespace Kelu.Art;

/// <summary>
/// The customers of a shop, who hop in when they are called, and out again. Who has been away the longest comes next.
/// </summary>
public sealed class Visitors : Component
{
    const float HopHeight = 2.6f, HopsASecond = 4;

    readonly Queue<LivingModel> _away = new();
    readonly List<Walk> _walks = [];
    float _size;

    /// <param name="size">At 1 they are 18 high.</param>
    public static Visitors Build(SceneObject shop, float size) => shop.AddChild("Visitors").Add(new Visitors { _size = size });

    /// <summary>Somebody is there at once, in a good mood, and stays until they are let go.</summary>
    public LivingModel Come(Vector3 place)
    {
        var visitor = _away.Dequeue();
        _walks.RemoveAll(walk => walk.Who == visitor);
        visitor.Object.LocalPosition = place;
        visitor.Object.Active = true;
        visitor.LooksAt = null;
        visitor.Do(Gesture.Rest, Mood.Happy, 0);
        return visitor;
    }

    /// <summary>Lets somebody come to a place on the floor, where they stay until they are let go.</summary>
    /// <param name="from">Where they come into sight.</param>
    public LivingModel Come(Vector3 place, Vector3 from, float seconds)
    {
        var visitor = Come(from);
        _walks.Add(new(visitor, from, place, seconds, Leaves: false));
        return visitor;
    }

    /// <summary>Lets somebody who is there go to another place.</summary>
    public void Move(LivingModel visitor, Vector3 place, float seconds)
    {
        _walks.RemoveAll(walk => walk.Who == visitor);
        _walks.Add(new(visitor, visitor.Object.LocalPosition, place, seconds, Leaves: false));
    }

    /// <summary>Somebody whom nobody sees any more is gone at once.</summary>
    public void Go(LivingModel visitor)
    {
        _walks.RemoveAll(walk => walk.Who == visitor);
        visitor.Object.Active = false;
        _away.Enqueue(visitor);
    }

    public void Go(LivingModel visitor, Vector3 to, float seconds)
    {
        _walks.RemoveAll(walk => walk.Who == visitor);
        _walks.Add(new(visitor, visitor.Object.LocalPosition, to, seconds, Leaves: true));
        _away.Enqueue(visitor);
    }

    protected override void OnCreated()
    {
        for (int i = 0; i < Customers.Count; i++)
        {
            var visitor = Customers.Build(Object, i);
            visitor.Object.Scaled(_size).WithoutShadow().Hidden();
            _away.Enqueue(visitor);
        }
    }

    protected override void OnUpdate()
    {
        for (int i = _walks.Count - 1; i >= 0; i--)
        {
            var walk = _walks[i];
            walk.Passed = MathF.Min(walk.Passed + Time.Delta, walk.Seconds);
            float hop = MathF.Abs(Maths.Sin(180 * HopsASecond * walk.Passed));
            bool isThere = walk.Passed >= walk.Seconds;
            walk.Who.Object.LocalPosition = Vector3.Lerp(walk.From, walk.To, Maths.SmoothStep(0, walk.Seconds, walk.Passed))
                + new Vector3(0, isThere ? 0 : _size * HopHeight * hop, 0);
            if (!isThere) continue;
            if (walk.Leaves) walk.Who.Object.Active = false;
            _walks.RemoveAt(i);
        }
    }

    sealed record Walk(LivingModel Who, Vector3 From, Vector3 To, float Seconds, bool Leaves)
    {
        public float Passed;
    }
}
