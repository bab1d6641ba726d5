using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG123;

/// <summary>
/// What catches and what falls, for hot dogs and for éclairs. All of it leans towards the player, who so sees into the buns.
/// </summary>
static class Catchers
{
    const float Lean = 42, Spacing = 8.4f, PostLength = 40;

    /// <summary>A place takes what is so near to its middle; what comes down beside it meets the body a little later.</summary>
    const float SlotWidth = 4.6f, SlotTop = 4.3f, SlotHeight = 2, GapWidth = 1, BodyTop = 3.6f, FeelerDepth = 6;

    static readonly Vector3 FallingSize = new(1.6f, 1, 3), TouchSize = new(32, 4, 20);

    /// <summary>Where a sausage or a strawberry lies in its place.</summary>
    static readonly Vector3 InBun = new(0, 2.7f, 2.4f), InCream = new(0, 4.4f, 3.5f);

    static readonly float[] Places = [Spacing, 0, -Spacing];

    public static SceneObject Buns()
    {
        var root = new SceneObject("Buns").AsMover();
        var leaning = Leaning(root);
        leaning.Part("Tray", Materials.Clay, () => Tray(Lilac, 19));
        foreach (float x in Places) leaning.Part("Bun", Materials.Vegetable, () => Detail.Coarse(HotDogParts.Bun)).At(x, 0.5f, 0);
        return Catcher(root, leaning, InBun, Sausage,
            [.. Places.Select(x => Lying(root, "Pickles", new(x, 2.4f, 2.1f), Pickles))]);
    }

    public static SceneObject Eclair()
    {
        var root = new SceneObject("Éclair").AsMover();
        var leaning = Leaning(root);
        leaning.Part("Tray", Materials.Clay, () => Tray(Rose, 15));
        leaning.Part("Foot", Materials.Clay, EclairParts.Foot).At(0, 0.5f, 0);
        return Catcher(root, leaning, InCream, Strawberry, []);
    }

    public static SceneObject FallingSausage() => Falling("Sausage", InBun, Sausage);

    public static SceneObject FallingStrawberry() => Falling("Strawberry", InCream, Strawberry);

    static SceneObject Catcher(
        SceneObject root, SceneObject leaning, Vector3 lying, Action<SceneObject> food, SceneObject[] decoration)
    {
        var feelers = root.AddChild("Feelers");
        feelers.Add(new RigidBody { IsKinematic = true });
        var body = feelers.AddChild(MG123_Catcher.Body);
        foreach (float x in (float[])[-1.5f, -0.5f, 0.5f, 1.5f])
        {
            body.Add(new BoxCollider
            {
                Center = new(x * Spacing, BodyTop - SlotHeight / 2, 0), Size = new(GapWidth, SlotHeight, FeelerDepth),
                IsTrigger = true,
            });
        }

        return root.Add(new MG123_Catcher
        {
            m_objLinkedCatchIngreds = [.. Places.Select(x => Lying(root, "Food", lying.WithX(x), food).Hidden())],
            m_objLinkedCatchColliders = [.. Places.Select((x, i) => Slot(feelers, x, i))],
            m_objLinkedTouchCollider = Touch(leaning),
            m_objLinkedDecorateIngreds = decoration,
        }).Object;
    }

    static SceneObject Leaning(SceneObject root)
    {
        root.Part(Tool.HandleName, Materials.Clay, static () =>
            Shape.Box(3.2f, PostLength, 1.6f, 0.4f).Paint(Sky.Lighter(0.3f)).Move(0, -PostLength / 2, 0));
        return root.AddChild("Leaning").Turned(Lean, 0, 0);
    }

    static SceneObject Slot(SceneObject feelers, float x, int number)
    {
        var slot = feelers.AddChild($"{MG123_Catcher.Slot}{number:00}", new(x, SlotTop - SlotHeight / 2, 0));
        slot.Add(new BoxCollider { Size = new(SlotWidth, SlotHeight, FeelerDepth), IsTrigger = true });
        return slot;
    }

    static SceneObject Touch(SceneObject leaning)
    {
        var touch = leaning.AddChild("Touch", new(0, 3, 0));
        touch.Add(new BoxCollider { Size = TouchSize, IsTrigger = true });
        return touch;
    }

    /// <summary>The object itself stands upright, so that it can drop and be squashed.</summary>
    static SceneObject Lying(SceneObject root, string name, Vector3 place, Action<SceneObject> build)
    {
        var upright = root.AddChild(name, place);
        build(upright.AddChild("Leaning").Turned(Lean, 0, 0));
        return upright;
    }

    /// <summary>It comes down in front of what rises behind its place.</summary>
    static SceneObject Falling(string name, Vector3 place, Action<SceneObject> build)
    {
        var root = new SceneObject(name).AsMover();
        build(root.AddChild("Leaning", new(0, 0, place.Z)).Turned(Lean, 0, 0));
        return root.Add(new MG123_Ingred
        {
            m_cmpLinkedCollider = root.Add(new BoxCollider { Size = FallingSize, IsTrigger = true }),
        }).Object;
    }

    static void Sausage(SceneObject parent) => parent.Part("Sausage", Materials.Wet, () => Detail.Coarse(HotDogParts.Sausage));

    static void Strawberry(SceneObject parent) => parent.Part("Strawberry", Materials.Wet, EclairParts.Strawberry);

    static void Pickles(SceneObject parent) => parent.Part("Pickles", Materials.Wet, HotDogParts.Pickles);

    /// <summary>With a raised rim.</summary>
    static Shape Tray(Color color, float depth) => Shape.Box(28.4f, 1, depth, 0.4f).Paint(color)
        .Add(Shape.Box(28.4f, 2, 1, 0.4f).Paint(color.Lighter(0.2f)).Move(0, 0.5f, depth / 2 - 0.1f));
}
