using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG304;

/// <summary>
/// A toucan on a stump at the edge of the counter. It pecks the stone out of the cherry in its cup, whose middle is the origin,
/// and a bucket below takes the stones.
/// </summary>
static class CherryPitter
{
    const string Pressing = "press", Rejoicing = "rejoice";
    const int Stones = 20;

    /// <summary>How far the counter's top is below the cup.</summary>
    const float Height = 6, Depth = -5.4f;

    static readonly Color Feathers = Color.Lerp(Sky, KnifeGrip, 0.3f), Beak = Color.Hex(0xFFB02E);

    public static void Build(SceneObject root)
    {
        var model = root.AddChild("Model");
        model.Part("Stump", Materials.Clay, Stump);
        model.Part("Body", Materials.Clay, Body).NeverShaded();
        model.Part("Left wing", Materials.Clay, Wing).At(3, 4.4f, Depth + 0.6f).AsMover();
        model.Part("Right wing", Materials.Clay, static () => Wing().Scale(-1, 1, 1)).At(-3, 4.4f, Depth + 0.6f).AsMover();
        model.Part("Cup", Materials.Steel, Cup);
        var head = model.Part("Head", Materials.Vegetable, Head).AsMover();
        head.Part("Open eyes", Materials.Wet, static () => Creatures.Eyes(1.25f, 9.2f, -1.95f, 0.6f));
        head.Part("Shut eyes", Materials.Clay, ShutEyes).Hidden();
        var bucket = model.Part("Bucket", Materials.Enamel, Bucket);
        Gathering.In(bucket, Enumerable.Range(0, Stones).Select(i => bucket.Part("Stone", Materials.Vegetable, Stone)
            .At(Shape.Spread(i % 7, 7, 1.2f).WithY(0.72f * (i / 7) - 4.9f)).Turned(70 * i, 0, 50 * i)));
        model.Animate(Clip.Once("wait"), Clip.Once(Pressing, 0.27f)
            .MoveY("Head", 0, (0.05f, -4.4f, Ease.OutQuad), (0.13f, -4.4f), (0.27f, 0, Ease.InOutSine))
            .Show("Open eyes", true, (0.02f, false), (0.22f, true)).Show("Shut eyes", false, (0.02f, true), (0.22f, false))
            .TurnZ("Left wing", 0, (0.06f, 52), (0.27f, 0)).TurnZ("Right wing", 0, (0.06f, -52), (0.27f, 0)),
            Clip.Once(Rejoicing, 1.2f)
                .MoveY("Head", 0, (0.3f, -5.1f), (0.5f, -4.3f), (0.7f, -5), (0.9f, -4.3f), (1.2f, -4.8f))
                .Show("Open eyes", true, (0.1f, false)).Show("Shut eyes", false, (0.1f, true))
                .TurnZ("Left wing", 0, (0.3f, 62), (0.5f, 34), (0.7f, 62), (0.9f, 34), (1.2f, 56))
                .TurnZ("Right wing", 0, (0.3f, -62), (0.5f, -34), (0.7f, -62), (0.9f, -34), (1.2f, -56)));
        root.Add(new func_SaveAnimID { p_Model = model, p_AnimName = [Pressing] });
        root.Add(new tool_tanenuki_00
        {
            m_cmpLinkedCollider = root.Add(new BoxCollider { Center = new(0, 3.2f, -1), Size = new(9, 19, 8), Enabled = false }),
            m_objYaji = root.AddChild("Arrow", new(0, 5, 0)),
        });
    }

    /// <summary>Where the stones gather.</summary>
    public static Gathering? Bucket(SceneObject pitter) => pitter.GetInTree<Gathering>();

    public static void Press(SceneObject pitter) => pitter.GetInTree<Animator>()!.Play(Pressing);

    /// <summary>The bird bows over the last cherry and flaps its wings.</summary>
    public static void Rejoice(SceneObject pitter) => pitter.GetInTree<Animator>()!.Play(Rejoicing);

    public static bool HasRisen(SceneObject pitter) => qzModelAnim_Mecanim.IsEnd(pitter.GetInTree<Animator>(), 0);

    /// <summary>With a branch that bears the cup, and the bird's feet.</summary>
    static Shape Stump()
    {
        var bark = Cocoa.Lighter(0.15f);
        return Shape.Lathe(24, (0, -Height, 0, bark), (3.5f, -Height, 0.5f), (2.9f, -3.4f), (2.9f, -1.6f, 0.3f),
                (2.4f, -1.5f, 0, Wood), (0, -1.5f)).Move(0, 0, Depth)
            .Add(Shape.Sweep([new(0, -3, Depth), new(0, -2.5f, -3.4f), new(0, -1.5f, -2.1f)], _ => 0.62f).Paint(bark))
            .Add(KitchenHerbs.Leaf(Leaf, 2.6f, 1).Turn(-30, 70, 0).Move(2.6f, -2.6f, Depth + 1.4f))
            .Add(Shape.Ball(0.75f, 0.4f, 1, segments: 12).Paint(Tangerine).Move(1.3f, -1.2f, Depth + 2.3f).AndMirrored());
    }

    static Shape Body() => Shape.Ball(3.5f, 4.9f, 2.6f, segments: 36)
        .Deform(static point => point * new Vector3(1 - 0.03f * point.Y, 1, 1))
        .Paint(static point => Patch(point, Butter.Lighter(0.5f), 0.47f * point.X, 0.26f * (point.Y + 0.4f)))
        .Move(0, 3.1f, Depth);

    /// <summary>From the shoulder down.</summary>
    static Shape Wing() => Shape.Ball(0.8f, 2.7f, 1.5f, segments: 18).Move(0.3f, -2, 0).Turn(0, 0, 14)
        .Paint(Feathers.Darker(0.28f));

    static Shape Head() => Shape.Ball(3.1f, 2.7f, 2.7f, segments: 36)
        .Paint(static point => Patch(point, Enamel, 0.42f * point.X, 0.55f * (point.Y + 0.5f)))
        .Add(Shape.Many(3, i => Shape.Ball(0.5f, 1.3f, 0.45f, segments: 10).Move(0, 1, 0).Turn(-20, 0, 30 * (i - 1))
            .Move(0, 2.3f, -0.4f)).Paint(Coral))
        .Move(0, 8.7f, -4.2f)
        .Add(Shape.Sweep([new(0, 8.1f, -2.2f), new(0, 7.8f, -0.6f), new(0, 6.2f, 0), new(0, 3.5f, 0)],
                along => float.Lerp(1.45f, 0.3f, along * (0.6f + 0.4f * along)), steps: 16)
            .Paint(static point => point.Y < 4.9f ? PanInside : point.Y < 5.4f ? Sunshine.Lighter(0.3f) : Beak))
        .Add(Shape.Ball(0.62f, 0.36f, 0.2f, segments: 12).Paint(Rose).Move(2.05f, 8, -2.1f).AndMirrored());

    /// <summary>Feathers, but for a pale patch in front.</summary>
    /// <param name="x">How far the point is from the patch's middle: 1 is at its edge.</param>
    static Color Patch(Vector3 point, Color pale, float x, float y) => Color.Lerp(
        Feathers, pale, Maths.SmoothStep(1.1f, 0.85f, new Vector2(x, y).Length()) * Maths.SmoothStep(0, 0.8f, point.Z));

    static Shape ShutEyes() => Shape.Sweep([new(0.65f, 9, -1.5f), new(1.3f, 9.55f, -1.55f), new(1.95f, 9, -1.7f)], 0.16f)
        .AndMirrored().Paint(Text);

    /// <summary>Open below, so that stones fall out.</summary>
    static Shape Cup() => Shape.Lathe(40, (0.8f, -2.3f), (1.8f, -2, 0.5f), (2.6f, -0.7f, 0.15f), (2.3f, -0.65f, 0.15f),
        (1.5f, -1.7f, 0.5f), (0.8f, -1.9f), (0.8f, -2.3f)).Scale(1.14f).Paint(Steel);

    static Shape Bucket() => Shape.Lathe(28,
        (0, -6, 0, Sunshine), (1.85f, -6, 0.2f), (2.2f, -3.7f, 0, Coral), (2.4f, -3.6f, 0.1f), (2.3f, -3.35f, 0.1f),
        (2, -3.4f), (1.7f, -5.6f, 0, Sunshine.Darker(0.4f)), (0, -5.6f));

    static Shape Stone() => Shape.Ball(0.5f, 0.58f, 0.48f, segments: 10).Paint(Cocoa.Lighter(0.25f));
}
